import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { screenLayout } from '@/components/shell/ScreenBoundary';

import { renderInApp } from '../../helpers/app';

const mockRouter = { dismissTo: jest.fn() };
let mockPath: string;
jest.mock('expo-router', () => ({
  useRouter: () => mockRouter,
  usePathname: () => mockPath,
  useIsFocused: () => true,
}));

let isBroken = true;
function Fragile() {
  if (isBroken) throw new Error('broken');
  return <Text>whole</Text>;
}

beforeEach(() => {
  isBroken = true;
  mockPath = '/points';
  jest.spyOn(console, 'error').mockImplementation(() => {});
});
afterEach(() => jest.restoreAllMocks());

test('a broken screen offers a way home, and is drawn again when it is mended', () => {
  renderInApp(screenLayout({ children: <Fragile /> }));
  fireEvent.press(screen.getByText('Home'));
  expect(mockRouter.dismissTo).toHaveBeenCalledWith('/(tabs)/(home)');
  fireEvent.press(screen.getByText('Retry'));
  expect(screen.getByText('An unexpected error occurred')).toBeTruthy();
  isBroken = false;
  fireEvent.press(screen.getByText('Retry'));
  expect(screen.getByText('whole')).toBeTruthy();
});

test('the first screen offers no way to itself', () => {
  mockPath = '/';
  renderInApp(screenLayout({ children: <Fragile /> }));
  expect(screen.queryByText('Home')).toBeNull();
});
