import type { ComponentType } from 'react';

import { loadService, quietly } from './outsideService';

const service = process.env.EXPO_PUBLIC_OBSERVE_ENVIRONMENT
  ? loadService(() => {
      const library = require('expo-observe') as typeof import('expo-observe');
      const environment = process.env.EXPO_PUBLIC_OBSERVE_ENVIRONMENT!;
      library.Observe.configure({
        environment: ['production', 'preview'].includes(environment) ? environment : 'development',
        dispatchingEnabled: environment === 'production',
        dispatchInDebug: false,
        sampleRate: 0.1,
        integrations: { 'expo-router': false, 'react-navigation': false },
      });
      return library;
    })
  : null;

/** Tells an outside service how well the app starts. No call ever fails, and without a setting nobody is told. */
export const observability = {
  logEvent: quietly((name: string, attributes: Record<string, string>) =>
    service?.Observe.logEvent(name, { attributes }),
  ),
  markInteractive: quietly((routeName: string, params: Record<string, string>) =>
    service?.Observe.markInteractive({ routeName, params }),
  ),
  /** Lets the service see the first drawing of the app's root. */
  wrap: <Props extends Record<string, unknown>>(Root: ComponentType<Props>): ComponentType<Props> =>
    service ? service.ObserveRoot.wrap(Root) : Root,
};
