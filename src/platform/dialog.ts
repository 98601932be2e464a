export interface DialogButton {
  /** "OK" or "Cancel" when it says nothing else. */
  text?: string;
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
  /** It says in its own way that the points don't cover something, and what that costs where it is known. */
  noPoints?: { price?: number };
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
 * one is open follow it one after another. Gives a function that takes it back unanswered.
 */
export function showDialog(
  title: string,
  message?: string,
  buttons: DialogButton[] = [],
  options: DialogOptions = {},
): () => void {
  const request: DialogRequest = { ...options, id: ++lastId, title, message, buttons };
  update([...waiting, request]);
  return () => {
    if (!waiting.includes(request)) return;
    update(waiting.filter((other) => other !== request));
    request.onDismiss?.();
  };
}

/**
 * Says that the points don't cover what the user wants, and leads to where there are more. Whatever finds it out, there
 * is one such dialog at a time.
 */
export function showNoPoints(price?: number): void {
  if (waiting.some(({ noPoints }) => noPoints)) return;
  update([...waiting, { id: ++lastId, title: '', buttons: [], noPoints: { price } }]);
}

export interface Question {
  title: string;
  message?: string;
  /** The labels of the two buttons. */
  confirm?: string;
  cancel?: string;
  /** What is agreed to can't be undone. */
  isDestructive?: boolean;
  /** The question is taken back when there is nothing to ask any more. */
  until?: AbortSignal;
}

/** Whether the user agrees. Who closes the question doesn't. */
export const askToConfirm = ({
  title,
  message,
  confirm,
  cancel,
  isDestructive = false,
  until,
}: Question): Promise<boolean> =>
  new Promise((resolve) => {
    const takeBack = showDialog(
      title,
      message,
      [
        { text: cancel, style: 'cancel', onPress: () => resolve(false) },
        {
          text: confirm,
          style: isDestructive ? 'destructive' : 'default',
          onPress: () => resolve(true),
        },
      ],
      { cancelable: true, onDismiss: () => resolve(false) },
    );
    until?.addEventListener('abort', takeBack);
  });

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
