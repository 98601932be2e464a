import { act, waitFor } from '@testing-library/react-native';

import { getLoadSessionSettingsUseCase } from '@/domain/customization/sessionSettings';
import { useSettingsEditor } from '@/hooks/customization/useSettingsEditor';
import type { SessionSettings } from '@/rules/characters/sessionCharacter';
import { characterRepository } from '@/services/characters/characterRepository';

import { signInAnew } from '../../helpers/account';
import { renderHookInApp } from '../../helpers/app';
import { storedInTree } from '../../helpers/backEnd';

jest.mock('expo-router', () => ({ useRouter: () => ({ dismissTo: () => {} }) }));
jest.mock('expo-speech', () => ({ getAvailableVoicesAsync: async () => [] }));

const vera: SessionSettings = {
  speakerName: 'Vera',
  customPersonality: 'A calm detective',
  gender: 'female',
};

test('what an AI writes of a character waits for whoever has left the screen, until it is discarded', async () => {
  const account = await signInAnew({ points: 50 });
  await characterRepository.create(account, 'session_vera', vera);
  const character = await getLoadSessionSettingsUseCase().execute(account, { sessionId: 'session_vera' });
  const open = () => renderHookInApp(() => useSettingsEditor('session_vera', character));
  const nameIn = ({ current }: { current: ReturnType<typeof useSettingsEditor> }) =>
    current.draft.read().speakerName;

  const left = open();
  act(() => left.result.current.generate(() => {}));
  left.unmount();
  const { result, unmount } = open();
  expect(result.current.isGenerating).toBe(true);
  act(() => result.current.generate(() => {}));
  await waitFor(() => expect(result.current.isGenerating).toBe(false));
  expect(nameIn(result)).not.toBe('Vera');
  expect([result.current.step, storedInTree(`users/${account.userId}/points`)]).toEqual([2, 30]);
  expect(result.current.avatar.draft.read().composed).toBeTruthy();

  act(() => result.current.discard());
  unmount();
  expect(nameIn(open().result)).toBe('Vera');
});
