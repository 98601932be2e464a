import type { Texts } from '../texts';

export const sceneAvatar: Texts['sceneAvatar'] = {
  sectionTitle: '场景头像',
  sectionDescription: '从聊天中生成的场景图片中选择，即可在主页和详情页以多张图片展示该角色（仅自己可见）。',
  countLabel: '{{count}} / {{max}}',
  add: '添加',
  remove: '移除',
  limitReached: '场景头像最多可设置{{max}}张。',
  saveError: '保存场景头像失败。',
  imageLabel: '场景图片 {{index}}',
  temporaryImageHint: '临时图片不能添加为场景头像。',
  pickerTitle: '选择场景图片',
  pickerHint: '点按即可添加或移除场景头像。',
  emptyHint: '在聊天中使用“{{action}}”生成场景图片，图片就会显示在这里。',
};
