import type { Texts } from '../texts';

export const sceneAvatar: Texts['sceneAvatar'] = {
  sectionTitle: 'Avatares de Cena',
  sectionDescription:
    'Escolha imagens de cena geradas no chat para exibir várias imagens deste personagem na Início e na página de detalhes (visíveis apenas para você).',
  countLabel: '{{count}} / {{max}}',
  add: 'Adicionar',
  remove: 'Remover',
  limitReached: 'Você pode definir até {{max}} avatares de cena.',
  saveError: 'Falha ao salvar os avatares de cena.',
  imageLabel: 'Imagem de cena {{index}}',
  temporaryImageHint: 'Imagens temporárias não podem ser adicionadas como avatares de cena.',
  pickerTitle: 'Escolher Imagens de Cena',
  pickerHint: 'Toque para adicionar ou remover avatares de cena.',
  emptyHint: 'Use “{{action}}” no chat para gerar imagens de cena. Elas aparecerão aqui.',
};
