import type { PictureFunctions, PictureHttpFunctions } from '@/rules/pictures/functions';

import { paintedAt, pictureOrderAt, type PictureOrder } from '../access/pictures';
import type { FunctionArea, Server } from './types';

/** Loaded with the first picture, not with the app. */
const load = () => import('./pictureOrders');

const idOf = (path: string) => path.slice(path.lastIndexOf('/') + 1);

/** All that there is of a picture whose payment was given back. */
async function forget(server: Server, uid: string, paymentId: string): Promise<void> {
  const places = [paintedAt(uid, paymentId), `users/${uid}/thumbnails/img_${paymentId}_thumb.png`];
  await server.deleteFiles((path) => places.includes(path));
}

export const pictures: FunctionArea<PictureFunctions, PictureHttpFunctions> = {
  callable: {
    onCallCreateImageUploadUrl: async (request, call) => (await load()).openPictureUpload(request, call),
    onCallCreateAvatarUploadUrl: async (request, call) => (await load()).openAvatarUpload(request, call),
  },

  http: {
    wan_image_generate: async (request, call) => (await load()).generateWithWan(request, call),
    pixai_image_create_task: async (request, call) => (await load()).createTask(request, call),
    pixai_image_task_status: async (request, call) => (await load()).tellStatus(request, call),
    qwen_expand_image_prompt: async (request, call) => (await load()).expandPrompt(request, call),
  },

  jobs: {
    paintPicture: {
      work: async (data, call) => (await load()).paintOrdered(data, call),
      failed({ documents }, { uid, id }) {
        const place = pictureOrderAt(String(uid), String(id));
        if (documents.get(place)) documents.merge(place, { status: 'failed' });
      },
    },
    judgePhoto: { work: async (data, call) => (await load()).judgePhoto(data, call) },
  },

  onDocument: {
    async 'users/{uid}/pointRecords/{id}'({ path, after }, server) {
      const { isTakenBack, url } = (after ?? {}) as Partial<PictureOrder>;
      const [, uid = '', , name = ''] = path.split('/');
      // It may come after its payment has gone.
      if (isTakenBack && name.startsWith('picture_') && url !== undefined) {
        await forget(server, uid, name.slice('picture_'.length));
      }
    },

    async 'imageGenerations/{id}'({ path, before, after }, server) {
      if (!before && after?.type === 'image-edit') await (await load()).haveJudged(server, idOf(path));
    },
  },
};
