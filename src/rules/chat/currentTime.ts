import type { LanguageCode } from '@/constants/languages';

/** The heading of the section, and its sentence. */
const SECTIONS: Record<LanguageCode, readonly [heading: string, sentence: string]> = {
  ja: ['現在の日時', '今は{{now}}です。'],
  en: ['Current date and time', 'It is now {{now}}.'],
  fr: ['Date et heure actuelles', 'Nous sommes le {{now}}.'],
  pt: ['Data e hora atuais', 'Agora são {{now}}.'],
  ar: ['التاريخ والوقت الحاليان', 'الآن {{now}}.'],
  es: ['Fecha y hora actuales', 'Ahora es {{now}}.'],
  id: ['Tanggal dan waktu saat ini', 'Sekarang {{now}}.'],
  vi: ['Ngày giờ hiện tại', 'Bây giờ là {{now}}.'],
  de: ['Aktuelles Datum und Uhrzeit', 'Es ist jetzt {{now}}.'],
  ko: ['현재 날짜와 시간', '지금은 {{now}}입니다.'],
  zh: ['当前日期和时间', '现在是{{now}}。'],
  'zh-TW': ['目前日期和時間', '現在是{{now}}。'],
};

const months = (names: string) => names.split(' ');
const ENGLISH_MONTHS = months(
  'January February March April May June July August September October November December',
);
const FRENCH_MONTHS = months(
  'janvier février mars avril mai juin juillet août septembre octobre novembre décembre',
);
const PORTUGUESE_MONTHS = months(
  'janeiro fevereiro março abril maio junho julho agosto setembro outubro novembro dezembro',
);
const GERMAN_MONTHS = months(
  'Januar Februar März April Mai Juni Juli August September Oktober November Dezember',
);

/** In the device's own time. */
export function formatCurrentDateTime(date: Date, language: string = 'ja'): string {
  const [year, month, day, hour] = [date.getFullYear(), date.getMonth(), date.getDate(), date.getHours()];
  const minute = String(date.getMinutes()).padStart(2, '0');
  switch (language) {
    case 'ja':
      return `${year}年${month + 1}月${day}日 ${hour}時${minute}分`;
    case 'fr':
      return `${day} ${FRENCH_MONTHS[month]} ${year} ${hour}:${minute}`;
    case 'pt':
      return `${day} de ${PORTUGUESE_MONTHS[month]} de ${year} ${hour}:${minute}`;
    case 'de':
      return `${day}. ${GERMAN_MONTHS[month]} ${year} ${hour}:${minute} Uhr`;
    case 'ko':
      return `${year}년 ${month + 1}월 ${day}일 ${hour}시 ${minute}분`;
    case 'zh':
    case 'zh-TW':
      return `${year}年${month + 1}月${day}日 ${hour}:${minute}`;
    default:
      return `${ENGLISH_MONTHS[month]} ${day}, ${year} ${hour}:${minute}`;
  }
}

/** Tells a character what day and time it is. */
export const tellCurrentTime = (date: Date, language: LanguageCode): string =>
  SECTIONS[language][1].replace('{{now}}', formatCurrentDateTime(date, language));

/** The same with a heading. */
export const generateCurrentTimeSection = (date: Date, language: LanguageCode): string =>
  `# ${SECTIONS[language][0]}\n${tellCurrentTime(date, language)}`;
