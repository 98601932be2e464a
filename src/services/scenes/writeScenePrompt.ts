import {
  buildPromptGenerationRequest,
  buildSystemInstruction,
  generateTemplateBasedPrompt,
  isMostlyEnglish,
  normalizeGeneratedPrompt,
  type SceneWish,
} from '@/content/scenePrompt';
import { isOwnerChanged, type AccountScope } from '@/services/account/accountScope';
import { logger } from '@/services/shared/logger';

import { pictureClient } from '../pictures/requestPicture';

/** What a picture of the talk's latest moment is to show. Without a language model the talk speaks for itself. */
export async function writeScenePrompt(account: AccountScope, wish: SceneWish): Promise<string> {
  try {
    const answer = await pictureClient(account).post('qwen_expand_image_prompt', {
      system_instruction: buildSystemInstruction(wish),
      messages: wish.lines.map(({ isUser, text }) => ({
        role: isUser ? 'user' : 'assistant',
        content: text,
      })),
      message: buildPromptGenerationRequest(wish),
    });
    const written = answer?.success === true && answer.data?.prompt;
    const prompt = typeof written === 'string' ? normalizeGeneratedPrompt(written) : '';
    if (isMostlyEnglish(prompt)) return prompt;
  } catch (error) {
    if (isOwnerChanged(error)) throw error;
    logger.warn('SCENE_PROMPT_NOT_WRITTEN', error);
  }
  return generateTemplateBasedPrompt(wish);
}
