import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { useColorScheme } from 'react-native';
import { Provider } from 'react-redux';

import { ThemeProvider } from '@/components/shared/ThemeProvider';
import { deviceStorage } from '@/platform/deviceStorage';
import { setFontType, setHapticsEnabled } from '@/state/slices/settingsSlice';
import { store } from '@/state/store';
import { useTheme } from '@/theme';

const wrapper = ({ children }: { children: ReactNode }) => (
  <Provider store={store}>
    <ThemeProvider>{children}</ThemeProvider>
  </Provider>
);

async function start(stored: string | null, system: 'light' | 'dark' | 'unspecified') {
  await deviceStorage.clear();
  if (stored) await deviceStorage.setItem('themeSetting', stored);
  jest.mocked(useColorScheme).mockReturnValue(system);
  const { result, rerender } = renderHook(useTheme, { wrapper });
  // Nothing is drawn before the user's choice is known.
  expect(result.current).toBeNull();
  await waitFor(() => expect(result.current).toBeTruthy());
  return {
    theme: () => result.current,
    look: () => `${result.current.setting} ${result.current.mode}`,
    changeSystem(next: typeof system) {
      jest.mocked(useColorScheme).mockReturnValue(next);
      rerender({});
    },
  };
}

test.each([
  [null, 'dark', 'system dark'],
  [null, 'unspecified', 'system light'],
  ['"light"', 'dark', 'light light'],
  ['"dark"', 'light', 'dark dark'],
  ['"blue"', 'dark', 'system dark'],
  ['{broken', 'dark', 'system dark'],
] as const)('with %s stored on a system that says %s', async (stored, system, expected) => {
  jest.spyOn(console, 'warn').mockImplementation();
  const { look } = await start(stored, system);
  expect(look()).toBe(expected);
});

test('the theme follows the system until the user chooses, and the choice outlives the app', async () => {
  const { look, theme, changeSystem } = await start(null, 'dark');
  changeSystem('light');
  expect(look()).toBe('system light');

  await act(async () => theme().toggleTheme());
  expect(look()).toBe('dark dark');
  expect(await deviceStorage.getItem('themeSetting')).toBe('"dark"');
  changeSystem('unspecified');
  expect(look()).toBe('dark dark');
});

test('the chosen font reaches the theme, and an unrelated change leaves the theme as it is', async () => {
  const { theme } = await start(null, 'light');
  const before = theme();
  act(() => void store.dispatch(setHapticsEnabled(false)));
  expect(theme()).toBe(before);
  await act(async () => void store.dispatch(setFontType('dot')));
  expect(theme().typography.preset.badge.fontFamily).toBe('DotGothic16-Bold');
});
