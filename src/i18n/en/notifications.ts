export const notifications = {
  title: 'Enable Notifications',
  description: 'Turn on notifications so you never miss an update!',
  later: 'Remind Me Later',
  allow: 'Enable',
  tester: {
    title: 'Notification Tester',
  },
  defaultTitle: 'Notification',
  benefits: [
    {
      icon: '🔔',
      text: 'Never miss limited-time campaigns and rewards',
    },
    {
      icon: '💬',
      text: 'Stay up to date with updates from your characters',
    },
  ],
  pointReward: {
    claimed: 'You received {{amount}} credits!',
    error: 'Failed to claim credits',
  },
};
