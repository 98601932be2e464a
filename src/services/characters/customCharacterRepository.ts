import {
  collection,
  deleteField,
  doc,
  getFirestore,
  Timestamp,
  type DocumentData,
} from '@/platform/firebase/firestore';
import {
  mapCustomCharacterDocument,
  type CustomCharacter,
  type CustomCharacterInput,
} from '@/rules/characters/customCharacter';
import { assertAgeRule } from '@/rules/safety/ageRule';
import { cleanDataForFirebase } from '@/rules/shared/cleanData';
import { whileCurrent, type AccountScope } from '@/services/account/accountScope';
import { audited } from '@/services/api/audited';
import { readStoredPolicyUser } from '@/services/safety/storedPolicyUser';
import { SharedSubscriptions } from '@/services/shared/sharedSubscriptions';

/** Empty when the user has given the speaker no picture. */
export type CustomAvatar = Pick<CustomCharacter, 'customAvatarUrl' | 'customAvatarThumbnailUrl'>;

const at = (operation: string) => audited(`services/character/custom/CustomCharacterService:${operation}`);

const customCharacters = ({ userId }: AccountScope) =>
  collection(getFirestore(), 'users', userId, 'customCharacters');
const customCharacter = (account: AccountScope, speakerId: string) =>
  doc(customCharacters(account), speakerId);

const avatars = new SharedSubscriptions<CustomAvatar>();

/** What users make of built-in speakers for themselves. */
export const customCharacterRepository = {
  async read(account: AccountScope, speakerId: string): Promise<CustomCharacter | null> {
    const document = customCharacter(account, speakerId);
    const found = await whileCurrent(account, () => at('getCustomCharacter').getDoc(document));
    const stored = found.data();
    return stored && Object.keys(stored).length ? mapCustomCharacterDocument(speakerId, stored) : null;
  },

  async list(account: AccountScope): Promise<CustomCharacter[]> {
    const { docs } = await whileCurrent(account, () =>
      at('getAllCustomCharacters').getDocs(customCharacters(account)),
    );
    return docs.map((found) => mapCustomCharacterDocument(found.id, found.data()));
  },

  /** Fields that are left out keep their stored value; an empty address removes the picture. */
  async save(account: AccountScope, speakerId: string, input: CustomCharacterInput): Promise<void> {
    const given = cleanDataForFirebase(input);
    const known = await customCharacterRepository.read(account, speakerId);
    const { profileAge } = await readStoredPolicyUser(account.userId);
    assertAgeRule({ ...known, ...given }, profileAge);
    const now = Timestamp.now();
    const changes: DocumentData = {
      ...given,
      speakerId,
      updatedAt: now,
      ...(!known && { createdAt: now }),
      ...(given.customAvatarUrl === '' && { customAvatarUrl: deleteField() }),
      ...(given.customAvatarThumbnailUrl === '' && { customAvatarThumbnailUrl: deleteField() }),
    };
    // Each given field is replaced as a whole, with what it held before.
    const options = { mergeFields: Object.keys(changes) };
    await whileCurrent(account, () =>
      at('saveCustomCharacter').setDoc(customCharacter(account, speakerId), changes, options),
    );
  },

  async remove(account: AccountScope, speakerId: string): Promise<void> {
    await whileCurrent(account, () =>
      at('resetCustomCharacter').deleteDoc(customCharacter(account, speakerId)),
    );
  },

  /** Follows the picture that the user has given to a speaker. */
  followAvatar(
    account: AccountScope,
    speakerId: string,
    next: (avatar: CustomAvatar) => void,
    fail?: (error: Error) => void,
  ): () => void {
    return avatars.subscribe(
      `${account.userId}/${speakerId}`,
      (emit, failed) => {
        let last: CustomAvatar | undefined;
        return at('followAvatar').onSnapshot(
          customCharacter(account, speakerId),
          (found) => {
            const { customAvatarUrl, customAvatarThumbnailUrl }: CustomAvatar = found.data() ?? {};
            // Most changes are about something else.
            const isSame =
              last?.customAvatarUrl === customAvatarUrl &&
              last?.customAvatarThumbnailUrl === customAvatarThumbnailUrl;
            if (last && isSame) return;
            last = cleanDataForFirebase({ customAvatarUrl, customAvatarThumbnailUrl });
            emit(last);
          },
          failed,
        );
      },
      next,
      fail,
    );
  },
};
