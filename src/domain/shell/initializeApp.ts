import type { UnknownAction } from '@reduxjs/toolkit';

import i18n, { initializeLocalization } from '@/i18n';
import { getAuth, onAuthStateChanged, signInAnonymously, type User } from '@/platform/firebase/auth';
import type { Turn } from '@/services/account/accountScope';
import { AppsFlyerService } from '@/services/analytics/appsFlyer';
import { RemoteConfigService } from '@/services/api/remoteConfig';
import { withTimeout } from '@/services/shared/withTimeout';
import { FirstLaunchService } from '@/services/shell/firstLaunch';
import {
  addInitializationError,
  setError,
  setInitializationPhase,
  setInitializing,
  setLaunchInfo,
  setNeedsUpdate,
  setServiceStatus,
} from '@/state/slices/appSlice';
import { store } from '@/state/store';

import { checkNeedsUpdate } from './versionGate';

const STEP_TIMEOUT_MS = 40_000;

type Report = (action: UnknownAction) => void;

/** A browser restores the saved user late. Until the first report nobody can tell that there is none. */
function restoredUser(): Promise<User | null> {
  return new Promise((resolve, reject) => {
    const stop = onAuthStateChanged(
      getAuth(),
      (user) => {
        stop();
        resolve(user);
      },
      (error) => {
        stop();
        reject(error);
      },
    );
  });
}

async function ensureAnonymousAuth(): Promise<void> {
  if (!(await restoredUser())) await signInAnonymously(getAuth());
}

/** Takes the app from its launch to where an account can be prepared. No screen waits for the rest. */
export class InitializeAppUseCase {
  private isLaunchCounted = false;

  /** Never rejects: the screen learns of a failed start from the store. */
  async execute({ isCurrent }: Turn): Promise<void> {
    const report: Report = (action) => {
      if (isCurrent()) store.dispatch(action);
    };
    report(setInitializationPhase('phase1'));
    try {
      await Promise.all([
        withTimeout(this.readLaunchInfo(), STEP_TIMEOUT_MS, 'readLaunchInfo'),
        withTimeout(ensureAnonymousAuth(), STEP_TIMEOUT_MS, 'ensureAuthentication'),
        withTimeout(initializeLocalization(), STEP_TIMEOUT_MS, 'initializeLocalization'),
      ]);
    } catch (error) {
      report(setError(i18n.t('common.error.unknown')));
      report(addInitializationError(String(error)));
      report(setInitializing(false));
      report(setInitializationPhase('error'));
      return;
    }
    report(setServiceStatus({ service: 'auth', status: 'done' }));
    report(setInitializing(false));
    report(setInitializationPhase('complete'));
    if (!isCurrent()) return;
    AppsFlyerService.getInstance()
      .initialize()
      .catch(() => {});
    void this.loadRemoteConfig(report);
  }

  /** Once for each launch: what a later start finds in the store is up to date. */
  private async readLaunchInfo(): Promise<void> {
    if (this.isLaunchCounted) return;
    const launches = FirstLaunchService.getInstance();
    const info = await launches.checkFirstLaunch();
    const launchCount = info.isFirstLaunch ? info.launchCount : await launches.incrementLaunchCount();
    this.isLaunchCounted = true;
    store.dispatch(setLaunchInfo({ ...info, launchCount }));
  }

  private async loadRemoteConfig(report: Report): Promise<void> {
    try {
      await RemoteConfigService.getInstance().initialize();
      report(setServiceStatus({ service: 'remoteConfig', status: 'done' }));
      report(setNeedsUpdate(checkNeedsUpdate()));
    } catch (error) {
      report(setServiceStatus({ service: 'remoteConfig', status: 'error' }));
      report(addInitializationError(`remoteConfig: ${String(error)}`));
    }
  }
}

let initializeApp: InitializeAppUseCase | undefined;
export const getInitializeAppUseCase = () => (initializeApp ??= new InitializeAppUseCase());
