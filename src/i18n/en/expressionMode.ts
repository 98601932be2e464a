export const expressionMode = {
  title: 'Dezo Rora',
  subtitle: 'A special time that brings you closer to your character',
  suppressToday: "Don't show again today",
  activation: {
    triggered: 'Dezo Rora is now available!',
    confirm: 'Start Dezo Rora',
    autoEnd: 'Returns to normal mode automatically after {{minutes}} min',
  },
  levels: {
    title: 'Which level would you like?',
    level1: {
      name: 'Light',
      description: 'Light adult conversations with slightly more mature expressions.',
      sample: '“Can I be a little clingy with you today?”',
    },
    level2: {
      name: 'Standard',
      description: 'Deeper adult conversations with more mature topics and expressions.',
      sample: '“I want to hear your voice up close.”',
    },
    level3: {
      name: 'Deep',
      description: 'The deepest level for mature conversations and expressions.',
      sample: '“Tonight, I want you all to myself.”',
    },
  },
  status: {
    active: 'Active',
    remaining: 'Time Remaining',
    level: 'Level',
    activeTitle: 'Dezo Rora is on',
    remainingShort: '{{time}} left',
    endsSoon: 'Ending soon',
  },
  time: {
    format: '{{minutes}}min {{seconds}}sec',
  },
  errors: {
    notEligible: 'Dezo Rora is not yet available',
    alreadyActive: 'Dezo Rora is already active',
  },
  actions: {
    changeLevel: 'Change Level',
    endMode: 'End Mode',
  },
  exitConfirm: {
    title: 'Exit Dezo Rora',
    message: 'Do you want to exit Dezo Rora?',
    exit: 'Exit',
  },
  benefits: {
    title: 'What you can enjoy in Dezo Rora',
    sweet: {
      title: 'Sweet, heart-racing lines',
      description: 'Your character opens up with candid, closer-than-usual words',
    },
    topics: {
      title: 'Romance and mature topics',
      description: 'Your character goes along with topics they usually hold back on',
    },
    timed: {
      title: 'A special {{minutes}}-minute mode',
      description: 'The chat returns to normal automatically when time is up',
    },
  },
};
