import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { Loaded, type Readable } from '@/components/shared/Loaded';
import { PageList } from '@/components/shared/PageList';
import { OWNER_CHANGED } from '@/services/account/accountScope';

import { renderInApp } from '../helpers/app';

const Name = ({ item }: { item: string }) => <Text>{item}</Text>;

test.each<[string, Partial<Readable<string[]>>, string]>([
  ['is on its way', {}, 'Loading...'],
  ['belonged to the last account', { error: new Error(OWNER_CHANGED) }, 'Loading...'],
  ['failed', { error: new Error('functions/internal') }, 'Failed to fetch data'],
  ['failed for a reason', { error: new Error('common.error.networkTimeout') }, 'Request timed out'],
  ['has no connection', { fetchStatus: 'paused' }, 'Failed to fetch data'],
  ['is empty', { data: [] }, 'Nobody'],
  ['is there, though it could not be read again', { data: ['Ann'], error: new Error('x') }, 'Ann'],
])('what %s is said or shown', (_case, from, shown) => {
  renderInApp(
    <Loaded from={{ data: undefined, error: null, ...from }} empty="Nobody">
      {(names) => names.map((name) => <Name key={name} item={name} />)}
    </Loaded>,
  );
  expect(screen.queryByText(shown) ?? screen.queryByLabelText(shown)).toBeTruthy();
});

test.each([
  [undefined, 'Plays chess.\n\nLaughs late.'],
  [2, 'Plays chess. Laughs late.'],
])('of a text in %s lines none is empty', (numberOfLines, shown) => {
  renderInApp(<AppText numberOfLines={numberOfLines}>{'Plays chess.\n\nLaughs late.'}</AppText>);
  expect(screen.getByText(/^Plays/)).toHaveTextContent(shown, { normalizer: String });
});

test('what failed is read again by hand', () => {
  const refetch = jest.fn();
  renderInApp(<Loaded from={{ data: undefined, error: new Error('x'), refetch }}>{() => null}</Loaded>);
  fireEvent.press(screen.getByRole('button', { name: 'Retry' }));
  expect(refetch.mock.calls).toEqual([[]]);
});

describe('a list', () => {
  const fetchNextPage = jest.fn();
  const show = (from: object) =>
    renderInApp(
      <PageList
        testID="list"
        from={{ data: ['Ann', 'Bea', 'Ann'], error: null, hasNextPage: true, fetchNextPage, ...from }}
        row={Name}
        keyOf={String}
        empty="Nobody"
      />,
    );
  const reachEnd = () => fireEvent(screen.getByTestId('list'), 'endReached');
  beforeEach(() => fetchNextPage.mockClear());

  test('shows each item once, and reads on at its end', () => {
    show({});
    expect(screen.getAllByText('Ann')).toHaveLength(1);
    reachEnd();
    expect(fetchNextPage).toHaveBeenCalledTimes(1);
  });

  test.each([{ hasNextPage: false }, { isFetchingNextPage: true }])('does not read on with %j', (from) => {
    show(from);
    reachEnd();
    expect(fetchNextPage).not.toHaveBeenCalled();
  });

  test('after a page that failed it waits for the user', () => {
    show({ isFetchNextPageError: true });
    reachEnd();
    expect(fetchNextPage).not.toHaveBeenCalled();
    fireEvent.press(screen.getByRole('button', { name: 'Retry' }));
    expect(fetchNextPage.mock.calls).toEqual([[]]);
  });

  test('is read anew when it is pulled down, until that is done', async () => {
    let finish = () => {};
    const refetch = jest.fn(() => new Promise<void>((resolve) => (finish = resolve)));
    show({ refetch });
    const { refreshControl } = screen.getByTestId('list').props;
    expect(refreshControl.props.refreshing).toBe(false);
    act(() => void refreshControl.props.onRefresh());
    expect(screen.getByTestId('list').props.refreshControl.props.refreshing).toBe(true);
    await act(async () => finish());
    expect(screen.getByTestId('list').props.refreshControl.props.refreshing).toBe(false);
  });
});
