import { appVersion } from '@/platform/buildSettings';
import { RemoteConfigService } from '@/services/api/remoteConfig';

const partsOf = (version: string) => version.split('.').map((part) => Number(part) || 0);

/** -1 when the first version is the older one, 1 when it is the newer one. */
export function compareVersions(first: string, second: string): -1 | 0 | 1 {
  const [a, b] = [partsOf(first), partsOf(second)];
  for (let index = 0; index < Math.max(a.length, b.length); index += 1) {
    const difference = (a[index] ?? 0) - (b[index] ?? 0);
    if (difference) return difference < 0 ? -1 : 1;
  }
  return 0;
}

/** Whether the installed version is too old for the back end, as far as the remote configuration is known. */
export function checkNeedsUpdate(): boolean {
  const minimum = RemoteConfigService.getInstance().getMinSupportedVersion();
  return compareVersions(appVersion ?? '1.0.0', minimum) < 0;
}
