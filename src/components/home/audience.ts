import type { HomeSection } from '@/rules/home/homeSection';
import type { HomeAudienceTab } from '@/state/slices/settingsSlice';

/** In the order of their tabs. */
export const AUDIENCES: readonly HomeAudienceTab[] = ['all', 'for-men', 'for-women'];

/** What is left of the sections for this audience. */
export function filterSections(sections: HomeSection[], audience: HomeAudienceTab): HomeSection[] {
  if (audience === 'all') return sections;
  const wanted = audience === 'for-men' ? 'female' : 'male';
  return sections
    .map((section) => ({ ...section, items: section.items.filter(({ gender }) => gender === wanted) }))
    .filter(({ items }) => items.length);
}
