import { attribution, linkAddress } from '@/platform/attribution';
import { deepLinkTarget, type DeepLink } from '@/rules/shell/deepLink';
import { logger } from '@/services/shared/logger';

type ContentType =
  'chat' | 'voice' | 'voice_create' | 'points' | 'profile' | 'image_generation' | 'app_share';

interface LinkParameters {
  content_type: ContentType;
  content_id?: string;
  source?: string;
  prompt?: string;
  image_url?: string;
}

const PROMPT_LENGTH = 100;
const HALF_CHARACTER_AT_END = /[\uD800-\uDBFF]$/;

/** Where installations come from, the links that open the app, and those that it shares. */
export class AppsFlyerService {
  private static instance?: AppsFlyerService;
  private starting: Promise<unknown> | null = null;
  private initialized = false;
  private deepLinkHandler: ((link: DeepLink) => void) | null = null;
  /** The service tells of a link once, which may be before the app has screens to show. */
  private waitingLink: DeepLink | null = null;

  static getInstance(): AppsFlyerService {
    return (this.instance ??= new AppsFlyerService());
  }

  private constructor() {
    attribution?.onDeepLink((link) => this.follow(link));
    attribution?.onInstall((record) => this.handleConversionData(record));
  }

  /** Starts the service once; only a failed start can be repeated. */
  initialize(): Promise<unknown> {
    return (this.starting ??= this.start());
  }

  isInitialized(): boolean {
    return this.initialized;
  }

  setDeepLinkHandler(handler: (link: DeepLink) => void): void {
    this.deepLinkHandler = handler;
    const link = this.waitingLink;
    if (!link) return;
    this.waitingLink = null;
    // In the next step: the router takes no change of an address while it draws the first screens.
    setTimeout(() => this.follow(link));
  }

  hasWaitingLink = (): boolean => this.waitingLink !== null;

  /** A link that led to the installation opens the app like any other. */
  handleConversionData(record: Record<string, unknown>): void {
    if (record.is_first_launch !== 'true' || !record.deep_link_value) return;
    this.follow({ deepLinkStatus: 'FOUND', data: record });
  }

  private follow(link: DeepLink): void {
    if (this.deepLinkHandler) this.deepLinkHandler(link);
    else if (deepLinkTarget(link)) this.waitingLink = link;
  }

  async getAppsFlyerId(): Promise<string | null> {
    try {
      return (await attribution?.getId()) || null;
    } catch {
      return null;
    }
  }

  /** With the push token the service notices when the app is uninstalled. */
  async updateUninstallToken(token: string): Promise<void> {
    try {
      attribution?.setPushToken(token);
    } catch (error) {
      logger.error('ATTRIBUTION_TOKEN_FAILED', error);
    }
  }

  async logEvent(name: string, values: object): Promise<void> {
    try {
      await attribution?.logEvent(name, values);
    } catch (error) {
      logger.error('ATTRIBUTION_EVENT_FAILED', error);
    }
  }

  generateOneLink(parameters: LinkParameters): string {
    return `${linkAddress()}?${new URLSearchParams({ ...parameters })}`;
  }

  generateFallbackLink(screen: string, id?: string): string {
    return `kovani://${screen}${id ? `/${id}` : ''}`;
  }

  generateContentShareLink(type: ContentType, id?: string): string {
    return this.generateOneLink({ content_type: type, ...(id && { content_id: id }) });
  }

  generateChatShareLink = (id: string) => this.generateContentShareLink('chat', id);
  generateVoiceShareLink = (id: string) => this.generateContentShareLink('voice', id);
  generateVoiceCreateShareLink = () => this.generateContentShareLink('voice_create');
  generatePointsShareLink = () => this.generateContentShareLink('points');
  generateProfileShareLink = () => this.generateContentShareLink('profile');

  generateImageGenerationShareLink(prompt: string, imageUrl?: string): string {
    return this.generateOneLink({
      content_type: 'image_generation',
      prompt: prompt.slice(0, PROMPT_LENGTH).replace(HALF_CHARACTER_AT_END, ''),
      ...(imageUrl && { image_url: imageUrl }),
    });
  }

  private async start(): Promise<unknown> {
    try {
      const result = await attribution?.start();
      this.initialized = attribution !== null;
      return result;
    } catch (error) {
      this.starting = null;
      console.error('The attribution service could not start:', error);
      throw error;
    }
  }
}
