import { use, useState, type ReactNode } from 'react';

import { OpenChatContext, useAdventure, useConversation, useOpenChat } from '@/hooks/chat/openChat';
import { useAllowedGame, useTurn, type TurnProps } from '@/hooks/rpg/useTurn';
import { buildInteractionPairs, type InteractionPair } from '@/rules/chat/pairs';
import type { RPGInitialState } from '@/rules/rpg/gameState';

import { RPGChoiceChips } from './RPGChoiceChips';
import { RPGEndingCard } from './RPGEndingCard';
import { RPGSceneHeading } from './RPGSceneHeading';

interface AdventureTurnProps {
  exchange: InteractionPair;
  /** The replies. */
  children: ReactNode;
}

/** What an adventure adds to an exchange: where it leads, above the replies, and how it ends, below them. */
export function AdventureTurn(props: AdventureTurnProps) {
  const isAdventure = use(OpenChatContext)?.settings.conversationMode === 'rpg';
  return isAdventure ? <Turn {...props} /> : props.children;
}

function Turn({ exchange, children }: AdventureTurnProps) {
  const isAnswered = exchange.assistantMessages.at(-1)?.status === 'completed';
  const isLatest = useConversation(
    ({ messages }) => isAnswered && buildInteractionPairs(messages).at(-1)?.id === exchange.id,
  );
  const [wasAwaited] = useState(!isAnswered);
  return (
    <>
      {isLatest ? <Place exchange={exchange} wasAwaited={wasAwaited} /> : null}
      {children}
      {isLatest ? <Ending exchange={exchange} wasAwaited={wasAwaited} /> : null}
    </>
  );
}

function Place(props: TurnProps) {
  const { before, after, isFresh } = useTurn(props);
  const allow = useAllowedGame();
  const { gameState } = useAdventure();
  const { settings } = useOpenChat();
  // The story begins with the opening line, where one is already.
  const isOpening = !props.exchange.userMessage;
  const beginning = allow((settings.rpgInitialState ?? {}) as RPGInitialState);
  const last = isOpening ? undefined : (before ?? beginning).location;
  const location = isOpening ? gameState && allow(gameState).location : after?.location;
  return location?.name && location.name !== last?.name ? (
    <RPGSceneHeading location={location} isFresh={isFresh} />
  ) : null;
}

function Ending(props: TurnProps) {
  const { status, choices, isFresh } = useTurn(props);
  return status === 'playing' ? null : (
    <>
      <RPGEndingCard status={status} isFresh={isFresh} />
      {/* The next story is offered to whoever has read this one. */}
      {choices.length ? <RPGChoiceChips choices={choices} /> : null}
    </>
  );
}
