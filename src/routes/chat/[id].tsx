import { UnavailableScreen } from '@/components/shell/UnavailableScreen';

export default function ChatRoute() {
  return <UnavailableScreen title="common.talks" />;
}
