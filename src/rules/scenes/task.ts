import { isRecord } from '@/rules/shared/values';
import { timestampToMillis } from '@/rules/shared/timestamps';

/** Width by height of all pictures of scenes. */
export const SCENE_IMAGE_ASPECT_RATIO = 16 / 9;

/** A picture that was ordered in a chat, `chatSceneImageGenerations/{id}`, as the app reads it. */
export interface SceneImageTask {
  id: string;
  /** The reply that it belongs to. */
  messageId: string;
  /** "pending", "completed", "failed", or whatever else the back end says. */
  status: string;
  imageUrl: string;
  prompt: string;
  /** Milliseconds. */
  createdAt: number;
  /** Kept for good; only such a picture can become one of the character's own. */
  isPersistent: boolean;
  /** The app's own painter made it, and can draw the same face another time. */
  hasFace: boolean;
  /** Where in it the character is, from 0 at the left to 1. */
  focus: number;
  /** Given back after a failure. */
  refundedPoints: number;
  /** Why, as a text that the app has in every language; empty when there is nothing to say. */
  failure: string;
}

/** A finished one. */
export type SceneImageHistoryItem = Pick<
  SceneImageTask,
  'id' | 'imageUrl' | 'prompt' | 'createdAt' | 'isPersistent'
>;

/** The app's own painter leaves room for the place; others put people in the middle. */
const PAINTED_FOCUS = 0.35;
const LASTING = ['cloudflare-r2', 'firebase-storage'];
const textOf = (value: unknown) => (typeof value === 'string' ? value : '');

export function readSceneImageTask(id: string, stored: Record<string, unknown>): SceneImageTask {
  const { metadata, status, refundedPoints } = stored;
  return {
    id,
    messageId: textOf(stored.messageId),
    status: textOf(status) || 'pending',
    imageUrl: textOf(stored.imageUrl),
    prompt: textOf(stored.prompt),
    createdAt: timestampToMillis(stored.createdAt, Date.now()),
    isPersistent: isRecord(metadata) && LASTING.includes(textOf(metadata.storageType)),
    hasFace: isRecord(stored.recipe),
    focus: isRecord(stored.recipe) ? PAINTED_FOCUS : 0.5,
    refundedPoints: typeof refundedPoints === 'number' ? refundedPoints : 0,
    failure: textOf(stored.failure),
  };
}

export const isBeingMade = ({ status }: Pick<SceneImageTask, 'status'>): boolean =>
  status !== 'completed' && status !== 'failed';
