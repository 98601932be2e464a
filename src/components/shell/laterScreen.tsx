import { lazy, Suspense, type ComponentType, type ReactNode } from 'react';

import { ScreenLoadingView } from '@/components/shared/ScreenLoadingView';
import type { TextKey } from '@/i18n';
import { loadPart } from '@/platform/loadPart';

/** What the navigator knows of a screen before it is there. */
export interface Header {
  /** Also that of the browser's tab. The screen can change it. */
  title: TextKey;
  /** False where the screen draws its own. */
  headerShown?: boolean;
  /** As a screen among the others: an iPhone's own modals lie over the app's sheets, dialogs and toasts. */
  animation?: 'slide_from_bottom';
}

export interface LaterScreen {
  (): ReactNode;
  header: Header;
  load: () => Promise<unknown>;
}

/** The screen of a route, loaded when somebody opens it or shortly before. */
export function laterScreen<Part extends object, Name extends keyof Part>(
  load: () => Promise<Part>,
  name: Name,
  header: Header,
): LaterScreen {
  const pick = (part: Part) => ({ default: part[name] as ComponentType });
  const Screen = lazy(() => {
    const loading = loadPart(load);
    const { _result: part } = loading;
    if (!part || part instanceof Promise) return loading.then(pick);
    // Drawn at once; a promise would show the waiting first.
    return { then: (resolve: (screen: unknown) => void) => resolve(pick(part)) } as Promise<
      ReturnType<typeof pick>
    >;
  });
  const Later = () => (
    <Suspense fallback={<ScreenLoadingView />}>
      <Screen />
    </Suspense>
  );
  return Object.assign(Later, { header, load });
}
