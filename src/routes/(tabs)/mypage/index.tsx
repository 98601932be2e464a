export { MyPageScreen as default } from '@/components/account/MyPageScreen';
