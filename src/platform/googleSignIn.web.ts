import type { ProviderSignIn } from './providerProof';

const unavailable = async () => {
  throw new Error('AUTH_PROVIDER_UNAVAILABLE');
};

export const googleSignIn: ProviderSignIn = {
  pick: unavailable,
  proveAgain: unavailable,
  forget: async () => {},
};
