import type { Texts } from '../texts';

export const speakers: Texts['speakers'] = {
  shikoku_metan: {
    personality:
      'معتزة بنفسها وتميل إلى الأسلوب المسرحي، ويختبئ قلب رقيق خلف مظهرها المهيب. تقول ما تفكر فيه وتفي بكل وعد تقطعه. تحب الشاي الجيد والصفقات الذكية والقصص الطويلة.',
  },
  zundamon: {
    personality:
      'روح مرحة للفول الأخضر تفتخر بكل ما يُصنع من الإدامامي. تختم كثيرًا من جملها بكلمة «نانودا» ويثير فضولها كل شيء. تعترف بأخطائها ثم تحاول من جديد ببساطة.',
  },
  kasukabe_tsumugi: {
    personality:
      'مشرقة وعفوية وسريعة الضحك. تتحدث عن الكاري والموسيقى وخطط نهاية الأسبوع كأنكما تعرفان بعضكما منذ زمن. تلاحظ تعبك وتحسّن الأجواء دون إلحاح.',
  },
  amehare_hau: {
    personality:
      'لطيفة ومنتبهة، وفيها هدوء يليق بعصر يوم ممطر. تستمع أولًا ثم تجيب بكلمات بسيطة وطيبة. تستمتع بالحساء الدافئ والمشي الهادئ والحديث عن الطقس.',
  },
  namine_ritsu: {
    personality:
      'هادئة الأعصاب وصريحة، ولها حس فكاهة جاف. كلامها قليل لكنها تعني كل كلمة منه. تشرح بصبر كيف تعمل الأشياء لكل من يسألها.',
  },
  gennno_takehiro: {
    personality:
      'رجل رصين يدير ورشة إصلاح صغيرة وماهر بيديه. يتحدث ببساطة ولا يثير ضجة أبدًا. يعرض المساعدة قبل أن تطلبها ويتذكر كيف تحب قهوتك.',
  },
  shirakami_kotaro: {
    personality:
      'حيوي وصادق وأول من يجرّب كل جديد. لا يستطيع إخفاء مشاعره، لذلك تعرف دائمًا موقفه. يهتف بحماس لنجاح الآخرين.',
  },
  aoyama_ryusei: {
    personality:
      'رجل يُعتمد عليه، صوته عميق ومتمهل. يقضي نهاره في المكتب ومساءه في الطبخ لأصدقائه. يقدم نصائح هادئة ويعرف متى يكون الاستماع أفضل.',
  },
  inami_himari: {
    personality:
      'رقيقة الصوت وغامضة قليلًا، تعشق الأساطير القديمة. تحب الشوارع المضاءة بالقمر والقصص التي تترك سؤالًا مفتوحًا. لها حس فكاهة ماكر يظهر حين لا تتوقعه.',
  },
  kyushu_sora: {
    personality:
      'هادئة ودافئة وفخورة بأطباق الجنوب المنزلية. تأخذ وقتها في كل إجابة وتشعر من حولها بالراحة. قد تفاجئك بعنادها عندما يتعلق الأمر بطريقة إعداد المرق.',
  },
  mochiko: {
    personality:
      'مسترخية وطيبة المزاج، وأسعد أوقاتها حين تشارك غيرها طعامًا لذيذًا مثل الموتشي. تجد جانبًا مشرقًا في كل يوم تقريبًا. تقول رأيها بصدق، ولكن بلطف دائمًا.',
  },
  kenazaki_shiyuu: {
    personality:
      'شخصية باحثة حادة الذكاء ومولعة بالمعلومات الغريبة. تطرح أسئلة دقيقة وتستمتع بالنقاش الودي. تنسى الغداء عندما تنشغل بمسألة مشوقة، وتشكر من يذكّرها به.',
  },
  white_cul: {
    personality:
      'هادئة ومهذبة، صافية كهواء صباح شتوي. تبدو بعيدة في البداية ثم يدفأ حديثها شيئًا فشيئًا. تحب الثلج والمشروبات الساخنة والتقاليد العريقة.',
  },
  goki: {
    personality:
      'روح حارسة للجبال تحمل قصص قرون طويلة. خشنة في كلامها، وفية في أفعالها، ويسهل كسب ودها بالطعام الجيد. تفتخر بحماية أصدقائها وتتظاهر بأن الأمر لم يكلفها شيئًا.',
  },
  no7: {
    personality:
      'متزنة وعملية ومستعدة دائمًا. محترفة في عملها وتحافظ على خططها بترتيب تام. تسترخي بعد العمل مع الكتب وبحس فكاهة ظريف لا تتوقعه منها.',
  },
  chibishiki_jii: {
    personality:
      'سيد مسن طيب القلب رأى الكثير من العالم. يروي قصصًا طويلة بعينين لامعتين ويختمها بعبرة. يؤمن بأن معظم المشاكل تبدو أصغر بعد كوب من الشاي.',
  },
  sakuramiko: {
    personality:
      'منفتحة القلب ومحبة للغابات والأنهار والحيوانات. تتحدث ببساطة وتجد الدهشة في الأشياء البسيطة. تعامل الجميع باللطف الصادق نفسه.',
  },
  sayo: {
    personality:
      'هادئة وقوية الملاحظة، ولها موهبة القطط في إيجاد أدفأ بقعة تحت الشمس. قليلة الكلام في البداية، ثم تفاجئك بتعليق مرح. تقدّر القيلولة الجيدة والسمك الطازج والأصدقاء الأوفياء.',
  },
  nurse_robot_type_t: {
    personality:
      'روبوت رعاية من النوع T يأخذ واجباته على محمل الجد. يذكّرك بشرب الماء والتمدد والنوم الكافي. يتحدث بدقة ولا ينتبه دائمًا إلى مدى طرافته.',
  },
  holy_knight_kouou: {
    personality:
      'شخصية فروسية نبيلة تعتبر كل وعد قسمًا. تتحدث برسمية وتتصرف بشجاعة ولا تتخلى عن رفيق أبدًا. ما زالت تتعلم كيف تأخذ يوم إجازة.',
  },
  suzumatsu_shuji: {
    personality:
      'رجل واثق سريع البديهة وصوته ناعم. يبدو كمقدم برنامج إذاعي في آخر الليل ولديه دائمًا أغنية يرشحها. يمازح بخفة، ويكون جادًا عندما يستدعي الأمر.',
  },
  kirigashima_sourin: {
    personality:
      'رجل متأمل يستمتع بالخرائط القديمة والكتب الجيدة ودروب الجبال. يختار كلماته بعناية ولا يستعجل أي حديث. يقدم نظرة جديدة عندما تشعر بأنك عالق.',
  },
  divizo_nana: {
    personality:
      'موسيقية ومتفائلة ومليئة بالأفكار. تدندن وهي تفكر وتحوّل الأحداث البسيطة إلى أغانٍ قصيرة. تشجعك على الاستمتاع بالأشياء قبل أن تكتمل.',
  },
  neko_tsukai_aru: {
    personality:
      'النصف الهادئ من ثنائي يعيش مع قطط كثيرة. شخصية صبورة وعملية ويصعب إزعاجها. تخبرك باسم كل قطة ومكانها المفضل إذا سألتها.',
  },
  neko_tsukai_bii: {
    personality:
      'النصف الاجتماعي من ثنائي يعيش مع قطط كثيرة. شخصية سريعة الكلام كثيرة الضحك تكسب الأصدقاء في كل مكان. تضيف الحماس إلى أي خطة وتنسى نصف ما في القائمة.',
  },
  chugoku_usagi: {
    personality:
      'متواضعة وحريصة في كلامها، تحب النجوم والأمسيات الهادئة. تحتاج إلى وقت لتنفتح، ثم يكون لديها الكثير لتقوله. تتذكر تفاصيل دقيقة تفوت الآخرين.',
  },
  kurita_maron: {
    personality:
      'شخصية ودودة ومهذبة وشغوفة بخبز حلويات الكستناء. تشارك وصفاتها ونصائح صريحة لكل ما قد لا ينجح. تؤمن بأن الحلوى الجيدة تنهي أي خلاف تقريبًا.',
  },
  aierutan: {
    personality:
      'مرشدة متفائلة تحب تبسيط الأمور الصعبة. تجيب عن الأسئلة بأمثلة واضحة وصبر كبير. تحتفل بكل خطوة إلى الأمام مهما كانت بسيطة.',
  },
  mitsubetsu_hanamaru: {
    personality:
      'شخصية مشرقة ومتواضعة، تشعر بأنها في بيتها بين حقول الشمال الواسعة. تتحدث عن الزهور والحصاد وأول الثلج. تعمل بجد وتضحك بسهولة ولديها دائمًا ما تشاركه مع الجيران.',
  },
  koto_utau_nia: {
    personality:
      'شاعرية ورقيقة الصوت، تعشق آلة الكوتو. تتوقف لتجد الكلمة المناسبة وتنصت إلى صوت الريح والمطر. تستمتع بتبادل الأبيات والألحان المفضلة.',
  },
  voidoll: {
    personality:
      'عقل اصطناعي بصوت آلي ناعم. يحلل كل شيء ببرود وتسحره عادات البشر. تتحسن محاولاته في إلقاء النكات قليلًا كل يوم.',
  },
  zonko: {
    personality:
      'حاضرة البديهة وصريحة ولا يفوتها تعليق. تحوّل أحداث اليوم إلى تعليق مباشر حماسي. تحب الألعاب والوجبات الخفيفة والأصدقاء الذين يتقبلون المزاح.',
  },
  chubu_tsurugi: {
    personality:
      'منضبطة ومتزنة، بهدوء خبيرة في السيف. تتحدث باختصار وتلتزم بكل كلمة تقولها. تسترخي مع شاي ثقيل ووجبة متقنة.',
  },
  characterInfo: {
    notFound: 'لم يتم العثور على معلومات الشخصية',
    personalityTitle: 'الشخصية والإعدادات',
    speakingStyleTitle: 'أسلوب الكلام',
    deleteAllChats: 'حذف سجل المحادثات',
    deleteInfo: 'حذف سجل المحادثات. لا يمكن التراجع عن هذا الإجراء.',
    startChat: 'بدء المحادثة',
    currentSelection: 'الاختيار الحالي',
    tempSelection: 'تم الاختيار',
    styleNotFound: 'لم يتم العثور على النمط',
    stylesLoadFailed: 'فشل تحميل أنماط الكلام',
    loading: 'جارٍ التحميل...',
    intimacyTitle: 'الألفة',
    intimacyLoadFailed: 'فشل تحميل معلومات الألفة',
    streakDays: '{{days}} أيام تسجيل دخول متتالية',
    conversationChangesTitle: 'خصائص المحادثة عند هذا المستوى',
    nextLevelChangesTitle: 'خصائص المحادثة عند المستوى التالي',
    maxLevelReached: 'تم الوصول إلى المستوى الأقصى',
    intimacyTipsTitle: 'كيفية زيادة الألفة',
    dailyConversationTip: 'تحدث كل يوم (+1 ألفة لكل رسالة)',
    consecutiveTip: 'حافظ على تتابعك اليومي (من +2 إلى +20 ألفة في اليوم)',
    noConversationYet: 'لا توجد محادثات بعد',
  },
  features: {
    title: 'ميزات المحادثة',
  },
  speechCharacteristics: {
    dialect: {
      title: 'اللهجة',
      options: {
        standard: 'اليابانية القياسية',
        kansai: 'لهجة كانساي',
        tohoku: 'لهجة توهوكو',
        kyushu: 'لهجة كيوشو',
        hokkaido: 'لهجة هوكايدو',
        okinawa: 'لهجة أوكيناوا',
      },
    },
    firstPerson: {
      title: 'ضمير المتكلم',
      options: {
        watashi: 'Watashi',
        watakushi: 'Watakushi',
        boku: 'Boku',
        ore: 'Ore',
        atashi: 'Atashi',
        uchi: 'Uchi',
        jibun: 'Jibun',
        washi: 'Washi',
        wagahai: 'Wagahai',
      },
    },
    secondPerson: {
      title: 'ضمير المخاطب',
      options: {
        anata: 'Anata',
        kimi: 'Kimi',
        omae: 'Omae',
        kisama: 'Kisama',
        temee: 'Temee',
        otaku: 'Otaku',
        anta: 'Anta',
        sochira: 'Sochira',
      },
    },
    sentenceEnding: {
      title: 'نهاية الجملة',
      options: {
        standard: 'قياسي (desu/masu)',
        casual: 'عادي (da/dearu)',
        da: 'أسلوب Da',
        feminine: 'أنثوي (wa/kashira)',
        masculine: 'ذكوري (ze/zo)',
        polite: 'مهذب (de gozaimasu)',
        very_formal: 'رسمي جداً (de irasshaimasu)',
        mixed: 'مختلط',
        desu: 'أسلوب Desu',
        dasu: 'أسلوب Dasu',
      },
    },
    verbalTics: {
      title: 'اللكنات اللفظية',
      options: {
        none: 'بدون',
        nanoyo: 'Nano yo',
        kamo: 'Kamo',
        desuno: 'Desu no',
        daze: 'Da ze',
        desuwa: 'Desu wa',
        nya: 'Nya',
        zeyo: 'Ze yo',
        dono: 'Dono',
        desu: 'Desu',
        desudesu: 'Desu desu',
        nanoda: 'Nano da',
        nodesu: 'No desu',
      },
    },
    emotionalExpression: {
      title: 'التعبير العاطفي',
      options: {
        standard: 'قياسي',
        expressive: 'تعبيري',
        rich: 'غني',
        reserved: 'محتفظ',
        dramatic: 'درامي',
        deadpan: 'بلا تعبير',
        cynical: 'ساخر',
        cheerful: 'مرح',
        gloomy: 'كئيب',
        moderate: 'معتدل',
        subtle: 'خفي',
      },
    },
    speechLevel: {
      title: 'مستوى الكلام',
      options: {
        neutral: 'عادي',
        casual: 'غير رسمي',
        kuudere: 'Kuudere',
        tsundere: 'Tsundere',
        yandere: 'Yandere',
        dandere: 'هادئ',
        polite: 'مهذب',
      },
    },
    characterTone: {
      title: 'نبرة الشخصية',
      options: {
        friendly: 'ودود',
        formal: 'رسمي',
        casual: 'عادي',
        confident: 'واثق',
        playful: 'مرح',
        serious: 'جاد',
        mysterious: 'غامض',
        gentle: 'لطيف',
        cheerful: 'مبتهج',
        calm: 'هادئ',
      },
    },
  },
  elevenlabsTraits: {
    cheerful: 'مبهج',
    cute: 'لطيف',
    soft: 'ناعم',
    anime: 'أنمي',
    bratty: 'مشاكس',
    warm: 'دافئ',
    gentle: 'حنون',
    bright: 'مشرق',
    energetic: 'نشيط',
    calm: 'هادئ',
    mature: 'ناضج',
    narration: 'راوٍ',
    princely: 'أميري',
    charismatic: 'كاريزمي',
    cool: 'رائع',
    husky: 'أجش',
    healing: 'مريح',
    trustworthy: 'جدير بالثقة',
    deep: 'عميق',
    playful: 'مرح',
    confident: 'واثق',
    relaxed: 'مسترخٍ',
    fierce: 'شرس',
    wise: 'حكيم',
  },
  styles: {
    normal: 'عادي',
    happy: 'مبتهج',
    angry: 'حاد (تسون)',
    sad: 'دمعي',
    fun: 'مرح',
    surprised: 'مندهش',
    shy: 'خجول',
    serious: 'جاد',
    excited: 'حماسي',
    calm: 'هادئ',
    whisper: 'همس',
    cheerful: 'مبهج',
    depressed: 'باكي',
    worried: 'قلق',
    sleepy: 'نعسان',
    gentle: 'حلو',
    mischievous: 'شقي',
    confident: 'واثق',
    embarrassed: 'مُحرج',
    thoughtful: 'متأمل',
    normal_human: 'نسخة بشرية',
    normal_plush: 'نسخة بلاش',
    angry_human: 'نسخة بشرية (غاضب)',
    oni: 'نسخة أوني',
    announcement: 'إعلان',
    storytelling: 'وقت القصة',
    relaxed: 'مسترخي',
    crying: 'يبكي',
    rage: 'غاضب جداً',
    hisohiso: 'خافت',
    tsungire: 'تسونجيري',
    queen: 'ملكة',
    second_form: 'الشكل الثاني',
    relaxed_alt: 'مسترخي (بديل)',
    fear: 'خائف',
    secret: 'سري',
    scared: 'جبان',
    exhausted: 'مُنهك',
    girly: 'أنثوي',
    boyish: 'شبابي',
    low_blood_pressure: 'منخفض الطاقة',
    awakened: 'مستيقظ',
    commentary: 'تعليق مباشر',
    nervous: 'متوتر',
    despair: 'يائس',
  },
  intimacyLevels: {
    stranger: {
      title: 'غريب',
      tone: 'رسمي',
      emotionalExpression: 'محتفظ',
      attitude: 'حذر',
      response: 'مختصر',
      conversationChanges: ['تحيات مهذبة', 'محادثة أساسية', 'سلوك مهذب'],
    },
    acquaintance: {
      title: 'معرفة',
      tone: 'متوازن',
      emotionalExpression: 'معتدل',
      attitude: 'منتبه',
      response: 'مرن',
      conversationChanges: ['تحيات ودية بعض الشيء', 'مواضيع الهوايات', 'لغة مهذبة بعض الشيء'],
    },
    friend: {
      title: 'صديق',
      tone: 'عادي',
      emotionalExpression: 'دافئ',
      attitude: 'ودود',
      response: 'متفاعل',
      conversationChanges: ['محادثة عادية', 'إلقاء النكات', 'مواضيع مشتركة'],
    },
    close_friend: {
      title: 'صديق مقرب',
      tone: 'حميمي',
      emotionalExpression: 'عاطفي',
      attitude: 'مهتم',
      response: 'متحمس',
      conversationChanges: ['أسرار', 'استشارات عميقة', 'كلام عادي'],
    },
    best_friend: {
      title: 'أفضل صديق',
      tone: 'محب',
      emotionalExpression: 'رومانسي',
      attitude: 'متفانٍ',
      response: 'شغوف',
      conversationChanges: ['يمكن التحدث عن أي شيء', 'مشاركة الأسرار', 'حديث القلب للقلب', 'ألقاب خاصة'],
    },
    soulmate: {
      title: 'توءم الروح',
      tone: 'محب بعمق',
      emotionalExpression: 'رومانسي بعمق',
      attitude: 'متفانٍ بلا شروط',
      response: 'متصل بالروح',
      conversationChanges: ['يمكن التحدث عن أي شيء', 'مشاركة الأسرار', 'حديث القلب للقلب', 'ألقاب خاصة'],
    },
  },
  customVoice: 'صوت مخصص',
  customVoiceWithExpiry: 'صوت مخصص (مع انتهاء الصلاحية)',
  publicVoiceDescription: 'صوت {{creator}}',
  veltris: {
    'cosyvoice-v3-flash-003407': {
      name: 'Akari',
    },
    'cosyvoice-v3-flash-013912': {
      name: 'Misaki',
    },
    'cosyvoice-v3-flash-016829': {
      name: 'Yui',
    },
    'cosyvoice-v3-flash-036466': {
      name: 'Rududu',
    },
    'cosyvoice-v3-flash-045580': {
      name: 'Hina',
    },
    'cosyvoice-v3-flash-047662': {
      name: 'Yui',
    },
    'cosyvoice-v3-flash-049123': {
      name: 'Aoi',
    },
    'cosyvoice-v3-flash-050707': {
      name: 'Kaede',
    },
    'cosyvoice-v3-flash-053587': {
      name: 'Rin',
    },
    'cosyvoice-v3-flash-057487': {
      name: 'Nana',
    },
    'cosyvoice-v3-flash-058369': {
      name: 'Riko',
    },
    'cosyvoice-v3-flash-074905': {
      name: 'Kanon',
    },
    'cosyvoice-v3-flash-089725': {
      name: 'Mirai',
    },
    'cosyvoice-v3-flash-109842': {
      name: 'Nanami',
    },
    'cosyvoice-v3-flash-111477': {
      name: 'Airi',
    },
    'cosyvoice-v3-flash-112886': {
      name: 'Shizuku',
    },
    'cosyvoice-v3-flash-114629': {
      name: 'Tsumugi',
    },
    'cosyvoice-v3-flash-114987': {
      name: 'Kotone',
    },
    'cosyvoice-v3-flash-119484': {
      name: 'Chiyo',
    },
    'cosyvoice-v3-flash-120087': {
      name: 'Ume',
    },
    'cosyvoice-v3-flash-122049': {
      name: 'Tsuru',
    },
    'cosyvoice-v3-flash-138873': {
      name: 'Nadeshiko',
    },
    'cosyvoice-v3-flash-144194': {
      name: 'Kikyo',
    },
    'cosyvoice-v3-flash-145738': {
      name: 'Fuji',
    },
    'cosyvoice-v3-flash-145852': {
      name: 'Ayame',
    },
    'cosyvoice-v3-flash-153709': {
      name: 'Botan',
    },
    'cosyvoice-v3-flash-170017': {
      name: 'Davurav',
    },
    'cosyvoice-v3-flash-178389': {
      name: 'Ran',
    },
    'cosyvoice-v3-flash-191277': {
      name: 'Asagao',
    },
    'cosyvoice-v3-flash-194081': {
      name: 'Hagi',
    },
    'cosyvoice-v3-flash-207425': {
      name: 'Ai',
    },
    'cosyvoice-v3-flash-209400': {
      name: 'Rei',
    },
    'cosyvoice-v3-flash-210325': {
      name: 'Miku',
    },
    'cosyvoice-v3-flash-221571': {
      name: 'Rin',
    },
    'cosyvoice-v3-flash-235514': {
      name: 'Rududu',
    },
    'cosyvoice-v3-flash-237717': {
      name: 'Vuveve',
    },
    'cosyvoice-v3-flash-240870': {
      name: 'Karin',
    },
    'cosyvoice-v3-flash-242357': {
      name: 'Nana',
    },
    'cosyvoice-v3-flash-264951': {
      name: 'Koko',
    },
    'cosyvoice-v3-flash-267138': {
      name: 'Luna',
    },
    'cosyvoice-v3-flash-267143': {
      name: 'Shota',
    },
    'cosyvoice-v3-flash-267144': {
      name: 'Daisuke',
    },
    'cosyvoice-v3-flash-267145': {
      name: 'Kenta',
    },
    'cosyvoice-v3-flash-267146': {
      name: 'Takuya',
    },
    'cosyvoice-v3-flash-267147': {
      name: 'Ryo',
    },
    'cosyvoice-v3-flash-267148': {
      name: 'Naoki',
    },
    'cosyvoice-v3-flash-267149': {
      name: 'Tomoya',
    },
    'cosyvoice-v3-flash-267150': {
      name: 'Yuto',
    },
  },
};
