// Arms that one sees beside somebody: raised for joy, in a dance, or to wave.
import { darker, lighter, line, mirrored } from './pen.mjs';

/** They end above the elbow. */
const SHORT = ['tee', 'tank', 'polo', 'dress', 'vest', 'ballet', 'flamenco', 'jersey'];

const hand = (x, y, turn, skin) =>
  `<g transform="translate(${x} ${y}) rotate(${turn})">${line('M-22 -6L-34 -62M-7 -14L-10 -78M10 -14L14 -76M24 -4L38 -58', darker(skin, 0.16), 21)}${line('M-22 -6L-34 -62M-7 -14L-10 -78M10 -14L14 -76M24 -4L38 -58M-26 18L-58 -6', skin, 17)}<ellipse cx="0" cy="8" rx="33" ry="36" fill="${skin}"/>${line('M-14 14C-4 22 10 20 18 8', darker(skin, 0.3), 3, 'opacity=".5"')}</g>`;

/** From the shoulder over the elbow to the hand. */
function arm([elbow, wrist], half, { wear, color = '#8E939E', isBare }, skin) {
  const shoulder = [half - 34, 752];
  const [x, y] = [half + elbow[0], elbow[1]];
  const [wx, wy] = [half + wrist[0], wrist[1]];
  const turn = (Math.atan2(wx - x, y - wy) * 180) / Math.PI;
  const whole = `M${shoulder[0]} ${shoulder[1]}L${x} ${y}L${wx} ${wy}`;
  const sleeve = SHORT.includes(wear)
    ? `M${shoulder[0]} ${shoulder[1]}L${(shoulder[0] + x) / 2} ${(shoulder[1] + y) / 2}`
    : `M${shoulder[0]} ${shoulder[1]}L${x} ${y}L${x + (wx - x) * 0.72} ${y + (wy - y) * 0.72}`;
  return `${hand(wx, wy - 10, turn, skin)}${line(whole, darker(skin, 0.12), 58)}${line(whole, skin, 52)}${isBare ? '' : line(sleeve, darker(color, 0.22), 92) + line(sleeve, color, 84) + line(sleeve, lighter(color, 0.16), 20, 'opacity=".5"')}`;
}

const UP = [
  [74, 560],
  [38, 330],
];
const WAVING = [
  [84, 690],
  [116, 500],
];
const OUT = [
  [108, 660],
  [96, 430],
];
/** The one who stands beside another has one arm free. */
export function raisedArms({ pose, ...look }, half, skin, isBeside) {
  const one = (way) => arm(way, half, look, skin);
  if (!pose) return '';
  if (pose === 'wave' || isBeside) return one(pose === 'up' ? UP : WAVING);
  return pose === 'up' ? mirrored(one(UP)) : one(OUT) + `<g transform="scale(-1 1)">${one(WAVING)}</g>`;
}
