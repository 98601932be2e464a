import { use, useState, type ReactNode } from 'react';

import { ChatSheet } from '@/components/chat/ChatSheet';
import { AppText } from '@/components/shared/AppText';
import { Card } from '@/components/shared/Card';
import { OpenChatContext, useAdventure, useConversation, useOpenChat } from '@/hooks/chat/openChat';
import { useTurnFeedback } from '@/hooks/rpg/useTurnFeedback';
import { useTranslation } from '@/i18n';
import { buildInteractionPairs, type InteractionPair } from '@/rules/chat/pairs';
import { withoutRomance } from '@/rules/rpg/friends';
import type { RPGGameState, RPGInitialState } from '@/rules/rpg/gameState';
import { getPreviousRPGGameState, getRPGTurnMeta, isFreshTurn } from '@/rules/rpg/turn';

import { RPGAdventureHud } from './RPGAdventureHud';
import { RPGChoiceChips } from './RPGChoiceChips';
import { RPGDetails } from './RPGDetails';
import { RPGDiceCheck } from './RPGDiceCheck';
import { RPGEndingCard } from './RPGEndingCard';
import { RPGSceneHeading } from './RPGSceneHeading';

interface AdventureTurnProps {
  exchange: InteractionPair;
  /** The replies. */
  children: ReactNode;
}

/** What an adventure adds to an exchange: where it leads, above the replies, and what can be done now, below them. */
export function AdventureTurn(props: AdventureTurnProps) {
  const isAdventure = use(OpenChatContext)?.settings.conversationMode === 'rpg';
  return isAdventure ? <Turn {...props} /> : props.children;
}

function Turn({ exchange, children }: AdventureTurnProps) {
  const last = exchange.assistantMessages.at(-1);
  const isAnswered = last?.status === 'completed';
  const isLatest = useConversation(
    ({ messages }) => isAnswered && buildInteractionPairs(messages).at(-1)?.id === exchange.id,
  );
  // Replies are dated from the question: those that come while one looks on are new, however long they took.
  const [wasAwaited] = useState(!isAnswered);
  return (
    <>
      {isLatest ? <TurnTop exchange={exchange} wasAwaited={wasAwaited} /> : null}
      {children}
      {isLatest ? <TurnPanel exchange={exchange} wasAwaited={wasAwaited} /> : null}
    </>
  );
}

/** When turns have come while somebody looked on. */
const arrivals = new Map<string, number>();

function hasJustCome({ id, assistantMessages }: InteractionPair, wasAwaited: boolean): boolean {
  if (wasAwaited && !arrivals.has(id)) arrivals.set(id, Date.now());
  return isFreshTurn(arrivals.get(id) ?? assistantMessages.at(-1)?.timestamp);
}

interface TurnProps {
  exchange: InteractionPair;
  wasAwaited: boolean;
}

/** A turn as this user may see it. */
function useTurn({ exchange, wasAwaited }: TurnProps) {
  const { conversation, verdict } = useOpenChat();
  const [isFresh] = useState(() => hasJustCome(exchange, wasAwaited));
  const [previous] = useState(() => {
    const earlier = buildInteractionPairs(conversation.snapshot().messages)
      .slice(0, -1)
      .flatMap(({ assistantMessages }) => assistantMessages);
    return getPreviousRPGGameState(earlier, earlier.length);
  });
  const allow = <Game extends RPGInitialState>(game: Game): Game =>
    verdict.romance ? game : withoutRomance(game);
  const { gameState, choices, ...meta } = getRPGTurnMeta(exchange.assistantMessages);
  return {
    ...meta,
    isFresh,
    allow,
    choices: allow<RPGInitialState>({ choices }).choices!,
    before: previous && allow(previous),
    after: gameState ? allow(gameState) : null,
  };
}

function TurnTop(props: TurnProps) {
  const { before, after, isFresh, allow } = useTurn(props);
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

function TurnPanel(props: TurnProps) {
  const { id } = props.exchange;
  const { status, check, choices, before, after, isFresh, allow } = useTurn(props);
  const { gameState, isLoading, error } = useAdventure();
  const [isOpen, setOpen] = useState(false);
  const live = gameState && allow(gameState);
  const game = live ?? after;
  useTurnFeedback({ id, isFresh, status, before, after: after ?? live });
  return (
    <>
      {status !== 'playing' ? (
        <RPGEndingCard status={status} isFresh={isFresh} />
      ) : check ? (
        <RPGDiceCheck turnId={id} check={check} player={game?.player} />
      ) : null}
      {/* After an end the next story is offered. */}
      {choices.length && (status !== 'playing' || !check) ? <RPGChoiceChips choices={choices} /> : null}
      {game ? (
        <Status game={game} isOpen={isOpen} setOpen={setOpen} />
      ) : (
        <Missing isLoading={isLoading} hasFailed={!!error} />
      )}
    </>
  );
}

interface StatusProps {
  game: RPGGameState;
  isOpen: boolean;
  setOpen: (isOpen: boolean) => void;
}

function Status({ game, isOpen, setOpen }: StatusProps) {
  const { t } = useTranslation();
  return (
    <>
      <RPGAdventureHud game={game} onPress={() => setOpen(true)} />
      <ChatSheet
        isVisible={isOpen}
        onClose={() => setOpen(false)}
        snapPoints={['90%']}
        enableDynamicSizing={false}
        title={t('rpg.detail.title')}
      >
        <RPGDetails game={game} />
      </ChatSheet>
    </>
  );
}

function Missing({ isLoading, hasFailed }: { isLoading: boolean; hasFailed: boolean }) {
  const { t } = useTranslation();
  const text = hasFailed ? 'rpg.state.loadError' : isLoading ? 'character.rpg.loading' : 'rpg.state.empty';
  return (
    <Card>
      <AppText color="secondary" role={hasFailed ? 'alert' : undefined} style={{ textAlign: 'center' }}>
        {t(text)}
      </AppText>
    </Card>
  );
}
