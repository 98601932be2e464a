import type { LanguageCode } from '@/constants/languages';
import type { VoiceEngine } from '@/constants/voiceEngines';
import type { HomeCandidateGeneration } from '@/rules/home/homeCandidates';
import type { SpeakerStats } from '@/rules/home/speakerStats';

import type { SessionCharacterDocument } from './sessionCharacter';

/** A public character as discovery shows it. */
export interface PublicCharacter extends Pick<
  SessionCharacterDocument,
  | 'sessionId'
  | 'userId'
  | 'creatorNickname'
  | 'settings'
  | 'createdAt'
  | 'updatedAt'
  | 'originalCreatorId'
  | 'originalCreatorNickname'
> {
  /** With the next one, what the verdict asks for. */
  ageGroup?: string;
  /** Judged so by the back end. */
  isAdult: boolean;
  isOfficial: boolean;
  likeCount: number;
}

/** Under "onboarding" characters that are hidden from home are shown too. */
export type DiscoveryContext = 'home' | 'onboarding';

export type PublicSection =
  'trending' | 'my-characters' | 'latest-public-characters' | 'veltris-ranking' | 'tag';

/** The cursor goes back to the reader as it came; without one it was the last page. */
export interface Page {
  items: PublicCharacter[];
  next?: FeedCursor;
}

export interface FeedCursor {
  readonly queryKey: string;
}

export interface FeedWindowRequest {
  pageSize?: number;
  prefetchSize?: number;
  aiResponseLanguage?: LanguageCode;
  voiceEngine?: VoiceEngine;
  tag?: string;
  discoveryContext?: DiscoveryContext;
  includeOfficialSeed?: boolean;
  cursor?: FeedCursor;
}

export interface HomeCandidateRequest {
  mode: 'cumulative' | 'momentum';
  limit?: number;
  aiResponseLanguage: LanguageCode;
  voiceEngine?: VoiceEngine;
  cursor?: FeedCursor;
  refresh?: boolean;
}

/** In the order of the ranking. */
export interface HomeCandidatePage extends Page {
  /** One for each of the characters, in their order. */
  speakerStats: SpeakerStats[];
  generation: HomeCandidateGeneration;
}

export interface HomeStatsOptions {
  /** That of the candidates that are shown; without one, the current one. */
  generation?: HomeCandidateGeneration;
  aiResponseLanguage?: LanguageCode;
}

export interface HomeStats {
  stats: SpeakerStats[];
  /** Who may be shown on Home, but is not counted in this generation yet. */
  missing: string[];
}

export interface SectionRequest {
  section: PublicSection;
  pageSize?: number;
  cursor?: FeedCursor;
  tag?: string;
  aiResponseLanguage?: LanguageCode;
  /** Whose characters "my-characters" are. */
  userId?: string;
}

/** What reads the public characters of everybody. */
export interface PublicCharacterReader {
  fetchHomeCandidates(request: HomeCandidateRequest): Promise<HomeCandidatePage>;
  fetchHomeStatsForIds(sessionIds: string[], options?: HomeStatsOptions): Promise<HomeStats>;
  fetchFeedWindow(request: FeedWindowRequest): Promise<Page & { scannedDocuments: number }>;
  fetchBySection(request: SectionRequest): Promise<Page>;
  fetchByIds(sessionIds: string[], context?: DiscoveryContext): Promise<PublicCharacter[]>;
  fetchOfficialCharacters(aiResponseLanguage: LanguageCode): Promise<PublicCharacter[]>;
  invalidateRankedCaches(): void;
}
