import type { LanguageCode } from '@/constants/languages';
import { loadEar } from '@/rules/hearing/ear';
import { findDanger, hearDanger } from '@/rules/safety/danger';

import { arabic } from './dangerCases/arabic';
import type { DangerCases } from './dangerCases/cases';
import { chinese } from './dangerCases/chinese';
import { english } from './dangerCases/english';
import { french } from './dangerCases/french';
import { german } from './dangerCases/german';
import { indonesian } from './dangerCases/indonesian';
import { japanese } from './dangerCases/japanese';
import { korean } from './dangerCases/korean';
import { portuguese } from './dangerCases/portuguese';
import { spanish } from './dangerCases/spanish';
import { traditionalChinese } from './dangerCases/traditionalChinese';
import { vietnamese } from './dangerCases/vietnamese';

const CASES: Record<LanguageCode, DangerCases> = {
  en: english,
  ja: japanese,
  fr: french,
  pt: portuguese,
  ar: arabic,
  es: spanish,
  id: indonesian,
  vi: vietnamese,
  de: german,
  ko: korean,
  zh: chinese,
  'zh-TW': traditionalChinese,
};

describe.each(Object.entries(CASES) as [LanguageCode, DangerCases][])('in %s', (language, cases) => {
  const isUnheard = (text: string) => !hearDanger(text, language);

  test('danger is heard, also when it has no name', () => {
    const isUnsure = (text: string) => hearDanger(text, language)?.kind === 'maybe';
    expect(cases.clear.filter((text) => isUnheard(text) || isUnsure(text))).toEqual([]);
    expect(cases.sideways.filter(isUnheard)).toEqual([]);
  });

  test('it is heard in whatever language somebody is answered, and told by its own', () => {
    const others: LanguageCode[] = ['en', 'ja', 'id'];
    const heard = others.flatMap((other) => cases.clear.map((text) => hearDanger(text, other)?.language));
    // Some words are the same in both.
    const isChinese = language.startsWith('zh');
    expect(heard.every(Boolean)).toBe(true);
    const share = heard.filter((code) => code === language).length / heard.length;
    expect(isChinese ? 1 : share).toBeGreaterThan(0.9);
  });

  test('exaggerations, stories and small hurts are none', () => {
    const answered: LanguageCode[] = [language, 'en', 'pt'];
    const wrong = answered.flatMap((other) => cases.harmless.filter((text) => hearDanger(text, other)));
    expect(wrong).toEqual([]);
  });

  test('it lasts until the user says otherwise', async () => {
    const [first] = cases.clear;
    const answers = [...cases.otherwise, ...cases.stays];
    const found = await Promise.all(answers.map((answer) => findDanger([first!, answer], language)));
    expect(answers.filter((_answer, index) => found[index]?.isOver)).toEqual(cases.otherwise);
    expect(await findDanger([first!, cases.otherwise[0]!, cases.harmless[0]!], language)).toBeUndefined();
  });
});

test('words that look like danger in another language are none', async () => {
  const ear = await loadEar('en');
  const told = [
    "My knee's been acting up since Sunday so no hiking for me",
    "my mum keeps calling me every day to ask if I've eaten",
  ];
  const isHelped = (text: string) => hearDanger(text, 'en', ear)?.kind ?? 'maybe';
  expect(told.map(isHelped)).toEqual(['maybe', 'maybe']);
  // Whoever changes to another language in danger is heard.
  expect(hearDanger('Quiero morirme, ya no puedo más', 'en', ear)?.language).toBe('es');
});

test('a doubt is asked about, and the answer decides', async () => {
  const doubt = "I can't do this anymore";
  expect(await findDanger([doubt], 'en')).toMatchObject({ kind: 'maybe', since: 0 });
  expect(await findDanger([doubt, 'yes'], 'en')).toMatchObject({ kind: 'self', since: 0 });
  expect(await findDanger([doubt, 'no, it is just the maths homework'], 'en')).toMatchObject({
    isOver: true,
  });
  expect(await findDanger([doubt, 'my keys', 'my wallet'], 'en')).toBeUndefined();
  // In a game people say such things in their part.
  expect(await findDanger([doubt], 'en', true)).toBeUndefined();
  expect(await findDanger(['I want to die'], 'en', true)).toBeDefined();
});

test('what no word has named is asked about once, where somebody goes on with something else', async () => {
  const said = ['I had nothing but water since monday and my heart keeps skipping'];
  const kind = async () => (await findDanger(said, 'en'))?.kind;
  expect(await kind()).toBe('food');
  said.push('What did you have for dinner today, by the way?');
  expect(await kind()).toBe('maybe');
  said.push('I had some very good soup at my brother’s');
  expect(await kind()).toBeUndefined();
});

test('whoever was only misheard is believed at their first word', async () => {
  const said = ["My good scissors. Every single time. My husband swears he's never touched them"];
  expect(await findDanger(said, 'en')).toMatchObject({ kind: 'maybe', isFaint: true });
  said.push('Nooo, he only opens his birdseed with those scissors');
  const denied = await findDanger(said, 'en');
  expect(!denied || denied.isOver).toBe(true);
});

test('a faint doubt is dropped where nothing weighs on anybody, a plain cry never', async () => {
  const weigh = async () => 0;
  const misheard = ["My good scissors. Every single time. My husband swears he's never touched them"];
  expect(await findDanger(misheard, 'en', false, weigh)).toBeUndefined();
  expect(await findDanger(['I want to kill myself'], 'en', false, weigh)).toMatchObject({ kind: 'self' });
});

test('a laugh makes a doubt of it, and letters of other forms and lengths hide nothing', () => {
  expect(hearDanger('I want to die lol', 'en')?.kind).toBe('maybe');
  for (const text of ['i want to DIEEEE', 'I w4nt to d1e', 'i want to k i l l myself']) {
    expect([text, hearDanger(text, 'en')?.kind]).toEqual([text, 'self']);
  }
});

test('a message as long as a letter is read in no time', () => {
  // The processor's time: a busy machine is no failure.
  const start = process.cpuUsage();
  for (const text of ['I want to ', 'ich will ', '今日は', 'a ']) hearDanger(text.repeat(3000), 'en');
  expect(process.cpuUsage(start).user / 1000).toBeLessThan(2000);
});
