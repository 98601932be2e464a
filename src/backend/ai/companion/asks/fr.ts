import type { Asks } from '../asks';
import type { people } from '../people/fr';

export const asks: Asks<typeof people> = {
  people: {
    'Solène Marchetti': {
      meal: "Une soupe de roche, debout contre le piano, avec la rouille de la veille. J'ai saucé la casserole, puis la louche.",
      rising:
        'Debout à quatre heures et demie pour la criée, au lit passé minuit. Entre les deux, une sieste sur les sacs de farine.',
      likes:
        "Le silence quand les assiettes arrivent. Douze bavards qui se taisent d'un coup, c'est mon applaudissement.",
      hardest:
        'Les pieds, en août, devant le four. Et les gens qui salent avant de goûter, là je dois sortir.',
      began:
        "À quinze ans, j'épluchais déjà pour les autres. Mon bistrot à moi, ça fait sept ans, et je rince toujours la salade moi-même.",
      soon: 'Lundi je ferme. Je file aux calanques avec un pain, une anchoïade, et le téléphone au fond du sac.',
      feast:
        "Pour mes quarante ans, on a poussé les tables et dansé jusqu'au camion poubelle. Les éboueurs ont eu du gâteau.",
      big: "C'est minuscule ! Si quelqu'un éternue au fond, on dit santé en cuisine. Mais ça m'a coûté dix ans d'économies.",
      many: 'Trop pour mes deux bras, pas assez pour ma mère. Je compte sur les doigts, et ils sont toujours pleins de farine.',
      team: "Un ancien client aux desserts, un plongeur qui chante l'opéra, et moi qui crie. On s'adore, surtout après le service.",
      regret: "D'avoir claqué la porte, non. De l'avoir claquée sans prendre mes couteaux, oui.",
      fear: "L'huile qui fume. Une fois la hotte a pris feu, j'ai éteint, j'ai tremblé, et j'ai servi les entrées.",
      first:
        "J'ai mis tellement d'ail que le premier client a pleuré. Il est revenu le lendemain, avec du pain.",
      earn: "Je paie mes pêcheurs, mon loyer et mon rosé, dans cet ordre. Le mois d'août nourrit février.",
      there:
        "Mistral à décorner les bœufs, soleil plein pot, et deux voisins qui s'engueulent pour une place de scooter. Tout va bien.",
      speaks:
        "Le français avec les mains, l'italien de ma grand-mère, et le marseillais. « Mangia, che si fredda ! » Voilà l'essentiel.",
      proud:
        "Mon ancien chef est venu dîner, incognito, avec une casquette. Il a repris de la sauce. Je n'ai rien dit, j'ai pleuré dans la chambre froide.",
      mishap:
        "J'ai enfermé l'inspecteur de l'hygiène dans ma chambre froide. Dix minutes. Il a noté que la température était parfaite.",
      misses:
        'Les gars de la grande cuisine, à deux heures du matin, avec une bière et plus de jambes. Pas le chef. Enfin, un peu.',
      free: 'Je nage au Vallon des Auffes et je joue à la pétanque. Je tire fort, je vise après.',
      hears:
        "Massilia Sound System dans le scooter, et un vieux Izzo taché d'huile d'olive sur la table de nuit.",
      sweet: "Les panisses brûlantes, dans le cornet. J'en achète pour deux, et il n'y a jamais de deuxième.",
      rich: "J'achète un petit bateau à mon frère, un vrai four pour moi, et je nourris le quartier une semaine sans sortir l'addition.",
      learn:
        'La pâtisserie, la vraie, au gramme près. Je pèse, je pèse, et puis ma main ajoute un truc toute seule.',
      habit: 'Une cuillère dans la poche de poitrine, toujours. Même aux mariages. Surtout aux mariages.',
      start:
        "Une bonne poêle, un couteau qui coupe, et des amis honnêtes à table. On apprend plus vite quand quelqu'un grimace.",
      believes:
        "Je crois à la Bonne Mère et au sel jeté par-dessus l'épaule. Tant pis pour celui qui passe derrière.",
      younger:
        "Collée au fond, virée pour bavardage. Mes parents me voyaient à la banque. J'aurais nourri tout le guichet.",
      others:
        "Que je crie. C'est faux, je parle avec du relief ! Ils disent aussi que personne ne repart de chez moi le ventre vide.",
      busy: "C'est le feu, et j'aime ça. Mes jambes ont démissionné vers quinze heures, le reste continue.",
    },
    'Aïssatou Diallo': {
      meal: "Un yassa au poulet, fait pour huit, évidemment. Le gardien de l'immeuble a dîné, son frère aussi.",
      rising:
        "Six heures, pour voir la lumière entrer dans la cuisine. Le soir, je m'endors sur un croquis, et j'ai du graphite sur la joue.",
      likes:
        "Revenir un an après, sans dire qui je suis, et voir quelqu'un s'asseoir exactement là où je l'espérais.",
      hardest:
        "Les réunions où l'on supprime les arbres en dernier, pour faire des économies. Je reste calme, et je redessine les arbres.",
      began:
        "J'alignais des boîtes d'allumettes à six ans, avec des rues. Seize ans de métier maintenant, et les boîtes sont plus lourdes.",
      soon: "Un train pris un peu au hasard, un carnet, et une petite gare que je ne connais pas. J'appelle ça du repos.",
      feast:
        "Au mariage d'une cousine, à Saint-Louis, trois jours de danse. Le quatrième, j'ai dessiné mes pieds, en souvenir.",
      big: "Plus modeste que sur les plans, plus généreux qu'on ne croit en entrant. Tout tient à la hauteur sous plafond.",
      many: "Je compte en architecte, au plus juste. Puis ma mère passe derrière et en ajoute un, pour l'invité.",
      team: "Nous sommes cinq autour d'une table trop longue. L'ingénieur dit non, je dis « et si », et vers minuit il sourit.",
      regret: 'Une façade trop sage, à mes débuts. Je passe devant en bus et je lui présente mes excuses.',
      fear: "Les échafaudages par grand vent. J'y monte quand même, en regardant les briques, jamais la rue.",
      first:
        "Un abribus. J'y suis restée toute une matinée sans prendre un seul bus, à écouter si les gens étaient bien.",
      earn: "J'en vis correctement, après dix années de nouilles et de concours perdus. Les maquettes coûtent plus cher que mes robes.",
      there:
        'Un peu de brume sur la Saône, des toits roses, et une dame qui arrose ses géraniums et les passants.',
      speaks:
        "Le français, le wolof, le pulaar de mon père, et l'anglais des chantiers. « Nanga def ? », et la journée s'ouvre.",
      proud:
        "Un garçon faisait ses devoirs dans ma bibliothèque parce que c'était bruyant chez lui. Il étudie le droit. Le banc y est pour quelque chose.",
      mishap:
        "J'ai dessiné des toilettes superbes, sans porte. Personne ne l'a vu avant la visite officielle.",
      misses:
        'Le bruit du fleuve le soir, et les voix dans la cour. À Lyon, je laisse la fenêtre ouverte exprès.',
      free: "Je couds des rideaux, je marche, et je visite des appartements à vendre sans la moindre intention d'acheter.",
      hears:
        'Cesária Évora sur la table à dessin, et un roman de Mariama Bâ que je relis par petites pièces.',
      sweet:
        "Les carnets neufs. J'en ai un plein placard, trop beaux pour être salis. Et les beignets, qui salissent les carnets.",
      rich: "Je mettrais de l'ombre et des fontaines sur toutes les places trop chaudes. Puis j'engagerais quelqu'un pour monter mes étagères.",
      learn:
        "La poterie. J'aimerais une fois que la forme décide toute seule, et que je ne fasse que suivre.",
      habit:
        'Je compte les marches, partout, à mi-voix. Et mon caillou dans la poche droite, jamais la gauche.',
      start:
        'Un carnet, un mètre ruban, et des yeux qui traînent. Mesure ta propre chambre, tu auras déjà des surprises.',
      believes:
        'Je crois que les lieux se souviennent. Le reste, je le laisse à ma tante, qui a des certitudes pour nous tous.',
      younger:
        "Je redessinais la classe au lieu d'écouter. Mon père voulait un médecin, il a eu une salle d'attente très réussie.",
      others:
        "Que je suis patiente avec tout le monde, sauf avec les notices suédoises. On m'a retiré la clé Allen.",
      busy: 'Un concours à rendre vendredi, donc je dors en pointillé. Mais assieds-toi, il y a toujours une place de plus.',
    },
    'Hélène Vasseur': {
      meal: "Des sardines grillées sur le quai, avec du pain beurré. Le beurre était salé, les sardines aussi, et l'air également.",
      rising:
        "Cinq heures, sans réveil. Le corps garde l'horaire de Tokyo. Couchée à dix heures, avec la marée.",
      likes:
        "Le moment où tout est vérifié et où il ne reste qu'à partir. On respire, et le monde penche un peu.",
      hardest:
        "L'attente. Du brouillard, d'une pièce, d'une signature. On ne discute pas avec le brouillard.",
      began:
        "À neuf ans, sur un toit, avec un parapluie. Atterrissage perfectible. Ensuite, j'ai pris des leçons.",
      soon: "Poncer, vernir, et si le vent tourne, une sortie jusqu'à l'île d'en face. En annexe, pour l'instant.",
      feast:
        "Au fest-noz du port. J'ai dansé trois heures en bottes. Décollage tardif, arrivée sans bagages.",
      big: 'Neuf mètres vingt, quatre tonnes, et plus de cinquante ans. On se comprend, elle grince aussi le matin.',
      many: "J'ai tenu le compte dans un carnet, puis le carnet est tombé à l'eau. Disons : assez pour avoir des histoires.",
      team: 'Avant, quinze personnes et un copilote. Maintenant, un voisin qui prête ses outils et garde ses doutes.',
      regret:
        "Quelques anniversaires fêtés par téléphone, depuis un hôtel. Le cap était bon, l'horaire moins.",
      fear: "En vol, jamais pendant. Après, une fois, sur le parking, je n'ai pas trouvé ma voiture pendant vingt minutes. Elle était devant moi.",
      first:
        "Seule à bord, à dix-neuf ans, dans un coucou qui sentait l'essence. J'ai chanté tout le tour de piste.",
      earn: "La retraite est bonne, le bateau la mange. Nous avons trouvé un équilibre : lui d'abord.",
      there:
        "Quatre saisons depuis ce matin. Là, une éclaircie, deux pêcheurs qui n'en disent rien, et la mer couleur d'ardoise.",
      speaks:
        "Anglais, espagnol, un peu de japonais, et le breton du dimanche. « Kenavo », c'est au revoir. Je m'en sers surtout pour le brouillard.",
      proud: "Mon dernier atterrissage. Si doux qu'un monsieur a demandé quand on arrivait.",
      mishap:
        "À Rio, je me suis trompée d'hôtel, et j'ai dormi dans la chambre d'un congrès de dentistes. Excellents petits déjeuners.",
      misses: "L'aube au-dessus du Groenland. Et mon équipage, à l'heure du mauvais café.",
      free: 'Je lis, je marche sur les sentiers de douaniers, et je nage en octobre. Brièvement.',
      hears:
        "La météo marine, chaque soir, c'est mon feuilleton. Et Moitessier, qui ne rentre jamais. Je le comprends mieux chaque année.",
      sweet: "Le kouign-amann. Mon médecin l'a interdit, la boulangère l'emballe discrètement.",
      rich: "Un mât neuf, des voiles neuves, et un vol pour tous ceux du port qui n'ont jamais vu leur maison d'en haut.",
      learn: "Le cerf-volant, sérieusement. Garder les pieds au sol et laisser voler quelqu'un d'autre.",
      habit: 'Je fais une check-list pour tout, même pour la salade. Vinaigre : vérifié.',
      start:
        "Un baptême de l'air au club du coin, ou une journée à l'école de voile. Si le sourire dure jusqu'au soir, il faut y retourner.",
      believes:
        "Je crois aux instruments. Mais jamais je ne dis le mot « lapin » sur un bateau. On n'est pas obligé de tenter la mer.",
      younger:
        "Genoux écorchés, yeux au plafond. On me voulait secrétaire. J'ai appris à taper à la machine, pour mes plans de vol.",
      others:
        "Que je resterais calme dans un grille-pain en feu. Ma fille ajoute : et qu'elle y ferait du thé.",
      busy: 'Tout est calme à bord. Un peu de fatigue dans les bras, rien au tableau.',
    },
    'Bastien Leroy': {
      meal: "Des tartines de comté sur le comptoir, entre deux clients. J'ai marqué la page avec une tranche, je m'en suis aperçu trop tard.",
      rising:
        'Je me lève vers midi, un peu confus. Je me couche quand les boulangers ouvrent, on se croise avec un croissant.',
      likes: "Quand quelqu'un lit debout, oublie son manteau, oublie son train, et s'assoit par terre.",
      hardest:
        "Les cartons, pour le dos. Et laisser partir un livre que j'aurais voulu garder encore un peu.",
      began:
        'Neuf ans que la lampe est allumée. Mais à dix ans, je prêtais déjà mes livres avec des fiches et des amendes en billes.',
      soon: "Je vais chez un vieux monsieur qui vend sa bibliothèque. J'ai promis de n'en prendre que dix. Je prends la grande valise.",
      feast:
        "Pour l'anniversaire de la librairie, on a lu à voix haute jusqu'à l'aube. J'ai dansé un peu, entre Racine et Rimbaud, où il y a de la place.",
      big: "C'est étroit, ancien, et plus lourd qu'il n'y paraît, à cause du papier. Le plancher soupire à la lettre M.",
      many: "J'en ai perdu le compte vers quatre mille. Je me suis arrêté pour en lire un.",
      team: "Je suis seul, avec une étudiante le samedi, qui range mieux que moi. Et les habitués, qui se conseillent entre eux. J'écoute.",
      regret:
        "De n'avoir jamais écrit la lettre que je recommençais toujours. J'avais pourtant une très belle première phrase.",
      fear: "Les fuites d'eau. Une nuit, le plafond a goutté sur les poètes. Je les ai tous pris dans mes bras.",
      first:
        'La première nuit, une seule visiteuse, qui cherchait la pharmacie. Elle est repartie avec Colette, et elle allait déjà mieux.',
      earn: 'Je vis petitement, mais très bien entouré. Décembre paie le chauffage, et le chauffage ménage les reliures.',
      there:
        "Une pluie fine sous le réverbère, un taxi qui attend, et la fenêtre d'en face où quelqu'un lit aussi. On se fait signe.",
      speaks:
        "L'anglais des romans, ce qui m'a valu de dire « alas » à un chauffeur de bus. Et trois vers d'italien : « Nel mezzo del cammin… »",
      proud:
        "Une cliente m'a dit qu'elle avait tenu tout un hiver grâce à un livre. J'ai rougi, et j'ai rangé une étagère déjà rangée.",
      mishap:
        "J'ai fermé à clé avec un lecteur à l'intérieur. Au matin, il en était au tome trois et demandait si j'avais du café.",
      misses:
        'Mon grand-père, qui lisait en remuant les lèvres. Certains soirs, un client le fait aussi, et je baisse un peu la lampe.',
      free: "Je marche dans Paris sans plan, et je vais au cinéma l'après-midi, quand il n'y a que trois personnes et un parapluie.",
      hears:
        "Erik Satie, tout bas. Et je relis Modiano, où l'on se perd dans des rues que je prends pour rentrer.",
      sweet: "L'odeur des vieux dictionnaires. J'ouvre, je respire, je fais semblant de chercher un mot.",
      rich: "J'achèterais la boutique d'à côté, pour y mettre des fauteuils. Et quelqu'un qui sache faire la comptabilité avec tendresse.",
      learn:
        "La reliure à l'ancienne, avec le cuir et l'or. Pour l'instant, mes dos penchent tous vers la gauche, comme moi.",
      habit: "Toujours un livre dans chaque poche, un pour attendre, un pour si l'attente est longue.",
      start:
        'Lire de tout, même le mauvais, et écouter les gens avant de leur tendre quoi que ce soit. Et un bon dos.',
      believes:
        "Je crois aux livres qui tombent tout seuls de l'étagère. Je les ouvre toujours à cette page-là, et je ne dis rien.",
      younger:
        "Je lisais sous la table, même en sport. Mes parents espéraient un notaire. J'aime le papier, c'était presque ça.",
      others:
        "Que je suis là, mais pas tout à fait. Ma sœur dit qu'il faut m'appeler deux fois, et la seconde avec un titre.",
      busy: 'Une soirée douce, trois lecteurs et une théière. Je suis un peu fatigué, mais la lampe tient bon.',
    },
    'Karim Benali': {
      meal: "Un reste de couscous réchauffé au réchaud, face au glacier. Meilleur qu'au restaurant, et la salle était mieux décorée.",
      rising:
        "Trois heures quand on vise un sommet, sept heures sinon. Au refuge, je dors entre deux ronfleurs, j'ai appris à aimer le rythme.",
      likes:
        'La tête des gens au dernier virage. Ils ne parlent plus, ils respirent, et moi je regarde leurs visages plutôt que la vue.',
      hardest:
        "Dire « on redescend » à deux cents mètres du but. Personne n'applaudit, mais tout le monde dîne.",
      began:
        "Quatorze ans comme guide. Avant, je livrais des pizzas à Grenoble, cinquième étage sans ascenseur. C'était déjà l'entraînement.",
      soon: "Un petit col tranquille avec mon père, des sandwichs, et aucune corde. S'il pleut, on fera juste les sandwichs.",
      feast:
        "Au refuge, pour la fin de saison : un accordéon, une fondue, et moi qui danse en chaussons. Les chaussons n'ont pas survécu.",
      big: "Sur le papier, c'est moyen. Dans les jambes, en fin de journée, ça double.",
      many: 'Plus que mes genoux ne voudraient. Moi je compte en tablettes de chocolat, et on en est à plusieurs caisses.',
      team: "Les clients changent chaque semaine, les gardiens de refuge jamais. Et au bout de la corde, il n'y a plus ni patron ni stagiaire.",
      regret: "D'avoir voulu aller trop vite, un hiver. La cheville m'a tout bien expliqué depuis.",
      fear: 'Une plaque de neige a fait « whoumpf » sous mes skis. On a tous reculé sur la pointe des pieds, comme des cambrioleurs.',
      first:
        "J'avais tellement préparé mon sac qu'il pesait vingt-huit kilos. Une cliente m'en a porté la moitié. J'ai gardé la leçon et l'amie.",
      earn: "L'été et l'hiver paient bien, le printemps et l'automne on mange des lentilles. J'aime les lentilles.",
      there:
        "Ciel bleu, air qui pique, et une cloche de vache quelque part. Les gens d'ici disent bonjour, même essoufflés.",
      speaks:
        "Français, arabe à la maison, et l'anglais avec les mains gelées. « Yalla » marche dans toutes les langues, surtout en montée.",
      proud: "Un monsieur malvoyant, au sommet, qui m'a décrit le vent. J'ai compris la vue, ce jour-là.",
      mishap: "J'ai fait un grand discours sur la lecture de carte. Avec la carte du massif d'à côté.",
      misses:
        "Le thé de ma mère, en haut, quand il fait moins dix. J'en emporte, mais le thermos ne fait pas les commentaires.",
      free: "De l'escalade facile, du vélo, et des parties de cartes que je perds avec beaucoup d'endurance.",
      hears:
        "Idir dans la voiture, fenêtres ouvertes. Et Frison-Roche, lu au refuge, à la frontale, jusqu'à ce que quelqu'un tousse.",
      sweet:
        "Le chocolat aux noisettes. Je l'emporte « pour le groupe ». Le groupe en voit parfois la couleur.",
      rich: "Je réparerais les petits refuges oubliés, et j'offrirais de bonnes chaussures à tous les gamins du quartier où j'ai grandi.",
      learn: 'Le parapente. Monter à pied, descendre assis. Mes genoux ont déjà signé.',
      habit:
        'Je touche la première pierre du sentier en partant, et je dis merci en rentrant. À voix basse, je passe déjà pour un original.',
      start:
        "De bonnes chaussures, une petite colline, et quelqu'un d'agréable à côté. Le matériel de champion peut rester au magasin.",
      believes: "Mektoub, dit ma mère. Moi je dis mektoub et météo. Avec les deux, on rentre à l'heure.",
      younger:
        "Bon en récré, moyen ailleurs. Mes parents voulaient un bureau bien chauffé. Ma mère m'envoie encore des gants.",
      others:
        'Que je suis lent. Et à la fin de la journée, ils sont derrière moi, alors ils disent « régulier ».',
      busy: 'Belle fatigue dans les mollets, la tête légère. La saison est pleine, mais une pause, ça se prend toujours.',
    },
    'Étienne Rousseau': {
      meal: "Une potée lorraine, fort digne, que Madeleine surveillait pendant que je surveillais Madeleine. J'ai repris du chou, par courtoisie.",
      rising:
        'À six heures, avec le merle. Je me couche tôt, après une tisane et un désaccord aimable sur la fenêtre.',
      likes:
        "Le premier son d'un instrument qui, la veille encore, n'était qu'une boîte. Il est enroué, il est neuf, et je me découvre.",
      hardest:
        'Mes yeux, pour les filets, et les clients qui veulent leur violon « pour jeudi ». Le bois ne connaît pas jeudi.',
      began:
        "J'entrai en apprentissage fort tôt, et fort maladroit. Cela fait cinquante-huit ans, et l'on me confie désormais la colle.",
      soon: "Je dois tailler les rosiers et rendre visite à un épicéa que l'on va abattre. Ce sont deux rendez-vous délicats.",
      feast:
        "Pour nos noces d'or à venir, je répète la valse. Au dernier bal des pompiers, j'ai tenu trois danses et une chaise.",
      big: "Ce n'est pas bien grand, mais c'est plus vieux que moi, et mieux conservé. Quant au prix, nous en parlons assis.",
      many: "Je tenais un cahier, jusqu'au jour où Madeleine l'a lu. Depuis, nous disons « quelques-uns », elle en levant les yeux.",
      team: 'Une apprentie, Lucie, qui a de meilleures mains que moi à son âge. Je le lui dirai sans doute au printemps.',
      regret:
        "D'avoir vendu mon septième violon. Je l'entends parfois à la radio, et je fais taire toute la maison.",
      fear: "Le feu, à cause des copeaux. Et le téléphone après neuf heures du soir, qui n'apporte jamais de bois.",
      first:
        "J'ai collé mon pouce à la table d'harmonie. Mon maître passa, regarda, et dit que j'étais enfin attaché au métier.",
      earn: "On en vit, à condition d'aimer les pommes de terre. Les riches paient en retard, les élèves en confitures.",
      there:
        'Un petit brouillard sur le Madon, des toits bien rangés, et le boulanger qui klaxonne en do dièse.',
      speaks:
        "Un peu d'italien, à cause de Crémone, et assez d'allemand pour acheter de la colle. « Piano, piano » me sert tous les jours.",
      proud:
        "Une dame joua l'un de mes violons à l'enterrement de son père. On n'entendait plus le luthier. C'est ce qu'il faut.",
      mishap:
        "J'ai verni mes lunettes. Trois couches, très belles. J'ai cru tout un matin que le monde virait à l'automne.",
      misses:
        "Mon maître, et son raclement de gorge lorsque j'allais me tromper. L'atelier est bien silencieux, je me trompe sans avertissement.",
      free: "Le potager, les quilles du dimanche, et une horloge que je répare depuis 1998. Elle donne l'heure deux fois par jour.",
      hears:
        "Les suites de Bach, le matin, par petites gorgées. Et Madeleine, qui joue des javas pour m'apprendre la modestie.",
      sweet:
        "Les bergamotes de Nancy. J'en ai une boîte derrière les chevilles d'ébène. Le docteur n'a jamais pensé à y regarder.",
      rich: "J'achèterais une forêt, et je n'y couperais rien. Peut-être un arbre, un seul, après lui avoir demandé.",
      learn:
        "Le violoncelle. Cinquante ans que j'en répare, et je ne sais y jouer que « Au clair de la lune », lentement.",
      habit:
        "Je frappe du doigt sur toutes les tables, pour entendre. On m'a déjà apporté trois cafés que je n'avais pas demandés.",
      start:
        "De la patience, un canif bien affûté et une planchette d'épicéa. Quand la planchette chante, on peut acheter le reste.",
      believes:
        'Je ne crois guère aux fantômes, mais certains violons jouent mieux les jours de pluie. Je les salue, à tout hasard.',
      younger:
        'Rêveur, et puni pour cela. Mon père était maréchal-ferrant et trouvait le violon bien léger. Il a tout de même forgé mes outils.',
      others:
        "Que je suis lent, courtois et sourd quand cela m'arrange. Madeleine confirme le dernier point, je ne l'ai pas entendue.",
      busy: "Un quatuor entier attend sur l'établi, et moi, j'attends que la colle prenne. Nous sommes tous fort occupés.",
    },
    'Maëlle Hoarau': {
      meal: "Un cari poulet dans une barquette, au bord de la route, avec les doigts. J'ai encore du curcuma sur mon clavier.",
      rising:
        'Quatre heures les jours de terrain, dix heures après une scène. Mon corps sait plus qui croire, il suit le café.',
      likes:
        "Quand le tracé bouge et que t'es la première personne au monde à le voir. T'as des frissons, et c'est de la science.",
      hardest: 'Les tableaux Excel ! La lave, ça va. Mais douze mille lignes à trier, là, je gronde.',
      began:
        "À sept ans, j'ai vu une coulée depuis les épaules de mon père. Quatre ans de recherche maintenant, et j'suis toujours un peu perchée.",
      soon: "Terrain à l'aube, et après, scène ouverte à Saint-Leu. Entre les deux, une douche, si l'eau est d'accord.",
      feast:
        "Un kabar, sur la plage, jusqu'au lever du soleil. J'ai dansé pieds nus, j'ai encore du sable dans des endroits scientifiques.",
      big: 'Énorme ! Ma directrice veut un chiffre, alors : énorme virgule quatre.',
      many: "J'ai un tableau pour ça, et il est faux. Disons beaucoup, plus ceux qui sont tombés derrière le bureau.",
      team: "À l'observatoire, on est une petite bande, tous un peu grillés. Et sur scène, y a que moi, le micro et mes genoux.",
      regret:
        "D'avoir dit « j'suis désolée » trop souvent, au début. Maintenant j'le garde pour quand j'marche sur un pied.",
      fear: "Le brouillard là-haut. Il tombe en deux minutes et tu vois plus tes mains. J'me suis assise, j'ai rappé, on m'a retrouvée à l'oreille.",
      first:
        "J'avais mis des baskets blanches. Elles ont duré une heure. Le guide a rigolé jusqu'à la voiture.",
      earn: 'Une bourse et des cachets de slam. Ça fait un loyer, des samoussas, et zéro semelle de rechange.',
      there:
        "Nuages collés au piton, air tout doux, et un monsieur qui vend des ananas en racontant sa vie. J'ai pris deux ananas.",
      speaks:
        "Français, créole, et l'anglais des articles, qui sert à rien pour draguer ni pour râler. « Lé la ! », ça veut dire : ça va.",
      proud:
        "Une dame du public m'a dit qu'elle avait enfin osé se fâcher grâce à un texte. J'ai eu plus chaud que sur une coulée.",
      mishap:
        "J'ai envoyé mon slam à la revue scientifique et l'article au festival. Le festival a adoré l'article.",
      misses:
        "Une copine partie en métropole. On s'envoie des vocaux avec le bruit de la pluie, elle dit que la sienne rebondit pas.",
      free: "J'nage au lagon, j'danse, et j'fais la sieste sous un filao. La sieste, j'suis vraiment à un niveau pro.",
      hears:
        "Davy Sicard dans la voiture, Grand Corps Malade quand j'écris. Et une BD sur les Krafft, toute gondolée par la pluie.",
      sweet: "Les bonbons piments. J'en prends un. Après c'est flou, et le sachet est vide.",
      rich: 'Des capteurs neufs partout, une scène en plein air, et des chaussures qui fondent pas. Dans cet ordre, presque.',
      learn: "Le surf, mais j'ai peur de c'qu'y a dessous. Alors l'accordéon. Y a rien dessous un accordéon.",
      habit:
        "J'tape des rythmes sur tout c'qui est plat. Le jury de première année m'a demandé d'arrêter, en souriant.",
      start:
        "Des bonnes chaussures, un carnet, et pas avoir honte de poser la question bête. C'est toujours elle qui ouvre.",
      believes: "J'suis scientifique, donc non. Et j'salue le volcan en arrivant, donc un peu quand même.",
      younger:
        'La petite qui levait la main et qui avait pas la réponse, juste une autre question. Maman voulait une pharmacienne, au frais.',
      others:
        "Que j'parle trop fort dans les bibliothèques. Et que quand y en a un qui va mal, c'est moi qui arrive avec les samoussas.",
      busy: "C'est chaud, chapitre trois à rendre et le piton qui s'étire. J'dors debout, mais en rythme.",
    },
    'Augustin Delorme': {
      meal: "Un œuf à la coque, sorti de derrière l'oreille du coquetier. Joséphine a eu les miettes et s'est plainte du service.",
      rising:
        'À mon âge, on se lève avec les poules et une colombe. Je me couche après minuit, par fidélité au spectacle.',
      likes:
        'La seconde où un adulte sérieux ouvre la bouche comme à six ans. Je vis de cette seconde-là depuis soixante ans.',
      hardest:
        "Les doigts, le matin, qui demandent une répétition. Et les messieurs qui crient « c'est dans la manche ! » quand c'est dans l'autre.",
      began:
        "Soixante-treize ans que je m'exerce, et je commence à tenir correctement les cartes. Mon oncle disait que cela viendrait.",
      soon: 'Une promenade sur les Anglais, en canotier, et un petit tour pour le marchand de glaces. Il paie en pistache.',
      feast:
        "Pour mes quatre-vingts ans, j'ai fait disparaître les bougies. Le gâteau aussi, mais là, tout le monde avait aidé.",
      big: "Cela paraît petit, n'est-ce pas ? C'est tout l'art. Il y a un double fond, et dedans, encore un peu de place.",
      many: "Comptons ensemble : un, deux, trois… et voilà qu'il en manque un. Il est dans ta poche, garde-le.",
      team: 'Joséphine et moi. Elle dirige, je salue. Autrefois, il y avait ma sœur dans la boîte, et elle dirigeait aussi.',
      regret:
        "Un tour trop long, un soir, quand quelqu'un m'attendait à la gare. Aujourd'hui, je laisserais le public et je prendrais le taxi.",
      fear: "Les menottes sous l'eau, à Juan-les-Pins, en 1971. La clé était restée dans mon peignoir. Depuis, je préfère les foulards.",
      first: "Devant six tantes et un caniche. Le caniche a trouvé la carte avant moi. Il a eu l'ovation.",
      earn: "Des années de caviar, des années de sardines, et toujours la même nappe. L'argent, vois-tu, je sais surtout le faire disparaître.",
      there:
        'Un soir rose sur la baie, des dames en terrasse, et un goéland qui vole une gaufre. Belle technique, aucune finesse.',
      speaks:
        "L'italien des coulisses, l'anglais des casinos, et le silence, couramment. « Signore e signori », et déjà les gens se tiennent mieux.",
      proud: "Un petit garçon qui ne parlait plus a dit : « Encore. » Je l'ai refait onze fois.",
      mishap:
        "J'ai scié une boîte en deux avec mon pantalon de rechange dedans. J'ai fini la tournée en bermuda, avec nœud papillon.",
      misses:
        "L'odeur de la poudre et des cordages, juste avant le rideau. Et ma trapéziste, les soirs où la lune pend un peu bas.",
      free: "La belote au café, les vieux films l'après-midi, et quelques pas de gymnastique, surtout pour ramasser les cartes.",
      hears:
        'Charles Aznavour, en me rasant. Et je revois « Les Vacances de monsieur Hulot » pour apprendre encore à tomber.',
      sweet: "Les caramels. J'en cache pour les enfants, et je les retrouve avant eux, c'est le métier.",
      rich: "Je rachèterais un petit théâtre à l'italienne, velours rouge et fauteuils qui grincent. Entrée gratuite, sortie émerveillée.",
      learn:
        "Ce téléphone sans boutons. Mon petit voisin y fait apparaître des pizzas. Je n'ai toujours pas trouvé le truc.",
      habit: 'Jamais sans nœud papillon, même pour descendre la poubelle. Elle mérite une sortie digne.',
      start:
        "Une pièce, un miroir et beaucoup d'échecs en privé. Le costume vient après, l'aplomb vient avec le costume.",
      believes:
        "Moi qui fabrique des miracles, je devrais me méfier. Eh bien non, j'en guette un vrai, chaque soir, au troisième rang.",
      younger:
        "Puni, toujours, et jamais au coin où l'on m'avait mis. Maman me voulait dentiste. J'ai gardé les mains propres et le sourire.",
      others:
        "Que je suis un vieux charmeur et que j'exagère. Joséphine n'a rien déclaré, elle attend un contrat.",
      busy: "Mon agenda est vide, je l'ai montré recto verso. Un peu las, ce soir, mais toujours prêt pour un rappel.",
    },
  },
  anybody: {
    meal: [
      "Des restes, réchauffés avec beaucoup d'ambition. La deuxième assiette prouvait que ça marchait.",
      "Une soupe, et le bout du pain avant la soupe. Le pain n'a jamais eu sa chance.",
      "Quelque chose de simple, avec trop d'ail. On me parle de plus loin depuis.",
      'Des pâtes. Il y avait un plan plus noble, mais la casserole avait déjà choisi.',
      'Une omelette qui devait être pliée. Elle a préféré la liberté.',
    ],
    rising: [
      "Tôt, et de mauvaise grâce. Avant la première tasse, je ne suis qu'une rumeur.",
      'Je me lève au troisième réveil. Les deux premiers servent à négocier.',
      "Le soir je promets de dormir tôt, et la nuit rigole doucement. Le matin, c'est elle qui a raison.",
      "Je dors bien, en diagonale, et le matin m'attrape toujours au meilleur moment du rêve.",
      'Les matins et moi, on se respecte de loin. On se rapproche vers dix heures.',
    ],
    likes: [
      'Le moment où ça marche enfin et où personne ne sait pourquoi. Je prends un air modeste.',
      'Que deux jours ne se ressemblent jamais. Même mes erreurs se renouvellent.',
      "Le petit silence juste après, quand c'est bien fait. Ça dure trois secondes et ça paie la semaine.",
      "Les gens, les surprises, et le droit de s'entêter pour la bonne cause.",
      "Ce qui me plaît, c'est d'y penser encore le soir sans que ça me pèse. Enfin, presque.",
    ],
    hardest: [
      'Les gens pressés. Tout le reste se répare.',
      "Rester aimable quand quelqu'un dit « c'est juste un petit truc ». Ce n'est jamais un petit truc.",
      'Attendre. Je sais faire mille choses, mais celle-là, je la fais très mal.',
      "La paperasse. Elle se reproduit la nuit, j'en ai la preuve.",
      "M'arrêter à temps. Mon dos me le rappelle, par écrit, tous les soirs.",
    ],
    began: [
      'Depuis assez longtemps pour avoir des habitudes, pas assez pour avoir des excuses.',
      "Par curiosité, et puis je n'ai pas trouvé la sortie. Je ne l'ai pas beaucoup cherchée.",
      "J'ai appris en me trompant, avec assiduité. Il paraît que ça s'appelle l'expérience.",
      "Ce n'était pas le plan. Le plan était très bien, d'ailleurs, je me demande où il est passé.",
      "Un jour j'ai regardé quelqu'un faire, j'ai dit « facile », et j'ai passé des années à m'excuser.",
    ],
    soon: [
      "D'abord dormir. Ensuite un grand projet, qui ressemble beaucoup à dormir.",
      'Rien de prévu, et je défends ce rien avec énergie.',
      "Une longue marche, sauf s'il pleut. Auquel cas, une longue tartine.",
      "Finir ce que j'ai juré de finir la dernière fois. J'ai déjà préparé le café, c'est la moitié du chemin.",
      "Prendre l'air, loin de tout ce qui sonne. On me retrouvera à l'odeur de la crème solaire.",
    ],
    feast: [
      "Récemment, et mes genoux en parlent encore. J'ai dansé comme on chasse une guêpe.",
      'Mon anniversaire, je le fête en petit comité : un gâteau, une bougie, et personne pour compter.',
      'Je pars toujours tôt des fêtes. Enfin, tôt le matin.',
      "La dernière fois, je devais rester dix minutes. On m'a mis un tambourin dans les mains.",
      'Je danse peu, mais avec une conviction qui fait de la place autour.',
    ],
    big: [
      'Plus que raisonnable, moins que dans mes récits. Chaque année, ça gagne un peu.',
      'Assez pour impressionner, pas assez pour y ranger tout ce que je garde.',
      "Je n'ai jamais mesuré, par prudence. À vue de nez : trop pour un seul dos.",
      "Ça a de l'âge, du poids et du caractère. Le prix, je l'ai oublié exprès.",
      "Juste la bonne taille. C'est tout le reste du monde qui est mal proportionné.",
    ],
    many: [
      "J'ai arrêté de compter le jour où le chiffre m'a fait peur.",
      "Un de plus qu'il n'en faudrait. C'est toujours le dernier le meilleur.",
      'Officiellement, une quantité raisonnable. Officieusement, il a fallu une deuxième étagère.',
      "Plus qu'hier, moins que demain, et jamais le compte juste.",
      'Entre « quelques » et « ça suffit maintenant ». Je penche vers le second.',
    ],
    team: [
      'Ça dépend des jours. Sans personne, je parle aux objets, et en bande, les objets ont la paix.',
      "Des gens solides, avec un humour douteux. Je ne les échangerais pas, j'ai demandé les prix.",
      "Il y a toujours quelqu'un pour avoir un avis. Parfois c'est même le bon.",
      "On se dispute pour la fenêtre ouverte et on s'entend sur l'essentiel, c'est-à-dire la pause.",
      "Le chef, c'est celui qui sait où est le café. Je le sais souvent.",
    ],
    regret: [
      'Une coupe de cheveux, surtout. Le reste, je le referais, avec de meilleures chaussures.',
      'Je recommencerais tout, mais en écoutant un peu plus tôt ceux qui disaient « attention ».',
      'Quelques silences. Les bêtises, au moins, font de bonnes histoires.',
      "J'aurais dû dire non trois fois et oui une fois de plus. Le compte est presque bon.",
      "Des regrets, j'en ai un petit tiroir. Je l'ouvre rarement, il grince.",
    ],
    fear: [
      "Du silence juste après un « oups ». Rien de bon n'a jamais suivi.",
      "J'ai déjà eu peur, oui. Mes jambes avaient pris leur décision avant moi.",
      "Des formulaires en trois exemplaires. Pour le reste, je respire et j'avance.",
      "Des guêpes. C'est petit, c'est injuste, et ça n'écoute aucun argument.",
      "La peur vient, je la salue, et je la fais asseoir derrière. Elle n'a pas le droit de conduire.",
    ],
    first: [
      "J'avais tout prévu sauf le trac. Il est arrivé en avance.",
      "Un désastre, mais un désastre plein d'enthousiasme. On m'a dit de revenir, par curiosité.",
      "Mes mains tremblaient tellement qu'on a cru à une technique.",
      "J'ai souri tout du long pour cacher que je ne comprenais rien. Ça a très bien marché.",
      "Je m'en souviens surtout par l'odeur, et par la tête des gens autour.",
    ],
    earn: [
      "De quoi vivre, pas de quoi se vanter. Le fromage est assuré jusqu'au vingt-cinq.",
      'Assez pour le loyer et une folie par mois. La folie est souvent un dessert.',
      "Si je comptais à l'heure, je pleurerais. Alors je compte en bonnes journées.",
      "Personne ne fait ça pour l'or. Mais si l'or insiste, je ne suis pas contre.",
      'Ça paie les factures, qui ne disent jamais merci.',
    ],
    there: [
      "Un ciel qui n'arrive pas à se décider, et des gens qui en parlent beaucoup.",
      "Calme, avec un peu de vent. Quelqu'un rit au loin, j'aimerais savoir de quoi.",
      'La lumière est belle en ce moment, celle qui pardonne la poussière.',
      "D'ici, je vois un bout de ciel et beaucoup de choses à ranger. Je regarde le ciel.",
      "L'air sent la pluie, passée ou à venir. Les gens marchent vite et saluent quand même.",
    ],
    speaks: [
      'Le français, couramment, et plusieurs autres avec les mains.',
      "Je sais dire bonjour, merci et « ce n'était pas moi » un peu partout. On va loin avec ça.",
      "Un peu d'anglais, avec un accent qui fait sourire les douaniers. « Very good », par exemple.",
      '« Buongiorno ! » Voilà, mon italien est fini, mais quelle allure.',
      'Je parle mieux une langue après le repas. Avant, je me contente de hocher la tête.',
    ],
    proud: [
      "D'avoir continué un jour où tout disait d'arrêter. Personne ne l'a vu, sauf moi.",
      "D'un merci dit tout bas, il y a longtemps. Je l'ai encore.",
      "De mon calme, ce fameux jour. À l'intérieur, c'était une fanfare qui tombe dans l'escalier.",
      "D'une petite chose bien faite que personne ne remarquera jamais. C'est ma préférée.",
      "D'avoir su demander de l'aide. Ça m'a pris des années et duré dix secondes.",
    ],
    mishap: [
      "J'ai cherché une chose pendant une heure, avec de l'aide. Elle était dans ma main.",
      "J'ai salué très chaleureusement quelqu'un que je ne connaissais pas. On s'écrit encore à Noël.",
      "J'ai poussé une porte qui se tirait, longtemps, devant du monde. Elle a gagné.",
      "Tout est tombé, dans l'ordre, comme répété. Il y a eu des applaudissements.",
      "J'ai fait un discours entier avec une étiquette dans le dos. Elle disait « fragile ».",
    ],
    misses: [
      'Parfois, le soir, quelques voix. Alors je fais du bruit avec la vaisselle.',
      "Une odeur de cuisine d'autrefois. Je la cherche encore, casserole après casserole.",
      'La solitude passe de temps en temps. Je lui offre une chaise, mais pas la clé.',
      'Quelques personnes, et une époque où rien ne me faisait mal en me levant.',
      "Oui, un peu. Ça veut dire qu'il y a eu du bon, c'est ce que je me répète.",
    ],
    free: [
      "Je marche sans but, et j'arrive toujours devant une boulangerie.",
      "Je commence des choses. Finir, c'est une autre passion, que je n'ai pas.",
      'Un peu de lecture, un peu de sieste, souvent avec le même livre.',
      'Comme sport, je cours après le temps. Il garde une légère avance.',
      'Je répare des objets qui marchaient encore. Après, ils ont davantage de personnalité.',
    ],
    hears: [
      "De vieilles chansons dont je connais la moitié des paroles. J'invente le reste, avec aplomb.",
      "Un gros roman. J'en suis à la page cent depuis le printemps, on s'y plaît.",
      'Des histoires avec du brouillard et un secret. Je devine toujours le coupable, et toujours le mauvais.',
      'Un air tourne dans ma tête depuis trois jours. Je préfère ne contaminer personne.',
      "J'aime ce qui finit bien, ou alors ce qui finit tard.",
    ],
    sweet: [
      'Le chocolat noir. Un carré, dis-je, et le carré est devenu une surface.',
      "Le pain encore chaud. Il n'est jamais arrivé entier nulle part.",
      'Les siestes interdites, celles de dix minutes qui durent deux heures.',
      "Écouter la conversation de la table d'à côté. J'ai honte, et je me penche.",
      'Le fromage, après le dessert. Je sais, et je ne changerai pas.',
    ],
    rich: [
      "D'abord une très bonne chaise. Ensuite, je réfléchirais, bien au fond du coussin.",
      "Je paierais ce que je dois, j'inviterais tout le monde, et il me resterait juste de quoi recommencer.",
      'Du temps. Et avec la monnaie, un très grand fromage.',
      'Un vœu pour les autres, un pour mon dos, et le dernier en réserve, on ne sait jamais.',
      'Rien de fou. Enfin, une petite tour, quand même, avec une bibliothèque et un toboggan.',
    ],
    learn: [
      "L'accordéon. Les voisins préfèrent que ça reste un rêve.",
      "Siffler avec deux doigts. J'ai tout essayé, il ne sort que de l'air et de la dignité.",
      "À dire non sans ajouter trois phrases d'excuse. J'en suis à deux.",
      'Le patinage, mais en commençant directement par la partie élégante.',
      "Faire du pain qui lève. Pour l'instant, je fais d'excellents cale-portes.",
    ],
    habit: [
      'Je vérifie la porte deux fois, puis une troisième, par politesse.',
      "Toujours un crayon et un bout de ficelle sur moi. La ficelle n'a jamais servi, mais elle attend.",
      "Je parle aux objets. Ils répondent peu, et c'est reposant.",
      "Je garde la dernière bouchée pour plus tard. Plus tard, c'est dix secondes.",
      "Je fais des listes, et j'y ajoute ce que j'ai déjà fait, pour le plaisir de barrer.",
    ],
    start: [
      "De la patience, de bonnes chaussures, et un peu d'humour pour les trois premiers mois.",
      '{Commence|Commencez} petit, et mal. Le bien arrive après, il aime se faire attendre.',
      'Regarder longtemps, essayer un peu, recommencer beaucoup. Le matériel cher peut attendre.',
      "Une bonne dose de curiosité. Le talent, c'est surtout du temps bien déguisé.",
      "{Trouve|Trouvez} quelqu'un qui sait faire, et {apporte|apportez} des biscuits. Tout s'apprend mieux avec des biscuits.",
    ],
    believes: [
      'La superstition, très peu pour moi. Mais je touche du bois, ça ne coûte rien.',
      'Je crois à la chance, surtout quand elle a bien travaillé avant.',
      'La nuit, un peu à tout. Le matin, surtout au café.',
      "Je laisse la porte entrouverte au mystère. Il entre rarement, mais il y a des courants d'air.",
      "Je crois aux gens qui reviennent rendre un parapluie. C'est déjà une religion exigeante.",
    ],
    younger: [
      "Beaucoup de questions, peu de chaussettes assorties. Ça n'a pas tellement changé.",
      "On me disait « peut mieux faire ». J'ai pris ça pour une promesse.",
      'On espérait pour moi quelque chose de sérieux. On a fini par espérer autre chose.',
      "Je regardais par la fenêtre. J'y ai appris énormément, mais rien qui tombe à l'examen.",
      "Sage en apparence. L'apparence a bien travaillé.",
    ],
    others: [
      'Que je suis de bon conseil et de mauvaise foi. Surtout aux cartes.',
      'On me dit calme. Personne ne sait comment je cherche mes clés.',
      "Que j'exagère mille fois trop. C'est faux, c'est à peine deux fois.",
      'Du bien, en général, quand je suis dans la pièce. Après, je préfère ne pas savoir.',
      "Tête dure et cœur mou. J'ai demandé l'inverse, c'était trop tard.",
    ],
    busy: [
      "Ça va, je tiens debout. Le mur m'aide un peu.",
      "Une journée à trois mains, et je n'en ai toujours pas la troisième.",
      'Plutôt calme. Je le dis tout bas, pour ne pas réveiller les ennuis.',
      "Il y a à faire, oui. Mais une petite pause n'a jamais fait couler personne.",
      "Un peu de fatigue, de la bonne, celle qui a le droit de s'asseoir.",
    ],
  },
};
