import { doc, getFirestore } from '@/platform/firebase/firestore';
import { audited } from '@/services/api/audited';

import { whileCurrent, type AccountScope } from './accountScope';

export async function readAdminStatus(account: AccountScope): Promise<boolean> {
  const snapshot = await whileCurrent(account, () =>
    audited('AdminStatusRepository.isAdmin').getDoc(doc(getFirestore(), 'admins', account.userId)),
  );
  return snapshot.data()?.role === 'admin';
}
