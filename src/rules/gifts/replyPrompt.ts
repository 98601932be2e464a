import { fill } from '@/rules/chat/instruction';
import type { InstructionTexts } from '@/rules/chat/instructionTexts';

import type { GiftWrapper } from './gift';
import { getLocalizedGiftNameByLanguage } from './names';

/** Asks a character for its thanks. Who it is, and how close the two are, its instruction tells. */
export const generateGiftResponsePrompt = (
  { gift }: InstructionTexts,
  wrapper: Pick<GiftWrapper, 'name' | 'localization'>,
  language: string,
): string => fill(gift, { gift: getLocalizedGiftNameByLanguage(wrapper, language) });
