import {
  RPG_ELEMENTS_SYSTEM_INSTRUCTIONS,
  RPG_GOALS_SYSTEM_INSTRUCTIONS,
} from '@/content/characterInstructions/rpg';
import { getAuth } from '@/platform/firebase/auth';
import type { CharacterHttpFunctions, JsonAnswerRequest } from '@/rules/characters/functions';
import { isInsufficientPoints } from '@/rules/points/insufficientPoints';
import { createApiClient, getCloudFunctionsBaseUrl } from '@/services/api';

import { signInAnew } from '../helpers/account';
import { put, storedInTree } from '../helpers/backEnd';

/** As any app could ask. */
async function ask(request: Partial<JsonAnswerRequest>) {
  const client = createApiClient<CharacterHttpFunctions>(getCloudFunctionsBaseUrl(), {
    getToken: async () => getAuth().currentUser?.getIdToken(),
  });
  const answer = await client.post('qwen_generate_json', {
    system_instruction: 'Write a character.',
    message: 'Somebody kind',
    language: 'en',
    answers: { gender: 'female', personality: 'Somebody kind' },
    ...request,
  });
  return JSON.parse(answer.data.text);
}

const pointsOf = (userId: string) => storedInTree(`users/${userId}/points`);

test('a character is paid for once, however often it is asked for by its id', async () => {
  const { userId } = await signInAnew({ points: 50 });
  // The button was tapped twice, or another tab asks too.
  const [one, same] = await Promise.all([ask({ request_id: 'a' }), ask({ request_id: 'a' })]);
  expect(same).toEqual(one);
  // The answer was lost, and much was said since.
  for (let turn = 0; turn < 3; turn++) expect(await ask({ request_id: 'a' })).toEqual(one);
  expect(pointsOf(userId)).toBe(30);
  await ask({ request_id: 'b' });
  expect(pointsOf(userId)).toBe(10);

  const refused = await ask({ request_id: 'c' }).catch((error) => error);
  expect(isInsufficientPoints(refused)).toBe(true);
  expect(await ask({ request_id: 'a' })).toEqual(one);
  expect(pointsOf(userId)).toBe(10);
});

test('without an id each is a new one', async () => {
  const { userId } = await signInAnew({ points: 50 });
  await ask({});
  await ask({ request_id: '' });
  expect(pointsOf(userId)).toBe(10);
});

test('the set-up of an adventure is free, and gives nobody a character', async () => {
  const { userId } = await signInAnew({ points: 0 });
  const answers = { rpgGenre: 'mystery' };
  const elements = await ask({ system_instruction: RPG_ELEMENTS_SYSTEM_INSTRUCTIONS.en, answers });
  expect(Object.keys(elements).sort()).toEqual(['initialStory', 'items', 'location']);
  expect(elements.location.name).toBe('Hotel Meridian');
  const goals = await ask({ system_instruction: RPG_GOALS_SYSTEM_INSTRUCTIONS.en, answers });
  expect(Object.keys(goals).sort()).toEqual(['mainGoal', 'subGoals']);
  expect(pointsOf(userId)).toBe(0);
});

test('what the fields say is checked as the message is, and costs nothing when refused', async () => {
  const { userId } = await signInAnew({ points: 50 });
  const answers = { personality: 'A 16-year-old girl', relationship: 'She is my girlfriend' };
  await expect(ask({ answers })).rejects.toMatchObject({ code: 'AGE_RULE' });
  await expect(ask({ answers: 7 as never, language: 'xx' })).rejects.toMatchObject({
    code: 'INVALID_REQUEST',
  });
  expect(pointsOf(userId)).toBe(50);

  await put(`users/${userId}`, { age: 'Under 10' });
  const romance = { rpgGenre: 'romance' };
  const { mainGoal } = await ask({ system_instruction: RPG_GOALS_SYSTEM_INSTRUCTIONS.en, answers: romance });
  expect(mainGoal.title).not.toBe('Find out who tied the lanterns');
});
