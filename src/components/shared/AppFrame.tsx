import { useEffect, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { GestureRoot } from '@/platform/animated';
import { followControlKeys } from '@/platform/controlKeys';
import { directionProps } from '@/platform/direction';
import { KeyboardProvider } from '@/platform/keyboard';
import { followFocus } from '@/platform/lastFocus';
import { guardPresses } from '@/platform/pressOrigin';
import { frameColumnStyle, useThemedStyles, type Theme } from '@/theme';

import { SheetProvider } from './AppBottomSheet';
import { DialogHost } from './DialogHost';
import { ToastHost } from './ToastHost';

/**
 * Everything that is seen stands in here: it keeps the app a phone-wide column in the middle of a wide window, and
 * holds the hosts of sheets, dialogs and toasts, so that these stay in the column too. The router tells the insets.
 */
export function AppFrame({ children }: { children: ReactNode }) {
  const styles = useThemedStyles(createStyles);
  useEffect(followControlKeys, []);
  useEffect(followFocus, []);
  useEffect(guardPresses, []);
  return (
    <GestureRoot>
      <KeyboardProvider>
        <View style={styles.window} {...directionProps()}>
          <View style={[frameColumnStyle, styles.column]}>
            <DialogHost />
            <ToastHost />
            <SheetProvider>{children}</SheetProvider>
          </View>
        </View>
      </KeyboardProvider>
    </GestureRoot>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    window: { flex: 1, backgroundColor: colors.ui.background.subtle },
    column: { overflow: 'hidden', backgroundColor: colors.ui.background.default },
  });
