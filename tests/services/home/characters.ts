/*
 * Puts public characters straight into the server's documents for tests of the home page, and
 * reads the ids back out of a result.
 */
import { server } from '@/backend/engine/server';
import { getLanguageGroup } from '@/constants/languages';
import type { PublicCharacter } from '@/rules/characters/publicCharacter';

interface Shown {
  id: string;
  fields?: object;
  settings?: object;
}

/** As the back end shows a public character. */
const shownAs = ({ id, fields, settings }: Shown) => {
  // Given settings win over these defaults, and fields win over the finished document. The
  // language group follows from the final language unless fields sets it.
  const all = {
    speakerName: id,
    aiResponseLanguage: 'en',
    ageGroup: 'adult',
    voiceEngine: 'veltris',
    ...settings,
  };
  return {
    schemaVersion: 1,
    projectionKind: 'display',
    sessionId: id,
    userId: 'bob',
    isPublic: true,
    isDeleted: false,
    isAdult: true,
    isOfficial: false,
    hiddenFromHome: false,
    discoveryLanguageGroup: getLanguageGroup(all.aiResponseLanguage),
    createdAt: 1,
    updatedAt: 1,
    likeCount: 0,
    settings: all,
    ...fields,
  };
};

/**
 * All characters go in with a single change; one with an id already present replaces that
 * document.
 */
export const show = (...characters: Shown[]) =>
  server.change(({ documents }) =>
    characters.forEach((one) => documents.set(`publicSessionCharacters/${one.id}`, shownAs(one))),
  );

export const idsOf = (found: Pick<PublicCharacter, 'sessionId'>[]) => found.map(({ sessionId }) => sessionId);
