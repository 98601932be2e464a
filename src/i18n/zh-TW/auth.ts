import type { Texts } from '../texts';

export const auth: Texts['auth'] = {
  accountMigration: {
    resume: '繼續移轉帳戶',
    title: '需要確認帳戶轉移',
    message: '正在確認您的帳戶轉移。請檢查網路連線後重試。',
    retry: '查看狀態',
  },
  signInTitle: '連結帳號以繼續',
  device: {
    title: '這台裝置上的帳號',
    open: '在這台裝置上建立自己的帳號',
    text: '每個在這台裝置上使用應用程式的人都可以有自己的帳號，角色、對話和點數各自分開。只需要一個名字，不用電子郵件，也不用密碼。一切都留在這台裝置上。',
    failed: '無法開啟帳號，請再試一次。',
    leaveGuest: '你以訪客身分擁有的角色、對話和點數不會帶過去。',
  },
  googleSignIn: '使用 Google 登入',
  appleSignIn: '使用 Apple 登入',
  switchAccount: {
    google: {
      title: '切換帳號',
      message: '此 Google 帳號已被其他帳號使用。\n要切換至現有帳號嗎？\n\n※切換帳號將遺失目前帳號的點數。',
      cancel: '取消',
      confirm: '切換',
    },
    apple: {
      title: '切換帳號',
      message: '此 Apple 帳號已被其他帳號使用。\n要切換至現有帳號嗎？\n\n※切換帳號將遺失目前帳號的點數。',
      cancel: '取消',
      confirm: '切換',
    },
  },
  signInBenefits: {
    bonusPoints: '獲得 300 點獎勵！',
    dataPersistence: '更換裝置時也能保留資料',
    secureAccount: '保護你的帳號安全',
    bonusReceived: '已收到登入獎勵！',
  },
  modal: {
    title: '連結帳號以繼續',
    description: '連結帳號即可獲得 300 點獎勵',
    cancel: '取消',
  },
  signInError: {
    title: '登入錯誤',
    googleMessage: 'Google 登入失敗，請再試一次。',
    appleMessage: 'Apple 登入失敗，請再試一次。',
    playServicesNotAvailable: 'Google Play 服務無法使用或版本過舊，請進行更新。',
  },
  errors: {
    credentialAlreadyInUse: '此 {{provider}} 帳號已被使用，請重新啟動應用程式後再試一次。',
    signInWithExistingFailed: '無法以 {{provider}} 帳號登入，請重新啟動應用程式後再試一次。',
  },
};
