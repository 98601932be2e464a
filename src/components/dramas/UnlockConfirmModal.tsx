import { useRouter } from 'expo-router';
import { StyleSheet, View } from 'react-native';

import { AppModal } from '@/components/shared/AppModal';
import { AppText } from '@/components/shared/AppText';
import { DialogBody } from '@/components/shared/DialogBody';
import { IconTextButton } from '@/components/shared/IconTextButton';
import { PointsAmount } from '@/components/shared/PointsAmount';
import { useTranslation } from '@/i18n';
import type { VoiceDramaScene } from '@/rules/dramas/drama';
import { useAppSelector } from '@/state/store';
import { BORDER_RADIUS, SPACING, useTheme } from '@/theme';

interface UnlockConfirmModalProps {
  /** The dialog is open as long as there is one. */
  scene: VoiceDramaScene | null;
  isUnlocking: boolean;
  onConfirm: (scene: VoiceDramaScene) => void;
  onCancel: () => void;
}

/** Asks before a scene is paid for, or says how many points are missing. */
export function UnlockConfirmModal({ scene, ...props }: UnlockConfirmModalProps) {
  return (
    <AppModal visible={!!scene} onRequestClose={() => props.isUnlocking || props.onCancel()}>
      {scene ? <Question scene={scene} {...props} /> : null}
    </AppModal>
  );
}

interface QuestionProps extends UnlockConfirmModalProps {
  scene: VoiceDramaScene;
}

function Question({ scene, isUnlocking, onConfirm, onCancel }: QuestionProps) {
  const { t } = useTranslation();
  const router = useRouter();
  const { palette, ui } = useTheme().colors;
  const points = useAppSelector((state) => state.points.points);
  const { title, cost } = scene;
  const missing = cost - points;
  return (
    <DialogBody
      placement="center"
      title={t('voiceDrama.unlockScene')}
      subtitle={title}
      busy={isUnlocking}
      onClose={onCancel}
    >
      <AppText preset="bodyLarge">{t('voiceDrama.confirmUnlockCost', { points: cost })}</AppText>
      {missing > 0 ? (
        <AppText
          preset="bodyMediumBold"
          style={[styles.missing, { backgroundColor: palette.warning.main, color: palette.warning.contrast }]}
        >
          {t('voiceDrama.insufficientPoints', { needed: missing })}
        </AppText>
      ) : null}
      <View style={[styles.line, styles.balance, { borderColor: ui.divider }]}>
        <AppText color="secondary">{t('voiceDrama.currentBalance')}</AppText>
        <PointsAmount points={points} style={missing > 0 && { color: palette.error.text }} />
      </View>
      <View style={styles.buttons}>
        <IconTextButton
          title={t('common.cancel')}
          variant="outline"
          disabled={isUnlocking}
          onPress={onCancel}
          style={styles.button}
        />
        {missing > 0 ? (
          <IconTextButton
            title={t('points.getMore')}
            onPress={() => {
              onCancel();
              router.push('/points');
            }}
            style={styles.button}
          />
        ) : (
          <IconTextButton
            title={t('voiceDrama.unlockWithCost', { points: cost })}
            loading={isUnlocking}
            onPress={() => onConfirm(scene)}
            style={styles.button}
          />
        )}
      </View>
    </DialogBody>
  );
}

const styles = StyleSheet.create({
  missing: { padding: SPACING.md, borderRadius: BORDER_RADIUS.md, overflow: 'hidden' },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: SPACING.sm },
  balance: { paddingTop: SPACING.md, borderTopWidth: StyleSheet.hairlineWidth },
  // Where both don't fit beside each other, the way back lies below.
  buttons: { flexDirection: 'row', flexWrap: 'wrap-reverse', gap: SPACING.sm },
  button: { flexGrow: 1 },
});
