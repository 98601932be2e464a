import { UnavailableScreen } from '@/components/shell/UnavailableScreen';

export default function CharacterSectionRoute() {
  return <UnavailableScreen title="common.home" />;
}
