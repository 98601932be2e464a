import './app';

const side: {
  /** The address under which the back end's HTTP functions are found by name. */
  functionsBaseUrl(): string;
  /** `fetch` for those functions and for the upload addresses that functions give out. */
  functionsFetch: typeof fetch;
} = process.env.EXPO_PUBLIC_BACKEND === 'firebase' ? require('./sdk/http') : require('@/backend/engine/http');

export const { functionsBaseUrl, functionsFetch } = side;
