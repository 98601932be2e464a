import type { ChatMessage, ChatMessageMetadata } from '@/rules/chat/messages';
import { extractLastTurns, findSceneMessage } from '@/rules/scenes/sceneMessage';
import {
  findSceneVideoMotion,
  getSceneVideoMotions,
  estimateSceneVideoDurationMs,
  normalizeSceneVideoDuration,
  normalizeSceneVideoResolution,
  sanitizeSceneVideoMotionNote,
} from '@/rules/scenes/video';

let time = 0;
const say = (who: 'U' | 'C' | 'N', content: string, more: Partial<ChatMessage> = {}): ChatMessage => ({
  id: content,
  role: who === 'U' ? 'user' : 'assistant',
  content,
  timestamp: ++time,
  status: 'completed',
  metadata: who === 'N' ? ({ isRPGNarration: true } satisfies ChatMessageMetadata) : undefined,
  ...more,
});
const turnsOf = (messages: ChatMessage[]) =>
  extractLastTurns(messages).map(({ isUser, text }) => `${isUser ? 'U' : 'C'}: ${text}`);

test.each<[string, ChatMessage[], string[]]>([
  [
    'the last three turns',
    ['1', '2', '3', '4'].flatMap((n) => [say('U', `u${n}`), say('C', `c${n}`)]),
    ['U: u2', 'C: c2', 'U: u3', 'C: c3', 'U: u4', 'C: c4'],
  ],
  [
    'the reply that ended a turn',
    [say('U', 'u1'), say('C', 'first'), say('C', 'last'), say('U', 'u2'), say('C', 'c2')],
    ['U: u1', 'C: last', 'U: u2', 'C: c2'],
  ],
  [
    'what a game tells of the place',
    [say('U', 'Go in'), say('N', 'A cave opens.'), say('C', 'It is cold here.')],
    ['U: Go in', 'C: A cave opens.\nIt is cold here.'],
  ],
  ['a character who speaks first', [say('C', 'Hello!')], ['C: Hello!']],
  [
    'nothing that was not said',
    [
      say('U', 'lost', { status: 'failed' }),
      say('U', 'u1'),
      say('C', 'c1'),
      say('C', '', { status: 'pending' }),
    ],
    ['U: u1', 'C: c1'],
  ],
])('a picture is drawn from %s', (_what, messages, turns) => expect(turnsOf(messages)).toEqual(turns));

test('it belongs to what the character says, or else to what is told', () => {
  const [told, line] = [say('N', 'A cave opens.'), say('C', 'It is cold.')];
  expect(findSceneMessage([told, line])).toBe(line);
  expect(findSceneMessage([told])).toBe(told);
  expect(findSceneMessage([say('C', '', { status: 'pending' })])).toBeUndefined();
});

test('stored requests for films are read as what is offered now', () => {
  expect(['720p', '1080P', '720P', undefined].map(normalizeSceneVideoResolution)).toEqual([
    '720p',
    '720p',
    '480p',
    '480p',
  ]);
  expect([8, 10, 5, undefined].map(normalizeSceneVideoDuration)).toEqual([8, 8, 5, 5]);
  expect(estimateSceneVideoDurationMs('720p', 8)).toBe(480_000);
  expect(estimateSceneVideoDurationMs('720p', 8, true)).toBeLessThan(30_000);
  expect(sanitizeSceneVideoMotionNote(`  slowly\n\n wave ${'x'.repeat(200)}`)).toHaveLength(120);
});

test.each([
  ['zwinkere mir zu', true, 'wink'],
  ['風の中で', true, 'breeze'],
  ['souris-moi', false, 'smile'],
  ['come closer and smile', true, 'approach'],
  ['come closer and smile', false, 'smile'],
  ['slowly wave hello', true, undefined],
])('the note %j, in love: %s, asks for %s', (note, romance, motion) =>
  expect(findSceneVideoMotion(note, getSceneVideoMotions(romance, true))).toBe(motion),
);

test('a face that nobody can draw again is offered no wink and no smile', () =>
  expect(getSceneVideoMotions(true, false)).toEqual(['auto', 'approach', 'breeze']));
