import { useRouter } from 'expo-router';
import { useState } from 'react';

/** Whether the chat says that the points have run out. */
export function useChatUI() {
  const router = useRouter();
  const [showNoPointsModal, setShowNoPointsModal] = useState(false);
  return {
    showNoPointsModal,
    setShowNoPointsModal,
    navigateToPointDetail() {
      setShowNoPointsModal(false);
      router.push('/points');
    },
  };
}
