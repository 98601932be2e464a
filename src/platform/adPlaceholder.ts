/* Where there are no ads, as in a browser, something short stands in for one. The app can't tell the difference. */

export interface PlaceholderRequest {
  /** Closes it: whether it was seen to its end. */
  settle: (earned: boolean) => void;
}

let current: PlaceholderRequest | null = null;
const listeners = new Set<() => void>();

function set(request: PlaceholderRequest | null) {
  current = request;
  listeners.forEach((listener) => listener());
}

/** For the host alone. */
export const placeholderState = {
  subscribe(listener: () => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
  current: () => current,
};

export function showPlaceholderAd(): Promise<boolean> {
  current?.settle(false);
  return new Promise((resolve) => {
    const request: PlaceholderRequest = {
      settle(earned) {
        if (current === request) set(null);
        resolve(earned);
      },
    };
    set(request);
  });
}
