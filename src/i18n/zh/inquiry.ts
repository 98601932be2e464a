import type { Texts } from '../texts';

export const inquiry: Texts['inquiry'] = {
  heroDescription: '欢迎向我们发送关于服务的疑问或建议。',
  heroTitle: '随时联系我们',
  title: '联系我们',
  description: '请告诉我们您的问题、故障报告或功能需求。为了更快地为您提供帮助，您的账号信息会自动附上。',
  categoryLabel: '类别',
  submit: '发送',
  category: {
    inquiry: '咨询',
    bug: '问题报告',
    report: '举报不当内容',
    featureRequest: '新功能建议',
    billing: '付费与积分',
    feedback: '意见与反馈',
    other: '其他',
  },
  email: {
    label: '回复邮箱 (可选)',
    placeholder: 'name@example.com',
    hint: '仅在您希望收到回复时需要填写',
  },
  message: {
    label: '内容',
    placeholder: '请描述详细情况',
    counter: '{{current}} / {{max}}',
  },
  success: {
    title: '发送成功',
    description: '感谢您的反馈。您的消息已发送给我们的团队。',
    close: '关闭',
    replyTitle: '来自 KOVANI 客服的回复',
    ticket: '工单编号',
    humanNote: '我们的团队会通过电子邮件与您联系。',
  },
  error: {
    submit: '发送失败。请稍后重试。',
  },
  noSupport: {
    title: '这里没有人查看消息',
    message: '这个 KOVANI 没有设置客服团队，发送的消息不会有人收到。',
  },
};
