import { cleanDataForFirebase } from '@/rules/shared/cleanData';
import { isDatabaseKey } from '@/rules/shared/databaseValues';
import { timestampToMillis } from '@/rules/shared/timestamps';

import type { ChatInteraction, ChatMessage, ChatMessageMetadata } from './messages';
import { toMessageSegments } from './replySegments';

/** Of a record, a reply is shown this much after the message that it answers. */
export const REPLY_DELAY_MS = 1000;

/** A record as it was read, with the key that it has there. */
export type StoredInteraction = ChatInteraction & { interactionKey?: string };

/** What the app writes with a reply. */
const REPLY_FIELDS = [
  'speakerId',
  'speakerStyleId',
  'pointsUsed',
  'audioStorageUrl',
  'sceneImageUrl',
  'sceneVideoUrl',
  'sceneVideoSettings',
  'sceneImagePrompt',
  'isNotification',
  'isOpeningDialogue',
  'isGift',
  'isRPGNarration',
  'isRPGCharacterDialogue',
  'rpgGameState',
  'rpgChoices',
  'rpgCheck',
  'rpgStatus',
  'japaneseLearningData',
] as const satisfies readonly (keyof ChatInteraction)[];

const PROGRESS_FIELDS = [
  'sceneVideoStatus',
  'sceneVideoRequest',
  'sceneVideoRefundedPoints',
] as const satisfies readonly (keyof ChatInteraction)[];

const pick = (from: ChatMessageMetadata, fields: readonly (keyof ChatMessageMetadata)[]) =>
  cleanDataForFirebase(Object.fromEntries(fields.map((field) => [field, from[field]])));

/** The message and the reply that a record holds. A record without a time is older than all others, as in the database. */
export function toDomainMessage(record: StoredInteraction | null | undefined): ChatMessage[] {
  if (!record || record.isDeleted) return [];
  const { prompt, response, attachedImageUrl, gift, interactionKey } = record;
  const time = timestampToMillis(record.timestamp, 0);
  const messages: ChatMessage[] = [];
  if (prompt && !record.isNotification) {
    messages.push({
      id: record.userMessageId || `${time}_user`,
      role: 'user',
      content: prompt,
      timestamp: time,
      status: 'completed',
      ...(interactionKey && { interactionKey }),
      ...((attachedImageUrl || gift) && { metadata: cleanDataForFirebase({ attachedImageUrl, gift }) }),
    });
  }
  if (response) {
    const messageSegments = toMessageSegments(response);
    messages.push({
      id: record.assistantMessageId || `${time}_assistant`,
      role: 'assistant',
      content: response,
      timestamp: time + REPLY_DELAY_MS,
      status: 'completed',
      ...(messageSegments && { messageSegments }),
      ...(interactionKey && { interactionKey }),
      metadata: pick(record, [...REPLY_FIELDS, ...PROGRESS_FIELDS]),
    });
  }
  return messages;
}

export const toDomainMessages = (records: readonly StoredInteraction[]): ChatMessage[] =>
  records.flatMap(toDomainMessage);

function toInteraction(question?: ChatMessage, reply?: ChatMessage): ChatInteraction {
  return {
    prompt: question?.content ?? '',
    response: reply?.content ?? '',
    timestamp: (question ?? reply)?.timestamp ?? Date.now(),
    userMessageId: question?.id,
    assistantMessageId: reply?.id,
    speakerId: '',
    speakerStyleId: 0,
    pointsUsed: 0,
    attachedImageUrl: question?.metadata?.attachedImageUrl,
    gift: question?.metadata?.gift,
    ...pick(reply?.metadata ?? {}, REPLY_FIELDS),
  };
}

/** One record for each message with the first reply to it, and one for every reply more. */
export function toDataInteractions(messages: readonly ChatMessage[]): ChatInteraction[] {
  const exchanges: [question?: ChatMessage, reply?: ChatMessage][] = [];
  for (const message of messages) {
    const last = exchanges.at(-1);
    if (message.role === 'user') exchanges.push([message]);
    else if (last?.length === 1) last.push(message);
    else exchanges.push([undefined, message]);
  }
  return exchanges.map(([question, reply]) => toInteraction(question, reply));
}

/** Lets a key through that can name a record, and a missing one. */
export function validateInteractionKey<Key>(key: Key): Key {
  if (key !== undefined && key !== null && !isDatabaseKey(key)) throw new Error('Invalid interaction key');
  return key;
}
