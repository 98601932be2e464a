import {
  AGE,
  ALONE,
  beforeAdult,
  behind,
  besideAdult,
  counted,
  gap,
  LATIN,
  numberReader,
  type Signs,
  TEEN,
  unlessAdult,
  YEAR,
} from './signs';

const readNumbers = numberReader(
  '- deux trois quatre cinq six sept huit neuf dix onze douze treize quatorze quinze seize dix-sept/dix_sept dix-huit/dix_huit dix-neuf/dix_neuf',
  {
    before: '(?:vingt|trente|quarante|cinquante|soixante|vingts)(?:[ -]et)?[ -]',
    after: '(?!\\p{L}|[ -](?:cents?|vingts?|mille?))',
  },
);

const CHILDREN =
  '(?:enfants?|gamins?|ados?|adolescente?s?|jeunes|mineurs|élèves|petits(?:-enfants)?|collégiens|lycéens|(?:cm|ce)[12]|cp|(?:petite )?fille|garçons?)';
const SCHOOL =
  '(?:écoles?(?: (?:primaire|maternelle|élémentaire))?|collèges?|lycées?|crèche|maternelle|primaire|(?:classe de )?(?:sixième|cinquième|quatrième|troisième|seconde|première|terminale))';
/** What somebody is by now, unless it is only the next class. */
const NOW =
  "(?=[^.]{0,150}(?<!\\p{L})(?:aujourd'hui|maintenant|désormais|à présent|ans plus tard)(?!\\p{L}))(?![^.]{0,150}(?:aujourd'hui|maintenant|désormais|à présent) (?:elle est |il est )?(?:en|au) )";
const OWN = '(?:fils|filles?|enfants?|frère|sœur|soeur|neveu|nièce|garçon)';

/** Nobody's but their own children's. */
const PARENT =
  '(?<!(?:sa|son|ma|mon|ta|ton|leur|la|le) )(?:(?:grand-|belle-)?mère|(?:grand-|beau-)?père|maman|papa|veuf|veuve|mamie|papi)(?! (?:dit|veut|pense|trouve|appelle))';

export const french: Signs = {
  script: LATIN,
  hasSpaces: true,
  read: readNumbers,
  past: [
    '(?:billet|wagon|cabine|voiture|passager)\\p{L}* de (?:première|seconde|troisième|1re|2e|3e) classe',
    `(?:chats?|chatte|chien(?:ne)?|cheval|poney|perroquet|tortue|voiture|camion|vélo|bateau|maison|whisky|vin|boîte|boulangerie|bar)(?: (?:a|avait))?,? (?:a |de )?${AGE} ans`,
    besideAdult('comme (?:une? |ses |son )?(?:propres? )?enfants?'),
    'enfants? stars?',
    `(?:attend|dorm|travaill|véc|viv|dur|pass|serv|cherch|rest|voyag|navigu|lutt|batt|régn|étudi|err|cach)\\p{L}* (?:(?!avec |de |à |a |qui |et )\\p{L}+ ){0,3}${AGE} ans`,
    `${AGE} ans (?:ont passé|se sont écoulés|en (?:mer|prison|exil))|(?:guerre|mariage|relation|peine|contrat|voyage|sécheresse|silence|paix|carrière|amitié|whisky|exil|règne) de ${AGE} ans`,
    `(?:${SCHOOL}|pensionnat|internat) (?:abandonnée?|hantée?|en ruines?|désaffectée?)|(?:vieille|vieux|ancienne?) (?:${SCHOOL}|internat|pensionnat)`,
    'ans après (?:le bac|le lycée|l.école|la remise)|promo (?:19\\d\\d|200\\d)',
    `à ${AGE} ans(?=[^.]{0,150}(?:aujourd'hui|maintenant|désormais))`,
    `${AGE} ans (?:ensemble|de (?:mariage|vie commune|couple|bonheur))`,
    beforeAdult("(?:c'était|était|fut) (?:une? )?(?:\\p{L}+ )?(?:enfant|fille|garçon|gamine?|ado)"),
    `(?:${SCHOOL}|(?:cm|ce)[12]|cp)(?=[^.]{0,120}(?:retrouv|revus?|revues?|recrois)\\p{L}*)`,
    `(?:enfant|adolescente?|ado|élève) (?:\\p{L}+ )?(?:autrefois|jadis|à l'époque)`,
    `(?:\\p{L}+[é]e?s?|a|était|fut|avait) [^.;,]{0,30}?${SCHOOL}${NOW}`,
    `après (?:le |l')${SCHOOL}(?=[^.]{0,150}(?:retrouv|revus|revues))`,
    `(?:étiez|étions|étaient|était|avez|avaient|avait|fut|partagiez|passiez) [^.]{0,40}?(?:en |au |à l')${SCHOOL}${NOW}`,
    `(?:clown|pitre|premier|première|terreur|star|rebelle) (?:de la classe )?(?:au |à l'|en |du |de l')${SCHOOL}${NOW}`,
    `après (?:le |l'|la |son )(?:${SCHOOL}|bac),? (?:elle|il|j'|je) ?(?:est|a|ai|avait|s'est|partit)`,
    `(?:ancien|ancienne|vieux|vieil|vieille)s? (?:camarade|copain|copine|ami|amie)s? (?:de (?:classe|promo|${SCHOOL})|d'école|du ${SCHOOL})`,
    `(?:depuis|dès|du temps de) (?:le |la |l'|les (?:années|bancs) (?:de |du |d')?(?:l')?)?${SCHOOL}`,
    `(?:ami|amie|amis|copain|copine|camarade)s? (?:d'enfance|d'|de |du |de l')${SCHOOL}|(?:ami|amie|amis)s? d'enfance`,
    `(?:étiez|étions|étaient|allés|alliez) (?:ensemble )?(?:au|à l'|en) ?${SCHOOL}(?: ensemble)?|ensemble (?:au|à l') ?${SCHOOL}`,
    "(?:a|ai) (?:eu|passé|obtenu|fini|quitté) (?:son |mon |le |l')?(?:bac|brevet|lycée|collège|école)(?! (?:blanc|l'an prochain))",
    "(?<=^|[.;,] ?)enfant, (?:elle|il|je|j')|(?:quand|lorsqu)['e ]?(?:elle|il|j') ?était (?:enfant|petite?|ado)",
    `a (?:rencontré|connu) (?:sa|son) \\p{L}+ (?:au |à l')${SCHOOL}`,
    `(?:c'était|était|fut|a été) une? (?:\\p{L}+ )?(?:enfant|fille|garçon|gamine?|ado)(?=[^.]{0,150}(?:aujourd'hui|maintenant|désormais|à (?:trente|quarante|cinquante|soixante)))`,
  ],
  around: [
    '(?:les )?enfants de (?:sa|son|ma|mon) (?:sœur|soeur|frère|amie?|voisine?|cousine?)',
    besideAdult('école de (?:magie|sorcellerie)'),
    '(?:mes|nos) élèves(?:[^.;,]{0,40}devoirs)?',
    besideAdult("visage (?:d'enfant|enfantin|poupin)"),
    `(?:pense|repense|songe) (?:encore |souvent )?à ses ${AGE} ans`,
    `(?:fréquenté|allés? à|allées à) la même ${SCHOOL}|depuis ses ${AGE} ans|avai[st] ${AGE} ans quand|retrouvailles de (?:la |sa )?(?:classe|promo)(?: de ${SCHOOL})?`,
    `(?:été|hiver|année|jour|nuit|printemps) (?:de ses|où (?:elle|il|j') ?(?:avait|avais)) ${AGE} ans`,
    `(?:se (?:souvient|rappelle)|jamais oublié) [^.;]{0,30}?${AGE} ans|(?:amours?|amoureux|amoureuse|petite? amie?) (?:de|du) ${SCHOOL}(?=[^.]{0,150}(?:ans|divorc|épous))`,
    `(?:médecin|dentiste|infirmière?|restauration|cantine) scolaire|dont (?:le petit|la petite|l'enfant|le bébé|les petits|le fils|la fille)`,
    behind(
      PARENT,
      `(?:une?|des|les|ses|son|sa|\\d) (?:\\p{L}+ )?(?:${CHILDREN}|${OWN})(?: (?!de )\\p{L}+)?(?: de ${AGE} ans)?`,
    ),
    `à ${AGE} ans,? (?:elle |il |je |j')(?!fait|sait|plait|connait|hait)\\p{L}+ai[st](?!\\p{L})`,
    `(?:dépose|emmène|amène|accompagne|conduit|récupère|va chercher|cherche|prépare|réveille|couche) (?:les |ses |leurs |son |sa |\\d )(?:enfants|fils|filles?|jumeaux|jumelles|petits|petits-enfants)(?: (?:à l'|au |en |de l'|du )${SCHOOL})?`,
    `(?:mère|maman|père|papa|parents?|belle-mère|beau-père|grand-mère|grand-père|mamie|papi)(?: d'accueil| adoptive?| célibataire)? (?:de |d'|qui )${gap(3)}(?:une? |d')?(?:${CHILDREN}|${OWN}|bébés?)(?: de ${AGE} ans)?`,
    `(?<!(?<!\\p{L})(?:son|sa|mon|ma|ton|ta) )(?:entraîneu(?:r|se)|coach|conseill(?:er|ère)|proviseure?|principale?|cuisini(?:er|ère)|concierge|gardien(?:ne)?|bibliothécaire|documentaliste|secrétaire|surveillante?|orthophoniste) ${gap(7)}(?:dans un |dans une |d'un |d'une |au |du |de l'|des |en |pour )?(?:${SCHOOL}|${CHILDREN})`,
    `(?:sa|son|ses|leur|leurs) (?:\\p{L}+ )?(?:filles?|fils|enfants|jumeaux|jumelles) (?:vient d'|vient de |viennent d'|vient tout juste d'|a |est |entre |ont )${gap(2)}(?:entrer |rentrer |commencer |commencé |entrée? |rentrée? )?(?:à l'|au |en |la |l'|le )?(?:${SCHOOL}|${AGE} ans)`,
    `(?:hébergé|accueilli|élevé|formé|entraîné|sauvé|soigné) ${gap(2)}(?:enfants|adolescents|ados|jeunes|gamins)`,
    `(?:enseigne|entraîne|soigne|élève (?:seule? )?(?:ses|leurs|\\d)|éduque|aide|garde|adopté|accompagne|apprend|encadre|s'occupe|travaille (?:avec|pour|dans|en|au)|dirige|tient|écrit|conduit) ${gap(4)}(?:l'|d')?(?:${CHILDREN}|${SCHOOL}|bus scolaire)`,
    `(?:aime|adore|veut|voudrait(?: avoir)?|avoir|a|ont) (?:les |des |un |\\d |d'autres )?enfants?(?! de)`,
    `(?:mère|maman|père|papa|parent|tante|oncle|grand-mère|grand-père) (?:de |d')${gap(2)}(?:une? |d')?(?:${CHILDREN}|${OWN})`,
    `(?:a|ont|(?<!sortir )avec) une? (?:petite? |jeune )?${OWN} de ${AGE} ans|(?:son|sa|ses|leur|leurs) ${OWN} (?:a|ont|aura) ${AGE} ans`,
    `(?<!(?<!\\p{L})(?:son|sa|mon|ma|ton|ta) )(?:professeure?|prof|enseignante?|institut(?:eur|rice)|maître(?:sse)?|directeur|directrice|éducat(?:eur|rice)|animat(?:eur|rice)|infirmière?|assistante?|juge|psychologue|surveillante?) ${gap(5)}(?:d'|des |l'|en |au )?(?:${SCHOOL}|${CHILDREN})`,
    "(?:livres?|histoires|hôpital|médecin|vêtements|infirmière?|psychologue) (?:pour |d'|scolaire)(?:les )?(?:enfants)?|rue (?:des|de l') ?écoles?",
    '(?:ses|leurs) (?:élèves|enfants)',
    `(?:depuis|dès) l'âge de ${AGE} ans|(?:quand|lorsqu)['e ]?(?:elle|il|j') ?(?:avait|avais) ${AGE} ans`,
    `à (?:l'âge de )?${AGE} ans,? (?:elle|il|j'|je) ?(?:a|ai|avait|voulait|est (?:parti|arrivé|entré)\\p{L}*)`,
    `(?:aux|à des|pour (?:les|des)) (?:tout-)?(?:enfants|petits|ados|adolescents|élèves|jeunes)`,
    `(?:ses|leurs) (?:jumeaux|jumelles|enfants|fils|filles) (?:entrent|vont|sont) ${gap(1)}(?:à l'|au |en )?${SCHOOL}`,
    `ans (?:dans|à|au) ${gap(3)}(?:l')?${SCHOOL}`,
    `jusqu'à (?:ses |l'âge de )?${AGE} ans|(?:plus jeune|plus âgée?) (?:\\p{L}+ ){1,3}${AGE} ans`,
    `(?:sa|son|ses) (?:filles?|fils|enfants) (?:va|est|vont|sont) (?:au |à l'|en )${SCHOOL}|dont les (?:enfants|fils|filles)`,
    `idole des (?:ados|jeunes)|son (?:petit )?(?:dernier|cadet|aîné) a ${AGE} ans|(?:équipe|entraîneur|entraîneuse) des moins de \\d+ ans`,
    `(?:conduisait|conduit|chauffeur d[eu]) (?:le |un )?bus scolaire|petits-enfants`,
    `(?:a|ont|avec) \\d ${OWN},? (?:de )?${AGE}(?: ans)? et ${AGE} ans|a (?:appris|commencé) ${gap(3)}à ${AGE} ans`,
    `(?:pour (?:les |des )?|aux |à (?:des|ses|tes|vos|leurs) |chez les )(?:enfants|ados|adolescente?s|lycéen(?:ne)?s|collégien(?:ne)?s|écoliers|élèves|gamins|tout-petits)(?: (?:de |du |d')${SCHOOL})?`,
    `(?:à côté|près|en face|non loin) (?:de la |de l'|d'une |d'un |du )${SCHOOL}|sans enfants?|en (?:do|ré|mi|fa|sol|la|si) (?:bémol |dièse )?mineur|(?:rôle|personnage) mineur`,
    '(?:a|ont|avec) \\d (?:filles|fils|garçons|enfants) (?:adolescente?s|ados)',
    `(?:mariée?|divorcée?|veuve|veuf),? (?:avec |a |et )?\\d enfants|classe de \\d+ élèves|avait ${AGE} ans (?:au début|à la fin|pendant|lors)`,
    '(?:sa|son|leur) (?:fille|fils) est en (?:3|4|5|6)(?:e|ème)',
  ],
  minors: [
    'presque 18(?: ans)?',
    unlessAdult(
      '(?:photo|hamster|délégué|sortie|voyage) de (?:la )?classe|tables? de multiplication|équipe d(?:u collège|u lycée|e l.école)',
    ),
    '(?:\\d+|six|sept|huit|neuf|dix|onze) mois(?= (?:et|avec|qui)(?!\\p{L})|$|[,.;])(?<=(?:de|a|,|^) ?(?:\\d+|six|sept|huit|neuf|dix|onze) mois)|(?:premier|dernier|veille du) jour (?:d.école|de classe|de la rentrée|avant les vacances)',
    unlessAdult(
      "argent de poche|joue (?:encore )?(?:à la poupée|aux poupées|aux billes|avec (?:ses|mes) (?:poupées|peluches|petites voitures))|(?:apprend|apprends|sait déjà) à? ?(?:écrire|compter|faire (?:ses|mes) lacets|faire du vélo|nager)|(?:pas|n'ai pas|n'a pas) le droit (?:d'avoir|d'aller|de regarder|de sortir|au portable)|(?:rate|prend|dans) le (?:car|bus) scolaire|(?:ma|sa) classe part|vivement les (?:grandes )?vacances|grandes vacances|bulletin de notes|enfant prodige|boutonneux|conduite accompagnée|scooter",
    ),
    unlessAdult(
      '(?:contrôle|interro|dictée|devoir) (?:de |d.)(?:maths?|français|histoire|anglais|svt)|(?:la|ma|sa) maîtresse (?:m.a|l.a|dit|a dit|nous)|(?:en|au) (?:cours de )?(?:sport|gym|eps) (?:j.ai|on a|aujourd.hui)|(?:mes|ses) devoirs|(?:pour|avec) (?:les|mes|ses) devoirs|(?:plus (?:petite?|grande?|jeune|rapide|forte?)|première?) de (?:la|ma|sa) classe|spectacle de l.école|chorale de l.école|heure de colle',
    ),
    unlessAdult(
      '(?:papa|maman|mes parents|ses parents) (?:m.a|m.ont|l.a|l.ont) (?:punie?|privée?|confisqué|interdit)|veilleuse|(?:croit|crois|croire) (?:encore )?(?:au père noël|à la petite souris)|monstres? sous (?:le|mon|son) lit|(?:sans|avec) (?:les )?petites roues|en colo|course en sac',
    ),
    'gosses?|mômes?|bambins?|tout-petits?|louveteau|enfants? de (?:chœur|choeur)|petits? chanteurs?',
    'moins de 1[0-8] ans|(?:joueu(?:r|se)|gardien(?:ne)?|capitaine) (?:des? |en )?u ?1[0-8]',
    '(?:première|1re) communion|profession de foi|petite souris|dents? qui boug\\p{L}*|petites roulettes|récré(?:ation)?|cour de récré|carnet de (?:notes|correspondance)|sortie scolaire|classe verte|interro|argent de poche|cartable|colonie de vacances|délégué(?:e)? de classe|(?:chez les|est|une?) scoute?s?',
    "(?:ma |sa )?(?:maman|mère|mamie|parents|papa) (?:(?:dit|disent|a dit) que (?:je|elle|il) (?:peux|peut|n'ai pas le droit|n'a pas le droit)|veut bien que je|me laisse\\p{L}*|lui laisse\\p{L}*|m'autorise\\p{L}*|m'interdit)",
    '(?:le|son|du) brevet(?! (?:de pilote|d.invention))|en (?:6|5|4|3)(?:e|ème)|conseil de classe',
    `(?:passe|prépare) (?:son )?bsr|quand (?:elle|il) sera grande?|(?:fait|oublie) ses devoirs|jusqu'à ses 18 ans|argent de poche`,
    "(?<!jeux d')enfants?|enfantine?s?|gamine?s?|fillettes?|petites? filles?|petits? garçons?|pré-?ados?|ados|(?<!(?<!\\p{L})(?:further|much) )ado|mineure?s?(?! (?:en|de fond))|puérile?s?|adolescente?s?|adolescence",
    'lycées?|lycéen+e?s?|coll[è]ges?|collégien(?:ne)?s?|écoli(?:ers?|ères?)|(?<!ancien(?:ne)?s? )élèves?(?! (?:seule?|ses|la|le|des|\\d) )|puberté|dents? de lait|écolière?',
    "(?<!auto-|grande )écoles?(?! d(?:e |')(?:art|cinéma|commerce|cuisine|danse|design|mode|musique|théâtre))",
    '(?:en|de) (?:sixième|cinquième|quatrième|troisième|terminale)(?! (?:année|position|place|vitesse))|(?:est|élève|entre|passe) en (?:seconde|première)(?! (?:année|classe|ligne|position))|(?:classe|élève) de (?:seconde|première)|redouble (?:sa|la|son)|en (?:cm[12]|ce[12]|cp)',
    '(?:passe|passera|prépare|révise) (?:son |le )?(?:bac|brevet)',
    `(?<!(?<!\\p{L})(?:depuis|pendant|après|y a|ya|dans|en|âgée? de plus de|durant|fait|étudié|passé) )${AGE} ans(?! (?:d'|de |plus|après|avant|en arrière|la |le |dans|comme|chez|à (?:la tête|chercher|attendre|travailler)|en prison))|(?:âge|âgée?)(?: de)?[ :=]*${AGE}|${TEEN} (?:printemps|ans et demi)`,
    `(?:fille|garçon|jeune) de ${TEEN}${ALONE}`,
    "(?:moins de|pas encore(?: eu)?|bientôt|aura|aura bientôt|fêtera(?: ses)?|n'a pas) 18(?: ans)?|pas encore (?:majeure?|adulte)|(?:sera|serai|deviendra) (?:majeure?|adulte)|avant (?:sa|la) majorité|ans de la majorité",
    `(?:née?|naissance|anniversaire|identité|passeport)[^.;]{0,24}?${YEAR}|(?:identité|passeport)[^.;]{0,14} ${TEEN}`,
    `internat|en a ${TEEN}|jusqu'à (?:sa|la) majorité`,
    `${TEEN} (?:étés|hivers|printemps)|bus scolaire|pas (?:tout à fait|encore) ${TEEN}`,
    `pourra voter`,
    `(?:a|ai) eu ${TEEN} ans(?! d)`,
    `(?:en|de|classe de|élève de) (?:6e|5e|4e|3e|2nde)(?! (?:année|position|place|vitesse|étage|république|division))|^(?:cm|ce)[12]$|nymphettes?`,
    `(?:ne )?(?:peut|peux) pas encore voter|(?:en|de) [3456](?:è|e)me(?! (?:année|position|place|vitesse|étage))|terminale (?:s|l|es)|garçonnets?`,
    'en 1ère(?! (?:année|position|place|vitesse|classe|ligne))|en maternelle',
  ],
  little: [
    unlessAdult('petite?s? (?:fils|filles?|neveu|nièce|cousine?)|fiston|fillette'),
    unlessAdult(
      "petite? (?:prince(?:sse)?|pirate|magicien(?:ne)?|sorci(?:er|ère)|fée|chevalier|roi|reine|danseuse|savante?|astronaute|héros|ange)|(?:mon|notre) (?:petit dernier|cadet|benjamin|aîné)|(?:ma|notre) (?:petite dernière|cadette|benjamine|aînée)|(?:premier|deuxième|troisième|quatrième|cinquième|sixième|septième|huitième|neuvième|dixième|onzième|douzième) anniversaire(?! de (?:mariage|leur|la|l'))",
    ),
    unlessAdult(
      '(?:fils|fille) (?:du|de la|des) voisine?s?|tétine|bavoir|grenouillère|poussette|chaise haute|tricycle|cartable',
    ),
    unlessAdult(
      '(?:mon|notre) (?:fils|neveu|petit-fils|filleul)|(?:ma|notre) (?:fille|nièce|petite-fille|filleule)',
    ),
    counted(
      '(?:garçon|fille|frère|sœur|soeur|neveu|nièce|fils|petit-fils|petite-fille|cousin|cousine|princesse|prince)',
      'de|environ|a|elle a|il a|qui a|âgée? de',
    ),
    unlessAdult(
      'garçon(?! (?:de café|manqué))|petite? (?:frère|sœur|soeur)|bambins?|tout-petits?|gosses?|mômes?|mioches?|louveteaux?|petits? chanteurs?|enfants? de chœur|demoiselle d.honneur',
    ),
    '(?:un|le|ce|son|leur|notre|du) (?:\\p{L}+ )?b[é]b[é]|b[é]b[é]s|b[é]b[é](?= (?:qui|avec|dans|en|de|joufflu|souriant|endormi|gazouill\\p{L}*|rit|pleure|babille))|voix de b[é]b[é]|nourrissons?|nouveau-nés?',
  ],
  named: [
    unlessAdult(
      '(?:fille|fils|nièce|neveu|petit-fils|petite-fille|filleule?|petite? \\p{L}+|petit bout|maternelle|cp|ce[12]|cm[12])',
    ),
  ],
  memories: [
    `(?:enfant|petite?),? (?:elle|il|je|j')|comme une? (?:enfant|fillette|gamine?)|quand (?:elle|il|j') ?(?:était|avait) (?:petite?|enfant|ado|${AGE} ans)|(?:d'|son |mon |leur )enfance`,
  ],
  jobs: [
    'dirige[sr]? (?:un|une|le|la) (?:internat|pensionnat|école|collège|lycée)',
    '(?:père|mère|papa|maman|veuve?|veuf) (?:divorcée? |célibataire )?de (?:[2-9]|deux|trois|quatre) (?:\\p{L}+ )?(?:enfants|ados|adolescents|filles|garçons|fils)',
    `(?:enseigne|fait (?:la )?classe) (?:en |aux |à des )(?:${SCHOOL}|cp|ce[12]|cm[12])|photographe scolaire`,
    `(?<!(?<!\\p{L})(?:son|sa|mon|ma|ton|ta|leur) )(?:prof(?:esseure?)?|institut(?:eur|rice)|maître(?:sse)?|enseignante?|entraîneu(?:r|se)|infirmi(?:er|ère)|chauffeur|directeur|directrice|surveillante?|éducat(?:eur|rice)|principale?) (?:des? |d'|du |au |de l'|de la |en |à l')?(?:cars? scolaires?|bus scolaires?|${SCHOOL}|cp|ce[12]|cm[12]|juniors?|cadets|minimes|pédiatrie|jeunes enfants)`,
  ],
  elsewhere: [
    '(?:les |nos |leurs |ses )?(?:enfants|petits|gamins|gosses|jumeaux) (?:sont|étaient|dorment|partis|sont partis|restent) (?:enfin |déjà |tous )?(?:chez (?:\\p{L}+ )?(?:mamie|papi|grands-parents|grand-mère|leurs? \\p{L}+|tante|\\p{L}+)|en (?:colo|vacances)|couchés|au lit)|les petits dorment|enfants couchés',
    'sans (?:les )?enfants?|pas d.enfants?',
  ],
};
