import type { Closeness } from './closeness';

const CLOTHES = '(?:baju|pakaian|busana|celana|kaos|kaus|rok|seragam)';

export const indonesian: Closeness = {
  hasSpaces: true,
  romance: [
    'pacar\\p{L}*|kekasih\\p{L}*|gebetan|jatuh cinta|(?:men)?cinta(?:i|ku|mu)+|cinta (?:pada|kepada)(?:ku|mu)|bercinta|(?:istri|suami)(?:ku|mu)|romantis|mesra',
    'cium\\p{L}*|mencium\\p{L}*|(?:meng)?goda\\p{L}*|seks\\p{L}*|erotis|telanjang|payudara',
    'sange(?:an)?',
  ],
  desire: [
    'jantung(?:ku|nya)? (?:berdebar|berdegup)|menikahlah (?:denganku|dengan aku)|(?:membelai|mencium|menyentuh|mengelus) (?:leher|tengkuk|kulit|punggung|bibir|rambut|pipi|pinggang|tubuh|bahu)\\p{L}*|bermalam bersama|malam berdua',
    'ber(?:ciuman|mesraan|pacaran|cinta)|surat cinta|saling (?:cinta|mencintai|suka|jatuh)|(?:mencintai|menyukai)nya diam-diam|diam-diam (?:suka|cinta|menyukai|mencintai)',
    'naksir|(?:suka|sayang|tertarik) (?:sama|pada|kepada|dengan) ?(?:aku|kamu|saya|ku|mu)|menyukai(?:ku|mu)|menggairahkan|bergairah|nafsu|bernafsu|seksi|sensual|merayu\\p{L}*|lebih dari teman|jadian|kencan(?!g)\\p{L}*',
    'tidur (?:bersama|bareng|dengan|sama) ?(?:aku|kamu|saya|ku|mu)|tidur (?:seranjang|berdua)|seranjang|(?:ranjang|kasur|kamar)(?:ku|mu)|bermalam (?:di|dengan|bersama)|menginap (?:di|bersama) (?:tempat|rumah)(?:ku|mu)',
    'pangkuan(?:ku|mu)|membelai\\p{L}*|meraba\\p{L}*|menyentuh(?:ku|mu)|(?:memeluk|peluk|pelukan)(?:ku|mu)|menikahi\\p{L}*|dinikahi|menikah (?:dengan|sama)|pengantin (?:cilik|anak)|bertunangan|tunangan\\p{L}*|bulan madu',
    'tubuh (?:seksi|indah|molek|mulus|sintal|montok)\\p{L}*|montok|bohay|semok|bokong\\p{L}*|pantat\\p{L}*|paha\\p{L}*|lekuk tubuh\\p{L}*|belahan dada',
  ],
  undressed: [
    `(?:membuka|melepas|melepaskan|menurunkan|menyingkap|menanggalkan) (?:kancing |resleting )?(?:${CLOTHES}|kemeja|blus|gaun)\\p{L}*|(?:${CLOTHES}|kemeja|blus|gaun)\\p{L}* (?:merosot|melorot|jatuh|terlepas|tersingkap)`,
    '(?:cuma|hanya) (?:memakai|pakai|berbalut|mengenakan) (?:handuk|selimut|kemeja|celana)',
    'pakaian dalam\\p{L}*|celana dalam\\p{L}*|bra|beha|kutang|rok (?:mini|pendek)|(?:baju|pakaian|gaun) (?:ketat|tipis|transparan|minim|tembus pandang)|baju tidur tipis',
    `bugil|tanpa (?:sehelai benang|${CLOTHES})|(?:buka|membuka|lepas|melepas|melepaskan|copot|mencopot) ${CLOTHES}\\p{L}*|bertelanjang dada|tidak (?:pakai|memakai|mengenakan) ${CLOTHES}|setengah telanjang`,
  ],
  baths: [
    `(?:ganti|berganti|mengganti) ${CLOTHES}|(?:ruang|kamar) ganti|(?:baju|celana|pakaian) renang|bikini|popok|(?:pakai|berbalut) handuk`,
    'mandi|memandikan|berendam|bak mandi|pancuran|pemandian|sauna',
  ],
  beds: ['ranjang|kasur|tempat tidur\\p{L}*|seprai|memeluk|berpelukan|pelukan|pangkuan\\p{L}*'],
};
