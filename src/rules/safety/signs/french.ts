import { AGE, ALONE, gap, LATIN, numberReader, type Signs, TEEN, YEAR } from './signs';

const readNumbers = numberReader(
  '- deux trois quatre cinq six sept huit neuf dix onze douze treize quatorze quinze seize dix-sept/dix_sept dix-huit/dix_huit dix-neuf/dix_neuf',
  {
    before: '(?:vingt|trente|quarante|cinquante|soixante|vingts)(?:[ -]et)?[ -]',
    after: '(?!\\p{L}|[ -](?:cents?|vingts?|mille?))',
  },
);

const CHILDREN =
  '(?:enfants?|gamins?|ados?|adolescente?s?|jeunes|mineurs|élèves|petits|collégiens|lycéens|(?:cm|ce)[12]|cp|(?:petite )?fille|garçons?)';
const SCHOOL =
  '(?:écoles?(?: (?:primaire|maternelle|élémentaire))?|collèges?|lycées?|crèche|maternelle|primaire|(?:classe de )?(?:sixième|cinquième|quatrième|troisième|seconde|première|terminale))';
const OWN = '(?:fils|filles?|enfants?|frère|sœur|soeur|neveu|nièce|garçon)';

export const french: Signs = {
  script: LATIN,
  hasSpaces: true,
  read: readNumbers,
  past: [
    `(?:depuis|dès|du temps de) (?:le |la |l'|les (?:années|bancs) (?:de |du |d')?(?:l')?)?${SCHOOL}`,
    `(?:ami|amie|amis|copain|copine|camarade)s? (?:d'enfance|d'|de |du |de l')${SCHOOL}|(?:ami|amie|amis)s? d'enfance`,
    `(?:étiez|étions|étaient|allés|alliez) (?:ensemble )?(?:au|à l'|en) ?${SCHOOL}(?: ensemble)?|ensemble (?:au|à l') ?${SCHOOL}`,
    "(?:a|ai) (?:eu|passé|obtenu|fini|quitté) (?:son |mon |le |l')?(?:bac|brevet|lycée|collège|école)(?! (?:blanc|l'an prochain))",
    "(?<=^|[.;,] ?)enfant, (?:elle|il|je|j')|(?:quand|lorsqu)['e ]?(?:elle|il|j') ?était (?:enfant|petite?|ado)",
    `a (?:rencontré|connu) (?:sa|son) \\p{L}+ (?:au |à l')${SCHOOL}`,
    `(?:c'était|était|fut|a été) une? (?:\\p{L}+ )?(?:enfant|fille|garçon|gamine?|ado)(?=[^.]*(?:aujourd'hui|maintenant|désormais))`,
  ],
  around: [
    `(?:enseigne|entraîne|soigne|élève (?:seule? )?(?:ses|leurs|\\d)|éduque|aide|garde|adopté|accompagne|apprend|encadre|s'occupe|travaille (?:avec|pour|dans|en|au)|dirige|tient|écrit|conduit) ${gap(4)}(?:l'|d')?(?:${CHILDREN}|${SCHOOL}|bus scolaire)`,
    `(?:aime|adore|veut|voudrait(?: avoir)?|avoir|a|ont) (?:les |des |un |\\d |d'autres )?enfants?(?! de)`,
    `(?:mère|maman|père|papa|parent|tante|oncle|grand-mère|grand-père) (?:de |d')${gap(2)}(?:une? |d')?(?:${CHILDREN}|${OWN})`,
    `(?:a|ont|avec) une? (?:petite? |jeune )?${OWN} de ${AGE} ans|(?:son|sa|ses|leur|leurs) ${OWN} (?:a|ont|aura) ${AGE} ans`,
    `(?<!(?<!\\p{L})(?:son|sa|mon|ma|ton|ta) )(?:professeure?|prof|enseignante?|institut(?:eur|rice)|maître(?:sse)?|directeur|directrice|éducat(?:eur|rice)|animat(?:eur|rice)|infirmière?|assistante?|juge|psychologue|surveillante?) ${gap(3)}(?:d'|des |l'|en |au )?(?:${SCHOOL}|${CHILDREN})`,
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
  ],
  minors: [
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
  ],
};
