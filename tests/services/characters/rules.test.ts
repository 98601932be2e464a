import {
  isSessionId,
  resolveCharacterModifiers,
  resolveCharacterOrigin,
  resolveCharacterType,
  toLikeType,
} from '@/rules/characters/characterIdentity';
import { hasOpeningAudioSettingsChanges } from '@/rules/characters/openingAudio';
import type { SessionSettings } from '@/rules/characters/sessionCharacter';
import { convertSettingsToSpeaker } from '@/services/characters/sessionSpeaker';

test.each([
  ['session_1_a', true],
  ['migrated_1', true],
  ['session', false],
  ['Session_1', false],
  ['zundamon', false],
])('%s names a session: %s', (id, isSession) => {
  expect(isSessionId(id)).toBe(isSession);
  expect(resolveCharacterOrigin(id)).toBe(isSession ? 'session-character' : 'preset-speaker');
});

test('a character’s modifiers have a fixed order', () => {
  const all = {
    originalCreatorId: 'bob',
    isPublic: true,
    isSpeakerDefault: true,
    speakerId: 'cosyvoice-v3-plus-1',
    hasCustomCharacter: true,
  };
  expect(resolveCharacterModifiers(all)).toEqual([
    'customized',
    'voice-clone',
    'speaker-default',
    'public',
    'copied',
  ]);
  expect(resolveCharacterModifiers({ originalCreatorId: '', speakerId: 'zundamon' })).toEqual([]);
});

test.each([
  ['session_1', true, 'session', 'session'],
  ['zundamon', true, 'customized-speaker', 'speaker'],
  ['zundamon', false, 'speaker', 'speaker'],
] as const)(
  '%s (customised: %s) is a %s and liked as a %s',
  (characterId, hasCustomCharacter, type, liked) => {
    const characterType = resolveCharacterType({ characterId, hasCustomCharacter });
    expect(characterType).toBe(type);
    expect(toLikeType({ characterType })).toBe(liked);
  },
);

test.each<[string, SessionSettings, SessionSettings, boolean]>([
  ['the engine that was meant anyway', {}, { voiceEngine: 'voicevox' }, false],
  ['the default style as text', {}, { speakerStyleId: '3' }, false],
  ['another personality', {}, { customPersonality: 'Kind' }, false],
  ['another style', { speakerStyleId: 3 }, { speakerStyleId: 1 }, true],
  ['a stage direction in the line', { openingDialogue: 'Hi' }, { openingDialogue: 'Hi [waves]' }, true],
  ['another language', { aiResponseLanguage: 'ja' }, { aiResponseLanguage: 'en' }, true],
])('whether %s asks for a new recording of the opening line', (_case, before, after, isDue) => {
  expect(hasOpeningAudioSettingsChanges(before, after)).toBe(isDue);
});

const shown = {
  id: 'session_1',
  label: 'Unknown',
  description: '',
  image: { uri: '' },
  avatarUrl: null,
  avatarThumbnailUrl: null,
  gender: undefined,
};
const normal = { id: 3, name: 'ノーマル', type: 'talk' };
const custom = { id: 0, name: 'Custom Voice', type: 'veltris' };

test.each<[string, SessionSettings, object]>([
  [
    'a plain voice',
    { speakerStyleId: 0 },
    { engine: 'voicevox', speakerUuid: '', styles: [normal], value: 3 },
  ],
  [
    'a voice that has no form of its own',
    { voiceEngine: 'elevenlabs', speakerId: 'elevenlabs-a', speakerStyleId: '7' },
    { engine: 'voicevox', speakerUuid: '', styles: [{ ...normal, id: 7 }], value: 7 },
  ],
  [
    'a custom voice',
    { voiceEngine: 'veltris', speakerId: 'cosyvoice-v3.5-flash-003407' },
    {
      engine: 'veltris',
      voiceId: 'cosyvoice-v3.5-flash-003407',
      targetModel: 'cosyvoice-v3.5-flash',
      styles: [custom],
    },
  ],
  [
    'a custom voice of an unknown model',
    { voiceEngine: 'veltris', speakerId: 'mine' },
    { engine: 'veltris', voiceId: 'mine', targetModel: 'cosyvoice-v3-flash', styles: [custom] },
  ],
])('a character with %s is shown as a speaker', (_case, settings, voice) => {
  expect(convertSettingsToSpeaker('session_1', settings)).toEqual({ ...shown, ...voice });
});
