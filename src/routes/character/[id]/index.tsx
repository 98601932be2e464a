import { UnavailableScreen } from '@/components/shell/UnavailableScreen';

export default function CharacterRoute() {
  return <UnavailableScreen title="character.detail.title" />;
}
