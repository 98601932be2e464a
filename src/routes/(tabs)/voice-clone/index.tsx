import { laterScreen } from '@/components/shell/laterScreen';

export default laterScreen(() => import('@/components/shell/UnavailableScreen'), 'UnavailableScreen', {
  title: 'voiceCloning.title',
});
