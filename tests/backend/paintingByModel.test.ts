import { paint } from '@/backend/functions/painting';

import { openAt, startLanguageModel } from '../helpers/languageModel';

jest.mock('@/platform/painting', () => ({ drawPicture: async () => new Uint8Array() }));

let model: Awaited<ReturnType<typeof startLanguageModel>>;
beforeAll(async () => {
  model = await startLanguageModel({ AI_MODEL: 'tiny-talker' });
  openAt(model.address);
});
afterAll(() => model.stop());

test('a language model tells the painter in its own words what no table reads', async () => {
  model.answers = [
    JSON.stringify({
      job: 'beekeeper',
      has: 'jar of honey',
      place: 'flower meadow',
      hair: 'red',
      skin: 'plaid',
    }),
  ];
  const { recipe } = await paint({ text: 'whoever the buzzing ones fear not', language: 'en' });
  expect(recipe).toMatchObject({ person: { has: 'honey', hat: 'beeveil' }, place: { name: 'meadow' } });
  // Small models lose themselves in a long question.
  expect(model.asked.at(-1)!.messages[0]!.content.length).toBeLessThan(5000);
});
