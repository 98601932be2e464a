import { laterScreen } from '@/components/shell/laterScreen';

export default laterScreen(() => import('@/components/dramas/VoiceDramaPlayScreen'), 'VoiceDramaPlayScreen', {
  title: 'voiceDrama.title',
  headerShown: false,
  animation: 'slide_from_bottom',
});
