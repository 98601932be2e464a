import { composeAvatarInstruction, forbidNudity } from '@/content/picturePrompt';
import { getAuth } from '@/platform/firebase/auth';
import {
  LORAS_REFUSED,
  type PictureHttpFunctions,
  type PictureWish,
  type PixaiImageRequest,
} from '@/rules/pictures/functions';
import {
  DEFAULT_PIXAI_NEGATIVE_PROMPT,
  migrateModelId,
  type PraxelImageSettings,
} from '@/rules/pictures/praxelImage';
import { assertCurrent, whileCurrent, type AccountScope } from '@/services/account/accountScope';
import { ApiError, createApiClient, getCloudFunctionsBaseUrl, type ApiClient } from '@/services/api';
import { logger } from '@/services/shared/logger';

/** From one question after a task to the next one. */
const POLL_INTERVAL = 15_000;
const MOST_POLLS = 20;

const FAILED = 'common.error.imageGeneration.generationFailed';
const NOT_FOUND = 'common.error.imageGeneration.imageNotFound';

/** Where the PRAXEL IMAGE service shows pictures that it names by an id alone. */
const mediaSite = process.env.EXPO_PUBLIC_PICTURE_MEDIA_SITE?.trim().replace(/\/+$/, '');

export interface PictureRequest extends PictureWish {
  /** What it is paid with. */
  paymentId: string;
  /** The address of the photo that it starts from. */
  photoUrl?: string;
  /** Without them the standard model makes it. */
  praxel?: PraxelImageSettings;
}

type Client = ApiClient<PictureHttpFunctions>;

export const pictureClient = (account: AccountScope): Client =>
  createApiClient(getCloudFunctionsBaseUrl(), {
    getToken: async () => getAuth().currentUser?.getIdToken(),
    assertCurrent: () => assertCurrent(account),
  });

/** The fields that both models have, and all that the user doesn't see of the prompt. */
function describe({ paymentId, photoUrl, praxel: _praxel, ...wish }: PictureRequest) {
  const prompt = composeAvatarInstruction({
    wish: wish.wish,
    sample: wish.sample,
    gender: wish.answers?.gender,
    hasPhoto: !!photoUrl,
  });
  return {
    prompt,
    fields: { ...wish, payment_id: paymentId, ...(photoUrl && { base_image_url: photoUrl }) },
  };
}

async function askStandard(client: Client, request: PictureRequest): Promise<string> {
  const { prompt, fields } = describe(request);
  const answer = await client.post('wan_image_generate', {
    prompt,
    model: 'wan2.7-image',
    size: '1024*1024',
    n: 1,
    prompt_extend: true,
    watermark: false,
    data_inspection_disable: false,
    ...fields,
  });
  const url = answer?.success === true ? answer.data?.results?.[0]?.url : undefined;
  if (!url) throw new Error(answer?.error || FAILED);
  return url;
}

async function createTask(client: Client, request: PixaiImageRequest): Promise<string> {
  try {
    return readTask(await client.post('pixai_image_create_task', request));
  } catch (error) {
    if (!(error instanceof ApiError && error.code === LORAS_REFUSED && request.loras)) throw error;
    logger.warn('PICTURE_WITHOUT_LORAS', error);
    const { loras: _refused, ...rest } = request;
    return readTask(await client.post('pixai_image_create_task', rest));
  }
}

function readTask(answer: ReturnType<PictureHttpFunctions['pixai_image_create_task']>): string {
  // Some back ends answer without the envelope.
  const id = answer?.data?.task_id ?? (answer as { task_id?: string } | undefined)?.task_id;
  if (answer?.success !== true || !id) throw new Error(answer?.error || FAILED);
  return id;
}

async function askPraxel(
  account: AccountScope,
  client: Client,
  request: PictureRequest,
  { modelId, loras, aspectRatio, negativePrompt }: PraxelImageSettings,
): Promise<string> {
  const { prompt, fields } = describe(request);
  const taskId = await createTask(client, {
    prompts: prompt,
    modelVersionId: migrateModelId(modelId),
    aspectRatio,
    size: '1k',
    ...(loras.length && { loras: loras.map(({ loraId, weight }) => ({ modelId: loraId, weight })) }),
    negativePrompt: forbidNudity(negativePrompt.trim() || DEFAULT_PIXAI_NEGATIVE_PROMPT),
    ...fields,
  });
  for (let poll = 1; poll <= MOST_POLLS; poll++) {
    const began = Date.now();
    const answer = await client.post('pixai_image_task_status', { taskId });
    const task = answer?.data ?? (answer as typeof answer.data);
    if (task?.status === 'completed') return findMedia(task.outputs);
    if (task?.status === 'failed' || task?.status === 'cancelled') throw new Error(answer?.error || FAILED);
    // The back end may have waited itself.
    const rest = Math.min(POLL_INTERVAL, Math.max(0, began + POLL_INTERVAL - Date.now()));
    if (poll < MOST_POLLS) await whileCurrent(account, () => new Promise((later) => setTimeout(later, rest)));
  }
  throw new Error(FAILED);
}

function findMedia({ mediaUrls = [], mediaIds = [] }: { mediaUrls?: string[]; mediaIds?: string[] } = {}) {
  if (mediaUrls[0]) return mediaUrls[0];
  if (!mediaIds[0] || !mediaSite) throw new Error(NOT_FOUND);
  return `${mediaSite}/v1/media/${mediaIds[0]}/image`;
}

/** Has a picture made for a payment, and gives the address where it waits. */
export function requestPicture(account: AccountScope, request: PictureRequest): Promise<string> {
  const client = pictureClient(account);
  return request.praxel ? askPraxel(account, client, request, request.praxel) : askStandard(client, request);
}
