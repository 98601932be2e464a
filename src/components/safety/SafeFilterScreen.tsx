import { ShieldCheck, ShieldSlash } from 'phosphor-react-native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { GuideCat } from '@/assets/art/GuideCat';
import { AppText } from '@/components/shared/AppText';
import { getButtonContentColor } from '@/components/shared/buttonTokens';
import { Card } from '@/components/shared/Card';
import { IconTextButton } from '@/components/shared/IconTextButton';
import { Ornament } from '@/components/shared/Ornament';
import { Row, Rows } from '@/components/shared/Row';
import { Screen } from '@/components/shared/Screen';
import { useSafeFilter } from '@/hooks/safety/useSafeFilter';
import { useAction } from '@/hooks/shared/useAction';
import { useTranslation } from '@/i18n';
import { askToConfirm } from '@/platform/dialog';
import { IconSizes, SPACING, useTheme } from '@/theme';

/** Whether the safe filter is on. Anybody may switch it on; off takes an adult. */
export function SafeFilterScreen() {
  const { t } = useTranslation();
  const { isEnabled, error, refreshSafeFilterStatus } = useSafeFilter();
  const stored = {
    data: isEnabled ?? undefined,
    error: error === null ? null : new Error(error),
    refetch: refreshSafeFilterStatus,
  };
  return (
    <Screen from={stored}>
      {(isOn) => (
        <>
          <Introduction />
          <Section title={t('common.safeFilter.currentStatus')}>
            <Status isOn={isOn} />
          </Section>
          <Section title={t('common.safeFilter.ageVerification')}>
            <AgeConfirmation />
          </Section>
          <Section title={t('common.safeFilter.changeSettings')}>
            <FilterButton isOn={isOn} />
          </Section>
        </>
      )}
    </Screen>
  );
}

function Section({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={styles.section}>
      <AppText heading preset="headingSmall">
        {title}
      </AppText>
      {children}
    </View>
  );
}

function Introduction() {
  const { t } = useTranslation();
  const { lavender } = useTheme().colors.nuvel;
  return (
    <Card style={[styles.introduction, { backgroundColor: lavender }]}>
      <View style={styles.rest}>
        <AppText preset="headingSmall">{t('settings.safeFilter.heroTitle')}</AppText>
        <AppText preset="bodySmall">{t('settings.safeFilter.heroDescription')}</AppText>
      </View>
      <Ornament style={styles.guide}>
        <GuideCat pose="safety" />
      </Ornament>
    </Card>
  );
}

function Status({ isOn }: { isOn: boolean }) {
  const { t } = useTranslation();
  const { success, warning } = useTheme().colors.palette;
  const Icon = isOn ? ShieldCheck : ShieldSlash;
  const color = isOn ? success.text : warning.text;
  return (
    <Card style={[styles.row, !isOn && { backgroundColor: `${warning.main}33` }]}>
      <Icon size={IconSizes.xl} color={color} />
      <View style={styles.rest}>
        <AppText preset="bodyMediumBold" style={{ color }}>
          {t(isOn ? 'settings.safeFilter.enabled' : 'settings.safeFilter.disabled')}
        </AppText>
        <AppText preset="bodySmall" color="secondary">
          {t(isOn ? 'common.safeFilter.enabledDescription' : 'common.safeFilter.disabledDescription')}
        </AppText>
      </View>
    </Card>
  );
}

function AgeConfirmation() {
  const { t } = useTranslation();
  const { isAgeVerified, isDeclaredMinor, verifyAge } = useSafeFilter();
  const isConfirmed = isAgeVerified && !isDeclaredMinor;
  const [change, isBusy] = useAction(() => verifyAge(!isConfirmed));
  return (
    <Rows>
      <Row
        control="checkbox"
        title={t('common.safeFilter.ageConfirmation')}
        caption={t(
          isDeclaredMinor ? 'common.safeFilter.declaredMinor' : 'common.safeFilter.ageVerificationMessage',
        )}
        isOn={isConfirmed}
        busy={isBusy}
        disabled={isDeclaredMinor}
        onPress={change}
      />
    </Rows>
  );
}

function FilterButton({ isOn }: { isOn: boolean }) {
  const { t } = useTranslation();
  const theme = useTheme();
  const { canDisable, enableSafeFilter, disableSafeFilter } = useSafeFilter();
  const [enable, isEnabling] = useAction(enableSafeFilter);
  const [disable, isDisabling] = useAction(disableSafeFilter);
  async function askToDisable() {
    const agrees = await askToConfirm({
      title: t('common.safeFilter.warningTitle'),
      message: t('common.safeFilter.warningMessage'),
      confirm: t('common.safeFilter.confirm'),
      cancel: t('common.safeFilter.cancel'),
      isDestructive: true,
    });
    if (agrees) await disable();
  }
  const isBusy = isEnabling || isDisabling;
  const isBarred = isOn && !canDisable;
  const variant = isOn ? 'warning' : 'primary';
  const Icon = isOn ? ShieldSlash : ShieldCheck;
  return (
    <IconTextButton
      fullWidth
      variant={variant}
      title={t(isOn ? 'common.safeFilter.disableFilter' : 'common.safeFilter.enableFilter')}
      leftIcon={<Icon size={IconSizes.md} color={getButtonContentColor(theme, variant, isBarred)} />}
      disabled={isBarred}
      loading={isBusy}
      onPress={isOn ? askToDisable : enable}
    />
  );
}

const styles = StyleSheet.create({
  section: { gap: SPACING.sm },
  introduction: { flexDirection: 'row', alignItems: 'center', minHeight: 160, paddingVertical: SPACING.sm },
  guide: { width: '42%', maxWidth: 128, aspectRatio: 16 / 17 },
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACING.md },
  rest: { flex: 1, gap: SPACING.xs },
});
