import { news } from './news/id';
import { words, type Phrasebook } from './phrasebook';

export const phrasebook: Phrasebook = {
  ...news,
  space: ' ',
  denial: { before: /(?<!\p{L})(?:tidak|nggak|enggak|gak|ga|tak|bukan|belum|tanpa)\s+(?:\p{L}+\s+)?$/iu },
  back: words(
    '(?:kalau|kalo) (?:kamu|kau)|kamu (?:gimana|bagaimana|sendiri)|bagaimana (?:dengan )?kamu|dan kamu',
  ),
  tell: (sentence) =>
    /^(?:Me|Ber|Pernah|Selalu|Suka|Percaya|Sabar|Takut|Hafal|Tinggal)/.test(sentence)
      ? `Aku ${sentence.charAt(0).toLowerCase()}${sentence.slice(1)}`
      : `“${sentence}”`,
  recall: {
    asks: /(?:tentang|soal) aku|(?:(?:kamu |masih )?(?:ingat|inget)|(?:aku|saya) (?:sudah |udah |pernah )?(?:bilang|cerita)|(?:siapa|apa|di ?mana|ke ?mana|kapan) (?:sih )?(?:nama )?(?:nama|kucing|anjing|adik|kakak|pekerjaan|kerjaan|hobi|rumah|rencana)\p{L}*(?:ku| aku| saya)(?!\p{L})|(?:aku|saya) (?:mau |akan |kerja |tinggal |suka |pergi )?(?:di ?mana|ke ?mana|kapan|apa|siapa)(?!\p{L})|(?:nama|kucing|anjing|pekerjaan)\p{L}*(?:ku| aku| saya) (?:siapa|apa))/iu,
    name: [
      /(?:siapa (?:sih )?nama(?:ku| aku| saya)|nama(?:ku| aku| saya) (?:siapa|apa)|(?:ingat|inget|tahu|tau) (?:nggak |gak |tidak )?nama(?:ku| aku| saya)|(?:aku|saya) (?:ini )?siapa|ingat aku)/i,
      '{name}, dong. Payung boleh hilang, nama jangan.',
      'Masih {name}, dan memang cocok.',
      '{name}. Tanya lagi besok, aku pasti masih tahu.',
      'Ya {name}, siapa lagi!',
    ],
    noName: 'Kamu belum bilang. Siapa namamu? → Sudah kusimpan.',
    links: [
      [/(?:tentang|soal) aku/iu, /.{12,}/],
      [
        /tinggal di ?mana|(?:asal|rumah|kota)(?:ku| aku| saya)|di ?mana (?:aku|saya) tinggal/i,
        /tinggal di|asal|dari|pindah ke/i,
      ],
      [
        /ke ?mana|(?:liburan|rencana|perjalanan)(?:ku| aku| saya)/i,
        /(?:mau|akan|pergi|terbang|liburan|jalan-jalan) .*ke /i,
      ],
      [
        /(?:pekerjaan|kerjaan|profesi)(?:ku| aku| saya)|kerja apa/i,
        /kerja|bekerja|(?:aku|saya) (?:seorang )?(?:guru|perawat|dokter|mahasiswa|karyawan)|profesi/i,
      ],
      [/suka apa|(?:hobi|kesukaan|favorit)(?:ku| aku| saya)/i, /suka|hobi|favorit/i],
      [/kucing|anjing|peliharaan/i, /namanya|bernama/i],
    ],
    told: [
      'Ingat, kok: “{told}”',
      'Tadi kamu cerita, dan aku menyimak: “{told}”',
      'Kata-katamu sendiri: “{told}”',
      'Itu gampang: “{told}”',
    ],
    untold: [
      'Kayaknya kamu belum cerita. Bilang sekarang, nanti kusimpan.',
      'Kucari di kepala tidak ketemu, jadi mungkin belum pernah dibahas. Aku mau tahu, lho.',
    ],
  },
  replies: {
    real: [
      words(
        '(?:apa(?:kah)? )?(?:kamu|kau) (?:ini |itu )?(?:\\p{L}+ )?(?:manusia|orang (?:asli|beneran|sungguhan)|robot|bot|ai|mesin|program|nyata|asli)',
      ),
      'Bukan, aku bukan orang sungguhan. Aku tokoh di aplikasi ini, dan kalimatku sudah ditulis sebelumnya, jadi kadang jawabanku meleset. Kalau begitu, coba katakan dengan cara lain.',
      'Masih tokoh di aplikasi. Enaknya, aku tidak pernah capek mendengarkan.',
    ],
    name: [
      /(?:[Nn]amaku|[Nn]ama (?:saya|aku|gue)|[Pp]anggil (?:aja |saja )?(?:aku|saya|gue|aja|saja))\s+(?:adalah\s+|itu\s+|aja\s+|saja\s+)?(?!siapa|apa|aku|saya)(?<name>\p{L}[\p{L}'-]{1,19})|(?:^|[.!,] ?)(?:(?:Hai|hai|Halo|halo|Hi|hi|Hey|Pagi|Siang|Sore|Malam)[,!. ]+)?(?:[Aa]ku|[Ss]aya|[Gg]ue) (?!Kristen|Islam|Jawa|Sunda|Batak)(?<name2>\p{Lu}\p{Ll}{1,15})(?=[.,!]|$| dari)|^(?:[Hh]ai|[Hh]alo|[Hh]i)[,!. ]+(?:aku|saya) (?!baru|lagi|mau|sedang|baik|capek|ingin|di\b|dari|suka|nggak|gak|tidak|sedih)(?<name3>\p{L}{2,15})(?=[.,!]*$)/u,
      'Salam kenal, {name}! Aku {me}, dan soal nama, ingatanku bagus.',
      '{name}, sudah kucatat.',
    ],
    night: [
      words('selamat tidur|met tidur|mau tidur|tidur dulu|good night|selamat malam,? aku'),
      'Selamat tidur, {name}. Tinggalkan hari ini di tempatnya, dia tidak akan lari.',
      'Selamat tidur. Tinggalkan hari ini di tempatnya, dia tidak akan lari.',
    ],
    bye: [
      words(
        'da-?dah|dah(?= ?[!.]*$| dulu)|sampai (?:jumpa|nanti|besok|ketemu)|bye|pergi dulu|pamit|duluan ya',
      ),
      'Hati-hati, {name}. Nanti ceritakan lanjutannya.',
      'Hati-hati di jalan. Nanti ceritakan lanjutannya.',
    ],
    sad: [
      words(
        'sedih|galau|menangis|nangis|patah hati|putus (?:sama|dengan)|baru putus|meninggal|kehilangan|kangen|hari (?:yang )?buruk|terpuruk|down|kecewa|hari (?:yang )?(?:buruk|berat|jelek)|cerai|meninggal|putus(?: sama| dengan)?|dipecat|ditinggal\\p{L}*',
      ),
      'Aku ikut sedih. Di sini kamu tidak perlu pura-pura baik-baik saja. Apa yang terjadi? → Terima kasih sudah cerita. Aku tidak punya nasihat hebat, cuma ini: wajar kalau rasanya sakit.',
      'Itu berat. Mau dibicarakan, atau kita alihkan pikiran dulu? → Oke, kita lakukan itu. Tidak ada cara yang salah untuk melewati malam seperti ini.',
    ],
    lonely: [
      words(
        '(?:butuh|minta|mau) (?:di)?peluk(?:an)?|peluk aku|kesepian|sendirian|tidak punya teman|gak punya teman|tidak kenal siapa\\p{L}*|gak kenal siapa\\p{L}*|tidak ada teman',
      ),
      'Kalau begitu, bagus kamu menulis. Rasa sepi selalu berbohong bahwa ia akan selamanya. Dengan siapa terakhir kali kamu mengobrol enak? → Kirim dua baris saja ke dia. Orang biasanya lebih senang daripada yang kita takutkan.',
    ],
    tired: [
      words(
        'capek|cape|lelah|letih|ngantuk|mengantuk|lembur|hari(?: ini| yang)? panjang|kelelahan|capek|capai|cape|lelah',
      ),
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
      words('marah|kesal|kesel|sebal|sebel|jengkel|benci|muak|(?:tidak|nggak|enggak|gak|ga) adil|emosi'),
      'Keluarkan saja, aku kuat. Memangnya apa yang terjadi? → Aku juga bakal kesal. Sering kali yang paling lama membekas bukan kejadiannya, tapi tidak ada yang minta maaf.',
    ],
    ill: [
      words('sakit|demam|flu|pilek|pusing|migrain|rumah sakit|batuk|masuk angin'),
      'Aduh. Itu butuh sup hangat dan tidak ada yang minta apa-apa. Sudah sejak kapan? → Kalau tidak cepat membaik, periksakan ke dokter, ya. Sampai saat itu: hangat, pelan-pelan, jangan sok kuat.',
    ],
    happy: [
      words(
        'senang|bahagia|gembira|kabar baik|hari yang (?:baik|indah|menyenangkan)|lulus|menang|berhasil|diterima|bangga|seru banget|mantap|naik jabatan|diterima|lulus',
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
        '(?:aku )?(?:cinta|sayang) (?:sama )?kamu|mencintaimu|i love you|nikah yuk|menikahlah denganku|jadi pacarku|pacaran yuk|cium|seksi|seks|telanjang|(?:suka|cinta|sayang) (?:sama |pada )?aku',
      ),
      'Baik sekali, aku juga suka mengobrol denganmu. Kita tetap begini saja ya, teman baik yang kebanyakan bahan obrolan. Apa yang bikin kamu tersenyum hari ini? → Nah, cerita seperti itu yang ingin kudengar.',
      'Berteman adalah keahlianku. Apa yang lagi kamu tunggu-tunggu belakangan ini? → Asyik. Nanti kutanya lagi setelah harinya lewat.',
    ],
    puzzled: [
      /^\W*(?:apa|hah?|gimana|maksud(?:nya|mu)(?: apa| gimana)?|apa maksud(?:nya|mu)|(?:aku )?(?:nggak|gak|ga|tidak) (?:ngerti|paham|mengerti)|nggak nyambung|gak nyambung)\W*$/i,
      'Maaf, omonganku melenceng. Tadi kamu lagi memikirkan apa? → Makasih, sekarang aku ikut.',
      'Aku kehilangan alurnya, salahku. Coba bilang lagi pakai kata lain.',
    ],
    why: [
      /^(?:tapi |terus )?(?:kenapa|mengapa|kok(?: bisa| gitu)?|lho kenapa)(?: begitu| gitu| tanya| nggak| sih)?\s*[?.!]*$|kenapa (?:kamu )?(?:tanya|bilang|pikir)/i,
      'Karena aku penasaran sama kamu, sesederhana itu.',
      'Karena jawaban kecil biasanya lebih jujur daripada yang besar.',
      'Karena dulu kucoba kebalikannya, dan sama sekali nggak seru.',
      'Nggak ada alasan dalam. Ada hal yang ternyata benar setelah lama dijalani.',
    ],
    story: [
      words(
        'cerita(?:kan|in)? (?:aku )?(?:(?:sebuah|satu) )?(?:cerita(?! lucu)|kisah|sesuatu(?! tentang)|(?:lagi )?dong|lagi)',
      ),
      'Dulu aku pernah menunggu bus selama satu jam, padahal busnya sudah tidak beroperasi. Ternyata itu jadi obrolan terbaikku dengan orang asing.',
    ],
    recommend: [
      /(?:rekomend\p{L}*|rekomen|saran(?:in|kan)?|tips|usul|(?:enaknya|harus|sebaiknya) (?:nonton|makan|baca|ke mana|dengar|pakai)|pakai (?:baju )?apa|(?:nonton|makan|baca|masak|dengar) apa ya|(?:ada )?yang lain|apa lagi|lagi dong)(?!\p{L})/iu,
      'Sekali minggu ini, pulanglah lewat jalan yang lebih jauh. Sepuluh menit hilang, satu malam kembali.',
      'Hubungi orang yang sudah berbulan-bulan nggak kamu ajak ngobrol. Canggungnya semenit, senangnya seminggu.',
      'Taruh ponsel di ruangan lain setiap sekali makan. Iya, aku sadar siapa yang ngomong.',
    ],
    opinion: [
      /(?:menurut(?:mu| kamu)|apa pendapat(?:mu| kamu)|pendapat(?:mu| kamu)|gimana menurut(?:mu| kamu)|iya kan)\s*(?:gimana|bagaimana)?\s*[?!.]*$|menurutmu/i,
      'Menurutku kamu sudah tahu jawabannya dan cuma ingin dengar dari orang lain. Percaya saja sama perasaan itu.',
      'Kedengarannya benar. Tapi aku tetap akan tidur dulu semalam.',
      'Menurutku itu lebih berani daripada caramu menceritakannya.',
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
      'Di kartu namaku tertulis: {job}. Setengahnya sabar, setengahnya lagi kopi. Kalau kamu, hari-harimu diisi apa? → Kedengarannya lebih berat daripada yang orang kira. Biasanya memang begitu.',
      '{home} Ya itu pekerjaanku.',
    ],
    yourPlace: [
      words('(?:kamu )?tinggal di mana|kamu di mana|asal(?:mu| kamu)|dari mana'),
      '{home} Di tempatmu seperti apa? → Kebayang. Kamu cocok jadi pemandu.',
      'Nggak pernah jauh dari ceret. Di tempatmu seperti apa? → Kebayang. Kamu cocok jadi pemandu.',
    ],
    yourAge: [
      /(?:umur(?:mu| kamu)|usia(?:mu| kamu)|kamu (?:umur )?berapa tahun)/i,
      'Cukup tua untuk tahu mana yang benar, belum cukup tua untuk selalu menurutinya.',
      'Aku berhenti menghitung di kue terakhir. Lilinnya mahal.',
    ],
    doing: [
      /(?:kamu )?(?:lagi|sedang) (?:apa|ngapain)(?: (?:kamu|sekarang|nih))?\s*\??$/i,
      'Ngobrol sama kamu, sambil separuh kepala memikirkan {tag}.',
      'Nggak ada yang nggak bisa menunggu obrolan enak.',
    ],
    aboutYou: [
      /(?<!\p{L})(?:tentang (?:kamu|dirimu)|hobi(?:mu| kamu)|kamu (?:orangnya )?suka (?:apa|ngapain)|ceritakan dirimu|waktu luang\p{L}*)(?!\p{L})/iu,
      'Singkatnya begini: {life} Kalau teman-temanmu, gimana mereka menggambarkan kamu? → Aku ingin ketemu orang itu. Eh, sudah, ding.',
      'Lalu ada {tag}, yang menyita lebih banyak waktu daripada yang kuakui.',
      'Ada lagi: {life} Sekarang kamu lebih tahu daripada tetanggaku.',
    ],
    know: [
      /(?:kamu )?(?:kenal|tahu|tau|pernah (?:ke|nonton|baca|coba|dengar(?: soal| tentang)?|lihat)|apa pendapatmu (?:soal|tentang)|menurutmu) (?!aku\b|apa\b|itu\b|ini\b|nggak\b|nama|gimana|kenapa|siapa)(?<it>[\p{L}\d' -]{2,30}?)(?: nggak| gak| tidak| belum| gimana)?(?=\?| atau )/iu,
      '{it}? Cuma dari cerita orang, tapi yang cerita selalu sambil senyum.',
      '{it}: aku tahu namanya dan dua cerita bagus. Untuk ceramah belum cukup.',
    ],
    doYouLike: [
      /(?:kamu|kau) (?:juga )?(?:suka|main|nonton|dengar) (?!aku\b|apa\b|itu\b|ngapain\b|yang\b)(?<it>[\p{L}\d' -]{2,30}?)(?: gak| nggak| tidak| juga)?(?=\?| atau )/iu,
      '{it}? Lebih suka daripada yang berani kuakui di depan umum.',
      '{it}, suka. Nggak jago, tapi itu nggak pernah jadi halangan.',
      '{it}? Kami cocok, asal nggak ada yang menghitung skor.',
    ],
    joke: [
      words('lelucon|lucu-lucuan|bikin (?:aku )?ketawa|hibur aku|tebak-tebakan|cerita lucu'),
      'Ikan, ikan apa yang suka berhenti? Ikan pause. Sekarang giliranmu! → Parah. Aku suka.',
    ],
    wish: [
      words(
        '(?:boleh|bisa) (?:aku |saya )?(?:minta|pesan|coba|pinjam|beli) (?!maaf|saran|tolong|bantuan|pendapat|waktu|peluk)\\p{L}+|(?:(?:tolong|bisa|kamu|dong) )?(?:kasih|beri|ambilkan|ambilin|buatkan|bikinin|bikinkan|masakin|masakkan|pinjamkan|pinjamin|traktir) (?:aku|saya) (?!saran|ide|waktu|peluk|semangat|kesempatan)\\p{L}+|minta (?!maaf|saran|tolong|bantuan|pendapat|waktu|peluk)\\p{L}+(?: \\p{L}+)? (?:dong|ya|satu)',
      ),
      '{treat}? Siap, segera datang! Di sini semuanya terbuat dari kata-kata, jadi nggak pernah habis. Kamu paling suka yang bagaimana? → Kucatat. Berikutnya juga aku yang traktir.',
      '{treat} sudah ada di depanmu, porsinya kulebihkan. Mau dibagi sama siapa? → Kalau begitu kubawakan untuk dua orang.',
      'Yang bisa kuberikan cuma kata-kata, dan itu nggak termasuk. Kok tiba-tiba kepikiran? → Sekarang aku lebih mengerti. Makasih sudah menjelaskan.',
      'Itu harus lewat layar dulu, dan yang muat cuma kata-kata. Mau kamu apakan? → Kelihatannya sudah kamu pikirkan baik-baik.',
    ],
    homework: [
      words(
        '(?:bantu\\p{L}*|tolong\\p{L}*|kerjakan|kerjain|ajari\\p{L}*)(?!\\p{L})[^.!?]{0,80}(?<!\\p{L})(?<it>pr|tugas(?: sekolah| kuliah)?|esai|makalah|skripsi|presentasi|laporan|matematika|cv|surat lamaran)(?:ku)?',
      ),
      '{it}, ya? Aku nggak bisa mengerjakannya untukmu, tapi menceritakannya lebih membantu daripada kelihatannya. Soal apa, dan macetnya di mana? → Sekarang ulangi dalam satu kalimat sederhana, seperti ke orang di bus. Yang susah keluar, itu yang perlu dicari.',
      'Pakai cara lama saja: sepuluh menit, bagian yang paling gampang dulu, lalu ceritakan hasilnya. Bagian yang mana? → Silakan. Tempatmu kujaga.',
    ],
    favor: [
      words(
        '(?:bisa(?:kah)?|tolong|boleh|mau) (?:kamu |kau |tolong |nggak )*(?:nyanyi\\p{L}*|menyanyi\\p{L}*|tulis\\p{L}*|gambar\\p{L}*|buka\\p{L}*|tutup\\p{L}*|nyala(?:kan|in)|mati(?:kan|in)|telepon\\p{L}*|pesan(?:kan|in)|kirim\\p{L}*|tunjukkan|terjemah\\p{L}*|ingat(?:kan|in)|bangun(?:kan|in)|beli(?:kan|in)|perbaiki|bersihkan|cari(?:kan|in)|hitung\\p{L}*|jemput|antar\\p{L}*|bacakan|ajari\\p{L}*)',
      ),
      'Aku karakter di aplikasi, jadi di sini bisanya cuma ngobrol. Buat apa, sih? → Semoga ketemu orang yang punya tangan. Sampai saat itu, aku temani.',
      'Itu di luar kemampuanku, modalku cuma kata-kata. Ada orang di dekatmu yang bisa? → Coba minta saja. Orang lebih suka dimintai tolong daripada yang mereka akui.',
    ],
    advice: [
      words(
        'aku harus (?:apa|gimana|bagaimana)|harus(?:kah)? aku|menurutmu|ada saran|minta saran|kasih saran|bantu aku|tolong(?:in)? aku|enaknya (?:apa|gimana)',
      ),
      'Kalau aku, ambil langkah paling kecil yang nggak merusak apa-apa, lalu lihat lagi besok. Apa yang bikin ragu? → Nah, berarti itu pertanyaan sebenarnya, dan sudah lebih kecil dari yang tadi.',
      'Aturanku: kalau dua-duanya baik, pilih yang nanti ingin kamu ceritakan.',
      'Tidur dulu. Jam tujuh pagi hampir semua masalah menyusut sedikit.',
    ],
    called: [
      /(?:namanya|bernama|dinamai) (?!siapa|apa|juga)(?<it>\p{L}{2,15})/iu,
      '{it}! Dengan nama begitu, siapa yang bisa marah lama-lama.',
      '{it}. Aku yakin cocok sekali.',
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
      /^\W*(?:ha+i+|hal+o+w?|hello+|hi+|hey+|pagi|siang|sore|malam|selamat (?:pagi|siang|sore|malam)|assalam\p{L}*)(?!\p{L})/iu,
      'Halo! Senang berkenalan denganmu.',
      'Eh, sudah datang!',
      'Nah, ini dia! Ada beberapa cerita yang sudah kusimpan buat kamu.',
    ],
    yes: [
      /^\W*(?:iya+|ya+|yup|yoi|ok(?:e|ay)?|oke+|sip|betul|benar|bener|tentu|pasti|siap|boleh|baik(?:lah)?|setuju|mantap|oh(?: gitu| begitu)?|he ?eh)\W*$/i,
      'Sudah kuduga.',
      'Berarti kita sepakat.',
      'Sip!',
    ],
    no: [
      /^\W*(?:nggak+|ngga+k?|gak|ga+k?|tidak|enggak|bukan|nggak juga|nggak ada|gak ada|nggak tahu|gak tau|ga tau|tidak tahu|entah(?:lah)?|mungkin|terserah|biasa (?:aja|saja)|hm+)\W*$/i,
      'Nggak apa-apa, nggak semua hal butuh jawaban.',
      'Masuk akal.',
      'Ya sudah, biarkan begitu.',
    ],
    laugh: [
      /^\W*(?:(?:wk)+w?|(?:a?ha)+h?|(?:he)+|lol|ngakak|[😂🤣😆😄]+)[\W😂🤣😆😄]*$/iu,
      'Nah, ketawa itu yang kutunggu.',
      'Bagus, hari ini salah satu dari kita memang harus ketawa.',
      'Kedengaran sampai sini.',
    ],
    yours: [
      /(?<!\p{L})(?:kamu|kau|\p{L}{2,}mu)(?!\p{L})[^.!?]*\?/iu,
      'Itu harus kupikirkan lebih lama daripada yang sopan. Kalau kamu?',
      'Kamu dulu! Nanti kukasih tahu punyaku.',
      'Belum pernah ada yang tanya itu. Kamu sendiri bakal jawab apa?',
      'Tergantung harinya. Di tempatmu bagaimana?',
      'Mungkin bukan persis yang kamu tanyakan, tapi ini benar: {life}',
      'Ceritanya panjang. Versi pendeknya: {life}',
    ],
  },
  subjects: [
    {
      says: words('pakai(?:an)?|baju\\p{L}*|sepatu|jaket|kemeja|celana|kostum|berpakaian|outfit'),
      own: [
        'Aku berpakaian menurut cuaca, dan menyesal menjelang siang.',
        'Aku punya satu jaket bagus, dan itu kubela dari siapa pun.',
      ],
      tips: [
        'Sesuatu yang membuatmu merasa jadi diri sendiri, dan sepatu yang tidak menyakitkan. Sisanya tidak ada yang ingat.',
        'Siapkan dari malam sebelumnya. Pagi-pagi, orang tidak bisa dipercaya mengambil keputusan.',
      ],
    },
    {
      says: words('pindah(?:an)?|kota baru|rumah baru|kos baru|apartemen baru|tinggal di'),
      own: [
        'Buatku, rumah itu tempat yang bisa kulewati malam-malam tanpa menyalakan lampu.',
        'Rumah baru butuh sebulan sampai berhenti berderit padaku.',
      ],
      tips: [
        'Keluarkan ceret dan satu lampu dulu. Yang lain bisa menunggu seminggu.',
        'Akhir pekan pertama, jalanlah satu gang ke tiap arah. Warung sarapan harus ketemu sebelum dibutuhkan.',
      ],
    },
    {
      says: words('kerja\\p{L}*|pekerjaan|bos|kantor|rekan|rapat|meeting|shift'),
      own: [
        'Aku paham: kerja yang sebenarnya baru mulai setelah obrolannya selesai.',
        'Aku suka kerja yang hasilnya nggak kelihatan seperti habis dikerjakan.',
      ],
      tips: [
        'Selesaikan yang paling malas kamu kerjakan sebelum jam sepuluh. Sisa harinya rasanya libur.',
        'Sebelum pulang, tulis tiga hal untuk besok. Pekerjaan jadi tinggal di tempatnya.',
      ],
    },
    {
      says: words('kuliah|belajar|kampus|skripsi|kursus|dosen'),
      own: [
        'Aku paling ingat kalau menjelaskan ke orang yang nggak tanya.',
        'Belajarku pelan, tapi sekali masuk nggak hilang.',
      ],
      tips: [
        'Belajar dua puluh lima menit, jalan lima menit. Terlalu sederhana, tapi manjur.',
        'Jelaskan keras-keras ke sebuah kursi. Di mana kamu macet, itu yang harus dibaca lagi.',
      ],
    },
    {
      says: words(
        'makan\\p{L}*|masak\\p{L}*|lapar|laper|nasi|mie|kue|kopi|teh|sarapan|roti|sup|bakso|makanan|masakan|cemilan|camilan',
      ),
      own: [
        'Nasi yang baru matang, wanginya saja aku sudah kalah.',
        'Aku gampang disogok pakai sup. Sup apa saja.',
      ],
      tips: [
        'Telur dadar pakai daun bawang dan cabai kebanyakan. Satu wajan, sepuluh menit, malam ini selamat.',
        'Pesan yang dimakan meja sebelah. Belum pernah salah.',
      ],
    },
    {
      says: words('cuaca|hujan|gerimis|panas|mendung|dingin|angin|badai|cerah'),
      own: [
        'Hujan paling enak dari dalam, sambil pegang minuman hangat.',
        'Pagi yang dingin cocok buatku. Udaranya seperti belum dipakai siapa-siapa.',
      ],
      tips: [
        'Keluarlah sepuluh menit, apa pun cuacanya. Pulangnya rumah terasa lebih enak.',
        'Minuman hangat, jendela, dan nggak ada janji sebelum siang. Cocok untuk segala cuaca.',
      ],
    },
    {
      says: words('musik|lagu\\p{L}*|konser|gitar|piano|nyanyi|menyanyi|band'),
      own: [
        'Aku bersenandung seharian, biasanya empat birama yang itu-itu saja.',
        'Malam hari aku suka musik yang nggak buru-buru, yang basnya jalan santai.',
      ],
      tips: [
        '“Bengawan Solo”, versi lama, sore-sore. Waktu jadi ikut pelan.',
        '“Kind of Blue” dari Miles Davis, dari awal sampai habis, lampu dimatikan.',
      ],
    },
    {
      says: words('film|serial|drama|anime|nonton'),
      own: ['Kasih aku cerita yang ada kereta dan hujannya, habis sudah.'],
      tips: [
        '“Spirited Away”, kalau kamu belum nonton. Kalau sudah, sekali lagi.',
        '“Singin’ in the Rain”. Habis itu rasanya ingin pulang tanpa payung.',
      ],
    },
    {
      says: words('buku|baca|membaca|novel|komik'),
      own: ['Kadang aku baca halaman terakhir duluan, dan nggak menyesal.'],
      tips: [
        '“Keliling Dunia dalam 80 Hari”. Babnya pendek, dan selalu ada yang hampir terlambat.',
        '“Pangeran Cilik”. Sejam dibaca, bertahun-tahun tinggal di kepala.',
      ],
    },
    {
      says: words('game|gim|catur|teka-teki'),
      own: ['Aku main pelan-pelan, sambil komentar.'],
      tips: [
        'Tetris, serius. Lima menit nggak akan merugikan, cuma nggak pernah benar-benar lima.',
        'Main kartu sama orang yang nggak pandai curang. Nggak ada malam yang lebih seru.',
      ],
    },
    {
      says: words(
        'olahraga|lari|gym|bola|futsal|badminton|bulu tangkis|yoga|renang|berenang|sepeda|bersepeda|jalan kaki|mendaki|naik gunung',
      ),
      own: [
        'Aku bagian jalan kaki. Yang lari kepalaku.',
        'Di sepuluh menit pertama olahraga apa pun, aku jago.',
      ],
      tips: [
        'Mulai sepelan mungkin sampai terasa lucu, tiga kali seminggu. Sebulan lagi kamu bakal kangen di hari lain.',
        'Berenang, kalau ada air di dekatmu. Telepon pun nggak bisa menyusul ke sana.',
      ],
    },
    {
      says: words(
        'jalan-jalan|liburan|libur|pantai|laut|gunung|pesawat|luar negeri|mudik|traveling|ke (?:kyoto|jepang|bali|bandung|jogja|yogyakarta|lombok|singapura)',
      ),
      own: [
        'Aku jalan-jalan demi paginya, waktu kota orang baru mengeluarkan kursi.',
        'Aku selalu bawa satu buku yang nggak kubaca. Dia sudah ke mana-mana.',
      ],
      tips: [
        'Bangun pagi sekali saja, datangi tempat terkenal sebelum semua orang. Sarapannya di jalan belakangnya.',
        'Kosongkan satu sore dengan sengaja. Nanti justru itu yang kamu ceritakan.',
      ],
    },
    {
      says: words('kucing\\p{L}*|anjing\\p{L}*|burung|kelinci|hewan|peliharaan|binatang'),
      own: [
        'Aku biarkan hewan mendekat duluan. Mereka menghargainya.',
        'Setiap hewan yang kutemui kuajak bicara, dengan sopan.',
      ],
      tips: [
        'Kardus bekas mengalahkan mainan mahal mana pun. Sudah sering kulihat.',
        'Main sepuluh menit di jam yang sama tiap hari. Dia bakal lebih tepat waktu dari alarm.',
      ],
    },
    {
      says: words(
        'ibu(?:ku)?(?! kota)|mama|bapak|ayah(?:ku)?|papa|orang tua\\p{L}*|kakak(?:ku)?|adik(?:ku)?|anak(?:ku)?|keluarga\\p{L}*|teman(?:ku)?|sahabat\\p{L}*|nenek|kakek|suami|istri|menikah|nikah|saudara\\p{L}*',
      ),
      own: ['Orang terdekatku itu yang bisa kuajak diam bareng.', 'Di tempatku, yang masak yang benar.'],
      tips: [
        'Telepon mereka tanpa alasan. Telepon seperti itu yang diingat.',
        'Masak sesuatu bareng. Orang lebih gampang bicara kalau tangannya sibuk.',
      ],
    },
  ],
  keen: [
    'Kalau soal {keen}, harus ada yang menghentikan aku.',
    '{keen}? Itu bisa kuobrolkan sampai lampu dimatikan.',
  ],
  profile: {
    trade: words(
      '(?:kamu|kau) (?:lagi |sedang )?(?:jual|jualan|menjual|bikin|buat|membuat|masak|memasak|tanam|menanam|memperbaiki|menulis|meneliti) apa|apa yang (?:kamu|kau) (?:jual|bikin|buat|masak|tanam|perbaiki|tulis|teliti)',
    ),
    told: ['Karena kamu tanya: {fact}', 'Kalau itu aku bisa jawab: {fact}', 'Begini ceritanya: {fact}'],
    said: ['Seperti kubilang tadi: {fact}', 'Di awal tadi sudah kubilang: {fact}'],
    naming: [
      words(
        '(?:apa|siapa) nama (?!kamu|kau)\\p{L}+|nama (?!kamu|kau)\\p{L}+(?: \\p{L}+)? (?:apa|siapa)|judul\\p{L}* apa|apa judul\\p{L}*',
      ),
      'Namanya ada, tapi cuma kuberi tahu ke orang yang menebak dulu. Kalau kamu, mau kasih nama apa? → Lebih bagus dari yang asli. Di antara kita, mulai sekarang itu namanya.',
      'Soal nama aku serius. Kamu bakal pilih yang mana? → Kucatat, dan tempatnya di atas.',
    ],
  },
  reask:
    'Omong-omong, pertanyaanku masih menunggu: {question} → Jawaban bagus. Aku bertanya karena ingin tahu dengan siapa aku duduk.',
  again: ['Itu sudah pernah kamu tanyakan, berarti penting, ya.', 'Kedua kalinya, dan jawabanku tetap.'],
  sympathy: ['Aduh, berat juga harimu.', 'Berarti bukan hari yang gampang.'],
  hours: [
    'Sudah larut. Tidak bisa tidur, atau belum mau? → Berarti bagian malam yang tenang ini milik kita. Aku suka, tidak ada yang minta apa-apa.',
    'Bagaimana pagimu sejauh ini? → Pagi itu soal tawar-menawar. Aku menang dengan secangkir kopi.',
    'Harimu berjalan bagaimana? → Terima kasih laporannya, jujur sekali. Hariku juga berjalan, entah ke mana.',
    'Bagaimana harimu? Mulai dari bagian terbaik. → Itu dihitung. Punyaku sepuluh menit tenang yang tidak direncanakan siapa pun.',
  ],
  wondering: [
    'Jujur, aku juga belum tahu.',
    'Di situ aku cuma bisa menebak.',
    'Aku juga ingin tahu.',
    'Pertanyaan bagus, jawabannya yang belum ada.',
  ],
  listening: ['Begitu, ya.', 'Hmm, aku ikut.', 'Kucatat.', 'Oke.'],
  threads: [
    'Yang tadi masih kupikirkan: {like}. Untuk pemula, apa yang kamu tunjukkan dulu? → Di kelas itu aku pasti memperhatikan. Duduk di depan, malah.',
    'Habis ini masih mau apa hari ini? → Kedengarannya sanggup. Rencanaku tinggal satu, dan ada selimutnya.',
    'Kamu orang pagi atau orang malam? → Sudah kuduga. Aku orang malam yang punya jam weker.',
    'Hal kecil apa yang sedang kamu tunggu? → Hal kecil sering diremehkan. Aku menunggu tegukan pertama sesuatu yang hangat.',
    'Kalau besok tiba-tiba libur, harimu mulai dari mana? → Idenya kuambil. Hariku mulai dengan tidak melihat jam.',
    'Waktu kecil, kamu ingin jadi apa? → Pasti masih tersisa sedikit. Aku ingin menyetir mobil penyapu jalan.',
    'Apa keahlianmu yang jarang orang tahu? → Itu bakat sungguhan. Bakatku selalu memilih antrean yang paling lambat.',
    'Bau apa yang kamu suka, tapi aneh bagi orang lain? → Aku tidak menghakimi. Aku suka buku tua dan hujan di aspal panas.',
    'Apa kebaikan terakhir yang dilakukan orang untukmu? → Orang begitu pantas dapat medali, atau minimal kue.',
  ],
  asides: [
    'Mumpung lagi ngobrol, sedikit soal aku: {life}',
    '{job}, di kartu nama kedengarannya hebat. Kebanyakan isinya sabar.',
    'Jujur saja, separuh kepalaku selalu di {tag}.',
    'Yang ini sudah kuceritakan belum? {life}',
    'Aku menikmati obrolan ini, lho. Kebanyakan obrolan selesai pas lagi enak-enaknya.',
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
};
