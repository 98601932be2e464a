export type ToastType = 'success' | 'error' | 'warning' | 'info';

export interface ToastOptions {
  type?: ToastType;
  text1?: string;
  text2?: string;
  /** Milliseconds. */
  visibilityTime?: number;
  position?: 'top' | 'bottom';
  topOffset?: number;
  bottomOffset?: number;
  colors?: { bg: string; text: string };
}

export interface Toast extends ToastOptions {
  id: number;
  visibilityTime: number;
}

let lastId = 0;
let current: Toast | null = null;
let timer: ReturnType<typeof setTimeout> | undefined;
const listeners = new Set<() => void>();

function set(toast: Toast | null) {
  clearTimeout(timer);
  current = toast;
  if (toast) timer = setTimeout(hideToast, toast.visibilityTime);
  listeners.forEach((listener) => listener());
}

/** A toast takes the place of the one before it. */
const show =
  (type: ToastType, visibilityTime: number) =>
  (title: string, message?: string, options?: ToastOptions): void =>
    set({
      id: ++lastId,
      type,
      text1: title,
      text2: message,
      visibilityTime,
      position: 'top',
      topOffset: 60,
      bottomOffset: 60,
      ...options,
    });

export const showSuccess = show('success', 3000);
export const showError = show('error', 4000);
export const showWarning = show('warning', 3500);
export const showInfo = show('info', 3000);

export function hideToast(): void {
  set(null);
}

/** For the hosts alone. */
export const toastState = {
  subscribe(listener: () => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
  current: () => current,
};
