import { fetchChatSettings, updateChatSettings } from '@/domain/chat/chatSettings';
import { changeProfile } from '@/domain/profile/userProfile';
import type { AccountScope } from '@/services/account/accountScope';
import { store } from '@/state/store';

import { signInAnew } from '../../helpers/account';
import { put, stored } from '../../helpers/backEnd';

const { dispatch, getState } = store;
const shown = () => getState().chatSettings.settings;
const storedSettings = () => stored(`users/${account.userId}`).settings;
let account: AccountScope;

beforeEach(async () => {
  account = await signInAnew();
});

test('quick changes are all stored, beside what others keep there', async () => {
  await put(`users/${account.userId}`, { name: 'Ann', settings: { isPublic: true, theirs: 7 } });
  await Promise.all([
    dispatch(updateChatSettings({ aiModel: 'gemini' })).unwrap(),
    dispatch(updateChatSettings({ autoPlayAudio: false })).unwrap(),
    dispatch(updateChatSettings({ speechCharacteristics: { dialect: 'kansai' } as never })).unwrap(),
  ]);
  const all = { aiModel: 'gemini', autoPlayAudio: false, isPublic: true };
  expect(storedSettings()).toMatchObject({
    ...all,
    theirs: 7,
    speechCharacteristics: { dialect: 'kansai', characterTone: 'friendly' },
  });
  expect(shown()).toMatchObject(all);
  expect(shown()).not.toHaveProperty('theirs');
  expect(getState().chatSettings.isLoading).toBe(false);
});

test('the characters know the user at once, and still after the settings change', async () => {
  await dispatch(fetchChatSettings());
  await changeProfile(account, { name: 'Ann', job: 'nurse' });
  expect(shown().userProfile).toBe('Name:Ann, Job:nurse');
  await dispatch(updateChatSettings({ aiModel: 'gemini' })).unwrap();
  expect(shown().userProfile).toBe('Name:Ann, Job:nurse');
});

test('a change that another user has overtaken reaches neither of them', async () => {
  const late = dispatch(updateChatSettings({ aiModel: 'gemini' }));
  await signInAnew();
  expect((await late).payload).toBe('CHAT_SETTINGS_OWNER_CHANGED');
  expect(shown().aiModel).toBe('qwen');
  expect(getState().chatSettings.error).toBeNull();
});
