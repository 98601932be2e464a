import { laterScreen } from '@/components/shell/laterScreen';

export default laterScreen(
  () => import('@/components/creation/CharacterCreationScreen'),
  'CharacterCreationScreen',
  { title: 'common.create' },
);
