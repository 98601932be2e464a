// Fingers around what somebody holds: of all hands one sees no more, since pictures end there.
import { darker, lighter, line, path } from './pen.mjs';

const FINGERS = [
  [-43, 4],
  [-15, -6],
  [13, -4],
  [40, 8],
];
/** With its thumb to the left. */
const fingers = (skin, x, side = 1) => {
  const edge = `stroke="${darker(skin, 0.3)}" stroke-width="3"`;
  return `<g transform="translate(${x.toFixed(0)} 918) scale(${0.8 * side} .8)">${path('M-58 130V60C-58 40 56 40 56 60V130Z', skin)}${FINGERS.map(([at, top]) => path(`M${at - 14} 70V${top}C${at - 14} ${top - 20} ${at + 14} ${top - 20} ${at + 14} ${top}V70Z`, skin, edge) + line(`M${at - 5} ${top - 4}V${top + 12}`, lighter(skin, 0.6), 5, 'opacity=".45"')).join('')}${path('M-56 66H54V130H-56Z', skin)}${path('M-58 92C-88 56 -92 8 -79 -4C-63 -12 -58 12 -47 44Z', skin, edge)}</g>`;
};

/** They hang, stand, are strapped on, or are held by something at their top. */
const FREE =
  'cat bird spacehelmet lantern paperlantern bell bucket iron briefcase toolbox firstaid shoppingbags suitcase gong tattoomachine quill boxinggloves pompoms maracas harmonica shield pipa erhu cello puppets marionette djembe accordion anvil cauldron binoculars bone flute dumbbell golf hockey telescope spyglass'.split(
    ' ',
  );
/** Where a drawing begins, and how it is turned. */
const PLACE = /^\s*<g transform="translate\((-?\d+) (\d+)\)(?: rotate\((-?[\d.]+)\))?/;

/** The hands at what is drawn before somebody: one below it, or two below what is wide, unless the other one `isBusy`. */
export function hands(name, drawn, skin, isBusy) {
  const [, x, y, turn = 0] = PLACE.exec(drawn)?.map(Number) ?? [];
  if (!x || y < 760 || FREE.includes(name)) return '';
  if (Math.abs(x) > 99) return fingers(skin, x - Math.sin(((turn || 0) * Math.PI) / 180) * 100);
  return x > 0 ? fingers(skin, x - 88) + (isBusy ? '' : fingers(skin, x + 88, -1)) : '';
}
