import { act } from '@testing-library/react-native';

import { isComplete, useInquiryForm } from '@/hooks/inquiry/useInquiryForm';
import { hideToast, toastState } from '@/platform/toast';
import { setUser } from '@/state/slices/authSlice';
import { store } from '@/state/store';

import { signInAnew } from '../../helpers/account';
import { renderHookInApp } from '../../helpers/app';

const hub = jest.fn<Promise<Response>, [string, RequestInit]>();
const answer = (body: unknown, status = 200) =>
  hub.mockResolvedValueOnce(new Response(typeof body === 'string' ? body : JSON.stringify(body), { status }));
const asked = () => JSON.parse(String(hub.mock.lastCall![1].body));

beforeEach(async () => {
  process.env.EXPO_PUBLIC_SUPPORT_HUB = 'support.example/';
  hub.mockReset();
  jest.spyOn(globalThis, 'fetch').mockImplementation(hub as typeof fetch);
  hideToast();
  await signInAnew();
});
afterEach(() => {
  delete process.env.EXPO_PUBLIC_SUPPORT_HUB;
  jest.restoreAllMocks();
});

const open = (category?: unknown) => renderHookInApp(() => useInquiryForm(category)).result;

test.each([
  ['feedback', 'feedback'],
  ['Feedback', null],
  [['bug', 'other'], null],
  [undefined, null],
])('the address %p chooses %p', (given, chosen) => {
  expect(open(given).current.form.read().categoryId).toBe(chosen);
});

test('what was typed is sent without blanks around it, with who writes', async () => {
  const { userId } = await signInAnew();
  const inquiry = open('bug');
  act(() => inquiry.current.form.write({ message: ' \n ' }));
  expect(isComplete(inquiry.current.form.read())).toBe(false);
  act(() => inquiry.current.form.write({ message: ' \nhello ' }));
  expect(isComplete(inquiry.current.form.read())).toBe(true);
  answer({ ok: true, reply: { body: 'Hi!', subject: 'Re:' }, needsHuman: true, ticketId: 'T1' });
  await act(() => inquiry.current.submit());
  expect(hub.mock.lastCall![0]).toBe('https://support.example/api/inquiries');
  expect(asked()).toMatchObject({
    source: 'app',
    category: 'bug',
    categoryLabel: 'Bug Report',
    message: 'hello',
    userId,
    isAnonymous: true,
    locale: 'en',
  });
  expect(asked()).not.toHaveProperty('email');
  // Nobody is promised an email who has given no address.
  expect(inquiry.current.reply).toEqual({
    text: 'Hi!',
    isResolved: false,
    needsHuman: false,
    ticketId: 'T1',
  });
  // Nothing to ask about when the screen is left.
  expect(inquiry.current.form.hasChanges()).toBe(false);

  act(() => inquiry.current.form.write({ message: 'and?', replyEmail: 'ann@example.com' }));
  answer({ ok: true, needsHuman: true });
  await act(() => inquiry.current.submit());
  expect(inquiry.current.reply).toMatchObject({ needsHuman: true });
});

test.each([
  ['a refusal', { ok: false }, 200],
  ['an error', { ok: true }, 500],
  ['a page', '<html></html>', 200],
])('%s is told, and nothing typed is lost', async (_case, body, status) => {
  const inquiry = open('other');
  act(() => inquiry.current.form.write({ message: 'hello' }));
  answer(body, status);
  await act(() => inquiry.current.submit());
  expect(toastState.current()).toMatchObject({ text1: 'Failed to send. Please try again later.' });
  expect(inquiry.current.reply).toBeNull();
  expect(inquiry.current.form.read().message).toBe('hello');

  // The shortest answer is one.
  answer({ ok: true });
  await act(() => inquiry.current.submit());
  expect(inquiry.current.reply).toMatchObject({ text: null, ticketId: null });
  expect(toastState.current()).toBeNull();
});

test('the address of the account stands there until the user changes it, also to none', async () => {
  const signIn = (email: string) =>
    act(() => void store.dispatch(setUser({ ...store.getState().auth.user!, isAnonymous: false, email })));
  const inquiry = open('other');
  expect(inquiry.current.form.read().replyEmail).toBe('');
  signIn('ann@example.com');
  expect(inquiry.current.form.read().replyEmail).toBe('ann@example.com');
  act(() => inquiry.current.form.write({ replyEmail: '' }));
  signIn('bea@example.com');
  expect(inquiry.current.form.read().replyEmail).toBe('');
});
