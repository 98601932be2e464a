import { CheckCircle, MagicWand, MusicNotes, Waveform, type Icon } from 'phosphor-react-native';
import { StyleSheet, View } from 'react-native';

import { AppBottomSheet } from '@/components/shared/AppBottomSheet';
import { AppText } from '@/components/shared/AppText';
import { Card } from '@/components/shared/Card';
import { HapticSwitch } from '@/components/shared/HapticSwitch';
import { PressableScale } from '@/components/shared/PressableScale';
import { useTranslation } from '@/i18n';
import type { ChatBgmSettings, ChatBgmTrack, ChatBgmTrackId, ChatBgmVolumeLevel } from '@/rules/chat/music';
import { BORDER_RADIUS, IconSizes, PRESS_SCALE, SPACING, useTheme } from '@/theme';

const LEVELS: ChatBgmVolumeLevel[] = ['low', 'medium', 'high'];

interface ChatBgmBottomSheetProps {
  isVisible: boolean;
  onClose: () => void;
  settings: ChatBgmSettings;
  tracks: readonly ChatBgmTrack[];
  /** What fits the scene now. */
  autoTrackId: ChatBgmTrackId | null;
  currentTrackId: ChatBgmTrackId | null;
  isPlaying: boolean;
  onToggleEnabled: (isOn: boolean) => void;
  onSelectVolume: (level: ChatBgmVolumeLevel) => void;
  /** "auto", or the id of a track. */
  onSelect: (selection: string) => void;
}

/** Turns the music behind a chat on and off, and chooses what it is. */
export function ChatBgmBottomSheet({
  isVisible,
  onClose,
  settings,
  tracks,
  autoTrackId,
  currentTrackId,
  isPlaying,
  onToggleEnabled,
  onSelectVolume,
  onSelect,
}: ChatBgmBottomSheetProps) {
  const { t } = useTranslation();
  const { primary } = useTheme().colors.palette;
  const { enabled, volumeLevel, selection } = settings;
  const isHeard = (id: ChatBgmTrackId) => isPlaying && currentTrackId === id;

  return (
    <AppBottomSheet
      isVisible={isVisible}
      onClose={onClose}
      snapPoints={['70%', '90%']}
      enableDynamicSizing={false}
      headerVariant="nuvel"
      title={t('chat.bgm.title')}
      subtitle={t('chat.bgm.subtitle')}
    >
      <Card>
        <View style={styles.line}>
          <MusicNotes size={IconSizes.md} weight={enabled ? 'fill' : 'regular'} color={primary.text} />
          <View style={styles.texts}>
            <AppText preset="bodyLargeBold">{t('chat.bgm.enable')}</AppText>
            <AppText preset="bodySmall" color="secondary">
              {t('chat.bgm.enableDescription')}
            </AppText>
          </View>
          <HapticSwitch
            value={enabled}
            onValueChange={onToggleEnabled}
            accessibilityLabel={t('chat.bgm.enable')}
          />
        </View>
        <View style={[styles.line, styles.volume]}>
          <AppText preset="bodySmall" color="secondary" style={styles.rest}>
            {t('chat.bgm.volume')}
          </AppText>
          <View role="radiogroup" aria-label={t('chat.bgm.volume')} style={styles.chips}>
            {LEVELS.map((level) => (
              <VolumeChip
                key={level}
                title={t(`chat.bgm.volumeLevels.${level}`)}
                isSelected={level === volumeLevel}
                onPress={() => onSelectVolume(level)}
              />
            ))}
          </View>
        </View>
      </Card>
      <Card role="radiogroup" aria-label={t('chat.bgm.title')} style={styles.tracks}>
        <TrackRow
          icon={MagicWand}
          title={t('chat.bgm.auto')}
          caption={
            autoTrackId
              ? t('chat.bgm.autoCurrent', { name: t(`chat.bgm.tracks.${autoTrackId}`) })
              : t('chat.bgm.autoDescription')
          }
          isSelected={selection === 'auto'}
          onPress={() => onSelect('auto')}
        />
        {tracks.map(({ id }) => (
          <TrackRow
            key={id}
            icon={isHeard(id) ? Waveform : MusicNotes}
            title={t(`chat.bgm.tracks.${id}`)}
            caption={isHeard(id) ? t('chat.bgm.nowPlaying') : t(`chat.bgm.descriptions.${id}`)}
            isSelected={selection === id}
            onPress={() => onSelect(id)}
          />
        ))}
      </Card>
    </AppBottomSheet>
  );
}

interface ChoiceProps {
  title: string;
  isSelected: boolean;
  onPress: () => void;
}

function VolumeChip({ title, isSelected, onPress }: ChoiceProps) {
  const { palette, ui } = useTheme().colors;
  return (
    <PressableScale
      role="radio"
      aria-checked={isSelected}
      haptic="selection"
      scaleTo={PRESS_SCALE.subtle}
      onPress={onPress}
      style={[styles.chip, { backgroundColor: isSelected ? palette.primary.main : ui.background.subtle }]}
    >
      <AppText preset="bodySmall" style={isSelected && { color: palette.primary.contrast }}>
        {title}
      </AppText>
    </PressableScale>
  );
}

function TrackRow({
  icon: RowIcon,
  title,
  caption,
  isSelected,
  onPress,
}: ChoiceProps & { icon: Icon; caption: string }) {
  const { primary } = useTheme().colors.palette;
  return (
    <PressableScale
      role="radio"
      aria-checked={isSelected}
      accessibilityLabel={title}
      haptic="selection"
      scaleTo={PRESS_SCALE.subtle}
      onPress={onPress}
      style={[styles.line, styles.row]}
    >
      <RowIcon size={IconSizes.md} color={primary.text} />
      <View style={styles.texts}>
        <AppText numberOfLines={1} preset="bodyMediumBold">
          {title}
        </AppText>
        <AppText numberOfLines={1} preset="bodySmall" color="secondary">
          {caption}
        </AppText>
      </View>
      {isSelected ? <CheckCircle size={IconSizes.md} weight="fill" color={primary.main} /> : null}
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: SPACING.md },
  // In a long language the chips take a line of their own.
  volume: { flexWrap: 'wrap' },
  texts: { flex: 1, gap: SPACING.xxs },
  rest: { flexGrow: 1 },
  chips: { flexDirection: 'row', gap: SPACING.sm },
  chip: {
    minWidth: 52,
    minHeight: 36,
    paddingHorizontal: SPACING.sm,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BORDER_RADIUS.pill,
  },
  tracks: { gap: 0 },
  row: { minHeight: 56, paddingVertical: SPACING.xs },
});
