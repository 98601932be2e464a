import { addEventListener } from '@react-native-community/netinfo';

/** Tells whether the back end can be reached, now and after every change. What the phone doesn't know yet counts as yes. */
export function watchConnection(listener: (online: boolean) => void): () => void {
  return addEventListener(({ isConnected, isInternetReachable }) =>
    listener(isConnected !== false && isInternetReachable !== false),
  );
}
