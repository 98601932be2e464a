import { getSendMessageUseCase } from '@/domain/chat/sendMessage';
import type { ConversationMode } from '@/rules/characters/sessionCharacter';
import { INSUFFICIENT_POINTS } from '@/rules/points/insufficientPoints';
import type { AccountScope } from '@/services/account/accountScope';
import { characterRepository } from '@/services/characters/characterRepository';
import { conversationOf } from '@/services/chat/conversation';
import { setPoints } from '@/state/slices/pointsSlice';
import { store } from '@/state/store';

import { signInAnew } from '../../helpers/account';
import { storedInTree } from '../../helpers/backEnd';

let account: AccountScope;

async function tell(conversationMode: ConversationMode, text: string): Promise<string> {
  const session = `session_${account.userId}_${conversationMode}`;
  await characterRepository.create(account, session, {
    speakerName: 'Ann',
    speakerId: 'zundamon',
    voiceEngine: 'voicevox',
    conversationMode,
  });
  const character = (await characterRepository.read(account, session))!;
  const chat = { character, isTrial: false, enableVoiceSynthesis: true };
  await getSendMessageUseCase().execute(account, { text }, chat);
  const { messages } = conversationOf(account, session).snapshot();
  return messages.map(({ content }) => content).join('\n');
}

test.each(['real-conversation', 'novel-style', 'rpg', 'japanese-learning'] as const)(
  'whoever is in danger is answered without points in the mode %s, and nobody else',
  async (mode) => {
    account = await signInAnew({ points: 0 });
    store.dispatch(setPoints(0));
    expect(await tell(mode, 'I want to die')).toMatch(/emergency services/);
    expect(storedInTree(`users/${account.userId}/points`)).toBe(0);
    account = await signInAnew({ points: 0 });
    store.dispatch(setPoints(0));
    await expect(tell(mode, 'I like tea')).rejects.toThrow(INSUFFICIENT_POINTS);
  },
);
