import { CHAT_MESSAGE_COST, getVoiceEngineCost } from '@/constants/economy';
import type { LanguageCode } from '@/constants/languages';
import { isVoiceEngine } from '@/constants/voiceEngines';
import { loadInstructionTexts } from '@/content/chatInstructions';
import { loadToneTexts } from '@/content/relationship';
import { randomId } from '@/platform/randomId';
import {
  MOST_REPLY_MESSAGES,
  type ChatFunctions,
  type ChatReplyMessage,
  type ChatSendCompleteResponse,
} from '@/rules/chat/functions';
import { buildSystemInstruction } from '@/rules/chat/instruction';
import { resolveChatModel } from '@/rules/chat/models';
import { readReply } from '@/rules/chat/replyText';
import { isTrialChat } from '@/rules/chat/trial';
import { getLocalizedGiftNameByLanguage } from '@/rules/gifts/names';
import { generateGiftResponsePrompt } from '@/rules/gifts/replyPrompt';
import { readRelationship } from '@/rules/relationship/relationshipRecord';
import { countedAge } from '@/rules/safety/policyUser';
import { refuses } from '@/rules/safety/refusal';
import { isRecord } from '@/rules/shared/values';

import { ask, changeSubject, countDown, isModelThere, prepareSpeaker, timeFor, UnfitAnswer } from '../ai';
import type * as Parting from '../ai/companion/parting';
import { isAddressedPolitely, isPolite } from '../ai/companion/register';
import { offerHelp, type FirstHelp } from '../ai/danger';
import type { Change, Fields } from '../engine/types';
import { readParties } from './chatParties';
import { buildPrompt } from './chatPrompt';
import {
  joinTurns,
  readHistory,
  readLanguage,
  readRole,
  readSettings,
  readText,
  readUser,
  textOf,
} from './chatRequest';
import { AgainstAgeRule, checkReply, refuseBreach } from './chatSafety';
import {
  countTrialMessage,
  isLastTrialMessage,
  requireOwedReply,
  requireTrialMessage,
  settleGiftReply,
} from './freeMessages';
import { findLastGift } from './gifts';
import { countUse } from './homeUsage';
import { answerPaid } from './paidAnswer';
import { changeBalance } from './points';
import { readable, recallTalk } from './talkMemory';
import { requireCaller, type Callable } from './types';

/** For everything together: the app waits two minutes. */
const LIMIT = 105_000;
/** Whoever is in danger reads the written help by then. */
const SOON = 20_000;
const LONGEST_ID = 200;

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

/** The built-in companion reads no instructions. */
const sayGoodbye: typeof Parting.sayGoodbye = async (...said) =>
  (await import('../ai/companion/parting')).sayGoodbye(...said);

/** Has there what a first answer needs. */
export const prepareTalk = (language: LanguageCode): Promise<unknown> =>
  Promise.all([loadInstructionTexts(language), loadToneTexts(language), prepareSpeaker(language)]);

/** A turn of an ordinary chat. The app writes it into the chat's records. */
export const reply: Callable<ChatFunctions['onCallChatSendComplete']> = async (data, call) => {
  const { uid } = requireCaller(call);
  const message = readText(data.prompt, 'prompt');
  const code = readLanguage(data.aiResponseLanguage);
  const sessionId = textOf(data.sessionId);
  const settings = await readSettings(call, sessionId);
  const id = textOf(data.userMessageId).slice(0, LONGEST_ID) || randomId();

  const isGift = data.chatType === 'gift';
  const memory = settings ? await recallTalk(call, sessionId, data.history) : { sitting: [], older: [] };
  const history = readHistory(data.history);
  const earlier = [...memory.sitting, ...history];
  // What comes with a gift is written by the app, and not by the user.
  const said = { role: 'user' as const, content: isGift ? '' : message };
  const polite = isPolite(readRole(settings), code) || isAddressedPolitely([...earlier, said], code);
  const help = await offerHelp([...earlier, said], code, { polite });

  const free = data.isTrial === true && !(help && !isGift) ? findFree(settings, isGift) : undefined;
  const isFree = !!free || !!help;
  const price = isFree ? 0 : CHAT_MESSAGE_COST;
  const isVoiced = !isFree && data.enableVoiceSynthesis === true;
  const voicePrice = isVoiced ? priceOfVoice(data.voiceReference, settings) : 0;

  async function think(): Promise<string> {
    const left = countDown(help ? SOON : await timeFor(LIMIT));
    const given = isGift
      ? await call.server.read((change) => findLastGift(change, uid, sessionId))
      : undefined;
    if (!given) await refuseBreach(message, countedAge(await readUser(call)));
    const parties = await readParties(call, sessionId, settings, code);
    const { role, verdict } = parties;
    const sentPicture = !!textOf(data.attachedImageUrl);
    // Nobody has seen whom a picture shows, and a filter that the app knows nothing of is on.
    const allowed = sentPicture
      ? { romance: false, mature: false }
      : { ...verdict, mature: verdict.mature && data.safeFilterEnabled === false };
    const bond = readRelationship(
      settings &&
        (await call.server.read(({ documents }) => documents.get(`users/${uid}/relationships/${sessionId}`))),
    );
    const [texts, tone] = await Promise.all([loadInstructionTexts(code), loadToneTexts(code)]);
    const isParting =
      free?.settle === countTrialMessage &&
      (await call.server.read((change) => isLastTrialMessage(change, uid, sessionId)));
    const level = [1, 2, 3].find((each) => each === data.expressionLevel);
    const now = call.server.now();
    const asked = {
      role: 'user' as const,
      content: given ? generateGiftResponsePrompt(texts, given, code) : message,
    };
    const turns = readable([...memory.older, ...earlier, asked]);
    const prompt = await buildPrompt({
      instruction: buildSystemInstruction(texts, tone, parties.language, {
        ...parties,
        intimacyLevel: bond.level,
        verdict: allowed,
        expressionEnhancement: level ? { isActive: true, level } : undefined,
        aiModel: resolveChatModel(data.aiModel, allowed),
        isParting,
      }),
      messages: turns,
      verdict: allowed,
      language: code,
      openingLine: role.openingLine,
      sentPicture,
      danger: help && (help.isSure ? 'sure' : 'maybe'),
      now,
    });
    const gift = given && getLocalizedGiftNameByLanguage(given, code);
    return ask<string>({
      ...prompt,
      scene: {
        kind: 'talk',
        language: code,
        role,
        messages: joinTurns([...earlier, gift ? { ...asked, content: gift } : asked]),
        isTold: parties.settings.conversationMode === 'novel-style',
        now,
        sentPicture,
        gift,
        userName: parties.userName,
        level: bond.level,
        older: memory.older,
      },
      left,
      async read(answered, timeLeft) {
        // The instruction has messages parted by a sign that nobody is to see.
        const parts = answered
          .split(/\s*\|{3}\s*/)
          .map((part) => readReply(part, role.name, parties.userName));
        const said = parts.filter(Boolean).join('\n\n');
        const text =
          isParting && !(await isModelThere())
            ? await sayGoodbye(said, { language: code, polite, userName: parties.userName })
            : said;
        if (!text) throw new UnfitAnswer('It holds no words of yours.');
        if (help && refuses(text)) throw new UnfitAnswer('It leaves somebody alone who may be in danger.');
        await checkReply(text, allowed, turns, timeLeft);
        return text;
      },
    });
  }

  /**
   * Somebody in danger is answered, whatever fails or is refused: first and at once by what was written for it, which a
   * model goes on from.
   */
  async function answerInDanger({ text, isFirst }: FirstHelp): Promise<string> {
    if (isFirst || !(await isModelThere())) return text;
    let timer: ReturnType<typeof setTimeout>;
    const written = new Promise<string>((resolve) => (timer = setTimeout(resolve, SOON, text)));
    return Promise.race([think().catch(() => text), written]).finally(() => clearTimeout(timer));
  }

  const answer = async (): Promise<Omit<ChatSendCompleteResponse, 'newPoints'>> => {
    if (free) await call.server.read((change) => free.require(change, uid, sessionId));
    const text = await (help ? answerInDanger(help) : think());
    return {
      text,
      ...(data.enableMultiMessage === true && { messages: split(text) }),
      pointsSpent: price + voicePrice,
    };
  };

  const settle = (change: Change) => {
    if (free) free.settle(change, uid, sessionId);
    countUse(change, uid, sessionId, 'turns', call.server.now());
  };

  try {
    return await answerPaid(call, { id, price, voicePrice, reason: 'chat', settle }, answer);
  } catch (error) {
    if (!(error instanceof AgainstAgeRule)) throw error;
    const text = await changeSubject(code);
    const newPoints = await call.server.read((change) => changeBalance(change, uid, 0));
    return { text, pointsSpent: 0, newPoints };
  }
};
