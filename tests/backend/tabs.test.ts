import type { EmbeddedApp } from '@/backend/engine/app';
import type { DiskRecord } from '@/platform/recordStore';

import { restart, restartEmpty } from './restart';

type Hear = (read: () => Promise<DiskRecord[]>) => void;
const hearing: Hear[] = [];

/** The app in one more tab of the same browser: the tabs share a disk and hear when another one has written. */
function openTab() {
  restart();
  const disk = require('@/platform/recordDisk') as typeof import('@/platform/recordDisk');
  const { readArea, writeRecords } = disk;
  const read = async ({ area, key }: DiskRecord) => ({
    area,
    key,
    value: (await readArea(area)).get(key) ?? null,
  });
  let own: Hear;
  jest.spyOn(disk, 'onWrittenElsewhere').mockImplementation((hear) => hearing.push((own = hear)));
  jest.spyOn(disk, 'writeRecords').mockImplementation(async (records) => {
    await writeRecords(records);
    const others = hearing.filter((hear) => hear !== own);
    others.forEach((hear) => hear(() => Promise.all(records.map(read))));
  });
  return {
    ...(require('@/platform/firebase/auth') as typeof import('@/platform/firebase/auth')),
    ...(require('@/platform/firebase/firestore') as typeof import('@/platform/firebase/firestore')),
    ...(require('@/backend/engine/server') as typeof import('@/backend/engine/server')),
    functionAreas: (require('@/backend/functions') as typeof import('@/backend/functions')).functionAreas,
  };
}

type Tab = ReturnType<typeof openTab>;

const settle = () => new Promise((resolve) => setTimeout(resolve, 20));
const userOf = ({ getAuth }: Tab) => getAuth().currentUser;
const profile = (tab: Tab) => tab.doc(tab.getFirestore(), 'users', userOf(tab)!.uid);

let tabs: [Tab, Tab];

beforeAll(async () => {
  await restartEmpty();
  tabs = [openTab(), openTab()];
  for (const tab of tabs) await tab.readyFor(tab.getAuth().app as EmbeddedApp);
  const [first] = tabs;
  await first.signInAnonymously(first.getAuth());
  await settle();
}, 30_000);

test('what is written in one tab is heard in the other, whose next write keeps it', async () => {
  const [first, second] = tabs;
  const triggered = jest.fn();
  tabs.forEach(({ functionAreas }) => functionAreas.push({ onDocument: { 'users/{uid}': triggered } }));
  const heard = jest.fn();
  const stop = second.onSnapshot(profile(second), (snapshot) => heard(snapshot.data()));
  await first.setDoc(profile(first), { name: 'Ann' });
  await settle();
  expect(heard.mock.calls).toEqual([[undefined], [{ name: 'Ann' }]]);
  expect(triggered).toHaveBeenCalledTimes(1);
  stop();

  await second.updateDoc(profile(second), { age: 'Thirties' });
  await settle();
  expect((await first.getDoc(profile(first))).data()).toEqual({ name: 'Ann', age: 'Thirties' });
});

test('two writes at the same time end in the same value everywhere', async () => {
  await Promise.all(tabs.flatMap((tab, n) => [1, 2, 3].map((i) => tab.setDoc(profile(tab), { n, i }))));
  await settle();
  const [first, second] = await Promise.all(tabs.map((tab) => tab.getDoc(profile(tab))));
  expect(first!.data()).toEqual(second!.data());
});

test('whoever signs out in one tab is signed out in the other', async () => {
  const [first, second] = tabs;
  const reports: (string | undefined)[] = [];
  first.onAuthStateChanged(first.getAuth(), (user) => reports.push(user?.uid));
  await settle();
  expect(userOf(second)!.uid).toBe(userOf(first)!.uid);
  await second.signOut(second.getAuth());
  await settle();
  expect(reports).toEqual([expect.any(String), undefined]);
});
