import { functionAreas } from '@/backend/functions';
import { YOUNG_READER_NOTE } from '@/content/safetyBan';
import { generateRPGElements, generateRPGGoals } from '@/domain/rpg/generateSetUp';
import { applyDebugLanguageOverride } from '@/i18n/deviceLanguage';
import type { JsonAnswerRequest } from '@/rules/characters/functions';

import { signInAnew } from '../../helpers/account';
import { put } from '../../helpers/backEnd';

const sent: JsonAnswerRequest[] = [];

function answerWith(answer: object): void {
  functionAreas.unshift({
    http: {
      qwen_generate_json({ body }: { body: JsonAnswerRequest }) {
        sent.push(body);
        return { status: 200, body: { success: true, data: { text: JSON.stringify(answer) } } };
      },
    },
  } as never);
}

beforeEach(() => {
  sent.length = 0;
  applyDebugLanguageOverride('en');
});
afterAll(() => applyDebugLanguageOverride(null));

test('the beginning of an adventure is asked for in words and in fields', async () => {
  const account = await signInAnew();
  await put(`users/${account.userId}`, { age: '20s' });
  answerWith({ items: [], initialStory: 'A door stands open.' });
  const elements = await generateRPGElements(account, {
    genre: 'mystery',
    story: 'A house without doors',
    character: { name: 'Rhys' },
  });
  expect(elements).toEqual({
    items: [],
    location: { name: 'Adventure Start', description: 'The place where your adventure begins.' },
    initialStory: 'A door stands open.',
  });
  expect(sent[0]!.answers).toEqual({
    rpgGenre: 'mystery',
    storySetting: 'A house without doors',
    name: 'Rhys',
  });
  expect(sent[0]!.message).toMatch(
    /^Generate initial RPG game settings\. Genre: Mystery \(.+\)\nCustom Direction: A house without doors\n\n【Character Settings】\n- Name: Rhys\n/,
  );
});

test('whoever is no known adult gets the story of friends, whatever was asked for', async () => {
  const account = await signInAnew();
  answerWith({ mainGoal: { title: 'Find the map' }, subGoals: [] });
  await generateRPGGoals(account, { genre: 'romance', story: 'A ship at sea' });
  expect(sent[0]!.message).not.toMatch(/romance/i);
  expect(sent[0]!.system_instruction).toContain(YOUNG_READER_NOTE);
  answerWith({ mainGoal: { title: 'Kiss Mia' }, subGoals: [] });
  const { mainGoal } = await generateRPGGoals(account, { story: 'A ship at sea' });
  expect(mainGoal.title).toBe('Complete the story');
});
