import { words } from '../companion/phrasebook';
import type { GameMasterTexts } from './texts';

export const texts: GameMasterTexts = {
  deeds: {
    fight: words(
      '(?:meny)?serang\\p{L}*|(?:me)?lawan|(?:mem)?pukul|tinju|tendang|tebas|tusuk|tembak|bertarung|berkelahi|bunuh|hajar|membela diri',
    ),
    rest: words(
      'istirahat|beristirahat|tidur|tunggu|menunggu|duduk|berkemah|diam|rebahan|tarik napas|berhenti sebentar',
    ),
    use: words(
      'pakai|(?:meng)?gunakan|(?:mem)?buka|ambil|mengambil|(?:mem)?beri(?:kan)?|tawarkan|lempar(?:kan)?|makan|minum|perbaiki|bangun|nyalakan|dorong|tarik|putar|bayar|beli|jual|tukar|bantu|masak',
    ),
    talk: words(
      'bicara|berbicara|ngobrol|tanya|bertanya|tanyakan|bilang|katakan|panggil|teriak|jawab|sapa|nyanyi|bernyanyi|bisik|nego|tawar|bujuk|yakinkan|jelaskan|ajak',
    ),
    look: words(
      'lihat|melihat|cari|mencari|periksa|memeriksa|selidiki|baca|membaca|amati|mengamati|dengar\\p{L}*|cek|sembunyi|bersembunyi|intip|perhatikan',
    ),
    go: words(
      'pergi|jalan|berjalan|lari|berlari|ikuti|mengikuti|masuk|panjat|naik|maju|lanjut|lanjutkan|lompat|renang|berenang|seberangi|kembali|jelajahi|menuju|berangkat',
    ),
  },
  tries: {
    fight: [
      'Kamu mengangkat tinju. Tak ada yang mau berkelahi di sini, dan {me} pelan-pelan menurunkannya lagi.',
      'Ayunan yang gagah. Hanya udara yang terkesan.',
      'Kamu mencari-cari siapa yang pantas menerimanya. Tidak ada.',
    ],
    rest: [
      'Kamu duduk sebentar dan menghitung memar.',
      'Kamu memejamkan mata selama sepuluh napas. Pada napas kedelapan, {me} berdeham.',
      'Jeda singkat. Angin pun ikut duduk.',
    ],
    use: [
      'Kamu mengaduk-aduk tas, mencoba ini dan itu, lalu memasukkan semuanya kembali.',
      'Kamu membolak-baliknya di tangan. Bukan di sini, rupanya, dan belum sekarang.',
      'Tidak cocok di mana pun, tapi layak dicoba.',
    ],
    talk: [
      'Kamu memanggil. Cuma gema yang sedang ingin mengobrol.',
      'Kamu mengucapkannya keras-keras, dan itu membantu, setidaknya buatmu.',
      'Tak ada jawaban, tapi entah di mana sebuah pintu ditutup sangat pelan.',
    ],
    look: [
      'Kamu melihat semuanya dua kali. Pada kali kedua, ada satu yang mencolok.',
      'Kamu berjongkok dan mengusapnya dengan jari. Ada yang sudah lebih dulu ke sini.',
      'Kamu mengamatinya baik-baik. Sebagian besar debu, sisanya menarik.',
    ],
    go: [
      'Kamu mulai melangkah, dan jalannya ikut serta.',
      'Kalian berjalan cukup jauh tanpa menoleh ke belakang.',
      'Satu kaki, lalu yang satunya. Sejauh ini cara itu manjur.',
    ],
  },
  shrugs: [
    '{me} memikirkannya sebentar, lalu berjalan saja di depan.',
    'Dunia pura-pura tidak melihat. Kalian terus berjalan.',
    'Entah di mana, seekor burung tertawa. Kalian anggap itu tanda setuju.',
    '{me} mengangguk seolah itu sebuah rencana, lalu menunjuk ke depan.',
  ],
  sets: [
    'Kalian saling mengangguk dan berangkat. Langkah pertama selalu yang paling ringan.',
    'Baru diucapkan, sudah dikerjakan.',
    'Kalian mengencangkan tali tas, dan perjalanan pun mulai.',
  ],
  starts: {
    'Ikuti pulau itu':
      'Kemudi berderit, layar penuh. Pulau itu menoleh, kalau pulau bisa menoleh, lalu memperlambat lajunya supaya kalian tidak tertinggal.',
    'Cari tahu apa yang dikejarnya':
      'Kalian memotong jalan lewat karang. Di depan sana ternyata ada pulau lain yang lebih kecil, dan keduanya jelas sedang bermain kejar-kejaran.',
    'Naik ke bangkai itu':
      'Kalian menyeberang lewat tali. Di dalamnya tak ada siapa-siapa, hanya meja yang ditata untuk dua orang, dan supnya masih hangat. Di belakangnya ada palka terbuka.',
    'Sembunyi di balik bulan':
      'Kalian hanyut ke balik bayangan dan menahan napas. Bangkai itu memanggil dua kali lagi, lalu memutar sedikit musik, seolah punya banyak waktu. Akhirnya kalian menyeberang juga.',
    'Langsung ke pulau':
      'Lunas menggesek pasir. Di pantai ada sekoci yang hilang, terikat rapi, dan jejak kaki menjauh darinya, hanya ke satu arah.',
    'Cari yang memegang kemudi':
      'Semua tidur, semua bersumpah begitu, dan semua menoleh ke juru masak. Di kemudi ada selai. “Di pulau itu ada buah beri,” bisiknya pelan sekali.',
    'Naik ke piano':
      'Musiknya berhenti saat kalian membuka pintu. Bangkunya masih hangat, dan di lembar musik tertulis: “Halaman dua ada di ruang bawah tanah.”',
    'Turun ke asal angin':
      'Di ruang bawah tanah ada pintu terbuka yang tak ada di denah mana pun. Di baliknya sebuah lorong menjauh di bawah taman, dan lampunya sudah dinyalakan seseorang.',
    'Lewat depan':
      'Tak ada yang menghentikan kalian. Di pos jaga seseorang tidur di balik helm dan menunjukkan jalan tanpa terbangun.',
    'Lewat tembok':
      'Di tengah tembok kalian berpapasan dengan dua pencuri lain yang sedang turun. “Telat, sudah habis,” kata mereka, lalu tangganya ditinggalkan untuk kalian.',
    'Ikuti jejaknya':
      'Setelah sejam ada dua jejak, lalu tiga, lalu jejak kalian sendiri. Ada yang berputar-putar di sini, dan bukan cuma kalian.',
    'Pergi ke arah asap':
      'Ternyata lebih jauh daripada kelihatannya. Di tengah jalan ada papan penunjuk tanpa satu kata pun, tapi seseorang menggantungkan secangkir air segar di situ.',
    'Ketuk jendela itu':
      'Lampunya padam, lalu menyala lagi. Sebuah tangan menyelipkan kertas lewat celah: “Bukan di sini. Bukan sekarang. Tapi ya.”',
    'Lihat ke belakang dulu':
      'Di halaman belakang ada dua sepeda, satu sadelnya basah, satu kering. Jadi ada yang tinggal, dan ada yang baru datang. Pintu belakangnya tak terkunci.',
    'Lihat sekeliling dulu':
      'Kamu memandangi semuanya pelan-pelan, satu per satu. Hampir semuanya balas memandang seolah tak ada apa-apa. Yang satu tidak.',
    'Langsung berangkat': 'Kalian sudah di jalan sebelum idenya sempat berubah pikiran.',
  },
  talks: [
    'Jalan bisa menunggu sebentar.',
    'Kalian berhenti, dan {me} menoleh kepadamu.',
    'Tak ada yang bergerak selagi kalian bicara.',
    'Kalian berdiri bersisian, memandangi yang ada di depan.',
    '{me} diam sejenak sebelum menjawab.',
    'Entah di mana air menetes. Selebihnya sunyi.',
  ],
  wonders: [
    'Aku tadi berharap kamu tidak bertanya.',
    'Tanya lagi nanti, kalau kita sudah lewat dari sini.',
    'Aku punya teori. Masih terlalu memalukan untuk diucapkan.',
    'Kuberi tahu semua yang kutahu: lebih sedikit dari yang kumau.',
  ],
  waits: [
    [
      'Di sini niat baik saja tidak cukup. Biar dadu yang bicara.',
      'Ayo, lempar. Aku tahan napas untuk kita berdua.',
    ],
    [
      'Tak ada yang bergerak sampai kamu berani. Dadunya ada di situ.',
      'Tiup dulu. Tidak ada gunanya, tapi sudah tradisi.',
    ],
    [
      'Kamu mengulanginya sekali lagi dalam hati. Tinggal untung-untungan.',
      'Berapa pun yang keluar, aku tetap di sini.',
    ],
  ],
  stake: 'Kalau gagal, HP-mu berkurang {hp}.',
  lastStake: 'Kalau gagal, ceritanya tamat di sini.',
  reached: [
    'Tiba-tiba semuanya pas. Tercapai: {goal}.',
    'Itu dia kepingan yang hilang. Sudah bisa kamu centang: {goal}.',
    'Butuh sesaat sampai kamu sadar ini sudah selesai. Tercapai: {goal}.',
  ],
  done: 'Tercapai: {goal}.',
  arrives: [
    'Jalan membawa kalian lebih jauh: {place}. {about}',
    'Begitu ada cahaya lagi, tampaklah apa yang kalian tuju selama ini: {place}. {about}',
    'Lalu kalian berdiri di depannya: {place}. {about}',
  ],
  shares: [
    'Di jalan kalian berbagi yang ada: {item}. Yang tadi sakit kini tinggal separuhnya.',
    'Kalian berhenti sekali saja, demi ini: {item}. Sesudahnya, kaki ingat lagi tugasnya.',
  ],
  opens: [
    'Masih ada satu penghalang, dan kini kamu tahu untuk apa ini kamu bawa-bawa: {item}. Kalian bisa lewat.',
    'Akhirnya terpakai juga: {item}. Untung kamu simpan.',
  ],
  take: 'Pakai ini: {item}',
  taken: [
    [
      '{item}: manjurnya di luar dugaan. Rasa sakit pun melepaskanmu.',
      'Mendingan? Mukamu tadi muka orang yang butuh itu.',
    ],
    [
      'Kamu tidak terburu-buru. {item}, sampai sisa terakhir. Tanganmu tenang lagi.',
      'Aku tidak lihat apa-apa. Padahal aku juga mau.',
    ],
    [
      '{item}: di saat yang paling tepat. Kamu merasa tenagamu kembali.',
      'Nah, ini dia kamu. Aku sudah mulai latihan pidato.',
    ],
  ],
  won: [
    [
      'Kepingan terakhir menemukan tempatnya: {goal}. Sebentar tak ada yang bicara, karena tak ada lagi yang harus dikerjakan. Lalu seseorang mulai bertepuk tangan, dan menular.',
      'Jadi begini rasanya akhir sebuah cerita. Terima kasih sudah mengajakku.',
    ],
    [
      'Selesai sudah: {goal}. Dalam perjalanan pulang semua tampak lebih kecil daripada waktu berangkat, kecuali kalian berdua.',
      'Kalau ada yang tanya, aku bilang gampang. Kamu ikut mengiyakan, ya?',
    ],
    [
      'Kalian berhasil: {goal}. Mereka yang ragu keluar menjabat tangan kalian. Beberapa membawa kue.',
      'Ingat saat ini baik-baik. Aku bakal menceritakannya dengan salah selama bertahun-tahun.',
    ],
    [
      'Akhirnya datang begitu pelan sampai nyaris terlewat: {goal}. Lalu ada yang tertawa saking leganya, dan ternyata itu kamu.',
      'Aku sudah menyiapkan pidato. Sekarang satu kata pun tak ada yang kuingat, dan mungkin lebih baik begitu.',
    ],
    [
      'Lalu tak ada lagi yang harus dikerjakan: {goal}. Karena kebiasaan kamu tetap mencari yang berikutnya, dan yang ketemu cuma tempat duduk yang enak.',
      'Tanya besok saja apa aku takut. Hari ini aku sibuk jadi pemberani.',
    ],
  ],
  lost: [
    [
      'Tiga langkah lagi, lalu tenagamu habis. Hal terakhir yang kamu sadari adalah {me}, yang mengangkatmu dan menggendongmu sepanjang jalan pulang.',
      'Ceritanya bisa menunggu. Kamu tidak. Istirahat dulu, nanti kita balas.',
    ],
    [
      'Kamu masih maju sedikit, cuma bermodal keras kepala. Saat matamu terbuka lagi, semuanya empuk dan ada bau sup.',
      'Kamu tidur dua hari. Soal kamu mendengkur, aku cuma cerita ke empat orang.',
    ],
  ],
  recalls: {
    words: [
      'Begitulah awalnya: “{words}” Sekarang kedengarannya seperti sesuatu yang bisa punya akhir.',
      '{me} mengucapkan kalimat yang mengawali semuanya: “{words}” Kali ini tak ada yang bertanya apa maksudnya.',
    ],
    ally: [
      '{ally} sudah sampai duluan, dan tak mau bilang lewat mana.',
      '{ally} melihat-lihat sekeliling, lalu memutuskan untuk betah di sini.',
      '{ally} menghitung kepala. Lengkap.',
    ],
    item: [
      'Baru sekarang kamu sadar apa yang kamu genggam sejak tadi: {item}.',
      'Padahal ini hampir kamu tinggal: {item}.',
      'Tanganmu meraba tas, memastikan ini masih ada: {item}.',
    ],
    home: [
      'Ada yang bertanya kalian dari mana. “{home},” kata {me}, seolah itu menjelaskan segalanya.',
      'Di antara nama-nama yang digoreskan orang di sini, ada satu yang kamu kenal: {home}.',
    ],
  },
  keeps: {
    words: [
      'Beberapa tahun lagi akan ada yang menuliskannya, dan kalimat pertamanya sudah ada: “{words}”',
      'Setiap kali bercerita, kamu akan selalu mulai begini: “{words}” Dan tak seorang pun akan pulang sebelum selesai.',
    ],
    ally: [
      '{ally} tinggal untuk secangkir lagi, lalu secangkir lagi.',
      '{ally} ingin mendengar semuanya lagi dari awal, padahal tak ada yang melihatnya lebih dekat.',
    ],
    item: [
      'Ada satu yang kamu simpan, berapa pun ditawar orang: {item}.',
      'Di rakmu nanti ada benda yang ditanyakan setiap tamu: {item}.',
    ],
    home: [
      'Di tempat semuanya bermula, ada lampu menyala untuk kalian: {home}.',
      'Di satu tempat kabarnya sudah sampai, dan air sudah dijerang: {home}.',
    ],
  },
  lingers: [
    [
      'Tak ada lagi yang terburu-buru. Malam pun melepas sepatunya.',
      'Kita pantas dapat ini. Jangan percaya kalau ada yang bilang tidak.',
    ],
    [
      'Sekali ini tak ada yang harus dicari, dibuka, atau diselamatkan.',
      'Aku bisa terbiasa begini. Beri waktu sampai besok.',
    ],
    [
      'Entah di mana masih ada yang bertepuk tangan, sendirian dan penuh keyakinan.',
      'Biarkan saja. Bagus untuk lengan.',
    ],
    [
      'Kalian biarkan saat ini berlangsung selama ia mau.',
      'Duduklah sebentar lagi. Petualangan berikutnya tahu di mana kita tinggal.',
    ],
  ],
  returns: [
    'Beberapa minggu kemudian. Semua ada di tempatnya, dan kamu hampir percaya akan begitu terus. Lalu ada yang mengetuk pintu, dan secarik kertas diselipkan dari bawahnya: “{goal}.”',
    'Kalian kembali ke tempat semuanya bermula. Air belum mendidih ketika seseorang membentangkan peta di meja dan berkata: “Maaf mengganggu.” Di peta itu, dengan huruf besar, tertulis urusannya: {goal}.',
  ],
  again: 'Coba sekali lagi',
  next: 'Petualangan berikutnya: {goal}',
  quests: {
    combat: {
      story:
        'Tengah malam, lonceng Benteng Gagak berbunyi sekali lalu bungkam. Ada yang merebut celah gunung semalam, dan di ambang pintu tergeletak sarung tangan besi dengan secarik pesan: “Ambil saja kalau berani.”',
      items: ['Perisai bundar', 'Ramuan penyembuh luka', 'Kunci pintu samping'],
      places: [
        [
          'Benteng Gagak',
          'Benteng kecil di kaki celah gunung yang sejak semalam berganti pemilik.',
          'castle',
        ],
        ['Padang Asap', 'Tenda, panji, dan lebih banyak panci daripada pedang.', 'battlefield'],
        [
          'Celah Besi',
          'Sebuah ngarai dengan satu gerbang, dan seseorang di baliknya yang tak berniat membuka.',
          'mountain',
        ],
      ],
      goals: [
        ['Rebut kembali Celah Besi', 'Cari tahu siapa pemimpin mereka, dan selesaikan berhadapan.'],
        ['Ukur kekuatan lawan', 'Hitung api unggunnya, lalu hitung yang duduk di situ.'],
        ['Rangkul si penjaga gerbang', 'Yang menjaga gerbang tak pernah menginginkan perang ini.'],
      ],
    },
    romance: {
      story:
        'Setahun sekali warga Kali Bening menghanyutkan lentera di sungai, masing-masing berisi satu harapan. Pagi ini ada dua yang kembali, punyamu dan satu lagi, terikat benang merah.',
      items: ['Lentera kertas', 'Kacang gula', 'Kunci rumah perahu'],
      places: [
        [
          'Kali Bening',
          'Kota kecil di tepi sungai yang tiap tahun memasang lenteranya seminggu terlalu cepat.',
          'town',
        ],
        ['Rumah perahu tua', 'Baunya pernis dan kemarau, dan ada yang baru menyapu.', 'river'],
        ['Bukit Lentera', 'Dari sini sungai tampak seperti meminjam bintang.', 'night'],
      ],
      goals: [
        ['Cari tahu siapa pengikat lentera', 'Ikuti benang merah sampai ke tangan yang membuat simpulnya.'],
        [
          'Kuasai wals yang pelan',
          'Pesta ditutup dengan tarian itu, dan tak ada yang menarikannya sendirian.',
        ],
        ['Apungkan lagi perahu kecil', 'Sudah sepuluh tahun ia tak menyentuh air, dan ia rindu.'],
      ],
    },
    exploration: {
      story:
        'Perahu yang mengantarmu tak akan kembali sebelum musim berganti. Di dermaga ada peta bertuliskan namamu, dan satu jalan digambar dengan tinta yang masih basah.',
      items: ['Lentera musafir', 'Ramuan penyembuh', 'Kunci menara berkarat'],
      places: [
        [
          'Arungan Kabut',
          'Kota rumah-rumah miring di tepi sungai, tempat lonceng berbunyi dari dalam air setiap malam.',
          'town',
        ],
        ['Menara tua', 'Ia condong ke air, dan pintunya ada di lantai dua.', 'ruins'],
        ['Ujung jalan', 'Di sini tintanya berhenti, di tengah padang rumput yang penuh angin.', 'meadow'],
      ],
      goals: [
        [
          'Cari tahu siapa yang menggambar peta',
          'Ikuti tinta basah sampai ujung jalan dan temui orang yang memanggilmu.',
        ],
        ['Dapatkan sekutu di kota', 'Seseorang tahu rahasia lonceng. Raih kepercayaannya.'],
        ['Buka menara tua', 'Temukan pintu untuk kunci berkarat itu.'],
      ],
    },
    survival: {
      story:
        'Pesawat perbekalan menurunkan kalian di sisi punggung gunung yang salah, dan pilotnya melambai begitu riang sampai kalian balas melambai. Paling cepat enam hari lagi baru ada yang merasa kehilangan.',
      items: ['Segulung tali', 'Sekaleng biskuit keras', 'Kunci kotak radio'],
      places: [
        [
          'Pondok terakhir',
          'Empat dinding, separuh atap, dan sebuah tungku yang diberi nama orang.',
          'mountain',
        ],
        ['Gua Angin', 'Siang ia menarik napas, malam mengembuskannya, dan di dalamnya kering.', 'cave'],
        ['Punggung Asap', 'Api di atas sini terlihat dari tiga lembah.', 'mountain'],
      ],
      goals: [
        ['Bawa semua pulang sebelum badai besar', 'Nyalakan api yang terlihat dari balik punggung gunung.'],
        ['Temukan makanan untuk enam hari', 'Alam punya cukup. Hanya saja ia tidak membagikannya.'],
        ['Buat radio tua itu bicara', 'Satu bagiannya hilang, dibawa entah binatang apa.'],
      ],
    },
    business: {
      story:
        'Seseorang yang tak pernah kamu temui mewariskan sebuah kedai teh kepadamu. Di laci kas ada sembilan keping uang, dan di pintu ada tulisan: tutup selamanya akhir bulan ini.',
      items: ['Buku tamu yang bolong-bolong', 'Sebungkus teh pekat', 'Kunci ruang bawah'],
      places: [
        [
          'Kedai Teko Miring',
          'Sebelas meja, tak ada yang sama, dan lonceng yang berdenting sebelum ada yang masuk.',
          'cafe',
        ],
        ['Pasar malam', 'Di bawah lentera, di sini dijual semua yang siang hari tak ada harganya.', 'market'],
        ['Balai Saudagar', 'Marmer, gema, dan orang-orang yang bertahun-tahun tak membayar teh.', 'town'],
      ],
      goals: [
        ['Selamatkan Kedai Teko Miring', 'Penuhi sebelas meja sebelum tulisan di pintu itu jadi benar.'],
        [
          'Dapatkan sepuluh pelanggan setia',
          'Sekali orang datang demi teh, kedua kali demi yang mengingatnya.',
        ],
        ['Temukan resep yang hilang', 'Resepnya disembunyikan di tempat yang hanya dilihat orang lapar.'],
      ],
    },
    mystery: {
      story:
        'Pagi ini ranjang kamar dua belas sudah rapi, pintunya terkunci dari dalam, dan tamunya lenyap. Hotel Meridian tidak mau ada kehebohan. Karena itu kamu yang dipanggil.',
      items: ['Kaca pembesar', 'Termos kopi hitam', 'Kunci tanpa nomor'],
      places: [
        ['Hotel Meridian', 'Empat lantai karpet yang menelan setiap langkah, dan setiap saksi.', 'town'],
        ['Ruang baca', 'Di sini orang berbisik. Jadi lebih terdengar siapa yang bohong.', 'library'],
        ['Rumah kaca', 'Kaca, palem, dan selembar kaca yang baru dipasang kemarin.', 'garden'],
      ],
      goals: [
        [
          'Temukan tamu kamar dua belas',
          'Cari tahu bagaimana orang keluar dari kamar terkunci, dan mengapa.',
        ],
        ['Temukan kunci kedua', 'Tiap kamar punya dua. Resminya.'],
        ['Buat penjaga malam buka suara', 'Ia mendengar semuanya, dan tak pernah ada yang bertanya.'],
      ],
    },
  },
  realms: {
    stars: {
      places: [
        [
          'Stasiun yang sunyi',
          'Semua lampu menyala, semua pintu terbuka, dan baru saja ada yang menyiram tanaman.',
          'laboratory',
        ],
        ['Kubah di balik bulan', 'Sinyal tak pernah sampai ke sini, tetapi ada lampu yang menyala.', 'night'],
      ],
    },
    ship: {
      places: [
        ['Pulau tanpa nama', 'Di peta, di titik ini cuma ada noda kopi.', 'beach'],
        ['Pelabuhan yang tenggelam', 'Saat surut ia muncul lagi, lengkap dengan loncengnya.', 'harbor'],
      ],
    },
    night: {
      places: [
        ['Lorong lukisan', 'Semua potret menatap melewati kalian, ke arah yang sama.', 'castle'],
        ['Kapel dalam kabut', 'Lebih tua dari rumahnya, dan lebih terawat daripada seharusnya.', 'graveyard'],
      ],
    },
    castle: {
      places: [
        [
          'Hutan yang berbisik',
          'Pohon-pohonnya mengobrol sampai ada yang datang. Lalu mereka pura-pura itu cuma angin.',
          'forest',
        ],
        ['Menara di atas awan', 'Siapa pun yang membuat tangganya jelas tidak mengharapkan tamu.', 'sky'],
      ],
    },
    wild: {
      places: [
        [
          'Jalan yang tertutup lumut',
          'Di bawahnya ada garis putih, dan garis itu masih ingat mau ke mana.',
          'forest',
        ],
        ['Lembah di balik asap', 'Atap, kebun, dan orang-orang yang heran melihat kalian.', 'meadow'],
      ],
    },
    city: {
      places: [
        [
          'Kota di atas atap',
          'Di atas sini jalannya lain, dan tak ada yang berhenti di lampu merah.',
          'night',
        ],
        [
          'Rumah tanpa nomor',
          'Semua peta mengosongkan titik ini, dan di lantai atas ada lampu menyala.',
          'town',
        ],
      ],
    },
    desert: {
      says: words('gurun|padang pasir|bukit pasir|oasis|oase|sahara|kafilah'),
      places: [
        ['Sumur para kafilah', 'Airnya manis, dan siapa pun yang minum meninggalkan satu cerita.', 'desert'],
        ['Kota di bawah pasir', 'Angin menyingkapnya sehari dalam setahun. Hari itu hari ini.', 'ruins'],
      ],
    },
    academy: {
      says: words('universitas|akademi|kampus|sekolah|kuliah|kursus malam'),
      places: [
        ['Perpustakaan di malam hari', 'Buku-bukunya tidur, dan salah satunya mengigau.', 'library'],
        [
          'Ruang kuliah yang terkunci',
          'Di dalam ada yang sedang memberi kuliah, sudah bertahun-tahun.',
          'academy',
        ],
      ],
    },
    anywhere: {
      places: [
        ['Ruangan di balik pintu terkunci', 'Pintunya selalu tertutup. Hari ini tidak.'],
        ['Tempat yang tak pernah didatangi', 'Sunyi di sini, dan ada yang membiarkan lampu menyala.'],
      ],
    },
  },
  elsewhere: [
    ['Sisi seberang', 'Semua di sini sama seperti di sana, cuma terbalik.'],
    ['Lampu terakhir', 'Katanya sesudah itu tak ada apa-apa lagi. Belum ada yang memeriksa.'],
  ],
  goals: {
    combat: [
      ['Hadapi pemimpin mereka', 'Cari tahu siapa yang memberi perintah, lalu selesaikan berdua.'],
      ['Temukan titik lemah mereka', 'Tak ada yang kuat di segala hal. Amati dulu, baru bertindak.'],
      ['Ajak seseorang berpindah pihak', 'Di seberang sana tak semua menginginkan pertarungan ini.'],
    ],
    romance: [
      ['Cari tahu apa impiannya', 'Tanyakan yang belum pernah ditanyakan siapa pun.'],
      ['Nikmati satu malam yang tenang', 'Tanpa jam, tanpa tugas, dan tak ada yang perlu diselamatkan.'],
      ['Tepati satu janji kecil', 'Janji besar itu mudah. Yang kecil yang berarti.'],
    ],
    exploration: [
      ['Capai tempat yang tak ada di peta', 'Teruslah berjalan di titik semua orang lain berbalik.'],
      ['Temukan yang tahu jalannya', 'Pernah ada yang ke sana. Dapatkan kepercayaannya.'],
      ['Buka yang lama terkunci', 'Pasti ada kuncinya. Selalu ada.'],
    ],
    survival: [
      [
        'Bawa semua orang pulang dengan selamat',
        'Bertahanlah sampai bantuan datang, atau jadilah bantuan itu.',
      ],
      ['Temukan makanan', 'Cari di tempat yang belum dicari siapa pun.'],
      ['Panggil bantuan', 'Di luar sana ada yang mendengarkan. Buat suaramu sampai.'],
    ],
    business: [
      ['Buat usahanya maju', 'Sampai saingan pun datang bertanya rahasianya.'],
      ['Dapatkan pelanggan setia pertama', 'Orang kembali ke tempat mereka diingat.'],
      ['Temukan rekan yang jujur', 'Yang menghitung dengan benar walau tak ada yang melihat.'],
    ],
    mystery: [
      ['Ungkap apa yang sebenarnya terjadi', 'Susun kepingannya sampai tersisa satu cerita.'],
      ['Temukan petunjuk yang hilang', 'Letaknya di tempat semua orang memandang dan tak ada yang melihat.'],
      ['Buat saksi bisu bicara', 'Ada yang tahu lebih banyak daripada yang dikatakannya.'],
    ],
  },
  ends: {
    'Rebut kembali Celah Besi':
      'Pemimpin mereka melepas helmnya: ternyata komandan lama Benteng Gagak, yang dinyatakan tewas oleh orang-orang yang berutang gaji tiga tahun kepadanya. Kamu meletakkan buku kas di meja, di samping pedang-pedang. Saat fajar gerbang terbuka ke dua arah, dan lonceng berbunyi dua kali, seperti untuk kawan.',
    'Ukur kekuatan lawan':
      'Kalian menghitung empat puluh api unggun dan sebelas orang. Sisanya jerami bermantel bagus.',
    'Rangkul si penjaga gerbang':
      'Penjaga itu lama menatapmu, lalu menatap gerbang. “Berderit,” katanya, terlalu keras. “Mestinya malam ini ada yang meminyakinya.” Lalu ia menaruh kaleng minyak di depan kakimu.',
    'Cari tahu siapa pengikat lentera':
      'Ternyata tukang perahu tua. “Aku cuma mengikat yang memang sudah hanyut bersisian.” Kalian melepas lentera itu sekali lagi, kali ini dengan satu harapan dalam dua tulisan tangan. {me} membacanya keras-keras, tersendat di kata terakhir, lalu menggenggam tanganmu sebagai gantinya.',
    'Kuasai wals yang pelan':
      'Entah di mana antara percobaan ketiga dan keempat kalian lupa menghitung, dan jadilah wals.',
    'Apungkan lagi perahu kecil':
      'Satu papan terakhir, satu umpatan terakhir, dan perahu itu meluncur ke air seolah hanya menunggu penonton.',
    'Cari tahu siapa yang menggambar peta':
      'Di ujung jalan ada sebuah meja, dan di situ duduk si ibu penambang perahu dengan jari penuh tinta. “Kugambar satu untuk setiap orang yang turun dari perahuku. Kebanyakan meninggalkannya di dermaga.” Ia menyodorkan selembar kertas kosong, dan penanya. Jalan berikutnya mulai di depan kakimu.',
    'Dapatkan sekutu di kota':
      'Perempuan berlengan baju basah itu memperbaiki lonceng tiap malam, di dalam air, dan tak pernah ada yang bertanya kenapa. Kamu bertanya. Sejak itu, di jendelanya ada lampu yang menyala untuk kalian.',
    'Buka menara tua':
      'Kunci berkarat itu pas, di lantai dua, dari atas tangga pinjaman. Di dalamnya ada seratus peta, dan di setiap peta tertulis nama yang berbeda.',
    'Bawa semua pulang sebelum badai besar':
      'Kayunya menyala. Dari seberang, api kedua menjawab, lalu yang ketiga: kalian sudah dicari sejak malam pertama. Pilotnya menangis, memeluk tungku, lalu bertanya siapa yang mau duduk dekat jendela.',
    'Temukan makanan untuk enam hari':
      'Di bawah lantai papan ada sepeti makanan kaleng, bertuliskan: “Untuk yang lebih butuh.” Kaleng terakhir kalian tinggalkan, dengan secarik ucapan terima kasih.',
    'Buat radio tua itu bicara':
      'Bagian yang hilang ada di sarang burung, di antara sendok dan kancing. Radio itu berderak, berdeham, lalu berkata: “… halo?”',
    'Selamatkan Kedai Teko Miring':
      'Sebelas meja penuh, dan orang sampai duduk di tangga. Nyonya dari balai saudagar memesan satu teko, minum, dan lama terdiam. Lalu ia mencabut tulisan di pintu, melipatnya dua kali, dan menyelipkannya di bawah kaki meja tujuh, yang dari dulu goyang.',
    'Dapatkan sepuluh pelanggan setia':
      'Meja empat sudah seminggu memesan hal yang sama, meja sembilan membawa bantal sendiri, dan kemarin ada yang memarahi orang asing karena duduk di kursi “miliknya”. Genap sepuluh.',
    'Temukan resep yang hilang':
      'Di lapak paling ujung, ada yang menyendokkan sup dengan rasa ruang bawah kedaimu sendiri. Resepnya dilukis di dasar mangkuk, untuk mereka yang menghabiskannya.',
    'Temukan tamu kamar dua belas':
      'Di balik kaca baru itu, di kursi rotan, tamu kamar dua belas sedang membaca. “Aku ingin tahu apa ada yang mencariku.” Sebelas tahun seisi hotel mengangguk kepadanya, dan tak seorang pun menanyakan namanya. Kamu bertanya. Penjaga malam membawa dua cangkir, lalu mengambil yang ketiga.',
    'Temukan kunci kedua':
      'Kunci kedua kamar dua belas tergantung di dapur, di antara dua sendok sayur. Di labelnya tertulis rapi: “Cocok juga untuk rumah kaca.”',
    'Buat penjaga malam buka suara':
      'Ia meletakkan korannya. “Aku diminta mengunci dari dalam lalu keluar lewat jendela. Tiga puluh tahun, baru kali itu ada yang minta tolong kepadaku.” Soal jendela, ia jelas bangga.',
    'Temukan pulau induk':
      'Pulau induk ternyata yang paling kecil, hanya cukup untuk satu pohon cengkih. Semua pulau lain datang tiap purnama untuk menyentuhkan pasirnya, lalu berlayar lagi. “Pulang sebentar,” kata {me} pelan. “Pantas saja.” Kalian menancapkan lentera di situ, supaya yang kecil tidak gelap.',
    'Jemput sang penyu':
      'Penyu itu sedang berjemur di pantai yang salah, dengan peta menghadap ke bawah. Ia mau pulang, asal dijemput baik-baik dan tidak ditanya soal liburannya.',
    'Dapatkan restu penjaga karang':
      'Penjaga karang melempar pantun, kalian membalasnya, rimanya agak dipaksakan. Karang itu tertawa sampai buihnya naik, lalu memberi jalan.',
    'Hadapi pemimpin mereka':
      'Kalian membayangkan raksasa. Yang duduk di depan kalian seseorang bermata lelah, yang sudah lama mencari alasan untuk berhenti. {me} menaruh kursi ketiga di meja. Malamnya kedua pihak makan dari panci yang sama dan berdebat soal garam.',
    'Temukan titik lemah mereka':
      'Mereka kuat di mana-mana, kecuali tengah hari. Saat itu semuanya tidur, dan penjaganya paling nyenyak.',
    'Ajak seseorang berpindah pihak':
      'Di pihak sana ada yang tiap malam memperbaiki apa yang dirusak kawannya sendiri di siang hari. Cukup satu kata dari kalian, dan di sana berkurang satu orang.',
    'Cari tahu apa impiannya':
      '{me} mengatakannya pelan sekali, dan kali ini bukan bercanda: rumah dengan terlalu banyak jendela, dan seseorang yang masih ada di pagi hari. Lalu giliranmu. Kedua mimpi itu muat di bawah satu atap.',
    'Nikmati satu malam yang tenang': 'Sepanjang malam tidak terjadi apa-apa. Kalian akan lama mengingatnya.',
    'Tepati satu janji kecil': 'Cuma hal kecil, dan {me} sudah lama lupa. Kamu tidak.',
    'Capai tempat yang tak ada di peta':
      'Tempat itu tak punya nama, hanya bangku dan pemandangan. Banyak orang mengukir di kayunya dari mana mereka datang. {me} menyodorkan sesuatu yang runcing. Sekarang tempat itu ada di peta juga: petamu.',
    'Temukan yang tahu jalannya':
      'Ada yang melewati jalan ini setiap pagi selama tiga puluh tahun. Hanya saja tak pernah ada yang bertanya.',
    'Buka yang lama terkunci':
      'Ternyata tidak dikunci, cuma macet. Di baliknya ada yang selama ini hanya didengar orang dari cerita.',
    'Bawa semua orang pulang dengan selamat':
      'Kalian menghitung, lalu menghitung lagi: semuanya ada. Seseorang menyelimuti bahumu, seseorang lagi menaruh cangkir di tanganmu, dan {me} menghitung untuk ketiga kalinya, cuma karena rasanya menyenangkan.',
    'Temukan makanan':
      'Semua orang mencari di balik peti yang penuh. Yang enak justru ada di peti bertuliskan “kosong”.',
    'Panggil bantuan':
      'Kalian memanggil, lalu memanggil lagi. Pada kali kesembilan ada yang menjawab dengan mulut penuh: “Maaf. Tepatnya kalian di mana?”',
    'Buat usahanya maju':
      'Di akhir bulan, untuk pertama kalinya ada sisa. Saingan mampir, membeli dua, dan bertanya apa rahasianya. “Kami baik pada orang,” kata {me}. Mereka mencatatnya.',
    'Dapatkan pelanggan setia pertama':
      'Tiga orang masuk dan berkata, “Seperti biasa.” Dan kalian tahu maksudnya.',
    'Temukan rekan yang jujur':
      'Ada yang datang lagi mengembalikan uang kembalian, karena kelebihan. Orang seperti itu jangan dilepas.',
    'Ungkap apa yang sebenarnya terjadi':
      'Kalian menjajarkan kepingannya sampai tinggal satu cerita. Tak ada yang jahat di dalamnya. Semuanya takut, dan satu orang terlalu sopan. “Padahal aku curiga pada tukang kebunnya,” kata {me}. Tukang kebun tak pernah ada.',
    'Temukan petunjuk yang hilang':
      'Petunjuk itu ada di atas meja selama ini. Semua orang menaruh cangkir di atasnya.',
    'Buat saksi bisu bicara':
      'Kalian tidak bertanya apa-apa, cuma membawakan kursi kedua. Sejam kemudian si pendiam mulai bicara, dan baru berhenti saat hari gelap.',
  },
  scenes: {
    light: [
      'Jauh di depan, sebuah cahaya bergerak seirama langkahmu. Kalau kamu berhenti, ia ikut berhenti.',
      'Entah ada yang memandu kita, atau kita membuntuti diri sendiri. Aku lebih suka yang pertama.',
      [
        'Berjalan ke arah cahaya',
        'Cahaya itu menunggu sampai tinggal sepuluh langkah. Lalu yang ada hanya lentera di ujung tongkat, masih hangat, tanpa siapa pun di sampingnya. Kalian membawanya.',
        'Lentera hangat',
      ],
      [
        'Bersembunyi dan mengamati',
        'Kalian merunduk dan menunggu. Seseorang bermantel tebal keluar, menghitung sampai sepuluh keras-keras, lalu pergi. Kini kalian tahu jalan mana yang dipakai orang di sini.',
      ],
    ],
    stranger: [
      'Di tengah jalan seseorang duduk di atas koper, sebelah sepatu bot di tangan, seolah kereta biasa berhenti di sini.',
      'Kalau bukan sangat tersesat, orang itu sangat sabar. Kita sapa?',
      [
        'Duduk dan tanya mau ke mana',
        '“Ke tempat yang sama dengan kalian, cuma lebih pelan.” Botnya dipakai lagi, kopernya ternyata penuh tali, dan mulai dari sini kalian punya teman jalan.',
        'Jono si pembawa koper',
      ],
      [
        'Bantu lepaskan botnya',
        'Harus ditarik berdua. Jatuhlah sebuah kunci kuningan kecil, disusul helaan napas lega. “Ambil saja. Jempolku korbannya, dan kunci itu tak pernah cocok dengan apa pun.”',
        'Kunci dari dalam bot',
      ],
    ],
    fork: [
      'Jalan bercabang. Yang satu pendek dan gelap, yang lain panjang dan penuh suara.',
      'Pendek dan gelap, atau panjang dan ramai. Kenapa tidak pernah ada yang punya bangku?',
      [
        'Ambil jalan yang pendek dan gelap',
        'Sesuatu yang rendah bertemu dahimu, dua kali. Tapi kalian keluar jauh lebih depan dari seharusnya, dengan satu benjol dan satu keuntungan.',
      ],
      [
        'Ambil jalan panjang yang penuh suara',
        'Itu suara orang-orang yang berbagi makanan dengan siapa saja yang tertawa pada lelucon lama. Kamu tertawa. Mereka menyelipkan sesuatu ke tanganmu, buat nanti.',
        'Kue madu',
      ],
    ],
    letter: [
      'Setinggi mata tergantung sepucuk surat. Ada namamu, tintanya masih basah, dan di bawahnya tertulis: “Jangan sebelum malam.”',
      'Aku tidak menyuruhmu membukanya. Aku cuma kebetulan berdiri di sini membawa pembuka surat.',
      [
        'Baca suratnya sekarang',
        '“Sudah kuduga,” bunyi baris pertama. Baris kedua menjelaskan persis di mana orang lain berbalik, dan kenapa kamu tidak perlu.',
      ],
      [
        'Simpan sampai malam',
        'Kamu menyimpannya. Rasanya lebih hangat dari kertas biasa, dan sedikit lebih berat pada setiap langkah ke arah yang benar.',
        'Surat yang belum dibuka',
      ],
    ],
    gap: [
      'Jalannya putus, dan empat langkah kemudian berlanjut seperti tak terjadi apa-apa. Di antaranya hanya ada sebatang balok.',
      'Jangan lihat ke bawah. Sudah kulihat untuk kita berdua, tidak sepadan.',
      [
        'Meniti balok itu sampai seberang',
        'Selangkah, satu napas, selangkah. Pada langkah terakhir baloknya menggelinding, tapi kakimu sudah di seberang.',
        'Baloknya berputar, rusukmu menghantam tepian, dan kamu memanjat kembali. Tapi di bawah tadi kamu melihat sebuah ceruk, dan ceruk itu juga ada ujungnya.',
      ],
    ],
    lock: [
      'Sebuah kotak sebesar roti menghalangi jalan. Tak ada lubang kuncinya, dan ia berdetak.',
      'Detaknya tidak apa-apa. Kalau berhenti, aku ingin ada di tempat lain.',
      [
        'Buka kotaknya dengan tangan tenang',
        'Tiga sisinya bergeser, yang keempat menghela napas. Di dalamnya ada gambar jalan kalian berikutnya, semua bahaya ditandai merah dengan rapi.',
        'Ada yang menjepit jarimu, kotaknya terguling lalu melompat pergi seperti katak tersinggung. Kalian mengejarnya sambil mengumpat, dan ternyata ia hafal daerah ini.',
      ],
    ],
    guard: [
      'Sebuah seragam tanpa lencana menghadang, dan di dalamnya ada orang yang rajin berlatih bilang tidak. “Tanpa alasan bagus, tak ada yang lewat.”',
      'Alasan kita bagus sekali. Aku cuma lupa yang mana yang kita sepakati.',
      [
        'Berikan alasan yang bagus',
        'Kamu mengatakannya apa adanya, dan kebetulan itu benar. Seragam itu menepi. “Akhirnya ada yang tidak mengaku pangeran.”',
        '“Yang itu sudah kudengar dua kali pagi ini.” Kalian diantar keluar tanpa basa-basi dan mendarat dengan siku, tepat di samping lorong yang tak dijaga siapa pun.',
      ],
    ],
    rival: [
      'Seseorang menghadang dengan napas tersengal, tujuan yang sama di matanya. “Dari sini cuma satu orang yang boleh terus.”',
      'Kita lebih dari satu. Berhitung rupanya bukan keahliannya.',
      [
        'Bertahan, jangan mundur',
        'Kamu tak mundur selangkah pun. Akhirnya justru dia yang duduk, tertawa, dan mengulurkan tangan. “Ya sudah, sana. Kamu lebih menginginkannya.”',
        'Sebuah dorongan, tersandung, dan kamu terduduk sementara langkah cepat menjauh. Tapi yang berlari secepat itu meninggalkan jejak, dan jejak ini tahu jalan pintas.',
      ],
    ],
    storm: [
      'Cuaca berubah di tengah kalimat. Cahaya pergi, angin datang, dan semua yang tidak diikat berangkat merantau.',
      'Barusan aku masih punya selendang.',
      [
        'Berteduh dan menunggu',
        'Kalian duduk rapat di bawah secuil atap dan saling menceritakan makanan terburuk seumur hidup. Saat reda, kaki sudah lupa kalau tadi lelah.',
      ],
      [
        'Terobos sambil berlari',
        'Sesuatu menghantam bahumu, sesuatu yang lain menghantam harga dirimu. Tapi tak ada orang lain di luar, jadi tak ada yang menahan, dan kalian sampai jauh sekali.',
      ],
    ],
    fox: [
      'Seekor musang duduk di jalan dan menatap kalian seolah kalian terlambat. Ada yang berkilau perak di antara giginya.',
      'Hati-hati. Itu muka yang sudah pernah menjual barang lebih jelek ke orang lebih hebat.',
      [
        'Tawarkan makanan kepadanya',
        'Ia mengendus, menimbang, lalu setuju. Benda perak itu ternyata peluit yang hanya bisa didengar {me} dan si musang.',
        'Peluit perak',
      ],
      [
        'Ikuti musang itu',
        'Ia tak pernah lari, hanya selalu sedikit di depan: lewat celah, di bawah lengkungan, melampaui dua tempat di mana kalian pasti salah jalan. Lalu ia duduk. Tugasnya selesai.',
      ],
    ],
    song: [
      'Ada yang bersenandung di dekat sini. {me} langsung berhenti: hampir tak ada orang yang tahu lagu itu.',
      'Aku cuma tahu bait pertamanya. Kukira memang tidak ada bait kedua.',
      [
        'Ikut bernyanyi',
        'Pada bait kedua muncul sebuah kepala, berseri-seri. “Akhirnya ada yang masuk di ketukan yang benar!” Orang yang bersenandung begitu tidak suka berjalan sendirian.',
        'Pak Umar yang bersenandung',
      ],
      [
        'Cari dari mana asal lagunya',
        'Asalnya dari kotak musik yang baru saja diputar. Di bagian bawahnya ada goresan panah dan kata “cepat”.',
        'Kotak musik berpanah',
      ],
    ],
    echo: [
      'Suara kalian kembali sesaat kemudian. Ada satu kalimat lebih banyak.',
      'Aku yakin tidak bilang “awas yang ketiga”. Kamu, ya?',
      [
        'Jawab gema itu',
        '“Yang ketiga apa?” serumu. “Lihat saja nanti,” kata suaramu sendiri, terdengar senang. Tak lama kemudian kamu melihatnya, dan melangkahinya.',
      ],
      [
        'Catat kalimat itu',
        'Dibaca terbalik, itu sebuah nama. Pasti ada pintu di sini yang terbuka bagi siapa pun yang mengucapkannya dengan cukup yakin.',
        'Secarik kertas bernama',
      ],
    ],
    map: [
      'Ada yang menggambar peta di tanah. Kalian berdua ada di situ, begitu juga tiga langkah kalian berikutnya.',
      'Hidungku digambar kebesaran. Selebihnya bagus, sampai bikin merinding.',
      [
        'Ubah langkah keempat',
        'Kalian berbelok di tempat gambarnya lurus. Di belakang, ada yang mengucapkan kata yang sangat kasar, dan di depan terbuka jalan yang tak ada di peta mana pun.',
      ],
      [
        'Salin gambarnya',
        'Kamu menyalin cepat-cepat. Garis terakhir hanya muncul di salinanmu, dan garis itu menuju persis ke tempat yang kalian cari.',
        'Peta salinan',
      ],
    ],
    toll: [
      'Seorang nenek duduk di balik timbangan. Di salah satu piringannya ada sehelai bulu. “Di sini uang tidak laku,” katanya.',
      'Terakhir kali aku mendengar itu, jadinya mahal.',
      [
        'Bayar dengan sesuatu yang jujur',
        'Kamu menceritakan hal yang belum pernah kamu ceritakan kepada siapa pun, dan piringan itu turun. “Berat juga,” katanya. “Jalanlah tanpa itu.” Dan memang, langkahmu lebih ringan.',
      ],
      [
        'Bayar dengan isi tas',
        'Ia menimbangnya, menggigitnya, mengangguk. Sebagai gantinya ia menyodorkan sekeping tanda. “Untuk pintu yang mengaku bukan pintu.”',
        'Keping dari timbangan',
      ],
    ],
    trap: [
      'Tanah ambles selebar telapak tangan, cukup untuk pergelangan kaki terkilir dan beberapa lecet. Ada yang menggalinya, dan belum lama.',
      'Kamu tidak apa-apa? Bersandar padaku. Biar aku yang tersinggung untuk kita berdua.',
      [
        'Cari tahu siapa yang menggali',
        'Tanahnya masih lembap, dan di sampingnya ada nasi bungkus yang baru dimakan separuh. Yang menggali setidak sabar itu pasti tinggal dekat sini, dan mau bicara kalau ditanya baik-baik.',
      ],
      [
        'Urus lecetnya dulu',
        '{me} merobek secarik kain dari lengan baju yang dulunya bagus. Kuat juga. Dan sambil duduk, kamu melihat apa yang pasti terlewat: sebuah tanda, digores setinggi lutut.',
      ],
    ],
    camp: [
      'Ada api unggun kecil menyala, tanpa siapa pun di sekitarnya. Ada tiga cangkir. Di salah satunya tertulis namamu.',
      'Di punyaku cuma tertulis “dan rombongan”. Aku berusaha tidak ambil hati.',
      [
        'Duduk di dekat api',
        'Tehnya pas sekali. Yang membuatnya tidak muncul, tapi saat cangkir kosong, semua tak lagi terlalu sakit, dan asapnya menunjukkan jalan.',
      ],
      [
        'Lihat dulu isi cangkirnya',
        'Yang pertama berisi teh, yang kedua kumbang yang sedang tidur, yang ketiga sebuah botol kecil bersegel lilin. Kumbangnya kalian biarkan tidur.',
        'Botol kecil bersegel',
      ],
    ],
    ambush: [
      'Tiga sosok keluar dari bayangan. Yang keempat batuk di saat yang salah.',
      'Berarti empat. Aku ambil yang sedang flu.',
      [
        'Mendahului mereka',
        'Kalian bergerak sebelum ancaman mereka selesai. Sebuah jubah di kepala yang pertama, dorongan untuk yang kedua, dan dua sisanya mendadak ingat ada janji.',
        'Mereka sudah berlatih. Lenganmu tergores, tapi kamu lolos, lewat celah yang tak berani dimasuki satu pun dari mereka.',
      ],
    ],
    duel: [
      'Seorang jawara berpedang patah melempar sarung tangan ke depan kakimu. “Katanya kamu hebat. Mereka bilang begitu soal semua orang.”',
      'Kalau gagal, boleh sarung tangannya buatku? Bagus sekali sarung tangan itu.',
      [
        'Pungut sarung tangannya',
        'Singkat, ribut, dan adil. Kamu dapat memar, si jawara dapat pendapat baru, dan kamu juga dapat bros yang membuat para petarung memberi jalan.',
        'Bros sang jawara',
      ],
      [
        'Tanyakan soal pedang yang patah',
        'Bertahun-tahun tak ada yang bertanya. Pedang itu patah karena sebuah kebohongan, dan sejak itu pemiliknya mencari orang yang layak ditemani berjalan. “Kalian boleh juga.”',
        'Barda si pedang patah',
      ],
    ],
    banner: [
      'Sebuah panji asing berkibar di atas gerbang yang setengah tertutup. Sebentar lagi penjaga berganti, dan selama tiga napas tak ada yang melihat.',
      'Tiga napas. Bersinku pernah lebih lama dari itu.',
      [
        'Menyelinap saat penjaga berganti',
        'Satu napas sampai gerbang, satu di bawahnya, satu di balik tong-tong. Kalian sudah di dalam, dan tak ada yang menghitung.',
      ],
      [
        'Gedor gerbang dan minta masuk',
        'Saking kagetnya, mereka membuka. Yang terjadi berikutnya kurang sopan, tapi kamu tetap berdiri, dan salah satu perisai mereka tinggal di tanganmu.',
        'Perisai berlambang asing',
      ],
    ],
    umbrella: [
      'Hujan mulai turun, dan hanya ada satu payung. {me} memegangnya supaya kamu tetap kering, lalu pura-pura itu kebetulan.',
      'Bahu kiriku memang dari dulu penasaran rasanya hujan.',
      [
        'Mendekat sedikit',
        'Sekarang hujannya dibagi rata, dan tak ada yang keberatan. Jalannya lebih pendek dari yang kamu harapkan.',
      ],
      [
        'Tanya apa yang dipikirkan {me}',
        '“Bahwa aku ingin lebih sering ditanya begitu.” Sebentar hanya hujan yang bicara. Lalu {me} menceritakan sesuatu yang bukan lelucon.',
      ],
    ],
    dance: [
      'Lampion, sebuah band kecil, dan wals yang agak terlalu pelan. Semua orang punya teman menari, kecuali kalian berdua.',
      'Kuperingatkan dulu. Kalau gugup, aku yang memimpin.',
      [
        'Ajak menari untuk lagu ini',
        'Pada putaran kedua tak ada lagi yang menghitung langkah. Band-nya sadar, dan memainkan wals itu sekali lagi tanpa diminta.',
        'Kamu menginjak kaki yang sama tiga kali, lalu menabrak lampion. Kalian kabur ke luar sambil tertawa, dahi memerah, ke tempat musiknya lebih pelan dan lebih bagus.',
      ],
    ],
    table: [
      'Di dekat jendela ada meja untuk berdua. Di kartunya tertulis nama kalian, dan pesanannya dibuat setahun lalu.',
      'Setahun lalu aku belum kenal kamu. Ada yang yakin sekali soal kita.',
      [
        'Duduk dan saling memesankan makanan',
        'Dua-duanya salah pilih, jadi kalian bertukar piring. Jadilah makan malam terbaik selama ini. Hidangan penutupnya dibungkuskan untuk di jalan.',
        'Hidangan penutup bungkusan',
      ],
      [
        'Tanya siapa yang memesan meja',
        'Pelayannya tersipu dan meletakkan sebuah kunci kecil di taplak. “Untuk yang bertanya sebelum makan, begitu pesannya.”',
        'Kunci dari taplak meja',
      ],
    ],
    stairs: [
      'Ada anak tangga dipahat di batu, masing-masing sedikit lebih tinggi dari sebelumnya. Yang membuatnya pasti berkaki lebih panjang.',
      'Aku di belakangmu. Bukan untuk menangkap. Buat teman saja.',
      [
        'Panjat sampai puncak',
        'Untuk tiga yang terakhir kamu butuh siku, dan untuk yang paling akhir, gigi. Tapi dari sini kelihatan bagaimana semuanya berhubungan, dan ke mana kalian harus pergi.',
        'Di anak tangga kesebelas kakimu terpeleset, dan kamu turun lebih cepat dari yang pantas. Di paling bawah, di balik anak tangga pertama, ada celah, dan dari situ angin bertiup.',
      ],
    ],
    lens: [
      'Sebuah alat kuningan berkaki tiga mengarah ke titik di langit yang tak ada bintangnya.',
      'Kalau bukan alatnya yang rusak, berarti langitnya.',
      [
        'Intip lewat alat itu',
        'Ternyata ada bintang. Ia berkedip, tiga kali pendek, sekali panjang, dan letaknya bukan di langit, melainkan tepat di atas tempat yang kalian cari.',
      ],
      [
        'Balikkan alatnya',
        'Kalau dibalik, ia menunjukkan yang dekat: sidik jari, sehelai rambut, dan lensa yang lepas dengan bunyi klik. Firasatmu bilang lensa itu akan berguna.',
        'Lensa kuningan',
      ],
    ],
    flowers: [
      'Di sini tumbuh bunga yang tidak menghadap matahari. Mereka menghadap kalian.',
      'Bilang sesuatu yang manis. Perasaanku, nanti mereka saling membandingkan catatan.',
      [
        'Pungut beberapa bijinya',
        'Baunya seperti merica dan hujan. Satu di lidah, dan matamu langsung terang. Kamu mengantongi segenggam.',
        'Biji merica hujan',
      ],
      [
        'Pergi ke arah yang tidak mereka lihat',
        'Ada satu sudut yang mereka semua hindari. Tepat di situ mulai sebuah jalan setapak, yang pertama hari ini yang menurun.',
      ],
    ],
    spark: [
      'Api kalian sekarat. Kayunya basah, anginnya banyak pendapat, dan tersisa persis satu percikan.',
      'Santai saja. Aku pernah kedinginan. Aku tidak suka.',
      [
        'Hidupkan lagi apinya',
        'Kamu meniup seolah percikan itu bisa ketakutan. Ia bertahan, membesar, dan akhirnya mau menerima kayunya. Dalam cahayanya tampak apa yang tadi disembunyikan gelap.',
        'Desis, lalu tak ada apa-apa. Kalian berjalan semalaman supaya tidak membeku, jari-jari mati rasa. Paginya kalian sudah lebih jauh daripada yang mungkin di dekat api mana pun.',
      ],
    ],
    water: [
      'Akhirnya ada air. Jernih dan dingin, dan tak ada satu pun jejak binatang di sampingnya.',
      'Kalau burung saja menolak, biasanya aku menurut.',
      [
        'Cari tempat binatang minum',
        'Setengah jam mendaki, di tempat semua yang berkaki pernah lewat, air menyembur dari batu. Dan dari atas sini kalian melihat asap.',
      ],
      [
        'Rebus dulu airnya',
        'Berbusa, bau, lalu jernih. Rasanya seperti besi dan seperti hidup. Kalian mengisi satu botol untuk nanti.',
        'Sebotol air matang',
      ],
    ],
    night: [
      'Ada yang mengelilingi kemah kalian, selalu selangkah di luar cahaya.',
      'Itu putaran ketujuh. Kalau bukan lapar, ya pemalu.',
      [
        'Berjaga bergantian',
        'Pada giliran ketiga, ia berbaring di seberang api sambil menghela napas. Paginya ia sudah pergi, dan jejaknya mengitari semua tempat yang pasti ambles kalau kalian injak.',
      ],
      [
        'Usir dengan ranting menyala',
        'Lenganmu kena cakar, dan ia dapat kejutan seumur hidup. Ia kabur langsung ke sarangnya, dan sarang itu punya jalan keluar kedua.',
      ],
    ],
    haggle: [
      'Seorang saudagar dengan tiga cincin di setiap jari memeriksa yang kalian punya, menawar separuh, dan tersenyum seolah itu hadiah.',
      'Apa pun yang terjadi, jangan lihat aku. Demi senyum itu saja sudah kujual.',
      [
        'Bertahan pada hargamu',
        'Kamu tidak berkata apa-apa, lalu terus tidak berkata apa-apa. Lama-lama senyum itu lelah, dan tangan bercincin itu meraih kantong yang lebih penuh.',
        'Kamu kebanyakan bicara, akhirnya membayari makan siang semua orang, dan kepalamu terbentur pintu. Tapi sambil makan kue kamu jadi tahu siapa pembeli yang sebenarnya di sini.',
      ],
    ],
    ledger: [
      'Hitungannya tidak cocok. Selembar halaman hilang, dan justru tanpa halaman itu jumlahnya benar.',
      'Angka tidak bohong. Kadang mereka cuma tutup mulut.',
      [
        'Cari halaman yang hilang',
        'Ternyata mengganjal kaki meja yang goyang. Di situ ada nama yang hari ini sudah pernah kamu baca, dan jumlah yang menjelaskan banyak hal.',
        'Halaman yang hilang',
      ],
      [
        'Tanya siapa yang untung',
        'Semua menunjuk orang lain, kecuali satu, yang mendadak harus memberi makan kucing. Kalian ikut. Tak ada kucing.',
      ],
    ],
    queue: [
      'Di depan kalian ada antrean. Mereka menginginkan sesuatu yang tidak kalian punya.',
      'Kalau begitu, cepat cari tahu apa yang kita punya.',
      [
        'Beri mereka yang lain',
        'Kamu mengeluarkan makanan enak terakhir dari tas, memotongnya jadi empat puluh, dan menyebutnya contoh gratis. Malamnya semua orang di sini tahu namamu.',
      ],
      [
        'Tanya kabar apa yang mereka dengar',
        '“Katanya di sini ada yang mau mendengarkan.” Jadi kalian mendengarkan. Yang terakhir di antrean tetap tinggal, menyingsingkan dua lengan baju, dan bertanya harus mulai dari mana.',
        'Titin yang menyingsingkan lengan',
      ],
    ],
    footprints: [
      'Jejak kaki mengarah ke dinding. Tak ada yang kembali.',
      'Entah ada yang menembusnya, atau ada yang jago berjalan mundur.',
      [
        'Temukan jalan tersembunyi',
        'Satu jejak lebih dalam dari yang lain, seolah di situ ada yang berjinjit meraih sesuatu. Kamu ikut meraih. Memang itu yang ditunggu si dinding.',
        'Kamu mengetuk batu satu per satu, sampai ada yang menjawab dengan jatuh ke kakimu. Suaranya memanggil seseorang, dan orang itu tahu jalan masuk lain.',
      ],
    ],
    clock: [
      'Jamnya mati pada pukul sembilan kurang sepuluh. Saksinya bersumpah jam itu berdentang sembilan kali.',
      'Salah satunya bohong, dan aku belum pernah memergoki jam berbohong.',
      [
        'Buka jamnya',
        'Ada separuh karcis terselip di antara roda giginya. Seseorang menghentikan waktu dengan itu, dan menyimpan separuhnya lagi.',
        'Separuh karcis',
      ],
      [
        'Minta ceritanya diulang dari belakang',
        'Dari depan, ceritanya mulus. Dari belakang ada lubangnya, dan di lubang itu berdiri orang kedua. “Memangnya belum kusebut?” Belum.',
      ],
    ],
    portrait: [
      'Di foto itu lima orang tersenyum. Semua yang kalian tanya hanya bicara soal empat.',
      'Yang kelima senyumnya paling manis. Selalu yang itu.',
      [
        'Tunjukkan fotonya ke orang-orang',
        'Sembilan orang menggeleng. Yang kesepuluh menggeleng tanpa melihat sama sekali. Kalian tetap di dekat yang kesepuluh.',
      ],
      [
        'Balik fotonya',
        'Di belakangnya ada lima nama, satu dikerik. Tapi kertas punya ingatan. Kamu menggosoknya dengan pensil, lalu membaca.',
        'Foto dengan lima nama',
      ],
    ],
    cups: [
      'Seseorang memutar-mutar tiga cangkir di atas peti terbalik. Di bawah salah satunya ada yang kalian butuhkan, dan tangannya cepat sekali.',
      'Aku perhatikan terus. Sekarang aku tahu persis di mana bukan tempatnya. Eh, tunggu.',
      [
        'Tunjuk cangkir yang benar',
        'Kamu tidak melihat cangkirnya, kamu melihat matanya. Di cangkir kiri, mata itu berkedip. Di bawahnya ada sketsa jalan kalian, digulung kecil, dan si pemilik peti buru-buru berkemas.',
        'Ternyata tidak ada di bawah yang mana pun. Kamu mengatakannya keras-keras, dan peti itu jatuh menimpa kakimu. Tapi di bekas tempatnya ada pintu ke bawah, dan tak ada yang mencegah kalian.',
      ],
    ],
    tray: [
      'Kamu disodori nampan penuh gelas. “Siapa yang kuat memegangnya sampai lilinnya padam boleh lewat.” Lilinnya bukan lilin kecil.',
      'Aku mau bantu, tapi tidak boleh menyentuh kamu, nampannya, atau lilinnya. Soal lilin, aku sengaja tanya.',
      [
        'Tahan nampannya',
        'Lenganmu gemetar, gelas-gelasnya bernyanyi, dan satu hampir pamit. Lalu gelap. “Wah, wah,” kata sebuah suara, dan sebuah gerendel dibuka.',
        'Gelas kedelapan memulai, dan yang lain tak mau ketinggalan. Kamu terpeleset dan mendarat di atas nampan. Tapi selagi semua menyapu, tak ada yang menjaga pintu belakang.',
      ],
    ],
    rumor: [
      'Dua orang asing berbisik-bisik, dan yang satu sedang bercerita. Mulainya begini: “{words}” Sesudah itu salah semua.',
      'Di versi mereka aku pincang dan punya burung beo. Beonya sih aku mau.',
      [
        'Ceritakan yang sebenarnya',
        'Kamu bercerita, dan pendengarnya dari dua menjadi sepuluh. Di akhir ada yang berdeham: “Kalau begitu, kalian pasti ingin tahu apa yang dibawa lewat sini tadi pagi.” Tentu saja ingin.',
      ],
      [
        'Dengarkan sampai habis',
        'Di cerita mereka, sebentar lagi kalian belok kiri, dan sejak itu tak ada kabarnya. Kalian belok kanan.',
      ],
    ],
    page: [
      'Di atas sebuah mimbar ada buku terbuka. Baris pertamanya berbunyi: “{words}” Sisa halamannya kosong, dan penanya masih hangat.',
      'Ada yang macet setelah satu kalimat. Aku kenal rasanya.',
      [
        'Tulis kalimat berikutnya',
        'Kamu menuliskan apa yang akan kalian lakukan. Tintanya mengering, dan entah di mana di depan sana sebuah gerendel bergeser, persis seperti yang tertulis.',
      ],
      [
        'Bawa halaman itu',
        'Kamu melipatnya kecil-kecil. Ternyata berguna: setiap kali kamu hendak salah belok, ia berkeresek.',
        'Halaman yang berkeresek',
      ],
    ],
    doubter: [
      'Seseorang menghadang dan membaca dari selembar kertas: “{words}” Lama ia memandang dari balik kertas itu. “Dan aku harus percaya ini?”',
      'Jujur saja, aku juga tidak akan percaya. Tapi aku ada di sana.',
      [
        'Jamin setiap katanya',
        'Tak ada yang kamu lewatkan, yang memalukan pun tidak. Sampai di situ kertasnya turun. “Yang begini tak mungkin dikarang.” Jalan terbuka.',
        'Kamu melewatkan satu hal kecil, lalu terpaksa melewatkan satu lagi. Akhirnya kamu diantar ke tangga belakang, agak cepat, dan setiap anak tangganya terasa. Tapi di bawah ada pintu lain yang terbuka.',
      ],
    ],
    parcel: [
      'Sebuah paket menunggu kalian, talinya kebanyakan. Pengirimnya: {home}. Isinya bergemeretak.',
      'Di sana tak ada yang tahu kita mau ke mana. Aku saja tidak tahu kita mau ke mana.',
      [
        'Buka paketnya',
        'Terbungkus koran bekas, ada sesuatu yang enak dan secarik pesan: “Ini ketinggalan. Seperti biasa.” Di korannya ada satu baris yang digarisbawahi: “Jalan pintas dibuka lagi.”',
        'Stoples dari rumah',
      ],
      [
        'Tanya siapa yang mengantarnya',
        '“Aku cuma mengantar,” jawabnya, “dan yang ini sudah berhari-hari kubawa mengejar kalian.” Yang mengikuti kalian selama itu lebih hafal jalannya, dan meminjamkan sesuatu untuk tempat-tempat gelap.',
        'Lampu kurir',
      ],
    ],
    door: [
      'Sebuah pintu terbuka mendadak, tepat mengenai dahimu. Di baliknya tak ada siapa-siapa, cuma angin yang berbau cat baru.',
      'Pintu itu memang mengincarmu. Aku lihat mukanya.',
      [
        'Cari tahu siapa yang membukanya',
        'Di gagangnya ada cat basah, dan di catnya ada bekas jempol. Kalian mengikuti nodanya dari gagang ke gagang, dan noda itu lebih hafal jalan daripada kalian.',
      ],
      [
        'Kompres dulu benjolnya',
        '{me} menemukan sesuatu yang dingin untuk dahimu, dan sebentar kalian duduk saja. Dari bawah sini terlihat goresan di sepanjang dinding, lengkap dengan panah-panah kecil.',
      ],
    ],
    drift: [
      'Gravitasinya menyerah. Mula-mula cangkirmu pergi, lalu kursi-kursi, lalu kalian berdua.',
      'Jangan panik. Bawah itu dari dulu cuma kebiasaan.',
      [
        'Meluncur ke arah palka',
        'Sekali dorong, dan kalian melayang melintasi ruangan, lewat palka, ke lorong yang tak ada di denah mana pun.',
        'Palkanya meleset, yang kena malah pipa, dengan bahumu. Begitu berat badan kembali, kalian jatuh menembus kisi-kisi, dan di bawah sana jalannya juga berlanjut.',
      ],
    ],
    knock: [
      'Ada yang mengetuk palka luar, tiga kali, sopan sekali. Di luar cuma ada bintang.',
      'Siapa yang lewat sini jalan kaki?',
      [
        'Tanya siapa di sana',
        '“Bagian perawatan,” kata radio. “Dari hari Selasa.” Kalian membiarkan baju antariksa itu masuk. Keluarlah seseorang yang lapar, hafal semua lorong, dan tidak buru-buru mau balik ke luar.',
        'Ilva dari bagian perawatan',
      ],
      [
        'Buka palkanya sedikit',
        'Sebuah sarung tangan melayang masuk, sendirian. Ia memegang kartu kunci dan secarik pesan: “Kalian lebih butuh ini daripada aku.”',
        'Kartu kunci dari luar',
      ],
    ],
    bottle: [
      'Sebuah botol terapung ke arah kalian, isinya surat. Jawabannya sudah tertulis di bawahnya, dengan tulisan tanganmu.',
      'Seingatku kamu belum pernah menjawab. Tapi tulisanmu bagus.',
      [
        'Baca suratnya',
        '“Jangan percaya jadwal pasang surut,” tulisnya, dan di bawahnya, dengan tulisanmu: “Terima kasih, untung kami sadar tepat waktu.” Dan memang begitu kejadiannya.',
      ],
      [
        'Simpan botolnya',
        'Masih ada seteguk minuman hangat untuk hari yang buruk, dan di balik labelnya ada yang menggambar jalur pelayaran.',
        'Botol bergambar jalur',
      ],
    ],
    mirror: [
      'Di dalam cermin, kamarnya lebih rapi, dan ada orang ketiga yang melambaikan tangan.',
      'Jangan menoleh. Atau menoleh saja. Aku tak bisa memutuskan.',
      [
        'Balas lambaiannya',
        'Bayangan itu tersenyum lebar, mengembuskan napas ke kaca, dan menulis: “Kiri.” Di sisi kalian, di situ cuma ada kertas dinding. Ternyata tipis.',
      ],
      [
        'Lihat ke balik cermin',
        'Ada kunci tergantung di paku, dengan pesan bertulisan kuno: “Akhirnya. Di sini membosankan sekali.”',
        'Kunci dari balik cermin',
      ],
    ],
    armor: [
      'Sebuah baju zirah berdiri menghalangi jalan. Ia berdeham.',
      'Aku mau bersikap sangat sopan padanya, dan sebaiknya kamu juga.',
      [
        'Sapa baju zirah itu',
        '“Akhirnya! Semua orang cuma lewat.” Di dalamnya tak ada siapa-siapa, tapi sopan santunnya sempurna, dan sudah tiga ratus tahun ia ingin melihat dunia.',
        'Zirah kosong',
      ],
      [
        'Minyaki lututnya',
        'Ia mencoba beberapa langkah, girang, lalu menyerahkan perisainya kepadamu. “Selama ini cuma kupakai jadi nampan.”',
        'Perisai bekas nampan',
      ],
    ],
    phone: [
      'Telepon di bilik tua tiba-tiba berdering. Kabelnya sudah bertahun-tahun putus.',
      'Itu untukmu. Kalau bunyinya begini, selalu untukmu.',
      [
        'Angkat teleponnya',
        '“Belokan kedua ke kiri,” kata sebuah suara, “dan jangan injak ubin ketiga.” Dua menit kemudian kalian mendengar seseorang di belakang menginjak ubin ketiga.',
      ],
      [
        'Cari siapa yang mengawasi',
        'Di seberang jalan seseorang memegang telepon dan menatap kalian, tertangkap basah. Setelah sama-sama kaget, ternyata yang dicari pun sama.',
        'Marlow dari seberang jalan',
      ],
    ],
    mirage: [
      'Di cakrawala ada danau, pohon kurma, dan sebuah kafe kecil. Semenit yang lalu belum ada.',
      'Kalau ini fatamorgana, niat sekali. Menunya saja terbaca.',
      [
        'Berjalan ke sana',
        'Saat kalian tiba, danaunya hilang, pohon kurmanya juga. Kafenya tidak. Tehnya manis, dan pemiliknya tahu ke mana perginya semua orang yang datang dari sana.',
      ],
      [
        'Ikuti bayangannya saja',
        'Pada jam begini bayangan tidak berbohong. Semuanya menunjuk ke satu batu, dan di bawahnya ada yang mengubur kantong air, sejuk dan penuh.',
        'Kantong air penuh',
      ],
    ],
    exam: [
      'Di atas meja ada selembar kertas. “Ujian. Soal satu: mengapa baru datang sekarang?”',
      'Aku punya jawaban untuk apa saja, kecuali itu.',
      [
        'Tulis yang sebenarnya',
        'Selagi kamu menulis, tintanya berubah hijau. “Lulus,” kata kertas itu, dan di baliknya muncul denah gedung, dengan tangga yang tak pernah disebut siapa pun.',
      ],
      [
        'Cari siapa yang membuat soal',
        'Di balik rak terakhir, penjaga malam sedang mengetik. “Harus ada yang mengerjakannya.” Yang kurang cuma teman mengobrol, dan kalian dipinjami kunci yang cocok hampir di mana saja.',
        'Kunci yang hampir selalu cocok',
      ],
    ],
  },
};
