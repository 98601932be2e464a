import { brightness, darker, lighter, line, mirrored, mix, path } from './pen.mjs';

/**
 * What a feeling does to a face: how far the corners of the mouth stand up, how brows and eyes are turned (their inner ends
 * sink in anger), and how far the lids hang.
 */
const FEELINGS = {
  open: { lift: 4.5 },
  soft: { lift: 4.5 },
  half: { lift: 0, right: 8 },
  calm: { lift: -0.5 },
  stern: { lift: -2.5, brows: -9, low: 7, lids: 0.8, pressed: true },
  sad: { lift: -9, brows: 15, low: -4, slant: -5, lids: 0.9 },
  angry: { lift: -8, brows: -19, low: 12, slant: 4, lids: 0.5, pressed: true, furrow: true },
  tired: { lift: -1.6, brows: 6, low: -1, slant: -2, lids: 2.7 },
  asleep: { lift: 2, brows: 3, shut: true },
  surprised: { lift: 0, brows: 3, low: -13, lids: -1.4 },
  singing: { lift: 0, brows: 6, low: -7 },
};
export const SMILES = Object.keys(FEELINGS);
const feelingOf = ({ smile = 'soft' }) => FEELINGS[smile];

/** What comes with the years, one after the other; each deepens for a while. */
export function wrinkles(age, skin) {
  const grown = (from, drawn) =>
    age > from ? `<g opacity="${Math.min(1, 0.25 + (age - from) / 1.2).toFixed(2)}">${drawn}</g>` : '';
  const fold = (d, width) => line(d, darker(skin, 0.42), width, 'opacity=".62"');
  const shade = (d, light) => path(d, darker(skin, 0.5), `opacity="${light}" filter="url(#blend)"`);
  return (
    mirrored(
      grown(0.5, fold('M30 509C44 521 51 535 48 551', 2.8)) +
        grown(0.7, fold('M93 444L106 436M95 452L109 452M93 460L106 467', 2.2)) +
        grown(1, fold('M32 477C44 486 62 486 76 478', 2.4)) +
        grown(
          1.4,
          fold('M44 566C49 575 49 584 45 592', 2.4) +
            shade('M60 500C92 512 96 540 72 566C78 540 74 520 60 500Z', 0.3),
        ) +
        grown(1.8, fold('M40 490C50 495 62 495 72 490', 1.8)),
    ) +
    grown(0.8, fold('M-50 374C-18 364 18 364 50 374M-38 352C-13 345 13 345 38 352', 2.6)) +
    grown(1.7, fold('M-42 392C-16 385 16 385 42 392', 2.2))
  );
}

/** The outline of the head. Men have a broader jaw; `full` is how round the cheeks are. */
export function headShape({ man, round = 0.5, jaw = 0, chin = 0, girth = 0, full = 0 }) {
  const [w, j, c] = man
    ? [114 + girth * 3 + full * 4, 94 + round * 9 + jaw * 8 + girth * 9, 34 + girth * 6 + full * 18]
    : [108 + girth * 4 + full * 4, 80 + round * 13 + jaw * 8 + girth * 11, 18 + girth * 7 + full * 22];
  const cheek = full * 18;
  const corner = man ? 542 : 530;
  const low = (man ? 612 : 602) + chin * 9;
  const side = (s) => [
    `C${66 * s} 258 ${w * s} 302 ${w * s} 392`,
    `C${(w + cheek) * s} 446 ${(w - 4 + cheek) * s} ${corner - 46} ${j * s} ${corner}`,
    `C${(j - 13) * s} ${corner + 34} ${(c + 14) * s} ${low} 0 ${low}`,
  ];
  return `M0 258 ${side(1).join(' ')} C${-(c + 14)} ${low} ${-(j - 13)} ${corner + 34} ${-j} ${corner} C${-(w - 4 + cheek)} ${corner - 46} ${-w - cheek} 446 ${-w} 392 C${-w} 302 -66 258 0 258Z`;
}

/** An eye on the right of the picture, from its inner corner at 25 to the outer one at 86. */
function eye({ iris, man, lids = 0, wide = 0, slit, bare, detail }, skin, { x = 0, y = 0 }, id, light) {
  const shine = `iris${id}`;
  const open = (man ? 13 : 17) - lids * 2.6 + wide * 4;
  const top = 452 - open;
  const low = 452 + (man ? 8.5 : 10.5) + wide * 3;
  const upper = `C30 ${top + 9} 44 ${top - 0.5} 59 ${top} C73 ${top + 0.5} 82 ${top + 9} 86 449`;
  const white = `M25 456 ${upper} C80 ${low - 4} 69 ${low} 55 ${low} C41 ${low} 31 ${low - 3} 25 456Z`;
  const lash = darker(skin, 0.88);
  const [cx, cy, rx, ry] = [
    55.5 + x,
    449.5 + y,
    (man ? 13 : 15.2) + wide * 3,
    (man ? 13.5 : 16.6) + wide * 5,
  ];
  return `
    <clipPath id="${id}"><path d="${white}"/></clipPath>
    ${path(white, '#FFFBF7')}
    <g clip-path="url(#${id})">
      ${path(`M20 470 C26 448 34 440 40 434 L20 430Z M92 470 C90 452 84 440 78 434 L92 430Z`, darker(skin, 0.3), 'opacity=".22"')}
      <ellipse cx="${cx}" cy="${cy}" rx="${rx}" ry="${ry}" fill="${darker(iris, 0.68)}"/>
      <ellipse cx="${cx}" cy="${cy + 0.6}" rx="${rx - 1.8}" ry="${ry - 1.8}" fill="url(#${shine})"/>
      ${detail ? line(Array.from({ length: 14 }, (_, n) => `M${(cx + Math.cos(n * 0.449) * rx * 0.45).toFixed(1)} ${(cy + Math.sin(n * 0.449) * ry * 0.45).toFixed(1)}L${(cx + Math.cos(n * 0.449) * rx * 0.82).toFixed(1)} ${(cy + Math.sin(n * 0.449) * ry * 0.82).toFixed(1)}`).join(''), lighter(iris, 0.6), 1.1, `opacity="${(0.6 * Math.min(1, detail)).toFixed(2)}"`) : ''}
      <ellipse cx="${cx}" cy="${cy + ry * 0.5}" rx="${rx * 0.66}" ry="${ry * 0.36}" fill="${lighter(iris, 0.6)}" opacity=".6"/>
      <ellipse cx="${cx}" cy="${cy - 1}" rx="${rx * (slit ? 0.18 : 0.42)}" ry="${ry * (slit ? 0.8 : 0.46)}" fill="#140A12"/>
      <path d="M18 ${top - 8} H94 V${top + 12} C78 ${top + 8} 42 ${top + 9} 20 ${top + 24}Z" fill="${darker(skin, 0.7)}" opacity=".36"/>
      <circle cx="${cx + light * 6}" cy="${cy - ry * 0.36}" r="${man ? 3.6 : 5}" fill="#fff"/>
      <circle cx="${cx - light * 5.5}" cy="${cy + ry * 0.44}" r="${man ? 1.6 : 2.3}" fill="#fff" opacity=".85"/>
    </g>
    ${path(
      man || bare
        ? `M24 457 C30 ${top + 6} 44 ${top - 3.5} 59 ${top - 3} C74 ${top - 2.5} 84 ${top + 8} 89 449 C82 ${top + 12} 73 ${top + 2.5} 59 ${top + 2} C44 ${top + 1.5} 32 ${top + 10} 24 457Z`
        : `M23 458 C29 ${top + 5} 44 ${top - 5} 60 ${top - 4.6} C76 ${top - 4} 86 ${top + 7} 97 ${top + 8} C93 ${top + 14} 90 ${top + 18} 87 450 C82 ${top + 12} 73 ${top + 3.4} 59 ${top + 3} C44 ${top + 2.5} 32 ${top + 11} 23 458Z`,
      lash,
    )}
    ${bare ? '' : line(`M33 ${top - 4} C44 ${top - 12} 68 ${top - 13} 84 ${top - 1}`, darker(skin, 0.46), 1.9, 'opacity=".55"')}
    ${line(`M85 ${low - 9} C79 ${low - 1} 68 ${low + 1} 55 ${low + 1}`, darker(skin, 0.6), 1.8, 'opacity=".5"')}`;
}

/** `moment.eyes` is what they do just now: "closed", "wink", "happy" or "aside". */
export function eyes(look, skin, { eyes: moment, mouth } = {}) {
  // Whoever smiles now isn't sad.
  const own = feelingOf(look);
  const feeling = mouth ? {} : look.bare ? { shut: own.shut, lids: own.lids > 2 ? 3 : 0 } : own;
  const now = moment ?? (feeling.shut || look.closed ? 'closed' : look.laughing ? 'happy' : undefined);
  const { man, iris = '#5A3A28', bare } = look;
  const [slant, lids] = [(look.slant ?? 0) + (feeling.slant ?? 0), (look.lids ?? 0) + (feeling.lids ?? 0)];
  const isDarkFur = look.bare && brightness(skin) < 0.3;
  const lash = look.lash ?? (isDarkFur ? lighter(skin, 0.5) : darker(skin, 0.88));
  const width = man || bare ? 3.6 : 5;
  const shut = `${line('M25 451C36 464 68 467 90 449', lash, width)}${bare ? '' : line('M33 438C46 430 68 430 83 438', darker(skin, 0.4), 2, 'opacity=".5"')}`;
  const happy = `${line('M27 458C38 436 70 435 86 455', lash, width + 0.6)}${line('M37 470C50 476 66 475 78 467', darker(skin, 0.36), 2, 'opacity=".4"')}`;
  const button = `<circle cx="55" cy="450" r="26" fill="#FFFDF6"/><circle cx="55" cy="450" r="22" fill="${iris}"/><circle cx="55" cy="450" r="13" fill="#140A12"/>`;
  // Some manners of drawing have larger eyes.
  const large = look.wide ? ` translate(55 452) scale(${1 + look.wide * 0.2}) translate(-55 -452)` : '';
  // The lid that hangs is seen.
  const lid =
    lids > 2
      ? `<g opacity=".5">${path('M24 452C32 428 46 422 59 422C74 422 84 430 89 447C74 436 42 436 24 452Z', darker(skin, 0.3))}</g>`
      : '';
  /** Over the large round eyes of an animal. */
  const heavy =
    look.bare && lids > 2
      ? `${path('M18 456C18 414 38 404 55 404C74 404 94 414 94 456C78 448 34 448 18 456Z', skin)}${line('M22 455C36 448 76 448 90 455', lash, 5)}`
      : '';
  const side = (s) => {
    const id = s > 0 ? 'R' : 'L';
    const color = s > 0 && look.iris2 ? look.iris2 : iris;
    const shine = `<linearGradient id="iriseye${id}" x2="0" y2="1"><stop stop-color="${darker(color, 0.5)}"/><stop offset=".5" stop-color="${color}"/><stop offset="1" stop-color="${lighter(color, 0.42)}"/></linearGradient>`;
    const drawn =
      now === 'happy'
        ? happy
        : now === 'closed' || (now === 'wink' && s > 0)
          ? shut
          : look.isRound
            ? `${button}<circle cx="${55 - s * 7}" cy="441" r="5.5" fill="#fff"/>${heavy}`
            : `${shine}${eye({ ...look, lids, iris: color }, skin, now === 'aside' ? { x: 9 * s, y: -1 } : {}, `eye${id}`, -s)}${heavy || lid}`;
    return `<g transform="scale(${s} 1)${large}${slant ? ` rotate(${-slant} 54 450)` : ''}">${drawn}</g>`;
  };
  return `${side(-1)}${side(1)}`;
}

export function brows({ man, hair, age, brow = 0, browColor, thick = 0, smile }, skin, { mouth } = {}) {
  const color =
    browColor ?? (age > 1 && /^#[C-F]/i.test(hair) ? mix(hair, '#6B625E', 0.45) : darker(hair, 0.3));
  const { brows: turn = 0, low = 0, furrow } = mouth ? {} : feelingOf({ smile });
  const y = (man ? 419 : 412) - brow * 4 + low;
  const d = man
    ? `M19 ${y + 4} C38 ${y - 6} 70 ${y - 12} 97 ${y + 5} C74 ${y - 1} 46 ${y + 4} 22 ${y + 15}Z`
    : `M23 ${y + 4} C42 ${y - 6} 70 ${y - 9} 94 ${y + 4} C70 ${y - 3} 44 ${y + 1} 25 ${y + 10}Z`;
  const tone = mix(color, skin, 0.14);
  const drawn = path(
    d,
    tone,
    thick ? `stroke="${tone}" stroke-width="${thick * 5}" stroke-linejoin="round"` : '',
  );
  return `${mirrored(turn ? `<g transform="rotate(${turn} 58 ${y})">${drawn}</g>` : drawn)}${furrow ? line('M-7 414C-10 424 -9 434 -5 441M7 414C10 424 9 434 5 441', darker(skin, 0.5), 3, 'opacity=".6"') : ''}`;
}

export function nose({ man, noseWidth = 0 }, skin) {
  const w = (man ? 14 : 10.5) + noseWidth * 4;
  return `
    <g filter="url(#blend)">
      ${path(`M10 452 C10 474 ${w + 9} 492 ${w + 6} 508 C${w} 516 4 512 4 504 C8 488 6 470 10 452Z`, darker(skin, 0.42), 'opacity=".26"')}
      ${path(`M${-w - 3} 508 C${-w + 3} 518 ${w - 3} 518 ${w + 3} 508 C${w - 2} 526 ${-w + 2} 526 ${-w - 3} 508Z`, darker(skin, 0.5), 'opacity=".3"')}
      <ellipse cx="-2" cy="500" rx="6" ry="6.5" fill="${lighter(skin, 0.75)}" opacity=".6"/>
      ${path('M-5 440 C-6 462 -7 484 -5 494 C0 486 1 464 1 440Z', lighter(skin, 0.75), 'opacity=".4"')}
    </g>
    ${mirrored(path(`M${w - 6} 511.5 C${w - 3} 508.5 ${w} 508.5 ${w + 1} 510.5 C${w - 1} 513 ${w - 4} 513.5 ${w - 6} 511.5Z`, darker(skin, 0.66), 'opacity=".62"'))}`;
}

/** Of a smile that shows them. */
const TEETH = {
  blackteeth: () =>
    path('M-33 544C-17 550 17 550 33 544C30 557 16 561 0 561C-16 561 -30 557 -33 544Z', '#241A20'),
  redteeth: () =>
    path(
      'M-33 544C-17 550 17 550 33 544C30 557 16 561 0 561C-16 561 -30 557 -33 544Z',
      '#A83A2E',
      'opacity=".8"',
    ),
  goldtooth: () => '<rect x="8" y="547" width="10" height="13" rx="2" fill="#F2B63D"/>',
  gap: () => '<rect x="-3" y="547" width="6" height="14" fill="#571826"/>',
  missingtooth: () => '<rect x="6" y="546" width="11" height="15" rx="2" fill="#571826"/>',
  dentalbraces: () =>
    `${line('M-28 552C-12 556 12 556 28 552', '#8E98A8', 2.6)}${[-22, -13, -4, 5, 14, 23].map((x) => `<rect x="${x - 3}" y="${551 - Math.abs(x) * 0.06}" width="5.6" height="5.6" fill="#C4CAD6"/>`).join('')}`,
};
export const TEETH_NAMES = Object.keys(TEETH);

export function mouth({ man, smile = 'soft', cheer = 0, lips, mouthful = 0, marks = [] }, skin) {
  const color = lips ?? mix(skin, man ? '#A04A42' : '#C23548', man ? 0.3 : 0.5);
  const dark = darker(color, 0.6);
  const under = `<g filter="url(#blend)">${path('M-18 576 C-7 571 7 571 18 576 C9 584 -9 584 -18 576Z', darker(skin, 0.45), 'opacity=".3"')}</g>`;
  if (smile === 'open') {
    return `
      ${path('M-36 543 C-19 549 19 549 36 543 C31 566 16 576 0 576 C-16 576 -31 566 -36 543Z', '#571826')}
      ${path('M-33 544 C-17 550 17 550 33 544 C30 557 16 561 0 561 C-16 561 -30 557 -33 544Z', '#FFFDF9')}
      ${marks.map((mark) => TEETH[mark]?.() ?? '').join('')}
      ${path('M-15 571 C-8 565 8 565 15 571 C8 576 -8 576 -15 571Z', '#C9636C')}
      ${path('M-40 541 C-24 537 -10 533 -3.5 535.5 Q0 537 3.5 535.5 C10 533 24 537 40 541 C20 550 -20 550 -40 541Z', color)}
      ${path('M-33 559 C-18 576 18 576 33 559 C25 586 -25 586 -33 559Z', lighter(color, 0.14))}
      <ellipse cx="-4" cy="578" rx="10" ry="2.4" fill="#fff" opacity=".35"/>
      ${under}`;
  }
  if (smile === 'singing')
    return `<ellipse cy="560" rx="20" ry="25" fill="#571826"/>${path('M-16 546C-8 538 8 538 16 546C10 551 -10 551 -16 546Z', '#FFFDF9')}<ellipse cy="576" rx="12" ry="7" fill="#C9636C"/><ellipse cy="560" rx="22" ry="27" fill="none" stroke="${color}" stroke-width="7"/>${under}`;
  if (smile === 'surprised')
    return `<ellipse cy="556" rx="15" ry="18" fill="${dark}"/><ellipse cy="556" rx="18" ry="21" fill="none" stroke="${color}" stroke-width="7"/>${under}`;
  const { lift, right = lift, pressed } = feelingOf({ smile });
  const more = smile === 'soft' ? cheer * 8 : 0;
  const [l, q] = [552 - lift - more, 552 - right - more];
  const full = (man ? 0 : 2.5) + mouthful * 2 - (pressed ? 2.5 : 0);
  return `
    ${path(`M-35 ${l} C-21 ${546 - full * 0.4} -10 ${541 - full} -3.5 ${543 - full} Q0 ${545 - full} 3.5 ${543 - full} C10 ${541 - full} 21 ${546 - full * 0.4} 35 ${q} C20 555 8 554 0 555.5 C-8 554 -20 555 -35 ${l}Z`, color)}
    ${path(`M-31 ${l + 2} C-15 556 15 556 31 ${q + 2} C21 ${571 + full} -21 ${571 + full} -31 ${l + 2}Z`, lighter(color, 0.16))}
    <g filter="url(#blend)"><ellipse cx="-4" cy="562.5" rx="12" ry="3" fill="#fff" opacity=".5"/></g>
    ${line(`M-36 ${l - 0.5} C-20 555.5 -8 554 0 555.6 C8 554 20 555.5 36 ${q - 0.5}`, dark, 2.3, 'opacity=".85"')}
    ${under}`;
}

/** Short hairs that follow the jaw. */
export function beard({ beard: kind, hair = '#2B2024', beardColor }, r) {
  if (!kind) return '';
  const color = beardColor ?? hair;
  const hairs = (count, place, length) =>
    [0.5, -0.4]
      .map((tone) => {
        const d = Array.from({ length: count }, () => {
          const [x, y, dx] = place();
          const l = r(length * 0.6, length);
          return `M${x.toFixed(0)} ${y.toFixed(0)}q${(dx * l * 0.2).toFixed(1)} ${(l * 0.6).toFixed(1)} ${(dx * l * 0.6).toFixed(1)} ${l.toFixed(1)}`;
        }).join('');
        return line(d, tone > 0 ? darker(color, tone) : lighter(color, -tone), 2.2, 'opacity=".42"');
      })
      .join('');
  const moustache =
    path(
      'M0 523C-14 516 -34 521 -50 540C-60 549 -54 552 -42 548C-28 545 -12 545 0 539C12 545 28 545 42 548C54 552 60 549 50 540C34 521 14 516 0 523Z',
      color,
    ) +
    hairs(
      16,
      () => {
        const x = r(-42, 42);
        return [x, 525 + Math.abs(x) * 0.3, Math.sign(x)];
      },
      15,
    );
  if (kind === 'moustache') return moustache;
  const shadow = (light) =>
    `<g clip-path="url(#head)"><g filter="url(#drape)" opacity="${light}">${path('M-118 452C-110 492 -98 512 -66 522C-42 527 -24 519 0 520C24 519 42 527 66 522C98 512 110 492 118 452V640H-118ZM-34 548C-20 540 20 540 34 548C26 576 -26 576 -34 548Z', darker(color, 0.1), 'fill-rule="evenodd"')}</g></g>`;
  if (kind === 'stubble')
    return (
      shadow(0.3) +
      `<g clip-path="url(#head)" opacity=".5">${hairs(
        90,
        () => {
          const x = r(-96, 96);
          return [x, 528 + r(0, 66) * (1 - (x / 130) ** 2), 0];
        },
        4,
      )}</g>`
    );
  // It hangs from the chin.
  if (kind === 'braided')
    return (
      [0, 1, 2, 3, 4, 5]
        .map((n) => {
          const [y, wide] = [606 + n * 27, 26 - n * 2.4];
          return [-1, 1]
            .map((side) =>
              path(
                `M0 ${y}C${side * wide} ${y - 16} ${side * wide * 1.3} ${y + 12} ${side * 4} ${y + 36}C${-side * 6} ${y + 24} ${-side * 6} ${y + 10} 0 ${y}Z`,
                (n + (side > 0)) % 2 ? color : lighter(color, 0.14),
                `stroke="${darker(color, 0.4)}" stroke-width="2.4"`,
              ),
            )
            .join('');
        })
        .join('') +
      path('M-12 766H12L9 780H-9Z', '#8A6A3E') +
      path('M-9 780H9C14 800 8 816 0 822C-8 816 -14 800 -9 780Z', color) +
      beard({ beard: 'full', hair, beardColor }, r)
    );
  const long = { long: 60, verylong: 190, goatee: 16 }[kind] ?? 12;
  const gap = 'M-37 549C-22 541 22 541 37 549C28 578 -28 578 -37 549Z';
  const outline =
    kind === 'goatee'
      ? `M-46 542C-50 580 -40 ${606 + long} 0 ${610 + long}C40 ${606 + long} 50 580 46 542C30 524 -30 524 -46 542Z`
      : `M-112 462C-108 522 -100 560 -68 ${594 + long}C-36 ${622 + long} 36 ${622 + long} 68 ${594 + long}C100 560 108 522 112 462C104 500 86 516 62 521C40 524 24 516 0 520C-24 516 -40 524 -62 521C-86 516 -104 500 -112 462Z`;
  const wide = kind === 'goatee' ? 34 : 88;
  return `<clipPath id="beard"><path clip-rule="evenodd" d="${outline}${gap}"/></clipPath>${kind === 'goatee' ? '' : shadow(0.42)}
    <g clip-path="url(#beard)">${path(outline, color)}${hairs(
      130,
      () => {
        const x = r(-wide - 14, wide + 14);
        return [x, r(500, 600 + long), Math.sign(x) * -0.6];
      },
      26,
    )}
    <g filter="url(#blend)">${path(`M-112 462C-108 522 -100 560 -68 ${594 + long}C-36 ${622 + long} 36 ${622 + long} 68 ${594 + long}C20 ${600 + long} -60 ${590 + long} -112 462Z`, lighter(color, 0.3), 'opacity=".22"')}</g></g>${moustache}`;
}
