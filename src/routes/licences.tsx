import { laterScreen } from '@/components/shell/laterScreen';

export default laterScreen(() => import('@/components/settings/LicencesScreen'), 'LicencesScreen', {
  title: 'settings.sections.info.licences',
});
