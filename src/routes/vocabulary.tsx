import { laterScreen } from '@/components/shell/laterScreen';

export default laterScreen(() => import('@/components/vocabulary/VocabularyScreen'), 'VocabularyScreen', {
  title: 'japaneseLearning.vTitle',
});
