import { AGE, ALONE, behind, gap, LATIN, numberReader, type Signs, TEEN, YEAR } from './signs';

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
};
