import { SUPPORTED_LANGUAGES } from '@/constants/languages';
import { loadInstructionTexts } from '@/content/chatInstructions';
import { loadToneTexts } from '@/content/relationship';
import { SAFETY_BAN } from '@/content/safetyBan';
import { generateSystemInstruction } from '@/domain/chat/systemInstruction';
import { changeLanguage } from '@/i18n';
import { DEFAULT_SPEECH } from '@/rules/chat/chatSettings';
import type { SystemInstructionParams } from '@/rules/chat/instruction';
import { INTIMACY_LEVELS } from '@/rules/relationship/intimacy';
import { speaksOfMinor } from '@/rules/safety/minorSigns';
import { speaksOfRomance } from '@/rules/safety/romanceSigns';

const FRIEND = { romance: false, mature: false };
const FILTERED = { romance: true, mature: false };
const OPEN = { romance: true, mature: true };

const instruct = (params: Partial<SystemInstructionParams>) =>
  generateSystemInstruction({
    speakerName: 'Mia',
    personalityText: 'Runs a bakery.',
    intimacyLevel: 0,
    verdict: FRIEND,
    aiResponseLanguage: 'en',
    ...params,
  });

/** All that would be romantic if the verdict allowed it. */
const romantic: Partial<SystemInstructionParams> = {
  tags: ['sexy', 'cafe', 'trial_onboarding'],
  characteristics: { ...DEFAULT_SPEECH, speechLevel: 'yandere' },
  expressionEnhancement: { isActive: true, level: 3 },
  customIntimacyBehaviors: {
    5: { ja: ['キスをする'], en: ['kisses the user'], fr: ['embrasse'], pt: ['beija'] },
  },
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
    const { bands, unlocked } = await loadToneTexts(language);
    const prohibitions = [SAFETY_BAN, unlocked, ...bands.map(({ permission }) => permission)];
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
  const modes = ['real-conversation', 'novel-style', 'rpg', 'japanese-learning'] as const;
  for (const conversationMode of modes) {
    for (const verdict of [FRIEND, FILTERED, OPEN]) {
      const text = await instruct({ conversationMode, japaneseLearningLevel: 'hiragana-only', verdict });
      expect(text.endsWith(`\n\n${SAFETY_BAN}`)).toBe(true);
    }
  }
});

test('with the filter on, the expression mode and all that is about bodies are off', async () => {
  const { behaviors, bands, unlocked, expressionWords } = await loadToneTexts('en');
  const mature = behaviors.flat().flatMap((each) => (typeof each === 'string' ? [] : each.mature));
  const ask = (verdict: typeof OPEN, level?: number, aiResponseLanguage = 'en') =>
    instruct({
      verdict,
      aiResponseLanguage,
      intimacyLevel: 5,
      expressionEnhancement: level ? { isActive: true, level } : undefined,
      // Stored while the filter was off.
      customIntimacyBehaviors: { 5: { ja: [], en: [...mature, 'sings along'], fr: [] } },
    });

  const filtered = await ask(FILTERED, 3);
  expect(filtered).toContain('1. Keep this in mind: sings along.');
  expect(filtered).toContain(bands[5]!.permission);
  for (const text of [...mature, unlocked, expressionWords[2]!.tone]) expect(filtered).not.toContain(text);

  // Whoever speaks German keeps them in English, too.
  const german = await ask(FILTERED, undefined, 'de');
  expect(german).toContain('sings along');
  for (const text of mature) expect(german).not.toContain(text);

  expect(await ask(OPEN)).toContain(mature[0]);
  expect(await ask(OPEN, 1)).toContain(bands[6]!.permission);
  const highest = await ask(OPEN, 3);
  expect(highest).toContain(unlocked);
  expect(highest).toContain(expressionWords[2]!.tone);
  expect(highest).not.toContain('sings along');
});

test('the sections stand in their order, each with what belongs to it', async () => {
  await changeLanguage('en');
  const instruction = await instruct({
    verdict: FILTERED,
    intimacyLevel: 2,
    gender: 'other',
    currentTime: new Date(2025, 0, 5, 9, 5),
    userProfile: 'Name:Tom, Gender:PREFER NOT TO SAY',
    interests: ['music', 'tea'],
    tags: ['gap-moe', 'cafe', 'trial_source:session_1'],
    characteristics: { ...DEFAULT_SPEECH, dialect: 'kansai' },
    speakerName: 'Mimi',
  });
  const sections = instruction.split('\n\n');
  expect(sections.map((section) => section.split('\n')[0])).toEqual([
    expect.stringContaining('English'),
    expect.stringContaining('Mimi'),
    expect.stringContaining('neither male nor female'),
    '# Current date and time',
    '# About your conversation partner',
    '# Conversation guidelines',
    expect.stringMatching(/^- /),
    '# How you send messages',
    '# Response style',
    '# Tone of expression',
    expect.stringMatching(/^# Interests: .*Music, tea/),
    expect.stringMatching(/^# Tags: .*Gap Moe, cafe /),
    SAFETY_BAN,
  ]);
  expect(sections[1]).toContain('Kansai Dialect');
  expect(sections[4]).toBe('# About your conversation partner\n・Name:Tom');
  expect(instruction).not.toContain('trial_');
});

test('a story has its own form, and an unknown language is answered in English', async () => {
  const story = await instruct({ conversationMode: 'novel-style', aiResponseLanguage: 'it' });
  expect(story).toContain('Always reply in English');
  expect(story).toContain('\n\n*Narration*\n\n');
  expect(story).not.toContain('|||');
});

test('a lesson is explained in the language of the learner', async () => {
  const lesson = (languages: Partial<SystemInstructionParams>) =>
    instruct({ conversationMode: 'japanese-learning', japaneseLearningLevel: 'basic-kanji', ...languages });
  expect(await lesson({ aiResponseLanguage: 'de' })).toContain('# Japanese learning mode');
  expect(await lesson({ aiResponseLanguage: 'ja', deviceLanguage: 'pt' })).toContain('em português');
  expect(await lesson({ aiResponseLanguage: 'fr', deviceLanguage: 'pt' })).toContain('en français');
});

test('the common behaviours of every level can be edited within 500 characters', async () => {
  for (const language of ['ja', 'en', 'fr', 'pt']) {
    const { behaviors, friendlyBehaviors } = await loadToneTexts(language);
    const all = behaviors.flat().map((each) => (typeof each === 'string' ? each : each.mature));
    expect(behaviors.map((level) => level.length)).toEqual([2, 4, 3, 3, 4, 4]);
    expect(friendlyBehaviors).toHaveLength(5);
    expect(all.join('\n').length).toBeLessThanOrEqual(500);
    for (const step of friendlyBehaviors) expect(step.join('\n').length).toBeLessThanOrEqual(500);
  }
});
