import { useRouter } from 'expo-router';
import { ChatCircleDots, CheckCircle, Globe, Sparkle } from 'phosphor-react-native';
import { Fragment, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppBottomSheet } from '@/components/shared/AppBottomSheet';
import { AppText } from '@/components/shared/AppText';
import { buttonSizeTokens, getButtonContentColor } from '@/components/shared/buttonTokens';
import { IconTextButton } from '@/components/shared/IconTextButton';
import { PressableScale } from '@/components/shared/PressableScale';
import { CHAT_MESSAGE_COST, getVoiceEngineCost } from '@/constants/economy';
import { VOICE_ENGINES, type VoiceEngine } from '@/constants/voiceEngines';
import { useTranslation, type TextKey } from '@/i18n';
import { resolveNewCharacterVoiceEngine } from '@/services/chat/defaultChatSettings';
import { BORDER_RADIUS, SPACING, useTheme } from '@/theme';

const BARS = [3.12, 23.48, 15.24, 12.51, 16.08, 3.8, 6.97, 3.7, 5.98, 13.53, 5.33, 19.17];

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
      headerVariant="nuvel"
      title={t('freechat.bottomsheet.title')}
      subtitle={t('freechat.bottomsheet.subtitle')}
    >
      <View role="radiogroup" style={styles.cards}>
        {VOICE_ENGINES.map((engine) => (
          <EngineCard
            key={engine}
            engine={engine}
            isSelected={engine === selected}
            onPress={() => setSelected(engine)}
          />
        ))}
      </View>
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

interface EngineCardProps {
  engine: VoiceEngine;
  isSelected: boolean;
  onPress: () => void;
}

function EngineCard({ engine, isSelected, onPress }: EngineCardProps) {
  const { t } = useTranslation();
  const { palette, nuvel, ui } = useTheme().colors;
  const { label, chips } = TEXTS[engine];
  const voiceCost = getVoiceEngineCost(engine);
  const cost = t('freechat.bottomsheet.pointCost', {
    messageCost: CHAT_MESSAGE_COST,
    voiceCost,
    totalCost: CHAT_MESSAGE_COST + voiceCost,
  });
  const voiceOff = t('freechat.bottomsheet.voiceOffCost', { cost: CHAT_MESSAGE_COST });
  return (
    <PressableScale
      role="radio"
      aria-checked={isSelected}
      aria-label={[t(label), cost, voiceOff].join('. ')}
      scaleTo={1}
      onPress={onPress}
      style={[styles.card, { backgroundColor: isSelected ? nuvel.lavender : ui.background.paper }]}
    >
      <View style={styles.heading}>
        <View style={[styles.disc, { backgroundColor: nuvel.softPrimary }]}>
          <EngineIcon engine={engine} color={palette.primary.main} />
        </View>
        <View style={styles.rest}>
          <AppText preset="headingSmall">{t(label)}</AppText>
          <AppText preset="bodySmall" color="secondary">
            {t(`chat.freechat.description.${engine}`)}
          </AppText>
        </View>
        {isSelected ? (
          <CheckCircle size={22} weight="fill" color={palette.primary.main} />
        ) : (
          <View style={[styles.circle, { borderColor: ui.text.secondary }]} />
        )}
      </View>
      <AppText preset="bodySmall" color="secondary">
        {chips.map((chip) => t(chip)).join(' · ')}
      </AppText>
      <View style={[styles.divider, { backgroundColor: ui.border }]} />
      <Cost engine={engine} text={cost} />
      <AppText preset="caption" color="secondary" style={styles.voiceOff}>
        {voiceOff}
      </AppText>
    </PressableScale>
  );
}

function EngineIcon({ engine, color }: { engine: VoiceEngine; color: string }) {
  if (engine === 'elevenlabs') return <Sparkle size={34} color={color} />;
  if (engine === 'veltris') return <Globe size={34} color={color} />;
  return (
    <View style={styles.bars}>
      {BARS.map((height) => (
        <View key={height} style={[styles.bar, { height, backgroundColor: color }]} />
      ))}
    </View>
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
  cards: { gap: 11, marginBottom: 13 },
  card: { minHeight: 179, padding: SPACING.md, borderRadius: BORDER_RADIUS.lg },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 19, marginBottom: 12 },
  disc: { width: 63, height: 63, borderRadius: 32, alignItems: 'center', justifyContent: 'center' },
  rest: { flex: 1 },
  circle: { width: 22, height: 22, borderWidth: 1.5, borderRadius: 11 },
  bars: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: 34,
    height: 26,
  },
  bar: { width: 1.64, borderRadius: 1 },
  divider: { height: 1, marginVertical: SPACING.sm },
  cost: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: SPACING.xs },
  term: { paddingHorizontal: SPACING.sm, borderRadius: BORDER_RADIUS.pill, overflow: 'hidden' },
  voiceOff: { marginTop: SPACING.xs },
});
