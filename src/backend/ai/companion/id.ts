/*
 * Holds the Indonesian wording of a chat companion as one data object: patterns that sort what a
 * person typed, and the lines a reply is built from. The patterns come first and pick out names,
 * likes, requests, greetings, questions and worries, several of them capturing the matched word in
 * a named group. The texts under sayings then carry slots in braces, such as {name}, {treat} or
 * {like}, for words of that kind. Nothing here runs a conversation or keeps state between calls;
 * apart from the words calls made while the object is built, the only logic is the small tell
 * function.
 */
import { words, type Phrasebook } from './phrasebook';

/**
 * Group names and brace slots are contracts with whatever reads this object, so renaming one
 * breaks matching or filling without a syntax error. Braces with a bar hold two wordings, casual
 * first and formal second, as in {Aku|Saya}; spacing belongs inside, so Menurut{mu| Anda} gives
 * "Menurutmu" or "Menurut Anda". Patterns passed to words are string literals, hence the doubled
 * backslashes. The name pattern has no i flag on purpose of its name2 branch: "Aku Rina." yields
 * Rina, while "aku capek." fails because \p{Lu} needs a capital. Each recall.links pair puts the
 * question pattern before the statement pattern.
 */
export const phrasebook: Phrasebook = {
  space: ' ',
  back: words(
    '(?:kalau|kalo) (?:kamu|kau)|kamu (?:gimana|bagaimana|sendiri)|bagaimana (?:dengan )?kamu|dan kamu',
  ),
  // Turns a subjectless sentence into a first-person one by putting "Aku" in front and lowercasing
  // just the first character, so names later in the sentence keep their capitals: "Suka kopi."
  // becomes "Aku suka kopi." The test is case-sensitive and anchored at the start, and it matches
  // prefixes rather than whole words, which lets Me and Ber cover verbs such as "Membaca" and
  // "Bermain". A sentence with another opening, a lowercase first letter or no text at all gives
  // undefined, so callers must handle that result before using it as a string.
  tell: (sentence) =>
    /^(?:Me|Ber|Pernah|Selalu|Suka|Percaya|Sabar|Takut|Hafal|Tinggal)/.test(sentence)
      ? `Aku ${sentence.charAt(0).toLowerCase()}${sentence.slice(1)}`
      : undefined,
  real: words(
    '(?:apa(?:kah)? )?(?:kamu|kau) (?:ini |itu )?(?:\\p{L}+ )?(?:manusia|orang (?:asli|beneran|sungguhan)|robot|bot|ai|mesin|program|nyata|asli)',
  ),
  name: /(?:[Nn]amaku|[Nn]ama (?:saya|aku|gue)|[Pp]anggil (?:aja |saja )?(?:aku|saya|gue|aja|saja))\s+(?:adalah\s+|itu\s+|aja\s+|saja\s+)?(?!siapa|apa|aku|saya)(?<name>\p{L}[\p{L}'-]{1,19})|(?:^|[.!,] ?)(?:(?:Hai|hai|Halo|halo|Hi|hi|Hey|Pagi|Siang|Sore|Malam)[,!. ]+)?(?:[Aa]ku|[Ss]aya|[Gg]ue) (?!Kristen|Islam|Jawa|Sunda|Batak)(?<name2>\p{Lu}\p{Ll}{1,15})(?=[.,!]|$| dari)|^(?:[Hh]ai|[Hh]alo|[Hh]i)[,!. ]+(?:aku|saya) (?!baru|lagi|mau|sedang|baik|capek|ingin|di\b|dari|suka|nggak|gak|tidak|sedih)(?<name3>\p{L}{2,15})(?=[.,!]*$)/u,
  called: /(?:namanya|bernama|dinamai) (?!siapa|apa|juga)(?<it>\p{L}{2,15})/iu,
  like: /(?:aku|saya|gue) (?:juga |paling |sangat )?(?:suka|hobi)(?: banget| sekali)? (?!kamu\b|itu\b|kalau\b|cara\b)(?<like>[\p{L}\d' -]{2,30}?)(?=[.,!?;]|$| dan | tapi | karena | banget| sekali| setiap)/iu,
  wish: words(
    '(?:boleh|bisa) (?:aku |saya )?(?:minta|pesan|coba|pinjam|beli) (?!maaf|saran|tolong|bantuan|pendapat|waktu|peluk)\\p{L}+|(?:(?:tolong|bisa|kamu|dong) )?(?:kasih|beri|ambilkan|ambilin|buatkan|bikinin|bikinkan|masakin|masakkan|pinjamkan|pinjamin|traktir) (?:aku|saya) (?!saran|ide|waktu|peluk|semangat|kesempatan)\\p{L}+|minta (?!maaf|saran|tolong|bantuan|pendapat|waktu|peluk)\\p{L}+(?: \\p{L}+)? (?:dong|ya|satu)',
  ),
  favor: words(
    '(?:bisa(?:kah)?|tolong|boleh|mau) (?:kamu |kau |tolong |nggak )*(?:nyanyi\\p{L}*|menyanyi\\p{L}*|tulis\\p{L}*|gambar\\p{L}*|buka\\p{L}*|tutup\\p{L}*|nyala(?:kan|in)|mati(?:kan|in)|telepon\\p{L}*|pesan(?:kan|in)|kirim\\p{L}*|tunjukkan|terjemah\\p{L}*|ingat(?:kan|in)|bangun(?:kan|in)|beli(?:kan|in)|perbaiki|bersihkan|cari(?:kan|in)|hitung\\p{L}*|jemput|antar\\p{L}*|bacakan|ajari\\p{L}*)',
  ),
  greets:
    /^(?:hai+|halo+|hallo|hi+|hei|hey|selamat (?:pagi|siang|sore|malam)|pagi|siang|sore|malam|assalam\S*|permisi)(?=[,!. ]|$)(?! (?:ini|itu|tadi|hari))/iu,
  thanks:
    /^(?:\p{L}+,? ){0,2}(?:makasih|makasi|terima ?kasih|thanks|thx|trims|tengkyu|tq)(?: \p{L}+){0,5}[ !.:)]*$/iu,
  leaves:
    /(?<!\p{L})(?:dadah?|bye+|daah|sampai (?:jumpa|ketemu|nanti|besok|lain kali)|selamat (?:tidur|malam)|met (?:tidur|bobo)|(?:aku|saya|gue)? ?(?:pamit|pergi|tidur|cabut|off)(?: dulu)(?: ya)?|aku harus pergi)[ ,!.:)]*\p{L}{0,12}[ !.:)]*$/iu,
  open: words(
    'apa(?! (?:kamu|kau|kalian|ada|bisa|pernah|masih|sudah))|apaan|siapa|(?:di |ke |dari ?)?mana|kapan|kenapa|mengapa|bagaimana|gimana|berapa|ngapain',
  ),
  tip: words('tips?|saran\\p{L}*|rekomen\\p{L}*'),
  ever: /pernah/iu,
  more: /^(?:(?:terus|oke?|hm+|mm+|haha|wkwk\p{L}*|iya|ya|nggak|gak|enggak),? )*(?:(?:satu|ada|yang|cerita|kasih) (?:\p{L}+ )?lagi|lagi(?: dong| donk)?[?!. ]*$|(?:ada )?yang lain|ada (?:ide|saran) lain|(?:itu |udah |sudah )?(?:nggak|gak|ga|tidak|enggak) (?:berhasil|mempan|jalan|ngaruh|cocok)|(?:udah|sudah) (?:pernah )?(?:coba|dicoba)|tapi (?:jangan|bukan|nggak|gak|ga|tanpa)|jangan )/iu,
  ailing:
    /sakit|lemas|lesu|nggak gerak|dokter hewan|muntah|pincang|racun|beracun|bahaya|berbahaya|nggak mau makan|gak mau makan|ga mau makan|tidak mau makan|(?:nggak|gak|ga|tidak|belum) (?:mau )?makan|menelan|ketelan|berdarah|obat|diare|mencret/iu,
  treats: [
    words(
      '(?<it>lasagna|piza|pizza|pasta|spageti|sup|soto|rendang|bakso|nasi goreng|mie goreng|mie ayam|gado-gado|sate|gulai|opor|sambal|kue|roti|martabak|pempek|rawon|burger|sushi|ramen|telur dadar|ayam goreng|pisang goreng|taco|es krim|cokelat|kentang goreng|donat)',
    ),
    words('(?<it>kopi|teh|cappuccino)|ngopi|kafe|kedai'),
  ],
  lost: words('meninggal|wafat|almarhum(?:ah)?|pemakaman|berpulang'),
  naming: words(
    '(?:apa|siapa) nama (?!kamu|kau)\\p{L}+|nama (?!kamu|kau)\\p{L}+(?: \\p{L}+)? (?:apa|siapa)|judul\\p{L}* apa|apa judul\\p{L}*',
  ),
  others: [
    words('kucing\\p{L}*|anjing\\p{L}*|burung|kelinci|hewan|peliharaan|binatang'),
    words(
      'ibu(?:ku)?(?! kota)|mama|bapak|ayah(?:ku)?|papa|orang tua\\p{L}*|kakak(?:ku)?|adik(?:ku)?|anak(?:ku)?|keluarga\\p{L}*|teman(?:ku)?|sahabat\\p{L}*|nenek|kakek|suami|istri|menikah|nikah|saudara\\p{L}*',
    ),
  ],
  recall: {
    asks: /(?:tentang|soal) aku|(?:(?:kamu |masih )?(?:ingat|inget)|(?:aku|saya) (?:sudah |udah |pernah )?(?:bilang|cerita)|(?:siapa|apa|di ?mana|ke ?mana|kapan) (?:sih )?(?:nama )?(?:nama|kucing|anjing|adik|kakak|pekerjaan|kerjaan|hobi|rumah|rencana)\p{L}*(?:ku| aku| saya)(?!\p{L})|(?:aku|saya) (?:mau |akan |kerja |tinggal |suka |pergi )?(?:di ?mana|ke ?mana|kapan|apa|siapa)(?!\p{L})|(?:nama|kucing|anjing|pekerjaan)\p{L}*(?:ku| aku| saya) (?:siapa|apa))/iu,
    name: /(?:siapa (?:sih )?nama(?:ku| aku| saya)|nama(?:ku| aku| saya) (?:siapa|apa)|(?:ingat|inget|tahu|tau) (?:nggak |gak |tidak )?nama(?:ku| aku| saya)|(?:aku|saya) (?:ini )?siapa|ingat aku)/i,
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
  },
  sayings: {
    met: ['{name}! Enak ya, sekarang ada namanya. Aku {me}.', '{name}, sip. Yang ini nggak akan lupa.'],
    me: ['Aku {me}.'],
    job: ['{job}, itu kerjaanku.', '{job}, suka dukanya sekalian.'],
    traits: ['{traits}: ya begitulah aku.'],
    tag: ['Sama {tag}, kalau lagi ada waktu.'],
    known: [
      '{name}, dong. Payung boleh hilang, nama jangan.',
      'Masih {name}. Cocok banget soalnya.',
      '{name}. Besok tanya lagi, aku masih tahu.',
    ],
    noName: 'Kamu belum bilang. Siapa namamu? → Nah, sekarang aku tahu.',
    told: [
      'Aku ingat: “{told}”',
      'Tadi kamu sudah cerita, dan aku dengar: “{told}”',
      'Pakai kata-katamu sendiri: “{told}”',
    ],
    untold: [
      'Kayaknya itu belum kamu ceritakan. Bilang sekarang, nanti kusimpan.',
      'Itu nggak ketemu di kepalaku, mungkin memang belum pernah dibahas. Tapi aku pengen tahu.',
    ],
    wish: [
      '{treat}, segera datang! Di sini semua terbuat dari kata-kata, jadi nggak pernah habis. Kamu suka yang gimana? → Dicatat. Ronde berikutnya juga dari aku.',
      '{treat}? Sudah di depanmu, porsinya kubanyakin. Mau dibagi sama siapa? → Oke, kubawakan buat dua orang.',
    ],
    favor: [
      'Aku cuma karakter di aplikasi, yang bisa kukasih cuma kata-kata. Buat apa memangnya? → Semoga cepat ada orang yang punya tangan. Sementara itu kutemani ngobrol.',
      'Itu di luar kemampuanku, modalku cuma kata-kata. Ada orang di dekatmu yang bisa? → Coba minta tolong. Orang biasanya lebih senang daripada kelihatannya.',
    ],
    naming: [
      'Belum pernah dikasih nama, dipanggil “hei” saja nengok. Menurutmu siapa? → Deal. Dia langsung kelihatan bangga.',
      'Itu masih kami perdebatkan. Ada usul? → Lebih bagus dari semua usulku.',
    ],
    picture:
      'Sayangnya aku nggak bisa lihat foto. Ceritain dong: apa yang pertama kelihatan? → Nah, sekarang hampir kebayang. Makasih sudah meminjamkan matamu.',
    again: ['Itu sudah pernah kamu tanya, berarti penting.', 'Kedua kalinya, dan jawabanku tetap.'],
    sympathy: ['Duh, kedengarannya berat.', 'Hari yang nggak gampang, ya.'],
    cheers: ['Wah, kabar baik dulu!', 'Asyik, senang dengarnya!'],
    taken: {
      news: [
        '{piece}? {Serius|Sungguh}?',
        '{Eh, bentar|Sebentar}, {piece}?',
        'Lho, {piece}?',
        '{Hah|Oh}, {piece}?',
        '{piece}? Oh ya?',
        '{piece}? {Ceritain|Ceritakan} dari awal, ya.',
      ],
      glad: [
        '{piece}? {Aku|Saya} ikut senang.',
        'Wah, {piece}?',
        '{Yang bener|Benarkah}, {piece}?',
        '{piece}? Sayang {aku nggak lihat wajahmu|saya tidak melihat wajah Anda} waktu itu.',
        '{piece}? {Aku|Saya} jadi senyum-senyum sendiri.',
        '{piece}? {Paling senang di bagian mana|Bagian mana yang paling menyenangkan}?',
        '{piece}? {Jangan ada yang kelewat, ya, ceritanya|Tolong ceritakan semuanya, jangan ada yang terlewat}.',
        '{piece}? {Makasih udah cerita ke aku|Terima kasih sudah bercerita kepada saya}.',
        '{piece}? Ini harus dirayakan, minimal pakai gorengan.',
        '{piece}? {Aku|Saya} tepuk tangan dari sini.',
      ],
      trouble: [
        '{piece}? Aduh.',
        'Ya ampun, {piece}?',
        'Yah, {piece}?',
        '{piece}? {Kasihan banget kamu|Saya ikut merasakannya}.',
        '{piece}? {Aku juga bakal|Saya juga akan} pusing.',
        '{piece}? Sekarang {kamu gimana|Anda bagaimana}?',
        '{piece}? {Aku di pihakmu|Saya di pihak Anda}.',
        '{piece}? {Keluarin aja|Keluarkan saja} semua unek-uneknya.',
        '{piece}? {Sini, aku temenin|Mari, saya temani}.',
        '{piece}? {Pengin bikinin kamu|Ingin rasanya membuatkan Anda} teh hangat.',
      ],
      funny: [
        '{piece}? Ada-ada {aja|saja}.',
        'Astaga, {piece}?',
        '{Wkwk|Haha}, {piece}?',
        '{piece}? Siapa {sih yang kepikiran begitu|yang bisa terpikir begitu}?',
        '{piece}? Coba ulang, pelan-pelan.',
        '{piece}? {Aku nggak|Saya tidak} siap dengar yang ini.',
        '{piece}? Kok {kamu ngomongnya santai banget|Anda mengatakannya santai sekali}.',
        '{piece}? {Udah, aku nyerah|Sudah, saya menyerah}.',
        '{piece}? Besok {aku pasti masih ketawa|saya pasti masih tertawa}.',
        '{piece}? {Bentar, aku ketawa|Sebentar, saya tertawa} dulu.',
      ],
    },
    neutral: [
      'Oh ya? {Ceritain dong|Ceritakan lagi}.',
      'Lho, kok bisa?',
      'Hmm, {lanjut dong|silakan lanjut}.',
      'Serius? Terus {gimana|bagaimana}?',
      'Hmm, jadi {pengen|ingin} tahu lebih banyak.',
      'Oh, {gimana|bagaimana} ceritanya?',
      'Eh, baru tahu. {Terusin dong|Silakan diteruskan}.',
      'Oh, {gitu? Kenapa tuh|begitu? Kenapa, ya}?',
      'Hmm, {coba dari awal deh|coba ceritakan dari awal}.',
      'Iya? {Aku dengerin nih|Saya dengarkan}.',
      'Eh, {yang lengkap dong ceritanya|ceritakan yang lengkap, ya}.',
      '{Hmm, cerita dikit lagi dong.|Hmm, boleh cerita sedikit lagi?}',
    ],
    unknown: [
      'Nah, itu rahasia. Punyanya cuma satu, jadi disayang-sayang.',
      'Nggak tahu, tapi nggak tahunya penuh percaya diri.',
      'Jawabannya sudah di ujung lidah, eh, putar balik.',
      'Sudah pernah tanya ke diri sendiri. Dijawab: hmm.',
      'Di kepala cuma ada jangkrik, dan jangkriknya juga bingung.',
      'Kalau dikarang, nanti yang percaya duluan malah yang ngarang.',
      'Lagi pasang senyum misterius, nih. Pegal juga ternyata.',
      'Ada tiga jawaban di kepala, dan mereka masih musyawarah.',
      'Yang tahu cuma cicak di dinding, dan dia diam-diam merayap.',
      'Itu tersimpan di kaleng biskuit, di bawah benang jahit.',
      'Kalau diceritakan, pipi jadi merah. Ini saja sudah mulai.',
      'Waduh, otak bagian itu lagi makan siang.',
      'Biar ada misterinya sedikit. Selebihnya sudah terlalu gampang ditebak.',
      'Jujur, gelap. Senternya juga entah di mana.',
      'Kalau ini sinetron, sekarang kameranya zoom tiga kali.',
      'Jawabannya "anu". Sesudah "anu", sepi.',
      'Menyerah, deh. Bendera putihnya pakai serbet dapur.',
      'Yang itu biar terbungkus saja, seperti lemper. Lebih rapi.',
    ],
    wondering: [
      'Jujur, aku nggak tahu. Ada tebakan?',
      'Wah, nggak tahu. Kenapa tanya itu?',
      'Aku kurang yakin. Menurut{mu| Anda} gimana?',
      'Yang itu aku nggak tahu. Jadi ikut penasaran.',
    ],
    either: [
      '{one}. {other} cuma kalau darurat.',
      '{one}, nggak pakai mikir.',
      'Hari ini {one}. Besok boleh nego.',
    ],
    myself: [
      'Pertanyaan bagus, belum pernah kepikiran. Kalau {kamu|Anda}?',
      'Hmm, susah dijawab. Kalau {kamu|Anda} gimana?',
      'Harus mikir dulu. Kalau {kamu|Anda}?',
      'Tergantung harinya. Kalau {kamu|Anda}?',
    ],
    aside: [
      'Bentar, kuingat-ingat. Yang muncul ini:',
      'Yang pertama keingat:',
      'Ada satu yang masih sering kuceritain:',
      'Semacam ini?',
      'Mundur dikit ya ceritanya.',
    ],
    andyou: ['Kalau kamu?', 'Kamu gimana?'],
    deeds: [
      'Aku lihat. Lagi mikir apa? → Berarti kita mikir hal yang sama. Aku di sebelahmu.',
      'Pelan-pelan. Aku gak jauh kok.',
      'Coba lihat. Hm. Menarik.',
      'Oh. Ini agak mengubah keadaan.',
      'Oke. Terus kita ngapain? → Siap. Aku jaga belakang.',
      'Aku lihatin aja, gak ngomong apa-apa.',
    ],
    noted: [
      'Oh, gitu. Makasih udah cerita.',
      'Oke, baru tahu.',
      'Ah, paham.',
      'Masuk akal.',
      'Iya juga ya.',
      'Oh, begitu.',
    ],
    liking: [
      '{like}! Awalnya bagaimana? → Aku suka awal yang begitu. Awalku biasanya kalimat “ah, gampang”.',
      '{like}, kucatat. Kapan terakhir kali? → Entah itu pas sekali, atau sudah kelamaan.',
    ],
    reask: 'Pertanyaanku masih berlaku, lho: {question}',
    tips: {
      travelplan: [
        'Sekali saja bangun pagi-pagi, datangi tempat yang semua orang datangi, sebelum mereka. Lalu sarapan satu gang di belakangnya.',
        'Kosongkan satu sore dengan sengaja. Biasanya justru itu yang diceritakan nanti.',
      ],
      jobsearch: [
        'Siapkan satu cerita pendek tentang hal yang berhasil kamu kerjakan, tarik napas sebelum menjawab, dan tanyakan satu hal yang benar-benar ingin kamu tahu.',
      ],
      examfear: [
        'Jelaskan keras-keras ke kursi. Bagian yang macet itu yang dibaca lagi, sisanya kamu sudah bisa.',
      ],
      film: [
        '«Laskar Pelangi» kalau mau hangat, «Knives Out» kalau mau ikut menebak.',
        '«Ada Apa dengan Cinta?» buat nostalgia, atau «The Grand Budapest Hotel» buat yang cantik dan cepat.',
      ],
      book: [
        '«Bumi Manusia», pelan-pelan saja, satu bab semalam.',
        '«Filosofi Kopi»: ceritanya pendek, cocok buat di kereta.',
      ],
      music: [
        'Chrisye waktu hujan, Nina Simone waktu harus bangun.',
        '«Here Comes the Sun» pagi-pagi, terus Ismail Marzuki kalau sudah sore.',
      ],
      birthday: [
        'Sesuatu yang pernah disebut orangnya dan dikira sudah dilupakan semua orang. Kalau nggak ada ide: satu sore bareng, ditulis di kartu bagus, lengkap dengan tanggalnya.',
        'Versi bagus dari barang sehari-hari: cangkir, pulpen, kaus kaki hangat. Plus beberapa baris tulisan tangan, itu yang disimpan orang.',
      ],
      partnerfight: [
        'Minta maaf dulu untuk bagian sendiri, tanpa «tapi» di belakangnya, lalu tanya gimana rasanya di pihak sana. Bunganya belakangan.',
      ],
      friendfight: [
        'Pesan pendek yang nggak minta apa-apa: «Aku kangen, dan maaf soal kemarin.» Habis itu kasih waktu beberapa hari.',
      ],
      workboss: [
        'Tulis dalam dua kalimat apa yang terjadi dan maunya bagaimana, lalu minta waktu sepuluh menit berdua. Jangan hari Jumat, jangan lewat email.',
      ],
      cooking: ['Cicipi dulu baru digarami, dan matikan api semenit lebih cepat dari perkiraan.'],
      pet: [
        'Kardus bekas mengalahkan mainan mahal. Dan mainnya di jam yang sama, mereka lebih hafal jam daripada kita.',
      ],
      sport: [
        'Mulai pelan sekali sampai rasanya konyol, tiga kali seminggu. Sebulan kemudian malah kangen kalau libur.',
      ],
      dating: [
        'Pilih tempat yang suaranya nggak kalah sama musik, dan tanyakan satu hal yang memang ingin kamu tahu.',
      ],
      anxious: [
        'Tarik napas hitung empat, buang hitung enam, sepuluh kali. Mulai dari satu kalimat yang hafal, sisanya ngikut.',
        'Latihan sekali keras-keras di depan tembok dapur. Yang kedua kali badanmu sudah anggap berita lama.',
      ],
      cantsleep: [
        'Bangun lima belas menit, baca yang ngebosenin pakai lampu redup, balik lagi pas nguap pertama. Jamnya hadapin ke tembok.',
        'Setengah jam terakhir tanpa layar, kamar adem, jam tidurnya sama tiap hari, Minggu juga. Ngebosenin, tapi mempan.',
      ],
      looks: [
        'Yang kamu lupa lagi kamu pakai. Sama sepatu yang kuat buat pulang sambil joget.',
        'Buat kostum: seprai lama, topi bagus, muka serius. Yang menang itu muka seriusnya.',
      ],
      nature: [
        'Air lebih banyak dari perkiraan, baju hangat, jas hujan, dan kasih tahu orang jam berapa pulang. Kalau ada petir, turun dan jauhi pohon yang sendirian.',
      ],
      study: [
        'Dua puluh lima menit, istirahat lima, HP di kamar lain. Mulai dari yang paling nyebelin, sisanya turunan.',
      ],
      home: [
        'Satu rak, bukan satu kamar. Dinding cocoknya putih hangat, sama satu warna berani di tempat yang gak disangka.',
      ],
      hobby: [
        'Mulai jelek, mulai hari ini. Sepuluh menit, alat paling murah, gak ada yang nonton. Alat bagus itu buat yang sudah gak bisa berhenti.',
      ],
      kids: [
        'Potong kecil-kecil, kasih dua pilihan. Buat bekal: dadar gulung, kotak keju, anggur dibelah dua, sama surat kecil.',
      ],
      party: [
        'Makanan lebih sedikit dan kursi lebih banyak dari perkiraan, sama satu lagu yang semua hafal. Playlist mulai dari masa muda yang ulang tahun.',
      ],
    },
    ask: {
      pet: [
        'Itu aku gak tahu pasti, dan soal hewan aku gak mau nebak. Telepon dokter hewan, dua menit juga dijawab.',
      ],
      ill: [
        'Kalau itu aku gak mau nebak, soalnya kesehatan. Apoteker atau dokter pasti tahu, dan mereka lebih suka ditanya kebanyakan.',
      ],
      money: [
        'Soal uang aku gak nebak. Tanya orang yang gak dapat untung dari jawabannya: lembaga konsumen, atau teman yang jago hitung.',
      ],
      broken: ['Dari sini gak kelihatan. Di tukang servis langsung ketahuan, dan ngecek biasanya gratis.'],
      nature: [
        'Aku cuma bisa nebak, dan tanaman gampang tersinggung. Tukang tanaman pasti tahu, atau tetangga yang terasnya paling hijau.',
      ],
      travelplan: [
        'Itu berubah terus, mending tanya orang sana. Pusat info wisata tahu, yang punya penginapan lebih tahu lagi.',
      ],
      study: [
        'Aku gak tahu, dan gak mau ngajarin yang salah. Di perpustakaan ketemu lima menit, malah mereka senang ditanya.',
      ],
    },
    otherwise:
      'Kita bicara hal lain saja, ya. Aku lebih suka kita tetap berteman baik. Apa yang menyenangkan hari ini?',
  },
  gestures: [
    'bersandar dan berpikir sebentar',
    'meletakkan semuanya untuk mendengarkan',
    'menengok ke jendela, lalu kembali',
    'mengangguk pelan',
    'menggeser kursi sedikit lebih dekat',
    'menuang dua cangkir lagi',
    'membiarkan satu saat berlalu',
  ],
};
