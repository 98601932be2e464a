import reducer, {
  clearModalQueue,
  completeCurrentModal,
  enqueueModal,
  removeModal,
} from '@/state/slices/modalQueueSlice';

const run = (...actions: Parameters<typeof reducer>[1][]) => {
  const { currentModal, queue, isProcessing } = actions.reduce(
    reducer,
    reducer(undefined, { type: 'start' }),
  );
  expect(isProcessing).toBe(currentModal !== null);
  return [currentModal?.type ?? null, ...queue.map(({ type }) => type)];
};
const add = (type: string, data?: Record<string, unknown>) => enqueueModal({ type, data });

test('the modal on screen stays, and the others wait by importance', () => {
  const all = [
    add('satisfaction_survey'),
    add('unheard of'),
    add('announcement'),
    add('privacy_policy_update'),
    add('announcement', { later: true }),
    add('satisfaction_survey'),
  ];
  const waiting = ['privacy_policy_update', 'announcement', 'unheard of'];
  expect(run(...all)).toEqual(['satisfaction_survey', ...waiting]);
  expect(run(...all, completeCurrentModal())).toEqual(waiting);
  expect(run(...all, removeModal('satisfaction_survey'))).toEqual(waiting);
  expect(run(...all, removeModal('announcement'))).toEqual([
    'satisfaction_survey',
    'privacy_policy_update',
    'unheard of',
  ]);
  expect(run(...all, clearModalQueue(), add('announcement'))).toEqual(['announcement']);
  expect(run(add('announcement'), completeCurrentModal())).toEqual([null]);
});
