import { Heart } from 'phosphor-react-native';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { PressableScale } from '@/components/shared/PressableScale';
import { useOptimisticLike } from '@/hooks/voices/useOptimisticLike';
import { useTranslation } from '@/i18n';
import { isSessionId } from '@/rules/characters/characterIdentity';
import { getPresetTagTitleKey } from '@/rules/characters/presetTags';
import type { HomeChatItem } from '@/rules/home/homeChatItem';
import { getShownTags } from '@/rules/home/shownTags';
import { contentPolicy } from '@/rules/safety/contentPolicy';
import { formatLikeCount } from '@/rules/voices/likes';
import { selectPolicyUser } from '@/state/policyUser';
import { useAppSelector } from '@/state/store';
import { BORDER_RADIUS, IconSizes, PRESS_SCALE, SPACING, useTheme, type TypographyPreset } from '@/theme';

import { OfficialBadge } from '../deck/OfficialBadge';
import { CardPicture } from './CardPicture';
import { CARD_LOOKS, type CharacterCardVariant } from './cardVariants';

const MAX_CARD_TAGS = 3;

export interface SpeakerListItemProps {
  item: HomeChatItem;
  onPress: (item: HomeChatItem) => void;
  onAvatarPress: (item: HomeChatItem) => void;
  /** Asked for by a long press. */
  onDelete?: (item: HomeChatItem) => void;
  variant?: CharacterCardVariant;
  showLike?: boolean;
  /** What is special about talking with this character. */
  modeLabel?: string;
  /** In place of the description. */
  modeDetail?: string;
}

/** The tile by which a character is found. */
export const SpeakerListItem = memo(function SpeakerListItem({
  item,
  onPress,
  onAvatarPress,
  onDelete,
  variant = 'default',
  showLike = true,
  modeLabel,
  modeDetail,
}: SpeakerListItemProps) {
  const { t } = useTranslation();
  const { ui, nuvel } = useTheme().colors;
  const look = CARD_LOOKS[variant];
  const isSearch = variant === 'nuvelSearch';
  const { label, engine, creatorNickname, isOfficial, avatarUrl, avatarThumbnailUrl } = item;
  const description = modeDetail || item.description;
  const tags = useTags(item);

  return (
    // It holds buttons, so it is none itself. The keyboard and screen readers open the character by its picture.
    <PressableScale
      accessible={false}
      accessibilityRole="none"
      tabIndex={-1}
      haptic="selection"
      scaleTo={PRESS_SCALE.subtle}
      onPress={() => onPress(item)}
      // With a stranger there is no talk that could be deleted.
      onLongPress={onDelete && item.lastChatMessage ? () => onDelete(item) : undefined}
      style={[
        styles.card,
        {
          gap: isSearch ? SPACING.xxs : 10,
          minHeight: look.minHeight,
          borderRadius: look.borderRadius,
          backgroundColor: ui.background.paper,
        },
      ]}
    >
      <PressableScale
        accessibilityLabel={label}
        haptic="selection"
        scaleTo={PRESS_SCALE.subtle}
        onPress={() => onAvatarPress(item)}
        style={[styles.avatar, { width: look.pictureWidth, backgroundColor: nuvel.lavender }]}
      >
        <CardPicture address={avatarUrl || avatarThumbnailUrl} aspectRatio={look.aspectRatio} />
      </PressableScale>
      <View style={styles.texts}>
        <View style={styles.name}>
          <AppText preset="bodyMediumBold" numberOfLines={1} style={styles.label}>
            {label}
          </AppText>
          {isOfficial ? <OfficialBadge /> : null}
        </View>
        {creatorNickname ? (
          <AppText preset="caption" color="secondary" numberOfLines={1}>
            {creatorNickname}
          </AppText>
        ) : null}
        {description ? (
          <AppText preset="bodySmall" color="secondary" numberOfLines={3}>
            {description}
          </AppText>
        ) : null}
        {tags.length ? (
          <View style={styles.row}>
            {tags.map((tag) => {
              const title = getPresetTagTitleKey(tag);
              return <Chip key={tag} text={title ? t(title) : tag} color={nuvel.lavender} />;
            })}
          </View>
        ) : null}
        <View style={[styles.row, styles.labels]}>
          <Chip
            text={t(`chat.voiceEngines.${engine || 'voicevox'}`)}
            color={isSearch ? nuvel.lavender : nuvel.apricot}
            preset="microBold"
          />
          {modeLabel ? <Chip text={modeLabel} color={nuvel.lavender} /> : null}
          {showLike ? <LikeButton item={item} /> : null}
        </View>
      </View>
    </PressableScale>
  );
}, looksTheSame);

const SHOWN_FIELDS = [
  'id',
  'label',
  'description',
  'engine',
  'avatarUrl',
  'avatarThumbnailUrl',
  'styleToUse',
  'creatorNickname',
  'isPublicCharacter',
  'isOfficial',
  'isAdult',
  'ageGroup',
  'likeCount',
] as const;

/** The lists are built anew with every message that arrives; most of their characters stay as they were. */
function looksTheSame(
  { item, ...props }: SpeakerListItemProps,
  { item: nextItem, ...next }: SpeakerListItemProps,
): boolean {
  if (
    Object.keys({ ...props, ...next }).some(
      (name) => !Object.is(props[name as keyof typeof props], next[name as keyof typeof next]),
    )
  ) {
    return false;
  }
  const { tags = [] } = item;
  const { tags: nextTags = [] } = nextItem;
  return (
    item === nextItem ||
    (SHOWN_FIELDS.every((field) => item[field] === nextItem[field]) &&
      // Whether there is a talk to be deleted.
      !!item.lastChatMessage === !!nextItem.lastChatMessage &&
      tags.length === nextTags.length &&
      tags.every((tag, index) => tag === nextTags[index]))
  );
}

/** A character that isn't public needs none by which others would find it. */
function useTags(item: HomeChatItem): string[] {
  const mature = useAppSelector((state) => contentPolicy(item, selectPolicyUser(state)).mature);
  return item.isPublicCharacter ? getShownTags(item.tags, { mature }).slice(0, MAX_CARD_TAGS) : [];
}

interface ChipProps {
  text: string;
  color: string;
  preset?: TypographyPreset;
}

function Chip({ text, color, preset = 'micro' }: ChipProps) {
  return (
    <AppText preset={preset} numberOfLines={1} style={[styles.chip, { backgroundColor: color }]}>
      {text}
    </AppText>
  );
}

function LikeButton({ item: { id, likeCount: snapshotLikeCount } }: { item: HomeChatItem }) {
  const { t } = useTranslation();
  const { palette, ui } = useTheme().colors;
  const type = isSessionId(id) ? 'session' : 'speaker';
  const { isLiked, likeCount, toggle } = useOptimisticLike({ type, id, snapshotLikeCount });
  return (
    <PressableScale
      accessibilityLabel={`${t('home.viewMode.actionLike')}, ${likeCount}`}
      aria-pressed={isLiked}
      haptic="medium"
      onPress={toggle}
      style={styles.like}
    >
      <Heart
        size={IconSizes.md}
        weight={isLiked ? 'fill' : 'regular'}
        color={isLiked ? palette.error.dark : ui.text.primary}
      />
      <AppText
        preset="captionBold"
        numberOfLines={1}
        style={{ color: isLiked ? palette.error.text : ui.text.secondary }}
      >
        {formatLikeCount(likeCount)}
      </AppText>
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  card: { padding: SPACING.sm, paddingBottom: 12 },
  avatar: { alignSelf: 'center', borderRadius: BORDER_RADIUS.pill, overflow: 'hidden' },
  texts: { flexGrow: 1, gap: SPACING.xs, paddingHorizontal: SPACING.xs },
  // Cards beside each other have them at one height, however much there is to say.
  labels: { marginTop: 'auto', paddingTop: SPACING.xs },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6 },
  // A long name keeps its line, and the badge takes the next one.
  name: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: SPACING.xs },
  label: { maxWidth: '100%' },
  chip: {
    maxWidth: '100%',
    paddingHorizontal: SPACING.sm,
    paddingVertical: 3,
    borderRadius: BORDER_RADIUS.pill,
    overflow: 'hidden',
  },
  like: { flexDirection: 'row', alignItems: 'center', gap: SPACING.xs, marginStart: 'auto' },
});
