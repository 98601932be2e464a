import type { ReactNode } from 'react';

import { AppFrame } from '@/components/shared/AppFrame';
import { ThemeProvider } from '@/components/shared/ThemeProvider';
import { AudioFocusProvider } from '@/hooks/ui/audioFocus';

import { QueryProvider } from './QueryProvider';

/** What every screen stands in, besides the store. Nothing is drawn before the theme is read. */
export function Providers({ children }: { children: ReactNode }) {
  return (
    <AudioFocusProvider>
      <QueryProvider>
        <ThemeProvider>
          <AppFrame>{children}</AppFrame>
        </ThemeProvider>
      </QueryProvider>
    </AudioFocusProvider>
  );
}
