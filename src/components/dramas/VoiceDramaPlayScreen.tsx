import { Redirect, useIsFocused, useLocalSearchParams, useRouter } from 'expo-router';
import { ClockCounterClockwise } from 'phosphor-react-native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { BackButton } from '@/components/shared/BackButton';
import { IconTextButton } from '@/components/shared/IconTextButton';
import { Screen } from '@/components/shared/Screen';
import { ScreenLoadingView } from '@/components/shared/ScreenLoadingView';
import { useAudioQueuePlayer, type AudioQueuePlayer } from '@/hooks/dramas/useAudioQueuePlayer';
import { useScenePlayback } from '@/hooks/dramas/useScenePlayback';
import {
  useSceneCompletion,
  useVoiceDramaDetail,
  useVoiceDramaSceneUnlock,
} from '@/hooks/dramas/voiceDramas';
import { useSteady } from '@/hooks/ui/useSteady';
import { useTranslation } from '@/i18n';
import { Picture } from '@/platform/picture';
import type { VoiceDramaDetail, VoiceDramaScene } from '@/rules/dramas/drama';
import { findNextScene, isSceneUnlocked } from '@/rules/dramas/scenes';
import { BORDER_RADIUS, IconSizes, SPACING, useTheme, VISUAL_CARD_MAX_WIDTH } from '@/theme';

import { BacklogModal } from './BacklogModal';
import { Badge } from './dramaParts';
import { DramaPlayer } from './DramaPlayer';
import { ScriptView } from './ScriptView';
import { UnlockConfirmModal } from './UnlockConfirmModal';

/** So long one sees what comes next before it begins, in milliseconds. */
const BETWEEN_SCENES = 5000;

/**
 * Plays one scene, and then the next. One that the user may not hear leads to the page of its drama, where it can be
 * unlocked.
 */
export function VoiceDramaPlayScreen() {
  const { id, sceneKey } = useLocalSearchParams<{ id: string; sceneKey: string }>();
  const detail = useVoiceDramaDetail(id);
  // One for all scenes: browsers of iPhones refuse a new one that no touch has started.
  const player = useAudioQueuePlayer();
  return (
    <Screen header={false} scrolls={false} from={detail}>
      {(found) => {
        const scene = found?.scenes.find((one) => one.sceneKey === sceneKey);
        if (found && scene && isSceneUnlocked(found.progress, scene)) {
          return <Scene key={sceneKey} detail={found} scene={scene} player={player} />;
        }
        // It may have been unlocked just now.
        if (detail.isFetching) return <ScreenLoadingView />;
        return <Redirect href={{ pathname: '/voice-drama/[id]', params: { id } }} />;
      }}
    </Screen>
  );
}

interface SceneProps {
  detail: VoiceDramaDetail;
  scene: VoiceDramaScene;
  player: AudioQueuePlayer;
}

function Scene({ detail: { drama, scenes, progress }, scene, player }: SceneProps) {
  const { t } = useTranslation();
  const { lines, line, index, isQuiet, isPlaying, hasEnded, goTo } = useScenePlayback(scene, player);
  const [isBacklogOpen, setBacklogOpen] = useState(false);

  const complete = useSceneCompletion(drama.dramaId);
  const { end } = useSteady({ end: () => void complete(scene.sceneKey, progress) });
  useEffect(() => {
    if (hasEnded) end();
  }, [hasEnded, end]);

  const next = findNextScene(scenes, scene);

  return (
    <View style={styles.scene}>
      <Header scene={scene} onBacklog={() => setBacklogOpen(true)} />
      <View style={styles.picture}>{scene.imageUrl ? <Picture address={scene.imageUrl} /> : null}</View>
      <ScriptView line={line} onPress={lines[index + 1] && line && (() => goTo(index + 1))} />
      {isQuiet ? (
        <AppText color="secondary" style={styles.quiet}>
          {t(
            hasEnded
              ? 'voiceDrama.completed'
              : line?.audioUrl
                ? 'voiceDrama.readInstead'
                : 'voiceDrama.audioNotReady',
          )}
        </AppText>
      ) : (
        <DramaPlayer
          isPlaying={isPlaying}
          currentIndex={index}
          totalTracks={lines.length}
          onPlayPause={isPlaying ? player.pause : player.resume}
          onPrev={player.prev}
          onNext={player.next}
        />
      )}
      {hasEnded && next ? (
        <NextScene
          dramaId={drama.dramaId}
          scene={next}
          isUnlocked={isSceneUnlocked(progress, next)}
          // Nobody is torn away from what they still read.
          comesByItself={!isQuiet && !isBacklogOpen}
        />
      ) : null}
      <BacklogModal
        visible={isBacklogOpen}
        lines={scene.lines}
        currentLineId={line?.lineId}
        onClose={() => setBacklogOpen(false)}
        onSelectLine={({ lineId }) => goTo(lines.findIndex((one) => one.lineId === lineId))}
      />
    </View>
  );
}

interface NextSceneProps {
  dramaId: string;
  scene: VoiceDramaScene;
  isUnlocked: boolean;
  comesByItself: boolean;
}

/** Leads on to the next scene, which is unlocked here where it has to be. */
function NextScene({ dramaId, scene, isUnlocked, comesByItself }: NextSceneProps) {
  const { t } = useTranslation();
  const router = useRouter();
  const isFocused = useIsFocused();
  const [isAsked, setAsked] = useState(false);
  const close = () => setAsked(false);
  const { play } = useSteady({ play: () => router.setParams({ sceneKey: scene.sceneKey }) });
  const [unlock, isUnlocking] = useVoiceDramaSceneUnlock(dramaId, {
    done: play,
    onInsufficientPoints: close,
  });

  const goesOn = isUnlocked && comesByItself && isFocused;
  useEffect(() => {
    if (!goesOn) return;
    const timer = setTimeout(play, BETWEEN_SCENES);
    return () => clearTimeout(timer);
  }, [goesOn, play]);

  const title = t('voiceDrama.nextScene', { title: scene.title });
  const price = t('voiceDrama.costPoints', { points: scene.cost });
  return (
    <>
      <IconTextButton
        fullWidth
        title={isUnlocked ? title : `${title} (${price})`}
        onPress={isUnlocked ? play : () => setAsked(true)}
      />
      <UnlockConfirmModal
        scene={isAsked ? scene : null}
        isUnlocking={isUnlocking}
        onConfirm={unlock}
        onCancel={close}
      />
    </>
  );
}

function Header({ scene, onBacklog }: { scene: VoiceDramaScene; onBacklog: () => void }) {
  const { t } = useTranslation();
  const router = useRouter();
  const { palette } = useTheme().colors;
  return (
    <View style={styles.header}>
      <BackButton onPress={() => router.back()} />
      <View style={styles.title}>
        <Badge text={scene.sceneKey} />
        <AppText heading preset="headingSmall" numberOfLines={1}>
          {scene.title}
        </AppText>
      </View>
      <IconTextButton
        title={t('voiceDrama.backlog')}
        variant="ghost"
        size="compact"
        leftIcon={<ClockCounterClockwise size={IconSizes.sm} color={palette.primary.text} />}
        onPress={onBacklog}
      />
    </View>
  );
}

const PICTURE_RATIO = 620 / 750;

const styles = StyleSheet.create({
  scene: {
    flex: 1,
    gap: SPACING.md,
    width: '100%',
    maxWidth: VISUAL_CARD_MAX_WIDTH,
    alignSelf: 'center',
    padding: SPACING.md,
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: SPACING.xs },
  title: { flex: 1 },
  // It leaves the room that the words need.
  picture: {
    flex: 1,
    alignSelf: 'center',
    width: '76%',
    maxWidth: 360,
    maxHeight: 360 / PICTURE_RATIO,
    borderRadius: BORDER_RADIUS.xxxl,
    overflow: 'hidden',
  },
  quiet: { textAlign: 'center' },
});
