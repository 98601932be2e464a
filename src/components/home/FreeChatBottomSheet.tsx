import { useRouter } from 'expo-router';
import { ChatCircleDots, Globe, Sparkle, Waveform } from 'phosphor-react-native';
import { Fragment, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppBottomSheet } from '@/components/shared/AppBottomSheet';
import { AppText } from '@/components/shared/AppText';
import { buttonSizeTokens, getButtonContentColor } from '@/components/shared/buttonTokens';
import { Choices } from '@/components/shared/Choices';
import { IconTextButton } from '@/components/shared/IconTextButton';
import { CHAT_MESSAGE_COST, getVoiceEngineCost } from '@/constants/economy';
import { VOICE_ENGINES, type VoiceEngine } from '@/constants/voiceEngines';
import { useTranslation, type TextKey } from '@/i18n';
import { resolveNewCharacterVoiceEngine } from '@/services/chat/defaultChatSettings';
import { BORDER_RADIUS, SPACING, useTheme } from '@/theme';

const ICONS = { elevenlabs: Sparkle, veltris: Globe, voicevox: Waveform };

const TEXTS: Record<VoiceEngine, { label: TextKey; chips: TextKey[] }> = {
  elevenlabs: {
    label: 'freechat.bottomsheet.elevenLabs',
    chips: [
      'chat.banners.elevenlabs.chips.expressive',
      'chat.banners.elevenlabs.chips.natural',
      'chat.banners.elevenlabs.chips.multilingual',
    ],
  },
  veltris: {
    label: 'freechat.bottomsheet.veltris',
    chips: [
      'chat.banners.veltris.chips.cloned',
      'chat.banners.veltris.chips.highQuality',
      'chat.banners.veltris.chips.custom',
    ],
  },
  voicevox: {
    label: 'freechat.bottomsheet.voiceVox',
    chips: [
      'chat.banners.voicevox.chips.zundamon',
      'chat.banners.voicevox.chips.shikokuMetan',
      'chat.banners.voicevox.chips.anime',
    ],
  },
};

interface FreeChatBottomSheetProps {
  isVisible: boolean;
  onClose: () => void;
  initialVoiceEngine?: VoiceEngine;
}

/** Begins a new character with the voice that the user chooses, and says what talking with it costs. */
export function FreeChatBottomSheet({ isVisible, onClose, initialVoiceEngine }: FreeChatBottomSheetProps) {
  const { t } = useTranslation();
  const theme = useTheme();
  const router = useRouter();
  const [initial, setInitial] = useState(initialVoiceEngine);
  const [selected, setSelected] = useState(initialVoiceEngine || resolveNewCharacterVoiceEngine());
  if (initial !== initialVoiceEngine) {
    setInitial(initialVoiceEngine);
    if (initialVoiceEngine) setSelected(initialVoiceEngine);
  }

  function start() {
    try {
      router.push({ pathname: '/(tabs)/create', params: { voiceEngine: selected } });
    } finally {
      onClose();
    }
  }

  return (
    <AppBottomSheet
      isVisible={isVisible}
      onClose={onClose}
      snapPoints={['68%', '90%']}
      enableDynamicSizing={false}
      title={t('freechat.bottomsheet.title')}
      subtitle={t('freechat.bottomsheet.subtitle')}
    >
      <Choices
        look="cards"
        label={t('freechat.bottomsheet.voiceEngineSelection')}
        choices={VOICE_ENGINES.map((engine) => ({
          value: engine,
          icon: ICONS[engine],
          label: t(TEXTS[engine].label),
          caption: t(`chat.freechat.description.${engine}`),
          details: <EngineDetails engine={engine} />,
        }))}
        value={selected}
        onChange={setSelected}
      />
      <IconTextButton
        fullWidth
        testID="freechat-start-new-button"
        title={t('freechat.bottomsheet.startNewButton')}
        leftIcon={
          <ChatCircleDots size={buttonSizeTokens.medium.iconSize} color={getButtonContentColor(theme)} />
        }
        onPress={start}
      />
    </AppBottomSheet>
  );
}

function EngineDetails({ engine }: { engine: VoiceEngine }) {
  const { t } = useTranslation();
  const voiceCost = getVoiceEngineCost(engine);
  return (
    <>
      <AppText preset="bodySmall" color="secondary">
        {TEXTS[engine].chips.map((chip) => t(chip)).join(' · ')}
      </AppText>
      <Cost
        engine={engine}
        text={t('freechat.bottomsheet.pointCost', {
          messageCost: CHAT_MESSAGE_COST,
          voiceCost,
          totalCost: CHAT_MESSAGE_COST + voiceCost,
        })}
      />
      <AppText preset="caption" color="secondary">
        {t('freechat.bottomsheet.voiceOffCost', { cost: CHAT_MESSAGE_COST })}
      </AppText>
    </>
  );
}

/** A sum is shown as one, as long as the language writes it with signs. */
function Cost({ engine, text }: { engine: VoiceEngine; text: string }) {
  const { palette, nuvel } = useTheme().colors;
  const parts = text.split(/\s*([+=])\s*/);
  return (
    <View accessible aria-label={text} testID={`freechat-cost-${engine}`} style={styles.cost}>
      {parts.length === 5 ? (
        parts.map((part, index) => (
          <Fragment key={index}>
            {index % 2 ? (
              <AppText preset="caption">{part}</AppText>
            ) : (
              <AppText
                preset={index === 4 ? 'captionBold' : 'caption'}
                color="secondary"
                style={[
                  styles.term,
                  { backgroundColor: nuvel.softPrimary },
                  index === 4 && { color: palette.primary.text },
                ]}
              >
                {part}
              </AppText>
            )}
          </Fragment>
        ))
      ) : (
        <AppText preset="caption">{text}</AppText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  cost: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: SPACING.xs },
  term: { paddingHorizontal: SPACING.sm, borderRadius: BORDER_RADIUS.pill, overflow: 'hidden' },
});
