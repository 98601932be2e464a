import { initializeApp, type FirebaseOptions } from 'firebase/app';

// The bundler puts the values in, so each name has to stand here in full.
const settings = {
  apiKey: ['EXPO_PUBLIC_FIREBASE_API_KEY', process.env.EXPO_PUBLIC_FIREBASE_API_KEY],
  appId: ['EXPO_PUBLIC_FIREBASE_APP_ID', process.env.EXPO_PUBLIC_FIREBASE_APP_ID],
  databaseURL: ['EXPO_PUBLIC_FIREBASE_DATABASE_URL', process.env.EXPO_PUBLIC_FIREBASE_DATABASE_URL],
  projectId: ['EXPO_PUBLIC_FIREBASE_PROJECT_ID', process.env.EXPO_PUBLIC_FIREBASE_PROJECT_ID],
  storageBucket: ['EXPO_PUBLIC_FIREBASE_STORAGE_BUCKET', process.env.EXPO_PUBLIC_FIREBASE_STORAGE_BUCKET],
} satisfies { [Key in keyof FirebaseOptions]: [string, string | undefined] };

const missing = Object.values(settings).flatMap(([name, value]) => (value ? [] : [name]));
if (missing.length) throw new Error(`The Firebase project is not set up: ${missing.join(', ')} missing`);

initializeApp(Object.fromEntries(Object.entries(settings).map(([key, [, value]]) => [key, value])));

export { deleteApp, getApp, initializeApp } from 'firebase/app';
