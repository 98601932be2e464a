export { TalksScreen as default } from '@/components/talks/TalksScreen';
