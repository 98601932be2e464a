import { getLanguagesInGroup, type LanguageCode } from '@/constants/languages';
import { resolveCharacterDisplay, type CharacterDisplay } from '@/rules/characters/avatars';
import type { CustomCharacter } from '@/rules/characters/customCharacter';
import type { PublicCharacter } from '@/rules/characters/publicCharacter';
import { MAX_SCENE_AVATARS, type SceneAvatars } from '@/rules/characters/sceneAvatars';
import type { SessionSettings } from '@/rules/characters/sessionCharacter';
import type { Speaker } from '@/rules/characters/speaker';
import type { ChatSettings } from '@/rules/chat/chatSettings';
import { findTalkWith, findTrialSource } from '@/rules/chat/trial';
import type { Relationships } from '@/rules/relationship/relationshipRecord';
import { isSpeakersOwnChat } from '@/rules/safety/chatPolicy';

import type { HomeChatItem } from './homeChatItem';
import type { HomeSessionRecord } from './homeSession';
import type { LastChats } from './lastChat';

export interface HomeChatItemsInput {
  language: LanguageCode;
  speakers: readonly Speaker[];
  /** What the user has made of speakers. */
  customCharacters: Readonly<Record<string, CustomCharacter>>;
  speakerLastChats: Readonly<LastChats>;
  relationships: Readonly<Relationships>;
  /** What new chats start from. */
  settings?: Pick<ChatSettings, 'speakerId' | 'speakerStyleId'> | null;
  mergedSessions: readonly HomeSessionRecord[];
  publicCharacters: readonly PublicCharacter[];
  currentUserId?: string | null;
  blockedUserIds: readonly string[];
  /** For a character without one. */
  nameless: string;
}

/** Names that older chats without a character have, each in the language of that time. */
const NAMELESS = ['フリーチャット', 'Free Chat', 'Chat gratuit'];

/** The latest of each speaker's own chats. A character that only has the voice is somebody else. */
function findSpeakerSessions({ mergedSessions, speakerLastChats }: HomeChatItemsInput) {
  const latest = new Map<string, HomeSessionRecord>();
  const timesOf = ({ sessionId, lastUpdated }: HomeSessionRecord) =>
    [speakerLastChats[sessionId]?.lastTimestamp ?? 0, lastUpdated] as const;
  for (const session of mergedSessions) {
    const { settings } = session.metadata;
    const { speakerId, isSpeakerDefault } = settings;
    if (!speakerId || !isSpeakersOwnChat({ isSpeakerDefault, settings })) continue;
    const known = latest.get(speakerId);
    const [[chat, update], [knownChat, knownUpdate]] = [timesOf(session), known ? timesOf(known) : [-1, -1]];
    if (chat > knownChat || (chat === knownChat && update > knownUpdate)) latest.set(speakerId, session);
  }
  return latest;
}

const picturesOf = ({ avatarUrl, avatarThumbnailUrl }: CharacterDisplay) => ({
  avatarUrl: avatarUrl || undefined,
  avatarThumbnailUrl: avatarThumbnailUrl || undefined,
});

function buildSpeakerItems(input: HomeChatItemsInput): HomeChatItem[] {
  const { speakers, settings, customCharacters } = input;
  const sessions = findSpeakerSessions(input);
  return speakers.map((speaker) => {
    const { id, engine, label, description, gender, ageGroup, styles } = speaker;
    const chosen = settings?.speakerId === id && styles.find((style) => style.id === settings.speakerStyleId);
    const sessionId = sessions.get(id)?.sessionId ?? '';
    return {
      id,
      label: gender ? `CV. ${label}` : label,
      description,
      ...picturesOf(resolveCharacterDisplay({ baseSpeaker: speaker, customCharacter: customCharacters[id] })),
      baseSpeakerId: id,
      engine,
      isDefaultSpeaker: true,
      // A bond is kept under the chat.
      ...describeTalk(sessionId, input),
      styleToUse: (chosen || styles[0])?.id,
      gender,
      ageGroup,
    };
  });
}

/** What is known of the chat with somebody. */
const describeTalk = (
  sessionId: string,
  { relationships, speakerLastChats }: Pick<HomeChatItemsInput, 'relationships' | 'speakerLastChats'>,
) => ({
  lastChatMessage: speakerLastChats[sessionId]?.lastMessage,
  lastChatTimestamp: speakerLastChats[sessionId]?.lastTimestamp || undefined,
  relationship: relationships[sessionId],
});

type Surroundings = Pick<
  HomeChatItemsInput,
  'relationships' | 'speakerLastChats' | 'nameless' | 'currentUserId'
>;

/** What the user's own characters and those of others have in common. */
function describeCharacter(
  character: Pick<
    PublicCharacter,
    'sessionId' | 'createdAt' | 'likeCount' | 'isOfficial' | 'isAdult' | 'creatorNickname'
  > &
    Pick<PublicCharacter, 'originalCreatorId' | 'originalCreatorNickname'>,
  settings: SessionSettings,
  { nameless, ...around }: Surroundings,
): HomeChatItem {
  const { sessionId: id, createdAt, likeCount, isOfficial, isAdult } = character;
  const { rpgGenre, rpgCustomDirection } = (settings.rpgInitialState ?? {}) as Record<
    'rpgGenre' | 'rpgCustomDirection',
    string | undefined
  >;
  return {
    id,
    label: settings.speakerName || nameless,
    description: settings.customPersonality || '',
    baseSpeakerId: settings.speakerId,
    engine: settings.voiceEngine || 'voicevox',
    ...describeTalk(id, around),
    styleToUse: typeof settings.speakerStyleId === 'number' ? settings.speakerStyleId : 0,
    gender: settings.gender,
    ageGroup: settings.ageGroup,
    isAdult,
    aiResponseLanguage: settings.aiResponseLanguage,
    creatorNickname: character.creatorNickname,
    originalCreatorId: character.originalCreatorId,
    originalCreatorNickname: character.originalCreatorNickname,
    isOfficial,
    tags: settings.tags ?? [],
    createdAt,
    conversationMode: settings.conversationMode,
    rpgGenre,
    rpgCustomDirection,
    japaneseLearningLevel: settings.japaneseLearningLevel,
    likeCount,
    openingDialogue: settings.openingDialogue,
    openingDialogueAudioUrl: settings.openingDialogueAudioUrl,
  };
}

/** A character with whom the user has a chat, as the user has made them. */
export function buildSessionItem(
  session: HomeSessionRecord,
  speakers: ReadonlyMap<string, Speaker>,
  { customCharacters, ...around }: Surroundings & Pick<HomeChatItemsInput, 'customCharacters'>,
): HomeChatItem {
  const { settings } = session.metadata;
  const speakerId = settings.speakerId ?? '';
  const display = resolveCharacterDisplay({
    baseSpeaker: speakers.get(speakerId),
    customCharacter: customCharacters[speakerId],
    sessionSettings: settings,
  });
  return {
    ...describeCharacter(session, settings, around),
    label: display.displayName || around.nameless,
    description: display.personality,
    ...picturesOf(display),
  };
}

/** A character as others see them. */
export function buildPublicItem(character: PublicCharacter, around: Surroundings): HomeChatItem {
  const avatar = character.settings.avatarImage || undefined;
  return {
    ...describeCharacter(character, character.settings, around),
    avatarUrl: avatar,
    avatarThumbnailUrl: avatar,
    isPublicCharacter: character.settings.isPublic === true,
    creatorUserId: character.userId,
    creatorNickname: character.userId === around.currentUserId ? undefined : character.creatorNickname,
  };
}

/**
 * Everybody whom Home can show, once each: built-in speakers, on a Japanese device alone, then the user's own
 * characters, then those of others.
 */
export function buildHomeChatItems(input: HomeChatItemsInput): HomeChatItem[] {
  const { language, speakerLastChats, currentUserId, nameless } = input;
  const speakers = new Map(input.speakers.map((speaker) => [speaker.id, speaker]));
  const languages: unknown[] = getLanguagesInGroup(language);
  const blocked = new Set(input.blockedUserIds);
  const taken = new Set<string>();

  const items = language === 'ja' ? buildSpeakerItems(input) : [];
  items.forEach(({ id }) => taken.add(id));
  const isNew = (id: string, { aiResponseLanguage }: SessionSettings) =>
    languages.includes(aiResponseLanguage) && !taken.has(id) && taken.add(id);

  const others = input.publicCharacters.filter(({ userId }) => !blocked.has(userId));
  const othersIds = new Set(others.map(({ sessionId }) => sessionId));
  for (const session of input.mergedSessions) {
    const { sessionId, summary } = session;
    const { settings } = session.metadata;
    // The official character stands for the copy of it that the first talk was with.
    if (othersIds.has(findTrialSource(settings.tags) ?? '') || !isNew(sessionId, settings)) continue;
    items.push({
      ...buildSessionItem(session, speakers, input),
      lastChatMessage:
        speakerLastChats[sessionId]?.lastMessage || (NAMELESS.includes(summary) ? nameless : summary),
      isPublicCharacter: settings.isPublic === true,
      creatorUserId: currentUserId ?? undefined,
      // Nobody needs to be told who they are.
      creatorNickname: undefined,
    });
  }

  for (const character of others) {
    const { sessionId, settings, isOfficial } = character;
    if (!isNew(sessionId, settings)) continue;
    const item = buildPublicItem(character, input);
    const talkId = isOfficial ? findTalkWith(sessionId, input.mergedSessions, speakerLastChats) : sessionId;
    items.push(talkId === sessionId ? item : { ...item, talkId, ...describeTalk(talkId, input) });
  }
  return items;
}

/** Gives the user's own characters the scene pictures that stand beside their avatar. */
export function applySceneAvatarsToHomeItems(
  items: HomeChatItem[],
  sceneAvatars: SceneAvatars,
  currentUserId: string | null | undefined,
): HomeChatItem[] {
  if (!currentUserId || !Object.keys(sceneAvatars).length) return items;
  return items.map((item) => {
    const images = item.creatorUserId === currentUserId ? sceneAvatars[item.id] : undefined;
    if (!images?.length) return item;
    return { ...item, sceneAvatarUrls: images.slice(0, MAX_SCENE_AVATARS).map(({ imageUrl }) => imageUrl) };
  });
}
