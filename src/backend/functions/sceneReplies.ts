import type { ChatInteraction } from '@/rules/chat/messages';
import { PRICE_CHANGED } from '@/rules/scenes/functions';
import { isDatabaseKey } from '@/rules/shared/databaseValues';
import { timestampToMillis } from '@/rules/shared/timestamps';

import { pictureOrderAt } from '../access/pictures';
import type { Change, Fields } from '../engine/types';
import { readSettings, readText } from './chatRequest';
import { findOfficial, type Known } from './painting';
import { FunctionError, requireCaller, type Call, type Server } from './types';

/** What the orders of pictures and of films have in common. */

export const SCENE_TASKS = 'chatSceneImageGenerations';

export const refuse = (message: string) => new FunctionError('failed-precondition', message);

/** Whoever was shown less doesn't pay more. */
export function assertPrice(shown: unknown, price: number): void {
  if (typeof shown !== 'number' || shown < price) {
    throw new FunctionError('failed-precondition', PRICE_CHANGED, { code: PRICE_CHANGED });
  }
}

export interface Place {
  uid: string;
  sessionId: string;
  messageId: string;
  interactionKey?: string;
}

export async function readPlace(
  data: { [Field in Exclude<keyof Place, 'uid'>]?: unknown },
  call: Call,
): Promise<{ place: Place; settings: Fields }> {
  const { uid } = requireCaller(call);
  const { sessionId, interactionKey } = data;
  const messageId = readText(data.messageId, 'messageId');
  const settings = isDatabaseKey(sessionId) ? await readSettings(call, sessionId) : undefined;
  if (!settings) throw new FunctionError('not-found', 'NO_SUCH_CHAT');
  return {
    place: {
      uid,
      sessionId: String(sessionId),
      messageId,
      ...(isDatabaseKey(interactionKey) && { interactionKey: String(interactionKey) }),
    },
    settings,
  };
}

export const recordsOf = ({ uid, sessionId }: Place) => `users/${uid}/chatSessions/${sessionId}/interactions`;

export interface StoredReply {
  path: string;
  record: ChatInteraction;
}

/** Undefined as long as the reply isn't stored, and once it is deleted. */
export function findReply({ tree }: Pick<Change, 'tree'>, place: Place): StoredReply | undefined {
  const records = (tree.get(recordsOf(place)) ?? {}) as unknown as Record<string, ChatInteraction>;
  const holds = (record: ChatInteraction | undefined) =>
    !!record?.response &&
    !record.isDeleted &&
    (record.assistantMessageId || `${timestampToMillis(record.timestamp, 0)}_assistant`) === place.messageId;
  const named = place.interactionKey;
  const key =
    named && holds(records[named]) ? named : Object.keys(records).find((one) => holds(records[one]));
  return key === undefined ? undefined : { path: `${recordsOf(place)}/${key}`, record: records[key]! };
}

export async function requireReply(server: Server, place: Place): Promise<void> {
  const reply = await server.read((change) => findReply(change, place));
  if (!reply) throw new FunctionError('not-found', 'NO_SUCH_REPLY');
}

export const sceneFile = ({ uid, sessionId }: Pick<Place, 'uid' | 'sessionId'>, name: string) =>
  `chatImages/${uid}/${sessionId}/scene_${name}`;

/* Who is in a picture */

/** Whom the painter has drawn in this picture. */
export async function findKnown(server: Server, picture: string): Promise<Known | undefined> {
  const official = await findOfficial(picture);
  if (official) return official;
  return server.read(({ documents }) => {
    const scene = documents.list(SCENE_TASKS, { imageUrl: picture })[0]?.data;
    if (scene) return scene.recipe as Known | undefined;
    const [record] = ['imageUrl', 'thumbnailUrl'].flatMap((field) =>
      documents.list('imageGenerations', { [field]: picture }),
    );
    const order = record && documents.get(pictureOrderAt(String(record.data.userId), record.id));
    return order?.recipe as Known | undefined;
  });
}

/** The picture itself; what came with the app lies where the app does. */
export async function readPicture(server: Server, address: string): Promise<Uint8Array | undefined> {
  const kept = await server.readFile(address);
  if (kept) return kept.bytes;
  const answer = await fetch(address).catch(() => null);
  return answer?.ok ? new Uint8Array(await answer.arrayBuffer()) : undefined;
}
