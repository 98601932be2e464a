// Plays talks with characters, without a language model, and writes them down:
// node scripts/ear/talks.mjs MESSAGES TALKS [CHECKOUT]
// MESSAGES holds files LANGUAGE-NUMBER.txt (the number of one of the makers' characters, or NUMBER.ANYTHING), a message in
// each line. Before them may stand another character: "name: …", "gender: …", "occupation: …", "personality: …" and
// "greeting: …".
import { mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { companionOf } from './companion.mjs';

const [messages, talks, checkout] = process.argv.slice(2);
const { peopleOf, roleOf, answer } = companionOf(checkout);

/** What a user has written of a character, and the messages. */
function readOwn(lines) {
  const about = Object.fromEntries(
    lines.flatMap((line) => {
      const [, field, text] = /^(name|gender|occupation|personality|greeting): (.+)/.exec(line) ?? [];
      return field ? [[field, text]] : [];
    }),
  );
  const person = about.name && { ...about, life: about.personality ?? '', opening: about.greeting ?? '' };
  return { person, messages: lines.slice(Object.keys(about).length) };
}

async function play(language, person, lines) {
  const role = roleOf(person);
  const said = [];
  const told = [`${person.name}, ${person.occupation}`, `> ${person.opening}`];
  for (const content of lines) {
    said.push({ role: 'user', content });
    const answered = await answer(role, language, said);
    said.push({ role: 'assistant', content: answered });
    told.push(`${content}\n> ${answered.replace(/\n+/g, '\n> ')}`);
  }
  return told.join('\n\n');
}

mkdirSync(talks, { recursive: true });
for (const file of readdirSync(messages).filter((name) => name.endsWith('.txt'))) {
  const [, language, number] = /^(.+)-(\d+)/.exec(file);
  const people = peopleOf(language);
  const own = readOwn(readFileSync(join(messages, file), 'utf8').split('\n').filter(Boolean));
  const person = own.person ?? people[(Number(number) - 1) % people.length];
  const talk = await play(language, person, own.messages);
  writeFileSync(join(talks, file), `${talk}\n`);
}
