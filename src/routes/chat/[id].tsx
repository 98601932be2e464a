import { laterScreen } from '@/components/shell/laterScreen';

export default laterScreen(() => import('@/components/chat/ChatScreen'), 'ChatScreen', {
  title: 'common.talks',
  headerShown: false,
});
