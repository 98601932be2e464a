import type { Texts } from '../texts';

export const notifications: Texts['notifications'] = {
  title: 'اسمح بالإشعارات',
  description: 'فعّل الإشعارات حتى لا تفوت أي تحديث!',
  later: 'إعداد لاحقًا',
  allow: 'سماح',
  tester: {
    title: 'اختبار الإشعارات',
  },
  defaultTitle: 'إشعار',
  benefits: [
    {
      icon: '🔔',
      text: 'لا تفوّت الحملات والمكافآت محدودة المدة',
    },
    {
      icon: '💬',
      text: 'تصلك أخبار شخصياتك في الوقت المناسب',
    },
  ],
  pointReward: {
    claimed: 'تم استلام {{amount}} رصيد!',
    error: 'فشل استلام الرصيد',
  },
};
