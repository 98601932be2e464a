import { StyleSheet, View } from 'react-native';

import { CardBadge } from '@/components/home/deck/CardBadge';
import { DeckVoiceRow } from '@/components/home/deck/DeckVoiceRow';
import { AppText } from '@/components/shared/AppText';
import type { VoiceEngine } from '@/constants/voiceEngines';
import type { FeedAudioPreview } from '@/hooks/home/useFeedAudioPreview';
import { useTranslation } from '@/i18n';
import { SPACING, useTheme } from '@/theme';

import { CharacterDetailSection } from './CharacterDetailSection';

interface CharacterAudioPreviewSectionProps {
  audio: FeedAudioPreview;
  engine: VoiceEngine;
  /** Of a cloned voice: how long it can be used. */
  expiry?: string;
}

/** What the character sounds like. */
export function CharacterAudioPreviewSection({ audio, engine, expiry }: CharacterAudioPreviewSectionProps) {
  const { t } = useTranslation();
  const { secondary } = useTheme().colors.palette;
  const { isPlaying, progress, previewAudioUrl } = audio;
  if (!previewAudioUrl) return null;
  const played = progress.get();
  const isPaused = played > 0 && played < 1;
  return (
    <CharacterDetailSection title={t('character.audioPreview.title')}>
      <View>
        <DeckVoiceRow audio={audio} />
        <AppText preset="caption" color="secondary">
          {t(`character.audioPreview.${isPlaying ? 'playing' : isPaused ? 'paused' : 'ready'}`)}
        </AppText>
      </View>
      <View style={styles.badges}>
        <CardBadge text={t(`chat.voiceEngines.${engine}`)} />
        {expiry ? <CardBadge text={expiry} backgroundColor={`${secondary.main}20`} /> : null}
      </View>
    </CharacterDetailSection>
  );
}

const styles = StyleSheet.create({ badges: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACING.sm } });
