/*
 * Follows one message through the real use case and looks at the device at two moments: when the
 * reply is asked for, and when all is done. In between, the turn must be on the disk, so that a
 * crash during the call cannot lose it.
 */
import { getSendMessageUseCase } from '@/domain/chat/sendMessage';
import { loadRecords } from '@/platform/recordStore';
import { characterRepository } from '@/services/characters/characterRepository';
import { conversationOf } from '@/services/chat/conversation';

import { signInAnew } from '../../helpers/account';
import { onTheWayTo, until } from '../../helpers/backEnd';

test('what was said is on the disk before the reply is asked for, and until that is stored', async () => {
  const account = await signInAnew({ points: 100 });
  await characterRepository.create(account, 'session_1_ann', { speakerName: 'Ann', speakerId: 'zundamon' });
  const character = (await characterRepository.read(account, 'session_1_ann'))!;
  const chat = conversationOf(account, 'session_1_ann');
  const stop = chat.subscribe(() => {});
  await until(() => !chat.snapshot().isLoading);

  const onDisk = async () => [...(await loadRecords('kept')).keys()];
  let found: string[] = [];
  // Runs while the request is on its way, the one moment at which the kept turn can be seen; after
  // execute it is already gone.
  onTheWayTo('onCallChatSendComplete', async () => {
    found = await onDisk();
  });
  const place = { character, isTrial: false, enableVoiceSynthesis: false };
  await getSendMessageUseCase().execute(account, { text: 'Hi' }, place);
  const { id } = chat.snapshot().messages[0]!;
  expect(found).toEqual([`${account.userId}/chat-turn/session_1_ann/${id}`]);
  expect(await onDisk()).toEqual([]);
  stop();
});
