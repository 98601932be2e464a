import { useEffect, useState, useSyncExternalStore } from 'react';

/**
 * Makes a hook for hosts that stand in the app's root and again in every modal, since nothing can be drawn over a
 * modal from outside it: only the host that was mounted last, that of the topmost modal, is to show anything.
 * A host stands before what else its root or modal holds, and so is mounted before the hosts in there.
 */
export function createTopmost() {
  let hosts: object[] = [];
  const listeners = new Set<() => void>();

  function set(next: object[]) {
    hosts = next;
    listeners.forEach((listener) => listener());
  }

  function subscribe(listener: () => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  }

  /** A modal on its way out is none any more. */
  return function useIsTopmost(isOpen = true): boolean {
    const [host] = useState(() => ({}));
    useEffect(() => {
      if (!isOpen) return;
      set([...hosts, host]);
      return () => set(hosts.filter((other) => other !== host));
    }, [host, isOpen]);
    const isLast = useSyncExternalStore(subscribe, () => hosts.at(-1) === host);
    return isOpen && isLast;
  };
}
