import { registerSessionResource } from '@/services/account/sessionResources';
import { AsyncReadCache } from '@/services/shared/asyncReadCache';

/** Empty when the user has given the speaker no picture. */
export interface CustomAvatarUrls {
  customAvatarUrl?: string;
  customAvatarThumbnailUrl?: string;
}

interface Owned {
  avatars: Map<string, CustomAvatarUrls>;
  loads: AsyncReadCache<CustomAvatarUrls>;
}

/** The pictures that users have given to built-in speakers, until their session ends. */
export class CustomAvatarCache {
  private static instance?: CustomAvatarCache;

  private readonly owners = new Map<string, Owned>();
  private readonly listeners = new Set<() => void>();

  private constructor() {
    registerSessionResource((userId) => this.clearOwner(userId));
  }

  static getInstance(): CustomAvatarCache {
    return (this.instance ??= new CustomAvatarCache());
  }

  get(userId: string, speakerId: string): CustomAvatarUrls | undefined {
    return this.owners.get(userId)?.avatars.get(speakerId);
  }

  set(userId: string, speakerId: string, avatar: CustomAvatarUrls): void {
    this.ownedBy(userId).avatars.set(speakerId, avatar);
    this.notify();
  }

  /** Loads what is not known yet. A picture that is set meanwhile is newer and stays. */
  async load(userId: string, speakerId: string, load: () => Promise<CustomAvatarUrls>): Promise<void> {
    const owned = this.ownedBy(userId);
    if (owned.avatars.has(speakerId)) return;
    const avatar = await owned.loads.get(speakerId, load);
    if (this.owners.get(userId) !== owned || owned.avatars.has(speakerId)) return;
    this.set(userId, speakerId, avatar);
  }

  clearOwner(userId: string): void {
    this.owners.delete(userId);
    this.notify();
  }

  /** Tells of every change, whosever picture it is. */
  subscribe(listener: () => void): () => void {
    this.listeners.add(listener);
    return () => {
      this.listeners.delete(listener);
    };
  }

  private ownedBy(userId: string): Owned {
    const known = this.owners.get(userId);
    if (known) return known;
    const owned: Owned = { avatars: new Map(), loads: new AsyncReadCache(0) };
    this.owners.set(userId, owned);
    return owned;
  }

  private notify(): void {
    [...this.listeners].forEach((listener) => listener());
  }
}
