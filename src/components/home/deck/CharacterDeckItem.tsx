import { ChatCircle, DotsThree, Heart, SpeakerHigh } from 'phosphor-react-native';
import { memo, useEffect, useRef, useState } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';

import { DeckAccent, DeckField } from '@/assets/home/DeckShapes';
import { AppText } from '@/components/shared/AppText';
import { buttonSizeTokens, getButtonContentColor } from '@/components/shared/buttonTokens';
import { IconTextButton } from '@/components/shared/IconTextButton';
import type { FeedAudioPreview } from '@/hooks/home/useFeedAudioPreview';
import { useSteady } from '@/hooks/ui/useSteady';
import { useCanPlay } from '@/hooks/voices/useAudible';
import { useFrameSize } from '@/hooks/ui/useFrameSize';
import { useOptimisticLike } from '@/hooks/voices/useOptimisticLike';
import { useTranslation } from '@/i18n';
import { AnimatedView, motion } from '@/platform/animated';
import { useReducedMotion } from '@/platform/motion';
import { isSessionId } from '@/rules/characters/characterIdentity';
import type { ImmersiveFeedItem } from '@/rules/home/immersiveFeedItem';
import { getOpeningSound } from '@/rules/home/openingSound';
import { getShownTags } from '@/rules/home/shownTags';
import { contentPolicy } from '@/rules/safety/contentPolicy';
import { formatLikeCount } from '@/rules/voices/likes';
import { selectPolicyUser } from '@/state/policyUser';
import { useAppSelector } from '@/state/store';
import { BORDER_RADIUS, SPACING, useTheme } from '@/theme';

import { CardBadge } from './CardBadge';
import { chatLabelOf } from './chatLabel';
import { DeckAction } from './DeckAction';
import { DeckPortrait } from './DeckPortrait';
import { partsThatFit } from './deckRoom';
import { DeckTags } from './DeckTags';
import { DeckVoiceRow } from './DeckVoiceRow';
import { ExpandableDescription } from './ExpandableDescription';
import { IntimacyOverlay } from './IntimacyOverlay';
import { OfficialBadge } from './OfficialBadge';
import { getPlaceholder, getStoryImages } from './storyImages';

/** Kept free at the upper corner for the deck's own buttons. */
export const DECK_PAGER_SLOT_WIDTH = 84;
export const DECK_PAGER_SLOT_HEIGHT = 36;
export const DECK_CARD_PADDING = { horizontal: 20, top: 16, bottom: 20 };

const ICON_SIZE = 22;
const SHOWN_TAGS = 6;
/** As long as its title takes one line. */
const BUTTON_HEIGHT = buttonSizeTokens.medium.minHeight;
/** At most; on a low card they move together. */
const ROOM_OF_ACTION = 74;

const MODES = {
  rpg: 'home.viewMode.modeRpg',
  'novel-style': 'home.viewMode.modeNovel',
  'japanese-learning': 'home.viewMode.modeJapaneseLearning',
} as const;

interface CharacterDeckItemProps {
  item: ImmersiveFeedItem;
  /** It is the card that one sees. */
  isActive: boolean;
  height: number;
  /** The deck's player, while this card has it. */
  audio?: FeedAudioPreview;
  onOpenChat: (item: ImmersiveFeedItem) => void;
  onOpenDetails: (item: ImmersiveFeedItem) => void;
  onMoreOptions?: (item: ImmersiveFeedItem) => void;
}

/** A character as one meets them: a whole page of the deck. */
export const CharacterDeckItemComponent = memo(function CharacterDeckItem({
  item,
  isActive,
  height,
  audio,
  onOpenChat,
  onOpenDetails,
  onMoreOptions,
}: CharacterDeckItemProps) {
  const { t } = useTranslation();
  const theme = useTheme();
  const { ui, nuvel, palette } = theme.colors;
  const verdict = contentPolicy(item, useAppSelector(selectPolicyUser));
  const { id, label, description, conversationMode, isPublicCharacter, creatorNickname } = item;
  const { isLiked, likeCount, isLoading, toggle } = useOptimisticLike({
    type: isSessionId(id) ? 'session' : 'speaker',
    id,
    enabled: isActive,
    snapshotLikeCount: item.likeCount,
  });
  /** So many hearts have burst; each makes the one of the button beat. */
  const [beats, setBeats] = useState(0);

  // A heart counts also while nobody knows yet whether there was one before, which it must not take back.
  const isHeartOpen = useRef(false);
  // An effect event would keep to the first drawing of a memoised component.
  const { settleHeart } = useSteady({
    settleHeart() {
      if (isHeartOpen.current && isActive && !isLiked) toggle();
      isHeartOpen.current = false;
    },
  });
  useEffect(() => {
    if (!isLoading) settleHeart();
  }, [isLoading, isActive, settleHeart]);

  const openingDialogueAudioUrl = getOpeningSound(item, verdict);
  const isAudible = useCanPlay(openingDialogueAudioUrl) !== false;
  const hasVoice = openingDialogueAudioUrl ? isAudible : !!item.baseSpeakerId;
  const voice = isActive && audio?.previewAudioUrl ? audio : undefined;
  const isSpeaking = !!voice?.isPlaying;
  const wanted = 2 + Number(hasVoice) + Number(!!onMoreOptions);
  const fontScale = Math.max(1, useWindowDimensions().fontScale);
  const [buttonHeight, setButtonHeight] = useState(BUTTON_HEIGHT);
  const [titleHeight, setTitleHeight] = useState(0);
  const secondLine = Math.max(0, titleHeight - theme.typography.preset.headingLarge.lineHeight * fontScale);
  const shown = partsThatFit(height - secondLine, { actions: wanted, hasVoice, fontScale, buttonHeight });
  const { actions } = shown;
  // Two letters of a name tell nothing; the details have it whole.
  const hasRoomForCreator = useFrameSize().width >= 360;
  const caption = (text: string) => (shown.captions ? text : undefined);
  const mode = MODES[conversationMode as keyof typeof MODES];
  const tags = getShownTags(item.tags, verdict).slice(0, SHOWN_TAGS);
  const openChat = () => onOpenChat(item);
  const openMenu = onMoreOptions && (() => onMoreOptions(item));

  return (
    <View style={[styles.card, { height, backgroundColor: ui.background.card }]}>
      <View style={styles.header}>
        <IntimacyOverlay relationship={item.relationship} verdict={verdict} />
        <AppText preset="caption" color="secondary" numberOfLines={1} style={styles.creator}>
          {isPublicCharacter && creatorNickname && hasRoomForCreator
            ? t('home.publicCharacter.createdBy', { nickname: creatorNickname })
            : ''}
        </AppText>
        <View style={styles.pagerSlot} />
      </View>

      {actions ? (
        <View style={styles.visual}>
          <View style={styles.field}>
            <View style={styles.fill}>
              <DeckField color={nuvel.lavender} />
            </View>
            <View style={styles.accent}>
              <DeckAccent color={nuvel.blue} />
            </View>
            <DeckPortrait
              // Other pictures begin with the first.
              key={item.sceneAvatarUrls?.join('\0')}
              label={label}
              images={getStoryImages(item)}
              placeholder={getPlaceholder(item)}
              onDoubleTap={() => {
                setBeats(beats + 1);
                if (isLoading) isHeartOpen.current = true;
                else if (!isLiked) toggle();
              }}
              onLongPress={openMenu}
            />
          </View>
          <View style={[styles.actions, { maxHeight: actions * ROOM_OF_ACTION }]}>
            <DeckAction
              accessibilityLabel={t('home.viewMode.actionLike')}
              isPressed={isLiked}
              caption={caption(formatLikeCount(likeCount))}
              onPress={toggle}
              icon={<BeatingHeart key={beats} beats={beats > 0} isFilled={isLiked} />}
            />
            {actions === wanted ? (
              <DeckAction
                accessibilityLabel={t('home.viewMode.actionChat')}
                caption={caption(t('home.viewMode.actionChat'))}
                onPress={openChat}
                icon={<ChatCircle size={ICON_SIZE} color={ui.text.primary} />}
              />
            ) : null}
            {hasVoice && actions >= wanted - 1 ? (
              <DeckAction
                accessibilityLabel={`${t('home.viewMode.actionAudioPreview')}: ${t(
                  isSpeaking ? 'common.mediaPreview.pause' : 'common.mediaPreview.play',
                )}`}
                caption={caption(t('home.viewMode.audioLabel'))}
                disabled={!voice}
                onPress={voice?.toggle}
                icon={
                  <SpeakerHigh size={ICON_SIZE} color={isSpeaking ? palette.primary.main : ui.text.primary} />
                }
              />
            ) : null}
            {openMenu && actions > 1 ? (
              <DeckAction
                accessibilityLabel={t('home.feedActions.openMenu')}
                caption={caption(t('home.viewMode.moreLabel'))}
                onPress={openMenu}
                icon={<DotsThree size={ICON_SIZE} weight="bold" color={ui.text.primary} />}
              />
            ) : null}
          </View>
        </View>
      ) : null}

      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`${t('home.viewMode.readMore')}: ${label}`}
        onPress={() => onOpenDetails(item)}
        style={styles.identity}
      >
        <View
          onLayout={({ nativeEvent }) => setTitleHeight(Math.round(nativeEvent.layout.height))}
          style={styles.title}
        >
          <AppText preset="headingLarge" numberOfLines={1} style={styles.name}>
            {label}
          </AppText>
          {item.isOfficial ? <OfficialBadge size="md" style={styles.badge} /> : null}
        </View>
        {description && shown.description ? (
          <ExpandableDescription text={description} variant="onDeck" opensElsewhere reserveToggleSpace />
        ) : null}
        {(mode || tags.length) && shown.tags ? (
          // A badge beside the name would leave too little of that.
          <DeckTags tags={tags} first={mode && <CardBadge text={t(mode)} variant="solid" />} isOneLine />
        ) : null}
      </Pressable>

      {shown.voiceRow ? (
        <View style={styles.voice}>
          <DeckVoiceRow audio={voice} />
        </View>
      ) : null}

      <View
        onLayout={({ nativeEvent }) =>
          setButtonHeight(Math.round(nativeEvent.layout.height) || BUTTON_HEIGHT)
        }
        style={styles.start}
      >
        <IconTextButton
          title={t(chatLabelOf(item))}
          onPress={openChat}
          fullWidth
          leftIcon={
            <ChatCircle
              size={buttonSizeTokens.medium.iconSize}
              color={getButtonContentColor(theme, 'primary')}
            />
          }
        />
      </View>
    </View>
  );
});

const BEAT = motion({
  animationName: {
    '0%': { transform: [{ scale: 1 }] },
    '32%': { transform: [{ scale: 1.4 }] },
    '75%': { transform: [{ scale: 0.96 }] },
    '100%': { transform: [{ scale: 1 }] },
  },
  animationDuration: 370,
  animationTimingFunction: 'ease-out',
});

function BeatingHeart({ beats, isFilled }: { beats: boolean; isFilled: boolean }) {
  const { palette, ui } = useTheme().colors;
  const reducedMotion = useReducedMotion();
  return (
    <AnimatedView style={beats && !reducedMotion && BEAT}>
      <Heart
        size={ICON_SIZE}
        weight={isFilled ? 'fill' : 'regular'}
        color={isFilled ? palette.error.dark : ui.text.primary}
      />
    </AnimatedView>
  );
}

const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    borderRadius: BORDER_RADIUS.xxxl,
    paddingHorizontal: DECK_CARD_PADDING.horizontal,
    paddingTop: DECK_CARD_PADDING.top,
    paddingBottom: DECK_CARD_PADDING.bottom,
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.sm,
    height: DECK_PAGER_SLOT_HEIGHT,
  },
  creator: { flex: 1 },
  pagerSlot: { width: DECK_PAGER_SLOT_WIDTH },
  visual: { flex: 1, flexDirection: 'row', gap: SPACING.md, marginTop: SPACING.sm },
  field: { flex: 1, paddingHorizontal: 7, paddingTop: 5 },
  fill: { position: 'absolute', inset: 0 },
  accent: { position: 'absolute', end: -37, bottom: 31, width: 112, height: 136, pointerEvents: 'none' },
  actions: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: 48,
    height: '100%',
  },
  identity: { flexShrink: 0, gap: SPACING.sm, marginTop: SPACING.md },
  // A long name keeps its line, and the badge takes the next one.
  title: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: SPACING.sm },
  name: { maxWidth: '100%' },
  badge: { flexShrink: 0, alignSelf: 'center' },
  voice: { marginTop: 12 },
  start: { marginTop: SPACING.md },
});
