/** What every player has. No stat of the user's own may be called the same. */
export const REQUIRED_PLAYER_FIELDS = ['hp', 'maxHp', 'level', 'experience', 'experienceToNext'] as const;

export const isValidCustomStatName = (name: string | null | undefined): boolean =>
  !!name?.trim() && !REQUIRED_PLAYER_FIELDS.some((field) => field.toLowerCase() === name.toLowerCase());
