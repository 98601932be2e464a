import { getAuth, signInAnonymously } from '@/platform/firebase/auth';
import { getDatabase, ref } from '@/platform/firebase/database';
import { collection, doc, getFirestore, query, where } from '@/platform/firebase/firestore';
import { audited } from '@/services/api/audited';
import {
  captureFirebaseAuditWindow,
  getFirebaseCallAuditReport,
  resetFirebaseCallAudit,
} from '@/services/api/callAudit';

import { until } from '../../helpers/backEnd';

const at = audited('here');
let uid: string;
/** What was counted, without the order. */
const counted = () =>
  Object.fromEntries(
    getFirebaseCallAuditReport().byCaller.map((sum) => {
      expect(sum.caller).toBe('here');
      return [`${sum.database} ${sum.operation}`, [sum.count, sum.itemCount, sum.errors]];
    }),
  );

beforeEach(async () => {
  uid = (await signInAnonymously(getAuth())).user.uid;
  resetFirebaseCallAudit();
});

test('documents are written, read and followed as ever, and each call counts', async () => {
  const gifts = collection(getFirestore(), 'users', uid, 'relationships');
  const gift = doc(gifts, 'a');
  await at.setDoc(gift, { level: 1 });
  await at.updateDoc(gift, { level: 2 });
  const { id } = await at.addDoc(gifts, { level: 3 });
  const batch = at.writeBatch(getFirestore());
  batch.set(doc(gifts, 'b'), { level: 2 }).set(doc(gifts, 'c'), { level: 2 });
  await batch.commit();
  const level = await at.runTransaction(getFirestore(), async (transaction) => {
    const found = await transaction.get(gift);
    transaction.update(gift, { level: found.data()!.level + 7 });
    return found.data()!.level;
  });
  expect(level).toBe(2);
  expect((await at.getDoc(gift)).data()).toEqual({ level: 9 });
  expect((await at.getDocs(query(gifts, where('level', '==', 2)))).size).toBe(2);
  await at.deleteDoc(doc(gifts, id));

  const seen: unknown[] = [];
  const stops = [
    at.onSnapshot(gift, (snapshot) => seen.push(snapshot.data()!.level)),
    at.onSnapshot(gifts, { next: (snapshot) => seen.push(snapshot.size) }),
  ];
  await until(() => seen.length === 2);
  expect(captureFirebaseAuditWindow()).toMatchObject({ activeSubscriptions: 2, snapshotDeliveries: 2 });
  stops.forEach((stop) => stop());
  expect(seen.sort()).toEqual([3, 9]);

  expect(counted()).toEqual({
    'firestore setDoc': [1, 0, 0],
    'firestore updateDoc': [1, 0, 0],
    'firestore addDoc': [1, 0, 0],
    'firestore writeBatch.commit': [1, 0, 0],
    'firestore runTransaction': [1, 0, 0],
    'firestore transaction.get': [1, 1, 0],
    'firestore getDoc': [1, 1, 0],
    'firestore getDocs': [1, 2, 0],
    'firestore deleteDoc': [1, 0, 0],
    'firestore onSnapshot': [2, 0, 0],
    'firestore snapshot': [2, 4, 0],
  });
});

test('so it is with the tree', async () => {
  const place = ref(getDatabase(), `users/${uid}/readStatus`);
  const seen: unknown[] = [];
  const stop = at.onValue(place, (snapshot) => seen.push(snapshot.val()));
  await at.set(place, { a: 1 });
  await at.update(place, { b: 2 });
  const added = at.push(place, 3);
  expect(at.push(place).key).toBeTruthy();
  await added;
  await at.runTransaction(place, (value) => ({ ...value, a: value.a + 4 }));
  expect((await at.get(place)).val()).toEqual({ a: 5, b: 2, [added.key!]: 3 });
  await at.remove(place);
  stop();
  expect(seen.at(-1)).toBeNull();

  const { 'rtdb snapshot': deliveries, ...calls } = counted();
  expect(deliveries![0]).toBe(seen.length);
  expect(calls).toEqual({
    'rtdb onValue': [1, 0, 0],
    'rtdb set': [1, 0, 0],
    'rtdb update': [1, 0, 0],
    'rtdb push': [1, 0, 0],
    'rtdb runTransaction': [1, 0, 0],
    'rtdb get': [1, 3, 0],
    'rtdb remove': [1, 0, 0],
  });
});

test('a refusal comes through as it is, and counts as one', async () => {
  const forbidden = { code: 'permission-denied' };
  await expect(at.setDoc(doc(getFirestore(), 'admins', uid), { role: 'admin' })).rejects.toMatchObject(
    forbidden,
  );
  await expect(at.push(ref(getDatabase(), 'elsewhere'), 1)).rejects.toBeDefined();
  await until(() => counted()['rtdb push']?.[2]);
  expect(counted()).toEqual({ 'firestore setDoc': [1, 0, 1], 'rtdb push': [1, 0, 1] });
});
