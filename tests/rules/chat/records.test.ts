import type { ChatMessage } from '@/rules/chat/messages';
import {
  toDataInteractions,
  toDomainMessages,
  validateInteractionKey,
  type StoredInteraction,
} from '@/rules/chat/records';
import { parseMessageWithPsychologicalDescriptions as split } from '@/rules/chat/replySegments';
import { isDatabaseKey, toDatabaseValue } from '@/rules/shared/databaseValues';

test.each<[string, [type: 'say' | 'do', content: string][], string]>([
  [
    'Hello *smiles* how are you? (hoping she is fine)',
    [
      ['say', 'Hello '],
      ['do', 'smiles'],
      ['say', ' how are you? '],
      ['do', 'hoping she is fine'],
    ],
    'Hello  how are you?',
  ],
  ['（照れながら）', [['do', '照れながら']], ''],
  ['  plain \n', [['say', '  plain']], 'plain'],
  ['   ', [['say', '   ']], '   '],
  ['A **very** good day', [['say', 'A very good day']], 'A very good day'],
  [
    '  *waves (shyly)* Hi',
    [
      ['do', 'waves (shyly)'],
      ['say', ' Hi'],
    ],
    'Hi',
  ],
  [
    '（thinks *hard*）ok',
    [
      ['do', 'thinks *hard*'],
      ['say', 'ok'],
    ],
    'ok',
  ],
  [
    'a (b *c) d* e',
    [
      ['say', 'a '],
      ['do', 'b *c'],
      ['do', 'c) d'],
      ['say', ' e'],
    ],
    'a  e',
  ],
])('"%s" is parted into what is said and what is done', (reply, segments, voiceText) => {
  const type = { say: 'text', do: 'psychological' };
  expect(split(reply)).toEqual({
    segments: segments.map(([kind, content]) => ({ type: type[kind], content })),
    voiceText,
  });
});

const message = (id: string, role: ChatMessage['role'], timestamp: number): ChatMessage => ({
  id,
  role,
  content: `${id}.`,
  timestamp,
  status: 'completed',
});

test('replies stay with the message that they answer, also when several turns are stored together', () => {
  const spoken = [
    message('q1', 'user', 1000),
    message('a1', 'assistant', 2000),
    message('a2', 'assistant', 3000),
    message('q2', 'user', 9000),
    message('q3', 'user', 19_000),
    message('a3', 'assistant', 20_000),
  ];
  const records = toDataInteractions(spoken);
  expect(records.map(({ prompt, response, timestamp }) => [prompt, response, timestamp])).toEqual([
    ['q1.', 'a1.', 1000],
    ['', 'a2.', 3000],
    ['q2.', '', 9000],
    ['q3.', 'a3.', 19_000],
  ]);
  expect(toDomainMessages(records).map(({ id }) => id)).toEqual(spoken.map(({ id }) => id));
});

test('what belongs to a message comes back with it, and what lives on the screen does not', () => {
  const question = {
    ...message('q', 'user', 1000),
    metadata: { attachedImageUrl: 'picture', gift: { id: 'roses' }, isGift: true },
  };
  const metadata = { speakerId: 'ann', pointsUsed: 6, isGift: true, rpgChoices: ['go'] };
  const reply = { ...message('a', 'assistant', 2000), metadata: { ...metadata, narration: 'It rains.' } };
  const [record] = toDataInteractions([question, reply]);
  expect(toDomainMessages([{ ...record!, interactionKey: 'key', sceneVideoStatus: 'done' }])).toEqual([
    { ...question, interactionKey: 'key', metadata: { attachedImageUrl: 'picture', gift: { id: 'roses' } } },
    {
      ...reply,
      interactionKey: 'key',
      metadata: { ...metadata, speakerStyleId: 0, sceneVideoStatus: 'done' },
    },
  ]);
});

test.each<[string, Partial<StoredInteraction>, string[]]>([
  ['a notification has no question', { isNotification: true }, ['5000_assistant']],
  ['what was deleted is gone', { isDeleted: true }, []],
  ['a question may wait for its reply', { response: '' }, ['5000_user']],
  ['old records have no ids, and their time as text', {}, ['5000_user', '5000_assistant']],
  ['a record without a time is the oldest', { timestamp: undefined }, ['0_user', '0_assistant']],
])('%s', (_, changes, ids) => {
  const record = { prompt: 'q', response: 'a', timestamp: new Date(5000).toISOString(), ...changes };
  expect(toDomainMessages([record]).map(({ id }) => id)).toEqual(ids);
});

test('a value for the database keeps its lists in order and leaves out what is missing', () => {
  const value = { a: undefined, b: null, c: [1, undefined, { d: undefined, e: '' }] };
  expect(toDatabaseValue(value)).toEqual({ b: null, c: [1, null, { e: '' }] });
  expect(Object.keys(toDatabaseValue(value))).toEqual(['b', 'c']);
});

test('only a name of one place is a key', () => {
  for (const key of ['', 'a/b', 'a.b', '$a', 'a[0]', 'a\nb', 5, {}]) {
    expect(isDatabaseKey(key)).toBe(false);
    expect(() => validateInteractionKey(key)).toThrow('Invalid interaction key');
  }
  expect(validateInteractionKey('-Oabc_1')).toBe('-Oabc_1');
  expect(validateInteractionKey(undefined)).toBeUndefined();
});
