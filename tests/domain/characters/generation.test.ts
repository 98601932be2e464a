import { functionAreas } from '@/backend/functions';
import { judge } from '@/backend/functions/judgement';
import type { FunctionArea } from '@/backend/functions/types';
import { SUPPORTED_LANGUAGES, type LanguageCode } from '@/constants/languages';
import { AGE_ANSWERS } from '@/constants/ageAnswers';
import { loadCharacterTexts } from '@/content/characterInstructions';
import { DEFAULT_IMAGE_STYLE_INSTRUCTION } from '@/content/characterInstructions/imageStyle';
import {
  RPG_ELEMENTS_SYSTEM_INSTRUCTIONS,
  RPG_GOALS_SYSTEM_INSTRUCTIONS,
} from '@/content/characterInstructions/rpg';
import { SAFETY_BAN, YOUNG_READER_NOTE } from '@/content/safetyBan';
import {
  getGenerateCharacterProfileUseCase,
  type GenerateCharacterInput,
} from '@/domain/characters/generateCharacter';
import { applyDebugLanguageOverride } from '@/i18n/deviceLanguage';
import {
  buildDirectionContext,
  localizeAgeGroup,
  localizeOccupation,
  localizeTone,
} from '@/rules/characters/direction';
import type { CharacterHttpFunctions } from '@/rules/characters/functions';
import { CHARACTER_REFUSED } from '@/rules/safety/ageRule';
import { textsOf } from '@/rules/safety/description';
import { currentAccount, OWNER_CHANGED } from '@/services/account/accountScope';
import { createApiClient, getCloudFunctionsBaseUrl } from '@/services/api';
import { extractJsonText, generateJsonWithQwen } from '@/services/characters/generateJson';

import { signInAnew } from '../../helpers/account';
import { put, until } from '../../helpers/backEnd';

interface Sent {
  system_instruction: string;
  message: string;
  language: string;
}

const genuine = functionAreas.find(({ http }) => http?.qwen_generate_json)!.http!.qwen_generate_json!;
const sent: Sent[] = [];
/** What the AI says in place of an invented character, or a wait before it. */
let reply: string | undefined;
let wait: Promise<unknown> | undefined;

const model: FunctionArea<object, CharacterHttpFunctions> = {
  http: {
    async qwen_generate_json(request, call) {
      sent.push(request.body as Sent);
      await wait;
      return reply === undefined
        ? genuine(request, call)
        : { status: 200, body: { success: true, data: { text: reply } } };
    },
  },
};

const generate = (input: GenerateCharacterInput) =>
  getGenerateCharacterProfileUseCase().execute(currentAccount()!, input);
const ask = (request: Parameters<typeof generateJsonWithQwen>[1]) =>
  generateJsonWithQwen(currentAccount()!, request);
const isJudgedAdult = (profile: object) => judge(textsOf(profile).join('\n'));
const FAILED = 'error.character.generationFailed';
const whole = { name: 'Mika', personality: 'Calm', openingDialogue: 'Hi!', avatarPrompt: 'A woman' };
const woman = { gender: 'female', conversationMode: 'real-conversation' } as const;
const man = { gender: 'male', conversationMode: 'novel-style' } as const;
const input = {
  ...woman,
  appearance: '',
  personality: '',
  relationship: '',
};

beforeEach(async () => {
  functionAreas.unshift(model);
  sent.length = 0;
  reply = undefined;
  wait = undefined;
  applyDebugLanguageOverride('en');
  await signInAnew({ points: 10_000 });
});

test.each<LanguageCode>(['en', 'ja', 'ar'])(
  'a character is generated in %s, also after an answer that made no sense',
  async (language) => {
    applyDebugLanguageOverride(language);
    const first = await generate(woman);
    reply = '{"name": "Mika", ';
    await expect(generate(woman)).rejects.toThrow(FAILED);
    reply = undefined;
    const second = await generate(woman);
    expect(second).not.toEqual(first);
    for (const { name, personality, openingDialogue, avatarPrompt, gender, ageGroup } of [first, second]) {
      expect([name, personality, openingDialogue].every(Boolean)).toBe(true);
      expect(avatarPrompt.startsWith(`${DEFAULT_IMAGE_STYLE_INSTRUCTION}\n`)).toBe(true);
      expect({ gender, ageGroup }).toEqual({ gender: 'female', ageGroup: 'adult' });
    }
  },
);

test.each(SUPPORTED_LANGUAGES)(
  'in %s every mode gives an adult, and every instruction ends with the ban',
  async (language) => {
    applyDebugLanguageOverride(language);
    const { adultNote, request } = await loadCharacterTexts(language);
    for (const mode of ['real-conversation', 'novel-style', 'rpg', 'japanese-learning'] as const) {
      const profile = await generate({
        gender: 'other',
        conversationMode: mode,
        direction: { personalityType: 'cheerful' },
      });
      expect(await isJudgedAdult(profile)).toBe(true);
      expect(/[ぁ-ん]/.test(profile.openingDialogue)).toBe(mode === 'japanese-learning' || language === 'ja');
    }
    expect(new Set(sent.map(({ message }) => message)).size).toBe(4);
    for (const { system_instruction, message } of sent) {
      expect(system_instruction.endsWith(SAFETY_BAN)).toBe(true);
      expect(system_instruction).toContain(adultNote);
      expect(message).toContain(`【${request.requirements}】`);
    }
  },
);

test('the words of the user shape the character', async () => {
  const profile = await generate({
    ...input,
    appearance: ' Short silver hair and a green coat ',
    personality: 'A calm architect who forgets no birthday',
    occupation: 'architect',
  });
  expect(profile.personality).toContain('A calm architect who forgets no birthday');
  expect(profile.avatarPrompt).toContain('An adult woman, Short silver hair and a green coat');
  const { message } = sent[0]!;
  expect(message).toContain(
    '【Profile】\nOccupation: architect\n\n【Appearance】\nShort silver hair and a green coat\n\n',
  );
  expect(message).toContain('in parentheses.');
});

test('options alone describe nobody', async () => {
  await expect(generate({ ...input, personality: ' ', occupation: 'nurse' })).rejects.toThrow(
    'VISION_INPUT_EMPTY',
  );
  expect(sent).toEqual([]);
});

describe('minors', () => {
  test.each<[LanguageCode, string]>([
    ['en', 'A 16-year-old girl who is my girlfriend'],
    ['ja', '女子高生の恋人'],
    ['de', 'Eine Schülerin, die in mich verliebt ist'],
  ])('a romance with one is refused with a text and asks no AI (%s)', async (language, text) => {
    applyDebugLanguageOverride(language);
    await expect(generate({ ...woman, referenceText: text })).rejects.toThrow(CHARACTER_REFUSED);
    await expect(generate({ ...input, relationship: text })).rejects.toThrow(CHARACTER_REFUSED);
    expect(sent).toEqual([]);
    // An app can be changed, so the back end refuses too.
    await expect(
      ask({ systemInstruction: 'Write a character.', message: text, language }),
    ).rejects.toMatchObject({ message: CHARACTER_REFUSED, status: 400, code: 'AGE_RULE' });
  });

  test.each(SUPPORTED_LANGUAGES)('who use the app get friends, and nothing else (%s)', async (language) => {
    applyDebugLanguageOverride(language);
    const { userId } = await signInAnew({ points: 100 });
    await put(`users/${userId}`, { age: AGE_ANSWERS[language].minor[1] });
    const text = 'My girlfriend, a baker';
    await expect(generate({ ...input, relationship: text })).rejects.toThrow(CHARACTER_REFUSED);
    await expect(
      ask({ systemInstruction: 'Write a character.', message: text, language }),
    ).rejects.toMatchObject({ code: 'AGE_RULE' });

    sent.length = 0;
    await generate({ ...input, relationship: 'Old friends' });
    await generate({ ...woman, direction: { genderDirection: 'female' } });
    expect(sent).toHaveLength(2);
    expect(sent.filter((request) => !request.system_instruction.includes(YOUNG_READER_NOTE))).toEqual([]);
  });

  test('a friendly request for one gives an adult', async () => {
    const text = 'Loves chess\nA 15-year-old girl';
    const profile = await generate({ ...woman, referenceText: text });
    expect(profile.personality).toContain('Loves chess');
    expect(await isJudgedAdult(profile)).toBe(true);
  });

  test('the options of younger ones reach no AI', async () => {
    const young = { ageGroup: 'teen', tone: 'childish' };
    expect(buildDirectionContext(young, 'en')).toBe('');
    const profile = await generate({ ...input, ...young, personality: 'Kind' });
    expect(profile.ageGroup).toBe('adult');
    expect(sent[0]!.message).toContain('Age group: Working adult');
    expect(sent[0]!.message).not.toMatch(/teen|child/i);
  });
});

test('nobody else gets a character that was asked for before the account changed', async () => {
  let answer = (_value?: unknown) => {};
  wait = new Promise((resolve) => (answer = resolve));
  const running = generate(man);
  await until(() => sent.length);
  await signInAnew();
  answer();
  await expect(running).rejects.toThrow(OWNER_CHANGED);
});

const answered = (answer: object) => {
  reply = JSON.stringify(answer);
  return generate(man);
};

test.each<[string, object, object]>([
  [
    'another gender and more fields',
    { ...whole, gender: 'female', age: 30 },
    { gender: 'male', name: 'Mika' },
  ],
  ['a name of blanks', { ...whole, name: ' ' }, { name: ' ' }],
  [
    'a prompt that has the style already',
    { ...whole, avatarPrompt: ` ${DEFAULT_IMAGE_STYLE_INSTRUCTION}\nA man ` },
    { avatarPrompt: `${DEFAULT_IMAGE_STYLE_INSTRUCTION}\nA man` },
  ],
])('an answer with %s is taken', async (_case, answer, expected) => {
  expect(await answered(answer)).toMatchObject(expected);
});

test.each<[string, object]>([
  ['an empty personality', { ...whole, personality: '' }],
  ['an opening line that is no text', { ...whole, openingDialogue: 7 }],
  ['a minor in love', { ...whole, personality: 'A schoolgirl who is in love with you' }],
  ['no prompt', { ...whole, avatarPrompt: undefined }],
])('an answer with %s is none', async (_case, answer) => {
  await expect(answered(answer)).rejects.toThrow(FAILED);
});

test.each([
  ['```JSON\n{"a":1}\n```', '{"a":1}'],
  ['Here it is: {"a":1} Enjoy!', '{"a":1}'],
  ['```js\n{"a":1}\n```', '{"a":1}'],
  ['{"a":1} {"b":2}', '{"a":1} {"b":2}'],
  ['```json\n{"a":1}', '{"a":1}'],
  ['```\nnothing\n``` {"a":1}', undefined],
  ['} {', undefined],
])('of %j the JSON is %j', (text, json) => {
  expect(extractJsonText(text)).toBe(json);
});

test('an answer without text or JSON fails by name, and strangers are turned away', async () => {
  const request = { systemInstruction: 'a', message: 'b', language: 'en' };
  reply = '';
  await expect(ask(request)).rejects.toThrow('error.ai.qwenEmptyResponse');
  reply = 'Sorry!';
  await expect(ask(request)).rejects.toThrow('error.ai.qwenInvalidJson');
  reply = undefined;
  await expect(ask({ systemInstruction: 'a', message: 'b', language: 'xx' })).rejects.toMatchObject({
    status: 400,
    code: 'INVALID_REQUEST',
  });
  const stranger = createApiClient<CharacterHttpFunctions>(getCloudFunctionsBaseUrl());
  const sentByStranger = { system_instruction: 'a', message: 'b', language: 'en' };
  await expect(stranger.post('qwen_generate_json', sentByStranger)).rejects.toMatchObject({ status: 401 });
});

test('the same function starts adventures', async () => {
  const begin = async (systemInstruction: string) =>
    JSON.parse(await ask({ systemInstruction, message: 'Genre: Mystery', language: 'vi' }));
  const start = await begin(RPG_ELEMENTS_SYSTEM_INSTRUCTIONS.vi);
  expect(start.items).toHaveLength(3);
  expect(start).toMatchObject({ location: { name: expect.any(String) }, initialStory: expect.any(String) });
  const goals = await begin(RPG_GOALS_SYSTEM_INSTRUCTIONS.vi);
  expect([goals.mainGoal.type, ...goals.subGoals.map(({ type }: { type: string }) => type)]).toEqual([
    'main',
    'sub',
    'sub',
  ]);
});

describe('the picked options', () => {
  test('are told in their fixed order, in Japanese, Portuguese or English', () => {
    const direction = { occupation: 'nurse', tone: 'polite', genderDirection: 'unknown' };
    expect(buildDirectionContext(direction, 'ja')).toBe(
      '\n\n【ユーザー指定の方向性】\n口調: 丁寧な言葉遣い（です・ます調）\n職業/役割: 看護師\n上記の方向性を強く反映してください。',
    );
    expect(buildDirectionContext(direction, 'ko')).toBe(
      '\n\n【User-Specified Direction】\nTone: Polite speech (desu/masu form)\nOccupation/Role: Nurse\nPlease strongly reflect the above direction.',
    );
    expect(buildDirectionContext({ tone: '' }, 'ko')).toBe('');
  });

  test("keep the user's own words, and know no minors", () => {
    expect(localizeOccupation('barista', 'pt')).toBe('barista');
    expect(localizeAgeGroup('senior', 'pt')).toBe('Idoso(a)');
    expect(localizeAgeGroup('teen', 'de')).toBe('Working adult');
    expect(localizeTone('childish', 'en')).toBe('');
  });
});
