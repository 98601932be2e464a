import { act, waitFor } from '@testing-library/react-native';

import { useCharacterSpeakers } from '@/hooks/voices/useCharacterSpeakers';
import type { SessionSettings } from '@/rules/characters/sessionCharacter';
import { createDraft } from '@/services/shared/draft';
import { getUserVoiceClones } from '@/services/voice-cloning/userVoiceClones';

import { signInAnew } from '../../helpers/account';
import { renderHookInApp } from '../../helpers/app';
import { put } from '../../helpers/backEnd';

test('a form that is open all the while offers a voice as soon as it is known to be ready', async () => {
  const account = await signInAnew();
  const draft = createDraft<SessionSettings>({ voiceEngine: 'veltris' });
  const { result } = renderHookInApp(() => useCharacterSpeakers(draft));
  const names = () => result.current.speakers.map(({ label }) => label);
  await waitFor(() => expect(names()).toHaveLength(48));

  await put('userVoiceClones/mine', {
    userId: account.userId,
    cosyVoiceId: 'cosyvoice-v3.5-flash-000001-a',
    name: 'My voice',
    status: 'OK',
    createdAt: new Date(),
    expiresAt: new Date(Date.now() + 1e9),
  });
  await act(async () => void (await getUserVoiceClones(account)));
  await waitFor(() => expect(names()).toContain('My voice'));
});
