import { getContentVerdict } from '@/domain/safety/contentVerdict';
import { loadLanguage, resolveDeviceLanguage } from '@/i18n';
import { describeCharacter } from '@/rules/characters/describeCharacter';
import type { SessionCharacter } from '@/rules/characters/sessionCharacter';
import type { JapaneseLearningChatResponse } from '@/rules/chat/functions';
import { toModeHistory } from '@/rules/chat/history';
import type { ChatMessage } from '@/rules/chat/messages';
import type { AccountScope } from '@/services/account/accountScope';
import { sendJapaneseLearningChat } from '@/services/chat/chatFunctions';
import { getMergedSettings } from '@/services/chat/mergedSettings';
import { store } from '@/state/store';

interface Attempt {
  character: SessionCharacter;
  text: string;
  /** All that was said before. */
  history: readonly ChatMessage[];
  /** What the turn was paid with. */
  paymentId?: string;
}

/** Sends what the learner has tried to say, and gives the teacher's reply with its explanations. */
export async function teachJapanese(
  account: AccountScope,
  { character, text, history, paymentId }: Attempt,
): Promise<JapaneseLearningChatResponse> {
  const settings = getMergedSettings(character);
  const language = resolveDeviceLanguage();
  return sendJapaneseLearningChat(account, {
    prompt: text,
    history: toModeHistory(history),
    japaneseLearningLevel: settings.japaneseLearningLevel ?? 'hiragana-only',
    // Japanese explained in Japanese would help nobody.
    userLanguage: language === 'ja' ? 'en' : language,
    speakerName: settings.speakerName || '先生',
    personalityText: describeCharacter(
      character.settings,
      getContentVerdict(settings),
      await loadLanguage('en'),
    ),
    userProfile: store.getState().chatSettings.settings.userProfile,
    // The chat has the reply spoken.
    enableVoice: false,
    speakerId: settings.speakerId,
    speakerStyleId: settings.speakerStyleId,
    sessionId: character.sessionId,
    ...(paymentId && { paymentId }),
  });
}
