import { router } from 'expo-router';

import { dialogQueue, type DialogRequest } from '@/platform/dialog';

import { NoPointsModal } from './NoPointsModal';

/** What `showNoPoints` asks for. */
export const NoPointsDialog = ({ request, isVisible }: { request: DialogRequest; isVisible: boolean }) => (
  <NoPointsModal
    visible={isVisible}
    requiredPoints={request.noPoints?.price}
    onClose={() => dialogQueue.settle(request)}
    onNavigateToPoints={() => router.navigate('/points')}
  />
);
