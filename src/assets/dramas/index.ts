/** The pictures of the dramas, by their names in the seed. `drawing/make.mjs` draws them. */
export const dramaArt = {
  lastFerry: {
    cover: require('./lastFerry-cover.webp') as number,
    scenes: [
      require('./lastFerry-1.webp'),
      require('./lastFerry-2.webp'),
      require('./lastFerry-3.webp'),
      require('./lastFerry-4.webp'),
    ] as number[],
  },
  carSeven: {
    cover: require('./carSeven-cover.webp') as number,
    scenes: [
      require('./carSeven-1.webp'),
      require('./carSeven-2.webp'),
      require('./carSeven-3.webp'),
      require('./carSeven-4.webp'),
    ] as number[],
  },
  sideB: {
    cover: require('./sideB-cover.webp') as number,
    scenes: [
      require('./sideB-1.webp'),
      require('./sideB-2.webp'),
      require('./sideB-3.webp'),
      require('./sideB-4.webp'),
    ] as number[],
  },
};
