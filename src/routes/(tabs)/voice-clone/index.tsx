import { laterScreen } from '@/components/shell/laterScreen';

export default laterScreen(() => import('@/components/voice-cloning/VoiceCloneScreen'), 'VoiceCloneScreen', {
  title: 'voiceCloning.title',
});
