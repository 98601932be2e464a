const ROWS = `
a i u e o あいうえお
ka ki ku ke ko かきくけこ
ga gi gu ge go がぎぐげご
sa shi su se so さしすせそ
za ji zu ze zo ざじずぜぞ
ta chi tsu te to たちつてと
da ji zu de do だぢづでど
na ni nu ne no なにぬねの
ha hi fu he ho はひふへほ
ba bi bu be bo ばびぶべぼ
pa pi pu pe po ぱぴぷぺぽ
ma mi mu me mo まみむめも
ya - yu - yo や-ゆ-よ
ra ri ru re ro らりるれろ
wa - - - wo わ---を
- si tu - - -しつ--
- ti hu - - -ちふ--
- zi - - - -じ---`;

const KANA = ROWS.trim()
  .split('\n')
  .flatMap((row) => {
    const parts = row.split(' ');
    const signs = parts.pop()!;
    return parts.map((sound, index) => [sound, signs[index]!] as const).filter(([sound]) => sound !== '-');
  });

/** With the small signs that soften a sound. */
const SOFT = KANA.flatMap(([sound, sign]) => {
  const first = /^([kgnhbpmr])i$/.exec(sound)?.[1];
  const soft = first ? `${first}y` : { shi: 'sh', chi: 'ch', ji: 'j' }[sound];
  return soft ? ['a', 'u', 'o'].map((vowel, index) => [soft + vowel, sign + 'ゃゅょ'[index]] as const) : [];
});

/** Kana by their sounds in Latin letters. The usual one of two comes last. */
export const SOUNDS = new Map([...[...KANA].reverse(), ...SOFT]);

const SPELLED = new Map<string, string>();
for (const [sound, sign] of [...KANA, ...SOFT]) if (!SPELLED.has(sign)) SPELLED.set(sign, sound);

/** Small words that sound otherwise than they are written, and stand apart from the word before them. */
const ENDS: [RegExp, string][] = [
  [/(?<=こんにち|こんばん)は/g, 'わ'],
  [/(?<=^|[^ぁ-ゖー])は(?![ぁ-ゖー])/g, 'わ'],
  [/(?<=[^は])は(?![ぁ-ゖー])/g, ' わ'],
  [/(?<=[ぁ-ゖー])へ(?![ぁ-ゖー])/g, ' え'],
  [/へ(?![ぁ-ゖー])/g, 'え'],
  [/(?<=[ぁ-ゖー])を/g, ' お'],
  [/を/g, 'お'],
  [/(?<=[ぁ-ゖー])(?=です[かねよ]?(?![ぁ-ゖー]))/g, ' '],
];

/** Kana in Latin letters, for those who can't read them yet. Other signs stay. */
export function toLatin(text: string): string {
  let kana = text.replace(/[ァ-ヶ]/g, (sign) => String.fromCharCode(sign.charCodeAt(0) - 0x60));
  for (const [ending, sound] of ENDS) kana = kana.replace(ending, sound);
  return kana
    .replace(
      /[ぁ-ゖ][ゃゅょ]?/g,
      (sign) => SPELLED.get(sign) ?? [...sign].map((each) => SPELLED.get(each) ?? each).join(''),
    )
    .replace(/っ(.)/g, (_found, next: string) => (next === 'c' ? 't' : next) + next)
    .replace(/ん(?=[aiueoy])/g, "n'")
    .replace(/ん/g, 'n')
    .replace(/([aiueo])ー/g, '$1$1')
    .replace(/[。、！？]/g, (sign) => '.,!?'['。、！？'.indexOf(sign)]!)
    .replace(/[\s\u3000]+/g, ' ');
}
