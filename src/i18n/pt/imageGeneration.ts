import type { Texts } from '../texts';

export const imageGeneration: Texts['imageGeneration'] = {
  modelSelection: {
    models: {
      'wan2.7-image': {
        name: '2.7 Image',
        shortName: '2.7',
      },
      'wan2.6-image': {
        name: '2.6 Image',
        shortName: '2.6',
      },
    },
  },
  models: {
    dudezor_2: {
      name: 'Davurav.2',
      description:
        'Modelo carro-chefe de 2026 mais recente. Lida com tudo, de anime a semirrealista. Lê bem prompts em linguagem natural e é ótimo em cenas com múltiplos personagens.',
    },
    divizo_v2: {
      name: 'Divizo v2',
      description:
        'O clássico para anime. Mãos e olhos refinados. Os prompts com tags facilitam para iniciantes.',
    },
    vizedov_v2: {
      name: 'Vizedov v2',
      description:
        'Estilo anime retrô, muito querido no Japão. Até prompts simples dão resultados marcantes.',
    },
    dudezor_v1_1: {
      name: 'Davurav v1.1',
      description: 'Modelo DiT de nível básico com forte aderência ao prompt.',
    },
    dudezor_flash: {
      name: 'Davurav Flash',
      description: 'Variante rápida da família Davurav. Ideal para rascunhos.',
    },
    vizedov_v1: {
      name: 'Vizedov v1',
      description: 'Visual maduro e natural. Suporta personagens masculinos e tags de artista.',
    },
    dazez_v2: {
      name: 'Dazez v2',
      description: 'Modelo especializado em personagens masculinos. Também é ótimo em cenários atmosféricos.',
    },
    vuveve_v2: {
      name: 'Vuveve v2',
      description: 'Cores vivas e forte impacto visual.',
    },
    rerod: {
      name: 'Rerod',
      description: 'Estética refinada de estilo coreano.',
    },
  },
  aspectRatios: {
    title: 'Proporção de Tela',
    '1:1': {
      label: '1:1 (Quadrado)',
      description: 'Para ícones e miniaturas',
    },
    '9:16': {
      label: '9:16 (Retrato)',
      description: 'Para chat e celular na vertical',
    },
  },
  negativePrompt: {
    title: 'Prompt Negativo',
    description:
      'Indique palavras-chave para o que você não quer na imagem. Se ficar vazio, o padrão é aplicado.',
    placeholder: 'ex.: lowres, blur, bad hands, watermark',
    useDefault: 'Usar prompt negativo padrão',
    defaultDescription: 'Evita problemas comuns de qualidade (baixa resolução, anatomia ruim, desfoque etc.)',
    custom: 'Texto personalizado',
    charCount: '{{count}} / 4096',
  },
  success: {
    generated: 'Imagem gerada',
  },
  error: {
    contentSafety: {
      message:
        'Seu prompt foi identificado como conteúdo inadequado. Por favor, tente gerar a imagem com outras palavras.',
    },
    prohibitedContent: {
      message:
        'Não foi possível gerar a imagem porque ela viola a política de conteúdo. Por favor, use outro prompt.',
    },
    generationFailed: {
      message: 'Falha ao gerar a imagem. Por favor, ajuste seu prompt ou tente novamente em instantes.',
    },
    adultsOnly: 'As imagens mostram apenas adultos. Altere o texto.',
    ageRule:
      'As imagens nunca mostram menores de 18 anos sem roupa, na cama ou em um romance. Altere o texto.',
    insufficientPoints: {
      title: 'Créditos Insuficientes',
      message: 'Você não tem créditos suficientes para gerar esta imagem.',
    },
    autoRecovered:
      'Ocorreu um erro, mas a conversa foi recuperada automaticamente. Você pode continuar gerando imagens.',
    pointsRefunded: 'Os créditos usados foram reembolsados.',
    serviceInitFailed: 'Erro ao inicializar o serviço',
  },
  chat: {
    homeTitle: 'Chat de Geração de Imagens',
    startNewButton: 'Iniciar Novo Chat',
    deleteAction: 'Excluir',
    history: {
      title: 'Histórico do Chat',
    },
  },
  history: {
    loadError: 'Falha ao carregar o histórico',
    deleteError: 'Falha ao excluir',
  },
  report: {
    reportLink: 'Reportar imagem inadequada',
    confirmTitle: 'Reportar Imagem',
    confirmMessage: 'Deseja reportar esta imagem como conteúdo inadequado?',
    reportButton: 'Reportar',
    successTitle: 'Denúncia Enviada',
    successMessage: 'Recebemos sua denúncia. Vamos analisar e tomar as medidas adequadas.',
    errorTitle: 'Erro ao Reportar',
    errorMessage: 'Falha ao enviar a denúncia. Por favor, aguarde um momento e tente novamente.',
  },
  errors: {
    imageSelection: 'Falha ao selecionar a imagem. Por favor, tente outra.',
  },
  loras: {
    '1888358847130581498': {
      name: 'Melhorador de Qualidade (Quality Enhancer)',
      description:
        'LoRA comum popular que melhora a qualidade e o detalhe da imagem. Disponível para todos os modelos.',
    },
    '1873646398119674444': {
      name: 'Detail Enhancer',
      description:
        'LoRA comum popular que melhora a qualidade e o detalhe da imagem. Disponível para todos os modelos.',
    },
    '1866804233289872356': {
      name: 'Vidive Rezezo (Estilo Esboço)',
      description:
        'LoRA comum popular que melhora a qualidade e o detalhe da imagem. Disponível para todos os modelos.',
    },
    '1906631732595618786': {
      name: '3D Model',
      description:
        'LoRA comum popular que melhora a qualidade e o detalhe da imagem. Disponível para todos os modelos.',
    },
    '1991205934961235887': {
      name: 'Estilo Divizo v2 (para Davurav.2)',
      description:
        'LoRA recomendado para este modelo base PRAXEL IMAGE. Ajuste o controle deslizante de peso.',
    },
    '2031143192703756690': {
      name: 'Sunlight (DiT.2 XL)',
      description:
        'LoRA recomendado para este modelo base PRAXEL IMAGE. Ajuste o controle deslizante de peso.',
    },
    '2030411866698038202': {
      name: 'Frost Veil (DiT.2 XL)',
      description:
        'LoRA recomendado para este modelo base PRAXEL IMAGE. Ajuste o controle deslizante de peso.',
    },
    '2033042369004865964': {
      name: 'Custard Style (DiT.1/2)',
      description:
        'LoRA recomendado para este modelo base PRAXEL IMAGE. Ajuste o controle deslizante de peso.',
    },
  },
  waitingTips: {
    title: 'Por favor, aguarde',
    tips: [
      {
        category: 'Dica',
        title: 'Como montar seu prompt',
        body: 'Detalhe a cor do cabelo, o penteado, as roupas e a expressão: assim a IA cria uma imagem mais próxima do que você imagina.',
      },
      {
        category: 'Dica',
        title: 'Personalidade e visual',
        body: 'Combine uma personalidade alegre com um sorriso, ou uma mais séria com um olhar firme — assim seu personagem fica coerente.',
      },
      {
        category: 'Dica',
        title: 'Combine voz e idade',
        body: 'Escolher uma voz que combine com a idade imaginada do personagem deixa as conversas muito mais naturais.',
      },
      {
        category: 'Dica',
        title: 'Imagens de referência',
        body: 'Se já tem um visual em mente, anexe uma imagem de referência para estabilizar a composição e o estilo (i2i).',
      },
      {
        category: 'Dica',
        title: 'Estilos de exemplo',
        body: 'Use os exemplos como base e evite escrever o prompt do zero.',
      },
      {
        category: 'Dica',
        title: 'Prompts curtos',
        body: 'Coloque o mais importante primeiro para a IA entender as prioridades. Descrições longas demais podem atrapalhar.',
      },
      {
        category: 'KOVANI',
        title: 'Para que servem os créditos',
        body: 'Créditos servem para gerar imagens, sintetizar voz e enviar presentes. Estão acabando? A gacha diária e os anúncios ajudam a repor.',
      },
      {
        category: 'KOVANI',
        title: 'O que é o VOICEVOX?',
        body: 'O VOICEVOX é um motor de voz gratuito voltado ao japonês. Vozes de personagens no estilo anime por 8 créditos por uso.',
      },
      {
        category: 'KOVANI',
        title: 'O que é o VELTRIS?',
        body: 'O VELTRIS é o motor de voz realista. Converse com uma voz mais natural e humana, também por 8 créditos por uso, como no VOICEVOX.',
      },
      {
        category: 'KOVANI',
        title: 'Sobre a intimidade',
        body: 'Conforme vocês conversam e trocam presentes, a intimidade cresce e a atitude do personagem muda aos poucos.',
      },
      {
        category: 'KOVANI',
        title: 'Envie um presente',
        body: 'Presentes aumentam bastante a intimidade. Não perca também os presentes sazonais limitados.',
      },
    ],
  },
};
