// Whether somebody is in a place, before it, or sees it behind them.
import { typesOf } from './reading.mjs';

/** "Behind her the sea", "mar azul atrás": that is what one sees. */
const BEHIND =
  /(?<!\p{L})(?:behind|in the (?:background|distance)|hinter (?:ihm|ihr|ihnen|dir|mir|uns)|dahinter|im hintergrund|derriere|au fond|en arriere-plan|detras|al fondo|de fondo|atras|ao fundo|no fundo|di belakang\p{L}*|latar\p{L}*|sau lưng|phía sau|đằng sau|خلفه[ام]?|وراءه[ام]?|وراه|في الخلفيه)(?!\p{L})|背景[はにが]|後ろ[はにが]|背後[にが]|背に|뒤에|뒤로|뒤편|배경|身后|背后|后面是|背景是/u;
/** "In front of the café." */
const BEFORE = {
  before:
    /(?<!\p{L})(?:in front of|outside|vor|devant|frente a|delante de|a?fuera de|enfrente de|en la puerta de|à la porte|a la porte|em frente|na frente|na porta|do lado de fora|diante|depan|trước|امام|قدام|خارج|بره)(?: ?(?:an?|the|his|her|de[rm]|eine[rm]?|la|le|l'|une?|un|una|[ad]?o?s?|da|do|del?|cửa|cổng))?(?: \p{L}+)? ?$/u,
  after: /^(?:の前|の外|の軒先|の玄関| ?앞|门口|门前|门外|外面)/u,
};
const SHOPS =
  'convenienceStore bakery barberShop supermarket pharmacy tailorShop watchShop shoeRepair toyShop butchery cheeseShop herbalPharmacy laundry tattooShop postOffice flowershop izakaya sushiBar tavern bar gameArcade';
/** What one sees there. */
const OUTSIDE_OF = {
  cafe: 'streetCafe',
  restaurant: 'streetCafe',
  tatamiRoom: 'oldtown',
  room: 'houseFront',
  ...Object.fromEntries(
    'hospital cinema library museum office reception nightclub gym classroom casino'
      .split(' ')
      .map((name) => [name, 'street']),
  ),
  ...Object.fromEntries(SHOPS.split(' ').map((name) => [name, 'shopFront'])),
};
/** A bookshop is no library. */
const SHOP =
  /shop|store|laden|handlung|librairie|librer[ií]a|livraria|toko|tiệm|hiệu|nhà sách|本屋|書店|서점|책방|书店|書店/u;
/** Whoever goes home isn't there yet. */
const HOMEWARD =
  /(?:walk|go|com|head|driv|rid|way|return|back|run)\p{L}* (?:back )?home|nach ?hause|heimweg|(?:rentr|retour|revien|reven)\p{L}*(?: \p{L}+)? (?:a )?la maison|(?:volv|vuelt|vuelv|regres|camin|rumbo|iendo|yendo)\p{L}*(?: \p{L}+)? a (?:su )?casa|(?:volt|indo|vai|caminho)\p{L}*(?: \p{L}+)? (?:pra|para|a|de) (?:sua )?casa|(?:pulang|balik|menuju)(?: ke)? rumah|về nhà|家に帰|帰宅|家路|집에 ?(?:가|돌아|오)|집으로|回家|(?:الي|ل) ?(?:ال)?بيت/u;
export const isOnWayThere = ({ name, at, end }, { plain }) =>
  name === 'room' && HOMEWARD.test(plain.slice(Math.max(0, at - 26), end + 4));

const SIGHTS = typesOf(
  'sea lake mountains forest city harbour beach field meadow river riverbank village castle oldtown snow desert canal',
);

export const isInBack = ({ name, at, end }, { plain }) => {
  const before = /[^,;.:!?،؛、。，]*$/u.exec(plain.slice(Math.max(0, at - 30), at))[0];
  const after = /^[^,;.:!?،؛、。，]*/u.exec(plain.slice(end, end + 24))[0];
  return SIGHTS.includes(name) && BEHIND.test(`${before} ${after}`);
};

/** The place that one sees when somebody is before this one. */
export const outsideOf = ({ name, word, at, end }, { plain }) =>
  OUTSIDE_OF[name] &&
  (BEFORE.before.test(plain.slice(0, at)) ||
    BEFORE.after.test(plain.slice(end)) ||
    /(?:前| 앞|门口|店先|軒先)$/u.test(word))
    ? SHOP.test(word)
      ? 'shopFront'
      : OUTSIDE_OF[name]
    : undefined;
