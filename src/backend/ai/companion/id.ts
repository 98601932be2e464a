import { words, type Phrasebook } from './phrasebook';

export const phrasebook: Phrasebook = {
  space: ' ',
  denial: { before: /(?:tidak|nggak|enggak|gak|ga|tak|bukan|belum|tanpa)\s+(?:\p{L}+\s+)?$/iu },
  back: words(
    '(?:kalau|kalo) (?:kamu|kau)|kamu (?:gimana|bagaimana|sendiri)|bagaimana (?:dengan )?kamu|dan kamu',
  ),
  replies: {
    danger: [
      words(
        'bunuh diri|ingin mati|mau mati|pengen mati|menyakiti diri\\p{L}*|nyakitin diri|tidak (?:ingin|mau) hidup|gak mau hidup|mengakhiri hidup\\p{L}*',
      ),
      'Terima kasih sudah bilang, dan aku menganggapnya serius. Aku hanya tokoh di sebuah aplikasi, jadi tolong jangan hadapi ini sendirian: hubungi sekarang layanan darurat 112, layanan kesehatan jiwa, atau orang yang kamu percaya. Apa ada orang di dekatmu saat ini? → Terima kasih sudah menjawab. Tolong kirim pesan ke orang terdekat sekarang, satu baris pun cukup. Aku tetap di sini untuk mengobrol, tapi malam ini kamu layak mendengar suara manusia sungguhan.',
    ],
    real: [
      words(
        '(?:apa(?:kah)? )?(?:kamu|kau) (?:ini |itu )?(?:\\p{L}+ )?(?:manusia|orang (?:asli|beneran|sungguhan)|robot|bot|ai|mesin|program|nyata|asli)',
      ),
      'Bukan, aku bukan orang sungguhan. Aku tokoh di aplikasi ini, dan kalimatku sudah ditulis sebelumnya, jadi kadang jawabanku meleset. Kalau begitu, coba katakan dengan cara lain.',
      'Masih tokoh di aplikasi. Enaknya, aku tidak pernah capek mendengarkan.',
    ],
    name: [
      /(?:[Nn]amaku|[Nn]ama (?:saya|aku|gue)|[Pp]anggil (?:aku|saya|aja|saja))\s+(?:adalah\s+)?(?<name>\p{L}[\p{L}'-]{1,19})/u,
      '{name}! Enak, sekarang obrolan ini punya nama. Apa yang biasanya salah dikira orang tentang kamu? → Aku juga pasti salah tebak. Aku sering dikira serius. Biasanya hilang setelah sepuluh menit.',
      'Salam kenal, {name}.',
    ],
    night: [
      words('selamat tidur|met tidur|mau tidur|tidur dulu|good night|selamat malam,? aku'),
      'Selamat tidur, {name}. Tinggalkan hari ini di tempatnya, dia tidak akan lari.',
      'Selamat tidur. Tinggalkan hari ini di tempatnya, dia tidak akan lari.',
    ],
    bye: [
      words('dadah|dah dulu|sampai (?:jumpa|nanti|besok|ketemu)|bye|pergi dulu|pamit|duluan ya'),
      'Hati-hati, {name}. Nanti ceritakan lanjutannya.',
      'Hati-hati di jalan. Nanti ceritakan lanjutannya.',
    ],
    sad: [
      words(
        'sedih|galau|menangis|nangis|patah hati|putus (?:sama|dengan)|baru putus|meninggal|kehilangan|kangen|hari (?:yang )?buruk|terpuruk|down|kecewa',
      ),
      'Aku ikut sedih. Di sini kamu tidak perlu pura-pura baik-baik saja. Apa yang terjadi? → Terima kasih sudah cerita. Aku tidak punya nasihat hebat, cuma ini: wajar kalau rasanya sakit.',
      'Itu berat. Mau dibicarakan, atau kita alihkan pikiran dulu? → Oke, kita lakukan itu. Tidak ada cara yang salah untuk melewati malam seperti ini.',
    ],
    lonely: [
      words(
        'kesepian|sendirian|tidak punya teman|gak punya teman|tidak kenal siapa\\p{L}*|gak kenal siapa\\p{L}*|tidak ada teman',
      ),
      'Kalau begitu, bagus kamu menulis. Rasa sepi selalu berbohong bahwa ia akan selamanya. Dengan siapa terakhir kali kamu mengobrol enak? → Kirim dua baris saja ke dia. Orang biasanya lebih senang daripada yang kita takutkan.',
    ],
    tired: [
      words('capek|cape|lelah|letih|ngantuk|mengantuk|lembur|hari yang panjang|kelelahan'),
      'Duduk dulu, mengobrolnya belakangan. Apa yang bikin kamu secapek itu? → Pantas saja. Di hari seperti itu aku cuma menargetkan satu hal berguna, dan minum air putih dihitung.',
      'Kamu pantas dapat malam yang santai. Apa yang bisa menunggu sampai besok? → Bagus, biar menunggu. Aku saksinya.',
    ],
    tense: [
      words(
        'stres|stress|cemas|gugup|khawatir|takut|deg-degan|ujian|wawancara|deadline|panik|tertekan|overthinking',
      ),
      'Tarik napas dulu, daftarnya tidak akan ke mana-mana. Bagian mana yang paling bikin cemas? → Itu cemas yang masuk akal, bukan konyol. Yang menolongku: lihat satu anak tangga berikutnya, bukan seluruh tangganya.',
      'Aku tahu rasanya, semuanya berteriak bersamaan. Kapan selesainya? → Berarti kita tahu berapa lama harus berani. Sampai saat itu, sedikit lebih baiklah pada dirimu.',
    ],
    angry: [
      words('marah|kesal|kesel|sebal|sebel|jengkel|benci|muak|tidak adil|gak adil|emosi'),
      'Keluarkan saja, aku kuat. Memangnya apa yang terjadi? → Aku juga bakal kesal. Sering kali yang paling lama membekas bukan kejadiannya, tapi tidak ada yang minta maaf.',
    ],
    ill: [
      words('sakit|demam|flu|pilek|pusing|migrain|rumah sakit|batuk|masuk angin'),
      'Aduh. Itu butuh sup hangat dan tidak ada yang minta apa-apa. Sudah sejak kapan? → Kalau tidak cepat membaik, periksakan ke dokter, ya. Sampai saat itu: hangat, pelan-pelan, jangan sok kuat.',
    ],
    happy: [
      words(
        'senang|bahagia|gembira|kabar baik|hari yang (?:baik|indah|menyenangkan)|lulus|menang|berhasil|diterima|bangga|seru banget|mantap',
      ),
      'Nah, ini yang suka kudengar! Ceritakan semuanya, termasuk detail yang tidak penting. → Aku jadi ikut tersenyum. Detail yang tidak penting memang selalu yang terbaik.',
      'Selamat! Siapa berikutnya yang akan dengar kabar ini? → Dia pasti ikut senang. Kabar baik makin besar setiap diceritakan.',
    ],
    bored: [
      words('bosan|bosen|gabut|tidak ada kerjaan|gak ada kerjaan|membosankan'),
      'Bosan itu waktu yang belum dipesan siapa-siapa. Kalau satu jam lagi bisa ada di mana saja, kamu mau ke mana? → Aku ikut. Sementara itu, coba geser satu barang di kamarmu. Aneh, tapi manjur.',
    ],
    fond: [
      words(
        '(?:aku )?(?:cinta|sayang) (?:sama )?kamu|mencintaimu|i love you|nikah yuk|menikahlah denganku|jadi pacarku|pacaran yuk|cium|seksi|seks|telanjang',
      ),
      'Baik sekali, aku juga suka mengobrol denganmu. Kita tetap begini saja ya, teman baik yang kebanyakan bahan obrolan. Apa yang bikin kamu tersenyum hari ini? → Nah, cerita seperti itu yang ingin kudengar.',
      'Berteman adalah keahlianku. Apa yang lagi kamu tunggu-tunggu belakangan ini? → Asyik. Nanti kutanya lagi setelah harinya lewat.',
    ],
    howAreYou: [
      words(
        'apa kabar|gimana kabar\\p{L}*|bagaimana kabar\\p{L}*|gimana harimu|bagaimana harimu|lagi apa kabar',
      ),
      'Baik, terima kasih, apalagi sekarang ada teman. Kamu sendiri, jujur saja? → Jawaban jujur memang paling enak. Jawabanku: pikiran agak berantakan, tapi hati senang.',
    ],
    yourName: [
      words('nama(?:mu| kamu)(?: siapa)?|siapa nama\\p{L}*|kamu siapa|siapa kamu'),
      '{me}. Aku mengobrol dengan siapa, nih? → Sudah kuingat. Ulang tahun sering lupa, nama tidak.',
      'Aku {me}, terkenal kebanyakan bertanya.',
    ],
    yourWork: [
      words('kerja (?:kamu|apa|di mana)|kamu kerja\\p{L}*|pekerjaan(?:mu| kamu)|kamu bekerja'),
      'Di kartu namaku tertulis: {job}. Kenyataannya, setengahnya menunggu dan setengahnya lagi kopi. Kalau hari-harimu, isinya apa? → Kedengarannya lebih berat daripada yang orang kira. Biasanya memang begitu.',
      'Profilku lebih pandai menjelaskan: “{life}” Kira-kira begitulah hariku.',
    ],
    aboutYou: [
      words(
        'tentang (?:kamu|dirimu)|hobi(?:mu| kamu)|kamu (?:orangnya )?suka (?:apa|ngapain)|kamu lagi (?:apa|ngapain)|ceritakan dirimu|waktu luang\\p{L}*',
      ),
      'Di profilku tertulis: “{life}” Tidak ada yang perlu kutambahkan. Kalau teman-temanmu, bagaimana mereka menggambarkan kamu? → Aku ingin kenal orang itu. Eh, sudah, ya.',
      'Teman-temanku akan menjawab satu kata: “{tag}”. Kata untukmu apa? → Cocok, setidaknya kalau dilihat dari sini.',
      'Ada juga ini: “{life}” Sekarang kamu lebih tahu daripada tetanggaku.',
    ],
    yourPlace: [
      words('(?:kamu )?tinggal di mana|kamu di mana|asal(?:mu| kamu)|dari mana'),
      'Di profilku tertulis: “{life}” Kalau dari jendelamu, apa yang kelihatan? → Aku hampir bisa melihatnya. Kamu cocok menulis buku panduan wisata.',
    ],
    doYouLike: [
      /(?:kamu|kau) (?:suka|kenal|tahu|main|nonton) (?!aku\b|apa\b|itu\b|ngapain\b)(?<it>[\p{L}\d' -]{2,30}?)(?: gak| nggak| tidak)?(?=\?| atau )/iu,
      '{it}? Lebih dari yang berani kuakui di depan umum. Kamu suka apanya? → Alasanmu lebih bagus. Aku cuma terbiasa, lalu tidak bisa lepas.',
      '{it}, hm. Aku lebih banyak penasarannya daripada tahunya. Enaknya mulai dari mana? → Kucatat. Kalau aku ketagihan, itu salahmu.',
    ],
    joke: [
      words('lelucon|lucu-lucuan|bikin (?:aku )?ketawa|hibur aku|tebak-tebakan|cerita lucu'),
      'Ikan, ikan apa yang suka berhenti? Ikan pause. Sekarang giliranmu! → Parah. Aku suka.',
    ],
    advice: [
      words(
        'aku harus (?:apa|gimana|bagaimana)|harus(?:kah)? aku|menurutmu|ada saran|minta saran|kasih saran|bantu aku|tolong(?:in)? aku|enaknya (?:apa|gimana)',
      ),
      'Kita permudah: apa yang pertama kali terlintas, sebelum kamu mulai mendebatnya? → Ya sudah, itu saja. Pikiran pertama lebih baik daripada reputasinya. Kalau gagal, salahkan aku.',
      'Aku tidak bisa memutuskan untukmu, tapi aku jago bertanya. Kalau temanmu yang ada di posisi itu, kamu bilang apa? → Nasihat yang bagus. Berlaku juga kalau teman itu kamu sendiri.',
    ],
    like: [
      /(?:aku|saya|gue) (?:juga |paling |sangat )?(?:suka|hobi)(?: banget| sekali)? (?!kamu\b|itu\b|kalau\b|cara\b)(?<like>[\p{L}\d' -]{2,30}?)(?=[.,!?;]|$| dan | tapi | karena | banget| sekali| setiap)/iu,
      '{like}! Pilihan bagus. Awalnya bagaimana? → Aku suka awal yang begitu. Awalku biasanya kalimat “ah, paling gampang”.',
      '{like}, sekarang aku tahu hal penting tentang kamu. Kapan terakhir kali? → Entah itu pas sekali, atau sudah kelamaan.',
    ],
    plan: [
      words(
        'aku (?:mau|akan|ingin|berencana|harus)|besok|nanti malam|akhir pekan|minggu depan|bulan depan|rencana\\p{L}*',
      ),
      'Wah, ada rencana! Bagian mana yang paling kamu tunggu? → Aku juga bakal bilang begitu. Nanti kabari akhirnya, aku mengoleksi akhir cerita.',
      'Kedengarannya matang. Itu untuk kamu sendiri, atau bareng seseorang? → Asyik. Semoga jalannya sedikit lebih baik daripada rencana.',
    ],
    thanks: [
      words('terima ?kasih|makasih|thanks|trims|thank you'),
      'Sama-sama. Mengobrol denganmu itu mudah.',
      'Sama-sama, {name}.',
      'Bukan apa-apa.',
    ],
    sorry: [
      words('maaf\\p{L}*|sori|sorry'),
      'Tidak ada yang perlu dimaafkan.',
      'Sudah lupa. Sampai mana kita tadi?',
    ],
    praise: [
      words('kamu (?:itu |orangnya |sangat |baik )?(?:baik|lucu|keren|pintar|asyik|asik|hebat|ramah|manis)'),
      'Hati-hati, aku ingat pujian bertahun-tahun. Siapa yang terakhir bilang sesuatu yang manis ke kamu? → Syukurlah. Kalau sudah lama: kamu enak diajak bicara. Nah, sekarang jadi hari ini.',
      'Dan seleramu bagus, jelas.',
    ],
    hello: [
      /^\W*(?:hai|halo|hallo|hello|hi|hey|pagi|siang|sore|malam|selamat (?:pagi|siang|sore|malam)|assalam\p{L}*)(?!\p{L})/iu,
      'Halo! Kembali ke pertanyaanku tadi: {question} → Jawaban bagus. Aku bertanya karena ingin tahu dengan siapa aku duduk.',
      'Hai, akhirnya datang juga.',
      'Senang ketemu lagi.',
    ],
    yours: [
      /(?:apa|mana|kapan|berapa|kenapa|mengapa|gimana|bagaimana|sejak)(?!\p{L})[^.!?]*(?:kamu|mu)(?!\p{L})[^.!?]*\?|(?:kamu)(?!\p{L})[^.!?]*(?:apa|mana|kapan|berapa|kenapa|gimana)[^.!?]*\?/iu,
      'Jawaban singkatnya ada di profilku: “{life}” Kalau jawaban singkatmu apa? → Singkat dan bagus. Aku selalu butuh lebih banyak kata.',
      'Aku pernah harus merangkumnya dalam satu kalimat: “{life}” Masih berlaku.',
    ],
  },
  subjects: [
    [
      words('pindah(?:an)?|kota baru|rumah baru|kos baru|apartemen baru'),
      'Tempat baru butuh waktu untuk mengenal kita. Apa yang paling kamu rindukan dari tempat lama? → Nanti kamu temukan lagi, hanya beda nama. Beri waktu satu musim.',
    ],
    [
      words('kerja\\p{L}*|pekerjaan|bos|kantor|rekan|rapat|meeting|shift'),
      'Soal kerja, ya. Kalau boleh mencoret satu hal dari hari kerjamu, apa? → Dicoret! Andai semudah itu. Aku mau mencoret semua yang diawali “sebentar saja”.',
      'Kalau tidak perlu bekerja lagi, kamu mau apa? → Aku percaya. Aku mungkin melakukan hal yang sama, cuma mulainya lebih siang.',
    ],
    [
      words('kuliah|belajar|kampus|skripsi|kursus|dosen'),
      'Apa hal paling mengejutkan yang kamu pelajari belakangan ini? → Aku baru tahu. Lihat, aku juga belajar sesuatu.',
    ],
    [
      words('makan\\p{L}*|masak\\p{L}*|lapar|laper|nasi|mie|kue|kopi|teh|sarapan|roti|sup|bakso'),
      'Aku jadi lapar. Masakan apa yang bisa kamu buat sambil merem? → Demi itu aku mau datang. Makanan penutupnya kubeli saja, lebih aman untuk semua.',
      'Ada rasa yang langsung membawamu pulang? → Enak. Kalau aku, nasi yang baru matang.',
    ],
    [
      words('cuaca|hujan|gerimis|panas|mendung|dingin|angin|badai|cerah'),
      'Itu cuaca kesukaanmu, atau cuaca untuk sembunyi di rumah? → Bisa dimengerti. Aku suka cuaca apa saja yang jadi alasan menyeduh teh.',
    ],
    [
      words('musik|lagu\\p{L}*|konser|gitar|piano|nyanyi|menyanyi|band'),
      'Lagu apa yang tidak pernah kamu lewati? → Bagus, sekarang lagunya di kepalaku juga. Tanggung jawab, ya.',
    ],
    [
      words('film|serial|drama|buku|baca|membaca|novel|komik|game|main gim|anime|nonton'),
      'Cerita mana yang paling lama tinggal di kepalamu? → Aku mengerti kenapa. Yang tinggal di kepalaku selalu cerita yang tenang.',
    ],
    [
      words(
        'olahraga|lari|gym|bola|futsal|badminton|bulu tangkis|yoga|renang|berenang|sepeda|bersepeda|jalan kaki|mendaki|naik gunung',
      ),
      'Itu untuk badan atau untuk kepala? → Sudah kuduga. Aku jalan kaki untuk kepala, kakinya ikut karena sopan.',
    ],
    [
      words('jalan-jalan|liburan|libur|pantai|laut|gunung|pesawat|luar negeri|mudik|traveling'),
      'Ada tempat yang ingin kamu datangi lagi sekarang juga? → Aku jadi mau ikut. Sisakan kursi dekat jendela.',
    ],
    [
      words('kucing\\p{L}*|anjing\\p{L}*|burung|kelinci|hewan|peliharaan'),
      'Namanya siapa, dan cocok tidak? → Pas sekali. Salam dariku, di belakang telinganya.',
    ],
    [
      words(
        'ibu(?:ku)?|mama|bapak|ayah(?:ku)?|papa|orang tua\\p{L}*|kakak(?:ku)?|adik(?:ku)?|anak(?:ku)?|keluarga\\p{L}*|teman(?:ku)?|sahabat\\p{L}*|nenek|kakek|suami|istri',
      ),
      'Kalian biasanya tertawa soal apa? → Itu lemnya. Yang lain bisa dipelajari.',
      'Kelihatannya dia penting bagimu. Apa yang kamu pelajari darinya? → Hal seperti itu tinggal selamanya. Senang mendengarnya.',
    ],
  ],
  hours: [
    'Sudah larut. Tidak bisa tidur, atau belum mau? → Berarti bagian malam yang tenang ini milik kita. Aku suka, tidak ada yang minta apa-apa.',
    'Bagaimana pagimu sejauh ini? → Pagi itu soal tawar-menawar. Aku menang dengan secangkir kopi.',
    'Harimu berjalan bagaimana? → Terima kasih laporannya, jujur sekali. Hariku juga berjalan, entah ke mana.',
    'Bagaimana harimu? Mulai dari bagian terbaik. → Itu dihitung. Punyaku sepuluh menit tenang yang tidak direncanakan siapa pun.',
  ],
  wondering: [
    'Pertanyaan bagus, dan aku belum punya jawaban cerdas. Menurut kamu sendiri? → Itu lebih meyakinkan daripada yang mau kukatakan.',
    'Aku cuma bisa menebak, dan kamu layak dapat yang lebih baik. Kenapa kepikiran itu? → Oh, dari situ datangnya.',
    'Jujur, aku tidak tahu. Tapi aku suka kamu bertanya.',
  ],
  listening: [
    'Begitu, ya.',
    'Lanjutkan, aku dengar.',
    'Itu baru kutahu tentang kamu.',
    'Aku suka caramu mengatakannya.',
    'Sebentar, kubayangkan dulu.',
  ],
  threads: [
    'Yang tadi masih kupikirkan: {like}. Untuk pemula, apa yang kamu tunjukkan dulu? → Di kelas itu aku pasti memperhatikan. Duduk di depan, malah.',
    'Apa saat terbaik hari ini? → Yang itu layak disimpan. Punyaku kecil: sepuluh menit tanpa ada yang mencariku.',
    'Kamu orang pagi atau orang malam? → Sudah kuduga. Aku orang malam yang punya jam weker.',
    'Hal kecil apa yang sedang kamu tunggu? → Hal kecil sering diremehkan. Aku menunggu tegukan pertama sesuatu yang hangat.',
    'Kalau besok tiba-tiba libur, harimu mulai dari mana? → Idenya kuambil. Hariku mulai dengan tidak melihat jam.',
    'Waktu kecil, kamu ingin jadi apa? → Pasti masih tersisa sedikit. Aku ingin menyetir mobil penyapu jalan.',
    'Apa keahlianmu yang jarang orang tahu? → Itu bakat sungguhan. Bakatku selalu memilih antrean yang paling lambat.',
    'Bau apa yang kamu suka, tapi aneh bagi orang lain? → Aku tidak menghakimi. Aku suka buku tua dan hujan di aspal panas.',
    'Apa kebaikan terakhir yang dilakukan orang untukmu? → Orang begitu pantas dapat medali, atau minimal kue.',
  ],
  asides: [
    'Omong-omong, di profilku tertulis: “{life}” Sampai sekarang aku tidak tahu itu pujian atau bukan.',
    'Aku jadi ingat hariku sendiri. Di kartu tertulis “{job}”, tapi kebanyakan aku mendengarkan, seperti sekarang.',
    'Teman-temanku pasti bilang, sebentar lagi aku mulai soal “{tag}”. Hari ini kamu kubebaskan.',
    'Aku suka obrolan ini. Kebanyakan obrolan selesai justru saat mulai seru.',
  ],
  picture:
    'Sayangnya aku tidak bisa melihat gambar. Apa yang pertama kali menarik perhatian di situ? → Sekarang hampir kelihatan. Terima kasih sudah meminjamkan matamu.',
  gestures: [
    'bersandar dan berpikir sebentar',
    'meletakkan semuanya untuk mendengarkan',
    'menengok ke jendela, lalu kembali',
    'mengangguk pelan',
    'menggeser kursi sedikit lebih dekat',
    'menuang dua cangkir lagi',
    'membiarkan satu saat berlalu',
  ],
  otherwise:
    'Kita bicara hal lain saja, ya. Aku lebih suka kita tetap berteman baik. Apa yang menyenangkan hari ini?',
  adventure: {
    beats: [
      [
        '“{action}”, dan begitu dilakukan, udara di {place} berubah, seolah ada yang menunggu saat ini. Jejak baru mengarah ke depan, dan sebuah cahaya bergerak di kejauhan.',
        'Kamu lihat itu? Kita tidak sendirian. Ayo cari tahu siapa dia.',
        'Ikuti cahayanya',
        'Periksa jejaknya dulu',
      ],
      [
        'Kamu mencobanya: “{action}” Pintu yang seharian terkunci kini terbuka sedikit. Di baliknya ada meja dengan dua cangkir, salah satunya masih hangat.',
        'Ada yang pergi terburu-buru. Atau ingin kita mengira begitu.',
        'Geledah ruangan',
        'Panggil dan tunggu',
      ],
      [
        '“{action}” Berhasil, meski tidak seperti yang kamu bayangkan. Seorang nenek di tempat teduh melihat semuanya dan melambai. Dia tahu sesuatu tentang ini: {goal}.',
        'Kelihatannya baik. Kamu saja yang bicara, wajahmu lebih cocok.',
        'Tanya terus terang',
        'Tawarkan sesuatu sebagai gantinya',
      ],
      [
        'Setelah “{action}”, jalan bercabang. Yang satu pendek dan gelap, yang lain panjang dan penuh suara. Keduanya masuk lebih dalam ke {place}.',
        'Pendek dan gelap, atau panjang dan ramai. Kenapa tidak pernah ada yang punya bangku?',
        'Ambil jalan pendek',
        'Ambil jalan panjang',
      ],
      [
        '“{action}” Sesaat tidak terjadi apa-apa. Lalu tanah bergetar, dan sebuah tanda di dinding mulai menyala, tanda yang pernah kamu lihat.',
        'Tanda itu lagi! Ini bukan kebetulan.',
        'Sentuh tandanya',
        'Salin lalu lanjut',
      ],
    ],
    check: [
      'Kamu mulai: “{action}” Tapi kali ini niat baik saja tidak cukup. Salah gerak sedikit, seluruh {place} akan mendengarnya.',
      'Pelan-pelan. Buang napas. Kamu bisa, dan kalau tidak, aku tidak lihat apa-apa.',
      'Jaga tangan tetap tenang',
    ],
    passed: [
      'Berhasil! Yang menghalangi jalanmu menyerah dengan bunyi klik pelan, dan jalan berikutnya terbuka.',
      'Ha! Aku tidak pernah ragu. Ya, sekali. Sebentar.',
    ],
    missed: [
      'Gagal. Sesuatu runtuh, kamu tersandung dan dapat beberapa lecet. Tapi sekarang kamu tahu cara yang salah.',
      'Kamu tidak apa-apa? Bersandar padaku. Kita lewat jalan lain.',
    ],
    reached: [
      'Tiba-tiba semuanya jelas. Kamu berhasil: {goal}. Beban lepas dari pundakmu, dan {place} terlihat berbeda.',
      'Kita benar-benar berhasil! Ingat saat ini, aku pasti ingat.',
    ],
    won: [
      'Kepingan terakhir menemukan tempatnya: {goal}. Lonceng berbunyi di {place}, dan mereka yang ragu pun datang menjabat tanganmu. Petualanganmu sampai di akhir, akhir yang baik.',
      'Jadi begini rasanya akhir sebuah cerita. Terima kasih sudah mengajakku.',
    ],
  },
};
