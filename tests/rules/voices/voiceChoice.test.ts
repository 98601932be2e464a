import type { SessionSettings } from '@/rules/characters/sessionCharacter';
import type { Speaker } from '@/rules/characters/speaker';
import {
  chooseMode,
  findSpeakers,
  fitVoice,
  selectRecommendedSpeakers,
  suitVoice,
} from '@/rules/voices/voiceChoice';

const speaker = (id: string, gender: string | undefined, more: Partial<Speaker> = {}): Speaker => ({
  engine: 'voicevox',
  id,
  label: id.toUpperCase(),
  description: '',
  image: { uri: '' },
  avatarUrl: null,
  avatarThumbnailUrl: null,
  gender,
  styles: [{ id: 3, name: 'a', type: 'talk' }],
  ...more,
});
const styles = [7, 8].map((id) => ({ id, name: 'b', type: 'talk' }));
const clone = speaker('cosyvoice-v3-own', 'male', { engine: 'veltris', isPublicVoice: false });
const all = [speaker('bo', 'male', { styles }), speaker('ann', 'female'), speaker('cy', undefined), clone];

test.each<[string, SessionSettings, boolean, string | null]>([
  ['without a speaker the first of the gender', { gender: 'female' }, false, 'ann 3'],
  ['who names no gender is other', { gender: 'other' }, false, 'cy 3'],
  ['without a gender the first of all', {}, false, 'bo 7'],
  [
    'a style that is there stays, also as the text of older records',
    { speakerId: 'bo', speakerStyleId: '8' },
    false,
    null,
  ],
  ['another style gives way to the first', { speakerId: 'bo', speakerStyleId: 3 }, false, 'bo 7'],
  ['an unknown speaker gives way', { speakerId: 'old', gender: 'female' }, false, 'ann 3'],
  ['unless the character exists and only this device lacks the voice', { speakerId: 'old' }, true, null],
])('%s', (_case, settings, keepsUnknown, expected) => {
  const voice = fitVoice(all, settings, { keepsUnknown });
  expect(voice && `${voice.speakerId} ${voice.speakerStyleId}`).toBe(expected);
});

test('Japanese is taught with a voice of its own engine', () => {
  const chosen = chooseMode('japanese-learning', { voiceEngine: 'elevenlabs', speakerId: 'grace' });
  expect(chosen).toMatchObject({
    voiceEngine: 'veltris',
    speakerId: '',
    japaneseLearningLevel: 'hiragana-only',
  });
  const known = { voiceEngine: 'veltris', speakerId: 'x', japaneseLearningLevel: 'basic-kanji' } as const;
  expect(chooseMode('japanese-learning', known)).toEqual({
    conversationMode: 'japanese-learning',
    japaneseLearningLevel: 'basic-kanji',
  });
});

test('recommended are the chosen one, the user’s own, the character’s gender, then others, and nobody else’s clone', () => {
  const recommend = (selectedSpeakerId: string, limit?: number) =>
    selectRecommendedSpeakers(all, { gender: 'female', selectedSpeakerId, limit }).map(({ id }) => id);
  expect(recommend('')).toEqual([clone.id, 'ann', 'bo', 'cy']);
  expect(recommend(clone.id, 2)).toEqual([clone.id, 'ann']);
  const lent = { ...clone, isPublicVoice: true };
  expect(selectRecommendedSpeakers([lent])).toEqual([]);
  expect(recommend('ann', 0)).toEqual([]);
});

test('a search finds names in the chosen gender, and cloned voices in every one', () => {
  const find = (search: string) => {
    const { custom, regular } = findSpeakers(all, search, 'female');
    return [...custom, ...regular].map(({ id }) => id);
  };
  expect(find(' ')).toEqual([clone.id, 'ann']);
  expect(find('An')).toEqual(['ann']);
  expect(find('bo')).toEqual([]);
});

test('another gender brings another voice only where the old one doesn’t suit', () => {
  expect(suitVoice(all, { speakerId: 'bo', gender: 'female' })?.speakerId).toBe('ann');
  expect(suitVoice(all, { speakerId: 'ann', gender: 'female' })).toBeNull();
});
