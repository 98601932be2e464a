import type * as Phone from './observability';

/** The service watches phones only. */
export const observability: typeof Phone.observability = {
  logEvent: async () => {},
  markInteractive: async () => {},
  wrap: (Root) => Root,
};
