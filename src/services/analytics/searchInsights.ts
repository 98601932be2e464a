import { isTestBuild } from '@/platform/buildSettings';
import { searchInsights, type SearchInsightsEvent } from '@/platform/searchInsights';
import { assertCurrent, type AccountScope } from '@/services/account/accountScope';

type Kind = Parameters<NonNullable<typeof searchInsights>['send']>[0];

interface Session {
  account: AccountScope;
  /** Views and conversions, each by event name and object. */
  reported: Set<string>;
}

/** Tells the search service which public characters a user looks at, chats with and gives gifts to. */
class AlgoliaInsightsService {
  private session: Session | null = null;

  async initialize(account: AccountScope): Promise<void> {
    assertCurrent(account);
    if (!searchInsights || isTestBuild || this.session?.account === account) return;
    try {
      searchInsights.start(account.userId);
    } catch (error) {
      throw new Error('INSIGHTS_INITIALIZATION_FAILED', { cause: error });
    }
    this.session = { account, reported: new Set() };
  }

  logCharacterDetailViewed(objectId: string): Promise<void> {
    return this.reportOnce('viewedObjectIDs', 'Character Detail Viewed', objectId, 'INSIGHTS_VIEW_FAILED');
  }

  logConversion(eventName: string, objectId: string): Promise<void> {
    return this.reportOnce('convertedObjectIDs', eventName, objectId, 'INSIGHTS_CONVERSION_FAILED');
  }

  async logSearchResultClicked(
    objectId: string,
    queryID: string | null | undefined,
    position: number,
  ): Promise<void> {
    if (!queryID) return;
    await this.report(
      'clickedObjectIDsAfterSearch',
      { eventName: 'Search Result Clicked', objectIDs: [objectId], queryID, positions: [position] },
      'INSIGHTS_SEARCH_CLICK_FAILED',
    );
  }

  /** Only a failed report is made again. */
  private async reportOnce(kind: Kind, eventName: string, objectId: string, failure: string): Promise<void> {
    const reported = this.session?.reported;
    const key = `${eventName}:${objectId}`;
    if (!reported || reported.has(key)) return;
    reported.add(key);
    const isSent = await this.report(kind, { eventName, objectIDs: [objectId] }, failure);
    if (!isSent) reported.delete(key);
  }

  private async report(
    kind: Kind,
    event: Omit<SearchInsightsEvent, 'index' | 'userToken'>,
    failure: string,
  ): Promise<boolean> {
    const { session } = this;
    if (!searchInsights || !session?.account.isCurrent()) return false;
    try {
      const userToken = session.account.userId;
      await searchInsights.send(kind, { index: 'sessionCharacters', ...event, userToken });
      return true;
    } catch {
      if (this.session === session && session.account.isCurrent()) console.warn(failure);
      return false;
    }
  }
}

export const algoliaInsightsService = new AlgoliaInsightsService();
