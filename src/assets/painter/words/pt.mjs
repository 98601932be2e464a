// What the painter understands in Portuguese; `en.mjs` says how such a table is read.
export const grammar = { spaced: true, before: false, articles: { woman: 'uma|a', man: 'um|o' } };

export const people = {
  skins: ['light', 'warm', 'olive', 'tan', 'tan', 'brown', 'deep', 'dark'],
  hairs: ['#241B22', '#2B2024', '#4A2E24', '#6B4028', '#8A5A38', '#C9A262'],
  irises: ['#5A3A28', '#4A2F20', '#5E8272', '#7A5A30'],
};

export const breaks =
  'e|com|que|vestid[oa]|usando|usa|vestindo|em|no|na|nos|nas|sob|diante|atrás|ao|à|mas|segurando|enquanto|num|numa|perto';
export const not = 'sem|não|nunca|nenhum|nenhuma|nem|odeia|perdeu|em vez de';

export const persons = {
  woman:
    'mulher|mulheres|moça|garota|menina|senhora|dama|ela|feminin[oa]|rainha|princesa|bruxa|garçonete|atriz|avó|vovó|rapariga|mamãe|feiticeira|sereia|deusa|fada',
  man: 'homem|homens|rapaz|garoto|menino|senhor|cavalheiro|ele|masculino|rei|príncipe|garçom|ator|avô|vovô|cara|moço|papai|mago|feiticeiro|monge|mordomo',
};
export const others =
  'pai|mãe|pais|irmãos?|irmãs?|amig[oa]s?|namorad[oa]|marido|espos[oa]|filh[oa]s?|ti[oa]s?|família|vizinh[oa]s?|chef[ea]|pessoas|clientes?|pacientes?|convidados|inimigos|alun[oa]s';
export const old =
  'velh[oa]s?|idos[oa]s?|aposentad[oa]|vovó|vovô|avó|avô|cinquent*|sessent*|setent*|oitent*|rugas|enrugad[oa]|reformad[oa]';

export const colors = {
  silver: 'pratead[oa]s?|prata|platinad[oa]s?',
  grey: 'cinzas?|cinzent[oa]s?|grisalh[oa]s?',
  white: 'branc[oa]s?|marfim',
  black: 'pret[oa]s?|negr[oa]s?',
  red: 'vermelh[oa]s?|escarlate|encarnad[oa]',
  wine: 'vinho|bordô|grená|cor de vinho',
  orange: 'laranja|alaranjad[oa]s?|acobread[oa]s?',
  yellow: 'amarel[oa]s?|mostarda',
  gold: 'dourad[oa]s?|ouro',
  green: 'verdes?|esmeralda',
  teal: 'turquesa|verde-água|ciano',
  blue: 'azul|azuis|safira',
  navy: 'azul-marinho|azul marinho|azul escuro|azul-escuro',
  purple: 'rox[oa]s?|violeta|lilás|lavanda|púrpura',
  pink: 'rosa|rosad[oa]s?|cor-de-rosa',
  brown: 'marrom|marrons|castanh[oa]s?|chocolate|café|avelã',
  beige: 'bege|creme|areia|cáqui',
};
export const hairColors = {
  blond: 'loir[oa]s?|lour[oa]s?',
  ginger: 'ruiv[oa]s?',
  brown: 'morena|moreno',
  dark: 'cabelos negros|cabelos pretos',
  silver: 'grisalh[oa]|cabelos brancos',
};
export const eyeColors = { amber: 'âmbar|cor de mel' };
export const lengths = {
  long: 'long[oa]s?|comprid[oa]s?',
  short: 'curt[oa]s?',
  dark: 'escur[oa]s?',
  light: 'clar[oa]s?|pálid[oa]s?',
};
export const things = {
  hair: 'cabelos?|cabeleira|madeixas',
  eyes: 'olhos?|olhar',
  skin: 'pele|tez',
  lips: 'lábios|batom',
  fur: 'pelo|pelagem|escamas|penas|plumagem',
};
export const hairStyles = {
  curly: 'cachead[oa]s?|cachos|crespos?|encaracolad[oa]s?',
  wavy: 'ondulad[oa]s?|ondas',
  braid: 'trança',
  braids: 'tranças|trançad[oa]s?',
  twintails: 'maria-chiquinha|duas tranças|marias-chiquinhas',
  ponytail: 'rabo de cavalo',
  bun: 'coque|cabelo preso',
  bob: 'chanel|na altura dos ombros|cabelo médio',
  fringe: 'franja',
  afro: 'afro|black power',
  locs: 'dreads|dreadlocks|rastafári',
  bald: 'careca|calv[oa]|cabeça raspada',
  tousled: 'bagunçad[oa]s?|despentead[oa]s?|desarrumad[oa]s?|espetad[oa]s?|rebeldes?',
  back: 'penteado para trás|lambido',
  crew: 'cabelo raspado|corte militar|raspad[oa]',
};
export const skins = {
  fair: 'porcelana',
  tan: 'bronzead[oa]|latin[oa]|pele morena|morena',
  dark: 'african[oa]|pele negra',
  light: 'asiátic[oa]|japonesa?|japonês|corean[oa]',
};
export const glasses = {
  round: 'óculos',
  square: 'óculos quadrados|óculos retangulares',
  sun: 'óculos de sol|óculos escuros',
  patch: 'tapa-olho|caolh[oa]|pala no olho',
};
export const beards = {
  full: 'barba|barbud[oa]',
  stubble: 'barba por fazer|barba rala',
  moustache: 'bigode',
  goatee: 'cavanhaque|barbicha',
};
export const freckles = 'sardas|sardent[oa]';

export const clothes = {
  tee: 'camiseta|regata|t-shirt',
  sweater: 'suéter|malha|pulôver|camisola',
  turtleneck: 'gola alta|gola rolê',
  shirt: 'camisa',
  blouse: 'blusa',
  suit: 'terno|gravata|fato',
  tuxedo: 'smoking|gravata-borboleta|gravata borboleta',
  blazer: 'blazer|paletó',
  coat: 'casaco|sobretudo|casacão',
  trench: 'capa de chuva|trench coat|gabardine',
  labcoat: 'jaleco|bata branca',
  scrubs: 'pijama cirúrgico|uniforme de enfermagem',
  cloak: 'manto|capa com capuz',
  robe: 'túnica|manto de mago|toga',
  cape: 'capa',
  cardigan: 'cardigã|casaco de lã',
  vest: 'colete',
  hoodie: 'moletom|capuz|sweat',
  jacket: 'jaqueta|jaqueta jeans|parka',
  leather: 'jaqueta de couro|casaco de couro|blusão de couro',
  fleece: 'agasalho|fato de treino',
  jersey: 'camisa de futebol|camisa de time|roupa esportiva',
  apron: 'avental',
  overall: 'macacão|jardineira',
  dress: 'vestido|saia',
  kimono: 'quimono|yukata|kimono',
  hanbok: 'hanbok',
  cheongsam: 'cheongsam|qipao|vestido chinês',
  aodai: 'ao dai',
  kebaya: 'kebaya',
  kaftan: 'cafetã|abaya|kaftan',
  sari: 'sári|sari',
  poncho: 'poncho',
  armour: 'armadura|cota de malha',
  uniform: 'uniforme|farda',
  techwear: 'techwear|traje espacial',
  stripes: 'listrad[oa]|listras|às riscas',
  check: 'xadrez|camisa de flanela',
};
export const hats = {
  panama: 'chapéu|chapéu de cowboy',
  beret: 'boina',
  beanie: 'gorro|touca|toca',
  cap: 'boné',
  straw: 'chapéu de palha',
  wizard: 'chapéu pontudo|chapéu de brux[oa]|chapéu de mago',
  crown: 'coroa',
  tiara: 'tiara|diadema',
  helmet: 'capacete|elmo',
  headphones: 'fones de ouvido|fones|headphone|auscultadores',
  headband: 'faixa no cabelo|arco|bandana',
  flower: 'flor no cabelo|flores no cabelo',
  ribbon: 'laço|fita no cabelo|fita',
  turban: 'turbante',
  catears: 'orelhas de gat[oa]',
  bunny: 'orelhas de coelh[oa]',
  horns: 'chifres',
  hijab: 'hijab|véu|lenço na cabeça',
};
export const more = {
  scarf: 'cachecol|lenço',
  earrings: 'brincos?|argolas',
  pearls: 'pérolas|colar',
  pointed: 'orelhas pontudas|orelhas pontiagudas',
};
export const has = {
  cat: 'gato|gata|gatinho',
  bird: 'papagaio|pássaro|arara',
  mug: 'xícara|caneca|chá|chávena|chocolate quente',
  camera: 'câmera|máquina fotográfica',
  guitar: 'violão|guitarra',
  sword: 'espada|sabre|katana',
  pack: 'mochila',
  bag: 'bolsa',
  bouquet: 'buquê|ramo de flores|rosas vermelhas',
  lantern: 'lanterna|tocha|lampião',
  book: 'livros?|romance',
  staff: 'cajado|varinha',
  mic: 'microfone',
};

export const kinds = {
  dragon: 'dragão|dragoa|dragões',
  fox: 'raposa|raposo',
  wolf: 'lobo|loba|lobisomem',
  dog: 'cachorro|cachorra|cão|cadela',
  cat: 'gato|gata|gatinh[oa]',
  tiger: 'tigre|tigresa',
  lion: 'leão|leoa',
  rabbit: 'coelho|coelha|coelhinh[oa]|lebre',
  bear: 'urso|ursa|ursinho',
  panda: 'panda',
  robot: 'robôs?|androide|ciborgue|máquina',
  owl: 'coruja|mocho',
  frog: 'sapo|rã|perereca',
  alien: 'alienígena|extraterrestre|marcian[oa]|et',
  elf: 'elfo|elfa|élfic[oa]',
  vampire: 'vampir[oa]|vampiresca',
  ghost: 'fantasma|espectro|espírito',
  angel: 'anjo',
  demon: 'demônio|diab[oa]|demónio|súcubo',
  fairy: 'fada',
  mermaid: 'sereia|tritão',
};

export const jobs = {
  student: 'universitári[oa]|estudante',
  idol: 'ídolo|estrela pop|idol',
  teacher: 'professora?|docente',
  maid: 'empregada|mordomo|criada|camareira',
  knight: 'cavaleiro|cavaleira|guerreir[oa]|paladin[oa]',
  wizard: 'mag[oa]|brux[oa]|feiticeir[oa]',
  doctor: 'médic[oa]|doutora?|cirurgiã|cirurgião|veterinári[oa]',
  artist: 'artista|pintora?|escultora?',
  nurse: 'enfermeir[oa]|paramédic[oa]|socorrista',
  chef: 'chef|cozinheir[oa]',
  singer: 'cantora?|rapper|vocalista',
  officeWorker: 'funcionári[oa]|empresári[oa]|contadora?|advogad[oa]|secretári[oa]|executiv[oa]',
  shrineMaiden: 'sacerdotisa|miko',
  detective: 'detetive|investigadora?|espiã|espião|inspetora?',
  pirate: 'pirata|corsári[oa]|bucaneiro',
  baker: 'padeir[oa]|confeiteir[oa]|pasteleir[oa]',
  barista: 'barista|garçom|garçonete|bartender',
  pilot: 'pilot[oa]|comissári[oa]|aeromoça',
  police: 'policial|polícia|guarda|xerife',
  farmer: 'fazendeir[oa]|agricultora?|camponês|camponesa|vaqueir[oa]|pastora?',
  florist: 'florista|jardineir[oa]',
  librarian: 'bibliotecári[oa]|livreir[oa]|escritora?|autora?|poeta|poetisa',
  musician: 'músic[oa]|violonista|guitarrista|pianista|violinista|dj',
  scientist: 'cientista|químic[oa]|pesquisadora?|inventora?|engenheir[oa]',
  astronaut: 'astronauta|cosmonauta|capitão espacial|capitã espacial',
  athlete: 'atleta|jogadora?|boxeadora?|nadadora?|treinadora?|lutadora?|surfista',
  samurai: 'samurai|ninja',
  royal: 'rei|rainha|príncipe|princesa|imperador|imperatriz|duque|duquesa',
  dancer: 'dançarin[oa]|bailarin[oa]|ator|atriz|sambista',
  photographer: 'fotógraf[oa]|jornalista|repórter',
  programmer: 'programadora?|hacker|desenvolvedora?|gamer',
  captain: 'capitão|capitã|marinheir[oa]|pescadora?',
  mechanic: 'mecânic[oa]|carpinteir[oa]|marceneir[oa]|ferreir[oa]|artesã|artesão',
  explorer: 'exploradora?|aventureir[oa]|arqueólog[oa]|viajante',
};

export const moods = {
  open: 'rindo|risonh[oa]|ri|alegre|feliz|radiante|animad[oa]|gargalhando|sorriso largo|contente',
  half: 'travess[oa]|malicios[oa]|confiante|provocadora?|sapeca|orgulhos[oa]|pisc*',
  calm: 'fri[oa]|séri[oa]|calm[oa]|triste|melancólic[oa]|sever[oa]|cansad[oa]|misterios[oa]|zangad[oa]|brav[oa]|seren[oa]',
  soft: 'sorriso|sorrindo|sorridente|doce|gentil|tímid[oa]|meig[oa]|sonhadora?|simpátic[oa]',
};

export const yours = 'seu|sua|seus|suas|teu|tua|fica bem em você|combina com você';
export const within = 'janelas?';
export const places = {
  street: 'ruas?|beco|avenida|calçada|cidade|lojas|vila',
  oldtown: 'centro histórico|cidade antiga|bairro chinês',
  neon: 'neon|néon|cyberpunk|cidade futurista',
  city: 'arranha-céus|metrópole|cidade grande|são paulo|tóquio|nova york|lisboa',
  rooftop: 'terraço|telhado|varanda|cobertura',
  sea: 'mar|praia|oceano|costa|ilha|ondas|nadar|surf*|litoral|rio de janeiro',
  lake: 'lago|rio|lagoa',
  harbour: 'porto|cais|barcos',
  mountains: 'montanhas?|serra|pico|trilha|escalar',
  forest: 'floresta|mata|selva|bosque|árvores|fogueira|barraca',
  bamboo: 'bambu*',
  park: 'parque|banco do parque|piquenique|passear|passeio|zoológico',
  blossoms: 'cerejeiras?|flores de cerejeira|primavera',
  garden: 'jardim|estufa|roseiral',
  meadow: 'campina|prado|colinas?|flores|campo de flores',
  sunflowers: 'girassol|girassóis',
  field: 'campo|fazenda|sítio|vinhedo|vinha|arrozal',
  snow: 'inverno|nevad[oa]|esqui*|geleira|patinar',
  desert: 'deserto|dunas|oásis',
  market: 'mercado|feira|festival|festa junina|festa|quermesse|roda-gigante|parque de diversões',
  shrine: 'santuário|templo|torii|pagode',
  castle: 'castelo|palácio|reino|fortaleza|medieval',
  ruins: 'ruínas|mundo mágico|mundo de fantasia',
  cave: 'caverna|gruta|cristais|mina',
  space: 'espaço|galáxia|planetas?|cosmos|universo',
  bridge: 'nave espacial|nave|estação espacial|cabine',
  deck: 'navio|barco|convés|veleiro|iate|velejar',
  stage: 'palco|show|concerto|holofotes|karaokê|balada|teatro|dançar|dançando',
  room: 'sala|quarto de estar|casa|sofá|apartamento|lareira|filme|em casa',
  bedroom: 'quarto|cama|pijama|dormir',
  kitchen: 'café da manhã|assar|cozinh*|receita|forno|molho|macarrão|panela|brigadeiro',
  cafe: 'cafeteria|padaria e café|tomar café|tomando café',
  bar: 'bar|pub|coquetel|coquetéis|cerveja|boteco',
  tavern: 'taverna|taberna|estalagem',
  restaurant: 'restaurante|jantar|velas|luz de velas',
  bakery: 'padaria|confeitaria|pão|pães',
  flowershop: 'floricultura|loja de flores',
  library: 'biblioteca|livraria|estantes?',
  classroom: 'sala de aula|universidade|faculdade|campus|lousa',
  office: 'escritório|mesa de trabalho|sala de reunião',
  hospital: 'hospital|clínica|consultório',
  workshop: 'oficina|garagem|forja|ferramentas',
  studio: 'ateliê|estúdio|galeria|museu|cavalete',
  lab: 'laboratório|poções|poção',
  train: 'trem|metrô|comboio|ônibus|último trem',
  gym: 'academia|treino|treinar|ginásio',
  dojo: 'dojo|tatame|artes marciais|cerimônia do chá',
  hall: 'salão de baile|mansão|vila luxuosa|hotel|casamento|baile',
  dungeon: 'masmorra|calabouço|cripta|porão',
  plain: 'fundo liso|fundo branco|fundo cinza|fundo neutro',
};
export const times = {
  night: 'noite|noturn[oa]|meia-noite|lua|luar|estrelas|estrelad[oa]|último trem',
  sunset: 'pôr do sol|entardecer|anoitecer|crepúsculo|amanhecer|nascer do sol|outono|fim de tarde',
  day: 'manhã|meio-dia|ensolarad[oa]|sol|verão|de dia|luz do dia|dia ensolarado|à tarde|de tarde|esta tarde|bom dia|boa tarde|tempo bom',
};
export const weathers = {
  rain: 'chuva|chuvos[oa]|chove|chovendo|tempestade|guarda-chuva',
  snow: 'neve|nevando|neva|flocos',
  petals: 'pétalas',
  fog: 'neblina|névoa|nevoeiro|bruma',
  fireworks: 'fogos de artifício',
};
