import { callFunction } from '@/services/api/callFunction';

import { signInAnew } from '../helpers/account';
import { put, settle, stored } from '../helpers/backEnd';

const id = 'session_bob';
const place = `sessionCharacters/${id}`;
const character = {
  sessionId: id,
  userId: 'bob',
  isPublic: true,
  isDeleted: false,
  settings: { speakerName: 'Mia' },
};

type Action = 'delete' | 'unpublish';
const moderate = async (role: string | null, action: Action, sessionId = id) => {
  const account = await signInAnew();
  await put(place, character);
  if (role) await put(`admins/${account.userId}`, { role });
  return callFunction(account, 'onCallAdminModerateSessionCharacter', { sessionId, action });
};

test.each<[Action, object]>([
  ['delete', { isDeleted: true }],
  // With one of them alone the owner could bring it back into the lists.
  ['unpublish', { isPublic: false, hiddenFromHome: true }],
])('an administrator can %s somebody’s character, and the lists follow', async (action, expected) => {
  await moderate('admin', action);
  await settle();
  expect(stored(place)).toMatchObject(expected);
  expect(stored(`publicSessionCharacters/${id}`)).toBeUndefined();
});

test.each<[string, string | null, Action, string | undefined, string]>([
  ['nobody else can', null, 'delete', undefined, 'NOT_AN_ADMINISTRATOR'],
  ['nor can another role', 'helper', 'delete', undefined, 'NOT_AN_ADMINISTRATOR'],
  ['an unknown action is refused', 'admin', 'promote' as Action, undefined, 'BAD_MODERATION'],
  ['a path is no id', 'admin', 'delete', 'session_bob/../x', 'BAD_MODERATION'],
  ['nobody is there', 'admin', 'delete', 'session_none', 'NO_SUCH_CHARACTER'],
])('%s', async (_case, role, action, sessionId, reason) => {
  await expect(moderate(role, action, sessionId)).rejects.toThrow(reason);
  expect(stored(place)).toMatchObject(character);
});
