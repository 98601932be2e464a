import { laterScreen } from '@/components/shell/laterScreen';

export default laterScreen(() => import('@/components/points/PointHistoryScreen'), 'PointHistoryScreen', {
  title: 'points.history.title',
  headerShown: false,
  animation: 'slide_from_bottom',
});
