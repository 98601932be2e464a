export { CaptureScreen as default } from '@/components/shell/CaptureScreen';
