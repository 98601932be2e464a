import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { I18nManager, Image, Platform, View } from 'react-native';
import PagerView from 'react-native-pager-view';
import type { SharedValue } from 'react-native-reanimated';

import { Picture } from '@/platform/picture';
import { SidePager } from '@/platform/sidePager';
import { Slider } from '@/platform/slider';

const WIDTH = 220;
const LEFT = 40;

afterEach(() => jest.restoreAllMocks());

test('a slider follows the finger, also beside itself, where Android counts from another view', () => {
  const onChange = jest.fn();
  const looks = { color: 'red', trackColor: 'grey', label: 'Size', spoken: 'half' };
  render(<Slider value={0.5} step={0.1} onChange={onChange} {...looks} />);
  const slider = screen.getByLabelText('Size');
  fireEvent(slider, 'layout', { nativeEvent: { layout: { width: WIDTH } } });
  const touch = (name: string, x: number, locationX: number) =>
    fireEvent(slider, name, { nativeEvent: { pageX: LEFT + x, locationX } });
  touch('responderGrant', 50, 50);
  touch('responderMove', 170, 3);
  expect(onChange.mock.calls).toEqual([[0.2], [0.8]]);

  // The one role that an iPhone's screen reader moves.
  expect(slider.props.accessibilityRole).toBe('adjustable');
  for (const actionName of ['increment', 'decrement'])
    fireEvent(slider, 'accessibilityAction', { nativeEvent: { actionName } });
  expect(onChange.mock.calls.slice(2)).toEqual([[0.6], [0.4]]);
});

test.each([
  ['ios', false, true],
  ['ios', true, false],
  ['android', true, true],
] as const)(
  'what moves with the pages stands by the first one at once, and then goes along (%s, from the right: %p)',
  (system, isFromRight, followsFinger) => {
    jest.replaceProperty(Platform, 'OS', system);
    jest.replaceProperty(I18nManager, 'isRTL', isFromRight);
    const place = { set: jest.fn() };
    const pager = (page: number) => (
      <SidePager
        page={page}
        animated={false}
        onTurn={() => {}}
        place={place as unknown as SharedValue<number>}
      >
        <View />
        <View />
      </SidePager>
    );
    render(pager(1));
    expect(place.set).toHaveBeenLastCalledWith(1);
    screen.rerender(pager(0));
    expect(place.set).toHaveBeenLastCalledWith(followsFinger ? 1 : 0);
    expect(!!screen.UNSAFE_getByType(PagerView).props.onPageScroll).toBe(followsFinger);
  },
);

test('a picture fades in on an iPhone too, once it is there', () => {
  render(<Picture address="file:///a.png" fades />);
  const opacity = () => screen.toJSON()!;
  expect(opacity()).toHaveStyle({ opacity: 0 });
  act(() => screen.UNSAFE_getByType(Image).props.onLoad());
  expect(opacity()).toHaveStyle({ opacity: 1 });
});
