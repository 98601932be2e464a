import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { SpokenText } from '@/components/learning/Japanese';
import { AppText } from '@/components/shared/AppText';
import { Card } from '@/components/shared/Card';
import { SPACING, useTheme } from '@/theme';

interface CharacterDetailSectionProps {
  title?: string;
  subtitle?: string;
  /** Frames the card. */
  accentColor?: string;
  children: ReactNode;
}

/** One card of a character's page. */
export function CharacterDetailSection({
  title,
  subtitle,
  accentColor,
  children,
}: CharacterDetailSectionProps) {
  return (
    <Card style={accentColor ? [styles.framed, { borderColor: `${accentColor}30` }] : undefined}>
      {title || subtitle ? (
        <View style={styles.heading}>
          {title ? (
            <AppText heading preset="headingSmall">
              {title}
            </AppText>
          ) : null}
          {subtitle ? <AppText color="secondary">{subtitle}</AppText> : null}
        </View>
      ) : null}
      {children}
    </Card>
  );
}

interface InfoLineProps {
  label: string;
  value: string;
  /** Of the value. */
  numberOfLines?: number;
}

/** What is named, and what it is: beside it, or below it where the letters are large. */
export function InfoLine({ label, value, numberOfLines }: InfoLineProps) {
  const { fontScale } = useWindowDimensions();
  return (
    <View style={styles.line}>
      <AppText preset="bodySmall" color="secondary" style={{ width: LABEL_WIDTH * fontScale }}>
        {label}
      </AppText>
      <SpokenText numberOfLines={numberOfLines} style={[styles.value, styles.told]}>
        {value}
      </SpokenText>
    </View>
  );
}

interface LinesProps {
  title: string;
  lines: readonly string[];
}

/** Short sentences below one another. */
export function Lines({ title, lines }: LinesProps) {
  const { palette } = useTheme().colors;
  return (
    <View style={styles.lines}>
      <AppText heading preset="bodyLargeBold">
        {title}
      </AppText>
      {lines.map((line) => (
        <View key={line} style={styles.point}>
          <View style={[styles.dot, { backgroundColor: palette.primary.main }]} />
          <AppText preset="bodySmall" color="secondary" style={styles.value}>
            {line}
          </AppText>
        </View>
      ))}
    </View>
  );
}

const LABEL_WIDTH = 104;

const styles = StyleSheet.create({
  framed: { borderWidth: 1 },
  heading: { gap: SPACING.xs },
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    columnGap: SPACING.sm,
    rowGap: SPACING.xxs,
  },
  value: { flex: 1 },
  told: { minWidth: 120 },
  lines: { gap: SPACING.xs },
  point: { flexDirection: 'row', gap: SPACING.sm },
  dot: { width: 5, height: 5, marginTop: 7, borderRadius: 3 },
});
