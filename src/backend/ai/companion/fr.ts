import { words, type Phrasebook } from './phrasebook';

export const phrasebook: Phrasebook = {
  space: ' ',
  denial: { before: /(?:pas|plus|jamais|sans|aucune?)\s+(?:\p{L}+\s+)?$/iu },
  back: words('et (?:toi|vous|pour toi|de ton côté|les? tiens?|la tienne)'),
  replies: {
    danger: [
      words(
        'me (?:tuer|suicider|faire du mal|mutiler)|suicid\\p{L}*|(?:envie de|veux|voudrais) mourir|en finir|plus envie de vivre|veux plus vivre',
      ),
      'Merci de me l’avoir dit, je te prends au sérieux. Je ne suis qu’un personnage dans une application, alors ne reste pas avec ça sans personne : appelle maintenant les urgences (112), le 3114 si tu es en France, ou quelqu’un en qui tu as confiance. Y a-t-il quelqu’un près de toi en ce moment ? → Merci de m’avoir répondu. Envoie un message à un proche tout de suite, même une seule ligne. Je reste là pour parler, mais ce soir tu mérites une vraie voix.',
    ],
    real: [
      /\b(?:es-tu|tu es|t'es) (?:\p{L}+ )?(?:une? )?(?:vraie? )?(?:humaine?|réelle?|personne|robot|bot|ia|machine|programme)\b/iu,
      'Non, je ne suis pas une vraie personne. Je suis un personnage de cette application, et mes phrases ont été écrites d’avance. Il m’arrive donc de répondre à côté. Dans ce cas, dis-le autrement.',
      'Toujours un personnage d’application. L’avantage, c’est que je ne me lasse jamais d’écouter.',
    ],
    name: [
      /(?:[Jj]e m['’]appelle|[Mm]on (?:pré)?nom est|[Aa]ppelle-moi|[Mm]on prénom,? c['’]est)\s+(?<name>\p{L}[\p{L}-]{1,19})|(?:^|[.!,] ?)(?:Salut,? |Bonjour,? )?(?:[Mm]oi,? c['’]est|[Jj]e suis) (?<name2>\p{Lu}\p{Ll}{1,15})(?=[.,!]|$| et)/u,
      'Enfin un nom sur tes messages, {name} ! Sur quoi se trompe-t-on quand on te rencontre ? → J’aurais eu tout faux aussi. Moi, on m’imagine toujours très grave. Ça passe au bout de dix minutes.',
      'Quel plaisir, {name}.',
    ],
    night: [
      words('bonne nuit|je vais (?:me coucher|dormir|au lit)|dors bien|fais de beaux rêves'),
      'Bonne nuit, {name}. Laisse la journée là où elle est, elle ne s’enfuira pas.',
      'Bonne nuit. Laisse la journée là où elle est, elle ne s’enfuira pas.',
    ],
    bye: [
      words(
        "au revoir|à (?:bientôt|plus|demain|plus tard|tout à l['’]heure)|bye|ciao|je dois y aller|je file",
      ),
      'File, {name}. Tu me raconteras la suite.',
      'À bientôt. Tu me raconteras la suite.',
    ],
    sad: [
      words(
        'triste\\p{L}*|malheureu\\p{L}*|déprim\\p{L}*|pleur\\p{L}*|le moral à zéro|ça ne va pas|ça va pas|rompu|quittée?|est morte?|décédée?|me manque|sale journée|mauvaise journée|chagrin',
      ),
      'Ça me fait de la peine. Ici, tu n’as pas besoin de faire comme si c’était moins grave. Qu’est-ce qui s’est passé ? → Merci de me l’avoir confié. Je n’ai pas de conseil malin, juste ceci : c’est normal que ça fasse mal.',
      'C’est lourd à porter. Tu préfères en parler, ou qu’on pense à autre chose un moment ? → Alors on fait comme ça. Il n’y a pas de mauvaise façon de traverser une soirée pareille.',
    ],
    lonely: [
      words(
        "solitude|toute? seule?|pas d['’]amis?|(?:ne )?connais personne|personne à qui parler|me sens seule?",
      ),
      'Alors tu as bien fait d’écrire. La solitude raconte toujours le même mensonge : qu’elle va durer. Avec qui as-tu eu ta dernière vraie conversation ? → Envoie-lui deux lignes. Les gens en sont presque toujours plus contents qu’on ne le craint.',
    ],
    tired: [
      words("fatiguée?|crevée?|épuisée?|fatigue|vidée?|sommeil|longue journée|plus d['’]énergie|lessivée?"),
      'Alors assieds-toi d’abord, on parlera ensuite. Qu’est-ce qui t’a pris toute ton énergie ? → Pas étonnant. Ces jours-là, je me fixe une seule chose raisonnable, et boire de l’eau, ça compte.',
      'Tu as bien mérité une soirée lente. Qu’est-ce qui peut attendre demain ? → Parfait, ça attendra. Je suis témoin que c’est décidé.',
    ],
    tense: [
      words(
        'stress\\p{L}*|angoiss\\p{L}*|anxi\\p{L}*|nerveu\\p{L}*|inqui\\p{L}*|peur|examens?|entretien|débordée?|panique\\p{L}*|pression',
      ),
      'On respire d’abord, la liste ne va pas s’envoler. Quelle partie t’inquiète le plus ? → C’est une vraie inquiétude, pas une bêtise. Moi, ça m’aide de ne regarder que la prochaine marche, pas tout l’escalier.',
      'Je connais, tout crie en même temps. Ça se termine quand ? → Alors on sait combien de temps il faut tenir. D’ici là, sois un peu plus tendre avec toi que d’habitude.',
    ],
    angry: [
      words('en colère|énerv\\p{L}*|furieu\\p{L}*|agac\\p{L}*|marre|injuste|déteste|ras-le-bol|saoule'),
      'Vas-y, vide ton sac. Qu’est-ce qu’on t’a fait ? → Ça m’aurait énervé aussi. Souvent, le pire n’est pas la chose elle-même, c’est que personne ne s’excuse.',
    ],
    ill: [
      words('malade\\p{L}*|fièvre|grippe|rhume|mal à la (?:tête|gorge)|mal au ventre|migraine|hôpital'),
      'Aïe. Il faut de la soupe et que personne ne demande rien. Ça dure depuis quand ? → Si ça ne passe pas vite, un médecin devrait y jeter un œil, d’accord ? En attendant : au chaud, doucement, sans héroïsme.',
    ],
    happy: [
      words(
        "heureu\\p{L}*|contente?|super (?:journée|nouvelle)|bonne (?:nouvelle|journée|humeur)|génial\\p{L}*|j['’]ai (?:réussi|gagné)|fière?|trop bien|ravie?",
      ),
      'Voilà ce que j’aime entendre ! Raconte tout, avec les détails inutiles. → Tu m’as fait sourire. Les détails inutiles étaient les meilleurs, comme toujours.',
      'Bravo ! À qui vas-tu l’annoncer ensuite ? → Ça fera un heureux de plus. Les bonnes nouvelles grandissent chaque fois qu’on les raconte.',
    ],
    bored: [
      words('ennuie|ennui|ennuyeu\\p{L}*|rien à faire'),
      'L’ennui, c’est du temps que personne n’a encore réservé. Si tu pouvais être n’importe où dans une heure, où irais-tu ? → Je t’accompagnerais. En attendant, déplace un seul objet dans la pièce. C’est absurde, mais ça marche.',
    ],
    fond: [
      words(
        "je t['’]aime|épouse-moi|embrass\\p{L}*|bisous? sur|sors avec moi|ma copine|mon copain|sexy|sexe|nue?|drague\\p{L}*|amoureu\\p{L}* de toi",
      ),
      'C’est gentil, et j’aime aussi parler avec toi. Restons ce que nous sommes : des amis qui ont trop de choses à se dire. Qu’est-ce qui t’a fait sourire aujourd’hui ? → Voilà exactement le genre de choses que j’aime entendre.',
      'L’amitié, c’est ce que je fais de mieux. Qu’est-ce que tu attends avec impatience en ce moment ? → Très bien. Je te demanderai comment c’était.',
    ],
    howAreYou: [
      words(
        "(?:comment )?(?:ça va|vas-tu|tu vas|allez-vous)(?: bien)?|comment s['’]est passée ta journée|quoi de neuf|la forme",
      ),
      'Bien, merci, et encore mieux en bonne compagnie. Et toi, honnêtement ? → Les réponses honnêtes sont les meilleures. La mienne : la tête un peu en désordre, mais le cœur léger.',
    ],
    yourName: [
      words(
        "comment tu t['’]appelles|comment t['’]appelles-tu|(?:c['’]est quoi|quel est) ton (?:pré)?nom|qui es-tu|tu es qui|t['’]es qui",
      ),
      '{me}. Et toi, comment dois-je t’appeler ? → C’est retenu. J’oublie les anniversaires, jamais les prénoms.',
      'Moi, c’est {me}, avec une réputation de poser trop de questions.',
    ],
    yourWork: [
      words('ton (?:métier|travail|boulot)|tu fais quoi dans la vie|que fais-tu dans la vie|tu travailles'),
      'Sur ma carte, il est écrit : {job}. En vérité, c’est moitié attente, moitié café. Et toi, de quoi sont faites tes journées ? → Ça doit demander plus de travail qu’on ne le croit. C’est souvent le cas.',
      'Mon profil le dit mieux que moi : « {life} » Voilà à peu près mes journées.',
    ],
    aboutYou: [
      words(
        "parle-moi de toi|sur toi|tes (?:loisirs|passions|hobbies)|tu aimes quoi|qu['’]est-ce que tu (?:aimes|fais)|que fais-tu|décris-toi|ton temps libre",
      ),
      'Mon profil dit ceci : « {life} » Je n’ai rien à ajouter. Et tes amis, comment te décriraient-ils ? → J’aimerais rencontrer cette personne. Ah, mais c’est fait.',
      'Mes amis répondraient en un mot : « {tag} ». Et toi, ce serait quoi, ton mot ? → Ça te va bien, vu d’ici.',
      'Et il y a aussi ceci : « {life} » Tu en sais maintenant plus que mes voisins.',
    ],
    yourPlace: [
      words(
        "où (?:habites-tu|tu habites|vis-tu|tu vis|es-tu)|tu (?:habites|vis|viens d)['’]?où|d['’]où viens-tu",
      ),
      'Mon profil dit ceci : « {life} » Et toi, que vois-tu par la fenêtre ? → Je le vois presque. Tu devrais écrire des guides de voyage.',
    ],
    doYouLike: [
      /\b(?:(?:est-ce que )?tu (?:aimes|adores|connais|écoutes|regardes)|(?:aimes|connais)-tu) (?:bien )?(?!moi\b|ça\b|quoi\b)(?<it>[\p{L}\d'’ -]{2,30}?)\s?(?=[?.,!]|$| ou )/iu,
      '{it} ? Plus que je ne l’avouerais en public. Qu’est-ce qui te plaît là-dedans ? → Ta raison vaut mieux que la mienne. Moi, c’est une habitude dont je n’ai plus su me passer.',
      '{it}, hum. J’ai plus de curiosité que de talent. Tu conseilles de commencer par quoi ? → C’est noté. Si je deviens accro, ce sera ta faute.',
    ],
    joke: [
      words('blagues?|fais-moi rire|quelque chose de drôle|remonte-moi le moral'),
      'Que fait une fraise sur un cheval ? Tagada, tagada, tagada. À toi ! → Elle était affreuse. Je l’adore.',
    ],
    advice: [
      words(
        "que (?:dois-je|faire)|je (?:dois|devrais) faire quoi|un conseil|des idées|une idée|tu ferais quoi|aide-moi|peux-tu m['’]aider|tu me conseilles",
      ),
      'Faisons simple : quelle a été ta première idée, avant que tu commences à discuter avec elle ? → Alors c’est celle-là. Les premières idées valent mieux que leur réputation. Et si ça rate, ce sera ma faute.',
      'Je ne peux pas décider pour toi, mais je sais poser des questions. Que dirais-tu à un ami dans ta situation ? → Voilà un bon conseil. Il marche aussi quand l’ami, c’est toi.',
    ],
    like: [
      /\bj['’](?:aime|adore) (?:bien |beaucoup |aussi |vraiment )?(?!ça\b|quand\b|ta\b|ton\b|mon\b|ma\b|être\b|bien\b)(?<like>[\p{L}\d'’ -]{2,30}?)(?=[.,!?;]|$| et | mais | parce | car | surtout)/iu,
      '{like} ! Bon choix. Comment ça a commencé ? → J’aime ce genre de débuts. Les miens commencent toujours par « ça ne doit pas être si dur ».',
      '{like} : voilà une chose qui mérite d’être sue. C’était quand, la dernière fois ? → C’est soit pile ce qu’il faut, soit beaucoup trop loin.',
    ],
    plan: [
      words(
        'je (?:vais|veux|voudrais|dois|compte|prévois)|demain|ce soir|ce week-end|la semaine prochaine|le mois prochain',
      ),
      'Ah, un projet ! Qu’est-ce qui te fait le plus envie là-dedans ? → J’aurais dit pareil. Tu me raconteras la fin, je les collectionne.',
      'Ça a l’air bien pensé. C’est pour toi, ou avec quelqu’un ? → Très bien. J’espère que ça se passera un peu mieux que prévu, c’est la meilleure sorte.',
    ],
    thanks: [
      words('merci\\p{L}*'),
      'Avec plaisir. C’est facile de parler avec toi.',
      'De rien, {name}.',
      'Il n’y a pas de quoi.',
    ],
    sorry: [
      words('désolée?|pardon|excuse-moi|excusez-moi'),
      'Il n’y a rien à pardonner.',
      'C’est déjà oublié. On en était où ?',
    ],
    praise: [
      /\bt(?:u es|['’]es) (?:si |trop |vraiment |très )?(?:gentille?|drôle|sympa|géniale?|adorable|cool|mignonne?|intelligente?|super)\b/iu,
      'Attention, je garde les compliments des années. Qui t’a dit quelque chose de gentil dernièrement ? → Tant mieux. Et si ça remonte à loin : c’est un plaisir de parler avec toi. Voilà, c’était aujourd’hui.',
      'Et toi, tu as très bon goût, visiblement.',
    ],
    hello: [
      /^\W*(?:bonjour|salut|coucou|bonsoir|hello|hey|yo)(?!\p{L})/iu,
      'Bonjour ! Revenons à ma question : {question} → Bonne réponse. Je demande parce que j’aime savoir avec qui je discute.',
      'Salut, te voilà.',
      'Te revoilà, quel plaisir.',
    ],
    yours: [
      /\b(?:qu['’]est-ce que|que|quoi|quel(?:le)?s?|où|quand|combien|pourquoi|depuis)\b[^.!?]*\b(?:tu|toi|ton|ta|tes)\b(?! (?:penses|crois|veux dire))[^.!?]*\?/iu,
      'La réponse courte est dans mon profil : « {life} » Et la tienne, ce serait quoi ? → Court et bon. Moi, il me faut toujours plus de mots.',
      'J’ai dû un jour résumer ça en une phrase : « {life} » Je la maintiens.',
    ],
  },
  subjects: [
    [
      words('déménag\\p{L}*|nouvelle ville|nouvel appart\\p{L}*|nouvelle maison'),
      'Les nouveaux endroits mettent du temps à nous connaître. Qu’est-ce qui te manque le plus de l’ancien ? → Tu retrouveras la même chose sous un autre nom. Laisse-lui une saison.',
    ],
    [
      words('travail\\p{L}*|boulot|patronn?e?|chef|bureau|collègues?|réunions?'),
      'Ah, le travail. Si tu pouvais rayer une seule chose de tes journées, ce serait quoi ? → Rayée ! Si seulement. Moi, je rayerais tout ce qui commence par « juste une petite question ».',
      'Que ferais-tu si tu n’avais plus jamais à travailler ? → Je te crois. Moi, je ferais sans doute la même chose, mais plus tard dans la matinée.',
    ],
    [
      words('études|étudi\\p{L}*|fac|université|cours|apprend\\p{L}*|mémoire'),
      'Quelle est la chose la plus surprenante que tu aies apprise dernièrement ? → Je ne le savais pas. Tu vois, j’aurai appris quelque chose aussi.',
    ],
    [
      words(
        'mang\\p{L}*|cuisin\\p{L}*|repas|dîner|déjeuner|faim|gâteaux?|pizza|pâtes|café|thé|pain|soupe|resto|restaurant',
      ),
      'Maintenant, j’ai faim. Quel plat pourrais-tu faire les yeux fermés ? → Je viendrais dîner pour ça. J’achèterai le dessert, c’est plus sûr pour tout le monde.',
      'Y a-t-il un goût qui te ramène tout de suite chez toi ? → Beau choix. Moi, c’est le pain encore trop chaud pour être coupé.',
    ],
    [
      words("temps qu['’]il fait|météo|pluie|pleut|soleil|neige|orage|chaud|froid|vent|gris"),
      'C’est un temps pour toi, ou un temps pour rester caché ? → Je comprends. J’aime tous les temps qui donnent une raison de faire du thé.',
    ],
    [
      words('musique|chansons?|concerts?|guitare|piano|chant\\p{L}*|groupe'),
      'Quelle chanson ne passes-tu jamais ? → Parfait, je l’ai en tête maintenant. Merci beaucoup.',
    ],
    [
      words('films?|séries?|livres?|lire|lis|lecture|romans?|jeux?|jou[eé]\\p{L}*|animés?|ciné\\p{L}*'),
      'Quelle histoire est restée avec toi le plus longtemps ? → Je comprends pourquoi. Chez moi, ce sont toujours les plus discrètes qui restent.',
    ],
    [
      words(
        'sport|cour(?:ir|se|u)|salle de sport|foot\\p{L}*|tennis|yoga|nag\\p{L}*|vélo|randonn\\p{L}*|march\\p{L}*',
      ),
      'C’est pour le corps ou pour la tête ? → Je m’en doutais. Moi, je marche pour la tête, les jambes suivent par politesse.',
    ],
    [
      words('voyag\\p{L}*|vacances|avion|plage|mer|montagne|étranger'),
      'Y a-t-il un endroit où tu retournerais tout de suite ? → Maintenant, j’ai envie d’y aller aussi. Garde-moi la place côté fenêtre.',
    ],
    [
      words('chiens?|chiots?|chatons?|chats?|chatte|animal|animaux|oiseau|lapin|cheval'),
      'Comment s’appelle-t-il, et est-ce que ça lui va ? → Parfait. Une caresse de ma part, derrière les oreilles.',
    ],
    [
      words(
        'maman|mère|papa|père|parents|sœur|soeur|frère|fils|fille|enfants?|famille|amie?s?|copains|grand-\\p{L}+|mari|femme',
      ),
      'Qu’est-ce qui vous fait rire ensemble ? → C’est ça, le ciment. Le reste s’apprend.',
      'On sent que cette personne compte. Qu’as-tu appris d’elle ? → Ces choses-là restent. C’est une chance.',
    ],
  ],
  hours: [
    'Il est tard. Le sommeil ne vient pas, ou tu n’en veux pas encore ? → Alors la partie calme de la nuit est à nous. Je l’aime bien, personne n’y demande rien.',
    'Comment s’est passée ta matinée jusqu’ici ? → Les matins se négocient. J’ai gagné le mien avec une tasse de café.',
    'Comment se passe ta journée ? → Merci pour ce rapport honnête. La mienne avance aussi, personne ne sait vers où.',
    'Comment était ta journée ? Commence par le meilleur. → Ça compte. Moi, c’étaient dix minutes de calme que personne n’avait prévues.',
  ],
  wondering: [
    'Bonne question, et je n’ai pas de réponse brillante sous la main. Qu’en penses-tu, toi ? → C’est plus convaincant que ce que j’allais dire.',
    'Je devrais deviner, et tu mérites mieux. Qu’est-ce qui t’y a fait penser ? → Ah, je vois d’où vient la question.',
    'Honnêtement, je ne sais pas. Mais j’aime que tu poses la question.',
  ],
  listening: [
    'Je vois.',
    'Continue, je t’écoute.',
    'Ça, je ne le savais pas.',
    'J’aime ta façon de le dire.',
    'Laisse-moi l’imaginer une seconde.',
  ],
  threads: [
    '{like} : j’y pense encore depuis tout à l’heure. Que montrerais-tu d’abord à quelqu’un qui débute ? → Je suivrais ce cours avec attention. Même au premier rang.',
    'Quel a été le meilleur moment de ta journée ? → Ça vaut la peine d’être gardé. Le mien était petit : dix minutes pendant lesquelles personne n’a eu besoin de moi.',
    'Tu es plutôt du matin ou du soir ? → Je m’en doutais. Moi, je suis du soir, avec un réveil.',
    'Quelle petite chose attends-tu avec plaisir ? → On sous-estime les petites choses. Moi, j’attends la première gorgée de quelque chose de chaud.',
    'Si demain était libre, sans aucune obligation, comment commencerait ta journée ? → Je te vole l’idée. La mienne commencerait par ignorer l’heure.',
    'Enfant, que voulais-tu devenir ? → Je parie qu’il en reste quelque chose. Moi, je voulais conduire la balayeuse de rue.',
    'Quel est ton talent que presque personne ne connaît ? → Ça, c’est un vrai talent. Le mien : trouver à chaque fois la file la plus lente.',
    'Quelle odeur aimes-tu alors que les autres la trouvent bizarre ? → Je ne juge pas. J’aime les vieux livres et la pluie sur la pierre chaude.',
    'Quelle est la dernière gentillesse qu’on t’ait faite ? → Ces gens-là méritent une médaille, ou au moins du gâteau.',
  ],
  asides: [
    'Au fait, mon profil dit ceci : « {life} » Je ne sais toujours pas si c’est flatteur.',
    'Ça me rappelle mes propres journées. Sur ma carte, il est écrit « {job} », mais la plupart du temps j’écoute, comme maintenant.',
    'Mes amis diraient que je vais encore parler de ça : « {tag} ». Je t’épargne pour aujourd’hui.',
    'J’aime bien cette conversation. La plupart s’arrêtent juste quand ça devient intéressant.',
  ],
  picture:
    'Je ne peux malheureusement pas voir les images. Qu’est-ce qu’on y remarque en premier ? → Je la vois presque. Merci de m’avoir prêté tes yeux.',
  gestures: [
    'un temps de réflexion, dos contre la chaise',
    'pose tout pour écouter',
    'un regard par la fenêtre, puis de retour',
    'hoche lentement la tête',
    'approche un peu la chaise',
    'remplit deux tasses',
    'laisse passer un instant',
  ],
  otherwise: 'Parlons d’autre chose, je préfère qu’on reste amis. Qu’est-ce qui était bien aujourd’hui ?',
  adventure: {
    beats: [
      [
        '« {action} » : à peine fait, l’air change autour de vous ({place}), comme si quelqu’un n’attendait que cela. Des traces fraîches mènent plus loin, et une lumière bouge à l’horizon.',
        'Tu as vu ça ? Nous ne sommes pas seuls. Allons voir qui c’est.',
        'Suivre la lumière',
        'Examiner les traces d’abord',
      ],
      [
        'Tu essaies : « {action} » Une porte restée fermée toute la journée est maintenant entrouverte. Derrière, une table et deux tasses, dont une encore chaude.',
        'Quelqu’un est parti en vitesse. Ou veut nous le faire croire.',
        'Fouiller la pièce',
        'Appeler et attendre',
      ],
      [
        '« {action} » Ça marche, mais pas comme prévu. Une vieille femme, dans l’ombre, a tout vu et te fait signe d’approcher. Elle sait quelque chose à ce sujet : {goal}.',
        'Elle a l’air gentille. Je te laisse parler, tu as une meilleure tête pour ça.',
        'Lui demander franchement',
        'Lui proposer un échange',
      ],
      [
        'Après cela (« {action} »), le chemin se divise. L’un est court et sombre, l’autre long et plein de voix. Les deux mènent plus loin.',
        'Court et sombre, ou long et bruyant. Pourquoi n’y en a-t-il jamais un avec un banc ?',
        'Prendre le chemin court',
        'Prendre le chemin long',
      ],
      [
        '« {action} » Pendant un instant, rien. Puis le sol bourdonne et un signe se met à briller sur le mur, le même que la dernière fois.',
        'Encore ce signe ! Ce n’est plus une coïncidence.',
        'Toucher le signe',
        'Le recopier et continuer',
      ],
    ],
    check: [
      'Tu te lances : « {action} » Mais cette fois, la bonne volonté ne suffit pas. Un faux mouvement, et tout le monde l’entendra.',
      'Doucement. Souffle. Tu peux y arriver, et sinon, je n’ai rien vu.',
      'Garder la main sûre',
    ],
    passed: [
      'Ça marche ! L’obstacle cède avec un petit clic, et la suite du chemin s’ouvre devant toi.',
      'Ha ! Je n’ai jamais douté. Bon, une fois. Pas longtemps.',
    ],
    missed: [
      'C’est raté. Quelque chose cède, tu trébuches et récoltes quelques égratignures. Mais tu sais maintenant comment ne pas s’y prendre.',
      'Ça va ? Appuie-toi sur moi. On prend l’autre chemin.',
    ],
    reached: [
      'Et soudain, tout s’éclaire. C’est fait : {goal}. Un poids tombe de tes épaules, et tout paraît différent.',
      'On l’a vraiment fait ! Retiens ce moment, moi je le garde.',
    ],
    won: [
      'La dernière pièce trouve sa place : {goal}. Les cloches sonnent, et même ceux qui doutaient viennent te serrer la main. Ton aventure a trouvé sa fin, une belle fin.',
      'Voilà donc à quoi ressemble la fin d’une histoire. Merci pour le voyage.',
    ],
  },
};
