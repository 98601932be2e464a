import type { Texts } from '../texts';

export const satisfactionSurvey: Texts['satisfactionSurvey'] = {
  title: 'شكرًا لاستخدامك\nالتطبيق.',
  description:
    'تقييماتك العالية وآراؤك واقتراحاتك تساعدنا على تطوير ميزات جديدة بشكل أسرع 😃\nهل أنت راضٍ عن هذا التطبيق؟',
  no: 'لا',
  yes: 'نعم',
  feedbackTitle: 'ما الذي لم يعجبك؟',
  feedbackSubtitle: 'أخبرنا برأيك.',
  feedbackButton: 'الإبلاغ عن نقاط عدم الرضا',
};
