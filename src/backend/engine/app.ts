import type { FirebaseApp, FirebaseOptions } from 'firebase/app';

/** Who asks, as the identity token says it. */
export interface Caller {
  uid: string;
  /** "anonymous", "google.com" or "apple.com" */
  provider: string;
  email: string | null;
  /** When the user last proved who they are, in milliseconds. */
  authTime: number;
}

/** One instance of the app; every service asks it who is signed in. */
export interface EmbeddedApp extends FirebaseApp {
  caller: Caller | null;
  /** There until the saved user is known, who will be the caller; waits for them. */
  restoring?: () => Promise<void>;
}

/** The failure of a service, in the form that the SDKs give it. */
export function serviceError(code: string, message = code, details?: unknown): Error {
  return Object.assign(new Error(message), { name: 'FirebaseError', code, details });
}

/** Where the app finds the HTTP functions. Nothing outside this device can have the name. */
export const FUNCTIONS_ADDRESS = 'https://functions.kovani.invalid';

const DEFAULT_NAME = '[DEFAULT]';
const apps = new Map<string, EmbeddedApp>();
const callerListeners = new Map<EmbeddedApp, Set<() => void>>();
const endListeners = new Set<(app: EmbeddedApp) => void>();

export function initializeApp(options: FirebaseOptions, name = DEFAULT_NAME): FirebaseApp {
  const existing = apps.get(name);
  if (existing) return existing;
  const app: EmbeddedApp = { name, options, automaticDataCollectionEnabled: false, caller: null };
  apps.set(name, app);
  return app;
}

export function getApps(): FirebaseApp[] {
  return [...apps.values()];
}

export function getApp(name = DEFAULT_NAME): FirebaseApp {
  const app = apps.get(name);
  if (!app) throw serviceError('app/no-app', `No app '${name}' has been created`);
  return app;
}

export async function deleteApp(app: FirebaseApp): Promise<void> {
  apps.delete(app.name);
  endListeners.forEach((listener) => listener(app as EmbeddedApp));
  callerListeners.delete(app as EmbeddedApp);
}

/** Services drop what they hold for an instance when it ends. */
export function onAppDeleted(listener: (app: EmbeddedApp) => void): void {
  endListeners.add(listener);
}

export function setCaller(app: EmbeddedApp, caller: Caller | null): void {
  app.caller = caller;
  callerListeners.get(app)?.forEach((listener) => listener());
}

/** Live queries check again whether they may go on when another user is signed in. */
export function onCallerChanged(app: EmbeddedApp, listener: () => void): () => void {
  const listeners = callerListeners.get(app) ?? new Set();
  callerListeners.set(app, listeners.add(listener));
  return () => listeners.delete(listener);
}

initializeApp({ projectId: 'kovani' });
