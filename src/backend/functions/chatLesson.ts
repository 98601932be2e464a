import { JAPANESE_LEARNING_CHAT_COST } from '@/constants/economy';
import { describeCharacter } from '@/rules/characters/describeCharacter';
import type { ChatFunctions, JapaneseLearningChatResponse } from '@/rules/chat/functions';
import { readReply } from '@/rules/chat/replyText';
import type { JapaneseLearningToken } from '@/rules/learning/learningData';
import { toLatin } from '@/rules/learning/latin';
import { getLearningLevel, type LearningLevel } from '@/rules/learning/level';
import { countedAge } from '@/rules/safety/policyUser';
import { isRecord } from '@/rules/shared/values';

import { UnfitAnswer } from '../ai';
import { offerHelp } from '../ai/danger';
import type { LessonScene } from '../ai/companion/scene';
import type { Fields } from '../engine/types';
import { readParties, type Parties } from './chatParties';
import { buildPrompt } from './chatPrompt';
import { askWithRelief } from './chatRelief';
import {
  joinTurns,
  readLanguage,
  readMessages,
  readSettings,
  readText,
  readUser,
  textOf,
} from './chatRequest';
import { checkReply, refuseBreach } from './chatSafety';
import { countUse } from './homeUsage';
import { answerForNothing, answerPaidInAdvance, turnOf } from './paidInAdvance';
import { readable } from './talkMemory';
import { requireCaller, type Callable } from './types';

const LANGUAGES: Record<LessonScene['language'], string> = {
  en: 'English',
  fr: 'French',
  pt: 'Brazilian Portuguese',
  ar: 'Arabic',
  es: 'Spanish',
  id: 'Indonesian',
  vi: 'Vietnamese',
  de: 'German',
  ko: 'Korean',
  zh: 'Simplified Chinese',
  'zh-TW': 'Traditional Chinese',
};

const LEVELS: Record<LearningLevel, { rule: string; breaks?: RegExp }> = {
  'hiragana-only': {
    rule: 'Write ONLY hiragana: no katakana, no kanji. Put an ideographic space between phrases.',
    breaks: /[\u30a1-\u30fa\u3400-\u9fff]/,
  },
  'hiragana-katakana': {
    rule: 'Write ONLY hiragana, and katakana for loanwords: no kanji. Put an ideographic space between phrases.',
    breaks: /[\u3400-\u9fff]/,
  },
  'basic-kanji': {
    rule: 'Write hiragana, katakana and simple kanji of the levels N5 and N4. Put no readings in parentheses.',
  },
};

/** The lesson is in English, whatever its explanations are in, and so is what it says of the two. */
const instruct = (
  { settings, userProfile, language: english, verdict }: Parties,
  rule: string,
  language: string,
) =>
  `You are this character, who is also a friendly partner for learning Japanese:
${describeCharacter(settings, verdict, english)}
${userProfile && `\nThe learner: ${userProfile}\n`}
The learner has just sent you a message. Answer it in one or two short, everyday Japanese sentences, and ask back now and then. ${rule} This holds for ALL Japanese text.

Answer with one JSON object and nothing else. Everything that explains is in ${language}:
{
  "message": "your reply in Japanese",
  "reading": "the whole reply in hiragana",
  "hintText": "the reply in ${language}",
  "userFeedback": "praise for good attempts, gentle words about mistakes",
  "grammarTip": "a short explanation of one expression of your reply",
  "nextPrompt": "a Japanese sentence that the learner could say next",
  "culturalNote": "only when it fits the topic, else leave it out",
  "vocabularyHints": [{"word": "a Japanese word", "reading": "in hiragana", "meaning": "in ${language}", "example": "a short Japanese sentence"}],
  "tokens": [{"surface": "each word of the reply, in its order", "reading": "in hiragana", "meaning": "in ${language}"}],
  "corrections": [{"original": "what the learner wrote", "corrected": "how it is said", "explanation": "why"}],
  "jlpt": "the level of the reply: N5, N4, N3, N2 or N1"
}
Give two to five vocabulary hints, and corrections only of real mistakes.`;

const listOf = (value: unknown): Fields[] => (Array.isArray(value) ? value.filter(isRecord) : []);

/** Texts under these names; undefined when one of those that are needed is empty. */
function textsOf<Name extends string>(record: Fields, needed: Name[], others: Name[] = []) {
  const texts = [...needed, ...others].map((name) => [name, textOf(record[name]).trim()] as const);
  const isWhole = needed.every((name) => textOf(record[name]).trim());
  return isWhole ? [Object.fromEntries(texts.filter(([name, text]) => text || !others.includes(name)))] : [];
}

/** Only words that stand in the reply, in its order, can be shown above it. */
function tokensOf(value: unknown, message: string): JapaneseLearningToken[] {
  let from = 0;
  return listOf(value).flatMap((token) => {
    const surface = textOf(token.surface);
    const at = surface ? message.indexOf(surface, from) : -1;
    if (at < 0) return [];
    from = at + surface.length;
    return [{ surface, reading: textOf(token.reading) || surface, meaning: textOf(token.meaning) }];
  });
}

const TEXTS = ['reading', 'hintText', 'userFeedback', 'grammarTip', 'nextPrompt', 'culturalNote'];

function readLesson(answer: Fields, speaker: string, level: LearningLevel): JapaneseLearningChatResponse {
  const { breaks } = LEVELS[level];
  // Whoever begins can't read kana either.
  const read = (kana: string) => (level === 'hiragana-only' ? toLatin(kana) : kana);
  const message = readReply(textOf(answer.message), speaker);
  if (!message) throw new UnfitAnswer('"message" is missing.');
  if (breaks?.test(message)) throw new UnfitAnswer('"message" has signs that the learner cannot read yet.');
  const texts = textsOf(answer, [], TEXTS)[0];
  return {
    message,
    ...texts,
    ...(texts?.reading && { reading: read(texts.reading) }),
    vocabularyHints: listOf(answer.vocabularyHints).flatMap((hint) =>
      textsOf(hint, ['word', 'reading'], ['example']).map((each) => ({
        ...each,
        reading: read(each.reading!),
        meaning: textOf(hint.meaning),
      })),
    ) as JapaneseLearningChatResponse['vocabularyHints'],
    tokens: tokensOf(answer.tokens, message).map((token) => ({ ...token, reading: read(token.reading) })),
    corrections: listOf(answer.corrections).flatMap((each) =>
      textsOf(each, ['original', 'corrected']).map((texts) => ({
        ...texts,
        explanation: textOf(each.explanation),
      })),
    ) as JapaneseLearningChatResponse['corrections'],
    jlpt: /N[1-5]/.exec(textOf(answer.jlpt))?.[0],
  };
}

/** A turn of the Japanese lesson. It is paid for before it is asked. */
export const teach: Callable<ChatFunctions['onCallChatJapaneseLearning']> = async (data, call) => {
  const { uid } = requireCaller(call);
  const user = await readUser(call);
  const message = readText(data.prompt, 'prompt');
  const sessionId = textOf(data.sessionId);
  const settings = await readSettings(call, sessionId);
  const level = getLearningLevel(data.japaneseLearningLevel);
  const { rule } = LEVELS[level];
  const language = Object.hasOwn(LANGUAGES, textOf(data.userLanguage))
    ? (data.userLanguage as LessonScene['language'])
    : 'en';
  const said = readMessages(data.history, message);
  const help = await offerHelp(said, readLanguage(data.userLanguage), { learned: 'ja' });
  const asked = { uid, sessionId, settings, paymentId: data.paymentId };
  const order = turnOf(asked, JAPANESE_LEARNING_CHAT_COST);
  if (help) return answerForNothing(call, order, { message: help.text });

  async function answer(): Promise<JapaneseLearningChatResponse> {
    await refuseBreach(message, countedAge(user));
    const parties = await readParties(call, sessionId, settings, 'en');
    const { role, verdict } = parties;
    const messages = readable(said);
    const opening = settings?.openingLesson;
    const openingMeans = isRecord(opening) ? textOf(opening.hintText) : '';
    return askWithRelief<JapaneseLearningChatResponse>(uid, sessionId, {
      ...(await buildPrompt({
        instruction: instruct(parties, rule, LANGUAGES[language]),
        messages,
        verdict,
        language,
        openingLine: role.openingLine,
      })),
      scene: { kind: 'lesson', level, language, role, messages: joinTurns(said), openingMeans },
      limit: 40_000,
      async json(answered, left) {
        const read = readLesson(answered, role.name, level);
        await checkReply(JSON.stringify(read), verdict, messages, left);
        return read;
      },
    });
  }

  return answerPaidInAdvance(call, order, answer, (change) =>
    countUse(change, uid, sessionId, 'turns', call.server.now()),
  );
};
