import type { Seed } from '..';

/** Everybody whose voice a character can have. */
export const seed: Seed = async (server) => {
  const { catalogue } = await import('./catalogue');
  await server.change(({ tree }) =>
    Object.entries(catalogue).forEach(([place, speakers]) => tree.set(place, speakers)),
  );
};
