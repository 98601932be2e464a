import { setBadge } from '@/platform/notifications';
import { TaskQueue } from '@/rules/shared/taskQueue';

/** The number on the app's icon ends at what was asked for last. */
export class SetAppBadgeCountUseCase {
  private readonly queue = new TaskQueue();

  execute(count: number): Promise<void> {
    const shown = Number.isFinite(count) ? Math.max(0, Math.floor(count)) : 0;
    return this.queue.run('badge', () => setBadge(shown));
  }
}

let setBadgeCount: SetAppBadgeCountUseCase | undefined;
export const getSetAppBadgeCountUseCase = () => (setBadgeCount ??= new SetAppBadgeCountUseCase());
