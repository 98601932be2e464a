import { formatCompletedMessageTime } from '@/rules/chat/messageText';
import { isCalledMinor } from '@/rules/safety/minorSigns';
import { speaksOfCloseness, speaksOfRomance } from '@/rules/safety/romanceSigns';

const WORDS = 'She is 30 years old, teaches at a university and loves the sea.';

/**
 * What takes a device long the first time only, and would hold up the first chat: the checks of words prepare their
 * patterns, and a clock its language.
 */
export const rehearsals = (language: string): (() => unknown)[] => [
  () => isCalledMinor(WORDS),
  () => speaksOfRomance(WORDS),
  () => speaksOfCloseness(WORDS),
  () => formatCompletedMessageTime({ status: 'completed', timestamp: 1 }, language),
];
