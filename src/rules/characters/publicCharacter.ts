import type { LanguageCode } from '@/constants/languages';
import type { VoiceEngine } from '@/constants/voiceEngines';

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
  isOfficial: boolean;
  likeCount: number;
}

/** Under "onboarding" characters that are hidden from home are shown too. */
export type DiscoveryContext = 'home' | 'onboarding';

export type PublicSection =
  'trending' | 'my-characters' | 'latest-public-characters' | 'veltris-ranking' | 'voicevox-ranking' | 'tag';

/** The cursor goes back to the reader as it came; without one it was the last page. */
export interface Page<Cursor = unknown> {
  items: PublicCharacter[];
  next?: Cursor;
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

export interface SectionRequest {
  section: PublicSection;
  pageSize?: number;
  cursor?: unknown;
  tag?: string;
  aiResponseLanguage?: LanguageCode;
  /** Whose characters "my-characters" are. */
  userId?: string;
}

/** What reads the public characters of everybody. */
export interface PublicCharacterReader {
  fetchHomeCandidates(request: HomeCandidateRequest): Promise<Page<FeedCursor>>;
  fetchFeedWindow(request: FeedWindowRequest): Promise<Page<FeedCursor> & { scannedDocuments: number }>;
  fetchBySection(request: SectionRequest): Promise<Page>;
  fetchByIds(sessionIds: string[], context?: DiscoveryContext): Promise<PublicCharacter[]>;
  fetchOfficialCharacters(aiResponseLanguage: LanguageCode): Promise<PublicCharacter[]>;
  invalidateRankedCaches(): void;
}
