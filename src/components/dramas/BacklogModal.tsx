import { BookOpen } from 'phosphor-react-native';
import { StyleSheet } from 'react-native';

import { AppBottomSheet } from '@/components/shared/AppBottomSheet';
import { AppText } from '@/components/shared/AppText';
import { PressableScale } from '@/components/shared/PressableScale';
import { useTranslation } from '@/i18n';
import type { VoiceDramaLine } from '@/rules/dramas/drama';
import { BORDER_RADIUS, IconSizes, PRESS_SCALE, SPACING, useTheme } from '@/theme';

import { Badge } from './dramaParts';
import { lineStyle, Speaker } from './ScriptView';

interface BacklogModalProps {
  visible: boolean;
  lines: readonly VoiceDramaLine[];
  currentLineId?: string;
  onClose: () => void;
  onSelectLine: (line: VoiceDramaLine) => void;
}

/** All lines of the scene, to be read or heard again. */
export function BacklogModal({ visible, lines, currentLineId, onClose, onSelectLine }: BacklogModalProps) {
  const { t } = useTranslation();
  const { palette } = useTheme().colors;
  return (
    <AppBottomSheet<VoiceDramaLine>
      isVisible={visible}
      onClose={onClose}
      snapPoints={['85%']}
      enableDynamicSizing={false}
      icon={<BookOpen size={IconSizes.lg} color={palette.primary.text} />}
      title={t('voiceDrama.backlogTitle')}
      flatListProps={{
        data: lines,
        keyExtractor: ({ lineId }) => lineId,
        renderItem: ({ item }) => (
          <Line
            line={item}
            isCurrent={item.lineId === currentLineId}
            onPress={() => {
              onSelectLine(item);
              onClose();
            }}
          />
        ),
      }}
    />
  );
}

interface LineProps {
  line: VoiceDramaLine;
  isCurrent: boolean;
  onPress: () => void;
}

function Line({ line, isCurrent, onPress }: LineProps) {
  const { t } = useTranslation();
  const { palette, nuvel } = useTheme().colors;
  return (
    <PressableScale
      haptic="selection"
      scaleTo={PRESS_SCALE.subtle}
      onPress={onPress}
      style={[
        styles.line,
        isCurrent && { backgroundColor: nuvel.softPrimary, borderColor: palette.primary.main },
      ]}
    >
      <Speaker line={line} />
      <AppText preset="bodyLarge" style={lineStyle(line)}>
        {line.text}
      </AppText>
      {line.emotion ? (
        <AppText preset="caption" color="secondary" style={styles.emotion}>
          {line.emotion}
        </AppText>
      ) : null}
      {isCurrent ? <Badge text={t('voiceDrama.nowPlaying')} /> : null}
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  line: {
    gap: SPACING.xs,
    padding: SPACING.md,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: 'transparent',
    borderRadius: BORDER_RADIUS.lg,
  },
  emotion: { fontStyle: 'italic' },
});
