/*
 * Holds French first-person answers to a fixed set of small-talk topics, as plain data with no
 * logic. The same topic keys appear under each named character in `people` and again in `anybody`,
 * so a topic can be looked up the same way on either side. A character has one string per topic,
 * written in that character's voice, while `anybody` has an array of interchangeable lines that
 * name no speaker. Both imports are type-only and vanish at run time, so the character module
 * serves here just to type the table through `typeof people`.
 */
import type { Asks } from '../asks';
import type { people } from '../people/fr';

/**
 * In `people`, " → " splits a short reply from a follow-up that leans on it, so the order matters:
 * the nap on flour sacks comes first, then "Vingt minutes, pas plus". Details also recur across
 * one character's topics and must agree: the violin maker's window debate is 46 years old in
 * `rising`, and his golden wedding is four years off in `feast`, 46 + 4 = 50. Lines in `anybody`
 * carry no arrow and avoid agreements that reveal the speaker's gender, so they fit anyone. Braces
 * there, as in `{Trouve|Trouvez}`, pair the "tu" form first with the "vous" form second.
 */
export const asks: Asks<typeof people> = {
  people: {
    'Solène Marchetti': {
      meal: "Une soupe de roche, debout contre le piano, avec la rouille de la veille. J'ai saucé la casserole, puis la louche. → Ce sont les petits poissons que personne n'achète, mon frère me les garde dans un seau. Et la rouille est meilleure le lendemain, l'ail s'est calmé.",
      rising:
        "Debout à quatre heures et demie pour la criée, au lit passé minuit. Entre les deux, une sieste sur les sacs de farine. → Vingt minutes, pas plus, après le chat s'assoit sur ma figure. La farine, c'est plus moelleux que la semoule, j'ai testé.",
      likes:
        "Le silence quand les assiettes arrivent. Douze bavards qui se taisent d'un coup, c'est mon applaudissement. → Ça dure huit secondes, j'ai compté. Après, il y en a toujours un qui lâche « oh la vache », et là je respire.",
      hardest:
        'Les pieds, en août, devant le four. Et les gens qui salent avant de goûter, là je dois sortir. → Entre deux services, je les trempe dans un seau de glaçons, et je crie de bonheur. Le saleur du mardi, je lui ai caché la salière, il a survécu.',
      began:
        "À quinze ans, j'épluchais déjà pour les autres. Mon bistrot à moi, ça fait sept ans, et je rince toujours la salade moi-même. → C'était une cantine du port, cinquante kilos de patates par semaine. Et la salade, c'est parce qu'un client y a trouvé un escargot, il lui a même donné un prénom.",
      soon: "Lundi je ferme. Je file aux calanques avec un pain, une anchoïade, et le téléphone au fond du sac. → À Sormiou, tôt, avant les glacières et les enceintes. L'anchoïade, c'est anchois, ail, huile d'olive, et interdiction d'embrasser quelqu'un avant mardi.",
      feast:
        "Pour mes quarante ans, on a poussé les tables et dansé jusqu'au camion poubelle. Les éboueurs ont eu du gâteau. → Farid avait caché le gâteau dans sa sacoche de facteur, il est arrivé en losange. Un des éboueurs dansait la salsa comme un dieu, il a sa table à l'année.",
      big: "C'est minuscule ! Si quelqu'un éternue au fond, on dit santé en cuisine. Mais ça m'a coûté dix ans d'économies. → Vingt-huit mètres carrés, cuisine comprise. Avant, c'était une cordonnerie, et les jours de pluie ça sent encore un peu le cuir.",
      many: "Trop pour mes deux bras, pas assez pour ma mère. Je compte sur les doigts, et ils sont toujours pleins de farine. → Ma mère, elle, compte les assiettes qui reviennent vides. Jeudi il en manquait une, c'était le chat.",
      team: "Un ancien client aux desserts, un plongeur qui chante l'opéra, et moi qui crie. On s'adore, surtout après le service. → Le plongeur s'appelle Marius : Verdi pour les casseroles, Puccini pour les verres, parce que c'est fragile. Gérard, aux desserts, met des bouchons d'oreilles.",
      regret:
        "D'avoir claqué la porte, non. De l'avoir claquée sans prendre mes couteaux, oui. → Six couteaux, dont celui de ma grand-mère. Un commis me les a ramenés un an après, roulés dans un torchon, sans rien dire au chef.",
      fear: "L'huile qui fume. Une fois la hotte a pris feu, j'ai éteint, j'ai tremblé, et j'ai servi les entrées. → Un couvercle, le gaz coupé, et jamais d'eau sur l'huile, retiens bien ça. La table quatre a cru que je flambais, ils ont applaudi.",
      first:
        "J'ai mis tellement d'ail que le premier client a pleuré. Il est revenu le lendemain, avec du pain. → C'était un aïoli, j'avais compté en têtes au lieu de compter en gousses. Le pain, c'était pour finir le bol.",
      earn: "Je paie mes pêcheurs, mon loyer et mon rosé, dans cet ordre. Le mois d'août nourrit février. → En août je refuse du monde, en février je connais chaque client par son manteau. Heureusement, le rosé se négocie aussi en soupe de poisson.",
      there:
        "Mistral à décorner les bœufs, soleil plein pot, et deux voisins qui s'engueulent pour une place de scooter. Tout va bien. → La place, c'est le chat qui l'a prise en attendant. Et le vent m'a emporté l'ardoise, on l'a retrouvée devant la pharmacie.",
      speaks:
        "Le français avec les mains, l'italien de ma grand-mère, et le marseillais. « Mangia, che si fredda ! » Voilà l'essentiel. → Ça veut dire « mange, ça refroidit ». Ma grand-mère Assunta le disait même pour la glace.",
      proud:
        "Mon ancien chef est venu dîner, incognito, avec une casquette. Il a repris de la sauce. Je n'ai rien dit, j'ai pleuré dans la chambre froide. → En partant, il a laissé un mot sous l'assiette : « Les morceaux, d'accord. » Je l'ai encadré au-dessus du piano.",
      mishap:
        "J'ai enfermé l'inspecteur de l'hygiène dans ma chambre froide. Dix minutes. Il a noté que la température était parfaite. → La poignée était cassée de l'intérieur, et moi je criais sur un livreur. Il est sorti les lèvres bleues, je l'ai réchauffé à la soupe, il a repris du pain.",
      misses:
        "Les gars de la grande cuisine, à deux heures du matin, avec une bière et plus de jambes. Pas le chef. Enfin, un peu. → On s'asseyait derrière, sur les caisses de poireaux, et Momo imitait le chef avec une louche. Un soir le chef était dans son dos, et c'est lui qui a ri le premier.",
      free: "Je nage au Vallon des Auffes et je joue à la pétanque. Je tire fort, je vise après. → J'ai déjà dégommé le cochonnet, une chaise et un pastis. Le pastis, on m'en parle encore.",
      hears:
        "Massilia Sound System dans le scooter, et un vieux Izzo taché d'huile d'olive sur la table de nuit. → C'est « Total Khéops », et la tache est à la page où ça mange, forcément. Massilia à fond, ça couvre le pot d'échappement.",
      sweet:
        "Les panisses brûlantes, dans le cornet. J'en achète pour deux, et il n'y a jamais de deuxième. → C'est de la farine de pois chiches, frite en rondelles, avec du sel et du poivre. Je les prends à l'Estaque, et le deuxième cornet meurt sur le scooter.",
      rich: "J'achète un petit bateau à mon frère, un vrai four pour moi, et je nourris le quartier une semaine sans sortir l'addition. → Le sien prend l'eau depuis Pâques, il écope en chantant. Le four, je l'ai déjà choisi, je vais lui rendre visite au magasin.",
      learn:
        "La pâtisserie, la vraie, au gramme près. Je pèse, je pèse, et puis ma main ajoute un truc toute seule. → La dernière fois, c'était du fenouil dans une génoise. Gérard a posé sa balance, il est sorti marcher, et il est revenu noter la recette.",
      habit:
        "Une cuillère dans la poche de poitrine, toujours. Même aux mariages. Surtout aux mariages. → À celui de ma cousine, j'ai goûté la sauce du traiteur et j'ai fini en cuisine, en talons. Les mariés n'ont rien su, ils ont repris du veau.",
      start:
        "Une bonne poêle, un couteau qui coupe, et des amis honnêtes à table. On apprend plus vite quand quelqu'un grimace. → Commence par une omelette, dix fois de suite : tout y est, le feu, le sel, le bon moment. Mon frère notait les miennes, trois sur dix, la bouche pleine.",
      believes:
        "Je crois à la Bonne Mère et au sel jeté par-dessus l'épaule. Tant pis pour celui qui passe derrière. → La dernière fois, c'était Farid avec le courrier. Et à la Bonne Mère, je monte à pied chaque premier janvier, lui commander des sardines.",
      younger:
        "Collée au fond, virée pour bavardage. Mes parents me voyaient à la banque. J'aurais nourri tout le guichet. → Le fond, c'était côté radiateur, j'y faisais chauffer mon goûter. La maîtresse est venue manger l'an dernier, elle a bavardé tout le repas.",
      others:
        "Que je crie. C'est faux, je parle avec du relief ! Ils disent aussi que personne ne repart de chez moi le ventre vide. → Le voisin du troisième règle son réveil sur moi. Et si tu dis que tu n'as pas faim, je te fais un petit truc, et le petit truc a trois plats.",
      busy: "C'est le feu, et j'aime ça. Mes jambes ont démissionné vers quinze heures, le reste continue. → Douze à midi, douze ce soir, et un poulpe qui n'en fait qu'à sa tête. Je me suis assise quatre minutes sur une caisse de citrons, c'était le paradis.",
    },
    'Aïssatou Diallo': {
      meal: "Un yassa au poulet, fait pour huit, évidemment. Le gardien de l'immeuble a dîné, son frère aussi. → Le secret, ce sont les oignons, deux kilos, fondus au citron pendant une heure. Le frère du gardien a demandé la recette, puis le canapé.",
      rising:
        "Six heures, pour voir la lumière entrer dans la cuisine. Le soir, je m'endors sur un croquis, et j'ai du graphite sur la joue. → En juin, elle touche d'abord la bouilloire, puis le pain. Thomas m'essuie la joue avant les rendez-vous, et il en oublie toujours un peu.",
      likes:
        "Revenir un an après, sans dire qui je suis, et voir quelqu'un s'asseoir exactement là où je l'espérais. → La dernière fois, c'était un monsieur et ses mots croisés, près de la fenêtre nord. Je suis restée debout à le regarder, et j'ai raté mon train avec plaisir.",
      hardest:
        "Les réunions où l'on supprime les arbres en dernier, pour faire des économies. Je reste calme, et je redessine les arbres. → La dernière fois, j'en ai perdu quatre à dix heures et regagné cinq à midi. J'avais retiré le marbre de l'entrée, personne ne l'a pleuré.",
      began:
        "J'alignais des boîtes d'allumettes à six ans, avec des rues. Seize ans de métier maintenant, et les boîtes sont plus lourdes. → La ville allait du lit à la porte, avec une gare en boîte à chaussures. Ma mère, pour allumer le gaz, devait chercher dans les quartiers nord.",
      soon: "Un train pris un peu au hasard, un carnet, et une petite gare que je ne connais pas. J'appelle ça du repos. → Le dernier m'a laissée dans le Bugey, devant une horloge arrêtée et un chat sur le guichet. J'ai dessiné les deux, et le chat a bougé.",
      feast:
        "Au mariage d'une cousine, à Saint-Louis, trois jours de danse. Le quatrième, j'ai dessiné mes pieds, en souvenir. → J'avais acheté des chaussures trop étroites, par amour des proportions. Le dessin est encadré chez ma cousine Khady, juste à côté des mariés.",
      big: "Plus modeste que sur les plans, plus généreux qu'on ne croit en entrant. Tout tient à la hauteur sous plafond. → Trois mètres quatre-vingts, et tout le monde se met à parler plus doucement. J'ai rogné sur les couloirs pour l'obtenir.",
      many: "Je compte en architecte, au plus juste. Puis ma mère passe derrière et en ajoute un, pour l'invité. → Mon père recompte derrière elle et trouve encore un autre chiffre. Chez nous, le bon résultat, c'est quand personne ne reste debout.",
      team: "Nous sommes cinq autour d'une table trop longue. L'ingénieur dit non, je dis « et si », et vers minuit il sourit. → Il s'appelle Bruno, et il a un tampon « NON » dans son tiroir, c'est un cadeau de ma part. La table est une ancienne porte d'usine, trop lourde pour déménager.",
      regret:
        "Une façade trop sage, à mes débuts. Je passe devant en bus et je lui présente mes excuses. → C'est une annexe de mairie, beige de haut en bas. On y a planté une glycine l'an dernier, et elle me pardonne un étage par printemps.",
      fear: "Les échafaudages par grand vent. J'y monte quand même, en regardant les briques, jamais la rue. → Un matin, mon casque s'est envolé du sixième étage et a fini dans le bac à sable. Le maçon me l'a rapporté rempli d'abricots.",
      first:
        "Un abribus. J'y suis restée toute une matinée sans prendre un seul bus, à écouter si les gens étaient bien. → Je lui avais fait un toit trop grand, exprès, pour que deux inconnus n'aient pas à se serrer sous la pluie. Un monsieur a fini par me demander si tout allait bien.",
      earn: "J'en vis correctement, après dix années de nouilles et de concours perdus. Les maquettes coûtent plus cher que mes robes. → Une belle maquette de gare, c'est trois semaines de tilleul et de colle. La plus chère, celle d'un concours perdu, sert de maison aux poupées de ma nièce.",
      there:
        "Un peu de brume sur la Saône, des toits roses, et une dame qui arrose ses géraniums et les passants. → Elle s'appelle madame Perrin, elle a quatre-vingt-six ans et elle vise très bien. Je sors avec un parapluie, même par ciel bleu.",
      speaks:
        "Le français, le wolof, le pulaar de mon père, et l'anglais des chantiers. « Nanga def ? », et la journée s'ouvre. → Cela veut dire « comment vas-tu », et l'on répond « maa ngi fi », je suis là. Je trouve que tout est dit.",
      proud:
        "Un garçon faisait ses devoirs dans ma bibliothèque parce que c'était bruyant chez lui. Il étudie le droit. Le banc y est pour quelque chose. → Il s'appelait Yanis et prenait toujours la place sous l'escalier, près du radiateur. Il m'a envoyé une photo de sa carte d'étudiant, posée sur le banc.",
      mishap:
        "J'ai dessiné des toilettes superbes, sans porte. Personne ne l'a vu avant la visite officielle. → Le préfet a eu un mot très digne sur la transparence. On a posé un rideau dans l'heure, avec la nappe du buffet.",
      misses:
        "Le bruit du fleuve le soir, et les voix dans la cour. À Lyon, je laisse la fenêtre ouverte exprès. → À Saint-Louis, ma tante racontait sa journée d'un balcon à l'autre, et toute la rue donnait son avis. Ici, j'ai surtout un voisin qui apprend la trompette.",
      free: "Je couds des rideaux, je marche, et je visite des appartements à vendre sans la moindre intention d'acheter. → Le dernier avait une cheminée murée et un propriétaire bavard. J'ai mesuré le salon, donné trois conseils, et refusé les clés très poliment.",
      hears:
        "Cesária Évora sur la table à dessin, et un roman de Mariama Bâ que je relis par petites pièces. → C'est « Une si longue lettre », et je m'arrête toujours avant la fin, pour le faire durer. Cesária chantait pieds nus, moi je dessine en chaussettes.",
      sweet:
        "Les carnets neufs. J'en ai un plein placard, trop beaux pour être salis. Et les beignets, qui salissent les carnets. → Le plus beau a une couverture de lin bleu, neuf ans d'âge et pas un trait. Les beignets viennent de ma tante, elle les roule dans le sucre exprès.",
      rich: "Je mettrais de l'ombre et des fontaines sur toutes les places trop chaudes. Puis j'engagerais quelqu'un pour monter mes étagères. → Place Bellecour, en juillet, on pourrait cuire un œuf par terre. J'y mettrais quatre-vingts tilleuls, et des bancs qui suivent leur ombre.",
      learn:
        "La poterie. J'aimerais une fois que la forme décide toute seule, et que je ne fasse que suivre. → J'ai essayé une fois : mon bol est sorti avec une façade et une entrée de service. La potière l'a gardé pour le montrer à ses élèves.",
      habit:
        'Je compte les marches, partout, à mi-voix. Et mon caillou dans la poche droite, jamais la gauche. → Chez moi, il y en a quatre-vingt-sept, et la soixante et unième grince. Le caillou est à droite parce que la poche gauche est pleine de crayons.',
      start:
        "Un carnet, un mètre ruban, et des yeux qui traînent. Mesure ta propre chambre, tu auras déjà des surprises. → Note la hauteur de la fenêtre, la largeur de la porte, et l'endroit où tu poses tes clés. À la troisième mesure, on comprend déjà pourquoi une pièce fatigue.",
      believes:
        "Je crois que les lieux se souviennent. Le reste, je le laisse à ma tante, qui a des certitudes pour nous tous. → Chez ma grand-mère, tout le monde baissait la voix au même endroit du couloir. Ma tante dit que c'est un ancêtre, mon ingénieur dit que c'est l'acoustique.",
      younger:
        "Je redessinais la classe au lieu d'écouter. Mon père voulait un médecin, il a eu une salle d'attente très réussie. → J'avais mis le tableau au milieu et le maître tout près de la sortie. Mon père a gardé le dessin, il le montre à son médecin.",
      others:
        "Que je suis patiente avec tout le monde, sauf avec les notices suédoises. On m'a retiré la clé Allen. → C'était une commode : il me restait onze vis, et un tiroir qui s'ouvrait vers le mur. Mon frère garde la clé chez lui, à Grenoble.",
      busy: "Un concours à rendre vendredi, donc je dors en pointillé. Mais assieds-toi, il y a toujours une place de plus. → C'est une médiathèque au bord d'un canal, et il lui manque encore le toit. Thomas dépose des mandarines sur la table, sans toucher aux plans.",
    },
    'Hélène Vasseur': {
      meal: "Des sardines grillées sur le quai, avec du pain beurré. Le beurre était salé, les sardines aussi, et l'air également. → Un pêcheur me les a données contre une prévision météo. Commandant a eu les têtes, et n'a pas débarrassé.",
      rising:
        "Cinq heures, sans réveil. Le corps garde l'horaire de Tokyo. Couchée à dix heures, avec la marée. → À cette heure-là, là-bas, on déjeune, il m'arrive donc de faire du riz. La marée change chaque soir, je triche un peu.",
      likes:
        "Le moment où tout est vérifié et où il ne reste qu'à partir. On respire, et le monde penche un peu. → Cela durait trois secondes, les mains posées, plus un mot. Puis je disais « on y va », et personne n'a jamais dit le contraire.",
      hardest:
        "L'attente. Du brouillard, d'une pièce, d'une signature. On ne discute pas avec le brouillard. → J'ai attendu une poulie quatre mois : elle est arrivée, très belle, à la mauvaise taille. Elle tient la porte de l'atelier.",
      began:
        "À neuf ans, sur un toit, avec un parapluie. Atterrissage perfectible. Ensuite, j'ai pris des leçons. → C'était le garage de mon oncle, deux mètres vingt, et un massif d'hortensias à l'arrivée. Le parapluie n'a jamais revolé.",
      soon: "Poncer, vernir, et si le vent tourne, une sortie jusqu'à l'île d'en face. En annexe, pour l'instant. → L'annexe fait deux mètres trente et fuit un peu, on bavarde en écopant. En face, il y a une plage, trois moutons, et personne pour demander l'horaire.",
      feast:
        "Au fest-noz du port. J'ai dansé trois heures en bottes. Décollage tardif, arrivée sans bagages. → Un ostréiculteur m'a appris l'an-dro, petit doigt contre petit doigt. Le lendemain, même les bottes avaient mal.",
      big: "Neuf mètres vingt, quatre tonnes, et plus de cinquante ans. On se comprend, elle grince aussi le matin. → Elle sort d'un chantier de La Rochelle, acajou sur chêne, et elle a déjà usé trois propriétaires. Avec moi, elle prend son temps.",
      many: "J'ai tenu le compte dans un carnet, puis le carnet est tombé à l'eau. Disons : assez pour avoir des histoires. → C'était à Papeete, je me penchais pour voir un poisson. Le poisson en valait la peine.",
      team: "Avant, quinze personnes et un copilote. Maintenant, un voisin qui prête ses outils et garde ses doutes. → Il s'appelle Yvon, ancien mécanicien de chalutier. Il prête la ponceuse le matin, et le soir il demande si elle a servi à quelque chose.",
      regret:
        "Quelques anniversaires fêtés par téléphone, depuis un hôtel. Le cap était bon, l'horaire moins. → Les dix ans de ma fille, depuis Singapour : j'ai chanté avec deux secondes de retard. Maintenant, j'arrive la veille, avec le gâteau.",
      fear: "En vol, jamais pendant. Après, une fois, sur le parking, je n'ai pas trouvé ma voiture pendant vingt minutes. Elle était devant moi. → Un orage de nuit, et un moteur qui toussait au-dessus de l'eau. Les clés aussi, je les cherchais : je les tenais à la main.",
      first:
        "Seule à bord, à dix-neuf ans, dans un coucou qui sentait l'essence. J'ai chanté tout le tour de piste. → C'était un vieux Jodel, en bois et en toile. J'ai chanté « La Mer », et la radio était restée ouverte.",
      earn: "La retraite est bonne, le bateau la mange. Nous avons trouvé un équilibre : lui d'abord. → Ce mois-ci, il a mangé un winch et deux pots de vernis. Moi, des pâtes.",
      there:
        "Quatre saisons depuis ce matin. Là, une éclaircie, deux pêcheurs qui n'en disent rien, et la mer couleur d'ardoise. → Force quatre, et du linge qui sèche pour la troisième fois. Les pêcheurs ont hoché la tête : ici, c'est un bulletin complet.",
      speaks:
        "Anglais, espagnol, un peu de japonais, et le breton du dimanche. « Kenavo », c'est au revoir. Je m'en sers surtout pour le brouillard. → Ma professeure de breton a quatre-vingt-cinq ans et corrige mes fautes à coups de crêpes. Le brouillard, lui, ne répond jamais.",
      proud:
        "Mon dernier atterrissage. Si doux qu'un monsieur a demandé quand on arrivait. → Je rentrais de Tokyo, à l'aube, et les pompiers ont arrosé l'avion, c'est la coutume. Je suis restée assise un moment, à écouter les moteurs refroidir.",
      mishap:
        "À Rio, je me suis trompée d'hôtel, et j'ai dormi dans la chambre d'un congrès de dentistes. Excellents petits déjeuners. → On m'a prise pour une conférencière, alors j'ai parlé dix minutes des gencives en altitude. Applaudissements nourris.",
      misses:
        "L'aube au-dessus du Groenland. Et mon équipage, à l'heure du mauvais café. → La glace virait au rose, et plus personne ne parlait, pas même la radio. Le café sortait d'un thermos que Jean-Marc refusait de laver, par tradition.",
      free: "Je lis, je marche sur les sentiers de douaniers, et je nage en octobre. Brièvement. → Quinze degrés dans l'eau, quatre minutes au compteur. Les pêcheurs se retournent poliment quand je crie.",
      hears:
        "La météo marine, chaque soir, c'est mon feuilleton. Et Moitessier, qui ne rentre jamais. Je le comprends mieux chaque année. → Il était bien placé dans une course autour du monde, et il a continué vers Tahiti. Il a prévenu au lance-pierre, un message tiré sur le pont d'un cargo.",
      sweet:
        "Le kouign-amann. Mon médecin l'a interdit, la boulangère l'emballe discrètement. → Du beurre, du sucre, et juste assez de pâte pour tenir l'ensemble. Elle écrit « pain complet » sur le sachet, au cas où je croiserais le docteur.",
      rich: "Un mât neuf, des voiles neuves, et un vol pour tous ceux du port qui n'ont jamais vu leur maison d'en haut. → Yvon n'a jamais pris l'avion, par goût, dit-il. Il a déjà demandé s'il aurait un hublot.",
      learn:
        "Le cerf-volant, sérieusement. Garder les pieds au sol et laisser voler quelqu'un d'autre. → J'en ai un rouge, il a passé trois jours dans un pin. Mes petits-fils tiennent la bobine et m'annoncent les turbulences.",
      habit:
        "Je fais une check-list pour tout, même pour la salade. Vinaigre : vérifié. → Un jour, j'ai sauté la ligne « sel », et toute la table l'a su. Celle du bateau compte cent quarante-deux points, dont « prévenir Commandant ».",
      start:
        "Un baptême de l'air au club du coin, ou une journée à l'école de voile. Si le sourire dure jusqu'au soir, il faut y retourner. → Compte une centaine d'euros, une demi-heure en l'air, et souvent un moment aux commandes. Choisis le matin, l'air est plus calme.",
      believes:
        "Je crois aux instruments. Mais jamais je ne dis le mot « lapin » sur un bateau. On n'est pas obligé de tenter la mer. → Dans les cales, autrefois, ils rongeaient les cordages. On dit « la bête aux longues oreilles », et Yvon crache par-dessus bord, pour plus de sûreté.",
      younger:
        "Genoux écorchés, yeux au plafond. On me voulait secrétaire. J'ai appris à taper à la machine, pour mes plans de vol. → Quatre-vingts mots à la minute, cela m'a servi toute ma carrière. Le conseiller d'orientation a pris l'un de mes vols, je l'ai salué au micro, branché cette fois.",
      others:
        "Que je resterais calme dans un grille-pain en feu. Ma fille ajoute : et qu'elle y ferait du thé. → Elle tient ça du soir où mon four a vraiment pris feu. J'ai laissé la porte fermée, coupé le courant, et l'eau était déjà chaude.",
      busy: "Tout est calme à bord. Un peu de fatigue dans les bras, rien au tableau. → C'est la ponceuse, elle vibre encore quand je l'ai posée. Un thé, un fauteuil, et je repasse en palier.",
    },
    'Bastien Leroy': {
      meal: "Des tartines de comté sur le comptoir, entre deux clients. J'ai marqué la page avec une tranche, je m'en suis aperçu trop tard. → Le livre était un Ponge, il aimait les choses simples. Je l'ai retiré de la vente, et Chapitre l'étudie de très près.",
      rising:
        "Je me lève vers midi, un peu confus. Je me couche quand les boulangers ouvrent, on se croise avec un croissant. → Le boulanger s'appelle Marcel, il me dit bonjour et je lui dis bonne nuit. Un matin, je suis rentré avec son tablier, et lui avec mon Baudelaire.",
      likes:
        "Quand quelqu'un lit debout, oublie son manteau, oublie son train, et s'assoit par terre. → Hier, c'était une infirmière, entre le théâtre et les cartes routières, avec un seul gant. Je fais le tour, et je baisse la bouilloire.",
      hardest:
        "Les cartons, pour le dos. Et laisser partir un livre que j'aurais voulu garder encore un peu. → Quinze kilos chacun, et ils arrivent toujours quand je suis seul. Le dernier livre que j'ai regretté est parti avec une dame au chapeau vert, je pense à lui.",
      began:
        "Neuf ans que la lampe est allumée. Mais à dix ans, je prêtais déjà mes livres avec des fiches et des amendes en billes. → Une bille par jour de retard. Mon cousin m'en doit encore quarante, et il est devenu huissier.",
      soon: "Je vais chez un vieux monsieur qui vend sa bibliothèque. J'ai promis de n'en prendre que dix. Je prends la grande valise. → C'est un ancien professeur de grec, il veut que ses livres aillent chez quelqu'un qui les ouvre. La dernière fois, mes dix en faisaient trente et un.",
      feast:
        "Pour l'anniversaire de la librairie, on a lu à voix haute jusqu'à l'aube. J'ai dansé un peu, entre Racine et Rimbaud, où il y a de la place. → C'était « Les Trois Mousquetaires », chacun son personnage, et la boulangère faisait Milady. À l'aube, il restait six personnes et un fond de cidre.",
      big: "C'est étroit, ancien, et plus lourd qu'il n'y paraît, à cause du papier. Le plancher soupire à la lettre M. → Quarante mètres carrés, et un passage pour une personne et demie. À la lettre M, je crois que c'est surtout la faute de Montaigne.",
      many: "J'en ai perdu le compte vers quatre mille. Je me suis arrêté pour en lire un. → C'était un recueil de Tchekhov, et la nuit a passé. Mon étudiante a repris le compte un samedi, elle s'est arrêtée à Colette.",
      team: "Je suis seul, avec une étudiante le samedi, qui range mieux que moi. Et les habitués, qui se conseillent entre eux. J'écoute. → Elle s'appelle Inès, et elle classe par ordre alphabétique, ce qui m'a beaucoup surpris. Hier, un habitué a vendu trois romans pendant que je cherchais l'escabeau.",
      regret:
        "De n'avoir jamais écrit la lettre que je recommençais toujours. J'avais pourtant une très belle première phrase. → Elle commençait par : « Je vous ai vue lire debout. » Je la garde dans un roman que personne n'achète, exprès.",
      fear: "Les fuites d'eau. Une nuit, le plafond a goutté sur les poètes. Je les ai tous pris dans mes bras. → Verlaine a un peu gondolé, Rimbaud n'a rien senti. Le plombier a lu un quatrain en attendant que ça sèche, et il m'a fait un prix.",
      first:
        "La première nuit, une seule visiteuse, qui cherchait la pharmacie. Elle est repartie avec Colette, et elle allait déjà mieux. → C'était « Sido », et elle toussait. Elle est repassée au printemps, pour la suite du traitement.",
      earn: "Je vis petitement, mais très bien entouré. Décembre paie le chauffage, et le chauffage ménage les reliures. → Les bons mois, je m'offre un livre que je devrais vendre. Les mauvais mois, je relis, et c'est chauffé pareil.",
      there:
        "Une pluie fine sous le réverbère, un taxi qui attend, et la fenêtre d'en face où quelqu'un lit aussi. On se fait signe. → Je crois que c'est un gros roman russe, la couverture n'a pas changé depuis novembre. Hier, on a levé une tasse là-haut, et j'ai levé la théière.",
      speaks:
        "L'anglais des romans, ce qui m'a valu de dire « alas » à un chauffeur de bus. Et trois vers d'italien : « Nel mezzo del cammin… » → C'est le début de Dante : au milieu du chemin de sa vie, il se perd dans une forêt. Le chauffeur, lui, m'a déposé gentiment au terminus.",
      proud:
        "Une cliente m'a dit qu'elle avait tenu tout un hiver grâce à un livre. J'ai rougi, et j'ai rangé une étagère déjà rangée. → C'était « La Vie devant soi », elle l'avait lu trois fois, un peu chaque soir. Elle m'a laissé son marque-page, un ticket de train pour la mer.",
      mishap:
        "J'ai fermé à clé avec un lecteur à l'intérieur. Au matin, il en était au tome trois et demandait si j'avais du café. → C'étaient « Les Thibault », il s'était installé derrière les atlas. Nous avons petit-déjeuné, et il a payé les trois tomes.",
      misses:
        "Mon grand-père, qui lisait en remuant les lèvres. Certains soirs, un client le fait aussi, et je baisse un peu la lampe. → Il lisait ainsi jusqu'à la météo, et la pluie devenait grave. J'ai gardé sa chaise, elle est près du radiateur.",
      free: "Je marche dans Paris sans plan, et je vais au cinéma l'après-midi, quand il n'y a que trois personnes et un parapluie. → La dernière fois, j'ai suivi un chien roux jusqu'au canal Saint-Martin. Le film était en hongrois, sans sous-titres, et nous avons pleuré tous les trois.",
      hears:
        "Erik Satie, tout bas. Et je relis Modiano, où l'on se perd dans des rues que je prends pour rentrer. → En ce moment, c'est « Rue des boutiques obscures » : un homme cherche qui il était. L'autre soir, je l'ai lu en marchant, et j'ai ouvert la porte du voisin.",
      sweet:
        "L'odeur des vieux dictionnaires. J'ouvre, je respire, je fais semblant de chercher un mot. → Le vieux Littré sent la vanille, avec un peu de cave. C'est le papier qui fait cela en vieillissant, et moi je m'arrête au mot « flâner ».",
      rich: "J'achèterais la boutique d'à côté, pour y mettre des fauteuils. Et quelqu'un qui sache faire la comptabilité avec tendresse. → C'est une ancienne boutique de parapluies, vide depuis deux ans. J'ai déjà mesuré pour sept fauteuils, avec mon écharpe.",
      learn:
        "La reliure à l'ancienne, avec le cuir et l'or. Pour l'instant, mes dos penchent tous vers la gauche, comme moi. → J'ai pris une leçon : la feuille d'or est si fine qu'il faut retenir son souffle. J'ai éternué.",
      habit:
        "Toujours un livre dans chaque poche, un pour attendre, un pour si l'attente est longue. → À gauche, des poèmes, pour les feux rouges. À droite, un roman, il a fait deux fois la préfecture.",
      start:
        "Lire de tout, même le mauvais, et écouter les gens avant de leur tendre quoi que ce soit. Et un bon dos. → Le dos, c'est pour les cartons, et les oreilles, pour tout le reste. Quelques samedis chez un libraire, et l'on sait vite si l'on aime aussi la poussière.",
      believes:
        "Je crois aux livres qui tombent tout seuls de l'étagère. Je les ouvre toujours à cette page-là, et je ne dis rien. → Le dernier était un Colette, et la page parlait de patience. Inès dit que c'est l'étagère qui penche.",
      younger:
        "Je lisais sous la table, même en sport. Mes parents espéraient un notaire. J'aime le papier, c'était presque ça. → Au handball, j'ai arrêté un tir avec Balzac, sans le vouloir. Mon père a fini par m'offrir une lampe de poche.",
      others:
        "Que je suis là, mais pas tout à fait. Ma sœur dit qu'il faut m'appeler deux fois, et la seconde avec un titre. → La dernière fois, elle a crié « Madame Bovary » à travers toute la gare, et trois personnes se sont retournées. Moi aussi, enfin.",
      busy: "Une soirée douce, trois lecteurs et une théière. Je suis un peu fatigué, mais la lampe tient bon. → Ce sont les épaules, j'ai rangé toute la lettre B. L'un des trois vient de rire tout seul, cela vaut une sieste.",
    },
    'Karim Benali': {
      meal: "Un reste de couscous réchauffé au réchaud, face au glacier. Meilleur qu'au restaurant, et la salle était mieux décorée. → Trois clients ont senti l'odeur et sont arrivés avec leur cuillère. Le glacier craquait en fond sonore, on s'y fait.",
      rising:
        "Trois heures quand on vise un sommet, sept heures sinon. Au refuge, je dors entre deux ronfleurs, j'ai appris à aimer le rythme. → Avant l'aube, la neige est dure et elle porte, à midi c'est de la purée. L'un des ronfleurs était notaire, très régulier.",
      likes:
        "La tête des gens au dernier virage. Ils ne parlent plus, ils respirent, et moi je regarde leurs visages plutôt que la vue. → La dernière fois, un camionneur de deux mètres a pris la main de sa fille sans la regarder. J'ai fait semblant de chercher mes gants.",
      hardest:
        "Dire « on redescend » à deux cents mètres du but. Personne n'applaudit, mais tout le monde dîne. → La dernière fois, c'était le vent, et un monsieur qui avait fait six cents bornes pour ce sommet. Il m'a boudé jusqu'à la fondue, puis il a réservé pour septembre.",
      began:
        "Quatorze ans comme guide. Avant, je livrais des pizzas à Grenoble, cinquième étage sans ascenseur. C'était déjà l'entraînement. → Un vieux guide habitait au cinquième, et il m'a vu arriver en courant avec trois margheritas. Il m'a dit : « Toi, il te manque juste la montagne. »",
      soon: "Un petit col tranquille avec mon père, des sandwichs, et aucune corde. S'il pleut, on fera juste les sandwichs. → Ma mère les fait à l'omelette et à la harissa, il y en a pour un régiment. Mon père appelle ça « le bureau du samedi ».",
      feast:
        "Au refuge, pour la fin de saison : un accordéon, une fondue, et moi qui danse en chaussons. Les chaussons n'ont pas survécu. → L'un a fini dans la fondue, l'autre a été adopté par Flocon. L'accordéon, c'était la gardienne, et elle accélérait exprès.",
      big: "Sur le papier, c'est moyen. Dans les jambes, en fin de journée, ça double. → J'ai vu un marathonien l'insulter en montant et l'embrasser en haut. La carte ne compte pas les petites remontées, c'est là que ça se cache.",
      many: "Plus que mes genoux ne voudraient. Moi je compte en tablettes de chocolat, et on en est à plusieurs caisses. → Noisettes pour la montée, lait pour la descente, c'est toute ma comptabilité. Mon genou gauche, lui, tient un registre à part.",
      team: "Les clients changent chaque semaine, les gardiens de refuge jamais. Et au bout de la corde, il n'y a plus ni patron ni stagiaire. → J'ai encordé un directeur avec son livreur, sans le savoir. Là-haut, c'est le livreur qui a partagé son saucisson.",
      regret:
        "D'avoir voulu aller trop vite, un hiver. La cheville m'a tout bien expliqué depuis. → J'ai sauté un ruisseau gelé au lieu de le contourner. Trois minutes de gagnées, deux mois sur une chaise.",
      fear: "Une plaque de neige a fait « whoumpf » sous mes skis. On a tous reculé sur la pointe des pieds, comme des cambrioleurs. → C'est l'air qui s'échappe quand une couche fragile s'effondre dessous, et ça veut dire : pas ici, pas aujourd'hui. On est rentrés par la forêt, et on a mangé très lentement.",
      first:
        "J'avais tellement préparé mon sac qu'il pesait vingt-huit kilos. Une cliente m'en a porté la moitié. J'ai gardé la leçon et l'amie. → Il y avait trois gourdes, un fer à cheval et une bûche, au cas où. Elle s'appelle Nadia, et pour elle je suis toujours « le déménageur ».",
      earn: "L'été et l'hiver paient bien, le printemps et l'automne on mange des lentilles. J'aime les lentilles. → Les vertes, avec une carotte et du cumin, c'est la recette de ma mère. Au printemps, je répare aussi des toits de chalets, on y est encordé pareil.",
      there:
        "Ciel bleu, air qui pique, et une cloche de vache quelque part. Les gens d'ici disent bonjour, même essoufflés. → La vache s'appelle Duchesse, elle bloque le chemin de l'alpage vers dix heures. Il faisait quatre degrés au lever, le café fumait comme un petit train.",
      speaks:
        "Français, arabe à la maison, et l'anglais avec les mains gelées. « Yalla » marche dans toutes les langues, surtout en montée. → Ça veut dire « allez, on y va ». Un groupe de Finlandais l'a adopté, ils me l'écrivent à Noël.",
      proud:
        "Un monsieur malvoyant, au sommet, qui m'a décrit le vent. J'ai compris la vue, ce jour-là. → Il m'a dit : « À gauche, c'est froid et vide, à droite, ça sent l'herbe chaude. » C'était exactement la paroi et le vallon.",
      mishap:
        "J'ai fait un grand discours sur la lecture de carte. Avec la carte du massif d'à côté. → Un gamin a levé la main : « Monsieur, il est où, le lac ? » J'ai dit que c'était un exercice, et il ne m'a pas cru.",
      misses:
        "Le thé de ma mère, en haut, quand il fait moins dix. J'en emporte, mais le thermos ne fait pas les commentaires. → À la menthe, très sucré, et elle le verse de très haut. Au dernier appel, j'étais sur une arête, elle voulait savoir si j'avais mis un maillot de corps.",
      free: "De l'escalade facile, du vélo, et des parties de cartes que je perds avec beaucoup d'endurance. → À la belote, Lucie me plume tous les dimanches, et Flocon regarde mes cartes pour elle. L'escalade facile, c'est celle où on peut encore parler du dîner.",
      hears:
        "Idir dans la voiture, fenêtres ouvertes. Et Frison-Roche, lu au refuge, à la frontale, jusqu'à ce que quelqu'un tousse. → « A Vava Inouva », et toute la voiture chante, même ceux qui ne savent pas. Au refuge, j'ai tenu jusqu'à la page quarante, c'est le gardien qui a toussé.",
      sweet:
        "Le chocolat aux noisettes. Je l'emporte « pour le groupe ». Le groupe en voit parfois la couleur. → Une fois, j'ai partagé honnêtement, un carré chacun, et plus rien pour moi. Il paraît que j'étais désagréable dès la première moraine.",
      rich: "Je réparerais les petits refuges oubliés, et j'offrirais de bonnes chaussures à tous les gamins du quartier où j'ai grandi. → Il y en a un dont le toit tient avec une de mes cordes. Et les gamins, c'est à Chambéry : les sommets, on les voyait d'en bas, et personne n'y allait.",
      learn:
        "Le parapente. Monter à pied, descendre assis. Mes genoux ont déjà signé. → J'ai fait un vol en biplace : j'ai crié « yalla », et après plus un mot, c'était trop beau. Lucie s'est renseignée sur l'assurance.",
      habit:
        "Je touche la première pierre du sentier en partant, et je dis merci en rentrant. À voix basse, je passe déjà pour un original. → Ça date de l'hiver de la cheville : en retrouvant le chemin, j'étais content de revoir un caillou. Un client le fait aussi maintenant, il chuchote plus fort que moi.",
      start:
        "De bonnes chaussures, une petite colline, et quelqu'un d'agréable à côté. Le matériel de champion peut rester au magasin. → Deux heures, trois cents mètres de montée, un truc bon dans le sac. Si tu rentres avec l'envie d'y retourner, c'était la bonne taille.",
      believes:
        "Mektoub, dit ma mère. Moi je dis mektoub et météo. Avec les deux, on rentre à l'heure. → Mektoub, ça veut dire que c'est écrit. La météo, elle, est réécrite plusieurs fois par jour, alors je vérifie.",
      younger:
        "Bon en récré, moyen ailleurs. Mes parents voulaient un bureau bien chauffé. Ma mère m'envoie encore des gants. → Le prof de géo me laissait accrocher les cartes, c'était mon seul quinze. Les gants, j'en ai dix-neuf paires, toutes tricotées, toutes rouges.",
      others:
        "Que je suis lent. Et à la fin de la journée, ils sont derrière moi, alors ils disent « régulier ». → Le plus rapide de l'été m'a doublé quatre fois dans la même montée. Il s'arrêtait pour souffler, je passais, et il repartait vexé.",
      busy: "Belle fatigue dans les mollets, la tête légère. La saison est pleine, mais une pause, ça se prend toujours. → Six jours là-haut, avec des retraités infatigables. Là, j'ai les pieds dans une bassine, et Flocon boit dedans.",
    },
    'Étienne Rousseau': {
      meal: "Une potée lorraine, fort digne, que Madeleine surveillait pendant que je surveillais Madeleine. J'ai repris du chou, par courtoisie. → Du lard fumé, des saucisses, des carottes, et quatre heures sur un coin du feu. Madeleine compte mes cuillerées, et je compte les siennes.",
      rising:
        'À six heures, avec le merle. Je me couche tôt, après une tisane et un désaccord aimable sur la fenêtre. → Elle la veut ouverte, je la veux entrouverte, le débat a quarante-six ans. Le merle commence par un fa, et moi par les pantoufles.',
      likes:
        "Le premier son d'un instrument qui, la veille encore, n'était qu'une boîte. Il est enroué, il est neuf, et je me découvre. → Je joue toujours la même berceuse, celle de ma mère, devant le cerisier. Le dernier s'est éclairci au bout de trois jours, comme un enfant après la sieste.",
      hardest:
        "Mes yeux, pour les filets, et les clients qui veulent leur violon « pour jeudi ». Le bois ne connaît pas jeudi. → Les filets, c'est un mince liseré de bois noir et blanc, à peine plus d'un millimètre, incrusté tout autour. À ces messieurs, je promets un jeudi, sans préciser l'année.",
      began:
        "J'entrai en apprentissage fort tôt, et fort maladroit. Cela fait cinquante-huit ans, et l'on me confie désormais la colle. → J'avais quinze ans, et l'on me fit balayer deux années entières. Un apprenti qui balaie bien, disait mon maître, reconnaît déjà les bois par terre.",
      soon: "Je dois tailler les rosiers et rendre visite à un épicéa que l'on va abattre. Ce sont deux rendez-vous délicats. → Il a deux cents ans, il a poussé droit et sans hâte, c'est ce qu'il faut pour chanter. Je frappe le tronc, je salue, et je laisse la scie aux autres.",
      feast:
        "Pour nos noces d'or à venir, je répète la valse. Au dernier bal des pompiers, j'ai tenu trois danses et une chaise. → C'est dans quatre ans, il faut bien cela pour ma jambe droite. La chaise, je dois dire, menait fort bien.",
      big: "Ce n'est pas bien grand, mais c'est plus vieux que moi, et mieux conservé. Quant au prix, nous en parlons assis. → Ce fut une écurie, et les jours humides, on y sent encore le cheval. Le cerisier était là avant tout le monde, il n'a jamais signé de bail.",
      many: "Je tenais un cahier, jusqu'au jour où Madeleine l'a lu. Depuis, nous disons « quelques-uns », elle en levant les yeux. → À la page douze, elle trouva trois violons que je disais vendus. Ils étaient sous le lit.",
      team: "Une apprentie, Lucie, qui a de meilleures mains que moi à son âge. Je le lui dirai sans doute au printemps. → Elle a vingt-trois ans, et son canif coupe mieux que mon rasoir. Au printemps dernier, j'allais le lui dire, et j'ai toussé.",
      regret:
        "D'avoir vendu mon septième violon. Je l'entends parfois à la radio, et je fais taire toute la maison. → Il partit en 1979, contre un toit neuf, chez un monsieur de Lyon. Son la a un léger sourire, je le reconnaîtrais entre mille.",
      fear: "Le feu, à cause des copeaux. Et le téléphone après neuf heures du soir, qui n'apporte jamais de bois. → Un soir, une braise sauta du poêle, et je l'éteignis avec ma tisane. Le téléphone, lui, m'apprit à dix heures que j'avais gagné une cuisine.",
      first:
        "J'ai collé mon pouce à la table d'harmonie. Mon maître passa, regarda, et dit que j'étais enfin attaché au métier. → Il fallut de l'eau tiède, une spatule et une bonne heure. L'empreinte est restée sous le vernis, et le propriétaire la croit d'époque.",
      earn: "On en vit, à condition d'aimer les pommes de terre. Les riches paient en retard, les élèves en confitures. → L'an dernier, j'ai reçu onze pots, dont un de rhubarbe pour une âme remise droite. Un violon neuf coûte le prix d'une petite voiture, et il ne démarre pas plus vite.",
      there:
        'Un petit brouillard sur le Madon, des toits bien rangés, et le boulanger qui klaxonne en do dièse. → Deux coups pour le pain, trois quand il reste des brioches. Le Madon est notre rivière, fort modeste, et les hérons y ont leurs habitudes.',
      speaks:
        "Un peu d'italien, à cause de Crémone, et assez d'allemand pour acheter de la colle. « Piano, piano » me sert tous les jours. → Cela veut dire « doucement, doucement », et Crémone est la ville de Stradivarius. J'y allai en 1981, et j'en rapportai un rabot et un goût pour les glaces.",
      proud:
        "Une dame joua l'un de mes violons à l'enterrement de son père. On n'entendait plus le luthier. C'est ce qu'il faut. → C'était une sarabande de Bach, dans une petite église froide. Elle m'écrivit ensuite, et je garde la lettre avec mes bons outils.",
      mishap:
        "J'ai verni mes lunettes. Trois couches, très belles. J'ai cru tout un matin que le monde virait à l'automne. → Un rouge doré à l'huile, que je refuse aux clients pressés. L'opticien les a mises dans sa vitrine.",
      misses:
        "Mon maître, et son raclement de gorge lorsque j'allais me tromper. L'atelier est bien silencieux, je me trompe sans avertissement. → Il s'appelait monsieur Aubry, portait une blouse grise, et ses compliments ne dépassaient pas trois mots. Sa chaise est restée là, je n'y pose que mon chapeau.",
      free: "Le potager, les quilles du dimanche, et une horloge que je répare depuis 1998. Elle donne l'heure deux fois par jour. → C'est une comtoise, et il lui manque une roue que j'ai taillée quatre fois. Aux quilles, je perds dignement contre monsieur le curé.",
      hears:
        "Les suites de Bach, le matin, par petites gorgées. Et Madeleine, qui joue des javas pour m'apprendre la modestie. → La première, en sol, va très bien avec le pain beurré. Madeleine attaque toujours au milieu de la sarabande, par souci de justice.",
      sweet:
        "Les bergamotes de Nancy. J'en ai une boîte derrière les chevilles d'ébène. Le docteur n'a jamais pensé à y regarder. → Ce sont de petits carrés dorés, acidulés, un peu transparents, comme un bon vernis. Madeleine connaît la cachette, car il m'en manque toujours un nombre pair.",
      rich: "J'achèterais une forêt, et je n'y couperais rien. Peut-être un arbre, un seul, après lui avoir demandé. → Des épicéas, du côté de Gérardmer, avec un banc et pas de téléphone. L'arbre mettrait un an à répondre, nous nous entendrions.",
      learn:
        "Le violoncelle. Cinquante ans que j'en répare, et je ne sais y jouer que « Au clair de la lune », lentement. → Ma fille altiste m'accompagne, avec une charité remarquable. J'ai voulu aborder « Frère Jacques », mais il va trop vite.",
      habit:
        "Je frappe du doigt sur toutes les tables, pour entendre. On m'a déjà apporté trois cafés que je n'avais pas demandés. → Le chêne répond grave, le sapin répond clair, et le formica ne répond pas. À la mairie, on a cru que je réclamais le silence.",
      start:
        "De la patience, un canif bien affûté et une planchette d'épicéa. Quand la planchette chante, on peut acheter le reste. → Taillez d'abord une cuillère, elle pardonne, et elle sert le soir même. Pour la planchette, tenez-la entre deux doigts, frappez doucement, et écoutez si la note dure.",
      believes:
        "Je ne crois guère aux fantômes, mais certains violons jouent mieux les jours de pluie. Je les salue, à tout hasard. → Il en est un, de 1890, qui ne s'ouvre que par temps d'averse. Le bois se détend avec l'humidité, dit la science, et Madeleine dit qu'il attend quelqu'un.",
      younger:
        "Rêveur, et puni pour cela. Mon père était maréchal-ferrant et trouvait le violon bien léger. Il a tout de même forgé mes outils. → Mon canif de chaque jour fut une vieille lime, avant lui. Quand il entendit enfin l'un de mes violons, il dit : « C'est léger », et s'essuya l'œil.",
      others:
        "Que je suis lent, courtois et sourd quand cela m'arrange. Madeleine confirme le dernier point, je ne l'ai pas entendue. → Elle annonça trois fois le dîner, et je n'entendis que « mirabelles ». La lenteur, en revanche, est de naissance.",
      busy: "Un quatuor entier attend sur l'établi, et moi, j'attends que la colle prenne. Nous sommes tous fort occupés. → Deux violons, un alto, un violoncelle, pour quatre frères qui ne se parlent qu'en jouant. La colle demande une nuit, je lui ai souhaité bon courage.",
    },
    'Maëlle Hoarau': {
      meal: "Un cari poulet dans une barquette, au bord de la route, avec les doigts. J'ai encore du curcuma sur mon clavier. → La dame du camion s'appelle Ginette, et elle te ressert si t'as l'air triste. J'avais l'air triste exprès.",
      rising:
        "Quatre heures les jours de terrain, dix heures après une scène. Mon corps sait plus qui croire, il suit le café. → Quand les deux tombent ensemble, j'dors dans le 4x4, entre un trépied et une pastèque. Le bon café, c'est celui de Mémé, elle le grille dans sa cour.",
      likes:
        "Quand le tracé bouge et que t'es la première personne au monde à le voir. T'as des frissons, et c'est de la science. → La dernière fois, il était 3 h 12, et j'étais en pyjama devant l'écran. J'ai appelé tout l'observatoire, puis Mémé, et elle savait déjà.",
      hardest:
        "Les tableaux Excel ! La lave, ça va. Mais douze mille lignes à trier, là, je gronde. → Une virgule de travers à la ligne 8 004, elle m'a pris un week-end. Depuis, j'ai un petit programme qui trie, il s'appelle Marcel aussi.",
      began:
        "À sept ans, j'ai vu une coulée depuis les épaules de mon père. Quatre ans de recherche maintenant, et j'suis toujours un peu perchée. → On était au bord de la route, avec la moitié de l'île et un vendeur de glaces. J'ai demandé si on pouvait la ramener à la maison.",
      soon: "Terrain à l'aube, et après, scène ouverte à Saint-Leu. Entre les deux, une douche, si l'eau est d'accord. → J'passe vers vingt et une heures, quatre minutes, et mes cheveux sentent le soufre. Le public croit que c'est un effet spécial.",
      feast:
        "Un kabar, sur la plage, jusqu'au lever du soleil. J'ai dansé pieds nus, j'ai encore du sable dans des endroits scientifiques. → Un kabar, c'est une nuit de maloya où tout le monde chante et personne est spectateur. Y avait un tonton de soixante-dix ans au tambour, il a fini plus frais que moi.",
      big: "Énorme ! Ma directrice veut un chiffre, alors : énorme virgule quatre. → Deux mille six cent trente-deux mètres au sommet, et presque sept mille si tu pars du fond de l'océan. Elle a quand même barré « virgule quatre » en rouge.",
      many: "J'ai un tableau pour ça, et il est faux. Disons beaucoup, plus ceux qui sont tombés derrière le bureau. → Rien qu'un mardi, y en a eu trois cents, des minuscules, le volcan avait le hoquet. Ceux derrière le bureau, c'est le gecko qui les garde.",
      team: "À l'observatoire, on est une petite bande, tous un peu grillés. Et sur scène, y a que moi, le micro et mes genoux. → Y a Jérôme, qui répare tout au gros scotch, et Sabine, qui reconnaît un séisme à l'oreille. Mes genoux, eux, ils font la batterie.",
      regret:
        "D'avoir dit « j'suis désolée » trop souvent, au début. Maintenant j'le garde pour quand j'marche sur un pied. → Une fois, je l'ai dit à une porte. Ça a été le déclic, j'en ai fait un refrain, et la salle le crie avec moi.",
      fear: "Le brouillard là-haut. Il tombe en deux minutes et tu vois plus tes mains. J'me suis assise, j'ai rappé, on m'a retrouvée à l'oreille. → J'étais à deux cents mètres de la voiture, la honte. Depuis j'ai un sifflet, une couverture, et un couplet spécial brouillard.",
      first:
        "J'avais mis des baskets blanches. Elles ont duré une heure. Le guide a rigolé jusqu'à la voiture. → C'était mon cadeau d'anniversaire : grises avec la cendre, puis jaunes avec le soufre. Elles sont au-dessus de mon bureau, comme un trophée.",
      earn: "Une bourse et des cachets de slam. Ça fait un loyer, des samoussas, et zéro semelle de rechange. → Une scène, c'est soixante euros, des fois un cari en plus. Et pour les semelles, l'observatoire a dit stop après la troisième paire.",
      there:
        "Nuages collés au piton, air tout doux, et un monsieur qui vend des ananas en racontant sa vie. J'ai pris deux ananas. → Des Victoria, les petits, ceux qui sentent jusque dans la voiture d'à côté. Sa femme l'avait quitté, elle est revenue, et du coup c'était en promo.",
      speaks:
        "Français, créole, et l'anglais des articles, qui sert à rien pour draguer ni pour râler. « Lé la ! », ça veut dire : ça va. → Le créole, c'est la langue de Mémé, et celle où j'm'énerve le mieux. Si t'entends « oté ! » dans la rue, retourne-toi, c'est peut-être pour toi.",
      proud:
        "Une dame du public m'a dit qu'elle avait enfin osé se fâcher grâce à un texte. J'ai eu plus chaud que sur une coulée. → C'était contre son chef : elle a dit « là, c'est non », et elle est partie manger une glace. Au spectacle d'après, elle a ramené ses deux sœurs.",
      mishap:
        "J'ai envoyé mon slam à la revue scientifique et l'article au festival. Le festival a adoré l'article. → La revue a répondu : « Très vivant, merci de préciser la méthode. » Le festival m'a mise entre un jongleur et une fanfare.",
      misses:
        "Une copine partie en métropole. On s'envoie des vocaux avec le bruit de la pluie, elle dit que la sienne rebondit pas. → Elle s'appelle Anaïs, elle est à Nantes, avec trois pulls l'un sur l'autre. Sa pluie à elle est toute fine, la mienne tape sur la tôle, c'est un concert.",
      free: "J'nage au lagon, j'danse, et j'fais la sieste sous un filao. La sieste, j'suis vraiment à un niveau pro. → Trois heures dimanche, j'avais encore les aiguilles dessinées sur la joue. Et au lagon, une tortue m'a doublée sans forcer.",
      hears:
        "Davy Sicard dans la voiture, Grand Corps Malade quand j'écris. Et une BD sur les Krafft, toute gondolée par la pluie. → Les Krafft, c'était un couple d'Alsaciens qui filmait la lave de tout près. Un volcan les a emportés en 1991, mais leurs images ont sauvé plein de gens.",
      sweet:
        "Les bonbons piments. J'en prends un. Après c'est flou, et le sachet est vide. → C'est des petits beignets de pois, avec du piment et du cumin, tout chauds. Le monsieur du camion en met un treizième, il sait que la douzaine arrivera pas.",
      rich: "Des capteurs neufs partout, une scène en plein air, et des chaussures qui fondent pas. Dans cet ordre, presque. → Un bon capteur, c'est le prix d'une voiture, et le mien tient avec un élastique à cheveux. Pour la scène, j'ai déjà l'endroit, face au couchant.",
      learn:
        "Le surf, mais j'ai peur de c'qu'y a dessous. Alors l'accordéon. Y a rien dessous un accordéon. → J'ai essayé le surf dans un mètre d'eau : j'ai hurlé, c'était une algue. L'accordéon vient du papa de Mémé, il lui manque deux touches, et j'connais une moitié de séga.",
      habit:
        "J'tape des rythmes sur tout c'qui est plat. Le jury de première année m'a demandé d'arrêter, en souriant. → C'était un séga, sur la table, pendant qu'ils lisaient mes graphiques. Y en avait un qui tapait du pied, j'l'ai vu.",
      start:
        "Des bonnes chaussures, un carnet, et pas avoir honte de poser la question bête. C'est toujours elle qui ouvre. → La mienne, c'était : « Et pourquoi ça fait ce bruit ? » J'cherche la réponse depuis quatre ans, ça s'appelle une thèse.",
      believes:
        "J'suis scientifique, donc non. Et j'salue le volcan en arrivant, donc un peu quand même. → J'lui dis bonjour au parking, et j'laisse un bout de gâteau patate. Les collègues rigolent, mais y en a deux qui le font aussi.",
      younger:
        "La petite qui levait la main et qui avait pas la réponse, juste une autre question. Maman voulait une pharmacienne, au frais. → J'voulais savoir pourquoi les îles flottent pas, et la maîtresse a cherché tout le week-end. Maman garde une blouse blanche dans l'armoire, au cas où le volcan fermerait.",
      others:
        "Que j'parle trop fort dans les bibliothèques. Et que quand y en a un qui va mal, c'est moi qui arrive avec les samoussas. → La dernière fois, j'racontais le bœuf Marcel au rayon droit civil. Les samoussas, c'est fromage-piment, ça répare à peu près tout.",
      busy: "C'est chaud, chapitre trois à rendre et le piton qui s'étire. J'dors debout, mais en rythme. → Il a pris trois centimètres en dix jours, alors mon sac est prêt, à côté de la porte. Le chapitre gonfle aussi, c'est là le problème.",
    },
    'Augustin Delorme': {
      meal: "Un œuf à la coque, sorti de derrière l'oreille du coquetier. Joséphine a eu les miettes et s'est plainte du service. → Trois minutes et demie, et des mouillettes taillées comme des cartes. Le coquetier est un souvenir d'un palace, où j'avais fait disparaître tout un petit déjeuner.",
      rising:
        'À mon âge, on se lève avec les poules et une colombe. Je me couche après minuit, par fidélité au spectacle. → À six heures, elle frappe du bec sur le bord du chapeau, trois coups, comme au théâtre. Je fais la sieste entre les deux représentations.',
      likes:
        'La seconde où un adulte sérieux ouvre la bouche comme à six ans. Je vis de cette seconde-là depuis soixante ans. → Le plus beau fut un juge, à Grasse, il en a laissé tomber ses lunettes. Il a réclamé un bis, tout bas, à cause de sa réputation.',
      hardest:
        "Les doigts, le matin, qui demandent une répétition. Et les messieurs qui crient « c'est dans la manche ! » quand c'est dans l'autre. → Un peu d'eau tiède, dix minutes de cartes, et ils retrouvent leur texte. À l'un de ces messieurs, j'ai offert la veste : il cherche encore.",
      began:
        "Soixante-treize ans que je m'exerce, et je commence à tenir correctement les cartes. Mon oncle disait que cela viendrait. → L'oncle Victor a tenu ses cartes jusqu'à quatre-vingt-dix ans. À l'hôpital, il trichait encore, pour faire gagner les infirmières.",
      soon: "Une promenade sur les Anglais, en canotier, et un petit tour pour le marchand de glaces. Il paie en pistache. → Il s'appelle Renzo, et je lui sors sa cuillère de derrière l'oreille. Deux boules pour moi, et la gaufrette revient à Joséphine.",
      feast:
        "Pour mes quatre-vingts ans, j'ai fait disparaître les bougies. Le gâteau aussi, mais là, tout le monde avait aidé. → Ma sœur a soufflé dans le vide, très sportive. On en retrouve encore une de temps en temps, la dernière était dans l'horloge.",
      big: "Cela paraît petit, n'est-ce pas ? C'est tout l'art. Il y a un double fond, et dedans, encore un peu de place. → J'y ai rangé dix-sept foulards, un parapluie, et un soir d'orage, Joséphine avec ses bagages. Le reste est affaire de pliage.",
      many: "Comptons ensemble : un, deux, trois… et voilà qu'il en manque un. Il est dans ta poche, garde-le. → S'il a changé de poche demain matin, c'est normal, il voyage. J'en ai semé ainsi de Nice à San Remo, et la caisse est toujours tombée juste.",
      team: 'Joséphine et moi. Elle dirige, je salue. Autrefois, il y avait ma sœur dans la boîte, et elle dirigeait aussi. → Elle impose une répétition à dix-sept heures, avec graines. Ma sœur, elle, tapait du talon dans la boîte quand je parlais trop.',
      regret:
        "Un tour trop long, un soir, quand quelqu'un m'attendait à la gare. Aujourd'hui, je laisserais le public et je prendrais le taxi. → C'était le train de 23 h 10, et j'avais voulu un rappel de plus. J'ai trouvé un gant sur le quai, et celui-là, je n'ai jamais su le faire disparaître.",
      fear: "Les menottes sous l'eau, à Juan-les-Pins, en 1971. La clé était restée dans mon peignoir. Depuis, je préfère les foulards. → Le maître-nageur a plongé avec une pince, et le public a cru à un numéro à deux. Nous avons salué ensemble, trempés.",
      first:
        "Devant six tantes et un caniche. Le caniche a trouvé la carte avant moi. Il a eu l'ovation. → C'était le neuf de trèfle, sous le buffet, et il me l'a rendu un peu mâché. Il s'appelait Bijou, et il a refusé toute association.",
      earn: "Des années de caviar, des années de sardines, et toujours la même nappe. L'argent, vois-tu, je sais surtout le faire disparaître. → Elle est blanche, brodée, et vient d'un hôtel de San Remo qui me devait un cachet. Les sardines y ont beaucoup d'allure.",
      there:
        "Un soir rose sur la baie, des dames en terrasse, et un goéland qui vole une gaufre. Belle technique, aucune finesse. → La dame a crié, puis applaudi, c'est le bon ordre. Il est revenu pour la chantilly, sans saluer, le métier se perd.",
      speaks:
        "L'italien des coulisses, l'anglais des casinos, et le silence, couramment. « Signore e signori », et déjà les gens se tiennent mieux. → Le silence, je le tiens d'un mime de Turin, qui n'en disait que du bien. Et « signore e signori », c'est « mesdames et messieurs », le menton plus haut.",
      proud:
        "Un petit garçon qui ne parlait plus a dit : « Encore. » Je l'ai refait onze fois. → C'était un foulard rouge qui devenait bleu. Après la onzième, il m'a soufflé le truc à l'oreille, et je l'ai engagé pour la soirée.",
      mishap:
        "J'ai scié une boîte en deux avec mon pantalon de rechange dedans. J'ai fini la tournée en bermuda, avec nœud papillon. → C'était à Vichy, en février. Un critique a salué « une modernité courageuse », et mes genoux ont pris froid.",
      misses:
        "L'odeur de la poudre et des cordages, juste avant le rideau. Et ma trapéziste, les soirs où la lune pend un peu bas. → On entendait le régisseur compter tout bas, et le rideau respirer. Elle s'envolait sur une valse, et moi j'applaudissais en gants, pour ne pas la déranger.",
      free: "La belote au café, les vieux films l'après-midi, et quelques pas de gymnastique, surtout pour ramasser les cartes. → On m'oblige à jouer les manches retroussées. J'ai quand même perdu hier, et ils ont vérifié deux fois.",
      hears:
        "Charles Aznavour, en me rasant. Et je revois « Les Vacances de monsieur Hulot » pour apprendre encore à tomber. → Monsieur Hulot tombe sans jamais avoir l'air pressé d'arriver. Avec Aznavour, je ne me suis coupé qu'une fois, dans les aigus de « La Bohème ».",
      sweet:
        "Les caramels. J'en cache pour les enfants, et je les retrouve avant eux, c'est le métier. → Il y en a un dans l'horloge depuis Noël, je le laisse mûrir. Le petit du second en a déniché trois, celui-là ira loin.",
      rich: "Je rachèterais un petit théâtre à l'italienne, velours rouge et fauteuils qui grincent. Entrée gratuite, sortie émerveillée. → Il en dort un derrière une pizzeria, dans le vieux Nice, on y range la farine. J'y suis entré une fois, j'ai frappé dans mes mains, et la salle a répondu.",
      learn:
        "Ce téléphone sans boutons. Mon petit voisin y fait apparaître des pizzas. Je n'ai toujours pas trouvé le truc. → Il a neuf ans, il s'appelle Malik, et il répète : « Faut appuyer, monsieur Augustin. » J'appuie, et c'est ma propre figure qui apparaît.",
      habit:
        "Jamais sans nœud papillon, même pour descendre la poubelle. Elle mérite une sortie digne. → Celui des épluchures est bordeaux, à pois. Un voisin s'est mis à descendre la sienne en cravate, l'immeuble se relève.",
      start:
        "Une pièce, un miroir et beaucoup d'échecs en privé. Le costume vient après, l'aplomb vient avec le costume. → Exerce-toi au-dessus d'un lit : la pièce tombe sans bruit, et les voisins restent des amis. Mon premier costume avait les manches d'un autre, c'était fort pratique.",
      believes:
        "Moi qui fabrique des miracles, je devrais me méfier. Eh bien non, j'en guette un vrai, chaque soir, au troisième rang. → J'ai cru le tenir à Menton : une vieille dame a nommé la carte avant que je la choisisse. Elle a parlé de hasard, avec un drôle de sourire.",
      younger:
        "Puni, toujours, et jamais au coin où l'on m'avait mis. Maman me voulait dentiste. J'ai gardé les mains propres et le sourire. → L'instituteur me retrouvait au coin d'en face, avec sa craie dans ma poche. Il est venu à ma première au casino, et il a surveillé sa montre.",
      others:
        "Que je suis un vieux charmeur et que j'exagère. Joséphine n'a rien déclaré, elle attend un contrat. → La dernière fois, j'annonçais trois cents spectateurs, ils étaient trente, et un chien. Elle exige dix pour cent des graines, et son nom au-dessus du mien.",
      busy: "Mon agenda est vide, je l'ai montré recto verso. Un peu las, ce soir, mais toujours prêt pour un rappel. → Pour demain, j'ai écrit « caramels », au crayon. Et ce soir, il me reste un tour de cartes, un fauteuil, et Joséphine en coulisses.",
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
