import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { SPACING, useTheme } from '@/theme';

export function Section({ title, children }: { title: string; children: ReactNode }) {
  const { text } = useTheme().colors.palette.primary;
  return (
    <View style={styles.section}>
      <AppText heading aria-level={2} preset="headingSmall" style={{ color: text }}>
        {title}
      </AppText>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: SPACING.sm, marginTop: SPACING.lg } });
