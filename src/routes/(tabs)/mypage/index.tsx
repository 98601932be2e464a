import { laterScreen } from '@/components/shell/laterScreen';

export default laterScreen(() => import('@/components/account/MyPageScreen'), 'MyPageScreen', {
  title: 'common.myPage',
});
