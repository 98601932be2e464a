import { Lightning, Sparkle, UsersThree } from 'phosphor-react-native';
import { StyleSheet, View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { Choices } from '@/components/shared/Choices';
import { getVoiceEngineCost } from '@/constants/economy';
import { VOICE_ENGINES, type VoiceEngine } from '@/constants/voiceEngines';
import { resolveDeviceLanguage, useTranslation } from '@/i18n';
import { showInfo } from '@/platform/toast';
import { SPACING } from '@/theme';

const ENGINES = {
  elevenlabs: { label: 'ELEVEN v4', icon: Sparkle, badges: ['NEW'] },
  veltris: { label: 'Veltris', icon: Lightning, badges: [] },
  voicevox: { label: 'VoiceVox', icon: UsersThree, badges: [] },
};

interface VoiceEngineSectionProps {
  selectedEngine: VoiceEngine;
  onEngineSelect: (engine: VoiceEngine) => void;
  disabled?: boolean;
}

/** By which engine a character's replies are spoken. */
export function VoiceEngineSection({
  selectedEngine,
  onEngineSelect,
  disabled = false,
}: VoiceEngineSectionProps) {
  const { t } = useTranslation();
  const isJapanese = resolveDeviceLanguage() === 'ja';

  function select(engine: VoiceEngine) {
    if (engine === 'voicevox') {
      showInfo(
        t('character.voiceEngine.voicevoxWarning.title'),
        t('character.voiceEngine.voicevoxWarning.message'),
      );
    }
    onEngineSelect(engine);
  }

  return (
    <View style={styles.section}>
      <View style={styles.heading}>
        <AppText heading preset="headingSmall">
          {t('settings.voiceEngine.title')}
        </AppText>
        <AppText preset="bodySmall" color="secondary">
          {t('settings.voiceEngine.description')}
        </AppText>
      </View>
      <Choices
        look="cards"
        label={t('settings.voiceEngine.title')}
        choices={VOICE_ENGINES.filter((engine) => engine !== 'voicevox' || isJapanese).map((engine) => ({
          value: engine,
          ...ENGINES[engine],
          caption: [
            engine === 'elevenlabs' && t('character.voiceEngine.elevenlabsCaption'),
            t('settings.voiceEngine.pointCost', { cost: getVoiceEngineCost(engine) }),
          ]
            .filter(Boolean)
            .join('\n'),
        }))}
        value={selectedEngine}
        onChange={select}
        disabled={disabled}
      />
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: SPACING.md }, heading: { gap: SPACING.xs } });
