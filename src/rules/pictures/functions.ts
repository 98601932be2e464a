import type { CharacterAnswers } from '@/rules/characters/functions';

/** Where one file goes by PUT, and where it is read afterwards. */
export interface UploadTarget {
  uploadUrl: string;
  publicUrl: string;
  objectPath: string;
}

export interface PictureFunctions {
  onCallCreateImageUploadUrl(request: {
    kind: 'generated' | 'thumbnails';
    fileName: string;
    contentType: string;
  }): UploadTarget;
  onCallCreateAvatarUploadUrl(request: {
    contentType: string;
    expectedOwnerUid: string;
  }): UploadTarget & { ownerUid?: string; uploadHeaders?: Record<string, string> };
}

/** What the prompt was composed of, for whoever composes another one of it or reads no prose. */
export interface PictureWish {
  /** As the user saw it: without style, sample and ban. */
  wish: string;
  /** The app's language. */
  language: string;
  /** Those that the words were composed of, as long as the user has left these alone. */
  answers?: CharacterAnswers;
  /** The id of a style sample. */
  sample?: string;
}

interface Paid extends PictureWish {
  /** What the picture is paid with; each payment makes one. */
  payment_id: string;
  /** The picture to start from. */
  base_image_url?: string;
}

export interface WanImageRequest extends Paid {
  prompt: string;
  model: string;
  /** "1024*1024" */
  size: string;
  n: 1;
  prompt_extend: boolean;
  watermark: boolean;
  data_inspection_disable: boolean;
}

export interface PixaiImageRequest extends Paid {
  prompts: string;
  modelVersionId: string;
  aspectRatio: string;
  size: '1k';
  loras?: { modelId: string; weight: number }[];
  negativePrompt?: string;
}

export interface PixaiTask {
  /** "completed", "failed" and "cancelled" end it; any other one, or none, means that it runs. */
  status?: string;
  outputs?: { mediaUrls?: string[]; mediaIds?: string[] };
}

/** The app then creates the task once more without them. */
export const LORAS_REFUSED = 'MODEL_LORA_INCOMPATIBLE';

interface Envelope<Data> {
  success: boolean;
  data?: Data;
  error?: string;
}

/** Asked over HTTP. */
export interface PictureHttpFunctions {
  wan_image_generate(request: WanImageRequest): Envelope<{ results: { url: string }[] }>;
  pixai_image_create_task(request: PixaiImageRequest): Envelope<{ task_id: string }>;
  /** Waits a while for the picture before it answers. */
  pixai_image_task_status(request: { taskId: string }): Envelope<PixaiTask>;
  /** Has a language model write the prompt; without one `success` is false. */
  qwen_expand_image_prompt(request: {
    system_instruction: string;
    messages: { role: string; content: string }[];
    message: string;
  }): Envelope<{ prompt: string }>;
}
