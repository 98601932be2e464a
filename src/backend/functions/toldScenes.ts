import type { Change } from '../engine/types';
import { textOf } from './chatRequest';

/* What the built-in game master has told somebody, in whatever adventure: the next one begins with something else. */

const placeOf = (uid: string) => `users/${uid}/adventures/told`;

/** The names of the scenes, with blanks between them, the latest last. */
export const readToldScenes = ({ documents }: Change, uid: string): string =>
  textOf(documents.get(placeOf(uid))?.scenes);

export function noteToldScene(change: Change, uid: string, scene: string | undefined): void {
  const known = readToldScenes(change, uid).split(' ');
  if (!scene || known.at(-1) === scene) return;
  const scenes = [...known.filter((other) => other && other !== scene), scene].join(' ');
  change.documents.set(placeOf(uid), { scenes });
}
