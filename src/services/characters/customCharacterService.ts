import {
  collection,
  deleteDoc,
  deleteField,
  doc,
  getFirestore,
  setDoc,
  Timestamp,
  updateDoc,
} from '@/platform/firebase/firestore';
import { mapCustomCharacterDocument, type CustomCharacter } from '@/rules/characters/customCharacter';
import { assertAgeRule } from '@/rules/safety/ageRule';
import { cleanDataForFirebase } from '@/rules/shared/cleanData';
import { AccountInitializationOwnerRepository } from '@/services/account/accountOwner';
import { registerSessionResource } from '@/services/account/sessionResources';
import { readProfileAge } from '@/services/safety/profileAge';
import { AsyncReadCache } from '@/services/shared/asyncReadCache';

import { readDocument, readDocuments } from './auditedReads';
import { CustomAvatarCache, type CustomAvatarUrls } from './customAvatarCache';

/** Fields that are left out keep their stored value; an empty address removes the picture. */
export type CustomCharacterInput = Partial<Omit<CustomCharacter, 'createdAt' | 'updatedAt'>>;

const caller = (operation: string) => `services/character/custom/CustomCharacterService:${operation}`;

const customCharacters = (userId: string) => collection(getFirestore(), 'users', userId, 'customCharacters');
const customCharacter = (userId: string, speakerId: string) => doc(customCharacters(userId), speakerId);

/** What users make of built-in speakers for themselves. */
export class CustomCharacterService {
  private static instance?: CustomCharacterService;

  private readonly owner = new AccountInitializationOwnerRepository();
  private readonly avatars = CustomAvatarCache.getInstance();
  private readonly lists = new AsyncReadCache<CustomCharacter[]>(0);

  private constructor() {
    registerSessionResource((userId) => this.lists.invalidate(userId));
  }

  static getInstance(): CustomCharacterService {
    return (this.instance ??= new CustomCharacterService());
  }

  async getCustomCharacter(userId: string, speakerId: string): Promise<CustomCharacter | null> {
    const found = await readDocument(caller('getCustomCharacter'), customCharacter(userId, speakerId));
    const stored = found.data();
    return stored && Object.keys(stored).length ? mapCustomCharacterDocument(speakerId, stored) : null;
  }

  /** Without a failure: one that cannot be read is none. */
  async hasCustomCharacter(userId: string, speakerId: string): Promise<boolean> {
    const found = await readDocument(caller('hasCustomCharacter'), customCharacter(userId, speakerId)).catch(
      () => null,
    );
    return found?.exists() === true;
  }

  async saveCustomCharacter(userId: string, speakerId: string, input: CustomCharacterInput): Promise<void> {
    await this.write(userId, speakerId, async () => {
      const given = cleanDataForFirebase(input);
      const known = await this.getCustomCharacter(userId, speakerId);
      const character = { ...known, ...given };
      assertAgeRule(character, await readProfileAge(userId));
      const now = Timestamp.now();
      const changes = {
        ...given,
        speakerId,
        updatedAt: now,
        ...(!known && { createdAt: now }),
        ...(given.customAvatarUrl === '' && { customAvatarUrl: deleteField() }),
        ...(given.customAvatarThumbnailUrl === '' && { customAvatarThumbnailUrl: deleteField() }),
      };
      // Each given field is replaced as a whole, with what it held before.
      await setDoc(customCharacter(userId, speakerId), changes, { mergeFields: Object.keys(changes) });
      return character;
    });
  }

  async saveCustomAvatar(
    userId: string,
    speakerId: string,
    customAvatarUrl: string,
    customAvatarThumbnailUrl: string,
  ): Promise<void> {
    await this.saveCustomCharacter(userId, speakerId, { customAvatarUrl, customAvatarThumbnailUrl });
  }

  async removeCustomAvatar(userId: string, speakerId: string): Promise<void> {
    await this.write(userId, speakerId, async () => {
      await updateDoc(customCharacter(userId, speakerId), {
        customAvatarUrl: deleteField(),
        customAvatarThumbnailUrl: deleteField(),
        updatedAt: Timestamp.now(),
      });
      return {};
    });
  }

  async resetCustomCharacter(userId: string, speakerId: string): Promise<void> {
    await this.write(userId, speakerId, async () => {
      await deleteDoc(customCharacter(userId, speakerId));
      return {};
    });
  }

  /** Those who ask at the same time share one read. */
  getAllCustomCharacters(userId: string): Promise<CustomCharacter[]> {
    return this.lists.get(userId, () => this.loadAllCustomCharacters(userId));
  }

  async loadAllCustomCharacters(userId: string): Promise<CustomCharacter[]> {
    const found = await readDocuments(caller('loadAllCustomCharacters'), customCharacters(userId));
    return found.docs.map((document) => mapCustomCharacterDocument(document.id, document.data()));
  }

  /** Screens see the picture that a write leaves, unless the user's session has ended by then. */
  private async write(
    userId: string,
    speakerId: string,
    work: () => Promise<CustomAvatarUrls>,
  ): Promise<void> {
    const { isCurrent } = this.owner.captureSession(userId, () => true);
    const { customAvatarUrl, customAvatarThumbnailUrl } = await work();
    this.lists.invalidate(userId);
    if (!isCurrent()) return;
    this.avatars.set(userId, speakerId, {
      customAvatarUrl: customAvatarUrl || undefined,
      customAvatarThumbnailUrl: customAvatarThumbnailUrl || undefined,
    });
  }
}
