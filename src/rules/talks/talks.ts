import type { CustomCharacter } from '@/rules/characters/customCharacter';
import type { Speaker } from '@/rules/characters/speaker';
import { hasNsfwTags } from '@/rules/home/adultTags';
import type { HomeChatItem } from '@/rules/home/homeChatItem';
import { buildSessionItem } from '@/rules/home/homeChatItems';
import type { HomeSessionRecord } from '@/rules/home/homeSession';
import type { LastChats } from '@/rules/home/lastChat';
import { isSpeakersOwnChat } from '@/rules/safety/chatPolicy';
import { contentPolicy, type PolicyUser } from '@/rules/safety/contentPolicy';

/** One's own characters, or those of others. */
export type TalksFilter = 'mine' | 'community';

interface TalksInput {
  chats: LastChats;
  mine: readonly HomeSessionRecord[];
  community: readonly HomeSessionRecord[];
  speakers: readonly Speaker[];
  customCharacters: Readonly<Record<string, CustomCharacter>>;
  /** For a character without one. */
  nameless: string;
}

/** Of adult content the list shows no more than the name to whom it isn't open. */
export function withoutAdultContent(item: HomeChatItem, user: PolicyUser): HomeChatItem {
  if (!hasNsfwTags(item.tags) || contentPolicy(item, user).mature) return item;
  return {
    ...item,
    description: '',
    avatarUrl: undefined,
    avatarThumbnailUrl: undefined,
    lastChatMessage: undefined,
    rpgCustomDirection: undefined,
  };
}

/** Every talk with somebody who is still there for the user, the latest first. The user's own characters are there without one. */
export function buildTalks({
  chats,
  mine,
  community,
  customCharacters,
  ...input
}: TalksInput): HomeChatItem[] {
  const speakers = new Map(input.speakers.map((speaker) => [speaker.id, speaker]));
  const around = { customCharacters, speakerLastChats: chats, relationships: {}, nameless: input.nameless };

  const build = (session: HomeSessionRecord, isPublicCharacter: boolean): HomeChatItem => ({
    ...buildSessionItem(session, speakers, around),
    isPublicCharacter,
  });
  const isThere = ({ sessionId, metadata: { settings } }: HomeSessionRecord, isOwn: boolean) =>
    isOwn && !isSpeakersOwnChat({ isSpeakerDefault: settings.isSpeakerDefault, settings })
      ? chats[sessionId]
      : chats[sessionId]?.lastMessage;
  return [
    ...mine.filter((session) => isThere(session, true)).map((session) => build(session, false)),
    ...community.filter((session) => isThere(session, false)).map((session) => build(session, true)),
  ].sort((a, b) => (b.lastChatTimestamp ?? 0) - (a.lastChatTimestamp ?? 0));
}
