import type { Texts } from '../texts';

export const onboarding: Texts['onboarding'] = {
  languageSelection: {
    french: 'Französisch',
  },
  title: 'Willkommen bei KOVANI',
  profile: {
    nameDescription: 'Sag uns, wie du in Gesprächen mit der KI genannt werden möchtest',
    genderDescription: 'Wähle dein Geschlecht (optional)',
    ageDescription: 'Wähle deine Altersgruppe (optional)',
    hobbiesDescription: 'Erzähl uns von deinen Hobbys und Interessen',
    saveError: 'Profil konnte nicht gespeichert werden',
    skipAll: 'Alle überspringen',
  },
  profileHint: {
    name: 'Mit deinem Namen können dich die Charaktere persönlich ansprechen',
    gender: 'Je vollständiger dein Profil, desto natürlicher wirken die Gespräche mit Charakteren',
    age: 'Mit deinem Alter finden die Charaktere leichter Themen, die dir gefallen',
    hobbies: 'Mit deinen Hobbys können die Charaktere über das reden, was du liebst',
  },
  font: {
    description: 'Wähle die Schriftart für die App',
    instructions: 'Wähle deinen bevorzugten Schriftstil. Du kannst ihn später in den Einstellungen ändern.',
  },
  trial: {
    remaining: '{{count}} übrig',
    free: 'Deine ersten {{count}} Nachrichten sind kostenlos.',
    over: 'Das war dein erstes Gespräch mit {{count}} Nachrichten. Du findest es unter „Chats“ und kannst es dort fortsetzen.',
  },
  trialSelection: {
    title: 'Mit wem sprichst du?',
    subtitle: 'Wir haben 3 Charaktere für dich ausgewählt',
    recommendBadge: 'Empfohlen',
    listenVoice: 'Stimme anhören',
    pauseVoice: 'Pause',
    swipeHint: 'Zum Wechseln nach links oder rechts wischen',
    startButton: 'Mit {{name}} sprechen',
  },
  voicePreview: {
    title: 'Hör dir ihre Stimme an',
    subtitle: 'Wische und tippe, um ihre Stimme zu hören',
  },
  tutorial: {
    slide1: {
      title: 'Mit wem möchtest du heute sprechen?',
      description:
        'Alltagsgespräche oder Abenteuer. Unterhalte dich in deinem eigenen Tempo mit einem KI-Charakter, der zu dir passt.',
    },
    slide2: {
      title: 'Mit Stimme ein Stück näher',
      description:
        'Sprich nicht nur per Text, sondern auch mit Stimme. Hör dir die Charaktere an und finde eine Stimme, die dir gefällt.',
    },
    slide3: {
      title: 'Gib deiner Fantasie eine Form',
      description:
        'Speichere Szenen aus deinen Gesprächen als Bilder. Sammle Erinnerungen mit deinem Charakter in deinem eigenen Album.',
    },
    slide4: {
      title: 'Wähle, wie du dich unterhalten möchtest',
      description:
        'Lockere Chats, Gespräche wie im Roman oder RPG-Abenteuer. Wähle den Modus, der zu deiner Stimmung und deinen Interessen passt.',
    },
    slide5: {
      title: 'Finde deinen eigenen Weg',
      description:
        'Lege fest, wie du genannt werden möchtest und was dich interessiert. So werden die Gespräche natürlicher.',
    },
    start: "Los geht's",
  },
};
