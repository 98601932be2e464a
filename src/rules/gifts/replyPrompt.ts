import { IntimacyLevel } from '@/rules/relationship/intimacy';
import type { ContentVerdict } from '@/rules/safety/contentPolicy';

import type { EmotionalImpact, GiftSendResult, GiftWrapper } from './gift';
import { getLocalizedGiftNameByLanguage } from './names';

export interface GiftReplyPromptParams {
  giftWrapper?: GiftWrapper | null;
  giftResponse?: Pick<GiftSendResult, 'intimacyBonus'>;
  /** 0 (stranger) to 5 (soulmate). */
  intimacyLevel: number;
  /** A gift to a friend speaks of no love. */
  verdict: Pick<ContentVerdict, 'romance'>;
  speakerName: string;
  personalityText: string;
  userProfile?: string;
  aiResponseLanguage?: string;
}

type Language = 'ja' | 'pt' | 'en';

const GIFT: Record<Language, string> = { ja: 'ギフト', pt: 'Presente', en: 'Gift' };

const EMOTIONS: Record<EmotionalImpact, Record<Language, string>> = {
  joy: { ja: '喜び', pt: 'alegria', en: 'joy' },
  surprise: { ja: '驚き', pt: 'surpresa', en: 'surprise' },
  gratitude: { ja: '感謝', pt: 'gratidão', en: 'gratitude' },
  love: { ja: '愛情', pt: 'amor', en: 'love' },
  excitement: { ja: '興奮', pt: 'empolgação', en: 'excitement' },
  neutral: { ja: '中立', pt: 'neutro', en: 'neutral' },
};

const HAPPILY = { ja: '嬉しそうに', pt: 'felizmente', en: 'happily' };
const REACTIONS: Record<number, Record<Language, string>> = {
  [IntimacyLevel.STRANGER]: {
    ja: '驚きつつも嬉しそうに',
    pt: 'surpreso, mas feliz',
    en: 'surprised yet happy',
  },
  [IntimacyLevel.FRIEND]: {
    ja: '親しみやすく嬉しそうに',
    pt: 'calorosamente e feliz',
    en: 'warmly and happily',
  },
  [IntimacyLevel.CLOSE_FRIEND]: { ja: '心から嬉しそうに', pt: 'genuinamente feliz', en: 'genuinely happy' },
};

interface Told {
  gift: string;
  points: number;
  bonus: number;
  emotion: string;
  reaction: string;
  level: number;
  name: string;
  personality: string;
  profile?: string;
}

const japanese = ({ gift, points, bonus, emotion, reaction, level, name, personality, profile }: Told) => `\
あなたはユーザーから「${gift}」（${points}ポイント相当）をプレゼントとして受け取りました。

【ギフト情報】
- ギフト名: ${gift}
- ポイント価値: ${points}ポイント
- 親密度ボーナス: +${bonus}
- 感情への影響: ${emotion}

【現在の関係性】
- 親密度レベル: ${level}
- 反応スタイル: ${reaction}

【あなたの性格】
${personality}

【ユーザー情報】
${profile || '情報なし'}

このギフトを受け取った${name}として、${emotion}の気持ちを込めて${reaction}反応し、自然で心のこもった感謝の言葉を伝えてください。
親密度レベル「${level}」にふさわしい距離感で、ギフトの価値と意味を理解していることが伝わるように答えてください。

決まり文句ではなく、このギフトとこの関係性ならではの、温かく個人的な返事をしてください。`;

const english = ({ gift, points, bonus, emotion, reaction, level, name, personality, profile }: Told) => `\
You have received "${gift}", worth ${points} points, from the user as a present.

【Gift Information】
- Gift Name: ${gift}
- Point Value: ${points} points
- Intimacy Bonus: +${bonus}
- Emotional Impact: ${emotion}

【Current Relationship】
- Intimacy Level: ${level}
- Reaction Style: ${reaction}

【Your Personality】
${personality}

【User Information】
${profile || 'No information'}

React as ${name}, who has received this gift, with ${emotion} and in this style: ${reaction}. Give thanks in natural and heartfelt words.
Answer with the distance that suits intimacy level "${level}", and show that you understand the gift's value and meaning.

Make the reply unique to this gift and this relationship, warm and personal, and not a stock phrase.`;

/** Asks a character for its answer to a gift. */
export function generateGiftResponsePrompt({
  giftWrapper,
  giftResponse,
  intimacyLevel,
  verdict,
  speakerName,
  personalityText,
  userProfile,
  aiResponseLanguage = 'ja',
}: GiftReplyPromptParams): string {
  const language = aiResponseLanguage === 'ja' || aiResponseLanguage === 'pt' ? aiResponseLanguage : 'en';
  const impact = giftWrapper?.memoryContext?.emotionalImpact ?? 'joy';
  const emotion = impact === 'love' && !verdict.romance ? 'gratitude' : impact;
  return (language === 'ja' ? japanese : english)({
    gift: giftWrapper ? getLocalizedGiftNameByLanguage(giftWrapper, language) : GIFT[language],
    points: giftWrapper?.fixedPoints ?? 0,
    bonus: giftResponse?.intimacyBonus ?? 0,
    emotion: (EMOTIONS[emotion] ?? EMOTIONS.joy)[language],
    reaction: (REACTIONS[intimacyLevel] ?? HAPPILY)[language],
    level: intimacyLevel,
    name: speakerName,
    personality: personalityText,
    profile: userProfile,
  });
}
