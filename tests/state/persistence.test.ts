import { deviceStorage } from '@/platform/deviceStorage';

import { restart } from '../backend/restart';

/** A start of the app with this record on the device, every slice as text as it is kept. */
async function startWith(slices?: Record<string, unknown>, version?: number) {
  const record = { ...slices, ...(version && { _persist: { version, rehydrated: true } }) };
  const texts = Object.entries(record).map(([key, value]) => [key, JSON.stringify(value)]);
  await deviceStorage.clear();
  if (slices) await deviceStorage.setItem('persist:root', JSON.stringify(Object.fromEntries(texts)));
  return start();
}

function start() {
  restart();
  return restored();
}

/** What is still to be written must not reach the next test's device. */
let finish: () => Promise<unknown>;
afterEach(() => finish());

async function restored() {
  const state = require('@/state/store') as typeof import('@/state/store');
  const { persistor, store } = state;
  await new Promise<void>((resolve) => {
    const check = () => persistor.getState().bootstrapped && resolve();
    persistor.subscribe(check);
    check();
  });
  finish = persistor.flush;
  return { store, persistor, state: store.getState() };
}

const user = { uid: 'u', isAnonymous: false };
const word = { id: '猫|ねこ', word: '猫', reading: 'ねこ', box: 2 };

test('a first start has every slice in its initial state', async () => {
  const { state } = await startWith();
  expect(state.settings.fontType).toBe('normal');
  expect(state.vocabulary.showFurigana).toBe(true);
});

test.each([
  [undefined, 0],
  [4, 0],
  [6, 0],
  [8, 5],
  [10, 5],
  [11, 5],
  [12, 5],
])('a record of version %s comes up to date', async (version, consecutiveLoginDays) => {
  jest.spyOn(console, 'error').mockImplementation(() => {}); // a record of a newer version is mentioned there
  const { state } = await startWith(
    {
      auth: { user, consecutiveLoginDays: 5, lastLoginDate: '2024-03-10' },
      settings: { fontType: 'dot' },
    },
    version,
  );
  expect(state.auth).toMatchObject({ user, consecutiveLoginDays, isLoading: true, isInitialized: false });
  expect(state.settings).toMatchObject({
    fontType: 'dot',
    hapticsEnabled: true,
    chatBgm: { enabled: false, volumeLevel: 'medium', selection: 'auto' },
  });
  expect(state.vocabulary).toMatchObject({ entries: [], streak: { current: 0 }, showFurigana: true });
  jest.restoreAllMocks();
});

test('what belongs to one run of the app does not come back', async () => {
  const { state } = await startWith(
    {
      app: { isInitializing: false, needsUpdate: true, error: 'x', initialization: { phase: 'complete' } },
      auth: { user, isLoading: false, isInitialized: true },
      safeFilter: { isEnabled: false, isAgeVerified: true },
      chatSettings: { settings: { aiModel: 'gemini' } },
      notification: { isEnabled: true },
      block: { blockedUserIds: ['b'], isLoading: true, error: 'x' },
      points: { points: 500 },
    },
    11,
  );
  expect(state.app).toMatchObject({ isInitializing: true, needsUpdate: true, error: null });
  expect(state.app.initialization.phase).toBe('idle');
  expect(state.safeFilter).toMatchObject({ isEnabled: null, isAgeVerified: false });
  expect(state.chatSettings.settings.aiModel).toBe('qwen');
  expect(state.notification.isEnabled).toBe(false);
  expect(state.block).toEqual({ blockedUserIds: ['b'], blockedUsers: [], isLoading: false, error: null });
  expect(state.points.points).toBe(0);
});

test('damaged parts start anew and leave the others alone', async () => {
  const { state } = await startWith(
    {
      settings: null,
      auth: 'x',
      app: { launchInfo: 3, needsUpdate: 'yes' },
      block: { blockedUserIds: 'all', blockedUsers: [null] },
      expressionMode: { current: { isActive: true, level: 2 } },
      vocabulary: { entries: [word, null], streak: 4, today: { date: '2024-03-10', saved: '1' } },
    },
    11,
  );
  expect(state.settings.chatBgm.volumeLevel).toBe('medium');
  expect(state.auth.user).toBeNull();
  expect(state.app).toMatchObject({ launchInfo: null, needsUpdate: false });
  expect(state.block).toMatchObject({ blockedUserIds: [], blockedUsers: [] });
  expect(state.expressionMode).toEqual({
    current: { isActive: true, level: 2, activatedAt: 0, expiresAt: 0 },
    settings: { modeDuration: 10, maxLevel: 3 },
    hasShownInitialModal: false,
  });
  expect(state.vocabulary).toEqual({
    entries: [word],
    streak: { current: 0, longest: 0, lastStudyDate: '' },
    today: { date: '2024-03-10', reviewed: 0, saved: 0 },
    showFurigana: true,
  });
});

test('a record that is no record at all starts clean', async () => {
  await deviceStorage.clear();
  await deviceStorage.setItem('persist:root', '{"settings":');
  const { state } = await start();
  expect(state.settings.fontType).toBe('normal');
});

test('a change is there after a restart', async () => {
  // Earlier versions kept more.
  const { store, persistor } = await startWith({ safeFilter: { isEnabled: false } }, 11);
  const { setFontType } =
    require('@/state/slices/settingsSlice') as typeof import('@/state/slices/settingsSlice');
  const { setUser } = require('@/state/slices/authSlice') as typeof import('@/state/slices/authSlice');
  store.dispatch(setFontType('dot'));
  store.dispatch(setUser(user as never));
  await persistor.flush();

  const complain = jest.spyOn(console, 'error');
  const { state } = await start();
  expect(state.settings.fontType).toBe('dot');
  expect(state.auth).toMatchObject({ user, isInitialized: false });
  // It keeps what is there already.
  await finish();
  expect(complain).not.toHaveBeenCalled();
  const keys = await deviceStorage.getAllKeys();
  expect(keys).toContain('persist:root/settings/fontType');
  expect(keys.filter((key) => key === 'persist:root' || key.includes('safeFilter'))).toEqual([]);
});

test('words come back in their order, without one that was damaged', async () => {
  const { store, persistor } = await startWith();
  const { saveWord, removeWord } =
    require('@/state/slices/vocabularySlice') as typeof import('@/state/slices/vocabularySlice');
  for (const text of ['一', '二', '三/3', '四', '五']) {
    store.dispatch(saveWord({ word: { word: text, reading: '' } as never, now: 1 }));
  }
  store.dispatch(removeWord(store.getState().vocabulary.entries[1]!.id));
  await persistor.flush();
  const [damaged] = (await deviceStorage.getAllKeys()).filter((key) => key.includes('二'));
  await deviceStorage.setItem(damaged!, '{"id"');

  const { state } = await start();
  expect(state.vocabulary.entries.map(({ word }) => word)).toEqual(['五', '三/3', '一']);
});

test('a word that a full device would not let go is gone once there is room', async () => {
  const { store, persistor } = await startWith();
  const { saveWord, removeWord } =
    require('@/state/slices/vocabularySlice') as typeof import('@/state/slices/vocabularySlice');
  const save = (text: string) =>
    store.dispatch(saveWord({ word: { word: text, reading: '' } as never, now: 1 }));
  ['一', '二'].forEach(save);
  await persistor.flush();
  jest.spyOn(console, 'error').mockImplementation(() => {});
  jest.spyOn(deviceStorage, 'multiRemove').mockRejectedValueOnce(new Error('the disk is full'));
  store.dispatch(removeWord(store.getState().vocabulary.entries[0]!.id));
  await persistor.flush();
  jest.restoreAllMocks();
  save('三');
  await persistor.flush();

  const { state } = await start();
  expect(state.vocabulary.entries.map(({ word }) => word)).toEqual(['三', '一']);
});

describe('in two tabs of a browser', () => {
  const listeners: ((key: string) => void)[] = [];

  /** One more tab, which hears of what the others write. */
  async function openTab() {
    restart();
    const own: typeof listeners = [];
    const tell = (keys: readonly string[]) =>
      setTimeout(() => {
        const others = listeners.filter((listener) => !own.includes(listener));
        keys.forEach((key) => others.forEach((listener) => listener(key)));
      });
    jest.doMock('@/platform/deviceStorage', () => ({
      deviceStorage: {
        ...deviceStorage,
        async multiSet(pairs: [string, string][]) {
          await deviceStorage.multiSet(pairs);
          tell(pairs.map(([key]) => key));
        },
        async multiRemove(keys: string[]) {
          await deviceStorage.multiRemove(keys);
          tell(keys);
        },
      },
      onStoredElsewhere(hear: (key: string) => void) {
        own.push(hear);
        listeners.push(hear);
      },
    }));
    return {
      ...(await restored()),
      ...(require('@/state/slices/vocabularySlice') as typeof import('@/state/slices/vocabularySlice')),
      ...(require('@/state/slices/settingsSlice') as typeof import('@/state/slices/settingsSlice')),
    };
  }

  type Tab = Awaited<ReturnType<typeof openTab>>;
  const wordsOf = ({ store }: Tab) => store.getState().vocabulary.entries.map(({ word }) => word);
  const save = ({ store, saveWord }: Tab, text: string) =>
    store.dispatch(saveWord({ word: { word: text, reading: '' } as never, now: 1 }));
  /** Steps of the tabs, not milliseconds: a busy machine is no failure. */
  async function settle(): Promise<void> {
    for (let step = 0; step < 100; step++) await new Promise((resolve) => setTimeout(resolve));
  }

  let tabs: [Tab, Tab];
  beforeEach(async () => {
    await deviceStorage.clear();
    listeners.length = 0;
    tabs = [await openTab(), await openTab()];
    await settle();
  });
  afterAll(() => jest.dontMock('@/platform/deviceStorage'));

  test('words that both save at the same moment are kept, and a tap on a font costs none', async () => {
    const [one, two] = tabs;
    save(one, '一');
    save(two, '二');
    await settle();
    for (const tab of tabs) expect(wordsOf(tab).sort()).toEqual(['一', '二']);
    expect(wordsOf(one)).toEqual(wordsOf(two));

    two.store.dispatch(two.setFontType('dot'));
    save(one, '三');
    one.store.dispatch(one.removeWord(one.store.getState().vocabulary.entries.at(-1)!.id));
    await settle();
    for (const tab of [...tabs, await openTab()]) {
      expect(wordsOf(tab)).toHaveLength(2);
      expect(tab.store.getState().settings.fontType).toBe('dot');
    }
  });

  test('who changes a setting again and again is not set back by the other tab', async () => {
    const [one, two] = tabs;
    const fonts = Array.from({ length: 21 }, (_, index) =>
      index % 2 ? ('normal' as const) : ('dot' as const),
    );
    for (const font of fonts) {
      one.store.dispatch(one.setFontType(font));
      save(two, font + Math.random());
      await new Promise((resolve) => setTimeout(resolve, 3));
    }
    await settle();
    for (const { store } of tabs) expect(store.getState().settings.fontType).toBe('dot');
    expect(wordsOf(one)).toHaveLength(21);
  });
});
