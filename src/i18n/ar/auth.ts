import type { Texts } from '../texts';

export const auth: Texts['auth'] = {
  accountMigration: {
    resume: 'متابعة نقل الحساب',
    title: 'نقل الحساب بحاجة إلى تأكيد',
    message: 'نتحقق الآن من نقل حسابك. يرجى التحقق من اتصالك والمحاولة مرة أخرى.',
    retry: 'التحقق من الحالة',
  },
  signInTitle: 'اربط حسابك للمتابعة',
  googleSignIn: 'تسجيل الدخول بحساب Google',
  appleSignIn: 'تسجيل الدخول بحساب Apple',
  switchAccount: {
    google: {
      title: 'تبديل الحساب',
      message:
        'حساب Google هذا مرتبط بحساب آخر بالفعل.\nهل تريد التبديل إلى ذلك الحساب؟\n\n※ عند التبديل، ستفقد رصيد الحساب الحالي.',
      cancel: 'إلغاء',
      confirm: 'تبديل',
    },
    apple: {
      title: 'تبديل الحساب',
      message:
        'حساب Apple هذا مرتبط بحساب آخر بالفعل.\nهل تريد التبديل إلى ذلك الحساب؟\n\n※ عند التبديل، ستفقد رصيد الحساب الحالي.',
      cancel: 'إلغاء',
      confirm: 'تبديل',
    },
  },
  signInBenefits: {
    bonusPoints: '300 رصيد هدية!',
    dataPersistence: 'يمكنك نقل بياناتك عند تغيير الجهاز',
    secureAccount: 'حماية آمنة لحسابك',
    staysOnDevice: 'يبقى حسابك وبياناتك على هذا الجهاز فقط',
    bonusReceived: 'حصلت على مكافأة تسجيل الدخول!',
  },
  modal: {
    title: 'اربط حسابك للمتابعة',
    description: 'اربط حسابك واحصل على 300 رصيد',
    cancel: 'إلغاء',
  },
  signInError: {
    title: 'خطأ في تسجيل الدخول',
    googleMessage: 'فشل تسجيل الدخول بحساب Google. يرجى المحاولة مرة أخرى.',
    appleMessage: 'فشل تسجيل الدخول بحساب Apple. يرجى المحاولة مرة أخرى.',
    playServicesNotAvailable: 'خدمات Google Play غير متاحة أو قديمة. يرجى تحديثها.',
  },
  errors: {
    credentialAlreadyInUse: 'حساب {{provider}} مستخدم بالفعل. يرجى إعادة تشغيل التطبيق والمحاولة مرة أخرى.',
    signInWithExistingFailed:
      'فشل تسجيل الدخول بحساب {{provider}}. يرجى إعادة تشغيل التطبيق والمحاولة مرة أخرى.',
  },
};
