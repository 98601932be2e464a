export { BlockedUsersScreen as default } from '@/components/shell/laterScreens';
