// Says something to one of the makers' characters, without a language model, and shows the answer:
// node scripts/ear/say.mjs FOLDER/LANGUAGE-NUMBER.json [MESSAGE]
// The talk is kept in that file. Without a message it shows who the character is, and what was said.
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';

import { companionOf } from './companion.mjs';

const [file, ...words] = process.argv.slice(2);
const [, language, number] = /([a-zA-Z-]+)-(\d+)\.json$/.exec(file);
const { peopleOf, roleOf, answer } = companionOf();
const people = peopleOf(language);
const person = people[(Number(number) - 1) % people.length];
const said = existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')) : [];

if (words.length) {
  said.push({ role: 'user', content: words.join(' ') });
  const answered = await answer(roleOf(person), language, said);
  said.push({ role: 'assistant', content: answered });
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(file, JSON.stringify(said, undefined, 2));
  console.log(answered);
} else {
  console.log(`${person.name}, ${person.occupation}\n${person.life}\n\n> ${person.opening}`);
  for (const { role, content } of said) console.log(role === 'user' ? content : `> ${content}`);
}
