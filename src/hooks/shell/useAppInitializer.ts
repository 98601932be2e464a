import { useEffect, useRef } from 'react';

import { getInitializeAppUseCase } from '@/domain/shell/initializeApp';
import { restartInitialization } from '@/state/slices/appSlice';
import { useAppDispatch, useAppSelector } from '@/state/store';

/** Whoever leaves an account gets a new one by themselves, which takes a moment. */
const PATIENCE_MS = 10_000;

/** Starts the app, and again whenever `restartInitialization` asks for it. */
export function useAppInitializer(): void {
  const dispatch = useAppDispatch();
  const run = useRef<object | null>(null);
  const isDue = useAppSelector(({ app }) => app.initialization.phase === 'idle');
  /** The account is gone, for example because it was deleted on another device. */
  const isDeserted = useAppSelector(
    ({ app, auth }) => app.initialization.phase === 'complete' && auth.isInitialized && !auth.user,
  );

  useEffect(() => {
    if (!isDue) return;
    const mine = (run.current = {});
    void getInitializeAppUseCase().execute({ isCurrent: () => run.current === mine });
  }, [isDue]);

  useEffect(
    () => () => {
      run.current = null;
    },
    [],
  );

  useEffect(() => {
    if (!isDeserted) return;
    const timer = setTimeout(() => dispatch(restartInitialization()), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, [isDeserted, dispatch]);
}
