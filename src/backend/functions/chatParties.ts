import type { LanguageCode } from '@/constants/languages';
import { loadLanguage } from '@/i18n';
import { readProfileFields } from '@/rules/account/profileFields';
import { completeSettings } from '@/rules/characters/avatars';
import { mapCustomCharacterDocument } from '@/rules/characters/customCharacter';
import { describeCharacter } from '@/rules/characters/describeCharacter';
import { readSessionSettings, type SessionSettings } from '@/rules/characters/sessionCharacter';
import { formatProfileInstruction } from '@/rules/chat/chatSettings';
import { generateUserProfileSection } from '@/rules/chat/userProfileSection';
import type { ContentVerdict } from '@/rules/safety/contentPolicy';
import { textsOf } from '@/rules/safety/description';
import type { Language } from '@/rules/shared/language';
import { tellOfSpeaker } from '@/rules/voices/speakerTexts';

import { readCustomization } from '../access/ageRule';
import type { Role } from '../ai/companion/scene';
import type { Fields } from '../engine/types';
import { readRole, readUser, textOf } from './chatRequest';
import { narrow } from './chatSafety';
import { readChatPolicy } from './judgement';
import { findClone, findSpeaker } from './speakers';
import { requireCaller, type Call } from './types';

export interface Parties {
  /** In which a model is told of them. */
  language: Language;
  /** The character as the caller knows it. */
  settings: SessionSettings;
  role: Role;
  /** The caller's, in one line. */
  userProfile: string;
  userName: string;
  verdict: ContentVerdict;
}

/** Who talks in a chat, from what is stored: what the app says of the two counts for nothing. */
export async function readParties(
  call: Call,
  sessionId: string,
  stored: Fields | undefined,
  code: LanguageCode,
): Promise<Parties> {
  const { uid } = requireCaller(call);
  const speakerId = textOf(stored?.speakerId);
  const [language, user, policy] = await Promise.all([
    loadLanguage(code),
    readUser(call),
    readChatPolicy(call, sessionId),
  ]);
  const settings = await call.server.read((change) => {
    const custom = readCustomization(change.documents, uid, { settings: stored });
    const node = findSpeaker(change, speakerId);
    const texts = node
      ? tellOfSpeaker(speakerId, node, language)
      : { label: findClone(change, speakerId, uid)?.name ?? '', description: '' };
    return completeSettings({
      baseSpeaker: { ...texts, avatarUrl: null, avatarThumbnailUrl: null },
      customCharacter: custom && mapCustomCharacterDocument(speakerId, custom),
      sessionSettings: readSessionSettings({ ...stored }),
    });
  });
  const role = readRole(settings as Fields);
  const profile = readProfileFields(user);
  const userProfile = formatProfileInstruction(code, profile);
  const verdict = await narrow(
    policy,
    describeCharacter(settings, policy, language),
    role.openingLine,
    ...textsOf(settings.customIntimacyBehaviors),
    generateUserProfileSection(userProfile, code),
  );
  return {
    language,
    settings: { ...settings, speakerName: role.name },
    role,
    userProfile,
    userName: profile.name,
    verdict,
  };
}
