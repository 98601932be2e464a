import type { Texts } from '../texts';

export const inquiry: Texts['inquiry'] = {
  heroDescription: '서비스에 대한 질문이나 제안을 보내 주세요.',
  heroTitle: '언제든지 편하게 문의하세요',
  title: '문의하기',
  description:
    '질문, 오류 신고, 기능 요청을 보내 주세요. 더 빠르게 도와드릴 수 있도록 계정 정보가 자동으로 첨부돼요.',
  categoryLabel: '카테고리',
  submit: '보내기',
  category: {
    inquiry: '문의',
    bug: '오류 신고',
    report: '부적절한 콘텐츠 신고',
    featureRequest: '신기능 제안',
    billing: '결제·포인트',
    feedback: '의견·감상',
    other: '기타',
  },
  email: {
    label: '답장받을 이메일 (선택)',
    placeholder: 'name@example.com',
    hint: '답장을 원할 때만 입력하세요',
  },
  message: {
    label: '내용',
    placeholder: '자세한 내용을 적어 주세요',
    counter: '{{current}} / {{max}}',
  },
  success: {
    title: '전송 완료',
    description: '문의해 주셔서 감사합니다. 메시지가 담당 팀에 전달되었어요.',
    close: '닫기',
    replyTitle: 'KOVANI 지원팀의 답장',
    ticket: '접수 번호',
    humanNote: '담당자가 이메일로 다시 연락드립니다.',
  },
  error: {
    submit: '보내지 못했어요. 잠시 후 다시 시도해 주세요.',
  },
  noSupport: {
    title: '문의를 받을 담당자가 없어요',
    message: '이 KOVANI에는 지원팀이 설정되어 있지 않아서 메시지를 보내도 아무에게도 전달되지 않아요.',
  },
};
