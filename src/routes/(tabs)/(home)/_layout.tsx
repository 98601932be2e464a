export { HomeStack as default } from '@/components/home/HomeStack';
