import { TabStack } from '@/components/shell/TabStack';

export default function MyPageTab() {
  return <TabStack title="common.myPage" />;
}
