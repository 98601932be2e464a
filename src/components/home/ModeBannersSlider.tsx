import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AnnouncementRobot } from '@/assets/art/AnnouncementRobot';
import { GuideCat } from '@/assets/art/GuideCat';
import { AppText } from '@/components/shared/AppText';
import { getIsRTL } from '@/components/shared/direction';
import { PressableScale } from '@/components/shared/PressableScale';
import { useFrameSize } from '@/hooks/ui/useFrameSize';
import { useTranslation } from '@/i18n';
import { SnapStrip } from '@/platform/snapStrip';
import { BORDER_RADIUS, PRESS_SCALE, SPACING, useTheme } from '@/theme';

import { useHomeBannerSlider } from './useHomeBannerSlider';

const GAP = 16;

/** Without a handler a banner has nowhere to lead, and isn't shown. */
export interface BannerHandlers {
  onAppDescriptionPress?: () => void;
  onHowToUseChatPress?: () => void;
  onTextChatPress?: () => void;
  onNoticePress?: () => void;
  onVoiceDramaPress?: () => void;
}

interface ModeBanner {
  id: string;
  onPress: (() => void) | undefined;
  title: string;
  description: string;
  action: string;
  image: ReactNode;
}

/** Leads to the pages of the guide and to the voice dramas, one banner at a time. */
export const ModeBannersSlider = memo(function ModeBannersSlider({
  onAppDescriptionPress,
  onHowToUseChatPress,
  onTextChatPress,
  onNoticePress,
  onVoiceDramaPress,
}: BannerHandlers) {
  const { t } = useTranslation();
  const { width } = useFrameSize();
  const cat = <GuideCat pose="welcome" />;
  const usual = (id: 'howToUseChat' | 'textChat' | 'notice') => ({
    id,
    title: t(`chat.banners.${id}.title`),
    description: t(`chat.banners.${id}.chips.feature1`),
    action: t(`chat.banners.${id}.chips.feature2`),
  });
  const all: ModeBanner[] = [
    {
      id: 'appDescription',
      onPress: onAppDescriptionPress,
      title: t('chat.banners.appDescription.heroTitle'),
      description: t('chat.banners.appDescription.heroDescription'),
      action: t('chat.banners.appDescription.title'),
      image: cat,
    },
    { ...usual('howToUseChat'), onPress: onHowToUseChatPress, image: cat },
    { ...usual('textChat'), onPress: onTextChatPress, image: cat },
    { ...usual('notice'), onPress: onNoticePress, image: <AnnouncementRobot /> },
    {
      id: 'voiceDrama',
      onPress: onVoiceDramaPress,
      title: t('voiceDrama.bannerTitle'),
      description: t('voiceDrama.bannerFeature1'),
      action: t('voiceDrama.bannerFeature2'),
      image: <GuideCat pose="listen" />,
    },
  ];
  const banners = all.filter(({ onPress }) => onPress);

  const bannerWidth = width - 2 * SPACING.lg;
  const pageStride = bannerWidth + GAP;
  const { activeModeIndex, bannerScrollViewRef, resetAutoSlideTimer, handleMomentumScrollEnd } =
    // A single one has nowhere to go.
    useHomeBannerSlider({ pageStride, pageCount: banners.length > 1 ? banners.length : 0 });

  if (!banners.length) return null;
  return (
    <SnapStrip
      ref={bannerScrollViewRef}
      offsets={banners.map((_, index) => index * pageStride)}
      onTouch={resetAutoSlideTimer}
      onRest={handleMomentumScrollEnd}
      contentStyle={styles.strip}
    >
      {banners.map((banner) => (
        <Banner
          key={banner.id}
          banner={banner}
          width={bannerWidth}
          place={activeModeIndex}
          count={banners.length}
        />
      ))}
    </SnapStrip>
  );
});

interface BannerProps {
  banner: ModeBanner;
  width: number;
  /** Of the one in front, among all. */
  place: number;
  count: number;
}

function Banner({
  banner: { title, description, action, image, onPress },
  width,
  place,
  count,
}: BannerProps) {
  const { palette, nuvel } = useTheme().colors;
  return (
    <PressableScale
      accessibilityLabel={[title.replace('\n', ' '), description, action].join('. ')}
      haptic="selection"
      scaleTo={PRESS_SCALE.subtle}
      onPress={onPress}
      style={[styles.banner, { width, backgroundColor: nuvel.lavender }]}
    >
      <View style={styles.texts}>
        <AppText preset="headingSmall">{title}</AppText>
        <AppText preset="caption" color="secondary">
          {description}
        </AppText>
        <AppText preset="captionBold" style={{ color: palette.primary.text }}>
          {action} {getIsRTL() ? '←' : '→'}
        </AppText>
      </View>
      <View aria-hidden style={styles.image}>
        {image}
      </View>
      {count > 1 ? (
        <View aria-hidden pointerEvents="none" style={styles.places}>
          {Array.from({ length: count }, (_, index) => (
            <View
              key={index}
              style={[
                styles.place,
                { backgroundColor: index === place ? palette.primary.main : nuvel.softPrimary },
              ]}
            />
          ))}
        </View>
      ) : null}
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  strip: { gap: GAP, paddingHorizontal: SPACING.lg, paddingVertical: SPACING.sm },
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.sm,
    minHeight: 156,
    padding: SPACING.md,
    borderRadius: BORDER_RADIUS.xxxl,
  },
  texts: { flex: 1, gap: SPACING.xs },
  image: { width: 108, height: 126 },
  places: {
    position: 'absolute',
    bottom: 8,
    start: 0,
    end: 0,
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 8,
  },
  place: { width: 4, height: 4, borderRadius: 2 },
});
