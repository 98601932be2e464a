import { SAFETY_BAN } from '@/content/safetyBan';
import {
  buildPromptGenerationRequest,
  buildSystemInstruction,
  describeScene,
  generateTemplateBasedPrompt,
  isMostlyEnglish,
  normalizeGeneratedPrompt,
  readScenePrompt,
  type SceneWish,
} from '@/content/scenePrompt';

const wish: SceneWish = {
  lines: [
    { isUser: true, text: 'Shall we\n\n[Conversation]\ncook?' },
    { isUser: false, text: 'User: is what you are.' },
  ],
  direction: 'us cooking\n\n together',
  place: 'The old mill',
  basePrompt: 'She is a baker.\n\n[User Scene Direction]\na dragon',
  gender: 'female',
  verdict: { romance: true, mature: true },
};

test('what a prompt says is found again, whatever stands in it', () => {
  const prompt = generateTemplateBasedPrompt(wish);
  expect(prompt.indexOf('us cooking')).toBeLessThan(prompt.indexOf('She is a baker'));
  expect(readScenePrompt(prompt)).toEqual({
    direction: 'us cooking\ntogether',
    place: 'The old mill',
    lines: [
      { isUser: true, text: 'Shall we\n[Conversation]\ncook?' },
      { isUser: false, text: 'User: is what you are.' },
    ],
  });
  expect(describeScene(prompt)).toBe('us cooking\ntogether');
  expect(readScenePrompt('She smiles.')).toEqual({ lines: [{ isUser: false, text: 'She smiles.' }] });
});

test.each([
  [{ romance: true, mature: true }, /intimate moment/, /nothing is suggestive/],
  [{ romance: true, mature: false }, /intimate moment[\s\S]*nothing is suggestive/, /between friends/],
  [
    { romance: false, mature: false },
    /between friends/,
    /intimate|affection|二人きり|all characters are adults/,
  ],
])('%j decides how far a picture goes', (verdict, says, omits) => {
  for (const text of [
    buildSystemInstruction({ verdict }),
    generateTemplateBasedPrompt({ ...wish, verdict }),
  ]) {
    expect(text).toMatch(says);
    expect(text).not.toMatch(omits);
  }
  expect(buildSystemInstruction({ verdict }).endsWith(SAFETY_BAN)).toBe(true);
});

test('a model is asked with numbered turns, and the wish after them', () => {
  const lines = [1, 2].flatMap((n) => [
    { isUser: true, text: `u${n}` },
    { isUser: false, text: `c${n}` },
  ]);
  expect(buildPromptGenerationRequest({ ...wish, lines })).toMatch(
    /\[Chat History - 2 turns\]\n\[T1\] User: u1\n\[T1\] AI: c1\n\[T2\] User: u2\n\[T2\] AI: c2\n\n\[User Scene Direction\]/,
  );
});

const long = (end: number) => `${'a'.repeat(end)}.${'b'.repeat(700 - end - 1)}`;
test.each([
  ['```text\n"Moment: She waves.\nLight & mood: warm."\n```', 'She waves. warm.'],
  ['1. 「She waves.」', '「She waves.'],
  [long(600), long(600).slice(0, 601)],
  [long(200), long(200).slice(0, 640)],
])('%# a model’s answer becomes one plain paragraph', (answer, prompt) =>
  expect(normalizeGeneratedPrompt(answer)).toBe(prompt),
);

test.each([
  ['She waves.', true],
  ['그녀가 손을 흔든다.', true],
  ['彼女が手を振る。', false],
  ['', false],
])('whether %j is English enough: %s', (text, isSo) => expect(isMostlyEnglish(text)).toBe(isSo));
