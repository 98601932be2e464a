import type { Seed } from '..';
import { CATEGORIES, GIFTS } from './gifts';

/** What can be given. The pictures are the app's own. */
export const seed: Seed = (server) =>
  server.change(({ documents }) => {
    CATEGORIES.forEach((id, index) => documents.set(`giftCategories/${id}`, { sortOrder: index + 1 }));
    for (const { id, names, ...gift } of GIFTS) {
      const localization = Object.fromEntries(
        Object.entries(names).map(([language, name]) => [language, { name }]),
      );
      documents.set(`giftWrappers/${id}`, { ...gift, name: names.en, localization, isActive: true });
    }
  });
