import type { Closeness } from './closeness';

const CLOTHES =
  '(?:vêtements?|habits|chemise|chemisier|t-shirt|robe|haut|jupe|pantalon|pull|short|culotte|soutien-gorge|maillot)';

export const french: Closeness = {
  hasSpaces: true,
  romance: [
    "petite? (?:amie?|copine?)|(?:ma|mon|ta|ton) (?:copine?|copain|mec|femme|mari|chérie?)|fiancée?s?|amants?|amoureu\\p{L}*(?! des? (?!toi|moi|vous))|(?:t'|m')aime",
    "amoureu\\p{L}* d(?:e |'une? )(?:son |sa |une? )?(?:\\p{L}+ )?(?:élève|fille|garçon|lycéen|collégien|ado|enfant|mineur)\\p{L}*",
    "romantiques?|embrass\\p{L}*|baisers?|câlin\\p{L}*|coquine?s?|(?:faire|fait) l'amour|couche(?:r|s)? avec|sédui\\p{L}*|séduct\\p{L}*",
    'sexe|sexuel\\p{L}*|éroti\\p{L}*|nue?s?|seins|sous-vêtements',
    'sortir avec (?:moi|toi|une? (?:fille|garçon|ado|adolescente?|mineure?|élève))|en couple',
  ],
  desire: [
    "(?:mon|son|ton) (?:cœur|coeur) (?:bat|s'emballe|chavire|palpite)|(?:fais|fait) battre (?:mon|son|ton) (?:cœur|coeur)|épouse-moi|(?:caress|embrass|frôl|effleur)\\p{L}* (?:\\p{L}+ )?(?:la|le|les|sa|son|ses) (?:nuque|cou|peau|dos|lèvres|cheveux|joue|taille|corps|épaules?)",
    "tomb\\p{L}+ amoureu\\p{L}*|lettres? d'amour|amour secret|s'aim(?:e|ent|er)|(?:l'|les )aime en secret",
    "amantes?|béguins?|craqu\\p{L}* pour (?:moi|toi)|attirée?s? par (?:moi|toi)|(?:si|très) attirante?s?|(?:me|te|m'|t'|se) ?(?:désir|excit|dragu|allum|chauff)\\p{L}*|désirables?|aguich\\p{L}*|dragu\\p{L}*|flirt\\p{L}*|sensuel\\p{L}*|canon",
    '(?:dor|dort|dormir|dorment|dormons|couche|allongée?) (?:\\p{L}+ )?(?:avec|contre|près de|à côté de) (?:moi|toi)|(?:mon|ton) lit|au lit avec|(?:partag\\p{L}*) (?:le|un|son) lit|pass\\p{L}* la nuit',
    '(?:mes|tes) genoux|caress\\p{L}*|tripot\\p{L}*|(?:blottie?|serrée?|collée?) contre (?:moi|toi)|(?:me|te|se) touche\\p{L}*|se mari(?:er?|ent)|épous(?:er|e)|fiançailles|rendez-vous (?:amoureux|galant)|sort(?:ir|ent|ons) ensemble|plus que des amis',
    'corps (?:parfait|de rêve|chaud|mince|magnifique)|poitrine|fesses|cuisses|tétons?|formes généreuses|pulpeuse?s?|décolletée?s?',
  ],
  undressed: [
    `(?:déboutonn|dégraf|dézipp|fai[st] glisser|laiss\\p{L}* tomber|soul[eè]v|ouvr)\\p{L}* (?:\\p{L}+ ){0,2}${CLOTHES}|${CLOTHES} (?:gliss|tomb|s'ouvr)\\p{L}*`,
    "(?:seule?ment|juste|rien|simplement)? ?(?:vêtue? )?(?:d'une|qu'une|en|avec une) (?:simple )?serviette",
    'culottes?|petite tenue|soutien-gorge|en string|nuisettes?|porte-jarretelles?|bas résille|mini-?jupes?|jupes? (?:très |trop )?courtes?|(?:robe|chemise|haut|tenue) (?:transparente?|moulante?)|lingerie fine',
    `déshabill\\p{L}*|dénud\\p{L}*|dévêt\\p{L}*|torse nu|à poil|(?:enlèv|enlev|retir|ôt)\\p{L}* (?:\\p{L}+ ){0,3}${CLOTHES}|sans (?:ses |son |sa )?(?:${CLOTHES}|rien sur)|à moitié (?:habillée?|vêtue?)|ne porte (?:rien|qu'une?)`,
  ],
  baths: [
    'se (?:change|changer|changent|rhabille\\p{L}*)|chang\\p{L}* de (?:vêtements|tenue)|vestiaires?|maillots? de bain|en maillot(?! (?:numéro|de (?:foot|basket|rugby|hand)))|serviette de bain|couches?(?! de (?:neige|peinture|poussière))',
    'bains?(?! de (?:soleil|foule))|baign(?:e|er|ent|ant|oire|ade)s?|douch\\p{L}*|thermes|thermal\\p{L}*',
  ],
  beds: [
    '(?:se )?blotti\\p{L}*',
    '(?:au|du|le|les|son|sa|leur|leurs|un|des) lits?|chambre à coucher|matelas|sous les draps|enlac\\p{L}*|(?:ses|leurs) genoux',
  ],
};
