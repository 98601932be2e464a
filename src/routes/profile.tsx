export { UserProfileScreen as default } from '@/components/shell/laterScreens';
