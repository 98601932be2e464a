import { TabStack } from '@/components/shell/TabStack';

export default function TalksTab() {
  return <TabStack title="common.talks" />;
}
