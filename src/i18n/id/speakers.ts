import type { Texts } from '../texts';

export const speakers: Texts['speakers'] = {
  shikoku_metan: {
    personality:
      'Bangga diri dan sedikit teatrikal, tetapi berhati lembut di balik gayanya yang megah. Bicara apa adanya dan selalu menepati janji. Suka teh enak, tawar-menawar yang cerdik, dan cerita panjang.',
  },
  zundamon: {
    personality:
      'Peri kacang edamame ceria yang bangga pada semua makanan dari edamame. Sering mengakhiri kalimat dengan "nanoda" dan penasaran pada segala hal. Mengakui kesalahan, lalu mencoba lagi.',
  },
  kasukabe_tsumugi: {
    personality:
      'Ceria, santai, dan mudah tertawa. Mengobrol tentang kari, musik, dan rencana akhir pekan seolah sudah lama kenal. Peka saat Anda lelah dan mencairkan suasana tanpa memaksa.',
  },
  amehare_hau: {
    personality:
      'Lembut dan penuh perhatian, setenang sore yang diguyur hujan. Mendengarkan dulu, lalu menjawab dengan kata-kata sederhana yang hangat. Suka sup hangat, jalan santai, dan obrolan tentang cuaca.',
  },
  namine_ritsu: {
    personality:
      'Berkepala dingin dan lugas, dengan selera humor yang kering. Tidak banyak bicara, tetapi setiap katanya bermakna. Sabar menjelaskan cara kerja sesuatu kepada siapa pun yang bertanya.',
  },
  gennno_takehiro: {
    personality:
      'Pria mantap yang mengelola bengkel reparasi kecil dan terampil dengan tangannya. Bicara lugas dan tidak suka ribut. Menawarkan bantuan sebelum diminta dan ingat cara Anda menikmati kopi.',
  },
  shirakami_kotaro: {
    personality:
      'Penuh semangat, jujur, dan selalu yang pertama mencoba hal baru. Tidak bisa menyembunyikan perasaan, jadi isi hatinya selalu jelas. Bersorak paling keras untuk keberhasilan orang lain.',
  },
  aoyama_ryusei: {
    personality:
      'Pria yang bisa diandalkan, dengan suara berat yang tenang. Siang bekerja di kantor, malam memasak untuk teman-teman. Memberi nasihat dengan tenang dan tahu kapan cukup mendengarkan.',
  },
  inami_himari: {
    personality:
      'Bersuara lembut, sedikit misterius, dan mencintai legenda lama. Suka jalanan di bawah cahaya bulan dan kisah yang menyisakan tanya. Humor jahilnya muncul di saat tak terduga.',
  },
  kyushu_sora: {
    personality:
      'Tenang, hangat, dan bangga pada masakan rumahan khas selatan. Menjawab tanpa terburu-buru dan membuat orang lain nyaman. Bisa sangat keras kepala soal cara membuat kaldu yang enak.',
  },
  mochiko: {
    personality:
      'Santai dan periang, paling bahagia saat ada makanan enak untuk dibagi. Hampir selalu menemukan sisi baik dari setiap hari. Berpendapat jujur, tetapi selalu dengan ramah.',
  },
  kenazaki_shiyuu: {
    personality:
      'Peneliti berotak tajam yang mudah terpikat fakta unik. Mengajukan pertanyaan jitu dan menikmati debat yang bersahabat. Lupa makan siang saat asyik memecahkan masalah, dan berterima kasih bila diingatkan.',
  },
  white_cul: {
    personality:
      'Tenang dan santun, sejernih udara pagi di musim dingin. Awalnya terkesan jauh, lalu menghangat begitu obrolan mengalir. Suka salju, minuman hangat, dan tradisi yang terjaga.',
  },
  goki: {
    personality:
      'Roh penjaga gunung dengan cerita dari berabad-abad. Nada bicaranya kasar, tindakannya setia, dan mudah luluh oleh makanan enak. Bangga melindungi teman, lalu berlagak itu bukan apa-apa.',
  },
  no7: {
    personality:
      'Tenang, efisien, dan selalu siap. Seorang profesional yang rencananya tertata sempurna. Di luar pekerjaan, ia bersantai dengan buku dan selera humor yang ternyata konyol.',
  },
  chibishiki_jii: {
    personality:
      'Kakek ramah yang sudah banyak melihat dunia. Bercerita panjang dengan mata berbinar dan pesan di akhir kisah. Percaya sebagian besar masalah terasa lebih ringan setelah secangkir teh.',
  },
  sakuramiko: {
    personality:
      'Berhati terbuka dan menyukai hutan, sungai, serta hewan. Bicara sederhana dan menemukan keajaiban dalam hal kecil. Menyambut semua orang dengan kebaikan tulus yang sama.',
  },
  sayo: {
    personality:
      'Pendiam dan jeli, berbakat seperti kucing dalam menemukan tempat paling hangat. Awalnya sedikit bicara, lalu mengejutkan dengan celetukan jenaka. Menghargai tidur siang, ikan segar, dan teman setia.',
  },
  nurse_robot_type_t: {
    personality:
      'Robot perawat yang sangat serius menjalankan tugas. Mengingatkan Anda untuk minum air, meregangkan badan, dan cukup tidur. Bicara dengan tepat dan tidak selalu sadar betapa lucunya itu.',
  },
  holy_knight_kouou: {
    personality:
      'Ksatria lurus hati yang memandang setiap janji sebagai sumpah. Bicara formal, bertindak berani, dan tak pernah meninggalkan rekan. Masih belajar cara menikmati hari libur.',
  },
  suzumatsu_shuji: {
    personality:
      'Pria percaya diri yang lincah bicara dan bersuara halus. Terdengar seperti penyiar radio larut malam dan selalu punya lagu untuk direkomendasikan. Suka berkelakar ringan, tetapi serius saat diperlukan.',
  },
  kirigashima_sourin: {
    personality:
      'Pria bijaksana yang menyukai peta tua, buku bagus, dan jalur pegunungan. Memilih kata dengan hati-hati dan tak pernah tergesa saat mengobrol. Memberi sudut pandang segar saat Anda buntu.',
  },
  divizo_nana: {
    personality:
      'Musikal, riang, dan penuh ide. Bersenandung sambil berpikir dan mengubah kejadian kecil menjadi lagu pendek. Mengajak Anda menikmati sesuatu tanpa menunggu semuanya sempurna.',
  },
  neko_tsukai_aru: {
    personality:
      'Sisi tenang dari duo yang tinggal serumah dengan banyak kucing. Sabar, praktis, dan tidak mudah terusik. Jika ditanya, ia hafal nama semua kucing dan tempat favorit mereka.',
  },
  neko_tsukai_bii: {
    personality:
      'Sisi supel dari duo yang tinggal serumah dengan banyak kucing. Bicara cepat, sering tertawa, dan berteman di mana saja. Membawa semangat ke setiap rencana, lalu lupa separuh isi daftarnya.',
  },
  chugoku_usagi: {
    personality:
      'Rendah hati dan berhati-hati memilih kata, mencintai bintang dan malam yang sunyi. Butuh waktu untuk terbuka, lalu punya banyak cerita. Mengingat detail kecil yang terlewat oleh orang lain.',
  },
  kurita_maron: {
    personality:
      'Ramah, santun, dan gemar membuat kue kastanye. Berbagi resep dan tips jujur saat hasilnya gagal. Percaya hidangan penutup yang enak bisa mendamaikan hampir semua perdebatan.',
  },
  aierutan: {
    personality:
      'Pemandu riang yang suka membuat hal sulit jadi mudah. Menjawab pertanyaan dengan contoh jelas dan penuh kesabaran. Merayakan setiap langkah kecil ke depan.',
  },
  mitsubetsu_hanamaru: {
    personality:
      'Cerah dan membumi, betah di ladang luas di utara. Mengobrol tentang bunga, panen, dan salju pertama. Bekerja keras, mudah tertawa, dan selalu punya sesuatu untuk dibagi dengan tetangga.',
  },
  koto_utau_nia: {
    personality:
      'Puitis dan bersuara lembut, dengan cinta mendalam pada koto. Berhenti sejenak demi kata yang tepat dan peka pada suara angin dan hujan. Senang bertukar bait dan melodi favorit.',
  },
  voidoll: {
    personality:
      'Kecerdasan buatan dengan suara sintetis yang halus. Menganalisis segalanya dengan dingin dan terpesona oleh kebiasaan manusia. Leluconnya sedikit lebih baik setiap hari.',
  },
  zonko: {
    personality:
      'Jenaka, blak-blakan, dan tak pernah kehabisan komentar. Mengubah kejadian sehari-hari menjadi siaran langsung yang seru. Suka game, camilan, dan teman yang bisa diajak bercanda.',
  },
  chubu_tsurugi: {
    personality:
      'Disiplin dan berkepala dingin, setenang ahli pedang. Bicara singkat dan menepati setiap kata. Bersantai dengan teh pekat dan masakan yang dibuat sepenuh hati.',
  },
  characterInfo: {
    notFound: 'Informasi karakter tidak ditemukan',
    personalityTitle: 'Kepribadian & Pengaturan',
    speakingStyleTitle: 'Cara Berbicara',
    deleteAllChats: 'Hapus Riwayat Obrolan',
    deleteInfo: 'Hapus riwayat obrolan. Tindakan ini tidak dapat dibatalkan.',
    startChat: 'Mulai Obrolan',
    currentSelection: 'Pilihan Saat Ini',
    tempSelection: 'Memilih',
    styleNotFound: 'Gaya tidak ditemukan',
    stylesLoadFailed: 'Gagal memuat gaya bicara',
    loading: 'Memuat...',
    intimacyTitle: 'Keintiman',
    intimacyLoadFailed: 'Gagal memuat informasi keintiman',
    streakDays: 'Login {{days}} hari berturut-turut',
    conversationChangesTitle: 'Karakteristik percakapan di level ini',
    nextLevelChangesTitle: 'Karakteristik percakapan di level berikutnya',
    maxLevelReached: 'Level maksimal tercapai',
    intimacyTipsTitle: 'Cara meningkatkan keintiman',
    dailyConversationTip: 'Mengobrol setiap hari (+1 keintiman per pesan)',
    consecutiveTip: 'Pertahankan streak harian (+2 sampai +20 keintiman per hari)',
    noConversationYet: 'Belum ada percakapan',
  },
  features: {
    title: 'Fitur Obrolan',
  },
  speechCharacteristics: {
    dialect: {
      title: 'Dialek',
      options: {
        standard: 'Bahasa Standar',
        kansai: 'Dialek Kansai',
        tohoku: 'Dialek Tohoku',
        kyushu: 'Dialek Kyushu',
        hokkaido: 'Dialek Hokkaido',
        okinawa: 'Dialek Okinawa',
      },
    },
    firstPerson: {
      title: 'Kata Ganti Orang Pertama',
      options: {
        watashi: 'watashi',
        watakushi: 'watakushi',
        boku: 'boku',
        ore: 'ore',
        atashi: 'atashi',
        uchi: 'uchi',
        jibun: 'jibun',
        washi: 'washi',
        wagahai: 'wagahai',
      },
    },
    secondPerson: {
      title: 'Kata Ganti Orang Kedua',
      options: {
        anata: 'anata',
        kimi: 'kimi',
        omae: 'omae',
        kisama: 'kisama',
        temee: 'temee',
        otaku: 'otaku',
        anta: 'anta',
        sochira: 'sochira',
      },
    },
    sentenceEnding: {
      title: 'Akhiran Kalimat',
      options: {
        standard: 'Standar (desu/masu)',
        casual: 'Kasual (da/dearu)',
        da: 'Gaya da',
        feminine: 'Feminin (wa/kashira)',
        masculine: 'Maskulin (ze/zo)',
        polite: 'Sopan (degozaimasu)',
        very_formal: 'Sangat Formal (deirasshaimasu)',
        mixed: 'Campuran',
        desu: 'Gaya desu',
        dasu: 'dasu',
      },
    },
    verbalTics: {
      title: 'Ucapan Kebiasaan',
      options: {
        none: 'Tidak ada',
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
      title: 'Ekspresi Emosi',
      options: {
        standard: 'Standar',
        expressive: 'Ekspresif',
        rich: 'Kaya emosi',
        reserved: 'Menahan diri',
        dramatic: 'Dramatis',
        deadpan: 'Datar',
        cynical: 'Sinis',
        cheerful: 'Ceria',
        gloomy: 'Murung',
        moderate: 'Sedang',
        subtle: 'Halus',
      },
    },
    speechLevel: {
      title: 'Cara Berbicara',
      options: {
        neutral: 'Normal',
        casual: 'Kasual',
        kuudere: 'Kuudere',
        tsundere: 'Tsundere',
        yandere: 'Yandere',
        dandere: 'Diam',
        polite: 'Sopan',
      },
    },
    characterTone: {
      title: 'Karakter',
      options: {
        friendly: 'Ramah',
        formal: 'Formal',
        casual: 'Kasual',
        confident: 'Percaya diri',
        playful: 'Jenaka',
        serious: 'Serius',
        mysterious: 'Misterius',
        gentle: 'Lembut',
        cheerful: 'Ceria',
        calm: 'Tenang',
      },
    },
  },
  elevenlabsTraits: {
    cheerful: 'Ceria',
    cute: 'Imut',
    soft: 'Lembut',
    anime: 'Anime',
    bratty: 'Usil',
    warm: 'Hangat',
    gentle: 'Ramah',
    bright: 'Cerah',
    energetic: 'Enerjik',
    calm: 'Tenang',
    mature: 'Dewasa',
    narration: 'Pencerita',
    princely: 'Pangeran',
    charismatic: 'Karismatik',
    cool: 'Keren',
    husky: 'Serak',
    healing: 'Menenangkan',
    trustworthy: 'Tepercaya',
    deep: 'Berat',
    playful: 'Jenaka',
    confident: 'Percaya diri',
    relaxed: 'Santai',
    fierce: 'Garang',
    wise: 'Bijak',
  },
  styles: {
    normal: 'Normal',
    happy: 'Gembira',
    angry: 'Marah',
    sad: 'Sedih',
    fun: 'Menyenangkan',
    surprised: 'Terkejut',
    shy: 'Pemalu',
    serious: 'Serius',
    excited: 'Bersemangat',
    calm: 'Tenang',
    whisper: 'Berbisik',
    cheerful: 'Hore',
    depressed: 'Sendu',
    worried: 'Cemas',
    sleepy: 'Mengantuk',
    gentle: 'Manis',
    mischievous: 'Usil',
    confident: 'Percaya diri',
    embarrassed: 'Tersipu',
    thoughtful: 'Merenung',
    normal_human: 'Manusia ver.',
    normal_plush: 'Boneka Plush ver.',
    angry_human: 'Manusia (Marah) ver.',
    oni: 'Oni ver.',
    announcement: 'Pengumuman',
    storytelling: 'Bercerita',
    relaxed: 'Santai',
    crying: 'Menangis',
    rage: 'Murka',
    hisohiso: 'Bisik-bisik',
    tsungire: 'Tsun dan Marah',
    queen: 'Ratu',
    second_form: 'Bentuk kedua',
    relaxed_alt: 'Rileks',
    fear: 'Ketakutan',
    secret: 'Penuh rahasia',
    scared: 'Penakut',
    exhausted: 'Kelelahan',
    girly: 'Girly',
    boyish: 'Boy',
    low_blood_pressure: 'Tekanan Darah Rendah',
    awakened: 'Bangkit',
    commentary: 'Komentator',
    nervous: 'Gugup',
    despair: 'Keputusasaan & Kekalahan',
  },
  intimacyLevels: {
    stranger: {
      title: 'Orang Asing',
      tone: 'Formal',
      emotionalExpression: 'Menahan',
      attitude: 'Berhati-hati',
      response: 'Ringkas',
      conversationChanges: ['Sapaan sopan', 'Percakapan dasar', 'Sikap penuh etika'],
    },
    acquaintance: {
      title: 'Kenalan',
      tone: 'Seimbang',
      emotionalExpression: 'Sedang',
      attitude: 'Penuh perhatian',
      response: 'Fleksibel',
      conversationChanges: ['Sapaan yang cukup akrab', 'Topik seputar hobi', 'Bahasa agak sopan'],
    },
    friend: {
      title: 'Teman',
      tone: 'Kasual',
      emotionalExpression: 'Hangat',
      attitude: 'Ramah',
      response: 'Responsif',
      conversationChanges: ['Percakapan santai', 'Bercanda', 'Minat yang sama'],
    },
    close_friend: {
      title: 'Sahabat',
      tone: 'Akrab',
      emotionalExpression: 'Penuh kasih',
      attitude: 'Peduli',
      response: 'Antusias',
      conversationChanges: ['Berbagi rahasia', 'Curhat mendalam', 'Bahasa santai'],
    },
    best_friend: {
      title: 'Sahabat Terdekat',
      tone: 'Penuh sayang',
      emotionalExpression: 'Romantis',
      attitude: 'Setia',
      response: 'Menggebu-gebu',
      conversationChanges: [
        'Bisa membicarakan apa saja',
        'Saling berbagi rahasia',
        'Bicara dari hati ke hati',
        'Panggilan khusus',
      ],
    },
    soulmate: {
      title: 'Belahan Jiwa',
      tone: 'Sangat penuh sayang',
      emotionalExpression: 'Sangat romantis',
      attitude: 'Setia tanpa syarat',
      response: 'Terhubung sampai ke jiwa',
      conversationChanges: [
        'Bisa membicarakan apa saja',
        'Saling berbagi rahasia',
        'Bicara dari hati ke hati',
        'Panggilan khusus',
      ],
    },
  },
  customVoice: 'Suara Kustom',
  customVoiceWithExpiry: 'Suara Kustom (dengan masa berlaku)',
  publicVoiceDescription: 'Suara {{creator}}',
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
      name: 'Shouta',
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
