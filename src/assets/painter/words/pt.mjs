// What the painter understands in Portuguese; `en.mjs` says how such a table is read.
export const grammar = {
  spaced: true,
  before: false,
  after: '(?:e?s)?',
  many: /s$/,
  endings: {
    woman: /(?<!ist|et|at|ut|[^r]i)as?$|(?:dor|tor|or|eir|in|[aeiou]n)as?$|triz$|esa$/,
    man: /(?:os?|or|ao|es)$/,
  },
  articles: { woman: /(?:^| )(?:uma|a|minha)(?: |$)/, man: /(?:^| )(?:um|o|meu)(?: |$)/ },
  aged: { woman: /ona$/, man: /ao$/ },
  like: /\b(?:como|feito|que nem|igual)(?: uma?| o| a)? §/,
  headed: /§ [^,]{0,12}na cabeca/,
  held: /\b(?:segurando|segura)(?: (?:seu|um|o))? §|§ (?:debaixo|embaixo|na|nas|no|sob) [^,]{0,10}(?:braco|mao|maos|pescoco)\b/,
  carries: /\b(?:segurando|segura|vestindo|veste|carregando|carrega|montando|monta)\b/g,
};

export const people = {
  skins: ['light', 'warm', 'olive', 'tan', 'tan', 'brown', 'deep', 'dark'],
  hairs: ['#241B22', '#2B2024', '#4A2E24', '#6B4028', '#8A5A38', '#C9A262'],
  irises: ['#5A3A28', '#4A2F20', '#5E8272', '#7A5A30'],
};

export const breaks =
  'e|com|que|usando|usa|vestindo|em|no|na|nos|nas|sob|diante|atrás|ao|aos|à|às|mas|segurando|segura|enquanto|num|numa|perto|deitad[oa]|sentad[oa]|de pé|parad[oa]|sobre|entre|por|pela|pelo|desde|durante|olhando|tem|até|mais|veste|carrega|carregando|onde|debaixo|dentro|ao lado';
export const not = 'sem|não|nunca|nenhum|nenhuma|nem|odeia|perdeu|em vez de';
export const small =
  'um|uma|uns|umas|o|a|os|as|de|da|do|das|dos|é|são|era|sou|muito|bem|bastante|um pouco|meio|quase|meu|minha|seu|sua|seus|suas|dele|dela|nosso|nossa|este|esta|esse|essa|para|pra|se|lhe|como|tipo|trabalha como|de profissão|personagem|retrato|imagem|foto|desenho|avatar|anime|realista|bonit[oa]|lind[oa]|bel[oa]|fof[oa]|charmos[oa]|elegante|atraente|pequen[oa]|grande|enorme|gigante|majestos[oa]|mágic[oa]|lendári[oa]|sábi[oa]|corajos[oa]|inteligente|selvagem|típic[oa]|clássic[oa]|muitos|muitas|chei[oa] de|dois|duas|três|aparência|já|também|chamad[oa]|tão|bom|boa|verdadeir[oa]';
export const sayings =
  'na casa dos|na casa das|lobo solitário|loba solitária|lobo do mar|velho lobo do mar|ovelha negra|raposa velha|velha raposa|olhos de gato|olhos de gata|olhos de águia|olho de águia|pé de galinha|pés de galinha|memória de elefante|gato escaldado|gato pingado|bicho do mato|bicho-papão|mosca morta|cara de anjo|anjo da guarda|espírito livre|espírito de equipe|espírito esportivo|espírito jovem|coração de ouro|sangue azul|príncipe encantado|conto de fadas|contos de fadas|humor negro|mão verde|sorriso amarelo|velh[oa] amig[oa]|velhos amigos|velha guarda|à moda antiga|velh[oa] conhecid[oa]|metade da laranja|pão-duro|cabeça-dura|galinha dos ovos|peixe fora|cavalo de batalha|cobra criada|porco-espinho humano|amante de gatos|amante de cães|apaixonad[oa] por gatos|apaixonad[oa] por cachorros|macaco velho|cara de pau|cão que ladra|burro de carga|formiguinha|noite em claro|mãe coruja|pai coruja|tartaruga ninja|um amor de pessoa|gatinha demais|um gato de homem|sangue quente|sangue frio|para a câmera|pra câmera|a câmera|na câmera|tons pastel|cores pastel|em tons pastel|alguns fios grisalhos|fios grisalhos|juba de leão';
export const keepers = 'de pelúcia|adestrador|adestradora|domador|domadora|caçador|fantasia|máscara|tatuagem';
export const company =
  'com|acompanhad[oa]|abraça|abraçando|acaricia|colo|ombro|braços|seu|sua|seus|suas|ao lado|passeando|passeia|alimenta|e|segura|segurando';
export const copulas = 'é|são|era|sou';

export const persons = {
  woman:
    'mulher|mulheres|moça|garota|menina|senhora|dama|rainha|princesa|bruxa|garçonete|atriz|avó|vovó|rapariga|mamãe|feiticeira|sereia|deusa|tia|velhinha|idosa|noiva|freira|dona|mina|duquesa|imperatriz|heroína|senhorinha|baiana|mulherão',
  man: 'homem|homens|rapaz|garoto|menino|senhor|cavalheiro|rei|príncipe|garçom|ator|avô|vovô|cara|moço|papai|mago|feiticeiro|monge|mordomo|tio|velhinho|idoso|sujeito|noivo|padre|duque|imperador|herói|gajo|tipo sério|seu zé',
  somebody: 'pessoa|alguém|adult[oa]|gente|humano|jovem',
};
export const genders = { woman: 'ela|feminin[oa]|fêmea', man: 'ele|masculin[oa]|macho' };
export const others =
  'pai|mãe|pais|irmão|irmã|irmãos|amig[oa]|namorad[oa]|marido|espos[oa]|filh[oa]|família|vizinh[oa]|chef[ea]|pessoas|cliente|paciente|convidado|inimigo|alun[oa]|crianças|criança|colega|público|casal|gême[oa]s|net[oa]';
export const groups =
  'casal|gêmeos|gêmeas|família|banda|grupo|equipe|amigos|amigas|irmãos|irmãs|mulheres|homens|garotas|garotos|pessoas|trio|dupla';
export const old =
  'velh[oa]|velhinh[oa]|idos[oa]|aposentad[oa]|vovó|vovô|avó|avô|rugas|enrugad[oa]|reformad[oa]|anciã|ancião|da terceira idade|septuagenári[oa]';
export const young = 'jovem|novinh[oa]|moça|moço|garota|garoto|rapaz|rapariga|mina';
export const middleAged = 'de meia-idade|tio|tia|senhora|senhor|tiozão|mamãe|papai';
export const ages = {
  units: 'um/uma|dois/duas|três|quatro|cinco|seis|sete|oito|nove',
  tens: 'dez|vinte|trinta|quarenta|cinquenta|sessenta|setenta|oitenta|noventa',
  decades:
    'xx|vinte e poucos/vinte e tantos|trinta e poucos/trinta e tantos/trintona/trintão|quarenta e poucos/quarenta e tantos/quarentona/quarentão|cinquenta e poucos/cinquenta e tantos/cinquentona/cinquentão|sessenta e poucos/sessenta e tantos/sessentona/sessentão|setenta e poucos|oitenta e poucos',
  and: 'e',
  years: 'anos?|aninhos',
  span: 'e poucos anos|e poucos|e tantos anos|e tantos|e alguns',
  since: 'há|desde|durante|depois de|por',
  early: 'início|começo|recém-completados',
  middle: 'meados|meio',
  late: 'fim|final|quase',
};

export const colors = {
  silver: 'pratead[oa]|prata|platinad[oa]',
  grey: 'cinza|cinzent[oa]|grisalh[oa]|acinzentad[oa]|rajad[oa]',
  white: 'branc[oa]|branquinh[oa]|marfim|descolorid[oa]|urso polar|cisne',
  black: 'pret[oa]|negr[oa]|pretinh[oa]|pantera|corvo',
  red: 'vermelh[oa]|escarlate|encarnad[oa]|avermelhad[oa]|carmim',
  wine: 'vinho|bordô|grená|cor de vinho|vermelho escuro',
  orange: 'laranja|alaranjad[oa]|acobread[oa]|cobre|coral|salmão|terracota',
  yellow: 'amarel[oa]|mostarda',
  gold: 'dourad[oa]|ouro',
  green: 'verde|esmeralda|esverdead[oa]|menta',
  olive: 'verde-oliva|verde oliva|verde militar|verde-musgo',
  teal: 'turquesa|verde-água|ciano|azul-petróleo',
  sky: 'azul-claro|azul claro|azul-celeste|azul celeste|azul-bebê|azul bebê',
  blue: 'azul|azuis|safira|azulad[oa]',
  navy: 'azul-marinho|azul marinho|azul escuro|azul-escuro|marinho',
  purple: 'rox[oa]|violeta|púrpura',
  lilac: 'lilás|lavanda',
  pink: 'rosa|rosad[oa]|cor-de-rosa|fúcsia|magenta',
  brown: 'marrom|marrons|castanh[oa]|chocolate|café|avelã|bronze|caramelo',
  beige: 'bege|creme|areia|cáqui|cru',
};
export const hairColors = {
  blond: 'loir[oa]|lour[oa]|loirinh[oa]|queimado de sol|queimado pelo sol',
  ginger: 'ruiv[oa]|ruivinh[oa]',
  brown: 'castanho claro',
  dark: 'cabelos negros|cabelos pretos|morena de cabelo',
  silver: 'grisalh[oa]|cabelos brancos|cabelo branco',
};
export const eyeColors = { amber: 'âmbar|cor de mel|mel' };
export const lengths = {
  long: 'long[oa]|comprid[oa]|até a cintura|cabelud[oa]',
  short: 'curt[oa]|curtinh[oa]|curtíssim[oa]',
  shoulder:
    'na altura dos ombros|até os ombros|cabelo médio|nos ombros|pelos ombros|comprimento médio|até o ombro|altura do ombro|altura dos ombros|altura do queixo|na altura do ombro',
  dark: 'escur[oa]',
  light: 'clar[oa]|pálid[oa]',
};
export const builds = {
  slim: 'magr[oa]|magrinh[oa]|esbelt[oa]|franzin[oa]|esguia?|esguio|magrel[oa]|miúd[oa]|delgad[oa]|magricela',
  plump:
    'gord[oa]|gordinh[oa]|cheinh[oa]|rechonchud[oa]|barrigud[oa]|barriga|corpulent[oa]|roliç[oa]|fofinho de corpo|plus size|robust[oa]|acima do peso|pançud[oa]|obes[oa]',
  strong:
    'fort[ea]|musculos[oa]|sarad[oa]|atlétic[oa]|parrud[oa]|ombros largos|bombad[oa]|fortão|fortona|malhad[oa]|músculos|troncud[oa]|encorpad[oa]',
  tall: 'alt[oa]|altão|altíssim[oa]',
  round: 'rosto redondo|cara redonda|bochechud[oa]',
};
export const things = {
  hair: 'cabelo|cabeleira|madeixas|corte de cabelo|penteado|cabelud[oa]',
  eyes: 'olho|olhar',
  skin: 'pele|tez',
  lips: 'lábios|batom',
  fur: 'pelo|pelagem|escamas|penas|plumagem|juba',
  brows: 'sobrancelha',
  face: 'rosto|bochecha|nariz|queixo|testa|cabeça|face|semblante|expressão',
  body: 'corpo|mão|mãos|braço|braços|ombro|perna|pés|peito|costas|colo|joelho|galho|barriga de',
  tail: 'cauda|rabo de peixe|nadadeira',
};
export const hairStyles = {
  curly: 'cachead[oa]|cachos|cresp[oa]|encaracolad[oa]|permanente|cacheadinh[oa]|enrolad[oa]',
  wavy: 'ondulad[oa]|ondas no cabelo',
  straight: 'lis[oa]|alisad[oa]',
  braid: 'trança',
  braids: 'tranças|trançad[oa]|trancinhas|box braids|duas tranças|nagô',
  twintails: 'maria-chiquinha|marias-chiquinhas',
  ponytail: 'rabo de cavalo|rabo de cavalo alto|rabo alto',
  bun: 'coque|cabelo preso|preso|presos|amarrad[oa]|coque alto|coque baixo',
  bob: 'chanel|corte chanel',
  fringe: 'franja|franjinha',
  afro: 'afro|black power|cabelo afro',
  locs: 'dreads|dreadlocks|rastafári|rasta',
  bald: 'careca|calv[oa]|cabeça raspada|carequinha',
  balding: 'meio careca|entradas no cabelo|calvície|ficando careca|meio calvo|pouco cabelo',
  tousled: 'bagunçad[oa]|despentead[oa]|desarrumad[oa]|espetad[oa]|rebelde|desgrenhad[oa]|arrepiad[oa]',
  back: 'penteado para trás|lambido|para trás|com gel',
  crew: 'cabelo raspado|corte militar|raspad[oa]|raspado dos lados|máquina um|undercut',
  pixie: 'joãozinho|pixie|corte pixie',
  mohawk: 'moicano|crista',
};
export const skins = {
  fair: 'porcelana|pele branca|pele clara|branquel[oa]|nórdic[oa]|pele pálida',
  tan: 'bronzead[oa]|latin[oa]|pele morena|moren[oa]|árabe|curtid[oa] de sol|queimad[oa] de sol|pele bronzeada|turc[oa]|cigan[oa]|caiçara|moreninh[oa]|libanes[ae]|pele dourada',
  brown:
    'indígena|pard[oa]|mulat[oa]|indian[oa]|caboclo|cabocla|mestiç[oa]|pele marrom|pele parda|índi[oa]|mameluc[oa]',
  dark: 'african[oa]|pele negra|negr[oa]|afro-brasileir[oa]|pele escura|angolan[oa]|pele preta|moçambican[oa]|cabo-verdian[oa]|afrodescendente|negão|negona|pret[oa] retint[oa]|retint[oa]',
  asian: 'asiátic[oa]|japonesa?|japonês|corean[oa]|chines[ae]|chinês|japa|oriental|nissei',
  olive: 'mediterrâne[oa]|italian[oa]|portugues[ae]|português|pele oliva|espanhol[ae]?',
};
export const glasses = {
  round: 'óculos|óculos redondos|oculozinhos',
  square: 'óculos quadrados|óculos retangulares|óculos grossos|óculos de grau grosso',
  sun: 'óculos de sol|óculos escuros',
  patch: 'tapa-olho|caolh[oa]|pala no olho',
};
export const beards = {
  full: 'barba|barbud[oa]|barbão|barba cheia',
  stubble: 'barba por fazer|barba rala|barba curta|barbinha',
  moustache: 'bigode|bigodud[oa]|bigodão',
  goatee: 'cavanhaque|barbicha|pera na barba',
};
export const marks = {
  freckles: 'sardas|sardent[oa]',
  scar: 'cicatriz|cicatrizes',
  soot: 'fuligem|graxa|sujo de graxa|suj[oa]|lama|engraxad[oa]|manchad[oa] de óleo|carvão|barro|encardid[oa]|terra nas mãos|argila',
  flour: 'farinha|enfarinhad[oa]|pó de giz',
  paint:
    'suj[oa] de tinta|manchas de tinta|respingos de tinta|tinta no rosto|tinta nas mãos|manchad[oa] de tinta|pintura de guerra',
  tattoo: 'tatuagem|tatuagens|tatuad[oa]',
  nosering: 'piercing no nariz|argola no nariz|piercing|septo',
  browring: 'piercing na sobrancelha|piercing no lábio',
  tears: 'lágrimas|chorando|chora|choros[oa]|aos prantos',
  rings: 'olheiras',
  dimples: 'covinhas|covinha',
  blush: 'corad[oa]|bochechas vermelhas|ruborizad[oa]|bochechas rosadas|vermelh[oa] de vergonha',
  mole: 'pinta no rosto|pinta|sinal no rosto',
  bandage: 'curativo|band-aid|atadura',
};

export const clothes = {
  tee: 'camiseta|t-shirt|top|baby look|cropped',
  polo: 'polo|camisa polo',
  sweater: 'suéter|malha|pulôver|camisola|blusa de lã|casaco de tricô|tricô no corpo',
  turtleneck: 'gola alta|gola rolê',
  shirt: 'camisa|camisa social',
  blouse: 'blusa|blusinha',
  suit: 'terno|gravata|fato|tailleur|terninho|gravata torta',
  tuxedo: 'smoking|gravata-borboleta|gravata borboleta|laço ao pescoço|fraque',
  blazer: 'blazer|paletó',
  coat: 'casaco|sobretudo|casacão',
  trench: 'trench coat|gabardine|gabardina',
  raincoat: 'capa de chuva|impermeável|capa impermeável',
  labcoat: 'jaleco|bata branca|guarda-pó',
  scrubs: 'pijama cirúrgico|uniforme de enfermagem|roupa de enfermeir[oa]',
  cloak: 'manto|capa com capuz|encapuzad[oa]',
  robe: 'túnica|manto de mago|toga|batina|hábito',
  cape: 'capa',
  cardigan: 'cardigã|casaco de lã|casaquinho',
  vest: 'colete',
  hoodie: 'moletom|capuz|sweat|blusa de moletom|hoodie|casaco com capuz',
  jacket: 'jaqueta|parka|casaco de penas|blusão|bomber|japona|jaqueta de aviador|casaco de aviador',
  denim: 'jaqueta jeans|camisa jeans|casaco de ganga|jaqueta de brim',
  leather: 'jaqueta de couro|casaco de couro|blusão de couro|couro|casaco de cabedal',
  fleece: 'agasalho|fato de treino|casaco esportivo',
  jersey: 'camisa de futebol|camisa de time|roupa esportiva|camisa do flamengo|camisa da seleção',
  apron: 'avental',
  overall: 'macacão|jardineira|fato-macaco|roupa de trabalho',
  dress: 'vestido|saia|vestido de noiva|vestido de festa',
  kimono: 'quimono|yukata|kimono',
  gi: 'quimono de judô|quimono de caratê|judogi',
  hanbok: 'hanbok',
  cheongsam: 'cheongsam|qipao|vestido chinês',
  mandarin: 'gola mao|hanfu|roupa chinesa',
  aodai: 'ao dai',
  kebaya: 'kebaya',
  kaftan: 'cafetã|abaya|kaftan|djellaba|bata africana',
  sari: 'sári|sari',
  poncho: 'poncho',
  armour: 'armadura|cota de malha',
  uniform: 'uniforme|farda',
  firecoat: 'farda de bombeiro|uniforme de bombeir[oa]|roupa de bombeir[oa]|colete refletivo',
  wetsuit: 'roupa de mergulho|roupa de neoprene|neoprene|fato de mergulho',
  spacesuit: 'traje espacial|roupa de astronauta|fato espacial',
  techwear: 'techwear|traje futurista',
  stripes: '~listrad[oa]|~listras|~às riscas',
  check: 'xadrez|camisa de flanela|quadriculad[oa]|flanela',
  any: 'roupa|vestid[oa] de|traje',
  tank: 'regata|sem mangas|camisola de alças|camiseta regata',
  chef: 'dólmã|dolmã',
};
export const hats = {
  hat: 'chapéu',
  panama: 'chapéu panamá|chapéu-coco|chapéu de feltro|fedora|chapéu de aba larga',
  tophat: 'cartola',
  cowboy: 'chapéu de cowboy|chapéu de vaqueiro|chapéu de caubói',
  beret: 'boina',
  beanie: 'gorro|touca|toca|gorro de lã|touca de lã',
  cap: 'boné',
  driver: 'quepe|boné de polícia',
  captain: 'quepe de capitão|boné de marinheiro|chapéu de capitão',
  straw: 'chapéu de palha|chapéu de praia',
  cone: 'chapéu cônico',
  wizard: 'chapéu pontudo|chapéu de brux[oa]|chapéu de mago',
  toque: 'chapéu de chef|touca de cozinheir[oa]|chapéu de cozinheir[oa]|toque blanche',
  crown: 'coroa|coroad[oa]',
  tiara: 'tiara|diadema',
  flowercrown: 'coroa de flores|coroa de louros|coroa de folhas|flores na cabeça',
  helmet: 'capacete|elmo',
  firehelmet: 'capacete de bombeir[oa]',
  hardhat: 'capacete de obra|capacete de segurança',
  tricorn: 'tricórnio|chapéu de pirata|chapéu de três pontas',
  santahat: 'gorro de papai noel|gorro de natal|gorro do pai natal',
  headphones: 'fones de ouvido|fones|headphone|auscultadores|fone',
  headband: 'faixa no cabelo|arco|faixa na cabeça',
  cloth: 'bandana|lenço na cabeça|turbante de pano',
  flower: 'flor no cabelo|flores no cabelo|flor atrás da orelha',
  ribbon: 'laço|fita no cabelo|fita|laço no cabelo',
  turban: 'turbante',
  goggles: 'óculos de proteção|óculos de aviador|óculos de solda',
  catears: 'orelhas de gat[oa]',
  foxears: 'orelhas de raposa|orelhas de lobo',
  bunny: 'orelhas de coelh[oa]',
  horns: 'chifres|chifrud[oa]|galhada',
  halo: 'auréola',
  hijab: 'hijab|véu|de véu',
  capback: 'boné para trás|boné virado para trás|boné virado|boné ao contrário',
  flatcap: 'boina italiana',
};
export const more = {
  scarf: 'cachecol|lenço|xale|echarpe|manta no pescoço',
  earrings: 'brinco|argolas|brinquinho',
  pearls: 'pérolas|colar|amuleto|pingente|cordão|corrente|medalhão|colar de sementes',
  pointed: 'orelhas pontudas|orelhas pontiagudas|orelhas de elfo|orelhas grandes',
  tails: 'nove caudas|cauda de raposa',
  fangs: 'presas afiadas|caninos|dentes pontudos',
  wings: 'asas|alad[oa]',
};
export const has = {
  mug: 'xícara|caneca|chá|chávena|chocolate quente|chimarrão|cafezinho|tomando café|café na mão',
  glass: 'taça de vinho|taça|cerveja|caipirinha|champanhe|copo de cerveja|copo',
  camera: 'câmera|máquina fotográfica',
  guitar:
    'violão|guitarra|violonista|guitarrista|cavaquinho|ukulele|baixista|viola caipira|contrabaixo elétrico',
  violin: 'violino|violinista|rabeca',
  cello: 'violoncelo|violoncelista|contrabaixo',
  sax: 'saxofone|saxofonista|sax|clarinete',
  trumpet: 'trompete|trompetista|trombone',
  flute: 'flauta|flautista|pífano',
  drum: 'tambor|bateria|baterista|pandeiro|atabaque|percussionista|surdo de samba',
  piano: 'piano|pianista|teclado|órgão',
  accordion: 'acordeão|sanfona|sanfoneir[oa]|gaita de foles',
  harp: 'harpa|harpista',
  sword: 'espada|sabre|katana|espadachim',
  bow: 'arco e flecha|arqueir[oa]|aljava',
  axe: 'machado|lenhadora?',
  hammer: 'martelo|ferreir[oa]',
  wrench: 'chave inglesa|encanadora?|canalizadora?',
  knife: 'faca|açougueir[oa]|facão',
  spoon: 'colher|colher de pau|concha|batedor|rolo de massa',
  pan: 'frigideira|panela|caçarola',
  broom: 'vassoura|pá|ancinho|enxada|forcado',
  pack: 'mochila',
  bag: 'bolsa|sacola|bolsa a tiracolo|mala de mão',
  bouquet: 'buquê|ramo de flores|rosas vermelhas|margaridas|cravos|girassóis na mão|umas rosas',
  flowerhand: 'uma rosa|uma flor|um girassol|uma tulipa|um cravo',
  lantern: 'lanterna|tocha|lampião|lamparina',
  candle: 'vela',
  book: 'livro|romance|lendo|lê|diário|caderno|revista|rato de biblioteca|traça de livros|leitora?',
  newspaper: 'jornal|lendo o jornal',
  letter: 'carta|envelope|carteir[oa]|encomenda',
  map: 'mapa|mapa do tesouro',
  laptop: 'notebook|computador|laptop|telas?|monitores|portátil|ecrãs?',
  phone: 'celular|telemóvel|telefone|selfie',
  brush: 'pincel|caneta|lápis|pena de escrever|caligrafia',
  palette: 'paleta|pintando um quadro',
  staff: 'cajado|bengala|bastão|muleta',
  wand: 'varinha|varinha mágica|varinha de condão',
  mic: 'microfone',
  telescope: 'telescópio|luneta|binóculo',
  magnifier: 'lupa',
  stethoscope: 'estetoscópio',
  umbrella: 'guarda-chuva|sombrinha|guarda-sol',
  bread: 'pão|pães|broa|baguete|massa|croissant|pão de queijo',
  cake: 'bolo|torta|cupcake|biscoitos|brigadeiros|pastéis|pastel de nata|pastéis de nata|empadas|tapioca',
  fish: 'um peixe|peixeir[oa]|peixes',
  basket: 'cesta|cesto|maçãs?|frutas?|legumes|verduras|ovos|laranjas no|colheita',
  icecream: 'sorvete|gelado|picolé',
  ball: 'bola|basquete|bola de basquete|jogadora? de basquete|vôlei',
  football: 'futebol|jogadora? de futebol|bola de futebol|goleir[oa]',
  racket: 'raquete|tenista',
  surfboard: 'prancha de surfe|prancha|surfista|prancha de surf|surfando',
  skateboard: 'skate|skatista',
  dumbbell: 'halteres?|pesos|fisiculturista|halterofilista',
  whistle: 'apito|árbitr[oa]|juiz de futebol',
  knitting: 'tricotando|tricota|agulhas de tricô|novelo|crochê|fazendo crochê|fazendo tricô|tricô',
  scissors: 'tesoura|cabeleireir[oa]|alfaiate|costureira|barbeir[oa]',
  rod: 'vara de pescar|pescando|cana de pesca',
  balloon: 'balão|balões|bexigas',
  gift: 'presente de aniversário|presentes|caixa de presente|prenda',
  crystalball: 'bola de cristal|cartomante|vidente',
  motorbike: 'moto|motocicleta|lambreta|vespa',
};

export const kinds = {
  dragon: 'dragão|dragoa|dragõezinhos|dragãozinho',
  dinosaur: 'dinossauro|t-rex|tiranossauro|velociraptor',
  fox: 'raposa|raposo|raposinha',
  wolf: 'lobo|loba|lobisomem|~coiote|husky|lobinho|lobo-guará',
  dog: 'cachorro|cachorra|cão|cadela|cachorrinh[oa]|filhote|labrador|golden retriever|poodle|pastor alemão|vira-lata|buldogue|dálmata|pinscher|beagle|salsichinha|border collie|chihuahua|cãozinho',
  cat: 'gato|gata|gatinh[oa]|bichano|siamês',
  tiger: 'tigre|tigresa',
  lion: 'leão|leoa|leãozinho',
  leopard:
    'leopardo|onça|onça-pintada|onça pintada|jaguar|guepardo|~pantera|jaguatirica|~lince|~puma|~suçuarana',
  rabbit: 'coelho|coelha|coelhinh[oa]|lebre',
  bear: 'urso|ursa|ursinho|urso polar|urso pardo',
  panda: 'panda|urso panda',
  raccoon: 'guaxinim|~texugo|~panda vermelho|quati|mão-pelada',
  otter: 'lontra|~foca|~castor|~morsa|~furão|~doninha|~leão-marinho|ariranha',
  mouse: 'rato|ratinho|rata|hamster|camundongo|porquinho-da-índia|ratazana|~capivara|~capivarinha',
  squirrel: 'esquilo',
  hedgehog: 'ouriço|~porco-espinho',
  koala: 'coala',
  monkey:
    'macaco|macaca|chimpanzé|gorila|orangotango|~preguiça|mico|mico-leão|~bicho-preguiça|mico-leão-dourado',
  pig: 'porco|porca|porquinh[oa]|javali|leitão|leitãozinho',
  cow: 'vaca|touro|boi|bezerro|búfalo|~bisão|~minotauro|vaquinha',
  sheep: 'ovelha|cordeiro|carneiro|ovelhinha',
  goat: 'cabra|bode|cabrito',
  deer: 'veado|cervo|corça|rena|alce|~gazela|veadinho',
  horse: 'cavalo|égua|potro|~burro|~jumento|~zebra|~mula|pônei|corcel|~jegue',
  unicorn: 'unicórnio|~pégaso',
  elephant: 'elefante|elefanta|mamute|elefantinho',
  penguin: 'pinguim|pinguins',
  bird: 'pássaro|corvo|pardal|pomba|pombo|gaivota|andorinha|canário|~beija-flor|sabiá|passarinho|bem-te-vi|melro|rouxinol|ave',
  parrot: 'papagaio|arara|cacatua|periquito|~tucano|calopsita|arara-azul',
  duck: 'pato|pata|ganso|~cisne|patinho|~flamingo|~cegonha|~garça|~pelicano|marreco|~tuiuiú',
  chicken: "galinha|galo|frango|pintinho|~peru|~pavão|pinto|galinha-d'angola",
  eagle: 'águia|falcão|gavião|~fênix|~grifo|urubu|condor|harpia|carcará',
  owl: 'coruja|mocho|corujinha',
  frog: 'sapo|rã|perereca|sapinho',
  turtle: 'tartaruga|jabuti|cágado',
  snake: 'cobra|serpente|píton|~lagarto|~lagartixa|~iguana|~camaleão|~salamandra|jiboia|sucuri',
  crocodile: 'crocodilo|jacaré',
  shark: 'tubarão',
  whale: 'baleia|golfinho|orca|boto',
  octopus: 'polvo|~lula gigante|~água-viva|kraken',
  robot: 'robô|androide|ciborgue|máquina|robozinho|autômato',
  alien: 'alienígena|extraterrestre|marcian[oa]|et|e\\.t\\.',
  elf: 'elfo|elfa|élfic[oa]|meio-elfo|meio-elfa',
  vampire: 'vampir[oa]|vampiresca|drácula',
  ghost: 'fantasma|espectro|espírito|assombração',
  angel: 'anjo|arcanjo|valquíria',
  demon: 'demônio|diab[oa]|demónio|súcubo|diabinh[oa]|capeta',
  fairy: 'fada|ninfa|fadinha',
  mermaid: 'sereia|tritão|iara',
  foxspirit: 'espírito raposa|mulher raposa|mulher-raposa|kitsune|raposa de nove caudas',
  genie: 'gênio da lâmpada|gênio|djinn|gênia da lâmpada',
  orc: 'orc|orque|troll|goblin|ogro|ogra|duende verde',
  dwarf: 'anão|anã|gnomo|duende|hobbit',
  zombie: 'zumbi|morto-vivo|morta-viva|frankenstein',
  llama: 'alpaca|lhama',
  calico: 'gata tricolor|gato tricolor|gata escaminha',
  camel: 'camelo|dromedário',
};
export const pets = { dog: 'cães|filhotes', bird: 'aves' };

export const jobs = {
  student: 'universitári[oa]|estudante',
  idol: 'ídolo|estrela pop|idol|popstar',
  teacher: 'professora?|docente|mestra|catedrátic[oa]|professorinha',
  maid: 'empregada|mordomo|criada|camareira|governanta|diarista|faxineir[oa]|dona de casa',
  knight:
    'cavaleiro|cavaleira|guerreir[oa]|paladin[oa]|viking|gladiadora?|amazona|cangaceir[oa]|cavaleiro cruzado',
  wizard: 'mag[oa]|brux[oa]|feiticeir[oa]|druida|alquimista|cartomante|pajé|curandeir[oa]',
  doctor: 'médic[oa]|doutora?|cirurgiã|cirurgião|veterinári[oa]|dentista|farmacêutic[oa]|pediatra',
  artist: 'artista|pintora?|escultora?|ilustradora?|desenhista|grafiteir[oa]',
  potter: 'ceramista|oleir[oa]',
  nurse: 'enfermeir[oa]|paramédic[oa]|socorrista|parteira|cuidadora?|técnic[oa] de enfermagem',
  chef: 'chef|cozinheir[oa]|açougueir[oa]|peixeir[oa]|pizzaiolo|churrasqueir[oa]|merendeira|quituteira|confeiteir[oa] chef',
  singer: 'cantora?|rapper|vocalista|fadista|roqueir[oa]|sertanej[oa]|funkeir[oa]|estrela do rock|mc',
  officeWorker:
    'funcionári[oa]|empresári[oa]|contadora?|advogad[oa]|secretári[oa]|executiv[oa]|bancári[oa]|gerente|diretora?|polític[oa]|recepcionista|arquitet[oa]|psicólog[oa]|economista|consultora?|corretora?|chefe de escritório|administradora?',
  judge: 'juiz|juíza|magistrad[oa]|promotora?',
  shrineMaiden: 'sacerdotisa|miko',
  priest: 'padre|freira|monge|pastor evangélico|bispo|frade|sacerdote|mãe de santo|pai de santo|papa',
  detective: 'detetive|investigadora?|espiã|espião|inspetora?|agente secret[oa]|delegad[oa]',
  pirate: 'pirata|corsári[oa]|bucaneir[oa]',
  baker: 'padeir[oa]|confeiteir[oa]|pasteleir[oa]|doceir[oa]|boleir[oa]',
  barista: 'barista|garçom|garçonete|bartender|taberneir[oa]|empregad[oa] de mesa|dono de bar|dona de bar',
  seller:
    'vendedora?|comerciante|feirante|caixa de supermercado|lojista|mercadora?|camelô|quitandeir[oa]|vendedora? ambulante|baiana do acarajé',
  pilot: 'pilot[oa]|comissári[oa]|aeromoça|aviadora?|hospedeira',
  driver:
    'taxista|motorista|caminhoneir[oa]|condutora?|maquinista|chofer|motorista de ônibus|camionista|cobradora?',
  police: 'policial|polícia|guarda|xerife|segurança|guarda-costas|pm|vigilante',
  soldier:
    'soldad[oa]|general|sargent[oa]|militar|comandante|coronel|mercenári[oa]|tenente|veteran[oa] de guerra|marechal',
  firefighter: 'bombeir[oa]',
  builder:
    'pedreir[oa]|operári[oa]|mineir[oa] de carvão|servente de obra|mestre de obras|garimpeir[oa]|mineiro',
  farmer:
    'fazendeir[oa]|agricultora?|camponês|camponesa|pastora?|apicultora?|lavradora?|sitiante|vinicultora?|caipira|viticultora?|roceir[oa]',
  cowboy: 'vaqueir[oa]|peão|peoa|caubói|cowboy|boiadeir[oa]|gaúch[oa]|pistoleiro',
  lumberjack: 'lenhadora?',
  florist: 'florista|jardineir[oa]|paisagista',
  librarian:
    'bibliotecári[oa]|livreir[oa]|escritora?|autora?|poeta|poetisa|rato de biblioteca|historiadora?|filósof[oa]|tradutora?|romancista|roteirista|cordelista',
  musician:
    'músic[oa]|violonista|guitarrista|pianista|violinista|dj|violoncelista|saxofonista|baterista|compositora?|maestr[oa]|sanfoneir[oa]|trompetista|flautista|musicista|pagodeir[oa]',
  scientist:
    'cientista|químic[oa]|pesquisadora?|inventora?|engenheir[oa]|biólog[oa]|físic[oa]|matemátic[oa]|geólog[oa]|investigadora? científic[oa]',
  astronomer: 'astrônom[oa]|astrónom[oa]|astrofísic[oa]|astrólog[oa]',
  astronaut: 'astronauta|cosmonauta|capitão espacial|capitã espacial',
  athlete:
    'atleta|jogadora?|boxeadora?|nadadora?|lutadora?|tenista|ginasta|corredora?|ciclista|esquiadora?|maratonista|jogadora? de futebol|jogadora? de vôlei|personal trainer|escaladora?|futebolista|fisiculturista|pugilista|esportista|capoeirista',
  coach: 'treinadora?|árbitr[oa]|técnic[oa] de futebol|professora? de educação física',
  yogi: 'professora? de yoga|professora? de ioga|instrutora? de yoga|iogue|yoga|ioga',
  surfer: 'surfista|salva-vidas|nadador-salvador',
  diver: 'mergulhadora?|escafandrista',
  samurai: 'samurai|ninja|espadachim|assassin[oa]',
  fighter: 'carateca|judoca|mestre de artes marciais|mestre de kung fu|lutadora? de jiu-jitsu|faixa preta',
  royal:
    'rei|rainha|príncipe|princesa|imperador|imperatriz|duque|duquesa|conde|condessa|nobre|faraó|sultão|barão|baronesa|marquês|marquesa',
  dancer: 'dançarin[oa]|bailarin[oa]|ator|atriz|sambista|modelo|passista|dançarina do ventre',
  clown: 'palhaç[oa]|bobo da corte|arlequim|mímic[oa]|artista de circo',
  photographer: 'fotógraf[oa]|jornalista|repórter|cineasta|diretora? de cinema|cinegrafista',
  programmer:
    'programadora?|hacker|desenvolvedora?|gamer|streamer|youtuber|nerd|informátic[oa]|analista de sistemas|engenheir[oa] de software',
  captain:
    'capitão|capitã|marinheir[oa]|faroleir[oa]|barqueir[oa]|almirante|navegadora?|timoneir[oa]|jangadeir[oa]',
  fisher: 'pescadora?',
  mechanic: 'mecânic[oa]|encanadora?|eletricista|soldadora?|técnic[oa]|canalizadora?|borracheir[oa]|faz-tudo',
  carpenter:
    'carpinteir[oa]|marceneir[oa]|ferreir[oa]|artesã|artesão|sapateir[oa]|relojoeir[oa]|luthier|ourives',
  tailor: 'alfaiate|costureir[oa]|cabeleireir[oa]|barbeir[oa]|estilista|maquiadora?|modista',
  postman: 'carteir[oa]|entregadora?|motoboy|estafeta',
  biker: 'motoqueir[oa]|motociclista|punk|roqueir[oa]|gótic[oa]|metaleir[oa]',
  archer: 'arqueir[oa]|caçadora?|caçadora? de recompensas',
  explorer:
    'exploradora?|aventureir[oa]|arqueólog[oa]|viajante|montanhista|guarda florestal|mochileir[oa]|trilheir[oa]|caçadora? de tesouros|guia de montanha|alpinista|seringueir[oa]',
  santa: 'papai noel|pai natal|mamãe noel',
  bride: 'noiva',
  imam: 'imã|imame',
};

export const moods = {
  open: 'rindo|risonh[oa]|ri|alegre|feliz|radiante|animad[oa]|gargalhando|sorriso largo|contente|dando risada|sorrisão|grande sorriso|de bom humor|empolgad[oa]|euróric[oa]|divertid[oa]|às gargalhadas|bem-humorad[oa]|sorriso enorme|sorriso aberto',
  half: 'travess[oa]|malicios[oa]|confiante|provocadora?|sapeca|orgulhos[oa]|piscando|pisca o olho|sorriso de canto|debochad[oa]|marot[oa]|atrevid[oa]|sorriso torto|meio sorriso|desafiadora?|convencid[oa]',
  soft: 'sorriso|sorrindo|sorridente|doce|gentil|tímid[oa]|meig[oa]|sonhadora?|simpátic[oa]|carinhos[oa]|bondos[oa]|calorosa?|caloroso|sorriso gentil|amável|envergonhad[oa]|sorri|acolhedora?|querid[oa]',
  calm: 'calm[oa]|seren[oa]|tranquil[oa]|relaxad[oa]|pensativ[oa]|misterios[oa]|em paz|pacífic[oa]|sossegad[oa]|zen|contemplativ[oa]',
  stern:
    'fri[oa]|séri[oa]|sever[oa]|dur[oa]|determinad[oa]|concentrad[oa]|estoic[oa]|estóic[oa]|distante|impassível|cara de poucos amigos|inexpressiv[oa]|carrancud[oa] de sério|focad[oa]|rígid[oa]|desconfiad[oa]|olhar frio|cara fechada|sisud[oa]|intimidadora?',
  sad: 'triste|melancólic[oa]|deprimid[oa]|solitári[oa]|chorando|chora|magoad[oa]|abatid[oa]|cabisbaix[oa]|desanimad[oa]|saudos[oa]|preocupad[oa]|infeliz|tristonh[oa]|desolad[oa]|aos prantos|olhos tristes',
  angry:
    'zangad[oa]|brav[oa]|furios[oa]|irritad[oa]|com raiva|raivos[oa]|rabugent[oa]|ranzinza|mal-humorad[oa]|de mau humor|emburrad[oa]|enfurecid[oa]|carrancud[oa]|nervos[oa]|put[oa] da vida|chatead[oa]|colérico|resmungona?|resmungão',
  tired:
    'cansad[oa]|exaust[oa]|sonolent[oa]|com sono|esgotad[oa]|bocejando|entediad[oa]|acabad[oa] de cansaço|mal dormid[oa]|fatigad[oa]|abatido de sono|de ressaca',
  asleep: 'dormindo|adormecid[oa]|dorme|olhos fechados|cochilando|tirando uma soneca',
  surprised:
    'surpres[oa]|assustad[oa]|espantad[oa]|chocad[oa]|boquiabert[oa]|com medo|apavorad[oa]|admirad[oa]',
};

export const yours = 'seu|sua|seus|suas|teu|tua|fica bem em você|combina com você';
export const both =
  'nós|nós dois|nós duas|eu e você|você e eu|juntos|juntas|a gente|nos dois|comigo|nosso|nossa|vamos|me esperando|esperando por mim|me ensinando|me mostrando|me ensina';
export const within = 'janela';
export const places = {
  street:
    'rua|beco|avenida|calçada|cidade|lojas|vila|ponto de ônibus|porta de casa|carro|táxi|praça|aldeia|paragem|soleira|portão|favela',
  oldtown: 'centro histórico|cidade antiga|bairro chinês|pelourinho|alfama|ouro preto|quioto',
  neon: 'neon|néon|cyberpunk|cidade futurista',
  city: 'arranha-céus|metrópole|cidade grande|são paulo|tóquio|nova york|lisboa|paris|londres|prédios',
  rooftop: 'terraço|telhado|varanda|cobertura|laje|sacada',
  sea: 'mar|praia|oceano|costa|ilha|ondas|nadar|surf*|litoral|rio de janeiro|beira-mar|beira do mar|copacabana|ipanema|falésia|areia da praia|nordeste|~coqueiro|~palmeira',
  lake: 'lago|rio|lagoa|beira do rio|margem do rio|cachoeira|riacho|igarapé|pantanal|ribeirinh[oa]|amazonas',
  harbour: 'porto|cais|barcos|farol|píer|canal|veneza|marina|doca',
  mountains: 'montanha|serra|pico|trilha|escalar|vulcão|alpes|cume|morro|chapada|mar de nuvens',
  forest:
    'floresta|mata|selva|bosque|~árvores|~fogueira|~barraca|~acampamento|~acampando|~galho|~árvore|amazônia',
  bamboo: 'bambu*',
  park: 'parque|banco do parque|piquenique|passear|passeio|zoológico|banco da praça|pracinha',
  blossoms: 'cerejeira|flores de cerejeira|primavera|ipê florido|ipês',
  garden: 'jardim|estufa|roseiral|quintal|pátio|pomar|horta|~mesquita',
  meadow: 'campina|prado|colina|flores|campo de flores|savana|cerrado|campo aberto|pradaria',
  sunflowers: 'girassóis|campo de girassóis',
  field: 'campo|fazenda|sítio|arrozal|celeiro|curral|roça|plantação|trigal|canavial|galinheiro|cafezal',
  vineyard: 'vinhedo|vinha|vindima|parreiral|uvas',
  snow: 'inverno|nevad[oa]|esqui*|geleira|patinar no gelo|polo norte|ártico|antártida|iglu',
  cabin: 'cabana|chalé|casinha de madeira|casebre|choupana|refúgio',
  desert: 'deserto|dunas|oásis|pirâmides?|egito|saara|sertão|caatinga|lençóis maranhenses',
  market:
    'mercado|feira|festival|festa junina|festa|quermesse|roda-gigante|parque de diversões|circo|carnaval|barraca de|feira livre|mercado noturno|arraial',
  shrine: 'santuário|templo|torii|pagode chinês',
  castle: 'castelo|palácio|reino|fortaleza|trono|muralha',
  church: 'igreja|catedral|capela|mosteiro|convento|altar',
  graveyard: 'cemitério|túmulo|lápide|halloween',
  ruins: 'ruínas|mundo mágico|mundo de fantasia',
  cave: 'caverna|gruta|cristais|mina',
  underwater: "debaixo d'água|fundo do mar|recife|embaixo d'água|debaixo de água",
  space: 'espaço|galáxia|planeta|cosmos|universo|marte',
  moon: 'na lua|superfície da lua',
  clouds: 'acima das nuvens|entre as nuvens',
  bridge: 'nave espacial|nave|estação espacial|cabine',
  deck: 'navio|barco|convés|veleiro|iate|velejar|leme|jangada|canoa|timão',
  stage: 'palco|show|concerto|holofotes|karaokê|balada|teatro|ópera|roda de samba|casa de fado|clube de jazz',
  stadium: 'estádio|campo de futebol|quadra|maracanã|arena|quadra de basquete|pista de atletismo',
  room: 'sala|quarto de estar|casa|sofá|apartamento|filme|em casa|poltrona|tapete|cadeira de balanço|rede na varanda',
  fireplace: 'lareira|perto do fogo|junto à lareira|ao pé da lareira|beira do fogo',
  bedroom: 'quarto|cama|pijama|dormir',
  kitchen:
    'café da manhã|assar|cozinha|cozinhando|cozinhar|receita|forno|molho|macarrão|brigadeiro|fogão|feijoada|fritando',
  cafe: 'cafeteria|padaria e café|tomar café|tomando café|casa de chá|cafezinho|esplanada do café|num café|no café',
  bar: 'bar|pub|coquetel|coquetéis|cerveja|boteco|botequim|balcão do bar',
  tavern: 'taverna|taberna|estalagem|adega',
  restaurant: 'restaurante|jantar|velas|luz de velas|churrascaria|lanchonete',
  bakery: 'padaria|confeitaria|pão|pães|pastelaria',
  flowershop: 'floricultura|loja de flores',
  library: 'biblioteca|livraria|estante|rato de biblioteca|sebo|entre livros',
  classroom:
    'sala de aula|universidade|faculdade|campus|lousa|quadro-negro|quadro negro|auditório da faculdade',
  office: 'escritório|mesa de trabalho|sala de reunião',
  hospital: 'hospital|clínica|consultório|farmácia|posto de saúde',
  workshop: 'oficina|forja|ferramentas|marcenaria|serragem|bancada|carpintaria|serraria',
  garage: 'garagem|oficina mecânica|oficina de carros',
  studio: 'ateliê|estúdio|galeria|museu|cavalete',
  lab: 'laboratório|poções|poção',
  train: 'trem|metrô|comboio|ônibus|último trem|autocarro|bonde|elétrico de lisboa|vagão',
  station: 'estação|rodoviária|aeroporto|plataforma|estação de trem|terminal',
  gym: 'academia|treino|treinar|ginásio|musculação',
  dojo: 'dojo|tatame|artes marciais|cerimônia do chá',
  hall: 'salão de baile|mansão|vila luxuosa|hotel|casamento|baile|tribunal|gala|casarão',
  dungeon: 'masmorra|calabouço|cripta|porão|prisão|cadeia|cela',
  plain: 'fundo liso|fundo branco|fundo cinza|fundo neutro|fundo simples',
};
export const times = {
  night:
    'noite|noturn[oa]|meia-noite|lua|luar|estrelas|estrelad[oa]|último trem|lua cheia|madrugada|notívag[oa]',
  sunset:
    'pôr do sol|entardecer|anoitecer|crepúsculo|amanhecer|nascer do sol|fim de tarde|fim da tarde|alvorada|pôr-do-sol|tardinha',
  day: 'manhã|meio-dia|ensolarad[oa]|sol|verão|de dia|luz do dia|dia ensolarado|à tarde|de tarde|esta tarde|bom dia|boa tarde|tempo bom',
};
export const weathers = {
  storm: 'tempestade|temporal|raios e trovões|relâmpagos?|trovoada|furacão|vendaval|tormenta',
  rain: 'chuva|chuvos[oa]|chove|chovendo|guarda-chuva|garoa|chuvisco',
  snow: 'neve|nevando|neva|flocos|nevasca',
  petals: 'pétalas',
  leaves: 'outono|outonal|folhas secas|folhas caindo',
  fog: 'neblina|névoa|nevoeiro|bruma|cerração',
  fireworks: 'fogos de artifício|réveillon|fogo de artifício',
};
