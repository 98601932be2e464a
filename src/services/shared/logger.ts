type Log = (code: string, ...values: unknown[]) => void;

const silent: Log = () => {};

/** Takes fixed codes where a failure is swallowed. The released app writes no log, so these write nothing. */
export const logger = {
  info: silent,
  infoOnce: (_key: string, _code: string, ..._values: unknown[]) => {},
  warn: silent,
  error: silent,
  debug: silent,
};
