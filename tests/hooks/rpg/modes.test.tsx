import { act, waitFor } from '@testing-library/react-native';

import { YOUNG_READER_NOTE } from '@/content/safetyBan';
import { getSendMessageUseCase } from '@/domain/chat/sendMessage';
import { teachJapanese } from '@/domain/learning/teachJapanese';
import { beginAdventure } from '@/domain/rpg/beginAdventure';
import { playTurn } from '@/domain/rpg/playTurn';
import { useRPGGameState } from '@/hooks/rpg/useRPGGameState';
import type { SessionCharacter, SessionSettings } from '@/rules/characters/sessionCharacter';
import type { ChatMessage } from '@/rules/chat/messages';
import type { AccountScope } from '@/services/account/accountScope';
import { characterRepository } from '@/services/characters/characterRepository';
import { conversationOf } from '@/services/chat/conversation';

import { signInAnew } from '../../helpers/account';
import { renderHookInApp } from '../../helpers/app';
import { beOffline, onTheWayTo, putInTree, storedChats } from '../../helpers/backEnd';
import { pay } from '../../helpers/chatCalls';

let account: AccountScope;
let sessions = 0;

beforeEach(async () => {
  account = await signInAnew({ points: 100 });
});

async function create(settings: SessionSettings): Promise<SessionCharacter> {
  const id = `session_${++sessions}_game`;
  await characterRepository.create(account, id, { speakerName: 'Ann', speakerId: 'zundamon', ...settings });
  return (await characterRepository.read(account, id))!;
}

const placeOf = ({ sessionId }: SessionCharacter) => `users/${account.userId}/chatSessions/${sessionId}`;
const savedGame = (character: SessionCharacter) => storedChats(`${placeOf(character)}/gameState`);

const follow = async ({ sessionId }: SessionCharacter) =>
  (await renderHookInApp(() => useRPGGameState({ sessionId, autoInitialize: true }))).result;

const said = (count: number): ChatMessage[] =>
  Array.from({ length: count }, (_, index) => ({
    id: `m${index}`,
    role: index % 2 ? 'assistant' : 'user',
    content: `${index}`,
    timestamp: index + 1,
    status: 'completed',
  }));

/** What the back end is asked, beside its own answer. */
function requestsOf(name: string): any[] {
  const requests: unknown[] = [];
  onTheWayTo(name, (request) => requests.push(request));
  return requests;
}

const goal = { id: 'goal_main', title: 'Find the map', type: 'main', status: 'pending', progress: 0 };
const adventure: SessionSettings = {
  conversationMode: 'rpg',
  rpgInitialState: { player: { level: 3 }, goals: { mainGoal: goal, subGoals: [] } },
};

test('an adventure begins with its set-up, and goes on with every turn in the chat', async () => {
  const character = await create(adventure);
  const mode = await follow(character);
  await waitFor(() => expect(mode.current.gameState).toMatchObject({ player: { level: 3, hp: 100 } }));

  const requests = requestsOf('onCallChatRPG');
  const conversation = conversationOf(account, character.sessionId);
  const leave = conversation.subscribe(() => {});
  await waitFor(() => expect(conversation.snapshot().isLoading).toBe(false));
  const place = { character, isTrial: false, enableVoiceSynthesis: false };
  await act(async () => {
    expect(await getSendMessageUseCase().execute(account, { text: 'Look around' }, place)).toBe(true);
  });
  const [, narration, line] = conversation.snapshot().messages;
  expect([narration!.content, line!.content]).not.toContain('');
  expect(line!.metadata!.rpgChoices!.length).toBeGreaterThan(1);
  expect(requests).toMatchObject([
    { message: 'Look around', conversationHistory: [], currentGameState: { player: { level: 3 } } },
  ]);
  await waitFor(() => expect(mode.current.gameState!.story).toMatchObject({ step: 1 }));

  // An emptied chat begins anew.
  await act(() => conversation.clear());
  await waitFor(() => expect(mode.current.gameState!.story).toBeUndefined());
  leave();
});

test('an adventure under way stays as it is, and one that has become a talk is not begun again', async () => {
  const character = await create(adventure);
  await putInTree(`${placeOf(character)}/gameState`, { player: { hp: 7, maxHp: 9 } });
  const mode = await follow(character);
  await waitFor(() => expect(mode.current.gameState).toMatchObject({ player: { hp: 7 } }));
  expect(await savedGame(character)).toEqual({ player: { hp: 7, maxHp: 9 } });

  const talk = { ...character.settings, conversationMode: 'novel-style' as const };
  await act(() => characterRepository.save(account, character.sessionId, talk));
  await waitFor(() => expect(mode.current.gameState).toBeNull());
  await beginAdventure(account, character.sessionId);
  expect(await savedGame(character)).toBeNull();
});

test('the game master remembers the last forty messages', async () => {
  const character = await create(adventure);
  const requests = requestsOf('onCallChatRPG');
  const turn = { character, text: 'Go on', history: said(41), paymentId: await pay(6) };
  await playTurn(account, turn);
  const { conversationHistory, systemInstruction } = requests[0];
  expect(conversationHistory).toHaveLength(40);
  expect(conversationHistory[0]).toEqual({ role: 'model', parts: [{ text: '1' }] });
  // Nobody knows yet that the player is an adult.
  expect(systemInstruction).toContain(YOUNG_READER_NOTE);
  onTheWayTo('onCallChatRPG', beOffline);
  await expect(playTurn(account, turn)).rejects.toThrow('offline');
});

test('a lesson is taken at the level of its character', async () => {
  const character = await create({
    conversationMode: 'japanese-learning',
    japaneseLearningLevel: 'basic-kanji',
  });
  const requests = requestsOf('onCallChatJapaneseLearning');
  const turn = { character, text: 'こんにちは', history: said(2), paymentId: await pay(6) };
  expect((await teachJapanese(account, turn)).message).toMatch(/[\u3040-\u30ff]/);
  expect(requests).toMatchObject([
    {
      prompt: 'こんにちは',
      history: [{ role: 'user' }, { role: 'model' }],
      japaneseLearningLevel: 'basic-kanji',
      userLanguage: 'en',
      speakerName: 'Ann',
      enableVoice: false,
      sessionId: character.sessionId,
    },
  ]);
});
