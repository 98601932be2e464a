import './app';

import type { Search } from '@/rules/search/searchIndex';

const side: { search: Search } =
  process.env.EXPO_PUBLIC_BACKEND === 'firebase' ? require('@/platform/search') : require('@/backend/search');

export const { search } = side;
