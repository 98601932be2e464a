// What people wear. Nobody's clothes are anything but everyday ones, or those of their work.
import { COSTUMES, WITHIN_BODY } from './costumes.mjs';
import { button, buttons, GOLD, laid, measure, PARTS, seam } from './cut.mjs';
import { brightness, darker, lighter, line, mirrored, mix, path, repeat, strands } from './pen.mjs';
import { flower, PRINTS } from './prints.mjs';

/** Each takes what it is made of, and gives what lies over the bare cloth. */
const OUTFITS = {
  ...COSTUMES,
  tee: ({ color }, p) => p.crew(darker(color, 0.1), 12),
  tank: ({ color }, p, { n, y }) => {
    const scoop = `M${-n - 34} ${y + 8}C${-n - 10} ${y + 116} ${n + 10} ${y + 116} ${n + 34} ${y + 8}`;
    return path(`${scoop}L${n + 8} ${y - 16}H${-n - 8}Z`, p.skin) + line(scoop, darker(color, 0.24), 8);
  },
  sweater: ({ color }, p) => p.crew(lighter(color, 0.08), 20),
  turtleneck: ({ color }, p) => p.high(color),
  shirt: ({ color }, p) => p.placket(color) + p.collar(lighter(color, 0.2)),
  open: ({ color }, p, { y }) => p.skinTo(y + 118, 10) + p.placket(color) + p.collar(lighter(color, 0.2), 24),
  blouse: ({ color }, p, { y }) =>
    p.skinTo(y + 70, 10) +
    p.placket(color) +
    p.collar(lighter(color, 0.2), 8) +
    p.bow(lighter(color, 0.1), 74, 0.7),
  vneck: ({ color }, p, { y }) => p.skinTo(y + 96) + p.vee(y + 104, lighter(color, 0.12)),
  blazer: ({ color, second }, p) => p.inside(second) + p.crew(darker(second, 0.08), 9) + p.lapels(color),
  suit: ({ color, second, ink }, p, { y }) =>
    p.inside(second) +
    p.placket(second) +
    p.collar(second) +
    p.tie(ink ?? '#A6433F') +
    p.lapels(color) +
    path(`M${-150} ${y + 190}l40 -10l6 20l-44 8Z`, '#FFF'),
  tuxedo: ({ color, second, ink }, p) =>
    p.inside(second) +
    p.placket(second, '#2A2430') +
    p.collar(second) +
    p.bow(ink ?? '#2A2430', 40, 0.62) +
    p.lapels(color, { edge: darker(color, 0.35) }),
  coat: ({ color, second }, p, { s, n, y }) =>
    p.inside(second, 250) +
    p.high(second, 40) +
    p.lapels(color, { low: 250, wide: 22 }) +
    buttons(40, y + 300, 3, darker(color, 0.4), 90, 11) +
    buttons(-40, y + 300, 3, darker(color, 0.4), 90, 11) +
    seam(`M${-s * 0.75} ${y + 250}h70M${s * 0.75} ${y + 250}h-70M${n} ${y + 20}`, color, 5),
  trench: (look, p, m) =>
    OUTFITS.coat(look, p, m) +
    p.sash(darker(look.color, 0.14), 330) +
    `<rect x="-34" y="${m.y + 342}" width="68" height="106" rx="8" fill="none" stroke="#5A3E2A" stroke-width="12"/>`,
  labcoat: ({ color, second }, p, { y }) =>
    p.inside(second, 320) +
    p.placket(second) +
    p.collar(lighter(second, 0.3)) +
    p.lapels(color, { low: 320 }) +
    p.pocket(color, 118, y + 210) +
    line(`M104 ${y + 196}V${y + 236}`, '#3C78B8', 7) +
    line(`M122 ${y + 198}V${y + 236}`, '#C8443C', 7),
  scrubs: ({ color, second }, p, { y }) =>
    p.skinTo(y + 92) +
    p.vee(y + 100, lighter(color, 0.16)) +
    p.pocket(color, 104, y + 190) +
    laid(`M-142 ${y + 170}h70v44h-70Z`, '#FFFFFF', 'rx="5"') +
    line(`M-130 ${y + 186}h44M-130 ${y + 200}h30`, second ?? '#6A8A9A', 5),
  cloak: ({ color, second, ink }, p, { n, y }) =>
    p.inside(second) +
    mirrored(
      laid(
        `M${n - 6} ${y - 50}C${n + 60} ${y - 46} ${n + 120} ${y} ${n + 112} ${y + 60}C${n + 60} ${y + 84} ${n} ${y + 70} ${n - 40} ${y + 110}C${n - 20} ${y + 60} ${n - 4} ${y} ${n - 6} ${y - 50}Z`,
        ink ?? darker(color, 0.2),
      ) +
        strands(
          [0, 1, 2, 3].map((k) => `M${n + 8 + k * 24} ${y - 24 + k * 14}q10 26 -2 ${48 + k * 4}`),
          darker(ink ?? color, 0.5),
          4,
          0.3,
        ) +
        seam(`M${n - 36} ${y + 112}C30 ${y + 220} 40 ${y + 300} 60 1130`, color, 5),
    ) +
    line(`M-28 ${y + 104}C-10 ${y + 120} 10 ${y + 120} 28 ${y + 104}`, GOLD, 6) +
    mirrored(button(30, y + 102, GOLD, 13)),
  robe: ({ color, second }, p, { n, y }) =>
    p.skinTo(y + 70) +
    mirrored(
      laid(
        `M${n + 4} ${y - 40}C${n + 50} ${y - 40} ${n + 100} ${y + 4} ${n + 94} ${y + 50}C${n + 40} ${y + 60} 30 ${y + 70} 4 ${y + 120}C20 ${y + 60} ${n} ${y + 20} ${n + 4} ${y - 40}Z`,
        lighter(color, 0.1),
      ) +
        line(`M8 ${y + 122}C14 ${y + 300} 20 1000 24 1130`, GOLD, 9) +
        repeat(5, (k) =>
          path(
            'M0 -14L4 -4L14 0L4 4L0 14L-4 4L-14 0L-4 -4Z',
            k % 2 ? GOLD : (second ?? '#BFD4FF'),
            `transform="translate(${70 + (k % 3) * 44} ${y + 170 + k * 52}) scale(${0.8 + (k % 2) * 0.5})"`,
          ),
        ),
    ) +
    button(0, y + 122, '#7FD4E8', 16),
  cape: ({ color, second }, p, { n, s, y }) =>
    p.inside(second) +
    p.placket(second) +
    p.bow('#B3262E', 44, 0.8) +
    mirrored(
      laid(
        `M${n + 2} ${y + 20}C${n + 6} ${y - 20} ${n + 26} ${y - 74} ${n + 62} ${y - 104}C${n + 104} ${y - 60} ${n + 116} ${y + 30} ${n + 76} ${y + 84}C${n + 40} ${y + 130} ${n + 6} ${y + 240} 40 1130H${s + 34}L${s} ${y + 60}L${n + 40} ${y + 30}Z`,
        color,
      ) +
        path(
          `M${n + 6} ${y + 16}C${n + 12} ${y - 20} ${n + 30} ${y - 62} ${n + 58} ${y - 86}C${n + 82} ${y - 50} ${n + 78} ${y + 6} ${n + 40} ${y + 62}Z`,
          '#A3202C',
        ),
    ),
  cardigan: ({ color, second }, p, { y }) =>
    p.inside(second, 330) +
    p.crew(darker(second, 0.06), 10) +
    mirrored(
      line(`M${60} ${y + 2}C${58} ${y + 110} 34 ${y + 230} 12 ${y + 330}V1130`, lighter(color, 0.1), 22),
    ) +
    buttons(10, y + 350, 4, lighter(color, 0.5), 60, 8) +
    p.pocket(color, 120, y + 290),
  vest: ({ color, second }, p, { n, s, y, torso }) =>
    path(torso, second) +
    p.collar(lighter(second, 0.3)) +
    laid(
      `M${-n - 40} ${y + 8}C${-s * 0.7} ${y + 60} ${-s * 0.74} 900 ${-s * 0.7} 1130H${s * 0.7}C${s * 0.74} 900 ${s * 0.7} ${y + 60} ${n + 40} ${y + 8}L4 ${y + 220}L-4 ${y + 220}Z`,
      color,
    ) +
    p.collar(lighter(second, 0.3)) +
    buttons(0, y + 246, 4, lighter(color, 0.5)),
  butler: (look, p, m) =>
    OUTFITS.vest(look, p, m) +
    p.tie('#2A2430') +
    mirrored(
      path(
        `M${m.n + 40} ${m.y + 8}C${m.n + 80} ${m.y + 20} ${m.s - 70} ${m.y + 30} ${m.s - 40} ${m.y + 46}C${m.s + 8} ${m.y + 80} ${m.s + 18} 900 ${m.s + 30} 1130H${m.s * 0.5}C${m.s * 0.66} 900 ${m.s * 0.5} ${m.y + 120} ${m.n + 40} ${m.y + 8}Z`,
        darker(look.color, 0.5),
      ),
    ),
  hoodie: ({ color }, p, { n, y }) =>
    p.crew(darker(color, 0.16), 13) +
    mirrored(
      laid(
        `M${n - 4} ${y - 50}C${n + 40} ${y - 40} ${n + 84} ${y - 10} ${n + 70} ${y + 44}C${n + 30} ${y + 50} 30 ${y + 60} 6 ${y + 70}C20 ${y + 30} ${n - 10} ${y} ${n - 4} ${y - 50}Z`,
        lighter(color, 0.1),
      ) + line(`M34 ${y + 56}C38 ${y + 90} 34 ${y + 130} 36 ${y + 170}`, '#FFF8EC', 6),
    ) +
    seam(`M-120 ${y + 330}L-90 ${y + 260}H90L120 ${y + 330}`, color, 4),
  jacket: ({ color, second }, p, { n, y }) =>
    p.inside(second, 420) +
    p.crew(darker(second, 0.1), 10) +
    mirrored(
      laid(
        `M${n + 2} ${y - 38}C${n + 26} ${y - 16} ${n + 50} ${y + 4} ${n + 56} ${y + 30}C${n + 48} ${y + 80} ${n + 22} ${y + 120} ${n - 2} ${y + 150}C${n + 10} ${y + 90} ${n + 12} ${y + 20} ${n + 2} ${y - 38}Z`,
        lighter(color, 0.16),
      ) +
        line(`M${n - 4} ${y + 150}C46 ${y + 260} 36 ${y + 330} 20 ${y + 420}V1130`, darker(color, 0.4), 5) +
        seam(`M${n + 70} ${y + 240}l40 60`, color, 5),
    ),
  leather: (look, p, m) =>
    OUTFITS.jacket(look, p, m) +
    mirrored(
      line(`M${m.n + 30} ${m.y + 96}L${m.n + 4} ${m.y + 230}`, '#D8DCE4', 4, 'stroke-dasharray="3 4"') +
        button(m.n + 44, m.y + 50, '#D8DCE4', 7) +
        line(
          `M${m.s * 0.7} ${m.y + 40}C${m.s * 0.8} ${m.y + 70} ${m.s * 0.85} ${m.y + 110} ${m.s * 0.85} ${m.y + 160}`,
          '#FFFFFF',
          9,
          'opacity=".16"',
        ),
    ),
  fleece: ({ color }, p) => p.high(color, 50) + p.zip(color),
  polo: ({ color }, p, { y }) =>
    p.skinTo(y + 74, 8) +
    seam(`M-16 ${y + 70}V${y + 170}H16V${y + 66}`, color) +
    buttons(0, y + 96, 2, lighter(color, 0.6), 40) +
    p.collar(lighter(color, 0.14)),
  denim: (look, p, m) =>
    OUTFITS.jacket(look, p, m) +
    mirrored(
      line(
        `M${m.n + 66} ${m.y + 120}H${m.s - 60}M${m.n + 8} ${m.y + 150}C52 ${m.y + 260} 42 ${m.y + 330} 28 ${m.y + 420}`,
        '#E8B878',
        3,
        'stroke-dasharray="9 6"',
      ) +
        p.pocket(look.color, m.s * 0.6, m.y + 124) +
        button(m.s * 0.6, m.y + 142, '#D9A25A', 6),
    ),
  raincoat: ({ color }, p, { n, y }) =>
    p.high(color, 30) +
    mirrored(
      laid(
        `M${n - 4} ${y - 56}C${n + 50} ${y - 50} ${n + 96} ${y - 10} ${n + 84} ${y + 50}C${n + 36} ${y + 60} 34 ${y + 66} 8 ${y + 80}C20 ${y + 40} ${n - 10} ${y} ${n - 4} ${y - 56}Z`,
        lighter(color, 0.14),
      ),
    ) +
    seam(`M0 ${y + 70}V1130M22 ${y + 70}V1130`, color, 4) +
    buttons(11, y + 110, 4, darker(color, 0.4), 74, 9),
  firecoat: ({ color }, p, { s, y }) =>
    p.high(color, 60) +
    seam(`M0 ${y + 20}V1130`, color, 6) +
    [y + 190, y + 330]
      .map(
        (at) =>
          line(`M${-s - 60} ${at}C-100 ${at + 18} 100 ${at + 18} ${s + 60} ${at}`, '#E8E24A', 40) +
          line(`M${-s - 60} ${at}C-100 ${at + 18} 100 ${at + 18} ${s + 60} ${at}`, '#E4E8F0', 16),
      )
      .join('') +
    [0, 1, 2].map((k) => laid(`M-20 ${y + 90 + k * 110}H20V${y + 106 + k * 110}H-20Z`, '#C4CAD6')).join(''),
  wetsuit: ({ color, second }, p, { s, y }) =>
    p.high(color, 46) +
    p.zip(color) +
    mirrored(
      path(
        `M${s * 0.5} ${y + 24}C${s} ${y + 50} ${s + 16} ${y + 160} ${s + 24} 1130H${s * 0.62}C${s * 0.74} 900 ${s * 0.7} ${y + 140} ${s * 0.5} ${y + 24}Z`,
        second,
        'opacity=".85"',
      ),
    ),
  spacesuit: ({ color, second }, p, { n, s, y }) =>
    `<ellipse cy="${y - 6}" rx="${n + 62}" ry="40" fill="${darker(color, 0.24)}"/><ellipse cy="${y - 12}" rx="${n + 46}" ry="27" fill="#5A6478"/><path d="M${-n - 62} ${y - 6}C${-n - 30} ${y + 50} ${n + 30} ${y + 50} ${n + 62} ${y - 6}C${n + 30} ${y + 76} ${-n - 30} ${y + 76} ${-n - 62} ${y - 6}Z" fill="#C4CAD6"/>
    ${laid(`M-84 ${y + 150}H84V${y + 270}H-84Z`, lighter(color, 0.3), 'rx="10"')}${[-50, -16, 18, 52].map((x, k) => button(x, y + 186, ['#E0483E', '#F2C24E', '#5AA86A', '#3C8AC8'][k], 11)).join('')}${line(`M-60 ${y + 230}H60`, '#8E98A8', 9)}
    ${mirrored(line(`M${s - 30} ${y + 60}C${s + 6} ${y + 110} ${s + 10} ${y + 170} ${s + 12} ${y + 240}`, second, 18))}`,
  gi: ({ color, second }, p, { y }) =>
    p.skinTo(y + 104) + p.crossed(color, lighter(color, 0.16)) + p.sash(second, 350),
  clown: ({ color, second }, p, { y }) =>
    `${p.frill('#FFFFFF', [-130, y + 30], [130, y + 30], 13, 34)}${p.frill(lighter(second, 0.2), [-110, y + 8], [110, y + 8], 11, 26)}${[150, 250, 350].map((d, k) => `<circle cx="0" cy="${y + d}" r="23" fill="${['#E0483E', '#F2C24E', '#3C8AC8'][k]}"/>`).join('')}${mirrored(`<circle cx="130" cy="${y + 170}" r="20" fill="${darker(color, 0.2)}"/><circle cx="150" cy="${y + 300}" r="24" fill="${lighter(color, 0.5)}"/>`)}`,
  santa: ({ color }, p, { s, y }) =>
    p.high('#FFFDF8', 36) +
    line(`M0 ${y + 20}V1130`, '#FFFDF8', 46) +
    buttons(0, y + 90, 3, '#2A2430', 90, 11) +
    p.sash('#2A2430', 330) +
    `<rect x="-44" y="${y + 340}" width="88" height="110" rx="8" fill="none" stroke="${GOLD}" stroke-width="15"/>${mirrored(seam(`M${s * 0.6} ${y + 60}C${s * 0.8} ${y + 160} ${s * 0.8} ${y + 300} ${s * 0.7} 1130`, color))}`,
  jersey: ({ second }, p, { s, y }) =>
    p.skinTo(y + 50) +
    p.vee(y + 58, second, 12) +
    mirrored(
      line(`M${s * 0.5} ${y + 30}C${s * 0.9} ${y + 60} ${s} ${y + 110} ${s + 6} ${y + 220}`, second, 13),
    ) +
    `<text x="0" y="${y + 300}" text-anchor="middle" font-family="Arial,sans-serif" font-weight="bold" font-size="150" fill="${second}">7</text>`,
  apron: ({ color, second }, p) =>
    p.placket(color) + p.collar(lighter(color, 0.2)) + p.bib(second === 'crew' ? '#F6ECD9' : second),
  chef: ({ color }, p, { y }) =>
    p.high(color, 30) +
    p.collar('#C8443C', 4) +
    seam(`M30 ${y + 60}V1130`, color, 3) +
    buttons(-30, y + 110, 5, '#2A2A38', 70, 9) +
    buttons(54, y + 110, 5, '#2A2A38', 70, 9),
  overall: ({ color, second }, p, { y }) =>
    p.crew(darker(color, 0.1), 12) + p.bib(second, 140) + mirrored(button(78, y + 160, GOLD, 10)),
  maid: ({ color }, p, { s, n, y }) =>
    p.collar('#FFFFFF') +
    p.bib('#FFFFFF', 120) +
    mirrored(
      p.frill('#FFFFFF', [n + 52, y + 14], [100, y + 150], 9, 17) +
        p.frill('#FFFFFF', [s * 0.86, y + 50], [s + 4, y + 130], 5, 15),
    ) +
    p.bow(color === '#FFFFFF' ? '#2A2430' : '#B3262E', 44, 0.66),
  armour: ({ color, second }, p, { s, n, y }) => {
    const steel = `fill="url(#steel)"`;
    const plate = (d) =>
      `<path d="${d}" transform="translate(4 9)" fill="#1C0E2C" opacity=".35" filter="url(#blend)"/><path d="${d}" ${steel} stroke="${darker(color, 0.5)}" stroke-width="3"/>`;
    return `<linearGradient id="steel" x2="1" y2="1"><stop stop-color="${lighter(color, 0.7)}"/><stop offset=".35" stop-color="${color}"/><stop offset=".55" stop-color="${lighter(color, 0.5)}"/><stop offset="1" stop-color="${darker(color, 0.45)}"/></linearGradient>
      ${mirrored(path(`M${s * 0.6} ${y + 20}C${s + 30} ${y + 60} ${s + 50} 900 ${s + 60} 1130H${s * 0.6}Z`, second))}
      ${plate(`M${-s * 0.7} ${y + 50}C${-s * 0.3} ${y + 70} ${-n} ${y + 50} 0 ${y + 74}C${n} ${y + 50} ${s * 0.3} ${y + 70} ${s * 0.7} ${y + 50}C${s * 0.8} ${y + 200} ${s * 0.6} ${y + 330} ${s * 0.5} 1130H${-s * 0.5}C${-s * 0.6} ${y + 330} ${-s * 0.8} ${y + 200} ${-s * 0.7} ${y + 50}Z`)}
      ${line(`M0 ${y + 78}V1130`, lighter(color, 0.6), 5, 'opacity=".7"')}${line(`M${-s * 0.5} ${y + 250}C-60 ${y + 300} 60 ${y + 300} ${s * 0.5} ${y + 250}`, GOLD, 7)}
      ${mirrored([2, 1, 0].map((k) => plate(`M${s * 0.52} ${y + 16 + k * 42}C${s * 0.8} ${y - 6 + k * 42} ${s + 30 + k * 5} ${y + 40 + k * 46} ${s + 34 + k * 6} ${y + 100 + k * 50}C${s * 0.9} ${y + 74 + k * 48} ${s * 0.7} ${y + 70 + k * 46} ${s * 0.56} ${y + 86 + k * 44}Z`)).join('') + button(s * 0.64, y + 50, GOLD, 8))}
      ${plate(`M${-n - 16} ${y - 36}C-30 ${y - 12} 30 ${y - 12} ${n + 16} ${y - 36}C${n + 22} ${y} ${n + 34} ${y + 20} ${n + 44} ${y + 34}C40 ${y + 74} -40 ${y + 74} ${-n - 44} ${y + 34}C${-n - 34} ${y + 20} ${-n - 22} ${y} ${-n - 16} ${y - 36}Z`)}`;
  },
  pirate: ({ color, second }, p, { n, y }) =>
    p.skinTo(y + 110, 10) +
    p.inside(second, 330) +
    p.skinTo(y + 90, 8) +
    mirrored(p.frill('#FFFDF6', [18, y + 90], [12, y + 270], 6, 17)) +
    p.lapels(color, { low: 330, wide: 16, edge: darker(color, 0.2) }) +
    mirrored(
      line(`M${n + 62} ${y + 44}L${n + 40} ${y + 110}L${n + 60} ${y + 130}L12 ${y + 330}V1130`, GOLD, 7) +
        buttons(64, y + 330, 3, GOLD, 62, 10),
    ),
  idol: ({ second }, p, { s, y }) =>
    p.high('#FFFFFF', 30) +
    p.bow(second, 60, 1) +
    mirrored(
      p.frill('#FFFFFF', [s * 0.6, y + 40], [s + 6, y + 130], 7, 20) +
        line(`M${s * 0.55} ${y + 50}C${s * 0.4} ${y + 200} ${s * 0.4} ${y + 300} ${s * 0.46} 1130`, GOLD, 7),
    ) +
    repeat(12, (k) =>
      path(
        'M0 -12L3 -3L12 0L3 3L0 12L-3 3L-12 0L-3 -3Z',
        '#FFFFFF',
        `opacity=".9" transform="translate(${((k * 71) % (s * 1.6)) - s * 0.8} ${y + 160 + ((k * 47) % 230)}) scale(${0.6 + (k % 3) * 0.4})"`,
      ),
    ),
  magical: ({ color, second }, p, { s, y }) =>
    p.high('#FFFFFF', 18) +
    mirrored(
      p.frill('#FFFFFF', [50, y + 26], [s * 0.7, y + 76], 8, 20) +
        p.frill(lighter(color, 0.4), [s * 0.7, y + 70], [s + 8, y + 150], 6, 22),
    ) +
    p.bow(second, 70, 1.25) +
    button(0, y + 70, GOLD, 17) +
    path('M0 10C-13 0 -9 -10 0 -4C9 -10 13 0 0 10Z', '#E0466E', `transform="translate(0 ${y + 70})"`),
  techwear: ({ color, second }, p, { s, n, y }) =>
    p.high(color, 70) +
    p.zip(color) +
    mirrored(
      line(`M${n + 20} ${y + 20}L${s * 0.66} ${y + 110}V${y + 230}L${s * 0.3} ${y + 330}V1130`, second, 5) +
        line(
          `M${n + 20} ${y + 20}L${s * 0.66} ${y + 110}V${y + 230}L${s * 0.3} ${y + 330}V1130`,
          second,
          16,
          'opacity=".25"',
        ) +
        laid(`M${s * 0.4} ${y + 150}h70v60h-70Z`, lighter(color, 0.12)) +
        line(`M${s * 0.78} ${y + 60}L${s + 6} ${y + 140}`, second, 6),
    ),
  uniform: ({ color, second }, p, { s, y }) =>
    p.inside(second) +
    p.collar(second) +
    p.tie('#2A2E40') +
    p.lapels(color) +
    mirrored(
      laid(
        `M${s * 0.5} ${y + 26}L${s * 0.86} ${y + 48}L${s * 0.82} ${y + 76}L${s * 0.48} ${y + 56}Z`,
        darker(color, 0.3),
      ) + line(`M${s * 0.6} ${y + 38}l-6 22M${s * 0.68} ${y + 44}l-6 22`, GOLD, 5),
    ) +
    buttons(12, y + 316, 3, GOLD, 56, 9) +
    path(
      'M0 -16L5 -5L16 -4L7 4L10 16L0 9L-10 16L-7 4L-16 -4L-5 -5Z',
      GOLD,
      `transform="translate(-110 ${y + 180})"`,
    ),
  dress: ({ color, second }, p, { y }) =>
    p.skinTo(y + 62, 16) +
    p.vee(y + 66, lighter(color, 0.14), 10) +
    p.sash(second ?? darker(color, 0.2), 320) +
    seam(
      `M-60 ${y + 120}C-70 ${y + 200} -66 ${y + 270} -60 ${y + 320}M60 ${y + 120}C70 ${y + 200} 66 ${y + 270} 60 ${y + 320}`,
      color,
    ),
  shrine: ({ color }, p, { y }) =>
    p.skinTo(y + 104) +
    p.crossed(color, '#C8322E') +
    p.sash('#C8322E', 300) +
    path(`M-260 ${y + 420}H260V1130H-260Z`, '#C8322E') +
    p.bow('#C8322E', 320, 0.9),
  hanbok: ({ color, second }, p, { y }) =>
    p.skinTo(y + 104) +
    p.crossed(color, second) +
    laid(
      `M-36 ${y + 196}C-92 ${y + 176} -100 ${y + 236} -44 ${y + 226}C-56 ${y + 280} -72 ${y + 330} -76 1130L-46 1130C-40 ${y + 340} -22 ${y + 290} -20 ${y + 222}C34 ${y + 240} 38 ${y + 190} -10 ${y + 194}Z`,
      '#C9476B',
    ),
  mandarin: ({ color, second }, p, { y }) =>
    p.high(color, 44) +
    path(`M-6 ${y - 4}H8V1130H-6Z`, darker(color, 0.2)) +
    [44, 114, 184, 254]
      .map((d) => line(`M-26 ${y + d}H28`, second, 7) + button(0, y + d, second, 8))
      .join(''),
  cheongsam: ({ color, second }, p, { s, n, y }) =>
    p.high(color, 46) +
    line(`M4 ${y + 6}C30 ${y + 60} ${s * 0.4} ${y + 90} ${s * 0.74} ${y + 170}`, second, 8) +
    [0, 1, 2]
      .map(
        (k) =>
          `<g transform="translate(${10 + k * 42} ${y + 30 + k * 34}) rotate(20)">${line('M-20 0C-30 -12 -10 -16 0 0C10 16 30 12 20 0', second, 5)}${button(0, 0, second, 7)}</g>`,
      )
      .join('') +
    repeat(
      9,
      (k) =>
        `<g opacity=".85">${flower(k % 2 ? '#FFE3C0' : '#F6B8C4', [-140, -90, -150, -60, 60, 130, 90, -110, 20][k], y + [110, 170, 240, 290, 260, 320, 390, 380, 400][k], 1 + (k % 3) * 0.4)}</g>`,
    ) +
    line(
      `M-170 ${y + 330}C-150 ${y + 220} -90 ${y + 200} -80 ${y + 110}M${n} ${y + 420}C80 ${y + 340} 120 ${y + 330} 140 ${y + 240}`,
      second,
      4,
      'opacity=".7"',
    ),
  aodai: ({ color, second }, p, { s, n, y }) =>
    p.high(color, 44) +
    seam(`M${n - 10} ${y + 4}C${n + 30} ${y + 60} ${s * 0.6} ${y + 110} ${s * 0.72} ${y + 180}`, color, 4) +
    [0, 1, 2].map((k) => button(n + 6 + k * 32, y + 40 + k * 34, second, 7)).join(''),
  kebaya: ({ color, second }, p, { y }) =>
    p.skinTo(y + 80) +
    p.vee(y + 88, lighter(color, 0.34), 18) +
    line(`M0 ${y + 100}V1130`, lighter(color, 0.34), 13) +
    [130, 200, 270].map((d) => button(0, y + d, second, 9)).join(''),
  kaftan: ({ second }, p, { y }) =>
    p.skinTo(y + 90, 12) +
    line(`M-20 ${y + 16}L-10 ${y + 100}V1130M20 ${y + 16}L10 ${y + 100}V1130`, second, 8) +
    p.crew(second, 10) +
    repeat(8, (k) =>
      line(
        `M-30 ${y + 120 + k * 44}l-14 10l14 10M30 ${y + 120 + k * 44}l14 10l-14 10`,
        second,
        4,
        'opacity=".8"',
      ),
    ),
  sari: ({ second }, p, { s, n, y }) =>
    p.skinTo(y + 54, 20) +
    p.vee(y + 58, darker(second, 0.1), 9) +
    laid(
      `M${n + 20} ${y + 4}C${s * 0.6} ${y + 20} ${s - 50} ${y + 36} ${s - 40} ${y + 50}C${s * 0.3} ${y + 200} ${-s * 0.4} ${y + 320} ${-s - 20} ${y + 420}V1130H${s * 0.4}C40 ${y + 330} ${n + 30} ${y + 180} ${n + 20} ${y + 4}Z`,
      second,
    ) +
    line(`M${n + 20} ${y + 6}C${n - 10} ${y + 160} -60 ${y + 300} ${-s - 16} ${y + 400}`, GOLD, 12) +
    strands(
      [40, 80, 120].map(
        (d) =>
          `M${n + 20 + d * 0.8} ${y + 14 + d * 0.1}C${n + d} ${y + 180} ${-20 + d} ${y + 330} ${-s * 0.5 + d} ${y + 450}`,
      ),
      darker(second, 0.4),
      4,
      0.4,
    ),
  stripes: ({ color, second }, p, { y }) =>
    repeat(9, (k) =>
      line(
        `M-330 ${y + 90 + k * 44}C-120 ${y + 66 + k * 44} 120 ${y + 66 + k * 44} 330 ${y + 90 + k * 44}`,
        second,
        13,
      ),
    ) + p.crew(color, 14),
  check: ({ color, second }, p, { y }) =>
    `<g opacity=".5">${repeat(9, (k) => line(`M${-320 + k * 80} 640V1130`, second, 15) + line(`M-340 ${y + 50 + k * 60}H340`, second, 11))}</g>${p.placket(color)}${p.collar(lighter(color, 0.16))}`,
};

/** What ends where the body does. */
const WITHIN = [...WITHIN_BODY, 'firecoat', 'stripes', 'check', 'sari', 'shrine', 'trench', 'dress'];

export const WEARS = Object.keys(OUTFITS);

const shortSleeve = ({ s, y }) =>
  `M${s - 66} ${y + 158}C${s - 30} ${y + 154} ${s} ${y + 142} ${s + 40} ${y + 122}`;
/** Where the sleeves end; ink is seen below. */
const ARMS = {
  tee: shortSleeve,
  jersey: shortSleeve,
  polo: shortSleeve,
  tank: ({ s, n, y }) =>
    `M${s - 50} ${y + 210}C${s - 84} ${y + 170} ${n + 66} ${y + 110} ${n + 84} ${y - 4}L${s + 80} ${y - 30}`,
};
const ROLLED = [
  'apron',
  'overall',
  'shirt',
  'blouse',
  'vest',
  'vneck',
  'dress',
  'check',
  'stripes',
  'braces',
  'open',
  'scrubs',
];
const bareArms = ({ wear, color, marks }, skin, measures) => {
  // Whoever has ink on the arms rolls the sleeves up.
  const rolled = marks?.includes('tattoo') && ROLLED.includes(wear) ? shortSleeve : undefined;
  const edge = (ARMS[wear] ?? rolled)?.(measures);
  if (!edge) return '';
  const { s, y } = measures;
  const ink = mix(skin, '#1E2A3E', 0.72);
  const inked = `${line(`M${s - 34} ${y + 196}C${s - 6} ${y + 180} ${s + 4} ${y + 214} ${s - 16} ${y + 222}C${s - 34} ${y + 226} ${s - 30} ${y + 204} ${s - 14} ${y + 206}M${s - 36} ${y + 244}L${s - 20} ${y + 232}L${s - 6} ${y + 246}L${s + 10} ${y + 230}M${s - 38} ${y + 262}H${s + 16}M${s - 38} ${y + 274}H${s + 16}`, ink, 6, 'opacity=".86"')}`;
  return mirrored(
    path(`${edge}L${s + 120} 1130H${s - 50}Z`, skin) +
      line(edge, darker(color, 0.24), 7) +
      (marks?.includes('tattoo') ? inked : ''),
  );
};

const STAIN = { flour: '#FFFFFF', soot: '#2A2428', ash: '#6E6A72', paint: '#3C8AC8' };
/** Flour on an apron, oil on overalls. */
const stained = (stain, { y }) =>
  `<g filter="url(#blend)">${repeat(13, (k) => `<ellipse transform="translate(${((k * 67) % 250) - 125} ${y + 120 + ((k * 41) % 130)}) rotate(${k * 37})" rx="${13 + (k % 4) * 8}" ry="${7 + (k % 3) * 5}" fill="${stain === 'paint' ? ['#3C8AC8', '#F2B63D', '#E0566E', '#5AA86A'][k % 4] : STAIN[stain]}" opacity="${stain === 'flour' ? 0.92 : 0.6}"/>`)}</g>`;

/** The upper body in its clothes. */
export function body(look, skin) {
  const measures = measure(look);
  const { s, n, y, torso } = measures;
  const { wear, color, print, second = '#FFFFFF' } = look;
  const ink = look.ink ?? (brightness(color) > 0.74 ? '#C8506E' : '#FFFFFF');
  const neck = `${path(`M${-n + 8} 540C${-n + 8} 610 ${-n + 4} ${y - 24} ${-n - 12} ${y - 5}C-50 ${y + 60} 50 ${y + 60} ${n + 12} ${y - 5}C${n - 4} ${y - 24} ${n - 8} 610 ${n - 8} 540Z`, skin)}
    <g filter="url(#blend)">${path(`M${-n + 9} 560C-40 640 44 650 ${n - 8} 586L${n - 6} ${y - 20}C30 ${y + 2} -24 ${y - 16} ${-n + 9} 600Z`, darker(skin, 0.5), 'opacity=".42"')}</g>`;
  const hood =
    wear === 'hoodie'
      ? path(
          `M${-n - 62} ${y + 40}C${-n - 98} ${y - 60} ${-n - 40} ${y - 110} 0 ${y - 106}C${n + 40} ${y - 110} ${n + 98} ${y - 60} ${n + 62} ${y + 40}Z`,
          darker(color, 0.3),
        )
      : '';
  const fold = (d, light) => path(d, light ? '#FFF8EC' : '#1C0E2C', `opacity="${light || 0.28}"`);
  // Cloth lies in folds, and takes the light on the shoulders.
  const draped = `<g filter="url(#drape)">
    ${mirrored(`${line(`M${s - 38} ${y + 200}C${s - 50} 930 ${s - 44} 990 ${s - 40} 1130`, '#1C0E2C', 20, 'opacity=".26"')}
      ${fold(`M${s - 48} ${y + 196}C${s - 96} ${y + 226} ${s - 140} ${y + 222} ${s - 176} ${y + 196}C${s - 140} ${y + 206} ${s - 92} ${y + 204} ${s - 48} ${y + 170}Z`)}
      ${fold(`M${s - 46} ${y + 250}C${s - 100} ${y + 300} ${s - 130} ${y + 330} ${s - 150} ${y + 400}C${s - 110} ${y + 330} ${s - 80} ${y + 310} ${s - 46} ${y + 280}Z`)}
      ${fold(`M${s + 12} ${y + 210}C${s - 6} ${y + 230} ${s - 18} ${y + 232} ${s - 34} ${y + 224}C${s - 16} ${y + 222} ${s - 2} ${y + 212} ${s + 12} ${y + 190}Z`)}`)}
    <ellipse cx="${-s * 0.62}" cy="${y + 62}" rx="96" ry="26" fill="#FFF4DC" opacity=".11"/>
    ${fold(`M${-s * 0.44} ${y + 190}C${-s * 0.3} ${y + 214} ${-s * 0.16} ${y + 216} -8 ${y + 200}C${-s * 0.16} ${y + 236} ${-s * 0.32} ${y + 232} ${-s * 0.44} ${y + 190}Z`, 0.12)}</g>
    ${mirrored(line(`M${s - 44} ${y + 206}C${s - 56} 940 ${s - 52} 980 ${s - 48} 1130`, darker(color, 0.5), 3, 'opacity=".5"'))}`;
  const parts = PARTS(measures, skin);
  const worn = OUTFITS[wear]({ ...look, second }, parts, measures);
  const vest = `M${-n - 40} ${y + 8}C${-s * 0.7} ${y + 60} ${-s * 0.74} 900 ${-s * 0.7} 1130H${s * 0.7}C${s * 0.74} 900 ${s * 0.7} ${y + 60} ${n + 40} ${y + 8}L4 ${y + 220}L-4 ${y + 220}Z`;
  const printed = look.vestPrint
    ? `<clipPath id="vest"><path d="${vest}"/></clipPath><g clip-path="url(#vest)">${PRINTS[look.vestPrint](ink)}</g>`
    : print && wear === 'apron'
      ? `<clipPath id="bib"><path d="M-90 ${y + 132}C-30 ${y + 144} 30 ${y + 144} 90 ${y + 132}C104 ${y + 200} 130 ${y + 240} 150 1130H-150C-130 ${y + 240} -104 ${y + 200} -90 ${y + 132}Z"/></clipPath><g clip-path="url(#bib)">${PRINTS[print](brightness(second) > 0.74 ? '#C8506E' : '#FFFFFF')}</g>`
      : '';
  return `${hood}${neck}<clipPath id="torso"><path d="${torso}"/></clipPath>
    ${path(torso, color)}<g clip-path="url(#torso)">${print && wear !== 'apron' ? PRINTS[print](ink) : ''}${WITHIN.includes(wear) ? worn : ''}${bareArms(look, skin, measures)}</g>${WITHIN.includes(wear) ? '' : worn}${printed}
    <g clip-path="url(#torso)">${look.stain ? stained(look.stain, measures) : ''}${draped}</g><path d="${torso}" fill="url(#bodyShade)"/>`;
}

export const scarf = (c) =>
  `${laid('M-104 626C-60 676 60 676 104 626C130 666 126 708 92 732C40 758 -40 758 -92 732C-126 708 -130 666 -104 626Z', c)}
  ${laid('M30 730C60 780 70 850 62 930L122 920C126 840 112 776 84 716Z', darker(c, 0.12))}
  ${strands(['M-98 660C-40 702 50 702 102 658', 'M-88 700C-40 728 40 728 88 698', 'M72 764C84 820 88 860 86 912', 'M-60 654C-20 676 30 678 66 660'], darker(c, 0.45), 4, 0.4)}
  ${strands(
    [0, 1, 2, 3, 4].map((k) => `M${68 + k * 12} ${926 - k * 2}v20`),
    c,
    5,
    1,
  )}`;
