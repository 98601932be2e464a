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

// For the phones: DotGothic16 is packaged as WOFF alone, a compressed TrueType file, which phones can't read. It has one
// weight, and not every phone thickens letters by itself, so the bold one is drawn here.

const woff = readFileSync('node_modules/@fontsource/dotgothic16/files/dotgothic16-japanese-400-normal.woff');
const tables = new Map();
for (let entry = 44; entry < 44 + 20 * woff.readUInt16BE(12); entry += 20) {
  const [offset, packed, length] = [4, 8, 12].map((at) => woff.readUInt32BE(entry + at));
  const data = woff.subarray(offset, offset + packed);
  tables.set(woff.toString('latin1', entry, entry + 4), packed < length ? inflateSync(data) : data);
}

const padded = (data) => Buffer.concat([data, Buffer.alloc(-data.length & 3)]);

function checksum(tag, data) {
  // The head holds the sum over the whole file, which doesn't count, and which nobody reads.
  let sum = tag === 'head' ? -data.readUInt32BE(8) : 0;
  for (let at = 0; at < data.length; at += 4) sum = (sum + data.readUInt32BE(at)) >>> 0;
  return sum;
}

function writeFont(name, contents) {
  const count = contents.size;
  const header = Buffer.alloc(12 + 16 * count);
  const searched = Math.floor(Math.log2(count));
  woff.copy(header, 0, 4, 8);
  [count, 16 << searched, searched, 16 * count - (16 << searched)].forEach((value, index) =>
    header.writeUInt16BE(value, 4 + 2 * index),
  );
  const parts = [header];
  let end = header.length;
  let row = 12;
  for (const [tag, data] of contents) {
    const table = padded(data);
    header.write(tag, row, 'latin1');
    [checksum(tag, table), end, data.length].forEach((value, index) =>
      header.writeUInt32BE(value, row + 4 + 4 * index),
    );
    parts.push(table);
    end += table.length;
    row += 16;
  }
  writeFileSync(`src/assets/fonts/${name}.ttf`, Buffer.concat(parts));
}

/** Half of one of the font's dots. */
const THICKER = 31;
const ON_CURVE = 1;
const SHORT = { x: 2, y: 4 };
const SAME = { x: 16, y: 32 };
const REPEATED = 8;

/** The letters are made of upright and level lines alone, so that every upright one on the right of its ink can move. */
function thicken(glyph) {
  const contours = glyph.length ? glyph.readInt16BE(0) : 0;
  // Some are put together from others.
  if (contours <= 0) return glyph;
  const ends = Array.from({ length: contours }, (_, index) => glyph.readUInt16BE(10 + 2 * index));
  let at = 12 + 2 * contours + glyph.readUInt16BE(10 + 2 * contours);
  const flags = [];
  while (flags.length <= ends.at(-1)) {
    const flag = glyph[at++];
    const times = flag & REPEATED ? 1 + glyph[at++] : 1;
    flags.push(...Array(times).fill(flag));
  }
  const [xs, ys] = ['x', 'y'].map((axis) => {
    let place = 0;
    return flags.map((flag) => {
      if (flag & SHORT[axis]) place += flag & SAME[axis] ? glyph[at++] : -glyph[at++];
      else if (!(flag & SAME[axis])) place += glyph.readInt16BE((at += 2) - 2);
      return place;
    });
  });
  const moved = ends.flatMap((end, index) => {
    const start = index ? ends[index - 1] + 1 : 0;
    const points = Array.from({ length: end + 1 - start }, (_, place) => start + place);
    return points.map((point) => {
      const next = point === end ? start : point + 1;
      const before = point === start ? end : point - 1;
      const other = xs[next] === xs[point] ? ys[next] - ys[point] : ys[point] - ys[before];
      // Ink lies to the right of a line.
      return xs[point] + (other < 0 ? THICKER : 0);
    });
  });
  const pen = { x: 0, y: 0 };
  const written = { flags: [], x: [], y: [] };
  moved.forEach((x, index) => {
    let flag = ON_CURVE;
    for (const [axis, place] of Object.entries({ x, y: ys[index] })) {
      const step = place - pen[axis];
      pen[axis] = place;
      if (!step) flag |= SAME[axis];
      else if (Math.abs(step) > 255) written[axis].push((step >> 8) & 255, step & 255);
      else {
        flag |= SHORT[axis] | (step > 0 ? SAME[axis] : 0);
        written[axis].push(Math.abs(step));
      }
    }
    written.flags.push(flag);
  });
  const head = Buffer.from(glyph.subarray(0, 12 + 2 * contours));
  head.writeInt16BE(Math.max(...moved), 6);
  head.writeUInt16BE(0, 10 + 2 * contours);
  return padded(Buffer.concat([head, Buffer.from([...written.flags, ...written.x, ...written.y])]));
}

function thickenAll() {
  const { glyf, loca } = Object.fromEntries(tables);
  const glyphs = [];
  const places = Buffer.alloc(loca.length);
  let end = 0;
  for (let at = 0; at < loca.length - 4; at += 4) {
    const glyph = thicken(glyf.subarray(loca.readUInt32BE(at), loca.readUInt32BE(at + 4)));
    glyphs.push(glyph);
    end += glyph.length;
    places.writeUInt32BE(end, at + 4);
  }
  return { glyf: Buffer.concat(glyphs), loca: places };
}

/** An iPhone takes two fonts of one name for the same. */
function renamed(names) {
  const count = names.readUInt16BE(2);
  const texts = names.readUInt16BE(4);
  const header = Buffer.from(names.subarray(0, texts));
  const written = [];
  let end = 0;
  for (let row = 6; row < 6 + 12 * count; row += 12) {
    const [length, offset] = [names.readUInt16BE(row + 8), names.readUInt16BE(row + 10)];
    const text = Buffer.from(names.subarray(texts + offset, texts + offset + length))
      .swap16()
      .toString('utf16le');
    const data = Buffer.from(text.replace('Regular', 'Bold'), 'utf16le').swap16();
    header.writeUInt16BE(data.length, row + 8);
    header.writeUInt16BE(end, row + 10);
    written.push(data);
    end += data.length;
  }
  return Buffer.concat([header, ...written]);
}

function marked(tag, change) {
  const table = Buffer.from(tables.get(tag));
  change(table);
  return table;
}

writeFont('DotGothic16-Regular', tables);
const changes = {
  ...thickenAll(),
  name: renamed(tables.get('name')),
  head: marked('head', (head) => head.writeUInt16BE(1, 44)),
  'OS/2': marked('OS/2', (style) => {
    style.writeUInt16BE(700, 4);
    style.writeUInt16BE((style.readUInt16BE(62) & ~64) | 32, 62);
  }),
};
writeFont('DotGothic16-Bold', new Map([...tables].map(([tag, data]) => [tag, changes[tag] ?? data])));
