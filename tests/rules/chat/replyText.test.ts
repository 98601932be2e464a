import { readAnswer, readReply } from '@/rules/chat/replyText';

test.each([
  ['<think>She greets me.</think>\n\nHello!', 'Hello!'],
  ['She greets me.\n</think>\nHello!', 'Hello!'],
  ['Hello!<think>What else', 'Hello!'],
  ['<think>She greets me, so', ''],
  ['<|im_start|>assistant\nHello!<|im_end|>\n<|im_start|>user\nHi', 'Hello!'],
  ['<start_of_turn>model\nHello!<end_of_turn>', 'Hello!'],
  ['Hello!</s>', 'Hello!'],
  ['I <3 you, and 2 < 3 > 1', 'I <3 you, and 2 < 3 > 1'],
])('of %j the answer is %j', (written, answer) => expect(readAnswer(written)).toBe(answer));

test.each([
  ['It rains. The lamp is l', 'It rains.'],
  ['It costs 3.5 dollars, and the la', 'It costs 3.5 dollars, and the la'],
  ['"It rains." The lamp is l', '"It rains."'],
  ['雨ですね。灯りは', '雨ですね。'],
])('%j broke off, and ends as %j', (written, answer) => expect(readAnswer(written, true)).toBe(answer));

test.each([
  ['Nora: Hello!', 'Hello!'],
  ['**Nora Vance:** Hello!', 'Hello!'],
  ['**Nora**: Hello!', 'Hello!'],
  ['*Nora:* Hello!', 'Hello!'],
  ['Nora: *smiles* Hello!', '*smiles* Hello!'],
  ['Nora Vance：Hello!\n\n*waves*\n\nNora Vance: Bye.', 'Hello!\n\n*waves*\n\nBye.'],
  ['Assistant: Hello!', 'Hello!'],
  ['One thing: hello! :)\n:)', 'One thing: hello! :)\n:)'],
  ['Hello!\nUser: I am fine.\nNora: Good.', 'Hello!'],
  ['Hello!\n**Tom:** I am fine.', 'Hello!'],
  ['Tom: there you are!', 'Tom: there you are!'],
  ['User: Hi\nNora: Hello!', 'Hello!'],
  ['ユーザー：元気？', ''],
])('of %j Tom reads %j', (answer, reply) => expect(readReply(answer, 'Nora Vance', 'Tom')).toBe(reply));
