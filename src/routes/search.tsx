import { laterScreen } from '@/components/shell/laterScreen';

export default laterScreen(() => import('@/components/search/SearchScreen'), 'SearchScreen', {
  title: 'common.search',
});
