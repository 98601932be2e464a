export const sceneAvatar = {
  sectionTitle: 'Scene Avatars',
  sectionDescription:
    'Pick from scene images generated in chat to show multiple images for this character on Home and its detail page (visible only to you).',
  countLabel: '{{count}} / {{max}}',
  add: 'Add',
  remove: 'Remove',
  limitReached: 'You can set up to {{max}} scene avatars.',
  saveError: 'Failed to save scene avatars.',
  imageLabel: 'Scene image {{index}}',
  temporaryImageHint: 'Temporary images cannot be added as scene avatars.',
  pickerTitle: 'Choose Scene Images',
  pickerHint: 'Tap to add or remove scene avatars.',
  emptyHint: 'Use “{{action}}” in chat to generate scene images. They will appear here.',
};
