// Clothes of the world, of feasts and of trades that one knows by them. They are told by what lies above the chest.
import { button, buttons, GOLD, laid, seam } from './cut.mjs';
import { darker, lighter, line, mirrored, mix, path, repeat, strands } from './pen.mjs';
import { flower, PRINTS } from './prints.mjs';

const SILVER = '#D8DCE4';
const CREAM = '#FFFDF6';

/** Fur: short hairs that stand in all directions, about as far apart as the places are. */
const furred = (places, color) =>
  [0.3, -0.25, -0.55]
    .map((tone, k) =>
      line(
        places
          .filter((_, n) => n % 3 === k)
          .map(([x, y], n) => {
            const turn = Math.sin(x * 1.7 + y * 2.3 + n) * 11;
            return `M${x.toFixed(0)} ${y.toFixed(0)}q${(turn * 0.2).toFixed(0)} 12 ${turn.toFixed(0)} ${(20 + (n % 4) * 3).toFixed(0)}`;
          })
          .join(''),
        tone > 0 ? darker(color, tone) : lighter(color, -tone),
        4.4,
        'opacity=".62"',
      ),
    )
    .join('');
/** So many places within a shape that is this wide at each height. */
const strewn = (count, [top, low], edges) =>
  Array.from({ length: count }, (_, n) => {
    const t = (n * 0.618) % 1;
    const [from, to] = edges(t);
    return [from + (to - from) * ((n * 0.7549) % 1), top + (low - top) * t];
  });

/** A cloth that hangs from one shoulder across the chest. */
const across = ({ s, n, y }) =>
  `M${n + 6} ${y - 8}C${s * 0.6} ${y + 14} ${s - 60} ${y + 24} ${s - 26} ${y + 50}C${s * 0.4} ${y + 150} ${-s * 0.3} ${y + 270} ${-s - 20} ${y + 330}V${y + 190}C${-s * 0.5} ${y + 160} ${-n * 0.2} ${y + 90} ${n + 6} ${y - 8}Z`;

const star = (x, y, size, color) =>
  path(
    'M0 -16L5 -5L16 -4L7 4L10 16L0 9L-10 16L-7 4L-16 -4L-5 -5Z',
    color,
    `transform="translate(${x} ${y}) scale(${size})"`,
  );

/** Crosses and small trees in thread. */
const stitched = (from, to, count, colors) =>
  repeat(count, (k) => {
    const t = k / (count - 1);
    const [x, y] = [from[0] + (to[0] - from[0]) * t, from[1] + (to[1] - from[1]) * t];
    return `<g transform="translate(${x.toFixed(0)} ${y.toFixed(0)})">${path('M0 -11L11 0L0 11L-11 0Z', colors[k % colors.length])}<circle r="3.4" fill="${CREAM}"/></g>`;
  });

export const COSTUMES = {
  racing: ({ color, second }, p, { s, n, y }) =>
    `${mirrored(path(`M${n + 30} ${y + 4}L${n + 80} ${y + 20}C${s * 0.78} ${y + 110} ${s * 0.74} ${y + 240} ${s * 0.7} 1130H${s * 0.42}C${s * 0.5} ${y + 220} ${s * 0.46} ${y + 100} ${n + 30} ${y + 4}Z`, second))}${p.high(color, 40)}${p.zip(darker(color, 0.2))}
    ${repeat(2, (row) => repeat(24, (k) => path(`M${-120 + k * 10} ${y + 196 + row * 10}h10v10h-10Z`, (k + row) % 2 ? '#1E1A24' : '#FFFFFF')))}
    <g transform="translate(${s * 0.34} ${y + 120})"><rect x="-30" y="-18" width="60" height="36" rx="7" fill="#F2C24E"/>${path('M-14 10L-2 -12H8L2 -2H14L-4 14L0 2Z', '#1E1A24')}</g>${star(-s * 0.34, y + 120, 1.3, darker(second, 0.1))}`,
  // Bare shoulders, thin straps and tulle.
  ballet: ({ color }, p, { s, n, y, torso }) => {
    const bodice = `M${-s * 0.62} ${y + 150}C-100 ${y + 96} -40 ${y + 104} 0 ${y + 140}C40 ${y + 104} 100 ${y + 96} ${s * 0.62} ${y + 150}C${s * 0.6} ${y + 230} ${s * 0.5} ${y + 300} ${s * 0.46} 1130H${-s * 0.46}C${-s * 0.5} ${y + 300} ${-s * 0.6} ${y + 230} ${-s * 0.62} ${y + 150}Z`;
    return `${path(torso, p.skin)}${mirrored(line(`M${n + 34} ${y + 8}C${n + 44} ${y + 60} ${s * 0.5} ${y + 90} ${s * 0.46} ${y + 126}`, color, 11))}${laid(bodice, color)}${p.frill(lighter(color, 0.5), [-s * 0.6, y + 146], [0, y + 138], 9, 11)}${p.frill(lighter(color, 0.5), [0, y + 138], [s * 0.6, y + 146], 9, 11)}${seam(`M0 ${y + 150}V1130`, color, 4)}${repeat(7, (k) => `<circle cx="${(k - 3) * 24}" cy="${y + 184 + Math.abs(k - 3) * -5}" r="5" fill="#FFFFFF" opacity=".9"/>`)}`;
  },
  // Gold on silk, wound around the body, and a broad collar.
  balinese: ({ color }, p, { s, n, y, torso }) => {
    const wound = `M${-s * 0.72} ${y + 140}C-80 ${y + 116} 80 ${y + 116} ${s * 0.72} ${y + 140}L${s * 0.62} 1130H${-s * 0.62}Z`;
    const collar = `M${-n - 34} ${y - 2}C-60 ${y + 52} 60 ${y + 52} ${n + 34} ${y - 2}L${s * 0.74} ${y + 50}C${s * 0.5} ${y + 142} ${-s * 0.5} ${y + 142} ${-s * 0.74} ${y + 50}Z`;
    return `${path(torso, p.skin)}${laid(wound, color)}${[156, 196, 236, 276, 316].map((d, k) => line(`M${-s * 0.7} ${y + d}C-80 ${y + d - 22} 80 ${y + d - 22} ${s * 0.7} ${y + d}`, GOLD, k % 2 ? 9 : 17, k % 2 ? '' : 'stroke-dasharray="16 7"')).join('')}${laid(collar, GOLD)}${line(`M${-s * 0.6} ${y + 62}C-90 ${y + 118} 90 ${y + 118} ${s * 0.6} ${y + 62}`, color, 12, 'stroke-dasharray="3 18"')}${flower('#FFFDF6', 0, y + 74, 0.9)}`;
  },
  kimono: ({ color, second }, p, { s, n, y }) => {
    const band = mix(second, color, 0.15);
    const edge = (d, wide) =>
      line(d, CREAM, wide + 12) + line(d, band, wide) + line(d, darker(band, 0.3), 2, 'opacity=".4"');
    return `${p.skinTo(y + 84)}${edge(`M${-n - 12} ${y - 10}C${-n + 6} ${y + 34} 6 ${y + 80} 60 ${y + 170}`, 24)}
      ${path(`M${n + 30} ${y + 6}C${n} ${y + 70} 8 ${y + 110} -30 ${y + 176}L90 ${y + 200}L${n + 34} ${y + 70}Z`, color)}
      ${edge(`M${n + 12} ${y - 10}C${n - 8} ${y + 50} 0 ${y + 110} -74 ${y + 204}`, 24)}
      ${laid(`M${-s - 30} ${y + 186}C-80 ${y + 204} 80 ${y + 204} ${s + 30} ${y + 186}V1130H${-s - 30}Z`, second)}
      ${line(`M${-s - 20} ${y + 196}C-80 ${y + 214} 80 ${y + 214} ${s + 20} ${y + 196}`, lighter(second, 0.5), 7)}
      ${line(`M${-s - 20} ${y + 232}C-80 ${y + 250} 80 ${y + 250} ${s + 20} ${y + 232}`, '#C9476B', 13)}<circle cy="${y + 245}" r="13" fill="${GOLD}"/>`;
  },
  hanfu: ({ color, second }, p, { s, n, y }) => {
    const fold = (d, wide, c) => line(d, darker(c, 0.3), wide + 5, 'opacity=".5"') + line(d, c, wide);
    return `${p.skinTo(y + 84)}${fold(`M${-n - 8} ${y - 12}C${-n + 14} ${y + 40} 10 ${y + 84} 50 ${y + 150}`, 16, CREAM)}${fold(`M${-n - 26} ${y - 4}C${-n - 4} ${y + 50} 0 ${y + 100} 44 ${y + 190}`, 24, second)}
      ${path(`M${n + 34} ${y + 6}C${n + 4} ${y + 70} 12 ${y + 110} -20 ${y + 176}L90 ${y + 200}L${n + 40} ${y + 70}Z`, color)}
      ${fold(`M${n + 8} ${y - 12}C${n - 12} ${y + 50} 0 ${y + 90} -60 ${y + 170}`, 16, CREAM)}${fold(`M${n + 27} ${y - 4}C${n + 6} ${y + 60} 10 ${y + 110} -66 ${y + 206}`, 26, second)}
      ${laid(`M${-s - 30} ${y + 196}C-80 ${y + 214} 80 ${y + 214} ${s + 30} ${y + 196}V${y + 262}C80 ${y + 280} -80 ${y + 280} ${-s - 30} ${y + 262}Z`, darker(second, 0.14))}
      ${mirrored(line(`M${s * 0.62} ${y + 30}C${s * 0.5} ${y + 90} ${s * 0.52} ${y + 150} ${s * 0.56} ${y + 200}`, lighter(color, 0.5), 14, 'opacity=".5"'))}
      ${line(`M0 ${y + 212}V1130`, '#7FC4A8', 6)}<circle cy="${y + 226}" r="15" fill="none" stroke="#7FC4A8" stroke-width="9"/>`;
  },
  furcoat: ({ color, second }, p, { s, n, y }) => {
    const c = lighter(color, 0.16);
    const collar = strewn(210, [y - 44, y + 250], (t) => [
      Math.max(4, n + 4 - t * t * n * 1.2),
      n + 54 + Math.sin(t * 2.6) * 62 - t * 44,
    ]);
    return `${furred(
      strewn(330, [y + 20, y + 260], (t) => [-s - 20 + (1 - t) * 40, s + 20 - (1 - t) * 40]),
      color,
    )}${p.inside(second, 262)}${mirrored(
      `${laid(`M${n - 2} ${y - 46}C${n + 50} ${y - 50} ${n + 116} ${y - 4} ${n + 106} ${y + 60}C${n + 90} ${y + 140} 70 ${y + 220} 4 ${y + 290}C20 ${y + 170} ${n - 8} ${y + 60} ${n - 2} ${y - 46}Z`, c)}${furred(collar, c)}`,
    )}`;
  },
  dirndl: ({ color, second }, p, { s, n, y, torso }) =>
    `${path(torso, '#FBF8F2')}${p.skinTo(y + 40, 40)}${path(`M${-n - 20} ${y}C-60 ${y + 70} -70 ${y + 96} -74 ${y + 112}C-30 ${y + 126} 30 ${y + 126} 74 ${y + 112}C70 ${y + 96} 60 ${y + 70} ${n + 20} ${y}C40 ${y + 30} -40 ${y + 30} ${-n - 20} ${y}Z`, p.skin)}
    ${p.frill('#FFFFFF', [-76, y + 110], [76, y + 110], 12, 10)}${mirrored(p.frill('#FFFFFF', [n + 24, y + 8], [76, y + 110], 9, 10) + seam(`M${s - 60} ${y + 150}C${s - 30} ${y + 160} ${s} ${y + 150} ${s + 24} ${y + 130}`, '#FBF8F2', 5))}
    ${laid(`M${-n - 44} ${y + 16}L${-n - 14} ${y + 8}C-70 ${y + 80} -80 ${y + 110} -84 ${y + 128}C-30 ${y + 142} 30 ${y + 142} 84 ${y + 128}C80 ${y + 110} 70 ${y + 80} ${n + 14} ${y + 8}L${n + 44} ${y + 16}C${s * 0.62} ${y + 90} ${s * 0.7} ${y + 200} ${s * 0.64} 1130H${-s * 0.64}C${-s * 0.7} ${y + 200} ${-s * 0.62} ${y + 90} ${-n - 44} ${y + 16}Z`, color)}
    ${[150, 182, 214, 246].map((d) => line(`M-30 ${y + d}L30 ${y + d + 24}M30 ${y + d}L-30 ${y + d + 24}`, SILVER, 4)).join('')}${mirrored([150, 182, 214, 246].map((d) => button(32, y + d, SILVER, 6)).join('') + path(`M${s * 0.3} 1130C${s * 0.3} ${y + 290} 50 ${y + 280} 0 ${y + 276}V1130Z`, second))}`,
  lederhosen: ({ second }, p, { n, y }) => {
    const leather = '#7A4E30';
    return `<g opacity=".5">${PRINTS.check(mix(second, '#B8323C', 0.6))}</g>${p.placket('#F6F0E6')}${p.collar('#FFFDF8')}
      ${mirrored(laid(`M${n + 30} ${y + 8}L${n + 64} ${y + 22}C${n + 56} ${y + 120} 92 ${y + 220} 96 1130H60C60 ${y + 220} ${n + 20} ${y + 120} ${n + 30} ${y + 8}Z`, leather) + line(`M${n + 46} ${y + 24}C${n + 40} ${y + 120} 76 ${y + 220} 78 1130`, '#E8D9B0', 3, 'stroke-dasharray="8 6"'))}
      ${laid(`M${-n - 36} ${y + 128}H${n + 36}L${n + 30} ${y + 186}H${-n - 30}Z`, leather)}${line(`M${-n - 24} ${y + 138}H${n + 24}L${n + 20} ${y + 176}H${-n - 20}Z`, '#E8D9B0', 3, 'stroke-dasharray="8 6"')}${flower('#FFFDF6', 0, y + 157, 1.1)}${mirrored(path('M0 0C20 -14 40 -12 52 2C36 12 16 12 0 0Z', '#6E9A5E', `transform="translate(18 ${y + 157}) scale(.8)"`))}`;
  },
  braces: ({ color, second }, p, { n, y, torso }) =>
    `${path(torso, second)}${p.placket(second)}${mirrored(laid(`M${n + 34} ${y + 8}L${n + 62} ${y + 20}C${n + 54} ${y + 120} 98 ${y + 220} 104 1130H74C70 ${y + 220} ${n + 24} ${y + 120} ${n + 34} ${y + 8}Z`, color) + `<rect x="${n + 24}" y="${y + 150}" width="40" height="26" rx="5" fill="none" stroke="${GOLD}" stroke-width="6"/>`)}${p.collar(lighter(second, 0.3))}`,
  highland: ({ color, second }, p, m) => {
    const { n, y } = m;
    return `${p.inside(CREAM)}${p.placket(CREAM)}${p.collar(CREAM)}${p.bow('#2A2430', 40, 0.6)}${p.lapels('#2E3440')}
      <clipPath id="plaid"><path d="${across(m)}"/></clipPath>${laid(across(m), color)}<g clip-path="url(#plaid)">${repeat(16, (k) => line(`M${-380 + k * 52} ${y - 60}L${-180 + k * 52} ${y + 420}`, k % 2 ? '#1E2E4A' : second, k % 2 ? 16 : 5, 'opacity=".75"') + line(`M-360 ${y - 120 + k * 46}L360 ${y - 260 + k * 46}`, k % 2 ? '#1E2E4A' : second, k % 2 ? 14 : 5, 'opacity=".6"'))}</g>
      <circle cx="${n + 76}" cy="${y + 44}" r="21" fill="${SILVER}"/><circle cx="${n + 76}" cy="${y + 44}" r="10" fill="#7650A0"/>`;
  },
  // Of a judge, a barrister, or whoever has their degree.
  gown: ({ color, second }, p, { s, n, y }) =>
    `${p.inside(CREAM, 240)}${p.collar(CREAM)}${mirrored(
      `${laid(`M${n + 10} ${y - 12}C${n + 50} ${y} ${n + 74} ${y + 14} ${n + 84} ${y + 30}C70 ${y + 130} 60 ${y + 200} 42 1130H2C4 ${y + 180} ${n - 8} ${y + 70} ${n + 10} ${y - 12}Z`, second)}${strands(
        [0, 1, 2, 3, 4].map(
          (k) =>
            `M${n + 96 + k * 20} ${y + 34 + k * 5}C${n + 84 + k * 26} ${y + 110} ${n + 78 + k * 28} ${y + 200} ${n + 80 + k * 30} 1130`,
        ),
        darker(color, 0.5),
        5,
        0.7,
      )}${line(`M${s * 0.56} ${y + 28}C${s * 0.8} ${y + 60} ${s * 0.9} ${y + 90} ${s + 2} ${y + 120}`, lighter(color, 0.3), 4, 'opacity=".5"')}`,
    )}${laid(`M-8 ${y + 34}L-34 ${y + 150}L-6 ${y + 156}L0 ${y + 60}L6 ${y + 156}L34 ${y + 150}L8 ${y + 34}Z`, CREAM)}`,
  postal: ({ color, second }, p, { s, n, y }) =>
    `${path(`M${-n - 30} ${y - 8}C${-s * 0.6} ${y + 20} ${-s - 10} ${y + 40} ${-s - 20} ${y + 130}C-90 ${y + 150} 90 ${y + 150} ${s + 20} ${y + 130}C${s + 10} ${y + 40} ${s * 0.6} ${y + 20} ${n + 30} ${y - 8}C40 ${y + 30} -40 ${y + 30} ${-n - 30} ${y - 8}Z`, second)}
    ${line(`M${-s - 20} ${y + 136}C-90 ${y + 156} 90 ${y + 156} ${s + 20} ${y + 136}`, '#E8ECF4', 12)}${p.zip(color)}${p.collar(color, 6)}
    <g transform="translate(${s * 0.44} ${y + 92})"><rect x="-34" y="-22" width="68" height="46" rx="6" fill="${color}"/><rect x="-25" y="-14" width="50" height="31" rx="3" fill="${CREAM}"/>${line('M-24 -12L0 7L24 -12', color, 5)}</g>
    ${laid(`M${n + 30} ${y + 4}L${n + 58} ${y + 18}C20 ${y + 150} -90 ${y + 230} ${-s} ${y + 300}L${-s - 8} ${y + 262}C-110 ${y + 200} -10 ${y + 120} ${n + 30} ${y + 4}Z`, '#5A4030')}`,
  // A long white shirt, as men wear it around the Gulf and along the Nile.
  thobe: ({ color }, p, { s, n, y }) =>
    `${p.high(color, 34)}${laid(`M-17 ${y + 34}H17V${y + 214}L0 ${y + 226}L-17 ${y + 214}Z`, lighter(color, 0.3))}${buttons(0, y + 62, 4, darker(color, 0.2), 42, 6)}${p.pocket(color, s * 0.44, y + 130)}${mirrored(seam(`M${n + 60} ${y + 30}C${s * 0.6} ${y + 130} ${s * 0.56} ${y + 260} ${s * 0.5} 1130`, color, 4))}`,
  // Old Egypt's wide sleeves, and the open neck.
  galabeya: ({ color, second }, p, { s, y }) =>
    `${p.skinTo(y + 140, 9)}${repeat(11, (k) => line(`M${-s + k * s * 0.2} ${y + 20}V1130`, darker(color, 0.2), 3, 'opacity=".4"'))}${p.skinTo(y + 140, 9)}${line(`M-62 ${y + 2}C-46 ${y + 36} -22 ${y + 70} -8 ${y + 142}H8C22 ${y + 70} 46 ${y + 36} 62 ${y + 2}`, second, 9)}${line(`M0 ${y + 146}V${y + 230}`, second, 8)}`,
  embroidered: ({ color, second }, p, { s, y }) => {
    const threads = [second, darker(second, 0.5)];
    return `${p.skinTo(y + 74, 8)}${p.crew(second, 13)}${mirrored(line(`M14 ${y + 60}V1130`, second, 5) + stitched([40, y + 66], [40, y + 250], 8, threads) + line(`M66 ${y + 54}V1130`, second, 5) + stitched([s * 0.62, y + 48], [s + 4, y + 190], 7, threads))}${line(`M0 ${y + 74}V${y + 170}`, darker(color, 0.3), 4)}`;
  },
  dashiki: ({ color, second }, p, { y }) => {
    const edge = `M-74 ${y + 2}C-70 ${y + 60} -50 ${y + 130} -24 ${y + 160}L0 ${y + 236}L24 ${y + 160}C50 ${y + 130} 70 ${y + 60} 74 ${y + 2}`;
    return `${PRINTS.wax(second, color)}${line(edge, second, 46)}${line(edge, darker(color, 0.5), 30)}${line(edge, GOLD, 12, 'stroke-dasharray="4 16"')}${p.skinTo(y + 104, 14)}${line(`M-58 ${y + 4}C-40 ${y + 30} -18 ${y + 60} 0 ${y + 108}C18 ${y + 60} 40 ${y + 30} 58 ${y + 4}`, GOLD, 8)}`;
  },
  sarong: (look, p, m) => {
    const { color, second } = look;
    const { y } = m;
    return `${path(m.torso, second)}${p.crew(darker(second, 0.12), 12)}<clipPath id="wrap"><path d="${across(m)}"/></clipPath>${laid(across(m), color)}
      <g clip-path="url(#wrap)">${repeat(15, (k) => line(`M${-400 + k * 56} ${y - 60}L${-220 + k * 56} ${y + 420}`, k % 3 ? lighter(color, 0.5) : darker(color, 0.5), k % 3 ? 7 : 17, 'opacity=".6"') + line(`M-360 ${y - 60 + k * 40}L360 ${y - 240 + k * 40}`, k % 3 ? lighter(color, 0.5) : darker(color, 0.5), k % 3 ? 6 : 15, 'opacity=".5"'))}</g>${line(across(m), darker(color, 0.4), 3, 'opacity=".5"')}`;
  },
  toga: ({ second }, p, m) => {
    const { s, n, y } = m;
    return `${p.skinTo(y + 70, 12)}${p.crew('#F6F3EE', 9)}${laid(across(m), '#FBF8F2')}${line(`M${n + 8} ${y - 4}C${-n * 0.2} ${y + 96} ${-s * 0.5} ${y + 166} ${-s - 16} ${y + 196}`, second, 12)}${strands(
      [30, 60, 92].map(
        (d) =>
          `M${n + 20 + d} ${y + 10 + d * 0.1}C${-10 + d} ${y + 120 + d * 0.6} ${-s * 0.4} ${y + 190 + d * 0.8} ${-s} ${y + 210 + d}`,
      ),
      '#8E8AA0',
      5,
      0.4,
    )}<circle cx="${n + 60}" cy="${y + 32}" r="16" fill="${GOLD}"/>`;
  },
  // Of monks in the East.
  saffron: (look, p, m) => {
    const { s, n, y } = m;
    const c = look.color;
    return `${path(`M${-n - 40} ${y + 4}C${-s} ${y + 20} ${-s - 30} ${y + 90} ${-s - 40} ${y + 250}L${-s * 0.5} ${y + 190}C${-n} ${y + 130} ${n - 20} ${y + 60} ${n + 6} ${y - 8}C30 ${y + 30} -30 ${y + 30} ${-n - 40} ${y + 4}Z`, p.skin)}${laid(across(m), lighter(c, 0.12))}${strands(
      [20, 54, 88, 120].map(
        (d) =>
          `M${n + 14 + d} ${y + 6 + d * 0.14}C${-20 + d} ${y + 110 + d * 0.6} ${-s * 0.4} ${y + 180 + d * 0.8} ${-s} ${y + 200 + d}`,
      ),
      darker(c, 0.5),
      6,
      0.4,
    )}`;
  },
  habit: ({ color }, p, { n, y }) =>
    `${p.high(color, 18)}${mirrored(
      laid(
        `M${n - 6} ${y - 46}C${n + 60} ${y - 46} ${n + 110} ${y} ${n + 104} ${y + 56}C${n + 50} ${y + 90} 30 ${y + 96} 0 ${y + 140}C10 ${y + 70} ${n - 6} ${y + 10} ${n - 6} ${y - 46}Z`,
        lighter(color, 0.1),
      ) +
        strands(
          [0, 1, 2].map((k) => `M${n + 20 + k * 26} ${y - 14 + k * 16}q10 24 -4 46`),
          darker(color, 0.5),
          4,
          0.4,
        ),
    )}${line(`M0 ${y + 140}V${y + 176}`, '#E8DCC0', 6)}${path('M-6 -22H6V-6H20V6H6V34H-6V6H-20V-6H-6Z', '#8A6A48', `transform="translate(0 ${y + 200})"`)}`,
  cassock: ({ color }, p, { y }) =>
    `${p.high(color, 46)}<rect x="-17" y="${y - 16}" width="34" height="27" rx="4" fill="#FFFFFF"/>${seam(`M0 ${y + 44}V1130`, color, 4)}${buttons(0, y + 66, 8, lighter(color, 0.4), 26, 6)}`,
  matador: ({ color, second }, p, { s, n, y }) =>
    `${p.inside(CREAM, 330)}${p.placket(CREAM)}${p.collar(CREAM)}${path(`M-6 ${y + 34}H6L9 ${y + 200}L0 ${y + 214}L-9 ${y + 200}Z`, '#B3262E')}${mirrored(
      `${laid(`M${n + 14} ${y - 4}C${n + 60} ${y + 8} ${s - 70} ${y + 24} ${s - 40} ${y + 46}C${s + 10} ${y + 80} ${s + 16} 900 ${s + 30} 1130H${s * 0.34}C${s * 0.44} ${y + 240} ${n + 10} ${y + 90} ${n + 14} ${y - 4}Z`, color)}
      ${line(`M${n + 28} ${y + 10}C${n + 26} ${y + 100} ${s * 0.5} ${y + 230} ${s * 0.42} 1130`, second, 15)}${repeat(6, (k) => `<g transform="translate(${n + 66 + k * 7} ${y + 44 + k * 42})">${line('M-22 0C-22 -20 6 -20 4 0C2 14 -12 10 -8 0M10 -4C26 -18 40 0 26 12', second, 5)}<circle cx="-26" cy="14" r="5" fill="${second}"/></g>`)}
      ${laid(`M${s * 0.62} ${y + 18}C${s * 0.9} ${y + 4} ${s + 44} ${y + 50} ${s + 42} ${y + 104}C${s + 10} ${y + 96} ${s * 0.8} ${y + 80} ${s * 0.62} ${y + 18}Z`, second)}${repeat(7, (k) => line(`M${s * 0.66 + k * 22} ${y + 50 + k * 9}v34`, darker(second, 0.2), 8))}`,
    )}`,
  charro: ({ color, second }, p, m) => {
    const { s, n, y } = m;
    return `${p.inside(CREAM, 330)}${p.placket(CREAM)}${p.collar(CREAM)}${p.lapels(color, { low: 320 })}${mirrored(line(`M${n + 62} ${y + 44}L${n + 34} ${y + 106}L${n + 54} ${y + 122}L12 ${y + 318}`, second, 6) + repeat(5, (k) => button(s * 0.6 + k * 6, y + 70 + k * 40, second, 9)))}${p.bow('#B3262E', 44, 1)}`;
  },
  flamenco: ({ color, second }, p, { s, n, y }) => {
    /** Hangs in small folds from a line that is sewn on. */
    const flounce = (d, deep, c) =>
      `${line(d, darker(c, 0.4), deep)}${line(d, c, deep - 6)}${line(d, darker(c, 0.34), deep - 7, 'stroke-dasharray="4 19" opacity=".55"')}`;
    const across = (at) =>
      `M${-s - 40} ${y + at - 64}C${-s * 0.5} ${y + at + 22} ${s * 0.5} ${y + at + 22} ${s + 40} ${y + at - 64}`;
    return `${PRINTS.dots(second)}${flounce(across(214), 66, darker(color, 0.06))}${flounce(across(160), 66, lighter(color, 0.08))}${line(across(127), second, 5)}
      ${p.skinTo(y + 100, 20)}${path(`M${-n - 20} ${y}C${-n + 4} ${y + 54} -30 ${y + 92} 0 ${y + 102}C30 ${y + 92} ${n - 4} ${y + 54} ${n + 20} ${y}C30 ${y + 30} -30 ${y + 30} ${-n - 20} ${y}Z`, p.skin)}${line(`M${-n - 22} ${y - 2}C${-n + 4} ${y + 56} -30 ${y + 96} 0 ${y + 106}C30 ${y + 96} ${n - 4} ${y + 56} ${n + 22} ${y - 2}`, second, 7)}`;
  },
  housecoat: ({ color, second }, p, { s, n, y }) =>
    `${p.skinTo(y + 92)}${mirrored(laid(`M${n + 2} ${y - 24}C${n + 44} ${y - 10} ${n + 64} ${y + 20} ${n + 56} ${y + 60}C${n + 30} ${y + 130} 50 ${y + 170} 10 ${y + 230}C16 ${y + 150} ${n - 10} ${y + 50} ${n + 2} ${y - 24}Z`, mix(color, second, 0.4)))}${laid(`M${-s - 30} ${y + 214}C-80 ${y + 232} 80 ${y + 232} ${s + 30} ${y + 214}V${y + 258}C80 ${y + 276} -80 ${y + 276} ${-s - 30} ${y + 258}Z`, mix(color, second, 0.4))}`,
  pyjamas: ({ color, second }, p, { s, n, y }) =>
    `${PRINTS.stripes(second).replaceAll('opacity=".7"', 'opacity=".4"')}${p.skinTo(y + 80)}${p.placket(color)}${p.collar(lighter(color, 0.25), 14)}${mirrored(line(`M${n + 34} ${y + 14}L${n + 16} ${y + 80}L10 ${y + 54}`, second, 5))}${p.pocket(color, s * 0.44, y + 140)}`,
  puffer: ({ color }, p, { s, y }) =>
    `<g clip-path="url(#torso)">${repeat(6, (k) => line(`M${-s - 50} ${y + 60 + k * 46}C-100 ${y + 84 + k * 46} 100 ${y + 84 + k * 46} ${s + 50} ${y + 60 + k * 46}`, darker(color, 0.5), 6, 'opacity=".8"') + line(`M${-s - 50} ${y + 78 + k * 46}C-100 ${y + 102 + k * 46} 100 ${y + 102 + k * 46} ${s + 50} ${y + 78 + k * 46}`, lighter(color, 0.6), 13, 'opacity=".5"'))}</g>${p.high(color, 66)}${line(`M-66 ${y - 22}C-30 ${y} 30 ${y} 66 ${y - 22}`, darker(color, 0.5), 5, 'opacity=".7"')}${p.zip(color)}`,
  parka: ({ color, second }, p, { n, y }) => {
    const fur = mix(second, '#C9A878', 0.5);
    const places = strewn(130, [y - 80, y + 92], (t) => [
      Math.max(6, n - 6 - Math.max(0, t - 0.55) * n * 1.7),
      n + 8 + Math.sin(t * 3) * 62,
    ]);
    return `${p.zip(color)}${p.pocket(color, 110, y + 190)}${mirrored(`${laid(`M${n - 10} ${y - 78}C${n + 90} ${y - 84} ${n + 120} ${y + 30} ${n + 24} ${y + 102}C40 ${y + 122} 20 ${y + 122} 0 ${y + 116}C20 ${y + 80} ${n} ${y + 30} ${n - 10} ${y - 78}Z`, fur)}${furred(places, fur)}`)}`;
  },
  hivis: ({ color, second }, p, { s, n, y, torso }) =>
    `${path(torso, second)}${p.collar(lighter(second, 0.2))}${laid(`M${-n - 44} ${y + 10}C${-s * 0.68} ${y + 60} ${-s * 0.76} 900 ${-s * 0.72} 1130H${s * 0.72}C${s * 0.76} 900 ${s * 0.68} ${y + 60} ${n + 44} ${y + 10}L10 ${y + 170}H-10Z`, color)}
    ${mirrored(line(`M${n + 62} ${y + 30}C${n + 70} ${y + 110} ${n + 60} ${y + 160} ${n + 54} ${y + 200}`, '#E8ECF4', 24))}${line(`M${-s * 0.74} ${y + 210}C-80 ${y + 226} 80 ${y + 226} ${s * 0.74} ${y + 210}`, '#E8ECF4', 30)}${seam(`M0 ${y + 170}V1130`, color, 5)}`,
  lifevest: ({ color, second }, p, { s, n, y, torso }) =>
    `${path(torso, second)}${p.crew(darker(second, 0.1), 12)}${mirrored(laid(`M${n + 20} ${y + 4}C${n + 60} ${y + 10} ${n + 80} ${y + 26} ${s * 0.66} ${y + 60}C${s * 0.74} 900 ${s * 0.7} 1000 ${s * 0.7} 1130H6V${y + 120}C40 ${y + 90} ${n + 10} ${y + 50} ${n + 20} ${y + 4}Z`, color, `stroke="${darker(color, 0.3)}" stroke-width="4"`))}${line(`M${-s * 0.72} ${y + 180}H${s * 0.72}M${-s * 0.72} ${y + 236}H${s * 0.72}`, '#2A2E3A', 15)}<rect x="-24" y="${y + 166}" width="48" height="28" rx="6" fill="#4A5060"/><rect x="-24" y="${y + 222}" width="48" height="28" rx="6" fill="#4A5060"/>`,
  happi: ({ second }, p, { n, y }) =>
    `${p.inside(second, 420)}${p.crew(darker(second, 0.1), 10)}${mirrored(laid(`M${n + 2} ${y - 24}L${n + 46} ${y + 4}C${n + 26} ${y + 110} 76 ${y + 220} 72 1130H20C24 ${y + 220} ${n - 22} ${y + 110} ${n + 2} ${y - 24}Z`, '#2A2630') + [96, 142, 188].map((d, k) => line(`M${60 - k * 4} ${y + d - 14}v28M${47 - k * 4} ${y + d - 7}h26M${47 - k * 4} ${y + d + 7}h26`, CREAM, 4)).join(''))}`,
  // Of the high plains, with a lining of fur.
  chuba: ({ color, second }, p, { s, n, y }) => {
    const fur = '#D8B88A';
    return `${p.skinTo(y + 60)}${p.high(second, 20)}${path(`M${n + 40} ${y + 8}C${n + 10} ${y + 70} 8 ${y + 120} -30 ${y + 190}L100 ${y + 210}L${n + 60} ${y + 70}Z`, color)}${line(`M${-n - 34} ${y}C${-n - 10} ${y + 60} 0 ${y + 110} 40 ${y + 180}`, fur, 30)}${line(`M${n + 34} ${y}C${n + 4} ${y + 70} 0 ${y + 120} -70 ${y + 216}`, fur, 34)}${line(`M${n + 34} ${y}C${n + 4} ${y + 70} 0 ${y + 120} -70 ${y + 216}`, darker(fur, 0.3), 30, 'stroke-dasharray="3 11" opacity=".4"')}
      ${laid(`M${-s - 30} ${y + 206}C-80 ${y + 224} 80 ${y + 224} ${s + 30} ${y + 206}V1130H${-s - 30}Z`, '#B8323C')}${['#F2B63D', '#2F8F83', '#7C3F8C'].map((c, k) => line(`M${-s - 20} ${y + 222 + k * 17}C-80 ${y + 240 + k * 17} 80 ${y + 240 + k * 17} ${s + 20} ${y + 222 + k * 17}`, c, 9)).join('')}
      ${repeat(9, (k) => `<circle cx="${(k - 4) * 17}" cy="${y + 70 - (k - 4) ** 2 * 3.4}" r="11" fill="${k % 2 ? '#D8503E' : '#3FA8A0'}"/>`)}`;
  },
  poncho: ({ color, second }, p, { s, n, y }) => {
    const edge = `M${-n - 16} ${y - 12}C${-s * 0.6} ${y + 20} ${-s - 40} ${y + 60} ${-s - 76} ${y + 190}L0 ${y + 300}L${s + 76} ${y + 190}C${s + 40} ${y + 60} ${s * 0.6} ${y + 20} ${n + 16} ${y - 12}C30 ${y + 26} -30 ${y + 26} ${-n - 16} ${y - 12}Z`;
    const stripe = (d, c, wide) => line(`M${-s - 90} ${y + d}L0 ${y + d + 112}L${s + 90} ${y + d}`, c, wide);
    return `${laid(edge, color)}<clipPath id="poncho"><path d="${edge}"/></clipPath><g clip-path="url(#poncho)">${stripe(-28, second, 14)}${stripe(8, '#F2B63D', 22)}${stripe(40, '#2F8F83', 18)}${stripe(70, '#F5EBDD', 10)}${stripe(98, '#E87F3A', 22)}${stripe(128, '#7C3F8C', 16)}${stripe(160, second, 16)}${repeat(15, (k) => path('M-9 0L0 -10L9 0L0 10Z', CREAM, `transform="translate(${(k - 7) * 44} ${y + 124 - Math.abs(k - 7) * 17})"`))}</g>
      ${mirrored(repeat(15, (k) => line(`M${(s + 76) * (k / 14)} ${y + 300 - 110 * (k / 14)}v30`, k % 2 ? color : '#F2B63D', 6)))}${line(`M${-n - 14} ${y - 8}C${-n + 10} ${y + 20} -16 ${y + 40} 0 ${y + 78}C16 ${y + 40} ${n - 10} ${y + 20} ${n + 14} ${y - 8}`, darker(color, 0.3), 9)}`;
  },
  hero: ({ color, second }, p, { s, n, y }) =>
    `${p.high(color, 30)}${mirrored(laid(`M${n + 4} ${y - 16}C${n + 60} ${y - 20} ${s * 0.8} ${y + 10} ${s * 0.9} ${y + 50}C${s * 0.6} ${y + 60} ${n + 40} ${y + 60} ${n + 10} ${y + 40}Z`, second) + path(`M${s * 0.86} ${y + 44}C${s + 60} ${y + 90} ${s + 90} 900 ${s + 110} 1130H${s + 20}C${s + 24} 900 ${s + 14} ${y + 140} ${s * 0.86} ${y + 44}Z`, darker(second, 0.14)))}${laid(`M0 ${y + 92}L72 ${y + 122}C70 ${y + 180} 40 ${y + 214} 0 ${y + 236}C-40 ${y + 214} -70 ${y + 180} -72 ${y + 122}Z`, GOLD)}${star(0, y + 160, 2.5, color)}`,
  salwar: ({ second }, p, { s, y }) =>
    `${p.skinTo(y + 70)}${p.crew(second, 9)}${stitched([0, y + 92], [0, y + 240], 6, [second, GOLD])}${mirrored(
      laid(
        `M62 ${y - 30}C100 ${y - 10} ${s * 0.62} ${y + 20} ${s * 0.66} ${y + 50}C${s * 0.6} ${y + 200} ${s * 0.7} 960 ${s * 0.72} 1130H${s * 0.36}C${s * 0.3} 960 ${s * 0.3} ${y + 140} 62 ${y - 30}Z`,
        second,
      ) +
        strands(
          [0, 1, 2].map(
            (k) =>
              `M${88 + k * 16} ${y + 6 + k * 8}C${s * 0.42 + k * 18} ${y + 130} ${s * 0.42 + k * 20} ${y + 260} ${s * 0.46 + k * 18} 1130`,
          ),
          darker(second, 0.5),
          4,
          0.4,
        ),
    )}`,
  patched: (look, p, { s, n, y }) => {
    const c = look.color;
    return `${p.inside(look.second, 420)}${p.crew(darker(look.second, 0.1), 10)}${mirrored(laid(`M${n + 2} ${y - 38}C${n + 26} ${y - 16} ${n + 50} ${y + 4} ${n + 56} ${y + 30}C${n + 48} ${y + 80} ${n + 22} ${y + 120} ${n - 2} ${y + 150}C${n + 10} ${y + 90} ${n + 12} ${y + 20} ${n + 2} ${y - 38}Z`, lighter(c, 0.16)) + line(`M${n - 4} ${y + 150}C46 ${y + 260} 36 ${y + 330} 20 ${y + 420}V1130`, '#E8B878', 4, 'stroke-dasharray="9 6"'))}
      <circle cx="${-s * 0.6}" cy="${y + 120}" r="27" fill="#F2C24E"/>${line(`M${-s * 0.6 - 12} ${y + 126}q12 12 24 0M${-s * 0.6 - 9} ${y + 112}v5M${-s * 0.6 + 9} ${y + 112}v5`, '#3A2A33', 4)}${path('M0 20C-30 -2 -18 -24 0 -8C18 -24 30 -2 0 20Z', '#D8403E', `transform="translate(${s * 0.6} ${y + 116}) rotate(10)"`)}${star(-s * 0.5, y + 200, 1.7, '#FFFDF6')}<rect x="${s * 0.44}" y="${y + 170}" width="62" height="34" rx="5" fill="#2F8F83" transform="rotate(-6 ${s * 0.5} ${y + 190})"/>`;
  },
};

/** What ends where the body does. */
export const WITHIN_BODY =
  'kimono hanfu furcoat dirndl lederhosen braces highland gown postal galabeya embroidered dashiki sarong toga saffron matador charro flamenco housecoat pyjamas hivis lifevest chuba salwar happi patched'.split(
    ' ',
  );
