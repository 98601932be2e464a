import { decodeChatSettings, formatProfileInstruction, type ChatSettings } from '@/rules/chat/chatSettings';
import { readProfileFields } from '@/services/account/profile';
import { UserDocumentCache } from '@/services/account/userDocumentCache';
import { UserLanguageService } from '@/services/account/userLanguage';
import { getDefaultChatSettings, resolveDefaultVoiceEngine } from '@/services/chat/defaultChatSettings';
import { createOwnedRequest } from '@/state/ownedRequest';

async function readChatSettings(userId: string): Promise<ChatSettings> {
  const user = await UserDocumentCache.getInstance().get(userId);
  const aiResponseLanguage = UserLanguageService.getInstance().getLanguageSync();
  return {
    ...decodeChatSettings(user?.settings, getDefaultChatSettings(resolveDefaultVoiceEngine())),
    aiResponseLanguage,
    userProfile: formatProfileInstruction(aiResponseLanguage, readProfileFields(user)),
  };
}

export const fetchChatSettings = createOwnedRequest('chatSettings', 'fetch', {
  work: ({ userId }) => readChatSettings(userId),
  ownerChanged: 'CHAT_SETTINGS_OWNER_CHANGED',
  failed: 'CHAT_SETTINGS_READ_FAILED',
});
