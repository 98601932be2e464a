import { useCallback, useEffect, useRef } from 'react';
import { useStore } from 'react-redux';

import { getInitializeAppUseCase } from '@/domain/shell/initializeApp';
import { restartInitialization } from '@/state/slices/appSlice';
import { useAppSelector, type RootState } from '@/state/store';

/** Whoever leaves an account gets a new one by themselves, which takes a moment. */
const PATIENCE_MS = 10_000;

/** Starts the app. Gives back how to start it again after a failure. */
export function useAppInitializer(): () => void {
  const { dispatch, getState } = useStore<RootState>();
  const run = useRef<object | null>(null);
  /** The account is gone, for example because it was deleted on another device. */
  const isDeserted = useAppSelector(
    ({ app, auth }) => app.initialization.phase === 'complete' && auth.isInitialized && !auth.user,
  );

  const start = useCallback(() => {
    const mine = (run.current = {});
    void getInitializeAppUseCase().execute(() => run.current === mine);
  }, []);

  const restart = useCallback(() => {
    dispatch(restartInitialization());
    start();
  }, [dispatch, start]);

  useEffect(() => {
    start();
    return () => {
      run.current = null;
    };
  }, [start]);

  useEffect(() => {
    if (!isDeserted) return;
    const timer = setTimeout(restart, PATIENCE_MS);
    return () => clearTimeout(timer);
  }, [isDeserted, restart]);

  return () => {
    if (getState().app.initialization.phase === 'error') restart();
  };
}
