import type { LanguageCode } from '@/constants/languages';
import type {
  DiscoveryContext,
  FeedWindowRequest,
  HomeCandidateRequest,
  Page,
  PublicCharacter,
  PublicCharacterReader,
  PublicSection,
} from '@/rules/characters/publicCharacter';

interface SectionOptions {
  pageSize?: number;
  nextCursor?: unknown;
  tag?: string;
  aiResponseLanguage?: LanguageCode;
  userId?: string;
}

/** The one way from the lists and the use cases to the public characters. */
export class PublicCharacterRepository {
  constructor(private readonly reader: PublicCharacterReader) {}

  fetchHomeCandidates(request: HomeCandidateRequest) {
    return this.reader.fetchHomeCandidates(request);
  }

  fetchFeedWindow(request: FeedWindowRequest) {
    return this.reader.fetchFeedWindow(request);
  }

  async fetchPublicCharacters(
    section: PublicSection,
    { pageSize = 20, nextCursor, tag, aiResponseLanguage, userId }: SectionOptions = {},
  ): Promise<Page> {
    const page = await this.reader.fetchBySection(
      section,
      pageSize,
      nextCursor,
      tag,
      aiResponseLanguage,
      userId,
    );
    return { items: page.items, nextCursor: page.nextCursor, hasNextPage: page.hasNextPage };
  }

  fetchByIds(sessionIds: string[], context: DiscoveryContext = 'home'): Promise<PublicCharacter[]> {
    return this.reader.fetchByIds(sessionIds, context);
  }

  fetchOfficialCharacters(aiResponseLanguage: LanguageCode): Promise<PublicCharacter[]> {
    return this.reader.fetchOfficialCharacters(aiResponseLanguage);
  }

  invalidateCaches(): void {
    this.reader.invalidateRankedCaches();
  }
}
