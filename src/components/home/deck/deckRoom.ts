import { MIN_TOUCH_SIZE, SPACING } from '@/theme';

/** How high a part is, and how much of that is text, which grows with the device's type. */
interface Part {
  height: number;
  text: number;
}

/** What every card has: its margins, the line above the portrait, and the name. The button at the end comes to it. */
const ALWAYS: Part = { height: 144, text: 32 };

const DESCRIPTION: Part = { height: 80, text: 64 };
/** Under an action. */
const CAPTION: Part = { height: 18, text: 14 };
const VOICE_ROW: Part = { height: 56, text: 0 };
const TAGS: Part = { height: 38, text: 18 };

interface Wanted {
  actions: number;
  hasVoice: boolean;
  fontScale: number;
  buttonHeight: number;
}

const ACTION = MIN_TOUCH_SIZE + SPACING.xs;

/**
 * What there is room for beside the actions; the portrait is as high as these. The most telling comes first. On a very
 * low screen the actions give way, and then the portrait, so that the chat can be begun everywhere.
 */
export function partsThatFit(height: number, { actions: wanted, hasVoice, fontScale, buttonHeight }: Wanted) {
  const heightOf = (part: Part) => part.height + part.text * (fontScale - 1);
  let left = height - heightOf(ALWAYS) - buttonHeight;
  const actions = Math.max(0, Math.min(wanted, Math.floor(left / ACTION)));
  left -= actions * ACTION;
  const take = (part: Part, count = 1) => {
    const size = count * heightOf(part);
    const fits = size <= left;
    if (fits) left -= size;
    return fits;
  };
  return {
    actions,
    description: take(DESCRIPTION),
    captions: take(CAPTION, actions),
    voiceRow: hasVoice && take(VOICE_ROW),
    tags: take(TAGS),
  };
}
