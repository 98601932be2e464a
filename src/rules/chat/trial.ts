import type { LanguageCode } from '@/constants/languages';
import type { SessionSettings } from '@/rules/characters/sessionCharacter';

import type { ChatMessage } from './messages';

/* A new user's first chat: a few messages with one of the makers' own characters. */

export const MAX_TRIAL_MESSAGES = 10;
export const TRIAL_CANDIDATE_COUNT = 3;

/** What all marks of a trial begin with. They are for the app, never for the character. */
const TRIAL_TAG_PREFIX = 'trial_';
export const TRIAL_CHAT_TAG = 'trial_onboarding';
const TRIAL_AUDIENCE_TAG_PREFIX = 'trial_audience:';
export const TRIAL_SOURCE_TAG_PREFIX = 'trial_source:';

export type TrialAudience = 'for-men' | 'for-women';
export type ProfileGenderCategory = 'male' | 'female' | 'other' | 'unspecified';

/** A profile keeps the answer in the language in which it was given. */
const GENDER_ANSWERS: Record<Exclude<ProfileGenderCategory, 'unspecified'>, readonly string[]> = {
  male: ['男性', 'male', 'homme', 'masculino', 'ذكر', 'hombre', 'laki-laki', 'nam', 'männlich', '남성', '男'],
  female: [
    '女性',
    'female',
    'femme',
    'feminino',
    'أنثى',
    'mujer',
    'perempuan',
    'nữ',
    'weiblich',
    '여성',
    '女',
  ],
  other: ['その他', 'other', 'autre', 'outro', 'آخر', 'otro', 'lainnya', 'khác', 'divers', '기타', '其他'],
};

export function resolveProfileGenderCategory(gender: string | null | undefined): ProfileGenderCategory {
  const answer = gender?.trim().toLowerCase() ?? '';
  const categories = Object.keys(GENDER_ANSWERS) as (keyof typeof GENDER_ANSWERS)[];
  return categories.find((category) => GENDER_ANSWERS[category].includes(answer)) ?? 'unspecified';
}

export const resolveTrialAudienceFromUserGender = (gender: string | null | undefined): TrialAudience =>
  resolveProfileGenderCategory(gender) === 'female' ? 'for-women' : 'for-men';

export const buildTrialAudienceTag = (audience: TrialAudience) => `${TRIAL_AUDIENCE_TAG_PREFIX}${audience}`;

export function resolveTrialAudienceFromSessionTags(tags: readonly string[] | undefined): TrialAudience {
  const tag = tags?.find((each) => each.startsWith(TRIAL_AUDIENCE_TAG_PREFIX));
  return tag === buildTrialAudienceTag('for-women') ? 'for-women' : 'for-men';
}

/** The tags that describe the character. */
export const withoutTrialTags = (tags: readonly string[] | undefined): string[] =>
  tags?.filter((tag) => !tag.startsWith(TRIAL_TAG_PREFIX)) ?? [];

/** Whether this chat is a trial. The address alone doesn't make one: any chat could be opened with it. */
export const isTrialChat = (settings: { tags?: unknown } | null | undefined): boolean =>
  Array.isArray(settings?.tags) && settings.tags.includes(TRIAL_CHAT_TAG);

/** Those that are still on their way, or never arrived, don't count. */
export const getTrialUserMessageCount = (messages: readonly ChatMessage[]): number =>
  messages.filter(({ role, status }) => role === 'user' && status === 'completed').length;

export const getTrialRemainingCount = (messages: readonly ChatMessage[]): number =>
  Math.max(0, MAX_TRIAL_MESSAGES - getTrialUserMessageCount(messages));

export const hasTrialExpired = (messages: readonly ChatMessage[]): boolean =>
  getTrialRemainingCount(messages) === 0;

/** The official character whom this one was copied from. */
export const findTrialSource = (tags: readonly string[] | undefined): string | undefined =>
  tags?.find((tag) => tag.startsWith(TRIAL_SOURCE_TAG_PREFIX))?.slice(TRIAL_SOURCE_TAG_PREFIX.length);

/**
 * Where the user talks with an official character: in the copy that their first talk was with, unless they have talked
 * with the character itself.
 */
export function findTalkWith(
  official: string,
  sessions: readonly { sessionId: string; metadata: { settings: Pick<SessionSettings, 'tags'> } }[],
  lastChats: Readonly<Record<string, unknown>>,
): string {
  if (lastChats[official]) return official;
  const copy = sessions.find(({ metadata }) => findTrialSource(metadata.settings.tags) === official);
  return copy?.sessionId ?? official;
}

/** Somebody's trial session, as far as it decides whether it is opened again. */
export interface TrialSession {
  sessionId: string;
  settings: Pick<SessionSettings, 'aiResponseLanguage' | 'deviceLanguage' | 'tags'>;
}

export const findMatchingTrialSession = (
  sessions: readonly TrialSession[],
  language: LanguageCode,
  audience: TrialAudience = 'for-men',
): TrialSession | null =>
  sessions.find(
    ({ settings: { tags, aiResponseLanguage, deviceLanguage } }) =>
      resolveTrialAudienceFromSessionTags(tags) === audience &&
      (aiResponseLanguage === language || deviceLanguage === language),
  ) ?? null;
