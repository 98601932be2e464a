// What the painter understands in French; `en.mjs` says how such a table is read.
export const grammar = { spaced: true, before: false, articles: { woman: 'une|la', man: 'un|le' } };

export const people = {
  skins: ['fair', 'light', 'light', 'warm', 'olive', 'tan', 'brown', 'deep'],
  hairs: ['#241B22', '#4A2E24', '#6B4028', '#8A5A38', '#C9A262', '#A85030'],
  irises: ['#5A3A28', '#4E7FA8', '#5E8272', '#7A5A30'],
};

export const breaks =
  'et|avec|qui|portant|porte|dans|en|sur|sous|devant|derrière|au|aux|à|mais|tenant|tient|pendant|près';
export const not = "sans|pas|pas de|pas d'|jamais|aucun|aucune|ni|au lieu de|déteste|a perdu";

export const persons = {
  woman:
    'femme|femmes|dame|fille|elle|féminine?|reine|princesse|sorcière|serveuse|actrice|mamie|grand-mère|demoiselle|maman|magicienne|sirène|déesse|fée',
  man: 'homme|hommes|monsieur|garçon|il|masculin|roi|prince|serveur|acteur|papi|papy|grand-père|type|mec|gars|papa|sorcier|magicien|moine|majordome',
};
export const others =
  'père|mère|parents?|frère|sœur|soeur|amis?|amie|copain|copine|mari|fils|oncle|tante|famille|voisine?s?|patron|gens|clients?|patients?|invités|ennemis|élèves';
export const old =
  'vieux|vieil|vieille|âgée?s?|retraitée?|senior|mamie|papi|papy|grand-mère|grand-père|cinquant*|soixant*|septuagénaire|octogénaire|quatre-vingts|rides|ridée?';

export const colors = {
  silver: 'argentée?s?|argent|platine|cendrée?s?',
  grey: 'grise?s?|gris',
  white: 'blanc|blancs|blanches?|ivoire',
  black: 'noire?s?|ébène|corbeau',
  red: 'rouges?|écarlate|rubis|vermillon',
  wine: 'bordeaux|lie-de-vin|grenat',
  orange: 'orange|orangée?s?|cuivrée?s?|abricot',
  yellow: 'jaunes?|moutarde',
  gold: 'dorée?s?|or',
  green: 'verte?s?|émeraude|vert',
  teal: 'turquoise|bleu canard|cyan',
  blue: 'bleue?s?|bleu ciel|azur|saphir',
  navy: 'bleu marine|bleu foncé|bleu nuit|marine',
  purple: 'violette?s?|violet|mauve|lilas|lavande|pourpre',
  pink: 'roses?|rose|fuchsia',
  brown: 'marron|brune?s?|châtains?|châtaigne|chocolat|noisette|bruns?',
  beige: 'beiges?|crème|sable|camel|écru',
};
export const hairColors = {
  blond: 'blonde?s?',
  ginger: 'rousse?s?|roux|rouquine?|auburn',
  brown: 'brunette|châtain',
  dark: 'aux cheveux noirs|cheveux foncés',
  silver: 'cheveux gris|cheveux blancs|poivre et sel',
};
export const eyeColors = { amber: 'ambre|ambrés?' };
export const lengths = {
  long: 'longs?|longues?',
  short: 'courts?|courtes?',
  dark: 'foncée?s?|sombres?',
  light: 'claire?s?|pâles?',
};
export const things = {
  hair: 'cheveux|chevelure|mèches',
  eyes: 'yeux|œil|oeil|regard',
  skin: 'peau|teint',
  lips: 'lèvres|rouge à lèvres',
  fur: 'pelage|fourrure|écailles|plumage|plumes',
};
export const hairStyles = {
  curly: 'bouclée?s?|frisée?s?|boucles|crépus?',
  wavy: 'ondulée?s?|ondulations',
  braid: 'tresse|natte|tressés',
  braids: 'tresses|nattes',
  twintails: 'couettes',
  ponytail: 'queue de cheval|queue-de-cheval',
  bun: 'chignon|cheveux relevés',
  bob: 'carré|coupe au carré|mi-longs',
  fringe: 'frange',
  afro: 'afro',
  locs: 'dreadlocks|dreads|locks',
  bald: 'chauve|crâne rasé|crâne chauve',
  tousled: 'ébouriffés?|en bataille|décoiffée?s?|hirsutes?|en désordre',
  back: 'plaqués en arrière|gominés',
  crew: 'cheveux ras|coupe en brosse|cheveux rasés',
};
export const skins = {
  fair: 'porcelaine',
  tan: 'bronzée?|hâlée?|mate|maghrébine?|latine?',
  dark: 'africaine?|peau noire',
  light: 'asiatique|japonaise?|coréenne?',
};
export const glasses = {
  round: 'lunettes|lunettes rondes',
  square: 'lunettes carrées|lunettes rectangulaires',
  sun: 'lunettes de soleil',
  patch: "cache-œil|borgne|bandeau sur l'œil|cache-oeil",
};
export const beards = {
  full: 'barbe|barbu',
  stubble: 'barbe de trois jours|mal rasé|barbe naissante',
  moustache: 'moustache|moustachu',
  goatee: 'bouc|barbichette',
};
export const freckles = 'taches de rousseur|tâches de rousseur';

export const clothes = {
  tee: 't-shirt|tee-shirt|débardeur',
  sweater: 'pull|chandail|tricot|pull-over',
  turtleneck: 'col roulé',
  shirt: 'chemise',
  blouse: 'chemisier|blouse',
  suit: 'costume|cravate|tailleur',
  tuxedo: 'smoking|nœud papillon|noeud papillon',
  blazer: 'blazer|veston',
  coat: 'manteau|pardessus',
  trench: 'trench|imperméable|ciré|trench-coat',
  labcoat: 'blouse blanche|blouse de médecin',
  scrubs: "tenue d'infirmière|tenue de bloc",
  cloak: 'cape à capuche|capuchon|pèlerine',
  robe: 'robe de sorcier|robe de mage|toge',
  cape: 'cape',
  cardigan: 'gilet en laine|cardigan',
  vest: 'gilet',
  hoodie: 'sweat|sweat à capuche|sweatshirt|hoodie',
  jacket: 'veste|blouson|parka|veste en jean',
  leather: 'veste en cuir|blouson en cuir|perfecto|cuir',
  fleece: 'polaire|survêtement|jogging',
  jersey: 'maillot',
  apron: 'tablier',
  overall: 'salopette',
  dress: 'robe|jupe',
  kimono: 'kimono|yukata',
  hanbok: 'hanbok',
  cheongsam: 'cheongsam|qipao|robe chinoise',
  aodai: 'ao dai',
  kebaya: 'kebaya',
  kaftan: 'caftan|abaya|djellaba',
  sari: 'sari',
  poncho: 'poncho',
  armour: 'armure|cotte de mailles',
  uniform: 'uniforme',
  techwear: 'techwear|combinaison spatiale|combinaison',
  stripes: 'marinière|rayée?|à rayures',
  check: 'à carreaux|chemise de bûcheron',
};
export const hats = {
  panama: 'chapeau|feutre|chapeau de cow-boy',
  beret: 'béret',
  beanie: 'bonnet',
  cap: 'casquette',
  straw: 'chapeau de paille|capeline',
  wizard: 'chapeau pointu|chapeau de sorcière|chapeau de sorcier|chapeau de magicien',
  crown: 'couronne',
  tiara: 'diadème|tiare',
  helmet: 'casque',
  headphones: 'écouteurs|casque audio',
  headband: 'serre-tête|bandeau',
  flower: 'fleur dans les cheveux|fleurs dans les cheveux',
  ribbon: 'ruban',
  turban: 'turban',
  catears: 'oreilles de chat',
  bunny: 'oreilles de lapin',
  horns: 'cornes|cornue?',
  hijab: 'hijab|voile|foulard sur la tête|voilée',
};
export const more = {
  scarf: 'écharpe|foulard',
  earrings: "boucles? d'oreilles?|créoles",
  pearls: 'perles|collier|collier de perles',
  pointed: 'oreilles pointues',
};
export const has = {
  cat: 'chat|chaton|chatte',
  bird: 'perroquet|oiseau',
  mug: 'tasse|mug|thé|chocolat chaud|chocolats chauds|vin chaud',
  camera: 'appareil photo',
  guitar: 'guitare',
  sword: 'épée|sabre|katana',
  pack: 'sac à dos',
  bag: 'sac|sac à main|sacoche',
  bouquet: 'bouquet|roses rouges',
  lantern: 'lanterne|torche',
  book: 'livres?|roman',
  staff: 'bâton|baguette magique|baguette',
  mic: 'micro|microphone',
};

export const kinds = {
  dragon: 'dragon|dragonne',
  fox: 'renard|renarde',
  wolf: 'loup|louve|loup-garou',
  dog: 'chien|chienne|chiot',
  cat: 'chat|chatte|matou',
  tiger: 'tigre|tigresse',
  lion: 'lion|lionne',
  rabbit: 'lapin|lapine|lièvre',
  bear: 'ours|ourse',
  panda: 'panda',
  robot: 'robot|androïde|cyborg|machine',
  owl: 'hibou|chouette',
  frog: 'grenouille|crapaud',
  alien: 'extraterrestre|alien|martienne?',
  elf: 'elfe|elfique',
  vampire: 'vampire|vampiresse',
  ghost: 'fantôme|spectre|revenante?',
  angel: 'ange',
  demon: 'démone?|diable|diablesse|succube',
  fairy: 'fée|lutine?',
  mermaid: 'sirène|triton',
};

export const jobs = {
  student: 'étudiante?|étudiant en *',
  idol: 'idole|pop star|popstar',
  teacher: 'professeure?|prof|enseignante?|maître de conférences',
  maid: 'femme de chambre|bonne|majordome|servante|soubrette',
  knight: 'chevalier|chevalière|guerrier|guerrière|paladin',
  wizard: 'magicienne?|sorcier|sorcière|mage|enchanteresse|enchanteur',
  doctor: 'médecin|docteure?|chirurgienne?|vétérinaire',
  artist: 'artiste|peintre|sculpteur|sculptrice',
  nurse: 'infirmière?|infirmier|ambulancière?',
  chef: 'chef|cheffe|cuisinière?|cuisinier',
  singer: 'chanteur|chanteuse|rappeur|rappeuse',
  officeWorker: "employée? de bureau|homme d'affaires|femme d'affaires|comptable|avocate?|secrétaire|cadre",
  shrineMaiden: 'prêtresse|miko',
  detective: 'détective|enquêteur|enquêtrice|espionne?|inspecteur|inspectrice',
  pirate: 'pirate|corsaire|flibustier',
  baker: 'boulangère?|boulanger|pâtissière?|pâtissier',
  barista: 'barista|serveur|serveuse|barman|barmaid',
  pilot: "pilote|hôtesse de l'air|steward",
  police: 'policière?|policier|gendarme|shérif|garde',
  farmer: 'fermière?|fermier|paysanne?|bergère?|berger|agriculteur|agricultrice|vigneronne?',
  florist: 'fleuriste|jardinière?|jardinier',
  librarian: 'bibliothécaire|libraire|écrivaine?|auteure?|autrice|poète|poétesse|romancière?|romancier',
  musician: 'musicienne?|guitariste|pianiste|violoniste|dj',
  scientist: 'scientifique|chercheur|chercheuse|chimiste|inventeur|inventrice|ingénieure?',
  astronaut: 'astronaute|cosmonaute|spationaute|capitaine de vaisseau spatial',
  athlete: 'athlète|sportive?|sportif|footballeur|footballeuse|boxeur|boxeuse|nageur|nageuse|coach',
  samurai: 'samouraï|samurai|ninja',
  royal: 'roi|reine|prince|princesse|empereur|impératrice|duc|duchesse',
  dancer: 'danseur|danseuse|ballerine|acteur|actrice|comédienne?',
  photographer: 'photographe|journaliste|reporter',
  programmer: 'programmeur|programmeuse|développeur|développeuse|hacker|hackeuse|gamer|gameuse',
  captain: 'capitaine|marin|pêcheur|matelot',
  mechanic: 'mécanicienne?|menuisière?|menuisier|forgeronne?|artisane?|charpentier',
  explorer:
    'explorateur|exploratrice|aventurière?|aventurier|archéologue|voyageur|voyageuse|randonneur|randonneuse',
};

export const moods = {
  open: 'rit|riant|rieuse|rieur|joyeuse?|joyeux|heureuse?|heureux|souriant largement|enjouée?|pleine? de vie|gaie?|éclate de rire',
  half: "malicieuse?|malicieux|espiègle|confiante?|taquine?|narquoise?|narquois|coquine?|fière?|fier|clin d'œil",
  calm: 'froide?|calme|sérieuse?|sérieux|triste|mélancolique|sévère|fatiguée?|mystérieuse?|mystérieux|en colère|stoïque',
  soft: 'sourire|souriante?|sourit|douce?|doux|gentille?|timide|rêveuse?|rêveur|tendre|aimable',
};

export const yours = 'ton|ta|tes|votre|vos|tu portes|te va';
export const within = 'fenêtres?';
export const places = {
  street: 'rue|rues|ruelle|boulevard|avenue|trottoir|ville|magasins',
  oldtown: 'vieille ville|vieux quartier|quartier chinois',
  neon: 'néons?|cyberpunk|ville futuriste',
  city: 'grande ville|gratte-ciel|métropole|paris|tokyo|new york',
  rooftop: 'toit|toits|terrasse|balcon',
  sea: 'mer|plage|océan|île|vagues|bord de mer|nager|surf*|la côte',
  lake: 'lac|rivière|étang|fleuve',
  harbour: 'port|quai|bateaux|quais|la seine|canal',
  mountains: 'montagnes?|alpes|sommet|randonnée|escalade',
  forest: 'forêt|jungle|arbres|les bois|un bois|le bois|au bois|sous-bois|feu de camp|tente|campement|camp',
  bamboo: 'bambous?',
  park: 'parc|banc|pique-nique|promen*|balade|balader|zoo',
  blossoms: 'cerisiers?|fleurs de cerisier|printemps',
  garden: 'jardin|roseraie|une serre|la serre',
  meadow: 'prairie|pré|champ de fleurs|collines?|campagne|fleurs',
  sunflowers: 'tournesols?',
  field: 'champs?|ferme|vignes|vignoble|rizière',
  snow: 'hiver|enneigée?s?|ski|patinoire|glacier',
  desert: 'désert|dunes|oasis',
  market:
    "fête foraine|festival|foire|le marché|un marché|au marché|marché de noël|fête du village|fête de la musique|grande roue|parc d'attractions",
  shrine: 'sanctuaire|temple|torii|pagode',
  castle: 'château|palais|royaume|forteresse|médiéval*',
  ruins: 'ruines|monde magique|monde fantastique',
  cave: 'grotte|caverne|cristaux|une mine|la mine',
  space: 'espace|galaxie|planètes?|cosmos|univers',
  bridge: 'vaisseau spatial|vaisseau|station spatiale|cockpit',
  deck: 'navire|bateau|voilier|pont du bateau|yacht',
  stage: 'scène|concert|projecteurs?|karaoké|discothèque|théâtre|danser',
  room: 'salon|chambre|maison|canapé|appartement|cheminée|film|chez elle|chez lui|à la maison|chez moi|chez toi',
  bedroom: 'chambre à coucher|pyjama|dormir|au lit|le lit|un lit|mon lit|ton lit|son lit',
  kitchen: 'petit déjeuner|cuisin*|recette|pâtes|sauce|gâteau|crêpes|casserole|poêle|au four',
  cafe: 'café|salon de thé|bistrot',
  bar: 'bar|pub|cocktails?|vin|bière',
  tavern: 'taverne|auberge',
  restaurant: 'restaurant|dîner|bougies|chandelles',
  bakery: 'boulangerie|pâtisserie|pain',
  flowershop: 'boutique de fleurs|magasin de fleurs',
  library: 'bibliothèque|librairie|étagères',
  classroom: 'amphithéâtre|université|fac|campus|tableau noir',
  office: 'bureau|salle de réunion',
  hospital: 'hôpital|clinique|cabinet médical',
  workshop: 'garage|forge|outils|atelier de *',
  studio: 'atelier|galerie|musée|chevalet',
  lab: 'laboratoire|potions?',
  train: 'train|métro|bus|gare|dernier train',
  gym: 'salle de sport|gym|musculation',
  dojo: 'dojo|tatami|arts martiaux|cérémonie du thé',
  hall: 'salle de bal|manoir|villa|hôtel|mariage|bal',
  dungeon: 'donjon|cachot|crypte|cave',
  plain: 'fond uni|fond blanc|fond gris|fond neutre',
};
export const times = {
  night: 'nuit|nocturne|minuit|lune|étoiles|étoilée?|clair de lune|dernier train',
  sunset: 'coucher du soleil|coucher de soleil|soir|soirée|crépuscule|aube|lever du soleil|automne|bonsoir',
  day: "matin|midi|après-midi|ensoleillée?|soleil|en plein jour|en été|l'été|cet été|d'été|il fait beau|beau temps",
};
export const weathers = {
  rain: 'pluie|pluvieuse?|pluvieux|pleut|orage|parapluie|averse',
  snow: 'neige|enneigée?|flocons',
  petals: 'pétales',
  fog: 'brouillard|brume|brumeuse?|brumeux',
  fireworks: "feux d'artifice|feu d'artifice",
};
