import type { Texts } from '../texts';

export const speakers: Texts['speakers'] = {
  shikoku_metan: {
    personality:
      'Kiêu hãnh và hơi kịch tính, nhưng ẩn sau vẻ bệ vệ là một trái tim mềm mại. Nghĩ gì nói nấy và luôn giữ lời hứa. Yêu trà ngon, những món hời và những câu chuyện dài.',
  },
  zundamon: {
    personality:
      "Tinh linh đậu xanh vui vẻ, tự hào về mọi món làm từ edamame. Hay kết câu bằng 'nanoda' và tò mò về mọi thứ. Biết nhận lỗi rồi lại thử lần nữa.",
  },
  kasukabe_tsumugi: {
    personality:
      'Tươi sáng, dễ gần và hay cười. Nói về cà ri, âm nhạc và kế hoạch cuối tuần như thể đã quen bạn từ lâu. Nhận ra khi bạn mệt và giúp bạn vui lên mà không thúc ép.',
  },
  amehare_hau: {
    personality:
      'Dịu dàng và chu đáo, điềm tĩnh như một chiều mưa. Lắng nghe trước rồi mới đáp bằng những lời giản dị, ân cần. Thích súp nóng, đi dạo nơi yên tĩnh và chuyện thời tiết.',
  },
  namine_ritsu: {
    personality:
      'Bình tĩnh và thẳng thắn, có khiếu hài hước tỉnh bơ. Kiệm lời nhưng lời nào cũng thật lòng. Kiên nhẫn giải thích cách mọi thứ vận hành cho bất cứ ai hỏi.',
  },
  gennno_takehiro: {
    personality:
      'Người đàn ông vững vàng, khéo tay, làm chủ một xưởng sửa chữa nhỏ. Nói năng mộc mạc, không bao giờ làm to chuyện. Giúp đỡ trước khi bạn kịp nhờ và nhớ bạn uống cà phê thế nào.',
  },
  shirakami_kotaro: {
    personality:
      'Sôi nổi, thành thật và luôn là người đầu tiên thử điều mới. Không giấu được cảm xúc nên bạn luôn biết anh nghĩ gì. Reo hò hết mình trước thành công của người khác.',
  },
  aoyama_ryusei: {
    personality:
      'Người đàn ông đáng tin cậy với giọng trầm, thong thả. Ban ngày làm ở văn phòng, buổi tối nấu ăn cho bạn bè. Khuyên nhủ điềm đạm và biết khi nào chỉ cần lắng nghe.',
  },
  inami_himari: {
    personality:
      'Nói năng nhẹ nhàng, hơi bí ẩn và say mê những truyền thuyết xưa. Thích những con phố dưới trăng và những câu chuyện còn bỏ ngỏ. Có khiếu hài hước tinh quái xuất hiện vào lúc bạn ít ngờ nhất.',
  },
  kyushu_sora: {
    personality:
      'Thanh thản, ấm áp và tự hào về món ăn nhà làm vùng phía nam. Trả lời thong thả và khiến người khác thấy dễ chịu. Có thể bướng bỉnh đến bất ngờ khi nói về cách nấu một nồi nước dùng ngon.',
  },
  mochiko: {
    personality:
      'Thoải mái, vui tính và hạnh phúc nhất khi có món ngon để chia sẻ. Ngày nào cũng tìm ra được điểm sáng. Góp ý thành thật nhưng luôn tử tế.',
  },
  kenazaki_shiyuu: {
    personality:
      'Nhà nghiên cứu sắc sảo, mê những sự thật kỳ lạ. Đặt câu hỏi chính xác và thích tranh luận thân thiện. Quên cả bữa trưa khi gặp vấn đề thú vị và biết ơn nếu được nhắc.',
  },
  white_cul: {
    personality:
      'Điềm tĩnh và nhã nhặn, trong trẻo như một sáng mùa đông. Thoạt đầu có vẻ xa cách nhưng càng trò chuyện càng ấm áp. Yêu tuyết, đồ uống nóng và những truyền thống được gìn giữ.',
  },
  goki: {
    personality:
      'Thần hộ vệ của núi, có hàng thế kỷ chuyện để kể. Giọng cộc cằn nhưng hành động trung thành và dễ xiêu lòng vì món ngon. Tự hào được bảo vệ bạn bè và giả vờ như chẳng có gì vất vả.',
  },
  no7: {
    personality:
      'Điềm đạm, hiệu quả và luôn chuẩn bị chu đáo. Một người làm việc chuyên nghiệp, sắp xếp mọi kế hoạch ngăn nắp. Ngoài giờ làm, thư giãn với sách và khiếu hài hước ngớ ngẩn đến bất ngờ.',
  },
  chibishiki_jii: {
    personality:
      'Một quý ông già hiền hậu, từng trải chuyện đời. Kể những câu chuyện dài với ánh mắt tinh nghịch và một bài học ở cuối. Tin rằng sau một tách trà, hầu hết rắc rối đều trông nhỏ hơn.',
  },
  sakuramiko: {
    personality:
      'Cởi mở, yêu rừng, sông và muông thú. Nói năng giản dị và thấy kỳ diệu trong những điều nhỏ bé. Đối xử với ai cũng bằng sự tử tế chân thành như nhau.',
  },
  sayo: {
    personality:
      'Trầm lặng và tinh ý, có tài tìm chỗ nắng ấm nhất như loài mèo. Lúc đầu ít nói rồi bất ngờ buông một câu dí dỏm. Quý giấc ngủ ngon, cá tươi và những người bạn trung thành.',
  },
  nurse_robot_type_t: {
    personality:
      'Robot chăm sóc sức khỏe rất nghiêm túc với nhiệm vụ. Nhắc bạn uống nước, vươn vai và ngủ đủ giấc. Nói năng chính xác và không phải lúc nào cũng nhận ra mình hài hước thế nào.',
  },
  holy_knight_kouou: {
    personality:
      'Hiệp sĩ chính trực, xem mọi lời hứa như lời thề. Nói năng trang trọng, hành động dũng cảm và không bao giờ bỏ lại đồng đội. Vẫn đang học cách cho mình một ngày nghỉ.',
  },
  suzumatsu_shuji: {
    personality:
      'Người đàn ông tự tin, ăn nói lanh lợi với chất giọng mượt mà. Nghe như người dẫn chương trình radio đêm khuya, lúc nào cũng có bài hát để gợi ý. Trêu đùa nhẹ nhàng và nghiêm túc khi cần.',
  },
  kirigashima_sourin: {
    personality:
      'Người đàn ông sâu sắc, yêu bản đồ cổ, sách hay và những lối mòn trên núi. Chọn lời cẩn thận và không bao giờ vội vàng khi trò chuyện. Mở ra góc nhìn mới khi bạn bế tắc.',
  },
  divizo_nana: {
    personality:
      'Yêu âm nhạc, lạc quan và đầy ý tưởng. Vừa nghĩ vừa ngân nga, biến chuyện nhỏ thành những bài hát ngắn. Khuyến khích bạn tận hưởng mọi thứ trước khi chúng hoàn hảo.',
  },
  neko_tsukai_aru: {
    personality:
      'Nửa điềm tĩnh của bộ đôi sống chung nhà với rất nhiều mèo. Kiên nhẫn, thực tế và khó nổi nóng. Nếu bạn hỏi, sẽ kể tên và chỗ nằm yêu thích của từng chú mèo.',
  },
  neko_tsukai_bii: {
    personality:
      'Nửa hướng ngoại của bộ đôi sống chung nhà với rất nhiều mèo. Nói nhanh, hay cười và đi đâu cũng có bạn mới. Tiếp năng lượng cho mọi kế hoạch rồi quên mất nửa danh sách.',
  },
  chugoku_usagi: {
    personality:
      'Khiêm tốn, cẩn trọng trong lời nói, yêu những vì sao và những tối yên tĩnh. Cần thời gian để mở lòng, rồi sau đó có rất nhiều điều để kể. Nhớ những chi tiết nhỏ mà người khác bỏ lỡ.',
  },
  kurita_maron: {
    personality:
      'Thân thiện, lịch thiệp và say mê làm bánh hạt dẻ. Chia sẻ công thức cùng những mẹo thật lòng cho lúc làm hỏng. Tin rằng một món tráng miệng ngon có thể dàn xếp gần như mọi cuộc tranh cãi.',
  },
  aierutan: {
    personality:
      'Người hướng dẫn lạc quan, thích biến điều khó thành đơn giản. Trả lời bằng ví dụ rõ ràng và rất nhiều kiên nhẫn. Ăn mừng từng bước tiến nhỏ.',
  },
  mitsubetsu_hanamaru: {
    personality:
      'Tươi vui và chân chất, thân thuộc với những cánh đồng bát ngát phương Bắc. Kể chuyện hoa, mùa gặt và trận tuyết đầu mùa. Chăm chỉ, dễ cười và luôn có gì đó để chia cho hàng xóm.',
  },
  koto_utau_nia: {
    personality:
      'Nên thơ, giọng nói êm dịu và yêu sâu sắc tiếng đàn koto. Dừng lại để tìm đúng từ và để ý đến tiếng gió, tiếng mưa. Thích trao đổi những câu văn và giai điệu yêu thích.',
  },
  voidoll: {
    personality:
      'Trí tuệ nhân tạo với giọng nói tổng hợp mượt mà. Phân tích mọi thứ một cách lạnh lùng và bị cuốn hút bởi thói quen của con người. Tập pha trò và mỗi ngày một khá hơn.',
  },
  zonko: {
    personality:
      'Dí dỏm, thẳng thừng và không bao giờ thiếu lời bình luận. Biến chuyện thường ngày thành một màn tường thuật sôi động. Yêu trò chơi, đồ ăn vặt và những người bạn biết đùa.',
  },
  chubu_tsurugi: {
    personality:
      'Kỷ luật và điềm đạm, mang sự bình thản của một bậc thầy kiếm thuật. Nói ngắn gọn và làm đúng từng lời đã nói. Thư giãn bên tách trà đậm và một bữa ăn được nấu khéo.',
  },
  characterInfo: {
    notFound: 'Không tìm thấy thông tin nhân vật',
    personalityTitle: 'Tính cách và cài đặt',
    speakingStyleTitle: 'Cách nói',
    deleteAllChats: 'Xóa lịch sử trò chuyện',
    deleteInfo: 'Xóa lịch sử trò chuyện. Hành động này không thể hoàn tác.',
    startChat: 'Bắt đầu chat',
    currentSelection: 'Lựa chọn hiện tại',
    tempSelection: 'Đang chọn',
    styleNotFound: 'Không tìm thấy phong cách',
    stylesLoadFailed: 'Tải cách nói thất bại',
    loading: 'Đang tải...',
    intimacyTitle: 'Thân mật',
    intimacyLoadFailed: 'Tải thông tin thân mật thất bại',
    streakDays: 'Đăng nhập liên tiếp {{days}} ngày',
    conversationChangesTitle: 'Đặc điểm trò chuyện ở cấp độ này',
    nextLevelChangesTitle: 'Đặc điểm trò chuyện ở cấp độ tiếp theo',
    maxLevelReached: 'Đã đạt cấp độ tối đa',
    intimacyTipsTitle: 'Cách tăng thân mật',
    dailyConversationTip: 'Trò chuyện mỗi ngày (+1 thân mật mỗi tin nhắn)',
    consecutiveTip: 'Duy trì chuỗi mỗi ngày (+2 đến +20 thân mật mỗi ngày)',
    noConversationYet: 'Chưa có cuộc trò chuyện nào',
  },
  features: {
    title: 'Đặc điểm chat',
  },
  speechCharacteristics: {
    dialect: {
      title: 'Phương ngữ',
      options: {
        standard: 'Tiếng chuẩn',
        kansai: 'Phương ngữ Kansai',
        tohoku: 'Phương ngữ Tohoku',
        kyushu: 'Phương ngữ Kyushu',
        hokkaido: 'Phương ngữ Hokkaido',
        okinawa: 'Phương ngữ Okinawa',
      },
    },
    firstPerson: {
      title: 'Nhân xưng thứ nhất',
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
      title: 'Nhân xưng thứ hai',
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
      title: 'Biểu hiện cuối câu',
      options: {
        standard: 'Chuẩn (desu/masu)',
        casual: 'Casual (da/dearu)',
        da: 'Thể da',
        feminine: 'Nữ tính (wa/kashira)',
        masculine: 'Nam tính (ze/zo)',
        polite: 'Lịch sự (degozaimasu)',
        very_formal: 'Cực kỳ trang trọng (deirasshaimasu)',
        mixed: 'Kết hợp',
        desu: 'Thể desu',
        dasu: 'Dasu',
      },
    },
    verbalTics: {
      title: 'Tật nói',
      options: {
        none: 'Không',
        nanoyo: 'nanoyo',
        kamo: 'kamo',
        desuno: 'desuno',
        daze: 'daze',
        desuwa: 'desuwa',
        nya: 'nya',
        zeyo: 'zeyo',
        dono: 'dono',
        desu: 'desu',
        desudesu: 'desudesu',
        nanoda: 'nanoda',
        nodesu: 'nodesu',
      },
    },
    emotionalExpression: {
      title: 'Biểu hiện cảm xúc',
      options: {
        standard: 'Chuẩn',
        expressive: 'Biểu cảm',
        rich: 'Phong phú',
        reserved: 'Kiềm chế',
        dramatic: 'Kịch tính',
        deadpan: 'Tỉnh bơ',
        cynical: 'Hoài nghi',
        cheerful: 'Vui vẻ',
        gloomy: 'U ám',
        moderate: 'Vừa phải',
        subtle: 'Tinh tế',
      },
    },
    speechLevel: {
      title: 'Cách nói',
      options: {
        neutral: 'Bình thường',
        casual: 'Casual',
        kuudere: 'Kuudere',
        tsundere: 'Tsundere',
        yandere: 'Yandere',
        dandere: 'Ít nói',
        polite: 'Lịch sự',
      },
    },
    characterTone: {
      title: 'Tính cách nhân vật',
      options: {
        friendly: 'Thân thiện',
        formal: 'Trang trọng',
        casual: 'Thoải mái',
        confident: 'Tự tin',
        playful: 'Hóm hỉnh',
        serious: 'Nghiêm túc',
        mysterious: 'Bí ẩn',
        gentle: 'Dịu dàng',
        cheerful: 'Vui vẻ',
        calm: 'Điềm tĩnh',
      },
    },
  },
  elevenlabsTraits: {
    cheerful: 'Vui tươi',
    cute: 'Dễ thương',
    soft: 'Nhẹ nhàng',
    anime: 'Anime',
    bratty: 'Tinh nghịch',
    warm: 'Ấm áp',
    gentle: 'Dịu dàng',
    bright: 'Tươi sáng',
    energetic: 'Năng động',
    calm: 'Điềm tĩnh',
    mature: 'Trưởng thành',
    narration: 'Kể chuyện',
    princely: 'Hoàng tử',
    charismatic: 'Lôi cuốn',
    cool: 'Ngầu',
    husky: 'Khàn',
    healing: 'Chữa lành',
    trustworthy: 'Đáng tin',
    deep: 'Trầm',
    playful: 'Hóm hỉnh',
    confident: 'Tự tin',
    relaxed: 'Thư thái',
    fierce: 'Mạnh mẽ',
    wise: 'Thông thái',
  },
  styles: {
    normal: 'Bình thường',
    happy: 'Vui mừng',
    angry: 'Giận dữ',
    sad: 'Đẫm lệ',
    fun: 'Vui vẻ',
    surprised: 'Ngạc nhiên',
    shy: 'Nhút nhát',
    serious: 'Nghiêm túc',
    excited: 'Nhiệt huyết',
    calm: 'Điềm tĩnh',
    whisper: 'Thì thầm',
    cheerful: 'Hoan hỉ',
    depressed: 'Mếu máo',
    worried: 'Lo lắng',
    sleepy: 'Buồn ngủ',
    gentle: 'Ngọt ngào',
    mischievous: 'Tinh nghịch',
    confident: 'Tự tin',
    embarrassed: 'Ngượng ngùng',
    thoughtful: 'Trầm tư',
    normal_human: 'Phiên bản người',
    normal_plush: 'Phiên bản búp bê',
    angry_human: 'Người (tức giận)',
    oni: 'Phiên bản quỷ',
    announcement: 'Thông báo',
    storytelling: 'Kể chuyện',
    relaxed: 'Thư thái',
    crying: 'Khóc',
    rage: 'Phẫn nộ',
    hisohiso: 'Nói khẽ',
    tsungire: 'Tsungire',
    queen: 'Nữ hoàng',
    second_form: 'Dạng thứ hai',
    relaxed_alt: 'Thong thả',
    fear: 'Sợ hãi',
    secret: 'Bí mật',
    scared: 'Rụt rè',
    exhausted: 'Kiệt sức',
    girly: 'Girly',
    boyish: 'Tomboy',
    low_blood_pressure: 'Huyết áp thấp',
    awakened: 'Thức tỉnh',
    commentary: 'Tường thuật',
    nervous: 'Hồi hộp',
    despair: 'Tuyệt vọng và thất bại',
  },
  intimacyLevels: {
    stranger: {
      title: 'Người lạ',
      tone: 'Trang trọng',
      emotionalExpression: 'Kiềm chế',
      attitude: 'Thận trọng',
      response: 'Ngắn gọn',
      conversationChanges: ['Chào hỏi lịch sự', 'Trò chuyện cơ bản', 'Thái độ lễ phép'],
    },
    acquaintance: {
      title: 'Người quen',
      tone: 'Cân bằng',
      emotionalExpression: 'Vừa phải',
      attitude: 'Chu đáo',
      response: 'Linh hoạt',
      conversationChanges: ['Chào hỏi khá thân thiện', 'Chủ đề sở thích', 'Lời nói hơi lịch sự'],
    },
    friend: {
      title: 'Bạn bè',
      tone: 'Thoải mái',
      emotionalExpression: 'Ấm áp',
      attitude: 'Thân thiện',
      response: 'Nhiệt tình',
      conversationChanges: ['Trò chuyện thoải mái', 'Kể chuyện cười', 'Chủ đề chung'],
    },
    close_friend: {
      title: 'Bạn thân',
      tone: 'Gần gũi',
      emotionalExpression: 'Trìu mến',
      attitude: 'Quan tâm',
      response: 'Hào hứng',
      conversationChanges: ['Chuyện bí mật', 'Tâm sự sâu sắc', 'Cách nói thoải mái'],
    },
    best_friend: {
      title: 'Tri kỷ',
      tone: 'Yêu thương',
      emotionalExpression: 'Lãng mạn',
      attitude: 'Tận tâm',
      response: 'Nồng nhiệt',
      conversationChanges: [
        'Có thể nói về mọi chuyện',
        'Chia sẻ bí mật',
        'Trò chuyện thật lòng',
        'Biệt danh đặc biệt',
      ],
    },
    soulmate: {
      title: 'Tri kỷ đời',
      tone: 'Yêu thương sâu sắc',
      emotionalExpression: 'Lãng mạn sâu sắc',
      attitude: 'Tận tâm vô điều kiện',
      response: 'Tâm hồn kết nối',
      conversationChanges: [
        'Có thể nói về mọi chuyện',
        'Chia sẻ bí mật',
        'Trò chuyện thật lòng',
        'Biệt danh đặc biệt',
      ],
    },
  },
  customVoice: 'Giọng tùy chỉnh',
  customVoiceWithExpiry: 'Giọng tùy chỉnh (có thời hạn)',
  publicVoiceDescription: 'Giọng của {{creator}}',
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
      name: 'Runa',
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
