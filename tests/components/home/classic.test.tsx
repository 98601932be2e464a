import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';

import { filterSections } from '@/components/home/audience';
import { getHorizontalCardWidth } from '@/components/home/characterCardSizes';
import { SpeakerSectionList } from '@/components/home/SpeakerSectionList';
import type { HomeChatItem } from '@/rules/home/homeChatItem';
import type { HomeSection } from '@/rules/home/homeSection';
import type { AccountScope } from '@/services/account/accountScope';
import { queryClient } from '@/state/queryClient';
import { setProfile } from '@/state/slices/authSlice';
import { store } from '@/state/store';

import { signInAnew } from '../../helpers/account';
import { renderInApp } from '../../helpers/app';

const person = (name: string, more: Partial<HomeChatItem> = {}): HomeChatItem => ({
  id: `session_${name}`,
  label: name,
  description: `All about ${name}`,
  engine: 'veltris',
  isPublicCharacter: true,
  ...more,
});

const people = (count: number) => Array.from({ length: count }, (_, index) => person(`P${index}`));

const section = (items: HomeChatItem[], more: Partial<HomeSection> = {}): HomeSection => ({
  id: 'latest',
  titleKey: 'home.sections.latestPublicCharacters',
  sectionType: 'latest-public-characters',
  items,
  ...more,
});

const calls = {
  onPressItem: jest.fn(),
  onAvatarPress: jest.fn(),
  onDelete: jest.fn(),
  onSeeAllPress: jest.fn(),
};

let account: AccountScope;
beforeEach(async () => {
  jest.clearAllMocks();
  queryClient.clear();
  account = await signInAnew();
});

async function show(...sections: HomeSection[]) {
  const view = renderInApp(<SpeakerSectionList sections={sections} {...calls} />);
  // The cards ask for their likes.
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  return view;
}

describe('a card', () => {
  test('opens its character; its heart and its picture keep their presses to themselves', async () => {
    const ann = person('Ann', { id: 'no7', engine: 'voicevox', lastChatMessage: 'Bye!' });
    await show(section([ann]));

    fireEvent.press(screen.getByText('All about Ann'));
    expect(calls.onPressItem.mock.calls).toEqual([[ann]]);
    fireEvent.press(screen.getByRole('button', { name: 'Ann' }));
    expect(calls.onAvatarPress.mock.calls).toEqual([[ann]]);
    await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Like, 0' })));
    await screen.findByRole('button', { name: 'Like, 1' });
    fireEvent(screen.getByText('All about Ann'), 'longPress');
    expect(calls.onDelete.mock.calls).toEqual([[ann]]);
    expect(calls.onPressItem).toHaveBeenCalledTimes(1);
  });

  test('offers to delete a talk as soon as there is one', async () => {
    const { rerender } = await show(section([person('Ann')]));
    const hold = () => fireEvent(screen.getByText('All about Ann'), 'longPress');
    hold();
    expect(calls.onDelete).not.toHaveBeenCalled();
    const met = section([person('Ann', { lastChatMessage: 'Hello!' })]);
    rerender(<SpeakerSectionList sections={[met]} {...calls} />);
    hold();
    expect(calls.onDelete).toHaveBeenCalledTimes(1);
  });

  test.each<[string, Partial<HomeChatItem>, string[], string[]]>([
    [
      'three tags, and none of those that the app has put there',
      { tags: ['trial_onboarding', 'trial_source:x', 'fantasy', 'isekai', 'my own', 'bl'] },
      ['Fantasy', 'Isekai', 'my own'],
      ['trial_onboarding', 'BL'],
    ],
    ['no tags of somebody private', { tags: ['fantasy'], isPublicCharacter: false }, [], ['Fantasy']],
    [
      'the genre of a game',
      { conversationMode: 'rpg', rpgGenre: 'rpg.genres.mystery.name' },
      ['Mystery'],
      [],
    ],
    ['a genre of its own', { conversationMode: 'rpg', rpgGenre: 'Farming' }, ['Farming'], []],
    [
      'what is played',
      { conversationMode: 'rpg', rpgCustomDirection: 'Find the lost lighthouse' },
      ['RPG Mode', 'Find the lost lighthouse'],
      ['All about Ann'],
    ],
    ['the level of a lesson', { conversationMode: 'japanese-learning' }, ['Hiragana', 'All about Ann'], []],
  ])('shows %s', async (_, more, shown, hidden) => {
    await show(section([person('Ann', more)]));
    shown.forEach((text) => screen.getByText(text));
    hidden.forEach((text) => expect(screen.queryByText(text)).toBeNull());
    const canBeLiked = !more.conversationMode;
    expect(screen.queryAllByRole('button', { name: /^Like/ })).toHaveLength(canBeLiked ? 1 : 0);
  });

  test('says nothing of love or content for adults to whom it is closed', async () => {
    const items = [
      person('Ann', { ageGroup: 'adult', isAdult: true, tags: ['sexy', 'R-18', 'fantasy'] }),
      person('Eve', { ageGroup: 'adult', isAdult: true, conversationMode: 'rpg', rpgGenre: 'romance' }),
    ];
    await show(section(items));
    screen.getByText('Fantasy');
    screen.getByText('RPG Mode');
    for (const text of ['Sexy', 'R-18', 'Romance']) expect(screen.queryByText(text)).toBeNull();

    act(() => void store.dispatch(setProfile({ userId: account.userId, age: '20s' } as never)));
    screen.getByText('Romance');
    // The safe filter is on.
    expect(screen.queryByText('Sexy')).toBeNull();
    act(() => void store.dispatch(setProfile({ userId: account.userId, age: 'Teens' } as never)));
    expect(screen.queryByText('Romance')).toBeNull();
  });
});

describe('a section', () => {
  // The tests' window holds two cards in a row.
  test.each<[Partial<HomeSection>, number, boolean]>([
    [{}, 4, false],
    [{}, 5, true],
    [{ sectionType: 'trending' }, 50, false],
    [{ sectionType: 'tag', tag: 'sea', titleKey: 'sea' }, 5, true],
  ])('%j with %i characters shows two lines of them', async (more, count, hasMore) => {
    const whole = section(people(count), more);
    await show(whole);
    expect(screen.getAllByText(/^All about/)).toHaveLength(4);
    const all = screen.queryByRole('button', { name: /^See All/ });
    expect(all !== null).toBe(hasMore);
    if (all) fireEvent.press(all);
    expect(calls.onSeeAllPress.mock.calls).toEqual(hasMore ? [[whole]] : []);
  });

  test('of the user’s own characters all are offered only when there are more of them, whoever else is in the row', async () => {
    const speakers = people(9).map((one) => ({ ...one, isDefaultSpeaker: true }));
    const own = (count: number) =>
      section([...people(count), ...speakers], { id: `own${count}`, sectionType: 'my-characters' });
    await show(own(4));
    expect(screen.queryByRole('button', { name: /^See All/ })).toBeNull();
    await show(own(5));
    screen.getByRole('button', { name: /^See All/ });
  });

  test("somebody's own tag is its title, also when the app's texts have a group of that name", async () => {
    await show(section(people(2), { sectionType: 'tag', tag: 'home', titleKey: 'home' }));
    expect(within(screen.getByRole('header')).queryByText('Home')).not.toBeNull();
  });
});

test('an audience finds the other gender, and no section without anybody', () => {
  const [ann, bob, robot] = [
    person('Ann', { gender: 'female' }),
    person('Bob', { gender: 'male' }),
    person('R2', { gender: 'other' }),
  ] as const;
  const sections = [section([ann, bob, robot]), section([ann], { id: 'own' })];
  const found = (audience: Parameters<typeof filterSections>[1]) =>
    filterSections(sections, audience).map(({ id, items }) => [id, ...items.map(({ label }) => label)]);
  expect(filterSections(sections, 'all')).toBe(sections);
  expect(found('for-men')).toEqual([
    ['latest', 'Ann'],
    ['own', 'Ann'],
  ]);
  expect(found('for-women')).toEqual([['latest', 'Bob']]);
});

test.each([
  [390, 171],
  [599, 275],
  [600, 178],
  [900, 205],
  [1024, 236],
])('in a window of %i a card is %i wide', (window, card) => {
  expect(getHorizontalCardWidth(window)).toBe(card);
});
