import type { ReactNode } from 'react';

import { useDraftValue } from '@/hooks/shared/useDraft';
import { useLeaveGuard } from '@/hooks/shared/useLeaveGuard';
import type { Draft } from '@/services/shared/draft';

interface DraftFieldProps<T extends object, Name extends keyof T> {
  of: Draft<T>;
  name: Name;
  children: (value: T[Name], change: (value: T[Name]) => void) => ReactNode;
}

/** One field of a form, which alone is drawn anew when its value changes. */
export function DraftField<T extends object, Name extends keyof T>({
  of: draft,
  name,
  children,
}: DraftFieldProps<T, Name>) {
  const value = useDraftValue(draft, () => draft.read()[name]);
  return children(value, (next) => draft.write({ [name]: next } as unknown as Partial<T>));
}

interface DraftGuardProps<T extends object> {
  of: Draft<T>;
  /** Drops the changes, where the device keeps them. */
  discard?: () => void;
}

/** Asks before the screen is left while the form has changes, of which the screen itself needn't know. */
export function DraftGuard<T extends object>({ of: draft, discard }: DraftGuardProps<T>) {
  useLeaveGuard(
    useDraftValue(draft, () => draft.hasChanges()),
    discard,
  );
  return null;
}
