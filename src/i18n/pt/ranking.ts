import type { Texts } from '../texts';

export const ranking: Texts['ranking'] = {
  title: 'Ranking de Personagens',
  subtitle: 'Top 20 Personagens Populares',
  loading: 'Carregando ranking...',
  error: 'Falha ao carregar ranking',
  retry: 'Tentar novamente',
  interactions: '{{count}} conversas',
  users: 'Usado por {{count}} usuários',
  myCharacter: 'Você está usando',
  empty: {
    title: 'Nenhum ranking ainda',
    description: 'Comece conversas com personagens para vê-los no ranking',
  },
};
