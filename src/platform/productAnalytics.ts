import { loadService, quietly } from './outsideService';

/** One without a value is left out. */
type Properties = Record<string, unknown>;

interface Client {
  capture(event: string, properties?: Properties): void;
  identify(userId: string, traits?: Properties): void;
  register(properties: Properties): Promise<void>;
  screen(path: string): Promise<void>;
  captureException(error: unknown, properties?: Properties): void;
}

const client = process.env.EXPO_PUBLIC_POSTHOG_KEY
  ? loadService((): Client => {
      const { PostHog } = require('posthog-react-native') as typeof import('posthog-react-native');
      return new PostHog(process.env.EXPO_PUBLIC_POSTHOG_KEY!, {
        host: process.env.EXPO_PUBLIC_POSTHOG_HOST || undefined,
        captureAppLifecycleEvents: true,
        enableSessionReplay: false,
        errorTracking: { autocapture: { uncaughtExceptions: true, unhandledRejections: true } },
      });
    })
  : null;

/** What the app tells of its use. No call ever fails, and without a key nobody is told. */
export const posthog = {
  capture: quietly((event: string, properties?: Properties) => client?.capture(event, properties)),
  identify: quietly((userId: string, traits?: Properties) => client?.identify(userId, traits)),
  /** These go along with every later event. */
  register: quietly((properties: Properties) => client?.register(properties)),
  screen: quietly((path: string) => client?.screen(path)),
  captureException: quietly((error: unknown, properties?: Properties) =>
    client?.captureException(error, properties),
  ),
};
