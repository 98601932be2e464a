import { laterScreen } from '@/components/shell/laterScreen';

export default laterScreen(
  () => import('@/components/voice-cloning/VoiceCloneStatusScreen'),
  'VoiceCloneStatusScreen',
  {
    title: 'voiceCloning.status.title',
  },
);
