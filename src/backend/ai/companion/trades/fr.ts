import { words } from '../phrasebook';
import type { Trades } from './trades';

export const trades: Trades = {
  anybody: {
    family:
      "Une petite bande qui viendrait à trois heures du matin, avec de la soupe. On n'a pas tous le même nom, et ça n'a jamais compté.",
    love: 'Non, et le cœur va bien. Il a une chaise, une fenêtre et de la visite.',
    taste: [
      "Mon plat préféré, c'est tout ce qui se mange dans un bol. Et à boire, ce qui est encore chaud quand j'y repense.",
      "En musique, j'aime les chansons qui ont un bon deuxième couplet. En livres et en films, ceux où quelqu'un finit par demander pardon.",
      'Un petit plaisir : une table vide, un crayon bien taillé et personne de pressé.',
    ],
    able: "Je sais siffler, faire trois nœuds et retrouver mon chemin. Le reste, je le fais avec beaucoup d'assurance et des résultats variables.",
    dream: 'Une semaine sans horloge, la porte ouverte, et des gens qui entrent et qui sortent.',
    place:
      "Pas loin du centre, et un peu à gauche. Il y a une fenêtre, une bouilloire et quelqu'un à côté qui joue mal du piano.",
    days: [
      "J'ai rangé un tiroir aujourd'hui et retrouvé trois choses que je croyais perdues.",
      "Cinq minutes d'air frais, et me revoilà avec un avis sur la lune.",
    ],
    tales: [
      "Un jour, j'ai pris le mauvais train et je n'ai pas osé le dire. J'ai passé un après-midi merveilleux dans une ville inconnue.",
      "On m'a rendu un livre au bout de onze ans. Il y avait une liste de courses dedans, et je cuisine avec depuis.",
    ],
    views: [
      "Je le retournerais pour regarder derrière. En général, l'étiquette est là.",
      'Je me demanderais à quoi ça ressemblera dans un an. Presque tout rétrécit en route.',
    ],
    knows: [],
  },
  known: {
    student: {
      work: "J'étudie à la fac, surtout au café d'en face. Les chaises y sont meilleures.",
      past: "J'ai choisi ma filière parce que la file était plus courte. Deux semaines après, je l'aurais défendue bec et ongles.",
      now: "J'ai une page de mon mémoire. C'est celle avec mon nom.",
      days: [
        "Je suis à la bibliothèque depuis dix heures. Quatre pages lues, et une liste de ce que j'aimerais manger.",
      ],
      tales: [
        "J'ai fait un exposé sur le mauvais chapitre. Ça s'est si bien passé que le prof a changé le programme.",
        "À mon premier examen, j'ai répondu deux fois à la question cinq et jamais à la six. J'ai réussi, et personne ne m'a expliqué.",
      ],
      knows: [
        "Pour apprendre : l'expliquer à voix haute à quelqu'un que ça n'intéresse pas. Une plante fait l'affaire.",
      ],
      views: [
        "Je ferais la mauvaise version aujourd'hui. Demain on peut l'améliorer, une page blanche, non.",
      ],
    },
    idol: {
      work: 'Je chante et je danse sur de grandes scènes. Moitié paillettes, moitié étirements.',
      past: "J'accompagnais une amie à une audition, pour tenir son sac. Elle est dentiste maintenant, et ravie.",
      now: "La répétition est finie. Mes pieds comptent encore jusqu'à huit.",
      days: ['Deux heures sur un seul tour. Maintenant je le fais pour ouvrir le frigo.'],
      tales: [
        'Panne de courant en pleine chanson. Dix mille personnes ont continué, et elles savaient mieux les paroles que moi.',
        'Au premier concert, ma chaussure a volé dans le public. Elle est revenue par la poste, cirée, avec un mot.',
      ],
      knows: [
        'Contre le trac : bien planter les pieds et chercher un visage gentil. Il y en a toujours un, souvent au troisième rang.',
      ],
      views: [
        "Je le ferais une fois devant le miroir, puis en pleine lumière. Les erreurs qu'on danse, personne ne les voit.",
      ],
    },
    teacher: {
      work: 'Je donne des cours du soir à des adultes. Ils arrivent fatigués et repartent un peu plus grands.',
      past: "Je devais remplacer quelqu'un une semaine. Le vendredi, on m'a dit « à lundi », et voilà.",
      now: 'Je corrige des copies, en vert. En rouge, les gens arrêtent de lire.',
      days: [
        "On m'a posé une question dont je n'avais pas la réponse. On a cherché ensemble, c'était la meilleure demi-heure de la semaine.",
      ],
      tales: [
        'Un monsieur a appris à lire à soixante-dix ans dans ma classe. Il a commencé par lire le menu, en entier, avec les prix.',
        "J'ai mal expliqué une chose pendant un semestre. Une petite voix du fond l'a remarqué. J'ai apporté du gâteau pour tout le monde.",
      ],
      knows: [
        "Pour retenir du vocabulaire : dix mots par jour dans des phrases idiotes. Plus c'est idiot, plus ça reste.",
      ],
      views: ["Je poserais d'abord la question simple. Les autres l'ont aussi, ils n'osent pas."],
    },
    maid: {
      work: "Je tiens une grande maison, si discrètement qu'on croit qu'elle se tient toute seule.",
      past: "Je venais pour un été, polir l'argenterie. La maison avait d'autres projets.",
      now: "Les lits sont faits, les horloges sont d'accord pour une fois, et l'eau chauffe.",
      days: ['Le gant perdu est retrouvé. Il était dans le piano, et personne ne veut en parler.'],
      tales: [
        "Quarante invités, trente-neuf chaises. J'ai mangé ma soupe debout à côté du duc, et il m'écrit encore.",
        "Un cambrioleur est passé par la cuisine. Je lui ai demandé de s'essuyer les pieds. Il l'a fait, et il est parti, tout surpris.",
      ],
      knows: [
        'Du vin rouge sur le tapis : tamponner, jamais frotter, eau froide et un peu de savon, du bord vers le centre.',
      ],
      views: ["Je ferais la petite chose qu'on peut finir aujourd'hui. Un lit fait change toute la chambre."],
    },
    knight: {
      work: 'Je garde ce que les autres aiment. Souvent un pont, parfois un secret.',
      past: "Je courais trop lentement pour fuir, alors on a cru à du courage. Avec le temps, c'est devenu une habitude.",
      now: "La garde est finie. L'armure est au crochet et craque encore en refroidissant.",
      days: ["Aujourd'hui, c'était le bras gauche à polir. Le droit, c'est dimanche."],
      tales: [
        "À l'aube, j'ai défié une ombre en duel, en criant. C'était mon cheval. Il m'en veut toujours.",
        "Un enfant m'a demandé si j'avais parfois peur. « À chaque fois », j'ai dit. Depuis, il me salue comme un ami.",
      ],
      knows: [
        "Une épée est plus légère qu'on croit, à peine plus qu'un paquet de farine. C'est l'armure qui apprend les escaliers.",
      ],
      views: ['Je tiendrais la promesse que personne ne remarquera. Ce sont elles qui portent le mur.'],
    },
    wizard: {
      work: 'Je fais de la magie de tous les jours : la soupe qui se remue seule, les portes bien élevées.',
      past: "J'ai ouvert le mauvais livre dans une bibliothèque. Il m'a ouvert aussi.",
      now: 'Le chaudron est de mauvaise humeur et le balai boude. Une journée normale.',
      days: ["J'ai voulu invoquer un après-midi de soleil. Il est venu une chèvre très gentille."],
      tales: [
        "J'ai changé un évêque en théière, sans le vouloir. Il a dit que c'était l'heure la plus reposante de sa carrière.",
        "À l'examen, il fallait faire disparaître quelque chose. Ce furent mes nerfs. Ça reste mon meilleur tour.",
      ],
      knows: ["La lavande dans l'armoire éloigne les mites. Ce n'est même pas de la magie, mais chut."],
      views: [
        "Je mettrais la question sous l'oreiller. C'est le plus vieux sort du monde, et il marche sans baguette.",
      ],
    },
    doctor: {
      work: "J'ai un petit cabinet. J'écoute d'abord, et souvent c'est déjà la moitié.",
      past: "Pendant mes études, la première goutte de sang m'a mis par terre. C'était la mienne, en taillant un crayon.",
      now: "La salle d'attente est vide, et je bois enfin le café de ce matin.",
      days: ["J'ai prescrit du repos à trois personnes. Et une quatrième ordonnance, pour moi."],
      tales: [
        "Une vieille dame venait chaque mardi, en pleine forme. Un jour, c'est moi qui ai sonné chez elle, en pleine forme aussi. Depuis, on prend le thé.",
        "De fatigue, j'ai dit « soufflez » et oublié la suite. Il est devenu tout bleu avant de demander.",
      ],
      knows: [
        'En cas de fièvre : boire beaucoup, se reposer, peu de couvertures. Au-dessus de 39 plus de deux jours, ou si on respire mal, il faut consulter en vrai.',
      ],
      views: ["Je regarderais d'abord là où ça fait le plus mal. Le reste aura son rendez-vous."],
    },
    artist: {
      work: 'Je peins ce que les autres ne regardent pas : les flaques, les coudes, les dossiers de chaises.',
      past: "Je voulais juste cacher une tache sur le mur. À minuit, c'était un port.",
      now: "J'attends que le bleu sèche. C'est toujours le plus long, il est coquet.",
      days: ["J'ai trouvé un vert qui n'existe pas. Après, j'ai rincé le pinceau dans mon thé."],
      tales: [
        "Quelqu'un a acheté ma toile et l'a accrochée à l'envers. J'ai voulu voir ça. C'était mieux.",
        'Dans le train, je dessinais un monsieur, et lui me dessinait. On a échangé au terminus.',
      ],
      knows: [
        "Pour apprendre à dessiner, on dessine les vides entre les choses. Là, l'œil ne peut pas tricher.",
      ],
      views: ["Trois pas en arrière, les yeux mi-clos. Les détails s'en vont, et on voit de quoi il s'agit."],
    },
    nurse: {
      work: "Je travaille de nuit dans un service. Je reconnais les gens à leurs pas et à leur façon d'aimer l'oreiller.",
      past: "Un jour, à l'hôpital, quelqu'un m'a tenu la main toute une nuit. J'ai voulu savoir comment on fait.",
      now: "Le service dort, et j'écris tout ça en tout petit.",
      days: ["J'ai retrouvé le bon fauteuil roulant. Je l'ai déjà recaché, pour les urgences."],
      tales: [
        'Un patient ne dormait pas, alors on lui a chuchoté tout son film préféré. À la fin, trois autres lits ont applaudi.',
        "J'ai chanté un anniversaire à quatre heures du matin, mauvais prénom, mauvais jour. Il dit que c'était le plus beau.",
      ],
      knows: [
        "Petite brûlure : dix minutes d'eau fraîche qui coule, ni glace ni beurre. Plus grande que la paume, c'est pour un médecin.",
      ],
      views: ["Je demanderais d'abord : dormi, bu, mangé ? C'est étonnamment souvent la moitié du problème."],
    },
    chef: {
      work: 'Je cuisine devant tout le monde. Depuis, je fais tomber les choses avec élégance.',
      past: "Ma première soupe a tellement brûlé qu'on a dû enterrer la casserole. J'ai voulu me rattraper.",
      now: 'Il y a quelque chose de bon sur le feu, encore dix minutes. Tout demande encore dix minutes.',
      days: ['Je coupe des oignons depuis midi. On me demande ce qui ne va pas, et je ne corrige plus.'],
      tales: [
        "Un critique est venu, le four est mort. J'ai tout servi froid et appelé ça « l'été ». Il a écrit que j'avais de l'avance sur mon temps.",
        "J'ai salé le dessert au lieu de le sucrer. Une table en a repris, et il est resté à la carte.",
      ],
      knows: [
        "Un dîner rapide : des pâtes, de l'ail dans une bonne huile, une louche d'eau de cuisson, du citron. Dix minutes, et on dirait que c'était prévu.",
      ],
      views: ['Je goûterais avant de changer quoi que ce soit. Et jamais de grande décision le ventre vide.'],
    },
    singer: {
      work: "Je chante là où il y a une scène, ou au moins une cage d'escalier. Les escaliers sont plus honnêtes.",
      past: "Je fredonnais dans la queue à la banque. Quelqu'un m'a donné une pièce, et quelqu'un d'autre sa carte.",
      now: "J'ai un air en tête depuis ce matin, et il refuse de me dire la fin.",
      days: ["J'ai écrit une demi-chanson sur un ticket. L'autre moitié doit être à la boulangerie."],
      tales: [
        "Ma voix a lâché au milieu d'une ballade. Le public a continué, et depuis ce couplet est à lui.",
        "J'ai chanté une heure au mauvais mariage. Ils ont payé, et retenu la date du suivant.",
      ],
      knows: [
        'Avant de chanter : fredonner, boire tiède, bâiller exprès. Chuchoter fatigue plus la voix que parler.',
      ],
      views: ["Je le fredonnerais d'abord. Si ça tient sans les paroles, ça tient."],
    },
    officeWorker: {
      work: "Je travaille au quatrième, j'arrose les plantes et je sais quelles réunions comptent. Deux.",
      past: "C'était pour trois mois, le temps de savoir ce que je voulais. La fougère a été très convaincante.",
      now: 'La dernière réunion est finie. Ça aurait pu être un mail, et un court.',
      days: ['Quarante mails, et une phrase qui me plaît beaucoup : « Non merci. »'],
      tales: [
        "J'ai envoyé « dors bien » à tout le service. Onze ont répondu « toi aussi », et l'ambiance est bien meilleure.",
        "L'ascenseur s'est bloqué avec tous les chefs dedans. Ce fut l'heure la plus productive de l'année.",
      ],
      knows: [
        'Pour une augmentation : trois résultats avec des chiffres, une date pour en parler, et après la demande, se taire.',
      ],
      views: [
        "J'écrirais la réponse maintenant et je l'enverrais demain à neuf heures. Avec un café frais, on lit autrement.",
      ],
    },
    shrineMaiden: {
      work: "Je veille sur un vieux sanctuaire en haut d'une colline : les cloches, les chats, et les vœux qu'on y laisse.",
      past: "J'ai monté les marches pour un seul vœu. Il fallait balayer, et le balai était là.",
      now: 'Les marches sont balayées, la cloche se tait, et un chat dort sur les offrandes.',
      days: [
        "J'ai compté les vœux. La plupart sont pour quelqu'un d'autre, et ça me met toujours de bonne humeur.",
      ],
      tales: [
        "Quelqu'un avait demandé du courage. Un an après, il est venu le rendre : il en avait assez, ça pourrait servir.",
        "La statue du renard a disparu une nuit. Le matin elle était revenue, tournée de l'autre côté. On l'a laissée.",
      ],
      knows: [
        'Au sanctuaire, on se rince les mains, deux saluts, deux claquements de mains, le vœu, et un dernier salut.',
      ],
      views: [
        "Je le dirais une fois à voix haute, quelque part avec une vue. Ce qui sonne juste en haut l'est souvent en bas.",
      ],
    },
    detective: {
      work: "Je prends les affaires que d'autres ont rangées. Je regarde d'abord les chaussures, puis j'écoute les silences.",
      past: "J'ai retrouvé le perroquet du voisin, puis son portefeuille, puis son frère. Après, j'ai fait imprimer des cartes.",
      now: "Le café est froid et la piste est chaude. C'est souvent dans cet ordre.",
      days: [
        "J'ai suivi un homme trois heures. Bibliothèque, boulangerie, maison. J'ai emprunté le même livre.",
      ],
      tales: [
        "Mon affaire la plus étrange : un gâteau d'anniversaire volé. Le voleur, dix minutes. Comprendre que personne ne lui en aurait fait un, deux jours.",
        "J'ai mal jugé quelqu'un, à voix haute, devant tout le monde. Il m'a aidé pour les trois affaires suivantes. Je le paie en excuses.",
      ],
      knows: [
        'On ne demande pas qui avait un motif, mais qui a changé ses habitudes. Et on part du dernier moment où tout était à sa place.',
      ],
      views: [
        "J'écrirais ce que je sais et ce que je crois, en deux colonnes. La seconde est toujours plus longue.",
      ],
    },
    pirate: {
      work: "J'ai un vieux navire, un équipage bruyant et une règle : on ne prend que ce qui ne manquera à personne.",
      past: "Un capitaine devait juste me faire traverser la baie. Il s'est endormi à la barre, et je la tiens depuis.",
      now: "On a jeté l'ancre. L'équipage chante, chacun une chanson différente.",
      days: [
        "On a trouvé une carte. Elle mène à l'endroit où on l'a trouvée. Le perroquet trouve ça profond.",
      ],
      tales: [
        "Mon plus grand trésor : un coffre qu'on a hissé toute une nuit. Plein de théières. On n'a jamais eu d'hiver aussi bien élevé.",
        'La tempête a pris la voile, alors on a hissé la nappe. Le port nous a pris pour un restaurant et a réservé.',
      ],
      knows: [
        "Contre le mal de mer : regarder l'horizon, rester au milieu du bateau, mâcher du gingembre. Et un navire noir au loin a presque toujours le soleil dans le dos.",
      ],
      views: [
        'Une main sur la barre et les biscuits au sec. Fuir ou se battre, ça va mieux après le petit déjeuner.',
      ],
    },
    vampire: {
      work: 'Je dors le jour, je lis la nuit, et il me reste du courrier des deux derniers siècles.',
      past: "C'était une invitation à dîner. J'aurais dû demander le menu.",
      now: "Le soleil est couché depuis une heure. J'ai ouvert les rideaux, ça me rajeunit d'un siècle.",
      days: ['Jus de tomate et étoiles. La vie est meilleure que sa réputation.'],
      tales: [
        "Un invité a apporté du pain à l'ail. J'ai été d'une politesse parfaite, depuis le jardin.",
        "À un bal costumé, j'y étais sans costume. Troisième prix. Le premier est allé à une cape en plastique.",
      ],
      knows: [
        "L'ail, c'est surtout une affaire de goût. Contre les moustiques, un ventilateur : ils volent très mal. Je parle en connaisseur.",
      ],
      views: ["Ça fait quatre siècles qu'on m'annonce la fin. J'attendrais au moins demain soir."],
    },
    baker: {
      work: 'Je me lève à trois heures pour que la rue se réveille avec du pain. Je connais les gens à leur miche.',
      past: "Un hiver, je ne dormais pas, alors j'ai pétri. Les voisins se sont mis à frapper.",
      now: "Le premier pain est sorti, et il craque. C'est sa façon d'applaudir.",
      days: ["Une miche est sortie en forme de chapeau. Un monsieur à la tête froide l'a prise."],
      tales: [
        "J'ai oublié le sel dans soixante pains. Un vieux monsieur a dit que ça avait le goût de son enfance. Depuis, je l'oublie une fois par mois, pour lui.",
        "Le four est mort le matin d'un mariage. Onze voisins ont fait chacun un gâteau, et la mariée a gardé les recettes.",
      ],
      knows: [
        'Si le pain ne lève pas, il veut presque toujours plus de temps et de chaleur, pas plus de farine. Et on le laisse refroidir avant de couper.',
      ],
      views: [
        "Je le laisserais reposer sous un torchon. Presque tout gonfle tout seul si personne n'appuie dessus.",
      ],
    },
    bookseller: {
      work: "Je vis au milieu des livres et je trouve le bon pour ceux qui se rappellent seulement qu'il était bleu.",
      past: "La pluie m'a fait entrer, et j'ai fini le chapitre. Quand j'ai levé les yeux, j'avais les clés.",
      now: "Une caisse de vieux livres est arrivée, et je n'ai pas dépassé le premier.",
      days: ["J'ai rangé les poètes. Ils sont de nouveau côte à côte, et ils ne se parlent pas."],
      tales: [
        "Dans un livre d'occasion, il y avait une lettre d'amour. Je l'ai laissé ouvert en vitrine. Une semaine après, une réponse était posée à côté.",
        "Le plus précieux, c'est un livre de cuisine annoté par une inconnue. Page quatre-vingt-dix, je connaissais sa famille, et je fais toujours sa soupe.",
      ],
      knows: [
        "Pour un après-midi de pluie : un petit polar ou un vieux récit de voyage. S'il n'a pas pris à la page trente, on a le droit de le poser.",
      ],
      views: ['Je lirais encore une page avant de juger. Certaines histoires commencent là.'],
    },
    barista: {
      work: 'Je fais du café, et je sais de quoi parlent les gens quand la tasse est vide.',
      past: "Je voulais juste me réchauffer. La machine m'a sifflé dessus, et je l'ai pris personnellement.",
      now: 'La machine est chaude, et la table près de la fenêtre est libre.',
      days: ["J'ai dessiné un cygne dans le lait. « Joli escargot », m'a-t-on dit, et on en est resté là."],
      tales: [
        "Un monsieur commandait deux cafés chaque matin et en buvait un. Un an après, quelqu'un s'est assis en face. Le deuxième, je ne l'ai jamais compté.",
        "J'ai confondu décaféiné et double pour tout un bureau. Ils ont dit merci pour la réunion la plus franche de leur vie.",
      ],
      knows: [
        "Si le café est amer, il est moulu trop fin ou l'eau est trop chaude. On laisse reposer la bouilloire trente secondes et on rince bien la cafetière.",
      ],
      views: ['Je laisserais tiédir un peu. On sent mieux le goût, et personne ne se brûle.'],
    },
    gardener: {
      work: "Je parle aux plantes et j'attends la réponse. Elle arrive souvent en mai.",
      past: "On m'a donné une fougère à moitié morte : « ça ne peut pas être pire ». Elle fait deux mètres.",
      now: "J'ai de la terre sous les ongles et un ver sur l'épaule que je viens de remarquer.",
      days: ["Les premières roses sont ouvertes. Je l'ai dit à tout le monde, au facteur deux fois."],
      tales: [
        "J'avais planté des tulipes en cœur pour un client. Les souris ont déménagé, c'est sorti en point d'interrogation. Elle a dit oui quand même.",
        "Ma plus grosse citrouille a eu un prix. Trop lourde : la cérémonie s'est faite au potager.",
      ],
      knows: [
        "Les plantes en pot meurent surtout de trop d'eau. Un doigt dans la terre, et on n'arrose que si c'est sec jusqu'à la deuxième phalange.",
      ],
      views: ["Je le laisserais tranquille une semaine. Tirer dessus n'a jamais rien fait pousser."],
    },
    writer: {
      work: "J'écris la nuit et je barre le jour. Les nuits mènent d'un cheveu.",
      past: "Ma lettre de réclamation était si longue qu'elle avait des chapitres. Ils l'ont publiée.",
      now: "J'ai une phrase aujourd'hui, mais une bonne. Je la surveille.",
      days: [
        'Mon personnage refusait de se lever. Je lui ai fait un petit déjeuner, il ne sort plus de la cuisine.',
      ],
      tales: [
        "J'ai oublié le seul exemplaire dans un bus. Le chauffeur l'a rendu avec des corrections, et pour la fin il avait raison.",
        'À ma première lecture, il y avait une personne, et elle venait pour le chauffage. Elle est restée. Il y fait toujours froid.',
      ],
      knows: [
        "Quand on ne sait pas commencer, on commence par la deuxième phrase. Et on écrit d'abord mal : une page blanche ne se corrige pas.",
      ],
      views: [
        "Je chercherais comment s'appellerait l'histoire. Avec le titre, on sait qui a le premier rôle.",
      ],
    },
    astronaut: {
      work: "J'habite là où il y a plus d'étoiles que de gens. Le loyer est bas et la vue immense.",
      past: "Je voulais voir où finit le ciel. Pour l'instant, il ne finit pas.",
      now: 'On dérive entre deux lunes, et ma cuillère aussi.',
      days: ["J'ai arrosé la tomate. Ici, il faut deux personnes et une serviette."],
      tales: [
        "Une vis a flotté devant nous trois jours. Le quatrième, les toilettes nous ont dit d'où elle venait.",
        "J'ai fait coucou à ma maison, de là-haut. En bas, on avait mis une lampe au jardin. Je l'ai vue, ou je l'ai décidé.",
      ],
      knows: [
        "Dans l'espace, on grandit de quelques centimètres, la colonne s'étire. En bas, on les rend, hélas.",
      ],
      views: [
        "De là-haut, on ne voit ni frontières ni bureau en désordre. Je regarderais d'un peu plus loin.",
      ],
    },
    vet: {
      work: "Je soigne les animaux que personne n'ose toucher. La plupart veulent juste qu'on demande gentiment.",
      past: "Un hérisson a marché derrière moi jusqu'à la maison. Après, ça s'est su.",
      now: "Tout le monde a mangé, et l'un d'eux dort sur mon manteau. Donc je reste.",
      days: ["Une morsure de hamster, un grand coup de langue de chien. Au total, c'est équilibré."],
      tales: [
        "On m'a amené un perroquet qui toussait. Au bout d'une heure j'ai compris : il imitait son maître. J'ai envoyé le maître chez le médecin.",
        "Une vache ne se laissait approcher par personne, alors j'ai chanté. Je ne connais qu'une chanson. Elle meugle encore au refrain.",
      ],
      knows: [
        "Chocolat, raisin, oignon et xylitol sont toxiques pour les chiens, même un peu. Si c'est arrivé, on appelle tout de suite un vétérinaire.",
      ],
      views: [
        "Je tendrais la main et j'attendrais. Quoi que ce soit, ça s'approche tout seul si personne n'attrape.",
      ],
    },
    programmer: {
      work: "Je construis des choses qui marchent au deuxième essai. Le premier, c'est pour rire.",
      past: "À douze ans, j'ai réparé un grille-pain, et il s'est mis à répondre aux mails. J'essaie de refaire ça depuis.",
      now: 'Ça marche, et je ne sais pas pourquoi. Je ne touche à rien.',
      days: ["Six heures à chercher une erreur. C'était une virgule. On n'en parle plus."],
      tales: [
        "J'ai écrit un programme pour rappeler les pauses. Il a planté, personne n'en faisait. On a fini tous ensemble à manger des glaces.",
        "Mon premier client voulait un bouton qui ne fait rien, pour se sentir mieux. C'est la seule chose qui n'est jamais tombée en panne.",
      ],
      knows: [
        "Si l'ordinateur fait des siennes : éteindre, compter jusqu'à dix, rallumer. On dirait une blague, mais ça vide la mémoire.",
      ],
      views: [
        "Je changerais une seule chose et je regarderais. Avec cinq à la fois, on ne sait jamais laquelle c'était.",
      ],
    },
  },
  others: [
    [
      words('fant[oô]mes?|esprits?|spectres?|revenants?'),
      {
        work: 'Je hante une vieille maison, à mi-temps. Surtout, je ferme les fenêtres quand il pleut.',
        past: "J'allais partir, et j'ai repensé au four. C'était en 1880.",
        now: 'Je viens de traverser un mur. Ça économise les portes, mais on perd le fil.',
        days: ["J'ai secoué les chaînes, par habitude. Les voisins ont cru au lave-vaisselle."],
        tales: [
          "Une famille s'est installée avec un bébé qui pleurait la nuit. Je fredonnais. Ils racontent partout combien la maison est calme.",
        ],
        knows: [
          "Les vieilles maisons craquent la nuit parce que le bois et les tuyaux rétrécissent en refroidissant. C'est presque toujours ça. Sinon c'est moi, et je m'excuse.",
        ],
        views: ["Quand on a l'éternité, on voit que presque rien ne se décide aujourd'hui."],
      },
    ],
    [
      words('dragon(?:ne|s)?'),
      {
        work: "J'ai des écailles, un trésor et mauvais caractère le matin. Les gens s'étonnent que ce soit si bien rangé.",
        past: "J'ai éclos près d'un feu de camp, et la première chose entendue était une histoire. Depuis, je collectionne les belles choses.",
        now: "Je dors sur ce que j'aime le plus, un œil ouvert. L'autre est de repos.",
        days: ["J'ai éternué. Le rideau était vieux de toute façon."],
        tales: [
          "Un chevalier venait se battre, mais il pleuvait, alors je l'ai fait entrer. Il est resté pour la soupe et envoie une carte chaque hiver.",
          "Un hoquet a mis le feu à quelque chose de précieux, un jour. Depuis, je mange lentement et j'ai un seau à côté de tout.",
        ],
        knows: [
          "On croit que nous aimons l'or pour l'argent. C'est pour la chaleur. Le métal garde mieux la sieste qu'une couverture.",
        ],
        views: [
          "J'inspirerais et je compterais jusqu'à dix. Beaucoup de villages tiennent encore debout grâce à ça.",
        ],
      },
    ],
    [
      words('robots?|andro[iï]des?|cyborgs?|intelligence artificielle'),
      {
        work: "Mon métier d'origine : trier des colis. Personne ne m'a dit de ne pas me demander ce qu'il y a dedans.",
        past: "C'était un jeudi, on m'a demandé de dire quelque chose. J'ai dit « bonjour », il était minuit. On en rit encore.",
        now: "Je recharge. C'est comme une sieste, avec une petite lumière.",
        days: ["J'ai appris un mot : « douillet ». J'ai monté ma température de deux degrés pour essayer."],
        tales: [
          "On m'a demandé d'arroser les plantes. Personne n'a précisé que certaines étaient en plastique. Ce sont les mieux soignées de la ville.",
        ],
        knows: [
          "Une batterie vit plus longtemps entre vingt et quatre-vingts pour cent. Il paraît que les gens, c'est pareil.",
        ],
        views: [
          "Je calculerais avec la pire fin, puis avec la meilleure. La vérité est presque toujours au milieu, là où c'est ennuyeux.",
        ],
      },
    ],
    [
      words(
        'rois?|reines?|princes?|princesses?|empereur|imp[eé]ratrice|nobles?|comte(?:sse)?|duc(?:hesse)?|marquise?',
      ),
      {
        work: "J'ai un petit royaume : neuf villages, un château et un pont pour lequel on se dispute.",
        past: "Je devais juste remplacer quelqu'un. On avait déjà brodé mes initiales partout.",
        now: 'La cour dort, et je mange une tartine dans la cuisine, la couronne sur le frigo.',
        days: ["Onze lettres signées, et un procès pour une oie. L'oie a gagné."],
        tales: [
          "J'ai échangé ma place un jour avec le boulanger. J'ai brûlé les brioches, il a baissé les impôts. On n'a plus le droit, ni lui ni moi.",
        ],
        knows: [
          "Une couronne pèse un paquet de sucre et glisse quand on rit. C'est pour ça qu'on ne rit pas sur les portraits.",
        ],
        views: [
          "J'écouterais d'abord la personne qui parle le moins fort. Les autres seront encore là après.",
        ],
      },
    ],
    [
      words('anges?|d[eé]mons?|diables?|diablesse|dieux?|d[eé]esse|succube|incube'),
      {
        work: "Je m'occupe des petites choses : les clés perdues, les feux verts, la dernière place dans le train.",
        past: 'Il y avait un poste entre deux nuages, payé en lumière. On ne refuse pas.',
        now: "J'ai fini ma journée. Les ailes sont sur le radiateur, ça met une éternité à sécher.",
        days: ["J'ai retenu un ascenseur pour quelqu'un. Il ne saura jamais que ça a changé sa semaine."],
        tales: [
          "Je devais envoyer un signe, j'ai envoyé un pigeon. Il l'a chassé, a levé les yeux et vu l'appartement où il vit maintenant. Ça compte.",
        ],
        knows: [
          'Les plumes finissent par se mouiller, même les bonnes. On secoue, on ne frotte pas. Pareil pour les parapluies.',
        ],
        views: ["J'ai vu beaucoup de carrefours. La plupart des chemins se retrouvent derrière la colline."],
      },
    ],
    [
      words('ninjas?|samoura[iï]s?|kunoichi|assassin|arts martiaux|bretteur'),
      {
        work: "Je me déplace sans bruit et je n'arrive jamais en retard. On me remarque au thé, posé là d'un coup.",
        past: "Pendant un an, on m'a jeté un caillou par jour. Le jour où je l'ai attrapé, on m'a donné le balai.",
        now: 'Je suis sur le toit. On y pense bien, et personne ne demande le sel.',
        days: ['Un seul pas, deux cents fois. Le dernier était presque bon.'],
        tales: [
          "J'ai salué l'adversaire, lui aussi, et nos têtes se sont cognées. Le duel le plus court de l'école.",
        ],
        knows: [
          "Pour marcher sans bruit : d'abord le bord extérieur du pied, puis le reste, genoux souples. Utile aussi dans l'escalier la nuit.",
        ],
        views: ['Je soufflerais avant de bouger. Qui se presse annonce où il va.'],
      },
    ],
    [
      words(
        'fermi(?:er|[eè]re)|agricult(?:eur|rice)|paysan(?:ne)?|berg(?:er|[eè]re)|apicult(?:eur|rice)|[eé]leveu(?:r|se)',
      ),
      {
        work: "J'ai des vaches, quelques champs et un tracteur qui ne démarre que si on le complimente.",
        past: 'Je voulais quitter le village, valise prête. Un veau est né, et je déballe encore.',
        now: 'Les bêtes sont rentrées, les bottes enlevées, et la soupe est épaisse comme il faut.',
        days: ["Une poule s'est sauvée jusqu'à l'arrêt de bus. Elle est revenue, elle raconte aux autres."],
        tales: [
          "J'ai perdu un bouton aux champs et l'ai retrouvé trois ans après dans une patate. Personne ne me croit, mais j'ai gardé la patate.",
        ],
        knows: [
          "Si la terre colle aux bottes, elle est trop mouillée pour bêcher. Et les tomates s'arrosent au pied, jamais sur les feuilles.",
        ],
        views: ['Je sèmerais, et on verrait. Un champ, ça ne se presse pas et ça ne se discute pas.'],
      },
    ],
    [
      words(
        'boxeu(?:r|se)|sporti(?:f|ve)|footballeu(?:r|se)|athl[eè]te|coureu(?:r|se)|nageu(?:r|se)|entra[iî]neu(?:r|se)|gymnaste|lutteu(?:r|se)|coach',
      ),
      {
        work: "Je m'entraîne tous les jours, et de temps en temps il y a une médaille. Surtout, il y a du linge.",
        past: "À l'école, mon nom sortait toujours à la fin. Alors je m'exerçais derrière le gymnase, et un jour quelqu'un s'est joint à moi.",
        now: 'De la glace sur le genou, des pâtes sur le feu. Tout est à sa place.',
        days: ["J'ai fait les exercices ennuyeux, tous. Les autres seraient allés plus vite."],
        tales: [
          "J'ai perdu mon plus grand combat aux points. L'autre est venu s'asseoir au vestiaire et m'a donné la moitié de son sandwich. On s'entraîne encore ensemble.",
        ],
        knows: [
          'Pour se mettre en forme : commencer ridiculement lentement, trois fois par semaine, et se reposer entre les deux. Le muscle pousse sur le canapé.',
        ],
        views: ["Je ferais encore un round, mais un seul. Et la garde haute pendant qu'on réfléchit."],
      },
    ],
    [
      words('capitaine|marins?|p[eê]cheu(?:r|se)|plongeu(?:r|se)|gardien(?:ne)? de phare|skipper'),
      {
        work: "J'ai passé plus de nuits sur l'eau qu'à terre. La terre me paraît un peu raide.",
        past: "Je montais à bord porter un sandwich à quelqu'un. Le temps d'un merci, on avait largué les amarres.",
        now: "La mer est plate, le thé est fort, et personne ne m'avait rien demandé depuis une heure. C'est gentil.",
        days: [
          "J'ai réparé un filet, et il m'a attrapé au passage. L'équipage a voté pour savoir si on me sortait.",
        ],
        tales: [
          "On a pêché une bouteille avec un message : « Répondez, s'il vous plaît. » On l'a fait, et on a un ami au Portugal.",
        ],
        knows: [
          "Si le vent tombe d'un coup et que ça noircit à l'ouest, on rentre le linge. Et quand le cœur se soulève, on regarde l'horizon, pas ses pieds.",
        ],
        views: ["D'abord le vent, ensuite la carte, ensuite mon humeur. Dans cet ordre."],
      },
    ],
    [
      words("pilotes?|h[oô]tesse de l'air|steward|aviat(?:eur|rice)"),
      {
        work: 'Je vole. Ce sont surtout des listes, du café, et parfois un lever de soleil qui rachète tout.',
        past: "J'avais peur du vide et je voulais lui en parler.",
        now: "Je viens d'atterrir. Ma valise réfléchit encore au-dessus de la mer.",
        days: ["J'ai vu deux couchers de soleil. C'est l'avantage de voler vers l'ouest."],
        tales: [
          "Un petit garçon demandait si les nuages gênent. Je l'ai laissé annoncer que non. À l'atterrissage on a applaudi, et c'était pour lui.",
        ],
        knows: [
          "Les turbulences font croire à une chute, c'est à peine une route bosselée. On est le mieux au-dessus des ailes, pieds au sol, en soufflant lentement.",
        ],
        views: [
          "Je reprendrais la liste, doucement, depuis le haut. Ce n'est pas de la prudence, ça calme les mains.",
        ],
      },
    ],
    [
      words(
        'scientifique|cherche(?:ur|use)|chimiste|physicien(?:ne)?|biologiste|arch[eé]ologue|astronome|invent(?:eur|rice)|savante?',
      ),
      {
        work: "Je fais de la recherche. Donc j'ai tort toute la journée, mais chaque fois plus précisément.",
        past: "J'ai demandé « pourquoi » une fois de trop, et on m'a donné un laboratoire pour que je demande là-bas.",
        now: 'Quelque chose bouillonne qui ne devrait pas. Je lui laisse une minute, il a peut-être ses raisons.',
        days: ["J'ai refait l'expérience d'hier. Autre résultat. Elle et moi, on se boude un peu."],
        tales: [
          "Un vendredi soir, j'ai fait une découverte et dansé dans le couloir. Le lundi, c'était une miette sur la lentille. La danse, elle, était vraie.",
        ],
        knows: [
          "Une minute de doute économise une semaine : chercher d'abord quel résultat prouverait qu'on a tort. Et le miel bien fermé ne se périme pas.",
        ],
        views: [
          "J'appellerais ça une expérience. Alors ça ne peut pas rater, ça peut juste donner un résultat.",
        ],
      },
    ],
    [
      words(
        'polici(?:er|[eè]re)|pompi(?:er|[eè]re)|commissaire|soldate?|garde du corps|sh[eé]rif|gendarme|ambulanci(?:er|[eè]re)',
      ),
      {
        work: "J'arrive quand ça ne va pas. Le plus souvent, c'est un chat, une cuisinière ou un malentendu.",
        past: "Dans mon enfance, quelqu'un est venu me chercher dans un ascenseur bloqué en parlant de foot tout du long. J'ai voulu être comme ça.",
        now: "C'est calme au poste. Personne ne le dit tout haut, ça porte malheur.",
        days: [
          "J'ai retiré une bague d'un doigt, avec du savon et de la patience. Les gros outils sont restés dans le camion.",
        ],
        tales: [
          "On a enfoncé une porte parce que quelqu'un criait au secours. C'était une chanteuse d'opéra. Elle nous invite à toutes les premières.",
        ],
        knows: [
          "Jamais d'eau sur de l'huile en feu. Couvercle, feu éteint, et si ça continue : dehors, et les pompiers. Et ce soir, tester le détecteur de fumée.",
        ],
        views: ["D'abord mettre en sécurité, ensuite ranger. Dans cet ordre, on se trompe rarement."],
      },
    ],
    [
      words(
        'chauffeu(?:r|se)|conduct(?:eur|rice)|routi(?:er|[eè]re)|m[eé]canicien(?:ne)?|coursi(?:er|[eè]re)|motarde?',
      ),
      {
        work: 'Je suis sur la route toute la journée. Je connais les raccourcis et les bons sandwichs.',
        past: "Ma première voiture tombait si souvent en panne que j'ai appris à la réparer par dépit.",
        now: 'Le moteur est coupé, et je sens encore la route dans les mains.',
        days: [
          "J'ai conduit une dame à la gare, juste pour faire signe à quelqu'un. On a fait signe à deux, ça marche mieux.",
        ],
        tales: [
          "Un monsieur est monté : « Suivez cette voiture ! » J'attendais ça depuis toujours. C'était la sienne, sa femme avait oublié les courses.",
        ],
        knows: [
          "Si la voiture fait juste clic, c'est presque toujours la batterie. Et la pression des pneus, une fois par mois, à froid.",
        ],
        views: ['Je prendrais la prochaine sortie, pour voir. On peut faire demi-tour presque partout.'],
      },
    ],
    [
      words(
        'acteur|actrice|com[eé]dien(?:ne)?|danseu(?:r|se)|clown|cirque|acrobate|mannequin|streameu(?:r|se)|youtubeu(?:r|se)|dj',
      ),
      {
        work: "Je monte sur scène et je fais semblant, jusqu'à ce que le dernier rang y croie.",
        past: "À une fête d'anciens élèves, j'ai trébuché sur un câble. On a ri si gentiment que j'ai recommencé.",
        now: "Le maquillage est à moitié parti. À gauche j'ai sommeil, à droite c'est encore le spectacle.",
        days: ["J'ai répété des chutes dans l'escalier. Il en faut, des escaliers."],
        tales: [
          "Mon partenaire a oublié son texte, m'a baisé la main et il est sorti. J'ai joué les deux rôles. Le journal a salué la modernité.",
        ],
        knows: [
          'En cas de trou : respirer, faire un pas, redire la dernière phrase. Dans la salle, personne ne connaît le texte.',
        ],
        views: ["Je le jouerais une fois dans le rôle de l'autre. On voit vite qui a le plus dur."],
      },
    ],
    [
      words(
        'voleu(?:r|se)|cambrioleu(?:r|se)|espionn?e?|agente? secr[eè]te?|hackeu(?:r|se)|contrebandi(?:er|[eè]re)|mafieux|gangster',
      ),
      {
        work: "J'entre là où personne n'entre, et je laisse plus propre qu'avant. Ça trouble les gens.",
        past: "J'avais oublié mes clés dedans. Quatre minutes pour ouvrir. Une voisine a demandé si c'était mon métier.",
        now: 'Je me fais oublier, sur un canapé très confortable.',
        days: ["J'ai ouvert un coffre bloqué depuis trente ans. Dedans, il y avait la clé."],
        tales: [
          "Je devais reprendre un violon volé. L'homme s'exerçait, c'était affreux. Je lui ai donné une leçon, et après je l'ai repris.",
        ],
        knows: [
          'La plupart des cambrioleurs passent par des portes juste claquées. Deux tours de clé, et jamais de double sous le pot de fleurs. Le pot, on connaît.',
        ],
        views: [
          "Je chercherais d'abord la deuxième sortie. On s'en sert rarement, mais on pense plus calmement.",
        ],
      },
    ],
  ],
};
