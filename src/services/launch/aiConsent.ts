import { deviceStorage } from '@/platform/deviceStorage';
import type { AiListeners } from '@/rules/launch/functions';
import { namedIn } from '@/rules/launch/listeners';
import { RemoteConfigService } from '@/services/api/remoteConfig';

import { agreeToAiListeners, readAiListeners } from './aiListeners';

const SHOWN_VERSION = 'privacy_policy_shown_version';

/** What is to be agreed to. */
export interface DueConsent {
  /** Of the policy, and of those who get the data under it. */
  version: string;
  listeners: AiListeners;
}

const versionOf = (policy: string, listeners: AiListeners): string =>
  listeners.isHosted ? policy : `${policy} ${JSON.stringify(namedIn(listeners))}`;

/** Also where the device could not keep it. */
let agreedTo: string | undefined;

async function isAgreedTo(version: string): Promise<boolean> {
  return agreedTo === version || (await deviceStorage.getItem(SHOWN_VERSION)) === version;
}

/** `due` is null while the device has agreed to what holds now, of which the back end hears. */
export async function readConsent(): Promise<{ due: DueConsent | null; listeners: AiListeners }> {
  const { enabled, version: policy } = RemoteConfigService.getInstance().getPrivacyPolicyUpdateInfo();
  const listeners = await readAiListeners();
  if (enabled && policy) {
    const version = versionOf(policy, listeners);
    if (!(await isAgreedTo(version))) return { due: { version, listeners }, listeners };
  }
  if (!listeners.isHosted) await agreeToAiListeners({ isHosted: false, ...namedIn(listeners) });
  return { due: null, listeners };
}

export const getDueConsent = async (): Promise<DueConsent | null> => (await readConsent()).due;

export async function markAsAgreedTo(version: string): Promise<void> {
  agreedTo = version;
  await deviceStorage.setItem(SHOWN_VERSION, version);
}
