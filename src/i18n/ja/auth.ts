import type { Texts } from '../texts';

export const auth: Texts['auth'] = {
  accountMigration: {
    resume: '引き継ぎを続ける',
    title: '引き継ぎの確認が必要です',
    message: 'アカウントの引き継ぎを確認しています。接続を確認して、もう一度お試しください。',
    retry: '状況を確認',
  },
  signInTitle: 'アカウントを連携して続ける',
  device: {
    title: 'この端末のアカウント',
    open: 'この端末に自分のアカウントを作る',
    text: 'この端末を使う人ごとにアカウントを作れます。キャラクター、トーク、ポイントは別々に保存されます。必要なのは名前だけで、メールアドレスもパスワードもいりません。データは端末の外に出ません。',
    failed: 'アカウントを開けませんでした。もう一度お試しください。',
    leaveGuest: 'ゲストとしてのキャラクター、トーク、ポイントは引き継がれません。',
  },
  googleSignIn: 'Googleでサインイン',
  appleSignIn: 'Appleでサインイン',
  switchAccount: {
    google: {
      title: 'アカウントの切り替え',
      message:
        'このGoogleアカウントは既に別のアカウントで使用されています。\n既存のアカウントに切り替えますか？\n\n※切り替えを行うと、現在のアカウントのポイントは失われます。',
      cancel: 'キャンセル',
      confirm: '切り替える',
    },
    apple: {
      title: 'アカウントの切り替え',
      message:
        'このAppleアカウントは既に別のアカウントで使用されています。\n既存のアカウントに切り替えますか？\n\n※切り替えを行うと、現在のアカウントのポイントは失われます。',
      cancel: 'キャンセル',
      confirm: '切り替える',
    },
  },
  signInBenefits: {
    bonusPoints: '300ポイントプレゼント!',
    dataPersistence: '機種変更してもデータを引き継げます',
    secureAccount: 'アカウントを安全に保護',
    bonusReceived: 'サインインボーナスを獲得しました!',
  },
  modal: {
    title: 'アカウントを連携して続ける',
    description: 'アカウントを連携して300ポイントを獲得',
    cancel: 'キャンセル',
  },
  signInError: {
    title: 'サインインエラー',
    googleMessage: 'Googleでのサインインに失敗しました。もう一度お試しください。',
    appleMessage: 'Appleでのサインインに失敗しました。もう一度お試しください。',
    playServicesNotAvailable:
      'Google Play Servicesが利用できないか、バージョンが古くなっています。アップデートしてください。',
  },
  errors: {
    credentialAlreadyInUse:
      'この{{provider}}アカウントは既に使用されています。アプリを再起動してお試しください。',
    signInWithExistingFailed:
      '{{provider}}アカウントでのサインインに失敗しました。アプリを再起動してお試しください。',
  },
};
