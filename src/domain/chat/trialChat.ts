import type { LanguageCode } from '@/constants/languages';
import { resolveDeviceLanguage } from '@/i18n';
import type { PublicCharacter } from '@/rules/characters/publicCharacter';
import type { SessionCharacter } from '@/rules/characters/sessionCharacter';
import {
  buildTrialAudienceTag,
  findMatchingTrialSession,
  resolveTrialAudienceFromUserGender,
  TRIAL_CHAT_TAG,
  TRIAL_SOURCE_TAG_PREFIX,
  type TrialAudience,
} from '@/rules/chat/trial';
import {
  evaluateTrialCandidate,
  rankTrialCandidates,
  selectTrialCharacter,
  toTrialCandidate,
  type TrialCharacterPick,
} from '@/rules/chat/trialCandidates';
import { TaskQueue } from '@/rules/shared/taskQueue';
import { whileCurrent, type AccountScope } from '@/services/account/accountScope';
import { readProfile } from '@/services/account/profile';
import { characterRepository } from '@/services/characters/characterRepository';
import { publicCharacterReader } from '@/services/characters/publicCharacterReader';
import { readChatSession } from '@/services/chat/chatSessionNodes';
import { isChatOpen } from '@/services/chat/conversation';
import { readKeptTurns } from '@/services/chat/keptTurns';
import { storeNewSession } from '@/services/chat/newChatSession';
import { logger } from '@/services/shared/logger';

/** A character that a new user may begin with. */
export interface TrialCharacterOption {
  sessionId: string;
  name: string;
  avatarImage: string | null;
  tags: string[];
  matchedKeywords: string[];
  isPreferenceMatch: boolean;
  openingDialogue?: string;
  openingDialogueAudioUrl?: string;
}

export interface StartTrialChatResult {
  sessionId: string;
  audience: TrialAudience;
  /** Null when an earlier trial goes on. */
  character:
    | (Pick<TrialCharacterPick, 'matchedKeywords' | 'selectionMethod'> & {
        sessionId: string;
        name: string;
        chosenBy: 'user' | 'auto';
      })
    | null;
}

/** For whom a character is looked for. */
interface NewUser {
  userId: string;
  language: LanguageCode;
  audience: TrialAudience;
  hobbies: string;
}

const SHOWN_TAGS = 3;

const nameOf = ({ sessionId, settings }: PublicCharacter) => settings.speakerName || sessionId;

async function readNewUser(account: AccountScope): Promise<NewUser> {
  const { gender, hobbies } = await readProfile(account);
  return {
    userId: account.userId,
    language: resolveDeviceLanguage(),
    audience: resolveTrialAudienceFromUserGender(gender),
    hobbies,
  };
}

/** A first chat is a talk, neither an adventure nor a lesson. */
const isTalk = ({ settings }: PublicCharacter) =>
  settings.conversationMode !== 'rpg' && settings.conversationMode !== 'japanese-learning';

const readOfficial = async (account: AccountScope, { language }: NewUser) =>
  (await whileCurrent(account, () => publicCharacterReader.fetchOfficialCharacters(language))).filter(isTalk);

export class GetTrialCharacterCandidatesUseCase {
  async execute(
    account: AccountScope,
  ): Promise<{ audience: TrialAudience; candidates: TrialCharacterOption[] }> {
    const user = await readNewUser(account);
    const characters = await readOfficial(account, user);
    const ranked = rankTrialCandidates({ ...user, candidates: characters.map(toTrialCandidate) });
    return {
      audience: user.audience,
      candidates: ranked.map(({ candidate, matchedKeywords, isPreferenceMatch }) => {
        const character = characters.find(({ sessionId }) => sessionId === candidate.sessionId)!;
        const { avatarImage, tags, openingDialogue, openingDialogueAudioUrl } = character.settings;
        return {
          sessionId: character.sessionId,
          name: nameOf(character),
          avatarImage: avatarImage ?? null,
          tags: tags?.slice(0, SHOWN_TAGS) ?? [],
          matchedKeywords,
          isPreferenceMatch,
          openingDialogue: openingDialogue || undefined,
          openingDialogueAudioUrl: openingDialogueAudioUrl || undefined,
        };
      }),
    };
  }
}

/** What the user has chosen is taken as it is; else who suits them best. */
function choose(
  characters: PublicCharacter[],
  user: NewUser,
  chosen: string | undefined,
): { source: PublicCharacter; pick: Omit<TrialCharacterPick, 'character'> } {
  const best = chosen
    ? undefined
    : selectTrialCharacter({ ...user, candidates: characters.map(toTrialCandidate) });
  const source = characters.find(({ sessionId }) => sessionId === (chosen ?? best?.character.sessionId));
  if (!source) {
    const { language, audience } = user;
    throw new Error(
      `トライアル用の公式キャラクターが見つかりません (language=${language}, audience=${audience})`,
    );
  }
  if (best) return { source, pick: best };
  const { matchedKeywords } = evaluateTrialCandidate(toTrialCandidate(source), user.hobbies);
  return {
    source,
    pick: { matchedKeywords, selectionMethod: matchedKeywords.length ? 'preference' : 'stable-random' },
  };
}

/** The user's own copy. Being copied makes nobody an adult. */
const copy = (account: AccountScope, source: PublicCharacter, user: NewUser): Promise<string> =>
  storeNewSession(
    account,
    {
      ...source.settings,
      isPublic: false,
      deviceLanguage: user.language,
      aiResponseLanguage: source.settings.aiResponseLanguage ?? user.language,
      tags: [
        TRIAL_CHAT_TAG,
        buildTrialAudienceTag(user.audience),
        `${TRIAL_SOURCE_TAG_PREFIX}${source.sessionId}`,
      ],
      // What its creator has told of themselves stays theirs, and the marks are the first character's.
      userProfile: undefined,
      isSpeakerDefault: undefined,
      characterModifiers: undefined,
    },
    {
      copiedFrom: {
        originalCreatorId: source.originalCreatorId || source.userId,
        originalCreatorNickname: source.originalCreatorNickname || source.creatorNickname,
      },
    },
  );

const readTrials = async (account: AccountScope): Promise<SessionCharacter[]> =>
  (await characterRepository.list(account)).filter(({ settings }) => settings.tags?.includes(TRIAL_CHAT_TAG));

/** Nobody has said a word in it, or is about to. */
async function isSilent(account: AccountScope, sessionId: string): Promise<boolean> {
  const [chat, unstored, isOpen] = await Promise.all([
    readChatSession(account, sessionId),
    readKeptTurns(account, sessionId),
    isChatOpen(sessionId),
  ]);
  return !chat?.interactions && !unstored.length && !isOpen;
}

/** What was said stays. */
async function removeSilent(account: AccountScope, trials: SessionCharacter[]): Promise<number> {
  let removed = 0;
  for (const { sessionId } of trials) {
    try {
      if (!(await isSilent(account, sessionId))) continue;
      await characterRepository.remove(account, sessionId);
      removed++;
    } catch (error) {
      logger.warn('TRIAL_SESSION_NOT_REMOVED', error);
    }
  }
  return removed;
}

const starts = new TaskQueue();

/** Opens the chat that ends a new user's welcome: the one they had begun, or a new one with whom they have chosen. */
export class StartTrialChatUseCase {
  execute(
    account: AccountScope,
    { sourceSessionId }: { sourceSessionId?: string } = {},
  ): Promise<StartTrialChatResult> {
    return starts.run(account.userId, async () => {
      const user = await readNewUser(account);
      const { audience } = user;
      const trials = await readTrials(account);
      const begun = findMatchingTrialSession(trials, user.language, audience);
      const isWanted =
        !sourceSessionId || begun?.settings.tags?.includes(`${TRIAL_SOURCE_TAG_PREFIX}${sourceSessionId}`);
      if (begun && isWanted) return { sessionId: begun.sessionId, audience, character: null };

      const { source, pick } = choose(await readOfficial(account, user), user, sourceSessionId);
      const sessionId = await copy(account, source, user);
      // Only now: without the new one the user would be left with none.
      if (begun) await removeSilent(account, trials);
      return {
        sessionId,
        audience,
        character: {
          sessionId: source.sessionId,
          name: nameOf(source),
          matchedKeywords: pick.matchedKeywords,
          selectionMethod: pick.selectionMethod,
          chosenBy: sourceSessionId ? 'user' : 'auto',
        },
      };
    });
  }
}

/** Removes the user's trial chats in which nothing was said, and tells how many there were. */
export class ResetTrialSessionsUseCase {
  async execute(account: AccountScope): Promise<number> {
    return removeSilent(account, await readTrials(account));
  }
}

let start: StartTrialChatUseCase | undefined;
let candidates: GetTrialCharacterCandidatesUseCase | undefined;
let reset: ResetTrialSessionsUseCase | undefined;

export const getStartTrialChatUseCase = () => (start ??= new StartTrialChatUseCase());
export const getGetTrialCharacterCandidatesUseCase = () =>
  (candidates ??= new GetTrialCharacterCandidatesUseCase());
export const getResetTrialSessionsUseCase = () => (reset ??= new ResetTrialSessionsUseCase());
