import { browserWorker } from './browserWorker';
import type * as Phone from './updates';

type Updates = ReturnType<typeof Phone.useUpdates>;

const none = { isUpdateAvailable: false, isUpdatePending: false, isDownloading: false } as Updates;

// A browser loads the newest version whenever it opens the app.
export const useUpdates: typeof Phone.useUpdates = () => none;
export const fetchUpdate: typeof Phone.fetchUpdate = async () => {};
export const restart: typeof Phone.restart = async () => {};
export const startAnew: typeof Phone.startAnew = async () => location.reload();
export const keepVersion: typeof Phone.keepVersion = () => void browserWorker();
