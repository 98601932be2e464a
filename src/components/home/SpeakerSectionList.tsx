import { CaretRight } from 'phosphor-react-native';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { RTLFlip } from '@/components/shared/direction';
import { PressableScale } from '@/components/shared/PressableScale';
import { useFrameSize } from '@/hooks/ui/useFrameSize';
import { useTranslation } from '@/i18n';
import type { HomeChatItem } from '@/rules/home/homeChatItem';
import { ROWS_OF_HOME, type HomeSection, type HomeSectionType } from '@/rules/home/homeSection';
import {
  getCharacterGridColumnCount,
  getGridCardWidth,
  getHomeSectionDisplayCount,
  IconSizes,
  SPACING,
  useTheme,
  type ThemeColors,
} from '@/theme';

import { resolveCharacterCardVariant } from './cards/cardVariants';
import { CharacterCard } from './cards/CharacterCard';
import type { SpeakerListItemProps } from './cards/SpeakerListItem';
import { CHARACTER_CARD_SPACING } from './characterCardSizes';
import { CardBadge } from './deck/CardBadge';
import { getSectionTitle } from './sectionTitle';

/** The others are shown only in part, and nowhere in full. */
const SEE_ALL_SECTION_TYPES: readonly string[] = [
  ...ROWS_OF_HOME,
  'my-characters',
  'latest-public-characters',
  'veltris-ranking',
  'tag',
];

const isOwn = ({ isDefaultSpeaker }: HomeChatItem) => !isDefaultSpeaker;

const NEW_BADGES: Partial<Record<HomeSectionType, (colors: ThemeColors) => [color: string, text: string]>> = {
  'rpg-mode': ({ features, palette }) => [features.premium.main, palette.secondary.contrast],
  'japanese-learning-mode': ({ palette, ui }) => [palette.accent.main, ui.text.inverse],
};

interface SpeakerSectionListProps extends Pick<SpeakerListItemProps, 'onAvatarPress' | 'onDelete'> {
  sections: readonly HomeSection[];
  onPressItem: SpeakerListItemProps['onPress'];
  onSeeAllPress?: (section: HomeSection) => void;
}

/** Titled rows of character cards, each as far as two lines of the grid go. */
export const SpeakerSectionList = memo(function SpeakerSectionList({
  sections,
  onPressItem,
  onAvatarPress,
  onDelete,
  onSeeAllPress,
}: SpeakerSectionListProps) {
  const { width } = useFrameSize();
  const most = getHomeSectionDisplayCount(width);
  const columns = getCharacterGridColumnCount(width);
  const cardWidth = getGridCardWidth(width, SPACING.lg, columns, CHARACTER_CARD_SPACING);
  return sections.map((section) => {
    const { id, items, sectionType } = section;
    const variant = resolveCharacterCardVariant(sectionType);
    // Built-in speakers fill up the user's own row; its whole list doesn't know them.
    const listed = sectionType === 'my-characters' ? items.filter(isOwn) : items;
    const hasMore = listed.length > most && SEE_ALL_SECTION_TYPES.includes(sectionType);
    return (
      <View key={id} style={styles.section}>
        <SectionHeader
          section={section}
          onSeeAllPress={hasMore && onSeeAllPress ? () => onSeeAllPress(section) : undefined}
        />
        <View style={styles.grid}>
          {items.slice(0, most).map((item) => (
            <View key={item.id} style={{ width: cardWidth }}>
              <CharacterCard
                item={item}
                variant={variant}
                onPress={onPressItem}
                onAvatarPress={onAvatarPress}
                onDelete={onDelete}
              />
            </View>
          ))}
        </View>
      </View>
    );
  });
});

function SectionHeader({
  section,
  onSeeAllPress,
}: {
  section: HomeSection;
  onSeeAllPress: (() => void) | undefined;
}) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { main, text } = colors.palette.primary;
  const badge = NEW_BADGES[section.sectionType]?.(colors);
  const title = getSectionTitle(section);
  return (
    <View style={styles.header}>
      <View style={styles.title}>
        <AppText heading aria-level={2} preset="headingSmall" style={styles.shrinking}>
          {title}
        </AppText>
        {badge ? (
          <CardBadge text="NEW" variant="solid" backgroundColor={badge[0]} textColor={badge[1]} />
        ) : null}
      </View>
      {onSeeAllPress ? (
        <PressableScale
          accessibilityLabel={`${t('home.seeAll')}, ${title}`}
          hitSlop={8}
          onPress={onSeeAllPress}
          style={styles.seeAll}
        >
          <AppText preset="bodySmallBold" style={{ color: text }}>
            {t('home.seeAll')}
          </AppText>
          <RTLFlip>
            <CaretRight size={IconSizes.xs} color={main} />
          </RTLFlip>
        </PressableScale>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 12, paddingHorizontal: SPACING.lg, marginBottom: SPACING.md },
  header: { flexDirection: 'row', alignItems: 'center', gap: SPACING.sm },
  title: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: SPACING.sm },
  shrinking: { flexShrink: 1 },
  seeAll: { flexDirection: 'row', alignItems: 'center', gap: SPACING.xs },
  grid: { flexDirection: 'row', flexWrap: 'wrap', columnGap: CHARACTER_CARD_SPACING, rowGap: 16 },
});
