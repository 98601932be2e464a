import { ImageSquare, Sparkle } from 'phosphor-react-native';
import { StyleSheet, View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { PointsAmount } from '@/components/shared/PointsAmount';
import { PressableScale } from '@/components/shared/PressableScale';
import { useOpenChat } from '@/hooks/chat/openChat';
import { useRemoteConfig } from '@/hooks/shared/useRemoteConfig';
import { useTranslation } from '@/i18n';
import { formatNumber } from '@/i18n/numbers';
import { Picture } from '@/platform/picture';
import { BORDER_RADIUS, PRESS_SCALE, SPACING, useTheme } from '@/theme';

/** Offers to draw what is happening in the chat. */
export function ChatSceneImageButton({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  const { nuvel, palette } = useTheme().colors;
  const { avatarUrl } = useOpenChat();
  const cost = useRemoteConfig().sceneImageGenerationCost;
  return (
    <PressableScale
      accessibilityLabel={`${t('chat.sceneComposer.title')} ${formatNumber(cost)} ${t('common.points')}`}
      haptic="selection"
      scaleTo={PRESS_SCALE.subtle}
      onPress={onPress}
      style={[styles.card, { borderColor: nuvel.lavender, backgroundColor: nuvel.softPrimary }]}
    >
      <View>
        <View style={styles.thumb}>
          {avatarUrl ? (
            <Picture address={avatarUrl} aspectRatio={1} />
          ) : (
            <ImageSquare size={28} color={palette.primary.text} />
          )}
        </View>
        <View style={[styles.badge, { backgroundColor: palette.primary.main }]}>
          <Sparkle size={11} weight="fill" color={palette.primary.contrast} />
        </View>
      </View>
      <View style={styles.text}>
        <AppText preset="bodyMediumBold">{t('chat.sceneComposer.title')}</AppText>
        <AppText preset="caption" color="secondary" numberOfLines={2}>
          {t('chat.sceneComposer.subtitle')}
        </AppText>
      </View>
      <View style={[styles.price, { backgroundColor: palette.primary.main }]}>
        <PointsAmount preset="bodySmallBold" points={cost} style={{ color: palette.primary.contrast }} />
      </View>
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.sm,
    padding: SPACING.sm,
    borderWidth: 1,
    borderRadius: BORDER_RADIUS.xl,
  },
  thumb: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 48,
    height: 48,
    borderRadius: BORDER_RADIUS.sm,
    overflow: 'hidden',
  },
  badge: {
    position: 'absolute',
    end: -4,
    bottom: -4,
    padding: 4,
    borderRadius: BORDER_RADIUS.pill,
  },
  text: { flex: 1 },
  price: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.xs,
    paddingHorizontal: SPACING.sm,
    paddingVertical: SPACING.xs,
    borderRadius: BORDER_RADIUS.pill,
  },
});
