import { Redirect } from 'expo-router';

/** Developers' own place for pictures of a screen: it draws nothing, and the released app has none. */
export const CaptureScreen = () => (process.env.NODE_ENV === 'production' ? <Redirect href="/" /> : null);
