import type { Texts } from '../texts';

export const inquiry: Texts['inquiry'] = {
  heroDescription: 'Envie suas perguntas ou sugestões sobre o serviço.',
  heroTitle: 'Entre em contato quando quiser',
  title: 'Contato',
  description:
    'Compartilhe suas dúvidas, relatos de problemas ou sugestões de novos recursos. Para agilizar o atendimento, suas informações de conta são incluídas automaticamente.',
  categoryLabel: 'Categoria',
  submit: 'Enviar',
  category: {
    inquiry: 'Dúvida',
    bug: 'Relatar problema',
    report: 'Denunciar conteúdo inadequado',
    featureRequest: 'Sugestão de recurso',
    billing: 'Pagamentos e pontos',
    feedback: 'Opiniões',
    other: 'Outro',
  },
  email: {
    label: 'E-mail para resposta (opcional)',
    placeholder: 'nome@exemplo.com',
    hint: 'Preencha apenas se desejar uma resposta',
  },
  message: {
    label: 'Mensagem',
    placeholder: 'Descreva os detalhes',
    counter: '{{current}} / {{max}}',
  },
  success: {
    title: 'Mensagem enviada',
    description: 'Obrigado pelo contato. Sua mensagem foi enviada à nossa equipe.',
    close: 'Fechar',
    replyTitle: 'Resposta do suporte do KOVANI',
    ticket: 'Número do ticket',
    humanNote: 'Nossa equipe entrará em contato com você por e-mail.',
  },
  error: {
    submit: 'Falha ao enviar. Tente novamente mais tarde.',
  },
  noSupport: {
    title: 'Ninguém lê mensagens aqui',
    message: 'Este KOVANI foi configurado sem equipe de suporte, então uma mensagem não chegaria a ninguém.',
  },
};
