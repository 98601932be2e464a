import { laterScreen } from '@/components/shell/laterScreen';

export default laterScreen(
  () => import('@/components/sections/SectionCharactersScreen'),
  'SectionCharactersScreen',
  { title: 'home.seeAll' },
);
