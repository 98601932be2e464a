import { readNegativePrompt } from '@/rules/pictures/adultsOnly';
import { findStyleSample } from '@/rules/pictures/styleSamples';

import { prependDefaultImageStyle } from './characterInstructions/imageStyle';
import { withSafetyBan } from './safetyBan';

const FOCUS =
  'Character avatar. Keep the main character focal; default to a solo portrait unless the appearance explicitly requests additional visible subjects.';
const DECENT =
  'Everybody shown is plainly an adult and fully clothed. Nothing romantic, suggestive or sexual is shown.';
const FROM_PHOTO =
  'Start from the given picture: the person in it stays recognisable, in face, hair and build.';

/** Follows every negative prompt, whatever the user has written there. */
export const NEVER_SHOWN =
  'nudity, underwear, suggestive pose, sexual content, child, teenager, childlike body';

export interface PictureText {
  /** As the user sees it. */
  wish: string;
  sample?: string;
  gender?: string;
  hasPhoto?: boolean;
  /** How it is to be drawn besides, each in a few English words. */
  manner?: readonly string[];
  /** Named here for models that have no field for it. */
  negativePrompt?: string;
}

/** What a model for avatars gets, with all that the user doesn't see; the fixed ban comes last. */
export function composeAvatarInstruction({
  wish,
  sample,
  gender,
  hasPhoto,
  manner = [],
  negativePrompt,
}: PictureText): string {
  const style = findStyleSample(sample)?.prompt[gender === 'male' || gender === 'other' ? gender : 'female'];
  const lines = [
    FOCUS,
    style && `Style: ${style}.`,
    ...manner.map((words) => `Manner: ${words}.`),
    hasPhoto && FROM_PHOTO,
    wish.trim(),
    negativePrompt && `Avoid: ${negativePrompt}.`,
    DECENT,
  ];
  return withSafetyBan(prependDefaultImageStyle(lines.filter(Boolean).join('\n')));
}

export const forbidNudity = (negativePrompt: string): string =>
  [...new Set([...readNegativePrompt(negativePrompt), ...NEVER_SHOWN.split(', ')])].join(', ');
