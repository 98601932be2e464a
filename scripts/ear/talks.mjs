// Plays talks with characters, without a language model, and writes them down:
// node scripts/ear/talks.mjs MESSAGES TALKS [CHECKOUT]
// MESSAGES holds files LANGUAGE-NUMBER.txt (the number of one of the makers' characters, or NUMBER.ANYTHING), a message in
// each line. Before them may stand another character: "name: …", "gender: …", "occupation: …", "personality: …" and
// "greeting: …".
import { mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join, resolve } from 'node:path';

const source = createRequire(import.meta.url)('./source.cjs');

const [messages, talks, checkout] = process.argv.slice(2);
const from = (path) => source(path, checkout && resolve(checkout));
const { offerHelp } = from('backend/ai/danger');
const { answerAs } = from('backend/ai/companion');
const { isPolite } = from('backend/ai/companion/register');
const { readRole } = from('backend/functions/chatRequest');
const { towns } = from('backend/seed/characters/people');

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
  const role = readRole({
    speechCharacteristics: person.speech,
    ...person,
    speakerName: person.name,
    customPersonality: [person.life, person.manner].filter(Boolean).join('\n\n'),
    openingDialogue: person.opening,
  });
  const said = [];
  const told = [`${person.name}, ${person.occupation}`, `> ${person.opening}`];
  for (const content of lines) {
    said.push({ role: 'user', content });
    const help = await offerHelp(said, language, { polite: isPolite(role, language) });
    const scene = { kind: 'talk', language, role, messages: said, isTold: false, now: Date.now() };
    const answer = help?.text ?? (await answerAs(scene));
    said.push({ role: 'assistant', content: answer });
    told.push(`${content}\n> ${answer.replace(/\n+/g, '\n> ')}`);
  }
  return told.join('\n\n');
}

mkdirSync(talks, { recursive: true });
for (const file of readdirSync(messages).filter((name) => name.endsWith('.txt'))) {
  const [, language, number] = /^(.+)-(\d+)/.exec(file);
  const { people } = towns[language];
  const own = readOwn(readFileSync(join(messages, file), 'utf8').split('\n').filter(Boolean));
  const person = own.person ?? people[(Number(number) - 1) % people.length];
  const talk = await play(language, person, own.messages);
  writeFileSync(join(talks, file), `${talk}\n`);
}
