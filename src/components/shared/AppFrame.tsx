import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { directionProps } from '@/platform/direction';
import { KeyboardProvider } from '@/platform/keyboard';
import { frameColumnStyle, useThemedStyles, type Theme } from '@/theme';

import { DialogHost } from './DialogHost';
import { ToastHost } from './ToastHost';

/**
 * Everything that is seen stands in here: it keeps the app a phone-wide column in the middle of a wide window, and
 * holds the hosts of sheets, dialogs and toasts, so that these stay in the column too.
 */
export function AppFrame({ children }: { children: ReactNode }) {
  const styles = useThemedStyles(createStyles);
  return (
    <GestureHandlerRootView>
      <SafeAreaProvider>
        <KeyboardProvider>
          <View style={styles.window} {...directionProps()}>
            <View style={[frameColumnStyle, styles.column]}>
              <DialogHost />
              <ToastHost />
              <BottomSheetModalProvider>{children}</BottomSheetModalProvider>
            </View>
          </View>
        </KeyboardProvider>
      </SafeAreaProvider>
    </GestureHandlerRootView>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    window: { flex: 1, backgroundColor: colors.ui.background.subtle },
    column: { overflow: 'hidden', backgroundColor: colors.ui.background.default },
  });
