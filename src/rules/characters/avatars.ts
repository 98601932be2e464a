import { DEFAULT_SPEECH, type SpeechCharacteristics } from '@/rules/chat/chatSettings';
import { isSpeakersOwnChat } from '@/rules/safety/chatPolicy';

import type { CustomCharacter } from './customCharacter';
import type { CustomIntimacyBehaviors } from './intimacyBehaviors';
import type { SessionSettings } from './sessionCharacter';
import type { Speaker } from './speaker';

/** Without its access token, which changes. */
const pathOf = (address: string) => address.split('?')[0];

/** Whether the session still shows the picture of the speaker whose voice it has. */
function isSessionAvatarDefault(
  session: string | null | undefined,
  ...speaker: (string | null | undefined)[]
): boolean {
  return !session || speaker.some((address) => !!address && pathOf(address) === pathOf(session));
}

/** A character as the user knows them. Texts are empty when nothing is known. */
export interface CharacterDisplay {
  displayName: string;
  personality: string;
  avatarUrl: string;
  avatarThumbnailUrl: string;
  speechCharacteristics?: SpeechCharacteristics;
  intimacyBehaviors?: CustomIntimacyBehaviors;
  intimacyAxes?: { label: string }[];
}

const isPlain = (speech: SpeechCharacteristics | undefined) =>
  Object.entries(speech ?? {}).every(
    ([group, option]) => !option || option === DEFAULT_SPEECH[group as keyof SpeechCharacteristics],
  );

interface Sources {
  baseSpeaker?: Pick<Speaker, 'label' | 'description' | 'avatarUrl' | 'avatarThumbnailUrl'> | null;
  customCharacter?: CustomCharacter | null;
  sessionSettings?: SessionSettings | null;
}

/**
 * The one place that decides who somebody is to the user. Without session settings it is a built-in speaker. What the
 * user has made of a speaker in the speaker's own chat goes before what they have made of the speaker, and both before
 * the speaker; a character that only has the voice takes nothing of the second.
 */
export function resolveCharacterDisplay({
  baseSpeaker: speaker,
  customCharacter,
  sessionSettings: settings,
}: Sources): CharacterDisplay {
  const { speakerName, avatarImage, speechCharacteristics: speech, isSpeakerDefault } = settings ?? {};
  const custom = !settings || isSpeakersOwnChat({ isSpeakerDefault, settings }) ? customCharacter : null;
  const hasOwnName = speakerName && speakerName !== speaker?.label;
  const hasOwnPicture =
    speaker && !isSessionAvatarDefault(avatarImage, speaker.avatarUrl, speaker.avatarThumbnailUrl);
  const ownPicture = hasOwnPicture ? avatarImage : undefined;
  const [picture, small] = [custom?.customAvatarUrl, custom?.customAvatarThumbnailUrl];
  return {
    displayName: (hasOwnName && speakerName) || custom?.customName || speaker?.label || '',
    personality: settings?.customPersonality || custom?.customPersonality || speaker?.description || '',
    avatarUrl: ownPicture || picture || small || avatarImage || speaker?.avatarUrl || '',
    avatarThumbnailUrl: ownPicture || small || picture || avatarImage || speaker?.avatarThumbnailUrl || '',
    speechCharacteristics: isPlain(speech) ? (custom?.speechCharacteristics ?? speech) : speech,
    intimacyBehaviors: settings?.customIntimacyBehaviors ?? custom?.customIntimacyBehaviors,
    intimacyAxes: settings?.intimacyAxes?.length ? settings.intimacyAxes : custom?.intimacyAxes,
  };
}

/** The settings of a session with all that its user knows of the character. */
export function completeSettings(sources: Sources & { sessionSettings: SessionSettings }): SessionSettings {
  const display = resolveCharacterDisplay(sources);
  return {
    ...sources.sessionSettings,
    speakerName: display.displayName,
    customPersonality: display.personality,
    avatarImage: display.avatarUrl || null,
    speechCharacteristics: display.speechCharacteristics,
    customIntimacyBehaviors: display.intimacyBehaviors,
    intimacyAxes: display.intimacyAxes,
  };
}
