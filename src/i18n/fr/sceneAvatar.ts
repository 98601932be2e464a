import type { Texts } from '../texts';

export const sceneAvatar: Texts['sceneAvatar'] = {
  sectionTitle: 'Avatars de scène',
  sectionDescription:
    "Choisissez parmi les images de scène générées dans le chat pour afficher plusieurs images de ce personnage sur l'accueil et sur sa fiche (visibles uniquement par vous).",
  countLabel: '{{count}} / {{max}}',
  add: 'Ajouter',
  remove: 'Retirer',
  limitReached: "Vous pouvez définir jusqu'à {{max}} avatars de scène.",
  saveError: "Échec de l'enregistrement des avatars de scène.",
  imageLabel: 'Image de scène {{index}}',
  temporaryImageHint: 'Les images temporaires ne peuvent pas être ajoutées comme avatars de scène.',
  pickerTitle: 'Choisir des images de scène',
  pickerHint: 'Touchez pour ajouter ou retirer des avatars de scène.',
  emptyHint: 'Utilisez « {{action}} » dans le chat pour générer des images de scène. Elles apparaîtront ici.',
};
