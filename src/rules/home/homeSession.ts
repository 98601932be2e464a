import {
  readSessionCharacter,
  type SessionCharacterDocument,
  type SessionSettings,
} from '@/rules/characters/sessionCharacter';
import { timestampToMillis } from '@/rules/shared/timestamps';

/** A character of the user's own, in the form of a chat session. */
export interface HomeSessionRecord extends Pick<
  SessionCharacterDocument,
  'sessionId' | 'creatorNickname' | 'originalCreatorId' | 'originalCreatorNickname'
> {
  createdAt: number;
  lastUpdated: number;
  summary: string;
  metadata: { settings: SessionSettings };
  ageGroup?: string;
  isAdult: boolean;
  isOfficial: boolean;
  likeCount: number;
}

export function readHomeSession(sessionId: string, stored: SessionCharacterDocument): HomeSessionRecord {
  const { settings, isAdult } = readSessionCharacter(sessionId, stored, stored.userId);
  return {
    sessionId,
    createdAt: timestampToMillis(stored.createdAt, 0),
    lastUpdated: timestampToMillis(stored.updatedAt, 0),
    summary: settings.speakerName || 'フリーチャット',
    metadata: { settings },
    ageGroup: settings.ageGroup,
    isAdult,
    creatorNickname: stored.creatorNickname,
    originalCreatorId: stored.originalCreatorId,
    originalCreatorNickname: stored.originalCreatorNickname,
    isOfficial: stored.isOfficial === true,
    likeCount: stored.likeCount ?? 0,
  };
}
