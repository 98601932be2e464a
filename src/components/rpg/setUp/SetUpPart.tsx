import { Trash } from 'phosphor-react-native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { RoundButton } from '@/components/chat/RoundButton';
import { AppText } from '@/components/shared/AppText';
import { RequiredBadge } from '@/components/shared/SectionWrapper';
import { useTranslation } from '@/i18n';
import { BORDER_RADIUS, IconSizes, SPACING, useTheme } from '@/theme';

interface SetUpPartProps {
  title: string;
  description?: string;
  required?: boolean;
  children?: ReactNode;
}

/** What belongs together in a set-up, under its name. */
export function SetUpPart({ title, description, required = false, children }: SetUpPartProps) {
  return (
    <View style={styles.part}>
      <View style={styles.heading}>
        <View style={styles.title}>
          <AppText heading preset="bodyLargeBold">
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
    </View>
  );
}

/** One of several things of a kind, such as a companion. */
export function SetUpEntry({ children, isTinted = false }: { children: ReactNode; isTinted?: boolean }) {
  const { palette, ui } = useTheme().colors;
  return (
    <View
      style={[
        styles.entry,
        { borderColor: ui.border, backgroundColor: isTinted ? `${palette.primary.main}08` : undefined },
      ]}
    >
      {children}
    </View>
  );
}

interface RemoveButtonProps {
  /** Of what goes. */
  name: string;
  disabled: boolean;
  onPress: () => void;
}

export function RemoveButton({ name, disabled, onPress }: RemoveButtonProps) {
  const { t } = useTranslation();
  const { palette, ui } = useTheme().colors;
  return (
    <RoundButton
      accessibilityLabel={[t('common.delete'), name].filter(Boolean).join(': ')}
      disabled={disabled}
      onPress={onPress}
    >
      <Trash size={IconSizes.sm} color={disabled ? ui.text.disabled : palette.error.text} />
    </RoundButton>
  );
}

const styles = StyleSheet.create({
  part: { gap: SPACING.sm },
  heading: { gap: SPACING.xxs },
  title: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: SPACING.sm },
  entry: { gap: SPACING.sm, padding: SPACING.sm, borderWidth: 1, borderRadius: BORDER_RADIUS.md },
});

/** Fields beside one another; the first takes what the others leave. */
export const lineStyles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'flex-end', gap: SPACING.sm },
  rest: { flex: 1, minWidth: 0 },
  number: { width: 80 },
});
