import { withoutTrialTags } from '@/rules/chat/trial';
import type { ContentVerdict } from '@/rules/safety/contentPolicy';

import { isNsfwTag } from './adultTags';

/** The tags that a card may show: those of adult content are for whom such content is open. */
export const getShownTags = (
  tags: readonly string[] | undefined,
  { mature }: Pick<ContentVerdict, 'mature'>,
): string[] => withoutTrialTags(tags).filter((tag) => mature || !isNsfwTag(tag));
