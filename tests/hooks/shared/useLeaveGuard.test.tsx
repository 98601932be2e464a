import { act } from '@testing-library/react-native';
import { router } from 'expo-router';
import { renderRouter } from 'expo-router/testing-library';
import { useEffect, useState } from 'react';

import { useLeaveGuard } from '@/hooks/shared/useLeaveGuard';
import { dialogQueue } from '@/platform/dialog';

let pages: ReturnType<typeof renderRouter>;
let setChanged: (hasChanges: boolean) => void;
function Form() {
  const [hasChanges, change] = useState(false);
  useEffect(() => {
    setChanged = change;
  }, []);
  useLeaveGuard(hasChanges);
  return null;
}

const question = () => dialogQueue.current()?.title;
const answer = (index: number) =>
  act(async () => {
    const request = dialogQueue.current()!;
    dialogQueue.settle(request, request.buttons[index]);
  });
const isOpen = () => pages.getPathname() === '/profile';

beforeEach(async () => {
  pages = renderRouter({ index: () => null, profile: Form });
  await act(async () => router.push('/profile'));
});

test('a changed form is left by those who agree, an unchanged one by everybody', async () => {
  await act(async () => setChanged(true));
  await act(async () => router.back());
  expect([question(), isOpen()]).toEqual(['Unsaved Changes', true]);
  await answer(0);
  expect([question(), isOpen()]).toEqual([undefined, true]);
  await act(async () => router.back());
  await answer(1);
  expect([question(), isOpen()]).toEqual([undefined, false]);

  await act(async () => router.push('/profile'));
  await act(async () => router.back());
  expect([question(), isOpen()]).toEqual([undefined, false]);
});

test('a form that has saved goes back at once without a question', async () => {
  await act(async () => setChanged(true));
  await act(async () => {
    setChanged(false);
    router.back();
  });
  expect([question(), isOpen()]).toEqual([undefined, false]);
});

test('a question is taken back when the changes are saved meanwhile', async () => {
  await act(async () => setChanged(true));
  await act(async () => router.back());
  await act(async () => setChanged(false));
  expect([question(), isOpen()]).toEqual([undefined, true]);
  await act(async () => router.back());
  expect(isOpen()).toBe(false);
});
