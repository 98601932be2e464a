import { SpeakerHigh, SpeakerSlash } from 'phosphor-react-native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { getButtonContentColor } from '@/components/shared/buttonTokens';
import { Card } from '@/components/shared/Card';
import { IconTextButton } from '@/components/shared/IconTextButton';
import { useTranslation } from '@/i18n';
import type { VoiceOffSuggestionKind } from '@/rules/chat/voiceOffSuggestion';
import { IconSizes, SPACING, useTheme } from '@/theme';

import { ChatSheet } from './ChatSheet';

interface VoiceOffSuggestionBottomSheetProps {
  isVisible: boolean;
  kind: VoiceOffSuggestionKind;
  points: number;
  /** What a message costs with voice, and without. */
  voiceOnCost: number;
  voiceOffCost: number;
  onTurnOffVoice: () => void;
  onEarnPoints: () => void;
  onClose: () => void;
}

/** Offers to save points by reading the replies instead of hearing them. */
export function VoiceOffSuggestionBottomSheet({
  isVisible,
  kind,
  points,
  voiceOnCost,
  voiceOffCost,
  onTurnOffVoice,
  onEarnPoints,
  onClose,
}: VoiceOffSuggestionBottomSheetProps) {
  const { t } = useTranslation();
  const theme = useTheme();
  const { palette, nuvel } = theme.colors;
  const costs = { points, onCost: voiceOnCost, offCost: voiceOffCost };
  return (
    <ChatSheet
      isVisible={isVisible}
      onClose={onClose}
      snapPoints={['90%']}
      title={t(`chat.voiceToggle.sheet.${kind}Title`)}
      subtitle={t(`chat.voiceToggle.sheet.${kind}Description`, costs)}
    >
      <View style={styles.costs}>
        <Cost
          icon={<SpeakerHigh size={IconSizes.lg} weight="fill" color={palette.primary.main} />}
          title={t('chat.voiceToggle.on')}
          cost={voiceOnCost}
        />
        <Cost
          icon={<SpeakerSlash size={IconSizes.lg} color={palette.primary.text} />}
          title={t('chat.voiceToggle.off')}
          cost={voiceOffCost}
          highlight={{ backgroundColor: nuvel.lavender, borderColor: palette.primary.main }}
        />
      </View>
      <AppText preset="caption" color="secondary" style={styles.hint}>
        {t('chat.voiceToggle.sheet.reEnableHint')}
      </AppText>
      <IconTextButton
        fullWidth
        title={t('chat.voiceToggle.sheet.turnOff')}
        leftIcon={<SpeakerSlash size={IconSizes.md} color={getButtonContentColor(theme)} />}
        onPress={onTurnOffVoice}
      />
      <IconTextButton
        fullWidth
        variant="outline"
        title={t('chat.voiceToggle.sheet.earnPoints')}
        onPress={onEarnPoints}
      />
      <IconTextButton fullWidth variant="ghost" title={t('chat.voiceToggle.sheet.keep')} onPress={onClose} />
    </ChatSheet>
  );
}

interface CostProps {
  icon: ReactNode;
  title: string;
  cost: number;
  highlight?: { backgroundColor: string; borderColor: string };
}

function Cost({ icon, title, cost, highlight }: CostProps) {
  const { t } = useTranslation();
  return (
    <Card style={[styles.cost, highlight]}>
      {icon}
      <AppText preset="bodyMediumBold" style={styles.hint}>
        {title}
      </AppText>
      <AppText preset="bodySmall" color="secondary" style={styles.hint}>
        {t('chat.voiceToggle.sheet.perMessage', { cost })}
      </AppText>
    </Card>
  );
}

const styles = StyleSheet.create({
  costs: { flexDirection: 'row', gap: SPACING.md },
  cost: {
    flex: 1,
    gap: SPACING.xs,
    alignItems: 'center',
    borderWidth: 2,
    borderColor: 'transparent',
  },
  hint: { textAlign: 'center' },
});
