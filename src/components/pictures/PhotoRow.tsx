import { X } from 'phosphor-react-native';
import { StyleSheet, View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { Card } from '@/components/shared/Card';
import { PressableScale } from '@/components/shared/PressableScale';
import { useAiListeners } from '@/hooks/launch/useAiListeners';
import { useTranslation } from '@/i18n';
import { Picture } from '@/platform/picture';
import { isPaintedHere } from '@/rules/launch/listeners';
import { BORDER_RADIUS, IconSizes, MIN_TOUCH_SIZE, SPACING, useTheme } from '@/theme';

interface PhotoRowProps {
  photoUrl: string | undefined;
  onRemove: () => void;
  disabled?: boolean;
}

/** The photo that the next picture starts from, and what follows from it. */
export function PhotoRow({ photoUrl, onRemove, disabled = false }: PhotoRowProps) {
  const { t } = useTranslation();
  const { palette } = useTheme().colors;
  const { data: listeners } = useAiListeners();
  const isPainted = !!listeners && isPaintedHere(listeners);
  if (!photoUrl) return null;
  return (
    <Card style={styles.row}>
      <View style={styles.photo}>
        <Picture address={photoUrl} aspectRatio={1} />
      </View>
      <View style={styles.texts}>
        <AppText preset="bodySmall">
          {t(isPainted ? 'character.avatar.photoPainted' : 'character.avatar.i2iCaption')}
        </AppText>
        <AppText preset="caption" color="secondary">
          {t('character.avatar.photoStaysFriend')}
        </AppText>
      </View>
      <PressableScale
        aria-label={t('character.avatar.referenceImageRemove')}
        disabled={disabled}
        onPress={onRemove}
        style={[styles.remove, disabled && styles.disabled]}
      >
        <X size={IconSizes.md} weight="bold" color={palette.error.text} />
      </PressableScale>
    </Card>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACING.sm },
  photo: { width: 56, borderRadius: BORDER_RADIUS.sm, overflow: 'hidden' },
  texts: { flex: 1, gap: SPACING.xxs },
  remove: {
    width: MIN_TOUCH_SIZE,
    height: MIN_TOUCH_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  disabled: { opacity: 0.5 },
});
