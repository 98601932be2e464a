export interface DialogButton {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
}

export interface DialogOptions {
  /** Whether a tap beside the dialog, or the back button, closes it without a choice. */
  cancelable?: boolean;
  onDismiss?: () => void;
}

export interface DialogRequest extends DialogOptions {
  id: number;
  title: string;
  message?: string;
  /** Empty: the host shows a single "OK". */
  buttons: DialogButton[];
}

let lastId = 0;
let waiting: DialogRequest[] = [];
const listeners = new Set<() => void>();

function update(next: DialogRequest[]) {
  waiting = next;
  listeners.forEach((listener) => listener());
}

/**
 * The app's alert, for every platform alike: any number of buttons, in the given order. Dialogs asked for while
 * one is open follow it one after another.
 */
export function showDialog(
  title: string,
  message?: string,
  buttons: DialogButton[] = [],
  options: DialogOptions = {},
): void {
  update([...waiting, { ...options, id: ++lastId, title, message, buttons }]);
}

/** For the host alone. */
export const dialogQueue = {
  subscribe(listener: () => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
  current: (): DialogRequest | undefined => waiting[0],
  /** Closes the dialog and acts on the choice, or the lack of one. A second tap finds the dialog gone. */
  settle(request: DialogRequest, button?: DialogButton) {
    if (waiting[0] !== request) return;
    update(waiting.slice(1));
    if (button) button.onPress?.();
    else request.onDismiss?.();
  },
};
