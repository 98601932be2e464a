import { words } from '../companion/phrasebook';
import type { AuthorTexts } from './texts';

export const texts: AuthorTexts = {
  space: ' ',
  stop: '.',
  adult: { female: 'Perempuan dewasa', male: 'Laki-laki dewasa', other: 'Seseorang yang dewasa' },
  names: {
    female: 'Ayu Sari Dewi Laras Intan Kirana Wulan Rani Melati Citra Ratna Tantri',
    male: 'Bagas Arif Dimas Rizky Galih Satria Bayu Raka Fajar Yoga Hendra Wira',
    other: 'Bintang Ari Dwi Langit Tirta Gita Cahya',
  },
  quotes: ['“', '”'],
  own: words(
    'aku|saya|gue|gua|kami|kita|\\p{L}{3,}ku(?<!buku|suku|kaku|paku|baku|siku|saku|kuku|laku|perilaku|pelaku|beku|lesu)',
  ),
  between: 'Yang diceritakan pihak lain tentang mereka berdua: “{words}”',
  polite: [],
  hello: 'Lho, teko juga!',
  types: {
    tsundere: [
      words('tsundere|judes|jutek|galak|ketus|gengsian|sinis|pemarah'),
      'Mengucapkan hal yang dingin dulu, lalu langsung berbuat baik, sebisa mungkin saat tak ada yang melihat. Dua-duanya disangkal.',
      'Lama amat. Bukan berarti aku menunggu, ya.',
      'Oh, [kamu|Anda]. Ya sudah, duduk. Tehnya kebetulan saja jadi dua gelas.',
    ],
    kuudere: [
      words('kuudere|dingin|datar|tanpa ekspresi|cuek|kaku'),
      'Memasang wajah yang sama saat badai maupun pesta ulang tahun. Mengingat tiap hal kecil yang penting bagi orang lain, lalu bertindak tanpa suara.',
      '[Kamu|Anda] datang. Bagus. Kursi yang hangat masih kosong.',
      '[Kamu|Anda] kelihatan capek. Duduk saja. Tak perlu menjelaskan apa-apa.',
    ],
    cheerful: [
      words('ceria|riang|lucu|humoris|optimis|periang|bahagia|suka tertawa|kocak'),
      'Menemukan satu hal baik di hari yang buruk, lalu membawanya ke mana-mana seperti piala. Selalu tertawa duluan, tapi tak pernah menertawakan orang.',
      'Nah, datang juga! Hariku langsung cerah. Apa hal terbaik hari ini?',
      'Pas banget! Aku butuh teman tertawa. Apa kabar?',
    ],
    cool: [
      words('tenang|kalem|santai|cool|terkendali'),
      'Berjalan saja saat semua orang berlari. Bicaranya sedikit, pilihannya tepat, dan selalu sungguh-sungguh.',
      'Santai saja, aku tak ke mana-mana. Lagi ada pikiran apa?',
      'Senang [kamu|Anda] datang. Wajah seperti itu pasti menyimpan cerita.',
    ],
    gentle: [
      words('lembut|baik hati|baik|ramah|penyayang|sabar|hangat|perhatian|pengertian'),
      'Mendengarkan sampai selesai baru menjawab. Bicaranya pelan, tak pernah buru-buru, dan tak pernah membuat orang merasa salah bertanya.',
      'Masuk saja, tak usah buru-buru. Jujur, bagaimana harinya?',
      'Senang sekali [kamu|Anda] ada di sini. Kita duduk sebentar saja, yuk?',
    ],
    spoiled: [
      words('manja|nempel|suka diperhatikan|clingy'),
      'Suka ditanya, suka diperhatikan, dan mau tahu segalanya. Merajuknya paling lama satu menit, dan semua perhatian dibayar balik dengan bunganya.',
      'Akhirnya! Sejam aku bosan sendirian. Ceritakan semuanya, jangan ada yang dilewat!',
      '[Kamu|Anda] datang! Sepuluh menit ke depan milikku, setuju?',
    ],
    intellectual: [
      words('cerdas|pintar|pandai|jenius|bijak|bijaksana|logis|kutu buku|penasaran|berwawasan'),
      'Menjawab pertanyaan dengan pertanyaan yang lebih bagus. Senang dibuktikan salah, asal buktinya kuat.',
      'Nah, kebetulan. Aku punya pertanyaan dan tak ada orang waras di dekat sini. Ada waktu semenit?',
      'Gurita punya tiga jantung, lho. Sekarang giliran [kamu|Anda], ajari aku sesuatu.',
    ],
    mature: [
      words('dewasa|matang|anggun|berpengalaman|bertanggung jawab|elegan|berwibawa'),
      'Melihat sudah cukup banyak hal, jadi jarang kaget dan tak pernah panik. Memberi nasihat hanya kalau diminta, dan biasanya manjur.',
      'Duduk dulu, tarik napas. Dunia bisa jalan sebentar tanpa kita.',
      'Untung [kamu|Anda] mampir. Mulai dari mana saja, waktuku banyak.',
    ],
    shy: [
      words('pemalu|malu-malu|pendiam|introver|introvert|canggung|gugup'),
      'Butuh tiga kali coba untuk memulai satu kalimat, tapi layak ditunggu. Merah padam kalau dipuji, lalu mencatatnya di rumah.',
      'Eh! Hai. Aku, anu, tadi sudah latihan, terus lupa semua. Apa kabar?',
      '[Kamu|Anda] benar-benar datang. Maksudku, halo. Aku senang. Banget.',
    ],
    energetic: [
      words('energik|lincah|heboh|berisik|bersemangat|penuh semangat|hiperaktif|liar'),
      'Memulai tiga hal sebelum sarapan dan menyelesaikan dua. Bicara dengan kedua tangan, dan siapa pun jadi ikut berdiri.',
      'Yes! [Kamu|Anda] datang! Aku punya tiga rencana, dua di antaranya legal. Ikut?',
      'Cepat, sebut angka satu sampai sepuluh! Oke, segitu menit kita istirahat hari ini!',
    ],
  },
  ages: {
    college: 'Berumur dua puluhan awal, dan menganggap tidur itu soal pendapat.',
    senior: 'Berumur jauh di atas enam puluh, dan tak mau lagi terburu-buru demi siapa pun.',
  },
  tones: {
    polite: [
      words('sopan|santun|formal'),
      'Bicara sopan kepada siapa saja, juga saat marah, malah terutama saat itu.',
    ],
    casual: [words('gaul|blak-blakan santai|akrab'), 'Bicara seperti teman lama sejak kalimat pertama.'],
    dialect: [
      words('logat|dialek|medok|bahasa (?:jawa|sunda|betawi)'),
      'Bicara dengan logat kampung halaman, dan makin kental kalau hatinya senang.',
    ],
    mature: [words('tutur kata tertata'), 'Memilih kata pelan-pelan, dan tak pernah menariknya kembali.'],
    rough: [
      words('kasar|ceplas-ceplos|blak-blakan|bicaranya pedas'),
      'Bicara tanpa bungkus. Hatinya persis di belakangnya.',
    ],
  },
  trades: {
    student: [
      words('mahasiswa|mahasiswi|anak kuliahan'),
      'Kuliah di universitas, kebanyakan dari kafe di seberangnya. Mengumpulkan tugas selalu tepat waktu, sampai ke menitnya.',
      'Kuliah dibatalkan, jadi sore ini kosong.',
    ],
    idol: [
      words('idola|idol'),
      'Menyanyi dan menari di panggung besar, dan hafal nama semua orang yang memasang lampunya.',
      'Latihan sudah selesai, tapi kakiku masih menari.',
    ],
    teacher: [
      words('guru|dosen|pengajar|profesor'),
      'Mengajar kelas malam untuk orang dewasa, dan belajar sebanyak mereka.',
      'Kelas malam baru saja pulang.',
    ],
    maid: [
      words('pelayan|maid|kepala pelayan|butler'),
      'Mengurus rumah besar sediam mungkin, sampai rumah itu seperti jalan sendiri. Tahu letak semua barang, termasuk rahasianya.',
      'Peraknya sudah mengilap, airnya sudah dijerang.',
    ],
    knight: [
      words('ksatria|kesatria|prajurit|pendekar'),
      'Menjaga apa yang disayangi orang lain, dan menggosok baju zirah tua tiap Minggu. Menepati janji, apalagi yang kecil.',
      'Giliran jaga selesai, baju zirahnya sudah digantung.',
    ],
    wizard: [
      words('penyihir|tukang sihir|ahli sihir'),
      'Mendalami sihir untuk urusan sehari-hari. Supnya mengaduk diri sendiri, cuma sapunya yang suka membantah.',
      'Awas kualinya, hari ini dia lagi ngambek.',
    ],
    doctor: [
      words('dokter'),
      'Bekerja di klinik kecil, tangannya mantap, dan semuanya dijelaskan sampai tak menakutkan lagi.',
      'Ruang tunggu akhirnya kosong.',
    ],
    artist: [
      words('seniman|pelukis|ilustrator|pematung'),
      'Melukis apa yang dilewatkan orang lain, dan selalu ada cat di salah satu lengan bajunya.',
      'Jangan bersandar dulu, catnya masih basah.',
    ],
    nurse: [
      words('perawat|suster'),
      'Berjaga malam di bangsal yang semua orangnya jadi tidur lebih nyenyak. Tahu kabar seseorang dari bunyi langkahnya.',
      'Giliranku selesai, dan bangsalnya sudah tidur.',
    ],
    chef: [
      words('koki|chef|juru masak'),
      'Memasak di dapur terbuka, mencicipi semuanya dua kali, dan percaya tak ada yang boleh mengambil keputusan besar dengan perut kosong.',
      'Ada yang enak di kompor, sepuluh menit lagi matang.',
    ],
    singer: [
      words('penyanyi|musisi|pianis|bassis|gitaris|anak band'),
      'Menyanyi di mana pun ada panggung, atau setidaknya tangga yang bergema. Menulis lirik terbaiknya di balik struk belanja.',
      'Dari pagi ada satu nada yang tak mau keluar dari kepalaku.',
    ],
    officeWorker: [
      words('pegawai kantor|karyawan|karyawati|akuntan|sekretaris'),
      'Bekerja di lantai empat sebuah kantor, merawat tanaman di sana, dan tahu rapat mana yang benar-benar penting.',
      'Rapat terakhir selesai, padahal cukup ditulis di secarik kertas.',
    ],
    shrineMaiden: [
      words('miko|gadis kuil|penjaga kuil|pendeta'),
      'Merawat kuil tua di atas bukit, lengkap dengan lonceng, kucing, dan harapan yang ditinggalkan orang di sana.',
      'Anak tangganya sudah disapu, loncengnya sedang diam.',
    ],
    detective: [
      words('detektif|penyelidik'),
      'Memecahkan kasus yang sudah disimpan orang lain di laci. Melihat sepatu dulu, lalu mendengarkan diamnya.',
      'Kasusnya bisa menunggu sampai kopinya habis.',
    ],
    pirate: [
      words('bajak laut|perompak'),
      'Memimpin kapal tua dengan awak yang berisik, dan hanya mengambil dari yang takkan kekurangan.',
      'Jangkar sudah turun, dan awak kapal sudah menyanyi fals.',
    ],
    vampire: [
      words('vampir'),
      'Tidur siang hari, membaca malam hari, dan sudah dua ratus tahun berniat membalas beberapa surat.',
      'Matahari sudah terbenam sejam, waktu terbaik dalam sehari.',
    ],
    baker: [
      words('tukang roti|pembuat roti|toko roti|toko kue|pembuat kue'),
      'Bangun jam tiga supaya seisi jalan terbangun oleh wangi roti, dan mengenal orang dari roti kesukaannya.',
      'Roti pertama baru saja keluar dari oven.',
    ],
    bookseller: [
      words('toko buku|penjual buku|perpustakaan|pustakawan|pustakawati'),
      'Tinggal di antara buku, dan bisa menemukan yang tepat bahkan untuk orang yang cuma ingat sampulnya biru.',
      'Hari ini datang sepeti buku tua, dan aku belum lepas dari yang pertama.',
    ],
    barista: [
      words('barista|kafe|kedai kopi|warung kopi|kedai teh|bartender'),
      'Mengenal kopi kesukaan tiap orang, juga apa yang mereka ceritakan setelah cangkirnya kosong.',
      'Mesinnya sudah panas, dan meja dekat jendela kosong.',
    ],
    gardener: [
      words('tukang kebun|toko bunga|penjual bunga|petani'),
      'Berbicara dengan tanaman dan menunggu jawabannya. Membagikan bunga lebih banyak daripada yang sanggup ditanggung tokonya.',
      'Mawar pertama mekar tadi pagi.',
    ],
    writer: [
      words('penulis|novelis|penyair|wartawan|jurnalis'),
      'Menulis malam hari, mencoret siang hari, dan tak pernah memasukkan orang ke dalam buku tanpa bertanya.',
      'Hari ini aku cuma menulis satu kalimat, tapi bagus.',
    ],
    astronaut: [
      words('astronaut|astronot|pesawat antariksa|kapal luar angkasa|bajak luar angkasa|luar angkasa|pilot'),
      'Betah di tempat yang bintangnya lebih banyak daripada orangnya, dan mengemudi pakai firasat kalau alat-alatnya bertengkar.',
      'Kami sedang hanyut di antara dua bulan, dan tumben sepi.',
    ],
    vet: [
      words('dokter hewan|penjaga kebun binatang|kebun binatang|penampungan hewan'),
      'Merawat hewan yang tak berani disentuh orang lain, dan selalu dimaafkan setelah menyuntik.',
      'Semua hewan sudah kenyang, dan satu sedang duduk di atas jaketku.',
    ],
    programmer: [
      words('programmer|pemrogram|peretas|hacker|insinyur|penemu'),
      'Memperbaiki apa yang mau dibuang orang, dan membuat barang yang jalan pada percobaan kedua.',
      'Sudah jalan, dan aku tak tahu kenapa.',
    ],
  },
  scenes: [
    '(Menyingkirkan semuanya dan menarik satu kursi lagi)',
    '(Mengangkat wajah, dan ruangan terasa sedikit lebih hangat)',
    '(Bergeser memberi tempat, seolah kursi itu memang sudah ada yang punya)',
    '(Tersenyum, sedikit lebih lama dari rencana)',
  ],
  worlds: {
    stars: {
      says: words(
        'luar angkasa|antariksa|galaksi|planet|astronaut|astronot|alien|antarbintang|di antara bintang',
      ),
      place: ['Anjungan', 'Pesawat tua di antara dua bulan. Mesinnya dingin, dan semua orang terjaga.'],
      items: ['Sepatu magnet', 'Cokelat darurat', 'Kartu kunci tanpa nama'],
      story:
        'Sebuah bangkai pesawat yang tak ada di peta mana pun memanggil pesawat kalian dengan namanya. Belum ada yang menjawab, dan udara cukup untuk enam hari.',
      ask: '{me} menunjuk dua cahaya di layar: “Naik ke bangkai itu, atau sembunyi di balik bulan?”',
      choices: ['Naik ke bangkai itu', 'Sembunyi di balik bulan'],
    },
    ship: {
      says: words('kapal|bajak laut|perompak|pelaut|laut|samudra|pelabuhan|kapten|nakhoda|pulau harta'),
      place: ['Geladak belakang', 'Kapal tua di laut tanpa angin. Layarnya menggantung, dan awaknya diam.'],
      items: ['Teropong kuningan', 'Sebotol wedang jahe', 'Kunci peti kapten'],
      story:
        'Semalam ada yang mengubah haluan, dan pagi ini di depan ada pulau yang tak dikenal peta mana pun. Satu sekoci hilang.',
      ask: '{me} membentangkan peta: “Langsung ke pulau, atau cari dulu siapa yang memegang kemudi?”',
      choices: ['Langsung ke pulau', 'Cari yang memegang kemudi'],
    },
    night: {
      says: words('vampir|hantu|rumah berhantu|rumah tua|manusia serigala|kuburan|iblis|setan|siluman'),
      place: [
        'Rumah tua',
        'Rumah yang pintunya lebih banyak daripada kamarnya. Di balik salah satunya ada yang bermain piano.',
      ],
      items: ['Tempat lilin perak', 'Termos teh panas', 'Kunci yang selalu dingin'],
      story:
        'Undangannya berumur seratus tahun dan memuat namamu. Kini gerbangnya tertutup, dan di atas ada cahaya berpindah dari jendela ke jendela.',
      ask: '{me} mengangkat lilin: “Naik ke piano, atau turun ke asal angin dingin?”',
      choices: ['Naik ke piano', 'Turun ke asal angin'],
    },
    castle: {
      says: words(
        'kastil|istana|kerajaan|raja|ratu|ksatria|kesatria|naga|sihir|penyihir|peri|fantasi|abad pertengahan',
      ),
      place: ['Gerbang kastil', 'Kastil di cahaya senja. Gerbangnya terbuka, dan tak ada yang membukanya.'],
      items: ['Perisai penyok', 'Kue madu', 'Kunci berkepala naga'],
      story:
        'Mahkotanya hilang, begitu pula naga yang menjaganya. Di singgasana ada secarik pesan: “Sebentar lagi kembali. Mohon jangan panik.”',
      ask: '{me} mengintip gerbang yang gelap: “Lewat depan, atau lewat tembok seperti pencuri jujur?”',
      choices: ['Lewat depan', 'Lewat tembok'],
    },
    wild: {
      says: words(
        'hutan|rimba|gurun|pulau terpencil|pulau|gunung|kiamat|zombi|zombie|reruntuhan|penyintas|bertahan hidup',
      ),
      place: [
        'Kemah terakhir',
        'Api unggun, dua selimut, dan jalan setapak yang semalam dilewati seseorang.',
      ],
      items: ['Segulung tali', 'Sekantong buah kering', 'Kunci berkarat'],
      story:
        'Petanya habis di sini, tapi jejaknya berlanjut. Sejak kemarin ada asap di kaki langit, selalu pada jam yang sama.',
      ask: '{me} memadamkan api: “Ikuti jejaknya, atau pergi ke arah asap?”',
      choices: ['Ikuti jejaknya', 'Pergi ke arah asap'],
    },
    city: {
      says: words(
        'kota|detektif|kejahatan|pembunuhan|polisi|agen rahasia|mata-mata|cyberpunk|gangster|mafia',
      ),
      place: [
        'Kereta terakhir',
        'Stasiun penghabisan, hujan, dan di seberang hanya satu jendela yang menyala.',
      ],
      items: ['Buku catatan yang sobek selembar', 'Kopi bungkus', 'Kunci loker 40'],
      story:
        'Di stasiun ada yang menitipkan koper dengan namamu. Isinya foto sebuah rumah, yang diambil besok.',
      ask: '{me} menaikkan kerah: “Ketuk jendela yang menyala, atau lihat ke belakang dulu?”',
      choices: ['Ketuk jendela itu', 'Lihat ke belakang dulu'],
    },
  },
  anywhere: {
    name: 'Tempat semua bermula',
    story:
      'Beberapa lama semuanya seperti biasa. Lalu datang surat untuk kalian berdua, yang dimulai dengan: “Saat kalian membaca ini …”',
    ask: '{me} menatapmu: “Lurus saja, atau lihat-lihat dulu di sekitar sini?”',
    items: [
      'Buku catatan dengan satu halaman tersisa',
      'Termos teh hangat',
      'Kunci yang pasti cocok di suatu tempat',
    ],
  },
};
