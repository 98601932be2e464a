import { setBackgroundColorAsync } from 'expo-system-ui';

export interface BackdropColors {
  background: string;
  /** Rings around what the keyboard has reached, in a browser. */
  focus: string;
  dark: boolean;
}

/** Colours what can show behind the app, as while the keyboard opens. */
export function paintBackdrop({ background }: BackdropColors): void {
  setBackgroundColorAsync(background).catch((error) => console.warn('Failed to colour the backdrop:', error));
}
