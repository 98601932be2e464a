import type { Texts } from '../texts';

export const sceneAvatar: Texts['sceneAvatar'] = {
  sectionTitle: 'Avatares de escena',
  sectionDescription:
    'Elige imágenes de escena generadas en el chat para mostrar varias imágenes de este personaje en Inicio y su página de detalles (visibles solo para ti).',
  countLabel: '{{count}} / {{max}}',
  add: 'Añadir',
  remove: 'Quitar',
  limitReached: 'Puedes configurar hasta {{max}} avatares de escena.',
  saveError: 'Error al guardar los avatares de escena.',
  imageLabel: 'Imagen de escena {{index}}',
  temporaryImageHint: 'Las imágenes temporales no se pueden añadir como avatares de escena.',
  pickerTitle: 'Elegir imágenes de escena',
  pickerHint: 'Toca para añadir o quitar avatares de escena.',
  emptyHint: 'Usa «{{action}}» en el chat para generar imágenes de escena. Aparecerán aquí.',
};
