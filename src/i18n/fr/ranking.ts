import type { Texts } from '../texts';

export const ranking: Texts['ranking'] = {
  title: 'Classement des personnages',
  subtitle: 'Top 20 des personnages populaires',
  loading: 'Chargement du classement...',
  error: 'Échec du chargement du classement',
  retry: 'Réessayer',
  interactions: '{{count}} conversations',
  users: 'Utilisé par {{count}} utilisateurs',
  myCharacter: 'Vous utilisez',
  empty: {
    title: 'Aucun classement pour le moment',
    description: 'Commencez des conversations avec des personnages pour voir le classement ici',
  },
};
