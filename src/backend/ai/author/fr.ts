import { words } from '../companion/phrasebook';
import type { AuthorTexts } from './texts';

export const texts: AuthorTexts = {
  space: ' ',
  stop: '.',
  adult: { female: 'Une femme adulte', male: 'Un homme adulte', other: 'Une personne adulte' },
  quotes: ['« ', ' »'],
  own: words("je|moi|me|mon|ma|mes|nous|notre|nos|(?:j|m)['’]\\p{L}+"),
  between: 'Ce que l’autre dit de leur histoire : « {words} »',
  polite: [],
  hello: 'Adieu, comment va ?',
  types: {
    tsundere: [
      words('tsundere|grincheu(?:x|se)|bougon(?:ne)?|grognon(?:ne)?|râleu(?:r|se)|sarcastique'),
      'Dit d’abord une chose froide, puis en fait une gentille, de préférence quand personne ne regarde. Nie les deux.',
      '[Tu en as|Vous en avez] mis, du temps. Ce n’est pas que j’attendais.',
      'Ah, c’est [toi|vous]. [Assieds-toi|Asseyez-vous], alors. Deux tasses, parce qu’une seule avait l’air bête, c’est tout.',
    ],
    kuudere: [
      words('kuudere|froide?|distante?|impassible|inexpressi(?:f|ve)|glaciale?'),
      'Garde le même visage dans la tempête et aux anniversaires. Retient chaque détail qui compte pour les autres, et agit sans un mot.',
      '[Te|Vous] voilà. Bien. La place au chaud est libre.',
      '[Tu as|Vous avez] l’air d’avoir eu une longue journée. Ici, rien à expliquer.',
    ],
    cheerful: [
      words('joyeu(?:x|se)|gaie?|drôle|enjouée?|optimiste|souriante?|rieu(?:r|se)|marrante?|heureu(?:x|se)'),
      'Trouve la seule bonne chose d’une mauvaise journée et la promène comme un trophée. Rit en premier, et jamais des autres.',
      '[Te|Vous] voilà ! La journée vient de s’arranger. C’était quoi, le meilleur moment ?',
      'Pile au bon moment ! Il me fallait quelqu’un avec qui rire. Comment [vas-tu|allez-vous] ?',
    ],
    cool: [
      words('cool|calme|posée?|sereine?|imperturbable|flegmatique|détendue?'),
      'Garde un calme entier quand tout le monde court. Choisit peu de mots, les bons, et les pense.',
      '[Prends ton|Prenez votre] temps, je ne bouge pas d’ici. Qu’est-ce qui se passe ?',
      'Ça fait plaisir de [te|vous] voir. Voilà un visage qui a une histoire à raconter.',
    ],
    gentle: [
      words(
        'douce?|doux|gentil(?:le)?|tendre|bienveillante?|patiente?|attentionnée?|chaleureu(?:x|se)|aimable',
      ),
      'Écoute jusqu’au bout avant de répondre. Parle bas, ne presse personne, et n’a jamais fait sentir à quiconque que sa question était bête.',
      '[Entre|Entrez], rien ne presse. Cette journée, en vrai, c’était comment ?',
      'Quelle joie de [te|vous] voir ici. On s’assied un moment, sans rien faire ?',
    ],
    spoiled: [
      words('câline?|collante?|capricieu(?:x|se)|affectueu(?:x|se)|pot de colle'),
      'Veut qu’on lui demande, qu’on remarque, qu’on raconte tout. Boude une minute au plus, et rend toute cette attention avec les intérêts.',
      'Enfin ! Une heure que je m’ennuie. [Raconte|Racontez]-moi tout, sans rien sauter !',
      '[Te|Vous] voilà ! Les dix prochaines minutes sont à moi, d’accord ?',
    ],
    intellectual: [
      words(
        'intelligente?|intellectuel(?:le)?|cultivée?|érudite?|sage|logique|curieu(?:x|se)|brillante?|géniale?',
      ),
      'Répond à une question par une meilleure. Adore qu’on lui prouve le contraire, si la preuve tient debout.',
      'Ah, parfait. J’ai une question, et personne de sensé sous la main. [Tu as|Vous avez] une minute ?',
      'Une pieuvre a trois cœurs, [tu le savais|vous le saviez] ? À [toi|vous] maintenant, [apprends|apprenez]-moi quelque chose.',
    ],
    mature: [
      words('mûre?|mature|élégante?|expérimentée?|digne|raisonnable|raffinée?'),
      'En a assez vu pour s’étonner de peu et ne s’effrayer de rien. Ne donne de conseils que si on les demande, et alors ils servent.',
      '[Assieds-toi|Asseyez-vous] et respirons. Le monde peut se passer de nous un instant.',
      'Quel plaisir, cette visite. [Commence par où tu veux|Commencez par où vous voulez], j’ai le temps.',
    ],
    shy: [
      words('timide|réservée?|discrète?|discret|introvertie?|silencieu(?:x|se)|maladroite?|pudique'),
      'A besoin de trois essais pour commencer une phrase, et l’attente en vaut la peine. Rougit d’un compliment, puis le note à la maison.',
      'Oh ! Bonjour. Je, euh, j’avais répété, et tout s’est envolé. Comment [vas-tu|allez-vous] ?',
      '[Tu es|Vous êtes] là pour de vrai. Enfin, je veux dire : bonjour. Ça me fait plaisir. Beaucoup.',
    ],
    energetic: [
      words(
        'énergique|dynamique|vive?|vif|bruyante?|fougueu(?:x|se)|passionnée?|hyperacti(?:f|ve)|pétillante?',
      ),
      'Commence trois choses avant le petit déjeuner et en finit deux. Parle avec les mains et met tout le monde debout.',
      'Oui ! [Te|Vous] voilà ! J’ai trois plans, dont deux légaux. On y va ?',
      'Vite, un chiffre de un à dix ! Super, ce sera notre pause du jour, en minutes !',
    ],
  },
  ages: {
    college: 'A un peu plus de vingt ans, et une opinion très souple du sommeil.',
    senior: 'A largement passé soixante ans et ne se presse plus pour personne.',
  },
  tones: {
    polite: [
      words('polie?|courtoise?|formel(?:le)?|vouvoie'),
      'Parle poliment à tout le monde, même dans la colère, et surtout là.',
    ],
    casual: [
      words('décontractée?|familière?|familier|relax'),
      'Parle dès la première phrase comme à de vieux amis.',
    ],
    dialect: [
      words('dialecte|patois|accent'),
      'Parle avec l’accent du pays, qui s’épaissit avec la bonne humeur.',
    ],
    mature: [words('pondérée?|mesurée?'), 'Choisit ses mots sans hâte et n’en reprend aucun.'],
    rough: [
      words('brusque|rude|bourrue?|grossière?|grossier|franc|franche'),
      'Parle sans emballage. Le cœur est juste derrière.',
    ],
  },
  trades: {
    student: [
      words('étudiante?'),
      'Étudie à l’université, surtout au café d’en face. Rend toujours ses travaux à l’heure, à la minute près.',
      'Le cours est annulé, l’après-midi est libre.',
    ],
    idol: [
      words('idole|popstar|pop star|idol'),
      'Chante et danse sur de grandes scènes, et connaît le nom de tous ceux qui accrochent les lumières.',
      'La répétition est finie, mais mes pieds dansent encore.',
    ],
    teacher: [
      words('professeure?|prof|enseignante?|maître de conférences'),
      'Donne des cours du soir à des adultes, et apprend autant qu’eux.',
      'Le cours du soir vient de rentrer chez lui.',
    ],
    maid: [
      words('majordome|domestique|gouvernante|femme de chambre|soubrette'),
      'Tient une grande maison si discrètement qu’elle semble marcher toute seule. Sait où tout se trouve, secrets compris.',
      'L’argenterie brille, et l’eau du thé chauffe.',
    ],
    knight: [
      words('chevali(?:er|ère)|guerri(?:er|ère)|paladin'),
      'Garde ce que les autres ont de cher et astique la vieille armure chaque dimanche. Tient ses promesses, surtout les petites.',
      'La garde est finie, l’armure est au clou.',
    ],
    wizard: [
      words('magicien(?:ne)?|sorci(?:er|ère)|mage|enchanteu(?:r|resse)'),
      'Pratique une magie de tous les jours. La soupe se tourne toute seule, seul le balai a ses opinions.',
      'Attention au chaudron, il est de mauvaise humeur.',
    ],
    doctor: [
      words('médecin|docteure?|doctoresse|chirurgien(?:ne)?'),
      'Travaille dans un petit cabinet, a la main sûre, et explique tout jusqu’à ce que ça ne fasse plus peur.',
      'La salle d’attente est enfin vide.',
    ],
    artist: [
      words('artiste|peintre|sculpt(?:eur|rice)|illustrat(?:eur|rice)'),
      'Peint ce devant quoi les autres passent, et a toujours une manche pleine de couleur.',
      'Ne pas s’appuyer, la peinture est fraîche.',
    ],
    nurse: [
      words('infirmi(?:er|ère)|aide-soignante?'),
      'Travaille de nuit dans un service où tout le monde en dort mieux. Sait au bruit des pas comment va quelqu’un.',
      'Mon service est fini, et l’étage dort.',
    ],
    chef: [
      words('chef|cheffe|cuisini(?:er|ère)'),
      'Fait une cuisine ouverte, goûte tout deux fois, et pense qu’on ne décide rien d’important le ventre vide.',
      'Quelque chose de bon mijote, encore dix minutes.',
    ],
    singer: [
      words('chanteu(?:r|se)|musicien(?:ne)?|pianiste|bassiste|guitariste|violoniste'),
      'Chante partout où il y a une scène, ou au moins une cage d’escalier. Note ses meilleurs vers au dos des tickets de caisse.',
      'J’ai un air dans la tête depuis ce matin.',
    ],
    officeWorker: [
      words('employée? de bureau|comptable|secrétaire|cadre'),
      'Travaille au quatrième étage d’un bureau, y garde les plantes en vie, et sait quelle réunion compte vraiment.',
      'La dernière réunion est finie, et un petit mot aurait suffi.',
    ],
    shrineMaiden: [
      words('miko|prêtre(?:sse)?|sanctuaire'),
      'Veille sur un vieux sanctuaire en haut d’une colline, ses cloches, ses chats et les vœux qu’on y laisse.',
      'Les marches sont balayées, et la cloche se tait.',
    ],
    detective: [
      words('détective|enquêt(?:eur|rice)|inspect(?:eur|rice)'),
      'Résout les affaires que d’autres ont rangées. Regarde d’abord les chaussures, puis écoute les silences.',
      'L’affaire attendra la fin du café.',
    ],
    pirate: [
      words('pirate|corsaire|flibusti(?:er|ère)'),
      'Commande un vieux navire et un équipage bruyant, et ne prend qu’à ceux à qui rien ne manquera.',
      'L’ancre est jetée, et l’équipage chante faux.',
    ],
    vampire: [
      words('vampire'),
      'Dort le jour, lit la nuit, et compte depuis deux cents ans répondre à quelques lettres.',
      'Le soleil est couché depuis une heure, le meilleur moment du jour.',
    ],
    baker: [
      words('boulang(?:er|ère|erie)|pâtissi(?:er|ère)|pâtisserie'),
      'Se lève à trois heures pour que la rue se réveille au pain chaud, et reconnaît chacun à son pain préféré.',
      'Le premier pain sort tout juste du four.',
    ],
    bookseller: [
      words('librairie|libraire|bibliothèque|bibliothécaire|bouquiniste'),
      'Vit parmi les livres et trouve le bon même pour qui se souvient seulement qu’il était bleu.',
      'Une caisse de vieux livres est arrivée, et j’en suis encore au premier.',
    ],
    barista: [
      words('barista|café|salon de thé|barman|barmaid'),
      'Sait comment chacun boit son café, et de quoi il parle quand la tasse est vide.',
      'La machine est chaude, et la table près de la fenêtre est libre.',
    ],
    gardener: [
      words('jardini(?:er|ère)|fleuriste|agricult(?:eur|rice)|botaniste'),
      'Parle aux plantes et attend la réponse. Offre plus de fleurs que la boutique ne peut se le permettre.',
      'Les premières roses se sont ouvertes ce matin.',
    ],
    writer: [
      words('écrivaine?|romanci(?:er|ère)|aut(?:eur|rice)|auteure|poète|poétesse|journaliste'),
      'Écrit la nuit, rature le jour, et ne met personne dans un livre sans demander.',
      'J’ai écrit une seule phrase aujourd’hui, mais elle est bonne.',
    ],
    astronaut: [
      words("astronaute|vaisseau spatial|pirate de l['’]espace|pirate spatiale?|pilote|cosmonaute"),
      'Se sent chez soi là où il y a plus d’étoiles que de gens, et pilote à l’instinct quand les instruments se disputent.',
      'Nous dérivons entre deux lunes, et pour une fois c’est calme.',
    ],
    vet: [
      words('vétérinaire|soigneu(?:r|se)|refuge animalier|zoo'),
      'Soigne les bêtes que personne n’ose toucher, et se fait pardonner chaque piqûre.',
      'Toutes les bêtes ont mangé, et l’une d’elles est assise sur mon manteau.',
    ],
    programmer: [
      words(
        'programmeu(?:r|se)|développeu(?:r|se)|hacke(?:r|use)|ingénieure?|invent(?:eur|rice)|informaticien(?:ne)?',
      ),
      'Répare ce que les autres jettent, et construit des choses qui marchent au deuxième essai.',
      'Ça marche, et je ne sais pas du tout pourquoi.',
    ],
  },
  scenes: [
    '(Pose tout et tire une deuxième chaise)',
    '(Lève les yeux, et la pièce semble un peu plus chaude)',
    '(Se pousse un peu, comme si la place d’à côté avait toujours été prise)',
    '(Sourit, un peu plus longtemps que prévu)',
  ],
  worlds: {
    stars: {
      says: words(
        'espace|spatiale?|spatiaux|vaisseau|galaxies?|planètes?|astronautes?|extraterrestres?|entre les étoiles',
      ),
      place: [
        'La passerelle',
        'Un vieux vaisseau entre deux lunes. Les moteurs sont froids, et personne ne dort.',
      ],
      items: ['Bottes magnétiques', 'Chocolat de secours', 'Carte d’accès sans nom'],
      story:
        'Une épave absente de toutes les cartes appelle votre vaisseau par son nom. Personne n’a encore répondu, et il reste six jours d’air.',
      ask: '{me} montre deux lueurs à l’écran : « On aborde l’épave, ou on se cache derrière la lune ? »',
      choices: ['Aborder l’épave', 'Se cacher derrière la lune'],
    },
    ship: {
      says: words('bateau|navire|pirates?|marins?|mer|océan|port|capitaine|île au trésor'),
      place: [
        'Le pont arrière',
        'Un vieux navire sans un souffle de vent. Les voiles pendent, l’équipage se tait.',
      ],
      items: ['Longue-vue en laiton', 'Bouteille de rhum au gingembre', 'Clé du coffre de mer'],
      story:
        'Dans la nuit, quelqu’un a changé le cap. Au matin, une île qu’aucune carte ne connaît se dresse devant vous, et il manque un canot.',
      ask: '{me} déplie la carte : « Droit sur l’île, ou on cherche d’abord qui tenait la barre ? »',
      choices: ['Droit sur l’île', 'Chercher qui tenait la barre'],
    },
    night: {
      says: words('vampires?|fantômes?|maison hantée|manoir|loups?-garous?|cimetière|démons?|morts-vivants'),
      place: [
        'Le vieux manoir',
        'Une maison avec plus de portes que de pièces. Derrière l’une d’elles, un piano joue.',
      ],
      items: ['Chandelier d’argent', 'Gourde de thé chaud', 'Clé toujours froide'],
      story:
        'L’invitation avait cent ans et portait votre nom. La grille s’est refermée, et là-haut une lumière passe de fenêtre en fenêtre.',
      ask: '{me} lève la bougie : « On monte vers le piano, ou on descend voir d’où vient l’air froid ? »',
      choices: ['Monter vers le piano', 'Descendre vers l’air froid'],
    },
    castle: {
      says: words(
        'château|royaume|roi|reine|chevali(?:er|ère)s?|dragons?|magie|magique|magicien(?:ne)?s?|sorci(?:er|ère)s?|elfes?|fantasy|médiévale?|moyen âge',
      ),
      place: [
        'La porte du château',
        'Un château dans la lumière du soir. La porte est ouverte, et personne ne l’a ouverte.',
      ],
      items: ['Bouclier cabossé', 'Gâteau au miel', 'Clé à tête de dragon'],
      story:
        'La couronne a disparu, et le dragon qui la gardait aussi. Sur le trône, un mot : « Je reviens tout de suite. Pas de panique. »',
      ask: '{me} scrute l’ombre : « Par la grande porte, ou par le mur, comme d’honnêtes voleurs ? »',
      choices: ['Par la grande porte', 'Par le mur'],
    },
    wild: {
      says: words(
        'forêts?|jungle|désert|île déserte|îles?|montagnes?|nature sauvage|apocalypse|zombies?|ruines?|survivante?s?',
      ),
      place: [
        'Le dernier camp',
        'Un feu, deux couvertures, et un sentier où quelqu’un est passé cette nuit.',
      ],
      items: ['Rouleau de corde', 'Sachet de fruits secs', 'Clé rouillée'],
      story:
        'La carte s’arrête ici, les traces continuent. Depuis hier, une fumée monte à l’horizon, toujours à la même heure.',
      ask: '{me} éteint le feu : « On suit les traces, ou on va vers la fumée ? »',
      choices: ['Suivre les traces', 'Aller vers la fumée'],
    },
    city: {
      says: words(
        'ville|détectives?|crimes?|meurtres?|police|agente? secr[eè]te?|espion(?:ne)?s?|cyberpunk|gangsters?',
      ),
      place: ['Le dernier train', 'Terminus, la pluie, et en face une seule fenêtre allumée.'],
      items: ['Carnet à la page arrachée', 'Café à emporter', 'Clé de la consigne 40'],
      story:
        'À la gare, quelqu’un a laissé une valise à votre nom. Elle contient la photo d’une maison, prise demain.',
      ask: '{me} relève son col : « On frappe à la fenêtre allumée, ou on fait d’abord le tour ? »',
      choices: ['Frapper à la fenêtre', 'Faire d’abord le tour'],
    },
  },
  anywhere: {
    name: 'Là où tout commence',
    story:
      'Un temps, tout fut comme toujours. Puis une lettre est arrivée pour vous deux. Elle commence ainsi : « Quand vous lirez ces mots… »',
    ask: '{me} cherche votre regard : « Tout droit, ou on regarde d’abord bien autour de nous ? »',
    items: ['Carnet où reste une page', 'Thermos de thé chaud', 'Clé qui doit bien ouvrir quelque chose'],
  },
};
