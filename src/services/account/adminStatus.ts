import { doc, getDoc, getFirestore } from '@/platform/firebase/firestore';
import { trackFirebaseCall } from '@/services/api/callAudit';

export class AdminStatusRepository {
  async isAdmin(uid: string): Promise<boolean> {
    if (!uid) return false;
    const snapshot = await trackFirebaseCall(
      { database: 'firestore', operation: 'getDoc', caller: 'AdminStatusRepository.isAdmin' },
      () => getDoc(doc(getFirestore(), 'admins', uid)),
      (found) => (found.exists() ? 1 : 0),
    );
    return snapshot.data()?.role === 'admin';
  }
}
