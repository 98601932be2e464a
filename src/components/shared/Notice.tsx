import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { GuideCat, type GuideCatPose } from '@/assets/art/GuideCat';
import { SPACING } from '@/theme';

import { AppText } from './AppText';
import { IconTextButton } from './IconTextButton';
import { Ornament } from './Ornament';

interface NoticeProps {
  /** How the cat looks at it; null beside other content, where it would be too much. */
  guide?: GuideCatPose | null;
  /** In place of the cat. */
  icon?: ReactNode;
  title?: string;
  message: string;
  /** Label of the button, which is there when it can do something. */
  action?: string;
  onAction?: () => unknown;
  /** Something else is under way that it would disturb. */
  isBusy?: boolean;
  /** Further buttons, before that one. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** Stands where content would be: why there is none, and what can be done about it. */
export function Notice({
  guide = 'empty',
  icon,
  title,
  message,
  action,
  onAction,
  isBusy,
  children,
  style,
}: NoticeProps) {
  return (
    <View style={[styles.notice, style]}>
      {icon ??
        (guide ? (
          <Ornament style={styles.guide}>
            <GuideCat pose={guide} />
          </Ornament>
        ) : null)}
      {title ? (
        <AppText heading preset="headingMedium" style={styles.text}>
          {title}
        </AppText>
      ) : null}
      <AppText preset="bodyLarge" color="secondary" style={[styles.text, styles.message]}>
        {message}
      </AppText>
      {children}
      {action && onAction ? <IconTextButton title={action} disabled={isBusy} onPress={onAction} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  notice: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.md,
    padding: SPACING.lg,
  },
  guide: { width: 144, aspectRatio: 16 / 17 },
  text: { textAlign: 'center' },
  message: { marginBottom: SPACING.sm },
});
