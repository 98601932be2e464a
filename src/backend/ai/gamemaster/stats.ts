import { getStatModifier } from '@/rules/rpg/dice';
import type { RPGPlayer } from '@/rules/rpg/gameState';

import type { Deed } from './plot';

/** For whoever has brought none. */
export const USUAL_STATS = { stamina: 14, analysis: 12, charm: 10 };

/** What the numbers are called that help with a deed: by the genres, by the makers' characters, and by users. */
const NAMES: Record<Deed, RegExp> = {
  fight:
    /attack|strength|power|sword|weapon|fight|courage|brave|valor|mut\b|kraft|stärke|schwert|kampf|force|épée|courage|fuerza|espada|força|coragem|kekuatan|keberanian|pedang|sức mạnh|kiếm|dũng|힘|검|배짱|용기|공격|攻撃|腕っぷし|度胸|勇気|剣|剑|劍|武|力量|勇|攻击|قوة|شجاع|سيف|قتال/i,
  rest: /stamina|endurance|vitality|hunger|hydration|temperature|health|ausdauer|résistance|resistencia|resistência|ketahanan|bền|체력|体力|耐力|تحمل/i,
  use: /craft|defen[sc]e|magic|skill|dexterity|tech|funds|handwerk|geschick|habil|magie|magia|adresse|keterampilan|sihir|phép|khéo|기술|마법|魔|商才|修繕|修缮|技|防御|مهارة|سحر/i,
  talk: /charm|charisma|trust|popular|persua|eloqu|éloqu|labia|höflich|carisma|karisma|pesona|duyên|lời|매력|흥정|말솜씨|信頼|魅力|話術|もてなし|口才|信任|جاذبية|ثقة|إقناع/i,
  look: /instinct|perception|observ|intui|analy|clue|wisdom|intellig|discover|truth|calm|weisheit|wahrnehm|sang-froid|astúcia|kecerdikan|mưu trí|trí|지혜|눈썰미|관찰|機転|観察|直覺|直觉|智|阅历|閱歷|دهاء|ذكاء|ملاحظة/i,
  go: /agility|speed|dexterity|navigat|explor|stamina|endurance|flink|tempo|agilité|agilidad|agilidade|vitesse|velocidad|navega|pelayaran|kelincahan|khinh công|nhanh|민첩|속도|航海|轻功|輕功|敏|速|ملاحة|سرعة|رشاقة/i,
};

/** What else helps. */
const KIN: Record<Deed, Deed[]> = {
  fight: ['go', 'rest'],
  rest: ['go', 'fight'],
  use: ['look'],
  talk: ['look'],
  look: ['use', 'talk'],
  go: ['rest', 'fight'],
};

/** Above it a number is a store of something and no skill. */
const BEST_SKILL = 20;

export const isStore = (value: number | undefined) => (value ?? 0) > BEST_SKILL;

/** What the genres' own numbers keep count of. */
type Happening = 'began' | 'turn' | 'found' | 'nearer' | 'arrived' | 'missed' | 'fed' | 'won';

const COUNTS: Record<string, Partial<Record<Happening, number>>> = {
  clues: { found: 1, nearer: 1 },
  truth: { began: -100, nearer: 10, won: 100 },
  trust: { nearer: 3, missed: -5 },
  discoveryCount: { found: 1, arrived: 1 },
  mapExploration: { began: -100, nearer: 5, arrived: 25, won: 100 },
  stamina: { turn: -3, missed: -5, fed: 30 },
  hunger: { turn: -5, fed: 50 },
  hydration: { turn: -6, fed: 50 },
  funds: { nearer: 400, missed: -300, won: 2000 },
  popularity: { nearer: 4, missed: -3, won: 10 },
  storeCount: { won: 1 },
  dateCount: { arrived: 1 },
  loveExp: { nearer: 10, won: 30 },
};

/** From here on it adds to a roll. */
const ENOUGH = 12;

/** The others are in percent. */
const ENDLESS = ['clues', 'discoveryCount', 'funds', 'storeCount', 'dateCount', 'loveExp'];

export const isCount = (name: string) => Object.hasOwn(COUNTS, name);

export function count<Game extends { player: RPGPlayer }>(game: Game, happening: Happening): Game {
  const { player } = game;
  const customStats = Object.fromEntries(
    Object.entries(player.customStats).map(([name, value]) => {
      const change = isCount(name) ? COUNTS[name]![happening] : undefined;
      if (!change) return [name, value];
      const most = ENDLESS.includes(name) ? Infinity : Math.max(100, value);
      return [name, Math.min(most, Math.max(0, value + change))];
    }),
  );
  return { ...game, player: { ...player, customStats } };
}

/** The stat that fits what is tried; without one, what the player does best. */
export function findStat(deed: Deed, customStats: Record<string, number>): string {
  const best = Object.keys(customStats).sort(
    (one, other) => getStatModifier({ customStats }, other) - getStatModifier({ customStats }, one),
  );
  // What has counted little yet is no help.
  const helpful = best.filter((name) => !isCount(name) || customStats[name]! >= ENOUGH);
  const fitting = [deed, ...KIN[deed]].map((each) => helpful.find((name) => NAMES[each].test(name)));
  return fitting.find(Boolean) ?? best[0]!;
}

/** Of what the player is good at. */
export const findBest = (player: RPGPlayer): number =>
  Math.max(...Object.keys(player.customStats).map((name) => getStatModifier(player, name)));
