type Log = (code: string, ...values: unknown[]) => void;

const silent: Log = () => {};
const isSeen = process.env.NODE_ENV === 'development';

/**
 * Takes a fixed code where a failure is swallowed, and the failure. The released app writes no log: only who develops it
 * sees them. `console.error` would lay the development server's own report over the app.
 */
export const logger: Record<'warn' | 'error', Log> = {
  warn: isSeen ? (...given) => console.info(...given) : silent,
  error: isSeen ? (...given) => console.warn(...given) : silent,
};
