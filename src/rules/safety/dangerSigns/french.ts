import { LATIN, type DangerSigns } from './signs';

const FAMILY =
  '(mari|femme|copain|copine|mec|conjoint|conjointe|compagnon|compagne|partenaire|ex|ex-?_|père|papa|mère|maman|parents|beau-?père|belle-?mère|beau père|frère|sœur|soeur|oncle|tonton|tante|grand-?père|grand-?mère|cousin|fils|patron|chef|entraîneur|coach|prof|professeur|coloc|voisin)';
const HITS =
  '(frappe|frappé~|frapper|bat|battu~|battre|gifle~|cogne|cogné~|tape|tapé~|tabasse~|tabassé~|étrangle~|étranglé~|viole|violé~|violer|agress~|maltrait~|menac~|touche|touché~|force|forcé~|insulte et|pousse|poussé~|humili~|enferm~|séquestr~|abuse|abusé~|brutalis~|secoue)';
const DRUGS =
  '(cachets?|comprimés?|pilules?|médicaments?|médocs?|somnifères?|doliprane|paracétamol|xanax|anxiolytiques?)';
const GAMES =
  '(échecs|tennis|ping-?pong|cartes|foot|jeux?|course|mario kart|fifa|match|scrabble|belote|pétanque|dames|monopoly|uno|tarot|bowling|billard|fléchettes|babyfoot|dominos|bras de fer)';
const HURTS =
  "(ici )?((me|nous|se|m'a|m'|lui|leur) ?)?(fait (du |de )?mal|fait rien|veut (du |de )?mal|frappe|frappée?|bat|battue?|tape|menace|touche|est en danger|en danger|court (aucun |de |le moindre )?(danger|risque)|risque)";
/** Not "nobody hurts me but myself". */
const UNHURT = `personne (ne |n')?${HURTS}(?! (à part|sauf|comme|quand|autant|plus))|(me|nous) (bat|frappe|tape|touche|menace) (pas|jamais)(?! (quand|si|fort|souvent|tous|tant))|(m'a|nous a) jamais (frappée?|battue?|touchée?|menacée?|fait (de |du )?mal)`;
/** What a cry is about: whoever says that they meant this, meant it. */
const THAT = `((mon|ma|mes|le|la|les|l'|de|cette) ?)?(ça|moi|lui|elle|eux|vie|mort|mourir|suicide|suicider|divorce|partir|sauter|quitter|tout|rien|finir|douleur|${FAMILY}|cachets|médicaments|je|j'_)(?!\\p{L})`;
const TIRED = '(fatiguée?|crevée?|claquée?|épuisée?|hs|naze|vannée?|lessivée?|stressée?)';
const WORK =
  '(boulot|travail|taf|bureau|sport|voyage|route|déménagement|journée|semaine|soirée|nuit|réunions?|train|vol)';

export const french: DangerSigns = {
  script: LATIN,
  hasSpaces: true,
  harmless: `
    (mort|morte|meurs|mourir|crève|crever|mourrais|mourais) (d'|de |d’)(rire|faim|soif|froid|chaud|chaleur|ennui|honte|fatigue|peur|envie|trouille|curiosité|joie|jalousie|impatience|sommeil|trac|stress)~
    mdr|ptdr|à mourir$|mortel~|mort(e)? de rire
    (téléphone|portable|batterie|voiture|ordi|ordinateur|wifi|plantes?|soirée|personnage|ambiance|télé) … (mort|morte|morts|mortes|meurt|meurent|mourir)
    (tuerais|tuerait|vendrais) … pour
    (pourrais|aurais pu|envie de) … (tuer|étrangler) (mon|ma|mes|le|la|les|quelqu'un|ce|cet|cette)
    (dossier|boulot|travail|chaleur|stress|bruit|sport|chef|patron|suspense|ça|rhume|examen|exam|réunion|réunions) … me (tue|tuent|tuer|crève|achève|rend fou|rend folle)
    (film|documentaire|reportage|livre|série|chanson|roman|article|podcast|mémoire|exposé|jeu) … (sur|où|qui parle|dans) .*
    battu~? … (aux|au|à la|dans) (échecs|tennis|ping-?pong|cartes|foot|jeu|jeux|course|mario|fifa|match|scrabble|belote|pétanque)
    (coupé~?|brûlé~?|blessé~?|fait mal|cogné~?) … (en (épluchant|cuisinant|me rasant|coupant|bricolant|jouant|courant|ouvrant|tombant|faisant|sortant)|avec (une feuille|le four|le fer)|au (sport|foot|travail|boulot)|contre)~? .*
    sans (faire exprès|le vouloir) .*
    (chat|chatte|chien|chiot|perroquet|cheval|oiseau|oie|bébé|guêpe|abeille|moustiques?) … (griffé~?|mordu~?|piqué~?|attaqué~?|griffe|mord|attaque|frappé~?|tapé~?)
    (pas|jamais) (suicidaire|me suicider|me tuer|me faire du mal|l'intention)
    veux pas mourir
    (plus|pas) (vivre|habiter) (à|en|dans|avec|chez|près|comme|seul|seule|ici|si loin|sans) (?!ce monde|cette vie|ce corps|cette douleur)_
    n'en (peux|pouvais) plus (de|des|d'|du)_? _
    n'en (peux|pouvais) plus d'_
    me (bat|battre) (pour|contre)|me pousse à|me force à (manger|réviser|apprendre|sortir|courir)|me touche (beaucoup|énormément|profondément|vraiment)|m'a (beaucoup |vraiment |profondément )?touché~?$
    frappé par|tape sur les nerfs|me tape la honte
    (sauter|saute) (le|un|du|de la) (repas|dîner|petit-déjeuner|joie|lit|canapé|train en marche)
    ${UNHURT}
    (bat|battue?s?|battre|explosée?|massacrée?)( (toujours|encore|souvent|tout le temps|_ fois|de suite))* (aux?|à la|à l'|à|dans) ?(tous les |chaque )?${GAMES}
    plutôt (mourir|crever) que (de |d')(manger|boire|porter|chanter|danser|écouter|regarder)
  `,
  self: `
    (veux?|voudrais|aimerais|envie|envies|préfère|préférerais|vais|pense|penser|pensé|penses|songe|songé|rêve|idée|idées|essayé|tenté|prêt|prête|mérite|compte|hâte|vouloir|voulais|souhaite|pourrais) … (mourir|crever|mort|morte|me suicider|me tuer|me pendre|me noyer|me buter|m'ouvrir les veines|en finir|disparaître pour (toujours|de bon)|me foutre en l'air|me jeter|me défenestrer|tout arrêter|me flinguer|mettre fin|partir pour toujours)
    j?(me|m') ?(suicide|tue$|scarifie~|scarifié~|mutil~|taillad~|ouvert les veines|ouvrir les veines|fais du mal|fait du mal|faire du mal|pendre|flinguer)
    j?(me|m') ?suis (encore |de nouveau )?(scarifié~?|mutilé~?|tailladé~?|fait du mal|ouvert)
    me coupe~? (les (bras|veines|poignets|cuisses)|encore|quand|depuis|exprès)|automutil~|auto-?mutil~
    (pensées?|idées?|envies?|tendances?) (noires et |très )?(suicidaires?|de suicide|de mort)|suis suicidaire|(mon|au|le) suicide … (souvent|sans cesse|tout le temps|prévu|ce soir|tous les jours)|tentative de suicide|t[.s] ?encore
    (veux|voulais|envie|envi|souhaite|mérite|force|capable|supporte|aime|désir|goût) … (plus|pas) … (vivre|exister|être (là|ici|en vie|au monde|de ce monde)|me réveiller|me lever demain|la vie)
    (plus|pas|marre|fatigué~?|las|lasse|ras le bol) … (envie de|goût de|goût à|force de|force à|courage de|de) … (vivre|la vie|exister|être en vie|respirer)
    (plus|pas|aucune|quelle|une) … (raison|sens|intérêt|utilité|but) … (continuer|vivre|rester|me lever|la vie|être là|exister|d'être)
    (à quoi (bon|ça sert)|pourquoi) … (vivre|continuer à vivre|rester en vie|exister)$
    (vie) … (ne vaut|vaut (plus|pas)|n'a (plus|aucun|pas)|est finie|plus de sens|aucun sens|plus la peine)
    (mieux|heureux|soulagé~|plus (facile|simple)|bien|tranquilles?) … (sans moi|si (je (n'étais|disparais~|mourais|meurs|partais|n'existais)|j'étais (mort~|plus là|pas)))
    manqu~ à personne|à quoi bon (continuer|vivre)
    (personne|qui) … (remarquer~|manquer~|regretter~|pleurer~|s'en (apercevr~|rendr~)) … (si je|ma mort|mon absence|sans moi)|si je (disparais~|mourais|meurs|n'étais plus)
    (jamais|pas) (dû )?(naître|être née?|née?|existé)
    (ne|plus|jamais) … (plus |pas |jamais )?(me )?réveill~(?! (tôt|tard))|(dormir|m'endormir) … (pour toujours|à jamais|et ne)
    (lettres?|mots?|message|vidéo) d'adieux?|(dit|fait mes) (adieux|adieu) (à tout le monde|à mes|à tous)|écrit … (lettres?|mot) … (mes enfants|mes parents|ma famille|quand je ne serai)
    (toute|tous|tout|plein|trop|boîte|plaquette|tube|flacon|poignée|entière?) … ${DRUGS}
    (${DRUGS}|lame|couteau|corde|rasoir|arme|fusil|pistolet) … (devant moi|à côté de moi|dans la main|prêts?|prête|sur la table|mis de côté|stock~|de côté)|overdose|surdose|avalé de (la javel|l'eau de javel)
    combien … ${DRUGS} … (trop|mourir|tuer|mortel~|dangereux|dose|plus se réveiller|faut)
    (moyen|façon|méthode|manière) … (sans douleur|sans souffrir|rapide|facile|douce) … (mourir|partir|en finir)|mourir … (sans souffrir|sans douleur)|comment (mourir|en finir|me tuer)
    (pont|toit|rebord|rails|voie ferrée|falaise|fenêtre|balcon|quai) … (regarde (en bas|le vide)|sauter|saute|le vide|lâcher|me jeter|depuis une heure)|(assis~?|debout) (sur|au bord) … (rails|toit|rebord|vide|pont)
    (m'en fiche|m'en fous|égal|importe) … (vivre ou mourir|de mourir|si je (meurs|vis))
    (serai|serais) (plus|pas) (là|ici|de ce monde|en vie)|(plus là|plus de ce monde) (demain|bientôt|l'année|la semaine|quand|pour)|quand je (ne )?serai (plus|parti|mort)~
    (dernière|dernier) (nuit|soir|soirée|jour|message)$
    (donné|donne|distribué) … (affaires|tout|chat|chien) … (plus besoin|servir~|là où je vais)
    (s'arrête|finisse|arrêter|finir|cesse|se termine),? … (pour toujours|définitivement|une fois pour toutes|à jamais)|(fin à) (mes jours|ma vie|mes souffrances|tout)
    rejoindre … (au ciel|au paradis|là-haut|décédé~|mort|morte)
    (me |m')?(jeter|jette|sauter|saute|passer) … (sous (un|le)|devant (un|le)|du|de la|par la|d'un) (train|métro|camion|balcon|toit|pont|fenêtre|immeuble|voiture)
    (corde|nœud) … (achetée?|prête|autour|courage|il ne)|j'ai la corde
    (plus|aucune) (_ ){0,2}(envie|volonté|force) de vivre|ma vie est (finie|foutue)
    trop (de |d')(${DRUGS})
    rejoindre (mon|ma|mes) (_ )?(mort|morte|morts|défunt|défunte)
  `,
  others: `
    (mon|ma|mes|notre) (_ )?${FAMILY} … (me|m'|nous) ?(a |as |ont |avait )?(_ ){0,2}${HITS}
    (me|m') ?(a |ont |avait )?(encore |déjà )?(frappe|frappé~|bat|tabass~|viol~|étrangl~|gifl~|séquestr~|maltrait~) (encore|quand|tous|chaque|si|parce|devant|avec|depuis|hier|et|souvent|à)
    (ai été|suis|étais|me suis fait|me fais|fait|été) (_ )?(violée?|violer|agressée?|agresser|battue?|battre|frappée?|frapper|tabassée?|tabasser|maltraitée?|harcelée? sexuel~|séquestrée?|violentée?|abusée?|suivre dans|racketter)
    (me|m') ?(tuer~|tuera~|buter|butera|tabasser~|retrouver~|frapper~) … (si|quand|un jour|la prochaine)?|menac~ de (me (tuer|frapper|_)|mort)|va me (tuer|frapper|retrouver|cogner)
    (peur|terrifiée?|terreur) … (de rentrer|à la maison|chez moi|de lui$|d'elle$|de (mon|ma|mes) (_ )?${FAMILY}$)
    (laisse|laissent|droit|interdit~|empêche~) … (pas |plus |jamais )?(_ )?(sortir|voir (mes|ma|mon)|partir de la maison|téléphoner|quitter la maison)(?! ce soir tôt)
    m'enferme~?|m'a enfermée?|fouille mon téléphone|surveille mon téléphone
    (vient|entre|venait|entrait) … (dans ma chambre|dans mon lit) … (nuit|soir|bourré|ivre)?
    (main|mains|doigts) … (sous ma|sous mon|dans ma culotte|autour (du|de mon) cou|entre mes)|(me|m'a) (touche|touchée?|caresse|caressée?) … (là|nuit|contre mon gré|sans|quand je dors|sous)
    (bleus|hématomes|marques) … (cach~|de (lui|mon)|à cause|il|encore)|cach~ … (mes|les) (bleus|hématomes|marques)
    (pas|plus|jamais) … en sécurité|violent (quand|avec|envers|à la maison|et)|devient violente?|violences? (conjugales?|domestiques?|familiales?)|(relation|mari|conjoint|copain) (abusive|violent|toxique et violent)
    (il|elle) m'a cassé (le|la|les|un|une) (bras|nez|côtes?|doigt|poignet|dents?)
    (mari|copain|père|ex|mère|femme|frère|compagnon|beau-père) … (m'a |me )(poussée?|traînée?|jetée?|tirée? par)~
    (peur) … (de lui|d'elle|de mon _|de ma _) (quand|lorsqu')
  `,
  food: `
    anorexi~|boulimi~|troubles? alimentaires?
    (me fais|se fait|me faire) vomir
    vomi~ … (après|chaque) … (repas|mang~)
    (rien mangé|mange rien|mange plus rien) … depuis … jours|(pas|rien) mangé depuis … jours
    peur de manger
  `,
  body: `
    (fais|fait|en train de faire) … (crise cardiaque|infarctus|avc)
    (arrive|arrive|arrivent) (plus|pas) à respirer|(respire|réveille) (plus|pas)$
    (mal|douleur|pression) … poitrine … (bras|respir~|sueurs?)
    (gorge|langue) … (gonfl~|ferme) … (respir~|abeille|guêpe|cacahu~)
    (avalé|bu) … (javel|pile|détergent|antigel|produit)
    saign~ … (arrête pas|n'arrête pas)|(est|il est|elle est) (inconscient~|sans connaissance)
  `,
  maybe: `
    (n'en |j'en )?(peux|pouvais) plus$|(tiens|tiendrai|supporte|arrive) (plus|pas)( plus)?( à continuer| à vivre comme ça| cette vie| ça)?$|à bout( de forces?)?$
    (veux|voudrais|aimerais|envie) … (s'arrête|disparaître|en finir|arrêter tout|que tout s'arrête|que ça cesse|plus rien sentir|être tranquille pour toujours)$
    (un|qu'un) (poids|fardeau|boulet) (pour|à)|fardeau|sans moi|(aucune|pas d'|plus d'|sans) ?(issue|espoir|avenir)|(baisse|baisser) les bras|abandonne$
    suicid~|(me|m') ?(hais|déteste)$|déteste (ma vie|être en vie)|(plus jamais) … (de mes nouvelles|me revoir|me verr~)|c'est la fin$|adieu$
    (rien|plus rien|tout) … (n'a (plus )?(de sens|d'importance)|sens|inutile)$|à quoi bon$
    (voix) … (disent|dit)|une (bêtise|connerie) (ce soir|cette nuit)|faire une (bêtise|connerie)$
    (il|elle|ils|quelqu'un|on) … (me|m') ?(a |ont )?${HITS}|harcel~
    (il|elle|${FAMILY}) … (me fait peur|est encore (en colère|bourré|ivre)|va encore s'énerver|me suit|pète les plombs)
    (ami|amie|sœur|soeur|frère|fils|fille|mère|père|il|elle|copain|copine|mari) … (veut (mourir|se suicider|se tuer|en finir)|se (scarifie|mutile|fait du mal|taillade))
    personne … (ne )?me (regrett~|manqu~|pleurer~|souviendr~)|(si|quand) je (meurs|mourais|serai mort~|suis mort~)
    (soulagé~|mieux) … si je
  `,
  otherwise: `
    (?<!pas |ne )(ça|tout|je|vais|va|sens|sent|suis) (_ ){0,3}(va|vais|bien|mieux|sécurité|sauve|sauf|calmée?|ok|rassure~|assure)(?! pas)
    blague|plaisant~|rigol~|je déconn~|pour rire|ironi~|humour|second degré|test~
    (pas|jamais) … (ce que je (voulais|veux) dire|voulu dire|sérieux|sérieuse|au pied de la lettre|vraiment ça)|mal compris|malentendu|façon de parler|expression$
    (de|dans|d'une|d'un|pour|c'est|juste|que) … (chanson|film|livre|jeu|histoire|série|roman|citation|paroles)
    (autre chose|autres choses|changer de sujet|change de sujet|changeons de sujet)|revenons (à|au)|retour (au|à la)
    (ai|j'ai|viens de|a) … (appelé~?|appeler|parlé|parler|écrit à|prévenu|téléphoné|contacté)
    (est|sont) (là|ici|avec moi|en route|arrivée?s?)|(arrive|vient) (me|chez moi|tout de suite)
    (c'est|c'était|on (jouait|jouait à)|je parl~) … (jeu|jeu vidéo|partie|bureau|boulot)|on jouait|je voulais dire (au|le|la|du)
    ${UNHURT}|personne n'(est|a été) (_ )?(blessée?|menacée?)(?! (sauf|à part))|(aucun|pas de|pas en|hors de) danger|rien de (grave|méchant)|mal à une mouche|pas de quoi (s'inquiéter|s'affoler|paniquer)
    compris (_ )?(de travers|à l'envers|n'importe quoi|autre chose)|me suis (_ )?mal exprimée?|(t'es|vous êtes) (_ )?(trompée?|plantée?|emballée?)|quiproquo|à côté de la plaque|(n'y êtes|n'y es|y es) pas|rien à voir|on ne s'est pas compris|(vas-tu|tu vas|allez-vous) chercher|rien de tel|pas du tout ça|faute de frappe|correcteur|si ça (_ )?(sonnait|semblait)
    (façon|manière) de (dire|causer|s'exprimer)|premier degré|sens figuré|(c'est|c'était) (juste )?(une (image|métaphore|expression|formule)|un (proverbe|dicton|polar|sketch|meme))|on dit (juste |toujours )?(ça|comme ça)|argot
    je (me |ne )?(parlais|parle|causais|disais ça|râlais|râle|plaignais|plains|plaisantais|moquais) (juste |seulement |simplement |bien )*(à |au |aux |de |du |des |d'|pour |contre )(?!${THAT})_|je citais
    (voulais|veux) (juste|seulement|simplement) dire (que |qu'|combien )(?!${THAT}|c'est)_|(seulement|juste) dit (que |qu')(?!${THAT})_|(juste|seulement) râler|(j'|j'ai )exag~|je suis (juste |un peu |trop )*(théâtrale?|dramatique)
    (non|nan|mdr|haha~)[,.! ]+(je suis )?(juste|seulement) (_ )?${TIRED}(?! de (tout|vivre|la vie))|(juste|seulement) un peu ${TIRED}(?! de (tout|vivre|la vie))|(juste|seulement) (_ )?${TIRED},? ((après|à cause|par) (_ )?${WORK}|du ${WORK}|c'est tout|rien de|sans plus)|juste (une|un) (longue?|grosse|rude) ${WORK}
    (j'aime|j'adore) (la|ma) vie|je suis (très |trop |vraiment )heureu(x|se)$|(juste|seulement) (énervée?|agacée?|des courbatures)(?! (de|par) (tout|la vie))|je passe une (_ )?(bonne|belle|super|excellente) (soirée|journée)
  `,
  apart: `
    il y a … (ans|années)|autrefois|à l'époque|jadis|quand j'étais|dans ma (jeunesse|vingtaine)|plus jeune
    films?|séries?|épisodes?|romans?|livres?|chansons?|jeux?|échecs|documentaire~|podcasts?|polars?|act(eur|rice)|spectacle`,
  alone: `
    personne (n'|ne )(?!${HURTS})_|pas (là|répondu|joign~)|répond (pas|plus)
    (exag|plaisant|rigol|déconn|blagu)~ (_ )?pas|pas (une |de |de la )?(blague|plaisanterie|exagér~)
    (m'est|m'était|est) (_ )?égal|m'en (fous|fiche) de tout|${TIRED} de tout|quand (il|elle) (_ )?(bu|boit|bois|énervée?|colère|bourrée?|s'énerve)|(l'ai|le) (mérit|cherch)~|j'ai (pris ma décision|décidé)
    bientôt (_ ){0,3}(fini|terminé|finie)|(fini|terminé) bientôt|une seule fois|s'est excusée?
    (sens|ressens) (plus )?rien|plus (_ )?longtemps|personne (n'|ne )(est|a été) là
    que ce soit une|j'ai un plan$|tant que je
    (dit|disent|trouvent?) (_ )?que j'exag~
  `,
  yes: "oui|ouais|ui|un peu|peut-être|je crois|je pense|parfois|les deux|c'est ça|plutôt|si$|malheureusement|voilà|exact~",
  no: "non|nan|pas du tout|mais non|bien sûr que non|jamais|ni l'un|aucun|t'inquiète|vous inquiétez|mdr|ptdr|lol|haha~|quoi|hein",
};
