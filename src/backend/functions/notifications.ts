import type { NotificationFunctions } from '@/rules/notifications/functions';

import type { TreeValue } from '../engine/types';
import { requireCaller, type Callable, type FunctionArea, type Server } from './types';

const tokensAt = (uid: string) => `users/${uid}/expoPushTokens`;
const tokenMark = (uid: string) => `notificationStatus/${uid}/hasValidToken`;

const unregisterPushTokens: Callable = async (_data, call) => {
  const { uid } = requireCaller(call);
  await call.server.change(({ tree }) => {
    tree.set(tokensAt(uid), null);
    tree.set(tokenMark(uid), false);
  });
  return null;
};

/** A device shows the notifications of the user who registered it last, and of nobody else. */
function takeFromOthers(uid: string, server: Server): Promise<void> {
  return server.change(({ documents, tree }) => {
    const entriesOf = (user: string) =>
      Object.entries((tree.get(tokensAt(user)) ?? {}) as Record<string, { token: TreeValue }>);
    for (const [, { token }] of entriesOf(uid)) {
      if (!token || typeof token !== 'string') continue;
      const device = `pushDevices/${encodeURIComponent(token)}`;
      const other = documents.get(device)?.userId as string | undefined;
      if (other === uid) continue;
      documents.set(device, { userId: uid });
      const lost = other ? entriesOf(other).filter(([, entry]) => entry.token === token) : [];
      lost.forEach(([key]) => tree.set(`${tokensAt(other!)}/${key}`, null));
      if (lost.length && !tree.get(tokensAt(other!))) tree.set(tokenMark(other!), false);
    }
  });
}

export const notifications: FunctionArea<NotificationFunctions> = {
  callable: { onCallUnregisterPushTokens: unregisterPushTokens },
  onNode: {
    'users/{uid}/expoPushTokens': ({ path, value }, server) => {
      if (value !== null) return takeFromOthers(path.split('/')[1]!, server);
    },
  },
};
