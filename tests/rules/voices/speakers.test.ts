import { isPresetTag, getPresetTagTitleKey } from '@/rules/characters/presetTags';
import { chooseVoice, takeSentence } from '@/rules/voices/deviceVoice';
import { formatLikeCount, resolveDisplayLikeCount } from '@/rules/voices/likes';
import { resolvePreviewAudioUrl } from '@/rules/voices/previewAudio';
import {
  calculateRemainingDays,
  extractShortFormId,
  getVoiceIdFromSpeaker,
  isCustomVoiceSpeaker,
  isTreeKey,
  resolveEngineBySpeakerId,
} from '@/rules/voices/speakerIdentity';
import { sortSpeakersByPriority } from '@/rules/voices/speakerOrder';
import { readSpokenAddress, spokenAddress } from '@/rules/voices/spokenAddress';
import { offeredStyles } from '@/rules/voices/styleNames';

test.each([
  ['elevenlabs-grace', undefined, 'elevenlabs'],
  ['elevenlabs-grace', 'voicevox', 'voicevox'],
  ['elevenlabs-grace', 'VOICEVOX', 'elevenlabs'],
  ['cosyvoice-v3-flash-003407', '', 'veltris'],
  ['zundamon', undefined, 'voicevox'],
  ['', undefined, 'voicevox'],
])('%s with the engine %s speaks through %s', (id, engine, expected) => {
  expect(resolveEngineBySpeakerId(id, engine)).toBe(expected);
});

const DIGITS = '0123456789abcdef0123456789abcdef';
test.each([
  [`cosyvoice-v3-flash-003407-${DIGITS}`, 'cosyvoice-v3-flash-003407'],
  [`cosyvoice-v3.5-plus-003407-${DIGITS}`, 'cosyvoice-v3.5-plus-003407'],
  [`cosyvoice-v3-flash-003407-${DIGITS.toUpperCase()}`, undefined],
  [`cosyvoice-v3-flash-003407-${DIGITS.slice(1)}`, undefined],
  ['cosyvoice-v3-flash-003407', undefined],
])('%s has the short form %s', (id, short) => expect(extractShortFormId(id)).toBe(short ?? id));

test.each([
  ['zundamon', true],
  ['a/b', false],
  ['cosyvoice-v3.5-flash', false],
  ['', false],
  ['a\n', false],
])('%j as a key of the tree: %s', (id, fits) => expect(isTreeKey(id)).toBe(fits));

test('only a VELTRIS voice that says whose it is is a cloned one', () => {
  const voice = { id: 'cosyvoice-v3-1', engine: 'veltris' };
  expect(
    [voice, { ...voice, isPublicVoice: false }, { ...voice, engine: 'elevenlabs' }].map(isCustomVoiceSpeaker),
  ).toEqual([false, true, false]);
  const older = { ...voice, styles: [{ id: 'older' as never, name: '', type: '' }] };
  expect(
    [older, { ...older, voiceId: 'own' }, { ...older, engine: 'voicevox' }].map(getVoiceIdFromSpeaker),
  ).toEqual(['older', 'own', undefined]);
});

test('speakers of the language come first, then the related, then those at home everywhere', () => {
  const speakers = [
    { id: 'none' },
    { id: 'ja', primaryLanguage: 'ja', priority: 9 },
    { id: 'multi', primaryLanguage: 'multi' },
    { id: 'zh', primaryLanguage: 'zh', priority: 1 },
    { id: 'zh first', primaryLanguage: 'zh', priority: 2 },
    { id: 'tw', primaryLanguage: 'zh-TW' },
    { id: 'none too' },
  ];
  expect(sortSpeakersByPriority(speakers, 'zh-TW').map(({ id }) => id)).toEqual([
    'tw',
    'zh first',
    'zh',
    'multi',
    'ja',
    'none',
    'none too',
  ]);
});

test('a day begun is a whole day, and an end that has passed leaves none', () => {
  const now = Date.now();
  jest.spyOn(Date, 'now').mockReturnValue(now);
  const left = (milliseconds: number) => calculateRemainingDays(new Date(now + milliseconds).toISOString());
  expect([1, 86_400_000, 86_400_001, 0, -1].map(left)).toEqual([1, 1, 2, null, null]);
  expect(calculateRemainingDays(null)).toBeNull();
  jest.restoreAllMocks();
});

test('nobody sounds like a child, and only known adults have the grown-up style', () => {
  const styles = ['ノーマル', 'セクシー', 'ロリ', 'ぶりっ子', 'ボーイ'].map((name) => ({ name }));
  expect(offeredStyles(styles, false)).toEqual([{ name: 'ノーマル' }]);
  expect(offeredStyles(styles, true)).toEqual([{ name: 'ノーマル' }, { name: 'セクシー' }]);
});

test.each([
  [999, '999'],
  [1000, '1.0k'],
  [1049, '1.0k'],
  [1250, '1.3k'],
  [999_999, '1000.0k'],
  [1_000_000, '1.0M'],
  [1_250_000, '1.3M'],
])('%d likes are shown as %s', (count, label) => expect(formatLikeCount(count)).toBe(label));

test.each([
  [{ optimistic: 3, live: 10 }, 3],
  [{ live: null, snapshot: 7.9 }, 7],
  [{ live: -2 }, 0],
  [{ live: NaN }, 0],
])('of %j the count is %d', (counts, shown) => expect(resolveDisplayLikeCount(counts)).toBe(shown));

test('a sample is in the language, or else the general one', () => {
  const speaker = { previewAudioUrls: { ja: 'japanese', zh: 'chinese', ko: '' }, previewAudioUrl: 'general' };
  const heard = ['ja-JP', 'zh-TW', 'ko', 'pt', undefined].map((code) =>
    resolvePreviewAudioUrl(speaker, code),
  );
  expect(heard).toEqual(['japanese', 'chinese', 'general', 'general', 'general']);
});

test('a preset tag has a title, one of the user has none', () => {
  expect(getPresetTagTitleKey('gap-moe')).toBe('character.tags.presets.gapMoe');
  expect(['エロ', 'Anime', 'toString'].map(isPresetTag)).toEqual([true, false, false]);
});

test.each([
  ['en', ['en-GB', 'en_US'], 'en_US'],
  ['en', ['en-GB'], 'en-GB'],
  ['zh', ['zh-HK', 'yue-HK', 'cmn-CN'], 'cmn-CN'],
  ['zh-TW', ['zh-CN', 'zh-TW'], 'zh-TW'],
  ['zh', ['zh-HK'], undefined],
  ['id', ['in-ID'], 'in-ID'],
  ['ar', ['ar-SA', 'de-DE'], 'ar-SA'],
  ['vi', ['en-US'], undefined],
])('%s is spoken by a device with %j as %s', (language, spoken, expected) => {
  expect(
    chooseVoice(
      spoken.map((code) => ({ language: code })),
      language,
    )?.language,
  ).toBe(expected);
});

test('a text is said sentence by sentence, and nothing of it is lost', () => {
  const sentences = [
    'Version 2.0 is out, Mr. Averill! ',
    '“Really?” ',
    'はい。',
    'そうです！\n',
    `${'word '.repeat(60)}end.`,
  ];
  let left = sentences.join('');
  const parts: string[] = [];
  while (left) {
    parts.push(takeSentence(left));
    left = left.slice(parts.at(-1)!.length);
  }
  expect(parts.join('')).toBe(sentences.join(''));
  expect(parts.slice(0, 4)).toEqual(sentences.slice(0, 4));
  expect(parts).toHaveLength(6);
});

test.each([
  // The names of an Apple device, a browser on Windows and an Android phone.
  ['en', 'male', ['en-US Samantha', 'en-US Aaron', 'en-GB Daniel'], 'en-US Aaron'],
  ['en', 'male', ['en-US Samantha', 'en-GB Daniel'], 'en-GB Daniel'],
  ['en', 'female', ['en-US Microsoft David', 'en-US Microsoft Zira'], 'en-US Microsoft Zira'],
  [
    'de',
    'male',
    ['de-DE Katja', 'de-DE Microsoft FlorianMultilingual Online'],
    'de-DE Microsoft FlorianMultilingual Online',
  ],
  ['es', 'female', ['es-ES Jorge', 'es-ES Mónica'], 'es-ES Mónica'],
  ['zh', 'male', ['zh-CN Ting-Ting', 'zh-CN Li-mu'], 'zh-CN Li-mu'],
  ['ja', 'male', ['ja-JP ja-jp-x-jab-local', 'ja-JP ja-jp-x-jac-local'], 'ja-JP ja-jp-x-jac-local'],
  // Nobody is known to be one: the usual voice.
  ['ko', 'male', ['ko-KR Yuna', 'ko-KR 한국어'], 'ko-KR Yuna'],
] as const)('in %s a %s voice of %j is %s', (language, gender, spoken, expected) => {
  const voices = spoken.map((voice) => ({ language: voice.split(' ')[0]!, name: voice }));
  expect(chooseVoice(voices, language, gender)?.name).toBe(expected);
});

test('an address holds any words, and no other address is taken for one', () => {
  const words = { text: 'はい; 1,2\n“ok”', language: 'zh-TW', pitch: 1.05, pace: 0.9 };
  expect(readSpokenAddress(spokenAddress(words))).toEqual(words);
  expect(readSpokenAddress(spokenAddress({ ...words, gender: 'male' }))).toEqual({
    ...words,
    gender: 'male',
  });
  expect(readSpokenAddress(spokenAddress({ ...words, gender: 'other' }))).toEqual(words);
  expect(['https://a/b.mp3', 'speech:', 'data:audio/wav;base64,AA', null, 7].map(readSpokenAddress)).toEqual([
    null,
    null,
    null,
    null,
    null,
  ]);
});
