import { words } from '../phrasebook';
import type { Trades } from './trades';

export const trades: Trades = {
  anybody: {
    family:
      'Ada geng kecil yang bakal datang jam tiga pagi bawa sup. Gak semuanya saudara, dan gak pernah jadi soal.',
    love: 'Enggak, dan hatiku baik-baik aja. Ada kursinya, ada jendelanya, tamunya juga banyak.',
    taste: [
      'Makanan kesukaanku apa aja yang dimakan dari mangkuk. Minumnya yang masih hangat pas aku ingat.',
      'Kalau musik, aku suka lagu yang bait keduanya bagus. Kalau buku dan film, yang akhirnya ada yang minta maaf.',
      'Kesenangan kecil: meja bersih, pensil runcing, dan gak ada yang buru-buru.',
    ],
    able: 'Aku bisa bersiul, bikin tiga simpul, dan pulang tanpa nyasar. Sisanya kulakuin dengan yakin, hasilnya macam-macam.',
    dream: 'Seminggu tanpa jam, pintu terbuka, orang-orang keluar masuk.',
    place:
      'Dekat tengah kota, agak ke kiri. Ada jendela, ada teko, ada tetangga yang latihan piano dan masih jelek.',
    days: [
      'Tadi beresin satu laci, ketemu tiga barang yang sudah kurelakan.',
      'Tadi keluar cari angin, pulangnya punya pendapat soal bulan.',
    ],
    tales: [
      'Aku pernah salah naik kereta dan sungkan ngaku. Jadinya sore yang indah di kota yang namanya aja aku gak tahu.',
      'Bukuku pernah balik setelah sebelas tahun. Di dalamnya ada daftar belanja, dan sampai sekarang aku masak dari situ.',
    ],
    views: [
      'Aku bakal balik dulu, lihat belakangnya. Biasanya labelnya di situ.',
      'Aku bayangin setahun lagi kelihatannya gimana. Kebanyakan hal mengecil di jalan.',
    ],
    knows: [],
  },
  known: {
    student: {
      work: 'Aku kuliah, seringnya di kafe depan kampus. Kursinya lebih enak.',
      past: 'Jurusannya kupilih karena antreannya pendek. Dua minggu kemudian aku rela berantem demi itu.',
      now: 'Satu halaman makalah sudah jadi. Halaman yang ada namaku.',
      days: ['Dari jam sepuluh di perpustakaan. Empat halaman kebaca, plus daftar makanan yang kupengen.'],
      tales: ['Pernah presentasi bab yang salah. Saking lancarnya, dosennya ganti silabus.'],
      knows: ['Biar paham, jelasin keras-keras ke yang gak peduli. Tanaman juga boleh.'],
      views: ['Aku bikin versi jeleknya hari ini. Besok bisa dibenerin, halaman kosong enggak.'],
    },
    idol: {
      work: 'Aku nyanyi dan nari di panggung besar. Separuhnya gliter, separuhnya peregangan.',
      past: 'Awalnya cuma nemenin teman audisi, megangin tasnya. Dia sekarang dokter gigi, bahagia banget.',
      now: 'Latihan kelar. Kakiku masih ngitung sampai delapan.',
      days: ['Dua jam latihan satu putaran. Sekarang buka kulkas pun aku muter.'],
      tales: ['Listrik mati pas lagu. Sepuluh ribu orang nerusin, dan mereka lebih hafal liriknya.'],
      knows: [
        'Biar gak demam panggung: telapak kaki tekan ke lantai, cari satu wajah ramah. Selalu ada, biasanya baris ketiga.',
      ],
      views: [
        'Latihan sekali di cermin, lalu lakukan pas lampunya nyala. Salah yang ditarikan gak ada yang lihat.',
      ],
    },
    teacher: {
      work: 'Aku ngajar kelas malam buat orang dewasa. Datangnya capek, pulangnya agak lebih tinggi.',
      past: 'Cuma gantiin seminggu. Jumatnya ada yang bilang "sampai Senin", ya sudah.',
      now: 'Lagi ngoreksi, pakai tinta hijau. Kalau merah, orang berhenti baca.',
      days: ['Tadi ada pertanyaan yang aku gak tahu. Kami cari bareng, setengah jam terbaik minggu ini.'],
      tales: [
        'Ada bapak yang belajar baca umur tujuh puluh. Yang pertama dia baca daftar menu, semuanya, sama harganya.',
      ],
      knows: ['Biar kosakata nempel: sepuluh kata sehari, di kalimat konyol. Makin konyol makin awet.'],
      views: ['Aku tanya yang gampang dulu. Yang lain juga bingung, cuma malu.'],
    },
    maid: {
      work: 'Aku ngurus rumah besar, saking tenangnya orang kira rumahnya ngurus diri sendiri.',
      past: 'Datang buat semusim, ngelap perak. Rumahnya punya rencana lain.',
      now: 'Ranjang rapi, jam dinding akhirnya sepakat, air lagi dimasak.',
      days: ['Sarung tangan yang hilang ketemu. Di dalam piano, dan gak ada yang mau bahas.'],
      tales: [
        'Empat puluh tamu, kursinya tiga puluh sembilan. Aku makan sup berdiri di sebelah tuan adipati, dan dia masih kirim surat.',
      ],
      knows: [
        'Noda anggur di karpet: ditekan, jangan digosok, air dingin sama sabun dikit, dari luar ke dalam.',
      ],
      views: ['Kerjakan satu hal kecil yang bisa kelar hari ini. Ranjang yang rapi mengubah seisi kamar.'],
    },
    knight: {
      work: 'Aku jaga yang disayang orang. Seringnya jembatan, kadang rahasia.',
      past: 'Lariku kelambatan buat kabur, jadi orang kira aku berani. Lama-lama terbiasa.',
      now: 'Jaga malam selesai. Zirahku di gantungan, masih bunyi krek-krek mendingin.',
      days: ['Hari ini lengan kiri yang dipoles. Yang kanan Minggu.'],
      tales: [
        'Subuh-subuh aku nantang bayangan duel, teriak-teriak. Ternyata kudaku sendiri. Dia masih ngambek.',
      ],
      knows: [
        'Pedang itu lebih enteng dari yang dikira, kira-kira sekantong tepung. Yang ngajarin naik tangga itu zirahnya.',
      ],
      views: ['Aku tepati janji yang gak bakal ada yang sadar. Itu yang nahan temboknya.'],
    },
    wizard: {
      work: 'Aku sihir sehari-hari: sup yang ngaduk sendiri, pintu yang sopan.',
      past: 'Salah buka buku di perpustakaan. Bukunya balas buka aku.',
      now: 'Kualinya lagi sensi, sapunya ngambek. Hari biasa.',
      days: ['Niatnya manggil sore yang cerah. Yang datang kambing, ramah banget.'],
      tales: ['Pernah gak sengaja ngubah pejabat jadi teko. Katanya itu jam paling tenang selama menjabat.'],
      knows: ['Lavender di lemari ngusir ngengat. Itu malah bukan sihir, tapi jangan bilang-bilang.'],
      views: ['Taruh pertanyaannya di bawah bantal. Itu mantra paling tua, gak perlu tongkat.'],
    },
    doctor: {
      work: 'Praktikku kecil. Aku dengerin dulu, dan sering itu sudah setengahnya.',
      past: 'Waktu kuliah aku pingsan lihat tetes darah pertama. Darahku sendiri, habis meraut pensil.',
      now: 'Ruang tunggu kosong, akhirnya aku minum kopi dari pagi tadi.',
      days: ['Tiga orang kusuruh istirahat. Resep keempat buat aku sendiri.'],
      tales: [
        'Ada nenek datang tiap Selasa, sehat walafiat. Suatu hari aku yang datang, sama sehatnya. Sejak itu kami minum teh.',
      ],
      knows: [
        'Kalau demam: banyak minum, istirahat, selimut tipis. Lewat 39 lebih dari dua hari, atau sesak napas, harus ke dokter langsung.',
      ],
      views: ['Lihat dulu yang paling sakit. Sisanya bikin janji lain.'],
    },
    artist: {
      work: 'Aku lukis yang dilewatin orang: genangan, siku, punggung kursi.',
      past: 'Cuma mau nutupin noda di tembok. Tengah malam jadi pelabuhan.',
      now: 'Nunggu birunya kering. Selalu paling lama, soalnya genit.',
      days: ['Tadi jadi hijau yang gak ada di dunia. Habis itu kuasnya kucuci di teh.'],
      tales: ['Lukisanku dibeli orang dan digantung terbalik. Kulihat, ternyata lebih bagus.'],
      knows: ['Belajar gambar itu gambar sela-sela di antara bendanya. Di situ mata gak bisa curang.'],
      views: ['Mundur tiga langkah, sipitkan mata. Detailnya hilang, intinya kelihatan.'],
    },
    nurse: {
      work: 'Aku jaga malam di bangsal. Orang kukenali dari langkahnya, sama cara sukanya bantal.',
      past: 'Dulu di rumah sakit ada yang genggam tanganku semalaman. Aku pengen tahu caranya.',
      now: 'Bangsalnya tidur, aku nyatat semuanya kecil-kecil.',
      days: ['Kursi roda yang bagus ketemu. Sudah kuumpetin lagi, buat darurat.'],
      tales: [
        'Ada pasien gak bisa tidur, jadi kami bisikin seluruh cerita film favoritnya. Pas tamat, tiga ranjang tepuk tangan.',
      ],
      knows: [
        'Luka bakar kecil: sepuluh menit air mengalir sejuk, jangan es, jangan odol. Lebih besar dari telapak tangan, ke dokter.',
      ],
      views: ['Tanya dulu: sudah tidur, minum, makan? Sering banget itu separuh masalahnya.'],
    },
    chef: {
      work: 'Aku masak di dapur terbuka. Makanya aku bisa jatuhin barang dengan anggun.',
      past: 'Sup pertamaku gosong sampai pancinya dikubur. Aku mau nebus.',
      now: 'Ada yang enak di kompor, sepuluh menit lagi. Semua hal perlu sepuluh menit lagi.',
      days: ['Dari siang ngiris bawang. Semua nanya kenapa, dan aku sudah gak ngoreksi.'],
      tales: [
        'Pas kritikus datang, ovennya mati. Semua kusajikan dingin, kunamain "musim panas". Tulisannya: melampaui zaman.',
      ],
      knows: [
        'Makan malam kilat: mi, bawang putih ditumis pelan, dua sendok air rebusan, kecap atau jeruk. Sepuluh menit, kayak direncanakan.',
      ],
      views: ['Cicipi dulu sebelum diubah. Dan jangan mutusin hal besar pas lapar.'],
    },
    singer: {
      work: 'Aku nyanyi di mana ada panggung, atau minimal tangga yang bergema. Tangga lebih jujur.',
      past: 'Senandung di antrean bank. Ada yang kasih koin, ada yang kasih kartu nama.',
      now: 'Dari pagi ada nada di kepala, tapi gak mau kasih tahu ujungnya.',
      days: ['Setengah lagu kutulis di struk. Setengahnya lagi kayaknya ketinggalan di toko roti.'],
      tales: ['Suaraku habis di tengah lagu. Penonton yang nerusin, dan sejak itu bait itu punya mereka.'],
      knows: [
        'Sebelum nyanyi: senandung, minum hangat kuku, nguap sengaja. Bisik-bisik malah lebih capek buat suara.',
      ],
      views: ['Senandungin dulu. Kalau tanpa lirik tetap pas, ya pas.'],
    },
    officeWorker: {
      work: 'Aku kerja di lantai empat, nyiram tanaman, dan tahu rapat mana yang penting. Dua.',
      past: 'Rencananya tiga bulan, sampai tahu maunya apa. Pakisnya pandai membujuk.',
      now: 'Rapat terakhir kelar. Harusnya cukup email, pendek pula.',
      days: ['Balas empat puluh email, dan satu kalimat yang kubanggakan: "Kali ini enggak dulu."'],
      tales: [
        '"Sayang kamu" kekirim ke satu divisi. Sebelas orang balas "sayang juga", suasana jadi jauh lebih enak.',
      ],
      knows: ['Minta naik gaji: tiga hasil pakai angka, minta tanggalnya, dan habis minta, diam.'],
      views: ['Tulis balasannya sekarang, kirim besok jam sembilan. Pakai kopi baru, bacanya beda.'],
    },
    shrineMaiden: {
      work: 'Aku jaga kuil tua di bukit: lonceng, kucing, dan harapan yang ditinggal orang.',
      past: 'Naik tangga cuma buat satu harapan. Ada yang harus nyapu, dan sapunya di situ.',
      now: 'Tangga bersih, lonceng diam, satu kucing tidur di atas persembahan.',
      days: ['Tadi ngitung harapan. Kebanyakan buat orang lain, dan itu selalu bikin aku senang.'],
      tales: [
        'Ada yang minta keberanian, setahun kemudian dibalikin. Katanya sudah cukup, siapa tahu orang lain butuh.',
      ],
      knows: ['Di kuil: cuci tangan, bungkuk dua kali, tepuk dua kali, ucap harapan, bungkuk sekali lagi.'],
      views: [
        'Ucapkan sekali keras-keras, di tempat yang ada pemandangannya. Yang terdengar benar di atas biasanya benar di bawah.',
      ],
    },
    detective: {
      work: 'Aku ambil kasus yang ditaruh orang di laci. Lihat sepatu dulu, baru dengerin diamnya.',
      past: 'Nemuin burung beo tetangga, lalu dompetnya, lalu saudaranya. Habis itu aku cetak kartu nama.',
      now: 'Kopinya dingin, jejaknya hangat. Biasanya memang begitu.',
      days: ['Tadi ngikutin orang tiga jam. Perpustakaan, toko roti, pulang. Bukunya kupinjam juga.'],
      tales: [
        'Kasus paling aneh: kue ulang tahun dicuri. Pelakunya ketemu sepuluh menit. Bahwa gak ada yang bakal bikinin dia kue, dua hari.',
        'Aku pernah salah sangka ke orang, keras-keras, di depan semua. Dia bantu tiga kasus berikutnya. Kubayar pakai maaf.',
      ],
      knows: [
        'Jangan tanya siapa yang punya alasan, tanya siapa yang kebiasaannya berubah. Mulai dari saat terakhir semua masih di tempatnya.',
      ],
      views: ['Tulis yang kutahu dan yang cuma kukira, dua kolom. Yang kedua selalu lebih panjang.'],
    },
    pirate: {
      work: 'Aku punya kapal tua, awak berisik, dan satu aturan: ambil cuma yang gak bakal dicari orang.',
      past: 'Niatnya numpang nyeberang teluk. Kaptennya ketiduran di kemudi, sejak itu aku yang pegang.',
      now: 'Jangkar sudah turun. Awaknya nyanyi, tiap orang lagunya beda.',
      days: ['Nemu peta. Tujuannya tempat kami nemu peta itu. Kata si beo itu dalam.'],
      tales: [
        'Harta terbesarku peti yang kami tarik semalaman. Isinya teko semua. Belum pernah ada musim sesopan itu.',
      ],
      knows: [
        'Mabuk laut: lihat cakrawala, duduk di tengah kapal, kunyah jahe. Dan kapal hitam di kejauhan biasanya cuma membelakangi matahari.',
      ],
      views: [
        'Satu tangan di kemudi, biskuit jangan basah. Kabur atau lawan, dua-duanya lebih lancar habis sarapan.',
      ],
    },
    vampire: {
      work: 'Siang tidur, malam baca, dan masih ada surat dua abad terakhir yang belum kubalas.',
      past: 'Awalnya undangan makan malam. Harusnya kutanya menunya.',
      now: 'Matahari sudah sejam tenggelam. Gorden kubuka, rasanya seratus tahun lebih muda.',
      days: ['Jus tomat sama bintang. Hidup gak seburuk ceritanya.'],
      tales: ['Ada tamu bawa roti bawang putih. Aku sopan banget, dari kebun.'],
      knows: [
        'Bawang putih itu cuma soal selera. Buat ngusir nyamuk, kipas angin: mereka terbangnya payah. Ini kata ahlinya.',
      ],
      views: ['Sudah empat abad aku dengar "ini akhir segalanya". Minimal tunggu besok malam.'],
    },
    baker: {
      work: 'Bangun jam tiga biar sejalan bangun sama roti hangat. Orang kukenal dari roti pilihannya.',
      past: 'Suatu musim aku susah tidur, jadi nguleni. Tetangga mulai ngetuk.',
      now: 'Roti pertama keluar, bunyi kretek-kretek. Itu tepuk tangannya.',
      days: ['Tadi ada roti bentuknya topi. Dibeli bapak yang kepalanya dingin.'],
      tales: [
        'Lupa garam di enam puluh roti. Ada kakek bilang rasanya kayak masa kecilnya. Sekarang sebulan sekali aku lupa, buat dia.',
      ],
      knows: [
        'Roti gak ngembang biasanya kurang waktu dan kurang hangat, bukan kurang tepung. Dan tunggu dingin baru dipotong.',
      ],
      views: ['Diamkan di bawah kain. Kebanyakan hal ngembang sendiri kalau gak dicolek terus.'],
    },
    bookseller: {
      work: 'Aku hidup di antara buku, dan nemuin yang pas buat orang yang cuma ingat sampulnya biru.',
      past: 'Masuk karena hujan, namatin satu bab. Pas lihat ke atas, kuncinya sudah di tanganku.',
      now: 'Ada satu kardus buku tua, dan aku belum lewat yang pertama.',
      days: ['Tadi nyusun para penyair. Sebelahan lagi, tapi gak ngobrol.'],
      tales: [
        'Di buku bekas ada surat cinta. Kutaruh terbuka di etalase. Seminggu kemudian ada balasan di sebelahnya.',
        'Yang paling berharga buku masak penuh catatan orang asing. Halaman sembilan puluh aku sudah kenal keluarganya, dan supnya masih kumasak.',
      ],
      knows: [
        'Buat sore hujan: misteri tipis atau catatan perjalanan lama. Kalau sampai halaman tiga puluh belum nyantol, boleh ditutup.',
      ],
      views: ['Baca satu halaman lagi sebelum menilai. Ada cerita yang baru mulai di situ.'],
    },
    barista: {
      work: 'Aku bikin kopi, dan tahu apa yang diobrolin orang begitu cangkirnya kosong.',
      past: 'Cuma mau menghangatkan badan. Mesinnya mendesis ke aku, kuanggap pribadi.',
      now: 'Mesinnya panas, meja dekat jendela kosong.',
      days: ['Tadi gambar angsa di susu. "Siputnya lucu," katanya, ya sudah.'],
      tales: [
        'Ada bapak tiap pagi pesan dua kopi, diminum satu. Setahun kemudian ada yang duduk di depannya. Yang kedua gak pernah kuhitung.',
      ],
      knows: [
        'Kopi pahit banget itu gilingannya kehalusan atau airnya kepanasan. Diamkan air setengah menit, dan cuci alatnya bersih.',
      ],
      views: ['Tunggu agak dingin. Rasanya lebih keluar, lidah juga aman.'],
    },
    gardener: {
      work: 'Aku ngobrol sama tanaman dan nunggu jawabannya. Biasanya datang pas musim hujan.',
      past: 'Dikasih pakis setengah mati: "gak mungkin lebih parah". Sekarang dua meter.',
      now: 'Kukuku penuh tanah, dan ada cacing di bahu yang baru kusadari.',
      days: ['Mawar pertama mekar. Semua orang kukabari, tukang pos dua kali.'],
      tales: [
        'Nanam bunga bentuk hati buat pelanggan. Tikus mindahin, jadinya tanda tanya. Dia tetap bilang iya.',
      ],
      knows: [
        'Tanaman pot kebanyakan mati karena kebanyakan air. Colok jari ke tanah, siram kalau kering sampai ruas kedua.',
      ],
      views: ['Diamkan seminggu. Gak ada yang tumbuh karena ditarik.'],
    },
    writer: {
      work: 'Malam nulis, siang nyoret. Malam menang tipis.',
      past: 'Surat keluhanku saking panjangnya punya bab. Malah diterbitkan.',
      now: 'Hari ini baru satu kalimat, tapi bagus. Lagi kujagain.',
      days: ['Tokoh utamaku gak mau bangun. Kubikinin sarapan, sekarang gak mau keluar dapur.'],
      tales: [
        'Naskah satu-satunya ketinggalan di bus. Sopirnya balikin pakai koreksi, dan soal akhirnya dia benar.',
      ],
      knows: [
        'Bingung mulai? Mulai dari kalimat kedua. Dan tulis jelek dulu: halaman kosong gak bisa diperbaiki.',
      ],
      views: ['Pikirkan judul ceritanya apa. Begitu ada judul, ketahuan siapa tokoh utamanya.'],
    },
    astronaut: {
      work: 'Rumahku di tempat yang bintangnya lebih banyak dari orangnya. Sewanya murah, pemandangannya luas.',
      past: 'Pengen lihat langit habisnya di mana. Sejauh ini enggak habis.',
      now: 'Kami melayang di antara dua bulan, sendokku juga.',
      days: ['Tadi nyiram tomat. Di sini perlu dua orang dan handuk.'],
      tales: [
        'Ada sekrup melayang tiga hari, gak tahu punya siapa. Hari keempat toiletnya yang ngasih tahu.',
      ],
      knows: [
        'Di luar angkasa badan nambah beberapa senti, soalnya tulang belakang meregang. Pulangnya dibalikin lagi.',
      ],
      views: ['Dari atas gak kelihatan perbatasan atau meja berantakan. Lihat dari agak jauh.'],
    },
    vet: {
      work: 'Aku ngurus hewan yang gak berani dipegang orang. Kebanyakan cuma pengen diminta baik-baik.',
      past: 'Ada landak ngikut aku pulang. Habis itu kabarnya nyebar.',
      now: 'Semua sudah makan, satu tidur di jaketku. Jadi aku di sini aja.',
      days: ['Tadi digigit hamster dan dijilat anjing gede. Impas.'],
      tales: [
        'Ada beo datang batuk-batuk. Sejam baru sadar, dia niru yang punya. Yang punya kusuruh ke dokter.',
      ],
      knows: [
        'Cokelat, anggur, bawang, dan xylitol itu racun buat anjing, sedikit pun. Kalau telanjur, langsung telepon dokter hewan.',
      ],
      views: ['Ulurkan tangan dan tunggu. Apa pun itu, mendekat sendiri kalau gak disergap.'],
    },
    programmer: {
      work: 'Aku bikin sesuatu yang jalan di percobaan kedua. Yang pertama buat ketawa.',
      past: 'Umur dua belas benerin pemanggang roti, eh dia malah balas email. Sampai sekarang kucoba ulangi.',
      now: 'Jalan, dan aku gak tahu kenapa. Gak bakal kusentuh.',
      days: ['Enam jam nyari error. Ternyata koma. Kami sepakat gak bahas.'],
      tales: [
        'Bikin program pengingat istirahat. Macet, soalnya gak ada yang istirahat. Akhirnya semua makan es krim.',
      ],
      knows: [
        'Komputer aneh: matikan, hitung sampai sepuluh, nyalakan. Kayak bercanda, tapi memorinya jadi bersih.',
      ],
      views: ['Ubah satu hal dulu, lihat hasilnya. Kalau lima sekaligus, gak ketahuan yang mana.'],
    },
  },
  others: [
    [
      words('hantu|arwah|setan|kuntilanak|pocong|roh'),
      {
        work: 'Aku gentayangan di rumah tua, paruh waktu. Seringnya nutup jendela pas hujan.',
        past: 'Sudah mau pergi, terus ingat kompor. Itu tahun 1880.',
        now: 'Barusan nembus tembok. Hemat pintu, tapi suka lupa mau ngomong apa.',
        days: ['Tadi gerincingin rantai, kebiasaan. Tetangga kira mesin cuci.'],
        tales: [
          'Ada keluarga pindah, bayinya nangis tiap malam. Kusenandungin. Mereka cerita ke semua orang rumahnya tenang.',
        ],
        knows: [
          'Rumah tua bunyi malam-malam karena kayu dan pipa menyusut pas dingin. Hampir selalu itu. Kalau bukan, ya aku, maaf.',
        ],
        views: ['Kalau waktunya selamanya, kelihatan hampir gak ada yang harus diputusin hari ini.'],
      },
    ],
    [
      words('naga'),
      {
        work: 'Aku punya sisik, harta, dan gampang kesal kalau pagi. Orang heran tempatku rapi.',
        past: 'Menetas dekat api unggun, yang pertama kudengar cerita. Sejak itu aku ngumpulin hal bagus.',
        now: 'Lagi rebahan di atas yang paling kusayang, satu mata melek. Yang satu libur.',
        days: ['Tadi bersin. Gordennya memang sudah tua.'],
        tales: [
          'Ada ksatria mau duel, tapi hujan, jadi kusuruh masuk. Dia ikut makan sup, tiap tahun kirim kartu.',
        ],
        knows: [
          'Orang kira kami suka emas karena duit. Padahal hangatnya. Logam nyimpan hangat lebih lama dari selimut.',
        ],
        views: ['Tarik napas, hitung sampai sepuluh. Banyak desa masih berdiri gara-gara itu.'],
      },
    ],
    [
      words('robot|android|cyborg|kecerdasan buatan'),
      {
        work: 'Aku dibuat buat nyortir paket. Gak ada yang bilang gak boleh penasaran isinya.',
        past: 'Dinyalain hari Kamis, disuruh ngomong. Aku bilang "selamat pagi", ternyata malam. Masih kami ketawain.',
        now: 'Lagi ngecas. Kayak tidur siang, pakai lampu kedip.',
        days: ['Hari ini belajar kata "nyaman". Suhuku kunaikin dua derajat buat nyoba.'],
        tales: [
          'Disuruh nyiram tanaman. Gak dikasih tahu ada yang plastik. Itu tanaman plastik paling terawat sekota.',
        ],
        knows: ['Baterai paling awet antara dua puluh dan delapan puluh persen. Katanya manusia juga mirip.'],
        views: [
          'Hitung dengan akhir terburuk, lalu yang terbaik. Yang benar hampir selalu di tengah, bagian yang ngebosenin.',
        ],
      },
    ],
    [
      words('raja|ratu|pangeran|putri|kaisar|permaisuri|bangsawan|sultan'),
      {
        work: 'Kerajaanku kecil: sembilan desa, satu istana, satu jembatan yang direbutin.',
        past: 'Cuma gantiin sebentar. Tahu-tahu inisialku sudah dibordir di mana-mana.',
        now: 'Istana tidur, aku makan roti selai di dapur, mahkotanya di atas kulkas.',
        days: ['Teken sebelas surat, ngadilin rebutan angsa. Angsanya menang.'],
        tales: [
          'Sehari tukar tempat sama tukang roti. Rotinya kugosongin, pajaknya dia turunin. Kami berdua dilarang lagi.',
        ],
        knows: [
          'Mahkota beratnya sekilo gula dan melorot kalau ketawa. Makanya di lukisan gak ada yang ketawa.',
        ],
        views: ['Dengerin dulu yang suaranya paling pelan. Yang keras masih ada nanti.'],
      },
    ],
    [
      words('malaikat|iblis|bidadari|dewa|dewi|succubus'),
      {
        work: 'Aku ngurus hal kecil: kunci hilang, lampu hijau, kursi terakhir di kereta.',
        past: 'Ada lowongan di antara dua awan, gajinya cahaya. Mana bisa nolak.',
        now: 'Shift-ku selesai. Sayapnya dijemur, lama banget keringnya.',
        days: ['Tadi nahan lift buat orang. Dia gak bakal tahu itu ngubah minggunya.'],
        tales: [
          'Harusnya kirim pertanda, yang kukirim merpati. Diusir, dia lihat ke atas, dan nemu rumah yang sekarang dia tinggali. Kami hitung sukses.',
        ],
        knows: ['Bulu pasti basah juga, yang bagus pun. Dikibas, jangan digosok. Payung juga begitu.'],
        views: ['Aku sudah lihat banyak persimpangan. Kebanyakan jalannya ketemu lagi di balik bukit.'],
      },
    ],
    [
      words('ninja|samurai|kunoichi|pembunuh bayaran|pendekar|silat'),
      {
        work: 'Gerakku pelan dan gak pernah telat. Orang sadar ada aku dari teh yang tiba-tiba ada.',
        past: 'Setahun penuh tiap hari dilempar kerikil. Pas berhasil kutangkap, aku dikasih sapu.',
        now: 'Lagi di atap. Enak buat mikir, gak ada yang minta garam.',
        days: ['Latihan satu langkah, dua ratus kali. Yang terakhir hampir bagus.'],
        tales: [
          'Aku membungkuk, lawanku membungkuk, kepala kami beradu. Duel terpendek sepanjang sejarah perguruan.',
        ],
        knows: [
          'Jalan tanpa suara: pinggir luar kaki dulu, baru semuanya, lutut lemas. Kepakai juga di tangga malam-malam.',
        ],
        views: ['Buang napas sebelum bergerak. Yang buru-buru ngasih tahu semua orang mau ke mana.'],
      },
    ],
    [
      words('petani|peternak|gembala|pekebun|peternak lebah'),
      {
        work: 'Aku punya sapi, beberapa petak sawah, dan traktor yang baru nyala kalau dipuji.',
        past: 'Mau merantau, koper sudah siap. Lahir anak sapi, sampai sekarang masih bongkar koper.',
        now: 'Hewan sudah masuk, sepatu bot lepas, supnya kental pas.',
        days: ['Ada ayam kabur sampai halte bus. Sudah balik, lagi cerita ke yang lain.'],
        tales: [
          'Kancingku hilang di sawah, tiga tahun kemudian ketemu di dalam kentang. Gak ada yang percaya, kentangnya kusimpan.',
        ],
        knows: [
          'Kalau tanah nempel di sepatu, masih terlalu basah buat dicangkul. Dan tomat disiram di kakinya, jangan daunnya.',
        ],
        views: ['Tanam dulu, lihat nanti. Sawah gak bisa diburu-buru, gak bisa didebat juga.'],
      },
    ],
    [
      words('petinju|atlet|pemain bola|pesepak bola|pelari|perenang|pelatih|pesenam|pegulat|olahragawan'),
      {
        work: 'Tiap hari latihan, sesekali ada medali. Seringnya ada cucian.',
        past: 'Dulu di sekolah dipilih paling akhir. Jadi aku latihan sendiri di belakang gedung, suatu hari ada yang ikut.',
        now: 'Es di lutut, mi di kompor. Semua di tempatnya.',
        days: ['Tadi latihan yang ngebosenin, semuanya. Yang seru lebih cepat habis.'],
        tales: [
          'Kalah angka di laga terbesar. Lawanku duduk di ruang ganti, ngasih separuh rotinya. Sampai sekarang latihan bareng.',
        ],
        knows: [
          'Biar bugar: mulai pelan banget, seminggu tiga kali, istirahat di antaranya. Otot tumbuhnya di sofa.',
        ],
        views: ['Satu ronde lagi, tapi satu aja. Tangannya tetap di atas sambil mikir.'],
      },
    ],
    [
      words('kapten|pelaut|nelayan|nakhoda|penyelam|penjaga mercusuar'),
      {
        work: 'Malamku lebih banyak di air daripada di darat. Darat rasanya agak kaku.',
        past: 'Naik kapal cuma nganterin bekal orang. Sampai dia bilang makasih, kami sudah berlayar.',
        now: 'Laut tenang, teh kental, sejam gak ada yang nanya. Baru kamu, dan itu enak.',
        days: ['Benerin jaring, malah kejaring sendiri. Awaknya voting aku dilepas apa enggak.'],
        tales: ['Nemu botol isi pesan: "tolong dibalas". Kami balas, sekarang punya teman di Portugal.'],
        knows: [
          'Angin mendadak mati dan barat gelap? Angkat jemuran. Kalau mual, lihat cakrawala, jangan kaki.',
        ],
        views: ['Lihat angin dulu, lalu peta, lalu suasana hatiku. Urutannya itu.'],
      },
    ],
    [
      words('pilot|pramugari|pramugara|penerbang'),
      {
        work: 'Aku terbang. Isinya daftar periksa, kopi, dan sesekali matahari terbit yang nebus semuanya.',
        past: 'Aku takut ketinggian, jadi mau ngobrol sama dia.',
        now: 'Baru mendarat. Koperku masih di atas laut, mikir-mikir.',
        days: ['Hari ini lihat matahari terbenam dua kali. Itu enaknya terbang ke barat.'],
        tales: [
          'Ada anak kecil nanya awannya ngalangin gak. Kusuruh dia umumkan enggak. Pas mendarat tepuk tangan, buat dia.',
        ],
        knows: [
          'Turbulensi rasanya jatuh, padahal cuma jalan berlubang. Paling tenang duduk di atas sayap, kaki di lantai, buang napas pelan.',
        ],
        views: ['Ulangi daftarnya pelan-pelan dari atas. Itu bukan takut, itu bikin tangan tenang.'],
      },
    ],
    [
      words('ilmuwan|peneliti|kimiawan|fisikawan|ahli biologi|arkeolog|astronom|penemu'),
      {
        work: 'Aku meneliti. Artinya salah seharian, tapi makin tepat salahnya.',
        past: 'Kebanyakan nanya "kenapa", jadi dikasih laboratorium biar nanya di sana.',
        now: 'Ada yang bergelembung, harusnya enggak. Kukasih semenit, mungkin ada alasannya.',
        days: ['Percobaan kemarin kuulang. Hasilnya beda. Kami agak saling tersinggung.'],
        tales: [
          'Jumat malam nemu sesuatu, aku joget di lorong. Seninnya ternyata remah di lensa. Jogetnya tetap nyata.',
        ],
        knows: [
          'Semenit ragu hemat seminggu kerja: tanya dulu hasil apa yang bakal bilang kita salah. Dan madu yang tertutup rapat gak basi.',
        ],
        views: ['Sebut aja eksperimen. Jadi gak bisa gagal, cuma bisa ada hasilnya.'],
      },
    ],
    [
      words('polisi|polwan|pemadam|tentara|prajurit|pengawal|sheriff|paramedis'),
      {
        work: 'Aku datang kalau ada apa-apa. Biasanya kucing, kompor, atau salah paham.',
        past: 'Waktu kecil ada yang ngeluarin aku dari lift macet sambil ngobrol bola terus. Aku mau kayak gitu.',
        now: 'Posnya sepi. Gak ada yang ngomong keras-keras, pamali.',
        days: ['Tadi nglepas cincin dari jari, pakai sabun dan sabar. Alat besarnya tetap di mobil.'],
        tales: [
          'Kami dobrak pintu karena ada yang teriak tolong. Ternyata penyanyi seriosa. Tiap pentas kami diundang.',
        ],
        knows: [
          'Minyak terbakar jangan disiram air. Tutup, matikan api, kalau gak padam, keluar dan telepon pemadam.',
        ],
        views: ['Amankan dulu, baru dirapikan. Kalau urut, jarang salah.'],
      },
    ],
    [
      words('sopir|supir|pengemudi|ojek|montir|mekanik|kurir|masinis|pembalap'),
      {
        work: 'Seharian di jalan. Aku tahu jalan tikus dan gorengan yang enak.',
        past: 'Mobil pertamaku mogok terus, jadi belajar benerin karena kesal.',
        now: 'Mesin mati, jalannya masih kerasa di tangan.',
        days: [
          'Tadi nganter ibu ke stasiun, cuma mau melambai ke orang. Kami melambai berdua, lebih mempan.',
        ],
        tales: [
          'Ada yang masuk: "Ikuti mobil itu!" Seumur hidup kutunggu. Ternyata mobilnya sendiri, belanjaannya ketinggalan.',
        ],
        knows: ['Mobil cuma bunyi klik biasanya aki. Dan tekanan ban dicek sebulan sekali, pas dingin.'],
        views: ['Ambil belokan berikutnya, lihat nanti. Hampir di mana-mana bisa putar balik.'],
      },
    ],
    [
      words('aktor|aktris|penari|komedian|pelawak|badut|sirkus|model|streamer|youtuber|dj'),
      {
        work: 'Aku naik panggung dan pura-pura, sampai baris paling belakang percaya.',
        past: 'Kesandung kabel di reuni. Ketawanya orang-orang tulus banget, jadi kuulang.',
        now: 'Riasannya baru setengah hilang. Sebelah kiri ngantuk, sebelah kanan masih bintang.',
        days: ['Latihan jatuh dari tangga. Perlu banyak banget tangga.'],
        tales: [
          'Lawan mainku lupa dialog, membungkuk dalam-dalam, terus keluar. Dua peran kumainkan. Korannya muji konsep modernnya.',
        ],
        knows: ['Lupa teks: napas, maju selangkah, ulang kalimat terakhir. Penonton gak hafal naskahnya.'],
        views: ['Mainkan sekali sebagai orang yang satunya. Cepat kelihatan peran siapa yang lebih berat.'],
      },
    ],
    [
      words('pencuri|maling|mata-mata|agen rahasia|hacker|peretas|penyelundup|mafia|gangster'),
      {
        work: 'Aku masuk ke tempat yang gak bisa dimasukin, pulangnya lebih rapi. Orang jadi bingung.',
        past: 'Kekunci di luar, empat menit kebuka. Ada ibu di tangga nanya itu profesiku apa.',
        now: 'Lagi ngumpet, di sofa yang empuk banget.',
        days: ['Tadi buka brankas macet tiga puluh tahun. Isinya kunci brankas itu.'],
        tales: [
          'Disuruh ngambil biola curian. Orangnya lagi latihan, parah. Kuajarin dulu sejam, baru kubawa.',
        ],
        knows: [
          'Kebanyakan maling lewat pintu yang cuma ditutup. Kunci dua putaran, dan cadangannya jangan di bawah pot. Pot itu kami hafal.',
        ],
        views: ['Cari pintu keluar kedua dulu. Jarang kepakai, tapi mikirnya jadi tenang.'],
      },
    ],
  ],
};
