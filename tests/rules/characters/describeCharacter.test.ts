import { SUPPORTED_LANGUAGES } from '@/constants/languages';
import { loadLanguage } from '@/i18n';
import { en } from '@/i18n/en';
import { describeCharacter } from '@/rules/characters/describeCharacter';
import { DESCRIBED, type SessionSettings } from '@/rules/characters/sessionCharacter';
import { speaksOfMinor } from '@/rules/safety/minorSigns';
import { speaksOfRomance } from '@/rules/safety/romanceSigns';

const FRIEND = { romance: false, mature: false };
const OPEN = { romance: true, mature: true };
const romantic = {
  speakerName: 'Mia',
  occupation: 'my girlfriend',
  tags: ['sexy', 'cosy'],
  speechCharacteristics: { speechLevel: 'yandere', characterTone: 'calm' },
} as SessionSettings;

test.each(SUPPORTED_LANGUAGES)('in %s no choice of the forms sounds like a minor', async (code) => {
  const language = await loadLanguage(code);
  for (const gender of ['female', 'male', 'other']) {
    for (const ageGroup of ['college', 'adult', 'senior']) {
      for (const occupation of Object.keys(en.character.direction.occupation)) {
        const settings = { speakerName: 'Mia', gender, ageGroup, occupation };
        const lines = describeCharacter(settings, OPEN, language).split('\n');
        expect(lines).toHaveLength(4);
        expect(lines.filter((line) => speaksOfMinor(line) || line.startsWith('undefined'))).toEqual([]);
      }
    }
  }
  expect(speaksOfRomance(describeCharacter(romantic, FRIEND, language))).toBe(false);
});

test('each field that describes a character is told under its name', async () => {
  const settings = {
    ...Object.fromEntries(DESCRIBED.map((field) => [field, 'cosy'])),
    speechCharacteristics: { characterTone: 'calm' },
  } as SessionSettings;
  const lines = describeCharacter(settings, FRIEND, await loadLanguage('en')).split('\n');
  expect(lines).toHaveLength(DESCRIBED.length);
  expect(lines.filter((line) => line.startsWith('undefined'))).toEqual([]);
});

test('a friend is described without what is for lovers', async () => {
  const language = await loadLanguage('en');
  expect(describeCharacter(romantic, FRIEND, language)).toBe(
    'Character Name: Mia\nSpeaking Style: Character Tone: Calm\nTags: cosy',
  );
  expect(describeCharacter(romantic, OPEN, language)).toMatch(/my girlfriend\n.*Yandere.*\n.*Sexy, cosy/);
  expect(describeCharacter(romantic, { romance: true, mature: false }, language)).not.toContain('Sexy');
});

test('settings that somebody has spoiled describe what is left of them', async () => {
  const spoiled = {
    speakerName: 5,
    tags: 'cosy',
    speechCharacteristics: { dialect: 7 },
    interests: { 0: 'x' },
  };
  const described = describeCharacter(spoiled as never, FRIEND, await loadLanguage('en'));
  expect(described).toBe('Tags: cosy');
});
