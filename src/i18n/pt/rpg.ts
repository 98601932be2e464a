import type { Texts } from '../texts';

export const rpg: Texts['rpg'] = {
  narration: '📖 Narração',
  gm: {
    label: 'Mestre do jogo',
  },
  scene: {
    label: 'Nova cena',
  },
  choices: {
    look: 'Olhar em volta primeiro',
    go: 'Partir agora mesmo',
    title: 'O que você vai fazer?',
    a11yHint: 'Toque para enviar esta ação',
  },
  dice: {
    title: 'Teste de habilidade',
    target: 'Alvo {{difficulty}}',
    roll: 'Rolar o dado',
    first: 'Primeiro, o dado',
    rolling: 'Rolando…',
    success: 'Sucesso',
    failure: 'Falha',
    critSuccess: 'Sucesso crítico!',
    critFailure: 'Falha crítica…',
    message:
      '[Teste] {{label}} ({{stat}}): d20 {{roll}}{{modifier}} = {{total}} contra {{difficulty}} → {{outcome}}',
    a11yRoll: 'Rolar o dado para {{label}}',
  },
  feedback: {
    levelUp: 'Subiu de nível! Nv.{{level}}',
    hpUp: 'PV +{{amount}}',
    hpDown: 'PV -{{amount}}',
    itemGained: 'Obteve {{name}} ×{{quantity}}',
    itemLost: 'Perdeu {{name}} ×{{quantity}}',
    location: 'Foi para {{name}}',
  },
  hud: {
    level: 'Nv.{{level}}',
    goal: 'Objetivo',
    openDetail: 'Abrir detalhes da aventura',
  },
  detail: {
    title: 'Registro da aventura',
    goals: 'Objetivos',
    mainGoal: 'Objetivo principal',
    subGoals: 'Objetivos secundários',
    log: 'Eventos',
    noLog: 'Nada registrado ainda',
    status: 'Status',
    itemType: {
      key: 'Itens-chave',
      equipment: 'Equipamentos',
      consumable: 'Consumíveis',
    },
    eventType: {
      combat: 'Combate',
      exploration: 'Exploração',
      dialogue: 'Diálogo',
    },
  },
  ending: {
    cleared: {
      title: 'Aventura concluída!',
      message: 'Sua aventura chegou a um final glorioso.',
    },
    gameover: {
      title: 'Fim de jogo',
      message: 'Sua aventura termina aqui…',
    },
    hint: 'Você pode continuar conversando para aproveitar o clima da aventura',
  },
  state: {
    loadError: 'Não foi possível carregar a aventura',
    empty: 'Nenhum dado de aventura ainda',
  },
  genres: {
    combat: {
      name: 'Combate',
      description: 'Um jogo focado em batalhas contra monstros e exploração de masmorras',
    },
    romance: {
      name: 'Romance',
      description: 'Um jogo focado em construir relações com os personagens',
    },
    exploration: {
      name: 'Exploração',
      description: 'Um jogo focado em descobrir e explorar mundos desconhecidos',
    },
    survival: {
      name: 'Sobrevivência',
      description: 'Um jogo focado em sobreviver em ambientes hostis',
    },
    business: {
      name: 'Negócios',
      description: 'Um jogo focado em administrar lojas ou empresas',
    },
    mystery: {
      name: 'Mistério',
      description: 'Um jogo focado em resolver enigmas e descobrir verdades',
    },
    other: {
      name: 'Outro',
      description: 'Defina sua própria direção',
    },
  },
};
