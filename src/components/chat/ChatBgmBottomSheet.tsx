import { MagicWand, MusicNotes, Waveform } from 'phosphor-react-native';
import { StyleSheet, View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { Choices } from '@/components/shared/Choices';
import { Row, Rows } from '@/components/shared/Row';
import { useTranslation } from '@/i18n';
import type { ChatBgmSettings, ChatBgmTrack, ChatBgmTrackId, ChatBgmVolumeLevel } from '@/rules/chat/music';
import { SPACING } from '@/theme';

import { ChatSheet } from './ChatSheet';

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
  /** Whether this device lets the app choose how loud it is. */
  hasVolume: boolean;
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
  hasVolume,
  onToggleEnabled,
  onSelectVolume,
  onSelect,
}: ChatBgmBottomSheetProps) {
  const { t } = useTranslation();
  const { enabled, volumeLevel, selection } = settings;
  const isHeard = (id: ChatBgmTrackId) => isPlaying && currentTrackId === id;

  return (
    <ChatSheet
      isVisible={isVisible}
      onClose={onClose}
      snapPoints={['70%', '90%']}
      enableDynamicSizing={false}
      title={t('chat.bgm.title')}
      subtitle={t('chat.bgm.subtitle')}
    >
      <Rows>
        <Row
          icon={MusicNotes}
          title={t('chat.bgm.enable')}
          caption={t(hasVolume ? 'chat.bgm.enableDescription' : 'chat.bgm.pausesForVoice')}
          isOn={enabled}
          onPress={() => onToggleEnabled(!enabled)}
        />
        {hasVolume ? (
          <View style={styles.volume}>
            <AppText preset="bodySmall" color="secondary" style={styles.rest}>
              {t('chat.bgm.volume')}
            </AppText>
            <Choices
              label={t('chat.bgm.volume')}
              choices={LEVELS.map((level) => ({ value: level, label: t(`chat.bgm.volumeLevels.${level}`) }))}
              value={volumeLevel}
              onChange={onSelectVolume}
            />
          </View>
        ) : null}
      </Rows>
      <Choices<string>
        look="rows"
        label={t('chat.bgm.title')}
        choices={[
          {
            value: 'auto',
            icon: MagicWand,
            label: t('chat.bgm.auto'),
            caption: autoTrackId
              ? t('chat.bgm.autoCurrent', { name: t(`chat.bgm.tracks.${autoTrackId}`) })
              : t('chat.bgm.autoDescription'),
          },
          ...tracks.map(({ id }) => ({
            value: id,
            icon: isHeard(id) ? Waveform : MusicNotes,
            label: t(`chat.bgm.tracks.${id}`),
            caption: isHeard(id) ? t('chat.bgm.nowPlaying') : t(`chat.bgm.descriptions.${id}`),
          })),
        ]}
        value={selection}
        onChange={onSelect}
      />
    </ChatSheet>
  );
}

const styles = StyleSheet.create({
  // In a long language the chips take a line of their own.
  volume: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: SPACING.sm,
    paddingHorizontal: SPACING.md,
    paddingVertical: SPACING.sm,
  },
  rest: { flexGrow: 1 },
});
