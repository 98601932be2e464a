import { MIN_TOUCH_SIZE, SPACING } from '@/theme';

import { DECK_ACTION_CAPTION_HEIGHT } from './DeckAction';

/** What every card has: its margins, the line above the portrait, the name, and the button at the end. */
const ALWAYS = 196;
const DESCRIPTION = 80;
const VOICE_ROW = 56;
const TAGS = 38;

interface Wanted {
  actions: number;
  hasVoice: boolean;
}

/** What there is room for beside the actions; the portrait is as high as these. The most telling comes first. */
export function partsThatFit(height: number, { actions, hasVoice }: Wanted) {
  let left = height - ALWAYS - actions * (MIN_TOUCH_SIZE + SPACING.xs);
  const take = (size: number) => {
    const fits = size <= left;
    if (fits) left -= size;
    return fits;
  };
  return {
    description: take(DESCRIPTION),
    captions: take(actions * DECK_ACTION_CAPTION_HEIGHT),
    voiceRow: hasVoice && take(VOICE_ROW),
    tags: take(TAGS),
  };
}
