import { CaretDown, CaretUp } from 'phosphor-react-native';
import { memo, useEffect, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { PressableScale } from '@/components/shared/PressableScale';
import { useTranslation } from '@/i18n';
import { EndList, type EndListRef } from '@/platform/endList';
import { buildInteractionPairs, type InteractionPair } from '@/rules/chat/pairs';
import { findLearningData } from '@/rules/learning/learningData';
import type { ConversationSnapshot } from '@/services/chat/conversation';
import { BORDER_RADIUS, SPACING, useTheme } from '@/theme';

import { ImmersiveMessageCard } from './ImmersiveMessageCard';
import {
  MessageActionsContext,
  NewestExchangeContext,
  RevealedContext,
  type MessageActions,
} from './messageContext';

/** So many of the newest exchanges are there at first. */
const SHOWN_AT_FIRST = 6;

interface MessagesProps extends Pick<ConversationSnapshot, 'messages'> {
  /** Why the messages can't be read or followed. */
  error?: string | null;
  /** The opening line is a story's, of which one reads the beginning first. */
  isStory?: boolean;
  /** Room below the last message, for what floats there. */
  endSpace?: number;
  hasMore?: boolean;
  /** Reads the next older page; asked for again while it reads, it does nothing. */
  onLoadMore?: () => void;

  // What isn't given is not offered.
  /** Gives the text in the user's language, or an empty one. */
  onTranslate?: (text: string) => Promise<string>;
  /** Takes the whole exchange of a reply away, or a message that wasn't sent. */
  onDeleteMessage?: (id: string) => void;
  onReportMessage?: (id: string) => void;
  onSendAgain?: (id: string) => void;
}

interface ImmersiveMessagePagerProps extends MessagesProps {
  revealed?: ConversationSnapshot['revealed'];
}

/** The messages of a chat, read from the newest up. Whoever shows another chat gives it another `key`. */
export function ImmersiveMessagePager({ revealed = null, ...props }: ImmersiveMessagePagerProps) {
  return (
    <RevealedContext value={revealed}>
      <Messages {...props} />
    </RevealedContext>
  );
}

const keyOf = ({ id }: InteractionPair) => id;
const countMessages = (pairs: readonly InteractionPair[]) =>
  pairs.reduce(
    (sum, { userMessage, assistantMessages }) => sum + (userMessage ? 1 : 0) + assistantMessages.length,
    0,
  );
const renderPair = ({ item }: { item: InteractionPair }) => <ImmersiveMessageCard interaction={item} />;

/** Lessons and turns of an adventure are long, and read from their beginnings. */
const isReadFromTop = ({ assistantMessages }: InteractionPair) =>
  findLearningData(assistantMessages) !== undefined ||
  assistantMessages.some(({ metadata }) => metadata?.isRPGNarration);

const Messages = memo(function Messages(props: MessagesProps) {
  const { messages, error, isStory, endSpace = 0, hasMore, onLoadMore } = props;
  const list = useRef<EndListRef>(null);
  const [isExpanded, setExpanded] = useState(false);
  const pairs = buildInteractionPairs(messages);
  const hidden = Math.max(0, pairs.length - SHOWN_AT_FIRST);
  const shown = useMemo(() => (isExpanded ? pairs : pairs.slice(-SHOWN_AT_FIRST)), [pairs, isExpanded]);
  const latest = pairs.at(-1);
  const isOpening = isStory && !latest?.userMessage;

  const newest = latest && (latest.userMessage ?? latest.assistantMessages[0])!.timestamp;
  const newestBefore = useRef(newest);
  useEffect(() => {
    const before = newestBefore.current;
    // Not when the last one was deleted.
    if (before && newest && newest > before) list.current?.scrollToEnd();
    newestBefore.current = newest;
  }, [newest]);

  return (
    <MessageActionsContext value={useActions(props)}>
      <NewestExchangeContext value={latest?.id}>
        <EndList
          ref={list}
          data={shown}
          keyOf={keyOf}
          renderItem={renderPair}
          readsLastFromTop={!!latest && (isOpening || isReadFromTop(latest))}
          header={
            <View style={styles.header}>
              {hidden ? (
                <PastMessages
                  isExpanded={isExpanded}
                  count={countMessages(pairs.slice(0, hidden))}
                  onPress={() => setExpanded(!isExpanded)}
                />
              ) : null}
            </View>
          }
          footer={
            error || endSpace ? (
              <View style={{ paddingBottom: endSpace }}>{error ? <Failure error={error} /> : null}</View>
            ) : null
          }
          onNearStart={() => {
            // What is read while it stays hidden would come without end.
            if (hasMore && (isExpanded || !hidden)) onLoadMore?.();
          }}
        />
      </NewestExchangeContext>
    </MessageActionsContext>
  );
});

/** What the screen hands over now. Its functions may be new at each drawing; the rows needn't be drawn again for that. */
function useLatest(props: MessagesProps) {
  const latest = useRef(props);
  useLayoutEffect(() => {
    latest.current = props;
  });
  return latest;
}

function useActions(props: MessagesProps): MessageActions {
  const latest = useLatest(props);
  const [translations] = useState(() => new Map<string, string>());
  const canTranslate = !!props.onTranslate;
  const canDelete = !!props.onDeleteMessage;
  const canReport = !!props.onReportMessage;
  const canSendAgain = !!props.onSendAgain;
  return useMemo(
    () => ({
      translations,
      translate: canTranslate ? async (text) => latest.current.onTranslate?.(text) ?? '' : undefined,
      deleteMessage: canDelete ? (id) => latest.current.onDeleteMessage?.(id) : undefined,
      reportMessage: canReport ? (id) => latest.current.onReportMessage?.(id) : undefined,
      sendAgain: canSendAgain ? (id) => latest.current.onSendAgain?.(id) : undefined,
    }),
    [latest, translations, canTranslate, canDelete, canReport, canSendAgain],
  );
}

interface PastMessagesProps {
  isExpanded: boolean;
  count: number;
  onPress: () => void;
}

function PastMessages({ isExpanded, count, onPress }: PastMessagesProps) {
  const { t } = useTranslation();
  const { ui } = useTheme().colors;
  const Caret = isExpanded ? CaretUp : CaretDown;
  const show = t('chat.pastMessages.show');
  // The count has no words for a single one.
  const label = count > 1 ? `${show} · ${t('chat.pastMessages.count', { count })}` : show;
  return (
    <PressableScale
      accessibilityState={{ expanded: isExpanded }}
      haptic="selection"
      onPress={onPress}
      style={[styles.past, { backgroundColor: ui.background.paper, borderColor: ui.border }]}
    >
      <Caret size={14} weight="bold" color={ui.text.secondary} />
      <AppText preset="bodySmallMedium" color="secondary">
        {isExpanded ? t('chat.pastMessages.hide') : label}
      </AppText>
    </PressableScale>
  );
}

function Failure({ error }: { error: string }) {
  const { palette } = useTheme().colors;
  return (
    <View role="alert" style={[styles.failure, { backgroundColor: palette.error.main }]}>
      <AppText preset="bodySmall" style={{ color: palette.error.contrast }}>
        {error}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'center', paddingTop: SPACING.sm, paddingBottom: SPACING.md },
  past: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.xs,
    paddingHorizontal: SPACING.md,
    paddingVertical: SPACING.xs,
    borderWidth: 1,
    borderRadius: BORDER_RADIUS.pill,
  },
  failure: {
    marginHorizontal: SPACING.md,
    marginBottom: SPACING.md,
    padding: SPACING.sm,
    borderRadius: BORDER_RADIUS.sm,
  },
});
