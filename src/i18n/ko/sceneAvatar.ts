import type { Texts } from '../texts';

export const sceneAvatar: Texts['sceneAvatar'] = {
  sectionTitle: '장면 아바타',
  sectionDescription:
    '채팅에서 생성한 장면 이미지를 선택하면 홈과 상세 화면에서 캐릭터가 여러 장의 이미지로 표시됩니다 (나에게만 표시).',
  countLabel: '{{count}} / {{max}}',
  add: '추가',
  remove: '삭제',
  limitReached: '장면 아바타는 최대 {{max}}개까지 설정할 수 있어요.',
  saveError: '장면 아바타를 저장하지 못했어요.',
  imageLabel: '장면 이미지 {{index}}',
  temporaryImageHint: '임시 이미지는 장면 아바타로 추가할 수 없습니다.',
  pickerTitle: '장면 이미지 선택',
  pickerHint: '탭하여 장면 아바타를 추가하거나 해제하세요.',
  emptyHint: '채팅에서 ‘{{action}}’로 장면 이미지를 생성하면 여기에 표시됩니다.',
};
