import { useEffect, useState } from 'react';

import { subscribeAppState } from '@/services/shared/appState';

/** 17 December 2026 is 20261217. */
function readToday(): number {
  const today = new Date();
  return today.getFullYear() * 10_000 + (today.getMonth() + 1) * 100 + today.getDate();
}

/** The day on which the app last came to the front: nothing is mixed anew while one looks. */
export function useToday(): number {
  const [today, setToday] = useState(readToday);
  useEffect(() => {
    const subscription = subscribeAppState((state) => {
      if (state === 'active') setToday(readToday());
    });
    return () => subscription.remove();
  }, []);
  return today;
}
