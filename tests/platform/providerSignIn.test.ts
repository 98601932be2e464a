import { createHash } from 'node:crypto';
import { GoogleSignin } from '@react-native-google-signin/google-signin';
import { signInAsync } from 'expo-apple-authentication';

import { appleSignIn } from '@/platform/appleSignIn';
import { googleSignIn } from '@/platform/googleSignIn';

jest.mock('@react-native-google-signin/google-signin', () => ({
  GoogleSignin: {
    configure: jest.fn(),
    hasPlayServices: jest.fn(async () => true),
    signOut: jest.fn(),
    signIn: jest.fn(),
    signInSilently: jest.fn(),
  },
}));
jest.mock('expo-apple-authentication', () => ({ AppleAuthenticationScope: {}, signInAsync: jest.fn() }));
jest.mock('expo-crypto', () => ({
  ...jest.requireActual('expo-crypto'),
  digestStringAsync: async (_algorithm: string, text: string) =>
    require('node:crypto').createHash('sha256').update(text).digest('hex'),
}));

const google = jest.mocked(GoogleSignin);
const ann = { type: 'success', data: { user: { id: 'ann' }, idToken: 'token' } } as Awaited<
  ReturnType<typeof GoogleSignin.signIn>
>;
const proof = { accountId: 'ann', idToken: 'token' };

test('Google asks for an account anew, or takes the one it knows', async () => {
  google.signIn.mockResolvedValue(ann);
  google.signInSilently.mockResolvedValueOnce({ type: 'noSavedCredentialFound', data: null });
  expect(await googleSignIn.proveAgain()).toEqual(proof);
  expect(google.signOut.mock.invocationCallOrder[0]).toBeLessThan(google.signIn.mock.invocationCallOrder[0]!);

  google.signInSilently.mockResolvedValueOnce(ann as never);
  expect(await googleSignIn.proveAgain()).toEqual(proof);
  expect(google.signIn).toHaveBeenCalledTimes(1);
});

test('a dialog that is left gives nothing; a phone without Play services is told apart', async () => {
  google.signIn.mockResolvedValue({ type: 'cancelled', data: null });
  expect(await googleSignIn.pick()).toBeNull();
  jest.mocked(signInAsync).mockRejectedValue({ code: 'ERR_REQUEST_CANCELED' });
  expect(await appleSignIn.pick()).toBeNull();
  google.hasPlayServices.mockRejectedValue(new Error('missing'));
  await expect(googleSignIn.pick()).rejects.toThrow('AUTH_GOOGLE_PLAY_SERVICES_UNAVAILABLE');
});

test('Apple sees only the hash of the nonce', async () => {
  jest.mocked(signInAsync).mockResolvedValue({ user: 'ann', identityToken: 'token' } as never);
  const first = await appleSignIn.pick();
  const { nonce } = jest.mocked(signInAsync).mock.lastCall![0]!;
  expect(first).toEqual({ ...proof, rawNonce: expect.stringMatching(/^[0-9a-f]{64}$/) });
  expect(nonce).toBe(createHash('sha256').update(first!.rawNonce!).digest('hex'));
  expect((await appleSignIn.pick())!.rawNonce).not.toBe(first!.rawNonce);
});
