import type { Texts } from '../texts';

export const onboarding: Texts['onboarding'] = {
  languageSelection: {
    french: 'Français',
  },
  title: 'Bienvenue dans KOVANI',
  profile: {
    nameDescription: "Dites-nous comment vous souhaitez être appelé dans les conversations avec l'IA",
    genderDescription: 'Sélectionnez votre genre (optionnel)',
    ageDescription: "Sélectionnez votre groupe d'âge (optionnel)",
    hobbiesDescription: 'Parlez-nous de vos loisirs et intérêts',
    saveError: "Échec de l'enregistrement du profil",
    skipAll: 'Tout passer',
  },
  profileHint: {
    name: 'Partagez votre nom et les personnages vous appelleront par celui-ci',
    gender: 'Un profil plus complet rend les conversations avec les personnages plus naturelles',
    age: 'Partager votre âge aide les personnages à aborder des sujets que vous apprécierez',
    hobbies: 'Partagez vos loisirs pour que les personnages parlent de ce que vous aimez',
  },
  font: {
    description: "Choisissez la police à utiliser dans l'application",
    instructions:
      'Sélectionnez votre style de police préféré. Vous pouvez le changer plus tard dans les paramètres.',
  },
  trial: {
    remaining: 'Reste {{count}}',
    free: 'Vos {{count}} premiers messages sont gratuits.',
    over: "C'était votre première discussion, avec ses {{count}} messages. Elle reste dans « Discussions », où vous pouvez la poursuivre.",
  },
  trialSelection: {
    title: 'Avec qui parler ?',
    subtitle: 'Nous avons choisi 3 personnages pour vous',
    recommendBadge: 'Recommandé',
    listenVoice: 'Écouter la voix',
    pauseVoice: 'Pause',
    swipeHint: 'Balayez à gauche ou à droite pour changer',
    startButton: 'Discuter avec {{name}}',
  },
  voicePreview: {
    title: 'Écoutez leur voix',
    subtitle: 'Glissez et appuyez pour entendre leur voix',
  },
  tutorial: {
    slide1: {
      title: 'À qui souhaitez-vous parler aujourd’hui ?',
      description:
        'Discussions du quotidien ou aventures au fil des histoires. Échangez à votre rythme avec un personnage IA qui vous correspond.',
    },
    slide2: {
      title: 'La voix vous rapproche',
      description:
        'Profitez des conversations par la voix, en plus du texte. Commencez par écouter les personnages et trouvez une voix qui vous plaît.',
    },
    slide3: {
      title: 'Donnez forme à votre imagination',
      description:
        'Gardez en images les scènes nées de vos conversations. Rassemblez les souvenirs avec votre personnage dans votre propre album.',
    },
    slide4: {
      title: 'Choisissez votre façon de discuter',
      description:
        'Discussions légères, conversations comme dans un roman ou aventures RPG. Choisissez un mode selon votre humeur et vos goûts.',
    },
    slide5: {
      title: 'Une expérience qui vous ressemble',
      description:
        'Indiquez le nom par lequel on vous appellera et vos centres d’intérêt pour des conversations plus naturelles.',
    },
    start: 'Commencer',
  },
};
