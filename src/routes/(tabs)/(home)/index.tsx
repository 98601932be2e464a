export { SpeakerListScreen as default } from '@/components/home/SpeakerListScreen';
