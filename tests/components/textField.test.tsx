import { fireEvent, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';

import { TextField } from '@/components/shared/TextField';

import { renderInApp } from '../helpers/app';

function Form({ text }: { text: string }) {
  const [value, setValue] = useState(text);
  return <TextField label="Name" maxLength={5} value={value} onChangeText={setValue} />;
}
const field = () => screen.getByLabelText('Name');

test('a text that came too long is told, can be made shorter and not longer, and is never cut', async () => {
  renderInApp(<Form text="Penelope" />);
  screen.getByText('8/5');
  screen.getByRole('alert');
  await userEvent.type(field(), 'x{Backspace}xy');
  expect(field().props.value).toBe('Penelop');
  await userEvent.type(field(), '{Backspace}{Backspace}{Backspace}{Backspace}xyz');
  expect(field().props.value).toBe('Penxy');
  expect(screen.queryByRole('alert')).toBeNull();
});

test('what no longer fits is not missing without a word', async () => {
  renderInApp(<Form text="Pen" />);
  await userEvent.type(field(), 'elope');
  expect(field().props.value).toBe('Penel');
  // As long as one is writing.
  fireEvent(field(), 'focus');
  screen.getByText('Only 5 characters fit here.');
});

test('an input method that writes past the limit gets no more room by it', () => {
  renderInApp(<Form text="Pen" />);
  fireEvent.changeText(field(), 'Penelope');
  expect(field().props).toMatchObject({ value: 'Penelope', maxLength: 5 });
});
