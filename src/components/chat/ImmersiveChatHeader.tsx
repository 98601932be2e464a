import { useRouter } from 'expo-router';
import { CaretDown } from 'phosphor-react-native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AppText } from '@/components/shared/AppText';
import { BackButton } from '@/components/shared/BackButton';
import { LiquidGlassSurface } from '@/components/shared/LiquidGlassSurface';
import { PressableScale } from '@/components/shared/PressableScale';
import { useFrameSize } from '@/hooks/ui/useFrameSize';
import { BORDER_RADIUS, SPACING, useTheme } from '@/theme';
import { headerTitleTextStyle } from '@/theme/navigation';

import { RoundButton, type RoundButtonProps } from './RoundButton';

const NARROW = 360;
const useIsNarrow = () => useFrameSize().width < NARROW;

interface ImmersiveChatHeaderProps {
  title: ReactNode;
  /** One screen back otherwise. */
  onBack?: () => void;
  /** The buttons at its end. */
  children?: ReactNode;
}

/** Over the picture of the chat: the way back, whom the user talks to, and what the chat's features bring along. */
export function ImmersiveChatHeader({ title, onBack, children }: ImmersiveChatHeaderProps) {
  const router = useRouter();
  const isNarrow = useIsNarrow();
  const { ui } = useTheme().colors;
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.place, { paddingTop: top + SPACING.xs }]}>
      <LiquidGlassSurface fallbackColor={ui.background.default} style={styles.bar}>
        <BackButton onPress={() => (onBack ? onBack() : router.back())} style={isNarrow && styles.smaller} />
        <View accessibilityRole="header" style={styles.title}>
          {title}
        </View>
        <View style={styles.actions}>{children}</View>
      </LiquidGlassSurface>
    </View>
  );
}

/** A feature's button in the header. */
export function HeaderButton(props: RoundButtonProps) {
  const { paper } = useTheme().colors.ui.background;
  // The touch area stays as large.
  const isNarrow = useIsNarrow();
  return <RoundButton color={paper} {...props} style={isNarrow && styles.smaller} />;
}

interface ChatTitleProps {
  name: string;
  /** How close the two are, and the style in which the character chats. */
  details?: (string | undefined)[];
  /** There is a choice behind it. */
  hasChoice?: boolean;
  accessibilityLabel?: string;
  onPress?: () => void;
}

export function ChatTitle({ name, details = [], hasChoice, accessibilityLabel, onPress }: ChatTitleProps) {
  const theme = useTheme();
  const { text } = theme.colors.ui;
  const isNarrow = useIsNarrow();
  const subtitle = details.filter(Boolean).join(' · ');
  return (
    <PressableScale
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel ?? name}
      accessibilityState={{ disabled: !onPress }}
      disabled={!onPress}
      onPress={onPress}
      style={styles.name}
    >
      <AppText
        numberOfLines={1}
        style={[headerTitleTextStyle(theme), isNarrow && theme.typography.preset.bodyLargeBold]}
      >
        {name}
      </AppText>
      {subtitle ? (
        <View style={styles.subtitle}>
          <AppText preset="micro" color="secondary" numberOfLines={1} style={styles.shrinks}>
            {subtitle}
          </AppText>
          {hasChoice ? (
            <CaretDown size={11} weight="bold" color={text.secondary} style={styles.caret} />
          ) : null}
        </View>
      ) : null}
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  place: { paddingHorizontal: SPACING.sm, paddingBottom: SPACING.xs },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.sm,
    padding: SPACING.xs,
    borderRadius: BORDER_RADIUS.pill,
  },
  title: { flex: 1, minWidth: 0 },
  name: { minHeight: 44, justifyContent: 'center' },
  subtitle: { flexDirection: 'row', alignItems: 'center', gap: SPACING.xxs },
  shrinks: { flexShrink: 1 },
  caret: { flexShrink: 0 },
  smaller: { width: 36, height: 36 },
  actions: { flexDirection: 'row', gap: SPACING.xs },
});
