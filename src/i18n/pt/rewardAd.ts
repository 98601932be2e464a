import type { Texts } from '../texts';

export const rewardAd: Texts['rewardAd'] = {
  confirmation: {
    title: 'Assistir Anúncio para Ganhar Créditos',
    description: 'Assista um anúncio recompensa para ganhar créditos.',
    reward: 'Ganhe {{amount}} créditos',
    duration: 'Anúncio em vídeo de 15-30 segundos',
    dailyLimit: '{{remaining}} restante(s) ({{max}} por semana)',
    maxPoints: 'Ganhe até {{points}} créditos por semana',
    watch: 'Assistir Anúncio',
    processing: 'Processando...',
    loadingAd: 'Carregando anúncio...',
    preparingAd: 'Preparando anúncio...',
    adLoaded: 'Pronto',
    errors: {
      showFailed: 'Falha ao exibir anúncio',
      unexpectedError: 'Ocorreu um erro inesperado ao exibir o anúncio.',
      processingError: 'Ocorreu um erro durante o processamento.',
    },
  },
};
