/** A Google or Apple account that exists on this device only. */
export interface ProviderAccount {
  providerId: 'google.com' | 'apple.com';
  id: string;
  name: string | null;
  email: string | null;
  photoURL: string | null;
}

/** An account to pick, or what a new one is to hold. */
export type ChosenAccount = ProviderAccount | { name: string };

export interface ChooserRequest {
  accounts: ProviderAccount[];
  /** Null leaves it. */
  settle: (chosen: ChosenAccount | null) => void;
}

let current: ChooserRequest | null = null;
const listeners = new Set<() => void>();

function show(request: ChooserRequest | null) {
  current = request;
  listeners.forEach((listener) => listener());
}

/** For the host alone. */
export const chooserState = {
  subscribe(listener: () => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
  current: () => current,
};

/** Has the user pick one of these accounts, or make one. */
export function askForAccount(accounts: ProviderAccount[]) {
  current?.settle(null);
  return new Promise<ChosenAccount | null>((resolve) => {
    const request: ChooserRequest = {
      accounts,
      settle(chosen) {
        if (current === request) show(null);
        resolve(chosen);
      },
    };
    show(request);
  });
}
