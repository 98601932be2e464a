import { Stack, useRouter } from 'expo-router';
import { Headphones, MagnifyingGlass, type Icon } from 'phosphor-react-native';
import { StyleSheet, View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { PressableScale } from '@/components/shared/PressableScale';
import { screenLayout } from '@/components/shell/ScreenBoundary';
import { useFrameSize } from '@/hooks/ui/useFrameSize';
import { useTranslation, type TextKey } from '@/i18n';
import { setHomeViewMode } from '@/state/slices/settingsSlice';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { IconSizes, MIN_TOUCH_SIZE, useTheme } from '@/theme';
import { getDefaultHeaderOptions } from '@/theme/navigation';

import { HomeTopTabs } from './HomeTopTabs';

const TITLE_MAX_WIDTH = 272;
/** What the header has at both sides of its title; on the narrowest phones the tabs' names need some of it. */
const BESIDE_TITLE = 168;
const TITLE_MIN_WIDTH = 184;

const headerTitle = () => <HomeHeaderTitle />;
const headerLeft = () => <DramasButton />;
const headerRight = () => <SearchButton />;

export function HomeStackLayout() {
  const { t } = useTranslation();
  return (
    <Stack screenLayout={screenLayout} screenOptions={getDefaultHeaderOptions(useTheme())}>
      <Stack.Screen
        name="index"
        options={{ title: t('common.home'), headerTitle, headerLeft, headerRight }}
      />
    </Stack>
  );
}

function HomeHeaderTitle() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const activeMode = useAppSelector((state) => state.settings.homeViewMode);
  const room = useFrameSize().width - BESIDE_TITLE;
  const width = Math.min(TITLE_MAX_WIDTH, Math.max(TITLE_MIN_WIDTH, room));
  return (
    <View>
      {/* Seen by nobody, it tells screen readers where they are. */}
      <AppText heading aria-level={1} style={styles.unseen}>
        {t('common.home')}
      </AppText>
      <HomeTopTabs
        activeMode={activeMode}
        onChange={(mode) => dispatch(setHomeViewMode(mode))}
        style={[styles.tabs, { width }]}
      />
    </View>
  );
}

const DramasButton = () => <HeaderButton icon={Headphones} label="voiceDrama.title" href="/voice-drama" />;
const SearchButton = () => (
  <HeaderButton icon={MagnifyingGlass} label="home.search.entryLabel" href="/search" />
);

interface HeaderButtonProps {
  icon: Icon;
  label: TextKey;
  href: '/search' | '/voice-drama';
}

function HeaderButton({ icon: Shown, label, href }: HeaderButtonProps) {
  const { t } = useTranslation();
  const router = useRouter();
  const { foreground } = useTheme().colors.navigation.headerBar;
  return (
    <PressableScale accessibilityLabel={t(label)} onPress={() => router.push(href)} style={styles.button}>
      <Shown size={IconSizes.lg} color={foreground} />
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  unseen: { position: 'absolute', width: 1, height: 1, overflow: 'hidden', opacity: 0.01 },
  tabs: { flexGrow: 0, paddingVertical: 0 },
  button: {
    // The header would cut the focus ring off.
    outlineOffset: -3,
    width: MIN_TOUCH_SIZE,
    height: MIN_TOUCH_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
