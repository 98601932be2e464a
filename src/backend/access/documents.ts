import { isOwnAddress } from '@/platform/ownAddress';
import { isSpeakersOwnChat } from '@/rules/safety/chatPolicy';
import { isDeclaredMinor, mayConfirmAge } from '@/rules/safety/contentPolicy';
import { readPolicyUser } from '@/rules/safety/policyUser';
import { isVoiceName } from '@/rules/voices/voiceClone';

import { sameValue } from '../engine/documents/values';
import type { DocumentRequest } from '../engine/types';
import { breaksRuleFor, isNameOfMinor, readCustomization } from './ageRule';
import { isPaidPicture } from './pictures';

/** A request of a signed-in user, with what the pattern's names stand for. */
interface Ask extends Pick<DocumentRequest, 'before' | 'after' | 'read'> {
  uid: string;
  names: Record<string, string | undefined>;
  owner: string | undefined;
}

type Condition = (ask: Ask) => boolean;

/** `read` and `write` stand for the single operations that a line does not name. */
interface Rights extends Partial<Record<DocumentRequest['operation'] | 'read' | 'write', Condition>> {
  /** The field that names whose document it is; it goes with their account. */
  owner?: string;
  /** Follows from other documents: an area works it out when it is read, and it is kept in memory alone. */
  isWorkedOut?: true;
}

const all =
  (...conditions: Condition[]): Condition =>
  (ask) =>
    conditions.every((condition) => condition(ask));
const any =
  (...conditions: Condition[]): Condition =>
  (ask) =>
    conditions.some((condition) => condition(ask));

const isSignedIn: Condition = () => true;
const isOwner: Condition = ({ uid, names }) => names.uid === uid;

/** Reading a document that does not exist says so, and deleting it does nothing. */
const isMissing: Condition = ({ before }) => !before;
const isPublic: Condition = ({ before }) => before?.isPublic === true;

const isMine: Condition = ({ uid, owner, before }) => !!owner && before?.[owner] === uid;

/** It is the caller's after the write. */
const becomesMine: Condition = ({ uid, owner, after }) => !!owner && after?.[owner] === uid;

/** Deleted, it could be made anew without the mark. */
const isNotWithdrawn: Condition = ({ before }) => !before?.isDeleted;

/** These fields are the back end's. They outlast a deletion too, or the document could be made anew without them. */
const keeps =
  (...fields: string[]): Condition =>
  ({ before, after }) =>
    fields.every((field) => sameValue(before?.[field], after?.[field]));

const changesOnly =
  (...fields: string[]): Condition =>
  ({ before, after }) =>
    Object.keys({ ...before, ...after }).every(
      (field) => fields.includes(field) || sameValue(before?.[field], after?.[field]),
    );

/** A minor's answer can be changed once the back end has noted it. */
const leavesNotedAnswers: Condition = ({ before, after }) =>
  before?.minorAnswer !== undefined || !isDeclaredMinor(before?.age) || sameValue(before?.age, after?.age);

/**
 * Whoever is no adult by their profile can neither switch the safe filter off nor confirm to be an adult, also not with the write that
 * changes the age. Whoever had done so before can still tell their age.
 */
const keepsMinorsFiltered: Condition = ({ before, after }) => {
  const [old, user] = [readPolicyUser(before), readPolicyUser(after)];
  const isFreed =
    (old.safeFilterEnabled && !user.safeFilterEnabled) || (!old.ageConfirmed && user.ageConfirmed);
  return !isFreed || [old, user].every(mayConfirmAge);
};

const keepsCharacterMarks = keeps(
  'isAdult',
  'judgedText',
  'isOfficial',
  'isDeleted',
  'hiddenFromHome',
  'likeCount',
);

/**
 * No write puts a minor into a romance, nor gives one to a user who declares to be a minor. What did so before can only
 * be mended or withdrawn. `beside` gives what else describes whom the document is about.
 */
const keepsAgeRule =
  (beside: (ask: Ask) => unknown = () => null): Condition =>
  (ask) =>
    !ask.after ||
    !breaksRuleFor({ get: ask.read }, ask.uid, ask.after, beside(ask)) ||
    (ask.after.isPublic !== true && !!ask.before && changesOnly('isPublic', 'updatedAt')(ask));

/** Whoever looks at a public character asks for these, and is heard where they lie. */
const showsOwnFiles: Condition = ({ before, after }) => {
  const filesOf = (character: typeof after) => {
    const { avatarImage, openingDialogueAudioUrl } = (character?.settings ?? {}) as Record<string, unknown>;
    return [avatarImage, openingDialogueAudioUrl].filter((address) => typeof address === 'string');
  };
  const known = before?.isPublic === true ? filesOf(before) : [];
  return (
    after?.isPublic !== true ||
    filesOf(after).every((address) => !address || known.includes(address) || isOwnAddress(address))
  );
};

const customizationOf = ({ read, uid, after }: Ask) =>
  after && isSpeakersOwnChat(after) ? readCustomization({ get: read }, uid, after) : null;

/** Nobody is offered the voice of a child. */
const namesGrownUpVoice: Condition = ({ after }) =>
  after?.name === undefined || (isVoiceName(after.name) && !isNameOfMinor(after.name));

/** Minors lend theirs to nobody. */
const sharesGrownUpVoice: Condition = ({ before, after, read, uid }) =>
  after?.isPublic !== true ||
  before?.isPublic === true ||
  mayConfirmAge(readPolicyUser(read(`users/${uid}`)));

/** Scene pictures belong to the character of a chat or to a speaker. */
const characterOf = ({ read, uid, names: { id } }: Ask) => [
  read(`sessionCharacters/${id}`)?.settings,
  read(`users/${uid}/customCharacters/${id}`),
];

const wasPaidFor: Condition = ({ read, uid, names, after }) => isPaidPicture(read, uid, names.id!, after);

/** What the app may do by itself. What no line allows is refused; the functions of the back end may do everything. */
const RULES: Record<string, Rights> = {
  'users/{uid}': {
    read: isOwner,
    write: all(
      isOwner,
      keeps(
        'hasReceivedInitialPoints',
        'dailyLoginBonusState',
        'consecutiveLoginDays',
        'lastLoginDate',
        'voiceCloneCount',
        'minorAnswer',
      ),
      leavesNotedAnswers,
      keepsMinorsFiltered,
    ),
  },
  'users/{uid}/customCharacters/{id}': { read: isOwner, write: all(isOwner, keepsAgeRule()) },
  'users/{uid}/characterSceneAvatars/{id}': {
    read: isOwner,
    write: all(isOwner, keepsAgeRule(characterOf)),
  },
  'users/{uid}/relationships/{id}': { read: isOwner, write: isOwner },
  'users/{uid}/blockedUsers/{id}': { read: isOwner, write: isOwner },
  'users/{uid}/giftUsageTracker/{id}': { read: isOwner },
  'users/{uid}/voiceDramaProgress/{id}': {
    read: isOwner,
    write: all(isOwner, keeps('unlockedSceneKeys', 'totalSpentPoints')),
  },
  'admins/{uid}': { read: isOwner },

  'sessionCharacters/{id}': {
    owner: 'userId',
    // Readers tell a withdrawn character from a private one.
    read: any(isMissing, isMine, isPublic),
    create: all(becomesMine, keepsCharacterMarks, showsOwnFiles, keepsAgeRule(customizationOf)),
    update: all(isMine, becomesMine, keepsCharacterMarks, showsOwnFiles, keepsAgeRule(customizationOf)),
    delete: any(isMissing, all(isMine, isNotWithdrawn)),
  },
  'publicSessionCharacters/{id}': { owner: 'userId', read: isSignedIn },
  'sessionCharacterRecommendations/{id}': {
    owner: 'userId',
    isWorkedOut: true,
    read: any(isMissing, isMine, isPublic),
  },
  'homeCandidateFeeds/{id}': { isWorkedOut: true, read: isSignedIn },
  'homeCandidateGenerations/{id}': { isWorkedOut: true, read: isSignedIn },
  'homeCandidateGenerations/{id}/entries/{entry}': { isWorkedOut: true, read: isSignedIn },

  'giftCategories/{id}': { read: isSignedIn },
  'giftWrappers/{id}': { read: isSignedIn },
  'giftTransactions/{id}': { owner: 'senderId', read: any(isMissing, isMine) },
  'voiceDramas/{id}': { read: isSignedIn },
  'voiceDramas/{id}/scenes/{scene}': { read: isSignedIn },

  'imageGenerations/{id}': {
    owner: 'userId',
    read: any(isMissing, isMine, isPublic),
    create: all(becomesMine, wasPaidFor, keeps('isAdult'), keepsAgeRule()),
  },
  'chatSceneImageGenerations/{id}': { owner: 'userId', read: any(isMissing, isMine) },
  'userVoiceClones/{id}': {
    owner: 'userId',
    read: any(isMissing, isMine, isPublic),
    update: all(isMine, changesOnly('name', 'isPublic', 'updatedAt'), namesGrownUpVoice, sharesGrownUpVoice),
  },

  'reports/{id}': { owner: 'userId', create: becomesMine },
  'imageReports/{id}': { owner: 'userId', create: becomesMine },
  'sessionCharacterReports/{id}': { owner: 'reporterId', create: becomesMine },
  'publicCharacterReports/{id}': { owner: 'reporterId', create: becomesMine },

  // The back end's own.
  'jobs/{id}': { owner: 'userId' },
  'inviteCodes/{code}': { owner: 'userId' },
  'pushDevices/{token}': { owner: 'userId' },
  'characterVisits/{id}': { owner: 'userId' },
};

/** Every second part of a path names a collection, and they tell which line it is. */
const collectionsOf = (path: string) =>
  path
    .split('/')
    .filter((_part, index) => index % 2 === 0)
    .join('/');
const lines = new Map(
  Object.entries(RULES).map(([pattern, rights]) => [
    collectionsOf(pattern),
    { rights, names: pattern.match(/\w+(?=})/g) ?? [] },
  ]),
);

/** The field of each collection that names whose document it is. */
export const ownerFields = Object.entries(RULES).flatMap(([pattern, { owner }]) =>
  owner ? [{ collection: collectionsOf(pattern), field: owner }] : [],
);

export const isWorkedOut = (path: string): boolean => !!lines.get(collectionsOf(path))?.rights.isWorkedOut;

export function allowsDocument({ caller, operation, path, ...documents }: DocumentRequest): boolean {
  const line = lines.get(collectionsOf(path));
  if (!caller || !line) return false;
  const ids = path.split('/').filter((_part, index) => index % 2 === 1);
  const names = Object.fromEntries(line.names.map((name, index) => [name, ids[index]]));
  const general = operation === 'get' || operation === 'list' ? 'read' : 'write';
  const condition = line.rights[operation] ?? line.rights[general];
  return !!condition?.({ uid: caller.uid, names, owner: line.rights.owner, ...documents });
}
