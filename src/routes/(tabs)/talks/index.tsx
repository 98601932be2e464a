export { TalksScreen as default } from '@/components/shell/laterScreens';
