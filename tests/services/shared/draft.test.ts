import { deviceStorage } from '@/platform/deviceStorage';
import { createDraft } from '@/services/shared/draft';
import { keepText } from '@/services/shared/keptText';

import { settle } from '../../helpers/backEnd';

const mockTabs = new Set<(key: string) => void>();
jest.mock('@/platform/deviceStorage', () => ({
  ...jest.requireActual('@/platform/deviceStorage'),
  onStoredElsewhere: (hear: (key: string) => void) => mockTabs.add(hear),
}));

interface Character {
  name: string;
  tags: string[];
  speech: { dialect?: string; tone?: string };
  axes?: string[];
}

const ANN: Character = {
  name: 'Ann',
  tags: ['calm'],
  speech: { dialect: 'none', tone: 'kind' },
  axes: ['A'],
};
const copyOf = (changes: Partial<Character> = {}): Character => ({ ...structuredClone(ANN), ...changes });

test('what is stored meanwhile comes through wherever nothing was changed, down to single fields', () => {
  const draft = createDraft(ANN);
  draft.write({ tags: ['calm', 'loud'] });
  draft.write(({ speech }) => ({ speech: { ...speech, dialect: 'Kansai' } }));
  draft.follow(copyOf({ name: 'Anna', tags: [], speech: { dialect: 'none', tone: 'cool' } }));
  expect(draft.read()).toEqual({
    name: 'Anna',
    tags: ['calm', 'loud'],
    speech: { dialect: 'Kansai', tone: 'cool' },
    axes: ['A'],
  });
  draft.reset();
  expect([draft.read().tags, draft.hasChanges()]).toEqual([[], false]);
});

test('a change taken back by hand is none', () => {
  const draft = createDraft(ANN);
  draft.write({ name: 'Anna', axes: undefined });
  expect(draft.hasChanges()).toBe(true);
  draft.write({ name: 'Ann', axes: ['A'] });
  expect(draft.hasChanges()).toBe(false);
  draft.follow(copyOf({ name: 'Bea' }));
  expect(draft.read().name).toBe('Bea');
});

describe('a save', () => {
  /** Saves while this happens. */
  const saveDuring = (draft: ReturnType<typeof createDraft<Character>>, meanwhile: () => void) =>
    draft.save(async (content) => {
      await settle();
      meanwhile();
      return content;
    });

  test('is told the changes alone, and how they lie over what is stored by then', async () => {
    const draft = createDraft(ANN);
    draft.write({ name: 'Anna', axes: undefined, speech: { ...ANN.speech, tone: 'cool' } });
    const { changes, over } = await saveDuring(draft, () => draft.write({ name: 'Annabel' }));
    expect(changes).toStrictEqual({
      name: 'Anna',
      axes: undefined,
      speech: { dialect: 'none', tone: 'cool' },
    });
    expect(over(copyOf({ tags: ['new'], speech: { dialect: 'Kansai' } }))).toEqual({
      name: 'Anna',
      tags: ['new'],
      speech: { dialect: 'Kansai', tone: 'cool' },
    });
  });

  test('leaves what was typed meanwhile, also the old text', async () => {
    const draft = createDraft(ANN);
    draft.write({ name: 'Anna', tags: ['loud'] });
    await saveDuring(draft, () => draft.write({ name: 'Ann' }));
    expect([draft.read(), draft.hasChanges()]).toEqual([copyOf({ tags: ['loud'] }), true]);
    // What the screen has read before the save is behind.
    draft.follow(copyOf());
    expect(draft.read().tags).toEqual(['loud']);
    draft.follow(copyOf({ name: 'Anna', tags: ['loud', 'new'] }));
    expect(draft.read()).toEqual(copyOf({ tags: ['loud', 'new'] }));
  });

  test('shows what the back end has made of it, whenever that comes', async () => {
    const stored = copyOf({ name: 'Anna!' });
    for (const isEarly of [true, false]) {
      const draft = createDraft(ANN);
      draft.write({ name: ' Anna!', tags: [] });
      await saveDuring(draft, () => isEarly && draft.follow(stored));
      // Of what has come, the tags are older than the save.
      expect([draft.read().tags, draft.hasChanges()]).toEqual([[], false]);
      if (!isEarly) draft.follow(stored);
      expect(draft.read().name).toBe('Anna!');
    }
  });

  test('that fails changes nothing', async () => {
    const draft = createDraft(ANN);
    draft.write({ name: 'Anna' });
    const failing = draft.save(async () => {
      draft.follow(copyOf({ tags: ['new'] }));
      throw new Error('full');
    });
    await expect(failing).rejects.toThrow('full');
    expect([draft.read(), draft.hasChanges()]).toEqual([copyOf({ name: 'Anna', tags: ['new'] }), true]);
  });
});

describe('on the device', () => {
  beforeEach(() => deviceStorage.clear());
  /** Each one stands for another start of the app. */
  const open = (stored = ANN) => createDraft(stored, keepText('place'));
  const isKept = async () => (await deviceStorage.getAllKeys()).length > 0;

  test('changes outlast the app, over what is stored by then, until they are saved or reset', async () => {
    const first = open();
    first.write({ name: 'Anna', axes: undefined });
    await settle();
    const second = open(copyOf({ tags: ['new'] }));
    second.write({ speech: {} });
    await second.ready;
    expect(second.read()).toEqual({ name: 'Anna', tags: ['new'], speech: {} });
    await second.save(async () => undefined);
    await settle();
    expect(await isKept()).toBe(false);

    second.write({ name: 'Bea' });
    await settle();
    expect(await isKept()).toBe(true);
    second.reset();
    await settle();
    expect(await isKept()).toBe(false);
  });

  test('what is typed in one tab is there in the other, and nothing of either is lost', async () => {
    const openTab = async () => {
      mockTabs.clear();
      const draft = open();
      await draft.ready;
      const [hear] = mockTabs;
      return { draft, hear: () => (hear!('place'), settle()) };
    };
    const [one, two] = [await openTab(), await openTab()];
    one.draft.write({ name: 'Anna' });
    await settle();
    await two.hear();
    two.draft.write({ tags: ['loud'] });
    await settle();
    await one.hear();
    one.draft.write({ axes: ['B'] });
    await settle();
    const next = open();
    await next.ready;
    expect(next.read()).toEqual(copyOf({ name: 'Anna', tags: ['loud'], axes: ['B'] }));

    one.draft.reset();
    await settle();
    await two.hear();
    expect(two.draft.hasChanges()).toBe(false);
  });

  test('a damaged draft is none, and a full disk stops nobody', async () => {
    await deviceStorage.setItem('place', '{"base":');
    const draft = open();
    await draft.ready;
    expect(draft.read()).toEqual(ANN);
    jest.mocked(deviceStorage.setItem).mockRejectedValueOnce(new Error('full'));
    draft.write({ name: 'Anna' });
    await settle();
    draft.write({ name: 'Annabel' });
    await settle();
    const next = open();
    await next.ready;
    expect(next.read().name).toBe('Annabel');
  });
});
