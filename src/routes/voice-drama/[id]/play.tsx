import { UnavailableScreen } from '@/components/shell/UnavailableScreen';

export default function VoiceDramaPlayerRoute() {
  return <UnavailableScreen title="voiceDrama.title" />;
}
