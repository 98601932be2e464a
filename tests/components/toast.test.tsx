import { act, screen } from '@testing-library/react-native';
import { View } from 'react-native';

import { AppModal } from '@/components/shared/AppModal';
import { ToastHost } from '@/components/shared/ToastHost';
import { hideToast, showError, showInfo, showSuccess, showWarning } from '@/platform/toast';

import { renderInApp } from '../helpers/app';

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  act(hideToast);
  jest.useRealTimers();
});

test.each([
  [showSuccess, 3000],
  [showInfo, 3000],
  [showWarning, 3500],
  [showError, 4000],
])('%p stays %i ms, or as long as it is told', (show, time) => {
  renderInApp(<ToastHost />);
  act(() => show('Title', 'Message'));
  act(() => void jest.advanceTimersByTime(time - 1));
  expect(screen.getByText('Message')).toBeTruthy();
  act(() => void jest.advanceTimersByTime(1));
  expect(screen.queryByText('Title')).toBeNull();

  act(() => show('Title', undefined, { visibilityTime: 10 }));
  act(() => void jest.advanceTimersByTime(10));
  expect(screen.queryByText('Title')).toBeNull();
});

test('a new toast takes the place of the last and stays its own time', () => {
  renderInApp(<ToastHost />);
  act(() => showSuccess('First'));
  act(() => void jest.advanceTimersByTime(2000));
  act(() => showSuccess('Second'));
  act(() => void jest.advanceTimersByTime(2000));
  expect(screen.queryByText('First')).toBeNull();
  expect(screen.getByText('Second')).toBeTruthy();
});

test('a toast shows above an open modal, and outlives it', () => {
  const content = (open: boolean) => (
    <>
      <ToastHost />
      <AppModal visible={open} onRequestClose={() => {}} testID="modal">
        {null}
      </AppModal>
    </>
  );
  const { rerender } = renderInApp(content(false));
  rerender(content(true));
  act(() => showError('Refused'));
  expect(screen.getByTestId('modal')).toHaveTextContent(/Refused/);
  rerender(content(false));
  expect(screen.getAllByText('Refused')).toHaveLength(1);
});

test('a toast is not drawn in a modal on its way out, only to be drawn again behind it', () => {
  renderInApp(
    <>
      <View testID="screen">
        <ToastHost />
      </View>
      <ToastHost isOpen={false} />
    </>,
  );
  act(() => showSuccess('Saved'));
  expect(screen.getAllByText('Saved')).toHaveLength(1);
  expect(screen.getByTestId('screen')).toHaveTextContent(/Saved/);
});
