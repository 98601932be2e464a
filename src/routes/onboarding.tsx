export { HomeRedirect as default } from '@/components/shell/HomeRedirect';
