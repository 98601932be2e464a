import { getDatabase, ref, serverTimestamp } from '@/platform/firebase/database';
import { isDatabaseKey } from '@/rules/shared/databaseValues';
import { whileCurrent, type AccountScope } from '@/services/account/accountScope';
import { audited } from '@/services/api/audited';

const at = (operation: string) => audited(`services/voices/sessionVoiceSetting:${operation}`);

function placeOf({ userId }: AccountScope, sessionId: string) {
  if (!isDatabaseKey(sessionId)) throw new Error('CHAT_SESSION_ID_INVALID');
  return ref(getDatabase(), `users/${userId}/sessionVoiceSettings/${sessionId}`);
}

/** Whether the user wants to hear somebody else's character; null when they haven't said. */
export async function readSessionVoiceSetting(
  account: AccountScope,
  sessionId: string,
): Promise<boolean | null> {
  const setting = await whileCurrent(account, () => at('read').get(placeOf(account, sessionId)));
  const isOn: unknown = setting.child('enableVoiceSynthesis').val();
  return typeof isOn === 'boolean' ? isOn : null;
}

export const saveSessionVoiceSetting = (
  account: AccountScope,
  sessionId: string,
  enableVoiceSynthesis: boolean,
): Promise<void> =>
  whileCurrent(account, () =>
    at('save').set(placeOf(account, sessionId), { enableVoiceSynthesis, updatedAt: serverTimestamp() }),
  );
