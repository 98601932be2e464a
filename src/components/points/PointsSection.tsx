import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { Card } from '@/components/shared/Card';
import { BORDER_RADIUS, SPACING, useTheme } from '@/theme';

/** One section of the points screen; `emphasized` where it stands out. */
export function PointsSectionCard({
  emphasized = false,
  style,
  ...props
}: ViewProps & { emphasized?: boolean }) {
  return <Card {...props} style={[styles.card, emphasized && styles.emphasized, style]} />;
}

interface PointsSectionHeaderProps {
  title: string;
  description?: string;
  /** At the end of the title's row. */
  rightSlot?: ReactNode;
  titleTone?: 'default' | 'accent';
}

export function PointsSectionHeader({
  title,
  description,
  rightSlot,
  titleTone = 'default',
}: PointsSectionHeaderProps) {
  const { features } = useTheme().colors;
  return (
    <>
      <View style={styles.row}>
        <AppText
          heading
          preset="headingMedium"
          style={[styles.title, titleTone === 'accent' && { color: features.points.text }]}
        >
          {title}
        </AppText>
        {rightSlot}
      </View>
      {description ? <AppText color="secondary">{description}</AppText> : null}
    </>
  );
}

const styles = StyleSheet.create({
  card: { padding: SPACING.lg },
  emphasized: { borderRadius: BORDER_RADIUS.xxxl },
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACING.sm },
  title: { flex: 1 },
});
