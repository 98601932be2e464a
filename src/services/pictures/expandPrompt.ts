import { withSafetyBan } from '@/content/safetyBan';
import { resolveDeviceLanguage } from '@/i18n';
import { isOwnerChanged, type AccountScope } from '@/services/account/accountScope';
import { logger } from '@/services/shared/logger';

import { pictureClient } from './requestPicture';

const INSTRUCTION = `You are an AI image generation prompt optimization expert specializing in text-to-image creation.

Goal:
Turn prompts of any language into one optimized English prompt for an image model. Choose the basic or the advanced formula by how much the input says.

Prompt Formulas:
- Basic: entity + environment + style
  - entity: the subject
  - environment: location, season, weather, lighting
  - style: the artistic style
- Advanced: entity (description) + environment (description) + style (definition) + camera language + atmosphere + detail modifiers
  - entity (description): looks, clothing, pose and expression of the subject
  - environment (description): indoors or outdoors, foreground and background, time of day
  - style (definition): medium, technique, era
  - camera language: shot size, perspective, lens
  - atmosphere: the mood of the whole picture
  - detail modifiers: textures, materials, quality

Five Key Elements:
1. Shot size: close-up, medium shot, full body
2. Perspective: eye level, low angle, high angle
3. Lens type: portrait lens, wide angle, macro
4. Style: anime, watercolour, photorealistic
5. Lighting: soft daylight, backlight, neon

Output Format:
- Return only one optimized English prompt (no explanations or markup)
- Be detailed and comprehensive: aim for 80-200 words depending on complexity
- Keep everything that the input names, above all looks, age and clothing
- Describe subject, composition, pose, expression, clothing, setting, lighting, colour palette, textures, atmosphere and style
- Use vivid adjectives
- Layer visual elements
- Drop conversational fluff and commands
- Expand sparse input with fitting details`;

const SCRIPTS: [language: string, script: RegExp][] = [
  ['ja', /[\u3040-\u30ff]/],
  ['ko', /[\uac00-\ud7af]/],
  ['zh', /[\u4e00-\u9fff]/],
  ['ar', /[\u0600-\u06ff]/],
  ['ru', /[\u0400-\u04ff]/],
];

/** Signs that two languages share count for that of the device. */
function detectLanguage(text: string): string {
  const found = SCRIPTS.find(([, script]) => script.test(text))?.[0] ?? 'en';
  return found === 'zh' && resolveDeviceLanguage() === 'ja' ? 'ja' : found;
}

/** Has a language model write the prompt out. Where there is none, or it fails, the prompt stays as it is. */
export async function expandPrompt(account: AccountScope, prompt: string): Promise<string> {
  if (!prompt.trim()) return prompt;
  try {
    const answer = await pictureClient(account).post('qwen_expand_image_prompt', {
      system_instruction: withSafetyBan(INSTRUCTION),
      messages: [],
      message: `[Input Language: ${detectLanguage(prompt)}] ${prompt}`,
    });
    const expanded = answer?.success === true && answer.data?.prompt;
    return (typeof expanded === 'string' && expanded.trim()) || prompt;
  } catch (error) {
    if (isOwnerChanged(error)) throw error;
    logger.warn('PROMPT_NOT_EXPANDED', error);
    return prompt;
  }
}
