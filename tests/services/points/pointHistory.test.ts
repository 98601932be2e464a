import { ready, server } from '@/backend/engine/server';
import { getAuth, signInAnonymously } from '@/platform/firebase/auth';
import { currentAccount } from '@/services/account/accountScope';
import { PointRepository, type PointHistoryEntry } from '@/services/points/pointRepository';

test('the history tells the newest hundred entries, latest first, and what is added', async () => {
  await ready();
  await signInAnonymously(getAuth());
  const account = currentAccount()!;
  const repository = new PointRepository();
  const told: PointHistoryEntry[][] = [];
  const stop = repository.subscribeToPointHistory(account, (entries) => told.push(entries));
  await new Promise(setImmediate);
  expect(told).toEqual([[]]);

  server.change(({ tree }) => {
    for (let time = 1; time <= 150; time++) {
      tree.push(`users/${account.userId}/pointHistory`, {
        amount: -time,
        reason: 'spend',
        timestamp: 1000 + time,
      });
    }
  });
  expect(told.at(-1)).toHaveLength(100);
  expect(
    told
      .at(-1)!
      .map(({ amount }) => amount)
      .slice(0, 2),
  ).toEqual([-150, -149]);

  await repository.addPointHistoryEntry(account, 50, 'adReward');
  expect(told.at(-1)![0]).toMatchObject({ id: expect.any(String), amount: 50, reason: 'adReward' });
  stop();
});
