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

const ACTION = MIN_TOUCH_SIZE + SPACING.xs;

/**
 * What there is room for beside the actions; the portrait is as high as these. The most telling comes first. On a very
 * low screen the actions give way, and then the portrait, so that the chat can be begun everywhere.
 */
export function partsThatFit(height: number, { actions: wanted, hasVoice }: Wanted) {
  const actions = Math.max(0, Math.min(wanted, Math.floor((height - ALWAYS) / ACTION)));
  let left = height - ALWAYS - actions * ACTION;
  const take = (size: number) => {
    const fits = size <= left;
    if (fits) left -= size;
    return fits;
  };
  return {
    actions,
    description: take(DESCRIPTION),
    captions: take(actions * DECK_ACTION_CAPTION_HEIGHT),
    voiceRow: hasVoice && take(VOICE_ROW),
    tags: take(TAGS),
  };
}
