import { doc, getFirestore, type DocumentData } from '@/platform/firebase/firestore';
import { readProfileFields } from '@/rules/account/profileFields';
import {
  decodeChatSettings,
  formatProfileInstruction,
  mergeChatSettings,
  type ChatSettings,
} from '@/rules/chat/chatSettings';
import { TaskQueue } from '@/rules/shared/taskQueue';
import { assertCurrent, whileCurrent, type AccountScope } from '@/services/account/accountScope';
import { UserDocumentCache } from '@/services/account/userDocumentCache';
import { UserLanguageService } from '@/services/account/userLanguage';
import { audited } from '@/services/api/audited';
import { withTimeout } from '@/services/shared/withTimeout';

import { getDefaultChatSettings, resolveDefaultVoiceEngine } from './defaultChatSettings';

/** A reading waits for the changes before it. */
const queue = new TaskQueue();

const currentLanguage = () => UserLanguageService.getInstance().getLanguageSync();

const storedIn = (user: DocumentData | null | undefined): ChatSettings =>
  decodeChatSettings(user?.settings, getDefaultChatSettings(resolveDefaultVoiceEngine()));

/** The language is the device's, and the profile has fields of its own. What the settings say of them is old. */
function withUser(settings: ChatSettings, user: DocumentData | null | undefined): ChatSettings {
  const aiResponseLanguage = currentLanguage();
  const userProfile = formatProfileInstruction(aiResponseLanguage, readProfileFields(user));
  return { ...settings, aiResponseLanguage, userProfile };
}

/** What a user's chats start from, as `settings` in the user's document. */
export const chatSettingsRepository = {
  read: (account: AccountScope): Promise<ChatSettings> =>
    queue.run(account.userId, async () => {
      const user = await whileCurrent(account, () => UserDocumentCache.getInstance().get(account.userId));
      return withUser(storedIn(user), user);
    }),

  /** Lays the changes over what is stored at that moment, and gives all of it. */
  write: (account: AccountScope, changes: Partial<ChatSettings>): Promise<ChatSettings> =>
    queue.run(account.userId, () =>
      whileCurrent(account, async () => {
        const document = doc(getFirestore(), 'users', account.userId);
        const change = audited('services/repositories/ChatSettingsRepository:write').runTransaction(
          getFirestore(),
          async (transaction) => {
            const user = (await transaction.get(document)).data();
            assertCurrent(account);
            const settings = mergeChatSettings(
              storedIn(user),
              changes,
              getDefaultChatSettings,
              currentLanguage(),
            );
            // What others keep there stays.
            transaction.set(document, { settings }, { merge: true });
            return withUser(settings, user);
          },
        );
        try {
          // Without a connection there may be neither an answer nor an error.
          return await withTimeout(change);
        } finally {
          UserDocumentCache.getInstance().invalidate(account.userId);
        }
      }),
    ),
};
