import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { StepScreen } from '@/components/shared/StepScreen';

import { renderInApp } from '../helpers/app';

test('a step says how far one is, and waits while the way on is busy', async () => {
  const onPress = jest.fn();
  const step = (number: number, loading: boolean) => (
    <StepScreen
      step={number}
      steps={5}
      title="Voice"
      next={{ title: 'Next', onPress: () => onPress('next'), loading }}
      other={number > 1 ? { title: 'Back', onPress: () => onPress('back') } : undefined}
    >
      <Text>Question {number}</Text>
    </StepScreen>
  );
  const { rerender } = renderInApp(step(1, false));
  const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
  expect(screen.queryByRole('button', { name: 'Back' })).toBeNull();
  press('Next');

  rerender(step(3, true));
  expect(screen.getByText('Question 3')).toBeTruthy();
  expect(screen.getByRole('progressbar', { name: '3 / 5', value: { min: 0, max: 5, now: 3 } })).toBeTruthy();
  press('Next');
  // The second tap of a double one was meant for the step before.
  press('Back');
  expect(onPress.mock.calls).toEqual([['next']]);
  await act(() => new Promise((later) => setTimeout(later, 350)));
  press('Next');
  press('Back');
  expect(onPress.mock.calls).toEqual([['next'], ['back']]);
});
