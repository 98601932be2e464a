import { useLocalSearchParams, useRouter } from 'expo-router';
import { Play } from 'phosphor-react-native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { Card } from '@/components/shared/Card';
import { IconTextButton } from '@/components/shared/IconTextButton';
import { Notice } from '@/components/shared/Notice';
import { Screen } from '@/components/shared/Screen';
import { useVoiceDramaDetail, useVoiceDramaSceneUnlock } from '@/hooks/dramas/voiceDramas';
import { useTranslation } from '@/i18n';
import type { VoiceDrama, VoiceDramaDetail, VoiceDramaScene } from '@/rules/dramas/drama';
import { isSceneUnlocked, sortScenesByOrder } from '@/rules/dramas/scenes';
import { BORDER_RADIUS, IconSizes, SPACING, useTheme } from '@/theme';

import { DramaCover, DramaFacts, Genre } from './dramaParts';
import { SceneListItem } from './SceneListItem';
import { UnlockConfirmModal } from './UnlockConfirmModal';

/** What a drama is about, who is in it, and its scenes. */
export function VoiceDramaDetailScreen() {
  const { t } = useTranslation();
  const { id } = useLocalSearchParams<{ id: string }>();
  return (
    <Screen from={useVoiceDramaDetail(id)}>
      {(detail) => (detail ? <Drama {...detail} /> : <Notice message={t('voiceDrama.notFound')} />)}
    </Screen>
  );
}

function Drama({ drama, scenes, progress }: VoiceDramaDetail) {
  const { t } = useTranslation();
  const { palette } = useTheme().colors;
  const router = useRouter();
  const { dramaId, characters, description } = drama;
  const [selected, setSelected] = useState<VoiceDramaScene | null>(null);
  const close = () => setSelected(null);

  const play = ({ sceneKey }: VoiceDramaScene) =>
    router.push({ pathname: '/voice-drama/[id]/play', params: { id: dramaId, sceneKey } });
  const open = (scene: VoiceDramaScene) =>
    isSceneUnlocked(progress, scene) ? play(scene) : setSelected(scene);
  const [unlock, isUnlocking] = useVoiceDramaSceneUnlock(dramaId, {
    done(scene) {
      close();
      play(scene);
    },
    onInsufficientPoints: close,
  });

  const inOrder = sortScenesByOrder(scenes);
  const [first] = inOrder;
  return (
    <>
      <DramaHeroSection drama={drama} />
      {first ? (
        <IconTextButton
          fullWidth
          size="large"
          title={first.title}
          leftIcon={<Play size={IconSizes.md} weight="fill" color={palette.primary.contrast} />}
          onPress={() => open(first)}
        />
      ) : null}
      <AppText preset="bodyLarge">{description}</AppText>
      <Card>
        <AppText heading preset="headingSmall">
          {t('voiceDrama.cast')}
        </AppText>
        {characters.map((character) => (
          <View key={character.id}>
            <AppText preset="bodyLargeBold">{character.fullName || character.name}</AppText>
            {character.description ? (
              <AppText preset="bodySmall" color="secondary">
                {character.description}
              </AppText>
            ) : null}
          </View>
        ))}
      </Card>
      <Card>
        <AppText heading preset="headingSmall">
          {t('voiceDrama.scenes')}
        </AppText>
        {inOrder.map((scene) => (
          <SceneListItem key={scene.sceneKey} scene={scene} progress={progress} onPress={open} />
        ))}
      </Card>
      <UnlockConfirmModal scene={selected} isUnlocking={isUnlocking} onConfirm={unlock} onCancel={close} />
    </>
  );
}

function DramaHeroSection({ drama }: { drama: VoiceDrama }) {
  return (
    <>
      <View style={styles.cover}>
        <DramaCover drama={drama} />
      </View>
      <View style={styles.texts}>
        <Genre of={drama} />
        <AppText heading preset="headingLarge">
          {drama.title}
        </AppText>
        {drama.subtitle ? <AppText color="secondary">{drama.subtitle}</AppText> : null}
        <DramaFacts of={drama} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  cover: { borderRadius: BORDER_RADIUS.xxl, overflow: 'hidden' },
  texts: { gap: SPACING.xs },
});
