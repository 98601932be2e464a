import { act } from '@testing-library/react-native';

import { useSpeakerSettings } from '@/hooks/chat/useSpeakerSettings';
import { hideToast, toastState } from '@/platform/toast';
import { chatSettingsRepository } from '@/services/chat/chatSettingsRepository';

import { signInAnew } from '../../helpers/account';
import { renderHookInApp } from '../../helpers/app';

const told: (string | undefined)[] = [];
toastState.subscribe(() => {
  const toast = toastState.current();
  if (toast) told.push(toast.text1);
});

beforeEach(async () => {
  await signInAnew();
  told.length = 0;
});
afterEach(() => {
  hideToast();
  jest.restoreAllMocks();
});

const open = async () => (await renderHookInApp(useSpeakerSettings)).result;

test('of two quick changes both are kept, and the last one is told', async () => {
  const settings = await open();
  await act(async () => {
    const { saveSettings } = settings.current;
    await Promise.all([saveSettings({ speakerName: 'Ann' }), saveSettings({ isPublic: true })]);
  });
  expect(settings.current).toMatchObject({ speakerName: 'Ann', isPublic: true, isLoading: false });
  expect(told).toEqual(['Settings saved']);
});

test('a change that fails is told, and the voice switch learns of it', async () => {
  const settings = await open();
  jest.spyOn(chatSettingsRepository, 'write').mockRejectedValue(new Error('offline'));
  await act(async () => {
    await settings.current.saveSettings({ isPublic: true });
    await expect(settings.current.toggleVoiceSynthesis(false)).rejects.toBeDefined();
  });
  expect(settings.current).toMatchObject({ isPublic: false, enableVoiceSynthesis: true });
  expect(told).toEqual(['Failed to save settings', 'Failed to save settings']);
});
