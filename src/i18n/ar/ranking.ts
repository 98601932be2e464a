import type { Texts } from '../texts';

export const ranking: Texts['ranking'] = {
  title: 'ترتيب الشخصيات',
  subtitle: 'أشهر 20 شخصية',
  loading: 'جارٍ تحميل الترتيب...',
  error: 'فشل جلب الترتيب',
  retry: 'إعادة المحاولة',
  interactions: '{{count}} محادثة',
  users: '{{count}} مستخدم',
  myCharacter: 'أنت تستخدمها',
  empty: {
    title: 'لا يوجد ترتيب بعد',
    description: 'ابدأ محادثات مع الشخصيات ليظهر الترتيب هنا',
  },
};
