import { Image as PictureIcon, WarningCircle } from 'phosphor-react-native';
import { use } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { IconTextButton } from '@/components/shared/IconTextButton';
import { SceneMediaContext } from '@/hooks/scenes/sceneMedia';
import { isTextKey, useTranslation } from '@/i18n';
import type { InteractionPair } from '@/rules/chat/pairs';
import { isBeingMade, SCENE_IMAGE_ASPECT_RATIO, type SceneImageTask } from '@/rules/scenes/task';
import { BORDER_RADIUS, SPACING, useTheme } from '@/theme';

import { ChatSceneImageButton } from './ChatSceneImageButton';
import { ChatSceneImageViewer } from './ChatSceneImageViewer';

/** The picture of an exchange: offered, on its way, or there. */
export function SceneArea({ exchange }: { exchange: InteractionPair }) {
  const media = use(SceneMediaContext);
  const { assistantMessages } = exchange;
  const pictured = assistantMessages.find(({ metadata }) => metadata?.sceneImageUrl);
  if (pictured) return <ChatSceneImageViewer key={pictured.metadata!.sceneImageUrl} message={pictured} />;
  if (!media) return null;
  const isHere = (id: string | null | undefined) => assistantMessages.some((message) => message.id === id);
  const task = media.tasks.find(({ messageId }) => isHere(messageId));
  if (isHere(media.ordered.image) || (task && isBeingMade(task))) return <SceneImageGenerating />;
  if (task?.status === 'failed') return <Failure task={task} />;
  if (task) {
    // The message itself hears of its picture a moment later.
    const message = assistantMessages.find(({ id }) => id === task.messageId)!;
    const metadata = { ...message.metadata, sceneImageUrl: task.imageUrl };
    return <ChatSceneImageViewer key={task.imageUrl} message={{ ...message, metadata }} />;
  }
  return isHere(media.offered) ? <ChatSceneImageButton onPress={() => media.ask(media.offered!)} /> : null;
}

/** It takes the room that the picture will need, so that nothing moves when that comes. */
function SceneImageGenerating() {
  const { t } = useTranslation();
  const { nuvel, palette } = useTheme().colors;
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={t('chat.sceneComposer.generating')}
      style={[styles.generating, { backgroundColor: nuvel.softPrimary }]}
    >
      <PictureIcon size={32} color={palette.primary.text} />
      <ActivityIndicator color={palette.primary.text} />
      <AppText preset="bodyMediumBold" style={styles.centred}>
        {t('chat.sceneComposer.generating')}
      </AppText>
      <AppText preset="bodySmall" color="secondary" style={styles.centred}>
        {t('chat.sceneComposer.continueChat')}
      </AppText>
    </View>
  );
}

function Failure({ task }: { task: SceneImageTask }) {
  const { t } = useTranslation();
  const { palette, ui } = useTheme().colors;
  const media = use(SceneMediaContext)!;
  return (
    <View style={[styles.failure, { backgroundColor: ui.background.paper }]}>
      <WarningCircle size={20} color={palette.error.text} />
      <View role="alert" style={styles.rest}>
        <AppText preset="bodySmallBold">{t('chat.sceneComposer.failed')}</AppText>
        {isTextKey(task.failure) ? (
          <AppText preset="bodySmall" color="secondary">
            {t(task.failure)}
          </AppText>
        ) : null}
        {task.refundedPoints ? (
          <AppText preset="bodySmall" color="secondary">
            {t('chat.sceneVideo.refunded', { points: task.refundedPoints })}
          </AppText>
        ) : null}
      </View>
      <IconTextButton
        size="compact"
        variant="secondary"
        title={t('chat.sceneVideo.retry')}
        // Another order is on its way.
        disabled={media.ordered.image !== null}
        onPress={() => media.ask(task.messageId)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  generating: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.sm,
    aspectRatio: SCENE_IMAGE_ASPECT_RATIO,
    padding: SPACING.sm,
    borderRadius: BORDER_RADIUS.xxl,
  },
  centred: { textAlign: 'center' },
  failure: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.sm,
    padding: SPACING.sm,
    borderRadius: BORDER_RADIUS.md,
  },
  rest: { flex: 1 },
});
