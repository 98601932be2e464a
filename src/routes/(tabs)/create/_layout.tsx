import { TabStack } from '@/components/shell/TabStack';

export default function CreateTab() {
  return <TabStack title="common.create" />;
}
