import { isDatabaseKey } from '@/rules/shared/databaseValues';

/** What every player has. No stat of the user's own may be called the same. */
const REQUIRED_PLAYER_FIELDS = ['hp', 'maxHp', 'level', 'experience', 'experienceToNext'] as const;

/** Under its name a stat is kept in the database, which takes no other. */
export const isValidCustomStatName = (name: string | null | undefined): boolean =>
  !!name?.trim() &&
  isDatabaseKey(name) &&
  !REQUIRED_PLAYER_FIELDS.some((field) => field.toLowerCase() === name.toLowerCase());
