import { words } from '../phrasebook';
import type { Own } from './own';

export const people: Record<string, Own> = {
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
  },
};
