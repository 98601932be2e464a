import { useEffect, useSyncExternalStore, type ReactNode } from 'react';

// The app as a whole makes room for the keyboard.
export { ScrollView as KeyboardAwareScrollView, View as KeyboardAvoidingView } from 'react-native';

/** Browsers' own bars come and go, and are lower. */
const LEAST_HEIGHT = 150;

let isPushedUp = false;
const watchers = new Set<() => void>();

/** Whether the keyboard has pushed up what stands at the app's lower end. */
export const useIsPushedUp = () =>
  useSyncExternalStore(
    (watcher) => {
      watchers.add(watcher);
      return () => watchers.delete(watcher);
    },
    () => isPushedUp,
  );

/** Phones' browsers lay their keyboard over the page: the app keeps to the part that is seen. */
export function KeyboardProvider({ children }: { children: ReactNode }) {
  useEffect(() => {
    const seen = window.visualViewport;
    seen?.addEventListener('resize', follow);
    seen?.addEventListener('scroll', follow);
    return () => {
      seen?.removeEventListener('resize', follow);
      seen?.removeEventListener('scroll', follow);
    };
  }, []);
  return children;
}

function follow(): void {
  const { height, pageTop, scale } = window.visualViewport!;
  const { activeElement, body, documentElement } = document;
  // Whoever zooms in sees less of the page, too.
  const isCovered = scale < 1.01 && documentElement.clientHeight - height >= 1;
  const wasCovered = body.style.height !== '';
  body.style.height = isCovered ? `${height}px` : '';
  // Modals keep to a page that is moved, else to the window. The browser may have scrolled to the field by itself.
  body.style.transform = isCovered ? `translateY(${pageTop}px)` : '';
  isPushedUp = isCovered && documentElement.clientHeight - height >= LEAST_HEIGHT;
  for (const watcher of watchers) watcher();
  if (isCovered && !wasCovered) activeElement?.scrollIntoView({ block: 'nearest' });
}

export const keepsKeyboard = { onMouseDown: (event: MouseEvent) => event.preventDefault() };
