import type { Texts } from '../texts';

export const announcement: Texts['announcement'] = {
  understood: '知道了',
};
