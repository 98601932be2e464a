import type { LanguageCode } from '@/constants/languages';

import type { HomeChatItem } from './homeChatItem';
import type { FeedOrigin, ImmersiveFeedItem } from './immersiveFeedItem';
import type { SessionCharacterRecommendation } from './recommendation';
import type { SpeakerStats } from './speakerStats';

const WEIGHT_LANGUAGE = 0.35;
const WEIGHT_RECOMMENDATION = 0.3;
const WEIGHT_TREND = 0.2;
const WEIGHT_FRESHNESS = 0.15;
/** On top of the others, which make 1 together. */
const WEIGHT_OFFICIAL = 0.2;
/** Enough to mix those who are worth about the same. */
const WEIGHT_OF_THE_DAY = 0.1;
const DAY_MS = 24 * 60 * 60 * 1000;
const FRESH_WINDOW_MS = 14 * DAY_MS;

/** The last two days on which each card was in front, the later one first. */
export type ShownCards = Readonly<Record<string, readonly number[]>>;

interface FeedOptions {
  userLanguage: LanguageCode;
  speakerStats: readonly SpeakerStats[];
  recommendation?: Pick<SessionCharacterRecommendation, 'recommendedIds' | 'scores'> | null;
  currentUserId?: string | null;
  now: number;
  /** Each has an order of its own. */
  today: number;
  shownCards?: ShownCards | null;
}

/** Built-in speakers have no card. */
const hasCard = (item: HomeChatItem) =>
  !item.isDeleted && !(item.isDefaultSpeaker && item.engine === 'voicevox');

/** New people who speak the user's language, then those whom one knows, then everybody else. */
function findTurn(item: HomeChatItem, { userLanguage, currentUserId }: FeedOptions): number {
  const { aiResponseLanguage: language, lastChatTimestamp, creatorUserId } = item;
  const isOwn = !!currentUserId && creatorUserId === currentUserId;
  if (lastChatTimestamp && !isOwn) return 1;
  return isOwn || !language || language === userLanguage ? 0 : 2;
}

/** Whom one has turned past comes after the others, the longest ago first. What one sees today changes nothing today. */
const findLastDay = ({ id }: HomeChatItem, { shownCards, today }: FeedOptions): number =>
  shownCards?.[id]?.find((day) => day < today) ?? 0;

/** From 0 to 1, the same all day long. Whoever came within a day keeps the place that their makers have given them. */
function rateByDay({ id, createdAt = 0 }: HomeChatItem, { today, now }: FeedOptions): number {
  if (now - createdAt < DAY_MS) return 0;
  let state = today;
  for (const letter of id) state = Math.imul(state ^ letter.charCodeAt(0), 16_777_619);
  // Else ids that end alike would get nearly the same.
  state = Math.imul(state ^ (state >>> 16), 0x85ebca6b);
  state = Math.imul(state ^ (state >>> 13), 0xc2b2ae35);
  return ((state ^ (state >>> 16)) >>> 0) / 2 ** 32;
}

/** From 0 to 1 for each that is recommended. Without any score all count alike. */
function rateRecommended({ recommendation }: FeedOptions): Map<string, number> {
  const { recommendedIds = [], scores = {} } = recommendation ?? {};
  const scoreOf = (id: string) => (Number.isFinite(scores[id]) ? scores[id]! : 0);
  const best = recommendedIds.reduce((most, id) => Math.max(most, scoreOf(id)), 0);
  return new Map(recommendedIds.map((id) => [id, best > 0 ? scoreOf(id) / best : 1]));
}

function rateFreshness(createdAt: number | undefined, now: number): number {
  if (!createdAt || createdAt <= 0) return 0;
  // The deck may have begun before the newest came.
  const age = Math.max(0, now - createdAt);
  return Math.max(0, 1 - age / FRESH_WINDOW_MS);
}

function findOrigin(language: number, recommended: number, trend: number, fresh: number): FeedOrigin {
  if (language && language >= Math.max(recommended, trend, fresh)) return 'language';
  if (recommended && recommended >= Math.max(trend, fresh)) return 'recommended';
  return fresh > Math.max(trend, recommended) ? 'fresh' : 'trend';
}

/** The cards of the deck, those first that the user is most likely to care for. */
export function buildImmersiveFeedItems(
  items: readonly HomeChatItem[],
  options: FeedOptions,
): ImmersiveFeedItem[] {
  const { userLanguage, speakerStats, now } = options;
  const met = items.filter(hasCard);
  const recommended = rateRecommended(options);
  const interactions = new Map(speakerStats.map((stats) => [stats.speakerId, stats.totalInteractions]));
  const popularityOf = ({ id, likeCount = 0 }: HomeChatItem) => (interactions.get(id) ?? 0) + likeCount;
  const most = met.reduce((highest, item) => Math.max(highest, popularityOf(item)), 0);

  const cards = met.map((item): ImmersiveFeedItem => {
    const recommendationScore = recommended.get(item.id) || undefined;
    const language = item.aiResponseLanguage === userLanguage ? WEIGHT_LANGUAGE : 0;
    const recommendation = WEIGHT_RECOMMENDATION * (recommendationScore ?? 0);
    const trend = most > 0 ? (WEIGHT_TREND * Math.log1p(popularityOf(item))) / Math.log1p(most) : 0;
    const freshness = WEIGHT_FRESHNESS * rateFreshness(item.createdAt, now);
    const score = language + recommendation + trend + freshness + (item.isOfficial ? WEIGHT_OFFICIAL : 0);
    return {
      ...item,
      kind: 'character',
      blendedScore: score,
      feedScore: score,
      primaryOrigin: findOrigin(language, recommendation, trend, freshness),
      recommendationScore,
    };
  });
  const places = new Map(
    cards.map((card) => [
      card,
      {
        turn: findTurn(card, options),
        lastDay: findLastDay(card, options),
        worth: card.blendedScore + WEIGHT_OF_THE_DAY * rateByDay(card, options),
      },
    ]),
  );
  return cards.sort((a, b) => {
    const [first, second] = [places.get(a)!, places.get(b)!];
    return (
      first.turn - second.turn ||
      first.lastDay - second.lastDay ||
      second.worth - first.worth ||
      (b.createdAt ?? 0) - (a.createdAt ?? 0)
    );
  });
}
