/*
 * Supplies the French patterns and replies for reacting to personal news in a chat message.
 * Sorrows, joys and moments pair a pattern with two replies on that subject, the plain string
 * lists hold replies tied to no pattern, and aside is a lone pattern for openings that change the
 * subject. PET and CLOSE are regex source text, spliced into larger patterns before words()
 * receives them, so an edit to one changes the patterns built on it. The words() calls run once,
 * while the module loads. No matching happens here: the exported news object is plain data for its
 * importer to search.
 */
import { words, type News } from '../phrasebook';

/**
 * Regex source, not a finished pattern, spliced into one entry each of sorrows, joys and moments.
 * The outer (?:...) keeps the alternation together: in `${PET}s?` it lets the s follow any of the
 * animals, so "hamsters" matches as hamster plus s, whereas without it the s would belong to the
 * last alternative alone. It must stay non-capturing, as a bare group would add a capture to every
 * pattern using it. In the loss pattern up to four words may follow, each made of letters and
 * ended by a space: "chien est mort" is chien, one filler word "est ", then mort.
 */
const PET = '(?:chatte?|chaton|chienn?e?|chiot|hamster|lapine?|cheval|oiseau|perroquet|cochon d’inde)';
/**
 * Relatives and other close people, used by the bereavement and illness entries in sorrows; the
 * gentler family entries in moments spell out their own lists, so a word added here does not reach
 * them. An optional letter covers spelling or gender, as in grand-?mère or cousine?, and sœur is
 * listed in both spellings. The illness pattern allows five filler words and then an optional l',
 * which is needed because a filler must be letters followed by a space. "maman est à l'hôpital"
 * runs as maman, fillers "est " and "à ", then l' and hôpital; without the optional l' it would
 * fail.
 */
const CLOSE =
  '(?:mère|maman|père|papa|grand-?mère|mamie|mémé|grand-?père|papi|pépé|sœur|soeur|frère|tante|oncle|cousine?|femme|mari|fils|fille|amie?|copine?|collègue|voisine?)';

/**
 * Backslashes are doubled inside the strings because '\p' would collapse to a plain p. Where
 * replies contain {it}, every alternative must sit inside the (?<it>...) group, as in the food
 * entry, or the name could be left without a value. There chocolat(?! chaud) leaves hot chocolate
 * to the drinks entry. The travel regex omits the i flag so \p{Lu} really demands a capital: "vais
 * à Lyon" matches, "vais à la" does not. Its letter lookarounds replace \b, which does not count é
 * as a word character. In aside, fillers may repeat first: "Ok, merci, sinon" consumes two, then
 * matches sinon.
 */
export const news: News = {
  sorrows: [
    [
      words(
        `piquer (?:notre|mon|ma)|euthanasi\\p{L}*|${PET} (?:\\p{L}+ ){0,4}(?:morte?|parti(?:e)?|décédée?|perdue?)|(?:perdu|enterré) (?:notre|mon|ma) ${PET}|mort de (?:mon|ma|notre) ${PET}`,
      ),
      'Oh non, je suis de tout cœur avec toi. La maison devient terriblement silencieuse après. Quel caractère avait ton compagnon ?',
      "Ça me fait de la peine pour toi. Ce n'est pas « juste un animal », c'est la famille. Vous étiez ensemble depuis combien de temps ?",
    ],
    [
      words(
        `${CLOSE} (?:\\p{L}+ ){0,4}(?:est morte?|décédée?|nous a quittés)|enterrement|obsèques|(?:perdu|enterré) (?:mon|ma) ${CLOSE}|deuil`,
      ),
      'Toutes mes condoléances. Il n’y a pas de mots justes, alors je reste simplement là un moment. Tu veux me parler de cette personne ?',
      'Quelle peine. Cette place-là, personne d’autre ne la remplit. À quoi penses-tu le plus ?',
    ],
    [
      words(
        `${CLOSE} (?:\\p{L}+ ){0,5}(?:l')?(?:hôpital|cancer|malade|opérée?|opération|avc|urgences|examens?)|diagnostic`,
      ),
      "C'est beaucoup d'inquiétude à porter toute la journée. Que disent les médecins ?",
      "C'est l'attente qui est le plus dur. Quelqu'un t'aide avec tout ça ?",
    ],
    [
      words(
        "rompu|m'a (?:quittée?|larguée?|trompée?|plaquée?)|divorc\\p{L}*|séparée?s?|rupture|c'est fini entre",
      ),
      "Oh, c'est dur. Ça coupe les jambes, même quand on le voyait venir. Comment tu tiens ?",
      "Ça fait mal, et il n'y a pas de raccourci. Tu en as parlé à qui ?",
    ],
    [
      words(
        'virée?|licenciée?|perdu mon (?:travail|boulot|emploi)|(?:pas|été) (?:retenue?|prise?|refusée?)|refus',
      ),
      "Ça pique. Et ça en dit moins sur toi qu'il n'y paraît aujourd'hui. Qu'est-ce qu'on t'a dit ?",
      "Tu espérais autre chose, je comprends. Il te faut d'abord un plan, ou quelqu'un pour râler ?",
    ],
    [
      words('ratée?|échouée?|loupé|foirée?|recalée?'),
      'Aïe. Tout ce travail, et puis ça. Il y a une deuxième chance ?',
      "C'est amer. Qu'est-ce qui était le plus difficile ?",
    ],
    [
      words(
        "disputée?s?|dispute|engueulée?s?|m'a (?:crié|hurlé)(?: dessus)?|m'a menti|ne me parle plus|fâchée?s? avec",
      ),
      "Une dispute comme ça, on la garde dans le corps toute la journée. C'était à propos de quoi ?",
      "On ne traite pas les gens comme ça. Qu'est-ce que tu voudrais que l'autre comprenne ?",
    ],
    [
      words('accident|tombée?|cassé (?:le|la|un) (?:bras|jambe|pied|poignet|cheville)|foulée?|renversée?'),
      'Oh non ! Tu vas bien ?',
      "Quelle frayeur. Quelqu'un s'occupe de toi ?",
    ],
    [
      words(
        'volée?|cambriol\\p{L}*|perdu (?:mon|ma|mes) (?:portefeuille|téléphone|clés|passeport|sac)|(?:téléphone|portable|ordi|ordinateur|voiture|vélo|chauffage|frigo|machine à laver|imprimante|parapluie) (?:\\p{L}+ ){0,2}(?:cassée?|en panne|mort|lâchée?)|en panne',
      ),
      'Oh non, pile ça. Il reste quelque chose à sauver ?',
      "C'est exactement ce dont personne n'a besoin. Et maintenant, que se passe-t-il ?",
    ],
    [
      words(
        '(?:sale|mauvaise?|horrible|affreuse?|pire|terrible|dure) (?:journée|semaine|nuit|matinée|mois|année)|journée (?:horrible|pourrie|affreuse|de merde)',
      ),
      "Alors assieds-toi, cette partie-là est finie. Qu'est-ce qui a dérapé en premier ?",
      "Il y en a, des comme ça. C'était quoi, le pire moment ?",
    ],
    [
      words("(?:n'arrive|arrive) pas à dormir|pas dormi|insomnie|mal dormi|nuit blanche"),
      'Quand on ne dort pas, chaque pensée double de taille. Laquelle tourne en boucle ?',
      "C'est long, une nuit comme ça. C'est une chose précise, ou tout à la fois ?",
    ],
    [
      words(
        "dettes?|fins? de mois|plus d'argent|pas payer|à découvert|fauchée?|loyer (?:\\p{L}+ )?augment\\p{L}*",
      ),
      "Les soucis d'argent s'invitent à table. Il y a quelque chose à régler cette semaine ?",
      "Ça pèse sur tout le reste. Qu'est-ce qui est le plus urgent ?",
    ],
    [
      words("annulée?|posé un lapin|oublié mon anniversaire|pas invitée?|m'ignore|ne me répond (?:pas|plus)"),
      "Ça pince. On se réjouit, et puis il n'y a personne. Tu sais pourquoi ?",
      'Tu méritais mieux que ça. De quoi te réjouissais-tu le plus ?',
    ],
  ],
  joys: [
    [
      words(
        "(?:ai|j'ai) (?:enfin )?(?:eu|décroché|obtenu) (?:le|la|un|une|mon|ma) (?:job|boulot|poste|travail|emploi|cdi|promotion|augmentation|contrat|stage)|embauchée?|promue?|été prise?",
      ),
      "Tu l'as ! Félicitations ! C'était quoi, ta première réaction ?",
      'Oui ! Ils savent reconnaître quelqu’un de bien. Tu commences quand ?',
    ],
    [
      words(
        "réussi (?:mon|ma|mes|l'|le|au)|diplôme|reçue? (?:au|à)|permis en poche|eu mon (?:permis|bac|diplôme|examen|master)",
      ),
      'Réussi ! Toutes ces soirées ont payé. Qui est déjà au courant ?',
      'Félicitations ! Tu fais quoi en premier, maintenant que ta tête est libre ?',
    ],
    [
      words('fiancée?s?|se marient?|mariage|demandée? en mariage|va se marier'),
      'Quelle belle nouvelle, félicitations ! Comment est-ce arrivé ?',
      "Oh, c'est beau ! Qu'est-ce que tu attends avec le plus d'impatience ?",
    ],
    [
      words(
        'enceinte|bébé|est née?|naissance|(?:tante|oncle|tonton|tata|mamie|papi) (?:maintenant|pour la première fois)',
      ),
      'Une toute nouvelle personne ! Félicitations ! Tout le monde va bien ?',
      "Oh, quelle nouvelle ! Tu l'as appris comment ?",
    ],
    [
      words(
        "(?:eu|trouvé|acheté|signé) (?:\\p{L}+ )?(?:les clés|l'appart\\p{L}*|un appart\\p{L}*|appartement|la maison|une maison)",
      ),
      'Ta porte à toi ! Qu’est-ce qui entre en premier ?',
      "Félicitations ! À quoi as-tu su que c'était celui-là ?",
    ],
    [
      words(`(?:adopté|pris|avoir|ai) un(?:e)? (?:nouveau |nouvelle |petit |petite )?${PET}`),
      'Oh, trop bien ! Quel est son nom ?',
      'Un nouveau membre de la famille ! Qui commande à la maison, maintenant ?',
    ],
    [
      words(
        "(?:c'est|aujourd'hui,?) (?:\\p{L}+ )?mon anniversaire|j'ai (?:\\d\\d|trente|quarante|cinquante) ans aujourd'hui",
      ),
      "Joyeux anniversaire ! J'espère que quelqu'un a pensé au gâteau. Tu fêtes ça comment ?",
      'Tous mes vœux ! Qu’est-ce qui en ferait une belle journée ?',
    ],
    [
      words(
        'réservé (?:les |des |nos |mes |un |le )?(?:billets?|vols?|hôtel|voyage|vacances)|en vacances|vacances (?:commencent|ce soir|demain)',
      ),
      "Voilà de quoi compter les jours ! Qu'est-ce qui te fait le plus envie ?",
      "Ah, chouette ! Qu'est-ce que tu mets dans ta valise que personne ne devinerait ?",
    ],
    [
      words(
        "gagnée?|(?:j'ai|on a|c'est) (?:enfin )?(?:fini|terminé|réussi)|record|premier prix|publiée?|ça a marché",
      ),
      "Tu l'as vraiment fait ! Ça fait quoi, maintenant que c'est vrai ?",
      "Ça mérite une petite danse. C'était quoi, le passage le plus dur ?",
    ],
    [
      words(
        "guérie?|(?:va|vais) (?:beaucoup |bien )?mieux|résultats (?:sont )?bons|rien de grave|sortie? de l'hôpital",
      ),
      'Quel soulagement ! Souffle un bon coup. Tu fêtes ça comment ?',
      "Ça me fait plaisir. Qui l'a su en premier ?",
    ],
    [
      words("félicitée?|compliment|fière? de moi|m'a remerciée?"),
      "Et c'est mérité ! Qu'est-ce qu'on t'a dit exactement ? Je veux chaque mot.",
      'Garde ça pour les jours de pluie. Et toi, qu’est-ce qui te plaît le plus là-dedans ?',
    ],
  ],
  gentle: [
    "Bien sûr. Raconte encore, si tu veux, j'ai tout mon temps.",
    'Ça reste en soi, ces choses-là. À quoi penses-tu le plus ?',
    "Je suis là, et tu n'as pas besoin de ranger tout ça avant de me le dire.",
    "Qu'est-ce qui rendrait cette soirée un peu plus légère ?",
    'Qui est là pour toi en ce moment ?',
    'Merci de me raconter ça.',
    "Prends tout ton temps. Qu'est-ce qui aide, quand ça remonte ?",
  ],
  bright: [
    'Je comprends ton sourire. À qui tu le racontes ensuite ?',
    "C'est de mieux en mieux. Et quoi d'autre ?",
    "Ça me réjouit aussi. C'était quoi, ta première pensée ?",
    'Savoure, ces moments sont rares. Tu fêtes ça comment ?',
  ],
  cheers: ["D'abord : félicitations !", 'Oh, quelle bonne nouvelle !', "Au passage, c'est formidable."],
  moments: [
    [
      words(
        'brûlé|cramé|renversé|fait tomber|oublié|trompée? de|mélangé|raté (?:le|mon) (?:bus|train)|oups|mince',
      ),
      'Ça arrive aux meilleurs. Il restait quelque chose à sauver ?',
      "Bienvenue au club. Quelqu'un t'a vu faire ?",
    ],
    [
      words('anniversaire|(?:a|aura|fête ses) \\d\\d ans|offrir|cadeaux?'),
      'Ça mérite réflexion ! Qu’est-ce qui lui fait plaisir ?',
      'Les meilleurs cadeaux montrent qu’on a écouté. De quoi a-t-on parlé ensemble, ces derniers temps ?',
    ],
    [
      words(
        '(?<it>lasagnes?|pizza|pâtes|soupe|curry|gâteau|cookies|pain|crêpes|quiche|gratin|salade|sushis?|burgers?|raclette|riz|œufs|ratatouille|couscous|tacos?|frites|sandwich|chocolat(?! chaud)|croissants?|gaufres?|une glace)',
      ),
      '{it} ! Bon choix. Qui a le droit d’en manger ?',
      "{it}, je sens l'odeur d'ici. C'est une recette de famille, ou au feeling ?",
    ],
    [
      words('cuisinée?|cuisine|cuisiner|dîner|déjeuner|petit-déj\\p{L}*|recette|faim|mangé|manger|repas'),
      "Un repas en dit long sur une journée. Qu'est-ce qu'il y a sur la table ?",
      "Tu me donnes faim. Qu'est-ce que tu saurais faire les yeux fermés ?",
    ],
    [
      words('(?<it>café|thé|expresso|cappuccino|chocolat chaud)'),
      'Une bonne tasse sauve la moitié de la journée. Tu le prends comment ?',
      "Je connais ce besoin. C'est pour se réveiller, ou pour la minute de calme autour ?",
    ],
    [
      words('vient (?:chez|avec|à la|me voir|dormir)|viennent|invitée?s?|visite|passe à la maison|passent'),
      'Maison pleine ! Qu’est-ce que vous avez prévu ?',
      'Les invités changent le son d’une maison. Tu aimes quand ils arrivent, ou quand ils repartent ?',
    ],
    [
      words(
        'premier jour|je commence|commence (?:lundi|demain|en|bientôt)|nouveau (?:travail|boulot|poste|bureau)|nouvelle (?:école|équipe)',
      ),
      'Les premiers jours ont leur trac à eux. Tu en sais déjà un peu plus ?',
      "Un nouveau départ ! Qu'est-ce qui ferait un bon premier jour ?",
    ],
    [
      words('chef|cheffe|patronn?e?|manager|directeur|directrice|responsable'),
      "Un chef, c'est la moitié du travail. Vous vous entendez comment ?",
      'On apprend à les lire comme la météo. Et les bons jours, ça donne quoi ?',
    ],
    [
      words('collègues?|équipe'),
      'Ce sont les gens qui font un boulot, ou qui le défont. Tu aimes bien qui, là-bas ?',
      "Les collègues, c'est une famille qu'on n'a pas choisie. Il y en a un qui te fait rire ?",
    ],
    [
      words(
        'réunions?|e-?mails?|mails?|présentation|rapport|bureau|travail\\p{L}*|boulot|bosser?|bossé|dossier|client\\p{L}*',
      ),
      'Le travail, donc. Franchement, quelle partie tu aimes ?',
      "Il y a des jours où c'est le travail qui nous fait. Qu'est-ce qu'il t'a demandé aujourd'hui ?",
    ],
    [
      words('étudi\\p{L}*|fac|université|cours|mémoire|réviser?|révisions|apprendre|apprends|formation'),
      'Pourquoi cette matière-là ?',
      'Apprendre prend de la place dans la tête. Quelle partie te vient facilement ?',
    ],
    [
      words('déménag\\p{L}*|appart\\p{L}*|emménag\\p{L}*|habite|coloc\\p{L}*|chambre|maison'),
      "Qu'est-ce que tu montrerais en premier à quelqu'un qui passe ?",
      'Un endroit met du temps à nous connaître. Depuis quand tu t’y sens chez toi ?',
    ],
    [
      words('jardin\\p{L}*|plantes?|tomates|fleurs?|balcon|roses'),
      "Qu'est-ce qui pousse le mieux en ce moment ?",
      "J'admire les gens chez qui les choses restent vivantes. Tu leur parles ?",
    ],
    [
      words('pluie|pleut|neige|soleil|orage|froid|chaud|canicule|brouillard|temps|gris|vent|nuageux'),
      "C'est ton genre de temps, ou tu fais avec ?",
      'On fait quoi, chez toi, un jour comme ça ?',
    ],
    [
      words(
        'concert|chanson|musique|album|groupe|playlist|guitare|piano|violon|chante\\p{L}*|chorale|batterie',
      ),
      "La musique ! Qu'est-ce qui tourne en boucle chez toi ?",
      'Certains sons restent des années. Ça a commencé comment ?',
    ],
    [
      words('film|série|épisode|netflix|documentaire|ciné\\p{L}*|regard\\p{L}+'),
      'Tu le regarderais une deuxième fois ?',
      "Ne dis rien de la fin, mais : ça t'a fait veiller plus tard que prévu ?",
    ],
    [
      words('livres?|librairie|roman|lis|lire|lecture|chapitre|bibliothèque|bd'),
      'Les livres, c’est une bonne compagnie. Pour quel genre d’histoires tu craques toujours ?',
      'Tu lis la dernière page en premier ? Je ne dirai rien.',
    ],
    [
      words('jeux?|jouer|joue|joué|playstation|xbox|switch|échecs|puzzle|minecraft'),
      'Tu joues pour gagner, ou pour la compagnie ?',
      "Encore une partie, et il est trois heures. Qu'est-ce qui te prend là-dedans ?",
    ],
    [
      words(
        'salle de sport|courir|couru|jogging|yoga|nager|nagé|piscine|foot|tennis|vélo|randonn\\p{L}*|entraînement|sport|muscu',
      ),
      "Et après, plutôt héroïque ou plutôt à l'horizontale ?",
      "Chapeau ! C'est pour le corps ou pour la tête ?",
    ],
    [
      words('promen\\p{L}*|balad\\p{L}*|parc|forêt|plage|lac|rivière|montagnes?|mer|dehors'),
      'Ça sent l’air frais pour la tête. Tu as un coin préféré ?',
      "Qu'est-ce que tu as remarqué en chemin, que les autres ne voient pas ?",
    ],
    [
      /(?<!\p{L})(?:[Vv]oyage|[Vv]acances|avion|étranger|train pour|(?:pars|partons|part|va|vais|allons) (?:à|au|en|aux) \p{Lu}\p{L}+|[Ww]eek-?end à)(?!\p{L})/u,
      "Un voyage commence à la première idée. Qu'est-ce qui t'attire là-bas ?",
      "Qu'est-ce que tu emportes toujours sans jamais t'en servir ?",
    ],
    [
      words(`${PET}s?`),
      'Qui commande vraiment chez toi, toi ou la partie à quatre pattes ?',
      'Les animaux ont des opinions. Le tien, comment il réclame quelque chose ?',
    ],
    [
      words('(?:mon|ma|mes|notre|nos) (?:fils|fille|enfants?|petits?|petite|jumeaux|gosses)'),
      'Ça réveille une maison. Ils en sont où, en ce moment ?',
      "Qu'est-ce qui t'a fait rire avec eux dernièrement ?",
    ],
    [
      words('sœur|soeur|frère|cousine?|nièce|neveu'),
      'Vous vous ressemblez, ou tout le contraire ?',
      "Personne d'autre ne te connaît depuis si longtemps. Vous vous voyez souvent ?",
    ],
    [
      words('maman|mère|papa|père|parents|mamie|papi|grand-?mère|grand-?père|famille'),
      "Les familles sont de longues histoires. Qu'est-ce que tu tiens d'elle ?",
      'De quoi parle-t-on toujours à votre table ?',
    ],
    [
      words('amie?s?|copains?|copines?|pote|voisine?s?'),
      'Vous vous êtes connus comment ?',
      'Vous faites quoi quand vous êtes ensemble ?',
    ],
    [
      words(
        'achetée?|acheter|courses|shopping|commandée?|soldes|nouvelles chaussures|nouveau (?:téléphone|vélo|canapé|manteau|portable)',
      ),
      "C'était prévu, ou ça a sauté tout seul dans le panier ?",
      "Les choses neuves, ça se montre. Qu'est-ce qui te plaît là-dedans ?",
    ],
    [
      words('ménage|nettoy\\p{L}*|lessive|vaisselle|rang\\p{L}+|repass\\p{L}+|aspirateur'),
      "Il faut bien un héros. Qu'est-ce qui reste sur la liste ?",
      'Tu fais ça en musique, ou les dents serrées ?',
    ],
    [
      words(
        'peins|peindre|peinture|dessin\\p{L}*|tricot\\p{L}*|couture|photos?|photographie|écris|écrire|poterie|bricol\\p{L}*',
      ),
      "Faire quelque chose de ses mains, j'aime ça. Tu travailles sur quoi en ce moment ?",
      "Tu le montres aux gens, ou c'est rien que pour toi ?",
    ],
    [
      words('bus|train|métro|bouchons?|embouteillages?|trajet|conduire|conduit|retard|parking'),
      'Tu en as pour combien de temps, de trajet ?',
      "En route, on voit les gens comme ils sont. Qu'est-ce que tu as vu aujourd'hui ?",
    ],
    [
      words('dentiste|médecin|docteur|rendez-vous|rdv|bilan'),
      "Personne n'aime ça, tout le monde est content après. C'est à venir, ou c'est derrière toi ?",
      "Ça te stresse, ou c'est juste la salle d'attente qui est longue ?",
    ],
    [
      words('fête|soirée|fêter|apéro|barbecue|resto|restaurant|boire un verre'),
      'Il y aura qui ?',
      'Toi, plutôt piste de danse ou grande discussion dans la cuisine ?',
    ],
    [
      words('week-?end|jour de congé|congés?|samedi|dimanche|rien de prévu'),
      'À quoi ressemble une bonne journée libre, chez toi ?',
      'Des projets, ou glorieusement aucun ?',
    ],
    [
      words('rêvé|rêve|cauchemar'),
      "Les rêves sont de drôles d'endroits. Qu'est-ce qui t'en est resté ?",
      'Et au réveil, tu as pensé quoi ?',
    ],
  ],
  deepen: [
    "Raconte-m'en un peu plus, je veux bien voir le tableau.",
    "Comment c'est venu ?",
    'Continue, ça m’intéresse.',
    'Et toi, ça te fait quoi ?',
    "Je ne savais pas ça de toi. Qu'est-ce que je devrais savoir d'autre ?",
    'Vraiment ? Et après ?',
    'Il y a une histoire derrière, non ?',
    'Là, tu as piqué ma curiosité.',
    "Je vois la moitié du tableau. Qu'est-ce qu'il y a d'autre dessus ?",
    'Je suis tout ouïe.',
    "C'est plutôt une bonne nouvelle, ou pas ?",
    "Qu'est-ce qui t'y fait penser maintenant ?",
  ],
  aside:
    /^(?:(?:ok|merci|bon|bref|ah)[,.! ]+)*(?:bref|sinon|au fait|d'ailleurs|à propos|autre chose|changeons|parlons)(?!\p{L})/iu,
};
