import i18n, { resolveDeviceLanguage, type TextKey } from '@/i18n';
import type { SessionCharacter } from '@/rules/characters/sessionCharacter';
import { SessionSettingsUnavailableError } from '@/rules/characters/sessionSettingsErrors';
import type { AccountScope } from '@/services/account/accountScope';
import { characterRepository } from '@/services/characters/characterRepository';
import { newSessionId } from '@/services/chat/chatSessionNodes';

const NOT_PUBLIC: TextKey = 'common.error.sessionCharacter.notPublic';

async function readPublic(account: AccountScope, sessionId: string): Promise<SessionCharacter> {
  const character = await characterRepository.read(account, sessionId).catch((error) => {
    const isPrivate = error instanceof SessionSettingsUnavailableError && error.reason === 'access-denied';
    throw isPrivate ? new Error(NOT_PUBLIC) : error;
  });
  if (!character) throw new SessionSettingsUnavailableError('missing');
  if (!character.settings.isPublic) throw new Error(NOT_PUBLIC);
  return character;
}

/** Makes a private character of the user's own from a public one, and gives its session's id. */
export class CopyCharacterUseCase {
  async execute(account: AccountScope, { sessionId }: { sessionId: string }): Promise<string> {
    const { settings, publicInfo } = await readPublic(account, sessionId);
    const copy = newSessionId();
    await characterRepository.create(
      account,
      copy,
      {
        ...settings,
        characterId: copy,
        isPublic: false,
        deviceLanguage: resolveDeviceLanguage(),
        // What its creator has told of themselves stays theirs, and the marks are the first character's.
        userProfile: undefined,
        isSpeakerDefault: undefined,
        characterModifiers: undefined,
      },
      {
        copiedFrom: {
          originalCreatorId: publicInfo.originalCreatorId || publicInfo.creatorUserId,
          originalCreatorNickname:
            publicInfo.originalCreatorNickname ||
            publicInfo.creatorNickname ||
            i18n.t('common.anonymousUser'),
        },
      },
    );
    return copy;
  }
}

let useCase: CopyCharacterUseCase | undefined;

export const getCopyCharacterUseCase = () => (useCase ??= new CopyCharacterUseCase());
