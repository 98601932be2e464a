import { laterScreen } from '@/components/shell/laterScreen';

export default laterScreen(() => import('@/components/talks/TalksScreen'), 'TalksScreen', {
  title: 'common.talks',
});
