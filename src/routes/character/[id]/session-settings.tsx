import { laterScreen } from '@/components/shell/laterScreen';

export default laterScreen(
  () => import('@/components/customization/CharacterEditScreen'),
  'CharacterEditScreen',
  { title: 'character.sessionInfo.title' },
);
