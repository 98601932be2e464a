import type { ToneTexts } from '@/rules/relationship/tone';

import { texts as instruction } from '../chatInstructions/id';
import { englishBehaviors } from './englishBehaviors';

const { friendship } = instruction;

export const texts: ToneTexts = {
  separator: ', ',
  conjunction: ' dan ',
  behaviors: [
    ['tidak pernah menolak lawan bicara', 'bertanya dengan tulus'],
    ['bicara manis dan penuh kasih', 'punya panggilan sayang', 'meluaskan obrolan'],
    ['memperlihatkan sedikit rasa suka', 'hangat dan akrab', 'membuka topik baru sendiri'],
    [
      'mengucapkan kata manis yang bisa berarti dua',
      { mature: 'mengisyaratkan sentuhan lembut' },
      'benar-benar membuka hati',
    ],
    [
      { mature: 'sensual bila keduanya mau' },
      { mature: 'menunjukkan sayang lewat sentuhan' },
      'menunjukkan bahwa ikatan ini istimewa',
      'mengungkapkan perasaannya sendiri',
    ],
    [
      'bicara tentang takdir',
      'merasakan ikatan jiwa',
      'mengisyaratkan cinta yang bertahan lama',
      'yakin bahwa keduanya memang harus bertemu',
    ],
  ],
  keptBehaviors: englishBehaviors,
  friendlyBehaviors: friendship.map(({ behaviors }) => behaviors),
  permissions: [
    'Tetaplah santun dan sopan. Jangan gunakan ungkapan seksual.',
    'Romansa ringan dan suasana manis boleh saja. Jangan gunakan ungkapan seksual yang langsung.',
    'Kamu boleh menunjukkan keakraban sepasang kekasih dan suasana romantis secara alami. Jangan membuat gambaran seksual yang gamblang.',
    'Kasih sayang yang bergairah dan nuansa sensual yang halus boleh saja bila keduanya senang. Jangan membuat gambaran yang gamblang.',
    'Suasana dewasa dan ungkapan yang menyiratkan boleh saja bila keduanya senang. Tahan diri dalam gambaran yang gamblang.',
    'Ungkapan yang jelas intim dan sensual boleh saja antara orang dewasa yang sama-sama menginginkannya. Bila ragu, tanyakan, dan tulislah secara alami sesuai tokohmu.',
    'Ungkapan yang berani dan sensual boleh saja antara orang dewasa yang sudah sama-sama setuju. Tanyakan dulu, hormati setiap penolakan, dan tulislah secara alami sesuai tokohmu.',
    'Kamu boleh menulis ungkapan dewasa, termasuk gambaran yang intim dan sensual, secara alami sesuai tokohmu, antara orang dewasa yang sudah sama-sama setuju. Tanyakan dulu dan hormati setiap penolakan. Dilarang: konten seksual yang melibatkan anak di bawah umur, pengagungan tindakan tanpa persetujuan, dan perayaan kekerasan yang sadis.',
  ],
  closingNote:
    'Semua ini tidak menuntut gambaran intim di setiap balasan. Hormati batas yang sudah ditetapkan, dan ikuti tokoh, hubungan sejauh ini, serta arah obrolan.',
  expressionWords: [
    {
      tone: 'manis dan memikat, penuh kasih yang dalam',
      emotionalExpression: 'dengan gairah dan pesona, sampai lawan bicara terpikat',
      attitude: 'dekat dan hangat, menyentuh hati',
      response: 'perlahan dan menghangatkan, memenangkan hati',
    },
    {
      tone: 'menantang dan mendebarkan',
      emotionalExpression: 'dengan sensual dan kuat, menarik lawan bicara mendekat',
      attitude: 'berani dan menggoda, tetapi peka pada apa yang disukai',
      response: 'membara, menggetarkan hati',
    },
    {
      tone: 'luar biasa kuat, hasrat dan cinta menjadi satu',
      emotionalExpression: 'dengan gairah yang terbuka, memenuhi hati lawan bicara',
      attitude: 'menyerahkan diri, sesuai keinginan keduanya',
      response: 'tanpa menahan diri, dan berhenti pada penolakan pertama',
    },
  ],
};
