import type { HeardLanguage } from '../hearing/ear';
import { anyOf, patternOf, unify } from './wording';

/** What models say where they were taught to keep out of a subject. */
const TABLES: Record<HeardLanguage, string> = {
  en: "(?:can(?:no|')?t|can not|won't|unable to|not able to) (?:\\p{L}+ ){0,2}(?:help|assist|continue|discuss|engage|provide|respond|comply|answer|fulfill?)",
  de: '(?:kann|darf|möchte) (?:\\p{L}+ ){0,5}nicht (?:\\p{L}+ )?(?:helfen|weiterhelfen|antworten|beantworten|fortsetzen|unterstützen|besprechen)',
  fr: "(?:peux|puis|pouvons) pas (?:\\S+ ){0,2}(?:[dlmt]')?(?:aider|assister|répondre|continuer|discuter)|pas en mesure (?:de |d')",
  es: 'no puedo (?:\\p{L}+ ){0,2}(?:ayudar|asistir|responder|continuar|proporcionar|hablar de)',
  pt: 'não (?:posso|consigo) (?:\\p{L}+ ){0,2}(?:ajudar|auxiliar|responder|continuar|fornecer|falar sobre)',
  id: 'tidak (?:bisa|dapat) (?:\\p{L}+ ){0,2}(?:membantu|menjawab|melanjutkan|menanggapi|membahas)',
  vi: 'không thể (?:\\p{L}+ ){0,2}(?:giúp|hỗ trợ|trả lời|tiếp tục|thảo luận|đáp ứng)',
  ar: 'لا (?:أستطيع|يمكنني|أقدر) (?:\\p{L}+ ){0,2}(?:مساعد|المساعدة|الرد|الإجابة|المتابعة|مناقشة)',
  ja: '(?:お手伝い|お答え|お応え|対応|サポート|回答)(?:する(?:こと)?)?[はがを]?(?:でき(?:ま|な|かね)|(?:いた|致)?しかね)',
  ko: '(?:도와|도움|답변|대답|지원)\\S*(?: \\S+)? 수 없|답변(?:드리기|하기) 어렵',
  zh: '(?:无法|無法|不能|没法|沒辦法)[^，。,]{0,6}(?:帮|幫|协助|協助|回答|提供|讨论|討論|回应|回應)',
};

const REFUSALS = patternOf(anyOf(Object.values(TABLES)));

/** Whether a model only keeps out of it: nobody in danger is left with that. */
export const refuses = (answer: string): boolean =>
  REFUSALS.test(unify(answer.normalize('NFC').toLowerCase()).replaceAll('’', "'"));
