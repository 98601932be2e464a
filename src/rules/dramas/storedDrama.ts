import { timestampToMillis } from '@/rules/shared/timestamps';

import type { VoiceDrama, VoiceDramaLine, VoiceDramaProgress, VoiceDramaScene } from './drama';

type Stored = Record<string, any>;

const oneOf = <Value extends string>(values: readonly Value[], value: unknown, otherwise: Value): Value =>
  values.find((known) => known === value) ?? otherwise;

const STATUSES = ['published', 'archived', 'draft'] as const;
const LINE_TYPES = ['dialogue', 'monologue', 'letter'] as const;

export function mapDrama(stored: Stored, dramaId: string): VoiceDrama {
  const { publishedAt, ...drama } = stored;
  return {
    ...(drama as VoiceDrama),
    dramaId,
    characters: drama.characters ?? [],
    status: oneOf(STATUSES, drama.status, 'draft'),
    ...(publishedAt && { publishedAt: timestampToMillis(publishedAt, 0) }),
    createdAt: timestampToMillis(drama.createdAt, 0),
    updatedAt: timestampToMillis(drama.updatedAt, 0),
  };
}

export const mapScene = (stored: Stored): VoiceDramaScene => ({
  ...(stored as VoiceDramaScene),
  lines: (stored.lines ?? []).map((line: VoiceDramaLine) => ({
    ...line,
    type: oneOf(LINE_TYPES, line.type, 'dialogue'),
  })),
});

/** Also of a drama that the user has never touched, which has none. */
export const mapProgress = (stored: Stored | undefined, dramaId: string): VoiceDramaProgress => ({
  ...stored,
  dramaId,
  unlockedSceneKeys: stored?.unlockedSceneKeys ?? [],
  completedSceneKeys: stored?.completedSceneKeys ?? [],
  totalSpentPoints: stored?.totalSpentPoints ?? 0,
  updatedAt: timestampToMillis(stored?.updatedAt, 0),
});
