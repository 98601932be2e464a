// What the painter understands in Spanish; `en.mjs` says how such a table is read.
export const grammar = {
  spaced: true,
  before: false,
  after: '(?:e?s)?',
  many: /s$/,
  endings: {
    woman: /(?<!ist|et|at|ut|[^r]i)as?$|(?:dor|tor|or|ier|ner|en|in|[aeiou]n)as?$|triz$/,
    man: /(?:os?|or|on|in|es)$/,
  },
  articles: { woman: /(?:^| )(?:una|la|mi abuela)(?: |$)/, man: /(?:^| )(?:un|el)(?: |$)/ },
  carries: /\b(?:sosteniendo|sostiene|llevando|lleva|vistiendo|viste|montando|monta)\b/g,
};

export const people = {
  skins: ['light', 'warm', 'warm', 'olive', 'tan', 'tan', 'brown', 'deep'],
  hairs: ['#241B22', '#2B2024', '#4A2E24', '#6B4028', '#8A5A38', '#C9A262'],
  irises: ['#5A3A28', '#4A2F20', '#5E8272', '#7A5A30'],
};

export const breaks =
  'y|e|con|que|quien|lleva|llevando|en|sobre|bajo|ante|tras|junto|pero|sosteniendo|sostiene|mientras|al|a la|de pie|sentad[oa]|desde|entre|por|durante|mirando|tiene|tien|delante|detrás|dentro|cerca|usa|vistiendo|hasta|más';
export const not = 'sin|no|nunca|ningún|ninguna|ni|odia|perdió|en vez de|en lugar de';
export const small =
  'un|una|unos|unas|el|la|los|las|lo|de|del|es|son|era|soy|eres|muy|bastante|algo|un poco|más bien|casi|mi|mis|tu|su|sus|nuestro|este|esta|ese|esa|para|se|le|me|como|tipo|trabaja de|trabaja como|de profesión|personaje|retrato|imagen|foto|dibujo|avatar|anime|realista|bonit[oa]|guap[oa]|hermos[oa]|bell[oa]|lind[oa]|elegante|atractiv[oa]|pequeñ[oa]|pequeñit[oa]|gran|grande|enorme|gigante|majestuos[oa]|mágic[oa]|legendari[oa]|sabi[oa]|valiente|inteligente|salvaje|típic[oa]|clásic[oa]|much[oa]|muchos|llen[oa] de|dos|tres|apariencia|aspecto|tan|ya|también|llamad[oa]|pur[oa]|buen|buen[oa]';
export const sayings =
  'lobo solitario|loba solitaria|oveja negra|perro viejo|gato viejo|zorro viejo|viejo zorro|viejo lobo de mar|lobo de mar|cabeza de chorlito|pata de gallo|patas de gallo|memoria de elefante|vista de águila|ojo de águila|ojos de gato|ojos gatunos|león dormido|aguafiestas|mosquita muerta|gallina de los|caballo de batalla|conejillo de indias|pez gordo|pájaro de mal agüero|amante de los gatos|amante de los perros|espíritu libre|espíritu aventurero|espíritu joven|espíritu deportivo|ángel de la guarda|cara de ángel|corazón de oro|oro puro|sangre azul|príncipe azul|media naranja|humor negro|novela negra|negro humor|mano verde|mala leche|viej[oa] amig[oa]|viejos amigos|vieja escuela|chapad[oa] a la antigua|viej[oa] conocid[oa]|hormiguita|abejita|tortuga para|más viejo que|como una cabra|como cabra|está pez|hace el oso|buena estrella|como pez en el agua|en blanco|noche en vela|sonrisa de oro|rostro pálido|a la cámara|a cámara|hacia la cámara|frente a la cámara|en pastel|al pastel|tonos pastel|colores pastel|color pastel|en colores pastel|algunas canas|melena de león';
export const keepers = 'de peluche|domador|adiestrador|cuidador|cazador|disfraz|máscara|tatuaje';
export const company =
  'con|acompañad[oa]|abraza|abrazando|acaricia|acariciando|sostiene|paseando|pasea|regazo|hombro|brazos|junto|su|sus|y|al lado|alimenta|a su lado|mascota';
export const copulas = 'es|son|era|soy|eres';

export const persons = {
  woman:
    'mujer|mujeres|chica|muchacha|señora|señorita|dama|reina|princesa|bruja|camarera|mesera|actriz|abuela|abuelita|mamá|hechicera|sirena|diosa|novia vestida|monja|tía|anciana|viuda|doña|joven mujer|bailaora|tipa|duquesa|emperatriz|heroína|nena|morra',
  man: 'hombre|hombres|chico|muchacho|señor|caballero|rey|príncipe|camarero|mesero|actor|abuelo|abuelito|tipo|papá|mago|hechicero|monje|mayordomo|tío|anciano|viejito|don|tío abuelo|héroe|chaval|galán|vato|duque|emperador|cura',
  somebody: 'persona|alguien|gente|joven|adult[oa]|humano',
};
export const genders = { woman: 'ella|femenin[oa]|hembra', man: 'él|masculin[oa]|macho|varón' };
export const others =
  'padre|madre|hermanos?|hermanas?|amig[oa]|novi[oa]|marido|espos[oa]|hij[oa]|familia|vecin[oa]|jef[ea]|client[ea]|paciente|invitado|enemigo|alumn[oa]|niños|niñ[oa]|compañer[oa]|público|pareja|gemel[oa]';
export const groups =
  'pareja|gemelos|gemelas|familia|banda|grupo|equipo|amigos|amigas|hermanos|hermanas|mujeres|hombres|chicas|chicos|gente|personas|trío|dúo';
export const old =
  'viej[oa]|viejit[oa]|ancian[oa]|mayor|jubilad[oa]|abuel[oa]|abuelit[oa]|arrugas|arrugad[oa]|de la tercera edad|retirad[oa]|octogenari[oa]|septuagenari[oa]|entrad[oa] en años';
export const young = 'joven|jovencit[oa]|veinteañer[oa]|chica|chico|muchacha|muchacho|chaval|chavala';
export const middleAged = 'de mediana edad|tío|tía|señora|señor|mamá|papá';
export const ages = {
  units: 'uno/un|dos/dós|tres|cuatro|cinco|seis|siete|ocho|nueve',
  tens: 'diez|veinte/veinti|treinta|cuarenta|cincuenta|sesenta|setenta|ochenta|noventa',
  decades:
    'xx|veintena/veinteañera/veinteañero|treintena/treintañera/treintañero|cuarentena/cuarentona/cuarentón/cuarentañero|cincuentena/cincuentona/cincuentón|sesentena/sesentona/sesentón|setentena/setentona/setentón|ochentena',
  and: 'y',
  years: 'años?|añitos|primaveras',
  span: 'y tantos años|y tantos|y pico|y algo|y pocos',
  since: 'hace|desde|durante|tras|por',
  early: 'principios|recién cumplidos',
  middle: 'mediados',
  late: 'finales|casi',
};

export const colors = {
  silver: 'platead[oa]|plata|platino|ceniza',
  grey: 'gris|grises|grisáce[oa]|entrecan[oa]|atigrad[oa]',
  white: 'blanc[oa]|marfil|blanquecin[oa]|decolorad[oa]|oso polar|cisne',
  black: 'negr[oa]|azabache|negrísim[oa]|pantera|cuervo',
  red: 'roj[oa]|escarlata|carmesí|rubí|rojiz[oa]|colorad[oa]',
  wine: 'granate|vino tinto|burdeos|borgoña|rojo vino|guinda|rojo oscuro',
  orange: 'naranja|anaranjad[oa]|cobriz[oa]|coral|salmón|terracota',
  yellow: 'amarill[oa]|mostaza|limón',
  gold: 'dorad[oa]|oro',
  green: 'verde|esmeralda|verdos[oa]|menta',
  olive: 'verde oliva|verde militar|oliva|caqui',
  teal: 'turquesa|cian|verde azulado|aguamarina',
  sky: 'celeste|azul cielo|azul claro|azul celeste',
  blue: 'azul|azules|zafiro|azulad[oa]|añil',
  navy: 'azul marino|azul oscuro|azul noche',
  purple: 'morad[oa]|violeta|púrpura',
  lilac: 'lila|lavanda|malva',
  pink: 'rosa|rosad[oa]|fucsia|magenta',
  brown: 'marrón|marrones|castañ[oa]|café|chocolate|avellana|pard[oa]|bronce|canela',
  beige: 'beige|beis|crema|arena|camel|hueso',
};
export const hairColors = {
  blond: 'rubi[oa]|güer[oa]|rubit[oa]|mona de pelo',
  ginger: 'pelirroj[oa]',
  brown: 'castaño claro',
  dark: 'pelinegr[oa]|moren[oa]|morochit[oa]|moroch[oa]|trigueñ[oa] de pelo',
  silver: 'canos[oa]|peliblanc[oa]|canas|pelo canoso|pelicano',
};
export const eyeColors = { amber: 'ámbar|miel|color miel' };
export const lengths = {
  long: 'larg[oa]|larguísim[oa]|hasta la cintura|melenud[oa]|a media espalda|hasta media espalda',
  short: 'cort[oa]|cortit[oa]|cortísim[oa]',
  shoulder:
    'hasta los hombros|a la altura de los hombros|media melena|por los hombros|al hombro|altura de los hombros|a la altura del mentón|hasta el hombro',
  dark: 'oscur[oa]',
  light: 'clar[oa]|pálid[oa]',
};
export const builds = {
  slim: 'delgad[oa]|flac[oa]|esbelt[oa]|menud[oa]|delgadit[oa]|flaquit[oa]|espigad[oa]|huesud[oa]|en los huesos',
  plump:
    'gord[oa]|gordit[oa]|rellenit[oa]|regordete|regordeta|corpulent[oa]|rechonch[oa]|barrigón|barrigona|panzón|panzona|barriga|panza|robust[oa]|con curvas|llenit[oa]|con sobrepeso',
  strong:
    'fuerte|musculos[oa]|fornid[oa]|atlétic[oa]|musculad[oa]|cachas|corpulento y fuerte|mazad[oa]|fortach[oó]n|ancho de hombros|hombros anchos|músculos',
  tall: 'alt[oa]|altísim[oa]',
};
export const things = {
  hair: 'pelo|cabello|cabellera|melena|corte de pelo|melenud[oa]',
  eyes: 'ojo|mirada',
  skin: 'piel|tez',
  lips: 'labios|pintalabios',
  fur: 'pelaje|escamas|plumas|plumaje|lomo',
  brows: 'cejas?',
  face: 'cara|rostro|mejillas?|cachetes|nariz|mentón|cabeza|frente|barbilla|gesto',
  body: 'cuerpo|manos?|brazos?|hombros?|piernas?|pies|pecho|espalda|regazo|rodillas|figura|complexión',
};
export const hairStyles = {
  curly:
    'rizad[oa]|rizos|chin[oa]s|cresp[oa]|permanente|rulos|pelo chino|cabello chino|ricit[oa]s|enrulad[oa]|ensortijad[oa]',
  wavy: 'ondulad[oa]|ondas',
  straight: 'lis[oa]|laci[oa]',
  braid: 'trenza|trenzad[oa]',
  braids: 'trenzas|trencitas|dos trenzas',
  twintails: 'dos coletas|coletas',
  ponytail: 'coleta|cola de caballo|cola alta|coleta alta',
  bun: 'moño|recogid[oa]|chongo|rodete|pelo recogido|moño alto|moño bajo',
  bob: 'melena corta|corte bob|melenita|corte carré',
  fringe: 'flequillo|fleco',
  afro: 'afro|pelo afro',
  locs: 'rastas|dreadlocks',
  bald: 'calv[oa]|cabeza rapada|pelón|pelona|pelad[oa]|cabeza afeitada',
  balding: 'medio calv[oa]|entradas|calva incipiente|con poco pelo',
  tousled: 'despeinad[oa]|alborotad[oa]|revuelt[oa]|desordenad[oa]|de punta|greñas',
  back: 'peinado hacia atrás|engominado|hacia atrás|repeinado|gomina',
  crew: 'rapad[oa]|pelo al ras|muy corto|corte militar|rapad[oa] a los lados',
  pixie: 'corte pixie|pixie|a lo garçon',
  mohawk: 'cresta|mohicano|mohawk',
};
export const skins = {
  fair: 'porcelana|piel blanca|piel clara|piel pálida|nórdic[oa]',
  tan: 'broncead[oa]|trigueñ[oa]|latin[oa]|gitan[oa]|árabe|curtid[oa]|piel canela|marroquí|turc[oa]|piel tostada|canela',
  brown:
    'piel morena|indígena|indi[oa]|mestiz[oa]|mulat[oa]|piel oscura|andin[oa]|mapuche|piel café|piel marrón',
  dark: 'african[oa]|piel negra|afrodescendiente|afrocolombian[oa]|piel muy oscura|senegales[oa]|senegalés|afrocuban[oa]',
  asian: 'asiátic[oa]|japonés|japonesa|corean[oa]|chin[oa]|oriental',
  olive: 'aceitunad[oa]|mediterráne[oa]|andaluz|andaluza|italian[oa]',
};
export const glasses = {
  round: 'gafas|lentes|anteojos|gafitas|monóculo|gafas redondas|espejuelos',
  square: 'gafas cuadradas|lentes cuadrados|gafas de pasta|gafas gruesas',
  sun: 'gafas de sol|lentes de sol|lentes oscuros|gafas oscuras',
  patch: 'parche|tuert[oa]|parche en el ojo',
};
export const beards = {
  full: 'barba|barbud[oa]|barbón',
  stubble:
    'barba de tres días|sin afeitar|barba de dos días|barba incipiente|mal afeitado|barba corta|barbita',
  moustache: 'bigote|mostacho|bigotud[oa]|bigotón',
  goatee: 'perilla|chivo|candado|barba de chivo',
};
export const marks = {
  freckles: 'pecas|pecos[oa]',
  scar: 'cicatriz|cicatrices',
  soot: 'hollín|tizne|tiznad[oa]|grasa|manchad[oa] de grasa|sucia|suci[oa]|barro|manchas de aceite|manchad[oa] de hollín|arcilla|engrasad[oa]|mugre',
  flour: 'harina|enharinad[oa]|tiza en la cara',
  paint:
    'manchas de pintura|manchad[oa] de pintura|salpicad[oa] de pintura|pintura en la cara|pintura en las manos',
  tattoo: 'tatuajes?|tatuad[oa]',
  nosering: 'piercing|piercing en la nariz|aro en la nariz|arete en la nariz|nariz perforada|septum',
  browring: 'piercing en la ceja|aro en la ceja|piercing en el labio',
  tears: 'lágrimas|llorando|llora|lloros[oa]|sollozando',
  rings: 'ojeras|ojeros[oa]',
  dimples: 'hoyuelos',
  blush: 'sonrojad[oa]|ruborizad[oa]|mejillas rojas|cachetes rojos|mejillas sonrosadas|cara roja|coloret[ea]',
  mole: 'lunar',
  bandage: 'tirita|curita|vendaje|venda',
};

export const clothes = {
  tee: 'camiseta|playera|remera|polera|top|camiseta de tirantes|franela',
  polo: 'polo|camisa polo',
  sweater: 'suéter|jersey de punto|jersey|pulóver|chompa|jersey de lana',
  turtleneck: 'cuello alto|cuello de tortuga|cuello vuelto',
  shirt: 'camisa|guayabera',
  blouse: 'blusa|huipil',
  suit: 'traje|corbata|traje de negocios|traje de chaqueta',
  tuxedo: 'esmoquin|pajarita|smoking|corbatín|frac|corbata de moño',
  blazer: 'americana|blazer|saco|chaqueta de tweed',
  coat: 'abrigo|abrigo de lana|gabán|sobretodo',
  trench: 'gabardina',
  raincoat: 'impermeable|chubasquero',
  labcoat: 'bata blanca|bata|bata de laboratorio|bata de médico',
  scrubs: 'pijama quirúrgico|uniforme de enfermer[oa]|uniforme sanitario',
  cloak: 'capa con capucha|manto|encapuchad[oa]',
  robe: 'túnica|toga|hábito',
  cape: 'capa',
  cardigan: 'cárdigan|rebeca|chaqueta de punto',
  vest: 'chaleco',
  hoodie: 'sudadera|capucha|buzo|hoodie|sudadera con capucha',
  jacket:
    'chaqueta|chamarra|cazadora|campera|parka|anorak|plumífero|plumas de abrigo|chaqueta de aviador|cazadora de aviador',
  denim: 'chaqueta vaquera|cazadora vaquera|chaqueta de mezclilla|chaqueta de jean|campera de jean|mezclilla',
  leather:
    'chaqueta de cuero|cazadora de cuero|chamarra de cuero|campera de cuero|cuero|chupa de cuero|chaqueta de piel',
  fleece: 'chándal|forro polar|ropa de deporte|conjunto deportivo',
  jersey: 'camiseta de fútbol|ropa deportiva|uniforme deportivo',
  apron: 'delantal|mandil',
  overall: 'peto|overol|mono vaquero|mono de trabajo|mono azul|ropa de trabajo',
  dress: 'vestido|falda|vestido de novia|vestido de noche|vestido de flamenca|traje de flamenca',
  kimono: 'kimono|quimono|yukata',
  gi: 'karategi|judogi|kimono de karate|kimono de judo',
  hanbok: 'hanbok',
  cheongsam: 'cheongsam|qipao|vestido chino',
  mandarin: 'cuello mao|traje tradicional chino|hanfu',
  aodai: 'ao dai',
  kebaya: 'kebaya',
  kaftan: 'caftán|abaya|chilaba',
  sari: 'sari',
  poncho: 'poncho|sarape|ruana',
  armour: 'armadura|cota de malla',
  uniform: 'uniforme|uniforme militar',
  firecoat: 'traje de bombero|uniforme de bomber[oa]|chaqueta de bombero|chaleco reflectante',
  wetsuit: 'traje de neopreno|neopreno|traje de buzo',
  spacesuit: 'traje espacial|traje de astronauta',
  techwear: 'techwear|traje futurista',
  stripes: '~a rayas|~de rayas|~rayad[oa]|~rayas',
  check: 'a cuadros|de cuadros|camisa de leñador|cuadros',
  any: 'ropa|vestid[oa] de|conjunto|atuendo',
};
export const hats = {
  hat: 'sombrero',
  panama: 'sombrero panamá|sombrero de ala ancha|bombín|sombrero cordobés|sombrero de fieltro',
  tophat: 'chistera|sombrero de copa|galera',
  cowboy: 'sombrero vaquero|sombrero texano|sombrero de vaquero',
  beret: 'boina',
  beanie: 'gorro|gorro de lana|gorrito',
  cap: 'gorra|cachucha|visera',
  driver: 'gorra plana|gorra de policía|gorra de plato',
  captain: 'gorra de capitán|gorra de marinero',
  straw: 'sombrero de paja|pamela|sombrero mexicano|sombrero charro|sombrero de charro',
  cone: 'sombrero cónico',
  wizard: 'sombrero puntiagudo|sombrero de bruj[oa]|sombrero de mago|gorro de mago',
  toque: 'gorro de cocinero|gorro de chef|gorro de cocina',
  crown: 'corona|coronad[oa]',
  tiara: 'tiara|diadema de diamantes',
  flowercrown: 'corona de flores|corona de laurel',
  helmet: 'casco|casco de moto',
  firehelmet: 'casco de bombero|casco de bombera',
  hardhat: 'casco de obra|casco de seguridad',
  tricorn: 'sombrero de tres picos|tricornio|sombrero pirata|sombrero de pirata',
  santahat: 'gorro de papá noel|gorro navideño|gorro de navidad',
  headphones: 'auriculares|audífonos|cascos',
  headband: 'diadema|cinta en el pelo|vincha',
  cloth: 'bandana|pañuelo en la cabeza',
  flower: 'flor en el pelo|flores en el pelo|flor en el cabello|flor en la oreja|flores en el cabello',
  ribbon: 'lazo|moño rojo|cinta|lazo en el pelo',
  turban: 'turbante',
  goggles: 'gafas de aviador|gafas protectoras|gafas de soldar',
  catears: 'orejas de gat[oa]',
  foxears: 'orejas de zorr[oa]|orejas de lob[oa]',
  bunny: 'orejas de conej[oa]',
  horns: 'cuernos|cornud[oa]|astas',
  halo: 'aureola|halo',
  hijab: 'hiyab|velo|hijab|con velo',
};
export const more = {
  scarf: 'bufanda|pañuelo|chalina|mantón|chal|fular',
  earrings: 'pendientes?|aretes?|aros|argollas|zarcillos',
  pearls: 'perlas|collar|colgante|amuleto|cadena|medallón|dije',
  pointed: 'orejas puntiagudas|orejas de elfo',
  tails: 'nueve colas|colas de zorro',
  fangs: 'colmillos',
  wings: 'alas|alad[oa]',
};
export const has = {
  mug: 'taza|un té|taza de té|chocolate caliente|mate|té|café en mano|tomando café',
  glass: 'copa|copa de vino|cerveza|cóctel|champán|tequila',
  camera: 'cámara',
  guitar: 'guitarra|guitarrista|ukelele|laúd|bajista|bandolina',
  violin: 'violín|violinista|viola',
  cello: 'violonchelo|chelo|chelista|violonchelista|contrabajo',
  sax: 'saxofón|saxofonista|saxo|clarinete',
  trumpet: 'trompeta|trompetista|trombón',
  flute: 'flauta|flautista|quena|zampoña',
  drum: 'tambor|batería|baterista|percusionista|tambores|pandereta|bongó',
  piano: 'piano|pianista|teclado|órgano',
  accordion: 'acordeón|acordeonista|bandoneón',
  harp: 'arpa|arpista',
  sword: 'espada|sable|katana|espadachín',
  bow: 'arco y flechas|arquer[oa]|arco y flecha|carcaj',
  axe: 'hacha|leñador',
  hammer: 'martillo|herrer[oa]',
  wrench: 'llave inglesa|fontaner[oa]|plomero',
  knife: 'cuchillo|carnicer[oa]',
  spoon: 'cuchara|cuchara de madera|cucharón|batidora|rodillo',
  pan: 'sartén|olla|cazuela|paellera|tortillas?',
  broom: 'escoba|pala|rastrillo|horca',
  pack: 'mochila',
  bag: 'bolso|bolsa|cartera|bandolera',
  bouquet: 'ramo|ramo de flores|ramo de rosas|claveles|margaritas|unas rosas|rosas rojas',
  flowerhand: 'una rosa|una flor|un girasol|un clavel|un tulipán',
  lantern: 'farol|linterna|antorcha|lámpara de aceite|candil',
  candle: 'vela',
  book: 'libro|novela|leyendo|lee|diario|cuaderno|revista|rata de biblioteca|ratón de biblioteca',
  newspaper: 'periódico|leyendo el periódico',
  letter: 'carta|sobre con|cartero|paquete',
  map: 'mapa|mapa del tesoro',
  laptop: 'portátil|ordenador|computadora|pantallas?|laptop|teclado de ordenador',
  phone: 'móvil|celular|teléfono|selfie',
  brush: 'pincel|pluma de escribir|bolígrafo|lápiz|caligrafía',
  palette: 'paleta|pintando un cuadro|paleta de colores',
  staff: 'bastón|báculo|cayado|vara',
  wand: 'varita|varita mágica',
  mic: 'micrófono|micro',
  telescope: 'telescopio|catalejo|prismáticos|binoculares',
  magnifier: 'lupa',
  stethoscope: 'estetoscopio|fonendoscopio',
  umbrella: 'paraguas|sombrilla',
  bread: 'pan|hogaza|barra de pan|baguette|masa|bollos|medialunas',
  cake: 'tarta|pastel|pasteles|torta|magdalenas|galletas|empanadas|churros|pan dulce',
  fish: 'un pescado|pescader[oa]|un pez|peces',
  basket: 'cesta|canasta|manzanas?|frutas?|verduras|cesto|huevos|naranjas en|uvas en',
  icecream: 'helado',
  ball: 'balón|pelota|baloncesto|baloncestista',
  football: 'futbolista|balón de fútbol|porter[oa] de fútbol',
  racket: 'raqueta|tenista',
  surfboard: 'tabla de surf|surfista|surfer[oa]|surfeando',
  skateboard: 'monopatín|patineta|skater',
  dumbbell: 'mancuernas?|pesas|culturista',
  whistle: 'silbato|árbitr[oa]',
  knitting: 'tejiendo|teje|agujas de punto|ovillo|haciendo punto|ganchillo',
  scissors: 'tijeras|peluquer[oa]|sastre|costurera|barbero|modista',
  rod: 'caña de pescar|pescando',
  balloon: 'globo',
  gift: 'regalo',
  crystalball: 'bola de cristal|adivin[oa]|vidente',
  motorbike: 'moto|motocicleta|vespa',
};

export const kinds = {
  dragon: 'dragón|dragona|dragoncito',
  dinosaur: 'dinosaurio|t-rex|tiranosaurio|velociraptor',
  fox: 'zorro|zorra|zorrito|zorrita',
  wolf: 'lobo|loba|hombre lobo|~coyote|husky|lobezno',
  dog: 'perro|perra|perrito|cachorro|perrita|labrador|golden retriever|caniche|pastor alemán|galgo|bulldog|chihuahua|dálmata|salchicha perro|beagle|border collie|mastín|can|podenco',
  cat: 'gato|gata|gatito|gatita|minino|michi',
  tiger: 'tigre|tigresa',
  lion: 'león|leona',
  leopard: 'leopardo|jaguar|guepardo|~pantera|~lince|~puma|ocelote',
  rabbit: 'conejo|coneja|conejito|liebre|conejita',
  bear: 'oso|osa|osito|oso polar|oso pardo',
  panda: 'panda|oso panda',
  raccoon: 'mapache|~tejón|~panda rojo|tanuki',
  otter: 'nutria|~foca|~castor|~morsa|~hurón|~comadreja|~león marino|~leona marina',
  mouse: 'ratón|rata|hámster|ratoncito|cobaya|cuy',
  squirrel: 'ardilla',
  hedgehog: 'erizo|~puercoespín',
  koala: 'koala',
  monkey: 'mono|mona|chimpancé|gorila|orangután|~perezoso|monito',
  pig: 'cerdo|cerda|cerdito|jabalí|puerco|chancho',
  cow: 'vaca|toro|buey|ternero|búfalo|~bisonte|~minotauro|becerro',
  sheep: 'oveja|cordero|carnero|~alpaca|borrego|~una llama|~las llamas',
  goat: 'cabra|cabrito|chivo|macho cabrío',
  deer: 'ciervo|cierva|venado|reno|alce|cervatillo|~gacela|corzo',
  horse: 'caballo|yegua|potro|~burro|~cebra|~mula|poni|corcel|~asno|~burrito',
  unicorn: 'unicornio|~pegaso',
  elephant: 'elefante|elefanta|mamut',
  penguin: 'pingüino|pingüina',
  bird: 'pájaro|cuervo|gorrión|paloma|gaviota|urraca|mirlo|golondrina|canario|~colibrí|ruiseñor|pajarito|petirrojo|jilguero|ave',
  parrot: 'loro|papagayo|guacamayo|cacatúa|periquito|cotorra|~tucán|lorito',
  duck: 'pato|pata|ganso|~cisne|patito|~flamenco rosa|~cigüeña|~garza|~pelícano|oca|~grulla',
  chicken: 'gallina|gallo|pollo|~pavo|~pavo real|pollito',
  eagle: 'águila|halcón|~fénix|~grifo|buitre|cóndor|gavilán',
  owl: 'búho|lechuza|tecolote|mochuelo',
  frog: 'rana|sapo|ranita',
  turtle: 'tortuga',
  snake: 'serpiente|cobra|pitón|~lagarto|~lagartija|~iguana|~camaleón|~salamandra|~ajolote|culebra',
  crocodile: 'cocodrilo|caimán',
  shark: 'tiburón',
  whale: 'ballena|delfín|orca',
  octopus: 'pulpo|~calamar|~medusa|kraken',
  robot: 'robot|androide|cíborg|ciborg|máquina|robotina|autómata',
  alien: 'alienígena|extraterrestre|marcian[oa]|alien',
  elf: 'elfo|elfa|élfic[oa]|semielfa?',
  vampire: 'vampiro|vampira|vampiresa|drácula',
  ghost: 'fantasma|espectro|espíritu|la llorona',
  angel: 'ángel|arcángel|valquiria',
  demon: 'demonio|demonia|diablo|diablesa|súcubo|diablilla',
  fairy: 'hada|ninfa|duendecilla',
  mermaid: 'sirena|tritón|sirenita',
  foxspirit: 'espíritu zorro|mujer zorro|kitsune|zorro de nueve colas|zorra de nueve colas',
  genie: 'genio de la lámpara|genia|djinn|genio azul|genio',
  orc: 'orco|orca guerrera|trol|goblin|ogro|ogresa|troll',
  dwarf: 'enan[oa]|gnomo|duende|hobbit',
  zombie: 'zombi|zombie|muerto viviente|frankenstein|no muerto',
};

export const jobs = {
  student: 'universitari[oa]|estudiante',
  idol: 'ídolo|estrella del pop|idol|estrella pop',
  teacher: 'profesora?|maestr[oa]|docente|catedrátic[oa]|profe',
  maid: 'sirvienta|criada|mayordomo|mucama|ama de llaves|ama de casa',
  knight:
    'caballero medieval|guerrer[oa]|paladín|caballera|caballero andante|viking[oa]|gladiadora?|conquistador|caballero cruzado',
  wizard: 'mag[oa]|bruj[oa]|hechicer[oa]|druida|alquimista|adivin[oa]|nigromante|vidente',
  doctor: 'médic[oa]|doctora?|cirujan[oa]|veterinari[oa]|dentista|farmacéutic[oa]|pediatra',
  artist: 'artista|pintora?|escultora?|ilustradora?|dibujante|muralista',
  potter: 'alfarer[oa]|ceramista',
  nurse: 'enfermer[oa]|paramédic[oa]|matrona|partera|cuidadora?|comadrona',
  chef: 'chef|cociner[oa]|carnicer[oa]|pescader[oa]|pizzer[oa]|taquer[oa]|parriller[oa]',
  singer: 'cantante|raper[oa]|cantautora?|estrella de rock|cantaora?|rockera|rockero',
  officeWorker:
    'oficinista|empresari[oa]|contable|contadora?|abogad[oa]|secretari[oa]|ejecutiv[oa]|banquer[oa]|gerente|directora?|polític[oa]|funcionari[oa]|recepcionista|arquitect[oa]|psicólog[oa]|economista|consultora?|administrativ[oa]',
  judge: 'juez|jueza|magistrad[oa]',
  shrineMaiden: 'sacerdotisa|miko',
  priest: 'sacerdote|cura|monja|monje|pastor evangélico|obispo|fraile|párroco|papa',
  detective: 'detective|investigadora?|espía|inspectora?|agente secret[oa]|comisari[oa]',
  pirate: 'pirata|corsari[oa]|bucaner[oa]',
  baker: 'panader[oa]|pasteler[oa]|reposter[oa]|churrer[oa]',
  barista: 'barista|camarer[oa]|meser[oa]|bartender|taberner[oa]|cantiner[oa]',
  seller: 'vendedora?|tender[oa]|comerciante|dependient[ea]|cajer[oa]|fruter[oa]|mercader|verduler[oa]',
  pilot: 'piloto|azafata|auxiliar de vuelo|aviadora?|azafato',
  driver: 'taxista|conductora?|camioner[oa]|chofer|chófer|maquinista|chofer de bus',
  police: 'policía|guardia|sheriff|guardaespaldas|agente de policía|guardia civil|vigilante|carabiner[oa]',
  soldier:
    'soldado|soldada|general|sargento|militar|comandante|coronel|mercenari[oa]|capitana del ejército|teniente|legionari[oa]',
  firefighter: 'bomber[oa]',
  builder: 'albañil|obrer[oa]|miner[oa]|obrero de la construcción|peón',
  farmer:
    'granjer[oa]|campesin[oa]|agricultora?|pastora?|ganader[oa]|viticultora?|apicultora?|jornaler[oa]|hortelan[oa]|labradora?',
  cowboy: 'vaquer[oa]|gauch[oa]|pistolero|charro|forajid[oa]',
  lumberjack: 'leñadora?',
  florist: 'florista|jardiner[oa]',
  librarian:
    'bibliotecari[oa]|librer[oa]|escritora?|autora?|poeta|novelista|poetisa|rata de biblioteca|ratón de biblioteca|historiadora?|filósof[oa]|traductora?|guionista',
  musician:
    'músic[oa]|guitarrista|pianista|violinista|dj|violonchelista|chelista|saxofonista|baterista|compositora?|mariachi|trompetista|director de orquesta|directora de orquesta|acordeonista|flautista',
  scientist:
    'científic[oa]|químic[oa]|inventora?|ingenier[oa]|investigadora científica|bióloga?|físic[oa]|matemátic[oa]|geólog[oa]|biólogo',
  astronomer: 'astrónom[oa]|astrofísic[oa]|astrólog[oa]',
  astronaut: 'astronauta|cosmonauta|capitán espacial|capitana espacial',
  athlete:
    'atleta|deportista|futbolista|boxeadora?|nadadora?|tenista|gimnasta|corredora?|ciclista|baloncestista|luchadora?|esquiadora?|escaladora?|patinadora?|entrenadora? personal|jugadora? de baloncesto|culturista',
  coach: 'entrenadora?|árbitr[oa]|profesora? de educación física',
  yogi: 'profesora? de yoga|instructora? de yoga|yogui|yoga',
  surfer: 'surfista|socorrista|surfer[oa]|salvavidas',
  diver: 'buzo profesional|buceadora?|submarinista',
  samurai: 'samurái|samurai|ninja|espadachín|asesin[oa]',
  fighter: 'karateca|judoca|artista marcial|maestr[oa] de kung fu|maestr[oa] de artes marciales',
  royal:
    'rey|reina|príncipe|princesa|emperador|emperatriz|duque|duquesa|conde|condesa|noble|faraón|sultán|marqués|marquesa|infanta',
  dancer: 'bailarina?|bailarín|actor|actriz|bailaora?|modelo|flamenca|bailadora',
  clown: 'payas[oa]|bufón|arlequín|mimo|artista de circo',
  photographer: 'fotógraf[oa]|periodista|reporter[oa]|cineasta|directora? de cine|camarógraf[oa]',
  programmer:
    'programadora?|hacker|desarrolladora?|gamer|informátic[oa]|streamer|youtuber|friki|ingenier[oa] de software',
  captain: 'capitán|capitana|mariner[oa]|farer[oa]|barquer[oa]|navegante|almirante|gondolero|timonel',
  fisher: 'pescadora?',
  mechanic: 'mecánic[oa]|fontaner[oa]|electricista|plomer[oa]|soldadora?|técnic[oa]|manitas',
  carpenter: 'carpinter[oa]|herrer[oa]|artesan[oa]|zapater[oa]|relojer[oa]|ebanista|luthier|orfebre',
  tailor: 'sastre|costurera|modista|peluquer[oa]|estilista|barbero|diseñadora? de moda|maquilladora?',
  postman: 'carter[oa]|repartidora?|mensajer[oa]',
  biker: 'motera?|motero|motociclista|punk|rocker[oa]|gótic[oa]|metaler[oa]|punki',
  archer: 'arquer[oa]|cazadora?|cazarrecompensas',
  explorer:
    'exploradora?|aventurer[oa]|arqueólog[oa]|viajer[oa]|guardabosques|montañer[oa]|excursionista|senderista|alpinista|mochiler[oa]|guía de montaña|buscador de tesoros',
  santa: 'papá noel|santa claus|san nicolás',
  bride: 'novia vestida|novia de blanco|vestida de novia',
};

export const moods = {
  open: 'riendo|ríe|risueñ[oa]|alegre|feliz|divertid[oa]|radiante|carcajada|content[oa]|enérgic[oa]|riéndose|gran sonrisa|sonrisa amplia|sonrisa de oreja a oreja|jovial|eufóric[oa]|emocionad[oa]|animad[oa]|sonrisa enorme|carcajadas',
  half: 'pícar[oa]|travies[oa]|segur[oa] de sí|burlón|burlona|coquet[oa]|orgullos[oa]|guiñando|guiña|confiad[oa]|media sonrisa|sonrisa torcida|socarrón|socarrona|chulo|desafiante|sonrisa pícara|seductora?',
  soft: 'sonrisa|sonriente|sonríe|sonriendo|dulce|amable|tímid[oa]|tiern[oa]|soñadora?|simpátic[oa]|cariños[oa]|bondados[oa]|cálid[oa]|sonrisa dulce|sonrisa cálida|sonrisa amable|vergonzos[oa]|afable',
  calm: 'tranquil[oa]|seren[oa]|relajad[oa]|pensativ[oa]|misterios[oa]|apacible|en calma|calmad[oa]|en paz|elegante y serena|meditando|sosegad[oa]',
  stern:
    'frí[oa]|seri[oa]|sever[oa]|dur[oa]|decidid[oa]|concentrad[oa]|estoic[oa]|distante|impasible|mirada fría|cara de pocos amigos|inexpresiv[oa]|desconfiad[oa]|estrict[oa]|intimidante|determinad[oa]|adust[oa]',
  sad: 'triste|melancólic[oa]|deprimid[oa]|afligid[oa]|solitari[oa]|llorando|llora|apenad[oa]|desconsolad[oa]|abatid[oa]|nostálgic[oa]|preocupad[oa]|con tristeza|desanimad[oa]|ojos tristes',
  angry:
    'enojad[oa]|enfadad[oa]|furios[oa]|gruñón|gruñona|molest[oa]|rabios[oa]|cabread[oa]|ceño fruncido|de mal humor|malhumorad[oa]|irritad[oa]|colérico|encabronad[oa]|iracund[oa]',
  tired:
    'cansad[oa]|agotad[oa]|somnolient[oa]|con sueño|exhaust[oa]|bostezando|rendid[oa]|aburrid[oa]|adormilad[oa]|desvelad[oa]|trasnochad[oa]',
  asleep: 'dormid[oa]|durmiendo|duerme|ojos cerrados|echando la siesta',
  surprised: 'sorprendid[oa]|asombrad[oa]|asustad[oa]|boquiabiert[oa]|atónit[oa]|impactad[oa]|con miedo',
};

export const yours = 'tu|tus|llevas|te queda|te sienta';
export const both =
  'nosotr[oa]s|los dos|las dos|tú y yo|juntos|juntas|nos|bailamos|vamos|hablamos|conmigo|nuestro|nuestra|estamos';
export const within = 'ventana|ventanilla';
export const places = {
  street:
    'calle|callejón|avenida|acera|pueblo|tiendas|ciudad|parada de autobús|plaza|puerta de casa|coche|taxi|porche|portal|en el portal',
  oldtown: 'casco antiguo|ciudad vieja|barrio chino|casco viejo|barrio antiguo|centro histórico|kioto',
  neon: 'neón|neones|ciberpunk|cyberpunk|ciudad futurista',
  city: 'rascacielos|gran ciudad|horizonte de la ciudad|tokio|nueva york|madrid|barcelona|buenos aires|ciudad de méxico|parís|bogotá|londres',
  rooftop: 'azotea|terraza|balcón|tejado',
  sea: 'mar|playa|océano|costa|isla|olas|nadar|surf*|orilla del mar|acantilado|malecón|caribe|mediterráneo',
  lake: 'lago|río|estanque|laguna|orilla del río|cascada|arroyo|ribera|pantano',
  harbour: 'puerto|muelle|barcos|faro|embarcadero|canal|venecia',
  mountains: 'montaña|andes|cumbre|senderismo|escalar|sierra|volcán|pirineos|cima|mar de nubes|monte',
  forest: 'bosque|selva|jungla|~árboles|~fogata|~tienda de campaña|~campamento|~hoguera|~acampar|~árbol',
  bamboo: 'bambú',
  park: 'parque|banco del parque|picnic|pasear|paseo|paseamos|zoológico|zoo|en un banco|parque infantil',
  blossoms: 'cerezo|flores de cerezo|primavera|almendros en flor',
  garden: 'jardín|invernadero|rosaleda|patio|patio andaluz|huerto|naranjos|huerta',
  meadow: 'prado|pradera|colina|flores|campo de flores|sabana|pampa|lavanda en flor|campo abierto|estepa',
  sunflowers: 'girasoles|campo de girasoles',
  field: 'campo|granja|rancho|arrozal|trigal|establo|cortijo|maizal|olivar|finca|corral',
  vineyard: 'viñedo|viñas|vendimia',
  snow: 'invierno|nevad[oa]|esquí|esquiar|glaciar|patinar sobre hielo|polo norte|ártico|antártida|iglú',
  cabin: 'cabaña|refugio de montaña|choza|casita de madera',
  desert: 'desierto|dunas|oasis|pirámides|egipto|sahara',
  market:
    'mercado|feria|festival|fiesta|verbena|noria|parque de atracciones|mercadillo|circo|puesto de|tianguis|carnaval|puesto callejero',
  shrine: 'santuario|templo|torii|pagoda',
  castle: 'castillo|palacio|reino|fortaleza|trono|muralla|alcázar',
  church: 'iglesia|catedral|capilla|convento|monasterio|altar',
  graveyard: 'cementerio|tumba|lápida|panteón|día de muertos|halloween',
  ruins: 'ruinas|mundo mágico|mundo de fantasía',
  cave: 'cueva|caverna|cristales|mina|gruta',
  underwater: 'bajo el agua|fondo del mar|arrecife|submarino mundo|bajo el mar',
  space: 'espacio|galaxia|planeta|cosmos|universo|marte',
  moon: 'en la luna|superficie lunar',
  clouds: 'sobre las nubes|entre las nubes',
  bridge: 'nave espacial|nave|estación espacial|cabina',
  deck: 'barco|cubierta|velero|yate|navegar|barca|timón|galeón|bote',
  stage: 'escenario|concierto|focos|karaoke|discoteca|teatro|tablao|ópera|club de jazz',
  stadium: 'estadio|campo de fútbol|cancha|pista de tenis|plaza de toros|pista de atletismo|canchas',
  room: 'salón|sala|habitación|casa|sofá|apartamento|película|en casa|sillón|alfombra|mecedora|piso',
  fireplace: 'chimenea|junto al fuego|al lado del fuego',
  bedroom: 'dormitorio|cama|pijama|dormir|recámara|alcoba',
  kitchen:
    'desayuno|hornear|cocina|cocinando|cocinar|cocinamos|receta|horno|salsa|pasta|paella|tortilla|fogones|guisando|estufa|comal',
  cafe: 'cafetería|un café|el café|tomar café|tomando café|salón de té',
  bar: 'bar|pub|cócteles|cóctel|vino|cerveza|barra del bar',
  tavern: 'taberna|posada|cantina|mesón|bodega',
  restaurant: 'restaurante|cena|velas|luz de las velas|taquería|cenar',
  bakery: 'panadería|pastelería|pan|obrador',
  flowershop: 'floristería|florería',
  library: 'biblioteca|librería|estanterías|rata de biblioteca|ratón de biblioteca|entre libros',
  classroom: 'aula|universidad|campus|pizarra|facultad|salón de clases|clase de universidad|pizarrón',
  office: 'oficina|escritorio|despacho|sala de reuniones',
  hospital: 'hospital|clínica|consultorio|farmacia|consulta médica',
  workshop: 'taller|forja|herramientas|carpintería|fragua|banco de trabajo|serrín|aserradero',
  garage: 'garaje|taller mecánico|taller de coches|cochera',
  studio: 'estudio de arte|galería|museo|caballete|un estudio|en el estudio|estudio de pintura',
  lab: 'laboratorio|pociones|poción',
  train: 'tren|metro|autobús|último tren|vagón|tranvía',
  station: 'estación|andén|aeropuerto|estación de tren|terminal de autobuses|estación de autobuses',
  gym: 'gimnasio|entrenar|entrenando',
  dojo: 'dojo|tatami|artes marciales|ceremonia del té',
  hall: 'salón de baile|mansión|villa|hotel|boda|baile de gala|juzgado|tribunal|gala',
  dungeon: 'mazmorra|calabozo|cripta|sótano|cárcel|celda|prisión',
  plain: 'fondo liso|fondo blanco|fondo gris|fondo neutro|fondo sencillo',
};
export const times = {
  night:
    'noche|nocturn[oa]|medianoche|luna|luna llena|estrellas|estrellad[oa]|último tren|noctámbul[oa]|ave nocturna|búho nocturno|madrugada',
  sunset:
    'atardecer|puesta de sol|ocaso|crepúsculo|amanecer|anochecer|al caer la tarde|esta tarde|por la tarde|de la tarde|buenas tardes|alba|hora dorada',
  day: 'mediodía|solead[oa]|sol|verano|de día|luz del día|día soleado|esta mañana|por la mañana|de la mañana|buenos días|buen tiempo|mañana',
};
export const weathers = {
  storm: 'tormenta|tempestad|relámpagos?|rayos y|truenos|huracán|temporal',
  rain: 'lluvia|lluvios[oa]|llueve|lloviendo|paraguas|llovizna|aguacero',
  snow: 'nieve|nevando|nieva|copos|ventisca|nevada',
  petals: 'pétalos',
  leaves: 'otoño|otoñal|hojas secas|hojas caídas|hojas de otoño',
  fog: 'niebla|neblina|bruma|brumos[oa]',
  fireworks: 'fuegos artificiales|nochevieja',
};
