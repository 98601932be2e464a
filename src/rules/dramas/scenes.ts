import type { VoiceDramaLine, VoiceDramaProgress, VoiceDramaScene } from './drama';

export const sortScenesByOrder = (scenes: readonly VoiceDramaScene[]): VoiceDramaScene[] =>
  [...scenes].sort((a, b) => a.sceneNumber - b.sceneNumber);

type Progress<Field extends keyof VoiceDramaProgress> = Pick<VoiceDramaProgress, Field>;

/** Whether the user may play it; a scene without a price is not free. */
export const isSceneUnlocked = (
  { unlockedSceneKeys }: Progress<'unlockedSceneKeys'>,
  { cost, sceneKey }: Pick<VoiceDramaScene, 'cost' | 'sceneKey'>,
): boolean => cost === 0 || unlockedSceneKeys.includes(sceneKey);

export const isSceneCompleted = (
  { completedSceneKeys }: Progress<'completedSceneKeys'>,
  sceneKey: string,
): boolean => completedSceneKeys.includes(sceneKey);

/** The lines that can be heard, in their order. */
export const buildPlaylist = (lines: readonly VoiceDramaLine[]): VoiceDramaLine[] =>
  lines.filter(({ audioUrl }) => audioUrl).sort((a, b) => a.order - b.order);

/** In milliseconds: somebody draws breath, or somebody else begins to speak. */
const [BREATH, TURN] = [250, 650];

/** So long nothing is heard between two lines. */
export const silenceBefore = (
  { pause, speakerId, type }: Pick<VoiceDramaLine, 'pause' | 'speakerId' | 'type'>,
  before: Pick<VoiceDramaLine, 'speakerId' | 'type'> | undefined,
): number =>
  !before ? 0 : (pause ?? (speakerId === before.speakerId && type === before.type ? BREATH : TURN));

export function findNextScene(
  scenes: readonly VoiceDramaScene[],
  { sceneKey }: Pick<VoiceDramaScene, 'sceneKey'>,
): VoiceDramaScene | undefined {
  const inOrder = sortScenesByOrder(scenes);
  return inOrder[inOrder.findIndex((scene) => scene.sceneKey === sceneKey) + 1];
}
