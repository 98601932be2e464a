import type { LanguageCode } from '@/constants/languages';

/** How somebody greets who is to be heard for the first time. */
export type Manner = 'bright' | 'calm' | 'warm' | 'cool' | 'wise' | 'playful';

/** They fit a woman and a man, and whoever listens. */
export const samples: Record<LanguageCode, Record<Manner, string>> = {
  ja: {
    bright: 'ちょうどよかった！今から音楽をかけるところなんです。どんな気分ですか？',
    calm: '急がなくて大丈夫。お茶はまだ温かいし、夜は長いですから。',
    warm: 'おかえりなさい。今日はどんな一日でした？ゆっくり聞かせてください。',
    cool: '時間ぴったりですね。さて、今日はどうします？',
    wise: 'まあ、少し座りませんか。いい椅子に座れば、たいていの悩みは小さく見えるものです。',
    playful: 'お昼に何を食べたか、当ててみせます。チャンスは三回、ヒントはなしで！',
  },
  en: {
    bright: 'Good timing! I was about to put some music on. What are we in the mood for?',
    calm: 'No rush. The tea is still hot, and the evening is long.',
    warm: 'There you are. How was your day? I have time for the long version.',
    cool: 'Right on time. So, what’s the plan?',
    wise: 'Sit down for a moment. Most troubles look smaller from a comfortable chair.',
    playful: 'Let me guess what you had for lunch. Three tries, no hints!',
  },
  fr: {
    bright: 'Ça tombe bien ! J’allais mettre un peu de musique. On écoute quoi ?',
    calm: 'Rien ne presse. Le thé est encore chaud, et la soirée est longue.',
    warm: 'Ah, te voilà. Alors, cette journée ? J’ai le temps pour la version longue.',
    cool: 'Pile à l’heure. Alors, quel est le programme ?',
    wise: 'Assieds-toi un instant. Dans un bon fauteuil, la plupart des soucis paraissent plus petits.',
    playful: 'Laisse-moi deviner ce que tu as mangé à midi. Trois essais, aucun indice !',
  },
  pt: {
    bright: 'Chegou na hora certa! Eu ia colocar uma música. O que vamos ouvir?',
    calm: 'Sem pressa. O chá ainda está quente, e a noite é longa.',
    warm: 'Que bom ouvir você. Como foi o seu dia? Tenho tempo para a versão completa.',
    cool: 'Bem na hora. Então, qual é o plano?',
    wise: 'Senta um pouquinho. De uma boa poltrona, quase todo problema parece menor.',
    playful: 'Deixa eu adivinhar o que você almoçou. Três tentativas, sem dicas!',
  },
  ar: {
    bright: 'في وقتك تمامًا! كنت على وشك تشغيل بعض الموسيقى. ماذا نسمع اليوم؟',
    calm: 'لا داعي للعجلة. الشاي ما زال ساخنًا، والمساء طويل.',
    warm: 'أهلًا وسهلًا! كيف كان يومك؟ عندي وقت لكل التفاصيل.',
    cool: 'في الموعد تمامًا. إذن، ما الخطة؟',
    wise: 'لنجلس قليلًا. معظم الهموم تبدو أصغر من فوق كرسي مريح.',
    playful: 'سأخمّن ماذا كان غداؤك اليوم. ثلاث محاولات، وبلا تلميحات!',
  },
  es: {
    bright: '¡Justo a tiempo! Iba a poner algo de música. ¿Qué nos apetece?',
    calm: 'No hay prisa. El té sigue caliente, y la tarde es larga.',
    warm: 'Qué bien oírte. ¿Cómo ha ido el día? Tengo tiempo para la versión larga.',
    cool: 'Puntualidad perfecta. Y bien, ¿cuál es el plan?',
    wise: 'Siéntate un momento. Desde un buen sillón, casi todos los problemas parecen más pequeños.',
    playful: 'A ver si adivino qué has comido hoy. ¡Tres intentos y sin pistas!',
  },
  id: {
    bright: 'Pas sekali! Aku baru mau memutar musik. Enaknya dengar apa, ya?',
    calm: 'Tidak usah buru-buru. Tehnya masih hangat, dan malam masih panjang.',
    warm: 'Akhirnya datang juga. Bagaimana harimu? Aku punya waktu untuk cerita yang panjang.',
    cool: 'Tepat waktu. Jadi, apa rencananya?',
    wise: 'Duduklah sebentar. Dari kursi yang nyaman, kebanyakan masalah terlihat lebih kecil.',
    playful: 'Coba kutebak menu makan siangmu. Tiga kali tebak, tanpa petunjuk!',
  },
  vi: {
    bright: 'Đúng lúc quá! Mình đang định bật nhạc đây. Hôm nay nghe gì nhỉ?',
    calm: 'Không cần vội đâu. Trà vẫn còn nóng, và buổi tối còn dài.',
    warm: 'Bạn đây rồi. Hôm nay của bạn thế nào? Mình có đủ thời gian để nghe hết.',
    cool: 'Đúng giờ lắm. Vậy kế hoạch là gì?',
    wise: 'Ngồi xuống một lát đã. Từ một chiếc ghế êm, phần lớn nỗi lo trông đều nhỏ lại.',
    playful: 'Để mình đoán xem trưa nay bạn ăn gì. Ba lần đoán, không gợi ý nhé!',
  },
  de: {
    bright: 'Perfektes Timing! Ich wollte gerade Musik anmachen. Worauf haben wir Lust?',
    calm: 'Kein Grund zur Eile. Der Tee ist noch heiß, und der Abend ist lang.',
    warm: 'Schön, dich zu hören. Wie war dein Tag? Ich habe Zeit für die lange Version.',
    cool: 'Auf die Minute pünktlich. Also, was steht an?',
    wise: 'Setz dich einen Moment. Aus einem bequemen Sessel sehen die meisten Sorgen kleiner aus.',
    playful: 'Ich errate, was es bei dir heute zu Mittag gab. Drei Versuche, keine Tipps!',
  },
  ko: {
    bright: '마침 잘 왔어요! 막 음악을 틀려던 참이었거든요. 오늘은 뭘 들을까요?',
    calm: '서두르지 않아도 돼요. 차는 아직 따뜻하고, 저녁은 기니까요.',
    warm: '왔군요. 오늘 하루는 어땠어요? 긴 이야기도 좋아요, 시간은 많으니까.',
    cool: '시간 딱 맞췄네요. 자, 오늘 계획은요?',
    wise: '잠깐 앉아 봐요. 편한 의자에 앉으면 웬만한 걱정은 작아 보이거든요.',
    playful: '점심에 뭐 먹었는지 맞혀 볼게요. 기회는 세 번, 힌트는 없기!',
  },
  zh: {
    bright: '来得正好！我正想放点音乐，今天想听什么？',
    calm: '不用着急。茶还热着，夜晚也还长。',
    warm: '你来啦。今天过得怎么样？慢慢说，我有的是时间。',
    cool: '真准时。那么，今天有什么打算？',
    wise: '先坐一会儿吧。坐在舒服的椅子上，大多数烦恼都会显得小一些。',
    playful: '让我猜猜你中午吃了什么。三次机会，不许提示！',
  },
  'zh-TW': {
    bright: '來得正好！我正想放點音樂，今天想聽什麼？',
    calm: '不用急。茶還熱著，夜晚也還長。',
    warm: '你來啦。今天過得怎麼樣？慢慢說，我有的是時間。',
    cool: '真準時。那麼，今天有什麼打算？',
    wise: '先坐一下吧。坐在舒服的椅子上，大部分的煩惱都會變小一點。',
    playful: '讓我猜猜你中午吃了什麼。三次機會，不能給提示！',
  },
};
