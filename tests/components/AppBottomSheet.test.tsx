import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { AppBottomSheet, type AppBottomSheetProps } from '@/components/shared/AppBottomSheet';

import { renderInApp } from '../helpers/app';

const mockPlatform = {
  present: jest.fn(),
  dismiss: jest.fn(),
  onDismiss: () => {},
  onAnimate: (_from: number, _to: number) => {},
};

/** The platform's sheet reports every dismissal, whoever asked for it. */
jest.mock('@gorhom/bottom-sheet', () => {
  const { useImperativeHandle } = jest.requireActual('react');
  const { FlatList, ScrollView } = jest.requireActual('react-native');
  return {
    BottomSheetModal: ({ ref, onDismiss, onAnimate, children }: any) => {
      Object.assign(mockPlatform, { onDismiss, onAnimate });
      useImperativeHandle(ref, () => mockPlatform);
      return children;
    },
    BottomSheetScrollView: ScrollView,
    BottomSheetFlatList: FlatList,
  };
});

function start(props: Partial<AppBottomSheetProps> = {}) {
  jest.clearAllMocks();
  const onClose = jest.fn();
  const sheet = (isVisible: boolean) => (
    <AppBottomSheet isVisible={isVisible} onClose={onClose} title="Sheet" {...props} />
  );
  const { rerender } = renderInApp(sheet(false));
  const steps = {
    show: () => rerender(sheet(true)),
    hide: () => rerender(sheet(false)),
    'tap close': () => fireEvent.press(screen.getByRole('button', { name: 'Close' })),
    rise: () => act(() => mockPlatform.onAnimate(-1, 0)),
    'platform reports': () => act(() => mockPlatform.onDismiss()),
  };
  return { onClose, run: (...names: (keyof typeof steps)[]) => names.forEach((name) => steps[name]()) };
}

test.each([
  ['pulled down', ['show', 'rise', 'platform reports', 'hide'], 1, 0],
  ['closed by its button', ['show', 'rise', 'tap close', 'hide', 'platform reports'], 1, 1],
  ['closed by two quick taps', ['show', 'rise', 'tap close', 'tap close', 'hide', 'platform reports'], 1, 1],
  ['hidden by its owner', ['show', 'rise', 'hide', 'platform reports'], 0, 1],
  ['hidden before it has risen', ['show', 'hide', 'rise', 'platform reports'], 0, 1],
  ['wanted again while it goes down', ['show', 'rise', 'hide', 'show', 'platform reports', 'rise'], 0, 1],
  [
    'wanted again, whose going down is told twice',
    ['show', 'rise', 'hide', 'show', 'platform reports', 'platform reports', 'rise', 'platform reports'],
    0,
    1,
  ],
  ['pulled down, which is told twice', ['show', 'rise', 'platform reports', 'platform reports'], 1, 0],
  [
    'closed twice in a row',
    ['show', 'rise', 'platform reports', 'hide', 'show', 'rise', 'tap close', 'hide'],
    2,
    1,
  ],
  ['never shown', ['hide', 'tap close'], 0, 0],
] as const)('a sheet %s', (_case, steps, reports, dismissals) => {
  const { onClose, run } = start();
  run(...steps);
  expect([onClose.mock.calls.length, mockPlatform.dismiss.mock.calls.length]).toEqual([reports, dismissals]);
});

test('a list sheet keeps the parts that its owner gives the list', () => {
  const { run } = start({
    closeButtonText: 'Not now',
    flatListProps: {
      data: ['one'] as never[],
      renderItem: ({ item }) => <Text>{item}</Text>,
      ListHeaderComponent: <Text>top</Text>,
      ListFooterComponent: () => <Text>end</Text>,
    },
  });
  run('show');
  expect(screen.getAllByText(/./).map((text) => text.props.children)).toEqual([
    'Sheet',
    'top',
    'one',
    'end',
    'Not now',
  ]);
});

test('on its way down a sheet shows what it last showed', () => {
  const sheet = (name?: string) => (
    <AppBottomSheet isVisible={!!name} onClose={() => {}} title={name}>
      {name ? <Text>About {name}</Text> : null}
    </AppBottomSheet>
  );
  const { rerender } = renderInApp(sheet('Ann'));
  rerender(sheet());
  expect(screen.getByRole('header', { name: 'Ann' })).toBeTruthy();
  expect(screen.getByText('About Ann')).toBeTruthy();
  rerender(sheet('Bea'));
  expect(screen.getByText('About Bea')).toBeTruthy();
});
