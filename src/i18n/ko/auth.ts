import type { Texts } from '../texts';

export const auth: Texts['auth'] = {
  accountMigration: {
    resume: '계정 이전 계속하기',
    title: '계정 이전 확인이 필요합니다',
    message: '계정 이전을 확인하고 있습니다. 연결 상태를 확인한 후 다시 시도해 주세요.',
    retry: '상태 확인',
  },
  signInTitle: '계정을 연결하고 계속하기',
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
    staysOnDevice: '계정과 데이터는 이 기기에만 저장돼요',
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
