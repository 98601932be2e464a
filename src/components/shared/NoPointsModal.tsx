import { Coins } from 'phosphor-react-native';
import { StyleSheet, Text, View } from 'react-native';

import { useTranslation } from '@/i18n';
import { useAppSelector } from '@/state/store';
import { BORDER_RADIUS, IconSizes, SPACING, useTheme, useThemedStyles, type Theme } from '@/theme';

import { DialogBody } from './DialogBody';
import { IconTextButton } from './IconTextButton';
import { ModalFrame } from './ModalFrame';
import { NoPoints } from './NoPoints';
import { PointsAmount } from './PointsAmount';

interface NoPointsModalProps {
  visible: boolean;
  onClose: () => void;
  /** Leads to the points screen. */
  onNavigateToPoints: () => void;
  /** What the blocked action costs. */
  requiredPoints?: number;
}

/** Says that the balance doesn't cover an action, and how to earn more. */
export function NoPointsModal({
  visible,
  onClose,
  onNavigateToPoints,
  requiredPoints = 0,
}: NoPointsModalProps) {
  const { t } = useTranslation();
  const theme = useTheme();
  const styles = useThemedStyles(createStyles);
  const balance = useAppSelector((state) => state.points.points);
  const missing = requiredPoints - balance;
  return (
    <ModalFrame visible={visible} onRequestClose={onClose}>
      <DialogBody
        onClose={onClose}
        // In reach also where the rest has to be scrolled.
        footer={
          <IconTextButton
            style={styles.more}
            title={t('points.getMore')}
            leftIcon={<Coins size={IconSizes.lg} color={theme.colors.palette.primary.contrast} />}
            onPress={() => {
              onClose();
              onNavigateToPoints();
            }}
          />
        }
      >
        <View aria-hidden style={styles.picture}>
          <NoPoints />
        </View>
        <Text accessibilityRole="header" style={styles.title}>
          {t('points.insufficient.title')}
        </Text>
        <Text style={styles.description}>{t('points.insufficient.description')}</Text>
        <View style={styles.panel}>
          {missing > 0 ? (
            <>
              <View style={styles.amounts}>
                <View style={styles.half}>
                  <Amount caption={t('points.insufficient.required')} points={requiredPoints} />
                </View>
                <View style={styles.divider} />
                <View style={styles.half}>
                  <Amount caption={t('points.insufficient.balance')} points={balance} />
                </View>
              </View>
              <Text style={styles.missing}>{t('points.insufficient.shortBy', { points: missing })}</Text>
            </>
          ) : (
            <Amount caption={t('points.pointsBalance')} points={balance} />
          )}
        </View>
      </DialogBody>
    </ModalFrame>
  );
}

function Amount({ caption, points }: { caption: string; points: number }) {
  const styles = useThemedStyles(createStyles);
  return (
    <View style={styles.amount}>
      <Text style={styles.caption}>{caption}</Text>
      <PointsAmount preset="headingLarge" points={points} />
    </View>
  );
}

const createStyles = ({ colors, typography }: Theme) => {
  const { text } = colors.ui;
  const { preset } = typography;
  return StyleSheet.create({
    picture: { width: 249, maxWidth: '100%', aspectRatio: 249 / 149, alignSelf: 'center' },
    title: { ...preset.headingLarge, color: text.primary, textAlign: 'center' },
    description: { ...preset.bodyLarge, color: text.secondary, textAlign: 'center' },
    panel: {
      padding: SPACING.md,
      gap: SPACING.sm,
      borderRadius: BORDER_RADIUS.xl,
      backgroundColor: colors.ui.background.subtle,
    },
    amounts: { flexDirection: 'row', alignItems: 'stretch' },
    half: { flex: 1 },
    amount: { alignItems: 'center', gap: SPACING.xxs },
    divider: { width: 1, backgroundColor: colors.ui.border },
    caption: { ...preset.caption, color: text.secondary, textAlign: 'center' },
    more: { marginHorizontal: SPACING.md, marginBottom: SPACING.md },
    missing: { ...preset.bodyMediumBold, color: colors.palette.primary.text, textAlign: 'center' },
  });
};
