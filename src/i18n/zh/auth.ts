import type { Texts } from '../texts';

export const auth: Texts['auth'] = {
  accountMigration: {
    resume: '继续账户转移',
    title: '需要确认账户转移',
    message: '正在核实您的账户转移。请检查网络连接后重试。',
    retry: '检查状态',
  },
  signInTitle: '关联账号以继续',
  device: {
    title: '此设备上的账号',
    open: '在此设备上建立自己的账号',
    text: '每个在这台设备上使用应用的人都可以有自己的账号，角色、对话和积分各自分开。只需一个名字，不用邮箱，也不用密码。一切都留在这台设备上。',
    failed: '无法打开账号，请重试。',
    leaveGuest: '您作为游客拥有的角色、对话和积分不会带过去。',
  },
  googleSignIn: '使用 Google 登录',
  appleSignIn: '使用 Apple 登录',
  switchAccount: {
    google: {
      title: '切换账号',
      message:
        '该 Google 账号已被其他账号使用。\n要切换到现有账号吗？\n\n*切换账号将导致当前账号的积分丢失。',
      cancel: '取消',
      confirm: '切换',
    },
    apple: {
      title: '切换账号',
      message: '该 Apple 账号已被其他账号使用。\n要切换到现有账号吗？\n\n*切换账号将导致当前账号的积分丢失。',
      cancel: '取消',
      confirm: '切换',
    },
  },
  signInBenefits: {
    bonusPoints: '获得 300 积分奖励！',
    dataPersistence: '更换设备时保留您的数据',
    secureAccount: '保护您的账号安全',
    bonusReceived: '已获得登录奖励！',
  },
  modal: {
    title: '关联账号以继续',
    description: '关联账号即可获得 300 积分奖励',
    cancel: '取消',
  },
  signInError: {
    title: '登录错误',
    googleMessage: 'Google 登录失败。请重试。',
    appleMessage: 'Apple 登录失败。请重试。',
    playServicesNotAvailable: 'Google Play 服务不可用或版本过旧。请更新。',
  },
  errors: {
    credentialAlreadyInUse: '该 {{provider}} 账号已被使用。请重启应用后重试。',
    signInWithExistingFailed: '使用 {{provider}} 账号登录失败。请重启应用后重试。',
  },
};
