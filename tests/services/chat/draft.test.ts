/*
 * Checks the unsent text of a chat, which is held in memory and written to the device, where the
 * next draft of the same owner and chat finds it. Reading and writing happen in the background, so
 * the tests call settle before they look at what was kept, and leave it out where typing should
 * overtake the reading.
 */
import { deviceStorage } from '@/platform/deviceStorage';
import { createDraft, forgetDraft } from '@/services/chat/draft';

import { settle } from '../../helpers/backEnd';

const owner = { userId: 'ann' };
/** Each one stands for another start of the app. */
async function open(chat = 'c1') {
  const draft = createDraft(owner, chat);
  await settle();
  return draft;
}

beforeEach(() => deviceStorage.clear());

test('what is written outlasts the app, in its own chat alone', async () => {
  const draft = await open();
  // Settling in the middle lets one write finish, so that the repeated 'Hell' and the later
  // 'Hello' are met in both states, during a write and after it.
  for (const text of ['H', 'He', 'Hell', 'Hell', 'Hello']) {
    draft.write(text);
    if (text === 'Hell') await settle();
  }
  await settle();
  expect([(await open()).snapshot().text, (await open('c2')).snapshot().text]).toEqual(['Hello', '']);
  await forgetDraft(owner, 'c1');
  expect((await open()).snapshot().text).toBe('');
});

test('a quick first letter comes behind what was kept, and a suggestion nowhere', async () => {
  (await open()).write('Kept');
  await settle();
  const draft = createDraft(owner, 'c1');
  // This is typed before the kept text has been read. The two are joined with a line break, and
  // the suggestion counts only for a draft that stays empty.
  draft.write('new');
  draft.suggest('from an address');
  await settle();
  expect(draft.snapshot().text).toBe('Kept\nnew');
  const blank = createDraft(owner, 'c2');
  blank.suggest('from an address');
  await settle();
  expect(blank.snapshot().text).toBe('from an address');
});

test('a sent message leaves, and a refused one comes back before what was written meanwhile', async () => {
  const draft = await open();
  draft.write('First');
  draft.attach('picture');
  const sent = draft.snapshot();
  draft.write('First and');
  draft.release(sent);
  // Only what was sent is taken out: 'First and' without 'First' leaves 'and', and the picture
  // goes along.
  expect(draft.snapshot()).toEqual({ text: 'and', picture: null });
  await settle();
  expect((await open()).snapshot().text).toBe('and');
  draft.putBack(sent);
  expect(draft.snapshot()).toEqual({ text: 'First\nand', picture: 'picture' });
});

test('on a full disk one can write on', async () => {
  const draft = await open();
  jest.mocked(deviceStorage.setItem).mockRejectedValueOnce(new Error('full'));
  draft.write('One');
  await settle();
  expect(draft.snapshot().text).toBe('One');
  draft.write('One two');
  await settle();
  expect((await open()).snapshot().text).toBe('One two');
});

test('of two tabs, each forgets its own text alone', async () => {
  const [long, short] = [await open(), await open()];
  long.write('A long story');
  await settle();
  short.write('Hi');
  // The second tab releases its own 'Hi'; the longer text that the first tab has stored must stay.
  short.release({ text: 'Hi', picture: null });
  await settle();
  expect((await open()).snapshot().text).toBe('A long story');
  long.release(long.snapshot());
  await settle();
  expect((await open()).snapshot().text).toBe('');
});
