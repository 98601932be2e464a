import type { Reducer, Slice } from '@reduxjs/toolkit';

/** What a slice says of itself. */
interface Belonging<Field> {
  /** An account's slice starts anew with every other user; a device's stays. */
  belongsTo: 'account' | 'device';
  /** Fields of an account's slice that stay all the same. */
  except?: readonly Field[];
  /** The fields that the device's disk keeps. The others begin anew with the app. */
  kept?: readonly Field[] | 'all';
}

export interface OwnedReducer<State = any> extends Reducer<State> {
  belongsTo: 'account' | 'device';
  kept: readonly string[];
  /** The state that the next account begins with. */
  emptied: (state: State) => State;
}

/** What `rootReducer` takes: the slice with its word on whose it is, and what of it is kept. */
export function owned<State extends object>(
  { reducer, getInitialState }: Slice<State>,
  { belongsTo, except = [], kept = [] }: Belonging<keyof State & string>,
): OwnedReducer<State> {
  return Object.assign((...step: Parameters<Reducer<State>>) => reducer(...step), {
    belongsTo,
    kept: kept === 'all' ? Object.keys(getInitialState()) : kept,
    emptied(state: State): State {
      if (belongsTo === 'device') return state;
      const staying = Object.fromEntries(except.map((field) => [field, state[field]]));
      return { ...getInitialState(), ...staying };
    },
  });
}
