import { words } from '../companion/phrasebook';
import type { GameMasterTexts } from './texts';

export const texts: GameMasterTexts = {
  deeds: {
    fight: words(
      'attaqu\\p{L}*|frapp\\p{L}*|bats?|battre|combat\\p{L}*|cogn\\p{L}*|tu(?:er|e)|tir(?:er|e) (?:sur|dessus)|charg(?:er|e)|défend\\p{L}*|dégain\\p{L}*|poignard\\p{L}*',
    ),
    rest: words(
      'repos\\p{L}*|dor[ms]\\p{L}*|dors|attend\\p{L}*|assie\\p{L}*|asseoi\\p{L}*|assois|rest(?:er|e|ons)|camp(?:er|e|ons)|souffl(?:er|e)|respir\\p{L}*|paus\\p{L}*',
    ),
    use: words(
      'utilis\\p{L}*|ouvr\\p{L}*|prend\\p{L}*|donn\\p{L}*|offr\\p{L}*|lanc\\p{L}*|jet\\p{L}*|mang\\p{L}*|boi[rst]\\p{L}*|buv\\p{L}*|répar\\p{L}*|constru\\p{L}*|allum\\p{L}*|pouss\\p{L}*|tourn\\p{L}*|pay\\p{L}*|achèt\\p{L}*|achet\\p{L}*|vend\\p{L}*|échang\\p{L}*|aid\\p{L}*',
    ),
    talk: words(
      'parl\\p{L}*|demand\\p{L}*|dis|dire|dit|appel\\p{L}*|cri(?:er|e|ons)|répond\\p{L}*|salu\\p{L}*|chant\\p{L}*|murmur\\p{L}*|négoci\\p{L}*|persuad\\p{L}*|convain\\p{L}*|expliqu\\p{L}*|racont\\p{L}*|interrog\\p{L}*',
    ),
    look: words(
      'regard\\p{L}*|cherch\\p{L}*|examin\\p{L}*|fouill\\p{L}*|inspect\\p{L}*|li[rst]\\p{L}*|observ\\p{L}*|écout\\p{L}*|vérifi\\p{L}*|trouv\\p{L}*|cach\\p{L}*|épi(?:er|e)',
    ),
    go: words(
      'vais|va|all(?:er|ons)|march\\p{L}*|cour\\p{L}*|sui[sv]\\p{L}*|entr(?:er|e|ons)|grimp\\p{L}*|mont(?:er|e|ons)|avanc\\p{L}*|continu\\p{L}*|saut\\p{L}*|nag\\p{L}*|travers\\p{L}*|retourn\\p{L}*|explor\\p{L}*|part(?:ir|s|ons)',
    ),
  },
  tries: {
    fight: [
      'Tu lèves les poings. Personne ici ne veut se battre, et {me} les rabaisse doucement.',
      'Un beau coup. Seul l’air est impressionné.',
      'Tu cherches autour de toi quelqu’un qui l’aurait mérité. Personne.',
    ],
    rest: [
      'Tu prends un instant pour compter tes bleus.',
      'Tu fermes les yeux pour dix respirations. À la huitième, {me} toussote.',
      'Petite pause. Même le vent s’assoit.',
    ],
    use: [
      'Tu fouilles dans ton sac, tu essaies ceci, cela, et tu ranges tout.',
      'Tu retournes la chose entre tes mains. Pas ici, semble-t-il, et pas encore.',
      'Ça ne va nulle part, mais il fallait essayer.',
    ],
    talk: [
      'Tu appelles. Seul l’écho est d’humeur à bavarder.',
      'Tu le dis à voix haute, et ça fait du bien, au moins à toi.',
      'Pas de réponse, mais quelque part une porte se ferme tout doucement.',
    ],
    look: [
      'Tu regardes tout deux fois. À la seconde, un détail ressort.',
      'Tu t’accroupis et passes le doigt dessus. Quelqu’un est venu avant vous.',
      'Tu prends ton temps. C’est surtout de la poussière, et le reste est intéressant.',
    ],
    go: [
      'Tu te mets en marche, et le chemin vient avec toi.',
      'Vous avancez un bon moment sans vous retourner.',
      'Un pied, puis l’autre. Jusqu’ici, ça a marché.',
    ],
  },
  shrugs: [
    '{me} y réfléchit un instant, puis passe simplement devant.',
    'Le monde fait comme s’il n’avait rien vu. Vous continuez.',
    'Quelque part, un oiseau rit. Vous prenez ça pour un oui.',
    '{me} hoche la tête comme si c’était un plan, et montre le chemin.',
  ],
  sets: [
    'Un signe de tête, et vous voilà en route. Les premiers pas sont toujours les plus légers.',
    'Aussitôt dit, aussitôt fait.',
    'Vous resserrez vos sangles, et c’est parti.',
  ],
  starts: {
    'La loge d’abord':
      'La loge sept sent la poussière et, très légèrement, le café. Sur l’accoudoir, une marque toute fraîche. En bas, les automates ont suivi vos pas du regard.',
    'Commencer par la cave':
      'À la cave, cent clés de remontage pendent au mur, chacune avec un prénom. Il en manque une. Son clou est encore tiède.',
    'Aborder l’épave':
      'Vous passez le long d’une corde. À bord, personne, seulement une table mise pour deux, et la soupe est encore chaude. Derrière, une écoutille est ouverte.',
    'Se cacher derrière la lune':
      'Vous glissez dans l’ombre en retenant votre souffle. L’épave appelle encore deux fois, puis met un peu de musique, comme si elle avait tout son temps. Vous finissez par y aller.',
    'Droit sur l’île':
      'La quille racle le sable. Sur la plage, le canot manquant est bien amarré, et des pas s’en éloignent, dans un seul sens.',
    'Chercher qui tenait la barre':
      'Tout le monde dormait, tout le monde le jure, et tout le monde regarde du côté des cuisines. Il y a de la confiture sur la barre. « L’île a des mûres », dit une toute petite voix.',
    'Monter vers le piano':
      'La musique s’arrête quand vous ouvrez la porte. Le tabouret est encore chaud, et sur la partition on lit : « La page deux est à la cave. »',
    'Descendre vers l’air froid':
      'À la cave, une porte est ouverte qui ne figure sur aucun plan. Derrière, un passage file sous le jardin, et quelqu’un a allumé les lampes.',
    'Par la grande porte':
      'Personne ne vous arrête. Au poste de garde, quelqu’un dort sous un casque et vous montre le chemin sans se réveiller.',
    'Par le mur':
      'À mi-hauteur, vous croisez deux autres voleurs qui redescendent. « Trop tard, il n’y a plus rien », disent-ils, et ils vous laissent l’échelle.',
    'Suivre les traces':
      'Au bout d’une heure, il y a deux pistes, puis trois, puis la vôtre. Quelqu’un tourne en rond par ici, et pas seulement vous.',
    'Aller vers la fumée':
      'C’est plus loin qu’il n’y paraissait. À mi-chemin se dresse un poteau sans un seul mot, mais quelqu’un y a accroché un gobelet d’eau fraîche.',
    'Frapper à la fenêtre':
      'La lumière s’éteint, puis se rallume. Une main glisse un mot par la fente : « Pas ici. Pas maintenant. Mais oui. »',
    'Faire d’abord le tour':
      'Dans la cour, deux vélos, une selle mouillée et une sèche. Quelqu’un est donc resté, et quelqu’un vient d’arriver. La porte de derrière est entrouverte.',
    'Regarder d’abord autour':
      'Tu prends ton temps et tu regardes tout une fois. Presque tout te rend ton regard comme si de rien n’était. Une chose, non.',
    'Partir tout de suite': 'Vous êtes en route avant que l’idée ait pu changer d’avis.',
  },
  talks: [
    'Le chemin peut bien attendre un instant.',
    'Vous vous arrêtez, et {me} se tourne vers toi.',
    'Rien ne bouge pendant que vous parlez.',
    'Côte à côte, vous regardez ce qui vous attend.',
    '{me} laisse passer un instant avant de répondre.',
    'Quelque part, de l’eau goutte. Sinon, tout est calme.',
  ],
  wonders: [
    'J’espérais un peu que tu ne poserais pas la question.',
    'Repose-moi la question quand on sera sortis d’ici.',
    'J’ai une théorie. Elle est encore trop gênante pour être dite à voix haute.',
    'Je te dis tout ce que je sais : moins que je ne voudrais.',
  ],
  waits: [
    [
      'Ici, la bonne volonté ne suffit pas. La parole est aux dés.',
      'Allez, lance. Je retiens mon souffle pour deux.',
    ],
    [
      'Rien ne bougera tant que tu n’oseras pas. Le dé est là.',
      'Souffle dessus d’abord. Ça ne sert à rien, mais c’est la tradition.',
    ],
    [
      'Tu refais tout dans ta tête, une dernière fois. Il ne manque que la chance.',
      'Quoi qu’il montre, je reste là.',
    ],
  ],
  stake: 'Si ça tourne mal, tu y laisses {hp} points de vie.',
  lastStake: 'Si ça tourne mal, l’histoire s’arrête ici.',
  reached: [
    'Et soudain, tout s’emboîte. C’est fait : {goal}.',
    'C’était la pièce qui manquait. Tu peux cocher : {goal}.',
    'Il te faut un moment pour comprendre que c’est fini. C’est fait : {goal}.',
  ],
  done: 'C’est fait : {goal}.',
  arrives: [
    'Le chemin vous mène plus loin : {place}. {about}',
    'Quand la lumière revient, vous voyez enfin vers quoi vous marchiez : {place}. {about}',
    'Puis vous y êtes : {place}. {about}',
  ],
  shares: [
    'En route, vous partagez ce que vous avez : {item}. La douleur de tout à l’heure fait déjà moins la fière.',
    'Vous ne vous arrêtez qu’une fois, pour ceci : {item}. Après quoi les jambes se rappellent à quoi elles servent.',
  ],
  opens: [
    'Encore un obstacle, et tu comprends enfin pourquoi tu transportais ceci : {item}. Vous passez.',
    'C’est enfin son heure : {item}. Tu as bien fait de garder ça.',
  ],
  take: 'Utiliser ceci : {item}',
  taken: [
    [
      '{item} : c’est bien meilleur que ça n’en a l’air. La douleur lâche prise.',
      'Ça va mieux ? Tu avais la tête de quelqu’un qui en avait besoin.',
    ],
    [
      'Tu prends ton temps. {item}, jusqu’à la dernière miette. Tes mains ne tremblent plus.',
      'Je n’ai rien vu. Mais j’en aurais bien pris un peu.',
    ],
    [
      '{item} : exactement au bon moment. Tu sens tes forces revenir.',
      'Ah, te revoilà. Je commençais à préparer un discours.',
    ],
  ],
  won: [
    [
      'La dernière pièce trouve sa place : {goal}. Pendant un moment, personne ne dit rien, parce qu’il ne reste rien à faire. Puis quelqu’un se met à applaudir, et c’est contagieux.',
      'Voilà donc à quoi ressemble la fin d’une histoire. Merci de m’y avoir fait une place.',
    ],
    [
      'C’est accompli : {goal}. Au retour, tout paraît plus petit qu’à l’aller, sauf vous deux.',
      'Si on me demande, je dirai que c’était facile. Tu confirmeras, hein ?',
    ],
    [
      'Vous avez réussi : {goal}. Ceux qui doutaient sortent vous serrer la main. Certains ont apporté du gâteau.',
      'Retiens bien ce moment. Moi, je vais le raconter de travers pendant des années.',
    ],
    [
      'La fin arrive si doucement que tu manques de la rater : {goal}. Puis quelqu’un rit, de pur soulagement, et ce rire est le tien.',
      'J’avais préparé un discours. Il ne m’en reste pas un mot, et c’est sans doute mieux ainsi.',
    ],
    [
      'Et puis il n’y a plus rien à faire : {goal}. Par habitude, tu cherches quand même la suite, et tu ne trouves qu’un bon endroit où t’asseoir.',
      'Demande-moi demain si j’ai eu peur. Aujourd’hui, je savoure mon courage.',
    ],
  ],
  lost: [
    [
      'Tu fais encore trois pas, puis tes forces t’abandonnent. La dernière chose que tu perçois, c’est {me}, qui te soulève et te porte tout le long du retour.',
      'L’histoire peut attendre. Pas toi. Repose-toi, et on lui montrera.',
    ],
    [
      'Tu avances encore un peu, par pure obstination. Quand tu rouvres les yeux, c’est moelleux, et ça sent la soupe.',
      'Deux jours de sommeil. Je n’ai dit qu’à quatre personnes que tu ronfles.',
    ],
  ],
  recalls: {
    words: [
      'C’est ainsi que tout a commencé : « {words} » À présent, on dirait quelque chose qui pourrait avoir une fin.',
      '{me} prononce la phrase par laquelle tout a commencé : « {words} » Cette fois, personne ne demande ce qu’elle veut dire.',
    ],
    ally: [
      '{ally} est déjà là, et refuse de dire comment.',
      '{ally} jette un œil aux alentours et décide que l’endroit lui plaît.',
      '{ally} compte les têtes. Personne ne manque.',
    ],
    item: [
      'Tu remarques seulement maintenant ce que tu serrais depuis le début : {item}.',
      'Et dire que tu as failli laisser ça derrière toi : {item}.',
      'Ta main file vers ton sac, pour vérifier que c’est toujours là : {item}.',
    ],
    home: [
      'Quelqu’un demande d’où vous venez. « {home} », dit {me}, comme si cela expliquait tout.',
      'Parmi les noms que d’autres ont gravés ici, il y en a un que tu connais : {home}.',
    ],
  },
  keeps: {
    words: [
      'Dans quelques années, quelqu’un l’écrira, et la première phrase est déjà là : « {words} »',
      'Quand tu raconteras tout cela, tu commenceras toujours ainsi : « {words} » Et personne ne partira avant la fin.',
    ],
    ally: [
      '{ally} reste pour une dernière tasse, puis pour une autre.',
      '{ally} veut tout réentendre depuis le début, alors que personne n’était plus près.',
    ],
    item: [
      'Il y a une chose que tu gardes, quoi qu’on t’en offre : {item}.',
      'Sur ton étagère, il y aura de quoi faire poser des questions à chaque visite : {item}.',
    ],
    home: [
      'Là où tout a commencé, une lampe est allumée pour vous : {home}.',
      'Il y a un endroit où on le sait déjà, et où l’eau chauffe : {home}.',
    ],
  },
  lingers: [
    [
      'Plus personne n’est pressé. Le soir enlève ses chaussures.',
      'On l’a bien mérité. Ne laisse personne te dire le contraire.',
    ],
    [
      'Pour une fois, il n’y a rien à trouver, rien à ouvrir, rien à quoi survivre.',
      'Je pourrais m’y habituer. Laisse-moi jusqu’à demain.',
    ],
    [
      'Quelque part, quelqu’un applaudit encore, en solitaire et avec beaucoup de conviction.',
      'Laisse faire. C’est bon pour les bras.',
    ],
    [
      'Vous laissez l’instant durer autant qu’il lui plaît.',
      'Reste encore un peu. La prochaine aventure sait où nous trouver.',
    ],
  ],
  returns: [
    'Quelques semaines plus tard. Tout est à sa place, et tu avais presque commencé à croire que ça durerait. Puis on frappe, et un billet glisse sous la porte : « {goal}. »',
    'Vous êtes de retour là où tout a commencé. L’eau ne bout pas encore que quelqu’un étale une carte sur la table : « Pardon de vous déranger. » En travers de la carte, en grandes lettres, il est écrit de quoi il s’agit : {goal}.',
  ],
  again: 'Réessayer',
  next: 'Prochaine aventure : {goal}',
  quests: {
    combat: {
      story:
        'À minuit, la cloche de Corbeval a sonné une fois, puis s’est tue. Quelqu’un s’est emparé du col dans la nuit, et sur le seuil traîne un gantelet avec un mot : « Venez donc le reprendre. »',
      items: ['Bouclier rond', 'Potion de soin', 'Clé de la poterne'],
      places: [
        ['Corbeval', 'Une petite forteresse au pied d’un col qui a changé de maître cette nuit.', 'castle'],
        ['Le champ des Fumées', 'Des tentes, des bannières, et plus de marmites que d’épées.', 'battlefield'],
        [
          'Le col de Fer',
          'Une gorge, une seule porte, et derrière, quelqu’un qui n’a pas l’intention d’ouvrir.',
          'mountain',
        ],
      ],
      goals: [
        ['Reprendre le col de Fer', 'Découvrir qui mène les autres, et régler ça entre vous.'],
        ['Évaluer leurs forces', 'Compter les feux, puis ceux qui sont assis autour.'],
        ['Rallier le gardien de la porte', 'Celui qui tient la porte n’a jamais voulu de cette guerre.'],
      ],
    },
    romance: {
      story:
        'Une fois l’an, les gens de Tilleul-sur-Onde laissent filer des lanternes sur la rivière, chacune avec un vœu. Deux sont revenues ce matin, la tienne et une autre, nouées par un fil rouge.',
      items: ['Lanterne de papier', 'Amandes grillées', 'Clé du hangar à bateaux'],
      places: [
        [
          'Tilleul-sur-Onde',
          'Un bourg au bord de l’eau, qui accroche ses lanternes une semaine trop tôt, chaque année.',
          'town',
        ],
        ['Le vieux hangar à bateaux', 'Ça sent le vernis et l’été, et quelqu’un a balayé.', 'river'],
        ['La colline aux Lanternes', 'D’ici, on dirait que la rivière a emprunté les étoiles.', 'night'],
      ],
      goals: [
        ['Trouver qui a noué les lanternes', 'Suivre le fil rouge jusqu’à la main qui a fait le nœud.'],
        ['Apprendre la valse lente', 'La fête finit par elle, et personne ne la danse en solo.'],
        ['Remettre la petite barque à l’eau', 'Elle n’a pas flotté depuis dix ans, et elle aimerait bien.'],
      ],
    },
    exploration: {
      story:
        'Le bac qui t’a fait traverser ne reviendra pas avant le printemps. Sur le ponton, une carte porte ton nom, et une seule route y est tracée d’une encre encore fraîche.',
      items: ['Lanterne de voyage', 'Herbes de guérison', 'Clé rouillée de la tour'],
      places: [
        [
          'Gué-des-Brumes',
          'Un bourg de maisons penchées au bord du fleuve, où des cloches sonnent la nuit sous l’eau.',
          'town',
        ],
        ['La vieille tour', 'Elle se penche sur l’eau, et sa porte est au deuxième étage.', 'ruins'],
        ['Le bout de la route', 'L’encre s’arrête ici, au milieu d’un pré plein de vent.', 'meadow'],
      ],
      goals: [
        [
          'Découvrir qui a dessiné la carte',
          'Suivre l’encre fraîche jusqu’au bout de la route et rencontrer qui t’a fait venir.',
        ],
        ['Trouver un allié au bourg', 'Quelqu’un connaît le secret des cloches. Gagne sa confiance.'],
        ['Ouvrir la vieille tour', 'Trouver la porte que la clé rouillée ouvre.'],
      ],
    },
    survival: {
      story:
        'L’avion de ravitaillement s’est trompé de côté de la crête, et en repartant, le pilote faisait de si joyeux signes que vous avez répondu. On ne s’inquiétera pas de vous avant six jours.',
      items: ['Rouleau de corde', 'Boîte de biscuits secs', 'Clé du coffret radio'],
      places: [
        [
          'La dernière cabane',
          'Quatre murs, un demi-toit, et un poêle à qui quelqu’un a donné un prénom.',
          'snowfield',
        ],
        ['La grotte du Vent', 'Elle inspire le jour, expire la nuit, et on y est au sec.', 'cave'],
        ['La crête aux Fumées', 'Un feu allumé ici se voit de trois vallées.', 'mountain'],
      ],
      goals: [
        ['Ramener tout le monde avant le gel', 'Allumer un feu qu’on voie de l’autre côté de la crête.'],
        [
          'Trouver à manger pour six jours',
          'La nature a tout ce qu’il faut. Elle ne fait pas la distribution, c’est tout.',
        ],
        ['Faire parler la vieille radio', 'Il manque une pièce, et une bête l’a emportée.'],
      ],
    },
    business: {
      story:
        'Quelqu’un que tu n’as jamais rencontré t’a légué un salon de thé. Neuf pièces dans la caisse, et sur la porte un écriteau : fermeture définitive à la fin du mois.',
      items: ['Livre d’or à trous', 'Paquet de thé corsé', 'Clé de la cave'],
      places: [
        [
          'La Théière penchée',
          'Onze tables, aucune pareille, et une clochette qui tinte avant qu’on entre.',
          'cafe',
        ],
        [
          'Le marché de nuit',
          'À la lueur des lanternes, on y vend ce qui n’a pas de prix le jour.',
          'market',
        ],
        [
          'La maison des Guildes',
          'Du marbre, de l’écho, et des gens qui n’ont pas payé leur thé depuis des années.',
          'town',
        ],
      ],
      goals: [
        ['Sauver la Théière penchée', 'Remplir les onze tables avant que l’écriteau ait raison.'],
        ['Gagner dix habitués', 'On vient une fois pour le thé, et deux pour quelqu’un qui se souvient.'],
        ['Retrouver la recette perdue', 'Elle est cachée là où seul un ventre vide irait voir.'],
      ],
    },
    mystery: {
      story:
        'Ce matin, le lit de la chambre douze était fait, la porte verrouillée de l’intérieur, et la cliente envolée. L’hôtel Méridien voudrait éviter le scandale. Il a pensé à toi.',
      items: ['Loupe', 'Thermos de café noir', 'Clé sans numéro'],
      places: [
        ['L’hôtel Méridien', 'Quatre étages de moquette qui avalent les pas, et les témoins.', 'town'],
        ['La salle de lecture', 'On y chuchote. On entend d’autant mieux qui ment.', 'library'],
        ['Le jardin d’hiver', 'Du verre, des palmiers, et une vitre posée hier.', 'garden'],
      ],
      goals: [
        [
          'Retrouver la cliente de la chambre douze',
          'Comprendre comment on quitte une chambre verrouillée, et pourquoi.',
        ],
        ['Trouver la deuxième clé', 'Il y en a deux par chambre. Officiellement.'],
        ['Faire parler le portier de nuit', 'Il entend tout, et personne ne lui a jamais rien demandé.'],
      ],
    },
  },
  realms: {
    stars: {
      places: [
        [
          'La station muette',
          'Toutes les lampes brillent, tous les sas sont ouverts, et quelqu’un vient d’arroser les plantes.',
          'laboratory',
        ],
        [
          'Le dôme derrière la lune',
          'Aucun signal n’arrive jusqu’ici, et pourtant il y a de la lumière.',
          'night',
        ],
      ],
    },
    ship: {
      places: [
        ['L’île sans nom', 'À cet endroit, la carte ne montre qu’une tache de café.', 'beach'],
        ['Le port englouti', 'À marée basse il remonte, avec toutes ses cloches.', 'harbor'],
      ],
    },
    night: {
      places: [
        ['La longue galerie', 'Les portraits regardent derrière vous, tous du même côté.', 'castle'],
        [
          'La chapelle dans la brume',
          'Elle est plus vieille que la maison, et mieux tenue qu’elle ne devrait.',
          'graveyard',
        ],
      ],
    },
    castle: {
      places: [
        [
          'La forêt qui chuchote',
          'Les arbres parlent jusqu’à ce que quelqu’un vienne. Ensuite, c’était le vent.',
          'forest',
        ],
        ['La tour au-dessus des nuages', 'Qui a bâti cet escalier n’espérait pas de visites.', 'sky'],
      ],
    },
    wild: {
      places: [
        [
          'La route envahie',
          'Sous la mousse court une ligne blanche, et elle sait encore où elle allait.',
          'forest',
        ],
        [
          'La vallée derrière la fumée',
          'Des toits, des jardins, et des gens surpris de vous voir.',
          'meadow',
        ],
      ],
    },
    city: {
      places: [
        [
          'La ville au-dessus des toits',
          'Là-haut il y a d’autres rues, et personne ne s’arrête au rouge.',
          'night',
        ],
        [
          'La maison sans numéro',
          'Tous les plans laissent un blanc ici, et à l’étage une lampe est allumée.',
          'town',
        ],
      ],
    },
    desert: {
      says: words('déserts?|dunes?|oasis|sahara|caravanes?'),
      places: [
        ['Le puits des caravanes', 'L’eau est douce, et chacun laisse une histoire en échange.', 'desert'],
        ['La cité sous le sable', 'Le vent la découvre un jour par an. C’est aujourd’hui.', 'ruins'],
      ],
    },
    academy: {
      says: words('universités?|académies?|facultés?|campus|écoles?|cours du soir|amphithéâtres?'),
      places: [
        ['La bibliothèque, la nuit', 'Les livres dorment, et l’un d’eux parle en dormant.', 'library'],
        [
          'L’amphithéâtre fermé à clé',
          'Quelqu’un y donne un cours, et cela dure depuis des années.',
          'academy',
        ],
      ],
    },
    anywhere: {
      places: [
        ['La pièce derrière la porte close', 'Elle était toujours fermée. Aujourd’hui, non.'],
        ['L’endroit où personne ne va', 'Tout est calme, et quelqu’un a laissé une lampe allumée.'],
      ],
    },
  },
  elsewhere: [
    ['L’autre côté', 'Ici, tout est comme là-bas, mais à l’envers.'],
    ['La dernière lumière', 'Après, il n’y a plus rien, dit-on. Personne n’est allé voir.'],
  ],
  goals: {
    combat: [
      ['Affronter qui mène les autres', 'Découvrir qui donne les ordres, et régler ça entre vous.'],
      ['Trouver leur point faible', 'Personne n’est fort partout. Regarder d’abord, frapper ensuite.'],
      ['Rallier quelqu’un d’en face', 'De l’autre côté, tout le monde ne veut pas de ce combat.'],
    ],
    romance: [
      ['Découvrir les rêves de l’autre', 'Poser les questions que personne n’a posées.'],
      ['Partager une soirée tranquille', 'Sans montre, sans mission, et personne à sauver.'],
      ['Tenir une petite promesse', 'Les grandes sont faciles. Ce sont les petites qui comptent.'],
    ],
    exploration: [
      ['Atteindre le lieu absent des cartes', 'Continuer là où tous les autres ont fait demi-tour.'],
      ['Trouver quelqu’un qui connaît le chemin', 'Quelqu’un y est déjà allé. Gagnez sa confiance.'],
      ['Ouvrir ce qui est fermé depuis longtemps', 'Il existe une clé. Il en existe toujours une.'],
    ],
    survival: [
      ['Ramener tout le monde sain et sauf', 'Tenir jusqu’aux secours, ou être les secours.'],
      ['Trouver de quoi manger', 'Chercher là où personne n’a encore cherché.'],
      ['Appeler à l’aide', 'Quelqu’un écoute, quelque part. Faites-vous entendre.'],
    ],
    business: [
      ['Faire prospérer l’affaire', 'Jusqu’à ce que la concurrence vienne demander le secret.'],
      ['Gagner les premiers habitués', 'On revient là où l’on est reconnu.'],
      ['Trouver un associé honnête', 'Quelqu’un qui compte juste même quand personne ne regarde.'],
    ],
    mystery: [
      [
        'Découvrir ce qui s’est vraiment passé',
        'Assembler les morceaux jusqu’à ce qu’il ne reste qu’une histoire.',
      ],
      ['Trouver l’indice manquant', 'Il est là où tout le monde regarde et où personne ne voit.'],
      ['Faire parler le témoin muet', 'Quelqu’un en sait plus qu’il n’en dit.'],
    ],
  },
  ends: {
    'Reprendre le col de Fer':
      'Qui mène les autres ôte son casque : c’est l’ancienne commandante de Corbeval, déclarée morte par des gens qui lui devaient trois ans de solde. Tu poses le livre de comptes sur la table, à côté des épées. À l’aube, la porte est ouverte des deux côtés, et la cloche sonne deux fois, comme pour les amis.',
    'Évaluer leurs forces':
      'Vous comptez quarante feux et onze personnes. Le reste, c’est de la paille dans de beaux manteaux.',
    'Rallier le gardien de la porte':
      'Le gardien te regarde longuement, puis regarde la porte. « Elle grince », dit-il beaucoup trop fort. « Quelqu’un devrait la huiler cette nuit. » Et il pose la burette à tes pieds.',
    'Trouver qui a noué les lanternes':
      'C’était le vieux batelier. « J’ai seulement attaché ce qui flottait déjà côte à côte. » Vous remettez les lanternes à l’eau, cette fois avec un seul vœu en deux écritures. {me} le lit tout haut, bute sur le dernier mot, et te prend la main à la place.',
    'Apprendre la valse lente':
      'Quelque part entre le troisième essai et le quatrième, vous oubliez de compter, et c’est une valse.',
    'Remettre la petite barque à l’eau':
      'Une dernière planche, un dernier juron, et la barque glisse dans l’eau comme si elle n’attendait qu’un public.',
    'Découvrir qui a dessiné la carte':
      'Au bout de la route, il y a une table, et la passeuse y est assise, les doigts pleins d’encre. « J’en dessine une pour chaque personne qui descend de mon bac. La plupart la laissent sur le ponton. » Elle pousse vers toi une feuille blanche, et la plume. La prochaine route commence à tes pieds.',
    'Trouver un allié au bourg':
      'La femme aux manches mouillées répare les cloches la nuit, sous l’eau, et personne ne l’a jamais interrogée là-dessus. Toi, si. Désormais, une lampe brûle pour vous à sa fenêtre.',
    'Ouvrir la vieille tour':
      'La clé rouillée tourne, au deuxième étage, du haut d’une échelle empruntée. Dedans, cent cartes, et sur chacune un autre nom.',
    'Ramener tout le monde avant le gel':
      'Le bois prend. De l’autre côté, un deuxième feu répond, puis un troisième : on vous cherche depuis le premier soir. Le pilote pleure, serre le poêle dans ses bras et demande si quelqu’un préfère le hublot.',
    'Trouver à manger pour six jours':
      'Sous le plancher, il y a une caisse de conserves, et dessus : « Pour qui en aura plus besoin. » Vous laissez la dernière boîte, avec un mot de merci.',
    'Faire parler la vieille radio':
      'La pièce manquante dort dans un nid de choucas, entre une cuillère et un bouton. La radio grésille, se racle la gorge et dit : « … allô ? »',
    'Sauver la Théière penchée':
      'Les onze tables sont prises, et on s’assoit dans l’escalier. La dame de la guilde commande une théière, boit, et se tait longtemps. Puis elle décroche l’écriteau, le plie en quatre et le glisse sous la table sept, qui boite depuis toujours.',
    'Gagner dix habitués':
      'La table quatre commande la même chose depuis une semaine, la neuf apporte son coussin, et hier quelqu’un a grondé un inconnu assis sur « sa » chaise. Ça fait dix.',
    'Retrouver la recette perdue':
      'Au tout dernier étal, on sert une soupe qui a le goût de votre propre cave. La recette est peinte au fond du bol, pour qui finit son assiette.',
    'Retrouver la cliente de la chambre douze':
      'Derrière la vitre neuve, dans un fauteuil d’osier, la cliente de la chambre douze lit. « Je voulais savoir si quelqu’un me chercherait. » Onze ans que toute la maison la saluait sans lui demander son nom. Tu le demandes. Le portier de nuit apporte deux tasses, puis va en chercher une troisième.',
    'Trouver la deuxième clé':
      'La deuxième clé de la chambre douze pend à la cuisine, entre deux louches. Sur l’étiquette, d’une écriture soignée : « Ouvre aussi le jardin d’hiver. »',
    'Faire parler le portier de nuit':
      'Il pose son journal. « Elle m’a prié de tirer le verrou de l’intérieur et de sortir par la fenêtre. En trente ans, personne ne m’avait demandé un service. » Il est visiblement fier de la fenêtre.',
    'Percer le secret de la loge sept':
      'Dans la loge sept, il n’y a qu’un fauteuil, usé d’un seul côté. C’est là que s’asseyait l’horloger, chaque soir, pour que ses automates aient au moins un spectateur. Depuis dix ans, ils tournent la tête pour voir s’il est revenu. {me} s’assoit à droite, toi à gauche. Le rideau se lève.',
    'Faire parler le souffleur':
      'Le vieux souffleur finit par souffler, évidemment. « Ce n’est pas à la loge qu’ils obéissent. C’est à l’habitude. »',
    'Retrouver la partition':
      'La page manquante servait de marque-page à la caissière, dans un roman qu’elle n’a jamais osé finir. La boîte à musique joue enfin la note qui lui restait en travers de la gorge.',
    'Affronter qui mène les autres':
      'Vous vous attendiez à un géant. Devant vous, il y a quelqu’un aux yeux fatigués, qui cherche depuis longtemps une raison d’arrêter. {me} ajoute une troisième chaise à la table. Le soir, les deux camps mangent dans la même marmite et se disputent à propos du sel.',
    'Trouver leur point faible':
      'Ils sont forts partout, sauf à midi. Là, tout le monde dort, et la garde plus que les autres.',
    'Rallier quelqu’un d’en face':
      'Dans l’autre camp, quelqu’un répare la nuit ce que les siens cassent le jour. Un mot de vous suffit, et là-bas il manque une personne.',
    'Découvrir les rêves de l’autre':
      '{me} le dit tout bas, et pour une fois ce n’est pas une blague : une maison avec trop de fenêtres, et quelqu’un qui est encore là le matin. Puis c’est ton tour. Les deux rêves tiendraient sous un même toit.',
    'Partager une soirée tranquille': 'Il ne se passe rien de toute la soirée. Vous y penserez longtemps.',
    'Tenir une petite promesse':
      'Ce n’était qu’un détail, et {me} n’y pensait plus depuis longtemps. Toi, si.',
    'Atteindre le lieu absent des cartes':
      'L’endroit n’a pas de nom, juste un banc et une vue. Beaucoup ont gravé dans le bois d’où ils venaient. {me} te tend quelque chose de pointu. Le voilà quand même sur une carte : la tienne.',
    'Trouver quelqu’un qui connaît le chemin':
      'Quelqu’un fait ce chemin chaque matin depuis trente ans. Personne n’avait jamais pensé à demander.',
    'Ouvrir ce qui est fermé depuis longtemps':
      'Ce n’était pas fermé à clé, c’était juste coincé. Derrière, il y a ce que les autres ne connaissent que par ouï-dire.',
    'Ramener tout le monde sain et sauf':
      'Vous comptez, puis vous recomptez : tout le monde est là. Quelqu’un te pose une couverture sur les épaules, quelqu’un d’autre une tasse dans les mains, et {me} compte une troisième fois, juste pour le plaisir.',
    'Trouver de quoi manger':
      'Tout le monde avait cherché derrière les caisses pleines. Le meilleur était dans celle où il est écrit « vide ».',
    'Appeler à l’aide':
      'Vous appelez, et vous appelez encore. À la neuvième fois, quelqu’un répond la bouche pleine : « Pardon. Vous êtes où, exactement ? »',
    'Faire prospérer l’affaire':
      'À la fin du mois, pour la première fois, il reste quelque chose. La concurrence passe, en achète deux et demande comment vous faites. « On traite bien les gens », dit {me}. Ils le notent.',
    'Gagner les premiers habitués':
      'Trois personnes entrent et disent : « Comme d’habitude. » Et vous savez de quoi elles parlent.',
    'Trouver un associé honnête':
      'Quelqu’un rapporte la monnaie, parce qu’il y en avait trop. Ces gens-là, on ne les laisse plus partir.',
    'Découvrir ce qui s’est vraiment passé':
      'Vous posez les morceaux côte à côte, jusqu’à ce qu’il ne reste qu’une histoire. Personne n’y était méchant. Tout le monde avait peur, et quelqu’un était bien trop poli. « J’aurais parié sur le jardinier », dit {me}. Il n’y a jamais eu de jardinier.',
    'Trouver l’indice manquant':
      'Il était sur la table depuis le début. Tout le monde avait posé sa tasse dessus.',
    'Faire parler le témoin muet':
      'Vous ne demandez rien, vous apportez seulement une deuxième chaise. Au bout d’une heure, le silence se met à parler, et ne s’arrête qu’à la nuit.',
  },
  scenes: {
    light: [
      'Loin devant, une lumière avance au rythme de vos pas. Quand vous vous arrêtez, elle s’arrête.',
      'Ou quelqu’un nous guide, ou nous nous suivons nous-mêmes. Je préfère la première idée.',
      [
        'Marcher vers la lumière',
        'La lumière vous attend jusqu’à dix pas. Puis il n’y a plus qu’une lanterne au bout d’un bâton, encore tiède, et personne à côté. Vous l’emportez.',
        'Lanterne tiède',
      ],
      [
        'Se cacher et observer',
        'Vous vous baissez et attendez. Une silhouette en gros manteau sort, compte tout haut jusqu’à dix et repart. Vous savez maintenant par où l’on va et vient ici.',
      ],
    ],
    stranger: [
      'Au beau milieu du chemin, quelqu’un est assis sur une valise, une botte à la main, comme si des trains s’arrêtaient ici.',
      'C’est soit une personne très perdue, soit une personne très patiente. On y va ?',
      [
        'S’asseoir et demander où mène la route',
        '« Au même endroit que vous, mais moins vite. » La botte se remet, la valise est pleine de corde, et à partir d’ici, vous avez de la compagnie.',
        'Jeanne à la valise',
      ],
      [
        'Aider avec la botte',
        'Il faut s’y mettre à deux. Il en tombe une petite clé de laiton, et un soupir. « Gardez-la. Elle m’a coûté deux orteils et n’a jamais rien ouvert. »',
        'Clé tombée de la botte',
      ],
    ],
    fork: [
      'Le chemin se divise. Un côté est court et sombre, l’autre long et plein de voix.',
      'Court et sombre, ou long et bruyant. Pourquoi n’y en a-t-il jamais un avec un banc ?',
      [
        'Prendre le côté court et sombre',
        'Quelque chose de bas rencontre ton front, deux fois. Mais vous ressortez bien plus loin que prévu, avec une bosse et de l’avance.',
      ],
      [
        'Prendre le long côté, vers les voix',
        'Les voix sont celles de gens qui partagent leur repas avec quiconque rit d’une vieille blague. Tu ris. On te glisse quelque chose dans la main, pour plus tard.',
        'Pain au miel',
      ],
    ],
    letter: [
      'Une lettre est accrochée à hauteur d’yeux. Ton nom est dessus, l’encre est humide, et en dessous : « Pas avant ce soir. »',
      'Je ne dis pas de l’ouvrir. Je dis juste que j’ai un coupe-papier dans la main.',
      [
        'Lire la lettre tout de suite',
        '« Je le savais », dit la première ligne. La deuxième explique exactement où les autres ont fait demi-tour, et pourquoi vous pouvez continuer.',
      ],
      [
        'La garder pour ce soir',
        'Tu la ranges. Elle est plus chaude que du papier, et s’alourdit un peu à chaque pas dans la bonne direction.',
        'Lettre encore fermée',
      ],
    ],
    gap: [
      'Le chemin s’interrompt et reprend quatre pas plus loin, comme si de rien n’était. Entre les deux, une seule poutre.',
      'Ne regarde pas en bas. Je l’ai fait pour nous deux, ça ne vaut pas le détour.',
      [
        'Traverser sur la poutre',
        'Un pas, un souffle, un pas. Au dernier, la poutre roule sous toi, mais tes pieds sont déjà de l’autre côté.',
        'La poutre tourne, tu attrapes le bord avec les côtes et tu te hisses. Mais en bas, tu as vu une corniche, et elle mène plus loin, elle aussi.',
      ],
    ],
    lock: [
      'Une boîte grosse comme un pain barre la route. Elle n’a pas de serrure, et elle fait tic-tac.',
      'Le tic-tac, ça va. C’est quand il s’arrêtera que j’aimerais être ailleurs.',
      [
        'Ouvrir la boîte d’une main sûre',
        'Trois côtés coulissent, le quatrième soupire. Dedans, un dessin de la suite de votre route, tous les dangers soigneusement notés en rouge.',
        'Quelque chose te pince les doigts, la boîte bascule et s’enfuit en sautant comme une grenouille vexée. Vous la poursuivez en jurant, et elle connaît très bien le coin.',
      ],
    ],
    guard: [
      'Un uniforme sans insigne vous barre la route, et dedans, quelqu’un qui s’est entraîné à dire non. « Personne ne passe sans une bonne raison. »',
      'Notre raison est excellente. Je ne sais juste plus laquelle on avait choisie.',
      [
        'Donner une bonne raison',
        'Tu le dis simplement, et il se trouve que c’est vrai. L’uniforme s’écarte. « Enfin quelqu’un qui ne prétend pas être prince. »',
        '« Celle-là, on me l’a faite deux fois ce matin. » On vous raccompagne sans douceur, et vous atterrissez sur les coudes, juste à côté d’un passage que personne ne garde.',
      ],
    ],
    rival: [
      'Quelqu’un surgit devant vous, hors d’haleine, le même but dans les yeux. « À partir d’ici, une seule personne continue. »',
      'Nous sommes plusieurs. Compter n’a pas l’air d’être son fort.',
      [
        'Tenir bon',
        'Tu ne recules pas d’un pouce. À la fin, c’est l’autre qui s’assoit, éclate de rire et te tend la main. « Vas-y, alors. Tu en as plus envie que moi. »',
        'Une bousculade, un faux pas, et te voilà par terre tandis que des pas rapides s’éloignent. Mais qui court si vite laisse des traces, et celles-ci connaissent un raccourci.',
      ],
    ],
    storm: [
      'Le temps change au milieu d’une phrase. La lumière s’en va, le vent arrive, et tout ce qui n’est pas attaché part en voyage.',
      'J’avais une écharpe, il y a un instant.',
      [
        'S’abriter et attendre',
        'Épaule contre épaule sous un petit bout de toit, vous vous racontez les pires repas de votre vie. Quand c’est fini, vos jambes ont oublié leur fatigue.',
      ],
      [
        'Courir droit au travers',
        'Quelque chose heurte ton épaule, autre chose ta fierté. Mais il n’y a personne d’autre dehors, donc personne pour vous arrêter, et vous allez très loin.',
      ],
    ],
    fox: [
      'Un renard est assis sur le chemin et vous regarde comme si vous étiez en retard. Quelque chose d’argenté brille entre ses dents.',
      'Attention. C’est la tête de quelqu’un qui a déjà vendu pire à mieux que nous.',
      [
        'Lui offrir à manger',
        'Il renifle, réfléchit, et conclut l’affaire. L’objet argenté est un sifflet que seuls {me} et le renard semblent entendre.',
        'Sifflet d’argent',
      ],
      [
        'Suivre le renard',
        'Il ne court jamais, il a seulement toujours de l’avance : par une brèche, sous une arche, au-delà de deux endroits où vous vous seriez sûrement trompés. Puis il s’assoit. Il en a fini avec vous.',
      ],
    ],
    song: [
      'Quelqu’un fredonne tout près. {me} s’arrête net : presque personne ne connaît cette chanson.',
      'Je n’ai jamais su que le premier couplet. Je croyais qu’il n’y en avait pas d’autre.',
      [
        'Chanter aussi',
        'Au deuxième couplet, une tête ravie apparaît. « Enfin quelqu’un qui entre au bon moment ! » Qui fredonne ainsi n’aime pas marcher seul.',
        'Le vieux Firmin qui fredonne',
      ],
      [
        'Chercher d’où vient la chanson',
        'Elle vient d’une boîte à musique remontée à l’instant. Dessous, quelqu’un a gravé une flèche et le mot « vite ».',
        'Boîte à musique fléchée',
      ],
    ],
    echo: [
      'Vos voix vous reviennent un instant plus tard. Elles disent une phrase de plus que vous.',
      'Je n’ai certainement pas dit « attention à la troisième ». Toi, si ?',
      [
        'Répondre à l’écho',
        '« La troisième quoi ? » cries-tu. « Tu verras », dit ta propre voix, l’air contente. Peu après, tu vois, et tu l’enjambes.',
      ],
      [
        'Noter la phrase',
        'Lue à l’envers, c’est un nom. Il y a sûrement par ici une porte qui s’ouvre à qui le dit avec assez d’aplomb.',
        'Papier avec un nom',
      ],
    ],
    map: [
      'Quelqu’un a dessiné une carte par terre. Vous y figurez déjà, et vos trois prochains pas aussi.',
      'Mon nez est trop grand. Pour le reste, c’est d’une justesse inquiétante.',
      [
        'Changer le quatrième pas',
        'Vous tournez là où le dessin va tout droit. Derrière vous, quelqu’un dit un très gros mot, et devant s’ouvre un chemin qui n’était sur aucune carte.',
      ],
      [
        'Recopier le dessin',
        'Tu dessines vite. Le dernier trait n’apparaît que sur ta copie, et il mène exactement où vous voulez aller.',
        'Carte recopiée',
      ],
    ],
    toll: [
      'Une vieille femme est assise derrière une balance. Dans un plateau, il y a une plume. « Ici, l’argent ne vaut rien », dit-elle.',
      'La dernière fois que j’ai entendu ça, c’est revenu cher.',
      [
        'Payer avec une vérité',
        'Tu lui dis une chose que tu n’as jamais dite à personne, et le plateau descend. « C’était lourd », dit-elle. « Continue sans. » Et en effet, tu marches plus léger.',
      ],
      [
        'Payer avec une chose du sac',
        'Elle la pèse, la croque, approuve. En échange, elle pousse vers toi un jeton. « Pour la porte qui prétend ne pas en être une. »',
        'Jeton de la balance',
      ],
    ],
    trap: [
      'Le sol cède d’une largeur de main, juste assez pour une cheville tordue et quelques égratignures. Quelqu’un a creusé ça, et il n’y a pas longtemps.',
      'Ça va ? Appuie-toi sur moi. Je me vexe pour nous deux.',
      [
        'Chercher qui a creusé',
        'La terre est encore humide, et à côté traîne une moitié de sandwich. Qui creuse avec si peu de patience habite tout près, et parle quand on demande gentiment.',
      ],
      [
        'Soigner d’abord les égratignures',
        '{me} déchire une bande dans ce qui fut une belle manche. Ça tient. Et de là, à ras du sol, tu remarques ce que vous auriez manqué : un signe, gravé à hauteur de genou.',
      ],
    ],
    camp: [
      'Un petit feu brûle, et personne n’est assis autour. Il y a trois tasses. Sur l’une d’elles, ton nom.',
      'Sur la mienne, il y a « et compagnie ». J’essaie de bien le prendre.',
      [
        'S’asseoir près du feu',
        'Le thé est parfait. Qui l’a préparé ne vient pas, mais quand la tasse est vide, tout fait un peu moins mal, et la fumée montre la route.',
      ],
      [
        'Regarder d’abord dans les tasses',
        'Dans la première, du thé. Dans la deuxième, un scarabée endormi. Dans la troisième, une fiole cachetée de cire. Vous laissez dormir le scarabée.',
        'Fiole cachetée',
      ],
    ],
    ambush: [
      'Trois silhouettes sortent de l’ombre. Une quatrième tousse au mauvais moment.',
      'Quatre, donc. Je prends l’enrhumé.',
      [
        'Agir avant eux',
        'Vous bougez avant la fin de leur menace. Une cape sur la première tête, une bourrade à la deuxième, et les deux autres se rappellent un rendez-vous.',
        'Ils se sont entraînés. Tu t’en tires avec une entaille au bras, mais tu t’en tires, par une fissure où aucun d’eux n’ose te suivre.',
      ],
    ],
    duel: [
      'Un champion à la lame brisée jette un gant à tes pieds. « On me dit du bien de toi. On m’en dit de tout le monde. »',
      'Si ça tourne mal, je peux garder le gant ? C’est un très beau gant.',
      [
        'Ramasser le gant',
        'C’est bref, bruyant et loyal. Tu as un bleu, ton adversaire une nouvelle opinion, et te voilà avec une agrafe devant laquelle les combattants s’écartent.',
        'Agrafe du champion',
      ],
      [
        'Interroger le champion sur sa lame',
        'Voilà des années qu’on ne le lui demande plus. Elle s’est brisée sur un mensonge, et depuis, son maître cherche des gens avec qui il vaille la peine de marcher. « Vous ferez l’affaire. »',
        'Brannec à la lame brisée',
      ],
    ],
    banner: [
      'Une bannière inconnue pend au-dessus d’une porte à demi fermée. Dans une minute, la garde change, et pendant trois respirations, personne ne regardera.',
      'Trois respirations. J’ai eu des éternuements plus longs.',
      [
        'Se glisser dedans à la relève',
        'Une respiration jusqu’à la porte, une dessous, une derrière les tonneaux. Vous y êtes, et personne n’a rien compté.',
      ],
      [
        'Tambouriner et exiger d’entrer',
        'Ils sont si surpris qu’ils ouvrent. La suite est moins polie, mais tu restes debout, et l’un de leurs boucliers reste avec toi.',
        'Bouclier au blason inconnu',
      ],
    ],
    umbrella: [
      'Il se met à pleuvoir, et il n’y a qu’un parapluie. {me} le tient de façon à t’abriter, et fait semblant de rien.',
      'Mon épaule gauche a toujours voulu savoir ce qu’est la pluie.',
      [
        'Se rapprocher',
        'Désormais, la pluie se partage équitablement, et ça ne dérange personne. Le chemin est plus court que tu ne l’espérais.',
      ],
      [
        'Demander à quoi pense {me}',
        '« Que j’aimerais qu’on me le demande plus souvent. » Un moment, seule la pluie parle. Puis {me} te confie une chose qui n’est pas une plaisanterie.',
      ],
    ],
    dance: [
      'Des lampions, un petit orchestre, et une valse un peu trop lente. Tout le monde a quelqu’un avec qui danser, sauf vous deux.',
      'Je te préviens. Quand j’ai le trac, c’est moi qui mène.',
      [
        'Proposer cette danse',
        'Au deuxième tour, plus personne ne compte. L’orchestre le remarque, et rejoue la valse sans qu’on le lui demande.',
        'Tu écrases trois fois le même pied, puis tu fonces dans un lampion. Vous fuyez dehors en riant, le front rouge, là où la musique est plus douce et meilleure.',
      ],
    ],
    table: [
      'Près de la fenêtre, une table est mise pour deux. La carte porte vos deux noms, et la réservation date d’un an.',
      'Il y a un an, je ne te connaissais pas. Quelqu’un était très sûr de nous.',
      [
        'S’asseoir et choisir pour l’autre',
        'Double erreur, et vous échangez les assiettes. C’est le meilleur repas depuis longtemps. On vous emballe le dessert pour la route.',
        'Dessert à emporter',
      ],
      [
        'Demander qui a réservé',
        'Le serveur rougit et pose une petite clé sur la nappe. « Pour qui demanderait avant de manger, m’a-t-on dit. »',
        'Clé de la nappe',
      ],
    ],
    stairs: [
      'Des marches sont taillées dans le roc, chacune un peu plus haute que la précédente. Qui les a faites avait de plus longues jambes.',
      'Je passe derrière toi. Pas pour te rattraper. Pour la compagnie.',
      [
        'Grimper jusqu’en haut',
        'Pour les trois dernières, il te faut les coudes, et pour la toute dernière, les dents. Mais d’ici, on voit comment tout se tient, et où il faut aller.',
        'À la onzième marche, ton pied glisse, et tu redescends plus vite que la dignité ne le permet. Tout en bas, derrière la première marche, il y a une fente, et il en sort un courant d’air.',
      ],
    ],
    lens: [
      'Un instrument de laiton, sur trois pieds, vise un point du ciel où il n’y a pas d’étoile.',
      'Soit il est cassé, soit c’est le ciel.',
      [
        'Regarder dans l’instrument',
        'Il y a bien une étoile. Elle clignote, trois fois bref, une fois long, et elle n’est pas dans le ciel du tout : elle brille juste au-dessus de l’endroit que vous cherchez.',
      ],
      [
        'Le retourner',
        'À l’envers, il montre ce qui est proche : une empreinte, un cheveu, et une lentille qui se détache avec un petit clic. Elle servira, tu le sens.',
        'Lentille de laiton',
      ],
    ],
    flowers: [
      'Ici poussent des fleurs qui ne se tournent pas vers le soleil. Elles se tournent vers vous.',
      'Dis-leur quelque chose de gentil. J’ai l’impression qu’elles comparent leurs notes.',
      [
        'Ramasser quelques graines',
        'Elles sentent le poivre et la pluie. Une sur la langue, et te voilà les yeux grands ouverts. Tu en mets une poignée dans ta poche.',
        'Graines poivrées',
      ],
      [
        'Aller là où elles ne regardent pas',
        'Il y a un coin que toutes évitent. C’est là que commence un sentier étroit, le premier de la journée qui descende.',
      ],
    ],
    spark: [
      'Votre feu se meurt. Le bois est mouillé, le vent a des opinions, et il reste exactement une étincelle.',
      'Pas de pression. J’ai déjà eu froid. Je n’avais pas aimé.',
      [
        'Ranimer le feu',
        'Tu souffles comme si l’étincelle pouvait prendre peur. Elle reste, elle grandit, elle accepte le bois. À sa lumière, vous voyez ce que la nuit gardait pour elle.',
        'Un sifflement, puis rien. Vous marchez toute la nuit pour ne pas geler, les doigts gourds. Au matin, vous êtes plus loin qu’aucun feu ne l’aurait permis.',
      ],
    ],
    water: [
      'De l’eau, enfin. Elle est claire et froide, et aucune bête n’a laissé la moindre trace à côté.',
      'Quand même les oiseaux disent non, en général, j’écoute.',
      [
        'Chercher où boivent les bêtes',
        'Une demi-heure plus haut, là où tout ce qui a des pattes est passé, elle jaillit du rocher. Et d’ici, vous apercevez une fumée.',
      ],
      [
        'La faire bouillir d’abord',
        'Ça mousse, ça pue, ça s’éclaircit. Après, elle a le goût du fer et de la vie. Vous en remplissez une bouteille.',
        'Bouteille d’eau bouillie',
      ],
    ],
    night: [
      'Quelque chose tourne autour de votre camp, toujours un pas au-delà de la lumière.',
      'C’était son septième tour. Soit ça a faim, soit c’est timide.',
      [
        'Monter la garde à tour de rôle',
        'À la troisième garde, la chose se couche de l’autre côté du feu, avec un soupir. Au matin, elle a disparu, et ses traces contournent tous les endroits qui auraient cédé.',
      ],
      [
        'La chasser avec une branche en feu',
        'Tu récoltes des griffes sur le bras, elle, la peur de sa vie. Elle file droit chez elle, et chez elle, il y a une deuxième sortie.',
      ],
    ],
    haggle: [
      'Une personne avec trois bagues à chaque doigt examine ce que vous avez, en offre la moitié et sourit comme si c’était un cadeau.',
      'Quoi qu’il arrive, ne me regarde pas. Je vendrais pour le sourire.',
      [
        'Maintenir ton prix',
        'Tu ne dis rien, et tu continues à ne rien dire. À un moment, le sourire fatigue, et la main aux bagues va chercher la bourse la plus lourde.',
        'Tu parles trop, tu finis par payer le déjeuner de tout le monde et tu te cognes la tête en sortant. Mais au dessert, tu as appris qui achète vraiment ici.',
      ],
    ],
    ledger: [
      'Les comptes ne tombent pas juste. Il manque une page, et la somme n’est bonne que sans elle.',
      'Les chiffres ne mentent pas. Parfois, ils se taisent, c’est tout.',
      [
        'Chercher la page manquante',
        'Elle calait la table bancale. On y lit un nom que tu as déjà croisé aujourd’hui, et une somme qui explique beaucoup de choses.',
        'Page manquante',
      ],
      [
        'Demander à qui ça profite',
        'Tout le monde montre quelqu’un d’autre, sauf un, qui doit soudain aller nourrir un chat. Vous l’accompagnez. Il n’y a pas de chat.',
      ],
    ],
    queue: [
      'Devant vous, une file d’attente. Les gens veulent quelque chose que vous n’avez pas.',
      'Alors, trouvons vite ce que nous avons.',
      [
        'Leur offrir autre chose',
        'Tu sors du sac la dernière bonne chose, tu la coupes en quarante et tu appelles ça une dégustation. Le soir, tout le monde ici connaît ton nom.',
      ],
      [
        'Demander ce qu’ils ont entendu dire',
        '« Qu’ici, on écoute. » Alors vous écoutez. La dernière de la file reste, retrousse ses deux manches et demande par où commencer.',
        'Tilda aux manches retroussées',
      ],
    ],
    footprints: [
      'Des traces de pas mènent jusqu’au mur. Aucune n’en revient.',
      'Soit quelqu’un est passé à travers, soit quelqu’un marche très bien à reculons.',
      [
        'Trouver le passage caché',
        'Une empreinte est plus profonde que les autres, comme si on s’était étiré là. Tu t’étires aussi. Le mur n’attendait que ça.',
        'Tu tapes sur chaque pierre, jusqu’à ce que l’une te réponde en te tombant sur le pied. Le bruit attire quelqu’un, et ce quelqu’un connaît une autre entrée.',
      ],
    ],
    clock: [
      'L’horloge s’est arrêtée à neuf heures moins dix. Le témoin jure qu’elle a sonné neuf heures.',
      'L’un des deux ment, et je n’ai encore jamais surpris une horloge à le faire.',
      [
        'Ouvrir l’horloge',
        'Une moitié de billet est coincée entre les rouages. Quelqu’un a arrêté le temps avec, et gardé l’autre moitié.',
        'Moitié de billet',
      ],
      [
        'Se faire raconter l’histoire à l’envers',
        'À l’endroit, elle était lisse. À l’envers, elle a un trou, et dans le trou se tient une deuxième personne. « Je n’en avais pas parlé ? » Non.',
      ],
    ],
    portrait: [
      'Sur la photo, cinq personnes sourient. Tous ceux que vous interrogez parlent de quatre.',
      'La cinquième a le plus joli sourire. C’est toujours celle-là.',
      [
        'Montrer la photo à la ronde',
        'Neuf personnes secouent la tête. La dixième le fait sans même regarder. Vous restez avec la dixième.',
      ],
      [
        'Retourner la photo',
        'Au dos, cinq noms, dont un gratté. Mais le papier a de la mémoire. Tu passes un crayon dessus, et tu lis.',
        'Photo aux cinq noms',
      ],
    ],
    cups: [
      'Quelqu’un fait tourner trois gobelets sur une caisse retournée. Sous l’un d’eux se trouve ce qu’il vous faut, et ces mains vont très vite.',
      'J’ai bien suivi. Je sais maintenant exactement où ce n’est pas. Non, attends.',
      [
        'Montrer le bon gobelet',
        'Tu ne regardes pas les gobelets, tu regardes les yeux. À celui de gauche, ils cillent. Dessous, roulé tout petit, il y a un croquis de votre chemin, et quelqu’un remballe en vitesse.',
        'Ce n’était sous aucun. Tu le dis bien fort, et la caisse te tombe sur le pied. Mais là où elle était, il y a une trappe, et personne ne vous retient.',
      ],
    ],
    tray: [
      'On te met dans les mains un plateau couvert de verres. « Qui le tient jusqu’à ce que la bougie s’éteigne peut passer. » Ce n’est pas une petite bougie.',
      'J’aiderais bien, mais je n’ai le droit de toucher ni à toi, ni au plateau, ni à la bougie. Pour la bougie, j’ai demandé exprès.',
      [
        'Tenir le plateau',
        'Tes bras tremblent, les verres chantent, et l’un d’eux manque de prendre congé. Puis il fait noir. « Eh bien ça », dit une voix, et un verrou s’ouvre.',
        'Le huitième verre commence, et les autres ne veulent pas être en reste. Tu glisses et tu atterris sur le plateau. Mais pendant que tout le monde balaie, personne ne surveille la porte de derrière.',
      ],
    ],
    rumor: [
      'Deux inconnus ont rapproché leurs têtes, et l’un raconte une histoire à l’autre. Elle commence ainsi : « {words} » Après, tout est faux.',
      'Dans leur version, je boite et j’ai un perroquet. Le perroquet, je l’aurais bien pris.',
      [
        'Raconter comment c’était vraiment',
        'Tu racontes, et les deux auditeurs deviennent dix. À la fin, quelqu’un s’éclaircit la voix : « Dans ce cas, vous voudrez savoir ce qu’on a transporté par ici ce matin. » Vous voulez le savoir.',
      ],
      [
        'Écouter jusqu’au bout',
        'Dans leur histoire, vous tournez ensuite à gauche, et on n’entend plus jamais parler de vous. Vous tournez à droite.',
      ],
    ],
    page: [
      'Sur un pupitre, un livre est ouvert. La première ligne dit : « {words} » Le reste de la page est vide, et la plume est encore tiède.',
      'Quelqu’un a calé après une seule phrase. Je connais ça.',
      [
        'Écrire la phrase suivante',
        'Tu écris ce que vous comptez faire ensuite. L’encre sèche, et quelque part devant vous un verrou glisse, exactement comme c’est écrit.',
      ],
      [
        'Emporter la page',
        'Tu la plies tout petit. Elle se rend utile : chaque fois que tu vas te tromper de chemin, elle bruisse.',
        'Page qui bruisse',
      ],
    ],
    doubter: [
      'Quelqu’un vous barre la route et lit sur une feuille : « {words} » Un long regard par-dessus le papier. « Et il faudrait que je croie ça ? »',
      'Franchement, moi non plus, je n’y croirais pas. Mais j’y étais.',
      [
        'Répondre de chaque mot',
        'Tu n’oublies rien, pas même les passages gênants. À ceux-là, la feuille s’abaisse. « Ça ne s’invente pas. » La voie est libre.',
        'Tu passes sur un petit détail, puis il faut passer sur un autre. À la fin, on te montre l’escalier de service, assez vite, et tu en sens chaque marche. Mais en bas, une autre porte est ouverte.',
      ],
    ],
    parcel: [
      'Un paquet vous attend, avec beaucoup trop de ficelle. Expéditeur : {home}. Ça cliquette.',
      'Là-bas, personne ne savait où nous allions. Moi non plus, je ne savais pas où nous allions.',
      [
        'Ouvrir le paquet',
        'Dans un vieux journal, il y a quelque chose de bon à manger et un mot : « Vous avez oublié ceci. Comme toujours. » Dans le journal, une ligne est soulignée : « Raccourci rouvert. »',
        'Bocal de la maison',
      ],
      [
        'Demander qui l’a apporté',
        '« Moi, je porte, c’est tout », répond-on, « et ça, je le porte derrière vous depuis des jours. » Qui vous a suivis si longtemps connaît votre chemin mieux que vous, et vous prête de quoi voir dans le noir.',
        'Lampe de coursier',
      ],
    ],
    door: [
      'Une porte s’ouvre d’un coup, en plein sur ton front. Derrière, il n’y a personne, rien qu’un courant d’air qui sent la peinture fraîche.',
      'Cette porte t’en voulait. J’ai vu sa tête.',
      [
        'Chercher qui l’a ouverte',
        'Sur la poignée, de la peinture humide, et dans la peinture, un pouce. Vous suivez les taches de poignée en poignée, et elles connaissent mieux la maison que vous.',
      ],
      [
        'Refroidir la bosse',
        '{me} trouve quelque chose de froid pour ton front, et vous restez un moment par terre. De là, on voit un trait gravé tout le long du mur, avec de petites flèches.',
      ],
    ],
    drift: [
      'La pesanteur abandonne. D’abord ta tasse s’en va, puis les chaises, puis vous.',
      'Pas de panique. Le bas n’a jamais été qu’une habitude.',
      [
        'Se lancer vers l’écoutille',
        'Une poussée, et vous traversez la pièce, puis l’écoutille, jusqu’à un couloir qui n’est sur aucun plan.',
        'Tu manques l’écoutille et trouves un tuyau, avec l’épaule. Quand le poids revient, vous passez à travers une grille, et en bas aussi, ça continue.',
      ],
    ],
    knock: [
      'On frappe à l’écoutille extérieure, trois coups, très poliment. Dehors, il n’y a que des étoiles.',
      'Qui passe par ici à pied ?',
      [
        'Demander qui est là',
        '« Maintenance, dit la radio. Depuis mardi. » Vous faites entrer le scaphandre. Il en sort quelqu’un d’affamé qui connaît chaque conduit et n’a aucune hâte de retourner dehors.',
        'Ilva de la maintenance',
      ],
      [
        'Entrouvrir l’écoutille',
        'Un gant entre en flottant, tout seul. Il tient une carte magnétique et un mot : « Vous en aurez plus besoin que moi. »',
        'Carte venue du dehors',
      ],
    ],
    bottle: [
      'Une bouteille dérive vers vous, avec une lettre dedans. La réponse est déjà écrite dessous, de ta main.',
      'Je ne me souviens pas de ta réponse. Belle écriture, en tout cas.',
      [
        'Lire la lettre',
        '« Méfiez-vous de l’horaire des marées », dit-elle, et dessous, de ta main : « Merci, on l’a remarqué juste à temps. » Et c’est ce qui arrive.',
      ],
      [
        'Garder la bouteille',
        'Il y reste une bonne gorgée de rhum, pour les mauvais jours, et au dos de l’étiquette quelqu’un a tracé une route.',
        'Bouteille avec une route dessus',
      ],
    ],
    mirror: [
      'Dans le miroir, la pièce est mieux rangée, et il y a une troisième personne, qui fait signe.',
      'Ne te retourne pas. Ou si. Je n’arrive pas à me décider.',
      [
        'Répondre au signe',
        'Le reflet rayonne, souffle sur la vitre et écrit : « À gauche. » De votre côté, il n’y a là que du papier peint. Il est plus mince qu’il n’en a l’air.',
      ],
      [
        'Regarder derrière le miroir',
        'Une clé y pend à un clou, avec un mot d’une vieille écriture : « Enfin. On s’ennuyait tellement, ici. »',
        'Clé de derrière le miroir',
      ],
    ],
    armor: [
      'Une armure vous barre le chemin. Elle se racle la gorge.',
      'Je vais être d’une grande politesse avec elle, et je te conseille la même chose.',
      [
        'Saluer l’armure',
        '« Enfin ! Tout le monde passe sans un mot. » Il n’y a personne dedans, mais ses manières sont parfaites, et elle rêve de voir le monde depuis trois cents ans.',
        'L’armure vide',
      ],
      [
        'Lui huiler les genoux',
        'Elle essaie quelques pas, ravie, et te tend son bouclier. « Je ne m’en suis jamais servie que comme plateau. »',
        'Bouclier qui fut un plateau',
      ],
    ],
    phone: [
      'Dans une vieille cabine, le téléphone sonne. Il y a des années qu’on a coupé le fil.',
      'C’est pour toi. Quand ça sonne comme ça, c’est toujours pour toi.',
      [
        'Décrocher',
        '« Deuxième rue à gauche, dit une voix, et ne marchez pas sur la troisième dalle. » Deux minutes plus tard, vous entendez quelqu’un, derrière vous, marcher sur la troisième dalle.',
      ],
      [
        'Chercher qui vous observe',
        'En face, quelqu’un tient un téléphone et vous fixe, l’air d’être pris sur le fait. Passé la première frayeur, il s’avère que vous cherchez la même chose.',
        'Marlow d’en face',
      ],
    ],
    mirage: [
      'À l’horizon, il y a un lac, des palmiers et un petit café. Il y a une minute, il n’y avait rien.',
      'Si c’est un mirage, il est soigné. J’arrive à lire la carte.',
      [
        'Marcher vers lui',
        'Quand vous arrivez, le lac a disparu, et les palmiers aussi. Pas le café. Le thé est sucré, et on y sait où vont tous ceux qui viennent de là-bas.',
      ],
      [
        'Suivre plutôt les ombres',
        'À cette heure, les ombres ne mentent pas. Toutes montrent la même pierre, et dessous quelqu’un a enterré une outre, fraîche et pleine.',
        'Outre pleine',
      ],
    ],
    exam: [
      'Sur le bureau, une feuille. « Examen. Question une : pourquoi n’arrivez-vous que maintenant ? »',
      'J’ai réponse à tout, sauf à ça.',
      [
        'Écrire la vérité',
        'Pendant que tu écris, l’encre devient verte. « Examen réussi », dit la feuille, et au dos apparaît un plan de la maison, avec un escalier dont personne ne parle jamais.',
      ],
      [
        'Chercher qui pose les questions',
        'Derrière la dernière étagère, le gardien de nuit tape à la machine. « Il faut bien que quelqu’un le fasse. » Il ne lui manquait qu’un peu de compagnie, et il vous prête une clé qui va presque partout.',
        'Clé qui va presque partout',
      ],
    ],
  },
};
