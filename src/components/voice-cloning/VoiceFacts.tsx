import { CalendarBlank, Clock, type Icon } from 'phosphor-react-native';
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { useTranslation, type TextKey } from '@/i18n';
import { formatNumber } from '@/i18n/numbers';
import type { UserVoiceClone } from '@/rules/voices/voiceClone';
import { formatDate } from '@/services/shared/dates';
import { IconSizes, SPACING, useTheme, type ThemeColors } from '@/theme';

const DAY = 24 * 60 * 60 * 1000;

type Shade = 'success' | 'warning' | 'error';

const STATES: Record<string, [text: TextKey, shade: Shade]> = {
  OK: ['voiceCloning.management.status.ok', 'success'],
  DEPLOYING: ['voiceCloning.management.status.deploying', 'warning'],
  UNDEPLOYED: ['voiceCloning.management.status.undeployed', 'error'],
  EXPIRED: ['voiceCloning.management.status.expired', 'error'],
};

/** Some languages write the word right behind the number. */
const count = (number: number, word: string) =>
  `${formatNumber(number)}${/^[\u3000-\u9fff\uac00-\ud7af]/.test(word) ? '' : ' '}${word}`;

/** How it stands with a voice, in words and in a colour. */
export function useVoiceState({ status }: UserVoiceClone) {
  const { t } = useTranslation();
  const { palette } = useTheme().colors;
  const [text, shade] = STATES[status] ?? [null, 'error' as const];
  return { text: text ? t(text) : status, color: palette[shade].text };
}

/** Since when there is a voice, and until when. */
export function VoiceFacts({ voice, children }: { voice: UserVoiceClone; children?: ReactNode }) {
  const { t } = useTranslation();
  const { palette } = useTheme().colors;
  const [now] = useState(Date.now);
  const left = Date.parse(voice.expiresAt) - now;
  return (
    <View style={styles.facts}>
      <Fact icon={CalendarBlank} label={t('voiceCloning.management.createdAt')}>
        {formatDate(Date.parse(voice.createdAt))}
      </Fact>
      <Fact
        icon={Clock}
        label={t('voiceCloning.management.expiresAt')}
        color={left < 0 ? palette.error.text : undefined}
      >
        {formatDate(Date.parse(voice.expiresAt))}
        {left > 0 ? (
          <AppText preset="bodySmall" style={{ color: palette.warning.text }}>
            {` (${count(Math.ceil(left / DAY), t('voiceCloning.management.daysRemaining'))})`}
          </AppText>
        ) : null}
      </Fact>
      {children}
    </View>
  );
}

interface FactProps {
  icon: Icon;
  label: string;
  color?: ThemeColors['ui']['text']['secondary'];
  children: ReactNode;
}

export function Fact({ icon: FactIcon, label, color, children }: FactProps) {
  const { secondary } = useTheme().colors.ui.text;
  return (
    <View style={styles.fact}>
      <FactIcon size={IconSizes.xs} color={color ?? secondary} style={styles.icon} />
      <AppText preset="bodySmall" color="secondary" style={[styles.text, color !== undefined && { color }]}>
        {label}: {children}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  facts: { gap: SPACING.xs },
  fact: { flexDirection: 'row', alignItems: 'center', gap: SPACING.sm },
  icon: { flexShrink: 0 },
  text: { flexShrink: 1 },
});
