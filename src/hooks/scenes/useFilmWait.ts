import { useAiListeners } from '@/hooks/launch/useAiListeners';
import { useTranslation } from '@/i18n';
import { estimateSceneVideoDurationMs, type SceneVideoOptions } from '@/rules/scenes/video';

/** How long a film takes, in milliseconds and in words. */
export function useFilmWait(
  { resolution, duration }: Pick<SceneVideoOptions, 'resolution' | 'duration'>,
  inMinutes: 'chat.sceneVideo.eta' | 'chat.sceneVideo.generatingHint',
): { wait: number; told: string } {
  const { t } = useTranslation();
  const { data: listeners } = useAiListeners();
  const wait = estimateSceneVideoDurationMs(resolution, duration, listeners?.isHosted === false);
  const minutes = Math.round(wait / 60_000);
  return { wait, told: minutes ? t(inMinutes, { minutes }) : t('chat.sceneVideo.soon') };
}
