import { getRPGLanguage, loadRPGTexts } from '@/content/rpg';
import { withSafetyBan, YOUNG_READER_NOTE } from '@/content/safetyBan';
import { getContentVerdict } from '@/domain/safety/contentVerdict';
import { loadLanguage, resolveDeviceLanguage } from '@/i18n';
import type { SessionCharacter } from '@/rules/characters/sessionCharacter';
import { formatProfileInstruction } from '@/rules/chat/chatSettings';
import { toModeHistory } from '@/rules/chat/history';
import type { ChatMessage } from '@/rules/chat/messages';
import type { RPGTurn } from '@/rules/rpg/gameState';
import { buildRPGInstruction, type RPGSystemPromptParams } from '@/rules/rpg/instruction';
import type { AccountScope } from '@/services/account/accountScope';
import { sendRPGChat } from '@/services/chat/chatFunctions';
import { getMergedSettings } from '@/services/chat/mergedSettings';
import { readGame } from '@/services/rpg/savedGames';
import { store } from '@/state/store';

/** A game master remembers this many messages. */
const RPG_HISTORY_LIMIT = 40;

/** What a model is told that leads an adventure and speaks as the character in it, for back ends that take it from the app. */
export async function getRPGSystemPrompt({
  language,
  ...params
}: RPGSystemPromptParams & { language: string }): Promise<string> {
  const [texts, told] = await Promise.all([loadRPGTexts(language), loadLanguage(getRPGLanguage(language))]);
  const instruction = buildRPGInstruction(texts, told, params);
  return withSafetyBan(params.verdict.romance ? instruction : `${instruction}\n\n${YOUNG_READER_NOTE}`);
}

interface Move {
  character: SessionCharacter;
  text: string;
  /** All that was said before. */
  history: readonly ChatMessage[];
  /** What the turn was paid with. */
  paymentId?: string;
}

/** Sends what the player does or says, and gives what comes of it. */
export async function playTurn(
  account: AccountScope,
  { character, text, history, paymentId }: Move,
): Promise<RPGTurn> {
  const settings = getMergedSettings(character);
  const { chatSettings, auth } = store.getState();
  const { aiResponseLanguage } = chatSettings.settings;
  const language = aiResponseLanguage || resolveDeviceLanguage();
  const gameState = await readGame(account, character.sessionId);
  const systemInstruction = await getRPGSystemPrompt({
    settings: character.settings,
    language,
    // A next story has goals of its own.
    setUp: { ...settings.rpgInitialState, ...(gameState?.goals && { goals: gameState.goals }) },
    userProfile: auth.profile ? formatProfileInstruction(getRPGLanguage(language), auth.profile) : '',
    verdict: getContentVerdict(settings),
  });
  return sendRPGChat(account, {
    message: text,
    sessionId: character.sessionId,
    conversationHistory: toModeHistory(history.slice(-RPG_HISTORY_LIMIT)),
    systemInstruction,
    ...(gameState && { currentGameState: gameState }),
    aiResponseLanguage: language,
    ...(paymentId && { paymentId }),
  });
}
