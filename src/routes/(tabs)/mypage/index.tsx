export { MyPageScreen as default } from '@/components/shell/laterScreens';
