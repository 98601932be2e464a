import { getLocales } from 'expo-localization';

import { BLANK_PROFILE } from '@/rules/account/user';
import {
  decodeChatSettings,
  formatProfileInstruction,
  mergeChatSettings,
  sanitizeChatSpeech,
} from '@/rules/chat/chatSettings';
import { getDefaultChatSettings, getDefaultSpeakerIdForEngine } from '@/services/chat/defaultChatSettings';

jest.mock('expo-localization', () => ({ getLocales: jest.fn() }));
beforeEach(() => {
  jest.mocked(getLocales).mockReturnValue([{ languageCode: 'en', languageTag: 'en-GB' }] as never);
});

const defaults = () => getDefaultChatSettings('voicevox');

test('the default speaker is the first of the wanted gender, else the first of all', () => {
  const speakers = [
    { id: 'a', engine: 'voicevox', gender: 'female', styles: [{ id: 3 }] },
    { id: 'b', engine: 'elevenlabs', styles: [{ id: 4 }] },
  ];
  expect(getDefaultSpeakerIdForEngine('voicevox', speakers, 'other')).toBe('b');
  expect(getDefaultSpeakerIdForEngine('voicevox', speakers, 'male')).toBe('a');
  expect(getDefaultChatSettings('voicevox', speakers)).toMatchObject({ speakerId: 'a', speakerStyleId: 3 });
  expect(getDefaultChatSettings('elevenlabs', speakers, 'other').speakerStyleId).toBe(0);
  expect(defaults()).toMatchObject({ speakerId: 'zundamon', speakerStyleId: 0, aiResponseLanguage: 'en' });
  expect(getDefaultChatSettings('elevenlabs', [], 'female').speakerId).toBe('');
});

test.each([undefined, null, [1], 'x', 5])('a stored map of %j decodes to the defaults', (stored) => {
  expect(decodeChatSettings(stored, defaults())).toEqual(defaults());
});

test('of a stored map only what has the right form is taken', () => {
  const stored = {
    speakerStyleId: '3',
    speakerName: '',
    avatarImage: 7,
    interests: ['a', 5, null, 'b'],
    voiceEngine: 'other',
    aiModel: 'gemini',
    autoPlayAudio: false,
    aiResponseLanguage: 'fr',
    speechCharacteristics: { dialect: 'kansai', speechLevel: 4, extra: 'x' },
    unknown: true,
  };
  expect(decodeChatSettings(stored, defaults())).toEqual({
    ...defaults(),
    interests: ['a', 'b'],
    aiModel: 'gemini',
    autoPlayAudio: false,
    speechCharacteristics: { ...defaults().speechCharacteristics, dialect: 'kansai' },
  });
});

test('another voice engine brings its own speaker, unless one is chosen', () => {
  const current = { ...defaults(), speakerStyleId: 3, speakerName: 'Z' };
  const merge = (patch: object) => mergeChatSettings(current, patch, getDefaultChatSettings, 'en');
  expect(merge({ voiceEngine: 'elevenlabs', speakerName: 'Y' })).toMatchObject({
    voiceEngine: 'elevenlabs',
    speakerId: '',
    speakerStyleId: 0,
    speakerName: '',
  });
  expect(merge({ voiceEngine: 'elevenlabs', speakerId: 's' })).toMatchObject({
    speakerId: 's',
    speakerStyleId: 3,
  });
  expect(merge({ voiceEngine: 'voicevox' })).toEqual(current);
  expect(merge({ aiResponseLanguage: 'fr', speechCharacteristics: { dialect: 'kansai' } })).toEqual({
    ...current,
    speechCharacteristics: sanitizeChatSpeech({ dialect: 'kansai' }, current.speechCharacteristics),
  });
});

test.each([
  ['en', 'Name:Sam, Job:nurse'],
  ['ja', '名前:Sam、仕事:nurse'],
] as const)('the AI is told of the user in %s', (language, text) => {
  const profile = {
    name: 'Sam',
    gender: ' PREFER not to say ',
    age: '不愿透露',
    job: 'nurse',
    hobbies: '',
    description: '  ',
  };
  expect(formatProfileInstruction(language, profile)).toBe(text);
});

test('the AI is told of a minor whatever the profile says later', () => {
  const profile = { ...BLANK_PROFILE, age: '30s', minorAnswer: 'Teens' };
  expect(formatProfileInstruction('en', profile)).toBe('Age:Teens');
});
