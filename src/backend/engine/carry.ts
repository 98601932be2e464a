import { Timestamp } from './documents/timestamp';

/**
 * Data crosses the border between app and back end as text, so neither side holds the other's objects. Times take the
 * form in which hosted functions send them.
 */
export const textOf = (value: unknown): string =>
  JSON.stringify(value ?? null, function (this: Record<string, unknown>, name, found) {
    // `found` has already been through the timestamp's own toJSON.
    const time = this[name];
    return time instanceof Timestamp ? { _seconds: time.seconds, _nanoseconds: time.nanoseconds } : found;
  });

export const carry = (value: unknown) => JSON.parse(textOf(value));
