import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useEffect, useState } from 'react';

import { QuickAvatarStep } from '@/components/pictures/QuickAvatarStep';
import { useAvatarPainting, type AvatarPainting } from '@/hooks/pictures/useAvatarPainting';
import { payInAdvance } from '@/domain/points/advancePayment';
import { dialogQueue } from '@/platform/dialog';
import { DEFAULT_IMAGE_STYLE_INSTRUCTION } from '@/content/characterInstructions/imageStyle';
import { NEW_AVATAR_WISH } from '@/rules/pictures/avatarWish';
import type { AccountScope } from '@/services/account/accountScope';
import { keepOrder } from '@/services/pictures/keptOrders';
import { readPictureHistory } from '@/services/pictures/pictureHistory';

import { signInAnew } from '../helpers/account';
import { storedInTree } from '../helpers/backEnd';
import { renderInApp } from '../helpers/app';
import { agreeToListeners } from '../helpers/consent';
import { openAt, startLanguageModel } from '../helpers/languageModel';
import { png } from '../helpers/pictures';

jest.mock('expo-image-manipulator', () => require('../helpers/pictures').manipulator);
jest.mock('@gorhom/bottom-sheet', () => require('../helpers/sheets').phoneSheets);

let painter: Awaited<ReturnType<typeof startLanguageModel>>;
beforeAll(async () => {
  painter = await startLanguageModel({ AI_IMAGE_MODEL: 'tiny-talker' });
  openAt(painter.address);
  await agreeToListeners();
  const data = [{ b64_json: Buffer.from(png(1024)).toString('base64') }];
  painter.answers = [(response) => response.end(JSON.stringify({ data }))];
});
afterAll(() => painter.stop());

let adopted: string[];
/** What the wizard itself has of it. */
const wizard = {} as { painting: AvatarPainting; goOn: () => void };

const ANSWERS = { gender: 'female', appearance: 'a red coat' };

/** A wizard, whose next step knows nothing of pictures. */
function Wizard({ name }: { name: string }) {
  const [wish, setWish] = useState(NEW_AVATAR_WISH);
  const [isLeft, leave] = useState(false);
  const painting = useAvatarPainting({
    name: [name],
    onPainted: ({ imageUrl }) => void adopted.push(imageUrl),
  });
  useEffect(() => void Object.assign(wizard, { painting, goOn: () => leave(true) }));
  return isLeft ? null : (
    <QuickAvatarStep
      painting={painting}
      wish={wish}
      onWish={(changes) => setWish((now) => ({ ...now, ...changes }))}
      composedPrompt={`${DEFAULT_IMAGE_STYLE_INSTRUCTION}\nAppearance: a red coat`}
      answers={ANSWERS}
      onSelectImage={({ imageUrl }) => void adopted.push(imageUrl)}
    />
  );
}

async function open(
  points: number,
  before?: (account: AccountScope) => Promise<void>,
): Promise<AccountScope> {
  adopted = [];
  painter.asked.length = 0;
  const account = await signInAnew({ points });
  await before?.(account);
  renderInApp(<Wizard name={account.userId} />);
  return account;
}
const generate = () => screen.getByRole('button', { name: /^Generate Avatar/ });

test('two taps make one picture, which the wizard gets although the step was left', async () => {
  const { userId } = await open(200);
  fireEvent.press(generate());
  fireEvent.press(generate());
  act(() => wizard.goOn());
  await act(() => wizard.painting.untilPainted());
  expect(adopted).toHaveLength(1);
  expect([storedInTree(`users/${userId}/points`), painter.asked.length]).toEqual([140, 1]);
});

test('the field shows the prompt alone, and what the user makes of it is painted and kept', async () => {
  const account = await open(200);
  fireEvent.press(screen.getByRole('button', { name: 'Edit details' }));
  const field = screen.getByLabelText('Prompt');
  expect(field.props.value).toBe('Appearance: a red coat');
  fireEvent.changeText(field, 'a green coat');
  fireEvent.press(generate());
  await act(() => wizard.painting.untilPainted());
  expect((await readPictureHistory(account)).items).toMatchObject([
    { imageUrl: adopted[0], prompt: 'a green coat' },
  ]);
});

test('what was paid for when the app was closed comes with its next run', async () => {
  const { userId } = await open(200, async (account) => {
    const { id: paymentId } = await payInAdvance(account, 60, 60_000);
    const name = JSON.stringify(['avatarPicture', account.userId]);
    const order = { ...NEW_AVATAR_WISH, wish: 'a green coat' };
    await keepOrder(account, { name, paymentId, order });
  });
  await waitFor(() => expect(adopted).toHaveLength(1));
  expect([storedInTree(`users/${userId}/points`), painter.asked.length]).toEqual([140, 1]);
});

test('with too few points the press leads to where there are more', async () => {
  const { userId } = await open(59);
  fireEvent.press(generate());
  await waitFor(() => expect(dialogQueue.current()?.noPoints).toEqual({ price: 60 }));
  expect([storedInTree(`users/${userId}/points`), painter.asked.length]).toEqual([59, 0]);
});
