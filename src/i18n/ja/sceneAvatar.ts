import type { Texts } from '../texts';

export const sceneAvatar: Texts['sceneAvatar'] = {
  sectionTitle: 'シーンアバター',
  sectionDescription:
    'チャットで生成したシーン画像から選んで、このキャラの画像としてホームと詳細ページに複数枚表示できます（自分のみに表示）',
  countLabel: '{{count}} / {{max}}',
  add: '追加',
  remove: '解除',
  limitReached: 'シーンアバターは{{max}}枚まで設定できます',
  saveError: 'シーンアバターの保存に失敗しました',
  imageLabel: 'シーン画像 {{index}}',
  temporaryImageHint: '一時的な画像はシーンアバターに追加できません',
  pickerTitle: 'シーン画像を選択',
  pickerHint: 'タップでシーンアバターに追加/解除します',
  emptyHint: 'チャットで「{{action}}」からシーン画像を生成すると、ここに表示されます',
};
