// Writes the files beside this one from the font packages. Run it again after changing a package or Japanese texts:
// node src/assets/fonts/make.mjs
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { inflateSync } from 'node:zlib';

// For the browser: which slice of a Pretendard package holds which characters, as the package's style sheet says.

const FIRST_CJK = 0x2e80;

function slicesOf(sheet) {
  const css = readFileSync(`node_modules/${sheet}`, 'utf8');
  return [...css.matchAll(/url\(\.\/([^)]+woff2)\)[^;]*;\s*unicode-range: ([^;]+);/g)].map(
    ([, file, range]) => ({
      file: `${dirname(sheet)}/${file}`,
      number: Number(/(\d+)\.woff2$/.exec(file)[1]),
      ranges: range.split(/,\s*/).map((part) => {
        const [first, last = first] = part.slice(2).split('-');
        return [parseInt(first, 16), parseInt(last, 16)];
      }),
    }),
  );
}

const count = (slice) => slice.ranges.reduce((sum, [first, last]) => sum + last - first + 1, 0);
const has = (slice, first, last) => slice.ranges.some(([a, b]) => a <= last && b >= first);

/** Chinese and Arabic text must stay with the system's fonts, so this family holds no CJK. */
function withoutCjk(slice, taken) {
  const ranges = [];
  for (const [first, last] of slice.ranges) {
    for (let code = first; code <= Math.min(last, FIRST_CJK - 1); code++) {
      if (taken.has(code)) continue;
      taken.add(code);
      const open = ranges.at(-1);
      if (open?.[1] === code - 1) open[1] = code;
      else ranges.push([code, code]);
    }
  }
  return { ...slice, ranges };
}

function write(name, slices) {
  const hex = (code) => code.toString(16);
  const rows = slices
    .filter((slice) => slice.ranges.length)
    .map(({ file, ranges }) => {
      const text = ranges.map(([a, b]) => `U+${hex(a)}${a === b ? '' : `-${hex(b)}`}`).join();
      return `  [require('${file}'), '${text}'],`;
    });
  writeFileSync(
    `src/assets/fonts/${name}.ts`,
    `// Written by make.mjs.\nimport type { FontSlice } from './slice';\n\nexport const ${name}: FontSlice[] = [\n${rows.join('\n')}\n];\n`,
  );
}

const korean = slicesOf('pretendard/dist/web/variable/pretendardvariable-dynamic-subset.css');
const japanese = slicesOf('pretendard-jp/dist/web/variable/pretendardvariable-jp-dynamic-subset.css');

const taken = new Set();
write(
  'latin',
  // The Korean package's slices are the smaller; the Japanese one's add Vietnamese.
  [...korean, ...japanese.filter((slice) => has(slice, 0x1ea0, 0x1ef9) && count(slice) > 100)]
    .filter((slice) => has(slice, 0x20, 0x1eff) || has(slice, 0x2190, 0x2199))
    .map((slice) => withoutCjk(slice, taken)),
);
write('korean', korean);

/** The signs of the app's own Japanese texts. */
const written = new Set(
  readdirSync('src', { recursive: true })
    .filter((path) => /(?:^|\/)ja(?:\.ts$|\/.*\.ts$)/.test(path))
    .flatMap((path) => [...readFileSync(`src/${path}`, 'utf8')].map((sign) => sign.codePointAt(0))),
);

// The first 55 slices hold kanji that hardly anybody writes: of them only those that the app writes itself.
write(
  'japanese',
  japanese.map((slice) => {
    if (slice.number >= 55) return slice;
    const rare = [...written].filter((code) => has(slice, code, code)).sort((one, other) => one - other);
    return { ...slice, ranges: rare.map((code) => [code, code]) };
  }),
);

// For the phones: DotGothic16 is packaged as WOFF alone, a compressed TrueType file, which phones can't read.

const woff = readFileSync('node_modules/@fontsource/dotgothic16/files/dotgothic16-japanese-400-normal.woff');
const tableCount = woff.readUInt16BE(12);
const header = Buffer.alloc(12 + 16 * tableCount);
const searched = Math.floor(Math.log2(tableCount));
woff.copy(header, 0, 4, 8);
[tableCount, 16 << searched, searched, 16 * tableCount - (16 << searched)].forEach((value, index) =>
  header.writeUInt16BE(value, 4 + 2 * index),
);
const parts = [header];
let end = header.length;
for (let index = 0; index < tableCount; index++) {
  const entry = 44 + 20 * index;
  const [offset, packed, length] = [4, 8, 12].map((at) => woff.readUInt32BE(entry + at));
  const data = woff.subarray(offset, offset + packed);
  const table = Buffer.alloc(Math.ceil(length / 4) * 4);
  (packed < length ? inflateSync(data) : data).copy(table);
  const row = 12 + 16 * index;
  woff.copy(header, row, entry, entry + 4);
  woff.copy(header, row + 4, entry + 16, entry + 20);
  header.writeUInt32BE(end, row + 8);
  header.writeUInt32BE(length, row + 12);
  parts.push(table);
  end += table.length;
}
writeFileSync('src/assets/fonts/DotGothic16-Regular.ttf', Buffer.concat(parts));
