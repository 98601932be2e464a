import { waitFor } from '@testing-library/react-native';

import { functionAreas } from '@/backend/functions';
import { FunctionError, type FunctionArea } from '@/backend/functions/types';
import { AGE_ANSWERS } from '@/constants/ageAnswers';
import { getCreateCharacterUseCase } from '@/domain/creation/createCharacter';
import { writeNewCharacter } from '@/domain/creation/writeNewCharacter';
import { settingsOf, type NewCharacter } from '@/rules/creation/newCharacter';
import { CHARACTER_REFUSED } from '@/rules/safety/ageRule';
import type { CharacterHttpFunctions } from '@/rules/characters/functions';
import type { AccountScope } from '@/services/account/accountScope';
import { beginCharacter, changeGender } from '@/services/creation/beginCharacter';
import { suitWish } from '@/services/creation/suitWish';
import { createDraft } from '@/services/shared/draft';

import { signInAnew } from '../../helpers/account';
import { put, stored, storedInTree } from '../../helpers/backEnd';

jest.mock('expo-speech', () => ({
  getAvailableVoicesAsync: async () => [{ language: 'en-US', identifier: 'en' }],
}));

const genuine = functionAreas.find(({ http }) => http?.qwen_generate_json)!.http!.qwen_generate_json!;

/** Until the test is over, every answer of the author meets this on its way back. */
function onTheWayBack(happens: () => void): void {
  const area: FunctionArea<object, CharacterHttpFunctions> = {
    http: {
      async qwen_generate_json(request, call) {
        const answer = await genuine(request, call);
        happens();
        return answer;
      },
    },
  };
  functionAreas.unshift(area);
}

let account: AccountScope;
const points = () => storedInTree(`users/${account.userId}/points`);

function begin(answers: Partial<NewCharacter>) {
  const draft = createDraft(beginCharacter());
  draft.write({
    id: 'new',
    avatarImage: 'made/ann.webp',
    speakerId: 'grace',
    aiResponseLanguage: 'en',
    ...answers,
  });
  return draft;
}

beforeEach(async () => {
  account = await signInAnew({ points: 100 });
});

test('a character is paid for once, though its answer was lost; another wish is another character', async () => {
  const draft = begin({ appearance: 'A small green dragon with reading glasses who runs a bookshop' });
  let isLost = true;
  onTheWayBack(() => {
    if (isLost) throw new FunctionError('unavailable', 'offline');
  });
  await expect(writeNewCharacter(account, draft)).rejects.toThrow('error.character.generationFailed');
  expect([draft.read().view, draft.read().step, points()]).toEqual(['questions', 5, 80]);

  isLost = false;
  await writeNewCharacter(account, draft);
  const { view, speakerName, customPersonality, openingDialogue } = draft.read();
  expect([view, points()]).toEqual(['result', 80]);
  expect([speakerName, openingDialogue].every(Boolean)).toBe(true);
  expect(customPersonality).toMatch(/dragon/);

  // Another face, or a look at the answers, is no other wish.
  draft.write({ view: 'questions', speakerName: 'Ember', avatarImage: 'https://pictures.example/bea.webp' });
  await writeNewCharacter(account, draft);
  expect([draft.read().view, draft.read().speakerName, points()]).toEqual(['result', 'Ember', 80]);

  // Its line is its own by now.
  draft.write(changeGender('male'));
  expect(draft.read().openingDialogue).toBe(openingDialogue);
  await writeNewCharacter(account, draft);
  expect(points()).toBe(60);
});

test.each([
  [{ appearance: 'An old sailor with a white beard' }, 'male'],
  [{ appearance: 'Red scarf, tall', relationship: 'I am the new pilot of his ship' }, 'male'],
  [{ appearance: 'Red scarf, tall' }, 'female'],
  [{ appearance: 'a boyfriend who cooks and laughs a lot' }, 'male'],
  [{ appearance: 'An old sailor with a white beard', hasOwnGender: true }, 'female'],
])('the words of %j make somebody %s', async (answers, gender) => {
  const draft = begin(answers);
  await suitWish(draft);
  expect(draft.read().gender).toBe(gender);
});

test('an age that was read goes with its words, and one that was picked stays', async () => {
  const draft = begin({ appearance: 'My grandmother, who baked' });
  await suitWish(draft);
  expect(draft.read().ageGroup).toBe('senior');
  draft.write({ appearance: 'A baker, 30' });
  await suitWish(draft);
  expect(draft.read().ageGroup).toBeUndefined();
  draft.write({ appearance: 'My grandmother, who baked', ageGroup: 'adult' });
  await suitWish(draft);
  expect(draft.read().ageGroup).toBe('adult');
});

test('too few points cost nothing, and the failure says what it costs', async () => {
  account = await signInAnew({ points: 19 });
  const draft = begin({ appearance: 'A tall cook' });
  await expect(writeNewCharacter(account, draft)).rejects.toMatchObject({
    message: 'INSUFFICIENT_POINTS',
    price: 20,
  });
  expect([draft.read().view, draft.read().speakerName, points()]).toEqual(['questions', '', 19]);
});

test('an adventure keeps what its user has set up, and a new opening story replaces the last', async () => {
  const own = { name: 'The harbour', description: 'Ships lie here at night.' };
  const draft = begin({
    conversationMode: 'rpg',
    appearance: 'A space pirate',
    rpgInitialState: { rpgCustomDirection: 'On a ship between the stars', location: own },
  });
  await writeNewCharacter(account, draft);
  const first = draft.read();
  expect(first.rpgInitialState).toMatchObject({ location: own, rpgGenre: expect.stringMatching(/./) });
  expect(first.rpgInitialState!.items!.length).toBeGreaterThan(0);
  const story = (character: NewCharacter) =>
    `On a ship between the stars\n\n${character.written!.initialStory}`;
  expect(first.rpgInitialState!.rpgCustomDirection).toBe(story(first));

  draft.write({ tone: 'rough' });
  await writeNewCharacter(account, draft);
  const second = draft.read();
  expect(second.rpgInitialState!.rpgCustomDirection).toBe(story(second));
  expect(second.rpgInitialState!.location).toEqual(own);
});

test('whoever is no adult gets no love story, and a refused wish names its words', async () => {
  await put(`users/${account.userId}`, { age: AGE_ANSWERS.en.minor[0] });
  const draft = begin({
    conversationMode: 'rpg',
    appearance: 'A knight',
    rpgInitialState: { rpgGenre: 'romance', rpgCustomDirection: 'In a castle by the sea' },
  });
  await writeNewCharacter(account, draft);
  expect(draft.read().rpgInitialState!.rpgGenre).not.toBe('romance');

  const refused = begin({ appearance: 'A tall man', relationship: 'He is in love with me' });
  await expect(writeNewCharacter(account, refused)).rejects.toMatchObject({
    message: CHARACTER_REFUSED,
    about: expect.stringContaining('love'),
  });
});

test('what was written becomes a character with a chat, once', async () => {
  const draft = begin({ appearance: 'A tall cook', occupation: 'chef', tone: 'polite' });
  await writeNewCharacter(account, draft);
  const create = (settings = settingsOf(draft.read())) =>
    getCreateCharacterUseCase().execute(account, settings);
  const { sessionId, isNew } = await create();
  expect(isNew).toBe(true);
  const character = stored(`sessionCharacters/${sessionId}`);
  expect(character).toMatchObject({
    // There is nobody else on this device.
    isPublic: false,
    settings: {
      speakerName: draft.read().speakerName,
      ageGroup: 'adult',
      occupation: 'chef',
      speechCharacteristics: { speechLevel: 'polite' },
    },
  });
  for (const unknown of ['view', 'appearance', 'avatar', 'order', 'tone']) {
    expect(character.settings).not.toHaveProperty(unknown);
  }
  expect(await create({ ...settingsOf(draft.read()), tags: ['cook'] })).toEqual({ sessionId, isNew: false });
  const isHeard = () =>
    expect(stored(`sessionCharacters/${sessionId}`).settings.openingDialogueAudioUrl).toBeTruthy();
  await waitFor(isHeard);

  account = await signInAnew();
  expect((await create({ ...settingsOf(draft.read()), openingDialogue: ' ' })).isNew).toBe(true);
});
