import { UnavailableScreen } from '@/components/shell/UnavailableScreen';

export default function SearchRoute() {
  return <UnavailableScreen title="common.search" />;
}
