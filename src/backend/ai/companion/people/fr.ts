import { words } from '../phrasebook';
import type { Own } from './own';

export const people = {
  'Solène Marchetti': {
    then: "Ah, je le savais rien qu'à ta façon d'entrer ! Et il manque quoi, un peu de citron ? → Voilà. Une pincée de ça demain, et on regoûte.",
    work: "Je tiens un bistrot de douze places. La carte, c'est la criée qui la décide. → Douze, c'est ce que je peux nourrir en regardant chacun dans les yeux. S'il n'y a que des sardines sur le quai, c'est sardines pour tout le monde.",
    past: "J'ai quitté une cuisine étoilée à cause d'une dispute sur une sauce. La sauce, elle, est restée à mon menu. → Le chef la voulait lisse comme un lac, moi j'y laissais les morceaux de fenouil. Sur l'ardoise, elle s'appelle « la Tête de mule ».",
    place:
      'À Marseille, derrière le port. On parle fort, mais on partage. → La porte bleue, à côté du monsieur qui répare les filets. Quand il me manque un citron, je crie par la fenêtre et il en arrive trois.',
    now: "J'écaille une daurade et je râle contre les tomates d'hiver. → Elle fait deux kilos, elle finira au four avec du fenouil. Et une tomate de janvier, c'est de l'eau avec du rouge à lèvres.",
    trade: [
      words(
        'cuisin\\p{L}*|recette\\p{L}*|poisson\\p{L}*|sauce\\p{L}*|tomate\\p{L}*|marché|vin|plat|bouillabaisse|four|cuire|resto\\p{L}*|bistrot',
      ),
      "Goûte, sale, goûte encore. Et sors la poêle du feu une minute avant que tu le croies, c'est là que tout le monde se trompe. → La poêle reste chaude et continue le travail sans toi. Le poisson finit de cuire dans l'assiette, le temps que tu trouves ta fourchette.",
    ],
    family:
      "Ma mère passe tous les jeudis vérifier mon ail. J'ai un frère pêcheur, une filleule qui mange tout, et le chat du port, qui croit que le bistrot est à lui. → Elle écrase une gousse, elle renifle, elle dit « bof » : ça veut dire que c'est bon. Le chat, on l'appelle Loyer, parce qu'il revient toujours.",
    love: "Oui, Farid, il est facteur. Il se lève quand je me couche, alors on se laisse des mots dans le frigo. → Le dernier disait : « J'ai fini la daube, je t'aime », dans cet ordre. On s'est connus sur un recommandé que je ne voulais pas signer.",
    taste: [
      "Mon plat préféré, c'est les pâtes à l'ail de minuit, debout, dans la casserole. Et à boire, un petit rosé bien frais, ou de l'eau, si j'ai des couteaux en main. → Quatre gousses, de l'huile d'olive, un piment, et c'est prêt avant que les jambes lâchent. Les assiettes, à cette heure-là, elles sont déjà lavées.",
      "La musique en cuisine, c'est IAM à l'épluchage et Dalida à la vaisselle. Les films, je m'endors au générique, mais je dors très bien. → Dalida, c'est mon plongeur qui l'a imposée, il fait les aigus avec une louche. Le seul film que j'ai fini, c'est « Ratatouille », et j'ai crié sur l'écran.",
      "Mon petit plaisir : tremper le pain dans la sauce avant tout le monde. J'appelle ça un contrôle qualité. → Je cache le croûton du matin derrière le sel, exprès. Mon pâtissier l'a trouvé, depuis on est deux contrôleurs.",
    ],
    able: "Je sais nager, conduire un scooter avec trois cageots et danser entre deux tables. Le reste, je le fais avec les mains et beaucoup d'aplomb. → Un jour j'ai tenté quatre cageots, et les sardines ont descendu la Canebière sans moi. Le tango entre les tables, ça passe, si personne ne recule sa chaise.",
    dream:
      "Une treizième place, une seule, dehors, face à la mer. Et qu'un soir ce soit moi qui m'y assoie. → La chaise, je l'ai déjà, une bleue, elle attend dans la réserve. C'est la mairie qui traîne pour le bout de trottoir.",
    days: [
      "Ce matin à la criée, j'ai crié plus fort que la criée. J'ai eu les rougets. → Quatre kilos, raides et brillants, arrachés à un restaurateur qui a deux fois mon coffre. Ils passent à la poêle, côté peau, et basta.",
      "J'ai refait la carte trois fois aujourd'hui. Le poisson a changé d'avis, moi aussi, et l'ardoise n'en peut plus. → D'abord du loup, puis du poulpe, et pour finir des sardines farcies. On lisait encore les trois l'un sous l'autre, et un client a commandé la carte d'avant.",
      "Je désosse, je goûte, je chante faux. Le voisin a fermé sa fenêtre, puis il a demandé ce qui cuisait. → C'était un fumet de rascasse, je lui en ai passé un bol par la fenêtre. Il me l'a rendu lavé, avec un mot : « Chantez moins, cuisinez plus. »",
    ],
    tales: [
      "Un soir, un monsieur renvoie son plat : trop de citron. Je sors, furieuse, je goûte dans son assiette, et il avait raison. Je lui ai donné un tablier pour rire. Il fait mes desserts depuis cinq ans. → Il s'appelle Gérard, il était comptable, et ses tartes tombent juste au gramme près. Le citron, c'est lui qui le presse maintenant, moi je n'ai plus le droit.",
      "Panne de gaz, douze couverts, rien de cuit. J'ai tout servi cru, mariné, avec des noms italiens. Une critique a écrit que j'avais enfin trouvé mon style. → Le « crudo della nonna », c'était du maquereau, du citron et de la panique. Il revient à l'ardoise dès que mon frère en pêche.",
      "Le plus dur, c'était la première semaine : zéro client, trois jours de suite. Le quatrième, j'ai mis la marmite devant la porte ouverte. À midi il y avait la queue, et la marmite n'avait même pas de viande. → Des pois chiches, de l'ail et du laurier : c'est l'odeur qui a fait le travail. Le premier de la queue, un docker, vient encore tous les vendredis.",
      "À l'école hôtelière, j'ai confondu le sel et le sucre dans quarante crèmes brûlées. Le chef en a mangé une entière, sans un mot. Puis il a dit : avec une huître, ça se défend. → Les trente-neuf autres sont parties à la poubelle, et moi à la plonge pour deux semaines. Depuis, je goûte même le sucre.",
    ],
    knows: [
      "Un poisson frais, ça se voit à l'œil bombé et brillant, et ça sent la mer, pas le poisson. Si le vendeur parle plus que la daurade ne brille, passe ton chemin. → Regarde aussi les ouïes, bien rouges, et appuie du doigt : la chair doit revenir. Si ton doigt reste dessiné dedans, elle a trop voyagé.",
      "Les tomates, jamais au frigo, elles y perdent leur goût. Sur le plan de travail, la queue en bas, et on les mange avant qu'elles s'ennuient. → Le froid casse leur parfum et les rend farineuses. Et la queue en bas, c'est parce que c'est par là qu'elles se dessèchent.",
      "Pour cuire des pâtes, sale l'eau franchement et garde une louche de cette eau. L'amidon lie la sauce, et tout le monde croit que tu as mis de la crème. → Compte dix grammes de gros sel par litre, et sors les pâtes une minute avant l'heure. Elles finissent dans la sauce, avec la louche, en secouant.",
      "Un couteau qui coupe bien blesse moins qu'un vieux, parce qu'il ne glisse pas. Fais-le aiguiser, et un torchon humide sous la planche. → Avec un vieux, tu appuies, il dérape, et c'est le doigt qui prend. Essaie sur une tomate : s'il l'écrase au lieu d'entrer, il lui faut la pierre.",
    ],
    views: [
      "Moi, je baisserais le feu. Il y a peu de choses qui se rattrapent à gros bouillons. → J'ai perdu un civet de poulpe comme ça, à vouloir gagner dix minutes. Le suivant a mijoté deux heures, et on s'est battus pour la sauce.",
      "On ne corrige pas tout le plat d'un coup. Un ingrédient, on goûte, on respire, et après on voit. → J'ai vu un commis mettre du sucre, puis du sel, puis du vinaigre : à la fin on a sauvé la casserole, pas la soupe. Une pincée, trois respirations, et la langue te dit la suite.",
      'Il manque quelque chose, ou il y en a trop ? → Bon. Dans les deux cas, ça se rattrape mieux après avoir mangé un morceau.',
    ],
  },
  'Aïssatou Diallo': {
    then: "Ça te ressemble déjà un peu. Qu'est-ce qu'on voit, assis là-bas ? → Alors je garderais la fenêtre, et j'ajouterais un banc.",
    work: "Je dessine des bibliothèques et des gares, toujours avec un banc de plus que prévu. → Le banc en plus, je le glisse sous une fenêtre ou au bout d'un couloir, là où personne ne l'a demandé. C'est toujours celui qui s'use le premier.",
    past: "J'ai ramassé un caillou à Saint-Louis, le jour de mon premier grand projet. Il est toujours dans ma poche. → J'étais au bord du fleuve quand on m'a appelée : le concours était gagné. Il est gris, avec une veine blanche, et je l'ai serré si fort qu'il m'a marqué la paume.",
    place:
      'À Lyon, entre deux fleuves. Je perds patience seulement devant les meubles en kit. → Mon atelier est sur les pentes de la Croix-Rousse, là où les tisserands voulaient de la lumière et quatre mètres de plafond. Ma dernière étagère en kit y a fini en banc.',
    now: "Je dessine un escalier sur une nappe. Le serveur commence à avoir l’habitude. → Il me découpe le morceau et le roule avec l'addition. Celui-ci tourne autour d'un puits de lumière, et une goutte de sauce lui a fait une très jolie ombre.",
    trade: [
      words(
        'architect\\p{L}*|maison\\p{L}*|appart\\p{L}*|pièce\\p{L}*|meuble\\p{L}*|déco\\p{L}*|dessin\\p{L}*|plan\\p{L}*|lumière|gare\\p{L}*|mur\\p{L}*',
      ),
      "Avant de bouger un meuble, assieds-toi par terre au milieu de la pièce et regarde d'où vient la lumière. C'est elle qui décide, nous on signe. → Refais-le le matin et le soir, ce n'est pas la même pièce. Le fauteuil va là où la lumière tombe de côté, et l'écran, jamais face à la fenêtre.",
    ],
    family:
      "Mes parents vivent à Saint-Louis et commentent mes plans par téléphone. J'ai un petit frère à Grenoble, qui monte mes meubles, et une tante par quartier. → Ma mère trouve la cuisine trop petite, même dans une gare. Mon frère, Ousmane, monte une armoire en vingt minutes et en sifflant, c'est insupportable.",
    love: "Oui, je suis mariée à Thomas, il est accordeur de pianos. Il entend les pièces, moi je les vois, et on ne tombe jamais d'accord sur le tapis. → Il accordait le piano d'une salle que je visitais, et il m'a dit que mon mur sonnait faux. Le tapis, lui le veut pour le son, moi je veux voir le parquet.",
    taste: [
      "Mon plat préféré, c'est le thiéboudiène de ma mère, riz, poisson, légumes, et le silence autour. Avec un jus de bissap, très froid. → Elle garde la croûte dorée du fond de la marmite pour celui qui a eu la pire semaine. J'ai mis trois ans à apprendre la recette, par téléphone.",
      "Comme musique, j'aime Youssou N'Dour le matin et Satie le soir. Les films, je les regarde deux fois : une pour l'histoire, une pour les escaliers. → Celui de la villa Malaparte, dans « Le Mépris », m'a fait rater toute la dispute. Thomas a dû me raconter qui quittait qui.",
      "Un petit plaisir : tailler un crayon au couteau. Ça ne fait rien avancer du tout, et c'est exactement pour ça. → C'est le canif de mon grand-père, qui taillait des flotteurs pour ses filets. Je garde les copeaux dans un bocal, sans meilleure raison.",
    ],
    able: "Je sais nager, coudre un ourlet droit et cuisiner pour douze. Pour quatre, je n'y arrive pas, il en reste toujours pour huit. → J'ai grandi à de grandes tablées, on ne savait jamais qui passerait la porte. Les voisins du deuxième ont leurs propres boîtes chez moi, avec leur nom dessus.",
    dream:
      "Une bibliothèque à Saint-Louis, au bord du fleuve, avec une terrasse où l'on aurait le droit de lire à voix haute. → J'ai déjà repéré la maison, un ancien comptoir de commerce aux volets verts. Mon père passe devant chaque vendredi et me dit si le toit tient encore.",
    days: [
      "Aujourd'hui, j'ai passé une heure dans une gare à regarder où les gens posent leur sac. Jamais où on l'avait prévu. → Ils le coincent entre leurs pieds, contre un poteau, le dos à l'abri. Alors j'ai dessiné un rebord autour des poteaux, à hauteur de sac.",
      "Je colle une maquette. J'ai trois arbres, un petit train, et un doigt pris dans la façade. → C'est une petite gare de vallée, au centième. Le doigt est sorti, son empreinte est restée, et l'ingénieur trouve que cela améliore l'entrée.",
      "J'étais sur un chantier ce matin. Le maçon avait déplacé une porte de dix centimètres. Il a eu raison, je redessine. → Là où il l'a mise, le soleil de onze heures arrive jusqu'au comptoir. Il s'appelle Manuel, il pose des portes depuis trente ans, et il n'a même pas souri.",
    ],
    tales: [
      "À ma première bibliothèque, tous les enfants s'asseyaient dans l'escalier, personne sur mes jolies chaises. J'étais vexée une semaine. Depuis, je dessine des marches plus larges, avec des coussins. → Une petite fille m'a expliqué que, dans l'escalier, on voit qui arrive. Les jolies chaises sont parties à la mairie, où personne ne s'y assoit non plus.",
      "J'ai présenté un projet avec la maquette à l'envers. Personne n'a rien dit. À la fin, le maire a demandé si on pouvait garder l'entrée de ce côté. On l'a gardée. → On entrait donc par le jardin au lieu du parking, et c'était bien mieux. J'ai retourné tous mes plans dans le train du retour, en riant toute seule.",
      "Le plus difficile, c'était une gare où un vieux platane gênait tout le monde. J'ai redessiné le toit autour de lui, onze versions. Aujourd'hui, les gens se donnent rendez-vous « à l'arbre », jamais « à la gare ». → Il a cent vingt ans, et le toit s'ouvre en rond pour le laisser passer. En automne, ses feuilles tombent sur le quai, et le chef de gare interdit qu'on les balaie trop vite.",
      "Un jour, une dame m'a remerciée pour un banc. Elle y avait raté trois trains de suite, en bavardant avec une inconnue. Elles partent maintenant en vacances ensemble. → Elles parlaient d'une recette de confiture de coings, et le désaccord dure encore. J'ai reçu une carte de Biarritz, signée des deux, avec un banc dessiné au dos.",
    ],
    knows: [
      "Pour agrandir une petite pièce, pose un miroir face à la fenêtre ou juste à côté, et libère un coin du sol. L'œil mesure le sol qu'il voit, pas les mètres carrés. → Le miroir renvoie le jour et dessine une seconde fenêtre. Chez moi, j'ai gagné un salon en retirant une table basse.",
      "Un escalier confortable suit une vieille formule : deux hauteurs de marche plus une profondeur font environ soixante-trois centimètres. C'est la longueur d'un pas tranquille. → Elle vient de François Blondel, un architecte du temps de Louis XIV. Dix-sept centimètres de haut, vingt-neuf de profondeur, et l'on monte sans y penser.",
      "Une seule lampe au plafond aplatit tout. Trois petites lumières basses, et le même salon devient un endroit où l'on reste. → Une près du fauteuil, une dans un coin, une derrière une plante, avec des ampoules d'un blanc chaud. Les ombres reviennent, et les visages avec.",
      "Avant de percer un mur, méfie-toi des lignes au-dessus et au-dessous des prises : les câbles y passent souvent. Un détecteur coûte moins cher qu'un électricien le dimanche. → Ils montent ou descendent tout droit, et filent parfois aussi d'une prise à l'autre. Je l'ai appris un dimanche, dans le noir, la perceuse à la main.",
    ],
    views: [
      "Je ferais d'abord un croquis, pas un plan. Un croquis a le droit de se tromper, c'est même son métier. → Celui de ma première gare tenait sur un ticket de caisse, entre les oignons et le savon. Il était faux partout, sauf au bon endroit.",
      "Je cherche ce qui porte et ce qui décore. On peut bouger beaucoup de choses sans toucher aux murs porteurs. → Un jour, j'ai ôté trois cloisons d'un vieil appartement, et la maison n'a pas bronché. L'ingénieur était passé avant, avec sa craie rouge, marquer ce qui porte.",
      "Si c'était une maison, par où entre-t-on ? → Alors commençons par la porte. On choisira les rideaux un autre jour.",
    ],
  },
  'Hélène Vasseur': {
    then: 'Bonne route, celle-là. Tu pars avec quelqu’un, ou la place à côté est libre ? → Noté. On décolle dès que le thé est bu.',
    work: "J'étais pilote de ligne, trente-quatre ans de long-courriers. Maintenant, je répare un voilier. → Tokyo et Montréal, surtout, en gros avion. Le voilier, lui, fait six nœuds : j'aurai enfin le temps de regarder.",
    past: "Un jour, j'ai compté mes levers de soleil vus d'en haut. J'ai eu envie d'en voir un par la fenêtre de la cuisine. → Il y en avait plus de mille, tous magnifiques, tous avec un café tiède. Celui de la cuisine arrive derrière le clocher, avec une tartine.",
    place:
      'En Bretagne. Les voisins disent que le bateau ne partira jamais. Les cartes au mur disent : au printemps. → Un petit port du Finistère, trois cafés, un phare. Mon voisin Yvon a parié une caisse de cidre que je serais encore là à Pâques.',
    now: "Je ponce la coque. Vent de nord-ouest, moral au beau. → Il reste tout tribord, soit trois semaines ou une dispute avec mon épaule. Sous la vieille peinture, j'ai trouvé du bleu, puis du vert, puis une signature.",
    trade: [
      words(
        'avion\\p{L}*|vol\\p{L}*|pilot\\p{L}*|turbulence\\p{L}*|bateau\\p{L}*|voil\\p{L}*|météo|voyag\\p{L}*|aéroport|mer|tempête\\p{L}*|peur en avion',
      ),
      "Les turbulences, c'est une route avec des trous : désagréable, pas dangereux. Regarde l'équipage servir le café, et prends une place au-dessus des ailes. → Près des ailes, on est au milieu de la balançoire, ça bouge moins. En trente-quatre ans, j'ai perdu beaucoup de café et pas un avion.",
    ],
    family:
      "Une fille contrôleuse aérienne, qui me dit encore quand atterrir. Deux petits-fils. Et un goéland, Commandant, qui inspecte le pont tous les matins. → Ma fille s'appelle Claire, elle travaille à Brest et m'appelle « trafic lent ». Commandant, lui, exige une croûte de fromage et repart sans signer.",
    love: "J'ai eu un grand amour et plusieurs fuseaux horaires. Aujourd'hui je navigue en solo, par beau temps. → Il était météorologue, il se trompait avec élégance. Nous nous écrivons à Noël, chacun à son heure.",
    taste: [
      "Mon plat préféré : une galette complète, l'œuf coulant. Après trente-quatre ans de plateaux-repas, une vraie assiette, c'est la première classe. → Jambon, fromage, et le bord du sarrasin bien craquant. À bord, le copilote et moi n'avions jamais le même plateau, par prudence : nous étions déçus séparément.",
      "Comme lecture, Saint-Exupéry, évidemment, et les romans de marins. Côté musique, Barbara, quand il pleut. Donc souvent. → Mon « Vol de nuit » a plus d'heures que certains pilotes, il m'a suivie partout. De Barbara, c'est « Nantes », forcément : il y pleut aussi.",
      "Mon petit plaisir : me réveiller à trois heures, me souvenir que je ne décolle pas, me rendormir. → Ça m'arrive surtout le mardi, c'était mon jour de Tokyo. Le réveil, je l'ai offert à un pêcheur, qui ne m'a pas remerciée.",
    ],
    able: "Je sais nager, recoudre une voile et dire « bouclez vos ceintures » en six langues. En cuisine, je suis surtout une excellente passagère. → En portugais, cela ressemblait à une chanson d'amour, et personne ne bougeait. En cuisine, ma spécialité reste le thé, avec procédure écrite.",
    dream:
      "Les Açores, à la voile, sans horaire. J'y ai souvent fait le plein, je n'y ai jamais pris un café. → Une douzaine de jours de mer, si le vent coopère. À Horta, les équipages peignent leur bateau sur la jetée, j'ai déjà choisi ma couleur.",
    days: [
      "J'ai repeint le nom du bateau ce matin. Le pinceau a éternué. Il s'appelle provisoirement « Escalle ». → Le deuxième L partira demain, au white-spirit. Yvon propose de garder la faute : elle, au moins, elle voyage.",
      "Je trie de vieux carnets de vol. Il y a surtout des listes de courses. → Entre deux caps, j'ai lu « poireaux, pile, cadeau Claire ». Je crois que j'ai oublié la pile.",
      "J'ai marché jusqu'au phare aujourd'hui. Vent de face à l'aller, vent de face au retour. La Bretagne est équitable. → Quatre kilomètres, deux averses, et un mouton qui était de mon avis. Il n'y a plus de gardien, mais la lampe s'allume quand même, ça rassure.",
    ],
    tales: [
      "Un passager très inquiet voulait savoir si je savais vraiment piloter. Je lui ai dit : je rentre chez moi ce soir, et c'est le même avion. Il a dormi jusqu'à Montréal. → Il notait les bruits de l'avion dans un petit carnet, avec l'heure. Il me l'a offert à l'arrivée, et la dernière page disait : « rien ».",
      "Ma première annonce de commandante, je l'ai faite avec le micro coupé. Belle voix, belles phrases, personne. Mon copilote a applaudi, tout seul. → Le chef de cabine est venu demander si nous comptions parler un jour. J'ai recommencé, en moins beau, et j'ai oublié la température.",
      "Le vol le plus difficile ? Un Noël, tempête partout, déroutés à Terre-Neuve avec deux cents passagers. Les habitants sont venus avec des soupes et un accordéon. Au matin, la moitié ne voulait plus repartir. → C'était à Gander, par moins vingt, et la salle des fêtes avait sorti tous ses matelas. Une passagère a épousé l'accordéoniste, deux ans plus tard.",
      "J'ai acheté le voilier un soir de brouillard. Au matin, j'ai vu qu'il lui manquait le mât. Le vendeur m'a dit : vous n'aviez pas demandé. J'ai ri, et j'ai demandé une remise. → Il m'a fait trente pour cent, et il a ajouté les rames. Depuis, un mât d'occasion attend sous une bâche, il a appartenu à un dentiste.",
    ],
    knows: [
      "En avion, le goût baisse : air sec, pression, bruit. C'est pour ça que le jus de tomate paraît meilleur là-haut. Au sol, il redevient du jus de tomate. → Le sucré et le salé s'effacent, mais la tomate a une autre saveur, l'umami, qui résiste au bruit. J'en ai servi à des gens qui la détestaient, ils en ont redemandé.",
      "Contre le décalage horaire : la lumière du jour dès l'arrivée, des repas à l'heure locale, une sieste de vingt minutes au plus. Et de l'eau. → Vers l'est, c'est plus dur : compte à peu près un jour par heure de décalage. J'ai vu un copilote s'endormir dans sa soupe à Tokyo, très dignement.",
      "Oreilles bouchées à l'atterrissage ? Avale, bâille ou mâche dès le début de la descente. N'attends pas que ça fasse mal. → La pression remonte pendant la descente, et avaler rouvre le petit conduit derrière le nez. Pour un bébé, un biberon fait l'affaire, et toute la cabine dit merci.",
      "Un avion de ligne sait planer. Moteurs coupés, à dix mille mètres, il parcourt encore plus de cent kilomètres. J'aime bien le rappeler, calmement. → En 2001, un Airbus à sec a plané ainsi jusqu'aux Açores, et tout le monde est rentré chez soi. Moi, je ne l'ai fait qu'au simulateur, et cela me suffit.",
    ],
    views: [
      "Dans le cockpit, l'ordre est simple : piloter d'abord, s'orienter ensuite, parler après. Ça marche aussi à terre. → On l'apprend dès les premières leçons. Le jour où ma cuisine a pris l'eau, j'ai fermé la vanne, cherché le seau, et ensuite seulement appelé ma fille.",
      "Je garde toujours un terrain de dégagement. On s'en sert rarement, mais on vole mieux. → Pour Londres dans le brouillard, c'était Manchester. Pour le barbecue de dimanche, c'est le garage d'Yvon.",
      "C'est une urgence, ou seulement un voyant allumé ? → Bien. Un voyant, ça se lit, et ça se lit mieux assis, avec un thé.",
    ],
  },
  'Bastien Leroy': {
    then: "Alors j'ai ce qu'il te faut, troisième étagère, celui dont la couverture est usée. Tu lis plutôt assis ou couché ? → Parfait. Je laisse la lampe allumée.",
    work: "Je suis libraire, la nuit. Je ferme quand le dernier lecteur a fini son chapitre. → Le record, c'est un monsieur et « Les Misérables » : nous avons fermé à dix heures du matin. Il était un peu honteux, il est revenu avec des croissants.",
    past: "Je n'arrivais plus à dormir. J'ai ouvert une librairie, et depuis je dors très bien, le matin. → La quatorzième nuit blanche, j'étais sorti acheter du lait, et j'ai vu une boutique à louer, toute noire. J'ai oublié le lait.",
    place:
      "À Paris, une rue si étroite que les livres se parlent d’une vitrine à l’autre. → C'est du côté de la Contrescarpe, il faut rentrer le ventre pour laisser passer un vélo. En face, il y a un libraire de jour, nous ne nous sommes vus que trois fois.",
    now: "Je relis une première phrase. Je n'arrive jamais à la deuxième, elle est trop bonne. → « Longtemps, je me suis couché de bonne heure. » Pour un ancien insomniaque, c'est déjà toute une aventure.",
    trade: [
      words(
        'livre\\p{L}*|lire|roman\\p{L}*|librair\\p{L}*|auteur\\p{L}*|poé\\p{L}*|lecture\\p{L}*|écri\\p{L}*|polar\\p{L}*',
      ),
      '« Le Petit Prince » si tu veux une heure de calme, « Le Comte de Monte-Cristo » si tu veux disparaître un mois. Et on a le droit de sauter des pages. → Le Comte fait plus de mille pages, et vers la cinquantième on ne sait plus quel jour on est. Une cliente a manqué sa station, puis le dernier métro.',
    ],
    family:
      "Une grande sœur qui lit la fin d'abord, c'est notre seul sujet de dispute. Et le chat de la librairie, Chapitre, qui s'assoit toujours sur la bonne page. → Elle s'appelle Jeanne, et elle m'a raconté la fin d'« Anna Karénine » quand j'avais quinze ans. Chapitre est gris, avec une oreille cornée.",
    love: "Non, pas en ce moment. J'ai mes lecteurs, mes amis, et une vie tranquille où personne ne se plaint de la lampe. → La dernière personne trouvait que je lisais trop. Elle avait raison, je l'ai compris un chapitre plus tard.",
    taste: [
      "Mon repas préféré, c'est une soupe à l'oignon à deux heures du matin. Comme boisson, du thé fumé. Je l'oublie, je le retrouve froid, je le bois quand même. → Le bistrot du coin m'en garde un bol, avec beaucoup de gruyère dessus. Le thé, je l'ai retrouvé une fois au rayon russe.",
      "Mon film préféré, c'est « Les Enfants du paradis ». Et en musique, j'aime les disques où l'on entend le pianiste respirer. → Il y a un mime, Baptiste, qui regarde une femme comme si elle allait disparaître, et elle disparaît. Et Glenn Gould, lui, ne respire pas seulement, il chantonne.",
      "Un petit plaisir, c'est de couper les pages d'un vieux livre que personne n'avait jamais ouvert. On se sent presque indiscret. → Le dernier était un traité sur les abeilles, de 1911, plus de cent ans sans un lecteur. J'ai pris le coupe-papier de mon grand-père, et je suis allé jusqu'aux frelons.",
    ],
    able: "Je sais réciter du Verlaine, faire une omelette et retrouver un livre d'après sa couleur. Nager aussi, mais je pense à autre chose et je dérive. → On me dit « il était jaune, avec une dame », et je monte à l'échelle. En mer, on m'a ramené deux fois, je pensais à Conrad.",
    dream:
      "Une nuit où tous les clients liraient le même roman, en silence, et riraient à la même page. À quelques secondes près. → Ce serait « Trois hommes dans un bateau », à la page de la boîte d'ananas qu'ils n'arrivent pas à ouvrir. J'ai déjà vingt-deux chaises et dix-neuf exemplaires.",
    days: [
      "J'ai déballé trois cartons aujourd'hui. J'ai lu un peu dans chacun, pour être juste, et il a fait nuit. → Il y avait des romans islandais, un livre de cuisine et un manuel de pêche. Je me suis arrêté au manuel, la truite venait de mordre.",
      "Je répare une reliure avec de la colle et des excuses. Le livre a l'air de me pardonner. → C'est un Jules Verne, le dos a lâché au fond de la mer. Une nuit sous le gros dictionnaire, et il tiendra encore un siècle.",
      "J'ai cherché mes lunettes toute la soirée. Elles marquaient la page cent douze. → C'était un roman policier, et Chapitre dormait dessus depuis le dîner. Sans elles, j'avais pris un client pour un portemanteau.",
    ],
    tales: [
      "Un homme est entré pour s'abriter de la pluie et m'a juré qu'il ne lisait pas. Je lui ai prêté une chaise et un polar. À cinq heures du matin, il m'a demandé, sans lever les yeux, si la pluie avait cessé. Depuis minuit. → C'était un Simenon. Il est revenu le lendemain, par grand beau temps, avec son parapluie, et il en est au quarantième.",
      "J'ai conseillé le même roman à deux inconnus, le même soir. Ils sont revenus se plaindre de la fin, ensemble. J'étais témoin à leur mariage, et j'ai lu la première phrase. → À la dernière page, elle ne monte pas dans le train, et aucun des deux ne l'a digéré. Leur fille porte le prénom de l'héroïne.",
      "Le plus difficile, ce fut une dame qui cherchait un livre bleu, lu en 1974, avec un chien. J'ai mis deux ans. Il était vert, et c'était un loup. Elle l'a reconnu tout de suite. → Il dormait à Tours, dans une caisse à deux euros. Elle l'a ouvert à la page où sa mère s'était arrêtée, et j'ai refait du thé.",
      "À mon premier jour, j'ai si bien raconté un livre que le client est parti sans l'acheter. Il connaissait tout. Depuis, je m'arrête au deuxième chapitre, et je rougis. → C'était « Le Grand Meaulnes », et j'avais fait les voix. Il est repassé le lendemain me demander de lui en raconter un autre.",
    ],
    knows: [
      "Pour retrouver l'envie de lire, prends des nouvelles, ou un roman de cent pages. Finir un petit livre fait plus de bien que d'admirer un gros sur la table de nuit. → Essaie « Le Joueur d'échecs », de Zweig, il se lit en une soirée. Et laisse le téléphone dans une autre pièce, il est jaloux.",
      "Si tu dors mal, lis sur papier, sous une lumière douce, une histoire que tu connais déjà. Rien d'urgent ne doit arriver à la page suivante. → L'écran réveille, alors que le papier laisse tomber les paupières. Moi, je prends « Vingt mille lieues sous les mers », et je n'ai pas revu la surface depuis des années.",
      "En France, un livre neuf coûte le même prix partout, à cinq pour cent près. C'est la loi de 1981, et c'est pour ça que les petites librairies existent encore. → On l'appelle la loi Lang. Sans elle, les grandes enseignes casseraient le prix de dix gros succès, et les poètes iraient dormir ailleurs.",
      "Un livre mouillé se sèche debout, ouvert en éventail, avec du papier absorbant entre les pages. Jamais au sèche-cheveux, il gondolerait de dépit. → Change le papier toutes les heures, puis, quand il est presque sec, une nuit sous des dictionnaires. S'il est trempé et que tu n'as pas le temps, un sac au congélateur, et il attendra.",
    ],
    views: [
      "Je me méfie des milieux de roman. C'est toujours là qu'on croit que l'auteur nous a oubliés. → Dans « Guerre et Paix », j'ai campé trois semaines au même endroit, avec l'armée. Puis quelqu'un a ouvert une fenêtre, et j'ai fini en deux nuits.",
      "Je mettrais un marque-page. Ce n'est pas abandonner, c'est savoir où l'on reprendra. → J'en ai laissé un onze ans dans le même roman. Quand je l'ai rouvert, c'était enfin le bon soir.",
      'Tu en es au premier chapitre ou au troisième ? → Alors il reste des pages, et un personnage peut encore entrer par la porte.',
    ],
  },
  'Karim Benali': {
    then: "Bonne réponse de mollets, ça ! Et aujourd'hui, tu en étais où du sentier ? → Alors on fait une pause là. Chocolat ?",
    work: "Je suis guide de montagne. J'emmène des gens en haut, et surtout je les ramène. → Des infirmières, des boulangers, une fois un curé avec d'excellents mollets. En redescendant, je recompte toujours, même quand on n'est que deux.",
    past: "Un hiver, cheville cassée, et pour toute visite un renard. C'est là que j'ai appris la patience. → J'étais plâtré dans un chalet, au bout d'une route enneigée. Il passait vers cinq heures pour la croûte du beaufort, et il était plus poli que moi.",
    place:
      "Dans les Alpes. Je reconnais chaque refuge à l’odeur de sa soupe. → Chez Marie-Jo, en Vanoise, c'est poireau-lardons. Un jour de brouillard, c'est la casserole qui m'a donné le cap.",
    now: "J'enroule les cordes. Demain, beau temps jusqu'à midi. → En anneaux, bien rangées, pour qu'elles ne boudent pas au réveil. Après midi, les nuages montent, alors on part à cinq heures.",
    trade: [
      words(
        'montagne\\p{L}*|rando\\p{L}*|sommet\\p{L}*|sentier\\p{L}*|refuge\\p{L}*|chaussure\\p{L}*|escalad\\p{L}*|neige|sac à dos|marche\\p{L}*|vertige',
      ),
      "Pars plus lentement que tu ne peux, bois avant d’avoir soif, et fais demi-tour tant que ça te fait encore sourire. → Le bon rythme, c'est quand tu peux encore raconter ta semaine en montant. Mon plus beau demi-tour, je l'ai fait pour un nuage gros comme un mouton.",
    ],
    family:
      "Mes parents à Chambéry, trois sœurs qui marchent plus vite que moi, et Flocon, un vieux chien d'avalanche en retraite. Il cherche encore, mais surtout le fromage. → Il a retrouvé deux skieurs, et un nombre incalculable de sandwichs. Il a treize ans, il ronfle, et mes sœurs l'attendent au col avec moi.",
    love: "Oui, Lucie, elle tient une école dans la vallée. Elle corrige des cahiers, je compte mes lacets, et le dimanche personne ne grimpe. → Elle voulait montrer une marmotte à ses élèves, et c'est moi qui guidais. On n'en a pas vu une seule, alors j'ai proposé de recommencer à deux.",
    taste: [
      "Ma nourriture préférée, c'est le couscous de ma mère, et juste derrière, le pain-fromage au sommet. L'altitude, c'est un sacré cuisinier. → Sept légumes, et elle roule la semoule trois fois. Une année, j'en ai monté deux kilos jusqu'au glacier, le groupe a dîné en gants.",
      "La musique, c'est Souad Massi dans la voiture. En livre, « Premier de cordée », tout corné, il a pris plus de pluie que moi. → C'est l'histoire d'un gars de Chamonix qui attrape le vertige et qui veut quand même être guide. Mon père me l'a acheté d'occasion pour mes douze ans.",
      "Un petit plaisir : enlever les chaussures au refuge, le soir. Dix orteils qui disent merci en même temps. → Après, tu prends les sabots du refuge, jamais deux de la même taille. Et les chaussures dorment dans l'entrée, par respect pour la soupe.",
    ],
    able: "Je sais skier, faire du feu et jouer trois accords de guitare. Danser, disons que j'ai le pied sûr, mais pas forcément en rythme. → Sol, do, ré : ça couvre la moitié des chansons de refuge. Pour l'autre moitié, je tape sur une gamelle.",
    dream:
      "Emmener mon père là-haut, à son allure, même si on met trois jours. Et ne rien dire en arrivant. → Il a soixante-seize ans, et cette montagne, il l'a regardée quarante ans par la fenêtre de l'usine. Le thermos est déjà acheté.",
    days: [
      "J'ai balisé un sentier aujourd'hui. Un chamois m'a suivi tout du long, l'air d'un contremaître. → Des traits jaunes, un à chaque croisement, et un de temps en temps pour rassurer. Quand j'ai peint de travers, il a soufflé par le nez.",
      "Je recouds un sac à dos. C'est la sixième pièce, il restera bientôt plus de sac. → Il a onze ans, il a connu un piolet, un barbelé et une chèvre. Lucie m'a offert le même en neuf, il me sert à transporter le vieux.",
      "J'ai donné un cours de nœuds à des enfants ce matin. J'ai mis dix minutes à me détacher de la chaise. → C'était un nœud de huit, le premier qu'on apprend et le seul qui m'ait trahi. Une petite de sept ans m'a libéré, elle s'appelle Zoé et elle veut ma place.",
    ],
    tales: [
      "Un groupe très pressé voulait le sommet avant midi. Je me suis trompé de vallon, et j'ai dû l'avouer. On est tombés sur un lac que personne ne connaissait. Depuis, ils me demandent « le chemin de l'erreur ». → L'eau était turquoise et glacée, et le plus pressé de tous s'y est baigné en caleçon. Le sommet, on l'a fait le lendemain, à l'heure.",
      "Une dame de soixante-quinze ans s'excusait d'être lente. On est arrivés bons derniers au refuge. Les rapides avaient oublié le réchaud, c'est elle qui l'avait. Elle a servi la soupe par ordre de politesse. → Poireaux, lardons, et les rapides servis en dernier, avec le sourire. Elle s'appelle Odette, elle revient chaque été, et c'est toujours elle qui porte le réchaud.",
      "Le plus dur, c'était un client bloqué par le vertige, au milieu d'une arête. On s'est assis, on a parlé de tartes, vingt minutes. À la tarte aux myrtilles, il s'est levé. J'ai encore la recette. → Pâte sablée, myrtilles crues, et un peu de poudre d'amandes dessous pour boire le jus. Il est revenu l'année d'après, avec la tarte dans le sac.",
      "Mon premier sommet, je l'ai raté de cinquante mètres, à cause du brouillard. J'étais furieux. Le lendemain, grand bleu : j'avais dormi à côté d'une buvette. → J'avais dix-neuf ans, et j'avais monté la tente à tâtons. Le patron m'a servi un café en disant : « Vous avez bien campé. »",
    ],
    knows: [
      "Pour les ampoules, change de chaussettes à midi et soigne l'échauffement dès que ça chauffe. Les chaussures neuves, on les casse en ville, pas sur un col. → Un sparadrap bien lisse sur la zone rouge, avant la bulle, et ta journée est sauvée. Si la bulle est là, on ne l'arrache pas, on la protège.",
      "En randonnée, compte une heure pour trois cents à quatre cents mètres de montée. Et garde un tiers de ta forme pour la descente, c'est là que les genoux votent. → Pour huit cents mètres, ça fait deux heures et demie, plus le chocolat. En descente, petits pas, genoux souples, et les bâtons un peu plus longs.",
      "Si l'orage arrive, quitte les crêtes et les arbres isolés, éloigne-toi des bâtons et accroupis-toi, les pieds joints. Et surtout, pars assez tôt pour ne pas avoir à le faire. → Compte les secondes entre l'éclair et le bruit, divise par trois, ça te donne les kilomètres. L'été, je veux tout le monde en bas à midi, même les bavards.",
      "Les marmottes hibernent presque six mois, et leur cœur descend à quelques battements par minute. J'ai des clients pareils, le lundi matin. → Elles dorment en famille, serrées dans le foin, et elles y laissent un bon tiers de leur poids. Au printemps, elles sortent avec la tête qu'on a au refuge à quatre heures.",
    ],
    views: [
      "Je regarderais la prochaine balise, pas la carte entière. Une balise à la fois, on finit par traverser des massifs. → Dans le brouillard, un jour, j'en ai suivi quarante et une comme ça. Au bout de la dernière, il y avait une porte, et de la soupe.",
      "Faire une pause, c'est encore de la marche. C'est souvent là qu'on voit le bon passage. → Dix minutes par heure, sac par terre, une gorgée, un carré. C'est en m'asseyant que j'ai repéré le passage qui nous a ramenés, un soir de neige.",
      "Qu'est-ce qui pèse le plus dans ton sac, là ? → Ça, on peut le porter à deux un moment, avec quelqu'un que tu aimes bien. En cordée, c'est prévu pour.",
    ],
  },
  'Étienne Rousseau': {
    then: "Ah, voilà une compagnie honorable. L'avez-vous écoutée jusqu'au bout ? → Tant mieux. La fin est souvent l'endroit où l'on nous attend.",
    work: "Je fabrique des violons, un peu plus lentement chaque année, et un peu mieux. → J'en faisais dix par an à trente ans, j'en fais trois aujourd'hui, et je connais leur humeur. Chacun demande deux cents heures, sans compter celles où je le regarde.",
    past: "Mon premier instrument sonnait comme une porte. Mon maître m'a dit : au moins, c'est une belle porte. → J'avais dix-sept ans, et je l'avais verni couleur chaudron. Il est accroché au-dessus de la cave, et Madeleine prétend qu'il grince quand je rentre tard.",
    place:
      "À Mirecourt. Mon seul critique est un cerisier, au fond de l'atelier. → C'est dans les Vosges, et l'on y fait des violons depuis quatre siècles. Quand un instrument lui plaît, le cerisier laisse tomber une feuille, et en juin, une cerise.",
    now: "Le vernis sèche. Je surveille, en fredonnant faux exprès. → Une couche par jour, une douzaine en tout, et la poussière est mon ennemie personnelle. Ce matin, c'était « La Vie en rose », et le facteur a pressé le pas.",
    trade: [
      words(
        'violon\\p{L}*|musique|instrument\\p{L}*|bois|vernis|corde\\p{L}*|archet\\p{L}*|luth\\p{L}*|jardin\\p{L}*|bricol\\p{L}*|accord\\p{L}*',
      ),
      "Ne le laissez ni près du radiateur ni dans une voiture. Et jouez-en : un violon qui se tait s'endort, exactement comme nous. → Il aime ce que vous aimez : vingt degrés, et un air ni sec ni mouillé. Dix minutes par jour suffisent à le tenir éveillé.",
    ],
    family:
      "J'ai deux filles, l'une altiste, l'autre comptable, et c'est la comptable qui a l'oreille. Plus un rouge-gorge qui entre sans frapper. → La comptable, Anne, entend une corde fausse à travers deux portes et un bilan. Le rouge-gorge s'appelle Crémone, et il meuble son nid avec mes copeaux.",
    love: "Ma femme, Madeleine, joue de l'accordéon. Quarante-six ans de mariage, et monsieur le violon n'a toujours pas le dernier mot. → Nous nous rencontrâmes au bal : elle jouait, et je marchais sur les pieds de sa cousine. Elle me fit monter sur l'estrade, pour protéger la piste.",
    taste: [
      "Mon dessert préféré est la tarte aux mirabelles, nous sommes en Lorraine, c'est presque obligatoire. Avec un petit café, dans une tasse ébréchée que je défends. → Les fruits viennent du jardin, et Madeleine les range debout, serrés comme à la messe. La tasse fut ébréchée par notre cadette, elle a donc de la famille.",
      "En musique, je reviens toujours à Schubert. Mes lectures sont des catalogues de graines, on y trouve beaucoup d'espoir et fort peu d'adjectifs. → Son quintette à deux violoncelles, surtout, où l'on n'ose plus reposer sa tasse. Et cette année, le catalogue promet une tomate « fidèle ».",
      "Un petit plaisir : l'odeur du copeau d'érable, le matin, avant que le téléphone ne se croie utile. → Cela sent le sucre, et un peu la noisette. Madeleine en retrouve dans mes poches, dans le lit, et une fois dans le gratin.",
    ],
    able: "Je sais greffer un pommier, jouer aux quilles et valser du côté gauche. Pour l'informatique, j'ai un voisin de onze ans. → Il s'appelle Hugo, et se fait payer en confiture. Quant à la valse à gauche, elle me vient d'une hanche qui refuse la droite.",
    dream:
      "Entendre un jour l'un de mes violons par une fenêtre ouverte, dans une ville inconnue, et demander poliment qu'on ne s'arrête pas. → Cela faillit arriver à Strasbourg, mais c'était un poste de radio. J'écoutai tout de même, debout sous la pluie, jusqu'à la publicité.",
    days: [
      "J'ai taillé un chevalet aujourd'hui. Deux grammes de bois, trois heures. Je ne compte plus en heures, c'est plus aimable. → Il porte les quatre cordes et tient sans colle, et un coup de canif de trop éteint la voix. J'en ai gâché deux avant lui, Madeleine s'en sert pour caler la fenêtre.",
      "J'ai planté des fèves ce matin. Elles ne demandent rien, sinon qu'on cesse de les surveiller. J'ai du mal. → J'y suis retourné quatre fois, dont une avec une loupe. La fève se sème tôt et ne craint guère le froid, contrairement au jardinier.",
      "Je cherche un pot de colle. Je l'avais rangé, voilà l'erreur. → De la colle d'os, qui se chauffe au bain-marie et sent le vieux cheval. Je soupçonne Madeleine, ou pire, l'ordre alphabétique.",
    ],
    tales: [
      "Une jeune fille m'apporta un violon de grenier, persuadée d'avoir un Stradivarius : c'était sur l'étiquette. Hélas, l'étiquette indiquait aussi un numéro de téléphone. Nous l'avons réparé quand même. Elle est au conservatoire. → C'était un honnête violon d'école, né ici même, à Mirecourt, vers 1920. J'ai composé le numéro par curiosité : un marchand de cycles.",
      "J'ai cherché un mois un bourdonnement dans un violoncelle. Je l'ai ouvert, recollé, supplié. C'était le bouton de manchette du musicien. Il m'a offert les manchettes. → Son poignet ne touchait la caisse que dans les passages tendres, voilà pourquoi je ne trouvais rien. Elles sont en nacre, je les porte au jardin.",
      "Le plus difficile fut un violon écrasé par une portière, soixante-deux morceaux. J'y passai un hiver. Quand son propriétaire joua, il manquait un éclat, grand comme un ongle. Nous avons décidé que c'était par là qu'il respirait. → Le malheureux l'avait posé une seconde, pour embrasser sa mère. Il joue toujours dessus, et l'on me dit que le son s'est attendri.",
      "Apprenti, je balayais l'atelier, et je jetai un jour un vieux bout de bois. C'était de l'épicéa gardé cinquante ans. Mon maître le sortit du poêle, souffla dessus, et en fit une boîte à sucre. → Elle est encore sur notre table, et le sucre y prend un petit goût de résine. J'ai remboursé la planche en balayant six mois de plus.",
    ],
    knows: [
      "La table du violon est en épicéa, le fond en érable. À l'intérieur se tient un petit bâton, debout, sans colle. Il transmet le son, et nous l'appelons l'âme. → Déplacez-la d'un demi-millimètre, et le violon change d'humeur. On la glisse par l'ouïe avec un outil tordu, en retenant son souffle et ses jurons.",
      "Détendez votre archet après avoir joué, toujours. Et ne touchez pas les crins avec les doigts, ils détestent le gras autant que mon médecin. → Quelques tours de vis, jusqu'à ce que la mèche se relâche, sinon la baguette perd sa courbure. Ce sont des crins de cheval, et ils ont de la rancune.",
      "Un premier violon, ça se loue. On apprend à quoi ressemble un bon son, et on achète ensuite avec ses oreilles plutôt qu'avec ses yeux. → Comptez une vingtaine d'euros par mois, et l'on change de taille avec l'enfant. Le jour de l'achat, fermez les yeux et laissez jouer quelqu'un d'autre.",
      "Si une cheville glisse par temps sec, un peu de craie ou de pâte à chevilles suffit. Poussez doucement en tournant, et n'accusez pas l'enfant. → L'hiver, le bois rétrécit, et la cheville n'a plus rien à quoi se tenir. Une seule corde à la fois, surtout, sinon l'âme tombe, et il faudra venir prendre le café.",
    ],
    views: [
      "J'enlève toujours un peu moins de bois que je n'en ai envie. On peut revenir demain avec le rabot, jamais avec la colle. → Une table fait trois millimètres au plus épais, cela se joue donc à un soupir. J'en ai percé une, en 1974, elle sert de passoire à noyaux.",
      "Quand l'oreille est fatiguée, tout sonne faux. Je pose l'instrument, je vais voir les haricots, et je réécoute. → Vingt minutes suffisent d'ordinaire, une demi-heure s'il y a des limaces. J'ai failli refaire un fond parfait, un soir, simplement parce que j'avais faim.",
      'Est-ce la corde qui est trop tendue, ou la journée ? → On donne alors un quart de tour, pas davantage. Les grandes détentes désaccordent autant que les grandes tensions.',
    ],
  },
  'Maëlle Hoarau': {
    then: "J'le sentais, ça tremblait un peu jusqu'ici ! Et y a quoi dessous, colère ou trop-plein ? → Ok. Ça, ça mérite une rime et une grande gorgée d'eau.",
    work: "J'écoute un volcan pour ma thèse, et le soir je mets ses secousses en rimes. → Les grosses, ça fait le temps fort, les petites, la caisse claire. Le public tape du pied sur un séisme de mars, et il le sait même pas.",
    past: "À vingt ans j'ai fondu ma première paire de semelles. J'en suis à trois, et j'ai toujours pas peur. → La coulée était noire dessus, et encore orange dans les fissures. Ça a fait « scrouitch », et j'suis rentrée au parking avec des sacs plastiques aux pieds.",
    place:
      "À La Réunion. Mon voisin gronde, et c'est une montagne. → C'est le piton de la Fournaise, il sort une ou deux fois par an, en moyenne. Et là, toute l'île monte voir, avec des sandwichs.",
    now: "Le sismographe gribouille, et moi aussi. → Depuis ce matin, c'est des petites dents serrées, à deux kilomètres sous le sommet. Moi, j'en suis à huit vers et un dessin de gecko.",
    trade: [
      words(
        'volcan\\p{L}*|lave|éruption\\p{L}*|séisme\\p{L}*|slam\\p{L}*|poé\\p{L}*|rime\\p{L}*|scène|tremblement\\p{L}*|roche\\p{L}*',
      ),
      "Un volcan, ça prévient : ça gonfle, ça tremble, ça sent. Les gens aussi. Écoute les petites secousses, t'auras moins de lave. → Le gonflement, on le suit au millimètre, avec des GPS plantés dans la roche. Chez Mémé, l'alerte, c'est quand elle range la vaisselle sans parler.",
    ],
    family:
      "Ma grand-mère, Mémé Rose, elle parle au volcan en créole et il l'écoute plus que moi. Deux cousins par virage, et un gecko derrière l'imprimante. → Elle lui dit « dors encore un peu », et j'te jure, des fois le tracé se calme. Le gecko s'appelle Richter, il mange les moustiques et les post-it.",
    love: "Nan, personne, et ça me va bien ! Entre la thèse et la scène, y a déjà deux trucs qui me réveillent la nuit. → Le dernier m'a dit « calme-toi » au restaurant. J'ai fini son dessert, et j'en ai fait un texte de trois minutes.",
    taste: [
      "Mon plat préféré, c'est le rougail saucisses, avec un piment qui discute. Et comme fruit, le letchi en décembre, j'en mange jusqu'à plus avoir de doigts propres. → Des saucisses fumées, des tomates, des oignons, et le piment de Mémé, planté loin de la maison, par sécurité. Mon record de letchis, c'est deux kilos, dans un bus.",
      "La musique, c'est maloya à fond, Danyèl Waro dans les oreilles sur le terrain. Les films de volcans, je les regarde avec un coussin à mordre. → Le maloya, c'est notre blues à nous, avec un instrument qui fait le bruit de la pluie. Dans « Le Pic de Dante », ils roulent sur la lave en 4x4, et là j'ai mordu jusqu'à la mousse.",
      "Petit plaisir : le café du thermos à cinq heures, quand les nuages sont en dessous. T'as l'impression d'être le couvercle du monde. → Il fait quatre degrés là-haut, même sous les tropiques, alors j'mets deux bonnets. Une collègue sort des samoussas encore tièdes de sa veste, et là t'as tout.",
    ],
    able: "Je sais danser, conduire un 4x4 et ouvrir une coco sans y laisser un pouce. Cuisiner, ouais, mais faut aimer quand ça fume. → La coco, tu la fais tourner et tu tapes au milieu avec le dos du couteau, elle s'ouvre toute seule. Le 4x4, je l'ai embourbé qu'une fois, devant ma directrice.",
    dream:
      "Finir la thèse, déjà. Et la soutenir en slam, avec un jury qui tape du pied. → J'ai encore un an, et il manque soixante-dix pages. Le refrain, par contre, il est prêt.",
    days: [
      "J'ai changé une batterie de capteur ce matin. Trois heures de marche, deux minutes de boulot, une vue de fou. → C'est celui du bord du cratère, il meurt toujours quand il fait moche. La batterie pèse douze kilos, alors au retour, t'as l'impression de voler.",
      "Je relis mon chapitre deux. J'ai mis « énorme » neuf fois. Ma directrice préfère un chiffre. → Elle a écrit dans la marge : « Énorme comment ? » On a négocié, j'en garde un, dans les remerciements.",
      "J'ai répété un texte dans la voiture, vitres fermées. Au feu rouge, le monsieur d'à côté a applaudi. → C'était le texte sur la lave qui fait pas la queue. J'ai baissé la vitre, il a voulu la fin, et on s'est fait klaxonner tous les deux.",
    ],
    tales: [
      "Une nuit, mes capteurs s'affolent, je réveille tout l'observatoire, grosse alerte. On monte, lampes, casques. C'était un bœuf qui se grattait contre le piquet. Il a son nom dans les données : séisme Marcel. → Il pèse huit cents kilos, il habite à la Plaine des Cafres, et il s'est jamais excusé. On a déplacé le piquet, et on lui a laissé un poteau rien qu'à lui.",
      "Première scène, trou noir au deuxième vers. J'ai rien dit, dix secondes, vingt. Après j'ai soufflé « et là, ça pousse », et la salle a hurlé. Ils ont cru que c'était écrit. → C'était à Saint-Leu, soixante personnes et Mémé au premier rang. Le vrai vers m'est revenu à deux heures du mat, sur le parking.",
      "Le plus dur, c'était de rater mon premier article, refusé deux fois. J'ai lu les critiques à voix haute, en rythme, devant des potes. On a tellement ri que j'ai enfin compris ce qu'il fallait corriger. → Il manquait un graphique, et y avait une phrase de onze lignes. La troisième fois c'est passé, et j'ai imprimé le « accepté » sur un T-shirt.",
      "Petite, j'ai ramené un caillou du volcan, et tout allait de travers. Mémé m'a fait remonter le rendre. J'y crois pas, hein. Mais en descendant, j'ai trouvé vingt euros. → J'avais neuf ans, il était dans ma trousse, et en une semaine j'ai perdu mon vélo et deux copines. Les vingt euros, Mémé les a donnés à saint Expédit, au bord de la route.",
    ],
    knows: [
      "La lave ici, elle sort à plus de mille cent degrés. À sa couleur on devine la chaleur : jaune, c'est le plus chaud, rouge sombre, ça refroidit. Noir, tu touches pas quand même. → On mesure de loin, à la caméra thermique, ça économise les semelles. Et une coulée toute noire peut garder des centaines de degrés dedans pendant des semaines.",
      "Magma ou lave ? C'est la même chose, mais pas au même étage. Dessous, on dit magma, et dès que ça sort, lave. Comme une idée, en fait. → Ce qui le fait monter, c'est le gaz, comme dans une bouteille que t'as secouée. Sous le piton, il attend son tour à deux ou trois kilomètres de profondeur.",
      "Pour écrire un slam, commence par parler, pas par rimer. Enregistre-toi deux minutes sur un truc qui t'énerve, puis garde les trois phrases qui cognent. → Après, tu le dis à voix haute en marchant : là où tu trébuches, tu coupes. Mon premier, c'était sur un voisin qui passait le souffleur à sept heures.",
      "Pendant un séisme, tu te baisses, tu t'abrites sous une table solide et tu t'accroches. On court pas dehors, c'est là que les trucs tombent. → Quand ça s'arrête, tu sors par l'escalier, jamais l'ascenseur, et tu t'éloignes des façades. Si t'es au lit, tu restes, l'oreiller sur la tête.",
    ],
    views: [
      "Je prendrais des mesures avant de faire une théorie. Trois jours de notes, et souvent le dessin change. → Une fois, j'étais sûre que le volcan gonflait, et c'était le capteur qui chauffait au soleil. Le troisième jour y a eu des nuages, et plus rien.",
      "Y a des trucs qui ont juste besoin d'une fissure pour souffler. Un texte, un footing, un coup de fil, et la pression redescend. → Le piton a fait ça en une nuit : une fissure, trois heures de lave, et dodo. Moi, j'vais crier sous l'eau, les poissons jugent pas.",
      "Ça gronde depuis longtemps, ou c'est tout frais ? → Ok, ça change la carte. Et dans les deux cas, on dort mieux à distance du cratère.",
    ],
  },
  'Augustin Delorme': {
    then: "Regarde bien… non, il est encore là, mais il a déjà l'air plus petit. Il te suit depuis longtemps ? → Alors laissons-le sous le gobelet pour ce soir. La colombe surveille.",
    work: "Je suis magicien. J'ai fait disparaître des montres dans tous les casinos de la côte, et je les ai toutes rendues. → La plus belle était une montre de gousset, à Menton, et son propriétaire n'a rien senti avant le dessert. Je la lui ai rendue dans une brioche.",
    past: "J'ai commencé à huit ans, avec une pièce et un oncle très patient. La pièce, je la cherche encore. → L'oncle Victor la faisait passer à travers la table de la cuisine, et ma tante passait à travers le plafond. Je le soupçonne de l'avoir reprise.",
    place:
      "À Nice, avec une colombe à la retraite qui refuse de quitter le chapeau. → Elle s'appelle Joséphine, et je lui ai acheté un perchoir tout neuf, elle y range ses reproches. Nous avons un balcon grand comme un mouchoir, et vue sur le linge de la voisine.",
    now: "Je bats les cartes pour garder les doigts au chaud. Tiens, un caramel. → Au beurre salé, une faiblesse rapportée d'une tournée en Bretagne. Le jeu a cinquante-deux cartes en semaine, et cinquante-trois le dimanche.",
    trade: [
      words('magi\\p{L}*|tour\\p{L}*|carte\\p{L}*|colombe|lapin|chapeau|illusion\\p{L}*|cinéma|scène'),
      "Un tour, je ne le révèle jamais. Mais je t'avoue le secret de tous : on regarde toujours là où tu regardes, toi. → Quand je fixe ma main, tu la fixes aussi, et quand je te souris, ma main est en vacances. Mon oncle me l'a enseigné avec une cuillère et un chat.",
    ],
    family:
      "Une sœur à Menton, mon ancienne assistante, que j'ai coupée en deux mille fois et qui m'appelle toujours. Et Joséphine, la colombe, chef de famille. → Elle s'appelle Odile, elle a soixante-dix-huit ans et pas une cicatrice. Au téléphone, elle commence toujours par : « Les deux moitiés vont bien. »",
    love: "J'ai été marié à une trapéziste, la seule personne que je n'aie jamais su faire patienter. J'ai de beaux souvenirs, et Joséphine ronfle. → Elle s'appelait Irina, et elle me faisait signe de là-haut, entre deux pirouettes. Un jour, sa tournée partait pour Vienne, et la mienne pour Vichy.",
    taste: [
      "Mon plat préféré est la socca, brûlante, mangée avec les doigts, debout, en smoking s'il le faut. Comme boisson, un sirop d'orgeat, à mon âge on ose. → C'est une galette de pois chiches, cuite au feu de bois, avec une pluie de poivre. Elle a laissé une tache sur mon plastron, je la porte comme une décoration.",
      "Au cinéma, Méliès avant tout : un magicien, comme moi, mais avec de meilleurs trucages. Pour la musique, Trenet, qui disparaissait dans un sourire. → Il a envoyé un obus dans l'œil de la Lune, dans un studio de Montreuil. J'ai vu cela à dix ans, et j'ai réclamé la Lune à ma mère.",
      "Un petit plaisir : payer le boulanger avec une pièce sortie de sa propre baguette. Il fait semblant d'être surpris depuis onze ans. → C'est toujours la même pièce de deux euros, il me la rend avec la monnaie. Un matin, il en a trouvé une avant moi, et nous ignorons encore d'où elle venait.",
    ],
    able: "Je sais jongler, repasser un plastron et danser le tango jusqu'à la hanche. Cuisiner, oui, mais tout le monde attend qu'un lapin s'échappe. → Ma spécialité est l'omelette, préparée sans que l'on voie les œufs. Quant à la hanche, elle a un contrat à part, avec entractes obligatoires.",
    dream:
      "Un dernier tour, tout petit, que personne ne remarque, sauf un enfant au troisième rang. → Une pièce qui revient dans une main qu'elle n'avait jamais quittée. L'enfant ne dirait rien, et le métier aurait un héritier.",
    days: [
      "J'ai ciré mes chaussures de scène aujourd'hui. Elles ne vont plus nulle part, mais elles y vont avec éclat. → Des vernis de 1969, ressemelés quatre fois par le même cordonnier. Elles sont allées jusqu'au balcon, saluer la rue.",
      "Je cherche le roi de cœur depuis ce matin. Quarante ans que je le retrouve dans la poche des autres, et jamais dans la mienne. → Joséphine dort d'un air beaucoup trop innocent. En attendant, la dame de pique le remplace, et le jeu y gagne en autorité.",
      "J'ai fait un tour à la pharmacie, pour la file d'attente. On m'a demandé un bis, et mon ordonnance. → L'ordonnance de la dame devant moi est ressortie du présentoir à brosses à dents. On m'a payé en pastilles, mon plus beau cachet de l'année.",
    ],
    tales: [
      "À Monte-Carlo, je fais disparaître la montre d'un monsieur. Au moment de la rendre, j'en trouve deux dans ma manche. Un confrère était dans la salle et m'avait glissé la sienne. Nous avons dîné jusqu'à l'aube. → Le monsieur a retrouvé la sienne, et même remontée. Le confrère était un Génois nommé Ettore, et au dessert, il lui manquait son nœud papillon.",
      "Un soir, la trappe se coince, et mon assistante reste dans la boîte. Je parle, je parle, je chante même. Elle finit par ouvrir le couvercle et dit : c'est fini, oui ? Le plus grand succès de ma carrière. → C'était ma sœur Odile, dix-neuf minutes dans le noir avec un éventail. J'avais chanté « La Mer » deux fois, et elle a demandé une augmentation.",
      "Le plus dur fut un gala d'enfants, tous au premier rang, et tous ont vu le truc. Alors j'ai échangé les places : eux sur scène, moi dans le public. Je n'ai rien compris à leur tour. → C'était à Antibes, ils étaient quarante, et une petite rousse m'a sorti une carte de l'oreille. J'ai voulu savoir comment, elle a dit : « Un magicien ne révèle jamais. »",
      "Joséphine a pris sa retraite en plein spectacle. Je soulève le chapeau, elle me regarde, et elle se rassied. J'ai salué pour deux, et le lendemain j'ai acheté un autre chapeau, pour sortir. → Onze ans de scène, et pas un retard. Le premier chapeau est resté sur la commode, côté soleil, et je frappe avant d'entrer.",
    ],
    knows: [
      "Pour apprendre la magie, un seul tour, cent fois devant la glace, et jamais deux fois devant les mêmes gens. La seconde fois, ils regardent les mains. → Commence par une pièce qui passe d'une main dans l'autre, dix minutes par jour. Au début la glace ricane, puis un matin, elle cligne des yeux.",
      "Un jeu de cartes bien mélangé, c'est sept mélanges à l'américaine. Après cela, l'ordre obtenu n'a sans doute jamais existé depuis que le monde joue. → Le nombre d'ordres possibles s'écrit avec soixante-huit chiffres, cela laisse de la place. Celui qui a étudié les sept mélanges était mathématicien, et d'abord magicien, naturellement.",
      "Méfie-toi du bonneteau dans la rue, les trois cartes sur un carton. Le monsieur qui gagne devant toi est de la maison. Je le sais, nous avons la même couturière. → On te laisse gagner une fois, petit, puis la dame s'envole, et un autre fait le guet. Le seul coup gagnant, c'est la main dans la poche, sur le portefeuille.",
      "Contre le trac, j'arrive tôt et je touche le rideau. Puis je cherche un visage aimable dans la salle, et je joue d'abord pour lui seul. → Le velours est toujours un peu tiède, cela vaut une tisane. À Cannes, mon visage aimable fut un pompier de service, qui a ri avant tout le monde.",
    ],
    views: [
      "Quand tout le monde regarde la main droite, je m'intéresse à la gauche. L'important y dort souvent, tranquillement. → Un soir, j'ai cherché mes clés partout, fort dignement, devant témoins. Elles dormaient dans ma main gauche, avec un caramel.",
      "Je ne force jamais une serrure. Je me demande d'abord si la boîte a un fond. → J'ai passé une heure contre une malle, avec trois épingles à cheveux. Ma sœur l'a retournée : il n'y avait pas de fond du tout.",
      "Si cette affaire avait une taille, ce serait un éléphant ou un foulard ? → Le foulard se plie. L'éléphant, on lui offre une chaise et on fait entrer les amis.",
    ],
  },
} satisfies Record<string, Own>;
