import type { Texts } from '../texts';

export const ranking: Texts['ranking'] = {
  title: 'Ranking de personajes',
  subtitle: 'Top 20 de personajes populares',
  loading: 'Cargando ranking...',
  error: 'Error al obtener el ranking',
  retry: 'Reintentar',
  interactions: '{{count}} conversaciones',
  users: '{{count}} usuarios',
  myCharacter: 'En uso',
  empty: {
    title: 'Aún no hay ranking',
    description: 'El ranking aparecerá aquí cuando comiences a conversar con los personajes',
  },
};
