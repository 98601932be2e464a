export interface Still {
  picture: Uint8Array;
  /** Where in the film it shows, from 0 to 1. The first still shows all the time. */
  from?: number;
  to?: number;
  /** How long it takes to come and to go. */
  soft?: number;
}

export interface FilmOrder {
  /** The same picture with another face: of one size, or the film would jump. */
  stills: readonly Still[];
  camera: 'around' | 'closer' | 'breeze';
  resolution: '480p' | '720p';
  /** Seconds. */
  duration: number;
}

/** Whether this device can make a film. A phone has nothing that does. */
export const canFilm = async (_resolution: FilmOrder['resolution']): Promise<boolean> => false;

/** A film that ends where it began, as MP4. */
export async function film(_order: FilmOrder): Promise<Uint8Array> {
  throw new Error('This device makes no films');
}
