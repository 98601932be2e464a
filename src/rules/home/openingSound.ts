import type { ContentVerdict } from '@/rules/safety/contentPolicy';
import { speaksOfRomance } from '@/rules/safety/romanceSigns';

import type { HomeChatItem } from './homeChatItem';

/** The opening line as it is heard; none where the chat would leave it out too. */
export const getOpeningSound = (
  { openingDialogue, openingDialogueAudioUrl }: HomeChatItem,
  { romance }: Pick<ContentVerdict, 'romance'>,
): string | undefined =>
  romance || !openingDialogue || !speaksOfRomance(openingDialogue) ? openingDialogueAudioUrl : undefined;
