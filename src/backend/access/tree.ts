import type { TreeRequest, TreeValue } from '../engine/types';
import { breaksRuleFor } from './ageRule';

type Condition = (request: TreeRequest, names: Record<string, string>) => boolean;

const isOwner: Condition = ({ caller }, { uid }) => caller?.uid === uid;
const isSignedIn: Condition = ({ caller }) => caller !== null;

/**
 * The copies of settings that a write in `users/{uid}/chatSessions` or `chatSessionMeta` touches, as it leaves them. It
 * may lie in them or anywhere above.
 */
function settingsAfter({ path, value, readNode }: TreeRequest): TreeValue[] {
  const names = path.split('/');
  const [session, part = 'metadata', field = 'settings'] = names.slice(3);
  if (part !== 'metadata' || field !== 'settings') return [];
  const sessions = session ? [session] : Object.keys(value ?? {});
  return sessions.map((id) => readNode!([...names.slice(0, 3), id, 'metadata/settings'].join('/')));
}

/** The copies can't say what the character's document may not. */
const keepsAgeRule: Condition = (request, { uid }) =>
  !settingsAfter(request).some(
    (settings) => settings && breaksRuleFor({ get: request.read! }, uid!, settings),
  );

const ownSettings: Condition = (...asked) => isOwner(...asked) && keepsAgeRule(...asked);

/** The app notes the rewards it has shown; what was spent, and all later changes, are the back end's to write. */
const isNewReward: Condition = (request, names) => {
  const { path, before, value } = request;
  // Not something new inside an entry that is there.
  const isWhole = path === `users/${names.uid}/pointHistory/${names.entry}`;
  if (!isOwner(request, names) || !isWhole || before !== null) return false;
  if (value === null || typeof value !== 'object') return false;
  const { amount, reason, timestamp, ...rest } = value;
  return (
    typeof amount === 'number' &&
    amount > 0 &&
    typeof reason === 'string' &&
    typeof timestamp === 'number' &&
    !Object.keys(rest).length
  );
};

/**
 * What the app may read and write by itself. A right holds for the place and for all below it; what no line allows is
 * refused, and the functions of the back end may do everything.
 */
const RULES: Record<string, { read?: Condition; write?: Condition }> = {
  'users/{uid}': { read: isOwner },
  'users/{uid}/chatSessions': { write: ownSettings },
  'users/{uid}/chatSessionMeta': { write: ownSettings },
  'users/{uid}/readStatus': { write: isOwner },
  'users/{uid}/sessionVoiceSettings': { write: isOwner },
  'users/{uid}/pointHistory/{entry}': { write: isNewReward },
  'users/{uid}/expoPushTokens': { write: isOwner },
  'users/{uid}/notificationsEnabled': { write: isOwner },
  'users/{uid}/notificationPermissionGrantedAt': { write: isOwner },
  'users/{uid}/lastActivityTimestamp': { write: isOwner },

  'notificationStatus/{uid}': { read: isOwner },
  'notificationStatus/{uid}/enabled': { write: isOwner },
  'notificationStatus/{uid}/hasValidToken': { write: isOwner },
  'notificationStatus/{uid}/lastActivity': { write: isOwner },
  'notificationStatus/{uid}/permissionGrantedAt': { write: isOwner },

  '.info/serverTimeOffset': { read: () => true },
  speakers: { read: isSignedIn },
  elevenlabsSpeakers: { read: isSignedIn },
  speakerUsageStats: { read: isSignedIn },
  speakerRankingSnapshots: { read: isSignedIn },
};

const patterns = Object.entries(RULES).map(([pattern, rights]) => ({ parts: pattern.split('/'), rights }));

export function allowsTree(request: TreeRequest): boolean {
  const path = request.path.split('/');
  return patterns.some(({ parts, rights }) => {
    const names: Record<string, string> = {};
    const isInside = parts.every((part, index) => {
      if (!part.startsWith('{')) return part === path[index];
      names[part.slice(1, -1)] = path[index] ?? '';
      return index < path.length;
    });
    return isInside && !!rights[request.operation]?.(request, names);
  });
}
