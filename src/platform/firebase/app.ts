import type * as Sdk from 'firebase/app';

/** The default instance exists as soon as this module is loaded, and every other door loads it first. */
const side: Pick<typeof Sdk, 'deleteApp' | 'getApp'> & {
  /** Phones take a moment to make another instance. */
  initializeApp(options: Sdk.FirebaseOptions, name: string): Sdk.FirebaseApp | Promise<Sdk.FirebaseApp>;
} = process.env.EXPO_PUBLIC_BACKEND === 'firebase' ? require('./sdk/app') : require('@/backend/engine/app');

export const { deleteApp, getApp, initializeApp } = side;
export type { FirebaseApp, FirebaseOptions } from 'firebase/app';
