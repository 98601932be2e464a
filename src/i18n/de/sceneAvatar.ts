import type { Texts } from '../texts';

export const sceneAvatar: Texts['sceneAvatar'] = {
  sectionTitle: 'Szenen-Avatare',
  sectionDescription:
    'Wähle im Chat generierte Szenenbilder aus, um auf der Startseite und der Detailseite mehrere Bilder dieses Charakters zu zeigen (nur für dich sichtbar).',
  countLabel: '{{count}} / {{max}}',
  add: 'Hinzufügen',
  remove: 'Entfernen',
  limitReached: 'Du kannst bis zu {{max}} Szenen-Avatare festlegen.',
  saveError: 'Szenen-Avatare konnten nicht gespeichert werden.',
  imageLabel: 'Szenenbild {{index}}',
  temporaryImageHint: 'Temporäre Bilder können nicht als Szenenavatare hinzugefügt werden.',
  pickerTitle: 'Szenenbilder auswählen',
  pickerHint: 'Tippe, um Szenen-Avatare hinzuzufügen oder zu entfernen.',
  emptyHint: 'Erstelle im Chat über „{{action}}“ Szenenbilder. Sie erscheinen hier.',
};
