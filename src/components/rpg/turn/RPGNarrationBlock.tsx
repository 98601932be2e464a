import { Scroll } from 'phosphor-react-native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { useTranslation } from '@/i18n';
import { AnimatedView, enter } from '@/platform/animated';
import { BORDER_RADIUS, SPACING, useTheme } from '@/theme';

interface RPGNarrationBlockProps {
  time: string | null;
  /** It has just been told. */
  isFresh: boolean;
  children: ReactNode;
}

/** What the game master tells, apart from what the character says. */
export function RPGNarrationBlock({ time, isFresh, children }: RPGNarrationBlockProps) {
  const { t } = useTranslation();
  const { palette } = useTheme().colors;
  return (
    <AnimatedView
      entering={isFresh ? enter('above', 0, 420) : undefined}
      style={[styles.block, { backgroundColor: palette.secondary.light }]}
    >
      <View style={styles.label}>
        <Scroll size={14} weight="fill" color={palette.secondary.text} />
        <AppText preset="captionBold" style={{ color: palette.secondary.text }}>
          {t('rpg.gm.label')}
        </AppText>
      </View>
      {children}
      {time ? (
        <AppText preset="micro" color="secondary" style={styles.time}>
          {time}
        </AppText>
      ) : null}
    </AnimatedView>
  );
}

const styles = StyleSheet.create({
  block: {
    alignSelf: 'flex-start',
    maxWidth: '92%',
    gap: SPACING.xs,
    padding: SPACING.md,
    borderRadius: BORDER_RADIUS.xl,
    borderBottomStartRadius: 6,
  },
  label: { flexDirection: 'row', alignItems: 'center', gap: SPACING.xs },
  time: { alignSelf: 'flex-end' },
});
