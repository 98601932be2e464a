import type { LanguageCode } from '@/constants/languages';
import type { VoiceEngine } from '@/constants/voiceEngines';
import type { SessionSettings } from '@/rules/characters/sessionCharacter';
import type { RelationshipRecord } from '@/rules/relationship/relationshipRecord';

/** A character as every list and card of Home shows it, whether built in, the user's own or somebody else's. */
export interface HomeChatItem extends Pick<
  SessionSettings,
  | 'ageGroup'
  | 'gender'
  | 'conversationMode'
  | 'japaneseLearningLevel'
  | 'openingDialogue'
  | 'openingDialogueAudioUrl'
> {
  /** The chat session, or the speaker where there is none yet. */
  id: string;
  /** The chat with somebody whom the user doesn't talk with under that id. */
  talkId?: string;
  label: string;
  description: string;
  avatarUrl?: string;
  avatarThumbnailUrl?: string;
  /** Whose voice it has. */
  baseSpeakerId?: string;
  engine: VoiceEngine;
  /** One of the speakers that the app comes with. */
  isDefaultSpeaker?: boolean;
  lastChatMessage?: string;
  lastChatTimestamp?: number;
  /** The style of the voice in which its chat opens. */
  styleToUse?: number;
  aiResponseLanguage?: LanguageCode;
  /** Judged so by the back end; with `ageGroup` it is what the verdict asks for. */
  isAdult?: boolean;
  isPublicCharacter?: boolean;
  isDeleted?: boolean;
  creatorUserId?: string;
  creatorNickname?: string;
  originalCreatorId?: string;
  originalCreatorNickname?: string;
  isOfficial?: boolean;
  tags?: string[];
  createdAt?: number;
  relationship?: RelationshipRecord;
  rpgGenre?: string;
  rpgCustomDirection?: string;
  likeCount?: number;
  /** Only the user's own characters have them. */
  sceneAvatarUrls?: string[];
}
