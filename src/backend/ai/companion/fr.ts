/*
 * Gives a French conversation its language: patterns that recognise what a message does, and lines
 * to answer it with. A pattern that must hand on part of the message, such as a name or a treat,
 * does so through a named group, and the sayings have places in braces, such as {name} or {treat},
 * for what goes into them. Braces with a bar hold two wordings, as in {toi|vous}, the familiar one
 * before the polite one, so both must fit the rest of the sentence. An arrow with a space on
 * either side parts a question from what is said once it has been answered, the same notation that
 * exchanges.ts splits its lines at.
 */
import { words, type Phrasebook } from './phrasebook';

/**
 * Capitals carry meaning in `name`, which therefore spells out both cases of its first letters
 * instead of ignoring case: "Je suis Paul" gives Paul in `name2`, while "Je suis fatigué" gives
 * nothing, and "Je suis Français" is held back by the lookahead. With the i flag, "fatigué" would
 * pass as a name. Patterns with \p{L} need the u flag, and (?!\p{L}) ends a word where \b would
 * take an accented letter for a boundary. Strings given to `words` need their backslashes doubled.
 * In `treats`, "chocolat chaud" is refused by the food pattern, so that the drinks pattern gets it
 * whole.
 */
export const phrasebook: Phrasebook = {
  space: ' ',
  back: words('et (?:toi|vous|pour toi|de ton côté|les? tiens?|la tienne)'),
  // Turns a description in the third person into one in the first without conjugating anything,
  // since the verb may stay as it is after "qui": "Collectionne les timbres." becomes "Je suis
  // quelqu’un qui collectionne les timbres.", and "A perdu son chapeau." works the same way. The
  // sentence has to start with a capitalised word in e, t or d, or with "A" and a participle, and
  // one of the listed articles or possessives must follow. Anything else, such as "Adore chanter",
  // an empty text or one with a space in front, gives undefined. Just the first letter is lowered,
  // so names further on keep their capitals.
  tell: (sentence) =>
    /^(?:\p{Lu}\p{Ll}+(?:e|t|d)|A \p{Ll}+(?:é|u|it|is)) (?:un|une|le|la|les|ses|son|sa) /u.test(sentence)
      ? `Je suis quelqu’un qui ${sentence.charAt(0).toLowerCase()}${sentence.slice(1)}`
      : undefined,
  real: /\b(?:es-tu|tu es|t'es) (?:\p{L}+ )?(?:une? )?(?:vraie? )?(?:humaine?|réelle?|personne|robot|bot|ia|machine|programme)\b/iu,
  name: /(?:[Jj]e m['’]appelle|[Mm]on (?:pré)?nom est|[Aa]ppelle-moi|[Mm]on prénom,? c['’]est|[Oo]n m['’]appelle)\s+(?!comment)(?<name>\p{L}[\p{L}-]{1,19})|(?:^|[.!,] ?)(?:(?:[Ss]alut|[Bb]onjour|[Cc]oucou|[Bb]onsoir|[Hh]ello)[,!. ]+)?(?:[Mm]oi,? c['’]est|[Cc]['’]est|[Jj]e suis) (?!Français|Belge|Suisse|Canadien)(?<name2>\p{Lu}\p{Ll}{1,15})(?=[ .,!]*$|[.,!]| et)|^(?:[Ss]alut|[Bb]onjour|[Cc]oucou|[Hh]ello)[,!. ]+(?:moi )?c'est (?!bien|moi|la\b|le\b|un|cool|encore)(?<name3>\p{L}{2,15})(?=[.,! ]*$|[.,!]| et)/u,
  called:
    /s'appellent? (?!comment|pas)(?<it>\p{L}{2,15})(?!\p{L}|\s*\?)|(?:nommée?|qui s'appelle) (?<it2>\p{L}{2,15})/iu,
  like: /\bj['’](?:aime|adore) (?:bien |beaucoup |aussi |vraiment )?(?!ça\b|quand\b|ta\b|ton\b|mon\b|ma\b|être\b|bien\b)(?<like>[\p{L}\d'’ -]{2,30}?)(?=[.,!?;]|$| et | mais | parce | car | surtout)/iu,
  wish: words(
    '(?:je peux|puis-je|je pourrais|pourrais-je|on peut) (?:avoir|prendre|goûter|commander|emprunter) (?:un\\p{L}*|des|du|de|le|la|les|ton|ta|encore|quelque)|(?:donne|apporte|passe|sers|prépare|fais|cuisine|prête|commande)[- ]moi (?:un\\p{L}*|des|du|de la|le|la|les|ton|ta|encore) (?!conseil|idée|minute|seconde|câlin|chance)\\p{L}+|tu (?:peux |pourrais |veux bien )?me (?:donn|apport|pass|ser|prépar|fai|cuisin|prêt|command)\\p{L}* (?:un\\p{L}*|des|du|de la|le|la|les|ton|ta|encore) (?!conseil|idée|minute|seconde|câlin|chance)\\p{L}+',
  ),
  favor: words(
    "(?:tu peux|tu pourrais|peux-tu|pourrais-tu|tu veux bien) (?:s'il te plaît )?(?:me |m'|nous |l[ea] |les )?(?:chanter|écrire|dessiner|ouvrir|fermer|allumer|éteindre|appeler|commander|réserver|envoyer|montrer|traduire|rappeler|réveiller|acheter|réparer|nettoyer|chercher|calculer|résoudre|porter|lire|jouer|apprendre|tenir|emmener|venir)",
  ),
  greets: /^(?:salut|bonjour|bonsoir|coucou|hello|hey|yo|re)(?!\p{L})/iu,
  thanks: /^(?:\p{L}+,? ){0,2}(?:merci|mrc|mci)(?: [\p{L}']+){0,5}[ !.:)]*$/iu,
  leaves:
    /(?<!\p{L})(?:au revoir|ciao|bye|à (?:bientôt|demain|plus(?: tard)?|tout à l'heure|la prochaine)|a\+|bonne (?:nuit|soirée|journée)|dors bien|(?:je|j') ?(?:dois|file|vais) (?:y aller|me coucher|dormir|filer)|je (?:file|te laisse|vous laisse|me sauve)|il faut que j'y aille)[ ,!.:)]*\p{L}{0,12}[ !.:)]*$/iu,
  open: words("qu'?est[- ]ce|quoi|quel(?:le)?s?|qui|où|quand|pourquoi|comment|combien|pk|pq"),
  tip: words('conseil\\p{L}*|astuces?|recommand\\p{L}+'),
  ever: /d[ée]j[àa]|^(?:et )?(?:est-ce que )?(?:tu as|t'as|t'es|as-tu|vous avez|avez-vous) /iu,
  more: /^(?:(?:et|ok|bon|hm+|mm+|haha|ouais|oui|non),? )*(?:(?:t'en as |tu en as |vous en avez )?(?:encore|un(?:e)? autres?|d'autres)(?!\p{L})|autre chose|(?:ça |c'a |ça n')?a?\s?pas (?:marché|aidé|fonctionné)|ça (?:ne )?(?:marche|va|aide) pas|j'ai déjà (?:essayé|tenté)|mais (?:pas|sans)(?!\p{L})|(?:surtout )?pas (?:une?|de|des|le|la|les) )/iu,
  ailing:
    /malade|ne bouge (?:plus|pas)|apathique|abattu|vétérinaire|véto|vomi|boite|poison|toxique|nocif|dangereu|mauvais pour|(?:ne )?mange (?:plus|pas|rien)|avalé|saigne|médicament|diarrhée|a (?:mangé|bouffé)/iu,
  treats: [
    words(
      '(?<it>lasagnes?|pizza|pâtes|soupe|curry|gâteau|cookies|pain|crêpes|quiche|gratin|salade|sushis?|burgers?|raclette|riz|œufs|ratatouille|couscous|tacos?|frites|sandwich|chocolat(?! chaud)|croissants?|gaufres?|une glace)',
    ),
    words('(?<it>café|thé|expresso|cappuccino|chocolat chaud)'),
  ],
  lost: words('(?:est|sont) morte?s?|décéd\\p{L}+|veu(?:f|ve)|enterrement|obsèques|nous a quittée?s?'),
  naming: words(
    "comment s'appelle(?:nt)?|s'appelle(?:nt)? comment|(?:nom|titre) (?:de (?:ton|ta|tes|la)|du)",
  ),
  others: [
    words('chiens?|chiots?|chatons?|chats?|chatte|animal|animaux|oiseau|lapin|cheval|animaux'),
    words(
      'maman|mère|papa|père|parents|sœur|soeur|frère|fils|fille|enfants?|famille|amie?s?|copains|grand-\\p{L}+|mari|femme|se marie|mariage',
    ),
  ],
  recall: {
    asks: /(?:sur|de) moi(?!\p{L})|(?:tu (?:te )?(?:souviens|rappelles)|te souviens-tu|je t'ai (?:dit|raconté|parlé)|(?:quel(?:le)?s?|qui|quand|où|comment|qu'est-ce que|que|d'où) (?:est|sont|s'appelle|était)? ?(?:est-ce que )?(?:mon|ma|mes|je|j')(?!\p{L})|(?:mon|ma) \p{L}+ s'appelle comment|(?:où|quand|comment) (?:est-ce que )?(?:j'|je )|j'habite où|je (?:vais|pars|travaille|viens d') ?où)/iu,
    name: /(?:mon (?:pré)?nom(?! est)|comment je m'appelle|je m'appelle comment|qui (?:je suis|suis-je)|te souviens de moi)/i,
    links: [
      [/(?:sur|de) moi(?!\p{L})/iu, /.{12,}/],
      [
        /où (?:est-ce que )?(?:j'habite|je vis|je viens)|j'habite où|d'où je viens|ma ville/i,
        /(?:j'habite|je vis|je viens d|emménagé|déménagé)/i,
      ],
      [
        /où (?:est-ce que )?je (?:vais|pars|voyage)|je (?:vais|pars) où|mes? (?:voyage|vacances|projets?)/i,
        /(?:je (?:vais|pars)|voyage|vacances|avion)/i,
      ],
      [
        /(?:mon (?:travail|métier|boulot)|je fais quoi dans la vie|je travaille)/i,
        /(?:je travaille|je suis \p{Ll}+|mon (?:métier|travail|boulot))/iu,
      ],
      [/(?:j'aime|j'adore|préféré|mes (?:loisirs|passions))/i, /(?:j'aime|j'adore|préféré|passion)/i],
      [/(?:chat|chien|animal)/i, /s'appelle/i],
    ],
  },
  sayings: {
    met: [
      "{name} ! Ça fait du bien d'avoir un prénom à mettre sur les mots. Moi, c'est {me}.",
      "{name}, c'est noté. Celui-là, je le garde.",
    ],
    me: ["Moi, c'est {me}."],
    job: ["{job}, c'est mon métier.", '{job}, pour le meilleur et pour le reste.'],
    traits: ["{traits} : c'est tout moi."],
    tag: ['Et puis {tag}, dès que je peux.'],
    known: [
      '{name}, bien sûr. Je perds les parapluies, pas les prénoms.',
      "Toujours {name}, et ça {te|vous} va trop bien pour l'oublier.",
      '{name}. {Redemande-moi|Redemandez-moi} demain, je saurai encore.',
    ],
    noName:
      "{Tu ne me l'as|Vous ne me l'avez} pas encore dit. C'est quoi, {ton|votre} prénom ? → Voilà, je l'ai.",
    told: [
      "Je m'en souviens : « {told} »",
      "{Tu l'as|Vous l'avez} dit tout à l'heure, et j'écoutais : « {told} »",
      'Avec {tes|vos} mots : « {told} »',
    ],
    untold: [
      "Je crois que {tu ne me l'as|vous ne me l'avez} pas encore raconté. {Dis-le-moi|Dites-le-moi}, et je le garde.",
      "Ça, je ne le retrouve pas dans ma tête, on n'en a peut-être jamais parlé. J'aimerais bien savoir.",
    ],
    wish: [
      '{treat}, ça arrive ! Ici tout est fait de mots, alors il y en a toujours. {Tu préfères|Vous préférez} ça comment ? → Noté. La prochaine tournée est pour moi aussi.',
      "{treat} ? C'est déjà servi, et j'ai eu la main lourde. À partager avec qui ? → Alors j'en mets pour deux.",
    ],
    favor: [
      "Je suis un personnage dans une application, je n'ai que des mots à donner. C'est pour quoi faire ? → J'espère que quelqu'un avec des mains va passer. En attendant, je tiens compagnie.",
      "Là, ça me dépasse, je ne travaille qu'avec des mots. Il y a quelqu'un tout près qui pourrait ? → Il suffit de demander. Les gens aiment ça plus qu'ils ne l'avouent.",
    ],
    naming: [
      "Ça n'a jamais eu de nom, ça répond à « hé, toi ». {Tu l'appellerais|Vous l'appelleriez} comment ? → Adjugé. Ça a déjà l'air plus fier.",
      "On en discute encore. {T'as|Vous avez} une idée ? → Mieux que toutes les miennes.",
    ],
    picture:
      "Je ne peux pas voir les photos, hélas. {Décris-la-moi|Décrivez-la-moi} : qu'est-ce que je remarquerais en premier ? → Ça y est, je la vois presque. Merci de m'avoir prêté {tes|vos} yeux.",
    again: [
      "La question est déjà venue, c'est donc que ça compte.",
      'Deuxième fois, et je maintiens ma réponse.',
    ],
    sympathy: ['Je suis de tout cœur avec {toi|vous}, ça fait beaucoup.', 'Pas une journée facile, alors.'],
    cheers: ["Ça, c'est d'abord une bonne nouvelle !", 'Oh, que ça fait plaisir !'],
    taken: {
      news: [
        '{piece} ? Ah bon ?',
        '{Attends|Attendez}, {piece} ?',
        '{piece} ? {Sérieux|Vraiment} ?',
        'Comment ça, {piece} ?',
        'Tiens, {piece} ?',
        "{piece} ? Là, {tu m'intrigues|vous m'intriguez}.",
      ],
      glad: [
        '{piece} ? Ça me fait plaisir pour {toi|vous}.',
        'Oh, {piece} ?',
        "{C'est|Ce n'est} pas vrai, {piece} ?",
        "{piece} ? J'aurais aimé voir {ta tête|votre visage}.",
        '{piece} ? {Tu me donnes|Vous me donnez} le sourire.',
        '{piece} ? Et le meilleur, dans tout ça ?',
        '{piece} ? Je veux tous les détails.',
        '{piece} ? {Tu as|Vous avez} bien fait de me le dire.',
        '{piece} ? Bon, il nous faut un gâteau.',
        '{piece} ? Je danse un peu dans mon coin.',
      ],
      trouble: [
        '{piece} ? Oh non.',
        '{piece} ? Quelle galère.',
        'Aïe, {piece} ?',
        'Mince, {piece} ?',
        '{piece} ? Moi aussi, ça me pèserait.',
        '{piece} ? Et {toi, tu tiens|vous, vous tenez} le coup ?',
        '{piece} ? Je suis de {ton|votre} côté.',
        '{piece} ? {Vas-y, vide ton|Allez-y, videz votre} sac.',
        "{piece} ? {T'avais|Vous n'aviez} vraiment pas besoin de ça.",
        '{piece} ? Je {te|vous} ferais bien un thé, là.',
      ],
      funny: [
        '{piece} ? {Arrête|Arrêtez}, je ris trop.',
        'Pardon, {piece} ?',
        'Mais non, {piece} ?',
        '{piece} ? Mais qui a des idées pareilles ?',
        '{piece} ? {Répète-moi|Répétez-moi} ça, lentement.',
        "{piece} ? Celle-là, je ne l'ai pas vue venir.",
        '{piece} ? Et {tu me dis|vous me dites} ça tranquillement.',
        "{piece} ? Bon, j'abandonne.",
        "{piece} ? J'en rirai encore demain.",
        '{piece} ? Il me faut une minute.',
      ],
    },
    neutral: [
      'Ah oui ? {Raconte|Racontez}-moi.',
      'Ah bon, comment ça ?',
      'Mmh, {continue|continuez}.',
      'Vraiment ? Et après ?',
      'Oh, je veux bien en savoir plus.',
      'Ah, et du coup ?',
      'Hm, {explique|expliquez}-moi un peu.',
      "Ah, je ne savais pas. {Dis-m'en|Dites-m'en} plus.",
      'Hm, {tu me racontes|vous me racontez} ?',
      "Oh, {vas-y, je t'écoute|allez-y, je vous écoute}.",
      "Ah, j'aimerais bien entendre la suite.",
      'Oh, {dis|dites}-moi tout.',
    ],
    unknown: [
      'Mystère et boule de gomme. Il me reste surtout la gomme.',
      "Je donne ma langue au chat. Il n'en veut pas non plus.",
      "Secret défense. Enfin, surtout parce que je n'en sais rien.",
      "Motus et bouche cousue. Et cousue main, s'il {te|vous} plaît.",
      "Alors là, c'est une colle. Mes idées sont restées dessus.",
      "Aucune idée. J'avais pourtant pris mon air intelligent.",
      "Je pourrais inventer, mais mon nez s'allonge très vite.",
      "Les murs le savent. Heureusement, ils n'ont que des oreilles.",
      'Mes épaules se haussent toutes seules. Avec une élégance folle.',
      "Je l'avais sur le bout de la langue. J'ai dû l'avaler.",
      'Joker ! Je le gardais exprès.',
      "{Va|Allez} savoir. Moi, j'ai fait demi-tour à mi-chemin.",
      "Ma mémoire a fait ses valises sans laisser d'adresse.",
      "Euh… Voilà. C'était ma meilleure réponse.",
      "Je ne sais pas, mais {avoue|avouez} que c'est joliment tourné.",
      "J'ai juré de me taire. Sur un croissant, c'est sacré.",
      "Là, j'ai un trou. Très joli, bien rond, rien dedans.",
      'Même sous les chatouilles, je ne dirai rien.',
    ],
    wondering: [
      'Je ne sais pas, franchement. {Tu as|Vous avez} une idée ?',
      'Aucune idée, malheureusement. Pourquoi cette question ?',
      "C'est une colle. {Tu en penses|Vous en pensez} quoi ?",
      'Là, je sèche. Maintenant, je veux savoir aussi.',
    ],
    either: [
      "{one}. {other}, seulement en cas d'urgence.",
      '{one}, sans hésiter.',
      "Aujourd'hui, {one}. Demain, ça se discute.",
    ],
    myself: [
      "Bonne question, je n'y ai jamais vraiment pensé. Et {toi|vous} ?",
      'Hm, difficile à dire. Et {toi|vous} ?',
      "Il faudrait que j'y réfléchisse. Et {toi|vous} ?",
      'Ça dépend des jours. Et {toi|vous} ?',
    ],
    aside: [
      'Voyons. Il me revient ceci :',
      'La première chose qui me vient :',
      'Il y en a une que je raconte encore :',
      'Quelque chose comme ça ?',
      'Ça me ramène un peu en arrière.',
    ],
    andyou: ['Et {toi|vous} ?', 'Et chez {toi|vous} ?'],
    deeds: [
      "J'ai vu. À quoi {tu penses|pensez-vous} ? → Alors on pense la même chose. Je suis juste à côté.",
      'Doucement, maintenant. Je reste tout près.',
      'Voyons ça de plus près. Hm. Intéressant.',
      'Oh. Ça change un peu les choses.',
      "Bien. Et maintenant, on fait quoi ? → D'accord. Je surveille nos arrières.",
      'Je regarde et je ne dis pas un mot.',
    ],
    noted: [
      "Ah, d'accord. Merci de me l'avoir dit.",
      'Bon à savoir.',
      'Ah, je comprends.',
      "C'est logique.",
      'Oui, je vois.',
      "D'accord.",
    ],
    liking: [
      "{like} ! Comment ça a commencé ? → J'aime ce genre de débuts. Les miens commencent toujours par « ça ne doit pas être si dur ».",
      "{like}, je retiens. C'était quand, la dernière fois ? → C'est soit pile ce qu'il faut, soit beaucoup trop loin.",
    ],
    reask: 'Ma question tient toujours, au fait : {question}',
    tips: {
      travelplan: [
        'Se lever tôt une fois et aller là où tout le monde va, avant tout le monde. Puis prendre le petit-déjeuner une rue derrière.',
        "Laisser un après-midi vide, exprès. C'est celui qu'on raconte ensuite.",
      ],
      jobsearch: [
        'Préparer une petite histoire de quelque chose de réussi, respirer avant de répondre, et leur poser une vraie question.',
      ],
      examfear: ["L'expliquer à voix haute à une chaise. Là où ça coince, on relit ; le reste est déjà su."],
      film: [
        '« Le Dîner de cons » pour rire, « À couteaux tirés » pour chercher le coupable.',
        "« Le Fabuleux Destin d'Amélie Poulain » pour la douceur, ou « The Grand Budapest Hotel » pour le rythme.",
      ],
      book: [
        "« Le Comte de Monte-Cristo » : c'est long, et c'est trop court.",
        "« L'Élégance du hérisson » pour un dimanche, ou une enquête de Maigret pour un trajet en train.",
      ],
      music: [
        'Barbara quand il pleut, Nina Simone quand il faut se lever.',
        '« La Mer » de Trenet le matin, et un vieux disque de jazz le soir.',
      ],
      birthday: [
        'Quelque chose que la personne a mentionné un jour et croit oublié de tous. Sinon, un après-midi ensemble, écrit sur une jolie carte, avec une date.',
        "La belle version d'un objet de tous les jours : une tasse, un stylo, des chaussettes chaudes. Et quelques lignes à la main, c'est ça qu'on garde.",
      ],
      partnerfight: [
        "D'abord s'excuser pour sa propre part, sans « mais » derrière, puis demander comment c'était de l'autre côté. Les fleurs viennent après.",
      ],
      friendfight: [
        "Un petit message qui ne demande rien : « Tu me manques, et je regrette la façon dont ça s'est passé. » Et ensuite, quelques jours.",
      ],
      workboss: [
        "Écrire en deux phrases ce qui s'est passé et ce qu'on veut à la place, puis demander dix minutes en tête à tête. Jamais le vendredi, jamais par mail.",
      ],
      cooking: ["Goûter avant de saler, et couper le feu une minute plus tôt qu'on ne le croit."],
      pet: [
        "Un vieux carton bat tous les jouets chers. Et jouer toujours à la même heure, ils tiennent l'horaire mieux que nous.",
      ],
      sport: [
        "Commencer si lentement que c'en est drôle, trois fois par semaine. Au bout d'un mois, ça manque les jours de repos.",
      ],
      dating: [
        "Choisir un endroit où l'on s'entend, et poser une question dont on veut vraiment la réponse.",
      ],
      anxious: [
        'Inspirer sur quatre, souffler sur six, dix fois. Et commencer par une phrase sue par cœur, les autres suivent.',
        "Une répétition à voix haute, face au mur de la cuisine. La deuxième fois, le corps croit que c'est de l'histoire ancienne.",
      ],
      cantsleep: [
        "Se lever un quart d'heure, lire un truc ennuyeux sous une petite lampe, et revenir au premier bâillement. Et le réveil tourné vers le mur.",
        "Pas d'écran la dernière demi-heure, une chambre fraîche, la même heure tous les soirs, dimanche compris. C'est ennuyeux, et ça marche.",
      ],
      looks: [
        "Ce qu'on oublie qu'on porte. Et des chaussures avec lesquelles on pourrait rentrer en dansant.",
        "Pour un déguisement : un vieux drap, un bon chapeau et un air très sérieux. C'est l'air sérieux qui gagne le prix.",
      ],
      nature: [
        "Plus d'eau qu'on ne croit, un truc chaud, un truc pour la pluie, et dire à quelqu'un l'heure du retour. En cas d'orage, descendre et rester loin des arbres isolés.",
      ],
      study: [
        'Vingt-cinq minutes, puis cinq de pause, et le téléphone dans une autre pièce. En commençant par le pire : après, ça descend tout seul.',
      ],
      home: [
        "Une étagère, pas toute la pièce. Et les murs aiment un blanc chaud, avec une couleur culottée là où on ne l'attend pas.",
      ],
      hobby: [
        "Commencer mal, et aujourd'hui. Dix minutes, le matériel le moins cher, et personne qui regarde. Le bon matériel, c'est pour ceux qui ne peuvent plus s'arrêter.",
      ],
      kids: [
        'Tout coupé petit, et le choix entre deux choses. Pour le goûter : crêpe froide, dés de fromage, raisins coupés en deux et un petit mot.',
      ],
      party: [
        "Moins à manger et plus de chaises qu'on ne croit, et une chanson que tout le monde connaît. Pour la musique, partir de la jeunesse de la personne fêtée.",
      ],
    },
    ask: {
      pet: [
        "Ça, je ne le sais pas avec certitude, et avec les animaux je ne devine pas. Le mieux, c'est d'appeler un vétérinaire, il répond en deux minutes au téléphone.",
      ],
      ill: [
        "Là, je préfère ne pas deviner, il s'agit de santé. En pharmacie ou chez le médecin on sait, et on préfère une question de trop.",
      ],
      money: [
        "Pour l'argent, je ne devine pas. Autant demander à quelqu'un qui ne gagne rien à la réponse : une association de consommateurs, ou une amie qui sait compter.",
      ],
      broken: [
        "D'ici, impossible à dire. Dans un atelier ou un repair café, ils le voient tout de suite, et regarder ne coûte souvent rien.",
      ],
      nature: [
        'Je ne ferais que deviner, et les plantes le prennent mal. Dans une jardinerie on sait, ou chez la personne au plus beau balcon du quartier.',
      ],
      travelplan: [
        "Ça change tout le temps, je demanderais sur place. L'office de tourisme le sait, et les gens de l'hôtel encore mieux.",
      ],
      study: [
        'Je ne sais pas, et je ne veux rien apprendre de faux à personne. À la bibliothèque, ils trouvent ça en cinq minutes, et ça leur fait plaisir.',
      ],
    },
    otherwise: 'Parlons d’autre chose, je préfère qu’on reste amis. Qu’est-ce qui était bien aujourd’hui ?',
  },
  gestures: [
    'un temps de réflexion, dos contre la chaise',
    'pose tout pour écouter',
    'un regard par la fenêtre, puis de retour',
    'hoche lentement la tête',
    'approche un peu la chaise',
    'remplit deux tasses',
    'laisse passer un instant',
  ],
};
