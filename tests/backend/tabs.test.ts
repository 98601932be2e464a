import type { EmbeddedApp } from '@/backend/engine/app';
import type { DiskRecord, RecordRange } from '@/platform/recordStore';

import { restart, restartEmpty } from './restart';

/** What all tabs have written, in order; the newest of a record holds. */
const disk: DiskRecord[] = [];
const bells: (() => void)[] = [];
const pause = () => new Promise((resolve) => setTimeout(resolve));

/** The app in one more tab of the same browser: the tabs share a disk, and whoever comes to it hears what is new. */
function openTab() {
  restart();
  const module = require('@/platform/recordDisk') as typeof import('@/platform/recordDisk');
  let seen = 0;
  const news = () => disk.slice(seen, (seen = disk.length));
  let own: () => void;
  jest.spyOn(module, 'onWrittenElsewhere').mockImplementation((look) => void bells.push((own = look)));
  jest.spyOn(module, 'readRecords').mockImplementation(async (ranges, hear) => {
    await pause();
    hear?.(news());
    const isIn = (one: DiskRecord, { area, after = '', before = '\uffff', key }: RecordRange) =>
      one.area === area && (key === undefined ? one.key > after && one.key < before : one.key === key);
    const wanted = disk.filter((one) => ranges.some((range) => isIn(one, range)));
    const newest = new Map(wanted.map((record) => [record.key, record]));
    return [...newest.values()].filter(({ value }) => value !== null);
  });
  jest.spyOn(module, 'writeRecords').mockImplementation(async (records, redo) => {
    await pause();
    const missed = news();
    const kept = missed.length ? redo!(missed) : records;
    disk.push(...kept);
    seen = disk.length;
    if (kept.length) bells.filter((look) => look !== own).forEach((look) => look());
  });
  return {
    ...(require('@/platform/firebase/auth') as typeof import('@/platform/firebase/auth')),
    ...(require('@/platform/firebase/firestore') as typeof import('@/platform/firebase/firestore')),
    ...(require('@/backend/engine/server') as typeof import('@/backend/engine/server')),
    functionAreas: (require('@/backend/functions') as typeof import('@/backend/functions')).functionAreas,
  };
}

type Tab = ReturnType<typeof openTab>;

/** Steps of the tabs, not milliseconds: a busy machine is no failure. */
async function settle(): Promise<void> {
  for (let step = 0; step < 40; step++) await pause();
}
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
});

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

test('what the tabs count, spend and take back at the same time adds up, and follow-ups come once', async () => {
  const [first, second] = tabs;
  const { uid } = userOf(first)!;
  const points = `users/${uid}/points`;
  await first.server.change(({ tree }) => tree.set(points, 100));
  await settle();
  const triggered = jest.fn();
  tabs.forEach(({ functionAreas }) => functionAreas.push({ onNode: { 'users/{uid}/points': triggered } }));
  const spend = (tab: Tab) =>
    tab.server.change(({ tree }) => {
      const left = Number(tree.get(points)) - 10;
      if (left < 0) throw new Error('too poor');
      tree.set(points, left);
    });
  const spends = Array.from({ length: 16 }, (_, index) => spend(tabs[index % 2]!));
  const counts = tabs.flatMap((tab) =>
    Array.from({ length: 20 }, () => tab.updateDoc(profile(tab), { visits: tab.increment(1) })),
  );
  const outcomes = await Promise.allSettled(spends);
  await Promise.all(counts);
  await settle();
  expect(outcomes.filter(({ status }) => status === 'fulfilled')).toHaveLength(10);
  expect(triggered).toHaveBeenCalledTimes(10);
  for (const tab of [first, second]) {
    expect(tab.look(({ tree }) => tree.get(points))).toBe(0);
    expect((await tab.getDoc(profile(tab))).data()).toMatchObject({ visits: 40 });
  }
});

test('a name that was changed in one tab is shown in the other', async () => {
  const [first, second] = tabs;
  await first.updateProfile(userOf(first)!, { displayName: 'Ann' });
  await settle();
  expect(userOf(second)!.displayName).toBe('Ann');
});

test('what another tab writes between two reads of a start is not lost', async () => {
  const visits = 'characterVisits/late';
  const opening = openTab();
  const { readRecords } = require('@/platform/recordDisk') as jest.Mocked<
    typeof import('@/platform/recordDisk')
  >;
  const read = readRecords.getMockImplementation()!;
  let isWritten = false;
  readRecords.mockImplementation(async (ranges, hear) => {
    const found = await read(ranges, hear);
    if (ranges[0]?.area === 'documents' && !isWritten) {
      isWritten = true;
      await tabs[0].server.change(({ documents }) => documents.set(visits, { firstDay: 1 }));
    }
    return found;
  });
  await opening.readyFor(opening.getAuth().app as EmbeddedApp);
  await settle();
  expect(opening.look(({ documents }) => documents.get(visits))).toEqual({ firstDay: 1 });
});

test('what another tab does to documents that this one has not read yet is found here and by the next', async () => {
  const newest = async (tab: Tab) => {
    const all = tab.collection(tab.getFirestore(), 'publicSessionCharacters');
    const { docs } = await tab.getDocs(tab.query(all, tab.orderBy('createdAt', 'desc'), tab.limit(3)));
    return docs.map(({ id }) => id);
  };
  const openReady = async () => {
    const tab = openTab();
    await tab.readyFor(tab.getAuth().app as EmbeddedApp);
    return tab;
  };
  const [first] = tabs;
  const [one, two, three, four] = (
    await first.server.read(({ documents }) => documents.list('publicSessionCharacters'))
  )
    .sort((a, b) => Number(b.data.createdAt) - Number(a.data.createdAt))
    .map(({ id }) => id);
  const opening = await openReady();
  await first.server.change(({ documents }) => {
    documents.delete(`publicSessionCharacters/${one}`);
    documents.merge(`publicSessionCharacters/${four}`, { createdAt: Date.now() + 1000 });
  });
  await settle();
  for (const tab of [opening, await openReady()]) expect(await newest(tab)).toEqual([four, two, three]);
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
