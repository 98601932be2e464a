import { laterScreen } from '@/components/shell/laterScreen';

export default laterScreen(
  () => import('@/components/customization/CharacterCustomizeScreen'),
  'CharacterCustomizeScreen',
  { title: 'character.customization.title' },
);
