import { server } from '@/backend/engine/server';
import { SAFETY_BAN } from '@/content/safetyBan';
import { getGenerateChatSceneImageUseCase } from '@/domain/scenes/orderScene';
import { characterRepository } from '@/services/characters/characterRepository';

import { signInAnew } from '../helpers/account';
import { putInTree, stored, until } from '../helpers/backEnd';
import { openAt, startLanguageModel } from '../helpers/languageModel';
import { png } from '../helpers/pictures';

jest.mock('expo-image-manipulator', () => require('../helpers/pictures').manipulator);

let models: Awaited<ReturnType<typeof startLanguageModel>>;
beforeAll(async () => {
  models = await startLanguageModel({ AI_MODEL: 'tiny-talker', AI_IMAGE_MODEL: 'tiny-painter' });
  openAt(models.address);
});
afterAll(() => models.stop());

const data = [{ b64_json: Buffer.from(png(1820, 1024)).toString('base64') }];

test.each([
  [
    'a language model',
    'Moment: She stirs the soup in a warm kitchen.',
    /She stirs the soup in a warm kitchen\./,
  ],
  [
    'the talk itself, when the model answers in Japanese',
    '彼女は台所でスープをかき混ぜている。',
    /The soup is nearly ready/,
  ],
])(
  'an image model is told the scene by %s, with the picture of the character',
  async (_who, answer, told) => {
    const account = await signInAnew({ points: 300 });
    const { userId } = account;
    const sessionId = `session_${userId}`;
    const avatarImage = await server.saveFile(`users/${userId}/avatars/a.png`, png(64), 'image/png');
    const settings = {
      speakerName: 'Nora',
      occupation: 'chef',
      gender: 'female',
      ageGroup: 'adult',
      avatarImage,
    };
    await characterRepository.create(account, sessionId, settings);
    const said = {
      prompt: 'Hungry!',
      response: 'The soup is nearly ready.',
      assistantMessageId: 'a',
      timestamp: 1,
    };
    await putInTree(`users/${userId}/chatSessions/${sessionId}/interactions/k`, said);

    const isTalk = (asked: (typeof models.asked)[number]) => asked.model === 'tiny-talker';
    models.asked.length = 0;
    models.answers = [
      (response) => {
        const last = models.asked.at(-1)!;
        const choices = [{ message: { role: 'assistant', content: answer } }];
        response.end(JSON.stringify(isTalk(last) ? { choices } : { data }));
      },
    ];
    const taskId = await getGenerateChatSceneImageUseCase().execute(account, {
      messages: [
        { id: 'u', role: 'user', content: said.prompt, timestamp: 1, status: 'completed' },
        { id: 'a', role: 'assistant', content: said.response, timestamp: 2, status: 'completed' },
      ],
      messageId: 'a',
      character: (await characterRepository.read(account, sessionId))!,
      speaker: null,
      verdict: { romance: true, mature: true },
    });
    const readTask = () => stored(`chatSceneImageGenerations/${taskId}`);
    await until(() => readTask().status !== 'pending');
    expect(readTask()).toMatchObject({ status: 'completed' });
    expect(readTask().recipe).toBeUndefined();
    expect(models.asked.find(isTalk)!.messages[1]!.content).toMatch(
      /Character Name: Nora\n.*\n.*\nOccupation: Chef/,
    );
    const { form = '' } = models.asked.findLast((asked) => !isTalk(asked))!;
    expect(form).toMatch(told);
    expect(form).toMatch(/name="image/);
    // Nobody has judged whom the picture shows.
    expect(form).toMatch(/between friends/);
    expect(form).toContain(SAFETY_BAN);
  },
);
