import { MonitorPlay } from 'phosphor-react-native';
import { useEffect, useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { DialogBody } from '@/components/shared/DialogBody';
import { IconTextButton } from '@/components/shared/IconTextButton';
import { ModalFrame } from '@/components/shared/ModalFrame';
import { createTopmost } from '@/components/shared/useTopmost';
import { useLeaving } from '@/hooks/ui/useLeaving';
import { useTranslation } from '@/i18n';
import { placeholderState, type PlaceholderRequest } from '@/platform/adPlaceholder';
import { formatNumber } from '@/i18n/numbers';
import { BORDER_RADIUS, SPACING, useTheme } from '@/theme';

const SECONDS = 5;

const useIsTopmost = createTopmost();

/** Stands where ads can be asked for, and again in every modal there. */
export function AdPlaceholder() {
  const request = useSyncExternalStore(placeholderState.subscribe, placeholderState.current);
  const isTopmost = useIsTopmost();
  const { shown, isOpen, turn } = useLeaving(isTopmost ? request : null);
  return shown ? <Placeholder key={turn} request={shown} isOpen={isOpen} /> : null;
}

interface PlaceholderProps {
  request: PlaceholderRequest;
  isOpen: boolean;
}

function Placeholder({ request: { settle }, isOpen }: PlaceholderProps) {
  const { t } = useTranslation();
  const { nuvel, palette } = useTheme().colors;
  const [left, setLeft] = useState(SECONDS);
  useEffect(() => {
    if (!isOpen) return;
    const timer = setTimeout(() => (left > 1 ? setLeft(left - 1) : settle(true)), 1000);
    return () => clearTimeout(timer);
  }, [left, settle, isOpen]);
  const leave = () => settle(false);
  return (
    <ModalFrame visible={isOpen} onRequestClose={leave}>
      <DialogBody placement="center" title={t('rewardAd.confirmation.title')} onClose={leave}>
        <View style={[styles.stage, { backgroundColor: nuvel.lavender }]}>
          <MonitorPlay size={64} color={palette.primary.main} />
          <AppText preset="display">{formatNumber(left)}</AppText>
        </View>
        <AppText style={styles.text}>{t('rewardAd.placeholder')}</AppText>
        <IconTextButton title={t('common.close')} variant="outline" onPress={leave} />
      </DialogBody>
    </ModalFrame>
  );
}

const styles = StyleSheet.create({
  stage: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.sm,
    padding: SPACING.xl,
    borderRadius: BORDER_RADIUS.xl,
  },
  text: { textAlign: 'center' },
});
