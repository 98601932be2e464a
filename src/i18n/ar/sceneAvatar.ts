import type { Texts } from '../texts';

export const sceneAvatar: Texts['sceneAvatar'] = {
  sectionTitle: 'أفاتار المشهد',
  sectionDescription:
    'اختر من صور المشهد المُنشأة في المحادثة لعرض صور متعددة لهذه الشخصية في الصفحة الرئيسية وصفحة التفاصيل (مرئية لك فقط).',
  countLabel: '{{count}} / {{max}}',
  add: 'إضافة',
  remove: 'إزالة',
  limitReached: 'يمكنك تعيين ما يصل إلى {{max}} من أفاتار المشهد.',
  saveError: 'فشل حفظ أفاتار المشهد.',
  imageLabel: 'صورة المشهد {{index}}',
  temporaryImageHint: 'لا يمكن إضافة الصور المؤقتة كصور رمزية للمشهد.',
  pickerTitle: 'اختر صور المشهد',
  pickerHint: 'اضغط للإضافة إلى أفاتار المشهد أو الإزالة منه.',
  emptyHint: 'استخدم «{{action}}» في الدردشة لإنشاء صور المشهد. ستظهر هنا.',
};
