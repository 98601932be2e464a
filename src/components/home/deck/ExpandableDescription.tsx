import { useState, type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { PressableScale } from '@/components/shared/PressableScale';
import { useTranslation } from '@/i18n';
import { useTheme, type TypographyPreset } from '@/theme';

const DESCRIPTION_COLLAPSED_LINES = 2;

const LOOKS = {
  onDark: { text: 'bodyLarge', toggle: 'bodySmallBold', above: 2 },
  onPaper: { text: 'bodyMedium', toggle: 'bodySmallMedium', above: 4 },
  onDeck: { text: 'bodyMedium', toggle: 'bodySmallBold', above: 8 },
} as const satisfies Record<string, { text: TypographyPreset; toggle: TypographyPreset; above: number }>;

interface ExpandableDescriptionProps {
  text: string;
  collapsedLines?: number;
  variant?: keyof typeof LOOKS;
  /** What it stands in takes the press, and shows the whole text elsewhere. */
  opensElsewhere?: boolean;
  /** Keeps the room of "Read more", so that short and long texts are equally high. */
  reserveToggleSpace?: boolean;
  /** Draws the text by itself, in so many lines at most. It may have buttons of its own. */
  renderText?: (lines: number | undefined) => ReactNode;
}

/** A text of which only the first lines are shown, until one asks for more. */
export function ExpandableDescription({
  text,
  collapsedLines = DESCRIPTION_COLLAPSED_LINES,
  variant = 'onDark',
  opensElsewhere = false,
  reserveToggleSpace = false,
  renderText,
}: ExpandableDescriptionProps) {
  const { t } = useTranslation();
  const { colors, typography } = useTheme();
  const { fontScale } = useWindowDimensions();
  const [isExpanded, setExpanded] = useState(false);
  const [height, setHeight] = useState(0);
  const look = LOOKS[variant];
  const isLong = height > (collapsedLines + 0.5) * typography.preset[look.text].lineHeight * fontScale;
  const label = t(isExpanded ? 'home.viewMode.showLess' : 'home.viewMode.readMore');

  const textColor = { onDark: 'onDark', onPaper: 'primary', onDeck: 'secondary' } as const;
  const toggleColor = {
    onDark: colors.ui.text.onDark,
    onPaper: colors.ui.text.secondary,
    onDeck: colors.palette.primary.text,
  };
  const toggle = { color: toggleColor[variant], marginTop: look.above };

  const lines = isExpanded ? undefined : collapsedLines;
  // Browsers don't tell how many lines a text has; how high it would be, they do.
  const measured = (
    <View
      aria-hidden
      style={styles.measured}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
    >
      <AppText preset={look.text} numberOfLines={collapsedLines + 1}>
        {text}
      </AppText>
    </View>
  );
  const content = (
    <>
      {measured}
      <AppText preset={look.text} color={textColor[variant]} numberOfLines={lines}>
        {text}
      </AppText>
      {isLong || reserveToggleSpace ? (
        <AppText preset={look.toggle} aria-hidden={!isLong} style={[toggle, !isLong && styles.hidden]}>
          {label}
        </AppText>
      ) : null}
    </>
  );

  if (opensElsewhere) return <View>{content}</View>;
  if (renderText) {
    return (
      <View>
        {measured}
        {renderText(lines)}
        {isLong ? (
          <PressableScale
            accessibilityRole="button"
            onPress={() => setExpanded(!isExpanded)}
            hitSlop={12}
            style={styles.apart}
          >
            <AppText preset={look.toggle} style={toggle}>
              {label}
            </AppText>
          </PressableScale>
        ) : null}
      </View>
    );
  }
  return (
    <PressableScale accessibilityLabel={label} disabled={!isLong} onPress={() => setExpanded(!isExpanded)}>
      {content}
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  measured: { position: 'absolute', start: 0, end: 0, opacity: 0, pointerEvents: 'none' },
  // The button above keeps its own touch area.
  apart: { marginTop: 12 },
  hidden: { opacity: 0 },
});
