export const DEFAULT_PIXAI_NEGATIVE_PROMPT =
  'lowres, bad anatomy, bad hands, missing fingers, extra digits, blur, watermark, signature, jpeg artifacts';
