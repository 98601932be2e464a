import { act, fireEvent, screen } from '@testing-library/react-native';
import { AppState, ScrollView } from 'react-native';

import { ModeBannersSlider } from '@/components/home/ModeBannersSlider';

import { renderInApp } from '../../helpers/app';

const STRIDE = 390 - 32;

jest.mock('react-native/Libraries/Utilities/useWindowDimensions', () => ({
  default: () => ({ width: 390, height: 844, scale: 1, fontScale: 1 }),
}));

const scrollTo = jest.fn();
const changeApp = jest.spyOn(AppState, 'addEventListener');

beforeEach(() => {
  jest.useFakeTimers();
  scrollTo.mockClear();
  changeApp.mockClear();
});
afterEach(() => jest.useRealTimers());

function open(count = 4) {
  const handlers = ['onAppDescriptionPress', 'onHowToUseChatPress', 'onTextChatPress', 'onNoticePress'];
  const given = Object.fromEntries(handlers.slice(0, count).map((name) => [name, jest.fn()]));
  renderInApp(<ModeBannersSlider {...given} />);
  const strip = screen.UNSAFE_queryByType(ScrollView);
  if (strip) Object.assign(strip.instance, { scrollTo });
  return { strip: strip!, given };
}

const wait = (ms: number) => act(() => void jest.advanceTimersByTime(ms));
const shown = () => scrollTo.mock.calls.map(([{ x }]) => x / STRIDE);
const setApp = (state: string) =>
  act(() => changeApp.mock.calls.forEach(([, listener]) => listener(state as never)));

test('the banners take turns, each for eight seconds', () => {
  open();
  wait(7999);
  expect(shown()).toEqual([]);
  for (const ms of [1, 8000, 8000, 8000, 8000]) wait(ms);
  expect(shown()).toEqual([1, 2, 3, 0, 1]);
});

test('a touch holds them up, and they go on from where the finger left them', () => {
  const { strip } = open();
  wait(5000);
  fireEvent(strip, 'touchStart');
  fireEvent(strip, 'momentumScrollEnd', { nativeEvent: { contentOffset: { x: 2 * STRIDE + 3 } } });
  wait(2000);
  wait(7999);
  expect(shown()).toEqual([]);
  wait(1);
  expect(shown()).toEqual([3]);
});

test('they rest while the app is in the background', () => {
  open();
  setApp('background');
  wait(60_000);
  expect(shown()).toEqual([]);
  setApp('active');
  wait(8000);
  expect(shown()).toEqual([1]);
});

test('a banner that leads nowhere is not there, and a single one stays', () => {
  const { given } = open(1);
  const banner = screen.getByRole('button');
  fireEvent.press(banner);
  expect(given.onAppDescriptionPress).toHaveBeenCalledTimes(1);
  wait(20_000);
  expect(shown()).toEqual([]);
  screen.unmount();
  expect(open(0).strip).toBeNull();
});
