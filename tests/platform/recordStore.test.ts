import * as disk from '@/platform/recordDisk';
import { clearRecords, loadRecords, saveRecords } from '@/platform/recordStore';

const save = (key: string, value: string | null) => saveRecords([{ area: 'a', key, value }]);
const kept = async (area = 'a') => Object.fromEntries(await loadRecords(area));

beforeEach(clearRecords);

test('records are kept by area, and forgotten ones stay away', async () => {
  await saveRecords([
    { area: 'a', key: 'one/two', value: '1' },
    { area: 'ab', key: 'one', value: '2' },
  ]);
  await save('one/two', null);
  await save('three', '3');
  expect(await kept()).toEqual({ three: '3' });
  expect(await kept('ab')).toEqual({ one: '2' });
});

test('a damaged record costs only itself', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  await Promise.all([save('whole', '{"n":1}'), save('damaged', '{"n":')]);
  expect(await loadRecords('a', JSON.parse)).toEqual(new Map([['whole', { n: 1 }]]));
  expect(warn).toHaveBeenCalledTimes(1);
  warn.mockRestore();
});

test('changes that overlap are written in order, those that wait in one step', async () => {
  const write = jest.spyOn(disk, 'writeRecords');
  await Promise.all([save('k', '1'), save('k', null), save('k', '2'), save('l', '3')]);
  expect(await kept()).toEqual({ k: '2', l: '3' });
  expect(write).toHaveBeenCalledTimes(1);
  write.mockRestore();
});

test('a failed write fails for its writers, and the next one makes up for it', async () => {
  const write = jest.spyOn(disk, 'writeRecords').mockRejectedValueOnce(new Error('the disk is full'));
  const outcomes = await Promise.allSettled([save('k', '1'), save('l', '1')]);
  expect(outcomes.map(({ status }) => status)).toEqual(['rejected', 'rejected']);
  expect(await kept()).toEqual({});
  await save('k', '2');
  expect(await kept()).toEqual({ k: '2', l: '1' });
  write.mockRestore();
});
