import { fitPicture } from '@/platform/pictureSize';
import { kindOfPicture } from '@/rules/pictures/kind';

import { isPainterThere } from '../ai/model';
import { paintByModel } from '../ai/pictures';
import type { Painted, PaintOrder } from './painting';
import { FunctionError } from './types';

/** In pixels. */
const SIZES = {
  '1:1': { width: 1024, height: 1024 },
  '9:16': { width: 1024, height: 1820 },
  '16:9': { width: 1820, height: 1024 },
};

/**
 * Has a picture made by whoever paints here: the image model, which gets the instruction with the fixed ban at its end,
 * else the app's own painter, who gets the order itself.
 */
export async function drawPicture(instruction: string, order: PaintOrder): Promise<Painted> {
  const { shape = '1:1', photo } = order;
  if (await isPainterThere()) {
    const made = await paintByModel({ prompt: instruction, shape, photo });
    if (made) {
      // An error page is no picture.
      if (!kindOfPicture(made)) throw new FunctionError('internal', 'NO_PICTURE');
      return { bytes: await fitPicture(made, SIZES[shape]), contentType: 'image/png' };
    }
  }
  // Whom the painter knows needn't be painted over.
  return (await import('./painting')).paint(order.known ? { ...order, photo: undefined } : order);
}
