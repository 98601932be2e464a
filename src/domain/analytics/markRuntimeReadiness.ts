import { observability } from '@/platform/observability';
import type { FlowHandle } from '@/services/analytics/flowRecorder';

import { getMeasureLocalFlowUseCase } from './measureLocalFlow';

export type Landing = 'home' | 'onboarding';

/** Notices when the app has started: its shell stands, and the first screen has its data. */
export class MarkRuntimeReadinessUseCase {
  private launch: FlowHandle | null = null;
  private isShellReady = false;
  private landing: Landing | null = null;
  private isInteractive = false;

  constructor(private readonly flows = getMeasureLocalFlowUseCase()) {}

  beginLaunch(): void {
    this.launch ??= this.flows.begin('cold_launch');
  }

  shellReady(): void {
    if (this.isShellReady) return;
    this.isShellReady = true;
    void observability.logEvent('app_shell_ready', { readiness: 'app-shell' });
    this.commit();
  }

  /** The first landing counts. */
  landingReady(landing: Landing): void {
    this.landing ??= landing;
    this.commit();
  }

  private commit(): void {
    if (!this.isShellReady || !this.landing || this.isInteractive) return;
    this.isInteractive = true;
    this.flows.interactive(this.launch);
    void observability.markInteractive(this.landing, { readiness: 'landing-data' });
  }
}

let markReadiness: MarkRuntimeReadinessUseCase | undefined;
export const getMarkRuntimeReadinessUseCase = () => (markReadiness ??= new MarkRuntimeReadinessUseCase());
