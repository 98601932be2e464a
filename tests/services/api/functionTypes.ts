import { points } from '@/backend/functions/points';
import type { FunctionArea } from '@/backend/functions/types';
import type { PointFunctions } from '@/rules/points/functions';
import type { AccountScope } from '@/services/account/accountScope';
import { callFunction } from '@/services/api';

/** Never run: the type check sees to it that all of these stay mistakes. */
export function mistakes(account: AccountScope): unknown {
  // @ts-expect-error There is no such function.
  void callFunction(account, 'onCallSpendPoint', { amount: 1 });
  // @ts-expect-error Its field has another name.
  void callFunction(account, 'onCallSpendPoints', { points: 1 });
  // @ts-expect-error It needs to be told something.
  void callFunction(account, 'onCallSpendPoints');
  // @ts-expect-error The answer has no such field.
  void callFunction(account, 'onCallSpendPoints', { amount: 1 }).then(({ balance }) => balance);

  const answer = { newPoints: 1 };
  const callable = { ...points.callable!, onCallSpendPoints: () => answer };
  // @ts-expect-error The answer lacks a field.
  const poor: FunctionArea<PointFunctions> = { callable: { ...callable, onCallSpendPoints: () => ({}) } };
  // @ts-expect-error Nobody has declared the function.
  const rich: FunctionArea<PointFunctions> = { callable: { ...callable, onCallEarnPoints: () => answer } };
  const wrong: FunctionArea<PointFunctions> = {
    // @ts-expect-error The app never sends this field.
    callable: { ...callable, onCallSpendPoints: ({ points: spent }) => ({ newPoints: Number(spent) }) },
  };
  return [poor, rich, wrong];
}
