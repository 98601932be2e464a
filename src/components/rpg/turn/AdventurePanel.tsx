import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { ChatSheet } from '@/components/chat/ChatSheet';
import { AppText } from '@/components/shared/AppText';
import { useAdventure, useConversation, useOpenChat } from '@/hooks/chat/openChat';
import { useAllowedGame, useTurn, type TurnProps } from '@/hooks/rpg/useTurn';
import { useTurnFeedback } from '@/hooks/rpg/useTurnFeedback';
import { useFrameSize } from '@/hooks/ui/useFrameSize';
import { useTranslation } from '@/i18n';
import { buildInteractionPairs, type InteractionPair } from '@/rules/chat/pairs';
import type { RPGGameState } from '@/rules/rpg/gameState';
import { getRPGTurnMeta } from '@/rules/rpg/turn';
import { BORDER_RADIUS, SPACING, useTheme } from '@/theme';

import { RPGAdventureHud } from './RPGAdventureHud';
import { RPGChoiceChips } from './RPGChoiceChips';
import { RPGDetails } from './RPGDetails';
import { RPGDiceCheck } from './RPGDiceCheck';

/** Of the screen's height. */
const MOST = 0.42;

/** How the player of an adventure fares and what can be done now. It stays in reach, however long the story is. */
export function AdventurePanel() {
  return useOpenChat().settings.conversationMode === 'rpg' ? <Panel /> : null;
}

function Panel() {
  const latest = buildInteractionPairs(useConversation(({ messages }) => messages)).at(-1);
  const maxHeight = useFrameSize().height * MOST;
  const { gameState, isLoading, error } = useAdventure();
  const allow = useAllowedGame();
  const known = gameState ?? getRPGTurnMeta(latest?.assistantMessages ?? []).gameState;
  const game = known && allow(known);
  return (
    <ScrollView
      alwaysBounceVertical={false}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      style={[styles.panel, { maxHeight }]}
      contentContainerStyle={styles.content}
    >
      {game ? <Status game={game} /> : <Missing isLoading={isLoading} hasFailed={!!error} />}
      {latest ? <NextMove key={latest.id} exchange={latest} game={game} /> : null}
    </ScrollView>
  );
}

function Status({ game }: { game: RPGGameState }) {
  const { t } = useTranslation();
  const [isOpen, setOpen] = useState(false);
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
  const { paper } = useTheme().colors.ui.background;
  const text = hasFailed ? 'rpg.state.loadError' : isLoading ? 'character.rpg.loading' : 'rpg.state.empty';
  return (
    <AppText
      preset="bodySmall"
      color="secondary"
      role={hasFailed ? 'alert' : undefined}
      style={[styles.missing, { backgroundColor: paper }]}
    >
      {t(text)}
    </AppText>
  );
}

interface NextMoveProps {
  exchange: InteractionPair;
  game: RPGGameState | undefined;
}

function NextMove({ exchange, game }: NextMoveProps) {
  const isAnswered = exchange.assistantMessages.at(-1)?.status === 'completed';
  const [wasAwaited] = useState(!isAnswered);
  return isAnswered ? <Answered exchange={exchange} wasAwaited={wasAwaited} game={game} /> : null;
}

function Answered({ game, ...turn }: TurnProps & Pick<NextMoveProps, 'game'>) {
  const { id } = turn.exchange;
  const { status, check, choices, before, after, isFresh } = useTurn(turn);
  useTurnFeedback({ id, isFresh, status, before, after: after ?? game ?? null });
  if (status !== 'playing') return null;
  return check ? (
    <RPGDiceCheck turnId={id} check={check} player={game?.player} />
  ) : choices.length ? (
    <RPGChoiceChips choices={choices} />
  ) : null;
}

const styles = StyleSheet.create({
  panel: { flexGrow: 0, marginHorizontal: SPACING.sm, marginBottom: SPACING.sm },
  content: { gap: SPACING.sm },
  missing: {
    padding: SPACING.sm,
    borderRadius: BORDER_RADIUS.lg,
    textAlign: 'center',
    overflow: 'hidden',
  },
});
