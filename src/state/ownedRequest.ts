import { createAsyncThunk } from '@reduxjs/toolkit';

import { isOwnerChanged, whileCurrent, type AccountScope } from '@/services/account/accountOwner';
import { captureOwner } from '@/services/account/currentOwner';
import { logger } from '@/services/shared/logger';

import type { OwnedState } from './ownedState';
import type { RootState } from './rootReducer';

type OwnedSlice = {
  [Name in keyof RootState]: RootState[Name] extends OwnedState ? Name : never;
}[keyof RootState];

/**
 * The signed-in user, until the slice starts anew. Throws when there is none, and when the caller's own scope is
 * another user's or has ended.
 */
export function captureSliceOwner(
  getState: () => RootState,
  slice: OwnedSlice,
  given?: AccountScope,
): AccountScope {
  const { generation } = getState()[slice];
  const { userId, isCurrent } = captureOwner(getState().auth.user?.uid ?? '', given);
  return { userId, isCurrent: () => getState()[slice].generation === generation && isCurrent() };
}

/** What the request is about, or the scope of the caller. */
type Argument = AccountScope | string | boolean | void;
const scopeOf = (argument: Argument) => (typeof argument === 'object' ? argument : undefined);

interface Request<Result, Arg> {
  work: (owner: AccountScope, argument: Arg) => Promise<Result>;
  /** What must hold besides the account. */
  counts?: (state: RootState, requestId: string) => boolean;
  /** What the slice is told when the account has changed, and of any other failure. */
  ownerChanged: string;
  failed: string;
}

/** A request of a slice that belongs to an account. It does not even start when nobody stands behind it. */
export const createOwnedRequest = <Result, Arg extends Argument = AccountScope | void>(
  slice: OwnedSlice,
  name: string,
  { work, counts = () => true, ownerChanged, failed }: Request<Result, Arg>,
) =>
  createAsyncThunk<Result, Arg, { state: RootState; rejectValue: string }>(
    `${slice}/${name}`,
    async (argument, { getState, requestId, rejectWithValue }) => {
      try {
        const { userId, isCurrent } = captureSliceOwner(getState, slice, scopeOf(argument));
        const owner = { userId, isCurrent: () => counts(getState(), requestId) && isCurrent() };
        return await whileCurrent(owner.isCurrent, () => work(owner, argument));
      } catch (error) {
        if (isOwnerChanged(error)) return rejectWithValue(ownerChanged);
        logger.error(failed, error);
        return rejectWithValue(failed);
      }
    },
    {
      condition(argument, { getState }) {
        try {
          captureSliceOwner(getState, slice, scopeOf(argument));
          return true;
        } catch {
          return false;
        }
      },
    },
  );
