import { File, Paths } from 'expo-file-system';
import { Share } from 'react-native';

import { server } from '@/backend/engine/server';
import { getExportMediaUseCase } from '@/domain/pictures/exportMedia';

import { png } from '../../helpers/pictures';

const share = jest.spyOn(Share, 'share');
const handOver = (url: string, kind: 'image' | 'video' = 'image') =>
  getExportMediaUseCase().execute({ url, kind, title: 'Save' });
const leftOver = () => Paths.cache.list().filter(({ name }) => name.startsWith('kovani-export-'));

beforeEach(() => share.mockReset());

test('what the back end keeps on the device is handed to the system, and nothing is left of it', async () => {
  const url = await server.saveFile('users/ann/generated/one.png', png(8), 'image/png');
  share.mockImplementation(async ({ url: file }) => {
    expect(new File(file!).bytesSync()).toEqual(png(8));
    return { action: 'sharedAction' };
  });
  await handOver(url);
  expect(share).toHaveBeenCalledTimes(1);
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
  `${Paths.document.uri}files/../secrets.db`,
])('nothing is fetched from %s', async (url) => {
  await expect(handOver(url)).rejects.toThrow('Unsupported media URL');
});
