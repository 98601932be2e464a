/*
 * Supplies the Indonesian patterns and replies for reacting to personal news in a chat message,
 * typed by the same News contract as the other languages' data. Entries in sorrows, joys and
 * moments start with a pattern and continue with two replies; gentle, bright, cheers and deepen
 * are bare reply lists, and aside recognises a change of subject. Formal and colloquial forms
 * stand side by side, such as tidak, nggak and gak, so both registers reach the same reply. PET
 * and CLOSE are joined into longer patterns as text while the module loads. Choosing an entry and
 * a reply is left to whoever imports news.
 */
import { words, type News } from '../phrasebook';

/**
 * Regex source in two parts: the animal, then an optional ending that is either attached (ku, nya)
 * or a separate pronoun with its own leading space. The ending matters because the loss pattern
 * expects a space right after PET: "kucingku mati" would fail at ku without it. In "kucing saya
 * sudah mati" the ending takes " saya", so only "sudah " uses up one of the three filler words
 * allowed before mati. New animals belong in the first group, where they gain all the endings at
 * once. The joys entry adds an optional " baru", and moments passes PET to words() unchanged.
 */
const PET =
  '(?:kucing|anjing|hamster|kelinci|burung|ikan|kura-kura|peliharaan)(?:ku|nya| (?:aku|saya|gue|kami))?';
/**
 * People close to the speaker, with the same optional endings as PET, so ibuku, ibunya and "ibu
 * saya" are covered by one listed word. It feeds the bereavement and illness entries in sorrows,
 * which differ in how far apart person and event may be: three filler words before meninggal, five
 * before rumah sakit and the like. "ayah saya sudah lama meninggal" takes " saya" as the ending,
 * then two fillers, then meninggal. Fillers are letters followed by a space, so a comma or a digit
 * in between stops the match. The family entries in moments keep separate lists, which must be
 * extended on their own.
 */
const CLOSE =
  '(?:ibu|mama|mamah|bapak|ayah|papa|nenek|kakek|oma|opa|kakak|adik|tante|om|paman|bibi|sepupu|istri|suami|anak|teman|sahabat|tetangga|pacar|mertua)(?:ku|nya| (?:aku|saya|gue|kami))?';

/**
 * Groups are not exclusive: "tidak lulus" fits a sorrows pattern, yet its lulus alone also fits
 * one in joys, so a reader of this data cannot treat a joys match as proof of good news. In the
 * drinks entry ngopi, kafe and kedai lie outside (?<it>...), leaving that group unset when they
 * match; its replies therefore must not use {it}, while the food replies can. The travel regex has
 * no i flag, so "mau ke Bali" matches and "mau ke pasar" does not. Aside also matches mid-message
 * after punctuation and a space, as in "Oke, btw", and its lookahead stops "oh ya" matching inside
 * "oh yang".
 */
export const news: News = {
  sorrows: [
    [
      words(
        `disuntik mati|${PET} (?:\\p{L}+ ){0,3}(?:mati|meninggal|tiada|hilang|kabur|ditabrak|tertabrak)|(?:mengubur|kehilangan|kangen) ${PET}`,
      ),
      'Ya ampun, aku ikut sedih. Rumah jadi sepi sekali tanpa dia. Seperti apa dia dulu?',
      'Turut sedih, ya. Itu bukan “cuma hewan”, itu keluarga. Sudah berapa lama kalian bersama?',
    ],
    [
      words(
        `${CLOSE} (?:\\p{L}+ ){0,3}(?:meninggal|wafat|berpulang|tiada|nggak ada lagi|tidak ada lagi)|pemakaman|melayat|tahlilan|kehilangan ${CLOSE}`,
      ),
      'Turut berduka cita, ya. Tidak ada kalimat yang pas, jadi aku temani saja dulu di sini. Seperti apa orangnya?',
      'Aku ikut sedih. Tempat itu tidak bisa diisi siapa pun. Apa yang paling sering teringat?',
    ],
    [
      words(
        `${CLOSE} (?:\\p{L}+ ){0,5}(?:rumah sakit|kanker|sakit|operasi|dioperasi|stroke|demensia|dirawat|opname|masuk rs|jatuh)|didiagnosis|diagnosis`,
      ),
      'Pasti kepikiran seharian. Apa kata dokternya?',
      'Semoga lekas membaik. Bagian menunggunya memang paling berat. Ada yang membantu kamu mengurus semuanya?',
    ],
    [
      words(
        'putus(?: sama| dengan)?|diputusin|diselingkuhi\\p{L}*|selingkuh|cerai|bercerai|ditinggal(?:kan|in)?|pisah(?: sama| dengan)?',
      ),
      'Aduh, aku ikut sedih. Rasanya seperti lantai hilang, walau sudah terasa dari jauh. Sekarang bagaimana perasaanmu?',
      'Itu sakit, dan tidak ada jalan pintasnya. Sudah cerita ke siapa saja?',
    ],
    [
      words(
        'dipecat|di-?phk|kena phk|kehilangan pekerjaan|(?:tidak|nggak|gak|ga|enggak) (?:diterima|dapat kerja|lolos|kepilih)|ditolak',
      ),
      'Itu perih, tapi bukan penentu siapa kamu, walau hari ini rasanya begitu. Mereka bilang apa?',
      'Padahal kamu sudah berharap. Sekarang butuh apa dulu, rencana atau teman mengeluh?',
    ],
    [
      words('gagal|(?:tidak|nggak|gak|ga|enggak) lulus|remedial|mengulang ujian'),
      'Aduh, padahal usahanya sudah begitu. Ada kesempatan sekali lagi?',
      'Pahit, ya. Bagian mana yang paling susah?',
    ],
    [
      words(
        'bertengkar|berantem|ribut (?:sama|dengan)|cekcok|dibentak\\p{L}*|dimarah\\p{L}+|dibohongi\\p{L}*|didiamkan|didiemin|(?:tidak|nggak|gak) (?:ngomong|bicara) lagi',
      ),
      'Yang begitu bisa terasa di badan seharian. Awalnya soal apa?',
      'Tidak enak sekali. Apa yang paling ingin kamu buat mereka mengerti?',
    ],
    [
      words(
        'kecelakaan|jatuh dari|terpeleset|kepleset|patah (?:tulang|tangan|kaki)|keseleo|terkilir|tabrakan',
      ),
      'Astaga! Kamu tidak apa-apa?',
      'Pasti kaget. Ada yang merawatmu?',
    ],
    [
      words(
        '(?:kecurian|dicuri|kecopetan|dicopet|kemalingan|dirampok)|(?:dompet|hp|ponsel|kunci|paspor|tas|cincin|ktp)(?:ku|nya)? (?:\\p{L}+ )?(?:hilang|ketinggalan|jatuh)|(?:hp|ponsel|laptop|mobil|motor|sepeda|komputer|printer|kulkas|mesin cuci|ac)(?:ku|nya)? (?:\\p{L}+ )?(?:rusak|mati|mogok|pecah|eror|error)',
      ),
      'Aduh, kenapa harus itu. Masih ada yang bisa diselamatkan?',
      'Benar-benar tidak ada yang butuh itu. Habis ini bagaimana?',
    ],
    [
      words(
        '(?:hari|minggu|malam|pagi|bulan|tahun)(?: ini| yang)? (?:paling |benar-benar |sangat )?(?:buruk|berat|jelek|kacau|parah|sial|menyebalkan)|apes',
      ),
      'Kalau begitu duduk dulu, bagian yang itu sudah lewat. Apa yang pertama kali kacau?',
      'Ada hari yang memang begitu. Kapan yang paling berat?',
    ],
    [
      words(
        '(?:tidak|nggak|gak|ga|enggak|susah|sulit) (?:bisa )?tidur|insomnia|begadang terus|terjaga semalaman|kurang tidur',
      ),
      'Kalau tidak bisa tidur, pikiran apa pun jadi dua kali lebih besar. Apa yang berputar terus di kepala?',
      'Malamnya jadi panjang. Ada satu hal yang mengganjal, atau semuanya sekaligus?',
    ],
    [
      words(
        '(?:tidak|nggak|gak|ga) (?:punya uang|sanggup bayar|bisa bayar|ada uang)|utang\\p{L}*|hutang\\p{L}*|bokek|tagihan\\p{L}*|sewa(?:nya)? naik',
      ),
      'Urusan uang suka ikut duduk di meja makan. Ada yang harus beres minggu ini?',
      'Itu membebani semua yang lain juga. Mana yang paling mendesak?',
    ],
    [
      words(
        'dibatalkan|dibatalin|batal\\p{L}*|(?:lupa|melupakan) ulang tahunku|(?:tidak|nggak|gak) diajak|di-?ghosting|dicuekin|diabaikan|(?:cuma )?di-?read',
      ),
      'Nyesek, ya. Sudah ditunggu-tunggu, ternyata begitu. Mereka bilang kenapa?',
      'Kamu pantas diperlakukan lebih baik. Apa yang tadinya paling kamu tunggu?',
    ],
  ],
  joys: [
    [
      words(
        '(?:dapat|dapet|diterima|keterima) (?:\\p{L}+ )?(?:kerja|kerjaan|pekerjaan|kerjaannya|pekerjaannya|proyek|kontrak|tawaran)(?:nya)?|naik (?:jabatan|gaji|pangkat)|(?:aku|saya|gue) (?:di|ke)terima',
      ),
      'Kamu dapat! Selamat! Apa yang pertama kali kamu lakukan waktu dengar kabarnya?',
      'Nah, mereka tahu orang bagus kalau melihatnya. Kapan mulainya?',
    ],
    [
      words('lulus|wisuda|lolos|dapat sim|ijazah'),
      'Lulus! Malam-malam itu terbayar. Siapa saja yang sudah tahu?',
      'Selamat! Kepala sudah ringan, mau apa dulu sekarang?',
    ],
    [
      words(
        'dilamar|melamar (?:aku|dia)|tunangan|bertunangan|(?:mau|akan|bakal) (?:me)?nikah|pernikahan\\p{L}*|lamaran',
      ),
      'Kabar yang indah, selamat! Bagaimana ceritanya?',
      'Wah, senangnya! Apa yang paling kamu tunggu?',
    ],
    [
      words(
        'hamil|bayi(?:nya)? (?:sudah )?lahir|lahiran|melahirkan|(?:jadi|punya) (?:keponakan|ponakan|tante|om|cucu)(?: baru)?',
      ),
      'Satu manusia baru! Selamat! Semua sehat?',
      'Wah, kabar besar! Bagaimana kamu tahunya?',
    ],
    [
      words(
        '(?:dapat|beli|nemu|menemukan) (?:rumah|kos|kosan|kontrakan|apartemen)|kunci rumah(?:nya)?|rumah (?:baru|sendiri)',
      ),
      'Pintu sendiri, kunci sendiri! Apa yang pertama masuk?',
      'Selamat! Apa yang membuatmu yakin, ini dia tempatnya?',
    ],
    [
      words(`(?:adopsi|mengadopsi|punya|pelihara|memelihara|dapat) ${PET}(?: baru)?`),
      'Ih, senangnya! Si kecil namanya siapa?',
      'Anggota keluarga baru! Sekarang siapa yang berkuasa di rumah?',
    ],
    [
      words('(?:aku|saya|gue|hari ini) ulang tahun|ulang tahunku|genap \\d\\d'),
      'Selamat ulang tahun! Semoga ada yang mengurus kuenya. Dirayakan bagaimana?',
      'Semoga tahun ini baik padamu! Ulang tahun yang enak itu seperti apa buatmu?',
    ],
    [
      words(
        '(?:pesan|beli|dapat|booking) (?:tiket|hotel|penginapan)\\p{L}*|mulai (?:libur|cuti)|(?:lagi|sudah|udah|akhirnya) (?:libur|cuti|liburan)',
      ),
      'Nah, itu layak dihitung mundur! Apa yang paling kamu tunggu?',
      'Asyik! Apa isi kopermu yang tidak akan ditebak siapa pun?',
    ],
    [
      words(
        '(?:aku|saya|kami|kita|gue|akhirnya) (?:\\p{L}+ )?(?:menang|juara|berhasil|selesai|kelar)|rekor|juara (?:satu|dua|tiga|\\d)|finis',
      ),
      'Kamu benar-benar melakukannya! Bagaimana rasanya setelah jadi nyata?',
      'Ini pantas dirayakan dengan joget kecil. Bagian mana yang paling berat?',
    ],
    [
      words(
        '(?:hasil(?:nya)?|tes(?:nya)?) (?:negatif|bagus|baik|aman)|sudah (?:sembuh|sehat|membaik|boleh pulang)|udah sembuh|baikan',
      ),
      'Lega sekali! Tarik napas, lalu keluarkan sampai habis. Bagaimana kamu merayakannya?',
      'Syukurlah. Siapa yang pertama kamu kabari?',
    ],
    [
      words(
        'dipuji|(?:bangga|memuji|muji) (?:sama |dengan |pada )?(?:aku|ku)|bilang (?:kerja|hasil|masakan)\\p{L}* (?:bagus|hebat|enak)',
      ),
      'Memang pantas! Persisnya mereka bilang apa? Aku mau dengar setiap katanya.',
      'Simpan itu untuk hari hujan. Kamu sendiri paling bangga pada bagian mana?',
    ],
  ],
  gentle: [
    'Tentu. Cerita lagi kalau mau, aku tidak buru-buru.',
    'Yang seperti itu tinggal lama di hati. Apa yang paling sering kamu ingat?',
    'Aku di sini, dan ceritanya tidak harus rapi.',
    'Apa yang bisa membuat malam ini sedikit lebih ringan?',
    'Siapa yang ada di dekatmu belakangan ini?',
    'Terima kasih sudah cerita ke aku.',
    'Pelan-pelan saja. Apa yang menolong waktu rasanya datang lagi?',
  ],
  bright: [
    'Pantas kamu tersenyum. Siapa berikutnya yang akan dengar?',
    'Makin lama makin bagus ceritanya. Apa lagi?',
    'Aku jadi ikut senang. Apa yang pertama terlintas waktu itu?',
    'Nikmati dulu, saat begini jarang datang. Mau dirayakan bagaimana?',
  ],
  cheers: ['Selamat dulu, yang pertama!', 'Wah, senangnya!', 'Itu kabar bagus, lho.'],
  moments: [
    [
      words(
        'gosong|tumpah|jatuhin|lupa|kelupaan|ketinggalan|salah (?:naik|kirim|orang|kereta|nomor|jurusan)|kesiangan|ketiduran|ups|kebakar',
      ),
      'Orang paling hebat pun pernah begitu. Masih bisa diselamatkan?',
      'Selamat datang di klub. Ada yang lihat?',
    ],
    [
      words('ulang tahun(?:nya)?|kado|hadiah|kasih apa'),
      'Ini layak dipikirkan! Apa yang biasanya bikin dia tersenyum?',
      'Kado terbaik itu yang menunjukkan kita mendengarkan. Belakangan dia menyebut apa?',
    ],
    [
      words(
        '(?<it>lasagna|piza|pizza|pasta|spageti|sup|soto|rendang|bakso|nasi goreng|mie goreng|mie ayam|gado-gado|sate|gulai|opor|sambal|kue|roti|martabak|pempek|rawon|burger|sushi|ramen|telur dadar|ayam goreng|pisang goreng|taco|es krim|cokelat|kentang goreng|donat)',
      ),
      '{it}! Pilihan bagus. Siapa yang kebagian?',
      '{it}, wanginya sampai sini. Pakai resep keluarga, atau pakai perasaan?',
    ],
    [
      words('masak\\p{L}*|memasak|makan\\p{L}*|sarapan|dapur|resep|lapar|laper|goreng'),
      'Makanan banyak bercerita soal satu hari. Ada apa di meja?',
      'Aku jadi lapar. Apa yang bisa kamu masak sambil merem?',
    ],
    [
      words('(?<it>kopi|teh|cappuccino)|ngopi|kafe|kedai'),
      'Secangkir yang enak menyelamatkan separuh hari. Kamu suka yang bagaimana?',
      'Itu untuk bangun, atau untuk menit tenang di sekitarnya?',
    ],
    [
      words('mampir|berkunjung|main ke (?:rumah|sini|kosan)|tamu|menginap|nginap|nginep|datang ke rumah'),
      'Rumah jadi ramai! Mau melakukan apa bersama mereka?',
      'Tamu mengubah bunyi sebuah rumah. Kamu lebih suka waktu mereka datang, atau waktu mereka pulang?',
    ],
    [
      words(
        'hari pertama|mulai (?:hari|besok|senin|selasa|rabu|kamis|jumat|minggu depan|kerja|masuk)|(?:kerja|kerjaan|sekolah|kantor|tim) baru',
      ),
      'Hari pertama punya deg-degannya sendiri. Apa yang sudah kamu tahu soal itu?',
      'Awal yang baru! Hari pertama seperti apa yang akan kamu sebut bagus?',
    ],
    [
      words('bos(?:nya|ku)?|atasan(?:nya|ku)?|manajer(?:nya|ku)?|kepala toko'),
      'Atasan itu setengah dari pekerjaan. Bagaimana kalian berdua?',
      'Lama-lama dibaca seperti cuaca. Kalau lagi hari baik, orangnya bagaimana?',
    ],
    [
      words('rekan(?:ku)?|teman (?:kantor|kerja)|tim(?:ku)?'),
      'Kerja itu akhirnya soal orangnya. Siapa yang kamu suka di sana?',
      'Rekan kerja itu keluarga yang tidak dipilih. Ada yang bisa bikin kamu ketawa?',
    ],
    [
      words('rapat|meeting|email|laporan|presentasi|kantor|kerja\\p{L}*|bekerja|shift|lembur|deadline'),
      'Urusan kerja, ya. Jujur, bagian mana yang kamu suka?',
      'Ada hari waktu kerjaan yang mengerjakan kita. Hari ini kamu diminta apa?',
    ],
    [
      words('kuliah|belajar|kampus|skripsi|tugas|dosen|kelas|kursus|ujian|sekolah'),
      'Apa yang dulu membawamu ke bidang itu?',
      'Belajar makan banyak tempat di kepala. Bagian mana yang gampang masuk?',
    ],
    [
      words(
        'pindah\\p{L}*|kos(?:an)?(?:ku)?|kontrakan|apartemen|tinggal (?:di|sama|dengan)|kamar(?:ku)?|rumah(?:ku)?',
      ),
      'Kalau ada tamu, apa yang pertama kamu tunjukkan di sana?',
      'Tempat butuh waktu untuk mengenal penghuninya. Kapan mulai terasa seperti rumah?',
    ],
    [
      words('kebun|berkebun|tanaman\\p{L}*|bunga|tomat|balkon|cabai|pohon'),
      'Sekarang yang paling subur yang mana?',
      'Aku kagum pada orang yang bisa menjaga yang hidup tetap hidup. Kamu ajak bicara juga?',
    ],
    [
      words('hujan|gerimis|cerah|mendung|panas(?: banget| sekali)|badai|banjir|cuaca|berkabut|dingin|angin'),
      'Itu cuaca kesukaanmu, atau cuma kamu tahan-tahan?',
      'Di tempatmu, orang biasanya ngapain kalau cuacanya begini?',
    ],
    [
      words('konser|lagu|musik|album|band|playlist|gitar|piano|biola|nyanyi|menyanyi|drum'),
      'Musik! Belakangan apa yang kamu putar terus?',
      'Ada bunyi yang tinggal bertahun-tahun. Awal ketemunya bagaimana?',
    ],
    [
      words('film|serial|episode|netflix|drakor|drama|bioskop|nonton|menonton|anime'),
      'Itu bakal kamu tonton dua kali?',
      'Jangan bocorkan akhirnya, tapi: bikin kamu tidur lebih malam dari rencana?',
    ],
    [
      words('buku|novel|baca|membaca|toko buku|perpustakaan|komik|penulis'),
      'Buku itu teman yang baik. Kamu lemah pada cerita seperti apa?',
      'Kamu baca halaman terakhir dulu? Aku tidak akan bilang siapa-siapa.',
    ],
    [
      words('game|gim|main (?:catur|kartu|ps|ml|mobile legends)|playstation|catur|puzzle|mabar'),
      'Kamu main untuk menang, atau untuk ramai-ramainya?',
      '“Sekali lagi”, lalu tahu-tahu jam tiga pagi. Apa serunya buatmu?',
    ],
    [
      words(
        'gym|lari|jogging|olahraga|yoga|renang|berenang|futsal|sepak bola|badminton|bulu tangkis|tenis|sepeda|bersepeda|mendaki|naik gunung|latihan',
      ),
      'Habis itu rasanya seperti pahlawan, atau seperti karpet?',
      'Hebat! Itu buat badan, atau buat kepala?',
    ],
    [
      words('jalan kaki|jalan sore|taman|hutan|pantai|danau|sungai|gunung|laut|di luar'),
      'Kedengarannya seperti udara segar untuk kepala. Ada tempat favorit?',
      'Di jalan tadi, apa yang kamu lihat sementara orang lain lewat begitu saja?',
    ],
    [
      /(?<!\p{L})(?:[Jj]alan-jalan|[Ll]iburan|perjalanan|pesawat|luar negeri|mudik|[Tt]erbang ke|traveling|wisata|(?:pergi|berangkat|mau|akan|bakal) ke \p{Lu}\p{L}+)(?!\p{L})/u,
      'Perjalanan mulai dari pikiran pertama tentangnya. Apa yang menarikmu ke sana?',
      'Apa yang selalu kamu bawa dan tidak pernah terpakai?',
    ],
    [
      words(PET),
      'Di rumah yang sebenarnya berkuasa siapa, kamu atau dia?',
      'Hewan punya pendapat. Kalau ada maunya, dia bagaimana?',
    ],
    [
      words('anak(?:ku|-anak|-anakku| (?:aku|saya|kami))|si kecil|putri(?:ku)?|putra(?:ku)?'),
      'Mereka bikin rumah tidak pernah tidur. Lagi suka apa sekarang?',
      'Belakangan ini, mereka bikin kamu ketawa soal apa?',
    ],
    [
      words('kakak(?:ku)?|adik(?:ku)?|abang(?:ku)?|sepupu(?:ku)?|saudara(?:ku)?|ponakan|keponakan(?:ku)?'),
      'Kalian mirip, atau malah kebalikannya?',
      'Tidak ada yang mengenalmu selama itu. Sering ketemu?',
    ],
    [
      words(
        'ibu(?:ku)?|mama(?:ku)?|bapak(?:ku)?|ayah(?:ku)?|papa(?:ku)?|orang ?tua(?:ku)?|nenek(?:ku)?|kakek(?:ku)?|keluarga(?:ku)?',
      ),
      'Keluarga itu cerita panjang. Apa yang kamu warisi dari mereka?',
      'Di meja makan keluargamu, obrolannya selalu soal apa?',
    ],
    [
      words('teman(?:ku|-teman|-temanku)?|sahabat(?:ku)?|teman sekamar|tetangga(?:ku)?'),
      'Dulu kenalnya bagaimana?',
      'Kalau lagi bareng, kalian ngapain?',
    ],
    [
      words(
        'beli|membeli|belanja|pesan|checkout|diskon|(?:sepatu|hp|jaket|baju|mobil|motor|sepeda|laptop) baru',
      ),
      'Itu direncanakan, atau dia loncat sendiri ke keranjang?',
      'Barang baru maunya dipamerkan. Apa yang kamu suka darinya?',
    ],
    [
      words(
        'bersih-bersih|beres-beres|cuci (?:baju|piring)|nyuci|mencuci|setrika|menyetrika|menyapu|nyapu|mengepel|ngepel|cucian',
      ),
      'Harus ada yang jadi pahlawan. Apa lagi yang tersisa di daftarnya?',
      'Itu dikerjakan sambil dengar musik, atau dengan tekad bulat?',
    ],
    [
      words(
        'gambar|menggambar|melukis|lukisan|merajut|menjahit|jahit|foto|memotret|kerajinan|menulis|nulis|keramik',
      ),
      'Membuat sesuatu dengan tangan sendiri, aku suka. Sekarang lagi bikin apa?',
      'Itu kamu perlihatkan ke orang, atau buat kamu saja?',
    ],
    [
      words('bus|kereta|krl|mrt|macet|angkot|ojek|menyetir|nyetir|parkir|telat|terlambat|halte'),
      'Berapa lama kamu di jalan?',
      'Di jalan orang kelihatan aslinya. Hari ini kamu lihat apa?',
    ],
    [
      words('dokter gigi|dokter|janji temu|periksa|kontrol|cek kesehatan|puskesmas|klinik'),
      'Tidak ada yang suka, tapi semua lega sesudahnya. Masih nanti, atau sudah lewat?',
      'Itu bikin gugup, atau cuma bosan di ruang tunggu?',
    ],
    [
      words('pesta|perayaan|syukuran|bakar-bakar|reuni|arisan|kondangan|kumpul(?:-kumpul)?|bukber'),
      'Siapa saja yang datang?',
      'Kamu yang di tengah keramaian, atau yang ngobrol panjang di dapur?',
    ],
    [
      words('akhir pekan|hari libur|libur|sabtu|minggu pagi|tidak ada rencana|nggak ada rencana'),
      'Hari libur yang enak buatmu seperti apa?',
      'Ada rencana, atau dengan bangga tidak ada?',
    ],
    [
      words('mimpi(?:in)?|bermimpi|mimpi buruk'),
      'Mimpi itu tempat yang aneh. Apa yang masih tersisa darinya?',
      'Waktu bangun, apa yang pertama kamu pikirkan?',
    ],
  ],
  deepen: [
    'Cerita sedikit lagi, aku ingin gambarannya benar.',
    'Bagaimana awalnya bisa begitu?',
    'Lanjut, aku suka arah ceritanya.',
    'Dan buat kamu sendiri rasanya bagaimana?',
    'Itu baru kutahu tentang kamu. Apa lagi yang perlu kutahu?',
    'Masa? Terus?',
    'Pasti ada cerita di balik itu.',
    'Nah, sekarang aku penasaran.',
    'Sudah setengah kebayang. Apa lagi yang ada di gambarnya?',
    'Aku menyimak.',
    'Itu kabar baik, atau kabar buruk?',
    'Kenapa tiba-tiba teringat itu?',
  ],
  aside:
    /(?:^|[.!,] )(?:omong-omong|ngomong-ngomong|btw|by the way|oh iya|oh ya|eh iya|ganti topik|soal lain|lain cerita|anyway|sudahlah|udahlah)(?!\p{L})/iu,
};
