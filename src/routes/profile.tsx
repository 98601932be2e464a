import { laterScreen } from '@/components/shell/laterScreen';

export default laterScreen(() => import('@/components/profile/UserProfileScreen'), 'UserProfileScreen', {
  title: 'profile.title',
});
