export { SafeFilterScreen as default } from '@/components/shell/laterScreens';
