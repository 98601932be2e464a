import type { SceneFunctions } from '@/rules/scenes/functions';

import type { FunctionArea } from './types';

/** Loaded with the first picture of a chat, not with the app. */
const load = () => import('./sceneOrders');
const loadFilms = () => import('./sceneFilms');

export const scenes: FunctionArea<SceneFunctions> = {
  callable: {
    onCallCreateSceneImageTask: async (data, call) => (await load()).orderPicture(data, call),
    onCallCreateSceneVideoTask: async (data, call) => (await loadFilms()).orderFilm(data, call),
  },
  jobs: {
    drawScene: {
      work: async (data, call) => (await load()).drawScene(data, call),
      failed({ documents }, { taskId, price }) {
        const place = `chatSceneImageGenerations/${taskId}`;
        if (documents.get(place)) documents.merge(place, { status: 'failed', refundedPoints: price });
      },
    },
    filmScene: {
      work: async (data, call) => (await loadFilms()).filmScene(data, call),
      failed({ tree }, { record, price }) {
        if (!tree.get(`${record}/sceneImageUrl`)) return;
        tree.set(`${record}/sceneVideoStatus`, 'failed');
        tree.set(`${record}/sceneVideoRefundedPoints`, price);
      },
    },
  },
  onDocument: {
    /** A picture that came after its reply had been deleted is nobody's. */
    async 'chatSceneImageGenerations/{id}'({ path, after }, server) {
      if (after?.status !== 'failed') return;
      const id = path.slice(path.lastIndexOf('/') + 1);
      await server.deleteFile(`chatImages/${after.userId}/${after.sessionId}/scene_${id}.png`);
    },
  },
  onNode: {
    /**
     * With the messages of a chat go the pictures that were ordered there, also where they stand beside a character's own.
     * Their files are deleted with the others.
     */
    async 'users/{uid}/chatSessions/{id}/interactions'({ path, value }, server) {
      const [, userId, , sessionId, , message] = path.split('/');
      if (message || value !== null) return;
      await server.change(({ documents }) => {
        const tasks = documents.list('chatSceneImageGenerations', { userId, sessionId });
        const gone = tasks.map(({ id }) => id);
        tasks.forEach((task) => documents.delete(task.path));
        if (!gone.length) return;
        for (const { path: character, data } of documents.list(`users/${userId}/characterSceneAvatars`)) {
          const images = (data.images ?? []) as { generationId: string }[];
          const left = images.filter(({ generationId }) => !gone.includes(generationId));
          if (left.length < images.length) documents.merge(character, { images: left });
        }
      });
    },
  },
};
