import { SUPPORTED_LANGUAGES } from '@/constants/languages';
import { loadInstructionTexts } from '@/content/chatInstructions';
import { loadToneTexts } from '@/content/relationship';
import { SAFETY_BAN } from '@/content/safetyBan';
import { generateSystemInstruction } from '@/domain/chat/systemInstruction';
import { changeLanguage } from '@/i18n';
import { DEFAULT_SPEECH } from '@/rules/chat/chatSettings';
import { INTIMACY_LEVELS } from '@/rules/relationship/intimacy';
import { speaksOfMinor } from '@/rules/safety/minorSigns';
import { speaksOfRomance } from '@/rules/safety/romanceSigns';

const FRIEND = { romance: false, mature: false };
const FILTERED = { romance: true, mature: false };
const OPEN = { romance: true, mature: true };

type Params = Parameters<typeof generateSystemInstruction>[0];
const instruct = ({ settings, ...params }: Partial<Params>) =>
  generateSystemInstruction({
    settings: { speakerName: 'Mia', customPersonality: 'Runs a bakery.', ...settings },
    intimacyLevel: 0,
    verdict: FRIEND,
    aiModel: 'gemini',
    aiResponseLanguage: 'en',
    ...params,
  });

/** All that would be romantic if the verdict allowed it. */
const romantic: Partial<Params> = {
  settings: {
    tags: ['sexy', 'cafe', 'trial_onboarding'],
    occupation: 'my secret lover',
    speechCharacteristics: { ...DEFAULT_SPEECH, speechLevel: 'yandere' },
    customIntimacyBehaviors: {
      5: { ja: ['キスをする'], en: ['kisses the user'], fr: ['embrasse'], pt: ['beija'] },
    },
  },
  expressionEnhancement: { isActive: true, level: 3 },
};

afterAll(() => changeLanguage('en'));

test.each(SUPPORTED_LANGUAGES)('a friend stays one in %s, and comes closer', async (language) => {
  await changeLanguage(language);
  const texts = await loadInstructionTexts(language);
  const seen = new Set<string>();
  for (const intimacyLevel of INTIMACY_LEVELS) {
    const instruction = await instruct({
      ...romantic,
      intimacyLevel,
      verdict: FRIEND,
      aiResponseLanguage: language,
    });
    expect(instruction).toContain(texts.friendsOnly);
    expect(instruction.endsWith(SAFETY_BAN)).toBe(true);
    // These speak of romance to forbid it.
    const rest = instruction.replace(texts.friendsOnly, '').replace(SAFETY_BAN, '');
    expect(rest.split('\n').filter(speaksOfRomance)).toEqual([]);
    // All is in the language of the reply, save what the user has written.
    const english = rest.replace('Runs a bakery.', '').match(/[a-z]+(?: [a-z]+){3}/gi);
    expect(/^(?:ja|ko|zh|ar)/.test(language) && english).toBeFalsy();
    seen.add(instruction);
  }
  // Whoever is closer than a best friend stays one.
  expect(seen.size).toBe(INTIMACY_LEVELS.length - 1);
});

test.each(SUPPORTED_LANGUAGES)(
  'a romance is told of in %s alone, and minors only to forbid',
  async (language) => {
    await changeLanguage(language);
    const { permissions } = await loadToneTexts(language);
    const prohibitions = [SAFETY_BAN, ...permissions];
    const english = JSON.stringify(await loadToneTexts('en')).match(/"[^"]{12,}"/g)!;
    for (const intimacyLevel of INTIMACY_LEVELS) {
      for (const level of [0, 1, 3]) {
        const instruction = await instruct({
          intimacyLevel,
          verdict: OPEN,
          aiResponseLanguage: language,
          expressionEnhancement: level ? { isActive: true, level } : undefined,
        });
        const rest = prohibitions.reduce((text, each) => text.replace(each, ''), instruction);
        expect(rest.split('\n').filter(speaksOfMinor)).toEqual([]);
        expect(english.filter((text) => instruction.includes(text.slice(1, -1))).length > 0).toBe(
          language === 'en',
        );
      }
    }
  },
);

test('every instruction ends with the ban, whatever the mode and the verdict', async () => {
  for (const conversationMode of ['real-conversation', 'novel-style'] as const) {
    for (const verdict of [FRIEND, FILTERED, OPEN]) {
      const text = await instruct({ settings: { conversationMode }, verdict, currentTime: new Date() });
      expect(text.endsWith(`\n\n${SAFETY_BAN}`)).toBe(true);
    }
  }
});

test('with the filter on, the expression mode and all that is about bodies are off', async () => {
  const { behaviors, permissions, expressionWords } = await loadToneTexts('en');
  const unlocked = permissions[7]!;
  const mature = behaviors.flat().flatMap((each) => (typeof each === 'string' ? [] : each.mature));
  const ask = (verdict: typeof OPEN, level?: number, aiResponseLanguage = 'en') =>
    instruct({
      verdict,
      aiResponseLanguage,
      intimacyLevel: 5,
      expressionEnhancement: level ? { isActive: true, level } : undefined,
      // Stored while the filter was off.
      settings: { customIntimacyBehaviors: { 5: { ja: [], en: [...mature, 'sings along'], fr: [] } } },
    });

  const filtered = await ask(FILTERED, 3);
  expect(filtered).toContain('1. Keep this in mind: sings along.');
  expect(filtered).toContain(permissions[4]);
  for (const text of [...mature, unlocked, expressionWords[2]!.tone]) expect(filtered).not.toContain(text);

  // Whoever speaks German keeps them in English, too.
  const german = await ask(FILTERED, undefined, 'de');
  expect(german).toContain('sings along');
  for (const text of mature) expect(german).not.toContain(text);

  expect(await ask(OPEN)).toContain(mature[0]);
  expect(await ask(OPEN, 1)).toContain(permissions[5]);
  const highest = await ask(OPEN, 3);
  expect(highest).toContain(unlocked);
  expect(highest).toContain(expressionWords[2]!.tone);
  expect(highest).not.toContain('sings along');
});

test('the sections stand in their order, and what changes each minute comes last', async () => {
  const instruction = await instruct({
    verdict: FILTERED,
    intimacyLevel: 2,
    currentTime: new Date(2025, 0, 5, 9, 5),
    userProfile: 'Name:Tom, Gender:PREFER NOT TO SAY',
    settings: { speakerName: 'Mimi' },
  });
  const sections = instruction.split('\n\n');
  expect(sections.map((section) => section.split('\n')[0])).toEqual([
    expect.stringContaining('English'),
    'You are this character:',
    '# About your conversation partner',
    '# Conversation guidelines',
    '# How you send messages',
    '# Response style',
    '# Tone of expression',
    '# Current date and time',
    SAFETY_BAN,
  ]);
  expect(sections[1]).toContain('Character Name: Mimi\nPersonality Description: Runs a bakery.');
  expect(sections[2]).toBe('# About your conversation partner\n・Name:Tom');
});

test('nobody is told to be two things', async () => {
  // With the filter off a stranger is one still.
  expect(await instruct({ verdict: OPEN })).toMatch(/tone: formal[^]*Stay tasteful/);
  const speechCharacteristics = { ...DEFAULT_SPEECH, emotionalExpression: 'reserved' };
  const reserved = await instruct({
    verdict: FILTERED,
    intimacyLevel: 3,
    settings: { speechCharacteristics },
  });
  expect(reserved).toContain('Emotional Expression: Reserved');
  expect(reserved).toContain('tone: intimate');
  expect(reserved).not.toContain('affectionate');
});

test('each chat style asks for something of its own', async () => {
  const { chatStyles } = await loadInstructionTexts('en');
  for (const aiModel of ['gemini', 'qwen'] as const) {
    expect(await instruct({ aiModel })).toContain(chatStyles[aiModel]);
  }
  expect(chatStyles.gemini).not.toBe(chatStyles.qwen);
});

test('a story has its own form, and an unknown language is answered in English', async () => {
  const story = await instruct({ settings: { conversationMode: 'novel-style' }, aiResponseLanguage: 'it' });
  expect(story).toContain('Always reply in English');
  expect(story).toContain('\n\n*Narration*\n\n');
  expect(story).not.toContain('|||');
});

test('the common behaviours of every level can be edited within 500 characters', async () => {
  for (const language of ['ja', 'en', 'fr', 'pt']) {
    const { behaviors, friendlyBehaviors } = await loadToneTexts(language);
    const all = behaviors.flat().map((each) => (typeof each === 'string' ? each : each.mature));
    expect(behaviors.map((level) => level.length)).toEqual([2, 3, 3, 3, 4, 4]);
    expect(friendlyBehaviors).toHaveLength(5);
    expect(all.join('\n').length).toBeLessThanOrEqual(500);
    for (const step of friendlyBehaviors) expect(step.join('\n').length).toBeLessThanOrEqual(500);
  }
});
