import { breaksAgeRule } from '@/rules/safety/ageRule';
import { isDeclaredMinor } from '@/rules/safety/contentPolicy';

import { sameValue } from '../engine/documents/values';
import type { DocumentRequest, Fields } from '../engine/types';

/** A request of a signed-in user, with what the pattern's names stand for. */
interface Ask extends Pick<DocumentRequest, 'before' | 'after'> {
  uid: string;
  names: Record<string, string | undefined>;
  owner: string | undefined;
}

type Condition = (ask: Ask) => boolean;

/** `read` and `write` stand for the single operations that a line does not name. */
interface Rights extends Partial<Record<DocumentRequest['operation'] | 'read' | 'write', Condition>> {
  /** The field that names whose document it is; it goes with their account. */
  owner?: string;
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

const isUnfiltered = (user: Fields | undefined) =>
  (user?.preferences as Fields | undefined)?.safeFilterEnabled === false;

/** A declared minor can't switch the safe filter off. Whoever had done so before can still declare to be one. */
const keepsMinorsFiltered: Condition = ({ before, after }) =>
  !isUnfiltered(after) || isUnfiltered(before) || !isDeclaredMinor(String(after?.age));

const keepsCharacterMarks = keeps('isAdult', 'isOfficial', 'isDeleted', 'hiddenFromHome', 'likeCount');

/** No write makes a minor of a romantic character, or the other way round. What was one before can still be changed. */
const keepsAgeRule: Condition = ({ before, after }) => {
  const breaks = (document?: Fields) => breaksAgeRule((document?.settings as Fields) ?? document);
  return !breaks(after) || breaks(before);
};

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
      ),
      keepsMinorsFiltered,
    ),
  },
  'users/{uid}/customCharacters/{id}': { read: isOwner, write: all(isOwner, keepsAgeRule) },
  'users/{uid}/characterSceneAvatars/{id}': { read: isOwner, write: isOwner },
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
    create: all(becomesMine, keepsCharacterMarks, keepsAgeRule),
    update: all(isMine, becomesMine, keepsCharacterMarks, keepsAgeRule),
    delete: any(isMissing, all(isMine, isNotWithdrawn)),
  },
  'publicSessionCharacters/{id}': { owner: 'userId', read: isSignedIn },
  'sessionCharacterRecommendations/{id}': { read: isSignedIn },
  'homeCandidateFeeds/{id}': { read: isSignedIn },
  'homeCandidateGenerations/{id}': { read: isSignedIn },
  'homeCandidateGenerations/{id}/entries/{entry}': { read: isSignedIn },

  'giftCategories/{id}': { read: isSignedIn },
  'giftWrappers/{id}': { read: isSignedIn },
  'giftTransactions/{id}': { owner: 'senderId', read: any(isMissing, isMine) },
  'voiceDramas/{id}': { read: isSignedIn },
  'voiceDramas/{id}/scenes/{scene}': { read: isSignedIn },

  'imageGenerations/{id}': { owner: 'userId', read: any(isMissing, isMine, isPublic), create: becomesMine },
  'chatSceneImageGenerations/{id}': { owner: 'userId', read: any(isMissing, isMine) },
  'userVoiceClones/{id}': {
    owner: 'userId',
    read: any(isMissing, isMine, isPublic),
    update: all(isMine, changesOnly('name', 'isPublic', 'updatedAt')),
  },

  'reports/{id}': { owner: 'userId', create: becomesMine },
  'imageReports/{id}': { owner: 'userId', create: becomesMine },
  'sessionCharacterReports/{id}': { owner: 'reporterId', create: becomesMine },
  'publicCharacterReports/{id}': { owner: 'reporterId', create: becomesMine },

  // The back end's own.
  'jobs/{id}': { owner: 'userId' },
  'pushDevices/{token}': { owner: 'userId' },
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

export function allowsDocument({ caller, operation, path, before, after }: DocumentRequest): boolean {
  const line = lines.get(collectionsOf(path));
  if (!caller || !line) return false;
  const ids = path.split('/').filter((_part, index) => index % 2 === 1);
  const names = Object.fromEntries(line.names.map((name, index) => [name, ids[index]]));
  const general = operation === 'get' || operation === 'list' ? 'read' : 'write';
  const condition = line.rights[operation] ?? line.rights[general];
  return !!condition?.({ uid: caller.uid, names, owner: line.rights.owner, before, after });
}
