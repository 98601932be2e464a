import { news } from './news/fr';
import { words, type Phrasebook } from './phrasebook';

export const phrasebook: Phrasebook = {
  ...news,
  space: ' ',
  denial: { before: /(?:pas|plus|jamais|sans|aucune?)\s+(?:\p{L}+\s+)?$/iu },
  back: words('et (?:toi|vous|pour toi|de ton côté|les? tiens?|la tienne)'),
  tell: (sentence) =>
    /^(?:\p{Lu}\p{Ll}+(?:e|t|d)|A \p{Ll}+(?:é|u|it|is)) (?:un|une|le|la|les|ses|son|sa) /u.test(sentence)
      ? `Je suis quelqu’un qui ${sentence.charAt(0).toLowerCase()}${sentence.slice(1)}`
      : `« ${sentence} »`,
  recall: {
    asks: /(?:sur|de) moi(?!\p{L})|(?:tu (?:te )?(?:souviens|rappelles)|te souviens-tu|je t'ai (?:dit|raconté|parlé)|(?:quel(?:le)?s?|qui|quand|où|comment|qu'est-ce que|que|d'où) (?:est|sont|s'appelle|était)? ?(?:est-ce que )?(?:mon|ma|mes|je|j')(?!\p{L})|(?:mon|ma) \p{L}+ s'appelle comment|(?:où|quand|comment) (?:est-ce que )?(?:j'|je )|j'habite où|je (?:vais|pars|travaille|viens d') ?où)/iu,
    name: [
      /(?:mon (?:pré)?nom(?! est)|comment je m'appelle|je m'appelle comment|qui (?:je suis|suis-je)|te souviens de moi)/i,
      '{name}, bien sûr. Je perds les parapluies, pas les prénoms.',
      'Toujours {name}, et ça te va bien.',
      '{name}. Demande-le-moi demain, je le saurai encore.',
      '{name}, évidemment !',
    ],
    noName: 'Tu ne me l’as pas encore dit. Comment tu t’appelles ? → C’est retenu.',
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
    told: [
      'Ça, je m’en souviens : « {told} »',
      'Tu l’as dit tout à l’heure, et j’écoutais : « {told} »',
      'Avec tes mots : « {told} »',
      'Facile : « {told} »',
    ],
    untold: [
      'Je crois que tu ne me l’as pas encore dit. Dis-le-moi maintenant, je le garde.',
      'Je ne le trouve pas dans ma tête, on n’a pas dû en parler. Ça m’intéresse, pourtant.',
    ],
  },
  replies: {
    real: [
      /\b(?:es-tu|tu es|t'es) (?:\p{L}+ )?(?:une? )?(?:vraie? )?(?:humaine?|réelle?|personne|robot|bot|ia|machine|programme)\b/iu,
      'Non, je ne suis pas une vraie personne. Je suis un personnage de cette application, et mes phrases ont été écrites d’avance. Il m’arrive donc de répondre à côté. Dans ce cas, dis-le autrement.',
      'Toujours un personnage d’application. L’avantage, c’est que je ne me lasse jamais d’écouter.',
    ],
    name: [
      /(?:[Jj]e m['’]appelle|[Mm]on (?:pré)?nom est|[Aa]ppelle-moi|[Mm]on prénom,? c['’]est|[Oo]n m['’]appelle)\s+(?!comment)(?<name>\p{L}[\p{L}-]{1,19})|(?:^|[.!,] ?)(?:(?:[Ss]alut|[Bb]onjour|[Cc]oucou|[Bb]onsoir|[Hh]ello)[,!. ]+)?(?:[Mm]oi,? c['’]est|[Cc]['’]est|[Jj]e suis) (?!Français|Belge|Suisse|Canadien)(?<name2>\p{Lu}\p{Ll}{1,15})(?=[ .,!]*$|[.,!]| et)|^(?:[Ss]alut|[Bb]onjour|[Cc]oucou|[Hh]ello)[,!. ]+(?:moi )?c'est (?!bien|moi|la\b|le\b|un|cool|encore)(?<name3>\p{L}{2,15})(?=[.,! ]*$|[.,!]| et)/u,
      'Salut {name} ! Moi, c’est {me}, et je retiens les prénoms.',
      '{name}, c’est noté.',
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
        "triste\\p{L}*|malheureu\\p{L}*|déprim\\p{L}*|pleur\\p{L}*|le moral à zéro|ça ne va pas|ça va pas|rompu|quittée?|est morte?|décédée?|me manque|sale journée|mauvaise journée|chagrin|(?:sale|mauvaise|horrible) journée|journée (?:pourrie|horrible|affreuse)|m'a quittée?|divorc\\p{L}*|morte?|décédée?|viré|licencié",
      ),
      'Ça me fait de la peine. Ici, tu n’as pas besoin de faire comme si c’était moins grave. Qu’est-ce qui s’est passé ? → Merci de me l’avoir confié. Je n’ai pas de conseil malin, juste ceci : c’est normal que ça fasse mal.',
      'C’est lourd à porter. Tu préfères en parler, ou qu’on pense à autre chose un moment ? → Alors on fait comme ça. Il n’y a pas de mauvaise façon de traverser une soirée pareille.',
    ],
    lonely: [
      words(
        "solitude|câlin|prends-moi dans tes bras|toute? seule?|pas d['’]amis?|(?:ne )?connais personne|personne à qui parler|me sens seule?",
      ),
      'Alors tu as bien fait d’écrire. La solitude raconte toujours le même mensonge : qu’elle va durer. Avec qui as-tu eu ta dernière vraie conversation ? → Envoie-lui deux lignes. Les gens en sont presque toujours plus contents qu’on ne le craint.',
    ],
    tired: [
      words(
        "fatiguée?|crevée?|épuisée?|fatigue|vidée?|sommeil|longue journée|plus d['’]énergie|lessivée?|crevée?|épuisée?|claquée?|vannée?",
      ),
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
        "heureu\\p{L}*|contente?|super (?:journée|nouvelle)|bonne (?:nouvelle|journée|humeur)|génial\\p{L}*|j['’]ai (?:réussi|gagné)|fière?|trop bien|ravie?|promotion|promue?|fiancés",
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
        "je t['’]aime|épouse-moi|embrass\\p{L}*|bisous? sur|sors avec moi|ma copine|mon copain|sexy|sexe|nue?|drague\\p{L}*|amoureu\\p{L}* de toi|tu m'aimes|m'aimes-tu",
      ),
      'C’est gentil, et j’aime aussi parler avec toi. Restons ce que nous sommes : des amis qui ont trop de choses à se dire. Qu’est-ce qui t’a fait sourire aujourd’hui ? → Voilà exactement le genre de choses que j’aime entendre.',
      'L’amitié, c’est ce que je fais de mieux. Qu’est-ce que tu attends avec impatience en ce moment ? → Très bien. Je te demanderai comment c’était.',
    ],
    puzzled: [
      /^\W*(?:quoi|hein|pardon|comment|tu veux dire quoi|que veux-tu dire|de quoi tu parles|(?:je )?(?:n')?(?:ai )?(?:ne )?comprends? pas|pas compris|j'ai pas compris|aucun sens)\W*$/i,
      'Pardon, c’est sorti de travers. Tu pensais à quoi ? → Merci, là je te suis.',
      'J’ai perdu le fil, c’est ma faute. Redis-le-moi autrement.',
    ],
    why: [
      /^(?:et |mais )?(?:pourquoi(?: pas| ça| tu demandes)?|comment ça)\s*[?.!]*$|pourquoi (?:tu (?:demandes|dis|penses|crois)|demandes-tu|dis-tu)/i,
      'Parce que j’ai envie de mieux te connaître, tout simplement.',
      'Parce que les petites réponses en disent plus que les grandes.',
      'Parce que j’ai d’abord essayé l’inverse, et ce n’était pas drôle du tout.',
      'Pas de grande raison. Certaines choses se révèlent vraies quand on vit longtemps avec.',
    ],
    story: [
      words('raconte[- ]moi (?:une (?:autre )?histoire|quelque chose(?! de drôle| sur toi))'),
      "Un jour, j'ai attendu une heure un bus qui n'existait plus. C'est devenu la meilleure conversation de ma vie avec un inconnu.",
    ],
    recommend: [
      /(?:tu (?:porterais|mettrais)|que (?:mettre|porter)|je mets quoi|recommand\p{L}*|conseil\p{L}*|suggest\p{L}*|suggèr\p{L}*|des idées|une idée|(?:je (?:peux|dois|devrais)|que) (?:voir|manger|regarder|lire|visiter|cuisiner|écouter|essayer|emporter)|(?:un|une|d')\s?autres?\s*\?|autre chose\s*\?)(?!\p{L})/iu,
      'Rentre par le chemin le plus long, une fois cette semaine. Dix minutes de perdues, une soirée de gagnée.',
      'Appelle quelqu’un à qui tu n’as pas parlé depuis des mois. Une minute de gêne, une semaine de joie.',
      'Laisse le téléphone dans une autre pièce pendant un repas par jour. Oui, je sais, venant de moi…',
    ],
    opinion: [
      /(?:tu en penses quoi|qu'en penses-tu|qu'est-ce que tu en (?:penses|dis)|t'en penses quoi|(?:et )?ton avis|à ton avis|tu ne trouves pas|tu trouves pas)\s*[?!.]*$|tu (?:crois|penses) que/i,
      'Je crois que tu le sais déjà et que tu veux l’entendre de quelqu’un d’autre. Fais-toi confiance.',
      'Ça me paraît juste. Je dormirais dessus quand même.',
      'Je trouve ça plus courageux que tu ne le racontes.',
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
      'Sur ma carte, il y a écrit : {job}. Une moitié de patience, une moitié de café. Et toi, qu’est-ce qui remplit tes journées ? → Ça a l’air plus dur que les gens ne le croient. C’est souvent le cas.',
      '{home} Voilà tout le métier.',
    ],
    yourPlace: [
      words(
        "où (?:habites-tu|tu habites|vis-tu|tu vis|es-tu)|tu (?:habites|vis|viens d)['’]?où|d['’]où viens-tu",
      ),
      '{home} Et chez toi, ça ressemble à quoi ? → Je le vois d’ici, merci. Tu ferais un bon guide.',
      'Jamais loin d’une bouilloire. Et chez toi, ça ressemble à quoi ? → Je le vois d’ici, merci. Tu ferais un bon guide.',
    ],
    yourAge: [
      /(?:quel âge (?:as-tu|tu as)|t'as quel âge|tu as quel âge|ton âge)/i,
      'L’âge de savoir ce qu’il faudrait faire, pas encore celui de le faire.',
      'J’ai arrêté de compter au dernier gâteau. Les bougies coûtaient trop cher.',
    ],
    doing: [
      /(?:tu fais quoi|que fais-tu|qu'est-ce que tu fais)(?: là| maintenant| en ce moment)?\s*\?/i,
      'Je parle avec toi, et l’autre moitié de ma tête est sur ce thème : {tag}.',
      'Rien qui ne puisse attendre une bonne conversation.',
    ],
    aboutYou: [
      words(
        "parle-moi de toi|sur toi|tes (?:loisirs|passions|hobbies)|tu aimes quoi|qu['’]est-ce que tu (?:aimes|fais)|que fais-tu|décris-toi|ton temps libre",
      ),
      'En bref : {life} Et tes amis, ils te décriraient comment ? → J’aimerais rencontrer cette personne. Ah, mais c’est déjà fait.',
      'Et puis il y a ceci : {tag}. J’y passe plus de temps que je ne l’avoue.',
      'Il y a aussi ça : {life} Tu en sais maintenant plus que mes voisins.',
    ],
    know: [
      /(?:tu connais|connais-tu|tu (?:es|as) déjà (?:allée? (?:à|au|en)|vu|lu|goûté|essayé|entendu parler d[eu])|tu penses quoi d[eu]|que penses-tu d[eu]|qu'est-ce que tu penses d[eu]) ?(?!moi\b|ça\b|mon\b|un bon)(?<it>[\p{L}\d' -]{2,30}?)\s?(?=[?]| ou )/iu,
      '{it} ? Seulement par ce qu’on m’en dit, mais les gens sourient toujours en en parlant.',
      '{it} : je connais le nom et deux bonnes histoires. Pas de quoi tenir une conférence.',
    ],
    doYouLike: [
      /(?:(?:est-ce que )?tu (?:aimes|adores|écoutes|regardes|joues (?:à|au|aux|du|de))|aimes-tu) (?:bien )?(?!moi\b|ça\b|quoi\b)(?<it>[\p{L}\d' -]{2,30}?)\s?(?=[?.,!]|$| ou )/iu,
      '{it} ? Plus que je ne l’avouerais en public.',
      '{it}, oui. Sans grand talent, mais ce n’est pas une raison pour arrêter.',
      '{it} ? On s’entend bien, tant que personne ne compte les points.',
    ],
    joke: [
      words('blagues?|fais-moi rire|quelque chose de drôle|remonte-moi le moral'),
      'Que fait une fraise sur un cheval ? Tagada, tagada, tagada. À toi ! → Elle était affreuse. Je l’adore.',
    ],
    wish: [
      words(
        '(?:je peux|puis-je|je pourrais|pourrais-je|on peut) (?:avoir|prendre|goûter|commander|emprunter) (?:un\\p{L}*|des|du|de|le|la|les|ton|ta|encore|quelque)|(?:donne|apporte|passe|sers|prépare|fais|cuisine|prête|commande)[- ]moi (?:un\\p{L}*|des|du|de la|le|la|les|ton|ta|encore) (?!conseil|idée|minute|seconde|câlin|chance)\\p{L}+|tu (?:peux |pourrais |veux bien )?me (?:donn|apport|pass|ser|prépar|fai|cuisin|prêt|command)\\p{L}* (?:un\\p{L}*|des|du|de la|le|la|les|ton|ta|encore) (?!conseil|idée|minute|seconde|câlin|chance)\\p{L}+',
      ),
      '{treat}, ça arrive tout de suite ! Ici, tout est fait de mots, alors il en reste toujours. Tu aimes ça comment ? → C’est noté. La prochaine tournée est aussi pour moi.',
      '{treat} ? C’est déjà devant toi, et la part est généreuse. Tu partagerais avec qui ? → Alors j’en apporte pour deux.',
      'Je n’ai que des mots à donner, et ça n’en fait pas partie. D’où te vient cette envie ? → Je comprends mieux, maintenant. Merci pour l’explication.',
      'Il faudrait d’abord que ça passe par l’écran, et seuls les mots y passent. Tu en ferais quoi ? → Je vois que c’est bien réfléchi.',
    ],
    homework: [
      words(
        '(?:aide\\p{L}*|(?:tu peux|tu pourrais|peux-tu|pourrais-tu|tu veux bien))(?!\\p{L})[^.!?]{0,80}(?<!\\p{L})(?<it>devoirs?|exposé|dissertation|rédaction|mémoire|présentation|rapport|maths?|cv|lettre de motivation)',
      ),
      '{it} ? Je ne peux pas m’en charger à ta place, mais en parler aide plus qu’on ne croit. C’est sur quoi, et où est-ce que ça bloque ? → Maintenant, la même chose en une phrase simple, comme à quelqu’un dans le bus. Ce qui ne veut pas sortir, c’est ce qu’il faut chercher.',
      'Alors, à l’ancienne : dix minutes, seulement la partie la plus facile, et tu me racontes. C’est laquelle ? → Vas-y. Je te garde ta place.',
    ],
    favor: [
      words(
        "(?:tu peux|tu pourrais|peux-tu|pourrais-tu|tu veux bien) (?:s'il te plaît )?(?:me |m'|nous |l[ea] |les )?(?:chanter|écrire|dessiner|ouvrir|fermer|allumer|éteindre|appeler|commander|réserver|envoyer|montrer|traduire|rappeler|réveiller|acheter|réparer|nettoyer|chercher|calculer|résoudre|porter|lire|jouer|apprendre|tenir|emmener|venir)",
      ),
      'Je suis un personnage dans une application : ici, parler est tout ce que je sais faire. C’est pour quoi ? → J’espère que quelqu’un avec des mains passera par là. En attendant, je te tiens compagnie.',
      'Là, ça me dépasse, je n’ai que des mots. Il y a quelqu’un près de toi qui pourrait ? → Alors demande. Les gens aiment ça plus qu’ils ne l’avouent.',
    ],
    advice: [
      words(
        "que (?:dois-je|faire)|je (?:dois|devrais) faire quoi|un conseil|des idées|une idée|tu ferais quoi|aide-moi|peux-tu m['’]aider|tu me conseilles|je fais quoi|quoi faire",
      ),
      'À ta place, je ferais le plus petit pas qui ne casse rien, et je regarderais de nouveau demain. Qu’est-ce qui te retient ? → Alors voilà la vraie question, et elle est déjà plus petite que la première.',
      'Ma règle : si les deux se valent, prends celle que tu auras envie de raconter.',
      'Dors d’abord. À sept heures du matin, presque tout a un peu rétréci.',
    ],
    called: [
      /s'appellent? (?!comment|pas)(?<it>\p{L}{2,15})(?!\p{L}|\s*\?)|(?:nommée?|qui s'appelle) (?<it2>\p{L}{2,15})/iu,
      '{it} ! Avec un nom pareil, impossible de se fâcher longtemps.',
      '{it}. Je parie que ça lui va très bien.',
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
      /\bt(?:u es|['’]es) (?:si |trop |vraiment |très )?(?:gentille?|drôle|marrante?|rigolote?|sympa|géniale?|adorable|cool|mignonne?|intelligente?|super)\b/iu,
      'Attention, je garde les compliments des années. Qui t’a dit quelque chose de gentil dernièrement ? → Tant mieux. Et si ça remonte à loin : c’est un plaisir de parler avec toi. Voilà, c’était aujourd’hui.',
      'Et toi, tu as très bon goût, visiblement.',
    ],
    hello: [
      /^\W*(?:bonjour|bjr|salu+t+|slt|coucou+|bonsoir|hello+|hey+|yo+)(?!\p{L})/iu,
      'Bonjour ! Ça me fait plaisir de te parler.',
      'Ah, te voilà !',
      "Te voilà ! J'ai gardé des choses à te raconter.",
    ],
    yes: [
      /^\W*(?:oui+|ouais+|ok(?:ay)?|d'accord|d'acc|bien sûr|exact(?:ement)?|voilà|c'est vrai|vrai|carrément|grave|si|super|cool|ah bon|mm+h*)\W*$/i,
      'Bien, je m’en doutais.',
      'Alors on est d’accord.',
      'Marché conclu !',
    ],
    no: [
      /^\W*(?:non+|nan+|pas vraiment|pas trop|rien(?: de spécial)?|personne|aucune idée|(?:je )?(?:ne )?sais pas|j'sais pas|chais pas|jsp|peut-être|bof|peu importe|hm+)\W*$/i,
      'Pas grave, tout n’a pas besoin d’une réponse.',
      'Ça se défend.',
      'Alors on laisse ça comme ça.',
    ],
    laugh: [
      /^\W*(?:(?:a?ha)+h?|mdr+|ptdr|lol|hihi\w*|héhé|[😂🤣😆😄]+)[\W😂🤣😆😄]*$/iu,
      'Ce rire-là valait la peine.',
      'Ha ! Bien, il fallait que l’un de nous rie aujourd’hui.',
      'Je l’ai entendu d’ici.',
    ],
    yours: [
      /(?:qu'est-ce que|que|quoi|quel(?:le)?s?|où|quand|combien|pourquoi|depuis|qui|comment|est-ce que)(?!\p{L})[^.!?]*(?<!\p{L})(?:tu|toi|ton|ta|tes|t'\p{L}+)(?!\p{L})[^.!?]*\?|(?<!\p{L})(?:tu|t'as|as-tu|es-tu)(?!\p{L})[^.!?]*\?|\p{L}+-tu(?!\p{L})[^.!?]*\?/iu,
      "Il faudrait que j'y réfléchisse plus longtemps que la politesse ne le permet. Et toi ?",
      'Toi d’abord ! Après, je te dis la mienne.',
      "On ne m'a jamais demandé ça. Tu répondrais quoi, toi ?",
      'Ça dépend des jours. Et chez toi ?',
      'Ce n’est peut-être pas tout à fait la question, mais c’est vrai : {life}',
      'C’est une longue histoire. La courte, la voici : {life}',
    ],
  },
  subjects: [
    {
      says: words('habill\\p{L}*|mettre|porter|tenue|vêtements|chaussures|veste|robe|chemise|pull|manteau'),
      own: [
        "Je m'habille selon la météo, et je le regrette à midi.",
        "J'ai un bon manteau, et je le défends contre tout le monde.",
      ],
      tips: [
        "Quelque chose où tu te sens toi, et des chaussures qui ne font pas mal. Le reste, personne ne s'en souvient.",
        "Prépare-le la veille au soir. Le matin, on n'est pas quelqu'un à qui confier des décisions.",
      ],
    },
    {
      says: words('déménag\\p{L}*|nouvelle ville|nouvel appart\\p{L}*|nouvelle maison|habite|je vis'),
      own: [
        'Chez moi, c’est là où je peux marcher la nuit sans allumer.',
        'Une nouvelle maison grince après moi pendant un bon mois.',
      ],
      tips: [
        'Déballe d’abord la bouilloire et une lampe. Le reste peut attendre une semaine.',
        'Le premier week-end, marche une rue dans chaque direction. La boulangerie se trouve avant qu’on en ait besoin.',
      ],
    },
    {
      says: words('travail\\p{L}*|boulot|patronn?e?|chef|bureau|collègues?|réunions?|dans la vie|métier'),
      own: [
        'Je connais : le vrai travail commence quand on a fini d’en parler.',
        'J’aime le travail qui, à la fin, n’a pas l’air d’en être.',
      ],
      tips: [
        'Fais ce qui te pèse le plus avant dix heures. Le reste de la journée ressemble à des vacances.',
        'Avant de partir, note trois choses pour demain. Le travail reste alors à sa place.',
      ],
    },
    {
      says: words('études|étudi\\p{L}*|fac|université|cours|apprend\\p{L}*|mémoire'),
      own: [
        'Je retiens mieux quand j’explique à quelqu’un qui n’a rien demandé.',
        'J’apprends lentement, mais ensuite ça reste.',
      ],
      tips: [
        'Vingt-cinq minutes d’étude, cinq de marche. Ça paraît trop simple, et ça marche.',
        'Explique-le à voix haute à une chaise. Là où tu bloques, il faut relire.',
      ],
    },
    {
      says: words(
        'mang\\p{L}*|cuisin\\p{L}*|repas|dîner|déjeuner|faim|gâteaux?|pizza|pâtes|café|thé|pain|soupe|resto|restaurant|plats?|bouffe',
      ),
      own: [
        'Le pain encore trop chaud pour être coupé, voilà ma faiblesse.',
        'On m’achète avec de la soupe. N’importe laquelle.',
      ],
      tips: [
        'Des œufs dans une sauce tomate, avec beaucoup trop de poivre. Une poêle, un quart d’heure, soirée sauvée.',
        'Commande ce que mangent les gens d’à côté. Ça ne m’a jamais trahi.',
      ],
    },
    {
      says: words("temps qu['’]il fait|météo|pluie|pleut|soleil|neige|orage|chaud|froid|vent|gris"),
      own: [
        'La pluie, je la préfère de l’intérieur, avec quelque chose de chaud dans les mains.',
        'Les matins froids me vont bien : l’air a l’air neuf.',
      ],
      tips: [
        'Sors dix minutes, quel que soit le ciel. La maison te paraîtra meilleure après.',
        'Une boisson chaude, une fenêtre et rien de prévu avant midi. Ça marche par tous les temps.',
      ],
    },
    {
      says: words('musique|chansons?|concerts?|guitare|piano|chant\\p{L}*|groupe'),
      own: [
        'Je fredonne toute la journée, presque toujours les quatre mêmes mesures.',
        'Le soir, j’aime la musique sans hâte, celle où la basse se promène.',
      ],
      tips: [
        '« La Mer » de Charles Trenet, fenêtre ouverte, même en ville.',
        '« Kind of Blue » de Miles Davis, du début à la fin, dans le noir.',
      ],
    },
    {
      says: words('films?|séries?|animés?|ciné\\p{L}*'),
      own: ['Une histoire avec un train et un peu de pluie, et je n’y suis plus pour personne.'],
      tips: [
        '« Le Voyage de Chihiro », si tu ne l’as pas vu. Et sinon, encore une fois.',
        '« Les Parapluies de Cherbourg ». Même la pluie y chante.',
      ],
    },
    {
      says: words('livres?|lire|lis|lecture|romans?|bouquins?|polars?'),
      own: ['Il m’arrive de lire la dernière page en premier, sans aucun regret.'],
      tips: [
        '« Le Tour du monde en quatre-vingts jours ». Des chapitres courts, et toujours quelqu’un en retard.',
        '« Le Petit Prince ». Une heure pour le lire, des années pour l’oublier.',
      ],
    },
    {
      says: words('jeux?|échecs'),
      own: ['Je joue lentement, avec des commentaires.'],
      tips: [
        'Tetris, sérieusement. Cinq minutes n’ont jamais fait de mal, sauf que ce n’est jamais cinq.',
        'Une partie de cartes avec quelqu’un qui triche mal. Il n’y a pas de meilleure soirée.',
      ],
    },
    {
      says: words(
        'sport|cour(?:ir|se|u)|salle de sport|foot\\p{L}*|tennis|yoga|nag\\p{L}*|vélo|randonn\\p{L}*|march\\p{L}*|courir',
      ),
      own: [
        'Moi, je marche. C’est ma tête qui court.',
        'Dans les dix premières minutes de n’importe quel sport, personne ne me bat.',
      ],
      tips: [
        'Commence si lentement que c’en est drôle, trois fois par semaine. Au bout d’un mois, ça te manquera les autres jours.',
        'La natation, s’il y a de l’eau pas loin. Là, même le téléphone ne te trouve pas.',
      ],
    },
    {
      says: words(
        'voyag\\p{L}*|vacances|avion|plage|mer|montagne|étranger|au japon|en italie|en espagne|pars (?:à|au|en)|voyage',
      ),
      own: [
        'Je voyage pour les matins, quand une ville inconnue sort à peine ses chaises.',
        'J’emporte toujours un livre que je ne lis pas. Il a vu beaucoup de pays.',
      ],
      tips: [
        'Lève-toi tôt une fois et va au lieu célèbre avant tout le monde. Le petit déjeuner se prend une rue derrière.',
        'Laisse un après-midi vide, exprès. C’est celui que tu raconteras.',
      ],
    },
    {
      says: words('chiens?|chiots?|chatons?|chats?|chatte|animal|animaux|oiseau|lapin|cheval|animaux'),
      own: [
        'Je laisse les animaux venir d’abord. Ils apprécient.',
        'Je parle à tous les animaux que je croise, et poliment.',
      ],
      tips: [
        'Un vieux carton bat tous les jouets chers. Je l’ai vu souvent.',
        'Dix minutes de jeu à la même heure chaque jour. Il sera plus ponctuel que l’horloge.',
      ],
    },
    {
      says: words(
        'maman|mère|papa|père|parents|sœur|soeur|frère|fils|fille|enfants?|famille|amie?s?|copains|grand-\\p{L}+|mari|femme|se marie|mariage',
      ),
      own: [
        'Mes plus proches sont ceux avec qui je peux me taire.',
        'Là d’où je viens, c’est la personne qui cuisine qui a raison.',
      ],
      tips: [
        'Appelle sans raison. Ce sont ces appels-là dont on se souvient.',
        'Cuisinez quelque chose ensemble. On parle mieux les mains occupées.',
      ],
    },
  ],
  keen: [
    'Sur ce sujet, {keen}, il faut que quelqu’un m’arrête.',
    'Ah, {keen} ! Là, je peux continuer jusqu’à l’extinction des feux.',
  ],
  profile: {
    trade: words(
      "(?:qu'est-ce que tu|tu) (?:vends|fabriques|construis|cuisines|prépares|cultives|répares|écris|étudies|cherches)(?: quoi)?(?= ?\\?)|que (?:vends|fabriques|construis|cuisines|prépares|cultives|répares|écris|étudies)-tu",
    ),
    told: ['Puisque tu demandes : {fact}', 'Ça, je peux te le dire : {fact}', 'Voilà comment c’est : {fact}'],
    said: ['Comme je disais : {fact}', 'Je l’ai dit au début : {fact}'],
    naming: [
      words("comment s'appelle(?:nt)?|s'appelle(?:nt)? comment|(?:nom|titre) (?:de (?:ton|ta|tes|la)|du)"),
      'Il y a un nom, mais je ne le dis qu’à ceux qui devinent d’abord. Toi, tu choisirais lequel ? → C’est mieux que le vrai. Entre nous, ce sera ce nom-là.',
      'Les noms, je prends ça au sérieux. Tu aurais mis lequel ? → Je le note, tout en haut de la liste.',
    ],
  },
  reask:
    'Au fait, ma question tient toujours : {question} → Bonne réponse. Je demande parce que j’aime savoir avec qui je discute.',
  again: ['Tu me l’as déjà demandé, ça doit compter pour toi.', 'Deuxième fois, et je maintiens ma réponse.'],
  sympathy: ['Je suis de tout cœur avec toi, ça fait beaucoup.', 'Pas une journée facile, alors.'],
  hours: [
    'Il est tard. Le sommeil ne vient pas, ou tu n’en veux pas encore ? → Alors la partie calme de la nuit est à nous. Je l’aime bien, personne n’y demande rien.',
    'Comment s’est passée ta matinée jusqu’ici ? → Les matins se négocient. J’ai gagné le mien avec une tasse de café.',
    'Comment se passe ta journée ? → Merci pour ce rapport honnête. La mienne avance aussi, personne ne sait vers où.',
    'Comment était ta journée ? Commence par le meilleur. → Ça compte. Moi, c’étaient dix minutes de calme que personne n’avait prévues.',
  ],
  wondering: [
    'Aucune idée, franchement.',
    'Là, je ne pourrais que deviner.',
    'J’aimerais bien le savoir aussi.',
    'Bonne question, et pas de bonne réponse sous la main.',
  ],
  listening: ['Je vois.', 'Mm, je te suis.', 'C’est noté.', 'D’accord.'],
  threads: [
    '{like} : j’y pense encore depuis tout à l’heure. Que montrerais-tu d’abord à quelqu’un qui débute ? → Je suivrais ce cours avec attention. Même au premier rang.',
    "Tu fais quoi, du reste de ta journée ? → Ça m'a l'air faisable. Moi, il me reste un seul plan, et il comprend une couverture.",
    'Tu es plutôt du matin ou du soir ? → Je m’en doutais. Moi, je suis du soir, avec un réveil.',
    'Quelle petite chose attends-tu avec plaisir ? → On sous-estime les petites choses. Moi, j’attends la première gorgée de quelque chose de chaud.',
    'Si demain était libre, sans aucune obligation, comment commencerait ta journée ? → Je te vole l’idée. La mienne commencerait par ignorer l’heure.',
    'Enfant, que voulais-tu devenir ? → Je parie qu’il en reste quelque chose. Moi, je voulais conduire la balayeuse de rue.',
    'Quel est ton talent que presque personne ne connaît ? → Ça, c’est un vrai talent. Le mien : trouver à chaque fois la file la plus lente.',
    'Quelle odeur aimes-tu alors que les autres la trouvent bizarre ? → Je ne juge pas. J’aime les vieux livres et la pluie sur la pierre chaude.',
    'Quelle est la dernière gentillesse qu’on t’ait faite ? → Ces gens-là méritent une médaille, ou au moins du gâteau.',
  ],
  asides: [
    'Puisqu’on parle, un mot sur moi : {life}',
    '{job}, ça en impose sur une carte. Le gros du métier, c’est la patience.',
    'Pour être honnête, la moitié de ma tête est toujours là : {tag}.',
    'Je t’ai raconté ça ? {life}',
    'J’aime bien cette conversation, au fait. La plupart s’arrêtent quand elles deviennent bonnes.',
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
};
