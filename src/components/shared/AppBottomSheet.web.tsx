import { createContext, use, useEffect, useEffectEvent, useId, useState, type ReactNode } from 'react';

import { useIsScreenSeen } from '@/hooks/ui/screenSeen';
import { useBackButton } from '@/platform/backButton';
import { prepareParts } from '@/platform/loadPart';

import type { AppBottomSheetProps } from './GestureSheet';

// Sheets bring large libraries for gestures and animations, for which the first screen doesn't wait.

const PREFETCH_AFTER_MS = 3000;

let phone: typeof import('./GestureSheet') | undefined;

async function load() {
  phone ??= await import('./GestureSheet');
}

type Sheets = Record<string, AppBottomSheetProps<any>>;

const SheetsContext = createContext<(change: (sheets: Sheets) => Sheets) => void>(() => {});

/** Draws the sheets that its children have opened, above them. */
export function SheetProvider({ children }: { children: ReactNode }) {
  const [sheets, setSheets] = useState<Sheets>({});
  const opened = Object.entries(sheets);
  return (
    <SheetsContext value={setSheets}>
      {children}
      {phone && opened.length ? (
        <phone.SheetProvider>
          {opened.map(([id, props]) => phone && <phone.AppBottomSheet key={id} {...props} />)}
        </phone.SheetProvider>
      ) : null}
    </SheetsContext>
  );
}

export function AppBottomSheet<Item = never>(props: AppBottomSheetProps<Item>) {
  const isSeen = useIsScreenSeen();
  const isVisible = props.isVisible && isSeen;
  const id = useId();
  const setSheets = use(SheetsContext);
  const [isLoaded, setLoaded] = useState(false);

  useEffect(() => prepareParts(() => [load], PREFETCH_AFTER_MS), []);

  const giveUp = useEffectEvent((error: unknown) => {
    console.warn('A sheet could not be loaded:', error);
    props.onClose();
  });
  useEffect(() => {
    if (isVisible) load().then(() => setLoaded(true), giveUp);
  }, [isVisible]);
  useBackButton(isVisible && !isLoaded, props.onClose);

  useEffect(() => {
    if (isLoaded) setSheets((sheets) => ({ ...sheets, [id]: { ...props, isVisible } }));
  }, [isLoaded, setSheets, id, props, isVisible]);
  useEffect(() => () => setSheets(({ [id]: _closed, ...others }) => others), [setSheets, id]);

  return null;
}
