import { loadInstructionTexts } from '@/content/chatInstructions';
import { loadToneTexts } from '@/content/relationship';
import { withSafetyBan } from '@/content/safetyBan';
import { loadLanguage } from '@/i18n';
import { generateCurrentTimeSection } from '@/rules/chat/currentTime';
import {
  buildSystemInstruction,
  getInstructionLanguage,
  type SystemInstructionParams,
} from '@/rules/chat/instruction';

/**
 * What a character is told with a chat message, for back ends that take it from the app. What changes with each minute
 * stands last, as models keep what they have read up to there.
 */
export async function generateSystemInstruction({
  aiResponseLanguage,
  currentTime,
  ...params
}: SystemInstructionParams & { aiResponseLanguage?: string; currentTime?: Date }): Promise<string> {
  const code = getInstructionLanguage(aiResponseLanguage);
  const [texts, tone, language] = await Promise.all([
    loadInstructionTexts(code),
    loadToneTexts(code),
    loadLanguage(code),
  ]);
  const sections = [
    buildSystemInstruction(texts, tone, language, params),
    !params.verdict.romance && texts.friendsOnly,
    currentTime && generateCurrentTimeSection(currentTime, code),
  ];
  return withSafetyBan(sections.filter(Boolean).join('\n\n'));
}
