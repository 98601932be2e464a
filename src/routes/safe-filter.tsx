import { laterScreen } from '@/components/shell/laterScreen';

export default laterScreen(() => import('@/components/safety/SafeFilterScreen'), 'SafeFilterScreen', {
  title: 'common.safeFilter.screenTitle',
});
