// Plain right sentences, made of what verbs are mostly said with (frames.txt): kinds of words are listed after "$", a
// verb is followed by its phrases, and "-" marks those that nobody does on purpose.
import { readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';

import { dice } from '../ear/learn.mjs';

export const FRAMES = join(dirname(fileURLToPath(import.meta.url)), 'frames.txt');

/** So many sentences with each set of phrases. */
const EACH = 8;

const TIMES = {
  past: [
    '昨日/きのう',
    '先週/せんしゅう',
    '去年/きょねん',
    '今朝/けさ',
    '昨日の夜/きのうのよる',
    '先月/せんげつ',
  ],
  future: ['明日/あした', '来週/らいしゅう', '来年/らいねん', '今度の日曜日/こんどのにちようび'],
  often: ['毎日/まいにち', 'よく', 'いつも', '時々/ときどき', '毎週/まいしゅう', '週末に/しゅうまつに'],
};

/** After the stem, after the て-form and after the form of the dictionary. */
const ENDINGS = {
  past: ['i:ました', 'i:ませんでした'],
  future: ['i:ます', 'i:ません'],
  often: ['i:ます', 'i:ません', 'te:います'],
  any: ['i:ます', 'i:ました', 'i:ません'],
};
const WILLED = {
  past: [],
  future: ['i:たいです', 'v:つもりです', 'v:予定です/よていです', 'i:ましょう'],
  often: ['v:のが好きです/のがすきです'],
  any: ['i:たいです', 'te:ください', 'i:ませんか', 'te:います', 'te:も いいですか', 'ta:ことがあります'],
};

const wordOf = (text) => {
  const [said, read = said] = text.split('/');
  return [said, read];
};

export function readFrames({ stemsOf }) {
  const lines = readFileSync(FRAMES, 'utf8').trim().split('\n');
  const kinds = new Map(
    lines
      .filter((line) => line.startsWith('$'))
      .map((line) => [line.slice(1).split(' ')[0], line.split(' ').slice(1)]),
  );
  const roll = dice(11);
  const pick = (list) => list[Math.floor(roll() * list.length)];
  const fill = (slot, taken) => {
    const [name, ...rest] = slot.split('/');
    const mark = rest.at(-1) ?? '';
    const listed = kinds.get(name)?.filter((word) => !taken.includes(word));
    const word = listed ? pick(listed) : rest.length > 1 ? `${name}/${rest[0]}` : name;
    taken.push(word);
    // What is counted has no small word.
    const isBare = !listed && rest.length === 1 && /^[ぁ-ん]{3,}$/.test(mark);
    return wordOf(isBare ? `${name}/${mark}` : word).map((text) => (isBare ? text : text + mark));
  };
  const make = (verb, reading, phrases, isWilled) => {
    const when = pick(['past', 'future', 'often', 'any', 'any']);
    const taken = [];
    const said = phrases.map((slot) => fill(slot, taken));
    const hasSubject = phrases.some((slot) => slot.endsWith('/が'));
    const [form, end] = pick([...ENDINGS[when], ...(isWilled && !hasSubject ? WILLED[when] : [])]).split(':');
    const isAsked = /ください|たい|ません?か|いいですか|ましょう|つもり/.test(end);
    const time =
      when === 'any'
        ? []
        : [wordOf(pick(TIMES[when])).map((text) => `${text}${when === 'often' ? '' : '、'}`)];
    const topic =
      hasSubject || isAsked || roll() < 0.4
        ? []
        : [wordOf(pick(kinds.get('who').filter((word) => !taken.includes(word)))).map((text) => `${text}は`)];
    return [verb, reading].map((text, as) => {
      const [i, , , , te] = stemsOf(text, verb, reading);
      const stem = { i, te, v: text, ta: te.slice(0, -1) + (te.endsWith('で') ? 'だ' : 'た') }[form];
      const parts = [...time, ...topic, ...said].map((each) => each[as]);
      return `${[...parts, stem + wordOf(end)[as]].join(as ? ' ' : '').replaceAll('、 ', '、')}。`;
    });
  };
  return lines
    .filter((line) => !line.startsWith('$'))
    .flatMap((line) => {
      const [said, ...rest] = line.replace('-', '').split(' ');
      const [verb, reading] = wordOf(said);
      return rest
        .join(' ')
        .split('; ')
        .flatMap((frame) =>
          Array.from({ length: EACH }, () =>
            make(verb, reading, frame.split(' '), !line.startsWith('-')),
          ).flat(),
        );
    });
}
