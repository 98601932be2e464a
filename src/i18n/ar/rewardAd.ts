import type { Texts } from '../texts';

export const rewardAd: Texts['rewardAd'] = {
  confirmation: {
    title: 'شاهد إعلانًا واكسب رصيدًا',
    description: 'شاهد إعلان مكافأة لكسب الرصيد.',
    reward: 'اكسب {{amount}} رصيد',
    duration: 'إعلان فيديو 15-30 ثانية',
    dailyLimit: 'متبقي {{remaining}} مرة (حد أقصى {{max}} في الأسبوع)',
    maxPoints: 'اكسب حتى {{points}} رصيد أسبوعيًا',
    watch: 'مشاهدة الإعلان',
    processing: 'جارٍ المعالجة...',
    loadingAd: 'جارٍ تحميل الإعلان...',
    preparingAd: 'جارٍ تحضير الإعلان...',
    adLoaded: 'جاهز',
    errors: {
      showFailed: 'فشل عرض الإعلان',
      unexpectedError: 'حدث خطأ غير متوقع أثناء عرض الإعلان.',
      processingError: 'حدث خطأ أثناء المعالجة.',
    },
  },
};
