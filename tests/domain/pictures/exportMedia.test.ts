import { File, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';

import { server } from '@/backend/engine/server';
import { getExportMediaUseCase } from '@/domain/pictures/exportMedia';

import { png } from '../../helpers/pictures';

jest.mock('expo-sharing', () => ({ shareAsync: jest.fn() }));

const share = jest.mocked(shareAsync);
const handOver = (url: string, kind: 'image' | 'video' = 'image') =>
  getExportMediaUseCase().execute({ url, kind, title: 'Save' });
const leftOver = () => Paths.cache.list().filter(({ name }) => name.startsWith('kovani-export-'));

beforeEach(() => share.mockReset());

test.each<[string, () => string | Promise<string>]>([
  [
    'what the back end keeps on the device',
    () => server.saveFile('users/ann/generated/one.png', png(8), 'image/png'),
  ],
  [
    'a picture that came with the app',
    () => {
      new File(Paths.bundle, 'assets_ann').write(png(8));
      return 'assets_ann';
    },
  ],
])('%s is handed to the system, and nothing stays of it', async (_what, put) => {
  const wait = jest.spyOn(global, 'setTimeout');
  const url = await put();
  share.mockImplementation(async (file) => expect(new File(file).bytesSync()).toEqual(png(8)));
  await handOver(url);
  expect(share).toHaveBeenCalledTimes(1);
  // Whoever was chosen reads it for a while.
  expect(leftOver()).toHaveLength(1);
  const [removal] = wait.mock.calls.findLast(([, ms]) => ms === 60_000)!;
  removal();
  expect(leftOver()).toEqual([]);
});

test('an empty file is none', async () => {
  const url = await server.saveFile('users/ann/generated/two.png', new Uint8Array(), 'image/png');
  await expect(handOver(url)).rejects.toThrow('Invalid media file');
  expect([share.mock.calls, leftOver()]).toEqual([[], []]);
});

test.each([
  'ftp://example.com/a.png',
  'https://ann:secret@example.com/a.png',
  'file:///etc/passwd',
  '../secrets.db',
  `${Paths.document.uri}files/../secrets.db`,
])('nothing is fetched from %s', async (url) => {
  await expect(handOver(url)).rejects.toThrow(/URL/);
});
