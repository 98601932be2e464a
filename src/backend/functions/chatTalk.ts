import { CHAT_MESSAGE_COST, getVoiceEngineCost } from '@/constants/economy';
import { isVoiceEngine } from '@/constants/voiceEngines';
import { randomId } from '@/platform/randomId';
import {
  MOST_REPLY_MESSAGES,
  type ChatFunctions,
  type ChatReplyMessage,
  type ChatSendCompleteResponse,
} from '@/rules/chat/functions';
import { isRecord } from '@/rules/shared/values';

import { ask, changeSubject } from '../ai';
import type { Role } from '../ai/companion/scene';
import type { Change, Fields } from '../engine/types';
import {
  readLanguage,
  readMessages,
  readRole,
  readSettings,
  readText,
  readUser,
  textOf,
} from './chatRequest';
import { AgainstAgeRule, checkReply, narrow, refuseBreach, secure } from './chatSafety';
import {
  countTrialMessage,
  isTrialChat,
  requireOwedReply,
  requireTrialMessage,
  settleGiftReply,
} from './freeMessages';
import { findLastGift } from './gifts';
import { countUse } from './homeUsage';
import { readChatPolicy } from './judgement';
import { answerPaid } from './paidAnswer';
import { changeBalance } from './points';
import { recallTalk } from './talkMemory';
import { requireCaller, type Callable } from './types';

/** The app waits two minutes, and a few seconds go into looking at what was said. */
const LIMIT = 90_000;
const LONGEST_ID = 200;

const SHORT_MESSAGES =
  'Write as people do in a messenger: one to three short messages, with an empty line between them.';
const PICTURE_NOTE =
  'The user has sent a picture with their last message. You cannot see it: say so kindly, and ask what it shows.';

/** For requests that bring no instruction of their own. */
const describe = ({ name, personality, occupation }: Role, language: string) =>
  [
    `You are ${name}. Stay in character and answer the user's last message in the language "${language}".`,
    occupation && `Occupation: ${occupation}`,
    personality,
  ]
    .filter(Boolean)
    .join('\n');

function split(text: string): ChatReplyMessage[] {
  const parts = text.split(/\n\s*\n/).map((part) => part.trim());
  const [first, second, ...rest] = parts.filter(Boolean);
  return [first, second, rest.join('\n')]
    .slice(0, MOST_REPLY_MESSAGES)
    .flatMap((part) => (part ? [{ text: part }] : []));
}

/** What a free message uses up. Both refuse when nothing is left. */
interface Free {
  require: typeof requireOwedReply;
  settle: typeof settleGiftReply;
}

/** What makes this message free; undefined when it is paid for. */
function findFree(settings: Fields | undefined, isGift: boolean): Free | undefined {
  if (isGift) return { require: requireOwedReply, settle: settleGiftReply };
  return isTrialChat(settings) ? { require: requireTrialMessage, settle: countTrialMessage } : undefined;
}

function priceOfVoice(voiceReference: unknown, settings: Fields | undefined): number {
  const named = isRecord(voiceReference) ? voiceReference.engine : undefined;
  const engine = [settings?.voiceEngine, named].find(isVoiceEngine);
  return getVoiceEngineCost(engine);
}

/** A turn of an ordinary chat. The app writes it into the chat's records. */
export const reply: Callable<ChatFunctions['onCallChatSendComplete']> = async (data, call) => {
  const { uid } = requireCaller(call);
  const message = readText(data.prompt, 'prompt');
  const language = readLanguage(data.aiResponseLanguage);
  const sessionId = textOf(data.sessionId);
  const settings = await readSettings(call, sessionId);
  const id = textOf(data.userMessageId).slice(0, LONGEST_ID) || randomId();

  const isGift = data.chatType === 'gift';
  const free = data.isTrial === true && findFree(settings, isGift);
  const price = free ? 0 : CHAT_MESSAGE_COST;
  const isVoiced = !free && data.enableVoiceSynthesis === true;
  const voicePrice = isVoiced ? priceOfVoice(data.voiceReference, settings) : 0;

  const answer = async (): Promise<Omit<ChatSendCompleteResponse, 'newPoints'>> => {
    if (free) await call.server.read((change) => free.require(change, uid, sessionId));
    await refuseBreach(message, (await readUser(call))?.age);
    const given = textOf(data.systemInstruction);
    const verdict = await narrow(await readChatPolicy(call, sessionId), language, given);
    const sentPicture = !!textOf(data.attachedImageUrl);
    // Nobody has seen whom a picture shows, and a filter that the app knows nothing of is on.
    const allowed = sentPicture
      ? { romance: false, mature: false }
      : { ...verdict, mature: verdict.mature && data.safeFilterEnabled === false };
    const role = readRole(settings);
    const isSplit = data.enableMultiMessage === true;
    const instruction = [
      given || describe(role, language),
      isSplit && SHORT_MESSAGES,
      sentPicture && PICTURE_NOTE,
    ];
    const messages = readMessages(data.history, message);
    const gift = isGift
      ? await call.server.read((change) => findLastGift(change, uid, sessionId, language))
      : undefined;
    const earlier = settings ? await recallTalk(call, sessionId, data.history) : [];
    const text = await ask<string>({
      system: secure(instruction.filter(Boolean).join('\n\n'), allowed),
      messages,
      scene: {
        kind: 'talk',
        language,
        role,
        messages: [...earlier, ...(gift ? readMessages(data.history, gift) : messages)],
        isTold: settings?.conversationMode === 'novel-style',
        now: call.server.now(),
        sentPicture,
        gift,
      },
      limit: LIMIT,
      async read(answered) {
        // The app's instruction has messages parted by a sign that nobody is to see.
        const said = answered.replace(/\s*\|{3}\s*/g, '\n\n').trim();
        await checkReply(said, allowed, messages);
        return said;
      },
    });
    return { text, ...(isSplit && { messages: split(text) }), pointsSpent: price + voicePrice };
  };

  const settle = (change: Change) => {
    if (free) free.settle(change, uid, sessionId);
    countUse(change, uid, sessionId, 'turns', call.server.now());
  };

  try {
    return await answerPaid(call, { id, price, voicePrice, reason: 'chat', settle }, answer);
  } catch (error) {
    if (!(error instanceof AgainstAgeRule)) throw error;
    const text = await changeSubject(language);
    const newPoints = await call.server.read((change) => changeBalance(change, uid, 0));
    return { text, pointsSpent: 0, newPoints };
  }
};
