import { ArrowsClockwise, PlayCircle, Repeat } from 'phosphor-react-native';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { AppModal } from '@/components/shared/AppModal';
import { AppText } from '@/components/shared/AppText';
import { DialogBody } from '@/components/shared/DialogBody';
import { IconTextButton } from '@/components/shared/IconTextButton';
import { DAILY_GACHA_LIMIT } from '@/constants/economy';
import type { Gacha } from '@/hooks/points/useGacha';
import { useStreakSummary } from '@/hooks/points/useStreakSummary';
import { useFrameSize } from '@/hooks/ui/useFrameSize';
import { useHapticFeedback } from '@/hooks/ui/useHapticFeedback';
import { useTranslation } from '@/i18n';
import { hasAds } from '@/platform/ads';
import { announce } from '@/platform/announce';
import type { GachaResult } from '@/rules/points/gacha';
import { BORDER_RADIUS, IconSizes, SPACING, useTheme } from '@/theme';

import { GachaResultCard, gachaColor, gachaName } from './GachaResultCard';
import { GachaWheel } from './GachaWheel';
import { ProbabilityInfo } from './ProbabilityInfo';

interface PointGachaModalProps {
  gacha: Gacha;
  /** Free ones that are left today. */
  draws: number;
  /** For one more spin. */
  canWatchAd: boolean;
}

/** The daily gacha: what can be won, the wheel, and what was won. */
export function PointGachaModal({ gacha, draws, canWatchAd }: PointGachaModalProps) {
  const { t } = useTranslation();
  const { lightTap, successFeedback, warningFeedback } = useHapticFeedback();
  const { isOpen, result, hasLanded, close, land } = gacha;
  const isTurning = !!result && !hasLanded;

  function finish({ points, type }: GachaResult) {
    land();
    void (type === 'miss' ? warningFeedback() : type === 'normal' ? lightTap() : successFeedback());
    announce(`${t(gachaName(type))} ${t('points.history.gacha.earnedPoints', { points })}`);
  }

  return (
    <AppModal visible={isOpen} onRequestClose={() => (isTurning ? undefined : close())}>
      <DialogBody
        placement="center"
        title={t('points.history.gacha.title')}
        busy={isTurning}
        onClose={close}
        scrollKey={result ? 'result' : 'introduction'}
        // In reach also where the table has to be scrolled.
        footer={isTurning ? null : <Actions gacha={gacha} draws={draws} canWatchAd={canWatchAd} />}
      >
        {!result ? (
          <Introduction />
        ) : hasLanded ? (
          <Result result={result} />
        ) : (
          <GachaWheel result={result.type} onLanded={() => finish(result)} />
        )}
      </DialogBody>
    </AppModal>
  );
}

function Introduction() {
  const { t } = useTranslation();
  const { nuvel } = useTheme().colors;
  const { fontScale } = useWindowDimensions();
  const { maxStreakDays, streakMultiplier } = useStreakSummary();
  const isStacked = useFrameSize().width < 440 || fontScale > 1.1;
  return (
    <>
      <View style={[styles.hero, !isStacked && styles.sideBySide]}>
        <View style={[styles.texts, isStacked && styles.centred]}>
          <AppText preset="captionBold" style={[styles.chip, { backgroundColor: nuvel.lavender }]}>
            {t('points.history.gacha.dailyLimit', { count: DAILY_GACHA_LIMIT })}
          </AppText>
          <AppText color="secondary" style={isStacked && styles.centredText}>
            {t('points.history.gacha.intro')}
          </AppText>
        </View>
        <GachaWheel size={isStacked ? 168 : 189} />
      </View>
      <ProbabilityInfo streakMultiplier={streakMultiplier} streakDays={maxStreakDays} />
    </>
  );
}

function Result({ result }: { result: GachaResult }) {
  const { t } = useTranslation();
  const theme = useTheme();
  return (
    <>
      <AppText
        heading
        preset="headingLarge"
        style={[styles.centredText, { color: gachaColor(theme, result.type) }]}
      >
        {t(gachaName(result.type))}
      </AppText>
      <GachaResultCard result={result} />
    </>
  );
}

function Actions({ gacha, draws, canWatchAd }: PointGachaModalProps) {
  const { t } = useTranslation();
  const { contrast } = useTheme().colors.palette.primary;
  const { result, isDrawing, spin, open, close } = gacha;
  const icon = { size: IconSizes.md, color: contrast };
  const isOver = !draws && !canWatchAd && !isDrawing;
  return (
    <View style={styles.actions}>
      {draws && result ? (
        <IconTextButton
          title={t('points.history.gacha.spinAgain')}
          leftIcon={<Repeat {...icon} />}
          onPress={open}
        />
      ) : draws ? (
        <IconTextButton
          title={t('points.history.gacha.start')}
          leftIcon={<ArrowsClockwise {...icon} />}
          haptic="medium"
          loading={isDrawing}
          onPress={() => spin(false)}
        />
      ) : isOver ? null : (
        <IconTextButton
          title={t(hasAds ? 'points.history.gacha.watchAdAndSpin' : 'points.extra.spin')}
          leftIcon={<PlayCircle {...icon} />}
          haptic="medium"
          loading={isDrawing}
          onPress={() => spin(true)}
        />
      )}
      {result || !draws ? (
        <IconTextButton
          title={t(result && isOver ? 'common.ok' : 'common.close')}
          variant={isOver ? 'primary' : 'outline'}
          disabled={isDrawing}
          onPress={close}
        />
      ) : null}
      {result ? null : (
        <AppText preset="bodySmall" color="secondary" style={styles.centredText}>
          {draws
            ? t('points.history.gacha.remainingSpins', { count: draws })
            : t('points.history.gacha.freeSpinsFinished')}
        </AppText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  hero: { gap: SPACING.md },
  sideBySide: { flexDirection: 'row', alignItems: 'center' },
  texts: { flexShrink: 1, gap: SPACING.sm, alignItems: 'flex-start' },
  centred: { alignItems: 'center' },
  centredText: { textAlign: 'center' },
  chip: {
    paddingHorizontal: SPACING.md,
    paddingVertical: SPACING.xs,
    borderRadius: BORDER_RADIUS.pill,
    overflow: 'hidden',
  },
  actions: {
    gap: SPACING.sm,
    paddingTop: SPACING.sm,
    paddingHorizontal: SPACING.lg,
    paddingBottom: SPACING.lg,
  },
});
