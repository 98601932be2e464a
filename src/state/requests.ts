import type { Action, PayloadAction } from '@reduxjs/toolkit';

/**
 * Slices are filled by requests that are made with `createAsyncThunk` next to the use cases they run. A slice
 * knows them by their names, so that the state can be loaded without any service.
 */
interface Meta<Arg> {
  requestId: string;
  arg: Arg;
}

type Started<Arg> = PayloadAction<undefined, string, Meta<Arg>>;
type Succeeded<Result> = PayloadAction<Result, string, Meta<unknown>>;
type Failed = PayloadAction<unknown, string, Meta<unknown>, { message?: string }>;

const isOneOf = (names: string[], outcome: string, { type }: Action) =>
  names.some((name) => type === `${name}/${outcome}`);

export const started =
  <Arg = unknown>(...names: string[]) =>
  (action: Action): action is Started<Arg> =>
    isOneOf(names, 'pending', action);

export const succeeded =
  <Result = unknown>(...names: string[]) =>
  (action: Action): action is Succeeded<Result> =>
    isOneOf(names, 'fulfilled', action);

export const failed =
  (...names: string[]) =>
  (action: Action): action is Failed =>
    isOneOf(names, 'rejected', action);
