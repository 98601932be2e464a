import { loadInstructionTexts, loadLearningTexts } from '@/content/chatInstructions';
import { loadToneTexts } from '@/content/relationship';
import { withSafetyBan, YOUNG_READER_NOTE } from '@/content/safetyBan';
import i18n, { isTextKey } from '@/i18n';
import {
  buildSystemInstruction,
  getInstructionLanguage,
  type SystemInstructionParams,
} from '@/rules/chat/instruction';
import {
  buildLearningInstruction,
  getLearnerLanguage,
  getLearningLevel,
  type JapaneseLearningInstructionParams,
} from '@/rules/chat/learningInstruction';
import type { ContentVerdict } from '@/rules/safety/contentPolicy';

const translate = (key: string) => (isTextKey(key) ? i18n.t(key) : key);

/** What a character is told that helps somebody to learn Japanese. */
export async function generateJapaneseLearningInstruction(
  lesson: JapaneseLearningInstructionParams,
  { romance }: ContentVerdict,
): Promise<string> {
  const instruction = buildLearningInstruction(await loadLearningTexts(lesson.userLanguage), lesson);
  return withSafetyBan(romance ? instruction : `${instruction}\n\n${YOUNG_READER_NOTE}`);
}

/** What a character is told with a chat message: who it is, what it knows, and how it may speak. */
export async function generateSystemInstruction(params: SystemInstructionParams): Promise<string> {
  const { conversationMode, japaneseLearningLevel, aiResponseLanguage, deviceLanguage, verdict } = params;
  if (conversationMode === 'japanese-learning' && japaneseLearningLevel) {
    const lesson = {
      ...params,
      japaneseLearningLevel: getLearningLevel(japaneseLearningLevel),
      userLanguage: getLearnerLanguage(deviceLanguage, aiResponseLanguage),
    };
    return generateJapaneseLearningInstruction(lesson, verdict);
  }
  const language = getInstructionLanguage(aiResponseLanguage);
  const [texts, tone] = await Promise.all([loadInstructionTexts(language), loadToneTexts(language)]);
  return withSafetyBan(buildSystemInstruction(texts, tone, params, translate));
}
