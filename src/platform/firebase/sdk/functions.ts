import {
  httpsCallable as nativeCallable,
  type Functions,
  type HttpsCallableOptions,
} from '@react-native-firebase/functions';

export { getFunctions } from '@react-native-firebase/functions';

/** A phone's errors lack the "functions/" that the app knows their codes by. */
export function httpsCallable(functions: Functions, name: string, options: HttpsCallableOptions = {}) {
  // The native side changes the options that it is given.
  const callable = nativeCallable(functions, name, { ...options });
  return async (data?: unknown) => {
    try {
      return await callable(data);
    } catch (error) {
      const { message, code, details } = error as { message: string; code: string; details: unknown };
      throw Object.assign(new Error(message), { name: 'FirebaseError', code: `functions/${code}`, details });
    }
  };
}
