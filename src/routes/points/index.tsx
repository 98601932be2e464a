import { laterScreen } from '@/components/shell/laterScreen';

export default laterScreen(() => import('@/components/points/PointDetailScreen'), 'PointDetailScreen', {
  title: 'points.title',
});
