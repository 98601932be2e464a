import type { Value } from 'firebase/remote-config';

const TRUE = ['1', 'true', 't', 'yes', 'y', 'on'];

/** A default of the remote configuration, read as the SDK reads a value. */
export function defaultValue(value: string | number | boolean | undefined): Value {
  const text = String(value ?? '');
  return {
    asString: () => text,
    asNumber: () => Number(text) || 0,
    asBoolean: () => TRUE.includes(text.toLowerCase()),
    getSource: () => (value === undefined ? 'static' : 'default'),
  };
}
