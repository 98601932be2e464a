import { fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { useEffect, useState } from 'react';

import { functionAreas } from '@/backend/functions';
import { RPGModeSettings } from '@/components/rpg/setUp/RPGModeSettings';
import { useRPGGoalGeneration } from '@/hooks/rpg/useRPGGoalGeneration';
import { hideToast, toastState } from '@/platform/toast';
import type { RPGGoal, RPGInitialState } from '@/rules/rpg/gameState';

import { signInAnew } from '../helpers/account';
import { renderInApp } from '../helpers/app';
import { beOffline } from '../helpers/backEnd';

const form: { stored?: RPGInitialState } = {};
let forms = 0;

function Form({ first, romance = true }: { first?: RPGInitialState; romance?: boolean }) {
  const [setUp, setSetUp] = useState(first);
  const [name] = useState(() => [String(++forms)]);
  useEffect(() => {
    form.stored = setUp;
  }, [setUp]);
  const onChange = (changes: RPGInitialState) => setSetUp((before) => ({ ...before, ...changes }));
  const goalGeneration = useRPGGoalGeneration({ name, onGoals: (goals) => onChange({ goals }) });
  return (
    <RPGModeSettings setUp={setUp} onChange={onChange} goalGeneration={goalGeneration} romance={romance} />
  );
}

beforeEach(hideToast);

const press = (name: string) => userEvent.press(screen.getByRole('button', { name }));
const goal = (title: string): RPGGoal => ({
  id: title,
  title,
  type: 'main',
  status: 'pending',
  progress: 0,
});

test('another genre brings its own numbers and leaves the others', async () => {
  renderInApp(<Form first={{ player: { hp: 40, customStats: { luck: 3 } } }} />);
  await userEvent.press(screen.getByRole('radio', { name: 'Combat' }));
  expect(form.stored).toMatchObject({ rpgGenre: 'combat', player: { hp: 40, maxHp: 100 } });
  expect(form.stored!.player!.customStats).toEqual({ attack: 10, defense: 5, magic: 8 });
  await userEvent.press(screen.getByRole('radio', { name: 'Combat' }));
  expect([form.stored!.rpgGenre, form.stored!.player!.customStats]).toEqual(['', {}]);
});

test('a story that is too long can be changed without losing its end', () => {
  const long = 'a'.repeat(1_100);
  renderInApp(<Form first={{ rpgCustomDirection: long }} />);
  const field = screen.getByLabelText('Story Setting');
  fireEvent.changeText(field, `b${long.slice(2)}`);
  expect(form.stored!.rpgCustomDirection).toHaveLength(1_099);
});

test.each([
  ['hp', '3', 'This stat name cannot be used'],
  ['no.1', '3', 'This stat name cannot be used'],
  ['Attack', '3', 'This stat name is already in use'],
  ['luck', 'much', 'Please enter a value of 0 or greater'],
  [' Luck ', '2.5', undefined],
])('the number %j of %j is added or refused', async (name, value, refusal) => {
  renderInApp(<Form first={{ player: { customStats: { attack: 10 } } }} />);
  fireEvent.changeText(screen.getByLabelText('Stat Name'), name);
  fireEvent.changeText(screen.getByLabelText('Value'), value);
  await press('Add Stat');
  expect(form.stored!.player!.customStats).toEqual(refusal ? { attack: 10 } : { attack: 10, luck: 2.5 });
  const { text1, text2 } = toastState.current() ?? {};
  expect([text1, text2].filter((text) => text && text !== 'Error')).toEqual(refusal ? [refusal] : []);
});

test('things and companions come, change and go', async () => {
  renderInApp(<Form />);
  await press('Add Item');
  fireEvent.changeText(screen.getByLabelText('Item Name'), 'Rope');
  fireEvent.changeText(screen.getByLabelText('Quantity'), '2');
  await press('Consumable');
  expect(form.stored!.items).toMatchObject([{ name: 'Rope', quantity: 2, type: 'equipment' }]);
  await press('Add Member');
  await press('Add Member');
  fireEvent.changeText(screen.getAllByLabelText('Member Name')[1]!, 'Bo');
  await userEvent.press(screen.getAllByRole('button', { name: 'Delete' })[0]!);
  expect(form.stored!.party).toMatchObject([{ name: 'Bo', hp: 100, customStats: {} }]);
  await press('Delete: Rope');
  expect(form.stored!.items).toEqual([]);
});

test('goals are written for the story, and it is told when they could not be', async () => {
  await signInAnew();
  renderInApp(<Form />);
  fireEvent.changeText(screen.getByLabelText('Story Setting'), 'A ship that left no trace');
  functionAreas.unshift({ http: { qwen_generate_json: beOffline } });
  await press('Generate Goals with AI');
  await waitFor(() => expect(toastState.current()?.type).toBe('error'));
  expect(form.stored!.goals).toBeUndefined();
  functionAreas.shift();
  await press('Generate Goals with AI');
  await waitFor(() => expect(form.stored!.goals?.mainGoal.title).toBeTruthy());
  expect(form.stored!.rpgCustomDirection).toBe('A ship that left no trace');
});

test('friends see no love story, and keep what they write', () => {
  const first = {
    rpgGenre: 'romance',
    rpgCustomDirection: 'We fall in love',
    goals: { mainGoal: goal('Kiss Mia'), subGoals: [] },
  };
  renderInApp(<Form romance={false} first={first} />);
  expect(screen.queryByRole('radio', { name: 'Romance' })).toBeNull();
  expect(screen.queryByDisplayValue(/Kiss|love/)).toBeNull();
  fireEvent.changeText(screen.getByLabelText('Story Setting'), 'A kiss of the wind');
  expect(screen.getByLabelText('Story Setting').props.value).toBe('A kiss of the wind');
});
