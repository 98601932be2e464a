/** Where every game begins, and what fills in a player that lacks something. Copy it before changing it. */
export const DEFAULT_RPG_GAME_STATE = Object.freeze({
  player: Object.freeze({
    hp: 100,
    maxHp: 100,
    level: 1,
    experience: 0,
    experienceToNext: 100,
    customStats: Object.freeze({}) as Readonly<Record<string, number>>,
  }),
});
