// What the painter understands in French; `en.mjs` says how such a table is read.
export const grammar = {
  spaced: true,
  before: false,
  after: '(?:e?s|e|x)?',
  many: /[sx]$/,
  endings: {
    woman:
      /^(?:sage-)?femme|(?:[eé]e|euse|ere|eure|[eo]nne|trice|[eu]sse|ive|[ao]nde|rde|ude|[nr]te|ui?te|[aiu]ne|ette|lle|ouce|ale|ise|cheffe|anche)s?$/,
    man: /^homme|(?:eur|er|ien|on|teur|oux|if|and|ond|ent|ant|in|et|el|eux|un|an|ais|ois|ard|u|it|al|ef|ot)s?$/,
  },
  articles: { woman: /(?:^| )(?:une|la|ma|elle)(?: |$)/, man: /(?:^| )(?:un|le|mon|il)(?: |$)/ },
  like: /\b(?:comme|tel|telle)(?: une?| le| la| l')? ?§/,
  headed: /§ [^,]{0,12}sur (?:la|sa) tete/,
  held: /\b(?:tenant|tient)(?: (?:son|un|le))? §|§ (?:sous|a|dans|autour) [^,]{0,10}(?:bras|main|mains|cou)\b/,
  carries: /\b(?:tenant|tient|portant|porte|chevauchant|chevauche)\b/g,
};

export const people = {
  skins: ['fair', 'light', 'light', 'warm', 'olive', 'tan', 'brown', 'deep'],
  hairs: ['#241B22', '#4A2E24', '#6B4028', '#8A5A38', '#C9A262', '#A85030'],
  irises: ['#5A3A28', '#4E7FA8', '#5E8272', '#7A5A30'],
};

export const breaks =
  'et|avec|qui|portant|porte|dans|en|sur|sous|devant|derrière|au|aux|à|mais|tenant|tient|pendant|près|assise?s?|debout|vêtue?s?|habillée?s?|par|pour|entre|chez|contre|depuis|autour|regardant|vers|jusque|jusqu|que|a|ayant|plus|où|coiffée?s?';
export const not = "sans|pas|pas de|pas d'|jamais|aucun|aucune|ni|au lieu de|déteste|a perdu";
export const small =
  "marche|marches|marcher|un|une|le|la|les|l|d|de|du|des|est|sont|c|c'est|était|suis|s|je|nous|on|tu|vous|très|assez|plutôt|un peu|presque|environ|bien|toute?s?|son|sa|ses|mon|ma|mes|notre|ce|cette|ces|se|y|il y a|comme|genre|type|travaille comme|personnage|portrait|image|photo|dessin|avatar|anime|réaliste|belle|beau|bel|jolie?|mignonne?|élégante?|séduisante?|charmante?|petite?|grande?|grosse?s?|énorme|géante?|minuscule|majestueuse?|majestueux|magique|légendaire|sage|courageuse?|courageux|intelligente?|sauvage|typique|classique|beaucoup|pleine? de|couverte? de|deux|trois|si|aussi|nommée?|vraie?|bon|bonne|origine|d'origine|air|l'air|en lin|en laine|en coton|en soie|en velours|en toile|en dentelle|en satin";
export const sayings =
  "loup solitaire|louve solitaire|vieux loup de mar|loup de mer|vieux loup de mer|mouton noir|caractère de cochon|tête de mule|tête de cochon|mémoire d'éléphant|œil de lynx|yeux de biche|yeux de chat|faim de loup|froid de canard|temps de chien|chaud lapin|fine mouche|bête de scène|ours mal léché|vieux renard|rusé renard|cobaye|langue de vipère|poule mouillée|maman poule|papa poule|papillon social|lève-tôt|couche-tard|pattes d'oie|patte d'oie|cœur d'or|coeur d'or|grand cœur|grand coeur|cœur d'artichaut|sang bleu|prince charmant|carte blanche|nuit blanche|nuits blanches|humour noir|roman noir|main verte|la main verte|peur bleue|fleur bleue|esprit libre|esprit d'équipe|bel esprit|ange gardien|visage d'ange|conte de fées|contes de fées|doigts de fée|cordon bleu|vieil ami|vieille amie|vieil ami à moi|vieille école|vieille branche|vieux copain|vieille copine|vieux jeu|bonne pâte|pain béni|brebis galeuse|drôle d'oiseau|oiseau rare|drôle de zèbre|coq du village|fier comme un coq|malin comme un singe|grasse matinée|amoureuse des chats|amoureux des chats|doux comme un agneau|chouette fille|chouette type|super chouette|vraiment chouette|très chouette|chat dans la gorge|ours en peluche|regarde la caméra|face à la caméra|vers la caméra|devant la caméra|l'objectif|quelques cheveux gris|quelques cheveux blancs|crinière de lion|en train de|en train d'";
export const keepers = 'en peluche|dresseur|déguisement|masque|tatouage';
export const company =
  "avec|accompagnée?|caresse|caressant|genoux|épaule|bras|son|sa|ses|tient|promène|promenant|nourrit|près d'elle|à ses côtés|à côté";
export const copulas = "est|sont|était|suis|c'est|es";

export const persons = {
  woman:
    'femme|dame|fille|reine|princesse|sorcière|serveuse|actrice|mamie|mémé|grand-mère|demoiselle|maman|magicienne|sirène|déesse|tante|nana|meuf|vieille|mariée|madame|duchesse|impératrice|bonne femme|héroïne|nonne|religieuse',
  man: 'homme|monsieur|garçon|roi|prince|serveur|acteur|papi|papy|pépé|grand-père|mec|gars|papa|sorcier|magicien|moine|majordome|oncle|tonton|vieux monsieur|bonhomme|duc|empereur|héros|messieurs|type louche|gentleman|curé',
  somebody: "personne|quelqu'un|humain|adulte|gens|individu",
};
export const genders = { woman: 'elle|féminin|femelle', man: 'il|lui|masculin|mâle' };
export const others =
  'père|mère|parents?|frère|sœur|soeur|amie?|copain|copine|mari|fils|famille|voisine?|patron|clients?|patients?|invités|ennemis|élèves|enfants?|collègue|public|couple|jumeaux|jumelles';
export const groups =
  'couple|jumeaux|jumelles|famille|groupe|équipe|amis|amies|sœurs|frères|femmes|hommes|filles|gens|trio|duo';
export const old =
  'vieux|vieil|vieille|âgée?|retraitée?|senior|mamie|mémé|papi|papy|pépé|grand-mère|grand-père|rides|ridée?|à la retraite|septuagénaire|octogénaire|ancêtre|vieillard|troisième âge';
export const young = 'jeune|jeunette|fille|nana|meuf|gars|demoiselle';
export const middleAged = "d'âge mûr|d'âge moyen|tonton|tata|maman|papa|quinquagénaire";
export const ages = {
  units:
    'et un/un/et une|deux|trois|quatre|cinq|six|sept|huit|neuf|dix|onze|douze|treize|quatorze|quinze|seize',
  tens: 'xx|vingt|trente|quarante|cinquante|soixante|soixante-dix/septante|quatre-vingts/quatre-vingt|quatre-vingt-dix/nonante',
  decades:
    'xx|vingtaine/vingtenaire|trentaine/trentenaire|quarantaine/quadragénaire/quadra|cinquantaine/quinquagénaire/quinqua|soixantaine/sexagénaire|septuagénaire|octogénaire|nonagénaire',
  and: 'et',
  years: 'ans',
  since: 'depuis|pendant|il y a|après|en',
  early: 'début|à peine',
  middle: 'milieu',
  late: 'fin|bientôt|presque',
};

export const colors = {
  silver: 'argentée?|argent|platine|cendrée?',
  grey: 'grise?|grisonnante?|grisâtre|tigrée?',
  white: 'blanc|blanche|ivoire|décolorée?|ours polaire|cygne',
  black: 'noire?|ébène|corbeau|noir de jais|jais|panthère|corneille',
  red: 'rouge|écarlate|rubis|vermillon|carmin|rougeâtre',
  wine: 'bordeaux|lie-de-vin|grenat|rouge foncé|prune',
  orange: 'orange|orangée?|cuivrée?|abricot|corail|saumon|rouille',
  yellow: 'jaune|moutarde|citron',
  gold: 'dorée?|or',
  green: 'verte?|émeraude|verdâtre|menthe',
  olive: 'vert olive|kaki|vert kaki',
  teal: 'turquoise|bleu canard|cyan',
  sky: 'bleu ciel|bleu clair|bleu pâle|bleu glacier',
  blue: 'bleue?|azur|saphir|bleu roi|bleuté',
  navy: 'bleu marine|bleu foncé|bleu nuit|marine|indigo',
  purple: 'violette?|violet|pourpre',
  lilac: 'mauve|lilas|lavande|parme',
  pink: 'rose|fuchsia|magenta|rosée?',
  brown: 'marron|brune?|châtain|châtaigne|chocolat|noisette|bronze|acajou',
  beige: 'beige|crème|sable|camel|écrue?',
};
export const hairColors = {
  blond: 'blonde?|blondinette?|décolorés par le soleil',
  ginger: 'rousse|roux|rouquine?|auburn|blond vénitien',
  brown: 'brunette|châtain|brune|brun|châtain clair',
  dark: 'aux cheveux noirs|cheveux foncés',
  silver: 'cheveux gris|cheveux blancs|poivre et sel|grisonnante?',
};
export const eyeColors = { amber: 'ambre|ambrés?' };
export const lengths = {
  long: "long|longue|très longs|jusqu'aux fesses|jusqu'à la taille",
  short: 'courte?',
  shoulder: "mi-longs?|mi-long|aux épaules|aux épaules|jusqu'aux épaules|à l'épaule",
  dark: 'foncée?|sombre|profond',
  light: 'claire?|pâle',
};
export const builds = {
  slim: 'mince|maigre|svelte|fine|fin de taille|élancée?|menue?|fluette?|maigrichonne?|squelettique|sec comme|maigrelette?',
  plump:
    'ronde|rondelette?|grosse|gros|dodue?|corpulente?|enrobée?|potelée?|bedonnante?|gros ventre|ventripotente?|obèse|bien en chair|rondouillarde?|enveloppée?|ventrue?|bedaine',
  strong:
    "forte?|musclée?|costaude?|athlétique|baraquée?|robuste|carrure|large d'épaules|épaules larges|trapue?|balèze|bien bâtie?|muscles",
  tall: 'grande taille|très grande?|élancé',
  round: 'visage rond|joues rondes|joufflue?',
};
export const things = {
  hair: 'cheveux|chevelure|mèches|coupe de cheveux|coiffure|tignasse',
  eyes: 'yeux|œil|regard',
  skin: 'peau|teint',
  lips: 'lèvres|rouge à lèvres',
  fur: 'pelage|fourrure|écailles|plumage|plumes|robe du cheval|crinière|poil',
  brows: 'sourcils?',
  face: 'visage|joues?|nez|menton|front|tête|figure|crâne',
  body: 'corps|mains?|bras|épaules?|jambes?|pieds|poitrine|ventre|dos|genoux|doigts|silhouette',
  tail: 'queue|queue de poisson|nageoire',
};
export const hairStyles = {
  curly: 'bouclée?|frisée?|boucles|crépus?|permanente|bouclettes|frisottés?',
  wavy: 'ondulée?|ondulations',
  straight: 'lisse|raides',
  braid: 'tresse|natte|tressée?|nattée?',
  braids: 'tresses|nattes|tresses africaines|deux tresses|deux nattes',
  twintails: 'couettes',
  ponytail: 'queue de cheval|queue-de-cheval|queue de cheval haute',
  bun: 'chignon|cheveux relevés|cheveux attachés|attachés|relevés|noués|ramenés en arrière|chignon haut|chignon bas',
  bob: 'carré|coupe au carré|au carré|carré court|carré plongeant',
  fringe: 'frange',
  afro: 'afro|coupe afro',
  locs: 'dreadlocks|dreads|locks|rastas',
  bald: 'chauve|crâne rasé|crâne chauve|tête rasée|crâne lisse',
  balding: 'dégarnie?|calvitie|front dégarni|à moitié chauve|cheveux rares|tempes dégarnies',
  tousled: 'ébouriffée?|en bataille|décoiffée?|hirsute|en désordre|échevelée?|en pétard|emmêlés',
  back: 'plaqués en arrière|gominés|en arrière|gominé',
  crew: 'cheveux ras|coupe en brosse|cheveux rasés|en brosse|coupe militaire|coupés ras|undercut|côtés rasés',
  pixie: 'coupe garçonne|à la garçonne|très courts|coupe pixie',
  mohawk: 'crête|iroquoise|coupe iroquoise',
};
export const skins = {
  fair: 'porcelaine|peau claire|peau blanche|peau pâle|nordique|scandinave',
  tan: 'bronzée?|hâlée?|mate|maghrébine?|latine?|basanée?|tannée?|arabe|marocaine?|algérienne?|tunisienne?|turque?|burinée?|peau mate|berbère',
  brown:
    'indienne?|métisse?|métis|peau brune|antillaise?|créole de peau|réunionnaise?|amérindienne?|mexicaine?|peau caramel',
  dark: 'africaine?|peau noire|sénégalaise?|ivoirienne?|congolaise?|malienne?|camerounaise?|noire de peau|peau ébène|peau très foncée',
  asian: 'asiatique|japonaise?|coréenne?|chinoise?|vietnamienne?',
  olive: 'méditerranéenne?|italienne?|espagnole?|corse|peau dorée',
};
export const glasses = {
  round: 'lunettes|lunettes rondes|binocles|monocle',
  square: 'lunettes carrées|lunettes rectangulaires|grosses lunettes|lunettes épaisses',
  sun: 'lunettes de soleil|lunettes noires',
  patch: "cache-œil|borgne|bandeau sur l'œil|bandeau de pirate",
};
export const beards = {
  full: 'barbe|barbue?|grande barbe',
  stubble:
    'barbe de trois jours|barbe de 3 jours|mal rasé|barbe naissante|pas rasé|barbe courte|barbe de quelques jours',
  moustache: 'moustache|moustachue?|bacchantes',
  goatee: 'bouc|barbichette|barbiche',
};
export const marks = {
  freckles: 'taches de rousseur|tâches de rousseur|taches de son|tachetée? de rousseur',
  scar: 'cicatrice|balafre|balafrée?|couturé',
  soot: "suie|cambouis|couverte? de boue|boue|sale|salie?|graisse|crasse|barbouillée?|taches d'huile|argile|noirci par|charbon",
  flour: 'farine|enfarinée?|poudre de craie|farinée?|sucre glace',
  paint:
    'taches de peinture|tachée? de peinture|éclaboussures de peinture|peinture sur|couverte? de peinture',
  tattoo: 'tatouage|tatouée?|tatoué',
  nosering: 'anneau dans le nez|piercing|piercing au nez|septum|anneau au nez|narine percée',
  browring: "piercing au sourcil|piercing à la lèvre|piercing à l'arcade",
  tears: 'larmes|en larmes|pleure|pleurant|en pleurs|sanglote',
  rings: 'cernes|cernée?|poches sous les yeux',
  dimples: 'fossettes?',
  blush: 'rougissante?|rougit|joues rouges|joues roses|rougie?|rouge de honte|pommettes rouges',
  mole: 'grain de beauté|mouche sur la joue',
  bandage: 'pansement|sparadrap|bandage',
};

export const clothes = {
  tee: 't-shirt|tee-shirt|haut|top',
  polo: 'polo',
  sweater: 'pull|chandail|tricot|pull-over|pull en laine|gros pull|sweater',
  turtleneck: 'col roulé|pull à col roulé',
  shirt: 'chemise|chemisette',
  blouse: 'chemisier',
  suit: 'costume|cravate|tailleur|costard|complet|costume-cravate|trois-pièces',
  tuxedo: 'smoking|nœud papillon|queue-de-pie|nœud pap',
  blazer: 'blazer|veston|veste en tweed|tweed',
  coat: 'manteau|pardessus|caban|duffle-coat',
  trench: 'trench|trench-coat|gabardine',
  raincoat: 'imperméable|ciré|k-way|anorak',
  labcoat: 'blouse blanche|blouse de médecin|blouse|blouse de laborantin',
  scrubs: "tenue d'infirmière|tenue de bloc|tenue d'infirmier|blouse d'infirmière",
  cloak: 'cape à capuche|capuchon|pèlerine|encapuchonnée?',
  robe: 'robe de sorcier|robe de mage|toge|soutane|robe de sorcière|robe de bure',
  cape: 'cape',
  cardigan: 'gilet en laine|cardigan|gilet de laine',
  vest: 'gilet|gilet de costume',
  hoodie: 'sweat|sweat à capuche|sweatshirt|hoodie|sweat-shirt|capuche',
  jacket: "veste|blouson|parka|doudoune|bomber|blouson d'aviateur|veste d'aviateur",
  denim: 'veste en jean|blouson en jean|veste en denim|denim',
  leather: 'veste en cuir|blouson en cuir|perfecto|cuir|blouson de cuir',
  fleece: 'polaire|survêtement|jogging|survêt',
  jersey: 'maillot|maillot de foot|tenue de sport',
  apron: 'tablier',
  overall: 'salopette|bleu de travail|combinaison de travail|cotte de travail|bleu de chauffe',
  dress: "robe|jupe|robe de soirée|robe de mariée|robe d'été|robe de bal|robe longue",
  kimono: 'kimono|yukata',
  gi: 'judogi|kimono de judo|kimono de karaté|karategi',
  hanbok: 'hanbok',
  cheongsam: 'cheongsam|qipao|robe chinoise',
  mandarin: 'col mao|hanfu|veste chinoise',
  aodai: 'ao dai',
  kebaya: 'kebaya',
  kaftan: 'caftan|abaya|djellaba|boubou|gandoura|wax',
  sari: 'sari',
  poncho: 'poncho',
  armour: 'armure|cotte de mailles|cuirasse',
  uniform: 'uniforme',
  firecoat: 'tenue de pompier|veste de pompier|tenue de feu|gilet jaune|gilet fluo|uniforme de pompier',
  wetsuit: 'combinaison de plongée|combinaison néoprène|néoprène',
  spacesuit: "combinaison spatiale|scaphandre|combinaison d'astronaute",
  techwear: 'techwear|combinaison futuriste',
  stripes: 'marinière|~rayée?|~à rayures|~rayures',
  check: 'à carreaux|chemise de bûcheron|carreaux|écossaise?|tartan',
  any: 'vêtements|vêtue? de|habillée? en|habits|tenue',
  tank: 'débardeur|marcel|sans manches|top à bretelles',
  chef: 'veste de cuisine|veste de chef',
};
export const hats = {
  hat: 'chapeau',
  panama: 'feutre|chapeau de feutre|chapeau melon|borsalino|panama',
  tophat: 'haut-de-forme|haut de forme|chapeau haut de forme',
  cowboy: 'chapeau de cow-boy|stetson|chapeau de cowboy',
  beret: 'béret',
  beanie: 'bonnet|bonnet de laine|bonnet en laine',
  cap: 'casquette',
  driver: 'képi',
  captain: 'casquette de marin|casquette de capitaine|bonnet de marin',
  straw: 'chapeau de paille|capeline|canotier|sombrero',
  cone: 'chapeau conique|chapeau chinois',
  wizard: 'chapeau pointu|chapeau de sorcière|chapeau de sorcier|chapeau de magicien',
  toque: 'toque|toque de chef|toque de cuisinier',
  crown: 'couronne|couronnée?',
  tiara: 'diadème|tiare',
  flowercrown: 'couronne de fleurs|couronne de laurier|couronne de feuilles|fleurs sur la tête',
  helmet: 'casque|casque de moto|heaume',
  firehelmet: 'casque de pompier',
  hardhat: 'casque de chantier',
  tricorn: 'tricorne|chapeau de pirate',
  santahat: 'bonnet de père noël|bonnet de noël|bonnet de lutin',
  headphones: 'écouteurs|casque audio|casque sur les oreilles|casque autour du cou',
  headband: 'serre-tête|bandeau',
  cloth: 'bandana|fichu',
  flower: "fleur dans les cheveux|fleurs dans les cheveux|fleur à l'oreille",
  ribbon: 'ruban|nœud dans les cheveux',
  turban: 'turban',
  goggles: "lunettes de protection|lunettes d'aviateur|lunettes de soudeur",
  catears: 'oreilles de chat',
  foxears: 'oreilles de renard|oreilles de loup',
  bunny: 'oreilles de lapin',
  horns: 'cornes|cornue?|bois de cerf',
  halo: 'auréole',
  hijab: 'hijab|voile|foulard sur la tête|voilée|foulard islamique',
  capback: "casquette à l'envers|casquette retournée",
  flatcap: 'casquette plate|gavroche|casquette gavroche',
};
export const more = {
  scarf: 'écharpe|foulard|châle|étole|cache-nez',
  earrings: "boucles? d'oreilles?|créoles|boucle d'oreille",
  pearls: 'perles|collier|collier de perles|pendentif|amulette|médaillon|chaîne en or',
  pointed: "oreilles pointues|oreilles d'elfe|grandes oreilles",
  tails: 'neuf queues|queue de renard',
  fangs: 'crocs|canines pointues',
  wings: 'ailes|ailée?',
};
export const has = {
  mug: 'tasse|mug|thé|chocolat chaud|chocolats chauds|vin chaud|café à la main|boit un café|boit du thé|tisane',
  glass: 'verre de vin|verre|coupe de champagne|champagne|cocktail|bière|pastis',
  camera: 'appareil photo|caméra',
  guitar: 'guitare|guitariste|ukulélé|luth|basse|bassiste|mandoline',
  violin: 'violon|violoniste|alto|altiste',
  cello: 'violoncelle|violoncelliste|contrebasse|contrebassiste',
  sax: 'saxophone|saxophoniste|saxo|clarinette',
  trumpet: 'trompette|trompettiste|trombone|cor de chasse',
  flute: 'flûte|flûtiste|hautbois|flûte traversière',
  drum: 'tambour|batterie|batteur|batteuse|djembé|percussionniste|tambourin',
  piano: 'piano|pianiste|orgue|clavier|au piano',
  accordion: 'accordéon|accordéoniste',
  harp: 'harpe|harpiste',
  sword: 'épée|sabre|katana|épéiste',
  bow: 'arc et flèches|archer|archère|arc|carquois',
  axe: 'hache|bûcheron|bûcheronne|hachette',
  hammer: 'marteau|forgeronne?',
  wrench: 'clé à molette|plombière?|clé anglaise',
  knife: 'couteau|boucher|bouchère|hachoir',
  spoon: 'cuillère|cuillère en bois|louche|fouet|spatule|rouleau à pâtisserie',
  pan: 'poêle|casserole|marmite',
  broom: 'balai|fourche|pelle|râteau|bêche',
  pack: 'sac à dos',
  bag: 'sac|sac à main|sacoche|cabas|besace',
  bouquet: 'bouquet|roses rouges|bouquet de fleurs|tulipes|marguerites|des roses|une rose|rose rouge',
  flowerhand: 'une rose|une fleur|un tournesol|une tulipe',
  lantern: 'lanterne|torche|lampe à huile',
  candle: 'bougie|chandelle',
  book: 'livres?|roman|lisant|lit un livre|bouquin|carnet|journal intime|grimoire|rat de bibliothèque|lecture',
  newspaper: 'journal|lit le journal',
  letter: 'lettre|enveloppe|facteur|factrice|colis',
  map: 'carte au trésor|carte|plan',
  laptop: "ordinateur|ordinateur portable|écrans?|clavier d'ordinateur|pc",
  phone: 'téléphone|portable|smartphone|selfie',
  brush: 'pinceau|plume|stylo|crayon|calligraphe|craie à la main|craie',
  palette: 'palette|peint un tableau',
  staff: 'bâton|canne|houlette|béquille|bâton de berger',
  wand: 'baguette magique|baguette de sorcier|baguette de sorcière',
  mic: 'micro|microphone',
  telescope: 'télescope|longue-vue|jumelles de marine|lunette astronomique',
  magnifier: 'loupe',
  stethoscope: 'stéthoscope',
  umbrella: 'parapluie|ombrelle|parasol',
  bread: 'pain|baguette|miche|croissants?|pâte|brioche|baguettes',
  cake: 'gâteau|gâteaux|tarte|cupcake|biscuits|crêpes|macarons|pâtisseries|galette',
  fish: 'un poisson|poissonnière?|poissonnier|poissons',
  basket: 'panier|pommes?|légumes|fruits|œufs|corbeille|cagette',
  icecream: 'glace|cornet de glace|crème glacée',
  ball: 'ballon|basket-ball|ballon de basket|basketteur|basketteuse',
  football: 'footballeur|footballeuse|ballon de foot|gardien de but',
  racket: 'raquette|tennisman|joueuse de tennis|joueur de tennis',
  surfboard: 'planche de surf|surfeur|surfeuse|surf|snowboard',
  skateboard: 'skateboard|skateur|skateuse|skate',
  dumbbell: 'haltères?|haltérophile|culturiste',
  whistle: 'sifflet|arbitre',
  knitting: 'tricote|tricotant|tricoter|aiguilles à tricoter|pelote de laine|crochet',
  scissors: 'ciseaux|coiffeur|coiffeuse|couturière?|couturier|barbier',
  rod: 'canne à pêche|pêche à la ligne|pêchant',
  balloon: 'ballons de baudruche|ballon gonflable|ballons colorés',
  gift: 'cadeau|cadeaux',
  crystalball: 'boule de cristal|voyante?|diseuse de bonne aventure',
  motorbike: 'moto|motocyclette|scooter|vespa',
};

export const kinds = {
  dragon: 'dragon|dragonne|dragonnet',
  dinosaur: 'dinosaure|t-rex|tyrannosaure|vélociraptor',
  fox: 'renard|renarde|renardeau|fennec',
  wolf: 'loup|louve|loup-garou|louveteau|~coyote|husky',
  dog: 'chien|chienne|chiot|labrador|golden retriever|caniche|berger allemand|teckel|bouledogue|épagneul|toutou|dalmatien|chihuahua|beagle|border collie|lévrier|terre-neuve|saint-bernard|carlin|cocker|corgi',
  cat: 'chat|chatte|matou|chaton|minou|siamois|chatonne',
  tiger: 'tigre|tigresse',
  lion: 'lion|lionne|lionceau',
  leopard: 'léopard|jaguar|guépard|~panthère|~lynx|~puma',
  rabbit: 'lapin|lapine|lièvre|lapereau',
  bear: 'ours|ourse|ourson|ours polaire|ours blanc|ours brun',
  panda: 'panda|panda géant',
  raccoon: 'raton laveur|~blaireau|~panda roux',
  otter: 'loutre|~phoque|~castor|~morse|~furet|~belette|~otarie|~hermine',
  mouse: "souris|rat|hamster|cochon d'inde|mulot|rate",
  squirrel: 'écureuil',
  hedgehog: 'hérisson|~porc-épic',
  koala: 'koala',
  monkey: 'singe|guenon|chimpanzé|gorille|orang-outan|~paresseux',
  pig: 'cochon|truie|cochonnet|sanglier|porc|porcelet|laie',
  cow: 'vache|taureau|bœuf|veau|~bison|buffle|~minotaure|~yak',
  sheep: 'mouton|agneau|brebis|bélier',
  goat: 'chèvre|chevreau|bouquetin|bique',
  deer: 'cerf|biche|renne|élan|faon|chevreuil|~gazelle|~antilope',
  horse: 'cheval|jument|poulain|~âne|~ânesse|poney|~zèbre|étalon|~mulet|~mule',
  unicorn: 'licorne|~pégase',
  elephant: 'éléphant|éléphante|mammouth',
  penguin: 'pingouin|manchot',
  bird: 'oiseau|corbeau|corneille|moineau|pigeon|colombe|mouette|pie|merle|hirondelle|canari|rouge-gorge|mésange|rossignol|~colibri|goéland',
  parrot: 'perroquet|ara|cacatoès|perruche|~toucan',
  duck: 'canard|cane|oie|~cygne|caneton|~flamant rose|~cigogne|~héron|~pélican|~grue',
  chicken: 'poule|coq|poulet|poussin|~dinde|~paon|poulette',
  eagle: 'aigle|faucon|~phénix|~griffon|vautour|épervier|buse|condor',
  owl: 'hibou|chouette|chouette effraie|chouette des neiges',
  frog: 'grenouille|crapaud|rainette',
  turtle: 'tortue',
  snake: 'serpent|cobra|python|~lézard|~iguane|~caméléon|~salamandre|vipère|~gecko',
  crocodile: 'crocodile|alligator|caïman',
  shark: 'requin',
  whale: 'baleine|dauphin|orque|cachalot',
  octopus: 'pieuvre|poulpe|~méduse|~calamar|kraken',
  robot: 'robot|androïde|cyborg|machine|automate',
  alien: 'extraterrestre|alien|martienne?',
  elf: 'elfe|elfique|demi-elfe',
  vampire: 'vampire|vampiresse|dracula',
  ghost: 'fantôme|spectre|revenante?|dame blanche',
  angel: 'ange|archange|valkyrie',
  demon: 'démone?|diable|diablesse|succube|diablotin',
  fairy: 'fée|lutine|nymphe|dryade',
  mermaid: 'sirène|triton|petite sirène',
  foxspirit:
    'esprit renard|femme renarde|femme-renarde|kitsune|renard à neuf queues|renarde à neuf queues|femme renard',
  genie: 'génie|génie de la lampe|djinn',
  orc: 'orque guerrier|orc|troll|gobelin|ogre|ogresse|gobeline',
  dwarf: 'naine?|gnome|lutin|hobbit|nain de jardin|farfadet',
  zombie: 'zombie|mort-vivant|morte-vivante|frankenstein',
  llama: 'lama|alpaga',
  calico: 'chat calico|chatte calico|chat écaille de tortue|chatte tricolore',
  camel: 'chameau|dromadaire',
};
export const pets = { horse: 'chevaux', bird: 'oiseaux', cat: 'chatons' };

export const jobs = {
  student: 'étudiante?',
  idol: 'idole|pop star|popstar|star de la pop',
  teacher: "professeure?|prof|enseignante?|maître de conférences|institutrice|instituteur|maîtresse d'école",
  maid: 'femme de chambre|bonne à tout faire|majordome|servante|soubrette|gouvernante|domestique',
  knight:
    'chevalier|chevalière|guerrier|guerrière|paladin|viking|gladiateur|gladiatrice|mousquetaire|générale?',
  wizard:
    'magicienne?|sorcier|sorcière|mage|enchanteresse|enchanteur|druide|druidesse|alchimiste|voyante|nécromancien',
  doctor:
    'médecin|docteure?|chirurgienne?|vétérinaire|dentiste|pharmacienne?|pédiatre|stéthoscope|doctoresse|généraliste',
  artist:
    'artiste|peintre|sculpteur|sculptrice|illustrateur|illustratrice|dessinateur|dessinatrice|calligraphe',
  potter: 'potier|potière|céramiste',
  nurse: 'infirmière?|infirmier|ambulancière?|sage-femme|aide-soignante?|aide-soignant',
  chef: 'chef|cheffe|cuisinière?|cuisinier|boucher|bouchère|poissonnier|poissonnière|pizzaiolo|crêpière?',
  singer: "chanteur|chanteuse|rappeur|rappeuse|cantatrice|rockeur|rockeuse|diva|rock star|chanteuse d'opéra",
  officeWorker:
    "employée? de bureau|homme d'affaires|femme d'affaires|comptable|avocate?|secrétaire|cadre|banquière?|banquier|directeur|directrice|notaire|fonctionnaire|politicienne?|réceptionniste|architecte|psychologue|consultante?|patronne|cheffe d'entreprise|chef d'entreprise|agent immobilier",
  judge: 'juge|magistrate?|procureure?',
  shrineMaiden: 'prêtresse|miko',
  priest: 'prêtre|curé|nonne|moine|religieuse|pasteur|évêque|abbé|bonne sœur|rabbin',
  detective: 'détective|enquêteur|enquêtrice|espionne?|inspecteur|inspectrice|commissaire|agent secret',
  pirate: 'pirate|corsaire|flibustier|capitaine pirate',
  baker: 'boulangère?|boulanger|pâtissière?|pâtissier|chocolatière?|chocolatier',
  barista: 'barista|serveur|serveuse|barman|barmaid|aubergiste|sommelière?|sommelier|patron de café|cafetier',
  seller:
    'vendeur|vendeuse|marchande?|commerçante?|épicière?|épicier|caissière?|caissier|maraîchère?|maraîcher|primeur|fromagère?|fromager',
  pilot: "pilote|hôtesse de l'air|steward|aviateur|aviatrice",
  driver:
    'chauffeur|chauffeuse|chauffeur de taxi|taxi|conducteur|conductrice|routière?|routier|camionneur|contrôleur|contrôleuse|chauffeur de bus',
  police: 'policière?|policier|gendarme|shérif|flic|garde du corps|vigile|gardien de prison',
  soldier:
    'soldate?|militaire|sergent|colonel|général|commandante?|mercenaire|légionnaire|lieutenante?|vétéran',
  firefighter: 'pompier|pompière|sapeur-pompier|femme pompier|soldat du feu',
  builder:
    'maçonne?|ouvrière?|ouvrier|couvreur|mineur de fond|ouvrier du bâtiment|chef de chantier|terrassier|grutier',
  farmer:
    'fermière?|fermier|paysanne?|bergère?|berger|agriculteur|agricultrice|vigneronne?|éleveur|éleveuse|apiculteur|apicultrice|viticulteur|viticultrice',
  cowboy: 'cow-boy|cowboy|cow-girl|hors-la-loi|gardian',
  lumberjack: 'bûcheron|bûcheronne',
  florist: 'fleuriste|jardinière?|jardinier|paysagiste|botaniste',
  librarian:
    'bibliothécaire|libraire|écrivaine?|auteure?|autrice|poète|poétesse|romancière?|romancier|rat de bibliothèque|historienne?|philosophe|traducteur|traductrice|bouquiniste|archiviste',
  musician:
    "musicienne?|guitariste|pianiste|violoniste|dj|violoncelliste|saxophoniste|batteur|batteuse|compositeur|compositrice|trompettiste|flûtiste|accordéoniste|bassiste|chef d'orchestre|cheffe d'orchestre",
  scientist:
    'scientifique|chercheur|chercheuse|chimiste|inventeur|inventrice|ingénieure?|biologiste|physicienne?|savante?|savant fou|mathématicienne?|géologue',
  astronomer: 'astronome|astrophysicienne?|astrologue',
  astronaut: 'astronaute|cosmonaute|spationaute|capitaine de vaisseau spatial',
  athlete:
    'athlète|sportive?|sportif|footballeur|footballeuse|boxeur|boxeuse|nageur|nageuse|tennisman|gymnaste|coureur|coureuse|cycliste|skieur|skieuse|basketteur|basketteuse|rugbyman|lutteur|lutteuse|danseur sur glace|patineur|patineuse|marathonien|haltérophile|coach sportif|coach sportive|grimpeur|grimpeuse',
  coach: 'coach|entraîneur|entraîneuse|arbitre|prof de sport|professeur de sport',
  yogi: 'professeure? de yoga|prof de yoga|yogi|yoga',
  surfer: 'surfeur|surfeuse|maître-nageur|sauveteur|sauveteuse|maître nageur',
  diver: 'plongeur|plongeuse|scaphandrier',
  samurai: 'samouraï|samurai|ninja|épéiste|assassin',
  fighter: "karatéka|judoka|maître de kung-fu|maître d'arts martiaux|pratiquant d'arts martiaux",
  royal:
    'roi|reine|prince|princesse|empereur|impératrice|duc|duchesse|comte|comtesse|noble|baron|baronne|marquise?|pharaon|sultan|aristocrate',
  dancer: 'danseur|danseuse|ballerine|acteur|actrice|comédienne?|mannequin|danseuse étoile',
  clown: 'clown|clownesse|bouffon|arlequin|mime|artiste de cirque|fou du roi|pierrot',
  photographer: 'photographe|journaliste|reporter|réalisateur|réalisatrice|cinéaste|caméraman',
  programmer:
    'programmeur|programmeuse|développeur|développeuse|hacker|hackeuse|gamer|gameuse|informaticienne?|geek|streameur|streameuse|codeur|codeuse',
  captain:
    'capitaine|marin|matelot|gardien de phare|gardienne de phare|amiral|skipper|moussaillon|batelière?|batelier|gondolier',
  fisher: 'pêcheur|pêcheuse',
  mechanic:
    'mécanicienne?|garagiste|plombière?|plombier|électricienne?|soudeur|soudeuse|dépanneur|technicienne?|mécano',
  carpenter:
    'menuisière?|menuisier|forgeronne?|artisane?|charpentier|charpentière|ébéniste|luthière?|luthier|horlogère?|horloger|cordonnière?|cordonnier|sabotier',
  tailor:
    'tailleur pour|couturière?|couturier|coiffeur|coiffeuse|styliste|barbier|maquilleuse|maquilleur|créatrice de mode|créateur de mode',
  postman: 'facteur|factrice|livreur|livreuse|coursière?|coursier|postière?|postier',
  biker: 'motarde?|biker|punk|rocker|gothique|métalleux|métalleuse',
  archer: 'archer|archère|chasseur|chasseuse|chasseresse|chasseur de primes',
  explorer:
    'explorateur|exploratrice|aventurière?|aventurier|archéologue|voyageur|voyageuse|randonneur|randonneuse|alpiniste|garde forestier|garde forestière|guide de montagne|chercheur de trésor|trekkeur',
  santa: 'père noël|mère noël',
  bride: 'mariée|en mariée',
  imam: 'imam',
};

export const moods = {
  open: 'rit|riant|rieuse|rieur|joyeuse?|joyeux|heureuse?|heureux|souriant largement|enjouée?|pleine? de vie|gaie?|éclate de rire|hilare|grand sourire|large sourire|joviale?|euphorique|ravie?|radieuse|radieux|enthousiaste|en train de rire|aux anges|de bonne humeur|épanouie?|rigole|rire',
  half: "malicieuse?|malicieux|espiègle|confiante?|taquine?|narquoise?|narquois|coquine?|fière?|fier|clin d'œil|sourire en coin|air malin|malin|maligne|moqueuse?|moqueur|sûre? de soi|sûre? de lui|sûre? d'elle|goguenarde?|effrontée?",
  soft: 'sourire|souriante?|sourit|douce|doux|gentille?|timide|rêveuse?|rêveur|tendre|aimable|bienveillante?|chaleureuse?|chaleureux|attendrie?|affectueuse?|affectueux|regard doux|sourire doux|sympathique|adorable|bonté',
  calm: 'calme|sereine?|paisible|détendue?|pensive?|pensif|mystérieuse?|mystérieux|apaisée?|tranquille|posée?|songeuse?|songeur|zen',
  stern:
    'froide?|sérieuse?|sérieux|sévère|stoïque|déterminée?|concentrée?|austère|dure?|impassible|glaciale?|distante?|regard froid|renfermée?|méfiante?|strict|stricte|inexpressive?|intimidante?|hautaine?|résolue?',
  sad: 'triste|mélancolique|malheureuse?|malheureux|déprimée?|en larmes|pleure|pleurant|en pleurs|chagrin|seule et triste|désespérée?|abattue?|nostalgique|peinée?|inquiète?|inquiet|solitaire|morose|soucieuse?|soucieux|cœur brisé|yeux tristes',
  angry:
    'en colère|furieuse?|furieux|fâchée?|énervée?|grincheuse?|grincheux|bougonne?|grognonne?|grognon|fronce les sourcils|sourcils froncés|agacée?|enragée?|colérique|de mauvaise humeur|renfrognée?|irritée?|râleuse?|râleur|hargneuse?|hargneux',
  tired:
    'fatiguée?|épuisée?|crevée?|endormie? debout|somnolente?|lasse|bâille|bâillant|exténuée?|vannée?|ennuyée?|mal réveillée?|mal dormi|ensommeillée?',
  asleep: 'endormie?|dort|dormant|yeux fermés|sieste|assoupie?',
  surprised:
    'surprise?|étonnée?|stupéfaite?|choquée?|effrayée?|apeurée?|ébahie?|bouche bée|ahurie?|terrifiée?',
};

export const yours = 'ton|ta|tes|votre|vos|tu portes|te va';
export const both =
  'nous|nous deux|toi et moi|ensemble|tous les deux|toutes les deux|notre|nos|on|avec moi|moi et toi|me montres';
export const within = 'fenêtre';
export const places = {
  street:
    'rue|ruelle|boulevard|avenue|trottoir|ville|magasins|arrêt de bus|voiture|taxi|place du village|village|pas de la porte|perron|devant sa porte',
  oldtown: 'vieille ville|vieux quartier|quartier chinois|kyoto|vieux lyon|vieux village',
  neon: 'néon|cyberpunk|ville futuriste',
  city: 'grande ville|gratte-ciel|métropole|paris|tokyo|new york|londres|lyon|marseille|montréal|bruxelles',
  rooftop: 'toit|terrasse|balcon|sur les toits',
  sea: 'mer|plage|océan|île|vagues|bord de mer|nager|surf*|la côte|falaise|littoral|bretagne|dune du pilat|sable fin|~palmiers?',
  lake: "lac|rivière|étang|fleuve|cascade|bord de l'eau|berge|ruisseau|marais",
  harbour: 'port|quai|bateaux|quais|la seine|canal|phare|jetée|venise|ponton',
  mountains: 'montagne|alpes|sommet|randonnée|escalade|pyrénées|volcan|mer de nuages|cime|alpage|chamonix',
  forest:
    'forêt|jungle|~arbres|les bois|un bois|le bois|au bois|sous-bois|~feu de camp|~tente|~campement|~camp|clairière|~camping|~arbre',
  bamboo: 'bambou',
  park: 'parc|banc|pique-nique|promen*|balade|balader|zoo|jardin public|banc public',
  blossoms: 'cerisier|fleurs de cerisier|printemps|cerisiers en fleurs',
  garden: 'jardin|roseraie|une serre|la serre|cour|patio|potager|verger|cour intérieure|~mosquée',
  meadow:
    'prairie|pré|champ de fleurs|colline|campagne|fleurs|lande|champ de lavande|champs de lavande|savane|steppe|lavande en fleurs',
  sunflowers: 'tournesols|champ de tournesols',
  field: 'champ|ferme|rizière|grange|champ de blé|étable|basse-cour|poulailler|champs de blé',
  vineyard: 'vignes|vignoble|vendanges|vigne|raisins',
  snow: 'hiver|enneigée?|ski|patinoire|glacier|banquise|pôle nord|igloo|antarctique|montagnes enneigées',
  cabin: 'chalet|cabane|refuge|cabane en bois|chaumière|hutte',
  desert: 'désert|dunes|oasis|sahara|pyramides?|égypte',
  market:
    "fête foraine|festival|foire|le marché|un marché|au marché|marché de noël|marché|fête du village|fête de la musique|grande roue|parc d'attractions|cirque|brocante|étal|étals|souk|marché de nuit|marché nocturne|carnaval|bal populaire|food truck",
  shrine: 'sanctuaire|temple|torii|pagode',
  castle: 'château|palais|royaume|forteresse|trône|salle du trône|remparts|château fort|versailles',
  church: 'église|cathédrale|chapelle|monastère|couvent|vitraux|autel|abbaye',
  graveyard: 'cimetière|tombe|pierre tombale|halloween',
  ruins: 'ruines|monde magique|monde fantastique|château en ruine|château en ruines',
  cave: 'grotte|caverne|cristaux|une mine|la mine',
  underwater: "sous l'eau|fonds marins|sous la mer|récif|fond de la mer|fond de l'océan",
  space: 'espace|galaxie|planète|cosmos|univers|mars la planète',
  moon: 'sur la lune|surface de la lune|sol lunaire',
  clouds: 'au-dessus des nuages|dans les nuages|paradis',
  bridge: 'vaisseau spatial|vaisseau|station spatiale|cockpit',
  deck: 'navire|bateau|voilier|pont du bateau|yacht|barque|barre|gouvernail|péniche|à la barre',
  stage: 'scène|concert|projecteur|karaoké|discothèque|théâtre|opéra|club de jazz|boîte de nuit|cabaret',
  stadium:
    "stade|terrain de foot|terrain de basket|court de tennis|terrain de rugby|arène|piste d'athlétisme",
  room: 'salon|chambre|maison|canapé|appartement|film|chez elle|chez lui|à la maison|chez moi|chez toi|fauteuil|tapis|rocking-chair',
  fireplace: 'cheminée|près du feu|au coin du feu|au coin de la cheminée|devant le feu',
  bedroom: 'chambre à coucher|pyjama|dormir|au lit|le lit|un lit|mon lit|ton lit|son lit',
  kitchen:
    'petit déjeuner|cuisine|cuisiner|cuisinant|cuisinons|recette|pâtes|sauce|au four|four|fourneaux|gaufres|omelette|œuf au plat',
  cafe: 'café|salon de thé|bistrot|terrasse de café|troquet',
  bar: 'bar|pub|cocktail|vin|bière|zinc|~comptoir',
  tavern: 'taverne|auberge',
  restaurant: 'restaurant|dîner|bougies|chandelles|brasserie|resto|aux chandelles',
  bakery: 'boulangerie|pâtisserie|pain|fournil',
  flowershop: 'boutique de fleurs|magasin de fleurs|fleuriste du coin',
  library: 'bibliothèque|librairie|étagères|rat de bibliothèque|rayonnages',
  classroom:
    'amphithéâtre|université|fac|campus|tableau noir|salle de classe|amphi|salle de cours|craie à la main|au tableau',
  office: 'bureau|salle de réunion|open space',
  hospital: 'hôpital|clinique|cabinet médical|pharmacie|urgences',
  workshop: 'forge|outils|atelier de menuiserie|établi|copeaux|scierie|atelier de poterie|atelier',
  garage: 'garage|garagiste|atelier mécanique',
  studio: "galerie|musée|chevalet|atelier d'artiste|atelier de peinture|studio",
  lab: 'laboratoire|potion|labo|éprouvettes',
  train: 'train|métro|bus|dernier train|tramway|wagon|compartiment',
  station: 'gare|quai de gare|aéroport|quai de la gare|gare routière',
  gym: 'salle de sport|gym|musculation|gymnase',
  dojo: 'dojo|tatami|arts martiaux|cérémonie du thé',
  hall: 'salle de bal|manoir|villa|hôtel|mariage|bal|lustre|tribunal|gala|palace',
  dungeon: 'donjon|cachot|crypte|cave|prison|cellule|oubliettes',
  plain: 'fond uni|fond blanc|fond gris|fond neutre|arrière-plan neutre',
};
export const times = {
  night:
    'nuit|nocturne|minuit|lune|étoiles|étoilée?|clair de lune|dernier train|pleine lune|oiseau de nuit|ciel étoilé',
  sunset:
    'coucher du soleil|coucher de soleil|soir|soirée|crépuscule|aube|lever du soleil|bonsoir|tombée de la nuit|à la tombée de la nuit|petit matin|aurore|lever de soleil|fin de journée',
  day: "matin|midi|après-midi|ensoleillée?|soleil|en plein jour|en été|l'été|cet été|d'été|il fait beau|beau temps|été",
};
export const weathers = {
  storm: 'tempête|orage|orageux|foudre|éclairs|tonnerre|ouragan',
  rain: 'pluie|pluvieuse?|pluvieux|pleut|parapluie|averse|bruine',
  snow: 'neige|enneigée?|flocons|tempête de neige',
  petals: 'pétales',
  leaves: "automne|feuilles mortes|feuilles d'automne|automnale?",
  fog: 'brouillard|brume|brumeuse?|brumeux',
  fireworks: "feux d'artifice|feu d'artifice|réveillon du nouvel an",
};
