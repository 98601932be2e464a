import { CaretRight } from 'phosphor-react-native';
import { StyleSheet, View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { RTLFlip } from '@/components/shared/direction';
import { PressableScale } from '@/components/shared/PressableScale';
import { useTranslation } from '@/i18n';
import type { VoiceDramaLine } from '@/rules/dramas/drama';
import { BORDER_RADIUS, PRESS_SCALE, SPACING, useTheme } from '@/theme';

/** Who speaks. What somebody only thinks stands in parentheses, and letters have a colour of their own. */
export function Speaker({ line: { speakerName, type } }: { line: VoiceDramaLine }) {
  const { palette } = useTheme().colors;
  if (!speakerName) return null;
  const isLetter = type === 'letter';
  return (
    <View style={styles.speaker}>
      <View
        style={[styles.dot, { backgroundColor: isLetter ? palette.warning.dark : palette.primary.main }]}
      />
      <AppText preset="bodySmallBold" color="secondary" style={isLetter && { color: palette.warning.text }}>
        {type === 'monologue' ? `（${speakerName}）` : speakerName}
      </AppText>
    </View>
  );
}

export const lineStyle = ({ type }: VoiceDramaLine) => type !== 'dialogue' && styles.italic;

interface ScriptViewProps {
  line: VoiceDramaLine | undefined;
  /** Leads to the next line, where there is one. */
  onPress?: () => void;
}

/** The line that is being heard. */
export function ScriptView({ line, onPress }: ScriptViewProps) {
  const { t } = useTranslation();
  const { background, divider, text } = useTheme().colors.ui;
  return (
    <PressableScale
      disabled={!onPress}
      haptic="selection"
      scaleTo={PRESS_SCALE.subtle}
      onPress={onPress}
      style={[styles.card, { backgroundColor: background.card }]}
    >
      {line ? <Speaker line={line} /> : null}
      <AppText
        preset="headingMedium"
        accessibilityLiveRegion="polite"
        style={[styles.text, line && lineStyle(line)]}
      >
        {line?.text ?? t('voiceDrama.waitingPlayback')}
      </AppText>
      <View style={[styles.footer, { borderColor: divider }]}>
        <AppText preset="bodySmall" color="secondary" style={[styles.emotion, styles.italic]}>
          {line?.emotion}
        </AppText>
        {onPress ? (
          <>
            <AppText preset="caption" color="hint">
              {t('voiceDrama.tapToNext')}
            </AppText>
            <RTLFlip>
              <CaretRight size={11} color={text.hint} />
            </RTLFlip>
          </>
        ) : null}
      </View>
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  speaker: { flexDirection: 'row', alignItems: 'center', gap: SPACING.sm },
  dot: { width: 8, height: 8, borderRadius: 4 },
  italic: { fontStyle: 'italic' },
  card: { gap: SPACING.sm, padding: SPACING.md, borderRadius: BORDER_RADIUS.xxl },
  // The next line is seldom longer, so that nothing jumps.
  text: { minHeight: 84 },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.xs,
    paddingTop: SPACING.sm,
    borderTopWidth: StyleSheet.hairlineWidth,
  },
  emotion: { flex: 1 },
});
