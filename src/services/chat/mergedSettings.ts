import type { SessionCharacter } from '@/rules/characters/sessionCharacter';
import { mergeSessionSettings, type MergedSessionSettings } from '@/rules/chat/sessionSettings';

import { getDefaultChatSettings, resolveDefaultVoiceEngine } from './defaultChatSettings';

/** The settings that a chat works from; without a character all of them are defaults. */
export const getMergedSettings = (
  character?: Pick<SessionCharacter, 'settings' | 'isAdult'> | null,
): MergedSessionSettings =>
  mergeSessionSettings(
    character,
    getDefaultChatSettings(character?.settings.voiceEngine ?? resolveDefaultVoiceEngine()),
  );
