// Answers judged talks once more, and shows what is answered otherwise than it was judged:
// node scripts/ear/judged.mjs [CHECKOUT] > before.txt, then the same after a change, and `diff`.
// In `judged/` a line is a talk with one of the makers' characters, by its number: what was said, what was answered, and
// what somebody thought of it who had not written the answers (F fits, P passable, W wrong or odd).
import { readdirSync, readFileSync } from 'node:fs';
import { basename, join } from 'node:path';

import { companionOf } from './companion.mjs';

const { peopleOf, roleOf, answer } = companionOf(process.argv[2]);
const folder = join(import.meta.dirname, 'judged');

const counts = {};
for (const file of readdirSync(folder).filter((name) => name.endsWith('.jsonl'))) {
  const language = basename(file, '.jsonl');
  const count = (counts[language] = { F: 0, P: 0, W: 0, otherwise: 0 });
  for (const line of readFileSync(join(folder, file), 'utf8').split('\n').filter(Boolean)) {
    const { character, said } = JSON.parse(line);
    const people = peopleOf(language);
    const role = roleOf(people[(character - 1) % people.length]);
    const messages = [];
    for (const [content, judged, mark] of said) {
      messages.push({ role: 'user', content });
      const answered = await answer(role, language, messages);
      const isSame = answered === judged;
      count[isSame ? mark : 'otherwise'] += 1;
      if (!isSame)
        console.log(`${language} ${mark} ${content}\n  - ${judged}\n  + ${answered}`.replace(/\n\n/g, ' '));
      messages.push({ role: 'assistant', content: judged });
    }
  }
}
console.table(counts);
