import type { Texts } from '../texts';

export const rpg: Texts['rpg'] = {
  narration: '📖 تقدم',
  gm: {
    label: 'سيّد اللعبة',
  },
  scene: {
    label: 'مشهد جديد',
  },
  choices: {
    look: 'النظر حولنا أولا',
    go: 'الانطلاق فورا',
    title: 'ماذا ستفعل؟',
    a11yHint: 'اضغط لإرسال هذا الإجراء',
  },
  dice: {
    title: 'اختبار القدرة',
    target: 'الهدف {{difficulty}}',
    roll: 'ارمِ النرد',
    first: 'ارمِ النرد أولًا',
    rolling: 'جارٍ الرمي…',
    success: 'نجاح',
    failure: 'فشل',
    critSuccess: 'نجاح حاسم!',
    critFailure: 'فشل ذريع…',
    message:
      '[اختبار] {{label}} ({{stat}}): d20 {{roll}}{{modifier}} = {{total}} مقابل الهدف {{difficulty}} ← {{outcome}}',
    a11yRoll: 'ارمِ النرد لاختبار {{label}}',
  },
  feedback: {
    levelUp: 'ارتفع المستوى! Lv.{{level}}',
    hpUp: 'HP +{{amount}}',
    hpDown: 'HP -{{amount}}',
    itemGained: 'حصلت على {{name}} ×{{quantity}}',
    itemLost: 'فقدت {{name}} ×{{quantity}}',
    location: 'انتقلت إلى {{name}}',
  },
  hud: {
    level: 'Lv.{{level}}',
    goal: 'الهدف',
    openDetail: 'فتح تفاصيل المغامرة',
  },
  detail: {
    title: 'سجل المغامرة',
    goals: 'الأهداف',
    mainGoal: 'الهدف الرئيسي',
    subGoals: 'الأهداف الفرعية',
    log: 'الأحداث',
    noLog: 'لا توجد سجلات بعد',
    status: 'الحالة',
    itemType: {
      key: 'عناصر أساسية',
      equipment: 'المعدات',
      consumable: 'مستهلكات',
    },
    eventType: {
      combat: 'قتال',
      exploration: 'استكشاف',
      dialogue: 'حوار',
    },
  },
  ending: {
    cleared: {
      title: 'اكتملت المغامرة!',
      message: 'وصلت مغامرتك إلى نهاية رائعة.',
    },
    gameover: {
      title: 'انتهت اللعبة',
      message: 'انتهت مغامرتك هنا…',
    },
    hint: 'يمكنك متابعة المحادثة للاستمتاع بما بعد النهاية',
  },
  state: {
    loadError: 'تعذّر تحميل حالة المغامرة',
    empty: 'لا توجد بيانات مغامرة بعد',
  },
  genres: {
    combat: {
      name: 'قتال',
      description: 'لعبة تركز على قتال الوحوش واستكشاف الزنزانات',
    },
    romance: {
      name: 'رومانسية',
      description: 'لعبة تركز على بناء العلاقات مع الشخصيات',
    },
    exploration: {
      name: 'استكشاف',
      description: 'لعبة تركز على اكتشاف العوالم المجهولة واستكشافها',
    },
    survival: {
      name: 'بقاء',
      description: 'لعبة تركز على البقاء في بيئات قاسية',
    },
    business: {
      name: 'إدارة',
      description: 'لعبة تركز على إدارة المتاجر أو الشركات',
    },
    mystery: {
      name: 'غموض',
      description: 'لعبة تركز على حل الألغاز وكشف الحقائق',
    },
    other: {
      name: 'أخرى',
      description: 'حدد اتجاهك الخاص',
    },
  },
};
