export const rpg = {
  narration: '📖 Narration',
  gm: {
    label: 'Game Master',
  },
  scene: {
    label: 'New scene',
  },
  choices: {
    look: 'Look around first',
    go: 'Set out at once',
    title: 'What will you do?',
    a11yHint: 'Tap to send this action',
  },
  dice: {
    title: 'Ability check',
    target: 'Target {{difficulty}}',
    roll: 'Roll the dice',
    first: 'The dice come first',
    rolling: 'Rolling…',
    success: 'Success',
    failure: 'Failure',
    critSuccess: 'Critical success!',
    critFailure: 'Critical failure…',
    message:
      '[Check] {{label}} ({{stat}}): d20 {{roll}}{{modifier}} = {{total}} vs target {{difficulty}} → {{outcome}}',
    a11yRoll: 'Roll the dice for {{label}}',
  },
  feedback: {
    levelUp: 'Level up! Lv.{{level}}',
    hpUp: 'HP +{{amount}}',
    hpDown: 'HP -{{amount}}',
    itemGained: 'Got {{name}} ×{{quantity}}',
    itemLost: 'Lost {{name}} ×{{quantity}}',
    location: 'Moved to {{name}}',
  },
  hud: {
    level: 'Lv.{{level}}',
    goal: 'Goal',
    openDetail: 'Open adventure details',
  },
  detail: {
    title: 'Adventure log',
    goals: 'Goals',
    mainGoal: 'Main goal',
    subGoals: 'Side goals',
    log: 'Events',
    noLog: 'Nothing recorded yet',
    status: 'Status',
    itemType: {
      key: 'Key items',
      equipment: 'Equipment',
      consumable: 'Consumables',
    },
    eventType: {
      combat: 'Combat',
      exploration: 'Exploration',
      dialogue: 'Dialogue',
    },
  },
  ending: {
    cleared: {
      title: 'Adventure cleared!',
      message: 'Your adventure has reached a glorious ending.',
    },
    gameover: {
      title: 'Game over',
      message: 'Your adventure ends here…',
    },
    hint: 'You can keep chatting to enjoy the afterglow',
  },
  state: {
    loadError: "Couldn't load the adventure state",
    empty: 'No adventure data yet',
  },
  genres: {
    combat: {
      name: 'Combat',
      description: 'A game focused on monster battles and dungeon exploration',
    },
    romance: {
      name: 'Romance',
      description: 'A game focused on building relationships with characters',
    },
    exploration: {
      name: 'Exploration',
      description: 'A game focused on discovering and exploring unknown worlds',
    },
    survival: {
      name: 'Survival',
      description: 'A game focused on surviving in harsh environments',
    },
    business: {
      name: 'Business',
      description: 'A game focused on running shops or companies',
    },
    mystery: {
      name: 'Mystery',
      description: 'A game focused on solving puzzles and uncovering truths',
    },
    other: {
      name: 'Other',
      description: 'Specify your own direction',
    },
  },
};
