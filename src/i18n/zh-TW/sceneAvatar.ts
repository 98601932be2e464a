import type { Texts } from '../texts';

export const sceneAvatar: Texts['sceneAvatar'] = {
  sectionTitle: '場景頭像',
  sectionDescription:
    '從聊天中生成的場景圖片挑選，即可在首頁與角色詳細頁面顯示此角色的多張圖片（僅你自己可見）。',
  countLabel: '{{count}} / {{max}}',
  add: '新增',
  remove: '移除',
  limitReached: '場景頭像最多可設定{{max}}張。',
  saveError: '儲存場景頭像失敗。',
  imageLabel: '場景圖片 {{index}}',
  temporaryImageHint: '暫存圖片無法新增為場景頭像。',
  pickerTitle: '選擇場景圖片',
  pickerHint: '點擊即可新增或移除場景頭像。',
  emptyHint: '在聊天中使用「{{action}}」產生場景圖片，圖片就會顯示在這裡。',
};
