// What the painter understands in Indonesian; `en.mjs` says how such a table is read.
export const grammar = { spaced: true, before: false, after: '(?:nya|ku|mu)?' };

export const people = {
  skins: ['warm', 'olive', 'olive', 'tan', 'tan', 'brown', 'brown', 'light'],
  hairs: ['#1E171B', '#241B22', '#2B2024', '#3A2822', '#4A2E24'],
  irises: ['#4A2F20', '#3A2418', '#5A3A28'],
};

export const breaks =
  'dan|dengan|yang|memakai|mengenakan|berbaju|di|pada|dalam|sambil|tetapi|tapi|sedang|memegang|membawa|berdiri|duduk|saat|ketika|dari';
export const not = 'tanpa|tidak|tak|bukan|tidak ada|benci|kehilangan';

export const persons = {
  woman:
    'pemudi|wanita|perempuan|cewek|gadis|nona|nyonya|ibu|ratu|putri|penyihir wanita|pelayan wanita|aktris|nenek|mbak|putri duyung|dewi|bidadari|peri',
  man: 'pemuda|pria|laki-laki|lelaki|cowok|tuan|bapak|pak|raja|pangeran|aktor|kakek|mas|bang|dewa|biksu',
};
export const others =
  'ayah|ayahnya|ibunya|orang tua|orangtua|kakak|adik|saudara*|teman*|pacar*|suami*|istri*|anak*|paman|bibi|keluarga*|tetangga*|bos|orang-orang|pelanggan*|pasien*|tamu*|musuh*|murid*';
export const old =
  'tua|lansia|lanjut usia|kakek|nenek|pensiunan|lima puluh*|enam puluh*|tujuh puluh*|delapan puluh*|keriput|beruban';

export const colors = {
  silver: 'perak|keperakan|platinum',
  grey: 'abu-abu|kelabu|uban|beruban',
  white: 'putih|gading',
  black: 'hitam|legam',
  red: 'merah|merah tua',
  wine: 'merah marun|marun|merah anggur|burgundy',
  orange: 'oranye|jingga|oren|tembaga',
  yellow: 'kuning|mustard',
  gold: 'emas|keemasan',
  green: 'hijau|zamrud|hijau tua|hijau muda',
  teal: 'toska|tosca|turkuois|pirus',
  blue: 'biru|biru muda|biru langit|safir',
  navy: 'biru tua|biru dongker|navy|biru dongker',
  purple: 'ungu|lavender|lila|violet',
  pink: 'merah muda|pink|merah jambu',
  brown: 'cokelat|coklat|sawo',
  beige: 'krem|beige|khaki|cokelat muda',
};
export const hairColors = {
  blond: 'pirang|blonde',
  ginger: 'berambut merah',
  brown: 'berambut cokelat',
  dark: 'berambut hitam',
  silver: 'beruban|berambut putih|berambut perak',
};
export const eyeColors = { amber: 'kuning madu|amber' };
export const lengths = { long: 'panjang', short: 'pendek|cepak', dark: 'gelap', light: 'terang|cerah|pucat' };
export const things = {
  hair: 'rambut|rambutnya|berambut',
  eyes: 'mata|matanya|bermata|bola mata',
  skin: 'kulit|kulitnya|berkulit',
  lips: 'bibir|bibirnya|lipstik',
  fur: 'bulu|bulunya|berbulu|sisik|bersisik',
};
export const hairStyles = {
  curly: 'keriting|ikal kecil|kribo kecil',
  wavy: 'bergelombang|ikal|berombak',
  braid: 'kepang|dikepang',
  braids: 'kepang dua|dua kepang',
  twintails: 'kuncir dua|dikuncir dua',
  ponytail: 'kuncir kuda|ekor kuda|dikuncir|kuncir',
  bun: 'sanggul|disanggul|konde|cepol|dicepol',
  bob: 'sebahu|bob|potongan bob',
  fringe: 'poni|berponi',
  afro: 'afro|kribo',
  locs: 'gimbal|rambut gimbal',
  bald: 'botak|gundul|plontos',
  tousled: 'acak-acakan|berantakan|awut-awutan|jabrik',
  back: 'klimis|disisir ke belakang',
  crew: 'cepak|cukuran tentara',
};
export const skins = {
  fair: 'porselen|kuning langsat',
  tan: 'sawo matang|eksotis',
  dark: 'afrika|kulit hitam|papua',
  light: 'asia timur|jepang|korea|tionghoa',
};
export const glasses = {
  round: 'kacamata|berkacamata|kaca mata',
  square: 'kacamata kotak|kacamata persegi',
  sun: 'kacamata hitam|kacamata gelap',
  patch: 'penutup mata|bermata satu',
};
export const beards = {
  full: 'jenggot|berjenggot|brewok|janggut|berjanggut',
  stubble: 'jenggot tipis|brewok tipis|janggut tipis',
  moustache: 'kumis|berkumis',
  goatee: 'jenggot kambing|janggut pendek',
};
export const freckles = 'bintik-bintik|bintik di wajah|freckles';

export const clothes = {
  tee: 'kaus|kaos|t-shirt',
  sweater: 'sweter|sweater|baju rajut|baju hangat',
  turtleneck: 'kerah tinggi|turtleneck',
  shirt: 'kemeja',
  blouse: 'blus',
  suit: 'setelan|dasi|setelan jas',
  tuxedo: 'tuksedo|dasi kupu-kupu',
  blazer: 'blazer|jas',
  coat: 'mantel',
  trench: 'jas hujan|mantel panjang',
  labcoat: 'jas dokter|jas putih|jas laboratorium|jas lab',
  scrubs: 'seragam perawat|baju perawat',
  cloak: 'jubah bertudung|jubah berkerudung',
  robe: 'jubah penyihir|jubah',
  cape: 'jubah hitam|mantel vampir',
  cardigan: 'kardigan|cardigan',
  vest: 'rompi',
  hoodie: 'hoodie|jaket bertudung|jaket hoodie',
  jacket: 'jaket|jaket jeans|jaket denim',
  leather: 'jaket kulit',
  fleece: 'baju olahraga|jaket olahraga|training',
  jersey: 'jersey|kaus bola',
  apron: 'celemek|apron',
  overall: 'overall|baju kodok',
  dress: 'gaun|rok|terusan|daster',
  kimono: 'kimono|yukata',
  hanbok: 'hanbok',
  cheongsam: 'cheongsam|qipao',
  aodai: 'ao dai',
  kebaya: 'kebaya|baju adat',
  kaftan: 'kaftan|abaya|gamis|baju koko',
  sari: 'sari|saree',
  poncho: 'ponco',
  armour: 'zirah|baju zirah|baju besi',
  uniform: 'seragam',
  techwear: 'baju luar angkasa|techwear|baju astronaut',
  stripes: 'garis-garis|bergaris',
  check: 'kotak-kotak|flanel',
};
export const hats = {
  panama: 'topi|topi koboi|topi fedora',
  beret: 'baret',
  beanie: 'kupluk|topi rajut',
  cap: 'topi bisbol|topi pet',
  straw: 'topi jerami|caping|topi pantai',
  wizard: 'topi penyihir|topi runcing|topi kerucut',
  crown: 'mahkota',
  tiara: 'tiara|mahkota kecil',
  helmet: 'helm',
  headphones: 'headphone|earphone',
  headband: 'bando|ikat kepala',
  flower: 'bunga di rambut|bunga di rambutnya',
  ribbon: 'pita',
  turban: 'serban|sorban',
  catears: 'telinga kucing',
  bunny: 'telinga kelinci',
  horns: 'tanduk|bertanduk',
  hijab: 'hijab|jilbab|kerudung|berhijab|berjilbab|berkerudung',
};
export const more = {
  scarf: 'syal|selendang',
  earrings: 'anting|anting-anting|giwang',
  pearls: 'mutiara|kalung',
  pointed: 'telinga runcing',
};
export const has = {
  cat: 'kucing',
  bird: 'burung|burung beo|nuri',
  mug: 'cangkir|gelas|teh|mug',
  camera: 'kamera',
  guitar: 'gitar',
  sword: 'pedang|katana|keris',
  pack: 'ransel',
  bag: 'tas|tas tangan',
  bouquet: 'buket|seikat bunga|mawar',
  lantern: 'lentera|obor|lampion',
  book: 'buku|novel',
  staff: 'tongkat|tongkat sihir',
  mic: 'mikrofon|mik',
};

export const kinds = {
  dragon: 'naga',
  fox: 'rubah',
  wolf: 'serigala|manusia serigala',
  dog: 'anjing',
  cat: 'kucing',
  tiger: 'harimau|macan',
  lion: 'singa',
  rabbit: 'kelinci',
  bear: 'beruang',
  panda: 'panda',
  robot: 'robot|android|cyborg',
  owl: 'burung hantu',
  frog: 'katak|kodok',
  alien: 'alien|makhluk luar angkasa',
  elf: 'elf|peri hutan',
  vampire: 'vampir|drakula',
  ghost: 'hantu|arwah|roh',
  angel: 'malaikat|bidadari',
  demon: 'iblis|setan',
  fairy: 'peri',
  mermaid: 'putri duyung|duyung',
};

export const jobs = {
  student: 'mahasiswa|mahasiswi|mahasiswa*',
  idol: 'idola|bintang pop|idol',
  teacher: 'guru|dosen|profesor',
  maid: 'pelayan rumah|kepala pelayan|maid',
  knight: 'ksatria|kesatria|prajurit|pendekar',
  wizard: 'penyihir|dukun sakti|penyihir wanita',
  doctor: 'dokter*|tabib',
  artist: 'seniman|pelukis|pematung',
  nurse: 'perawat|suster|bidan',
  chef: 'koki|juru masak|chef',
  singer: 'penyanyi|biduan|biduanita|rapper',
  officeWorker: 'karyawan*|pegawai kantor|pengusaha|akuntan|pengacara|sekretaris|manajer',
  shrineMaiden: 'gadis kuil|pendeta wanita|miko',
  detective: 'detektif|penyelidik|mata-mata',
  pirate: 'bajak laut|perompak',
  baker: 'tukang roti|pembuat roti|pembuat kue',
  barista: 'barista|pelayan kafe|pramusaji',
  pilot: 'pilot|pramugari|pramugara',
  police: 'polisi|polwan|satpam|penjaga',
  farmer: 'petani|peternak|gembala',
  florist: 'penjual bunga|tukang kebun|florist',
  librarian: 'pustakawan|penjual buku|penulis|penyair|novelis',
  musician: 'musisi|gitaris|pianis|pemain biola|dj',
  scientist: 'ilmuwan|peneliti|penemu|insinyur',
  astronaut: 'astronaut|astronot|antariksawan|kapten pesawat luar angkasa',
  athlete: 'atlet|pemain bola|petinju|perenang|pelatih',
  samurai: 'samurai|ninja',
  royal: 'raja|ratu|pangeran|putri|kaisar|sultan|permaisuri',
  dancer: 'penari|balerina|aktor|aktris',
  photographer: 'fotografer|wartawan|jurnalis',
  programmer: 'programmer|peretas|pengembang|gamer',
  captain: 'kapten|kapten kapal|pelaut|nelayan|nakhoda',
  mechanic: 'montir|tukang kayu|pandai besi|mekanik|pengrajin',
  explorer: 'penjelajah|petualang|arkeolog|pengembara|pendaki',
};

export const moods = {
  open: 'tertawa|ceria|gembira|bahagia|riang|terbahak*|senang|tersenyum lebar',
  half: 'jahil|nakal|percaya diri|usil|menggoda|mengedip*|bangga',
  calm: 'dingin|tenang|serius|sedih|murung|tegas|galak|lelah|misterius|marah|cuek',
  soft: 'tersenyum|senyum|lembut|ramah|pemalu|malu-malu|manis|baik hati',
};

export const yours = 'kamu pakai|kamu kenakan|cocok untukmu|*mu';
export const within = 'jendela';
export const places = {
  street: 'jalan|jalanan|gang|trotoar|kota|toko-toko',
  oldtown: 'kota tua|pecinan',
  neon: 'neon|cyberpunk|kota futuristik',
  city: 'kota besar|gedung pencakar langit|pencakar langit|jakarta|tokyo',
  rooftop: 'atap|balkon|teras atas',
  sea: 'laut|pantai|samudra|pulau|ombak|berenang|berselancar|bali|pesisir',
  lake: 'danau|sungai|kolam',
  harbour: 'pelabuhan|dermaga|perahu',
  mountains: 'gunung|pegunungan|puncak|mendaki',
  forest: 'hutan|rimba|pepohonan|api unggun|tenda|berkemah',
  bamboo: 'bambu',
  park: 'taman kota|taman|piknik|bangku taman|jalan-jalan|kebun binatang',
  blossoms: 'bunga sakura|sakura|musim semi',
  garden: 'kebun|taman bunga|rumah kaca',
  meadow: 'padang rumput|padang bunga|bukit|perbukitan|bunga-bunga|pedesaan',
  sunflowers: 'bunga matahari',
  field: 'sawah|ladang|kebun anggur|peternakan',
  snow: 'musim dingin|bersalju|ski|gletser',
  desert: 'gurun|gurun pasir|padang pasir|oasis',
  market: 'pasar|pasar malam|festival|pesta rakyat|bazar|taman hiburan|bianglala',
  shrine: 'kuil|candi|torii|pagoda|pura',
  castle: 'kastil|istana|kerajaan|benteng',
  ruins: 'reruntuhan|dunia fantasi|dunia sihir',
  cave: 'gua|kristal|tambang',
  space: 'luar angkasa|angkasa|galaksi|planet|antariksa',
  bridge: 'pesawat luar angkasa|pesawat antariksa|stasiun luar angkasa|kokpit',
  deck: 'kapal|geladak|dek kapal|berlayar|kapal pesiar',
  stage: 'panggung|konser|sorot lampu|karaoke|klub malam|teater|menari|berdansa',
  room: 'ruang tamu|ruangan|rumah|sofa|apartemen|perapian|film|di rumah',
  bedroom: 'kamar tidur|kamar|ranjang|kasur|piyama|tidur',
  kitchen: 'dapur|memasak|masak|sarapan|memanggang|resep|kompor|masakan|nasi goreng|bumbu|wajan',
  cafe: 'kafe|kedai kopi|warung kopi|kopi|minum kopi',
  bar: 'bar|koktail|anggur merah',
  tavern: 'kedai minum|penginapan tua|kedai',
  restaurant: 'restoran|makan malam|lilin|cahaya lilin|warung makan',
  bakery: 'toko roti|toko kue|roti',
  flowershop: 'toko bunga',
  library: 'perpustakaan|toko buku|rak buku',
  classroom: 'ruang kuliah|universitas|kampus|papan tulis',
  office: 'kantor|meja kerja|ruang rapat',
  hospital: 'rumah sakit|klinik|puskesmas',
  workshop: 'bengkel|garasi|peralatan',
  studio: 'studio lukis|studio|galeri|museum',
  lab: 'laboratorium|lab|ramuan',
  train: 'kereta|kereta api|stasiun|bus|kereta terakhir',
  gym: 'gym|pusat kebugaran|fitnes|olahraga',
  dojo: 'dojo|tatami|bela diri|upacara minum teh',
  hall: 'aula|ruang dansa|vila|hotel|pernikahan|rumah besar',
  dungeon: 'penjara bawah tanah|ruang bawah tanah|penjara',
  plain: 'latar polos|latar putih|latar belakang polos|latar belakang putih',
};
export const times = {
  night:
    'malam|tengah malam|bulan purnama|bintang|berbintang|sinar bulan|cahaya bulan|malam ini|kereta terakhir',
  sunset: 'senja|matahari terbenam|sore|fajar|matahari terbit|subuh|petang|musim gugur',
  day: 'siang|pagi|cerah|sinar matahari|musim panas|cuaca bagus',
};
export const weathers = {
  rain: 'hujan|gerimis|badai|payung',
  snow: 'salju|bersalju|turun salju',
  petals: 'kelopak*|bunga berguguran',
  fog: 'kabut|berkabut',
  fireworks: 'kembang api',
};
