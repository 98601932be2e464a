/* Square pictures, drawn by `drawing/make.mjs`. */

/** For whatever has no picture of its own. */
export const giftFallbackArtwork: number = require('./gift-fallback.webp');

const gifts = {
  red_roses: require('./red_roses.webp'),
  white_lilies: require('./white_lilies.webp'),
  sunflower: require('./sunflower.webp'),
  lavender_pot: require('./lavender_pot.webp'),
  chocolate_box: require('./chocolate_box.webp'),
  strawberry_cake: require('./strawberry_cake.webp'),
  macarons: require('./macarons.webp'),
  ice_cream: require('./ice_cream.webp'),
  silver_necklace: require('./silver_necklace.webp'),
  knitted_scarf: require('./knitted_scarf.webp'),
  wristwatch: require('./wristwatch.webp'),
  umbrella: require('./umbrella.webp'),
  christmas_wreath: require('./christmas_wreath.webp'),
  cherry_blossom: require('./cherry_blossom.webp'),
  wind_chime: require('./wind_chime.webp'),
  pumpkin_lantern: require('./pumpkin_lantern.webp'),
  snow_globe: require('./snow_globe.webp'),
  diamond_ring: require('./diamond_ring.webp'),
  perfume: require('./perfume.webp'),
  telescope: require('./telescope.webp'),
  gramophone: require('./gramophone.webp'),
  special_intimacy_boost_1000: require('./special_intimacy_boost_1000.webp'),
  four_leaf_clover: require('./four_leaf_clover.webp'),
  star_jar: require('./star_jar.webp'),
  handwritten_letter: require('./handwritten_letter.webp'),
};

export type GiftPicture = keyof typeof gifts;

const limited: number = require('./category-limited.webp');

const categories: Record<string, number> = {
  flowers: require('./category-flowers.webp'),
  sweets: require('./category-sweets.webp'),
  accessories: require('./category-accessories.webp'),
  seasonal: require('./category-seasonal.webp'),
  luxury: require('./category-premium.webp'),
  limited,
  'limited-items': limited,
};

export const getGiftArtwork = (wrapperId: string): number | undefined =>
  (gifts as Record<string, number>)[wrapperId];

export const getGiftCategoryArtwork = (categoryId: string): number =>
  categories[categoryId] ?? giftFallbackArtwork;

/** By level of intimacy: what grows between the user and a character. */
export const levelEmblems: readonly number[] = [
  require('./level-stranger.webp'),
  require('./level-acquaintance.webp'),
  require('./level-friend.webp'),
  require('./level-close-friend.webp'),
  require('./level-best-friend.webp'),
  require('./level-soulmate.webp'),
];
