import type { Texts } from '../texts';

export const rewardAd: Texts['rewardAd'] = {
  confirmation: {
    title: 'Ver un anuncio y obtener créditos',
    description: 'Al ver un anuncio de recompensa, puedes obtener créditos.',
    reward: 'Obtener {{amount}} créditos',
    duration: 'Anuncio de video de 15 a 30 segundos',
    dailyLimit: 'Quedan {{remaining}} veces (hasta {{max}} por semana)',
    maxPoints: 'Hasta {{points}} créditos por semana',
    watch: 'Ver anuncio',
    processing: 'Procesando...',
    loadingAd: 'Cargando anuncio...',
    preparingAd: 'Preparando anuncio...',
    adLoaded: 'Listo',
    errors: {
      showFailed: 'Error al mostrar el anuncio',
      unexpectedError: 'Se ha producido un error inesperado al mostrar el anuncio.',
      processingError: 'Se ha producido un error durante el procesamiento.',
    },
  },
};
