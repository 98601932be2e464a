// The same drawing in another manner. Each is a number from 0 to 1; what somebody has chosen adds up.
import { line, path, repeat } from './pen.mjs';

/** What the app offers by name: model, LoRA and preset ids. */
export const MODELS = {
  'wan2.7-image': {},
  // Davurav.2, v1.1 and Flash
  '1983308862240288769': { eyes: 1.1, glow: 0.7, detail: 1, vivid: 0.3 },
  '1935090615918113018': { eyes: 0.9, glow: 0.3, detail: 0.5, pale: 0.15 },
  '1934789864939078594': { eyes: 0.9, ink: 0.4, vivid: 0.4 },
  // Divizo v2
  '1861558740588989558': { eyes: 0.9, ink: 0.55, vivid: 0.25 },
  // Vizedov v2 and v1
  '1954632828118619567': { eyes: 0.85, ink: 0.6, retro: 1 },
  '1811528826405408057': { real: 1, warm: 0.5 },
  // Dazez v2, Vuveve v2, Rerod
  '1856956435031440023': { eyes: 0.2, ink: 0.3, film: 0.5, mist: 0.6 },
  '1869108561160475178': { eyes: 0.6, vivid: 1, glow: 0.3 },
  '1914519679917387494': { eyes: 0.35, pale: 0.55, glow: 0.6, real: 0.3 },
};
export const LORAS = {
  '1888365280481988178': { clear: 1 },
  '1873646401911325367': { detail: 1 },
  '1866807144944346635': { vivid: 0.8, glow: 0.8 },
  '1937641121073475294': { solid: 1 },
  '1991206743372999176': { eyes: 0.9, ink: 0.6 },
  '2031152007074090355': { rays: 1, warm: 0.5 },
  '2030491059602203186': { frost: 1 },
  '2033065045453442324': { cream: 1, glow: 0.5 },
};

/** Adds manners up, each as strong as its weight says. */
export function combine(parts) {
  const sum = {};
  for (const [manner, weight] of parts) {
    for (const [name, value] of Object.entries(manner ?? {})) sum[name] = (sum[name] ?? 0) + value * weight;
  }
  return Object.fromEntries(
    Object.entries(sum).flatMap(([name, value]) =>
      value > 0.02 ? [[name, Math.round(Math.min(1.2, value) * 100) / 100]] : [],
    ),
  );
}

const n2 = (value) => Math.round(value * 100) / 100;
/** Noise that darkens and lightens a little. */
const grain = (size, light) =>
  `<feTurbulence type="fractalNoise" baseFrequency="${size}" numOctaves="2" seed="4" result="noise"/><feColorMatrix in="noise" values="0 0 0 0 .5  0 0 0 0 .5  0 0 0 0 .5  ${n2(light)} 0 0 0 ${n2(-light * 0.34)}" result="grain"/>`;

/** The filter over the whole picture; each step takes what the last one gave. */
export function finish({
  vivid = 0,
  retro = 0,
  film = 0,
  pale = 0,
  cream = 0,
  glow = 0,
  warm = 0,
  wash = 0,
  real = 0,
  clear = 0,
  frost = 0,
}) {
  const steps = [];
  if (wash) {
    steps.push(`<feTurbulence type="fractalNoise" baseFrequency=".016" numOctaves="3" seed="2" result="wet"/>
      <feDisplacementMap in="IN" in2="wet" scale="${n2(10 * wash)}" xChannelSelector="R" yChannelSelector="G" result="run"/>
      <feColorMatrix in="wet" values="0 0 0 0 1  0 0 0 0 .985  0 0 0 0 .95  0 ${n2(0.8 * wash)} 0 0 ${n2(-0.36 * wash)}" result="pale"/>
      <feTurbulence type="fractalNoise" baseFrequency=".55" numOctaves="2" seed="9"/><feColorMatrix values="0 0 0 0 .48  0 0 0 0 .44  0 0 0 0 .4  .34 0 0 0 -.12" result="paper"/>
      <feMerge result="OUT"><feMergeNode in="run"/><feMergeNode in="pale"/><feMergeNode in="paper"/></feMerge>`);
  }
  if (glow) {
    steps.push(
      `<feGaussianBlur in="IN" stdDeviation="11" result="haze"/><feColorMatrix in="haze" values="1 0 0 0 -.3  0 1 0 0 -.3  0 0 1 0 -.3  0 0 0 ${n2(0.85 * glow)} 0" result="bright"/><feBlend in="bright" in2="IN" mode="screen" result="OUT"/>`,
    );
  }
  const saturation = 1 + vivid * 0.24 - retro * 0.2 - pale * 0.26 - film * 0.12 + clear * 0.08;
  if (saturation !== 1)
    steps.push(`<feColorMatrix in="IN" type="saturate" values="${n2(saturation)}" result="OUT"/>`);
  const contrast = 1 + vivid * 0.09 + film * 0.14 + clear * 0.1 + real * 0.05 - cream * 0.08 - pale * 0.12;
  const lift = (1 - contrast) / 2 + pale * 0.09 + cream * 0.03;
  const tint = [
    warm * 0.05 + retro * 0.05 + cream * 0.05 - frost * 0.05,
    cream * 0.025,
    -warm * 0.04 - retro * 0.06 - cream * 0.05 + film * 0.03 + frost * 0.06,
  ];
  if (contrast !== 1 || tint.some((value) => value)) {
    const channel = (name, n) =>
      `<feFunc${name} type="linear" slope="${n2(contrast)}" intercept="${(lift + tint[n]).toFixed(3)}"/>`;
    steps.push(
      `<feComponentTransfer in="IN" result="OUT">${['R', 'G', 'B'].map(channel).join('')}</feComponentTransfer>`,
    );
  }
  const noise = retro * 0.16 + film * 0.2 + real * 0.06;
  if (noise)
    steps.push(
      `${grain(0.8, noise)}<feMerge result="OUT"><feMergeNode in="IN"/><feMergeNode in="grain"/></feMerge>`,
    );
  const named = steps.map((step, n) =>
    step.replaceAll('"IN"', n ? `"step${n - 1}"` : '"SourceGraphic"').replaceAll('"OUT"', `"step${n}"`),
  );
  return named.length
    ? `<filter id="finish" x="0" y="0" width="100%" height="100%" color-interpolation-filters="sRGB">${named.join('')}</filter>`
    : '';
}

/** What lies over the picture. */
export function veils({ rays = 0, frost = 0, cream = 0, mist = 0 }, r) {
  const all = 'x="-40" y="-40" width="850" height="1110"';
  return [
    rays &&
      `<g style="mix-blend-mode:soft-light" filter="url(#drape)" opacity="${n2(Math.min(1, rays * 1.2))}">${repeat(7, (n) => path(`M${820 + n * 10} ${-120 + n * 30}L${-260 + n * 150} ${900 + n * 60}L${-180 + n * 176} ${980 + n * 60}Z`, '#FFF0B8', `opacity="${n2(0.5 + (n % 3) * 0.2)}"`))}</g><circle cx="760" cy="60" r="300" fill="url(#lamp)" opacity="${n2(rays * 0.7)}"/>`,
    frost &&
      `<rect ${all} fill="#BFE4FF" style="mix-blend-mode:soft-light" opacity="${n2(Math.min(1, frost) * 0.7)}"/><g opacity="${n2(Math.min(1, frost))}">${repeat(
        30,
        (n) => {
          const [side, at, size] = [n % 4, r(0, 1), r(46, 130)];
          const [x, y] = [
            [at * 768, 90],
            [at * 768, 874],
            [8, 90 + at * 784],
            [760, 90 + at * 784],
          ][side];
          const arm = 'M0 0V-50M0 -18L-13 -31M0 -18L13 -31M0 -32L-9 -41M0 -32L9 -41';
          return `<g transform="translate(${x.toFixed(0)} ${y.toFixed(0)}) rotate(${r(0, 60).toFixed(0)}) scale(${(size / 50).toFixed(2)})" opacity="${n2(r(0.4, 0.85))}">${repeat(6, (k) => line(arm, '#FFFFFF', 2.6, `transform="rotate(${k * 60})"`))}</g>`;
        },
      )}${repeat(26, () => `<circle cx="${r(0, 768).toFixed(0)}" cy="${r(60, 900).toFixed(0)}" r="${r(1.6, 4).toFixed(1)}" fill="#fff" opacity=".9"/>`)}</g>`,
    cream && `<rect ${all} fill="#FFE7B4" style="mix-blend-mode:soft-light" opacity="${n2(cream * 0.55)}"/>`,
    mist &&
      `<g filter="url(#drape)" fill="#F2EEF6" opacity="${n2(mist * 0.5)}"><ellipse cx="120" cy="900" rx="420" ry="80"/><ellipse cx="690" cy="860" rx="360" ry="70"/></g>`,
  ]
    .filter(Boolean)
    .join('');
}
