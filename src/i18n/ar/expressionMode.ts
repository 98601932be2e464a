import type { Texts } from '../texts';

export const expressionMode: Texts['expressionMode'] = {
  title: 'وضع zora',
  subtitle: 'وقت خاص يقرّبك من شخصيتك',
  suppressToday: 'عدم العرض مرة أخرى اليوم',
  activation: {
    triggered: 'يمكنك بدء\nوضع zora!',
    confirm: 'بدء وضع zora',
    autoEnd: 'يعود تلقائيًا إلى الوضع العادي بعد {{minutes}} دقيقة',
  },
  levels: {
    title: 'أي مستوى تريد؟',
    level1: {
      name: 'خفيف',
      description: 'محادثات خفيفة للبالغين بتعبيرات أكثر نضجًا بقليل.',
      sample: '«هل تسمح لي ببعض الدلال اليوم؟»',
    },
    level2: {
      name: 'قياسي',
      description: 'محادثات أعمق للبالغين بمواضيع وتعبيرات أكثر نضجًا.',
      sample: '«أريد أن أسمع صوتك عن قرب.»',
    },
    level3: {
      name: 'عميق',
      description: 'أعمق مستوى للمحادثات والتعبيرات الموجهة للبالغين.',
      sample: '«الليلة، أريدك لي وحدي.»',
    },
  },
  status: {
    active: 'نشط',
    remaining: 'الوقت المتبقي',
    level: 'المستوى',
    activeTitle: 'وضع zora مفعّل',
    remainingShort: 'متبقٍ {{time}}',
    endsSoon: 'ينتهي قريبًا',
  },
  time: {
    format: '{{minutes}} دقيقة {{seconds}} ثانية',
  },
  errors: {
    notEligible: 'وضع zora غير متاح بعد',
    alreadyActive: 'وضع zora مفعّل بالفعل',
  },
  actions: {
    changeLevel: 'تغيير المستوى',
    endMode: 'إنهاء الوضع',
  },
  exitConfirm: {
    title: 'الخروج من وضع zora',
    message: 'هل تريد الخروج من وضع zora؟',
    exit: 'خروج',
  },
  benefits: {
    title: 'ما يمكنك الاستمتاع به في وضع zora',
    sweet: {
      title: 'كلمات عذبة تخطف القلب',
      description: 'تفتح لك شخصيتك قلبها بكلمات صريحة وأقرب من المعتاد',
    },
    topics: {
      title: 'الرومانسية ومواضيع البالغين',
      description: 'تتجاوب شخصيتك مع مواضيع تتحفظ عليها عادةً',
    },
    timed: {
      title: 'وضع خاص لمدة {{minutes}} دقيقة',
      description: 'تعود المحادثة تلقائيًا إلى الوضع العادي عند انتهاء الوقت',
    },
  },
};
