const { finishTyping } = jest.requireActual('@/domain/chat/typing');

test.each([
  ['Yes.', 0, 760],
  ['a'.repeat(400), 0, 2000],
  ['a'.repeat(400), 1500, 500],
  ['Yes.', 5000, 0],
])('%s, asked for %d ms ago, takes %d ms more', async (text, waited, left) => {
  jest.useFakeTimers();
  const begun = performance.now();
  const typing = finishTyping(text, begun - waited).then(() => performance.now() - begun);
  await jest.runAllTimersAsync();
  expect(await typing).toBe(left);
  jest.useRealTimers();
});
