import { screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { laterScreen } from '@/components/shell/laterScreen';
import type { Loading } from '@/platform/loadPart';

import { renderInApp } from '../../helpers/app';

const part = { Points: () => <Text>300 points</Text> };
const HEADER = { title: 'points.title' } as const;

test('a screen that is there already is drawn at once', () => {
  const load = () => Object.assign(Promise.resolve(part), { _result: part }) as Loading<typeof part>;
  const Points = laterScreen(load, 'Points', HEADER);
  renderInApp(<Points />);
  expect(screen.getByText('300 points')).toBeTruthy();
});

test('one that is on its way says so', async () => {
  const Points = laterScreen(async () => part, 'Points', HEADER);
  renderInApp(<Points />);
  expect(screen.getByLabelText('Loading...')).toBeTruthy();
  expect(await screen.findByText('300 points')).toBeTruthy();
});
