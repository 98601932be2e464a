import type { Texts } from '../texts';

export const inquiry: Texts['inquiry'] = {
  heroDescription: 'サービスに関するご質問やご意見をお寄せください',
  heroTitle: 'いつでも\nご連絡ください',
  title: 'お問い合わせ',
  description:
    'ご質問や不具合の報告、ご要望をお聞かせください。スムーズに対応できるよう、アカウント情報も自動で送信されます。',
  categoryLabel: 'カテゴリ',
  submit: '送信する',
  category: {
    inquiry: 'お問い合わせ',
    bug: '不具合の報告',
    report: '不適切なコンテンツの報告',
    featureRequest: '新機能のご要望',
    billing: '課金・ポイント',
    feedback: 'ご意見・ご感想',
    other: 'その他',
  },
  email: {
    label: '返信先メールアドレス(任意)',
    placeholder: 'name@example.com',
    hint: '返信をご希望の場合のみご入力ください',
  },
  message: {
    label: 'お問い合わせ内容',
    placeholder: '詳しい内容をご記入ください',
    counter: '{{current}} / {{max}}',
  },
  success: {
    title: '送信しました',
    description: 'お問い合わせありがとうございます。いただいた内容を担当チームにお送りしました。',
    close: '閉じる',
    replyTitle: 'KOVANI サポートからの返信',
    ticket: '受付番号',
    humanNote: '担当者よりメールでご連絡いたします',
  },
  error: {
    submit: '送信に失敗しました。時間をおいて再度お試しください。',
  },
  noSupport: {
    title: 'お問い合わせの窓口がありません',
    message: 'このKOVANIにはサポート窓口が設定されていないため、メッセージを送っても誰にも届きません。',
  },
};
