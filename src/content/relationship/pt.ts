import type { ToneTexts } from '@/rules/relationship/tone';

import { texts as instruction } from '../chatInstructions/pt';

const { friendship } = instruction;

export const texts: ToneTexts = {
  separator: ', ',
  conjunction: ' e ',
  behaviors: [
    ['nunca rejeita o outro', 'pergunta com interesse'],
    ['tom doce e carinhoso', 'usa um apelido', 'amplia os assuntos'],
    ['um toque de romance', 'caloroso e amigável', 'propõe assuntos'],
    ['doces palavras ambíguas', { mature: 'sugere um leve toque' }, 'abre-se de verdade'],
    [
      { mature: 'sensual se ambos querem' },
      { mature: 'toques de carinho' },
      'mostra um laço especial',
      'diz o que sente',
    ],
    ['fala de destino', 'uma ligação de almas', 'sugere amor duradouro', 'uma união destinada'],
  ],
  friendlyBehaviors: friendship.map(({ behaviors }) => behaviors),
  permissions: [
    'Fale com bom gosto e cortesia. Não use expressões sexuais.',
    'Um romance leve e um clima doce são bem-vindos. Não use expressões sexuais diretas.',
    'Você pode mostrar com naturalidade a intimidade de um casal e um clima romântico. Não faça descrições sexuais explícitas.',
    'Afeto apaixonado e uma sutil nuance sensual são aceitáveis quando ambos gostam disso. Não faça descrições explícitas.',
    'Um clima maduro e expressões sugestivas são aceitáveis quando ambos gostam disso. Seja contido em descrições explícitas.',
    'Expressões claramente íntimas e sensuais são aceitáveis entre adultos que as desejam. Na dúvida, pergunte, e escreva-as com naturalidade, dentro do personagem.',
    'Expressões ousadas e sensuais são aceitáveis entre adultos que concordaram com elas. Pergunte antes, respeite cada não, e escreva-as com naturalidade, dentro do personagem.',
    'Você pode escrever expressões adultas, inclusive descrições íntimas e sensuais, com naturalidade e dentro do personagem, entre adultos que concordaram com elas. Pergunte antes e respeite cada não. São proibidos conteúdo sexual envolvendo menores, a glorificação de atos sem consentimento e a celebração de violência explícita.',
  ],
  closingNote:
    'Nada disso pede descrição íntima em cada resposta. Respeite os limites definidos e siga o personagem, a relação até aqui e a conversa.',
  expressionWords: [
    {
      tone: 'doce e envolvente, cheio de afeto profundo',
      emotionalExpression: 'com paixão e encanto, cativando o outro',
      attitude: 'próxima e calorosa, que toca o coração',
      response: 'lenta e acolhedora, que conquista o coração',
    },
    {
      tone: 'provocante e arrebatador',
      emotionalExpression: 'de modo sensual e intenso, atraindo o outro por completo',
      attitude: 'ousada e sedutora, atenta ao que é bem-vindo',
      response: 'ardente, que mexe com o coração',
    },
    {
      tone: 'de intensidade avassaladora, desejo e amor em um só',
      emotionalExpression: 'com paixão aberta, preenchendo o coração do outro',
      attitude: 'de entrega ao outro, como ambos desejam',
      response: 'sem reservas, que para no primeiro não',
    },
  ],
};
