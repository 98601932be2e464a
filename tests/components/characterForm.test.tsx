import { fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { DirectionSections } from '@/components/character-form/DirectionSections';
import { OpeningDialogueSection } from '@/components/character-form/OpeningDialogueSection';
import { TagsSection } from '@/components/character-form/TagsSection';
import type { CharacterDirection } from '@/rules/characters/direction';

import { renderInApp } from '../helpers/app';

function Form<Value>({
  start,
  children,
}: {
  start: Value;
  children: (value: Value, set: (value: Value) => void) => React.ReactNode;
}) {
  const [value, set] = useState(start);
  return children(value, set);
}

test('an occupation of one’s own can begin like an offered one, which is recognised when the field is left', async () => {
  await renderInApp(
    <Form start={{} as CharacterDirection}>
      {(direction, set) => (
        <DirectionSections direction={direction} onChange={(changes) => set({ ...direction, ...changes })} />
      )}
    </Form>,
  );
  const field = screen.getAllByLabelText('Occupation/Role').at(-1)!;
  const nurse = () => screen.getByRole('radio', { name: 'Nurse' });
  await fireEvent.changeText(field, 'nurse');
  expect(field.props.value).toBe('nurse');
  await fireEvent.changeText(field, 'nursery teacher');
  expect(field.props.value).toBe('nursery teacher');
  await fireEvent.changeText(field, 'nurse');
  await fireEvent(field, 'blur');
  expect(field.props.value).toBe('');
  expect(nurse()).toBeChecked();
  await fireEvent.press(nurse());
  expect(nurse()).not.toBeChecked();
});

test('tags are picked and written; friends are offered none of love, and what is hidden stays', async () => {
  let tags: string[] = [];
  const draw = (start: string[], romance: boolean) =>
    renderInApp(
      <Form start={start}>
        {(value, set) => {
          tags = value;
          return <TagsSection selectedTags={value} onChange={set} romance={romance} />;
        }}
      </Form>,
    );
  const { unmount } = await draw(['trial_onboarding', 'tea'], true);
  expect(screen.queryByText('trial_onboarding')).toBeNull();
  await fireEvent.press(screen.getByRole('checkbox', { name: 'Sexy' }));
  const field = screen.getByLabelText('Custom Tags');
  await fireEvent.changeText(field, ' cats ');
  await fireEvent(field, 'submitEditing');
  await fireEvent.changeText(field, 'cats');
  await fireEvent(field, 'submitEditing');
  await fireEvent.press(screen.getByLabelText('Delete: tea'));
  expect([tags, field.props.value]).toEqual([['trial_onboarding', 'sexy', 'cats'], '']);
  await unmount();

  await draw(['sexy'], false);
  expect(screen.queryByRole('checkbox', { name: 'BL' })).toBeNull();
  // Stored before, it can be taken away.
  await fireEvent.press(screen.getByRole('checkbox', { name: 'Sexy' }));
  expect(tags).toEqual([]);
});

test('an opening line that came too long can be shortened, and a usual one taken over', async () => {
  await renderInApp(
    <Form start={'a'.repeat(230)}>
      {(line, set) => (
        <OpeningDialogueSection
          openingDialogue={line}
          conversationMode="rpg"
          gender="female"
          onDialogueChange={set}
        />
      )}
    </Form>,
  );
  const field = screen.getByLabelText('Opening Dialogue');
  await fireEvent.changeText(field, 'a'.repeat(220));
  expect(field.props.value).toHaveLength(220);
  await fireEvent.press(screen.getByText('Show Default'));
  await fireEvent.press(screen.getByText('Use Default'));
  expect(field.props.value).toBe('Your adventure begins. What do you do?');
});
