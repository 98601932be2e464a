import { laterScreen } from '@/components/shell/laterScreen';

export default laterScreen(
  () => import('@/components/dramas/VoiceDramaDetailScreen'),
  'VoiceDramaDetailScreen',
  { title: 'voiceDrama.title' },
);
