import { collection, doc, getFirestore, limit, orderBy, query, where } from '@/platform/firebase/firestore';
import type { SceneImageRequest, SceneVideoRequest } from '@/rules/scenes/functions';
import { readSceneImageTask, type SceneImageTask } from '@/rules/scenes/task';
import type { AccountScope } from '@/services/account/accountScope';
import { callFunction } from '@/services/api';
import { audited } from '@/services/api/audited';

/** Failed ones and those that are being made are among them. */
const MOST_TASKS = 40;

const at = (operation: string) => audited(`services/repositories/SceneMediaRepository:${operation}`);
const tasks = () => collection(getFirestore(), 'chatSceneImageGenerations');

/** Pictures and films of a chat's scenes. The back end makes them, charges for them and puts them into the messages. */
export const sceneMediaRepository = {
  createSceneImageTask: (account: AccountScope, request: SceneImageRequest) =>
    callFunction(account, 'onCallCreateSceneImageTask', request),

  createSceneVideoTask: (account: AccountScope, request: SceneVideoRequest) =>
    callFunction(account, 'onCallCreateSceneVideoTask', request),

  /** The pictures that were ordered in a chat, newest first: what is being made, what has failed, and what is there. */
  followTasks(
    { userId }: AccountScope,
    sessionId: string,
    next: (found: SceneImageTask[]) => void,
    fail: (error: Error) => void,
  ): () => void {
    const ofChat = query(
      tasks(),
      where('userId', '==', userId),
      where('sessionId', '==', sessionId),
      orderBy('createdAt', 'desc'),
      limit(MOST_TASKS),
    );
    return at('subscribeToHistory').onSnapshot(
      ofChat,
      (found) => next(found.docs.map((one) => readSceneImageTask(one.id, one.data()))),
      fail,
    );
  },

  /** Follows one of them from when it is there. */
  watchTask(taskId: string, next: (task: SceneImageTask) => void, fail: (error: Error) => void): () => void {
    return at('watchTaskStatus').onSnapshot(
      doc(tasks(), taskId),
      (found) => {
        const data = found.data();
        if (data) next(readSceneImageTask(taskId, data));
      },
      fail,
    );
  },
};
