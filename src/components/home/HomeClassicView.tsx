import { useRouter } from 'expo-router';
import { memo, useDeferredValue, useMemo } from 'react';
import { ActivityIndicator, FlatList, RefreshControl, StyleSheet, View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { Notice } from '@/components/shared/Notice';
import { PressableScale } from '@/components/shared/PressableScale';
import { useFeedItemActions } from '@/hooks/home/useFeedItemActions';
import type { HomeData } from '@/hooks/home/useHomeData';
import { useHomeNavigation } from '@/hooks/home/useHomeNavigation';
import { failureText } from '@/hooks/shared/tellFailure';
import { useBottomInset } from '@/hooks/ui/useBottomInset';
import { useSteady } from '@/hooks/ui/useSteady';
import { useTranslation } from '@/i18n';
import type { HomeChatItem } from '@/rules/home/homeChatItem';
import type { HomeSection } from '@/rules/home/homeSection';
import { selectHomeAudienceTab } from '@/state/selectors';
import { setHomeAudienceTab } from '@/state/slices/settingsSlice';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { BORDER_RADIUS, MIN_TOUCH_SIZE, SPACING, useTheme } from '@/theme';

import { AUDIENCES, filterSections } from './audience';
import { EmptyHome } from './EmptyHome';
import { HomeAudienceTabs } from './HomeAudienceTabs';
import type { BannerHandlers } from './ModeBannersSlider';
import { SpeakerListHeaderComponent } from './SpeakerListHeaderComponent';
import { SpeakerSectionList } from './SpeakerSectionList';

interface HomeClassicViewProps {
  home: HomeData;
  sections: HomeSection[];
  /** Whether the user looks at it; what is out of sight reads no further. */
  isActive: boolean;
  banners: BannerHandlers;
}

/** Everybody in titled rows, to browse. */
export function HomeClassicView({ home, sections, isActive, banners }: HomeClassicViewProps) {
  const { colors } = useTheme();
  const { t } = useTranslation();
  const router = useRouter();
  const { navigateToCharacterInfo } = useHomeNavigation();
  const { handleDeleteChatHistory } = useFeedItemActions();
  const paddingBottom = useBottomInset(SPACING.xl);
  const audience = useAppSelector(selectHomeAudienceTab);
  const shown = useMemo(() => filterSections(sections, audience), [sections, audience]);

  const actions = useSteady({
    open: ({ id }: HomeChatItem) => navigateToCharacterInfo(id),
    remove: (item: HomeChatItem) => void handleDeleteChatHistory(item),
    seeAll(section: HomeSection) {
      const { sectionType, tag } = section;
      const params = { sectionType, ...(tag && { tag }) };
      router.push({ pathname: '/character-section/[sectionType]', params });
    },
  });

  return (
    <FlatList
      data={shown}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <SectionRow section={item} actions={actions} />}
      ListHeaderComponent={
        <View>
          <AudienceTabs />
          <SpeakerListHeaderComponent {...banners} />
        </View>
      }
      ListEmptyComponent={
        home.publicFeedError ? (
          <Notice message={failureText(home.publicFeedError, 'common.errors.fetchFailed')} />
        ) : sections.length || home.hasNextPublicPage ? (
          <Notice message={t('common.noResults')} />
        ) : (
          <EmptyHome />
        )
      }
      ListFooterComponent={<MoreButton home={home} />}
      refreshControl={
        <RefreshControl
          refreshing={home.refreshing}
          onRefresh={home.refresh}
          tintColor={colors.palette.primary.main}
          colors={[colors.palette.primary.main]}
        />
      }
      onEndReached={() => {
        if (isActive && home.hasNextPublicPage && !home.publicFeedError) void home.fetchNextPublicPage();
      }}
      onEndReachedThreshold={0.5}
      initialNumToRender={3}
      maxToRenderPerBatch={1}
      windowSize={5}
      removeClippedSubviews
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ paddingBottom }}
    />
  );
}

interface RowActions {
  open: (item: HomeChatItem) => void;
  remove: (item: HomeChatItem) => void;
  seeAll: (section: HomeSection) => void;
}

/** How high the rows were when they were last drawn; one that comes back takes its room at once. */
const heights = new Map<string, number>();
const USUAL_HEIGHT = 700;

/** It is drawn a little at a time, so that it never holds up the scrolling that brings it near. */
const SectionRow = memo(function SectionRow({
  section,
  actions,
}: {
  section: HomeSection;
  actions: RowActions;
}) {
  const sections = useMemo(() => [section], [section]);
  const isDrawn = useDeferredValue(true, false);
  if (!isDrawn) return <View style={{ height: heights.get(section.id) ?? USUAL_HEIGHT }} />;
  return (
    <View onLayout={({ nativeEvent }) => heights.set(section.id, nativeEvent.layout.height)}>
      <SpeakerSectionList
        sections={sections}
        onPressItem={actions.open}
        onAvatarPress={actions.open}
        onDelete={actions.remove}
        onSeeAllPress={actions.seeAll}
      />
    </View>
  );
});

function AudienceTabs() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const audience = useAppSelector(selectHomeAudienceTab);
  const tabs = useMemo(
    () => [
      { id: 'all', label: t('home.audienceTab.all') },
      { id: 'for-men', label: t('home.audienceTab.forMen') },
      { id: 'for-women', label: t('home.audienceTab.forWomen') },
    ],
    [t],
  );
  const { choose } = useSteady({
    choose: (index: number) => dispatch(setHomeAudienceTab(AUDIENCES[index]!)),
  });
  return <HomeAudienceTabs tabs={tabs} activeIndex={AUDIENCES.indexOf(audience)} onTabPress={choose} />;
}

/** Reads on by hand, or again after a failure. */
function MoreButton({ home }: { home: HomeData }) {
  const { t } = useTranslation();
  const { palette, ui } = useTheme().colors;
  const { publicFeedError, hasNextPublicPage, isFetchingNextPublicPage: isBusy } = home;
  if (!publicFeedError && !hasNextPublicPage) return null;
  const label = t(publicFeedError ? 'common.retry' : 'home.seeAll');
  return (
    <PressableScale
      accessibilityLabel={label}
      accessibilityState={{ disabled: isBusy, busy: isBusy }}
      disabled={isBusy}
      onPress={() => void (publicFeedError ? home.retryPublicPage() : home.fetchNextPublicPage())}
      style={[styles.more, { backgroundColor: ui.background.card }]}
    >
      {isBusy ? (
        <ActivityIndicator color={palette.primary.main} />
      ) : (
        <AppText preset="bodyMediumBold" style={{ color: palette.primary.text }}>
          {label}
        </AppText>
      )}
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  more: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 120,
    minHeight: MIN_TOUCH_SIZE,
    paddingHorizontal: 20,
    borderRadius: BORDER_RADIUS.pill,
  },
});
