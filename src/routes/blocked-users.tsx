import { laterScreen } from '@/components/shell/laterScreen';

export default laterScreen(() => import('@/components/talks/BlockedUsersScreen'), 'BlockedUsersScreen', {
  title: 'settings.block.title',
});
