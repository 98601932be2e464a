export { TabStack as default } from '@/components/shell/TabStack';
