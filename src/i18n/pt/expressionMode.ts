import type { Texts } from '../texts';

export const expressionMode: Texts['expressionMode'] = {
  title: 'Modo Rodi',
  subtitle: 'Um momento especial que aproxima você do seu personagem',
  suppressToday: 'Não mostrar novamente hoje',
  activation: {
    triggered: 'O Modo Rodi já está disponível!',
    confirm: 'Iniciar Modo Rodi',
    autoEnd: 'Volta ao modo normal automaticamente em {{minutes}} min',
  },
  levels: {
    title: 'Qual nível você deseja?',
    level1: {
      name: 'Leve',
      description: 'Conversas adultas leves com expressões um pouco mais maduras.',
      sample: '“Hoje posso ficar um pouquinho mais perto de você?”',
    },
    level2: {
      name: 'Padrão',
      description: 'Conversas adultas mais profundas com temas e expressões mais maduros.',
      sample: '“Quero ouvir sua voz bem de perto.”',
    },
    level3: {
      name: 'Profundo',
      description: 'O nível mais profundo para conversas e expressões maduras.',
      sample: '“Esta noite, quero você só pra mim.”',
    },
  },
  status: {
    active: 'Ativo',
    remaining: 'Tempo Restante',
    level: 'Nível',
    activeTitle: 'Modo Rodi ativo',
    remainingShort: 'Faltam {{time}}',
    endsSoon: 'Terminando em breve',
  },
  time: {
    format: '{{minutes}}min {{seconds}}seg',
  },
  errors: {
    notEligible: 'O Modo Rodi ainda não está disponível',
    alreadyActive: 'O Modo Rodi já está ativo',
  },
  actions: {
    changeLevel: 'Alterar Nível',
    endMode: 'Encerrar Modo',
  },
  exitConfirm: {
    title: 'Sair do Modo Rodi',
    message: 'Deseja sair do Modo Rodi?',
    exit: 'Sair',
  },
  benefits: {
    title: 'O que você pode curtir no Modo Rodi',
    sweet: {
      title: 'Falas doces de acelerar o coração',
      description: 'Seu personagem se abre com palavras sinceras e mais próximas que o normal',
    },
    topics: {
      title: 'Romance e temas adultos',
      description: 'Seu personagem acompanha você em assuntos que normalmente evita',
    },
    timed: {
      title: 'Um modo especial de {{minutes}} minutos',
      description: 'Ao terminar, a conversa volta ao normal automaticamente',
    },
  },
};
