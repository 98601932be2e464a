import { isSpeakersOwnChat } from '@/rules/safety/chatPolicy';

import { normalizeOpeningAudioStyleId } from './openingAudio';
import type { SessionCharacter, SessionSettings } from './sessionCharacter';
import type { Speaker } from './speaker';

export type CharacterDetailTab = 'information' | 'intimacy' | 'rpg';

interface PageOf {
  /** Null on the page of a built-in speaker. */
  character: SessionCharacter | null;
  userId: string | undefined;
  isAdmin: boolean;
}

/** What a character's page offers to this user. */
export interface CharacterPageParts {
  tabs: CharacterDetailTab[];
  hasStyles: boolean;
  /** Where its edit button leads; nowhere for characters of others. */
  editor: 'customize' | 'session-settings' | null;
  canCopy: boolean;
  canSwitchVoice: boolean;
  canDeleteHistory: boolean;
  canDelete: boolean;
  canReport: boolean;
  canBlockCreator: boolean;
  canStopSharing: boolean;
  canModerate: boolean;
}

export function getCharacterPageParts({ character, userId, isAdmin }: PageOf): CharacterPageParts {
  const { settings, publicInfo } = character ?? {};
  const isOthers = publicInfo?.isPublicCharacter === true;
  const isMine = !!userId && publicInfo?.creatorUserId === userId;
  const isSpeaker =
    !settings || (!isOthers && isSpeakersOwnChat({ isSpeakerDefault: settings.isSpeakerDefault, settings }));
  const tabs: CharacterDetailTab[] = ['information'];
  if (isSpeaker) tabs.push('intimacy');
  if (settings?.conversationMode === 'rpg') tabs.push('rpg');
  return {
    tabs,
    hasStyles: isSpeaker,
    editor: isOthers ? null : isSpeaker ? 'customize' : 'session-settings',
    canCopy: isOthers,
    canSwitchVoice: !!character,
    canDeleteHistory: !!character && !isOthers,
    canDelete: !!character && !isOthers,
    canReport: !!character,
    // The makers of the app have made nearly everybody.
    canBlockCreator: isOthers && !!publicInfo.creatorUserId && !publicInfo.isOfficial,
    canStopSharing: isMine && settings?.isPublic === true,
    canModerate: isAdmin && !!publicInfo?.creatorUserId && !isMine,
  };
}

export interface ProfileStat {
  id: 'interactions' | 'streak' | 'likes';
  value: number;
}

/** A bond always has both of its figures; likes show once there are any. */
export function resolveProfileStats(
  bond: { interactionCount: number; streakDays: number } | null | undefined,
  likeCount: number,
): ProfileStat[] {
  const stats: ProfileStat[] = bond
    ? [
        { id: 'interactions', value: bond.interactionCount },
        { id: 'streak', value: bond.streakDays },
      ]
    : [];
  return likeCount > 0 ? [...stats, { id: 'likes', value: likeCount }] : stats;
}

/** The style in which a speaker talks with the user; the first where none is stored that the speaker has. */
export function resolveCharacterStyleId(
  speaker: Speaker | null | undefined,
  settings: SessionSettings | null | undefined,
): number | undefined {
  const stored =
    settings?.speakerId === speaker?.id ? normalizeOpeningAudioStyleId(settings?.speakerStyleId) : undefined;
  const styles = speaker?.styles ?? [];
  return (styles.find(({ id }) => id === stored) ?? styles[0])?.id;
}
