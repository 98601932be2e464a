import { UnavailableScreen } from '@/components/shell/UnavailableScreen';

export default function PointHistoryRoute() {
  return <UnavailableScreen title="points.history.title" />;
}
