export { UnavailableScreen as default } from '@/components/shell/UnavailableScreen';
