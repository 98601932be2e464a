import type { CustomCharacter } from './customCharacter';
import type { CustomIntimacyBehaviors } from './intimacyBehaviors';
import type { SessionSettings } from './sessionCharacter';
import type { Speaker } from './speaker';

/** A picture and its small version. */
export interface Avatar {
  avatarUrl?: string | null;
  avatarThumbnailUrl?: string | null;
}

/** Without its access token, which changes. */
const pathOf = (address: string) => address.split('?')[0];

/** Whether the session still shows the picture of the speaker whose voice it has. */
export function isSessionAvatarDefault(
  session: string | null | undefined,
  ...speaker: (string | null | undefined)[]
): boolean {
  return !session || speaker.some((address) => !!address && pathOf(address) === pathOf(session));
}

/** The first picture that there is: the character's own, what the user has made of the speaker, the speaker's. */
export function resolveAvatar({
  sessionAvatar: session,
  customCharacter: custom,
  speakerDefault: speaker,
}: {
  sessionAvatar: Avatar;
  customCharacter?: CustomCharacter | null;
  speakerDefault?: Avatar | null;
}): { avatarUrl?: string; avatarThumbnailUrl?: string } {
  const [picture, small] = [custom?.customAvatarUrl, custom?.customAvatarThumbnailUrl];
  const isDefault = isSessionAvatarDefault(
    session.avatarUrl || session.avatarThumbnailUrl,
    speaker?.avatarUrl,
    speaker?.avatarThumbnailUrl,
  );
  const [pictures, smallOnes] = isDefault
    ? [
        [picture, small, session.avatarUrl],
        [small, picture, session.avatarThumbnailUrl],
      ]
    : [
        [session.avatarUrl, picture],
        [session.avatarThumbnailUrl, small],
      ];
  return {
    avatarUrl: [...pictures, speaker?.avatarUrl].find(Boolean) || undefined,
    avatarThumbnailUrl: [...smallOnes, speaker?.avatarThumbnailUrl].find(Boolean) || undefined,
  };
}

/** How a character's own page shows it. Texts are empty when nothing is known. */
export interface CharacterDisplay {
  displayName: string;
  personality: string;
  avatarUrl: string;
  avatarThumbnailUrl: string;
  intimacyBehaviors?: CustomIntimacyBehaviors;
}

/** Without session settings it is a built-in speaker. What the user has made of the speaker goes before the speaker. */
export function resolveCharacterDisplay({
  baseSpeaker: speaker,
  customCharacter: custom,
  sessionSettings: settings,
}: {
  baseSpeaker?: Speaker | null;
  customCharacter?: CustomCharacter | null;
  sessionSettings?: SessionSettings | null;
}): CharacterDisplay {
  const { speakerName, avatarImage } = settings ?? {};
  const hasOwnName = speakerName && speakerName !== speaker?.label;
  const hasOwnPicture =
    speaker && !isSessionAvatarDefault(avatarImage, speaker.avatarUrl, speaker.avatarThumbnailUrl);
  return {
    displayName: (hasOwnName && speakerName) || custom?.customName || speaker?.label || '',
    personality: settings?.customPersonality || custom?.customPersonality || speaker?.description || '',
    avatarUrl:
      (hasOwnPicture && avatarImage) || custom?.customAvatarUrl || avatarImage || speaker?.avatarUrl || '',
    avatarThumbnailUrl:
      (hasOwnPicture && avatarImage) ||
      custom?.customAvatarThumbnailUrl ||
      avatarImage ||
      speaker?.avatarThumbnailUrl ||
      '',
    intimacyBehaviors: settings?.customIntimacyBehaviors ?? custom?.customIntimacyBehaviors,
  };
}
