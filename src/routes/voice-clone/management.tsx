import { laterScreen } from '@/components/shell/laterScreen';

export default laterScreen(
  () => import('@/components/voice-cloning/VoiceCloneManagementScreen'),
  'VoiceCloneManagementScreen',
  {
    title: 'voiceCloning.management.title',
  },
);
