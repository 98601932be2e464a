import type { Texts } from '../texts';

export const auth: Texts['auth'] = {
  accountMigration: {
    resume: '계정 이전 계속하기',
    title: '계정 이전 확인이 필요합니다',
    message: '계정 이전을 확인하고 있습니다. 연결 상태를 확인한 후 다시 시도해 주세요.',
    retry: '상태 확인',
  },
  signInTitle: '계정을 연결하고 계속하기',
  device: {
    title: '이 기기의 계정',
    open: '이 기기에 내 계정 만들기',
    text: '이 기기를 쓰는 사람마다 계정을 만들 수 있어요. 캐릭터와 대화, 크레딧이 따로 저장돼요. 이름만 있으면 되고 이메일이나 비밀번호는 필요 없어요. 모든 것이 이 기기에만 남아요.',
    failed: '계정을 열지 못했어요. 다시 시도해 주세요.',
    leaveGuest: '게스트로 만든 캐릭터와 대화, 크레딧은 옮겨지지 않아요.',
  },
  googleSignIn: 'Google로 로그인',
  appleSignIn: 'Apple로 로그인',
  switchAccount: {
    google: {
      title: '계정 전환',
      message:
        '이 Google 계정은 이미 다른 계정에서 사용 중입니다.\n기존 계정으로 전환하시겠습니까?\n\n*계정을 전환하면 현재 계정의 크레딧이 사라집니다.',
      cancel: '취소',
      confirm: '전환',
    },
    apple: {
      title: '계정 전환',
      message:
        '이 Apple 계정은 이미 다른 계정에서 사용 중입니다.\n기존 계정으로 전환하시겠습니까?\n\n*계정을 전환하면 현재 계정의 크레딧이 사라집니다.',
      cancel: '취소',
      confirm: '전환',
    },
  },
  signInBenefits: {
    bonusPoints: '300 크레딧 보너스를 받으세요!',
    dataPersistence: '기기를 바꿔도 데이터가 그대로 유지돼요',
    secureAccount: '계정을 안전하게 보호해요',
    bonusReceived: '로그인 보너스를 받았어요!',
  },
  modal: {
    title: '계정을 연결하고 계속하기',
    description: '계정을 연결하면 300 크레딧 보너스를 받을 수 있어요',
    cancel: '취소',
  },
  signInError: {
    title: '로그인 오류',
    googleMessage: 'Google 로그인에 실패했어요. 다시 시도해 주세요.',
    appleMessage: 'Apple 로그인에 실패했어요. 다시 시도해 주세요.',
    playServicesNotAvailable: 'Google Play 서비스를 사용할 수 없거나 버전이 오래되었어요. 업데이트해 주세요.',
  },
  errors: {
    credentialAlreadyInUse: '이 {{provider}} 계정은 이미 사용 중이에요. 앱을 다시 시작하고 시도해 주세요.',
    signInWithExistingFailed: '{{provider}} 계정으로 로그인에 실패했어요. 앱을 다시 시작하고 시도해 주세요.',
  },
};
