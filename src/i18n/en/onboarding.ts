export const onboarding = {
  languageSelection: {
    french: 'French',
  },
  title: 'Welcome to KOVANI',
  profile: {
    nameDescription: "Tell us what you'd like to be called in conversations with AI",
    genderDescription: 'Select your gender (optional)',
    ageDescription: 'Select your age group (optional)',
    hobbiesDescription: 'Tell us about your hobbies and interests',
    saveError: 'Failed to save profile',
    skipAll: 'Skip all',
  },
  profileHint: {
    name: 'Share your name and characters will call you by it',
    gender: 'A fuller profile makes conversations with characters feel more natural',
    age: "Sharing your age helps characters bring up topics you'll enjoy",
    hobbies: 'Share your hobbies so characters can talk about what you love',
  },
  font: {
    description: 'Choose the font to use in the app',
    instructions: 'Select your preferred font style. You can change this later in the settings.',
  },
  trial: {
    remaining: '{{count}} left',
    free: 'Your first {{count}} messages are free.',
    over: 'That was your first talk, all {{count}} messages of it. It is kept under “Talks”, where you can go on.',
  },
  trialSelection: {
    title: 'Who will you talk to?',
    subtitle: 'We picked 3 characters just for you',
    recommendBadge: 'Recommended',
    listenVoice: 'Hear voice',
    pauseVoice: 'Pause',
    swipeHint: 'Swipe left or right to switch',
    startButton: 'Chat with {{name}}',
  },
  voicePreview: {
    title: 'Give Their Voice a Listen',
    subtitle: 'Swipe and tap to hear their voice',
  },
  tutorial: {
    slide1: {
      title: 'Who will you talk to today?',
      description:
        'Everyday chats or story adventures. Enjoy conversations at your own pace with an AI character that suits you.',
    },
    slide2: {
      title: 'Feel closer through voice',
      description:
        'Enjoy conversations through voice as well as text. Start by listening to the characters and find a voice you like.',
    },
    slide3: {
      title: 'Bring your imagination to life',
      description:
        'Save scenes from your conversations as images. Keep memories with your character in an album of your own.',
    },
    slide4: {
      title: 'Choose your way to chat',
      description:
        'Casual chats, novel-style conversations, or RPG adventures. Choose a mode that fits your mood and interests.',
    },
    slide5: {
      title: 'Find what works for you',
      description:
        "Set the name you'd like to be called and your interests to make conversations feel more natural.",
    },
    start: 'Get Started',
  },
};
