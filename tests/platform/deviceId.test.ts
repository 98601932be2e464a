import { restart } from '../backend/restart';

/** The app in a browser that is opened anew. */
function start() {
  restart();
  return require('@/platform/deviceId.web') as typeof import('@/platform/deviceId.web');
}

test('a browser is given one id, which it keeps', async () => {
  const { getDeviceId } = start();
  const [first, second] = await Promise.all([getDeviceId(), getDeviceId()]);
  expect(first).toMatch(/^\w{20,}$/);
  expect(second).toBe(first);
  expect(await start().getDeviceId()).toBe(first);
});
