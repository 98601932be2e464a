import { getCreateChatSessionUseCase } from '@/domain/chat/createChatSession';
import { getDeleteAllChatMessagesUseCase } from '@/domain/chat/deleteAllChatMessages';
import { getGetChatHistoryUseCase } from '@/domain/chat/getChatHistory';
import {
  getGetTrialCharacterCandidatesUseCase,
  getResetTrialSessionsUseCase,
  getStartTrialChatUseCase,
} from '@/domain/chat/trialChat';
import type { SpeakerNode } from '@/rules/voices/speakerNode';
import type { AccountScope } from '@/services/account/accountScope';
import { saveProfile } from '@/services/account/profile';
import { characterRepository } from '@/services/characters/characterRepository';
import { chatMessageRepository } from '@/services/chat/chatMessageRepository';
import { resolveChatPath } from '@/services/chat/chatSessionNodes';
import { keepTurn } from '@/services/chat/keptTurns';
import { forgetSpeakers } from '@/services/speakers/speakerNodes';

import { signInAnew } from '../../helpers/account';
import { putInTree, storedChats, storedInTree } from '../../helpers/backEnd';

const ann: SpeakerNode = {
  name: 'Ann',
  gender: 'female',
  ageGroup: 'adult',
  avatarUrl: 'ann.png',
  styles: [{ id: 4, name: '', type: '' }],
};
const putAnn = async (engine: SpeakerNode['engine']) => {
  await putInTree('speakers/ann', { ...ann, engine });
  forgetSpeakers();
};
const sessions = getCreateChatSessionUseCase();
const openAnn = (styleId?: number) => sessions.executeForSpeaker(account, { speakerId: 'ann', styleId });

let account: AccountScope;
beforeEach(async () => {
  account = await signInAnew();
  await putAnn('voicevox');
});
afterEach(() => jest.restoreAllMocks());

const allSessions = async () =>
  Object.keys((await storedChats(`users/${account.userId}/chatSessions`)) ?? {});

test('a speaker has one chat, asked for twice at once and with another style too', async () => {
  const [id, same] = await Promise.all([openAnn(), openAnn()]);
  expect(same).toBe(id);
  expect((await characterRepository.read(account, id))!.settings).toMatchObject({
    characterId: id,
    speakerName: 'Ann',
    speakerStyleId: 4,
    avatarImage: 'ann.png',
    ageGroup: 'adult',
    isPublic: false,
  });
  expect(await openAnn(7)).toBe(id);
  expect((await characterRepository.read(account, id))!.settings.speakerStyleId).toBe(7);
  expect(await allSessions()).toEqual([id]);
});

test('a speaker whose voice has moved to another engine gets a new chat, and the old one stays', async () => {
  const old = await openAnn();
  await putAnn('veltris');
  const id = await openAnn();
  expect(id).not.toBe(old);
  expect(await openAnn()).toBe(id);
  expect((await allSessions()).sort()).toEqual([old, id].sort());
});

test('nobody gets a chat who is not in the catalogue', async () => {
  await expect(sessions.executeForSpeaker(account, { speakerId: 'nobody_here' })).rejects.toThrow(
    'chat.errors.gone',
  );
  expect(await allSessions()).toEqual([]);
});

test('a new character that is refused, or whose chat cannot be stored, leaves nothing behind', async () => {
  const settings = { speakerName: 'Bo', customPersonality: 'kind' };
  await expect(sessions.execute(account, { settings: { ...settings, ageGroup: 'child' } })).rejects.toThrow(
    'ageRule',
  );
  const nodes = require('@/services/chat/chatSessionNodes');
  jest.spyOn(nodes, 'createChatSession').mockRejectedValueOnce(new Error('offline'));
  await expect(sessions.execute(account, { settings })).rejects.toThrow('offline');
  expect([await allSessions(), await characterRepository.list(account)]).toEqual([[], []]);

  const id = await sessions.execute(account, { settings });
  expect(storedInTree(`users/${account.userId}/chatSessionMeta/${id}`)).toMatchObject({
    sessionId: id,
    summary: '新しいチャット',
    metadata: { settings: { ...settings, characterId: id, ageGroup: 'adult' } },
  });
});

test('the conversation with a speaker can be read whole, and deleted without the speaker', async () => {
  const id = await openAnn();
  const record = (prompt: string, timestamp: unknown) => ({ prompt, response: 'hm', timestamp });
  await putInTree(`${resolveChatPath(account.userId, id)}/interactions`, {
    a: record('third', '2027-01-01T00:00:00.000Z'),
    b: record('second', 2000),
    c: record('システム起動', 1000),
    d: { ...record('deleted', 3000), isDeleted: true },
  });
  const read = () => getGetChatHistoryUseCase().execute(account, { sessionId: id });
  expect((await read())!.interactions.map(({ prompt }) => prompt)).toEqual(['second', 'third']);

  const remove = getDeleteAllChatMessagesUseCase();
  await remove.execute(account, { sessionId: 'nobody' });
  await remove.execute(account, { sessionId: 'ann' });
  expect((await read())!.interactions).toEqual([]);
  expect(await openAnn()).toBe(id);
  await expect(remove.execute(account, { sessionId: 'session_/../..' })).rejects.toThrow(
    'CHAT_SESSION_ID_INVALID',
  );
  expect(() => resolveChatPath(account.userId, '')).toThrow('CHAT_SESSION_ID_INVALID');
});

describe('the trial chat', () => {
  const start = (sourceSessionId?: string) =>
    getStartTrialChatUseCase().execute(account, { sourceSessionId });
  const profile = { name: '', gender: 'Weiblich', age: '', job: '', hobbies: '', description: '' };

  test('is a private copy of whom the user has chosen, and goes on until they choose somebody else', async () => {
    await saveProfile(account, profile);
    const { audience, candidates } = await getGetTrialCharacterCandidatesUseCase().execute(account);
    expect([audience, candidates.length]).toEqual(['for-women', 3]);

    const [first, again] = await Promise.all([start(candidates[1]!.sessionId), start()]);
    expect(first.character).toMatchObject({ name: candidates[1]!.name, chosenBy: 'user' });
    expect(again).toEqual({ ...first, character: null });
    const { settings } = (await characterRepository.read(account, first.sessionId))!;
    expect(settings).toMatchObject({
      isPublic: false,
      gender: 'male',
      tags: ['trial_onboarding', 'trial_audience:for-women', `trial_source:${candidates[1]!.sessionId}`],
    });

    await expect(start('session_nobody')).rejects.toThrow('トライアル用の公式キャラクターが見つかりません');
    expect(await allSessions()).toEqual([first.sessionId]);
    const other = await start(candidates[0]!.sessionId);
    expect(await allSessions()).toEqual([other.sessionId]);

    // Whatever was said stays, stored or still on its way.
    const messages = [{ id: 'm', role: 'user', content: 'Hi', timestamp: 1, status: 'completed' } as const];
    await keepTurn(account, other.sessionId, { id: 'm', messages });
    const third = await start(candidates[2]!.sessionId);
    await chatMessageRepository.saveMessagesWithKeys(account, third.sessionId, messages);
    const last = await start(candidates[1]!.sessionId);
    const all = [other, third, last].map(({ sessionId }) => sessionId);
    expect((await allSessions()).sort()).toEqual([...all].sort());
    expect(await getResetTrialSessionsUseCase().execute(account)).toBe(1);
    expect((await allSessions()).sort()).toEqual(all.slice(0, 2).sort());
  });
});
