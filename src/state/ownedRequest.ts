import { createAsyncThunk } from '@reduxjs/toolkit';

import {
  assertCurrent,
  currentAccount,
  isOwnerChanged,
  OWNER_CHANGED,
  whileCurrent,
  type AccountScope,
} from '@/services/account/accountScope';
import { logger } from '@/services/shared/logger';

import type { RootState } from './rootReducer';

/**
 * The signed-in account, also while it is being prepared. Throws when there is none, when the store doesn't know of
 * it yet, and when the caller's own scope is another user's or has ended.
 */
export function captureAccount(
  getState: () => RootState,
  given: AccountScope | null = currentAccount(),
): AccountScope {
  if (!given || given.userId !== getState().auth.user?.uid) throw new Error(OWNER_CHANGED);
  assertCurrent(given);
  return given;
}

/** What the request is about, or the scope of the caller. */
type Argument = AccountScope | object | string | boolean | void;
const scopeOf = (argument: Argument) =>
  typeof argument === 'object' && 'isCurrent' in argument ? (argument as AccountScope) : undefined;

interface Request<Result, Arg> {
  work: (account: AccountScope, argument: Arg) => Promise<Result>;
  /** What must hold besides the account. */
  counts?: (state: RootState, requestId: string) => boolean;
  /** What the slice is told when the account has changed, and of any other failure. */
  ownerChanged: string;
  failed: string;
}

/** A request that fills a slice of the account. It does not even start when nobody stands behind it. */
export const createOwnedRequest = <Result, Arg extends Argument = AccountScope | void>(
  slice: keyof RootState,
  name: string,
  { work, counts = () => true, ownerChanged, failed }: Request<Result, Arg>,
) =>
  createAsyncThunk<Result, Arg, { state: RootState; rejectValue: string }>(
    `${slice}/${name}`,
    async (argument, { getState, requestId, rejectWithValue }) => {
      try {
        const account = captureAccount(getState, scopeOf(argument));
        const isCurrent = () => counts(getState(), requestId) && account.isCurrent();
        return await whileCurrent({ isCurrent }, () => work({ ...account, isCurrent }, argument));
      } catch (error) {
        if (isOwnerChanged(error)) return rejectWithValue(ownerChanged);
        logger.error(failed, error);
        return rejectWithValue(failed);
      }
    },
    {
      condition(argument, { getState }) {
        try {
          captureAccount(getState, scopeOf(argument));
          return true;
        } catch {
          return false;
        }
      },
    },
  );
