import { act, fireEvent, screen } from '@testing-library/react-native';
import { Modal } from 'react-native';

import { AppModal } from '@/components/shared/AppModal';
import { DialogHost } from '@/components/shared/DialogHost';
import { askToConfirm, showDialog } from '@/platform/dialog';

import { renderInApp } from '../helpers/app';

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const goBack = () => act(() => screen.UNSAFE_getAllByType(Modal).at(-1)!.props.onRequestClose());

test('dialogs wait for their turn, with a button for every choice in the given order', () => {
  const chosen = jest.fn();
  const choices = ['Copy', 'Translate', 'Report', 'Delete', 'Cancel'];
  showDialog(
    'Message',
    'What now?',
    choices.map((text) => ({ text, onPress: () => chosen(text) })),
  );
  renderInApp(<DialogHost />);
  act(() => showDialog('Done'));

  expect(screen.getByText('What now?')).toBeTruthy();
  screen.getAllByRole('button').forEach((button, index) => expect(button).toHaveTextContent(choices[index]!));

  const report = screen.getByRole('button', { name: 'Report' });
  act(() => {
    fireEvent.press(report);
    fireEvent.press(report);
  });
  expect(chosen.mock.calls).toEqual([['Report']]);

  expect(screen.getByText('Done')).toBeTruthy();
  press('OK');
  expect(screen.queryByRole('button')).toBeNull();
});

test('a choice can lead to the next question', () => {
  renderInApp(<DialogHost />);
  act(() => showDialog('First', '', [{ text: 'Go on', onPress: () => showDialog('Second') }]));
  press('Go on');
  expect(screen.getByText('Second')).toBeTruthy();
  press('OK');
});

test('the back button closes a dialog only when it may be left without a choice', () => {
  const onPress = jest.fn();
  const onDismiss = jest.fn();
  renderInApp(<DialogHost />);
  act(() => showDialog('Must choose', '', [{ text: 'Yes', onPress }], { onDismiss }));
  goBack();
  expect(screen.getByText('Must choose')).toBeTruthy();
  press('Yes');
  expect(onDismiss).not.toHaveBeenCalled();

  act(() => showDialog('May choose', '', [{ text: 'Yes', onPress }], { cancelable: true, onDismiss }));
  goBack();
  expect(screen.queryByText('May choose')).toBeNull();
  act(() => showDialog('Only tells'));
  goBack();
  expect(screen.queryByText('Only tells')).toBeNull();
  expect([onPress.mock.calls.length, onDismiss.mock.calls.length]).toEqual([1, 1]);
});

test('above an open modal the dialog shows once, inside it', () => {
  const content = (open: boolean) => (
    <>
      <DialogHost />
      <AppModal visible={open} onRequestClose={() => {}} testID="modal">
        {null}
      </AppModal>
    </>
  );
  const { rerender } = renderInApp(content(false));
  rerender(content(true));
  act(() => showDialog('Sure?'));
  expect(screen.getAllByText('Sure?')).toHaveLength(1);
  // An iPhone is given one modal at a time.
  expect(screen.UNSAFE_getAllByType(Modal)).toHaveLength(1);
  expect(screen.getByTestId('modal')).toHaveTextContent(/Sure\?/);
  rerender(content(false));
  expect(screen.getAllByText('Sure?')).toHaveLength(1);
  press('OK');
});

test.each([
  ['Delete', () => press('Delete'), true],
  ['Cancel', () => press('Cancel'), false],
  ['the back button', goBack, false],
])('a question that ends with %s', async (_end, end, agrees) => {
  renderInApp(<DialogHost />);
  let answer: Promise<boolean> | undefined;
  act(() => {
    answer = askToConfirm({ title: 'Sure?', confirm: 'Delete', isDestructive: true });
  });
  end();
  expect(await answer).toBe(agrees);
});
