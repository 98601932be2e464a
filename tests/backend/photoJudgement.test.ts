import { getGenerateImageUseCase } from '@/domain/pictures/generateImage';
import { NEW_AVATAR_WISH } from '@/rules/pictures/avatarWish';
import { readPictureHistory } from '@/services/pictures/pictureHistory';
import { uploadAvatarPhoto } from '@/services/pictures/uploads';

import { signInAnew } from '../helpers/account';
import { put, stored, until } from '../helpers/backEnd';
import { openAt, startLanguageModel } from '../helpers/languageModel';
import { png } from '../helpers/pictures';

jest.mock('expo-image-manipulator', () => require('../helpers/pictures').manipulator);

let models: Awaited<ReturnType<typeof startLanguageModel>>;
beforeAll(async () => {
  models = await startLanguageModel({ AI_IMAGE_MODEL: 'tiny-talker', AI_VISION_MODEL: 'seer' });
  openAt(models.address);
});
afterAll(() => models.stop());

const data = [{ b64_json: Buffer.from(png(1024)).toString('base64') }];

test.each([
  ['an adult', '{"isAdult": true}', true],
  ['nobody who surely is one', '{"isAdult": false}', false],
  ['what nobody understands', 'What a nice picture!', false],
])('a model that sees finds %s in a picture that came of a photo', async (_who, answer, isAdult) => {
  const account = await signInAnew({ points: 100 });
  models.answers = [(response) => response.end(JSON.stringify({ data })), answer];
  const photoUrl = await uploadAvatarPhoto(account, `data:image/jpeg;base64,${btoa('\xff\xd8\xff\xe0')}`);
  const { imageUrl } = await getGenerateImageUseCase().execute(account, {
    ...NEW_AVATAR_WISH,
    wish: 'a knight',
    photoUrl,
  });
  const { id } = (await readPictureHistory(account)).items[0]!;
  await until(() => stored(`imageGenerations/${id}`).isAdult !== undefined);
  const place = `sessionCharacters/session_${account.userId}`;
  const settings = { speakerName: 'Ann', ageGroup: 'adult', avatarImage: imageUrl };
  await put(place, { userId: account.userId, settings });
  await until(() => stored(place).isAdult !== undefined);
  expect(stored(place).isAdult).toBe(isAdult);
});
