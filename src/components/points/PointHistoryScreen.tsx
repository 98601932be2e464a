import { useRouter } from 'expo-router';
import { ChatCircleDots, Clock, Gift } from 'phosphor-react-native';
import { memo, useMemo } from 'react';
import { SectionList, StyleSheet, useWindowDimensions, View } from 'react-native';

import { GuideCat } from '@/assets/art/GuideCat';
import { AppText } from '@/components/shared/AppText';
import { CloseButton } from '@/components/shared/CloseButton';
import { Notice } from '@/components/shared/Notice';
import { Ornament } from '@/components/shared/Ornament';
import { PointsAmount } from '@/components/shared/PointsAmount';
import { Screen } from '@/components/shared/Screen';
import { ScreenLoadingView } from '@/components/shared/ScreenLoadingView';
import { resolvePointHistoryReason } from '@/domain/points/pointHistoryReason';
import { usePointHistory } from '@/hooks/points/usePointHistory';
import { useBottomInset } from '@/hooks/ui/useBottomInset';
import { useTranslation } from '@/i18n';
import type { PointHistoryEntry } from '@/services/points/pointRepository';
import { formatWeekday } from '@/services/shared/dates';
import { useAppSelector } from '@/state/store';
import { BORDER_RADIUS, IconSizes, SPACING, useTheme } from '@/theme';

/** Where the user's points came from, and where they went. */
export function PointHistoryScreen() {
  const { t } = useTranslation();
  const router = useRouter();
  const { ui } = useTheme().colors;
  const { data: history, isLoading, error } = usePointHistory();
  return (
    <Screen
      header={false}
      scrolls={false}
      above={
        <View style={[styles.bar, { borderColor: ui.border }]}>
          <AppText heading preset="headingSmall" style={styles.barTitle}>
            {t('points.history.title')}
          </AppText>
          <CloseButton color={ui.background.paper} onPress={() => router.back()} />
        </View>
      }
    >
      {history?.length ? (
        <PointHistoryList history={history} />
      ) : isLoading ? (
        <ScreenLoadingView />
      ) : (
        <Notice
          icon={<Clock size={48} color={ui.text.disabled} />}
          message={t(error ? 'points.history.loadError' : 'points.history.empty')}
        />
      )}
    </Screen>
  );
}

interface Day {
  title: string;
  data: PointHistoryEntry[];
}

/** By the days of the device, in the order of the entries. */
function groupByDay(history: PointHistoryEntry[], otherwise: string): Day[] {
  const days = new Map<string, Day>();
  for (const entry of history) {
    const date = new Date(entry.timestamp);
    const key = date.toDateString();
    const title = Number.isNaN(Number(date)) ? otherwise : formatWeekday(date);
    const day = days.get(key) ?? { title, data: [] };
    days.set(key, day);
    day.data.push(entry);
  }
  return [...days.values()];
}

function PointHistoryList({ history }: { history: PointHistoryEntry[] }) {
  const { t } = useTranslation();
  const { nuvel } = useTheme().colors;
  const paddingBottom = useBottomInset();
  // `t` is another one in another language, in which the days are written too.
  const days = useMemo(() => groupByDay(history, t('points.history.title')), [history, t]);
  return (
    <SectionList
      sections={days}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <Entry entry={item} />}
      renderSectionHeader={({ section }) => (
        <AppText heading preset="bodySmall" style={[styles.day, { backgroundColor: nuvel.blue }]}>
          {section.title}
        </AppText>
      )}
      stickySectionHeadersEnabled={false}
      showsVerticalScrollIndicator={false}
      ListHeaderComponent={BalanceCard}
      contentContainerStyle={[styles.list, { paddingBottom }]}
    />
  );
}

function BalanceCard() {
  const { t } = useTranslation();
  const { nuvel } = useTheme().colors;
  const points = useAppSelector((state) => state.points.points);
  return (
    <View style={[styles.balance, { backgroundColor: nuvel.lavender }]}>
      <View style={styles.amounts}>
        <AppText preset="bodySmall" color="secondary">
          {t('points.pointsBalance')}
        </AppText>
        <PointsAmount preset="display" points={points} />
      </View>
      <Ornament style={styles.cat}>
        <GuideCat pose="album" />
      </Ornament>
    </View>
  );
}

const Entry = memo(function Entry({ entry: { amount, reason } }: { entry: PointHistoryEntry }) {
  const { t } = useTranslation();
  const { nuvel, palette, ui } = useTheme().colors;
  const { fontScale } = useWindowDimensions();
  const isGain = amount > 0;
  const Sign = isGain || reason?.includes('gift') ? Gift : ChatCircleDots;
  return (
    <View accessible style={[styles.entry, { backgroundColor: ui.background.paper }]}>
      <View style={[styles.circle, { backgroundColor: isGain ? nuvel.apricot : nuvel.lavender }]}>
        <Sign size={IconSizes.lg} color={ui.text.primary} />
      </View>
      <AppText preset="bodyMediumBold" style={[styles.reason, { flexBasis: 80 * fontScale }]}>
        {resolvePointHistoryReason(t, reason)}
      </AppText>
      <View style={styles.amount}>
        <PointsAmount
          signed
          preset="bodyLargeBold"
          points={amount}
          style={{ color: amount < 0 ? palette.error.text : palette.primary.text }}
        />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.sm,
    paddingHorizontal: SPACING.md,
    paddingVertical: SPACING.sm,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  barTitle: { flex: 1 },
  list: { padding: SPACING.md },
  day: {
    alignSelf: 'flex-start',
    paddingHorizontal: SPACING.md,
    paddingVertical: SPACING.xs,
    marginVertical: SPACING.sm,
    borderRadius: BORDER_RADIUS.md,
    overflow: 'hidden',
  },
  balance: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.sm,
    padding: SPACING.md,
    marginBottom: SPACING.sm,
    borderRadius: BORDER_RADIUS.lg,
  },
  amounts: { flex: 1, gap: SPACING.xs },
  cat: { width: 112, maxWidth: '40%', aspectRatio: 16 / 17 },
  // The amount stands below where large type leaves no room beside the reason.
  entry: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'center',
    alignItems: 'center',
    gap: SPACING.md,
    minHeight: 64,
    padding: SPACING.sm,
    paddingEnd: SPACING.md,
    marginBottom: SPACING.sm,
    borderRadius: BORDER_RADIUS.md,
  },
  circle: { width: 46, height: 46, alignItems: 'center', justifyContent: 'center', borderRadius: 23 },
  reason: { flexGrow: 1, flexShrink: 1, minWidth: 0 },
  amount: { marginStart: 'auto' },
});
