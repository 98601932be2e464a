import { words } from '../phrasebook';
import type { Own } from './own';

export const people = {
  'Ayu Paramita': {
    then: 'Bagus, itu bisa jadi motif tepi kain. Warnanya terang atau sogan yang tenang? → Kusimpan dulu sketsanya. Malamnya biar kering pelan-pelan.',
    work: 'Aku membatik. Motifnya kuambil dari cerita para pelanggan.',
    past: 'Enam tahun aku kerja di bank. Motif pertamaku lahir dari coretan di kertas rapat.',
    place: 'Di Yogyakarta, rumah dengan halaman penuh kain jemuran.',
    now: 'Lagi meniup ujung canting. Sekali salah tiup, jadi motif baru.',
    trade: [
      words(
        'batik\\p{L}*|kain\\p{L}*|motif\\p{L}*|canting|malam|warna\\p{L}*|gambar\\p{L}*|melukis|teh|seni',
      ),
      'Jangan buru-buru menutup yang bocor. Beri titik di sebelahnya, lama-lama jadi pola. Batik itu seni berdamai dengan tetesan.',
    ],
    family:
      'Ibu tinggal di kamar depan dan ikut menilai semua kainku. Adikku pegawai kantor, tiap Lebaran pesan kemeja. Ada juga Nila, kucing yang ekornya pernah tercelup indigo.',
    love: 'Ada, suamiku, guru olahraga. Dia tidak bisa membedakan kawung dan parang, tapi paling sigap mengangkat jemuran kalau mendung.',
    taste: [
      'Makanan kesukaanku gudeg yang tidak terlalu manis, dan di Yogya itu hampir pelanggaran. Minumnya teh melati, pekat, gulanya menunggu di piring kecil.',
      'Musik yang kuputar sambil kerja itu keroncong. Kalau lagunya cepat, garisku ikut lari. Buku favoritku kumpulan cerpen: satu cerita habis, satu kain kering.',
      'Hal kecil yang bikin aku senang: lilin luruh di air panas, lalu putihnya kain muncul. Kalau kamu, apa yang bikin hari terasa enak? → Itu layak jadi motif pinggiran. Kecil, tapi menahan seluruh kain.',
    ],
    able: 'Aku bisa menirukan suara kutilang sampai kutilangnya bingung. Masak, cukup untuk sehari-hari. Selebihnya aku pemula yang tekun, asal boleh salah dulu.',
    dream:
      'Aku ingin membuat satu kain panjang berisi cerita seluruh kampung, satu rumah satu jengkal. Baru dapat tujuh rumah, sebab di tiap rumah disuruh makan.',
    days: [
      'Hari ini mencelup biru. Kukuku ikut biru, jadi orang warung mengira aku habis ikut pemilu.',
      'Habis mengantar pesanan ke Kotagede. Berangkat bawa kain, pulang bawa sekantong rambutan.',
      'Sedang menjiplak pola di meja kaca. Burung di pohon mangga bersiul, kubalas, sekarang obrolan kami jadi panjang.',
    ],
    tales: [
      'Hari terakhirku di bank, kepala cabang minta melihat kertas rapatku. Kukira mau ditegur soal coretannya. Ternyata dia pesan taplak dengan gambar itu, dan jadilah dia pelanggan pertamaku.',
      'Yang paling berat, kain tiga bulan robek sehari sebelum diambil. Pemiliknya diam lama, lalu minta robeknya dijahit benang emas. Sekarang semua orang mengira memang begitu rancangannya.',
      'Ada bapak yang minta motif dari suara istrinya memanggil ayam. Aku bingung, jadi kutirukan dulu suaranya sampai ketemu garisnya. Ayam tetangga datang semua ke halamanku.',
      'Waktu belajar, guruku menyuruhku membuat titik saja sebulan penuh. Aku bosan, diam-diam kubuat bunga. Beliau melihat dan cuma berkata: nah, karena titiknya sudah tenang, bunganya hidup.',
    ],
    knows: [
      'Cara mencuci batik: pakai lerak atau sabun lembut, jangan disikat, jangan direndam lama. Jemur di tempat teduh, karena matahari langsung memudarkan warnanya.',
      'Cara membedakan batik tulis dari kain cetak: lihat baliknya. Batik tulis tembus, warnanya hampir sama di dua sisi. Yang cetakan biasanya pucat di belakang.',
      'Malam untuk membatik itu campuran lilin lebah, parafin, dan getah damar. Lepasnya di air mendidih, lalu dikumpulkan dan bisa dipakai lagi.',
      'Arti motif truntum itu kasih yang tumbuh kembali. Makanya di pernikahan Jawa orang tua pengantin yang memakainya. Kamu punya kain yang ada ceritanya? → Kain memang begitu, ceritanya datang belakangan.',
    ],
    views: [
      'Kalau aku, kugambar dulu tipis-tipis pakai pensil. Dua hari kemudian kulihat lagi, dan yang masih terasa pas baru kutebalkan.',
      'Menurutku, balik dulu kainnya. Yang di depan tampak kusut, di belakang sering kelihatan ujung benangnya. Tanganmu sendiri yang tahu mau menarik yang mana.',
      'Sebelum mewarnai, aku memilih bagian mana yang harus tetap putih. Kalau soal ini, apa yang ingin kamu jaga? → Mulai dari situ sudah cukup. Warna yang lain bisa menyusul.',
    ],
  },
  'Rara Siregar': {
    then: 'Sip, tim itu juga butuh camilan! Terakhir ke sana kapan? → Berarti udah waktunya lagi. Aku bawa makanan buat dua orang.',
    work: 'Aku memandu orang menyelam, dan mencatat pari manta kayak mencatat tetangga.',
    past: 'Sampai umur dua puluh lima aku takut air. Terus ada nelayan tua yang ngajarin aku mengapung.',
    place: 'Di Raja Ampat. Tetangga terdekatku ikan.',
    now: 'Bilas alat selam sambil ngunyah kerupuk. Asinnya dobel.',
    trade: [
      words('menyelam|selam|diving|snorkel\\p{L}*|laut|ikan|manta|hiu|penyu|renang|berenang|ombak|karang'),
      'Napas pelan, gerak pelan, jangan pegang apa-apa. Kalau panik, berhenti dulu dan hitung gelembung. Di darat juga manjur.',
    ],
    family:
      'Mama di Sibolga, tiap nelepon nanyanya menu makan siangku. Di sini ada Pak Yunus, nelayan yang ngajarin aku ngapung, sama Kerupuk, anjing kampung yang mabuk laut.',
    love: 'Nggak ada, dan aku enak begini. Jadwalku penuh sama manta: datangnya tepat waktu, pulangnya tanpa drama.',
    taste: [
      'Makanan favoritku papeda sama ikan kuah kuning. Camilannya keripik sukun. Kamu tim asin atau tim manis? → Sip, bungkus kedua emang kusiapin buat itu.',
      'Film yang paling sering kutonton film hiu, cuma buat ngomelin adegannya. Kalau musik, lagu Batak, kencang-kencang, pas lagi ngisi tabung.',
      'Kesenangan kecilku mandi air tawar habis seharian di laut. Tiga gayung pertama itu rasanya liburan.',
    ],
    able: 'Aku bisa nyetir perahu, nambal celana, sama bikin cincin gelembung dari bawah air. Di dapur cuma jago goreng-goreng. Yang lain hayuk aja, asal ada yang ngajarin.',
    dream:
      'Pengin ngajarin seribu orang yang takut air buat ngapung. Udah seratus dua belas. Yang terakhir oma umur tujuh puluh satu, dan dia nagih pelajaran kedua.',
    days: [
      'Hari ini nganter empat tamu. Yang tadinya paling takut malah paling susah disuruh naik ke perahu.',
      'Lagi milah foto manta. Ada satu yang tiap difoto pasti ngeblur, kayaknya dia sengaja.',
      'Habis mungutin sampah pantai bareng anak-anak kampung. Dapat tiga karung, plus satu sandal yang ukurannya pas di kakiku.',
    ],
    tales: [
      'Pertama kali ngapung, aku merem sambil megang tangan Pak Yunus kencang banget. Lama-lama kok tenang. Pas buka mata, dia udah di perahu makan pisang. Yang kupegang ternyata pelampung.',
      'Ada tamu badannya segede lemari, gemetaran di tangga perahu. Kusuruh dia jagain camilan dulu di air dangkal. Sejam kemudian dia yang ngajak ke tempat dalam. Camilannya ludes.',
      'Yang paling susah itu batalin trip. Arusnya jelek, tamunya udah jauh-jauh datang. Kuajak bakar ikan aja di pantai, eh, lumba-lumba lewat persis di depan kami. Nggak ada yang basah.',
      'Aku pernah nyari senter di dasar laut, semua tamu ikut bantu. Ternyata ngegantung di pergelangan tanganku, nyala pula. Ada ikan buntal yang nonton dari awal.',
    ],
    knows: [
      'Totol di perut pari manta itu kayak sidik jari, nggak ada yang sama. Makanya cukup difoto dari bawah, langsung tahu siapa yang mampir.',
      'Kalau telinga mulai nggak enak pas menyelam, jangan dipaksa turun. Naik dikit, pencet hidung, tiup pelan, baru turun lagi. Bagusnya dilakukan sebelum sakit.',
      'Cara belajar mengapung: telentang, dada isi udara, telinga masuk air, lihat langit. Mulainya di air dangkal dan harus ada yang nemenin.',
      'Habis menyelam jangan langsung naik pesawat. Kasih jeda delapan belas jam, lebih enak sehari penuh, biar sisa nitrogen di badan keluar dulu.',
    ],
    views: [
      'Kalau aku: berhenti, napas, lihat sekitar, baru gerak. Itu aturan bawah air, tapi di darat kepakai terus.',
      'Menurutku celupin kaki dulu. Belum harus lompat, belum harus pulang. Nanti kerasa sendiri airnya cocok apa nggak.',
      'Aku selalu ngecek isi tabung sebelum mutusin lanjut. Tenagamu sekarang penuh atau tinggal separo? → Oke, jalannya ngikutin itu aja. Lautnya nggak ke mana-mana.',
    ],
  },
  'Bu Ratna Wijaya': {
    then: 'Oalah, begitu rupanya. Sudah makan belum? → Ya sudah, gorengan dulu. Perut kosong itu penasihat yang jelek.',
    work: 'Saya buka warung kopi, dari jam lima pagi. Tiap kursi ada penghuninya.',
    past: 'Resep kopinya dari seorang pelaut. Kembaliannya masih saya simpan, siapa tahu dia balik.',
    place: 'Di Medan, dekat pasar. Kalau ada yang bicara keras, itu artinya sayang.',
    now: 'Menyaring kopi, mengawasi pisang goreng, dan pura-pura tidak dengar meja tiga.',
    trade: [
      words(
        'kopi\\p{L}*|warung\\p{L}*|masak\\p{L}*|gorengan|pisang|gula|resep\\p{L}*|usaha|jualan|pelanggan',
      ),
      'Airnya jangan sampai mendidih ribut, tunggu dia tenang sebentar. Gula belakangan. Orang marah juga begitu caranya.',
    ],
    family:
      'Anak saya tiga, cucu lima, semuanya belajar berhitung pakai biji kopi. Suami saya pegang kasir, katanya. Yang betul-betul berjaga itu si Oyen, kucing pasar.',
    love: 'Ada, si Bapak, sudah tiga puluh delapan tahun. Dulu dia masuk warung kopi dan pesan teh. Orang seaneh itu ya saya simpan.',
    taste: [
      'Sarapan favorit saya lontong sayur, kuahnya harus banjir. Kopi cukup segelas, tanpa gula, sebelum pelanggan pertama batuk di pintu.',
      'Lagu kesukaan saya lagu Melayu lama. Film saya tonton separuh-separuh, selalu ketiduran sebelum penjahatnya ketahuan. Sampai sekarang banyak penjahat yang masih bebas.',
      'Kesenangan kecil saya: kursi masih terbalik di atas meja, jalan masih sepi, wangi kopi baru naik. Sepuluh menit itu punya saya sendiri.',
    ],
    able: 'Saya bisa menghitung bon tujuh meja tanpa kertas, dan menggoreng sambil menggendong cucu. Di luar itu modal saya nekat dan rajin bertanya.',
    dream:
      'Saya mau tutup warung seminggu, duduk di tepi Danau Toba, dan dilayani orang. Hari kedua pasti saya sudah masuk dapurnya.',
    days: [
      'Hari ini gelas pecah dua, pelanggan baru tiga. Masih untung satu.',
      'Habis dari pasar beli pisang kepok. Saya tawar sampai dapat murah, lalu selisihnya habis untuk kerupuk.',
      'Sedang melap toples kue. Tadi penuh, sekarang tinggal remah, dan satu warung mendadak sibuk melihat langit-langit. Kamu suka ngemil apa? → Besok saya taruh di toples paling depan.',
    ],
    tales: [
      'Yang paling berat minggu pertama buka. Seharian cuma satu orang masuk, itu pun tanya jalan. Saya beri kopi juga. Rupanya dia sopir angkot, besoknya satu angkot dia turunkan di depan warung.',
      'Dua bapak tidak bertegur sapa empat tahun. Suatu pagi tinggal satu meja yang kosong, terpaksa semeja. Saya taruh pisang goreng, isinya tiga. Yang ketiga akhirnya mereka belah dua.',
      'Pelaut itu membayar dengan uang besar dan selembar resep, lalu lari mengejar kapalnya. Resepnya biasa saja, cuma baris terakhirnya: jangan pelit. Baris itulah yang membuat warung ini ramai.',
      'Pernah listrik mati waktu hujan deras, warung gelap gulita. Saya pasang lilin di gelas-gelas retak. Sampai sekarang masih ada yang bertanya kapan mati lampu lagi.',
    ],
    knows: [
      'Cara menyimpan kopi bubuk: toples rapat, tempat kering dan gelap. Jangan di kulkas, nanti dia ikut bau ikan. Belinya sedikit saja, tapi sering.',
      'Supaya pisang goreng renyah, campurkan tepung beras di adonannya dan tunggu minyak panas betul. Jangan penuh-penuh wajannya, nanti dia lembek berjamaah.',
      'Kopi robusta itu kafeinnya hampir dua kali arabika. Kalau susah tidur, jangan salahkan bantal dulu. Ganti arabika, atau sorenya minum air jahe saja.',
      'Kalau mau buka usaha, pisahkan uang warung dari uang dapur sejak hari pertama. Catat tiap hari, walau cuma di balik kalender. Dari situ baru kelihatan untung atau tidak.',
    ],
    views: [
      'Kalau saya, makan dulu baru berpikir. Habis itu tulis di kertas bon, untung di kiri, rugi di kanan. Yang menjumlahkan tetap kamu.',
      'Kopi yang baru dituang masih keruh. Tunggu ampasnya turun, baru kelihatan isinya. Urusan begini pun menurut saya sama.',
      'Orang masuk warung biasanya sudah tahu mau pesan apa, cuma ingin ditemani membaca daftarnya. Hatimu condong ke mana? → Ya sudah, pelan-pelan. Daftarnya tidak saya ambil.',
    ],
  },
  'Bagas Pratama': {
    then: 'Tercatat. Ada getaran susulan, atau sudah tenang? → Baik. Kupantau terus, sambil makan mi.',
    work: 'Aku mengamati gunung api dari pos kecil penuh layar.',
    past: 'Kata nenekku, tetangga besar harus disapa. Jadi tiap pagi Merapi kusapa, sampai sekarang.',
    place: 'Di lereng Merapi. Pemandangannya bagus, asal dia tidur.',
    now: 'Layar tenang, mi hampir matang. Urutannya memang harus begitu.',
    trade: [
      words('gunung\\p{L}*|merapi|lava|erupsi|gempa|batu\\p{L}*|mendaki|naik gunung|sains|abu'),
      'Gunung api itu kayak panci bertutup: selama uapnya keluar sedikit-sedikit, aman. Yang bikin repot itu yang diam terlalu lama.',
    ],
    family:
      'Nenek di Muntilan, tiap minggu mengirim abon. Beliau menanyakan kabar Merapi dulu, baru kabarku. Di pos ada dua rekan jaga dan seekor tokek yang absennya paling rajin.',
    love: 'Ada, apoteker di kota. Dia hafal dosis obat, aku hafal tinggi kolom asap. Kalau makan malam, obrolan kami sangat akurat.',
    taste: [
      'Makanan favoritku mi rebus dengan telur setengah matang. Telurnya enam menit. Aku punya grafiknya.',
      'Buku yang sering kubaca ulang itu tentang pembentukan batuan. Akhirnya selalu mengeras, tapi aku tetap tegang. Musiknya campursari, volume dua, supaya sensor tidak ikut joget.',
      'Kesenangan kecilku: kabut terbuka lima menit dan puncaknya kelihatan. Tidak perlu difoto. Baiklah, empat puluh foto.',
    ],
    able: 'Aku bisa memperbaiki antena, membaca peta, dan tidur sambil duduk. Menyanyi pernah kucoba, alat mencatatnya sebagai gangguan. Kemampuan lain masih dalam pengamatan.',
    dream:
      'Aku ingin tiap sekolah di lereng gunung punya seismograf buatan muridnya sendiri. Sudah jadi dua. Yang satu sangat peka terhadap jam istirahat.',
    days: [
      'Hari ini mengganti aki stasiun pemantau. Jalan kakinya tiga jam, gantinya tujuh menit.',
      'Sedang menulis laporan harian. Kolom "kejadian menarik" kosong, dan di pekerjaanku itu prestasi. Harimu ada kejadian menarik? → Masuk laporan. Kolomnya akhirnya terpakai.',
      'Habis menjelaskan gempa kepada anak SD pakai agar-agar. Ilmunya masuk, alat peraganya juga.',
    ],
    tales: [
      'Pernah layar menunjukkan getaran aneh, tiap hari pada jam yang sama. Kami rapat, alat dibongkar, teori disusun. Ternyata ada sapi yang menggaruk punggung di tiang sensor.',
      'Yang terberat itu mengajak warga mengungsi saat langit masih cerah. Ada simbah yang menolak pergi. Kuangkut dulu ayam-ayamnya ke truk. Begitu ayam terakhir naik, beliau duduk di sebelahnya.',
      'Minggu pertama jaga malam, kulihat cahaya merah bergerak di lereng. Tanganku sudah di telepon. Cahayanya berbelok, mendekat, lalu terdengar: sate, sate.',
      'Kuhadiahkan batu lava kesayanganku untuk Nenek, lengkap dengan penjelasan umurnya. Beliau terharu. Minggu depannya batu itu mengganjal pintu dapur. Katanya, tamu penting harus diberi tugas.',
    ],
    knows: [
      'Kalau hujan abu, pakai masker dan kacamata, tutup jendela, lepas lensa kontak. Abu gunung itu serpihan batu dan kaca halus, bukan debu sapu.',
      'Beda magma dan lava cuma alamatnya. Di dalam bumi namanya magma, begitu keluar jadi lava. Seperti adonan yang ganti nama setelah masuk wajan.',
      'Tanah dekat gunung api subur karena abunya kaya mineral, lalu lapuk jadi makanan tanaman. Bumbunya ditabur sekali, masaknya puluhan tahun.',
      'Sebelum naik gunung, cek status dan cuacanya, lalu kabari orang rumah jam berapa turun. Barang apa yang paling dulu kamu kemas? → Dicatat. Air minum tetap ditambah satu botol.',
    ],
    views: [
      'Satu data itu kebetulan, tiga data mulai jadi pola. Kalau aku, kuamati dulu beberapa hari, baru kulihat jarumnya condong ke mana.',
      'Sebelum naik, aku selalu mencari jalan turunnya dulu. Kalau tahu bisa balik, langkah pertama jadi lebih ringan. Rutenya tetap kamu yang pilih.',
      'Menurutku jangan dimasak dengan api besar. Kecilkan dulu, buka tutupnya, ceritakan ke satu orang. Bagian mana yang paling mendidih? → Baik, yang itu diangkat duluan. Sisanya boleh menunggu di tungku.',
    ],
  },
  'Fajar Nugroho': {
    then: 'Oke, itu kunci D, pelan. Lagunya buat siapa? → Pas. Petikan terakhirnya kubiarkan menggantung dikit.',
    work: 'Aku meneliti bahasa daerah, dan tiap malam Sabtu manggung di kafe.',
    past: 'Udah dua ratus lagu lama kurekam dari pulau-pulau jauh. Semua hafal, kecuali lirikku sendiri.',
    place: 'Di Bandung. Dinginnya pas buat gitar dan alasan.',
    now: 'Nyetem senar baru. Dia masih malu-malu.',
    trade: [
      words('gitar\\p{L}*|senar|lagu\\p{L}*|musik|chord|kunci|lirik|bahasa\\p{L}*|manggung|nyanyi'),
      'Mulai dari tiga kunci: G, D, C. Sakit jari itu seminggu doang. Habis itu setengah lagu di dunia udah bisa kamu mainkan.',
    ],
    family:
      'Bapakku guru di Purwokerto, Ibu dagang kain. Di kos ada tiga teman band sama ikan cupang namanya Refrain, soalnya muter terus.',
    love: 'Lagi nggak ada, dan santai aja. Malam Sabtu manggung, malam lainnya tesis. Gitarku doang yang tiap hari kupeluk.',
    taste: [
      'Makanan andalanku batagor, bumbu kacangnya dobel. Minumnya bandrek kalau Bandung lagi dingin, alias tiap malam.',
      'Film favoritku yang jalannya pelan dan musiknya bagus. Aku selalu duduk sampai judul lagunya lewat, biarpun petugas bioskopnya udah nyapu di kakiku.',
      'Hal kecil yang bikin aku senang: colokan gitar masuk ke ampli. Ceklek, terus dengung. Bunyi apa yang bikin kamu senang? → Wah, pengin kurekam. Masuk koleksi nomor dua ratus satu.',
    ],
    able: 'Aku bisa bilang terima kasih dalam tiga puluh bahasa daerah. Masak cuma telur, joget cuma dari lutut ke bawah. Sisanya boleh dicoba, asal jangan direkam.',
    dream:
      'Pengin bikin peta Indonesia yang bisa didengar: pencet satu pulau, keluar lagu nina bobonya. Baru sembilan pulau, yang ngerjain udah ketiduran.',
    days: [
      'Hari ini nyalin rekaman lama. Lagunya empat menit, kerjanya lima jam, gara-gara ada ayam ikut nyanyi di bait dua.',
      'Habis latihan sama anak-anak band. Soal tempo udah sepakat, soal siapa bayar parkir masih buntu.',
      'Lagi nulis lirik baru. Udah jadi satu baris, sama gambar kucing di pinggirnya.',
    ],
    tales: [
      'Pertama kali manggung aku lupa lirikku sendiri. Ya udah, kupetik terus sambil senyum. Turun panggung ada yang nyalamin, katanya jarang ada yang berani bawain lagu tanpa kata.',
      'Di satu pulau ada nenek yang nggak mau direkam. Tiga hari aku cuma bantu mipil jagung. Hari keempat dia nyanyi duluan, terus ngomel kenapa alatku belum nyala.',
      'Paling berat pas rekaman sebulan kecebur waktu pindah perahu. Aku balik ke kampung itu, lemas. Eh, mereka malah girang. Katanya yang kemarin kurang kompak, sekarang udah latihan.',
      'Aku penasaran sama satu kata di lagu tua. Kutanya lima kampung, dapat lima arti. Akhirnya ketemu penyanyinya. Dia bilang itu bukan kata, itu dia lagi batuk.',
    ],
    knows: [
      'Bahasa daerah di Indonesia ada lebih dari tujuh ratus, paling banyak di Papua. Cara ngerawatnya sederhana: dipakai ngobrol, bercanda, sama ngomel.',
      'Senar gitar enaknya diganti tiap dua tiga bulan kalau sering main. Tandanya suaranya redup dan susah distem. Habis main dilap, biar awet.',
      'Belajar bahasa baru itu mending sepuluh menit tiap hari daripada dua jam seminggu sekali. Otak lebih suka dicicil. Lagi pengin bisa bahasa apa? → Mulainya dari kata "makan". Di mana pun itu nyelametin.',
      'Cara nyetem gitar: dari senar paling tebal, E A D G B E. Kalau kelewat tinggi, kendorin dulu, baru naik lagi pelan-pelan. Jadinya lebih awet pasnya.',
    ],
    views: [
      'Kalau aku, kumainin dulu versi pelannya. Di tempo lambat kedengeran mana yang beneran sumbang, mana yang cuma grogi.',
      'Menurutku jeda itu juga bagian lagu. Belum tahu nada berikutnya, diam satu ketukan juga sah kok.',
      'Biasanya aku ngomongin itu ke perekam, terus kudengerin besoknya. Suaraku lebih jujur daripada catatanku. Versi final tetap punya yang nyanyi, yaitu kamu.',
    ],
  },
  'Daeng Hasan': {
    then: 'Baik. Kalau begitu layarnya dinaikkan pelan-pelan. Ceritamu mulai dari laut atau dari darat? → Bagus. Ujungnya biar dibawa kapal berikutnya.',
    work: 'Saya membuat kapal pinisi, tanpa gambar. Cukup ingatan dan sepotong tali.',
    past: 'Ayah saya bilang, kapal yang selesai sempurna akan sombong. Jadi selalu ada satu paku yang saya tunda.',
    place: 'Di Bulukumba, di pantai. Debur ombak jadi jam kerja saya.',
    now: 'Menghaluskan lunas. Kayunya masih keras kepala, saya juga.',
    trade: [
      words('kapal\\p{L}*|perahu|kayu|layar|laut|dongeng|cerita|angin|palu|domino'),
      'Kayu jangan dipaksa bengkok. Dipanaskan pelan, ditunggu, nanti dia mengalah sendiri. Orang keras kepala juga begitu.',
    ],
    family:
      'Anak sulung saya ikut membuat kapal, yang bungsu malah jadi pilot. Cucu saya empat, semuanya curang main domino. Saya sendiri yang mengajari.',
    love: 'Ada, istri saya, sudah empat puluh tahun lebih. Dulu saya janjikan kapal, yang jadi duluan meja makan. Meja itu belum pernah bocor.',
    taste: [
      'Makanan kesukaan saya ikan bakar dengan buras dan sambal mangga muda. Kopinya hitam, di gelas yang sama sejak kapal kesebelas.',
      'Musik yang saya suka petikan kecapi Bugis, apalagi kalau pemainnya sambil bercerita. Buku saya sedikit, tetapi semuanya pernah kehujanan di laut.',
      'Kesenangan kecil saya bau serutan kayu yang baru jatuh. Bau apa yang membuatmu merasa di rumah? → Simpan baik-baik. Pelaut pulang pun mengikuti hidung.',
    ],
    able: 'Saya bisa berenang, membakar ikan, dan meramal hujan dengan lutut. Menari saya serahkan kepada layar. Yang belum bisa, saya duduk dulu di dekat orang yang bisa.',
    dream:
      'Saya ingin sekali saja ikut kapal buatan saya sampai pelabuhan terakhirnya, lalu duduk di dermaga dan mendengar ujung dongeng yang saya titipkan.',
    days: [
      'Hari ini memilih kayu. Saya ketuk dua puluh batang, yang menjawab cuma tiga.',
      'Baru selesai main domino. Saya kalah tiga kali dari cucu umur sembilan, dan dia tidak punya belas kasihan.',
      'Sedang mengajari anak magang memegang ketam. Jarinya utuh, kayunya kurang beruntung.',
    ],
    tales: [
      'Seorang insinyur mengukur kapal saya seharian. Selisih kiri dan kanan hanya setebal kuku. Dia minta melihat alat saya, jadi saya keluarkan tali itu. Dia pulang membawa sepotong.',
      'Yang terberat hari peluncuran. Seratus orang menarik dari pagi, kapalnya diam saja. Lalu seorang anak menunjuk ke belakang: satu tali masih terikat di pohon kelapa. Pohonnya juga sudah lelah.',
      'Ada pemesan yang minta kapalnya jadi dua kali lebih cepat. Saya jawab boleh, asal dia yang membujuk kayunya kering. Dia duduk menunggui seminggu, lalu ikut menyerut sampai selesai.',
      'Sebuah kapal membawa dongeng saya yang belum selesai ke Maluku. Enam tahun kemudian seorang pelaut menceritakannya kepada saya, lengkap dengan ujungnya. Lebih bagus daripada rencana saya, jadi saya cuma bertepuk tangan.',
    ],
    knows: [
      'Pinisi itu sebenarnya nama susunan layarnya: dua tiang, tujuh layar. Di sini kulit kapal dipasang dulu, rangkanya menyusul. Orang kota membangun terbalik.',
      'Kayu ulin tahan air puluhan tahun, karena itu dipakai untuk lunas dan tiang dermaga. Saking padatnya, kalau jatuh ke laut dia tenggelam.',
      'Siang angin bertiup dari laut ke darat, malam sebaliknya, sebab daratan lebih cepat panas dan lebih cepat dingin. Nelayan pergi dan pulang menumpang angin itu.',
      'Simpul yang patut dipelajari semua orang itu simpul tiang. Kuat menahan perahu, tidak menjerat, dan mudah dibuka. Kamu lebih pandai mengikat atau melepas? → Bagus. Pelaut perlu dua-duanya, dan talinya sama.',
    ],
    views: [
      'Ayah saya tidak pernah bertanya kapal itu mau secepat apa. Dia bertanya muatannya apa. Kalau saya, mulai dari pertanyaan itu.',
      'Dua nelayan berdebat soal arah angin sampai sore. Yang ketiga menaikkan layar kecil dan melihat sendiri. Saya sering teringat yang ketiga.',
      'Di darat semua kapal kelihatan miring. Begitu masuk air, dia menemukan tegaknya. Apa yang paling berat di muatanmu? → Taruh di tengah, paling bawah. Yang berat pun bisa membuat kapal tenang.',
    ],
  },
  'Nadia Larasati': {
    then: 'Ih, manis. Orangutan di atas pohon ikut senyum, lho. Dia sadar nggak kamu perhatikan? → Sst, rahasia kita. Kucatat di pojok komik.',
    work: 'Aku meneliti orangutan buat doktoral. Dari subuh nyatetin sarang, malamnya gambar komik.',
    past: 'Ada satu yang nyuri pensilku. Coretannya bagus, jadi kubiarkan.',
    place: 'Di hutan Kalimantan. Paket sampai seminggu, kabar sampai kalau angin baik.',
    now: 'Duduk di bawah pohon, kaki kesemutan, hati senang.',
    trade: [
      words('orangutan|hutan|monyet|binatang|hewan|komik|gambar|menggambar|pohon|sambal'),
      'Duduk diam, jangan tatap matanya, pura-pura sibuk makan. Setengah jam lagi dia yang penasaran. Kucing juga sama.',
    ],
    family:
      'Mama Papa di Semarang. Adikku kirim meme, sampainya seminggu kemudian, jadi lucunya telat. Di kamp ada Bu Inun yang masak, sama Krayon, orangutan yang ngerasa ikut ngontrak.',
    love: 'Sst, nggak ada, dan aku betah. Yang nungguin aku tiap subuh cuma nyamuk, itu pun rame-rame.',
    taste: [
      'Makanan favoritku nasi hangat, ikan asin, sambal. Kamu kuat pedas nggak? → Oke, kubikin dua cobek. Yang satu jinak, yang satu liar.',
      'Anime kesukaanku yang ada hutannya. Kadang aku bisikin layarnya, "itu sarangnya kebalik". Bukuku di sini cuma tiga, semuanya udah keriting kena lembap.',
      'Kesenangan kecilku kaus kaki kering. Di tengah hutan hujan itu barang mewah, kusimpan di kaleng biskuit.',
    ],
    able: 'Aku bisa manjat, masang hamok, sama jalan tanpa suara, sampai teman kosku dulu sering kaget. Nyanyi cuma bisa bisik-bisik. Yang lain kucoba sambil ketawa.',
    dream:
      'Pengin komikku dicetak terus dibagi ke SD-SD di pinggir hutan. Tokohnya orangutan yang kepilih jadi ketua kelas, padahal cuma numpang neduh.',
    days: [
      'Hari ini ngikutin ibu orangutan sama anaknya. Mereka makan enam jam. Aku makan satu pisang, sambil ngumpet.',
      'Lagi ngejemur buku catatan. Yang paling basah halaman tentang hujan, niat banget.',
      'Habis nemu lintah di sepatu. Kuantar keluar baik-baik, dia udah sarapan duluan. Kamu udah makan? → Oke. Aku nyusul, tinggal nunggu nasinya mateng.',
    ],
    tales: [
      'Aku pernah nunggu sembilan jam di bawah satu sarang, nggak ada yang turun. Pas nyerah dan balik badan, dia udah duduk di belakangku. Kayaknya dia juga lagi penelitian.',
      'Yang paling berat minggu pertama: hujan terus, tenda bocor, aku udah ngemas tas. Bu Inun nggak nasihatin apa-apa, cuma nyodorin ulekan. Begitu sambalnya jadi, tasku kebongkar lagi.',
      'Komik pertamaku kutempel di dapur kamp. Besoknya semua tokohnya berkumis. Aku nuduh Krayon seminggu penuh. Ternyata pelakunya profesorku, dan kumisnya emang rapi.',
      'Pensil yang dicuri Krayon balik tiga minggu kemudian, ditaruh di atas ranselku. Ujungnya udah digigitin sampai runcing. Rautanku langsung minder.',
    ],
    knows: [
      'Orangutan bikin sarang baru hampir tiap malam, dari dahan yang dilipat dan dianyam. Sepuluh menit jadi. Aku masang tenda aja setengah jam, itu pun miring.',
      'Anak orangutan ikut ibunya sampai umur tujuh atau delapan tahun, belajar ratusan jenis makanan. Itu salah satu masa kecil terlama di dunia hewan.',
      'Kalau digigit lintah, jangan dibakar atau ditarik paksa. Selipin kuku di mulutnya, geser pelan, terus cuci lukanya. Darahnya emang agak lama berhenti, tapi jarang bahaya.',
      'Cara menggambar hewan biar kelihatan hidup: mulai dari garis punggungnya, jangan dari mata. Dari punggung aja udah ketahuan dia lagi malas, kaget, atau lapar.',
    ],
    views: [
      'Kalau aku, duduk diam dulu sepuluh menit. Hutan yang tadinya kosong tahu-tahu rame. Jawaban juga suka nongol pas nggak dikejar.',
      'Orangutan sebelum pindah pohon, dahannya digoyang dulu. Nggak asal lompat, nggak juga diam selamanya. Aku nyontek cara itu.',
      'Aku bakal gambar tiga panel: sekarang, kalau iya, kalau enggak. Panel mana yang paling pengin kamu gambar? → Sip, sketsa dulu aja. Sketsa kan boleh dihapus.',
    ],
  },
  'Opa Jonathan Tuhumury': {
    then: 'Pilihan yang tepat, pendengar setia. Jarumnya sudah turun. Lagu itu mengingatkanmu pada siapa? → Kalau begitu kita putar sampai habis, tanpa iklan.',
    work: 'Saya penyiar radio. Lagu lama, suara lama, teman lama.',
    past: 'Satu malam pendengar saya cuma satu perahu nelayan. Itu siaran terbaik saya.',
    place: 'Di Ambon. Studio saya menghadap laut, jam saya menghadap masa lalu.',
    now: 'Meniup debu dari piringan. Sebentar lagi dia bernyanyi.',
    trade: [
      words('radio|lagu\\p{L}*|siaran|musik|piringan|penyiar|suara|kaset'),
      'Bicaralah seolah hanya ada satu orang di ujung sana. Memang selalu begitu, meski yang mendengar seribu.',
    ],
    family:
      'Anak saya dua, cucu lima, cicit satu yang menangisnya tepat di nada la. Di studio ada burung nuri yang masih hafal iklan sabun tahun tujuh puluhan.',
    love: 'Ada, pendengar setia. Oma Mina, lima puluh enam tahun menikah. Beliau mendengarkan siaran saya dari dapur, dan mengecilkan volume kalau saya kebanyakan bicara.',
    taste: [
      'Makanan kesukaan saya sagu lempeng dicelup ke kopi. Hitungannya tiga ketukan. Dua masih keras, empat sudah tenggelam.',
      'Musik favorit saya lagu lama dengan gitar Hawaii. Di Ambon orang memainkannya sejak ayah saya muda, seolah ombaknya memang dari sini.',
      'Kesenangan kecil saya, dua detik desis sebelum lagu mulai. Pada detik itu, semua lagu masih mungkin.',
    ],
    able: 'Saya bisa berdansa pelan, bersiul, dan merapikan pita kaset dengan pensil. Di dapur saya penonton yang sopan. Soal lain, saya lulusan sekolah coba-coba.',
    dream:
      'Saya ingin siaran semalam suntuk tanpa melihat jam, semua lagunya pilihan pendengar. Lagu pertamamu apa? → Sudah saya tulis di urutan satu, dengan tinta, bukan pensil.',
    days: [
      'Hari ini menata piringan menurut abjad. Baru sampai huruf D, sebab tiap piringan minta diputar dulu.',
      'Baru membaca surat pendengar. Tulisannya miring, isinya lurus ke hati. Saya balas lewat udara nanti.',
      'Habis mengajari cucu memasang jarum. Dia mencari tombol untuk melewati penyiarnya. Sayang sekali, alat ini belum punya.',
    ],
    tales: [
      'Suatu malam saya ketiduran di tengah siaran, dan dengkuran saya mengudara sebelas menit. Besoknya datang tiga surat. Semuanya bertanya judul lagunya.',
      'Malam itu hanya satu perahu nelayan yang mendengarkan. Mereka membalas dengan lampu dari laut: dua kedip, artinya putar lagi. Paginya ada seekor ikan tergantung di pintu studio.',
      'Yang tersulit siaran pertama. Angin membawa naskah saya keluar jendela, langsung ke laut. Saya hanya bisa berkata, selamat malam, saya juga gugup. Sejak itu saya tidak pernah memakai naskah.',
      'Seorang pemuda minta lagu untuk berbaikan dengan kakaknya. Saya salah ambil piringan, yang keluar lagu anak-anak tentang bebek. Kakaknya tertawa sampai meneleponnya. Jarum kadang lebih bijak daripada penyiar.',
    ],
    knows: [
      'Cara merawat piringan hitam: simpan berdiri, jauhkan dari panas, pegang pinggirnya saja. Debunya disikat halus mengikuti alur, jangan memotongnya.',
      'Siaran radio AM terdengar lebih jauh pada malam hari, karena gelombangnya dipantulkan lapisan atas udara. Siang hari gelombang itu banyak terserap. Malam memang lebih murah hati.',
      'Supaya suara tidak gemetar saat bicara di depan orang, buang napas panjang dulu, baru mulai. Tersenyumlah sedikit. Di radio pun senyum itu terdengar.',
      'Satu sisi piringan hitam hanya memuat sekitar dua puluh menit, jadi dulu penyanyi memilih lagunya dengan hati-hati. Lagu apa yang wajib ada di sisi A milikmu? → Pilihan yang berkelas. Sisi B kita kosongkan untuk kejutan.',
    ],
    views: [
      'Setiap perkara punya temponya, pendengar setia. Kalau saya, mengetuk meja dulu sampai ketemu iramanya, baru masuk di bait yang pas.',
      'Kalau siaran kabur, saya tidak berteriak. Saya geser jarumnya sedikit ke kiri, sedikit ke kanan. Sering kali jernihnya ada di sebelah situ.',
      'Saya suka membayangkan lagu ini diputar lagi sepuluh tahun nanti, masih enak atau tidak. Tetapi piringannya milikmu, saya hanya menemani. Sisi mana yang ingin kamu dengar dulu? → Baik. Kita dengar sampai habis, lalu balik piringannya.',
    ],
  },
} satisfies Record<string, Own>;
