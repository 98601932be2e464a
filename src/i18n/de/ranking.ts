import type { Texts } from '../texts';

export const ranking: Texts['ranking'] = {
  title: 'Charakter-Ranking',
  subtitle: 'Top 20 der beliebtesten Charaktere',
  loading: 'Ranking wird geladen...',
  error: 'Ranking konnte nicht geladen werden',
  retry: 'Erneut versuchen',
  interactions: '{{count}} Gespräche',
  users: 'Von {{count}} Nutzern verwendet',
  myCharacter: 'Von dir genutzt',
  empty: {
    title: 'Noch kein Ranking',
    description: 'Beginne Gespräche mit Charakteren, um hier ein Ranking zu sehen',
  },
};
