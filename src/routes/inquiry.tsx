import { laterScreen } from '@/components/shell/laterScreen';

export default laterScreen(() => import('@/components/inquiry/InquiryScreen'), 'InquiryScreen', {
  title: 'inquiry.title',
});
