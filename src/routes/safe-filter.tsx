export { SafeFilterScreen as default } from '@/components/safety/SafeFilterScreen';
