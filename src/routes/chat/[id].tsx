export { ChatScreen as default } from '@/components/shell/laterScreens';
