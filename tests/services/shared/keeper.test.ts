import { deviceStorage } from '@/platform/deviceStorage';
import { loadRecords, saveRecords } from '@/platform/recordStore';
import type { ChatMessage } from '@/rules/chat/messages';
import { forgetTurns, keepTurn, readKeptTurns } from '@/services/chat/keptTurns';
import { forgetGift, keepGift, readKeptGifts } from '@/services/gifts/keptGifts';
import { noteOwedRefund, readOwedRefunds } from '@/services/points/owedRefunds';
import { forgetAllKept } from '@/services/shared/keeper';

const ann = { userId: 'ann' };
const anna = { userId: 'ann/a' };

const turnOf = (id: string) => ({
  id,
  messages: [{ id, role: 'user', content: 'Hi', timestamp: 1, status: 'completed' } satisfies ChatMessage],
});
const giftOf = (requestId: string) => ({ requestId, wrapperId: 'roses', characterId: 'c1' });
const idsIn = async (owner: typeof ann, session = 's1') =>
  (await readKeptTurns(owner, session)).map(({ id }) => id);

test('what older versions have kept elsewhere is found, and gone once it is forgotten', async () => {
  const older = {
    'kovani:chat-turn:v1:ann:s1:m1': turnOf('m1'),
    'kovani:gift:v1:ann:g1': giftOf('g1'),
    'kovani:owed-refund:v1:ann%2Fa:p1': { paymentId: 'p1', amount: 6 },
  };
  await deviceStorage.multiSet(Object.entries(older).map(([name, value]) => [name, JSON.stringify(value)]));
  await deviceStorage.setItem('kovani:chat-draft', 'stays');
  expect([await idsIn(ann), await readKeptGifts(ann, 'c1')]).toEqual([['m1'], [giftOf('g1')]]);
  expect(await readOwedRefunds(anna)).toEqual([{ paymentId: 'p1', amount: 6 }]);
  await forgetGift(ann, 'g1');
  expect(await readKeptGifts(ann, 'c1')).toEqual([]);
  expect(await deviceStorage.getAllKeys()).toEqual(['kovani:chat-draft']);
});

test('what is kept is on the disk at once, in its place, and no fault in it costs the rest', async () => {
  for (const id of ['m1', 'm2']) await keepTurn(ann, 's1', turnOf(id));
  expect([...(await loadRecords('kept')).keys()]).toContain('ann/chat-turn/s1/m2');
  await keepTurn(ann, 's10', turnOf('m3'));
  await saveRecords([{ area: 'kept', key: 'ann/chat-turn/s1/m4', value: '{"id":' }]);
  await saveRecords([{ area: 'kept', key: 'ann/chat-turn/s1/m5', value: '{"id":"m5","messages":[]}' }]);
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  expect([await idsIn(ann), await idsIn(ann, 's10')]).toEqual([['m1', 'm2'], ['m3']]);
  await forgetTurns(ann, 's1');
  expect([await idsIn(ann), await idsIn(ann, 's10')]).toEqual([[], ['m3']]);
});

test('a deleted account leaves nothing, and takes nothing of another one with it', async () => {
  await noteOwedRefund(ann, { paymentId: 'p2', amount: 6, due: 0, wait: 0 });
  await keepGift(anna, giftOf('g2'));
  await forgetAllKept(ann);
  expect([await readOwedRefunds(ann), await idsIn(ann, 's10')]).toEqual([[], []]);
  expect(await readKeptGifts(anna, 'c1')).toEqual([giftOf('g2')]);
});
