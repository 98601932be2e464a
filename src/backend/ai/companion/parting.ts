import type { LanguageCode } from '@/constants/languages';

import { loadBook } from './book';
import { fill, isHarmless, saidAt } from './lines';
import { asksSomething, sentencesOf } from './memory';
import type { Line } from './phrasebook';
import { speakAs } from './register';

/** To somebody whose name is known, and to anybody. */
const partings: Record<LanguageCode, [Line, Line]> = {
  en: [
    'I have to go now. It was lovely to meet you, {name}. Till next time!',
    'I have to go now. It was lovely to meet you. Till next time!',
  ],
  ja: [
    '{そろそろ行かなきゃ|そろそろ行かないといけません}。{name}さん、{話せて楽しかった|お話しできて楽しかったです}。{またね|ではまた}。',
    '{そろそろ行かなきゃ|そろそろ行かないといけません}。{話せて楽しかった|お話しできて楽しかったです}。{またね|ではまた}。',
  ],
  de: [
    'Jetzt muss ich los. Schön, {dich|Sie} kennengelernt zu haben, {name}. Bis zum nächsten Mal!',
    'Jetzt muss ich los. Schön, {dich|Sie} kennengelernt zu haben. Bis zum nächsten Mal!',
  ],
  fr: [
    "Il faut que j'y aille. Ça m'a fait plaisir de {te|vous} rencontrer, {name}. À la prochaine !",
    "Il faut que j'y aille. Ça m'a fait plaisir de {te|vous} rencontrer. À la prochaine !",
  ],
  es: [
    'Ahora tengo que irme. Qué gusto {conocerte|conocerle}, {name}. ¡Hasta la próxima!',
    'Ahora tengo que irme. Qué gusto {conocerte|conocerle}. ¡Hasta la próxima!',
  ],
  pt: [
    'Agora preciso ir. Foi muito bom te conhecer, {name}. Até a próxima!',
    'Agora preciso ir. Foi muito bom te conhecer. Até a próxima!',
  ],
  id: [
    '{Aku|Saya} harus pergi sekarang. Senang berkenalan, {name}. Sampai jumpa lagi!',
    '{Aku|Saya} harus pergi sekarang. Senang berkenalan. Sampai jumpa lagi!',
  ],
  vi: [
    'Mình phải đi rồi. Rất vui được làm quen với {name}. Hẹn gặp lại {nha|ạ}!',
    'Mình phải đi rồi. Rất vui được làm quen với bạn. Hẹn gặp lại {nha|ạ}!',
  ],
  ko: [
    '이제 가 봐야 {해|해요}. {name}{| 님}, 만나서 {반가웠어|반가웠어요}. 다음에 또 {얘기하자|얘기해요}!',
    '이제 가 봐야 {해|해요}. 만나서 {반가웠어|반가웠어요}. 다음에 또 {얘기하자|얘기해요}!',
  ],
  zh: ['我得走了。{name}，很高兴认识{你|您}。下次见！', '我得走了。很高兴认识{你|您}。下次见！'],
  'zh-TW': ['我得走了。{name}，很高興認識{你|您}。下次見！', '我得走了。很高興認識{你|您}。下次見！'],
  ar: [
    'عليّ أن أذهب الآن. سررت بالتعرف عليك يا {name}. إلى اللقاء!',
    'عليّ أن أذهب الآن. سررت بالتعرف عليك. إلى اللقاء!',
  ],
};

/** Makes an answer the last one of a first talk: it asks nothing that could no longer be answered, and says goodbye. */
export async function sayGoodbye(
  answer: string,
  { language, polite, userName }: { language: LanguageCode; polite: boolean; userName: string },
): Promise<string> {
  const { answers } = await loadBook(language, polite);
  let left = answer;
  for (const sentence of sentencesOf(answer).reverse()) {
    if (!asksSomething(sentence)) break;
    left = left.slice(0, left.lastIndexOf(sentence)).trimEnd();
  }
  // The user has said it first.
  if ([...answers.bye, ...answers.night].some((line) => saidAt(line, left) >= 0)) return left;
  const [toSomebody, toAnybody] = partings[language];
  const name = userName.trim();
  const goodbye =
    name && isHarmless(name) ? fill(speakAs(toSomebody, polite), { name }) : speakAs(toAnybody, polite);
  return [left, goodbye].filter(Boolean).join('\n\n');
}
