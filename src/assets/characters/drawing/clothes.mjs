import { darker, lighter, line, mirrored, path, strands } from './paint.mjs';

/** The upper body. Women are narrower in the shoulders; nobody's clothes are anything but everyday ones. */
export function body({ man, wear, color, second = '#FFFFFF', broad = 0, print, ink = '#FFFFFF' }, skin) {
  const s = (man ? 268 : 222) + broad * 22;
  const n = man ? 66 : 50;
  const top = man ? 676 : 684;
  const torso = `M${-n - 14} ${top - 8} C${-n - 34} ${top + 10} ${-s * 0.62} ${top + 22} ${-s + 22} ${top + 58} C${-s - 22} ${top + 86} ${-s - 30} 900 ${-s - 38} 1120 H${s + 38} C${s + 30} 900 ${s + 22} ${top + 86} ${s - 22} ${top + 58} C${s * 0.62} ${top + 22} ${n + 34} ${top + 10} ${n + 14} ${top - 8} C44 ${top + 34} -44 ${top + 34} ${-n - 14} ${top - 8}Z`;
  const dark = darker(color, 0.32);
  const neck = `${path(`M${-n + 8} 540 C${-n + 8} 620 ${-n + 4} ${top - 24} ${-n - 13} ${top - 5} C-60 ${top + 130} 60 ${top + 130} ${n + 13} ${top - 5} C${n - 4} ${top - 24} ${n - 8} 620 ${n - 8} 540Z`, skin)}
    ${path(`M${-n + 8} 566 C-40 626 40 626 ${n - 8} 566 L${n - 6} 640 C40 668 -20 660 ${-n + 6} 622Z`, darker(skin, 0.36), 'opacity=".5"')}
    ${line(`M-18 ${top + 20} C-30 ${top + 30} -60 ${top + 34} -84 ${top + 30} M18 ${top + 20} C30 ${top + 30} 60 ${top + 34} 84 ${top + 30}`, darker(skin, 0.32), 3, 'opacity=".45"')}`;
  const sleeves = mirrored(
    line(`M${s - 40} ${top + 190} C${s - 54} 940 ${s - 50} 980 ${s - 46} 1060`, dark, 5, 'opacity=".55"'),
  );
  const folds = `${line(`M${-s * 0.4} ${top + 210} C${-s * 0.3} ${top + 250} ${-s * 0.32} ${top + 300} ${-s * 0.4} 1040 M${s * 0.46} ${top + 170} C${s * 0.36} ${top + 230} ${s * 0.36} ${top + 300} ${s * 0.42} 1040`, dark, 4, 'opacity=".3"')}`;
  const printed = print
    ? `<clipPath id="cloth"><path d="${torso}"/></clipPath><g clip-path="url(#cloth)">${PRINTS[print](ink)}</g>`
    : '';
  const base = path(torso, color) + printed + `<path d="${torso}" fill="url(#bodyShade)"/>` + folds + sleeves;
  const y = top;
  const crew = (c) =>
    path(
      `M${-n - 15} ${y - 9} C-44 ${y + 34} 44 ${y + 34} ${n + 15} ${y - 9} C${n + 22} ${y - 6} ${n + 27} ${y} ${n + 30} ${y + 5} C56 ${y + 58} -56 ${y + 58} ${-n - 30} ${y + 5} C${-n - 27} ${y} ${-n - 22} ${y - 6} ${-n - 15} ${y - 9}Z`,
      c,
    );
  const collar = (c) =>
    mirrored(
      `${path(`M${n - 6} ${y - 44} C${n + 10} ${y - 20} ${n + 26} ${y} ${n + 34} ${y + 14} L${n - 4} ${y + 76} L0 ${y + 34} C26 ${y + 16} ${n - 16} ${y - 10} ${n - 6} ${y - 44}Z`, c)}${line(`M${n + 34} ${y + 14} L${n - 4} ${y + 76} L0 ${y + 34}`, darker(c, 0.3), 3, 'opacity=".6"')}`,
    );
  const openCollar = (c) =>
    path(`M${-n - 12} ${y - 8} C-40 ${y + 30} 40 ${y + 30} ${n + 12} ${y - 8} L0 ${y + 122}Z`, skin) +
    mirrored(
      `${path(`M${n - 4} ${y - 42} C${n + 12} ${y - 20} ${n + 28} ${y} ${n + 36} ${y + 14} L${n + 10} ${y + 92} L2 ${y + 124} C24 ${y + 70} ${n - 6} ${y + 20} ${n - 4} ${y - 42}Z`, c)}${line(`M${n + 36} ${y + 14} L${n + 10} ${y + 92} L2 ${y + 124}`, darker(c, 0.3), 3, 'opacity=".6"')}`,
    );
  const vee = (c) =>
    path(
      `M${-n - 14} ${y - 28} L0 ${y + 110} L${n + 14} ${y - 28} C${n} ${y - 10} ${n - 10} ${y - 20} ${n - 8} ${y - 36} L0 ${y + 62} L${-n + 8} ${y - 36} C${-n + 10} ${y - 20} ${-n} ${y - 10} ${-n - 14} ${y - 28}Z`,
      c,
    );
  const buttons = (c) =>
    [150, 210, 270, 330].map((d) => `<circle cx="4" cy="${y + d}" r="5" fill="${c}"/>`).join('');
  const placket = (c) =>
    line(`M0 ${y + 40} V1060`, darker(c, 0.3), 3, 'opacity=".5"') + buttons(darker(c, 0.35));
  const lapels = (c) =>
    mirrored(
      `${path(`M${n + 8} ${y - 14} C${n + 26} ${y + 6} ${n + 44} ${y + 20} ${n + 56} ${y + 34} L${n + 22} ${y + 120} L${n + 40} ${y + 130} L8 1040 L0 1040 V${y + 260} C20 ${y + 160} ${n} ${y + 60} ${n + 8} ${y - 14}Z`, lighter(c, 0.08))}${line(`M${n + 56} ${y + 34} L${n + 22} ${y + 120} L${n + 40} ${y + 130} L10 ${y + 300}`, darker(c, 0.35), 3, 'opacity=".6"')}`,
    );
  const inside = (c) =>
    path(
      `M${-n - 14} ${y - 8} C-44 ${y + 34} 44 ${y + 34} ${n + 14} ${y - 8} C${n} ${y + 80} 30 ${y + 200} 0 ${y + 300} C-30 ${y + 200} ${-n} ${y + 80} ${-n - 14} ${y - 8}Z`,
      c,
    );
  const bib = (
    c,
  ) => `${path(`M-92 ${y + 130} C-30 ${y + 142} 30 ${y + 142} 92 ${y + 130} C104 ${y + 190} 130 ${y + 230} 150 1120 H-150 C-130 ${y + 230} -104 ${y + 190} -92 ${y + 130}Z`, c)}
    ${mirrored(path(`M68 ${y + 136} L${n + 40} ${y + 16} L${n + 66} ${y + 28} L92 ${y + 134}Z`, c))}
    ${line(`M-88 ${y + 144} C-30 ${y + 156} 30 ${y + 156} 88 ${y + 144}`, darker(c, 0.3), 3, 'opacity=".5"')}`;
  const band = (d, c, edge) => line(d, edge, 40) + line(d, darker(c, 0.16), 25);
  // The wearer's left side lies on top.
  const crossed = (c, edge) =>
    `${band(`M${-n - 16} ${y - 8} C${-n + 4} ${y + 40} 0 ${y + 100} 60 ${y + 170}`, c, edge)}${path(`M${n + 30} ${y + 6} C${n} ${y + 90} 8 ${y + 130} -16 ${y + 200} L84 ${y + 214} L${n + 34} ${y + 70}Z`, c)}${band(`M${n + 16} ${y - 8} C${n - 6} ${y + 60} -10 ${y + 170} -140 ${y + 370}`, c, edge)}`;
  const chest = path(
    `M${-n - 12} ${y - 8} C-40 ${y + 30} 40 ${y + 30} ${n + 12} ${y - 8} L6 ${y + 104}Z`,
    skin,
  );
  const zip = (c) =>
    line(`M0 ${y + 30} V1060`, darker(c, 0.45), 6) +
    line(`M0 ${y + 30} V1060`, lighter(c, 0.4), 2, 'stroke-dasharray="5 5"');
  const high = (c) =>
    `${path(`M${-n - 6} ${y - 66} C-36 ${y - 42} 36 ${y - 42} ${n + 6} ${y - 66} C${n + 10} ${y - 30} ${n + 20} ${y} ${n + 30} ${y + 14} C40 ${y + 44} -40 ${y + 44} ${-n - 30} ${y + 14} C${-n - 20} ${y} ${-n - 10} ${y - 30} ${-n - 6} ${y - 66}Z`, lighter(c, 0.06))}${line(`M${-n - 8} ${y - 34} C-36 ${y - 8} 36 ${y - 8} ${n + 8} ${y - 34}`, darker(c, 0.3), 3, 'opacity=".45"')}`;
  const outfits = {
    tee: () => base + crew(darker(color, 0.12)),
    sweater: () => base + crew(lighter(color, 0.1)) + crewRibs(n, y, darker(color, 0.3)),
    turtleneck: () => base + high(color),
    shirt: () => base + placket(color) + collar(lighter(color, 0.18)),
    open: () =>
      base +
      line(`M0 ${y + 120} V1060`, darker(color, 0.3), 3, 'opacity=".5"') +
      buttons(darker(color, 0.35)) +
      openCollar(lighter(color, 0.18)),
    vneck: () =>
      base +
      path(
        `M${-n + 2} ${y - 36} L0 ${y + 70} L${n - 2} ${y - 36} C30 ${y} -30 ${y} ${-n + 2} ${y - 36}Z`,
        skin,
      ) +
      vee(lighter(color, 0.1)),
    blazer: () => base + inside(second) + lapels(color),
    suit: () =>
      base +
      inside(second) +
      collar(second) +
      path(
        `M-13 ${y + 36} L13 ${y + 36} L10 ${y + 60} L22 ${y + 220} L0 ${y + 250} L-22 ${y + 220} L-10 ${y + 60}Z`,
        '#A6433F',
      ) +
      lapels(color),
    tuxedo: () =>
      base +
      inside(second) +
      collar(second) +
      lapels(color) +
      mirrored(
        path(
          `M0 ${y + 44} C20 ${y + 20} 46 ${y + 16} 54 ${y + 24} V${y + 70} C46 ${y + 78} 20 ${y + 72} 0 ${y + 52}Z`,
          ink,
        ),
      ) +
      `<rect x="-9" y="${y + 36}" width="18" height="24" rx="6" fill="${darker(ink, 0.3)}"/>`,
    cloak: () =>
      base +
      inside(second) +
      mirrored(
        path(
          `M${n - 6} ${y - 50} C${n + 60} ${y - 46} ${n + 120} ${y} ${n + 112} ${y + 60} C${n + 60} ${y + 84} ${n} ${y + 70} ${n - 40} ${y + 110} C${n - 20} ${y + 60} ${n - 4} ${y} ${n - 6} ${y - 50}Z`,
          ink,
        ) +
          strands(
            [0, 1, 2, 3].map((k) => `M${n + 8 + k * 24} ${y - 24 + k * 14} q10 26 -2 ${48 + k * 4}`),
            darker(ink, 0.4),
            4,
            0.3,
          ) +
          line(`M${n - 36} ${y + 112} C30 ${y + 220} 40 ${y + 300} 60 1120`, darker(color, 0.4), 5),
      ) +
      line(`M-28 ${y + 104} C-10 ${y + 120} 10 ${y + 120} 28 ${y + 104}`, '#E8B64C', 6) +
      mirrored(`<circle cx="30" cy="${y + 102}" r="13" fill="#E8B64C"/>`),
    cardigan: () =>
      base + inside(second) + crew(darker(second, 0.08)) + lapels(color) + buttons(lighter(color, 0.5)),
    vest: () =>
      path(torso, second) +
      `<path d="${torso}" fill="url(#bodyShade)"/>` +
      sleeves +
      path(
        `M${-n - 40} ${y + 6} C${-s * 0.7} ${y + 60} ${-s * 0.74} 900 ${-s * 0.7} 1120 H${s * 0.7} C${s * 0.74} 900 ${s * 0.7} ${y + 60} ${n + 40} ${y + 6} L4 ${y + 230} L-4 ${y + 230}Z`,
        color,
      ) +
      collar(lighter(second, 0.2)) +
      buttons(lighter(color, 0.4)),
    hoodie: () =>
      `${path(`M${-n - 60} ${y + 40} C${-n - 96} ${y - 60} ${-n - 40} ${y - 110} 0 ${y - 106} C${n + 40} ${y - 110} ${n + 96} ${y - 60} ${n + 60} ${y + 40}Z`, darker(color, 0.24))}${neck}${base}${crew(darker(color, 0.14))}${mirrored(`${path(`M${n - 6} ${y - 50} C${n + 40} ${y - 40} ${n + 84} ${y - 10} ${n + 70} ${y + 44} C${n + 30} ${y + 50} 30 ${y + 60} 6 ${y + 70} C20 ${y + 30} ${n - 10} ${y} ${n - 6} ${y - 50}Z`, lighter(color, 0.1))}${line(`M34 ${y + 56} C38 ${y + 90} 34 ${y + 130} 36 ${y + 160}`, '#FFF8EC', 6)}`)}`,
    jacket: () =>
      base +
      path(
        `M${-n - 14} ${y - 8} C-44 ${y + 34} 44 ${y + 34} ${n + 14} ${y - 8} C${n + 6} ${y + 130} 44 ${y + 260} 34 1120 H-34 C-44 ${y + 260} ${-n - 6} ${y + 130} ${-n - 14} ${y - 8}Z`,
        second,
      ) +
      crew(darker(second, 0.1)) +
      mirrored(
        path(
          `M${n + 2} ${y - 40} C${n + 24} ${y - 16} ${n + 46} ${y + 4} ${n + 52} ${y + 30} C${n + 44} ${y + 80} ${n + 20} ${y + 120} ${n - 4} ${y + 150} C${n + 8} ${y + 90} ${n + 10} ${y + 20} ${n + 2} ${y - 40}Z`,
          lighter(color, 0.16),
        ) + line(`M${n - 4} ${y + 150} C48 ${y + 250} 40 ${y + 300} 34 1120`, darker(color, 0.36), 4),
      ),
    fleece: () => base + high(color) + zip(color),
    apron: () => base + (second === 'crew' ? '' : collar(lighter(color, 0.2))) + bib(second),
    overall: () =>
      base +
      crew(darker(color, 0.1)) +
      bib(second) +
      mirrored(`<circle cx="80" cy="${y + 146}" r="9" fill="#E8B64C"/>`),
    kimono: () => base + chest + crossed(color, second),
    hanbok: () =>
      base +
      chest +
      crossed(color, second) +
      path(
        `M-36 ${y + 196} C-92 ${y + 176} -100 ${y + 236} -44 ${y + 226} C-56 ${y + 280} -72 ${y + 330} -76 1120 L-46 1120 C-40 ${y + 340} -22 ${y + 290} -20 ${y + 222} C34 ${y + 240} 38 ${y + 190} -10 ${y + 194}Z`,
        '#C9476B',
      ),
    mandarin: () =>
      base +
      high(color) +
      path(`M-6 ${y - 10} H8 V1060 H-6Z`, darker(color, 0.2)) +
      [40, 110, 180, 250]
        .map(
          (d) =>
            `${line(`M-24 ${y + d} H26`, second, 7)}<circle cx="0" cy="${y + d}" r="7" fill="${second}"/>`,
        )
        .join(''),
    aodai: () =>
      base +
      high(color) +
      line(
        `M${n - 10} ${y - 6} C${n + 30} ${y + 60} ${s * 0.6} ${y + 110} ${s * 0.72} ${y + 180}`,
        darker(color, 0.3),
        4,
      ) +
      [0, 1, 2]
        .map((k) => `<circle cx="${n + 6 + k * 32}" cy="${y + 36 + k * 34}" r="6" fill="${second}"/>`)
        .join(''),
    kebaya: () =>
      base +
      path(
        `M${-n + 2} ${y - 36} L0 ${y + 60} L${n - 2} ${y - 36} C30 ${y} -30 ${y} ${-n + 2} ${y - 36}Z`,
        skin,
      ) +
      vee(lighter(color, 0.3)) +
      line(`M0 ${y + 104} V1060`, lighter(color, 0.35), 12) +
      [130, 200, 270].map((d) => `<circle cy="${y + d}" r="8" fill="${second}"/>`).join(''),
    kaftan: () =>
      base +
      path(`M-20 ${y} C-8 ${y + 14} 8 ${y + 14} 20 ${y} L8 ${y + 90} L-8 ${y + 90}Z`, skin) +
      line(`M-24 ${y - 2} L-8 ${y + 96} V1060 M24 ${y - 2} L8 ${y + 96} V1060`, second, 8) +
      crew(second),
    poncho: () =>
      `<clipPath id="torso"><path d="${torso}"/></clipPath>${path(torso, color)}<g clip-path="url(#torso)">${[0, 1, 2, 3, 4].map((k) => line(`M-340 ${y + 190 + k * 40} L0 ${y + 96 + k * 40} L340 ${y + 190 + k * 40}`, ['#F2B63D', '#2F8F83', '#F5EBDD', '#E87F3A', '#7C3F8C'][k], 15)).join('')}</g><path d="${torso}" fill="url(#bodyShade)"/>${collar(second)}`,
    stripes: () =>
      `<clipPath id="torso"><path d="${torso}"/></clipPath>${path(torso, color)}<g clip-path="url(#torso)">${[0, 1, 2, 3, 4, 5, 6].map((k) => line(`M-330 ${y + 90 + k * 44} C-120 ${y + 66 + k * 44} 120 ${y + 66 + k * 44} 330 ${y + 90 + k * 44}`, second, 13)).join('')}</g><path d="${torso}" fill="url(#bodyShade)"/>${crew(color)}`,
    check: () =>
      `<clipPath id="torso"><path d="${torso}"/></clipPath>${path(torso, color)}<g clip-path="url(#torso)" opacity=".5">${[...Array(9).keys()].map((k) => `${line(`M${-320 + k * 80} 640 V1120`, second, 15)}${line(`M-340 ${y + 50 + k * 60} H340`, second, 11)}`).join('')}</g><path d="${torso}" fill="url(#bodyShade)"/>${placket(color)}${collar(lighter(color, 0.16))}`,
  };
  return wear === 'hoodie' ? outfits.hoodie() : neck + outfits[wear]();
}

const flower = (color, x, y, size) =>
  `<g transform="translate(${x} ${y}) scale(${size})">${[0, 72, 144, 216, 288].map((a) => `<ellipse transform="rotate(${a})" cy="-13" rx="9" ry="13" fill="${color}"/>`).join('')}<circle r="6" fill="#F6C453"/></g>`;

/** In rows, each second one shifted by half a place. */
const scatter = (step, draw) =>
  [...Array(Math.ceil(460 / step)).keys()]
    .flatMap((row) =>
      [...Array(Math.ceil(700 / step)).keys()].map((column) =>
        draw(-340 + column * step + (row % 2) * (step / 2), 690 + row * step * 0.8, row + column),
      ),
    )
    .join('');

const PRINTS = {
  dots: (c) => scatter(46, (x, y) => `<circle cx="${x}" cy="${y}" r="7.5" fill="${c}"/>`),
  flowers: (c) => scatter(84, (x, y, n) => flower(c, x, y, 0.8 + (n % 3) * 0.22)),
  leaves: (c) =>
    scatter(74, (x, y, n) =>
      path(
        'M0 -26 C18 -10 18 12 0 26 C-18 12 -18 -10 0 -26Z',
        c,
        `transform="translate(${x} ${y}) rotate(${n * 47})"`,
      ),
    ),
  knit: (c) =>
    [0, 1, 2]
      .map((row) =>
        line(
          `M-340 ${760 + row * 74} ${[...Array(18).keys()].map((k) => `l20 ${k % 2 ? 24 : -24}`).join(' ')} ${[...Array(18).keys()].map((k) => `l20 ${k % 2 ? 24 : -24}`).join(' ')}`,
          c,
          8,
        ),
      )
      .join('') +
    scatter(40, (x, y, n) => (n % 2 ? '' : `<circle cx="${x}" cy="${y + 6}" r="3.6" fill="${c}"/>`)),
  quilt: (c) =>
    [0, 1, 2, 3, 4]
      .map((k) =>
        line(`M-340 ${740 + k * 62} C-120 ${716 + k * 62} 120 ${716 + k * 62} 340 ${740 + k * 62}`, c, 6),
      )
      .join(''),
};

const crewRibs = (n, y, color) =>
  [...Array(9).keys()]
    .map((k) => {
      const x = -n + 4 + (k * (2 * n - 8)) / 8;
      const drop = 44 - (x / n) ** 2 * 40;
      return line(`M${x} ${y + drop - 2} l${x * 0.06} 13`, color, 2.4, 'opacity=".4"');
    })
    .join('');

export const scarf = (
  c,
) => `${path('M-112 640 C-60 690 60 690 112 640 C136 680 130 720 96 742 C40 768 -40 768 -96 742 C-130 720 -136 680 -112 640Z', c)}
  ${path('M30 740 C60 790 70 850 62 920 L118 912 C122 840 110 780 84 728Z', darker(c, 0.14))}
  ${strands(['M-104 674 C-40 716 50 716 108 672', 'M-92 712 C-40 740 40 740 92 710', 'M74 770 C84 820 88 860 86 908'], darker(c, 0.4), 4, 0.4)}`;
