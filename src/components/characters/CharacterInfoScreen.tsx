import { Stack, useFocusEffect, useIsFocused, useLocalSearchParams } from 'expo-router';
import { ChatCircleDots } from 'phosphor-react-native';
import { useCallback, useState } from 'react';
import { RefreshControl, ScrollView, StyleSheet, View } from 'react-native';

import { ImagePreviewModal } from '@/components/chat/ImagePreviewModal';
import { buttonSizeTokens, getButtonContentColor } from '@/components/shared/buttonTokens';
import { IconTextButton } from '@/components/shared/IconTextButton';
import { LiquidGlassSurface } from '@/components/shared/LiquidGlassSurface';
import { Loaded } from '@/components/shared/Loaded';
import { Notice } from '@/components/shared/Notice';
import { useCharacterActions } from '@/hooks/characters/useCharacterActions';
import { useCharacterPage, type CharacterPage } from '@/hooks/characters/useCharacterPage';
import { useCharacterStyle } from '@/hooks/characters/useCharacterStyle';
import { useCharacterVoice } from '@/hooks/characters/useCharacterVoice';
import { useVoiceExpiry } from '@/hooks/characters/useVoiceExpiry';
import { useFeedAudioPreview } from '@/hooks/home/useFeedAudioPreview';
import { useSceneAvatars } from '@/hooks/home/useSceneAvatars';
import { useCharacterIntimacy } from '@/hooks/relationship/useCharacterIntimacy';
import { useBottomInset } from '@/hooks/ui/useBottomInset';
import { useOptimisticLike } from '@/hooks/voices/useOptimisticLike';
import { useTranslation } from '@/i18n';
import { resolveProfileStats, type CharacterDetailTab } from '@/rules/characters/characterPage';
import { getShownTags } from '@/rules/home/shownTags';
import { algoliaInsightsService } from '@/services/analytics/searchInsights';
import { useAppSelector } from '@/state/store';
import { SPACING, useTheme } from '@/theme';

import { CharacterActionsBottomSheet } from './CharacterActionsBottomSheet';
import { CharacterAudioPreviewSection } from './CharacterAudioPreviewSection';
import { CharacterDetailNavBar } from './CharacterDetailNavBar';
import { CharacterDetailTabBar } from './CharacterDetailTabBar';
import { CharacterHeroSection } from './CharacterHeroSection';
import { CharacterIntimacyResponseStyleSection } from './CharacterIntimacyResponseStyleSection';
import { CharacterIntimacySection } from './CharacterIntimacySection';
import { CharacterJapaneseLearningSection } from './CharacterJapaneseLearningSection';
import { CharacterProfileHeader } from './CharacterProfileHeader';
import { CharacterRPGSection } from './CharacterRPGSection';
import { CharacterSessionInfoSection } from './CharacterSessionInfoSection';
import { CharacterStyleSection } from './CharacterStyleSection';
import { PublicCharacterInfoSection } from './PublicCharacterInfoSection';

const MODES = {
  rpg: 'home.viewMode.modeRpg',
  'novel-style': 'home.viewMode.modeNovel',
  'japanese-learning': 'home.viewMode.modeJapaneseLearning',
} as const;

/** The page of the character, or the built-in speaker, whom the address names. */
export function CharacterInfoScreen() {
  const { t } = useTranslation();
  const { containerStyles } = useTheme();
  const { id } = useLocalSearchParams<{ id: string }>();
  const page = useCharacterPage(id);
  const { data } = page;
  return (
    <View style={containerStyles.container}>
      <Stack.Screen options={{ title: data?.display.displayName || t('character.detail.title') }} />
      {data && !data.isKeptAway ? (
        <Page key={id} page={data} refetch={page.refetch} />
      ) : (
        <>
          <CharacterDetailNavBar />
          <Loaded from={page}>
            {(found) => (
              <Notice message={found?.display.displayName || t('speakers.characterInfo.notFound')} />
            )}
          </Loaded>
        </>
      )}
    </View>
  );
}

interface PageProps {
  page: CharacterPage;
  refetch: () => Promise<void>;
}

function Page({ page, refetch }: PageProps) {
  const { t } = useTranslation();
  const theme = useTheme();
  const { ui, palette } = theme.colors;
  const paddingBottom = useBottomInset(SPACING.sm);
  const isFocused = useIsFocused();
  const { id, character, speaker, engine, display, verdict, parts } = page;
  const { settings, publicInfo } = character ?? {};

  const [chosenTab, setTab] = useState<CharacterDetailTab>('information');
  const tab = parts.tabs.includes(chosenTab) ? chosenTab : 'information';
  const [isMenuOpen, setMenuOpen] = useState(false);
  const [preview, setPreview] = useState('');
  const [isPulled, setPulled] = useState(false);

  const style = useCharacterStyle({ character, speaker });
  const actions = useCharacterActions(page, style);
  const voice = useCharacterVoice({
    character,
    refresh: refetch,
    tell: (isOn) => `${t('character.actions.voiceOutput')}: ${t(isOn ? 'common.on' : 'common.off')}`,
  });
  const like = useOptimisticLike({ type: page.isSpeakerPage ? 'speaker' : 'session', id });
  const audio = useFeedAudioPreview({ speakerId: speaker?.id, isActive: isFocused, scope: 'character' });
  const expiry = useVoiceExpiry(speaker, settings);
  const bond = useCharacterIntimacy({ character: character && { id: character.sessionId }, verdict });
  const consecutiveLoginDays = useAppSelector((state) => state.auth.consecutiveLoginDays);
  const scenes = useSceneAvatars()[id] ?? [];

  useFocusEffect(
    useCallback(() => {
      void algoliaInsightsService.logCharacterDetailViewed(id);
    }, [id]),
  );

  async function refresh() {
    setPulled(true);
    await refetch();
    setPulled(false);
  }

  const nickname =
    publicInfo?.creatorNickname || publicInfo?.originalCreatorNickname || t('common.anonymousUser');
  const mode = settings?.conversationMode;
  const modeLabel = MODES[mode as keyof typeof MODES];
  const images = [display.avatarUrl || display.avatarThumbnailUrl, ...scenes.map(({ imageUrl }) => imageUrl)];
  const hasMenu = parts.canSwitchVoice;
  return (
    <>
      <CharacterDetailNavBar
        onEditPress={actions.edit}
        onMorePress={hasMenu ? () => setMenuOpen(true) : null}
      />
      <ScrollView
        showsVerticalScrollIndicator={false}
        stickyHeaderIndices={parts.tabs.length > 1 ? [1] : undefined}
        refreshControl={
          <RefreshControl refreshing={isPulled} onRefresh={refresh} tintColor={palette.primary.main} />
        }
        contentContainerStyle={styles.content}
      >
        <View style={styles.sides}>
          <CharacterHeroSection
            images={[...new Set(images)].filter(Boolean)}
            scenes={scenes.map(({ imageUrl }) => imageUrl)}
            onImagePress={setPreview}
            name={display.displayName}
            engine={engine}
            creatorNickname={parts.canCopy ? nickname : undefined}
            isOfficial={publicInfo?.isOfficial}
            modeLabel={modeLabel && t(modeLabel)}
            likeCount={like.likeCount}
            isLiked={like.isLiked}
            onLikePress={like.toggle}
            captions={[
              ...(expiry ? [expiry] : []),
              ...(engine === 'voicevox' && speaker ? [`CV. ${speaker.label}`] : []),
            ]}
          >
            <CharacterProfileHeader
              tags={getShownTags(settings?.tags, verdict)}
              description={display.personality}
              stats={resolveProfileStats(
                bond.relationship && { ...bond.relationship, streakDays: consecutiveLoginDays },
                like.likeCount,
              )}
            />
          </CharacterHeroSection>
        </View>
        {parts.tabs.length > 1 ? (
          <CharacterDetailTabBar tabs={parts.tabs} active={tab} onPress={setTab} />
        ) : null}
        <View style={[styles.sides, styles.sections]}>
          {tab === 'information' ? (
            <>
              <CharacterAudioPreviewSection audio={audio} engine={engine} expiry={expiry} />
              {settings && !page.isSpeakerPage ? <CharacterSessionInfoSection settings={settings} /> : null}
              {mode === 'japanese-learning' ? (
                <CharacterJapaneseLearningSection level={settings?.japaneseLearningLevel} />
              ) : null}
              {parts.hasStyles && speaker ? (
                <CharacterStyleSection styles={speaker.styles} style={style} />
              ) : null}
              {parts.canCopy ? (
                <PublicCharacterInfoSection
                  creatorNickname={nickname}
                  isOfficial={publicInfo!.isOfficial}
                  isCopying={actions.isCopying}
                  onCopy={actions.copy}
                />
              ) : null}
            </>
          ) : tab === 'intimacy' ? (
            <>
              <CharacterIntimacySection
                {...bond}
                consecutiveLoginDays={consecutiveLoginDays}
                customIntimacyAxes={display.intimacyAxes}
                verdict={verdict}
              />
              {bond.relationship && mode !== 'rpg' && mode !== 'japanese-learning' ? (
                <CharacterIntimacyResponseStyleSection
                  intimacyLevel={bond.relationship.level}
                  levelName={bond.getLevelName(bond.relationship.level)}
                  verdict={verdict}
                  customIntimacyBehaviors={display.intimacyBehaviors}
                />
              ) : null}
            </>
          ) : (
            <CharacterRPGSection character={character!} verdict={verdict} />
          )}
        </View>
      </ScrollView>
      <LiquidGlassSurface fallbackColor={ui.background.default} style={[styles.footer, { paddingBottom }]}>
        <IconTextButton
          fullWidth
          size="large"
          testID="character-start-chat-button"
          title={t('speakers.characterInfo.startChat')}
          disabled={actions.isStarting}
          onPress={actions.start}
          leftIcon={
            <ChatCircleDots
              size={buttonSizeTokens.large.iconSize}
              color={getButtonContentColor(theme, 'primary', actions.isStarting)}
            />
          }
        />
      </LiquidGlassSurface>
      <CharacterActionsBottomSheet
        isVisible={isMenuOpen}
        onClose={() => setMenuOpen(false)}
        parts={parts}
        actions={actions}
        voice={voice}
        voiceEngine={engine}
        creatorNickname={nickname}
      />
      <ImagePreviewModal isVisible={!!preview} imageUrl={preview} onClose={() => setPreview('')} />
    </>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: SPACING.md },
  sides: { paddingHorizontal: SPACING.md },
  sections: { gap: SPACING.md, paddingTop: SPACING.md },
  footer: { paddingHorizontal: SPACING.md, paddingTop: SPACING.md },
});
