// What the painter understands in Spanish; `en.mjs` says how such a table is read.
export const grammar = { spaced: true, before: false, articles: { woman: 'una|la', man: 'un|el' } };

export const people = {
  skins: ['light', 'warm', 'warm', 'olive', 'tan', 'tan', 'brown', 'deep'],
  hairs: ['#241B22', '#2B2024', '#4A2E24', '#6B4028', '#8A5A38', '#C9A262'],
  irises: ['#5A3A28', '#4A2F20', '#5E8272', '#7A5A30'],
};

export const breaks =
  'y|e|con|que|quien|vestid[oa]|lleva|llevando|en|sobre|bajo|ante|tras|junto|pero|sosteniendo|sostiene|mientras|al|de pie|sentad[oa]';
export const not = 'sin|no|nunca|ningún|ninguna|ni|odia|perdió|en vez de|en lugar de';

export const persons = {
  woman:
    'mujer|mujeres|chica|muchacha|señora|señorita|dama|ella|femenin[oa]|reina|princesa|bruja|camarera|mesera|actriz|abuela|abuelita|mamá|hechicera|sirena|diosa|hada',
  man: 'hombre|hombres|chico|muchacho|señor|caballero|él|masculino|rey|príncipe|camarero|mesero|actor|abuelo|abuelito|tipo|papá|mago|hechicero|monje|mayordomo',
};
export const others =
  'padre|madre|padres|hermanos?|hermanas?|amig[oa]s?|novi[oa]|marido|espos[oa]|hij[oa]s?|tí[oa]s?|familia|vecin[oa]s?|jef[ea]|gente|clientes?|pacientes?|invitados|enemigos|alumn[oa]s';
export const old =
  'viej[oa]s?|ancian[oa]s?|mayor|jubilad[oa]|abuel*|cincuent*|sesent*|setent*|ochent*|arrugas|arrugad[oa]';

export const colors = {
  silver: 'platead[oa]s?|plata|platino|cenizos?',
  grey: 'gris|grises|canos[oa]?|canas',
  white: 'blanc[oa]s?|marfil',
  black: 'negr[oa]s?|azabache',
  red: 'roj[oa]s?|escarlata|carmesí|rubí',
  wine: 'granate|vino tinto|burdeos|borgoña|rojo vino',
  orange: 'naranjas?|anaranjad[oa]s?|cobriz[oa]s?',
  yellow: 'amarill[oa]s?|mostaza',
  gold: 'dorad[oa]s?|oro',
  green: 'verdes?|esmeralda',
  teal: 'turquesa|celeste|cian',
  blue: 'azul|azules|zafiro',
  navy: 'azul marino|azul oscuro',
  purple: 'morad[oa]s?|violeta|lila|lavanda|púrpura',
  pink: 'rosas?|rosad[oa]s?|fucsia',
  brown: 'marrón|marrones|castañ[oa]s?|café|chocolate|avellana|pard[oa]s?',
  beige: 'beige|crema|arena|camel',
};
export const hairColors = {
  blond: 'rubi[oa]s?|güer[oa]',
  ginger: 'pelirroj[oa]s?',
  brown: 'morena|moreno',
  dark: 'pelinegr[oa]',
  silver: 'canos[oa]|peliblanc[oa]|pelo canoso',
};
export const eyeColors = { amber: 'ámbar|miel' };
export const lengths = {
  long: 'larg[oa]s?',
  short: 'cort[oa]s?',
  dark: 'oscur[oa]s?',
  light: 'clar[oa]s?|pálid[oa]s?',
};
export const things = {
  hair: 'pelo|cabellos?|cabellera|melena',
  eyes: 'ojos?|mirada',
  skin: 'piel|tez',
  lips: 'labios|pintalabios',
  fur: 'pelaje|escamas|plumas|plumaje',
};
export const hairStyles = {
  curly: 'rizad[oa]s?|rizos|chin[oa]s|crespos?',
  wavy: 'ondulad[oa]s?|ondas',
  braid: 'trenza|trenzad[oa]',
  braids: 'trenzas',
  twintails: 'dos coletas|coletas',
  ponytail: 'coleta|cola de caballo',
  bun: 'moño|recogido|chongo',
  bob: 'melena corta|media melena|corte bob|hasta los hombros',
  fringe: 'flequillo|fleco',
  afro: 'afro',
  locs: 'rastas',
  bald: 'calv[oa]|cabeza rapada|pelón',
  tousled: 'despeinad[oa]s?|alborotad[oa]s?|revuelt[oa]s?|desordenad[oa]s?',
  back: 'peinado hacia atrás|engominado',
  crew: 'rapad[oa]|pelo al ras|muy corto',
};
export const skins = {
  fair: 'porcelana',
  tan: 'bronceada?|bronceado|trigueñ[oa]|latin[oa]|piel morena',
  dark: 'african[oa]|piel negra',
  light: 'asiátic[oa]|japonés|japonesa|corean[oa]',
};
export const glasses = {
  round: 'gafas|lentes|anteojos',
  square: 'gafas cuadradas|lentes cuadrados|gafas de pasta',
  sun: 'gafas de sol|lentes de sol',
  patch: 'parche|tuert[oa]|parche en el ojo',
};
export const beards = {
  full: 'barba|barbud[oa]',
  stubble: 'barba de tres días|sin afeitar',
  moustache: 'bigote|bigotes',
  goatee: 'perilla|chivo|candado',
};
export const freckles = 'pecas|pecos[oa]';

export const clothes = {
  tee: 'camiseta|playera|remera|polera',
  sweater: 'suéter|jersey de punto|jersey|pulóver|chompa',
  turtleneck: 'cuello alto|cuello de tortuga|cuello vuelto',
  shirt: 'camisa',
  blouse: 'blusa',
  suit: 'traje|corbata',
  tuxedo: 'esmoquin|pajarita|smoking',
  blazer: 'americana|blazer|saco',
  coat: 'abrigo',
  trench: 'gabardina|impermeable',
  labcoat: 'bata blanca|bata|bata de laboratorio',
  scrubs: 'pijama quirúrgico|uniforme de enfermer[oa]',
  cloak: 'capa con capucha|manto',
  robe: 'túnica|toga',
  cape: 'capa',
  cardigan: 'cárdigan|rebeca|chaqueta de punto',
  vest: 'chaleco',
  hoodie: 'sudadera|capucha|buzo',
  jacket: 'chaqueta|chamarra|cazadora|campera|parka|chaqueta vaquera|cazadora vaquera|vaqueros',
  leather: 'chaqueta de cuero|cazadora de cuero|chamarra de cuero|campera de cuero',
  fleece: 'chándal|forro polar',
  jersey: 'camiseta de fútbol|ropa deportiva',
  apron: 'delantal|mandil',
  overall: 'peto|overol|mono vaquero',
  dress: 'vestido|falda',
  kimono: 'kimono|quimono|yukata',
  hanbok: 'hanbok',
  cheongsam: 'cheongsam|qipao|vestido chino',
  aodai: 'ao dai',
  kebaya: 'kebaya',
  kaftan: 'caftán|abaya',
  sari: 'sari',
  poncho: 'poncho|sarape',
  armour: 'armadura|cota de malla',
  uniform: 'uniforme',
  techwear: 'traje espacial|techwear',
  stripes: 'a rayas|de rayas|rayad[oa]',
  check: 'a cuadros|de cuadros|camisa de leñador',
};
export const hats = {
  panama: 'sombrero|sombrero vaquero',
  beret: 'boina',
  beanie: 'gorro|gorro de lana',
  cap: 'gorra|cachucha',
  straw: 'sombrero de paja|pamela',
  wizard: 'sombrero puntiagudo|sombrero de bruj[oa]|sombrero de mago|gorro de mago',
  crown: 'corona',
  tiara: 'tiara|diadema de diamantes',
  helmet: 'casco',
  headphones: 'auriculares|audífonos|cascos',
  headband: 'diadema|cinta en el pelo|vincha',
  flower: 'flor en el pelo|flores en el pelo|flor en el cabello',
  ribbon: 'lazo|moño rojo|cinta',
  turban: 'turbante',
  catears: 'orejas de gat[oa]',
  bunny: 'orejas de conej[oa]',
  horns: 'cuernos',
  hijab: 'hiyab|velo|hijab|pañuelo en la cabeza',
};
export const more = {
  scarf: 'bufanda|pañuelo|chalina',
  earrings: 'pendientes?|aretes?|aros',
  pearls: 'perlas|collar',
  pointed: 'orejas puntiagudas',
};
export const has = {
  cat: 'gato|gata|gatito',
  bird: 'loro|pájaro|papagayo',
  mug: 'taza|un té|taza de té|chocolate caliente',
  camera: 'cámara',
  guitar: 'guitarra',
  sword: 'espada|sable|katana',
  pack: 'mochila',
  bag: 'bolso|bolsa|cartera',
  bouquet: 'ramo|ramo de flores',
  lantern: 'farol|linterna|antorcha',
  book: 'libros?|novela',
  staff: 'bastón|varita|báculo',
  mic: 'micrófono',
};

export const kinds = {
  dragon: 'dragón|dragona|dragones',
  fox: 'zorro|zorra|zorrito',
  wolf: 'lobo|loba|hombre lobo',
  dog: 'perro|perra|perrito|cachorro',
  cat: 'gato|gata|gatito',
  tiger: 'tigre|tigresa',
  lion: 'león|leona',
  rabbit: 'conejo|coneja|conejito|liebre',
  bear: 'oso|osa|osito',
  panda: 'panda|oso panda',
  robot: 'robot|androide|cíborg|ciborg|máquina',
  owl: 'búho|lechuza|tecolote',
  frog: 'rana|sapo',
  alien: 'alienígena|extraterrestre|marcian[oa]|alien',
  elf: 'elfo|elfa|élfic[oa]',
  vampire: 'vampiro|vampira|vampiresa',
  ghost: 'fantasma|espectro|espíritu',
  angel: 'ángel',
  demon: 'demonio|demonia|diablo|diablesa|súcubo',
  fairy: 'hada',
  mermaid: 'sirena|tritón',
};

export const jobs = {
  student: 'universitari[oa]|estudiante',
  idol: 'ídolo|estrella del pop|idol',
  teacher: 'profesora?|maestr[oa]|docente|catedrátic[oa]',
  maid: 'sirvienta|criada|mayordomo|mucama',
  knight: 'caballero medieval|guerrer[oa]|paladín|caballera|caballero andante',
  wizard: 'mag[oa]|bruj[oa]|hechicer[oa]',
  doctor: 'médic[oa]|doctora?|cirujan[oa]|veterinari[oa]',
  artist: 'artista|pintora?|escultora?',
  nurse: 'enfermer[oa]|paramédic[oa]',
  chef: 'chef|cociner[oa]',
  singer: 'cantante|rapero|rapera|cantautora?',
  officeWorker: 'oficinista|empresari[oa]|contable|contadora?|abogad[oa]|secretari[oa]|ejecutiv[oa]',
  shrineMaiden: 'sacerdotisa|miko',
  detective: 'detective|investigadora?|espía|inspectora?',
  pirate: 'pirata|corsari[oa]|bucanero',
  baker: 'panader[oa]|pasteler[oa]|reposter[oa]',
  barista: 'barista|camarer[oa]|meser[oa]|bartender',
  pilot: 'piloto|azafata|auxiliar de vuelo',
  police: 'policía|guardia|sheriff',
  farmer: 'granjer[oa]|campesin[oa]|agricultora?|pastora?|vaquer[oa]|ganader[oa]',
  florist: 'florista|jardiner[oa]',
  librarian: 'bibliotecari[oa]|librer[oa]|escritora?|autora?|poeta|novelista',
  musician: 'músic[oa]|guitarrista|pianista|violinista|dj',
  scientist: 'científic[oa]|químic[oa]|inventora?|ingenier[oa]',
  astronaut: 'astronauta|cosmonauta|capitán espacial|capitana espacial',
  athlete: 'atleta|deportista|futbolista|boxeadora?|nadadora?|entrenadora?',
  samurai: 'samurái|samurai|ninja',
  royal: 'rey|reina|príncipe|princesa|emperador|emperatriz|duque|duquesa',
  dancer: 'bailarina?|bailarín|actor|actriz|bailaora?',
  photographer: 'fotógraf[oa]|periodista|reporter[oa]',
  programmer: 'programadora?|hacker|desarrolladora?|gamer|informátic[oa]',
  captain: 'capitán|capitana|marinero|marinera|pescadora?',
  mechanic: 'mecánic[oa]|carpinter[oa]|herrer[oa]|artesan[oa]',
  explorer: 'exploradora?|aventurer[oa]|arqueólog[oa]|viajer[oa]|guardabosques',
};

export const moods = {
  open: 'riendo|ríe|risueñ[oa]|alegre|feliz|divertid[oa]|radiante|carcajada|contenta?|contento|enérgic[oa]',
  half: 'pícar[oa]|travies[oa]|segur[oa] de sí|burlon[a]?|burlón|coquet[oa]|orgullos[oa]|guiñ*',
  calm: 'frí[oa]|seri[oa]|tranquil[oa]|triste|melancólic[oa]|sever[oa]|cansad[oa]|misterios[oa]|enojad[oa]|enfadad[oa]|serena?|sereno',
  soft: 'sonrisa|sonriente|sonríe|dulce|amable|tímid[oa]|tiern[oa]|soñadora?|simpátic[oa]',
};

export const yours = 'tu|tus|llevas|te queda|te sienta';
export const within = 'ventanas?|ventanilla';
export const places = {
  street: 'calles?|callejón|avenida|acera|pueblo|tiendas|ciudad',
  oldtown: 'casco antiguo|ciudad vieja|barrio chino|casco viejo',
  neon: 'neón|neones|ciberpunk|cyberpunk|ciudad futurista',
  city: 'rascacielos|gran ciudad|horizonte de la ciudad|tokio|nueva york|madrid|barcelona',
  rooftop: 'azotea|terraza|balcón|tejado',
  sea: 'mar|playa|océano|costa|isla|olas|nadar|surf*',
  lake: 'lago|río|estanque|laguna',
  harbour: 'puerto|muelle|barcos',
  mountains: 'montañas?|andes|cumbre|senderismo|escalar|sierra',
  forest: 'bosque|selva|jungla|árboles|fogata|tienda de campaña|campamento',
  bamboo: 'bambú',
  park: 'parque|banco del parque|picnic|pasear|paseo|paseamos|zoológico',
  blossoms: 'cerezos?|flores de cerezo|primavera',
  garden: 'jardín|invernadero|rosaleda',
  meadow: 'prado|pradera|colinas?|flores|campo de flores',
  sunflowers: 'girasol|girasoles',
  field: 'campo|granja|viñedo|rancho|arrozal',
  snow: 'invierno|nevad[oa]|esquí|esquiar|glaciar|patinar',
  desert: 'desierto|dunas|oasis',
  market: 'mercado|feria|festival|fiesta|verbena|noria|parque de atracciones',
  shrine: 'santuario|templo|torii|pagoda',
  castle: 'castillo|palacio|reino|fortaleza|medieval',
  ruins: 'ruinas|mundo mágico|mundo de fantasía',
  cave: 'cueva|caverna|cristales|mina',
  space: 'espacio|galaxia|planetas?|cosmos|universo',
  bridge: 'nave espacial|nave|estación espacial|cabina',
  deck: 'barco|cubierta|velero|yate|navegar',
  stage: 'escenario|concierto|focos|karaoke|discoteca|teatro|bailar|bailando',
  room: 'salón|sala|habitación|casa|sofá|apartamento|chimenea|película|en casa',
  bedroom: 'dormitorio|cama|pijama|dormir|recámara',
  kitchen: 'desayuno|hornear|cocin*|receta|horno|salsa|pasta|paella|tortilla|sartén',
  cafe: 'cafetería|un café|el café|tomar café|tomando café',
  bar: 'bar|pub|cócteles|cóctel|vino|cerveza',
  tavern: 'taberna|posada|cantina',
  restaurant: 'restaurante|cena|velas|luz de las velas',
  bakery: 'panadería|pastelería|pan',
  flowershop: 'floristería|florería',
  library: 'biblioteca|librería|estanterías',
  classroom: 'aula|universidad|campus|pizarra|facultad',
  office: 'oficina|escritorio|despacho|sala de reuniones',
  hospital: 'hospital|clínica|consultorio',
  workshop: 'taller|garaje|forja|herramientas',
  studio: 'estudio de arte|galería|museo|caballete|un estudio|en el estudio',
  lab: 'laboratorio|pociones|poción',
  train: 'tren|metro|autobús|último tren',
  gym: 'gimnasio|entrenar|entrenando',
  dojo: 'dojo|tatami|artes marciales|ceremonia del té',
  hall: 'salón de baile|mansión|villa|hotel|boda|baile de gala',
  dungeon: 'mazmorra|calabozo|cripta|sótano',
  plain: 'fondo liso|fondo blanco|fondo gris|fondo neutro',
};
export const times = {
  night: 'noche|nocturn[oa]|medianoche|luna|estrellas|estrellad[oa]|último tren',
  sunset:
    'atardecer|puesta de sol|ocaso|crepúsculo|amanecer|otoño|esta tarde|por la tarde|de la tarde|buenas tardes',
  day: 'mediodía|solead[oa]|sol|verano|de día|luz del día|día soleado|esta mañana|por la mañana|de la mañana|buenos días|buen tiempo',
};
export const weathers = {
  rain: 'lluvia|lluvios[oa]|llueve|lloviendo|tormenta|paraguas',
  snow: 'nieve|nevando|nieva|copos',
  petals: 'pétalos',
  fog: 'niebla|neblina|bruma',
  fireworks: 'fuegos artificiales',
};
