import { configureStore, createAsyncThunk } from '@reduxjs/toolkit';

import type { SerializedUser } from '@/rules/account/user';
import { rootReducer } from '@/state/rootReducer';
import { clearUser, setUser } from '@/state/slices/authSlice';
import { selectSafeFilterEnabled, setAgeVerified } from '@/state/slices/safeFilterSlice';

function setUp() {
  const store = configureStore({ reducer: rootReducer });
  store.dispatch(setUser({ uid: 'u1' } as SerializedUser));
  return store;
}

/** A request of this name that the test ends by hand. */
function request(store: ReturnType<typeof setUp>, name: string, argument?: unknown) {
  let succeed: (value: unknown) => void;
  let fail: (code: unknown) => void;
  const thunk = createAsyncThunk<unknown, unknown>(name, async (_argument, { rejectWithValue }) => {
    const ended = new Promise((resolve, reject) => {
      succeed = resolve;
      fail = reject;
    });
    return ended.catch(rejectWithValue);
  });
  const promise = store.dispatch(thunk(argument));
  return {
    id: promise.requestId,
    succeed: (value: unknown) => (succeed(value), promise),
    fail: (code?: unknown) => (fail(code), promise),
  };
}

describe('the safe filter', () => {
  const read = 'safeFilter/fetchStatus';
  const change = 'safeFilter/updateStatus';

  test('is on until it is known to be off', async () => {
    const store = setUp();
    const isOn = () => selectSafeFilterEnabled(store.getState());
    expect(isOn()).toBe(true);
    await request(store, read).fail('SAFE_FILTER_READ_FAILED');
    expect(isOn()).toBe(true);
    await request(store, read).succeed({ isEnabled: false, timestamp: 7 });
    expect(isOn()).toBe(false);
    expect(store.getState().safeFilter).toMatchObject({ lastUpdated: 7, error: null, isLoading: false });
  });

  test('shows a change at once, and is on again when the change fails', async () => {
    const store = setUp();
    const off = request(store, change, { userId: 'u1', isEnabled: false });
    expect(selectSafeFilterEnabled(store.getState())).toBe(false);
    await off.fail('SAFE_FILTER_WRITE_FAILED');
    expect(selectSafeFilterEnabled(store.getState())).toBe(true);
    expect(store.getState().safeFilter.error).toBe('SAFE_FILTER_WRITE_FAILED');
  });

  test('follows the latest request alone', async () => {
    const store = setUp();
    const first = request(store, change, false);
    const second = request(store, change, true);
    await first.succeed({ isEnabled: false, timestamp: 1 });
    expect(store.getState().safeFilter.isEnabled).toBe(true);
    await second.succeed({ isEnabled: true, timestamp: 2 });
    expect(store.getState().safeFilter).toMatchObject({ isEnabled: true, lastUpdated: 2, requestId: null });
  });

  test('is unknown again for another user, whatever arrives for the last one', async () => {
    const store = setUp();
    store.dispatch(setAgeVerified(true));
    const late = request(store, read);
    store.dispatch(setUser({ uid: 'u2' } as SerializedUser));
    await late.succeed({ isEnabled: false, timestamp: 1 });
    expect(store.getState().safeFilter).toMatchObject({ isEnabled: null, isAgeVerified: false });
  });
});

describe('chat settings', () => {
  const settings = (store: ReturnType<typeof setUp>) => store.getState().chatSettings;

  test('hold what is stored, also when the latest of several changes fails', async () => {
    const store = setUp();
    const first = request(store, 'chatSettings/update', { aiModel: 'gemini' });
    const second = request(store, 'chatSettings/update', { autoPlayAudio: false });
    await first.succeed({ ...settings(store).settings, aiModel: 'gemini' });
    expect(settings(store)).toMatchObject({ isLoading: true, settings: { aiModel: 'gemini' } });
    await second.fail('CHAT_SETTINGS_WRITE_FAILED');
    expect(settings(store)).toMatchObject({
      isLoading: false,
      error: 'CHAT_SETTINGS_WRITE_FAILED',
      settings: { aiModel: 'gemini', autoPlayAudio: true },
    });
  });

  test('start anew at every sign-out, and stay for the same user', async () => {
    const store = setUp();
    await request(store, 'chatSettings/fetch').succeed({ ...settings(store).settings, aiModel: 'gemini' });
    store.dispatch(setUser({ uid: 'u1', isAnonymous: false } as SerializedUser));
    expect(settings(store)).toMatchObject({ settings: { aiModel: 'gemini' } });

    const late = request(store, 'chatSettings/fetch');
    store.dispatch(clearUser());
    await late.fail('CHAT_SETTINGS_OWNER_CHANGED');
    expect(settings(store)).toMatchObject({
      error: null,
      isLoading: false,
      settings: { aiModel: 'qwen' },
    });
  });
});

describe('notifications', () => {
  const state = (store: ReturnType<typeof setUp>) => store.getState().notification;
  const ask = 'notification/requestPermission';

  test('only the newest request for the permission counts, beside those for the data', async () => {
    const store = setUp();
    const start = request(store, 'notification/initialize');
    const sync = request(store, 'notification/sync');
    const permission = request(store, ask);
    await start.succeed({ requestCount: 9, isEnabled: true, showModal: true });
    expect(state(store)).toMatchObject({ requestCount: 0, shouldShowModal: false });
    await sync.succeed({ notifications: [{ id: 'n' }], timestamp: 5 });
    expect(state(store)).toMatchObject({ pendingNotifications: [{ id: 'n' }], lastSyncTimestamp: 5 });
    await permission.succeed({ granted: true, newRequestCount: 1, registrationStatus: 'failed' });
    expect(state(store)).toMatchObject({
      isEnabled: true,
      registrationStatus: 'failed',
      error: 'NOTIFICATION_REGISTRATION_FAILED',
      permissionRequestId: null,
      dataRequestId: null,
    });
  });

  test.each([
    ['NOTIFICATION_OWNER_CHANGED', null],
    ['NOTIFICATION_OPERATION_FAILED', 'NOTIFICATION_OPERATION_FAILED'],
    [undefined, 'NOTIFICATION_OPERATION_FAILED'],
  ])('a request that fails with %s leaves the error %s', async (code, error) => {
    const store = setUp();
    await request(store, ask).fail(code);
    expect(state(store).error).toBe(error);
  });
});
