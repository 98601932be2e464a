import { SUPPORTED_LANGUAGES } from '@/constants/languages';

import type { Seed } from '..';
import { GIFTS } from './gifts';

/** In the order in which they are offered. */
const CATEGORIES = ['flowers', 'sweets', 'accessories', 'seasonal', 'luxury', 'limited'];

/** What can be given. The pictures are the app's own. */
export const seed: Seed = (server) =>
  server.change(({ documents }) => {
    CATEGORIES.forEach((id, index) => documents.set(`giftCategories/${id}`, { sortOrder: index + 1 }));
    for (const { id, names: all, ...gift } of GIFTS) {
      const names = all.split(' | ');
      documents.set(`giftWrappers/${id}`, {
        ...gift,
        name: names[SUPPORTED_LANGUAGES.indexOf('en')],
        localization: Object.fromEntries(
          SUPPORTED_LANGUAGES.map((language, index) => [language, { name: names[index] }]),
        ),
        isActive: true,
      });
    }
  });
