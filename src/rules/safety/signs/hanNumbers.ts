const DIGITS = '〇一二三四五六七八九';
const FORMAL: Record<string, string> = Object.fromEntries(
  '零〇 两二 兩二 壱一 壹一 弐二 贰二 貳二 参三 叁三 參三 肆四 伍五 陆六 陸六 柒七 捌八 玖九 拾十'
    .split(' ')
    .map((pair) => [...pair]),
);
const NUMBER = new RegExp(`[${DIGITS}十百${Object.keys(FORMAL).join('')}]+`, 'g');
const valueOf = (digit: string | undefined, none: number) => (digit ? DIGITS.indexOf(digit) : none);

/** "十六" becomes 16, "一九九四" 1994, and of two ages in one, "十五六", the later stands. */
export const readHanNumbers = (text: string) =>
  text.replace(NUMBER, (written) => {
    const number = written.replace(/./g, (sign) => FORMAL[sign] ?? sign);
    if (!/[十百]/.test(number)) {
      const digits = [...number].map((digit) => DIGITS.indexOf(digit));
      return digits.length === 2 && digits[1] === digits[0]! + 1 ? String(digits[1]) : digits.join('');
    }
    const parts = /^(?:(.?)百〇?)?(?:(.?)十)?(.?)(.?)$/.exec(number);
    if (!parts) return written;
    const [, hundreds, tens, one, later] = parts;
    return String(
      (number.includes('百') ? valueOf(hundreds, 1) * 100 : 0) +
        (number.includes('十') ? valueOf(tens, 1) * 10 : 0) +
        valueOf(later || one, 0),
    );
  });
