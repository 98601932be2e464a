import { isSessionId, resolveCharacterModifiers } from '@/rules/characters/characterIdentity';
import { hasOpeningAudioSettingsChanges } from '@/rules/characters/openingAudio';
import type { SessionSettings } from '@/rules/characters/sessionCharacter';

test.each([
  ['session_1_a', true],
  ['migrated_1', true],
  ['session', false],
  ['Session_1', false],
  ['zundamon', false],
])('%s names a session: %s', (id, isSession) => {
  expect(isSessionId(id)).toBe(isSession);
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
