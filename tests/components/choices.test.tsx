import { fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { Choices } from '@/components/shared/Choices';
import { Row, Rows } from '@/components/shared/Row';

import { renderInApp } from '../helpers/app';

const COLOURS = ['red', 'green', 'blue'] as const;
type Colour = (typeof COLOURS)[number];

const choices = COLOURS.map((value) => ({ value, label: value }));
const group = { label: 'Colour', choices };

function One({ isOptional }: { isOptional: boolean }) {
  const [value, setValue] = useState<Colour | undefined>('red');
  return isOptional ? (
    <Choices isOptional {...group} value={value} onChange={setValue} />
  ) : (
    <Choices {...group} value={value} onChange={setValue} />
  );
}

function Some() {
  const [values, setValues] = useState<Colour[]>(['red']);
  return <Choices {...group} values={values} onChange={setValues} />;
}

test.each([
  ['one of several', <One key="" isOptional={false} />, 'radio', ['blue', 'blue'], ['blue']],
  ['one or none', <One key="" isOptional />, 'radio', ['blue', 'blue'], []],
  ['some of them', <Some key="" />, 'checkbox', ['blue', 'green', 'red'], ['green', 'blue']],
] as const)('%s', (_kind, element, role, presses, chosen) => {
  renderInApp(element);
  for (const name of presses) fireEvent.press(screen.getByRole(role, { name }));
  expect(screen.queryAllByRole(role, { checked: true })).toHaveLength(chosen.length);
  for (const name of chosen) expect(screen.getByRole(role, { name, checked: true })).toBeTruthy();
});

test.each(['chips', 'tiles', 'cards', 'rows'] as const)('as %s, a choice can be barred', (look) => {
  const onChange = jest.fn();
  renderInApp(
    <Choices
      {...group}
      look={look}
      choices={[...choices.slice(1), { ...choices[0]!, disabled: true }]}
      value="green"
      onChange={onChange}
    />,
  );
  for (const name of COLOURS) fireEvent.press(screen.getByRole('radio', { name }));
  expect(onChange.mock.calls).toEqual([['green'], ['blue']]);
});

test('a row with a switch is the switch, and waits while it is busy', () => {
  const onPress = jest.fn();
  const row = (busy: boolean) => (
    <Rows title="Sound">
      <Row title="Music" isOn busy={busy} onPress={onPress} />
    </Rows>
  );
  const { rerender } = renderInApp(row(false));
  fireEvent.press(screen.getByRole('switch', { name: 'Music', checked: true }));
  rerender(row(true));
  fireEvent.press(screen.getByRole('switch', { name: 'Music' }));
  expect(onPress.mock.calls).toEqual([[]]);
});
