import { breaksAgeRule } from '@/rules/safety/ageRule';
import { isDeclaredMinor } from '@/rules/safety/contentPolicy';

import { sameValue } from '../engine/documents/values';
import type { DocumentRequest, Fields } from '../engine/types';

/** A request of a signed-in user, with what the pattern's names stand for. */
interface Ask extends Pick<DocumentRequest, 'before' | 'after'> {
  uid: string;
  names: Record<string, string | undefined>;
}

type Condition = (ask: Ask) => boolean;

/** `read` and `write` stand for the single operations that a line does not name. */
type Rights = Partial<Record<DocumentRequest['operation'] | 'read' | 'write', Condition>>;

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

/** The stored document names the caller in this field. */
const isOf =
  (field: string): Condition =>
  ({ uid, before }) =>
    before?.[field] === uid;

/** The document names the caller in this field after the write. */
const isFor =
  (field: string): Condition =>
  ({ uid, after }) =>
    after?.[field] === uid;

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

const keepsCharacterMarks = keeps('isOfficial', 'isDeleted', 'hiddenFromHome', 'likeCount');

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
    // Readers tell a withdrawn character from a private one.
    read: any(isMissing, isOf('userId'), isPublic),
    create: all(isFor('userId'), keepsCharacterMarks, keepsAgeRule),
    update: all(isOf('userId'), isFor('userId'), keepsCharacterMarks, keepsAgeRule),
    delete: any(isMissing, isOf('userId')),
  },
  'publicSessionCharacters/{id}': { read: isSignedIn },
  'sessionCharacterRecommendations/{id}': { read: isSignedIn },
  'homeCandidateFeeds/{id}': { read: isSignedIn },
  'homeCandidateGenerations/{id}': { read: isSignedIn },
  'homeCandidateGenerations/{id}/entries/{entry}': { read: isSignedIn },

  'giftCategories/{id}': { read: isSignedIn },
  'giftWrappers/{id}': { read: isSignedIn },
  'giftTransactions/{id}': { read: any(isMissing, isOf('senderId')) },
  'voiceDramas/{id}': { read: isSignedIn },
  'voiceDramas/{id}/scenes/{scene}': { read: isSignedIn },

  'imageGenerations/{id}': { read: any(isMissing, isOf('userId'), isPublic), create: isFor('userId') },
  'chatSceneImageGenerations/{id}': { read: any(isMissing, isOf('userId')) },
  'userVoiceClones/{id}': {
    read: any(isMissing, isOf('userId'), isPublic),
    update: all(isOf('userId'), changesOnly('name', 'isPublic', 'updatedAt')),
  },

  'reports/{id}': { create: isFor('userId') },
  'imageReports/{id}': { create: isFor('userId') },
  'sessionCharacterReports/{id}': { create: isFor('reporterId') },
  'publicCharacterReports/{id}': { create: isFor('reporterId') },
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

export function allowsDocument({ caller, operation, path, before, after }: DocumentRequest): boolean {
  const line = lines.get(collectionsOf(path));
  if (!caller || !line) return false;
  const ids = path.split('/').filter((_part, index) => index % 2 === 1);
  const names = Object.fromEntries(line.names.map((name, index) => [name, ids[index]]));
  const general = operation === 'get' || operation === 'list' ? 'read' : 'write';
  const condition = line.rights[operation] ?? line.rights[general];
  return !!condition?.({ uid: caller.uid, names, before, after });
}
