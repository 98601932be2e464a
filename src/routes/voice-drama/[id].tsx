import { UnavailableScreen } from '@/components/shell/UnavailableScreen';

export default function VoiceDramaRoute() {
  return <UnavailableScreen title="voiceDrama.title" />;
}
