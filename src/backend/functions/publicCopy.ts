import { getLanguageGroup } from '@/constants/languages';

import type { Fields } from '../engine/types';

/**
 * What everybody may see of a public character. Neither what its creator has told of themselves is among it, nor what
 * the settings claim about the judgement.
 */
export function copyForAll(sessionId: string, character: Fields, isAdult: boolean): Fields {
  const { userProfile: _private, isAdult: _claim, ...settings } = character.settings as Fields;
  const fields = {
    schemaVersion: 1,
    projectionKind: 'display',
    sessionId,
    userId: character.userId,
    isPublic: true,
    isDeleted: false,
    isAdult,
    isOfficial: character.isOfficial === true,
    hiddenFromHome: character.hiddenFromHome === true,
    discoveryLanguageGroup: getLanguageGroup(String(settings.aiResponseLanguage)),
    createdAt: character.createdAt,
    updatedAt: character.updatedAt,
    creatorNickname: character.creatorNickname,
    originalCreatorId: character.originalCreatorId,
    originalCreatorNickname: character.originalCreatorNickname,
    likeCount: character.likeCount ?? 0,
    settings,
  };
  return Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== undefined));
}
