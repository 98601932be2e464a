export { BlockedUsersScreen as default } from '@/components/talks/BlockedUsersScreen';
