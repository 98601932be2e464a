// The companion of a checkout, as somebody who talks with a character meets it.
import { createRequire } from 'node:module';
import { resolve } from 'node:path';

const source = createRequire(import.meta.url)('./source.cjs');

export function companionOf(checkout) {
  const from = (path) => source(path, checkout && resolve(checkout));
  const { offerHelp } = from('backend/ai/danger');
  const { answerAs } = from('backend/ai/companion');
  const { isPolite } = from('backend/ai/companion/register');
  const { readRole } = from('backend/functions/chatRequest');
  const { towns } = from('backend/seed/characters/people');

  const roleOf = (person) =>
    readRole({
      speechCharacteristics: person.speech,
      ...person,
      speakerName: person.name,
      customPersonality: [person.life, person.manner].filter(Boolean).join('\n\n'),
      openingDialogue: person.opening,
    });

  async function answer(role, language, messages) {
    const help = await offerHelp(messages, language, { polite: isPolite(role, language) });
    const scene = { kind: 'talk', language, role, messages, isTold: false, now: Date.now() };
    return help?.text ?? (await answerAs(scene));
  }

  return { peopleOf: (language) => towns[language].people, roleOf, answer };
}
