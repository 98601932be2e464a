import { laterScreen } from '@/components/shell/laterScreen';

export default laterScreen(() => import('@/components/dramas/VoiceDramaListScreen'), 'VoiceDramaListScreen', {
  title: 'voiceDrama.title',
});
