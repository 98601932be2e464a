import { Fragment, useEffect, useId, useImperativeHandle, useSyncExternalStore, type ReactNode } from 'react';
import { FlatList, ScrollView } from 'react-native';

/* In place of the phone's sheets: they are drawn by `SheetRoot`, where no context of a screen reaches. */

let sheets: Record<string, ReactNode> = {};
const listeners = new Set<() => void>();

function draw(id: string, content: ReactNode): void {
  sheets = { ...sheets, [id]: content };
  listeners.forEach((listener) => listener());
}

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

export function SheetRoot() {
  const drawn = useSyncExternalStore(subscribe, () => sheets);
  return Object.entries(drawn).map(([id, content]) => <Fragment key={id}>{content}</Fragment>);
}

interface Sheet {
  ref: React.Ref<{ present: () => void; dismiss: () => void }>;
  onAnimate: (from: number, to: number) => void;
  onDismiss: () => void;
  children: ReactNode;
}

function BottomSheetModal({ ref, onAnimate, onDismiss, children }: Sheet) {
  const id = useId();
  useImperativeHandle(ref, () => ({
    present() {
      draw(id, children);
      onAnimate(-1, 0);
    },
    dismiss() {
      draw(id, null);
      onDismiss();
    },
  }));
  useEffect(() => {
    if (sheets[id]) draw(id, children);
  }, [id, children]);
  return null;
}

export const phoneSheets = {
  BottomSheetModal,
  BottomSheetScrollView: ScrollView,
  BottomSheetFlatList: FlatList,
};
