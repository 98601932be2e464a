import type { LanguageCode } from '@/constants/languages';
import { normalizeAnswer } from '@/rules/account/declinedAnswers';

import { PROFILE_LABELS } from './chatSettings';

const HEADINGS: Record<LanguageCode, string> = {
  ja: '対話相手について',
  en: 'About your conversation partner',
  fr: 'À propos de votre partenaire de conversation',
  pt: 'Sobre seu parceiro de conversa',
  ar: 'عن شريك المحادثة الخاص بك',
  es: 'Sobre tu compañero de conversación',
  id: 'Tentang partner percakapan Anda',
  vi: 'Về đối tác trò chuyện của bạn',
  de: 'Über deinen Gesprächspartner',
  ko: '대화 상대에 대해',
  zh: '关于你的对话对象',
  'zh-TW': '關於你的對話對象',
};

/** Earlier wordings that only texts about the user may still hold. */
const ALSO_DECLINED = [
  'أفضل عدم القول',
  'غير محدد',
  'prefiero no decirlo',
  'no especificado',
  'no especificada',
  'lebih memilih untuk tidak mengatakan',
  'tidak ditentukan',
  'không muốn nói',
  'chưa xác định',
  'nicht angegeben',
  '미지정',
];

const isDeclined = (answer: string) =>
  answer !== '' && (!normalizeAnswer(answer) || ALSO_DECLINED.includes(answer.toLowerCase()));

/** A comma within an answer begins no new entry. */
const entriesOf = (profile: string, language: string) => {
  const labels = PROFILE_LABELS[language as LanguageCode] ?? PROFILE_LABELS.en;
  const separator = language === 'ja' ? '、' : ', ';
  return profile.split(new RegExp(`${separator}(?=(?:${labels.join('|')}):)`));
};

/** Entries are a label, a colon and the answer. */
const isToldBy = (entry: string) => !isDeclined(/:(.*)/s.exec(entry)?.[1]?.trim() ?? '');

/** Tells a character whom it talks to. What the user has declined to tell stays out. */
export function generateUserProfileSection(
  profile: string | null | undefined,
  language: string = 'ja',
): string {
  if (!profile?.trim()) return '';
  const entries = entriesOf(profile, language).filter(isToldBy);
  if (!entries.length) return '';
  const heading = HEADINGS[language as LanguageCode] ?? HEADINGS.en;
  return [`# ${heading}`, ...entries.map((entry) => `・${entry}`)].join('\n');
}
