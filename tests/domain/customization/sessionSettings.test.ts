import { isAwaited, rewriteCharacter, type CharacterWish } from '@/domain/customization/rewriteCharacter';
import {
  getLoadSessionSettingsUseCase,
  getSaveSessionSettingsUseCase,
} from '@/domain/customization/sessionSettings';
import { isInsufficientPoints } from '@/rules/points/insufficientPoints';
import type { SessionSettings } from '@/rules/characters/sessionCharacter';
import type { AccountScope } from '@/services/account/accountScope';
import { characterRepository } from '@/services/characters/characterRepository';
import { createDraft } from '@/services/shared/draft';

import { signInAnew } from '../../helpers/account';
import { put, settle, stored, storedInTree } from '../../helpers/backEnd';

jest.mock('expo-speech', () => ({ getAvailableVoicesAsync: async () => [] }));

let account: AccountScope;
let sessions = 0;
let sessionId = '';
const vera: SessionSettings = {
  speakerName: 'Vera',
  customPersonality: 'A calm detective',
  conversationMode: 'real-conversation',
  gender: 'female',
  occupation: 'detective',
  openingDialogue: 'Good evening.',
};
const settings = () => stored(`sessionCharacters/${sessionId}`).settings;
const points = () => storedInTree(`users/${account.userId}/points`);

async function edit(changes: SessionSettings = {}) {
  const loaded = await getLoadSessionSettingsUseCase().execute(account, { sessionId });
  const draft = createDraft(loaded.settings);
  draft.write(changes);
  const save = () =>
    draft.save(({ value, over }) =>
      getSaveSessionSettingsUseCase().execute(account, { sessionId, value, over }),
    );
  return { draft, save };
}

beforeEach(async () => {
  account = await signInAnew({ points: 50 });
  sessionId = `session_${++sessions}_edit`;
  await characterRepository.create(account, sessionId, vera);
  await settle();
});

test('two forms that are open at once each save what was changed in them', async () => {
  const [one, other] = [await edit({ speakerName: 'Ann' }), await edit({ tags: ['isekai'] })];
  await characterRepository.patch(account, sessionId, { enableVoiceSynthesis: false, isPublic: false });
  await one.save();
  await other.save();
  expect(stored(`sessionCharacters/${sessionId}`)).toMatchObject({
    isPublic: false,
    settings: { speakerName: 'Ann', tags: ['isekai'], enableVoiceSynthesis: false, occupation: 'detective' },
  });
});

test('with another engine the character has one of its voices, also when none was shown yet', async () => {
  const { save } = await edit({ voiceEngine: 'elevenlabs', speakerId: '' });
  await save();
  expect(settings()).toMatchObject({
    voiceEngine: 'elevenlabs',
    speakerId: expect.stringMatching(/^elevenlabs-/),
  });
});

test('a refused save names the words and keeps the form', async () => {
  const { draft, save } = await edit({
    customPersonality: 'Your girlfriend, a high school student. She kisses you.',
  });
  await expect(save()).rejects.toMatchObject({ about: expect.stringMatching(/high school/) });
  expect(draft.hasChanges()).toBe(true);
  expect(settings().customPersonality).toBe('A calm detective');
});

test('nobody edits the character of somebody else', async () => {
  await put(`sessionCharacters/${sessionId}`, { userId: 'bob', isPublic: true });
  await expect(edit()).rejects.toThrow('character.errors.loadError');
});

describe('written anew', () => {
  const begin = async (wish: Partial<CharacterWish>, changes: SessionSettings = {}) => {
    const { draft } = await edit(changes);
    return { draft, wish: createDraft<CharacterWish>({ direction: {}, referenceText: '', ...wish }) };
  };

  test('a friend becomes an adult, and leaves nothing of the person before; the back end takes the points', async () => {
    const { draft, wish } = await begin({ direction: { tone: 'polite' } }, { ageGroup: 'teen' });
    await rewriteCharacter(account, draft, wish, []);
    const { speakerName, ageGroup, occupation, speechCharacteristics, interests } = draft.read();
    expect([!!speakerName, !!wish.read().avatarPrompt, ageGroup, occupation]).toEqual([
      true,
      true,
      'adult',
      undefined,
    ]);
    expect(speechCharacteristics?.speechLevel).toBe('polite');
    expect(interests!.length).toBeGreaterThan(0);
    expect([points(), settings().speakerName]).toEqual([30, 'Vera']);
  });

  test('what the user has set up of an adventure stays, and gaps are filled', async () => {
    const rpgInitialState = { rpgGenre: 'mystery', rpgCustomDirection: 'A theft on a night train' };
    const { draft, wish } = await begin({}, { conversationMode: 'rpg', rpgInitialState });
    for (let time = 0; time < 2; time++) {
      await rewriteCharacter(account, draft, wish, []);
      expect(draft.read().rpgInitialState).toMatchObject({
        ...rpgInitialState,
        location: { name: expect.any(String) },
      });
    }
  });

  test('without the points nothing changes', async () => {
    account = await signInAnew({ points: 19 });
    await characterRepository.create(account, `${sessionId}_poor`, vera);
    sessionId = `${sessionId}_poor`;
    const { draft, wish } = await begin({ referenceText: 'A pirate captain of 40' });
    const failure = await rewriteCharacter(account, draft, wish, []).catch((error) => error);
    expect(isInsufficientPoints(failure)).toBe(true);
    expect([draft.hasChanges(), points()]).toEqual([false, 19]);
    // Whoever opens the form again has not asked for it again.
    expect(isAwaited(wish.read())).toBe(false);
  });
});
