export const announcement = {
  understood: 'Got it',
};
