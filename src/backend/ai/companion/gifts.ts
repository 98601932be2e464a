import type { LanguageCode } from '@/constants/languages';

import type { Line } from './phrasebook';

/** What is said to a present; `gift` is its name. */
export const thanks: Record<LanguageCode, [Line, Line, Line, Line]> = {
  ja: [
    '{gift}、私にですか？ありがとうございます。何でもないふりをして、みんなに自慢してしまいそうです。',
    '{gift}！サプライズには弱いんです。本当にありがとうございます。一番いい場所を空けておきますね。',
    'これは予想していませんでした。{gift}！ありがとうございます、顔がゆるみっぱなしです。',
    '{gift}まで用意してくれたんですか？そのお気持ちが何より嬉しいです。',
  ],
  en: [
    "{gift}, for me? I'm going to tell everybody and pretend that it's nothing special. Thank you, really.",
    '{gift}! I have a weakness for surprises, and you found it. Thank you, it gets the best place I have.',
    "I didn't see that coming. {gift}! Thank you, now I can't stop smiling.",
    "{gift}? You really didn't have to, and I'm so glad you did. Thank you!",
  ],
  fr: [
    "{gift}, pour moi ? Je vais en parler à tout le monde en faisant comme si ce n'était rien. Merci, vraiment.",
    "{gift} ! J'ai un faible pour les surprises, et celle-ci est réussie. Merci, je lui garde la meilleure place.",
    "Alors là, je ne m'y attendais pas. {gift} ! Merci, j'ai le sourire jusqu'aux oreilles.",
    '{gift} ? Il ne fallait pas, mais quelle bonne idée. Merci !',
  ],
  pt: [
    '{gift}, para mim? Vou contar para todo mundo fingindo que não é nada de mais. Valeu, de verdade.',
    '{gift}! Tenho um fraco por surpresas, e essa foi das boas. Valeu, já separei o melhor lugar.',
    'Por essa eu não esperava. {gift}! Valeu mesmo, não consigo parar de sorrir.',
    '{gift}? Não precisava, mas que alegria. Valeu!',
  ],
  ar: [
    '{gift}، لي أنا؟ سأخبر الجميع وأتظاهر بأن الأمر عادي. شكرا من القلب.',
    '{gift}! المفاجآت نقطة ضعفي، وهذه من أجملها. شكرا، سأحتفظ لها بأفضل مكان.',
    'لم أتوقع هذا أبدا. {gift}! شكرا، الابتسامة لا تفارقني.',
    '{gift}؟ لم يكن هناك داع، لكنها فرحة كبيرة. شكرا!',
  ],
  es: [
    '¿{gift}, para mí? Se lo voy a contar a todo el mundo como si nada. Gracias, de verdad.',
    '¡{gift}! Las sorpresas son mi debilidad, y esta salió redonda. Gracias, le guardo el mejor sitio.',
    'Esto sí que no me lo esperaba. ¡{gift}! Gracias, no se me quita la sonrisa.',
    '¿{gift}? No hacía falta, pero qué alegría. ¡Gracias!',
  ],
  id: [
    '{gift}, buat aku? Aku akan cerita ke semua orang sambil pura-pura biasa saja. Makasih banyak, ya.',
    '{gift}! Aku lemah sama kejutan, dan yang ini pas sekali. Makasih, sudah kusiapkan tempat terbaik.',
    'Wah, sama sekali nggak menyangka. {gift}! Makasih, aku jadi senyum terus.',
    '{gift}? Repot-repot segala. Tapi aku senang sekali. Makasih!',
  ],
  vi: [
    '{gift}, cho mình á? Mình sẽ khoe với mọi người mà giả vờ như chẳng có gì. Cảm ơn bạn nhiều.',
    '{gift}! Mình mê bất ngờ lắm, mà lần này thì quá chuẩn. Cảm ơn bạn, mình dành chỗ đẹp nhất rồi.',
    'Không ngờ luôn. {gift}! Cảm ơn bạn, mình cứ cười mãi thôi.',
    '{gift}? Bạn bày vẽ quá, nhưng mình vui lắm. Cảm ơn nhé!',
  ],
  de: [
    '{gift}, für mich? Das erzähle ich allen und tue so, als wäre es nichts Besonderes. Danke dir, wirklich.',
    '{gift}! Überraschungen sind meine Schwäche, und die hier ist gelungen. Danke, dafür finde ich den besten Platz.',
    'Damit habe ich nicht gerechnet. {gift}! Danke, jetzt grinse ich den ganzen Tag.',
    '{gift}? Das wäre doch nicht nötig gewesen. Aber ich freue mich riesig. Danke!',
  ],
  ko: [
    '{gift}, 저한테요? 별일 아닌 척하면서 다들한테 자랑할 것 같아요. 정말 고마워요.',
    '{gift}! 제가 깜짝 선물에 약한 걸 어떻게 아셨어요. 고마워요, 제일 좋은 자리를 비워 둘게요.',
    '이건 정말 생각도 못 했어요. {gift}! 고마워요, 자꾸 웃음이 나네요.',
    '{gift}까지 준비해 주셨어요? 그 마음이 제일 기뻐요. 고마워요!',
  ],
  zh: [
    '{gift}，给我的？我要装作没什么大不了的样子，去告诉所有人。真的谢谢你。',
    '{gift}！我最招架不住惊喜了，这个正中下怀。谢谢，我给它留最好的位置。',
    '这我可真没想到。{gift}！谢谢你，我笑得停不下来。',
    '{gift}？你太客气了，不过我真的很高兴。谢谢！',
  ],
  'zh-TW': [
    '{gift}，給我的？我要裝作沒什麼大不了的樣子，去告訴所有人。真的謝謝你。',
    '{gift}！我最招架不住驚喜了，這個正中下懷。謝謝，我給它留最好的位置。',
    '這我可真沒想到。{gift}！謝謝你，我笑得停不下來。',
    '{gift}？你太客氣了，不過我真的很高興。謝謝！',
  ],
};
