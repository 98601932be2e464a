export { HomeStackLayout as default } from '@/components/home/HomeStackLayout';
