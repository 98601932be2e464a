import type { Texts } from '../texts';

export const onboarding: Texts['onboarding'] = {
  languageSelection: {
    french: 'Francês',
  },
  title: 'Bem-vindo ao KOVANI',
  profile: {
    nameDescription: 'Conte-nos como gostaria de ser chamado nas conversas com a IA',
    genderDescription: 'Selecione seu gênero (opcional)',
    ageDescription: 'Selecione sua faixa etária (opcional)',
    hobbiesDescription: 'Conte-nos sobre seus hobbies e interesses',
    saveError: 'Falha ao salvar perfil',
    skipAll: 'Pular tudo',
  },
  profileHint: {
    name: 'Compartilhe seu nome e os personagens vão chamá-lo por ele',
    gender: 'Um perfil mais completo deixa as conversas com os personagens mais naturais',
    age: 'Compartilhar sua idade ajuda os personagens a trazerem temas que você vai gostar',
    hobbies: 'Compartilhe seus hobbies para que os personagens conversem sobre o que você ama',
  },
  font: {
    description: 'Escolha a fonte para usar no app',
    instructions: 'Selecione seu estilo de fonte preferido. Você pode alterar isso depois nas configurações.',
  },
  trial: {
    remaining: 'Faltam {{count}}',
    free: 'Suas primeiras {{count}} mensagens são grátis.',
    over: 'Essa foi a sua primeira conversa, com {{count}} mensagens. Ela fica guardada em “Conversas”, onde você pode continuar.',
  },
  trialSelection: {
    title: 'Com quem conversar?',
    subtitle: 'Escolhemos 3 personagens para você',
    recommendBadge: 'Recomendado',
    listenVoice: 'Ouvir voz',
    pauseVoice: 'Pausar',
    swipeHint: 'Deslize para os lados para trocar',
    startButton: 'Conversar com {{name}}',
  },
  voicePreview: {
    title: 'Ouça a voz deles',
    subtitle: 'Deslize e toque para ouvir a voz deles',
  },
  tutorial: {
    slide1: {
      title: 'Com quem você vai conversar hoje?',
      description:
        'Conversas do dia a dia ou aventuras em histórias. Converse no seu ritmo com um personagem de IA que combine com você.',
    },
    slide2: {
      title: 'Mais perto pela voz',
      description:
        'Aproveite conversas por voz, além do texto. Comece ouvindo os personagens e encontre uma voz de que você goste.',
    },
    slide3: {
      title: 'Dê forma à sua imaginação',
      description:
        'Guarde como imagens as cenas que surgem nas conversas. Reúna as lembranças com seu personagem em um álbum só seu.',
    },
    slide4: {
      title: 'Escolha seu jeito de conversar',
      description:
        'Bate-papos leves, conversas no estilo de um romance ou aventuras de RPG. Escolha um modo que combine com seu humor e seus interesses.',
    },
    slide5: {
      title: 'Uma experiência que combina com você',
      description:
        'Conte como a IA deve te chamar e quais são seus interesses para deixar as conversas mais naturais.',
    },
    start: 'Começar',
  },
};
