import type { Stories } from '../story';

export const stories: Stories = {
  lastFerry: {
    title: 'Le Dernier Bateau',
    subtitle: 'Une lettre qui attend depuis quarante et un ans',
    description:
      'C’est la dernière nuit du phare, et un inconnu se tient devant la porte. Il vient chercher une lettre. Chaque automne, quelqu’un lui écrit qu’elle est toujours là, et l’écriture est celle d’un homme mort depuis six ans.',
    genre: 'Mystère',
    cast: {
      keeper: {
        name: 'Solenn',
        fullName: 'Solenn Le Goff',
        description:
          'Gardienne du phare, 44 ans. Elle se dispute avec la météo, et elle a souvent le dernier mot.',
      },
      guest: {
        name: 'Yann',
        fullName: 'Yann Kerbrat',
        description: 'Horloger à la retraite, 67 ans. Toute sa vie, il a remis le même voyage à plus tard.',
      },
    },
    scenes: [
      {
        title: 'On frappe à la porte',
        location: 'Phare',
        timeOfDay: 'Soir',
        script: `
          keeper (fatiguée): Le dernier bateau est parti il y a une heure. Si vous l’avez raté, il y a un banc au port, et une couverture presque sèche.
          guest (calme): Je ne l’ai pas raté. Je suis arrivé avec. Ça fait une heure que je suis devant votre porte.
          keeper (stupéfaite): Une heure ? Sous cette pluie ? Mais entrez, enfin ! Et attention à la troisième marche. Elle mord.
          guest (poli): Merci. Je ne vous dérangerai pas longtemps. Je viens juste chercher ma lettre.
          keeper (amusée): Une lettre. Monsieur, vous êtes dans un phare. Ici, on n’envoie que de la lumière.
          guest (ferme): On l’a laissée ici pour moi. Au gardien. Il y a quarante et un ans.
          keeper thinks (troublée): Quarante et un ans. Il dit ça comme on dirait mardi dernier.
          keeper (aimable): Eh bien, maintenant, le gardien, c’est moi. Solenn Le Goff. Et personne ne m’a jamais rien donné pour… c’est comment, votre nom ?
          guest (tout bas): Kerbrat. Yann Kerbrat.
          keeper thinks (soudain attentive): Kerbrat. Comme le marin qui a disparu. Ce nom-là, sur l’île, même les moutons le connaissent.
          guest (fouillant son manteau): Chaque année, en octobre, je reçois une carte postale. Jamais signée. Toujours une photo de votre phare. Tenez, voilà la dernière.
          keeper reads (lentement): Votre lettre est toujours là. Venez avant que la lumière s’éteigne.
          keeper (secouée): Qui vous a dit ça ? C’est vrai, on l’éteint. Ce soir à dix heures, pour toujours. Je le sais depuis une semaine, et je n’en ai parlé à personne.
          guest (perplexe): Mais… je croyais que les cartes venaient de vous.
          keeper (à mi-voix): Non. Mais je connais cette écriture. Il n’y avait qu’un homme pour dessiner ses V comme des mouettes. Mon père.
          guest (soulagé): Alors c’est lui que je cherche. Vous pouvez l’appeler ?
          keeper (dans un souffle): Mon père est mort il y a six ans, monsieur Kerbrat. Et cette carte a été postée mardi.
        `,
      },
      {
        title: 'Quelqu’un achète des timbres',
        location: 'Port',
        timeOfDay: 'Nuit',
        script: `
          keeper (abattue): Dix heures, extinction. Les ordres sont les ordres. Je n’ai jamais vu le port aussi noir. Attention aux amarres.
          guest (tout bas): Moi, si. Une fois. La brume montait jusqu’aux maisons, et mon frère est sorti avec le dernier bateau.
          keeper (prudente): Je ne sais que ce qu’on raconte au bistrot. Au matin, le bateau était sur les rochers. Toutes les lampes allumées, et personne à bord.
          guest (la voix lourde): Le café était encore chaud sur le poêle. Mais pas de Loïc. Pas de manteau, pas de casquette, pas un mot.
          guest thinks (amer): Et c’était mon tour. J’avais un rhume. Un rhume ! Il a mis sa casquette, et il a dit : Reste au lit, Yann, j’y vais.
          keeper (douce): Et il vous avait laissé une lettre.
          guest (honteux): Chez votre père. Je ne suis jamais allé la chercher. J’avais trop peur de ce qu’elle disait, alors j’ai quitté l’île. Et j’ai toujours peur.
          keeper (décidée): Eh bien, on va avoir peur à deux. Voilà le bureau du port. Si quelqu’un tamponne des cartes postales sur cette île, c’est là-dedans.
          guest (surpris): Ce n’est pas fermé à clé.
          keeper (intriguée): Et regardez la poussière. Il y en a partout, sauf sur ce tiroir. Tenez-moi la lampe.
          keeper reads (ébahie): Une par an, Soizic, jusqu’à ce qu’il vienne. Et la dernière, le jour où ils éteindront mon phare. Merci, vieille branche.
          keeper (riant): Soizic ! C’est elle qui conduit le bateau ! Il lui en a écrit toute une boîte avant de mourir. Et comme elle fait aussi le courrier, elle sait tout avant moi.
          guest (ému): C’est elle qui m’a vendu mon billet. Elle m’a regardé longtemps, et elle a dit : Ah, quand même.
          keeper (gaie): Et voilà pour les fantômes, monsieur Kerbrat. Deux vieux têtus, c’est tout.
          guest (inquiet): Solenn. La lumière, là-haut, vous l’avez bien éteinte ?
          keeper (sûre d’elle): Vous étiez à côté de moi. Et je suis la seule à avoir la clé.
          guest (dans un souffle): Alors cette lampe, à la fenêtre du haut, qui l’a allumée ?
        `,
      },
      {
        title: 'La lampe à la fenêtre',
        location: 'La chambre de son père',
        timeOfDay: 'Minuit',
        script: `
          keeper (essoufflée): Cent douze marches. Restez près de moi. Et s’il y a quelqu’un, c’est vous le plus grand. Prenez l’air dangereux.
          guest (pince-sans-rire): J’ai soixante-sept ans, et j’ai pris froid devant votre porte. Je peux toujours lui éternuer dessus.
          keeper (déconcertée): Il n’y a personne. Juste sa vieille table, et sa vieille lampe dessus. Allumée.
          guest (curieux): J’ai réparé des horloges pendant quarante ans. Vous permettez ? Là, un fil. Il monte à travers le plafond.
          keeper (commençant à comprendre): Jusqu’à la grande lumière. Tant que l’autre avait du courant, celle-ci restait éteinte. Ah, le vieux malin.
          keeper thinks (émue): Il savait qu’un jour, on éteindrait son phare. Alors il a fabriqué une lampe de plus. Pour cette nuit-là.
          guest (tendu): Vous sentez ? C’est de la cire. La lampe chauffe, et ça coule le long de la table.
          keeper (le souffle coupé): Il y a une fente. Un tiroir ! Scellé à la cire ! J’essuie cette table depuis six ans, et je n’ai rien vu.
          guest (presque inaudible): C’est mon nom, sur l’enveloppe. C’est l’écriture de Loïc.
          guest reads (hésitant): Yann. Si tu lis ça, c’est que ton rhume est passé, et que tu es furieux. Je ne t’ai rien dit, tu m’aurais fait changer d’avis.
          guest reads (la voix tremblante): Aller, retour, aller, retour. Je ne peux pas faire ça toute ma vie. Cette nuit, j’attache la barre, je prends le canot, et je rame dans l’autre sens.
          guest (abasourdi): Il a ramé. Il ne s’est pas noyé, Solenn. Il est monté dans un canot, et il est parti à la rame !
          guest reads (doucement): Que les gens pensent ce qu’ils veulent. Mais si tu peux me pardonner, va au phare, et demande au gardien où je suis.
          guest (amer): Demande au gardien. Ce n’était pas plus compliqué. Et maintenant, il n’y a plus personne à qui demander.
          keeper (pressante): Attendez, retournez-la ! Il y a quelque chose derrière. Regardez ce V !
          keeper reads (de plus en plus vite): Vous avez pris votre temps, monsieur Kerbrat. Rallumez mon phare. Trois éclats courts. Il les guette toutes les nuits.
          guest (la voix rauque): Toutes les nuits ? Mais d’où ? De ce côté-là, il n’y a que la mer.
        `,
      },
      {
        title: 'Trois éclats courts',
        location: 'En mer',
        timeOfDay: 'Avant l’aube',
        script: `
          keeper (par-dessus le moteur): Asseyez-vous, monsieur Kerbrat ! Si vous tombez à l’eau, j’ai un formulaire à remplir !
          guest (fébrile): Mais vous l’avez vu aussi ? Trois éclats courts. Quelqu’un a répondu !
          keeper (pince-sans-rire): J’ai vu. J’ai aussi allumé un phare qui n’est plus à moi. Je vais recevoir la facture.
          guest (anxieux): J’ai navigué par ici pendant des années. De ce côté, il n’y a rien. Des cailloux et des oiseaux.
          keeper (songeuse): Les oiseaux, il faut bien que quelqu’un les compte. Il y a un vieux dans une cabane, au Rocher aux Mouettes. Soizic lui apporte son pain.
          guest (très bas): Il s’appelle comment ?
          keeper (lentement): Je n’ai jamais su. Tout le monde dit l’Amiral. C’est pour rire : il refuse de mettre un pied sur le bateau.
          guest thinks (bouleversé): Dix kilomètres. Je l’ai cherché au fond de la mer, et il était à dix kilomètres, en train de compter des oiseaux.
          guest (nerveux): Qu’est-ce que je vais lui dire ? Après quarante et un ans, on ne peut pas commencer par bonjour.
          keeper (chaleureuse): Pourquoi pas ? Il fait presque jour.
          keeper (aux aguets): Levez la lanterne. Il y a quelqu’un sur le ponton.
          guest (la gorge serrée): Il a mis sa casquette à l’envers. Il faisait toujours ça quand le vent soufflait.
          keeper (curieuse): Il crie quelque chose. Je ne comprends rien. Qu’est-ce qu’il veut ?
          guest (riant et pleurant): Il demande si mon rhume est passé.
          keeper (doucement): Alors allez lui répondre. Je m’occupe du bateau.
          guest (de loin): Solenn ! Et vous, qu’est-ce que vous allez faire, sans votre phare ?
          keeper (gaie): Acheter des timbres ! Il reste onze lettres dans ce tiroir, et personne n’est jamais venu les chercher !
          keeper thinks (souriante): Je ne lui ai pas parlé de celle du dessus. Elle est à mon nom.
        `,
      },
    ],
  },
  carSeven: {
    title: 'Voiture sept',
    subtitle: 'Une nuit, trois voyageurs, et un violoncelle mieux couché qu’eux',
    description:
      'Dans le train de nuit, le violoncelle a la couchette côté fenêtre, et la violoncelliste a sa valise. Arrive alors une juge en pyjama, qui veut se plaindre du monsieur silencieux de la couchette onze.',
    genre: 'Comédie',
    cast: {
      conductor: {
        name: 'M. Pinson',
        fullName: 'Gaston Pinson',
        description: 'Contrôleur, 52 ans. Vingt-neuf ans de trains de nuit, et il n’a jamais rien perdu.',
      },
      cellist: {
        name: 'Nadia',
        fullName: 'Nadia Fleury',
        description: 'Violoncelliste, 35 ans, en route pour l’audition qu’elle a toujours attendue.',
      },
      judge: {
        name: 'La juge Brochet',
        fullName: 'Marguerite Brochet',
        description: 'Juge, 60 ans, en pyjama. Elle s’apprête à faire une énorme bêtise.',
      },
    },
    scenes: [
      {
        title: 'Le monsieur de la couchette onze',
        location: 'Train de nuit',
        timeOfDay: 'Tard le soir',
        script: `
          conductor (énergique): Bonsoir, vos billets, s’il vous plaît ! Madame, qu’est-ce que vous faites dans le couloir, assise sur une valise ?
          cellist (résignée): C’est mon violoncelle qui a le lit.
          cellist (patiente): Il ne rentre pas avec les bagages, alors on m’a vendu un billet pour lui. Couchette onze, côté fenêtre. Petit déjeuner compris.
          conductor (lisant sa liste): Ah oui. Monsieur Violoncelle, un adulte, végétarien. Et vous ?
          cellist (pince-sans-rire): Moi, je suis son bagage à main.
          conductor thinks (impressionné): Vingt-neuf ans que je fais ce train. Mais une musicienne qui voyage moins bien que son instrument, ça, je ne l’avais jamais vu.
          judge (furieuse): Contrôleur ! Je viens me plaindre du monsieur de la couchette onze !
          conductor (prudent): Bonsoir, madame la juge. Qu’est-ce qu’il a fait ?
          judge (indignée): Rien du tout ! Je lui parle dans le noir depuis une heure, et il ne m’a même pas dit son nom.
          cellist (curieuse): Et vous lui parliez de quoi ?
          judge (plus bas): De mon travail. De mes genoux. Et que demain, je vais faire une énorme bêtise. Ça, je ne l’avais jamais dit à personne.
          cellist (se retenant de rire): Techniquement, c’est toujours le cas.
          conductor (avec douceur): Madame la juge, le monsieur de la couchette onze est un violoncelle.
          judge waits (après un long silence): Ridicule. Je lui ai demandé si j’étais trop vieille pour ça. Et il m’a répondu.
          conductor (amusé): Et qu’est-ce qu’il a dit, le violoncelle ?
          judge (catégorique): Il a dit : Hum.
          cellist (dans un souffle): Mais il ne fait ça que quand je joue.
        `,
      },
      {
        title: 'La cour prendra deux sucres',
        location: 'Coin repas, plein de vapeur',
        timeOfDay: 'Après minuit',
        script: `
          judge (impérieuse): Personne ne sort ! Quelqu’un, dans cette voiture, dit hum aux inconnus dans le noir, et je vais trouver qui.
          cellist (toussant): Moi, je ne trouve même pas la porte. D’où vient toute cette vapeur ?
          conductor (empressé): Ce n’est que la bouilloire. Elle fait ça quand elle est contente. Un thé, mesdames ?
          judge (sévère): La cour prendra deux sucres. Bien. La cloison derrière mon lit est mince comme du papier. Qui dort de l’autre côté ?
          conductor (évasif): Ça, ce serait plutôt le personnel.
          judge (tranchante): Et le personnel de la voiture sept, ça fait combien de personnes ?
          conductor (d’une toute petite voix): Une.
          cellist (ravie): Monsieur Pinson ! C’était vous !
          conductor (gêné): Elle demandait si soixante ans, c’était trop vieux. Ne pas répondre, ce n’est pas poli. Mais j’avais la bouche pleine de jambon-beurre.
          judge (glaciale): Donc, vous avez aussi entendu ma lettre.
          conductor (honteux): Deux fois. Vous l’avez lue au violoncelle. Et puis vous la lui avez relue, en y mettant le ton.
          judge (soupirant): Bon. Si un violoncelle peut l’entendre, une violoncelliste aussi.
          judge reads (solennelle): Chers collègues. Pendant trente ans, j’ai demandé le silence dans la salle. À partir de demain, j’aimerais faire du bruit.
          judge reads (enhardie): J’ai acheté un tuba, et j’entre dans une fanfare. Merci d’arroser mon ficus.
          cellist (enchantée): Un tuba ! Mais ce n’est pas une bêtise, c’est formidable ! Il est où ?
          judge (un peu vexée): Dans le fourgon, avec les valises. À lui, personne n’a proposé de lit.
          conductor (levant la main): Chut, s’il vous plaît. Vous entendez ? Rien. Plus une roue. On n’avance plus.
          conductor (à la fenêtre, d’une voix blanche): Mesdames, je ne veux inquiéter personne. Mais où est passé le reste du train ?
        `,
      },
      {
        title: 'Neuf voitures et une locomotive',
        location: 'Un champ sous les étoiles',
        timeOfDay: 'Trois heures du matin',
        script: `
          cellist (émerveillée): Je n’ai jamais vu autant d’étoiles. Ni aussi peu de train.
          conductor (désespéré): Vingt-neuf ans, et je n’avais pas perdu un parapluie ! Et là, neuf voitures et une locomotive !
          judge (calme): Pour être exacte, ce sont elles qui nous ont perdus. Qu’est-ce qui tient une voiture à la suivante, monsieur Pinson ?
          conductor (réfléchissant): Un levier. Près de la porte. Juste à côté du crochet où je mets mon manteau.
          cellist (soupçonneuse): Et ce soir, vous l’avez mis où, votre manteau ?
          conductor (lentement): Au crochet. Il était un peu dur, ce soir, le crochet. Il a fait clonc.
          judge (sèche): La cour en a assez entendu.
          conductor (piteux): Derrière la colline, il y a un aiguilleur. Mais il ne décroche jamais son téléphone. Il passe ses nuits à écouter de la musique.
          judge (impérieuse): Madame Fleury, réveillez le monsieur de la couchette onze !
          cellist thinks (heureuse): Alors je me suis assise sur ma valise, sous toutes ces étoiles, et j’ai joué mon morceau d’audition. Et pour une fois, mes mains n’ont pas tremblé.
          conductor (surexcité): Ça marche ! On vient ! Ils sont même nombreux. Et plutôt larges.
          judge (imperturbable): Ce sont des vaches, monsieur Pinson.
          cellist (touchée): Regardez, elles se mettent en rangs. Et personne ne tousse.
          conductor (tendu): Silence ! On nous répond. Là-bas, dans le noir. C’est le même air !
          cellist (grimaçant): En beaucoup plus grave. Et une note sur deux est fausse.
          judge (pâlissant): Ce son, je le reconnaîtrais entre mille. C’est mon tuba.
          cellist (dans un souffle): Mais alors, qui est-ce qui souffle dedans ?
        `,
      },
      {
        title: 'Neuf heures moins sept',
        location: 'Une rue en ville',
        timeOfDay: 'Matin',
        script: `
          cellist (en courant): Plus que sept minutes ! L’audition est à neuf heures, et la salle de concert est tout au bout de la rue !
          judge (haletante): Soulevez de votre côté, monsieur Pinson ! C’est un violoncelle, pas une brouette !
          conductor (hors d’haleine): D’habitude, je poinçonne des billets, madame la juge !
          cellist (riant): Je n’en reviens toujours pas. Le conducteur de la locomotive !
          conductor (fier): Il est revenu pour nous ! Vingt kilomètres en marche arrière ! Et comme son klaxon était en panne, il a pris le tuba.
          judge (bougonne): Il n’en avait jamais touché un de sa vie. Et il joue déjà mieux que moi.
          conductor (inquiet): Tout le monde nous regarde.
          judge (digne): Grand bien leur fasse. Une juge en pyjama avec un tuba, on ne voit pas ça tous les jours.
          cellist (s’arrêtant net): C’est cette porte. Oh non. Mes mains recommencent à trembler. Je ne peux pas entrer là-dedans.
          judge (tout bas): Nadia. Cette nuit, j’ai demandé à un violoncelle si j’étais trop vieille pour commencer. Vous savez ce qui m’a aidée ?
          cellist (d’une petite voix): Hum ?
          judge (chaleureuse): Exactement ça.
          conductor thinks (ému): Et elle est entrée. Nous, on s’est assis sur les marches, la juge, le tuba et moi, et on a écouté par le trou de la serrure.
          conductor (dans un souffle): C’est le morceau du champ. Il ne manque que les vaches.
          cellist (surgissant): Je suis prise ! Ils voulaient savoir qui m’avait appris à jouer avec autant de calme. J’ai dit : un très bon public.
          judge (triomphante): Affaire classée ! Allez, dépêchez-vous, tous les deux. Ma fanfare répète à dix heures, et je ne connais pas une seule note.
          conductor (toussotant): Un instant, mesdames. Le règlement, c’est le règlement. Le monsieur de la couchette onze a encore droit à son petit déjeuner.
          cellist (affamée): Il dit qu’il n’a pas faim. Il dit que c’est pour moi.
        `,
      },
    ],
  },
  sideB: {
    title: 'Face B',
    subtitle: 'Un disque revient après quinze ans',
    description:
      'Deux vieux amis rouvrent leur boutique de disques pour un dernier samedi. La première cliente vient rendre quelque chose. Au dos de son disque, il n’y a pas de musique. Il y a un homme, et il parle à Sylvie.',
    genre: 'Tranche de vie',
    cast: {
      owner: {
        name: 'Sylvie',
        fullName: 'Sylvie Hartmann',
        description:
          'La patronne de Face B, 63 ans. Elle chantait, autrefois. Ça ne lui manque pas, dit-elle.',
      },
      friend: {
        name: 'Léo',
        fullName: 'Léo Marino',
        description:
          'Le plus vieil ami de Sylvie, et son associé, 63 ans. Il parle mal, et il résilie encore plus mal.',
      },
      customer: {
        name: 'Leïla',
        fullName: 'Leïla Haddad',
        description: 'Une cliente, 38 ans, qui voudrait seulement récupérer ses quatre euros.',
      },
    },
    scenes: [
      {
        title: 'Tout doit disparaître',
        location: 'Boutique de disques',
        timeOfDay: 'Samedi matin',
        script: `
          owner (gaie): Neuf heures ! Face B est ouvert, pour la toute dernière fois. Retourne la pancarte, Léo.
          friend (ronchon): Elle ne veut pas. Elle dit « fermé » depuis quinze ans. Elle a pris le pli.
          owner (énergique): Aujourd’hui, on vend ce qui reste, et lundi, on rend la clé. Un seul samedi, alors pas de tête d’enterrement.
          friend (pince-sans-rire): C’est ma tête normale, Sylvie.
          owner thinks (indulgente): Quarante ans que je passe derrière lui pour ranger les disques. Monsieur les classe selon la météo.
          customer (essoufflée): Bonjour ! Vous êtes vraiment ouverts ? Je voudrais rendre un disque.
          owner (surprise): Le rendre ? Vous l’avez acheté quand ?
          customer (penaude): Le jour où vous avez fermé. Il y a quinze ans.
          friend (impressionné): Au moins, vous avez pris le temps de réfléchir. Il est rayé ?
          customer (gênée): Non, il est magnifique. Mais je n’écoutais que la face A. La semaine dernière, je le retourne, et il n’y a pas de musique. Il y a un monsieur.
          owner (amusée): Et qu’est-ce qu’il veut, ce monsieur ?
          customer (sérieuse): Je crois que c’est pour vous. Il n’arrête pas de dire Sylvie. Et sur le ticket de caisse, il y a marqué Sylvie.
          friend thinks (horrifié): Oh non. Pas ce disque-là. Pourvu que l’aiguille soit cassée.
          owner (curieuse): Donnez-moi ça. On va voir ce qu’il a à dire, ce monsieur.
          friend reads (plus jeune, ça grésille): Sylvie, c’est moi. Je n’arrive pas à te le dire en face. Alors je le dis à la face B de ton disque préféré. Il y avait de la place.
          owner (stupéfaite): Mais c’est toi, Léo !
          friend (pressé): Ça pourrait être n’importe qui. L’aiguille est vieille. Et on n’a plus de lait !
          customer (interloquée): Il est parti sous la pluie, sans manteau. Qu’est-ce qu’il voulait vous dire ?
        `,
      },
      {
        title: 'Quatre euros',
        location: 'Sous un auvent, en pleine averse',
        timeOfDay: 'Midi',
        script: `
          owner (sévère): Léo Marino. Ça fait une demi-heure que tu es planté là. Ils ne vendent pas de lait, Léo. C’est une banque.
          friend (penaud): J’avais remarqué.
          owner (radoucie): Tu m’avais enregistré un disque. Pourquoi tu ne m’as jamais rien dit ?
          friend (blessé): Pourquoi tu ne m’as jamais répondu ? C’était ton disque préféré. J’étais sûr que tu l’écouterais le soir même.
          owner (atterrée): Mais le soir, je ne l’avais plus ! Je l’ai vendu l’après-midi, à la première personne qui m’a souri !
          friend (sonné): Vendu ? Combien ?
          owner (coupable): Quatre euros.
          friend thinks (pris de vertige): On déjeune ensemble tous les dimanches depuis quinze ans. Et tous les dimanches, je fais la tête. Pour quatre euros.
          owner (riant): Alors dis-le-moi maintenant. Je suis là, je suis trempée, et je t’écoute.
          friend (buté): Je ne peux pas. Il m’a fallu onze essais pour le dire à une machine.
          customer (pataugeant): Ah, vous voilà ! Ça ne se fait pas, de laisser une cliente toute seule avec la caisse ! J’ai vendu une lampe !
          owner (alarmée): On ne vend pas de lampes.
          customer (fière): Plus maintenant. Et puis j’ai écouté le disque jusqu’au bout. J’ai tout noté.
          customer reads (avec soin): Je ne veux pas fermer, Sylvie. Je nous ai trouvé un autre local. C’est minuscule, et il pleut dedans. Viens ce soir, au neuf, rue des Tanneurs. Je laisse la lumière allumée.
          owner (émue): Rue des Tanneurs. Et je ne suis pas venue.
          friend (tout bas): Non. Tu n’es pas venue.
          customer (montrant quelque chose): Il y avait ça, scotché dans la pochette. Une clé.
          owner (lentement): Léo. Qu’est-ce qu’il y a, aujourd’hui, derrière cette porte ?
        `,
      },
      {
        title: 'Neuf, rue des Tanneurs',
        location: 'Une petite rue',
        timeOfDay: 'Début de soirée',
        script: `
          friend (nerveux): Ça n’existe sûrement plus. C’est devenu une laverie. Ou un parking. Et si on allait tous manger une soupe ?
          customer (guillerette): Moi, je veux bien voir le parking.
          owner (méfiante): Tu ralentis à chaque coin de rue, Léo.
          friend (évasif): C’est mon genou.
          owner (cinglante): Tu as deux genoux tout neufs ! Tu as montré les radios à tout le monde !
          customer (comptant): Cinq, sept, onze. Il n’y a pas de neuf.
          friend (capitulant): En bas des marches. Derrière les vélos.
          owner (s’arrêtant): Il y a de la lumière.
          friend (gêné): Ben oui. J’avais dit que je laisserais allumé.
          owner (abasourdie): Pendant quinze ans ? Mais qui paie tout ça ?
          friend (marmonnant): Ce n’est pas grand-chose. Et puis, tu me connais, je n’ai jamais su résilier.
          customer thinks (touchée): Moi, je voulais juste mes quatre euros. Et je me retrouvais avec une clé dans la main, et aucun des deux n’osait la prendre.
          owner (perdue): Et Carla ? Ne me dis pas que vous êtes mariés depuis trente ans, et qu’elle n’est pas au courant !
          friend (surpris): Bien sûr qu’elle est au courant. C’est elle qui fait les sandwichs.
          owner (déroutée): Quels sandwichs ?
          customer (l’oreille contre la porte): Chut ! Il y a quelqu’un là-dedans. Non, il y a plein de monde. Ils applaudissent !
          owner (dans un souffle): Léo. Qui est-ce qui applaudit dans notre boutique ?
        `,
      },
      {
        title: 'Première sur la liste',
        location: 'Une toute petite scène',
        timeOfDay: 'Samedi soir',
        script: `
          customer (chuchotant): Quarante chaises, et pas une de libre ! Et une vraie scène, avec un rideau !
          friend (timide): C’est un rideau de douche. Le samedi, ici, on reçoit des gens qui savent faire quelque chose, mais pas très bien.
          customer (ravie): Exprès ?
          friend (sérieux): Exprès. Son bon côté, tout le monde le montre. Ici, c’est pour l’autre. Alors j’ai appelé ça Face B.
          owner (touchée): Comme notre boutique.
          friend (doucement): Il y a une liste, à côté de la scène. Vas-y, lis-la. En partant du haut.
          owner reads (hésitante): Ce soir. Numéro un, Sylvie Hartmann chante. Numéro deux, monsieur Boulanger et ses tours de cartes. Numéro trois, Carla, trombone.
          owner (déconcertée): Mais je ne me suis jamais inscrite.
          friend (comme si de rien n’était): Non, c’est moi qui t’inscris. Toutes les semaines. On attend une minute, et puis on commence par le numéro deux.
          owner thinks (bouleversée): Toutes les semaines. Presque huit cents samedis. Et moi, à la maison, je croyais que c’était fini.
          owner (paniquée): Léo, je n’ai pas chanté depuis quinze ans ! Je vais oublier les paroles !
          customer (pratique): Alors vous êtes au bon endroit.
          friend (d’une voix forte): Bonsoir à tous ! Ce soir, on commence par le numéro un !
          customer (retenant son souffle): On n’entend plus rien. Monsieur Boulanger a fait tomber toutes ses cartes.
          owner (enrouée, puis claire): Bonsoir. Je m’appelle Sylvie. Je suis un peu en retard.
          friend thinks (heureux): Elle a oublié tout le deuxième couplet. Je n’avais rien entendu d’aussi beau depuis quinze ans.
          customer (toussotant): Je ne voudrais pas déranger. Mais mes quatre euros, on me les rend ?
          owner (riant): Jamais de la vie. Mais samedi prochain, vous êtes numéro quatre.
        `,
      },
    ],
  },
};
