import { getDatabase, ref, serverTimestamp } from '@/platform/firebase/database';
import type { RPGGameState } from '@/rules/rpg/gameState';
import { readGameState } from '@/rules/rpg/savedGame';
import { toDatabaseValue } from '@/rules/shared/databaseValues';
import { whileCurrent, type AccountScope } from '@/services/account/accountScope';
import { audited } from '@/services/api/audited';
import { resolveChatPath } from '@/services/chat/chatSessionNodes';

const at = (operation: string) => audited(`services/rpg/RPGGameStateService:${operation}`);

const gameOf = ({ userId }: AccountScope, sessionId: string) =>
  ref(getDatabase(), `${resolveChatPath(userId, sessionId)}/gameState`);

/** Saves the beginning of an adventure; one that is under way stays as it is. From then on the back end writes it. */
export async function initializeGameState(
  account: AccountScope,
  sessionId: string,
  beginning: RPGGameState,
): Promise<void> {
  // Another device may be playing already.
  const begin = (saved: unknown) => (saved === null ? toDatabaseValue(beginning) : undefined);
  const { committed } = await whileCurrent(account, () =>
    at('initializeGameState').runTransaction(gameOf(account, sessionId), begin, { applyLocally: false }),
  );
  if (!committed) return;
  const session = ref(getDatabase(), resolveChatPath(account.userId, sessionId));
  await whileCurrent(account, () =>
    at('initializeGameState').update(session, { lastUpdated: serverTimestamp() }),
  );
}

/** Where the adventure of a chat stands; null before it has begun. */
export async function readGame(account: AccountScope, sessionId: string): Promise<RPGGameState | null> {
  const saved = await whileCurrent(account, () => at('readGameState').get(gameOf(account, sessionId)));
  return readGameState(saved.val());
}

/** Tells where the adventure of a chat stands, now and after each turn; null before it has begun. */
export const followGameState = (
  account: AccountScope,
  sessionId: string,
  tell: (game: RPGGameState | null) => void,
  fail: (error: Error) => void,
): (() => void) =>
  at('subscribeGameState').onValue(
    gameOf(account, sessionId),
    (snapshot) => tell(readGameState(snapshot.val())),
    fail,
  );
