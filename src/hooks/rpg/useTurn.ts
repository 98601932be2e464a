import { useState } from 'react';

import { useOpenChat } from '@/hooks/chat/openChat';
import { buildInteractionPairs, type InteractionPair } from '@/rules/chat/pairs';
import { withoutRomance } from '@/rules/rpg/friends';
import type { RPGInitialState } from '@/rules/rpg/gameState';
import { getPreviousRPGGameState, getRPGTurnMeta, isFreshTurn } from '@/rules/rpg/turn';

/** When turns have come while somebody looked on. */
const arrivals = new Map<string, number>();

function hasJustCome({ id, assistantMessages }: InteractionPair, wasAwaited: boolean): boolean {
  if (wasAwaited && !arrivals.has(id)) arrivals.set(id, Date.now());
  return isFreshTurn(arrivals.get(id) ?? assistantMessages.at(-1)?.timestamp);
}

export interface TurnProps {
  exchange: InteractionPair;
  /** Replies are dated from the question: those that come while one looks on are new, however long they took. */
  wasAwaited: boolean;
}

/** What of a game this user may see. */
export function useAllowedGame() {
  const { verdict } = useOpenChat();
  return <Game extends RPGInitialState>(game: Game): Game => (verdict.romance ? game : withoutRomance(game));
}

/** An answered turn as this user may see it. */
export function useTurn({ exchange, wasAwaited }: TurnProps) {
  const { conversation } = useOpenChat();
  const allow = useAllowedGame();
  const [isFresh] = useState(() => hasJustCome(exchange, wasAwaited));
  const [previous] = useState(() => {
    const earlier = buildInteractionPairs(conversation.snapshot().messages)
      .slice(0, -1)
      .flatMap(({ assistantMessages }) => assistantMessages);
    return getPreviousRPGGameState(earlier, earlier.length);
  });
  const { gameState, choices, ...meta } = getRPGTurnMeta(exchange.assistantMessages);
  return {
    ...meta,
    isFresh,
    choices: allow<RPGInitialState>({ choices }).choices!,
    before: previous && allow(previous),
    after: gameState ? allow(gameState) : null,
  };
}
