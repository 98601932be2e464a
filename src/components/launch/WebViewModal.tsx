import { Warning } from 'phosphor-react-native';
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AppModal } from '@/components/shared/AppModal';
import { AppText } from '@/components/shared/AppText';
import { CloseButton } from '@/components/shared/CloseButton';
import { useTranslation } from '@/i18n';
import { WebPage } from '@/platform/webPage';
import { BORDER_RADIUS, IconSizes, MIN_TOUCH_SIZE, SPACING, useTheme } from '@/theme';
import { headerTitleTextStyle } from '@/theme/navigation';

interface WebViewModalProps {
  isVisible: boolean;
  onClose: () => void;
  url: string;
}

/** Shows a page of the web over the whole app. */
export function WebViewModal({ isVisible, onClose, url }: WebViewModalProps) {
  const theme = useTheme();
  const { top, bottom } = useSafeAreaInsets();
  const { background } = theme.colors.ui;
  if (!url) return null;
  return (
    <AppModal visible={isVisible} onRequestClose={onClose}>
      <View
        style={[styles.page, { paddingTop: top, paddingBottom: bottom, backgroundColor: background.default }]}
      >
        <View style={styles.header}>
          <CloseButton color={background.subtle} iconSize={IconSizes.lg} onPress={onClose} />
          <AppText heading numberOfLines={1} style={[headerTitleTextStyle(theme), styles.title]}>
            KOVANI
          </AppText>
          <View style={styles.balance} />
        </View>
        <CoveredPage url={url} />
      </View>
    </AppModal>
  );
}

/** Nothing of it outlasts the modal: opened again, it loads anew. */
function CoveredPage({ url }: { url: string }) {
  const { t } = useTranslation();
  const { palette, ui } = useTheme().colors;
  const [isLoading, setLoading] = useState(true);
  const [error, setError] = useState<string | null>(null);
  const cover = [StyleSheet.absoluteFill, styles.cover, { backgroundColor: ui.background.default }];
  return (
    <View style={styles.frame}>
      <WebPage
        address={url}
        title="KOVANI"
        onLoadStart={() => {
          setLoading(true);
          setError(null);
        }}
        onLoadEnd={() => setLoading(false)}
        onError={(description) => {
          setLoading(false);
          setError(description || t('common.error.title'));
        }}
      />
      {error ? (
        <View accessibilityRole="alert" style={cover}>
          <Warning size={48} color={palette.error.text} />
          <AppText style={[styles.text, { color: palette.error.text }]}>{error}</AppText>
        </View>
      ) : isLoading ? (
        <View style={cover}>
          <ActivityIndicator size="large" color={palette.primary.main} />
          <AppText color="secondary">{t('common.loading')}</AppText>
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.sm,
    minHeight: 58,
    paddingHorizontal: SPACING.sm,
  },
  title: { flex: 1, textAlign: 'center' },
  balance: { width: MIN_TOUCH_SIZE },
  frame: { flex: 1, marginHorizontal: 6, borderRadius: BORDER_RADIUS.lg, overflow: 'hidden' },
  cover: { alignItems: 'center', justifyContent: 'center', gap: SPACING.md, padding: SPACING.lg },
  text: { textAlign: 'center' },
});
