import { TabStack } from '@/components/shell/TabStack';

export default function VoiceCloneTab() {
  return <TabStack title="voiceCloning.title" />;
}
