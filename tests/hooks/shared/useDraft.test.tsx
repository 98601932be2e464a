import { act, fireEvent, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { TextInput } from 'react-native';

import { DraftField } from '@/components/shared/DraftField';
import { useDraft, useDraftFields, useDraftValue } from '@/hooks/shared/useDraft';
import type { Draft } from '@/services/shared/draft';

import { showPreparation, signInAnew } from '../../helpers/account';
import { renderInApp } from '../../helpers/app';

const FIELDS = ['name', 'job', 'hobbies'] as const;
type Answers = Record<(typeof FIELDS)[number], string>;
const STORED: Answers = { name: 'Ann', job: 'baker', hobbies: 'bread' };

let draft: Draft<Answers>;
let drawn: string[];

function Form({ stored = STORED, keptAs }: { stored?: Answers; keptAs?: string }) {
  const form = useDraft(stored, { keptAs });
  useEffect(() => {
    draft = form;
  }, [form]);
  drawn.push('form');
  return (
    <>
      {FIELDS.map((name) => (
        <DraftField key={name} of={form} name={name}>
          {(value, change) => {
            drawn.push(name);
            return <TextInput accessibilityLabel={name} value={value} onChangeText={change} />;
          }}
        </DraftField>
      ))}
      <Work of={form} />
      <Save of={form} />
    </>
  );
}

function Work({ of }: { of: Draft<Answers> }) {
  const { job, hobbies } = useDraftFields(of, 'job', 'hobbies');
  drawn.push(`${job} and ${hobbies}`);
  return null;
}

function Save({ of }: { of: Draft<Answers> }) {
  const hasChanges = useDraftValue(of, (form) => form.hasChanges());
  drawn.push(hasChanges ? 'save' : 'no save');
  return null;
}

const type = (text: string) => {
  drawn = [];
  fireEvent.changeText(screen.getByLabelText('name'), text);
  return drawn;
};
const values = () => FIELDS.map((name) => screen.getByLabelText(name).props.value);

beforeEach(async () => {
  drawn = [];
  await signInAnew();
});

test('a key press draws its own field anew, and what else it changes', () => {
  renderInApp(<Form />);
  expect(type('Anna')).toEqual(['name', 'save']);
  expect(type('Annab')).toEqual(['name']);
  expect(type('Ann')).toEqual(['name', 'no save']);
  type('Bea');
  screen.rerender(<Form stored={{ ...STORED, job: 'cook' }} />);
  act(() => showPreparation('pending'));
  act(() => showPreparation('ready'));
  expect(values()).toEqual(['Bea', 'cook', 'bread']);
  drawn = [];
  act(() => draft.write({ job: 'chef' }));
  expect(drawn).toEqual(['job', 'chef and bread']);
});

test('a kept draft outlives its screen, and is nobody else’s', async () => {
  renderInApp(<Form keptAs="answers" />);
  type('Anna');
  screen.unmount();
  // What goes on without the screen writes into it, too.
  draft.write(({ name }) => ({ job: `${name}'s` }));
  renderInApp(<Form keptAs="answers" />);
  expect(values()).toEqual(['Anna', "Anna's", 'bread']);
  await act(async () => void (await signInAnew()));
  expect(values()).toEqual(['Ann', 'baker', 'bread']);
});
