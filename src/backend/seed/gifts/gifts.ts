import type { EmotionalImpact, GiftUsageLimit, GiftWrapper } from '@/rules/gifts/gift';

interface SeededGift extends Pick<
  GiftWrapper,
  | 'id'
  | 'categoryId'
  | 'rarity'
  | 'fixedPoints'
  | 'intimacyMultiplier'
  | 'seasonalAvailability'
  | 'usageLimit'
  | 'memoryContext'
> {
  /** In the order of the app's languages. */
  names: string;
}

const evokes = (emotionalImpact: EmotionalImpact) => ({ memoryContext: { emotionalImpact } });
const between = (startDate: string, endDate: string) => ({
  seasonalAvailability: { startDate, endDate, specialMultiplier: 1.5 },
});
const ONCE_A_DAY: GiftUsageLimit = { maxUsesPerDay: 1, cooldownHours: 24, isPermanentLimit: false };
const ONCE: GiftUsageLimit = { maxUsesPerDay: 1, cooldownHours: 0, isPermanentLimit: true, maxUsesTotal: 1 };

export const GIFTS: SeededGift[] = [
  {
    id: 'sunflower',
    categoryId: 'flowers',
    rarity: 'common',
    fixedPoints: 20,
    intimacyMultiplier: 1,
    ...evokes('joy'),
    names:
      'ひまわり | Sunflower | Tournesol | Girassol | زهرة دوار الشمس | Girasol | Bunga matahari | Hoa hướng dương | Sonnenblume | 해바라기 | 向日葵 | 向日葵',
  },
  {
    id: 'lavender_pot',
    categoryId: 'flowers',
    rarity: 'common',
    fixedPoints: 50,
    intimacyMultiplier: 1.1,
    ...evokes('gratitude'),
    names:
      'ラベンダーの鉢植え | Potted lavender | Lavande en pot | Vaso de lavanda | أصيص خزامى | Maceta de lavanda | Lavendel dalam pot | Chậu oải hương | Lavendel im Topf | 라벤더 화분 | 薰衣草盆栽 | 薰衣草盆栽',
  },
  {
    id: 'white_lilies',
    categoryId: 'flowers',
    rarity: 'rare',
    fixedPoints: 100,
    intimacyMultiplier: 1.3,
    ...evokes('gratitude'),
    names:
      '白いユリの花束 | White lilies | Lys blancs | Lírios brancos | زنابق بيضاء | Lirios blancos | Bunga lili putih | Hoa ly trắng | Weiße Lilien | 흰 백합 꽃다발 | 白百合花束 | 白百合花束',
  },
  {
    id: 'red_roses',
    categoryId: 'flowers',
    rarity: 'epic',
    fixedPoints: 200,
    intimacyMultiplier: 2.8,
    ...evokes('love'),
    names:
      '赤いバラの花束 | Red roses | Roses rouges | Rosas vermelhas | ورود حمراء | Rosas rojas | Mawar merah | Hoa hồng đỏ | Rote Rosen | 빨간 장미 꽃다발 | 红玫瑰花束 | 紅玫瑰花束',
  },
  {
    id: 'ice_cream',
    categoryId: 'sweets',
    rarity: 'common',
    fixedPoints: 20,
    intimacyMultiplier: 1,
    ...evokes('joy'),
    names:
      'アイスクリームサンデー | Ice cream sundae | Coupe glacée | Taça de sorvete | كأس مثلجات | Copa de helado | Es krim sundae | Ly kem | Eisbecher | 아이스크림 선디 | 冰淇淋圣代 | 冰淇淋聖代',
  },
  {
    id: 'macarons',
    categoryId: 'sweets',
    rarity: 'common',
    fixedPoints: 40,
    intimacyMultiplier: 1.1,
    ...evokes('joy'),
    names:
      'マカロン | Macarons | Macarons | Macarons | ماكارون | Macarons | Makaron | Bánh macaron | Macarons | 마카롱 | 马卡龙 | 馬卡龍',
  },
  {
    id: 'chocolate_box',
    categoryId: 'sweets',
    rarity: 'rare',
    fixedPoints: 80,
    intimacyMultiplier: 1.2,
    ...evokes('joy'),
    names:
      'チョコレートの詰め合わせ | Box of chocolates | Boîte de chocolats | Caixa de bombons | علبة شوكولاتة | Caja de bombones | Sekotak cokelat | Hộp sô-cô-la | Schachtel Pralinen | 초콜릿 상자 | 巧克力礼盒 | 巧克力禮盒',
  },
  {
    id: 'strawberry_cake',
    categoryId: 'sweets',
    rarity: 'epic',
    fixedPoints: 150,
    intimacyMultiplier: 2,
    ...evokes('surprise'),
    names:
      'いちごのケーキ | Strawberry cake | Gâteau aux fraises | Bolo de morango | كعكة الفراولة | Tarta de fresas | Kue stroberi | Bánh kem dâu | Erdbeertorte | 딸기 케이크 | 草莓蛋糕 | 草莓蛋糕',
  },
  {
    id: 'umbrella',
    categoryId: 'accessories',
    rarity: 'common',
    fixedPoints: 60,
    intimacyMultiplier: 1.1,
    ...evokes('gratitude'),
    names:
      '雨粒模様の傘 | Raindrop umbrella | Parapluie à gouttes de pluie | Guarda-chuva de gotinhas | مظلة بنقش قطرات المطر | Paraguas de gotas de lluvia | Payung motif tetes hujan | Ô họa tiết giọt mưa | Regenschirm mit Tropfenmuster | 빗방울 무늬 우산 | 雨滴图案雨伞 | 雨滴圖案雨傘',
  },
  {
    id: 'knitted_scarf',
    categoryId: 'accessories',
    rarity: 'rare',
    fixedPoints: 100,
    intimacyMultiplier: 1.3,
    ...evokes('gratitude'),
    names:
      '手編みのマフラー | Hand-knitted scarf | Écharpe tricotée main | Cachecol de tricô | وشاح محبوك يدويًا | Bufanda tejida a mano | Syal rajutan tangan | Khăn len đan tay | Handgestrickter Schal | 손뜨개 목도리 | 手织围巾 | 手織圍巾',
  },
  {
    id: 'silver_necklace',
    categoryId: 'accessories',
    rarity: 'epic',
    fixedPoints: 250,
    intimacyMultiplier: 3.6,
    ...evokes('love'),
    names:
      'シルバーのネックレス | Silver necklace | Collier en argent | Colar de prata | قلادة فضية | Collar de plata | Kalung perak | Dây chuyền bạc | Silberkette | 은목걸이 | 银项链 | 銀項鍊',
  },
  {
    id: 'wristwatch',
    categoryId: 'accessories',
    rarity: 'epic',
    fixedPoints: 300,
    intimacyMultiplier: 4.4,
    ...evokes('surprise'),
    names:
      '腕時計 | Wristwatch | Montre-bracelet | Relógio de pulso | ساعة يد | Reloj de pulsera | Jam tangan | Đồng hồ đeo tay | Armbanduhr | 손목시계 | 手表 | 手錶',
  },
  {
    id: 'cherry_blossom',
    categoryId: 'seasonal',
    rarity: 'common',
    fixedPoints: 60,
    intimacyMultiplier: 1.2,
    ...between('03-01', '05-31'),
    ...evokes('joy'),
    names:
      '桜の枝 | Cherry blossom branch | Branche de cerisier en fleurs | Ramo de cerejeira em flor | غصن أزهار الكرز | Rama de cerezo en flor | Ranting bunga sakura | Cành hoa anh đào | Kirschblütenzweig | 벚꽃 가지 | 樱花枝 | 櫻花枝',
  },
  {
    id: 'wind_chime',
    categoryId: 'seasonal',
    rarity: 'common',
    fixedPoints: 60,
    intimacyMultiplier: 1.2,
    ...between('06-01', '08-31'),
    ...evokes('joy'),
    names:
      '風鈴 | Glass wind chime | Carillon à vent en verre | Sino dos ventos de vidro | أجراس رياح زجاجية | Campanilla de viento de cristal | Lonceng angin kaca | Chuông gió thủy tinh | Windspiel aus Glas | 유리 풍경 | 玻璃风铃 | 玻璃風鈴',
  },
  {
    id: 'pumpkin_lantern',
    categoryId: 'seasonal',
    rarity: 'rare',
    fixedPoints: 80,
    intimacyMultiplier: 1.3,
    ...between('09-01', '11-30'),
    ...evokes('excitement'),
    names:
      'かぼちゃのランタン | Pumpkin lantern | Lanterne citrouille | Lanterna de abóbora | فانوس اليقطين | Farolillo de calabaza | Lentera labu | Đèn lồng bí ngô | Kürbislaterne | 호박 랜턴 | 南瓜灯 | 南瓜燈',
  },
  {
    id: 'snow_globe',
    categoryId: 'seasonal',
    rarity: 'rare',
    fixedPoints: 120,
    intimacyMultiplier: 1.5,
    ...between('12-01', '02-29'),
    ...evokes('surprise'),
    names:
      'スノードーム | Snow globe | Boule à neige | Globo de neve | كرة ثلجية زجاجية | Bola de nieve | Bola salju kaca | Quả cầu tuyết | Schneekugel | 스노우볼 | 水晶雪球 | 水晶雪球',
  },
  {
    id: 'christmas_wreath',
    categoryId: 'seasonal',
    rarity: 'epic',
    fixedPoints: 100,
    intimacyMultiplier: 1.5,
    ...between('12-01', '12-31'),
    ...evokes('joy'),
    names:
      'クリスマスリース | Christmas wreath | Couronne de Noël | Guirlanda de Natal | إكليل عيد الميلاد | Corona de Navidad | Karangan bunga Natal | Vòng hoa Giáng sinh | Weihnachtskranz | 크리스마스 리스 | 圣诞花环 | 聖誕花環',
  },
  {
    id: 'perfume',
    categoryId: 'luxury',
    rarity: 'epic',
    fixedPoints: 400,
    intimacyMultiplier: 6,
    ...evokes('joy'),
    names:
      '香水 | Perfume | Parfum | Perfume | عطر | Perfume | Parfum | Nước hoa | Parfüm | 향수 | 香水 | 香水',
  },
  {
    id: 'telescope',
    categoryId: 'luxury',
    rarity: 'epic',
    fixedPoints: 500,
    intimacyMultiplier: 7.6,
    ...evokes('excitement'),
    names:
      '天体望遠鏡 | Telescope | Télescope | Telescópio | تلسكوب | Telescopio | Teleskop | Kính thiên văn | Teleskop | 천체 망원경 | 天文望远镜 | 天文望遠鏡',
  },
  {
    id: 'gramophone',
    categoryId: 'luxury',
    rarity: 'legendary',
    fixedPoints: 600,
    intimacyMultiplier: 9.4,
    ...evokes('surprise'),
    names:
      '蓄音機 | Gramophone | Gramophone | Gramofone | غراموفون | Gramófono | Gramofon | Máy hát cổ | Grammophon | 축음기 | 留声机 | 留聲機',
  },
  {
    id: 'diamond_ring',
    categoryId: 'luxury',
    rarity: 'legendary',
    fixedPoints: 1000,
    intimacyMultiplier: 16,
    ...evokes('love'),
    names:
      'ダイヤモンドの指輪 | Diamond ring | Bague en diamant | Anel de diamante | خاتم ألماس | Anillo de diamantes | Cincin berlian | Nhẫn kim cương | Diamantring | 다이아몬드 반지 | 钻石戒指 | 鑽石戒指',
  },
  {
    id: 'four_leaf_clover',
    categoryId: 'limited',
    rarity: 'common',
    fixedPoints: 30,
    intimacyMultiplier: 2,
    usageLimit: ONCE_A_DAY,
    ...evokes('joy'),
    names:
      '四つ葉のクローバー | Four-leaf clover | Trèfle à quatre feuilles | Trevo de quatro folhas | برسيم بأربع أوراق | Trébol de cuatro hojas | Semanggi berdaun empat | Cỏ bốn lá | Vierblättriges Kleeblatt | 네잎클로버 | 四叶草 | 四葉草',
  },
  {
    id: 'handwritten_letter',
    categoryId: 'limited',
    rarity: 'rare',
    fixedPoints: 50,
    intimacyMultiplier: 2,
    usageLimit: ONCE_A_DAY,
    ...evokes('gratitude'),
    names:
      '手書きの手紙 | Handwritten letter | Lettre manuscrite | Carta escrita à mão | رسالة بخط اليد | Carta escrita a mano | Surat tulisan tangan | Lá thư viết tay | Handgeschriebener Brief | 손편지 | 手写信 | 手寫信',
  },
  {
    id: 'star_jar',
    categoryId: 'limited',
    rarity: 'epic',
    fixedPoints: 100,
    intimacyMultiplier: 2,
    usageLimit: ONCE_A_DAY,
    ...evokes('surprise'),
    names:
      "星を詰めた小瓶 | Jar of paper stars | Bocal d'étoiles en papier | Pote de estrelas de papel | برطمان نجوم ورقية | Tarro de estrellas de papel | Stoples bintang kertas | Lọ sao giấy | Glas voller Papiersterne | 종이별 유리병 | 纸星星许愿瓶 | 紙星星許願瓶",
  },
  {
    id: 'special_intimacy_boost_1000',
    categoryId: 'limited',
    rarity: 'legendary',
    fixedPoints: 500,
    intimacyMultiplier: 1,
    usageLimit: ONCE,
    ...evokes('excitement'),
    names:
      "きらめく絆のハート | Heart of Friendship | Cœur de l'amitié | Coração da amizade | قلب الصداقة | Corazón de la amistad | Hati persahabatan | Trái tim tình bạn | Herz der Freundschaft | 우정의 하트 | 友谊之心 | 友誼之心",
  },
];
