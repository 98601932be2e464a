import type { Texts } from '../texts';

export const inquiry: Texts['inquiry'] = {
  heroDescription: 'أرسل لنا أسئلتك أو اقتراحاتك حول الخدمة.',
  heroTitle: 'تواصل معنا في أي وقت',
  title: 'اتصل بنا',
  description:
    'شاركنا أسئلتك أو بلاغات الأخطاء أو اقتراحات الميزات. لمساعدتك بشكل أسرع، يتم إرفاق معلومات حسابك تلقائيًا.',
  categoryLabel: 'الفئة',
  submit: 'إرسال',
  category: {
    inquiry: 'استفسار',
    bug: 'إبلاغ عن خطأ',
    report: 'الإبلاغ عن محتوى غير لائق',
    featureRequest: 'اقتراح ميزة',
    billing: 'المدفوعات والنقاط',
    feedback: 'آراء',
    other: 'أخرى',
  },
  email: {
    label: 'البريد الإلكتروني للرد (اختياري)',
    placeholder: 'name@example.com',
    hint: 'مطلوب فقط إذا كنت ترغب في تلقي رد',
  },
  message: {
    label: 'الرسالة',
    placeholder: 'يرجى وصف التفاصيل',
    counter: '{{current}} / {{max}}',
  },
  success: {
    title: 'تم إرسال الرسالة',
    description: 'شكرًا لتواصلك معنا. تم إرسال رسالتك إلى فريقنا.',
    close: 'إغلاق',
    replyTitle: 'رد من دعم KOVANI',
    ticket: 'رقم التذكرة',
    humanNote: 'سيتابع فريقنا معك عبر البريد الإلكتروني.',
  },
  error: {
    submit: 'فشل الإرسال. يرجى المحاولة مرة أخرى لاحقًا.',
  },
  noSupport: {
    title: 'لا أحد يقرأ الرسائل هنا',
    message: 'أُعِدّ تطبيق KOVANI هذا من دون فريق دعم، لذلك لن تصل الرسالة إلى أحد.',
  },
};
