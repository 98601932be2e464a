export const ranking = {
  title: 'Character Ranking',
  subtitle: 'Top 20 Popular Characters',
  loading: 'Loading rankings...',
  error: 'Failed to load rankings',
  retry: 'Retry',
  interactions: '{{count}} conversations',
  users: 'Used by {{count}} users',
  myCharacter: 'You are using',
  empty: {
    title: 'No rankings yet',
    description: 'Start conversations with characters to see rankings here',
  },
};
