import { act, waitFor } from '@testing-library/react-native';

import { useCharacterIntimacy } from '@/hooks/relationship/useCharacterIntimacy';
import { useRelationship } from '@/hooks/relationship/useRelationship';

import { signInAnew } from '../../helpers/account';
import { renderHookInApp } from '../../helpers/app';
import { put, settle } from '../../helpers/backEnd';

test('a chat shows the bond as stored, and again what a gift has added to it', async () => {
  const { userId } = await signInAnew();
  await put(`users/${userId}/relationships/session_1`, { intimacy: 49 });
  const { result } = renderHookInApp(() => useRelationship({ sessionId: 'session_1', speakerId: 'mia' }));
  await waitFor(() => expect(result.current.relationship).toMatchObject({ intimacy: 49, level: 0 }));

  await act(async () => result.current.handleInteraction('message'));
  await waitFor(() => expect(result.current.relationship!.intimacy).toBe(50));

  await put(`users/${userId}/relationships/session_1`, { intimacy: 100, interactionCount: 2 });
  await act(async () => result.current.refresh());
  await waitFor(() => expect(result.current.relationship).toMatchObject({ intimacy: 100, level: 1 }));
});

test('a chat with nobody asks for nothing', async () => {
  await signInAnew();
  const { result } = renderHookInApp(() => useRelationship({}));
  await act(async () => {
    result.current.handleInteraction('message');
    await settle();
  });
  expect(result.current).toMatchObject({ relationship: undefined, isLoading: false, error: null });
});

test('the level of a friend is told by the words of friendship', async () => {
  const { userId } = await signInAnew();
  await put(`users/${userId}/relationships/mia`, { intimacy: 4000 });
  const character = { id: 'mia' };
  const { result } = renderHookInApp(() => ({
    friend: useCharacterIntimacy({ character, verdict: { romance: false } }),
    partner: useCharacterIntimacy({ character, verdict: { romance: true } }),
  }));
  await waitFor(() => expect(result.current.friend.relationship?.level).toBe(5));
  const { friend, partner } = result.current;
  expect(friend).toMatchObject({ progressWithinLevel: 1, nextLevel: null });
  expect([friend.getLevelName(5), partner.getLevelName(5)]).toEqual(['Best Friend', 'Soulmate']);
  expect(friend.getConversationChanges(0)).toContain('Basic conversation');
});
