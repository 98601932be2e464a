/** In the three languages in which the lesson explains: English, French, Portuguese. */
export type Explained = readonly [en: string, fr: string, pt: string];

/** Blanks stand between words, bars between phrases. */
export type Sentence = string;

/**
 * One question of the teacher with all that is shown around it. `teach` tests `about` on the
 * learner's last message, and takes everything else from the lesson it has settled on. There is no
 * id: a lesson counts as used when its written-out `says` is found inside an earlier message of
 * the assistant. Two lessons with the same `says` would therefore be used up together, and a
 * reworded `says` makes its lesson new again in a conversation that had already asked it.
 */
export interface Lesson {
  /** What the learner speaks of when it fits, in Japanese, in Latin letters or in their own language. */
  about: RegExp;
  says: Sentence;
  means: Explained;
  /**
   * Is shown as it stands, in the learner's language. Unlike `says` and `next`, it isn't written
   * out for the level, so Japanese quoted here keeps its kanji and its blanks even for somebody
   * who reads only hiragana. The quoted words needn't be in `WORDS` either, as nothing looks them
   * up: “あります” appears in a tip without an entry. The tip comes from the lesson alone, and the
   * reaction that may stand before the question adds none.
   */
  grammar: Explained;
  /**
   * A sentence that the learner could say next, written out for the level like `says` and bound to
   * the same rules for blanks, bars and `WORDS`. It is no part of the message or its tokens, but
   * its words follow those of `says` in the vocabulary hints. These skip single signs and です, drop
   * repeats and stop at five. The weekend lesson has six candidates, 週末, なに, します, 友だち, 映画 and 見ます,
   * so the last one is cut. Words put early in `says` are thus the surest to be explained.
   */
  next: Sentence;
  /**
   * May be left out, as in the lesson about being tired. The answer then has no `culturalNote` key
   * at all, rather than one that is undefined, because spreading a missing value adds nothing.
   * Where it is given, it is shown as it stands, like `grammar`, with its Japanese quotes
   * unchanged for each level. It goes with the lesson whenever that is chosen, also when the
   * lessons have been used up and come round again.
   */
  culture?: Explained;
}

/** The reading, and what it means. */
export const WORDS: Record<string, readonly [reading: string, ...Explained]> = {
  は: ['は', '(marks the topic)', '(indique le thème)', '(marca o tema)'],
  を: ['を', '(marks the object)', '(indique l’objet)', '(marca o objeto)'],
  が: ['が', '(marks the subject)', '(indique le sujet)', '(marca o sujeito)'],
  に: ['に', 'to, at, in', 'à, dans', 'a, em'],
  で: ['で', 'in, at (where something happens)', 'à (lieu d’une action)', 'em (lugar da ação)'],
  と: ['と', 'and, with', 'et, avec', 'e, com'],
  の: ['の', 'of (joins two nouns)', 'de (relie deux noms)', 'de (liga dois nomes)'],
  か: ['か', '(makes a question)', '(forme une question)', '(forma uma pergunta)'],
  ね: ['ね', 'isn’t it', 'n’est-ce pas', 'não é?'],
  です: ['です', 'is, am, are', 'être (poli)', 'ser, estar (educado)'],
  から: ['から', 'because', 'parce que', 'porque'],
  だ: ['だ', 'is (plain)', 'être (familier)', 'ser (informal)'],
  いい: ['いい', 'good', 'bon, bien', 'bom'],
  そう: ['そう', 'so, like that', 'ainsi', 'assim'],
  なるほど: ['なるほど', 'I see, that makes sense', 'je vois, je comprends', 'entendi, faz sentido'],
  私: ['わたし', 'I', 'je, moi', 'eu'],
  お名前: ['おなまえ', 'your name', 'votre nom', 'seu nome'],
  アナ: ['アナ', 'Ana (a name)', 'Ana (un prénom)', 'Ana (um nome)'],
  何: ['なん', 'what', 'quoi', 'o que'],
  なに: ['なに', 'what', 'quoi', 'o que'],
  今日: ['きょう', 'today', 'aujourd’hui', 'hoje'],
  食べました: ['たべました', 'ate', 'avoir mangé', 'comeu, comi'],
  パン: ['パン', 'bread', 'pain', 'pão'],
  どんな: ['どんな', 'what kind of', 'quel genre de', 'que tipo de'],
  音楽: ['おんがく', 'music', 'musique', 'música'],
  好き: ['すき', 'liked, to like', 'aimer', 'gostar'],
  ロック: ['ロック', 'rock music', 'rock', 'rock'],
  天気: ['てんき', 'weather', 'temps (météo)', 'tempo (clima)'],
  どう: ['どう', 'how', 'comment', 'como'],
  少し: ['すこし', 'a little', 'un peu', 'um pouco'],
  寒い: ['さむい', 'cold', 'froid', 'frio'],
  週末: ['しゅうまつ', 'weekend', 'week-end', 'fim de semana'],
  します: ['します', 'do', 'faire', 'fazer'],
  友だち: ['ともだち', 'friend', 'ami', 'amigo'],
  映画: ['えいが', 'movie', 'film', 'filme'],
  見ます: ['みます', 'watch, see', 'regarder', 'ver'],
  コーヒー: ['コーヒー', 'coffee', 'café', 'café'],
  お茶: ['おちゃ', 'tea', 'thé', 'chá'],
  どちら: ['どちら', 'which of the two', 'lequel des deux', 'qual dos dois'],
  ほう: ['ほう', 'the side of, rather', 'plutôt', 'o lado de, mais'],
  どこ: ['どこ', 'where', 'où', 'onde'],
  住んで: ['すんで', 'living (somewhere)', 'habiter', 'morando'],
  います: [
    'います',
    'am, is (doing; of living things)',
    'être (en train de; êtres vivants)',
    'estar (fazendo; seres vivos)',
  ],
  大きい: ['おおきい', 'big', 'grand', 'grande'],
  町: ['まち', 'town', 'ville', 'cidade'],
  うち: ['うち', 'my home', 'chez moi', 'minha casa'],
  ペット: ['ペット', 'pet', 'animal de compagnie', 'bicho de estimação'],
  ねこ: ['ねこ', 'cat', 'chat', 'gato'],
  毎日: ['まいにち', 'every day', 'tous les jours', 'todos os dias'],
  何時: ['なんじ', 'what time', 'quelle heure', 'que horas'],
  起きます: ['おきます', 'get up', 'se lever', 'levantar-se'],
  七時: ['しちじ', 'seven o’clock', 'sept heures', 'sete horas'],
  日本: ['にほん', 'Japan', 'Japon', 'Japão'],
  行きたい: ['いきたい', 'want to go', 'vouloir aller', 'querer ir'],
  京都: ['きょうと', 'Kyoto', 'Kyoto', 'Quioto'],
  どうして: ['どうして', 'why', 'pourquoi', 'por que'],
  日本語: ['にほんご', 'Japanese', 'le japonais', 'japonês'],
  勉強: ['べんきょう', 'study', 'étude', 'estudo'],
  して: ['して', 'doing', 'faire (en train de)', 'fazendo'],
  アニメ: ['アニメ', 'anime', 'anime', 'anime'],
  元気: ['げんき', 'well, full of energy', 'en forme', 'bem, com energia'],
  はい: ['はい', 'yes', 'oui', 'sim'],
  とても: ['とても', 'very', 'très', 'muito'],
  ゆっくり: ['ゆっくり', 'slowly, at ease', 'tranquillement', 'com calma'],
  休んで: ['やすんで', 'resting', 'se reposer', 'descansando'],
  ください: ['ください', 'please (do)', 's’il vous plaît', 'por favor'],
  いつ: ['いつ', 'when', 'quand', 'quando'],
  寝ます: ['ねます', 'go to bed', 'se coucher', 'ir dormir'],
  十時: ['じゅうじ', 'ten o’clock', 'dix heures', 'dez horas'],
};

/** In answer to what the learner has said. */
export const REACTIONS: { says: Sentence; means: Explained }[] = [
  { says: 'いい です ね', means: ['That’s nice!', 'C’est bien !', 'Que bom!'] },
  { says: 'そう です か', means: ['I see.', 'Ah bon.', 'Ah, é mesmo?'] },
  { says: 'なるほど', means: ['That makes sense.', 'Je comprends.', 'Entendi.'] },
];

export const LESSONS: Lesson[] = [
  {
    about: /はじめまして|こんにち|hello|\bhi\b|bonjour|salut|\boi\b|olá|name|nom|nome|名前|なまえ/i,
    says: 'お名前 は｜何 です か',
    means: ['What is your name?', 'Comment vous appelez-vous ?', 'Qual é o seu nome?'],
    grammar: [
      '“A は B です” says that A is B. “か” at the end makes it a question.',
      '« A は B です » veut dire que A est B. « か » à la fin en fait une question.',
      '“A は B です” diz que A é B. “か” no fim forma a pergunta.',
    ],
    next: '私 は｜アナ です',
    culture: [
      'The “お” before “名前” is polite. You use it for the other person’s name, never for your own.',
      'Le « お » devant « 名前 » est poli. On l’emploie pour le nom de l’autre, jamais pour le sien.',
      'O “お” antes de “名前” é educado. Usa-se para o nome do outro, nunca para o próprio.',
    ],
  },
  {
    about: /疲|つかれ|tired|fatigu|crev|cansad|sleepy|眠|ねむ/i,
    says: '今日 は｜ゆっくり｜休んで ください',
    means: ['Please take a good rest today.', 'Reposez-vous bien aujourd’hui.', 'Descanse bem hoje.'],
    grammar: [
      'The て-form with “ください” is a friendly request: “休んで ください”, please rest.',
      'La forme en て avec « ください » est une demande aimable : « 休んで ください », reposez-vous.',
      'A forma て com “ください” é um pedido gentil: “休んで ください”, descanse.',
    ],
    next: '十時 に｜寝ます',
  },
  {
    about: /食|たべ|ごはん|パン|eat|food|dinner|lunch|mang|repas|com(?:er|ida)|jant|almo/i,
    says: '今日 は｜なに を｜食べました か',
    means: ['What did you eat today?', 'Qu’avez-vous mangé aujourd’hui ?', 'O que você comeu hoje?'],
    grammar: [
      '“ました” is the polite past: “食べます” (eat) becomes “食べました” (ate).',
      '« ました » est le passé poli : « 食べます » (manger) devient « 食べました ».',
      '“ました” é o passado educado: “食べます” (comer) vira “食べました” (comi).',
    ],
    next: 'パン を｜食べました',
    culture: [
      'Before a meal people say “いただきます”, and “ごちそうさまでした” after it.',
      'Avant le repas on dit « いただきます », et après, « ごちそうさまでした ».',
      'Antes de comer diz-se “いただきます”, e depois “ごちそうさまでした”.',
    ],
  },
  {
    about: /音楽|おんがく|music|song|musique|chanson|música/i,
    says: 'どんな｜音楽 が｜好き です か',
    means: [
      'What kind of music do you like?',
      'Quel genre de musique aimez-vous ?',
      'De que tipo de música você gosta?',
    ],
    grammar: [
      'What you like takes “が”, not “を”: “音楽 が 好き です”.',
      'Ce qu’on aime prend « が », pas « を » : « 音楽 が 好き です ».',
      'Aquilo de que se gosta leva “が”, não “を”: “音楽 が 好き です”.',
    ],
    next: 'ロック が｜好き です',
  },
  {
    about: /天気|てんき|雨|あめ|寒|さむ|暑|あつ|weather|rain|cold|hot|météo|pluie|froid|chuva|frio|calor/i,
    says: '今日 の｜天気 は｜どう です か',
    means: ['How is the weather today?', 'Quel temps fait-il aujourd’hui ?', 'Como está o tempo hoje?'],
    grammar: [
      'Adjectives that end in “い” stand right before “です”: “寒い です”.',
      'Les adjectifs en « い » se placent juste devant « です » : « 寒い です ».',
      'Adjetivos terminados em “い” ficam logo antes de “です”: “寒い です”.',
    ],
    next: '少し｜寒い です',
    culture: [
      'The weather is the classic way to begin a talk in Japan, even in a lift.',
      'Au Japon, on commence volontiers une conversation par la météo, même dans l’ascenseur.',
      'No Japão, o tempo é o jeito clássico de puxar conversa, até no elevador.',
    ],
  },
  {
    about: /週末|しゅうまつ|明日|あした|weekend|tomorrow|plan|week-end|demain|fim de semana|amanhã/i,
    says: '週末 は｜なに を｜します か',
    means: [
      'What will you do at the weekend?',
      'Que ferez-vous ce week-end ?',
      'O que você vai fazer no fim de semana?',
    ],
    grammar: [
      '“ます” speaks of habits and of the future: “します” is both “do” and “will do”.',
      '« ます » vaut pour l’habitude et pour l’avenir : « します » veut dire « faire » et « va faire ».',
      '“ます” serve para hábitos e para o futuro: “します” é “faz” e “vai fazer”.',
    ],
    next: '友だち と｜映画 を｜見ます',
  },
  {
    about: /コーヒー|お茶|おちゃ|coffee|tea\b|café|thé|chá/i,
    says: 'コーヒー と｜お茶 と｜どちら が｜好き です か',
    means: [
      'Which do you like better, coffee or tea?',
      'Que préférez-vous, le café ou le thé ?',
      'De qual você gosta mais, café ou chá?',
    ],
    grammar: [
      '“A と B と どちら が” asks which of two. The answer takes “の ほう が”.',
      '« A と B と どちら が » demande lequel des deux. La réponse prend « の ほう が ».',
      '“A と B と どちら が” pergunta qual dos dois. A resposta leva “の ほう が”.',
    ],
    next: 'お茶 の｜ほう が｜好き です',
  },
  {
    about: /住|すん|町|まち|live|city|town|habit|ville|moro|cidade/i,
    says: 'どこ に｜住んで います か',
    means: ['Where do you live?', 'Où habitez-vous ?', 'Onde você mora?'],
    grammar: [
      '“て います” tells of a state that lasts: “住んで います”, I am living.',
      '« て います » exprime un état qui dure : « 住んで います », j’habite.',
      '“て います” indica um estado que dura: “住んで います”, eu moro.',
    ],
    next: '大きい｜町 に｜住んで います',
  },
  {
    about: /犬|いぬ|猫|ねこ|ペット|dog|cat\b|pet\b|chien|chat\b|cachorro|gato/i,
    says: 'うち に｜ペット が｜います か',
    means: ['Do you have a pet at home?', 'Avez-vous un animal chez vous ?', 'Você tem um bicho em casa?'],
    grammar: [
      '“います” is for people and animals, “あります” for things.',
      '« います » vaut pour les personnes et les animaux, « あります » pour les choses.',
      '“います” é para pessoas e animais, “あります” para coisas.',
    ],
    next: 'うち に｜ねこ が｜います',
  },
  {
    about: /朝|あさ|起|おき|morning|wake|matin|lève|manhã|acord/i,
    says: '毎日｜何時 に｜起きます か',
    means: [
      'What time do you get up every day?',
      'À quelle heure vous levez-vous chaque jour ?',
      'A que horas você se levanta todos os dias?',
    ],
    grammar: [
      'A time of the clock takes “に”: “七時 に”. “毎日” and “今日” take nothing.',
      'L’heure prend « に » : « 七時 に ». « 毎日 » et « 今日 » ne prennent rien.',
      'A hora leva “に”: “七時 に”. “毎日” e “今日” não levam nada.',
    ],
    next: '七時 に｜起きます',
  },
  {
    about: /旅行|りょこう|行き|いき|travel|trip|voyage|viag|viaj/i,
    says: '日本 で｜どこ に｜行きたい です か',
    means: [
      'Where in Japan do you want to go?',
      'Où voulez-vous aller au Japon ?',
      'Aonde você quer ir no Japão?',
    ],
    grammar: [
      '“たい” says what you want to do: “行きます” (go) becomes “行きたい” (want to go).',
      '« たい » dit ce qu’on veut faire : « 行きます » (aller) devient « 行きたい ».',
      '“たい” diz o que se quer fazer: “行きます” (ir) vira “行きたい”.',
    ],
    next: '京都 に｜行きたい です',
  },
  {
    about: /勉強|べんきょう|日本語|にほんご|study|learn|japanese|étud|appren|japonais|estud|aprend|japonês/i,
    says: 'どうして｜日本語 を｜勉強 して います か',
    means: [
      'Why are you studying Japanese?',
      'Pourquoi étudiez-vous le japonais ?',
      'Por que você estuda japonês?',
    ],
    grammar: [
      '“から” after a reason means “because”. The reason comes first in Japanese.',
      '« から » après une raison veut dire « parce que ». En japonais, la raison vient d’abord.',
      '“から” depois de um motivo significa “porque”. Em japonês, o motivo vem antes.',
    ],
    next: 'アニメ が｜好き だ から です',
  },
  {
    about: /元気|げんき|how are you|ça va|tudo bem|como vai/i,
    says: '今日 は｜元気 です か',
    means: ['Are you well today?', 'Êtes-vous en forme aujourd’hui ?', 'Você está bem hoje?'],
    grammar: [
      '“とても” makes a word stronger and stands before it: “とても 元気”.',
      '« とても » renforce un mot et se place devant lui : « とても 元気 ».',
      '“とても” reforça uma palavra e fica antes dela: “とても 元気”.',
    ],
    next: 'はい｜とても｜元気 です',
  },
];

/** What learners often write, and how it is written. */
export const MISTAKES: { found: RegExp; mended: string; because: Explained }[] = [
  {
    found: /(こんにち|こんばん)わ/,
    mended: '$1は',
    because: [
      'It sounds like “wa” but is written “は”, as the particle it once was.',
      'On entend « wa », mais on écrit « は », car c’était une particule.',
      'Soa como “wa”, mas escreve-se “は”, pois era uma partícula.',
    ],
  },
  {
    found: /(わたし|私|ぼく|僕)わ/,
    mended: '$1は',
    because: [
      'The particle that marks the topic is written “は”.',
      'La particule du thème s’écrit « は ».',
      'A partícula do tema escreve-se “は”.',
    ],
  },
  {
    found: /を(\s?)(好き|すき)/,
    mended: 'が$1$2',
    because: [
      '“好き” takes “が”, not “を”.',
      '« 好き » prend « が », pas « を ».',
      '“好き” leva “が”, não “を”.',
    ],
  },
  {
    found:
      /(おいし|美味し|たのし|楽し|うれし|嬉し|さむ|寒|あつ|暑|いそがし|忙し|おもしろ|面白)い(?:でした|だった)/,
    mended: '$1かったです',
    because: [
      'Adjectives in “い” form the past themselves: “かった”, then “です”.',
      'Les adjectifs en « い » forment eux-mêmes le passé : « かった », puis « です ».',
      'Adjetivos em “い” formam o próprio passado: “かった”, depois “です”.',
    ],
  },
  {
    found: /(いぬ|犬|ねこ|猫|ともだち|友だち|友達|いもうと|妹|おとうと|弟)が(\s?)あります/,
    mended: '$1が$2います',
    because: [
      'People and animals take “います”.',
      'Pour les personnes et les animaux, c’est « います ».',
      'Pessoas e animais levam “います”.',
    ],
  },
  {
    found: /を(\s?)(行き|いき)(?=ま|た)/,
    mended: 'に$1$2',
    because: [
      'The place you go to takes “に”.',
      'Le lieu où l’on va prend « に ».',
      'O lugar aonde se vai leva “に”.',
    ],
  },
  {
    found: /きれいくない|きれくない/,
    mended: 'きれいじゃない',
    because: [
      '“きれい” ends in “い” but is no い-adjective: it takes “じゃない”.',
      '« きれい » finit par « い » mais n’est pas un adjectif en « い » : il prend « じゃない ».',
      '“きれい” termina em “い”, mas não é adjetivo em “い”: leva “じゃない”.',
    ],
  },
];

/**
 * `teach` takes 'notJapanese' when the message has neither kana nor kanji, 'mended' when a pattern
 * of `MISTAKES` is found, and 'good' otherwise. A single Japanese sign is enough to leave the
 * first group, and 'good' means only that no known mistake was found. Within a group the number of
 * earlier answers chooses the text: after four, 4 % 3 = 1 gives the second praise, while a group
 * of one repeats itself. No group may be empty, since the remainder by zero finds no text and
 * `explain` would throw.
 */
export const FEEDBACK: Record<'good' | 'mended' | 'notJapanese', Explained[]> = {
  good: [
    [
      'Well said, I understood you at once.',
      'Bien dit, j’ai compris tout de suite.',
      'Muito bem, entendi na hora.',
    ],
    ['Good, keep going like this.', 'Bien, continue comme ça.', 'Ótimo, continue assim.'],
    ['Clear and natural. Nicely done.', 'Clair et naturel. Bravo.', 'Claro e natural. Parabéns.'],
  ],
  mended: [
    [
      'I understood you well. One small thing can be better, see the correction.',
      'J’ai bien compris. Un petit détail peut être amélioré, regarde la correction.',
      'Entendi bem. Um detalhe pode melhorar, veja a correção.',
    ],
  ],
  notJapanese: [
    [
      'Thank you! Now try a few words in Japanese, mistakes are welcome. You can begin with the sentence below.',
      'Merci ! Essaie maintenant quelques mots en japonais, les fautes sont les bienvenues. Tu peux commencer par la phrase ci-dessous.',
      'Que bom! Agora tente algumas palavras em japonês, erros são bem-vindos. Pode começar pela frase abaixo.',
    ],
  ],
};
