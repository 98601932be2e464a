import { laterScreen } from '@/components/shell/laterScreen';

export default laterScreen(
  () => import('@/components/characters/CharacterInfoScreen'),
  'CharacterInfoScreen',
  { title: 'character.detail.title', headerShown: false },
);
