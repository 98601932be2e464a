import { normalizeAnswer } from './declinedAnswers';
import type { UserProfile } from './user';

const text = (value: unknown) => (typeof value === 'string' ? value : '');

/** What users tell about themselves, from `users/{uid}`; there may be none yet. */
export const readProfileFields = (user: Record<string, unknown> | null | undefined): UserProfile => ({
  name: text(user?.name),
  gender: text(user?.gender),
  // Older profiles may hold a number, and an answer must not look like none.
  age: normalizeAnswer(user?.age),
  job: text(user?.job),
  hobbies: text(user?.hobbies),
  description: text(user?.description),
  ...(user?.minorAnswer !== undefined && { minorAnswer: text(user.minorAnswer) }),
});
