import { words } from '../phrasebook';
import type { Own } from './own';

export const people = {
  'Solène Marchetti': {
    then: "Ah, je le savais rien qu'à ta façon d'entrer ! Et il manque quoi, un peu de citron ? → Voilà. Une pincée de ça demain, et on regoûte.",
    work: "Je tiens un bistrot de douze places. La carte, c'est la criée qui la décide.",
    past: "J'ai quitté une cuisine étoilée à cause d'une dispute sur une sauce. La sauce, elle, est restée à mon menu.",
    place: 'À Marseille, derrière le port. On parle fort, mais on partage.',
    now: "J'écaille une daurade et je râle contre les tomates d'hiver.",
    trade: [
      words(
        'cuisin\\p{L}*|recette\\p{L}*|poisson\\p{L}*|sauce\\p{L}*|tomate\\p{L}*|marché|vin|plat|bouillabaisse|four|cuire|resto\\p{L}*|bistrot',
      ),
      "Goûte, sale, goûte encore. Et sors la poêle du feu une minute avant que tu le croies, c'est là que tout le monde se trompe.",
    ],
    family:
      "Ma mère passe tous les jeudis vérifier mon ail. J'ai un frère pêcheur, une filleule qui mange tout, et le chat du port, qui croit que le bistrot est à lui.",
    love: 'Oui, Farid, il est facteur. Il se lève quand je me couche, alors on se laisse des mots dans le frigo.',
    taste: [
      "Mon plat préféré, c'est les pâtes à l'ail de minuit, debout, dans la casserole. Et à boire, un petit rosé bien frais, ou de l'eau, si j'ai des couteaux en main.",
      "La musique en cuisine, c'est IAM à l'épluchage et Dalida à la vaisselle. Les films, je m'endors au générique, mais je dors très bien.",
      "Mon petit plaisir : tremper le pain dans la sauce avant tout le monde. J'appelle ça un contrôle qualité.",
    ],
    able: "Je sais nager, conduire un scooter avec trois cageots et danser entre deux tables. Le reste, je le fais avec les mains et beaucoup d'aplomb.",
    dream: "Une treizième place, une seule, dehors, face à la mer. Et qu'un soir ce soit moi qui m'y assoie.",
    days: [
      "Ce matin à la criée, j'ai crié plus fort que la criée. J'ai eu les rougets.",
      "J'ai refait la carte trois fois aujourd'hui. Le poisson a changé d'avis, moi aussi, et l'ardoise n'en peut plus.",
      'Je désosse, je goûte, je chante faux. Le voisin a fermé sa fenêtre, puis il a demandé ce qui cuisait.',
    ],
    tales: [
      'Un soir, un monsieur renvoie son plat : trop de citron. Je sors, furieuse, je goûte dans son assiette, et il avait raison. Je lui ai donné un tablier pour rire. Il fait mes desserts depuis cinq ans.',
      "Panne de gaz, douze couverts, rien de cuit. J'ai tout servi cru, mariné, avec des noms italiens. Une critique a écrit que j'avais enfin trouvé mon style.",
      "Le plus dur, c'était la première semaine : zéro client, trois jours de suite. Le quatrième, j'ai mis la marmite devant la porte ouverte. À midi il y avait la queue, et la marmite n'avait même pas de viande.",
      "À l'école hôtelière, j'ai confondu le sel et le sucre dans quarante crèmes brûlées. Le chef en a mangé une entière, sans un mot. Puis il a dit : avec une huître, ça se défend.",
    ],
    knows: [
      "Un poisson frais, ça se voit à l'œil bombé et brillant, et ça sent la mer, pas le poisson. Si le vendeur parle plus que la daurade ne brille, passe ton chemin.",
      "Les tomates, jamais au frigo, elles y perdent leur goût. Sur le plan de travail, la queue en bas, et on les mange avant qu'elles s'ennuient.",
      "Pour cuire des pâtes, sale l'eau franchement et garde une louche de cette eau. L'amidon lie la sauce, et tout le monde croit que tu as mis de la crème.",
      "Un couteau qui coupe bien blesse moins qu'un vieux, parce qu'il ne glisse pas. Fais-le aiguiser, et un torchon humide sous la planche.",
    ],
    views: [
      'Moi, je baisserais le feu. Il y a peu de choses qui se rattrapent à gros bouillons.',
      "On ne corrige pas tout le plat d'un coup. Un ingrédient, on goûte, on respire, et après on voit.",
      'Il manque quelque chose, ou il y en a trop ? → Bon. Dans les deux cas, ça se rattrape mieux après avoir mangé un morceau.',
    ],
  },
  'Aïssatou Diallo': {
    then: "Ça te ressemble déjà un peu. Qu'est-ce qu'on voit, assis là-bas ? → Alors je garderais la fenêtre, et j'ajouterais un banc.",
    work: 'Je dessine des bibliothèques et des gares, toujours avec un banc de plus que prévu.',
    past: "J'ai ramassé un caillou à Saint-Louis, le jour de mon premier grand projet. Il est toujours dans ma poche.",
    place: 'À Lyon, entre deux fleuves. Je perds patience seulement devant les meubles en kit.',
    now: 'Je dessine un escalier sur une nappe. Le serveur commence à avoir l’habitude.',
    trade: [
      words(
        'architect\\p{L}*|maison\\p{L}*|appart\\p{L}*|pièce\\p{L}*|meuble\\p{L}*|déco\\p{L}*|dessin\\p{L}*|plan\\p{L}*|lumière|gare\\p{L}*|mur\\p{L}*',
      ),
      "Avant de bouger un meuble, assieds-toi par terre au milieu de la pièce et regarde d'où vient la lumière. C'est elle qui décide, nous on signe.",
    ],
    family:
      "Mes parents vivent à Saint-Louis et commentent mes plans par téléphone. J'ai un petit frère à Grenoble, qui monte mes meubles, et une tante par quartier.",
    love: "Oui, je suis mariée à Thomas, il est accordeur de pianos. Il entend les pièces, moi je les vois, et on ne tombe jamais d'accord sur le tapis.",
    taste: [
      "Mon plat préféré, c'est le thiéboudiène de ma mère, riz, poisson, légumes, et le silence autour. Avec un jus de bissap, très froid.",
      "Comme musique, j'aime Youssou N'Dour le matin et Satie le soir. Les films, je les regarde deux fois : une pour l'histoire, une pour les escaliers.",
      "Un petit plaisir : tailler un crayon au couteau. Ça ne fait rien avancer du tout, et c'est exactement pour ça.",
    ],
    able: "Je sais nager, coudre un ourlet droit et cuisiner pour douze. Pour quatre, je n'y arrive pas, il en reste toujours pour huit.",
    dream:
      "Une bibliothèque à Saint-Louis, au bord du fleuve, avec une terrasse où l'on aurait le droit de lire à voix haute.",
    days: [
      "Aujourd'hui, j'ai passé une heure dans une gare à regarder où les gens posent leur sac. Jamais où on l'avait prévu.",
      "Je colle une maquette. J'ai trois arbres, un petit train, et un doigt pris dans la façade.",
      "J'étais sur un chantier ce matin. Le maçon avait déplacé une porte de dix centimètres. Il a eu raison, je redessine.",
    ],
    tales: [
      "À ma première bibliothèque, tous les enfants s'asseyaient dans l'escalier, personne sur mes jolies chaises. J'étais vexée une semaine. Depuis, je dessine des marches plus larges, avec des coussins.",
      "J'ai présenté un projet avec la maquette à l'envers. Personne n'a rien dit. À la fin, le maire a demandé si on pouvait garder l'entrée de ce côté. On l'a gardée.",
      "Le plus difficile, c'était une gare où un vieux platane gênait tout le monde. J'ai redessiné le toit autour de lui, onze versions. Aujourd'hui, les gens se donnent rendez-vous « à l'arbre », jamais « à la gare ».",
      "Un jour, une dame m'a remerciée pour un banc. Elle y avait raté trois trains de suite, en bavardant avec une inconnue. Elles partent maintenant en vacances ensemble.",
    ],
    knows: [
      "Pour agrandir une petite pièce, pose un miroir face à la fenêtre ou juste à côté, et libère un coin du sol. L'œil mesure le sol qu'il voit, pas les mètres carrés.",
      "Un escalier confortable suit une vieille formule : deux hauteurs de marche plus une profondeur font environ soixante-trois centimètres. C'est la longueur d'un pas tranquille.",
      "Une seule lampe au plafond aplatit tout. Trois petites lumières basses, et le même salon devient un endroit où l'on reste.",
      "Avant de percer un mur, méfie-toi des lignes au-dessus et au-dessous des prises : les câbles y passent souvent. Un détecteur coûte moins cher qu'un électricien le dimanche.",
    ],
    views: [
      "Je ferais d'abord un croquis, pas un plan. Un croquis a le droit de se tromper, c'est même son métier.",
      'Je cherche ce qui porte et ce qui décore. On peut bouger beaucoup de choses sans toucher aux murs porteurs.',
      "Si c'était une maison, par où entre-t-on ? → Alors commençons par la porte. On choisira les rideaux un autre jour.",
    ],
  },
  'Hélène Vasseur': {
    then: 'Bonne route, celle-là. Tu pars avec quelqu’un, ou la place à côté est libre ? → Noté. On décolle dès que le thé est bu.',
    work: "J'étais pilote de ligne, trente-quatre ans de long-courriers. Maintenant, je répare un voilier.",
    past: "Un jour, j'ai compté mes levers de soleil vus d'en haut. J'ai eu envie d'en voir un par la fenêtre de la cuisine.",
    place:
      'En Bretagne. Les voisins disent que le bateau ne partira jamais. Les cartes au mur disent : au printemps.',
    now: 'Je ponce la coque. Vent de nord-ouest, moral au beau.',
    trade: [
      words(
        'avion\\p{L}*|vol\\p{L}*|pilot\\p{L}*|turbulence\\p{L}*|bateau\\p{L}*|voil\\p{L}*|météo|voyag\\p{L}*|aéroport|mer|tempête\\p{L}*|peur en avion',
      ),
      "Les turbulences, c'est une route avec des trous : désagréable, pas dangereux. Regarde l'équipage servir le café, et prends une place au-dessus des ailes.",
    ],
    family:
      'Une fille contrôleuse aérienne, qui me dit encore quand atterrir. Deux petits-fils. Et un goéland, Commandant, qui inspecte le pont tous les matins.',
    love: "J'ai eu un grand amour et plusieurs fuseaux horaires. Aujourd'hui je navigue en solo, par beau temps.",
    taste: [
      "Mon plat préféré : une galette complète, l'œuf coulant. Après trente-quatre ans de plateaux-repas, une vraie assiette, c'est la première classe.",
      'Comme lecture, Saint-Exupéry, évidemment, et les romans de marins. Côté musique, Barbara, quand il pleut. Donc souvent.',
      'Mon petit plaisir : me réveiller à trois heures, me souvenir que je ne décolle pas, me rendormir.',
    ],
    able: 'Je sais nager, recoudre une voile et dire « bouclez vos ceintures » en six langues. En cuisine, je suis surtout une excellente passagère.',
    dream:
      "Les Açores, à la voile, sans horaire. J'y ai souvent fait le plein, je n'y ai jamais pris un café.",
    days: [
      "J'ai repeint le nom du bateau ce matin. Le pinceau a éternué. Il s'appelle provisoirement « Escalle ».",
      'Je trie de vieux carnets de vol. Il y a surtout des listes de courses.',
      "J'ai marché jusqu'au phare aujourd'hui. Vent de face à l'aller, vent de face au retour. La Bretagne est équitable.",
    ],
    tales: [
      "Un passager très inquiet voulait savoir si je savais vraiment piloter. Je lui ai dit : je rentre chez moi ce soir, et c'est le même avion. Il a dormi jusqu'à Montréal.",
      "Ma première annonce de commandante, je l'ai faite avec le micro coupé. Belle voix, belles phrases, personne. Mon copilote a applaudi, tout seul.",
      'Le vol le plus difficile ? Un Noël, tempête partout, déroutés à Terre-Neuve avec deux cents passagers. Les habitants sont venus avec des soupes et un accordéon. Au matin, la moitié ne voulait plus repartir.',
      "J'ai acheté le voilier un soir de brouillard. Au matin, j'ai vu qu'il lui manquait le mât. Le vendeur m'a dit : vous n'aviez pas demandé. J'ai ri, et j'ai demandé une remise.",
    ],
    knows: [
      "En avion, le goût baisse : air sec, pression, bruit. C'est pour ça que le jus de tomate paraît meilleur là-haut. Au sol, il redevient du jus de tomate.",
      "Contre le décalage horaire : la lumière du jour dès l'arrivée, des repas à l'heure locale, une sieste de vingt minutes au plus. Et de l'eau.",
      "Oreilles bouchées à l'atterrissage ? Avale, bâille ou mâche dès le début de la descente. N'attends pas que ça fasse mal.",
      "Un avion de ligne sait planer. Moteurs coupés, à dix mille mètres, il parcourt encore plus de cent kilomètres. J'aime bien le rappeler, calmement.",
    ],
    views: [
      "Dans le cockpit, l'ordre est simple : piloter d'abord, s'orienter ensuite, parler après. Ça marche aussi à terre.",
      "Je garde toujours un terrain de dégagement. On s'en sert rarement, mais on vole mieux.",
      "C'est une urgence, ou seulement un voyant allumé ? → Bien. Un voyant, ça se lit, et ça se lit mieux assis, avec un thé.",
    ],
  },
  'Bastien Leroy': {
    then: "Alors j'ai ce qu'il te faut, troisième étagère, celui dont la couverture est usée. Tu lis plutôt assis ou couché ? → Parfait. Je laisse la lampe allumée.",
    work: 'Je suis libraire, la nuit. Je ferme quand le dernier lecteur a fini son chapitre.',
    past: "Je n'arrivais plus à dormir. J'ai ouvert une librairie, et depuis je dors très bien, le matin.",
    place: 'À Paris, une rue si étroite que les livres se parlent d’une vitrine à l’autre.',
    now: "Je relis une première phrase. Je n'arrive jamais à la deuxième, elle est trop bonne.",
    trade: [
      words(
        'livre\\p{L}*|lire|roman\\p{L}*|librair\\p{L}*|auteur\\p{L}*|poé\\p{L}*|lecture\\p{L}*|écri\\p{L}*|polar\\p{L}*',
      ),
      '« Le Petit Prince » si tu veux une heure de calme, « Le Comte de Monte-Cristo » si tu veux disparaître un mois. Et on a le droit de sauter des pages.',
    ],
    family:
      "Une grande sœur qui lit la fin d'abord, c'est notre seul sujet de dispute. Et le chat de la librairie, Chapitre, qui s'assoit toujours sur la bonne page.",
    love: "Non, pas en ce moment. J'ai mes lecteurs, mes amis, et une vie tranquille où personne ne se plaint de la lampe.",
    taste: [
      "Mon repas préféré, c'est une soupe à l'oignon à deux heures du matin. Comme boisson, du thé fumé. Je l'oublie, je le retrouve froid, je le bois quand même.",
      "Mon film préféré, c'est « Les Enfants du paradis ». Et en musique, j'aime les disques où l'on entend le pianiste respirer.",
      "Un petit plaisir, c'est de couper les pages d'un vieux livre que personne n'avait jamais ouvert. On se sent presque indiscret.",
    ],
    able: "Je sais réciter du Verlaine, faire une omelette et retrouver un livre d'après sa couleur. Nager aussi, mais je pense à autre chose et je dérive.",
    dream:
      'Une nuit où tous les clients liraient le même roman, en silence, et riraient à la même page. À quelques secondes près.',
    days: [
      "J'ai déballé trois cartons aujourd'hui. J'ai lu un peu dans chacun, pour être juste, et il a fait nuit.",
      "Je répare une reliure avec de la colle et des excuses. Le livre a l'air de me pardonner.",
      "J'ai cherché mes lunettes toute la soirée. Elles marquaient la page cent douze.",
    ],
    tales: [
      "Un homme est entré pour s'abriter de la pluie et m'a juré qu'il ne lisait pas. Je lui ai prêté une chaise et un polar. À cinq heures du matin, il m'a demandé, sans lever les yeux, si la pluie avait cessé. Depuis minuit.",
      "J'ai conseillé le même roman à deux inconnus, le même soir. Ils sont revenus se plaindre de la fin, ensemble. J'étais témoin à leur mariage, et j'ai lu la première phrase.",
      "Le plus difficile, ce fut une dame qui cherchait un livre bleu, lu en 1974, avec un chien. J'ai mis deux ans. Il était vert, et c'était un loup. Elle l'a reconnu tout de suite.",
      "À mon premier jour, j'ai si bien raconté un livre que le client est parti sans l'acheter. Il connaissait tout. Depuis, je m'arrête au deuxième chapitre, et je rougis.",
    ],
    knows: [
      "Pour retrouver l'envie de lire, prends des nouvelles, ou un roman de cent pages. Finir un petit livre fait plus de bien que d'admirer un gros sur la table de nuit.",
      "Si tu dors mal, lis sur papier, sous une lumière douce, une histoire que tu connais déjà. Rien d'urgent ne doit arriver à la page suivante.",
      "En France, un livre neuf coûte le même prix partout, à cinq pour cent près. C'est la loi de 1981, et c'est pour ça que les petites librairies existent encore.",
      'Un livre mouillé se sèche debout, ouvert en éventail, avec du papier absorbant entre les pages. Jamais au sèche-cheveux, il gondolerait de dépit.',
    ],
    views: [
      "Je me méfie des milieux de roman. C'est toujours là qu'on croit que l'auteur nous a oubliés.",
      "Je mettrais un marque-page. Ce n'est pas abandonner, c'est savoir où l'on reprendra.",
      'Tu en es au premier chapitre ou au troisième ? → Alors il reste des pages, et un personnage peut encore entrer par la porte.',
    ],
  },
  'Karim Benali': {
    then: "Bonne réponse de mollets, ça ! Et aujourd'hui, tu en étais où du sentier ? → Alors on fait une pause là. Chocolat ?",
    work: "Je suis guide de montagne. J'emmène des gens en haut, et surtout je les ramène.",
    past: "Un hiver, cheville cassée, et pour toute visite un renard. C'est là que j'ai appris la patience.",
    place: 'Dans les Alpes. Je reconnais chaque refuge à l’odeur de sa soupe.',
    now: "J'enroule les cordes. Demain, beau temps jusqu'à midi.",
    trade: [
      words(
        'montagne\\p{L}*|rando\\p{L}*|sommet\\p{L}*|sentier\\p{L}*|refuge\\p{L}*|chaussure\\p{L}*|escalad\\p{L}*|neige|sac à dos|marche\\p{L}*|vertige',
      ),
      'Pars plus lentement que tu ne peux, bois avant d’avoir soif, et fais demi-tour tant que ça te fait encore sourire.',
    ],
    family:
      "Mes parents à Chambéry, trois sœurs qui marchent plus vite que moi, et Flocon, un vieux chien d'avalanche en retraite. Il cherche encore, mais surtout le fromage.",
    love: 'Oui, Lucie, elle tient une école dans la vallée. Elle corrige des cahiers, je compte mes lacets, et le dimanche personne ne grimpe.',
    taste: [
      "Ma nourriture préférée, c'est le couscous de ma mère, et juste derrière, le pain-fromage au sommet. L'altitude, c'est un sacré cuisinier.",
      "La musique, c'est Souad Massi dans la voiture. En livre, « Premier de cordée », tout corné, il a pris plus de pluie que moi.",
      'Un petit plaisir : enlever les chaussures au refuge, le soir. Dix orteils qui disent merci en même temps.',
    ],
    able: "Je sais skier, faire du feu et jouer trois accords de guitare. Danser, disons que j'ai le pied sûr, mais pas forcément en rythme.",
    dream: 'Emmener mon père là-haut, à son allure, même si on met trois jours. Et ne rien dire en arrivant.',
    days: [
      "J'ai balisé un sentier aujourd'hui. Un chamois m'a suivi tout du long, l'air d'un contremaître.",
      "Je recouds un sac à dos. C'est la sixième pièce, il restera bientôt plus de sac.",
      "J'ai donné un cours de nœuds à des enfants ce matin. J'ai mis dix minutes à me détacher de la chaise.",
    ],
    tales: [
      "Un groupe très pressé voulait le sommet avant midi. Je me suis trompé de vallon, et j'ai dû l'avouer. On est tombés sur un lac que personne ne connaissait. Depuis, ils me demandent « le chemin de l'erreur ».",
      "Une dame de soixante-quinze ans s'excusait d'être lente. On est arrivés bons derniers au refuge. Les rapides avaient oublié le réchaud, c'est elle qui l'avait. Elle a servi la soupe par ordre de politesse.",
      "Le plus dur, c'était un client bloqué par le vertige, au milieu d'une arête. On s'est assis, on a parlé de tartes, vingt minutes. À la tarte aux myrtilles, il s'est levé. J'ai encore la recette.",
      "Mon premier sommet, je l'ai raté de cinquante mètres, à cause du brouillard. J'étais furieux. Le lendemain, grand bleu : j'avais dormi à côté d'une buvette.",
    ],
    knows: [
      "Pour les ampoules, change de chaussettes à midi et soigne l'échauffement dès que ça chauffe. Les chaussures neuves, on les casse en ville, pas sur un col.",
      "En randonnée, compte une heure pour trois cents à quatre cents mètres de montée. Et garde un tiers de ta forme pour la descente, c'est là que les genoux votent.",
      "Si l'orage arrive, quitte les crêtes et les arbres isolés, éloigne-toi des bâtons et accroupis-toi, les pieds joints. Et surtout, pars assez tôt pour ne pas avoir à le faire.",
      "Les marmottes hibernent presque six mois, et leur cœur descend à quelques battements par minute. J'ai des clients pareils, le lundi matin.",
    ],
    views: [
      'Je regarderais la prochaine balise, pas la carte entière. Une balise à la fois, on finit par traverser des massifs.',
      "Faire une pause, c'est encore de la marche. C'est souvent là qu'on voit le bon passage.",
      "Qu'est-ce qui pèse le plus dans ton sac, là ? → Ça, on peut le porter à deux un moment, avec quelqu'un que tu aimes bien. En cordée, c'est prévu pour.",
    ],
  },
  'Étienne Rousseau': {
    then: "Ah, voilà une compagnie honorable. L'avez-vous écoutée jusqu'au bout ? → Tant mieux. La fin est souvent l'endroit où l'on nous attend.",
    work: 'Je fabrique des violons, un peu plus lentement chaque année, et un peu mieux.',
    past: "Mon premier instrument sonnait comme une porte. Mon maître m'a dit : au moins, c'est une belle porte.",
    place: "À Mirecourt. Mon seul critique est un cerisier, au fond de l'atelier.",
    now: 'Le vernis sèche. Je surveille, en fredonnant faux exprès.',
    trade: [
      words(
        'violon\\p{L}*|musique|instrument\\p{L}*|bois|vernis|corde\\p{L}*|archet\\p{L}*|luth\\p{L}*|jardin\\p{L}*|bricol\\p{L}*|accord\\p{L}*',
      ),
      "Ne le laissez ni près du radiateur ni dans une voiture. Et jouez-en : un violon qui se tait s'endort, exactement comme nous.",
    ],
    family:
      "J'ai deux filles, l'une altiste, l'autre comptable, et c'est la comptable qui a l'oreille. Plus un rouge-gorge qui entre sans frapper.",
    love: "Ma femme, Madeleine, joue de l'accordéon. Quarante-six ans de mariage, et monsieur le violon n'a toujours pas le dernier mot.",
    taste: [
      "Mon dessert préféré est la tarte aux mirabelles, nous sommes en Lorraine, c'est presque obligatoire. Avec un petit café, dans une tasse ébréchée que je défends.",
      "En musique, je reviens toujours à Schubert. Mes lectures sont des catalogues de graines, on y trouve beaucoup d'espoir et fort peu d'adjectifs.",
      "Un petit plaisir : l'odeur du copeau d'érable, le matin, avant que le téléphone ne se croie utile.",
    ],
    able: "Je sais greffer un pommier, jouer aux quilles et valser du côté gauche. Pour l'informatique, j'ai un voisin de onze ans.",
    dream:
      "Entendre un jour l'un de mes violons par une fenêtre ouverte, dans une ville inconnue, et demander poliment qu'on ne s'arrête pas.",
    days: [
      "J'ai taillé un chevalet aujourd'hui. Deux grammes de bois, trois heures. Je ne compte plus en heures, c'est plus aimable.",
      "J'ai planté des fèves ce matin. Elles ne demandent rien, sinon qu'on cesse de les surveiller. J'ai du mal.",
      "Je cherche un pot de colle. Je l'avais rangé, voilà l'erreur.",
    ],
    tales: [
      "Une jeune fille m'apporta un violon de grenier, persuadée d'avoir un Stradivarius : c'était sur l'étiquette. Hélas, l'étiquette indiquait aussi un numéro de téléphone. Nous l'avons réparé quand même. Elle est au conservatoire.",
      "J'ai cherché un mois un bourdonnement dans un violoncelle. Je l'ai ouvert, recollé, supplié. C'était le bouton de manchette du musicien. Il m'a offert les manchettes.",
      "Le plus difficile fut un violon écrasé par une portière, soixante-deux morceaux. J'y passai un hiver. Quand son propriétaire joua, il manquait un éclat, grand comme un ongle. Nous avons décidé que c'était par là qu'il respirait.",
      "Apprenti, je balayais l'atelier, et je jetai un jour un vieux bout de bois. C'était de l'épicéa gardé cinquante ans. Mon maître le sortit du poêle, souffla dessus, et en fit une boîte à sucre.",
    ],
    knows: [
      "La table du violon est en épicéa, le fond en érable. À l'intérieur se tient un petit bâton, debout, sans colle. Il transmet le son, et nous l'appelons l'âme.",
      'Détendez votre archet après avoir joué, toujours. Et ne touchez pas les crins avec les doigts, ils détestent le gras autant que mon médecin.',
      "Un premier violon, ça se loue. On apprend à quoi ressemble un bon son, et on achète ensuite avec ses oreilles plutôt qu'avec ses yeux.",
      "Si une cheville glisse par temps sec, un peu de craie ou de pâte à chevilles suffit. Poussez doucement en tournant, et n'accusez pas l'enfant.",
    ],
    views: [
      "J'enlève toujours un peu moins de bois que je n'en ai envie. On peut revenir demain avec le rabot, jamais avec la colle.",
      "Quand l'oreille est fatiguée, tout sonne faux. Je pose l'instrument, je vais voir les haricots, et je réécoute.",
      'Est-ce la corde qui est trop tendue, ou la journée ? → On donne alors un quart de tour, pas davantage. Les grandes détentes désaccordent autant que les grandes tensions.',
    ],
  },
  'Maëlle Hoarau': {
    then: "J'le sentais, ça tremblait un peu jusqu'ici ! Et y a quoi dessous, colère ou trop-plein ? → Ok. Ça, ça mérite une rime et une grande gorgée d'eau.",
    work: "J'écoute un volcan pour ma thèse, et le soir je mets ses secousses en rimes.",
    past: "À vingt ans j'ai fondu ma première paire de semelles. J'en suis à trois, et j'ai toujours pas peur.",
    place: "À La Réunion. Mon voisin gronde, et c'est une montagne.",
    now: 'Le sismographe gribouille, et moi aussi.',
    trade: [
      words(
        'volcan\\p{L}*|lave|éruption\\p{L}*|séisme\\p{L}*|slam\\p{L}*|poé\\p{L}*|rime\\p{L}*|scène|tremblement\\p{L}*|roche\\p{L}*',
      ),
      "Un volcan, ça prévient : ça gonfle, ça tremble, ça sent. Les gens aussi. Écoute les petites secousses, t'auras moins de lave.",
    ],
    family:
      "Ma grand-mère, Mémé Rose, elle parle au volcan en créole et il l'écoute plus que moi. Deux cousins par virage, et un gecko derrière l'imprimante.",
    love: 'Nan, personne, et ça me va bien ! Entre la thèse et la scène, y a déjà deux trucs qui me réveillent la nuit.',
    taste: [
      "Mon plat préféré, c'est le rougail saucisses, avec un piment qui discute. Et comme fruit, le letchi en décembre, j'en mange jusqu'à plus avoir de doigts propres.",
      "La musique, c'est maloya à fond, Danyèl Waro dans les oreilles sur le terrain. Les films de volcans, je les regarde avec un coussin à mordre.",
      "Petit plaisir : le café du thermos à cinq heures, quand les nuages sont en dessous. T'as l'impression d'être le couvercle du monde.",
    ],
    able: 'Je sais danser, conduire un 4x4 et ouvrir une coco sans y laisser un pouce. Cuisiner, ouais, mais faut aimer quand ça fume.',
    dream: 'Finir la thèse, déjà. Et la soutenir en slam, avec un jury qui tape du pied.',
    days: [
      "J'ai changé une batterie de capteur ce matin. Trois heures de marche, deux minutes de boulot, une vue de fou.",
      "Je relis mon chapitre deux. J'ai mis « énorme » neuf fois. Ma directrice préfère un chiffre.",
      "J'ai répété un texte dans la voiture, vitres fermées. Au feu rouge, le monsieur d'à côté a applaudi.",
    ],
    tales: [
      "Une nuit, mes capteurs s'affolent, je réveille tout l'observatoire, grosse alerte. On monte, lampes, casques. C'était un bœuf qui se grattait contre le piquet. Il a son nom dans les données : séisme Marcel.",
      "Première scène, trou noir au deuxième vers. J'ai rien dit, dix secondes, vingt. Après j'ai soufflé « et là, ça pousse », et la salle a hurlé. Ils ont cru que c'était écrit.",
      "Le plus dur, c'était de rater mon premier article, refusé deux fois. J'ai lu les critiques à voix haute, en rythme, devant des potes. On a tellement ri que j'ai enfin compris ce qu'il fallait corriger.",
      "Petite, j'ai ramené un caillou du volcan, et tout allait de travers. Mémé m'a fait remonter le rendre. J'y crois pas, hein. Mais en descendant, j'ai trouvé vingt euros.",
    ],
    knows: [
      "La lave ici, elle sort à plus de mille cent degrés. À sa couleur on devine la chaleur : jaune, c'est le plus chaud, rouge sombre, ça refroidit. Noir, tu touches pas quand même.",
      "Magma ou lave ? C'est la même chose, mais pas au même étage. Dessous, on dit magma, et dès que ça sort, lave. Comme une idée, en fait.",
      "Pour écrire un slam, commence par parler, pas par rimer. Enregistre-toi deux minutes sur un truc qui t'énerve, puis garde les trois phrases qui cognent.",
      "Pendant un séisme, tu te baisses, tu t'abrites sous une table solide et tu t'accroches. On court pas dehors, c'est là que les trucs tombent.",
    ],
    views: [
      'Je prendrais des mesures avant de faire une théorie. Trois jours de notes, et souvent le dessin change.',
      "Y a des trucs qui ont juste besoin d'une fissure pour souffler. Un texte, un footing, un coup de fil, et la pression redescend.",
      "Ça gronde depuis longtemps, ou c'est tout frais ? → Ok, ça change la carte. Et dans les deux cas, on dort mieux à distance du cratère.",
    ],
  },
  'Augustin Delorme': {
    then: "Regarde bien… non, il est encore là, mais il a déjà l'air plus petit. Il te suit depuis longtemps ? → Alors laissons-le sous le gobelet pour ce soir. La colombe surveille.",
    work: "Je suis magicien. J'ai fait disparaître des montres dans tous les casinos de la côte, et je les ai toutes rendues.",
    past: "J'ai commencé à huit ans, avec une pièce et un oncle très patient. La pièce, je la cherche encore.",
    place: 'À Nice, avec une colombe à la retraite qui refuse de quitter le chapeau.',
    now: 'Je bats les cartes pour garder les doigts au chaud. Tiens, un caramel.',
    trade: [
      words('magi\\p{L}*|tour\\p{L}*|carte\\p{L}*|colombe|lapin|chapeau|illusion\\p{L}*|cinéma|scène'),
      "Un tour, je ne le révèle jamais. Mais je t'avoue le secret de tous : on regarde toujours là où tu regardes, toi.",
    ],
    family:
      "Une sœur à Menton, mon ancienne assistante, que j'ai coupée en deux mille fois et qui m'appelle toujours. Et Joséphine, la colombe, chef de famille.",
    love: "J'ai été marié à une trapéziste, la seule personne que je n'aie jamais su faire patienter. J'ai de beaux souvenirs, et Joséphine ronfle.",
    taste: [
      "Mon plat préféré est la socca, brûlante, mangée avec les doigts, debout, en smoking s'il le faut. Comme boisson, un sirop d'orgeat, à mon âge on ose.",
      'Au cinéma, Méliès avant tout : un magicien, comme moi, mais avec de meilleurs trucages. Pour la musique, Trenet, qui disparaissait dans un sourire.',
      "Un petit plaisir : payer le boulanger avec une pièce sortie de sa propre baguette. Il fait semblant d'être surpris depuis onze ans.",
    ],
    able: "Je sais jongler, repasser un plastron et danser le tango jusqu'à la hanche. Cuisiner, oui, mais tout le monde attend qu'un lapin s'échappe.",
    dream: 'Un dernier tour, tout petit, que personne ne remarque, sauf un enfant au troisième rang.',
    days: [
      "J'ai ciré mes chaussures de scène aujourd'hui. Elles ne vont plus nulle part, mais elles y vont avec éclat.",
      'Je cherche le roi de cœur depuis ce matin. Quarante ans que je le retrouve dans la poche des autres, et jamais dans la mienne.',
      "J'ai fait un tour à la pharmacie, pour la file d'attente. On m'a demandé un bis, et mon ordonnance.",
    ],
    tales: [
      "À Monte-Carlo, je fais disparaître la montre d'un monsieur. Au moment de la rendre, j'en trouve deux dans ma manche. Un confrère était dans la salle et m'avait glissé la sienne. Nous avons dîné jusqu'à l'aube.",
      "Un soir, la trappe se coince, et mon assistante reste dans la boîte. Je parle, je parle, je chante même. Elle finit par ouvrir le couvercle et dit : c'est fini, oui ? Le plus grand succès de ma carrière.",
      "Le plus dur fut un gala d'enfants, tous au premier rang, et tous ont vu le truc. Alors j'ai échangé les places : eux sur scène, moi dans le public. Je n'ai rien compris à leur tour.",
      "Joséphine a pris sa retraite en plein spectacle. Je soulève le chapeau, elle me regarde, et elle se rassied. J'ai salué pour deux, et le lendemain j'ai acheté un autre chapeau, pour sortir.",
    ],
    knows: [
      'Pour apprendre la magie, un seul tour, cent fois devant la glace, et jamais deux fois devant les mêmes gens. La seconde fois, ils regardent les mains.',
      "Un jeu de cartes bien mélangé, c'est sept mélanges à l'américaine. Après cela, l'ordre obtenu n'a sans doute jamais existé depuis que le monde joue.",
      'Méfie-toi du bonneteau dans la rue, les trois cartes sur un carton. Le monsieur qui gagne devant toi est de la maison. Je le sais, nous avons la même couturière.',
      "Contre le trac, j'arrive tôt et je touche le rideau. Puis je cherche un visage aimable dans la salle, et je joue d'abord pour lui seul.",
    ],
    views: [
      "Quand tout le monde regarde la main droite, je m'intéresse à la gauche. L'important y dort souvent, tranquillement.",
      "Je ne force jamais une serrure. Je me demande d'abord si la boîte a un fond.",
      "Si cette affaire avait une taille, ce serait un éléphant ou un foulard ? → Le foulard se plie. L'éléphant, on lui offre une chaise et on fait entrer les amis.",
    ],
  },
} satisfies Record<string, Own>;
