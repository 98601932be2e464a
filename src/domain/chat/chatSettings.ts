import type { ChatSettings } from '@/rules/chat/chatSettings';
import { chatSettingsRepository } from '@/services/chat/chatSettingsRepository';
import { createOwnedRequest } from '@/state/ownedRequest';

const ownerChanged = 'CHAT_SETTINGS_OWNER_CHANGED';

export const fetchChatSettings = createOwnedRequest('chatSettings', 'fetch', {
  work: (account) => chatSettingsRepository.read(account),
  ownerChanged,
  failed: 'CHAT_SETTINGS_READ_FAILED',
});

export const updateChatSettings = createOwnedRequest('chatSettings', 'update', {
  work: (account, changes: Partial<ChatSettings>) => chatSettingsRepository.write(account, changes),
  ownerChanged,
  failed: 'CHAT_SETTINGS_WRITE_FAILED',
});
