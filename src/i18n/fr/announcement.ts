import type { Texts } from '../texts';

export const announcement: Texts['announcement'] = {
  understood: 'Compris',
};
