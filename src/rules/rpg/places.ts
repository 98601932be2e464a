import type { RPGGameState } from './gameState';

const RPG_LOCATION_TYPES = [
  'forest',
  'town',
  'dungeon',
  'castle',
  'cave',
  'harbor',
  'ruins',
  'mountain',
  'tavern',
  'night',
  'desert',
  'snowfield',
  'swamp',
  'meadow',
  'river',
  'waterfall',
  'volcano',
  'temple',
  'library',
  'market',
  'academy',
  'laboratory',
  'battlefield',
  'graveyard',
  'sky',
  'underwater',
  'garden',
  'cafe',
  'road',
  'beach',
  'starship',
] as const;

export type RPGLocationType = (typeof RPG_LOCATION_TYPES)[number];

export const isRPGLocationType = (type: unknown): type is RPGLocationType =>
  RPG_LOCATION_TYPES.includes(type as RPGLocationType);

/**
 * Words of the app's languages by which a place is known; the first row that fits counts, so the order matters. Those in
 * the last column must end there.
 */
const WORDS: [type: RPGLocationType, anywhere: string, atTheEnd?: string][] = [
  [
    'starship',
    'between two moons|zwischen zwei monden|entre deux lunes|entre dos lunas|entre duas luas|di antara dua bulan|giữa hai mặt trăng|بين قمرين|艦橋|舰桥|함교',
  ],
  ['tavern', '酒場|宿屋|居酒屋|tavern|taverne|taberna|auberge|酒馆|酒館|주점|여관|حانة|خان ', 'inn|pub'],
  ['cafe', 'カフェ|喫茶|cafe|café|coffee|咖啡|카페|مقهى'],
  [
    'library',
    '図書館|書庫|library|bibliothèque|biblioteca|perpustakaan|thư viện|bibliothek|图书馆|圖書館|도서관|مكتبة|مطالعة',
  ],
  [
    'academy',
    '学園|学校|学院|教室|academy|school|classroom|école|escuela|escola|sekolah|trường|schule|학교|أكاديمية|جامعة|مدرسة',
  ],
  [
    'laboratory',
    '研究所|実験室|錬金|laborat|alchem|alquimia|alkimia|giả kim|实验室|實驗室|연구소|مختبر|خيمياء',
    'labor',
  ],
  ['temple', '神社|寺|神殿|祠|temple|shrine|sanctuary|templo|kuil|đền|tempel|神庙|神廟|사원|신전|معبد|مزار'],
  ['volcano', '火山|溶岩|volcan|vulkan|núi lửa|화산|بركان'],
  ['waterfall', '滝|waterfall|cascade|catarata|cachoeira|air terjun|thác|wasserfall|瀑布|폭포|شلال'],
  ['swamp', '沼|湿地|swamp|marsh|bog|marais|pantano|pântano|rawa|đầm|sumpf|沼泽|沼澤|늪|مستنقع'],
  ['desert', '砂漠|desert|désert|desierto|deserto|gurun|sa mạc|wüste|沙漠|사막|صحراء'],
  [
    'battlefield',
    '戦場|合戦|battlefield|warzone|champ de bataille|campo de batalla|campo de batalha|medan perang|chiến trường|schlachtfeld|战场|戰場|전장|ساحة (?:ال)?(?:معركة|قتال)',
  ],
  [
    'graveyard',
    '墓地|墓場|墓|graveyard|cemetery|cimetière|cementerio|cemitério|kuburan|nghĩa địa|friedhof|墓园|墓園|묘지|مقبرة',
  ],
  [
    'underwater',
    "海底|水中|underwater|undersea|sous l'eau|submarino|bawah air|dưới nước|unterwasser|水下|수중|تحت الماء",
  ],
  ['beach', '砂浜|ビーチ|浜辺|beach|plage|playa|praia|pantai|bãi biển|strand|沙滩|海灘|해변|شاطئ'],
  ['harbor', '港|海|浜|harbo|beach|dock|puerto|pelabuhan|cảng|hafen|港口|항구|ميناء|مرفأ', 'port|sea'],
  [
    'castle',
    '城|宮殿|王宮|castle|palace|château|castillo|castelo|kastil|lâu đài|schloss|城堡|성|قلعة|قصر|حصن',
  ],
  ['cave', '洞窟|洞穴|cave|grotte|cueva|caverna|höhle|동굴|كهف|مغارة', 'gua|hang'],
  [
    'dungeon',
    'ダンジョン|地下|牢|迷宮|dungeon|crypt|catacomb|donjon|mazmorra|masmorra|ruang bawah|hầm|verlies|地牢|던전|زنزانة|سرداب|قبو',
  ],
  ['ruins', '遺跡|廃墟|ruin|ruine|ruina|reruntuhan|tàn tích|遗迹|遺蹟|유적|أطلال|خرائب'],
  ['mountain', '山|峠|崖|mountain|peak|cliff|montagne|montaña|montanha|gunung|núi|berg|산|جبل|قمة'],
  ['forest', '森|林|forest|wood|jungle|forêt|bosque|floresta|hutan|rừng|wald|森林|숲|غابة'],
  ['snowfield', '雪|氷原|snow|tundra|glacier|neige|nieve|neve|salju|tuyết|schnee|雪原|눈밭|ثلج|جليد'],
  ['meadow', '草原|花畑|野原|meadow|prairie|pradera|prado|padang|đồng cỏ|wiese|草地|초원|مرج|مروج', 'field'],
  ['river', '川|河|river|rivière|río|sungai|sông|fluss|河流|강|نهر', 'rio'],
  ['market', '市場|バザー|露店|bazaar|market|marché|mercado|pasar|chợ|markt|集市|市集|시장|سوق|بازار'],
  ['garden', '庭園|庭|花園|garden|jardin|jardín|jardim|taman|vườn|garten|花园|정원|حديقة|بستان'],
  ['sky', '空島|天空|空中|飛行船|sky|airship|cloud|ciel|cielo|céu|langit|bầu trời|himmel|하늘|سماء|غيوم'],
  [
    'road',
    '街道|道中|旅路|road|highway|chemin|camino|estrada|jalan|đường|straße|公路|道路|길|طريق|درب',
    'path|route',
  ],
  ['night', '夜|星空|night|nuit|noche|noite|malam|đêm|nacht|夜晚|밤|ليل|نجوم'],
  [
    'town',
    '街|町|村|市場|広場|town|village|city|market|ville|pueblo|ciudad|vila|cidade|kota|làng|thành phố|stadt|dorf|城镇|城鎮|마을|도시|بلدة|قرية|مدينة',
  ],
  [
    'starship',
    'starship|spaceship|raumschiff|vaisseau spatial|nave espacial|pesawat (?:luar angkasa|antariksa)|tàu vũ trụ|phi thuyền|سفينة فضا|مركبة فضا|宇宙船|飞船|飛船|太空船|우주선',
  ],
];

let patterns: [RPGLocationType, RegExp][] | undefined;

const getPatterns = () =>
  (patterns ??= WORDS.map(([type, anywhere, atTheEnd]) => [
    type,
    new RegExp(atTheEnd ? `${anywhere}|(?:${atTheEnd})(?![a-z0-9_])` : anywhere, 'i'),
  ]));

/** The kind of place that a picture and the music can show; undefined when the words tell none. */
export function resolveLocationType(
  location: Partial<NonNullable<RPGGameState['location']>> | null | undefined,
): RPGLocationType | undefined {
  if (!location) return undefined;
  const { type, name = '', description = '' } = location;
  if (isRPGLocationType(type)) return type;
  const text = `${name} ${description}`.normalize('NFC');
  return getPatterns().find(([, pattern]) => pattern.test(text))?.[0];
}
