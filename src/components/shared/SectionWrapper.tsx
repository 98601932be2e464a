import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';

import { useTranslation } from '@/i18n';
import { BORDER_RADIUS, SPACING, useTheme } from '@/theme';

import { AppText } from './AppText';
import { Card } from './Card';

interface SectionWrapperProps {
  title: string;
  description?: string;
  required?: boolean;
  children: ReactNode;
}

/** Frames one section of a form. */
export function SectionWrapper({ title, description, required = false, children }: SectionWrapperProps) {
  return (
    <Card>
      <View style={styles.heading}>
        <View style={styles.title}>
          <AppText heading preset="headingSmall" style={styles.name}>
            {title}
          </AppText>
          {required ? <RequiredBadge /> : null}
        </View>
        {description ? (
          <AppText preset="bodySmall" color="secondary">
            {description}
          </AppText>
        ) : null}
      </View>
      {children}
    </Card>
  );
}

/** Beside the name of a field that has to be filled in. */
export function RequiredBadge({ style }: { style?: StyleProp<TextStyle> }) {
  const { t } = useTranslation();
  const { accent } = useTheme().colors.palette;
  return (
    <AppText
      preset="captionBold"
      style={[styles.badge, { backgroundColor: accent.main, color: accent.contrast }, style]}
    >
      {t('common.required')}
    </AppText>
  );
}

const styles = StyleSheet.create({
  heading: { gap: SPACING.xs },
  title: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: SPACING.sm },
  // Browsers would let long words stand out.
  name: { minWidth: 0 },
  badge: {
    alignSelf: 'flex-start',
    paddingHorizontal: SPACING.sm,
    paddingVertical: SPACING.xxs,
    borderRadius: BORDER_RADIUS.pill,
    overflow: 'hidden',
  },
});
