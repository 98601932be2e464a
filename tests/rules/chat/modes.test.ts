import type { ConversationMode } from '@/rules/characters/sessionCharacter';
import { createConversationModeStrategy, getChatCapabilities } from '@/rules/chat/modes';

const OPEN = ['Gift', 'Model', 'ExpressionMode', 'SceneImage', 'VoiceEngine'];

test.each<[ConversationMode | undefined, string[], { model?: string; engine?: string; language?: string }]>([
  [undefined, OPEN, {}],
  ['real-conversation', OPEN, {}],
  ['novel-style', OPEN, {}],
  ['rpg', ['SceneImage', 'VoiceEngine'], { model: 'qwen' }],
  ['japanese-learning', ['SceneImage'], { model: 'gemini', engine: 'veltris', language: 'ja' }],
])('%s is open for %j', (mode, open, { model, engine, language }) => {
  const { capabilities, lockedModel } = getChatCapabilities(mode);
  const allowed = Object.entries(capabilities).filter(([, isOpen]) => isOpen);
  expect(allowed.map(([name]) => name.replace(/^can(Send|Select|Use|Generate)/, ''))).toEqual(open);
  expect(lockedModel).toBe(model);
  const strategy = createConversationModeStrategy(mode ?? 'real-conversation');
  expect([strategy.getLockedVoiceEngine(), strategy.getVoiceLanguageOverride()]).toEqual([engine, language]);
});

test('a mode that is none is refused', () => {
  for (const mode of ['role-playing', 'toString']) {
    expect(() => createConversationModeStrategy(mode as ConversationMode)).toThrow(
      `Unsupported conversationMode: ${mode}`,
    );
  }
});

test('a turn of an adventure is told and then spoken', () => {
  const rpg = createConversationModeStrategy('rpg');
  const reply = {
    text: 'Rain.',
    metadata: { narration: 'Rain.', characterDialogue: 'Run!', rpgChoices: ['run'] },
  };
  const [told, said, ...rest] = rpg.toAssistantMessages(reply);
  expect(rest).toEqual([]);
  expect([told!.content, told!.metadata!.isRPGNarration, told!.metadata!.rpgChoices]).toEqual([
    'Rain.',
    true,
    undefined,
  ]);
  expect([said!.content, said!.metadata!.isRPGCharacterDialogue, said!.metadata!.rpgChoices]).toEqual([
    'Run!',
    true,
    ['run'],
  ]);
  expect(rpg.getVoiceTargetText(reply)).toBe('Run!');
  expect(rpg.getVoiceTargetText({ text: 'Rain.' })).toBeUndefined();
  expect(rpg.toAssistantMessages({ text: '' }).map(({ content }) => content)).toEqual(['', '']);
});
