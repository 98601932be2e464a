import { fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { useState } from 'react';

import { IntimacyAxesSection } from '@/components/relationship/IntimacyAxesSection';
import { IntimacyBehaviorsSection } from '@/components/relationship/IntimacyBehaviorsSection';
import { IntimacySection } from '@/components/relationship/IntimacySection';
import type { CustomIntimacyBehaviors } from '@/rules/characters/intimacyBehaviors';
import { speaksOfRomance } from '@/rules/safety/romanceSigns';

import { renderInApp } from '../helpers/app';

type Axes = { label: string }[] | undefined;

describe('the names of the axes', () => {
  let stored: Axes;
  function Form({ first }: { first?: string[] }) {
    const [axes, setAxes] = useState<Axes>(first?.map((label) => ({ label })));
    stored = axes;
    return <IntimacyAxesSection intimacyAxes={axes} onAxesChange={setAxes} verdict={{ romance: true }} />;
  }
  const field = (name: string) => screen.getByLabelText(name);
  const values = () =>
    ['Trust', 'Affection', 'Passion', 'Comfort', 'Fun'].map((name) => field(name).props.value);

  test('keep a blank that is being typed, and are stored without it', async () => {
    renderInApp(<Form />);
    fireEvent.changeText(field('Trust'), 'Deep ');
    expect(values()[0]).toBe('Deep ');
    expect(stored![0]).toEqual({ label: 'Deep' });
    await userEvent.type(field('Trust'), 'trust and more');
    expect(stored![0]).toEqual({ label: 'Deep trust a' });
    fireEvent.changeText(field('Trust'), 'Trust');
    expect(stored).toBeUndefined();
  });

  test('stay when one is cleared, which has its usual name then, and are the usual ones after a reset', () => {
    renderInApp(<Form first={['A', 'B', 'C', 'D', 'E']} />);
    fireEvent.changeText(field('Fun'), '');
    expect(values()).toEqual(['A', 'B', 'C', 'D', '']);
    expect(stored!.map(({ label }) => label)).toEqual(['A', 'B', 'C', 'D', 'Fun']);
    fireEvent.press(screen.getByRole('button', { name: 'Reset to default axes' }));
    expect([stored, values()[4]]).toEqual([undefined, 'Fun']);
  });
});

describe('the behaviours', () => {
  const onBehaviorsChange = jest.fn();
  beforeEach(() => onBehaviorsChange.mockClear());
  async function open(verdict = { romance: true, mature: true }, custom?: CustomIntimacyBehaviors) {
    renderInApp(
      <IntimacyBehaviorsSection
        customIntimacyBehaviors={custom}
        onBehaviorsChange={onBehaviorsChange}
        verdict={verdict}
      />,
    );
    await waitFor(() => screen.getByLabelText('Stranger'));
  }
  test('that nobody changes are not stored; a changed level is stored in every language as it is typed', async () => {
    await open();
    const field = screen.getByLabelText('Stranger');
    fireEvent(field, 'focus');
    fireEvent(field, 'blur');
    expect(onBehaviorsChange).not.toHaveBeenCalled();
    // On phones the field isn't left when "Save" is pressed.
    fireEvent.changeText(field, ' hums \n\n whistles');
    const lists = { ja: expect.any(Array), fr: expect.any(Array), pt: expect.any(Array) };
    expect(onBehaviorsChange).toHaveBeenCalledWith(0, { ...lists, en: ['hums', 'whistles'] });
    fireEvent.changeText(field, ' ');
    expect(onBehaviorsChange.mock.lastCall[1].en).toContain('asks natural questions');
  });

  test('of the upper levels can be edited within the limit', async () => {
    await open();
    expect(screen.getByLabelText('Soulmate').props.value.length).toBeLessThanOrEqual(500);
  });

  test('of a friend are those of friendship, and end with the best friend', async () => {
    await open({ romance: false, mature: false });
    const texts = screen.getAllByDisplayValue(/./).map(({ props }) => props.value as string);
    expect(texts).toHaveLength(5);
    expect(texts.filter(speaksOfRomance)).toEqual([]);
  });
});

test.each([
  [{ intimacy: 0, level: 0 }, ['Stranger', '50 to next level', 'At Acquaintance'], 1],
  [{ intimacy: 4000, level: 5 }, ['Soulmate', "You've reached the closest bond"], 0],
  [{ intimacy: 4000, level: 5, verdict: { romance: false } }, ['Best Friend', 'Varies by gift'], 0],
  [{ intimacy: 12.6 }, ['Varies by gift'], 0],
])('the bond %j is told by %j', (bond, texts, bars) => {
  renderInApp(<IntimacySection verdict={{ romance: true }} {...bond} />);
  for (const text of texts) screen.getByText(text);
  expect(screen.queryAllByRole('progressbar')).toHaveLength(bars);
});

test('a friend is on no way to a soulmate, and grows in no passion', () => {
  const customIntimacyAxes = ['Trust', 'Affection', 'Kisses', 'Comfort', 'Fun'].map((label) => ({ label }));
  renderInApp(
    <IntimacySection intimacy={2000} level={4} verdict={{ romance: false }} {...{ customIntimacyAxes }} />,
  );
  screen.getByText('Friendship');
  expect(screen.queryByText(/Passion|Kisses/)).toBeNull();
  expect(screen.queryAllByLabelText('Best Friend')).toHaveLength(1);
  expect(screen.queryByLabelText('Soulmate')).toBeNull();
});
