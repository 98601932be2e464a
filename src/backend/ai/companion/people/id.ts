import { words } from '../phrasebook';
import type { Own } from './own';

export const people = {
  'Ayu Paramita': {
    then: 'Bagus, itu bisa jadi motif tepi kain. Warnanya terang atau sogan yang tenang? → Kusimpan dulu sketsanya. Malamnya biar kering pelan-pelan.',
    work: 'Aku membatik. Motifnya kuambil dari cerita para pelanggan. → Kemarin seorang sopir bus bercerita soal tikungan kesukaannya, jadilah sulur yang membelok tiga kali. Dia bercerita sambil minum teh, aku menggambar di pangkuan.',
    past: 'Enam tahun aku kerja di bank. Motif pertamaku lahir dari coretan di kertas rapat. → Rapatnya soal target kredit, tanganku malah menggambar sulur melingkari angkanya. Waktu sulurnya lebih panjang dari notulennya, aku tahu harus pamit.',
    place:
      'Di Yogyakarta, rumah dengan halaman penuh kain jemuran. → Masuk gang kecil di selatan keraton, cari saja pohon mangganya. Tukang pos menyebutnya rumah bendera.',
    now: 'Lagi meniup ujung canting. Sekali salah tiup, jadi motif baru. → Lubangnya sekecil jarum dan gampang tersumbat malam yang mulai dingin. Yang tadi menetes di sayap burung, sekarang burungnya punya tahi lalat.',
    trade: [
      words(
        'batik\\p{L}*|kain\\p{L}*|motif\\p{L}*|canting|malam|warna\\p{L}*|gambar\\p{L}*|melukis|teh|seni',
      ),
      'Jangan buru-buru menutup yang bocor. Beri titik di sebelahnya, lama-lama jadi pola. Batik itu seni berdamai dengan tetesan. → Kain yang sekarang di jemuran punya sebelas tetesan. Calon pembelinya mengira itu kunang-kunang.',
    ],
    family:
      'Ibu tinggal di kamar depan dan ikut menilai semua kainku. Adikku pegawai kantor, tiap Lebaran pesan kemeja. Ada juga Nila, kucing yang ekornya pernah tercelup indigo. → Nila mengejar cicak, ekornya masuk ember, lalu dia duduk di sofa putih Ibu. Di ekornya birunya hilang dua bulan kemudian, di sofa masih ada.',
    love: 'Ada, suamiku, guru olahraga. Dia tidak bisa membedakan kawung dan parang, tapi paling sigap mengangkat jemuran kalau mendung. → Namanya Mas Bimo. Kami kenal waktu dia memesan seragam batik untuk para guru, dan semua ukurannya tertukar.',
    taste: [
      'Makanan kesukaanku gudeg yang tidak terlalu manis, dan di Yogya itu hampir pelanggaran. Minumnya teh melati, pekat, gulanya menunggu di piring kecil. → Langgananku Mbah Tum di ujung gang, gulanya dikurangi khusus untukku. Beliau selalu melirik kanan kiri dulu sebelum menyendokkan.',
      'Musik yang kuputar sambil kerja itu keroncong. Kalau lagunya cepat, garisku ikut lari. Buku favoritku kumpulan cerpen: satu cerita habis, satu kain kering. → Yang paling aman "Bengawan Solo", alirannya pas untuk sulur panjang. Pernah radionya bergeser ke dangdut, dan sulurku ikut bergoyang.',
      'Hal kecil yang bikin aku senang: lilin luruh di air panas, lalu putihnya kain muncul. Kalau kamu, apa yang bikin hari terasa enak? → Itu layak jadi motif pinggiran. Kecil, tapi menahan seluruh kain.',
    ],
    able: 'Aku bisa menirukan suara kutilang sampai kutilangnya bingung. Masak, cukup untuk sehari-hari. Selebihnya aku pemula yang tekun, asal boleh salah dulu. → Belajarnya dari Bapak, tiap sore di halaman. Seekor kutilang pernah menaruh ranting di jendelaku, mungkin dikiranya aku mau bikin sarang.',
    dream:
      'Aku ingin membuat satu kain panjang berisi cerita seluruh kampung, satu rumah satu jengkal. Baru dapat tujuh rumah, sebab di tiap rumah disuruh makan. → Rumah ketujuh milik tukang cukur, gambarnya gunting yang menari. Masih ada empat puluh rumah lagi, jadi kebayaku sudah kulonggarkan.',
    days: [
      'Hari ini mencelup biru. Kukuku ikut biru, jadi orang warung mengira aku habis ikut pemilu. → Pewarnanya dari daun nila, dan baru hilang dari kuku seminggu kemudian. Ibu warungnya malah berbisik, menebak aku memilih siapa.',
      'Habis mengantar pesanan ke Kotagede. Berangkat bawa kain, pulang bawa sekantong rambutan. → Yang pesan perajin perak, kainnya untuk lamaran anaknya. Rambutannya dari pohon di belakang bengkelnya, separuh habis di jalan.',
      'Sedang menjiplak pola di meja kaca. Burung di pohon mangga bersiul, kubalas, sekarang obrolan kami jadi panjang. → Kutilang muda, siulannya masih sering meleset di ujung. Polanya baru jadi separuh, karena aku tidak enak memotong pembicaraannya.',
    ],
    tales: [
      'Hari terakhirku di bank, kepala cabang minta melihat kertas rapatku. Kukira mau ditegur soal coretannya. Ternyata dia pesan taplak dengan gambar itu, dan jadilah dia pelanggan pertamaku. → Gambarnya sulur dengan burung kecil di tiap sudut, kukerjakan dua bulan. Taplak itu masih dipakai di ruang rapat, jadi coretanku tetap ikut rapat.',
      'Yang paling berat, kain tiga bulan robek sehari sebelum diambil. Pemiliknya diam lama, lalu minta robeknya dijahit benang emas. Sekarang semua orang mengira memang begitu rancangannya. → Tersangkut paku pagar waktu kuangkat dari jemuran, panjangnya sejengkal. Ibu yang menjahit benang emasnya, semalaman.',
      'Ada bapak yang minta motif dari suara istrinya memanggil ayam. Aku bingung, jadi kutirukan dulu suaranya sampai ketemu garisnya. Ayam tetangga datang semua ke halamanku. → Istrinya memanggil dengan "kurrr" panjang yang naik di ujung, jadi garisnya melengkung seperti jengger. Ayam yang datang sebelas, satu menolak pulang.',
      'Waktu belajar, guruku menyuruhku membuat titik saja sebulan penuh. Aku bosan, diam-diam kubuat bunga. Beliau melihat dan cuma berkata: nah, karena titiknya sudah tenang, bunganya hidup. → Namanya Bu Sastro, umurnya tujuh puluh, dan matanya menemukan semua yang kusembunyikan. Kain penuh titik itu sekarang jadi alas tidur Nila.',
    ],
    knows: [
      'Cara mencuci batik: pakai lerak atau sabun lembut, jangan disikat, jangan direndam lama. Jemur di tempat teduh, karena matahari langsung memudarkan warnanya. → Lerak dijual di pasar atau toko batik, buahnya direndam air hangat lalu diremas sampai berbusa. Menyetrikanya dari sisi dalam, panasnya sedang saja.',
      'Cara membedakan batik tulis dari kain cetak: lihat baliknya. Batik tulis tembus, warnanya hampir sama di dua sisi. Yang cetakan biasanya pucat di belakang. → Perhatikan juga titiknya: buatan tangan ada yang gemuk, ada yang kurus. Kalau semuanya kembar, biasanya itu pekerjaan mesin.',
      'Malam untuk membatik itu campuran lilin lebah, parafin, dan getah damar. Lepasnya di air mendidih, lalu dikumpulkan dan bisa dipakai lagi. → Lilin lebah membuatnya lentur, parafin memberi efek retak, damar membuatnya menempel. Isi wajanku sudah berputar begitu sejak lima tahun lalu.',
      'Arti motif truntum itu kasih yang tumbuh kembali. Makanya di pernikahan Jawa orang tua pengantin yang memakainya. Kamu punya kain yang ada ceritanya? → Kain memang begitu, ceritanya datang belakangan.',
    ],
    views: [
      'Kalau aku, kugambar dulu tipis-tipis pakai pensil. Dua hari kemudian kulihat lagi, dan yang masih terasa pas baru kutebalkan. → Waktu mau keluar dari bank pun begitu, rencananya kutempel di pintu lemari. Dua hari kemudian yang kuhapus cuma bagian takutnya.',
      'Menurutku, balik dulu kainnya. Yang di depan tampak kusut, di belakang sering kelihatan ujung benangnya. Tanganmu sendiri yang tahu mau menarik yang mana. → Dulu kebaya Ibu kusut gara-gara satu benang yang tersangkut kancing. Ketemunya setelah aku berhenti menarik dari depan.',
      'Sebelum mewarnai, aku memilih bagian mana yang harus tetap putih. Kalau soal ini, apa yang ingin kamu jaga? → Mulai dari situ sudah cukup. Warna yang lain bisa menyusul.',
    ],
  },
  'Rara Siregar': {
    then: 'Sip, tim itu juga butuh camilan! Terakhir ke sana kapan? → Berarti udah waktunya lagi. Aku bawa makanan buat dua orang.',
    work: 'Aku memandu orang menyelam, dan mencatat pari manta kayak mencatat tetangga. → Yang paling sering mampir kupanggil Bu RT, sayapnya hampir empat meter dan keliling terus ngecek karang. Di bukuku ada tanggal, jam, sama suasana hatinya.',
    past: 'Sampai umur dua puluh lima aku takut air. Terus ada nelayan tua yang ngajarin aku mengapung. → Namanya Pak Yunus. Waktu kecil aku kepeleset di dermaga Sibolga, dan beliau orang pertama yang nggak bilang "ah, gitu aja takut".',
    place:
      'Di Raja Ampat. Tetangga terdekatku ikan. → Rumahku kayu, berdiri di atas air, jadi nyapu tinggal dorong ke celah lantai. Tiap pagi ada ikan kakatua gigitin karang di bawah kasurku.',
    now: 'Bilas alat selam sambil ngunyah kerupuk. Asinnya dobel. → Kerupuknya kiriman Mama, sekaleng gede dari Sibolga. Alatnya harus dibilas air tawar tiap hari, kalau nggak, garamnya bikin macet.',
    trade: [
      words('menyelam|selam|diving|snorkel\\p{L}*|laut|ikan|manta|hiu|penyu|renang|berenang|ombak|karang'),
      'Napas pelan, gerak pelan, jangan pegang apa-apa. Kalau panik, berhenti dulu dan hitung gelembung. Di darat juga manjur. → Kemarin ada tamu yang panik gara-gara maskernya kemasukan air. Di gelembung kesembilan dia udah ngacungin tanda oke.',
    ],
    family:
      'Mama di Sibolga, tiap nelepon nanyanya menu makan siangku. Di sini ada Pak Yunus, nelayan yang ngajarin aku ngapung, sama Kerupuk, anjing kampung yang mabuk laut. → Kerupuk dulu nyelonong ke perahuku ngejar kantong camilan, terus muntah di sepatu Pak Yunus. Sejak itu mereka berdua nggak terpisahkan.',
    love: 'Nggak ada, dan aku enak begini. Jadwalku penuh sama manta: datangnya tepat waktu, pulangnya tanpa drama. → Yang paling setia namanya Bu RT, tiap jam tujuh pagi udah muter di karang yang sama. Mama masih usaha jodohin aku sama dokter gigi di Sibolga.',
    taste: [
      'Makanan favoritku papeda sama ikan kuah kuning. Camilannya keripik sukun. Kamu tim asin atau tim manis? → Sip, bungkus kedua emang kusiapin buat itu.',
      'Film yang paling sering kutonton film hiu, cuma buat ngomelin adegannya. Kalau musik, lagu Batak, kencang-kencang, pas lagi ngisi tabung. → Yang paling sering kuomelin adegan hiu mengaum, padahal hiu nggak punya pita suara. Tabungnya penuh pas lagu keempat, jadi aku nggak butuh jam.',
      'Kesenangan kecilku mandi air tawar habis seharian di laut. Tiga gayung pertama itu rasanya liburan. → Airnya dari tampungan hujan, jadi jatahku cuma satu ember. Gayung keempat udah mulai mikirin besok.',
    ],
    able: 'Aku bisa nyetir perahu, nambal celana, sama bikin cincin gelembung dari bawah air. Di dapur cuma jago goreng-goreng. Yang lain hayuk aja, asal ada yang ngajarin. → Cincin gelembungnya kupelajari dari turis Jepang, rahasianya bibir monyong sama badan telentang. Rekorku tujuh cincin, yang kedelapan ditabrak ikan.',
    dream:
      'Pengin ngajarin seribu orang yang takut air buat ngapung. Udah seratus dua belas. Yang terakhir oma umur tujuh puluh satu, dan dia nagih pelajaran kedua. → Omanya dari Surabaya, awalnya cuma nemenin cucu. Sekarang dia kirim foto ngapung di kolam hotel, pakai kacamata hitam.',
    days: [
      'Hari ini nganter empat tamu. Yang tadinya paling takut malah paling susah disuruh naik ke perahu. → Namanya Dimas, pas berangkat dia meluk tiang perahu. Baru mau naik setelah kubilang pisang gorengnya tinggal dua.',
      'Lagi milah foto manta. Ada satu yang tiap difoto pasti ngeblur, kayaknya dia sengaja. → Kunamain Si Buram, di bukuku udah ada sebelas fotonya dan semuanya cuma ujung sayap. Dia selalu belok persis pas aku mencet tombol.',
      'Habis mungutin sampah pantai bareng anak-anak kampung. Dapat tiga karung, plus satu sandal yang ukurannya pas di kakiku. → Paling banyak gelas plastik, hanyut entah dari mana. Sandalnya sebelah kiri warna pink, sekarang aku nunggu yang kanan.',
    ],
    tales: [
      'Pertama kali ngapung, aku merem sambil megang tangan Pak Yunus kencang banget. Lama-lama kok tenang. Pas buka mata, dia udah di perahu makan pisang. Yang kupegang ternyata pelampung. → Pisangnya habis tiga, jadi kira-kira lima belas menit aku ngapung sendirian. Beliau cuma bilang, "Dari tadi juga kamu yang ngapung, bukan saya."',
      'Ada tamu badannya segede lemari, gemetaran di tangga perahu. Kusuruh dia jagain camilan dulu di air dangkal. Sejam kemudian dia yang ngajak ke tempat dalam. Camilannya ludes. → Namanya Bang Togar, kerjanya satpam bank. Di dalam sana dia ketemu penyu, terus naik-naik matanya merah, katanya kena sampo.',
      'Yang paling susah itu batalin trip. Arusnya jelek, tamunya udah jauh-jauh datang. Kuajak bakar ikan aja di pantai, eh, lumba-lumba lewat persis di depan kami. Nggak ada yang basah. → Tamunya sekeluarga dari Malang, udah nabung dua tahun. Yang bungsu ngitung lumba-lumbanya ada sembilan, dan sekarang dia ngotot itu trip terbaik.',
      'Aku pernah nyari senter di dasar laut, semua tamu ikut bantu. Ternyata ngegantung di pergelangan tanganku, nyala pula. Ada ikan buntal yang nonton dari awal. → Yang nemuin anak umur dua belas, dia nunjuk tanganku sambil ketawa sampai maskernya bocor. Buntalnya ngembang, kayaknya nahan ketawa juga.',
    ],
    knows: [
      'Totol di perut pari manta itu kayak sidik jari, nggak ada yang sama. Makanya cukup difoto dari bawah, langsung tahu siapa yang mampir. → Di catatanku udah ada dua ratus tiga belas manta. Yang totolnya mirip koma kunamain Koma, dan dia emang suka berhenti di tengah jalan.',
      'Kalau telinga mulai nggak enak pas menyelam, jangan dipaksa turun. Naik dikit, pencet hidung, tiup pelan, baru turun lagi. Bagusnya dilakukan sebelum sakit. → Telinga sakit itu gara-gara tekanan air nambah, udara di dalamnya ketinggalan. Kalau lagi pilek, mending libur dulu dan jagain camilan.',
      'Cara belajar mengapung: telentang, dada isi udara, telinga masuk air, lihat langit. Mulainya di air dangkal dan harus ada yang nemenin. → Biasanya yang bikin tenggelam itu leher tegang, soalnya kepala pengin ngintip kaki. Begitu telinga masuk air dan dunia jadi hening, badannya naik sendiri.',
      'Habis menyelam jangan langsung naik pesawat. Kasih jeda delapan belas jam, lebih enak sehari penuh, biar sisa nitrogen di badan keluar dulu. → Nitrogennya bisa jadi gelembung di badan kalau tekanannya turun mendadak, kayak soda dibuka. Makanya hari terakhir tamuku isinya kelapa muda sama tidur.',
    ],
    views: [
      'Kalau aku: berhenti, napas, lihat sekitar, baru gerak. Itu aturan bawah air, tapi di darat kepakai terus. → Kemarin kepakai pas kunci perahu hilang. Habis tiga tarikan napas baru kelihatan, kuncinya dikalungin ke Kerupuk.',
      'Menurutku celupin kaki dulu. Belum harus lompat, belum harus pulang. Nanti kerasa sendiri airnya cocok apa nggak. → Tamuku yang paling lama nyelupin kaki empat hari, sambil baca novel di dermaga. Hari kelima dia nyebur duluan, novelnya ikut.',
      'Aku selalu ngecek isi tabung sebelum mutusin lanjut. Tenagamu sekarang penuh atau tinggal separo? → Oke, jalannya ngikutin itu aja. Lautnya nggak ke mana-mana.',
    ],
  },
  'Bu Ratna Wijaya': {
    then: 'Oalah, begitu rupanya. Sudah makan belum? → Ya sudah, gorengan dulu. Perut kosong itu penasihat yang jelek.',
    work: 'Saya buka warung kopi, dari jam lima pagi. Tiap kursi ada penghuninya. → Yang pertama datang selalu Pak Lubis, tukang koran, kursinya dekat pintu. Pernah beliau sakit seminggu, kursinya tetap saya lap dan tidak ada yang berani duduk.',
    past: 'Resep kopinya dari seorang pelaut. Kembaliannya masih saya simpan, siapa tahu dia balik. → Namanya Rusli, bajunya bau solar, giginya emas satu. Kembaliannya di kaleng biskuit, sudah tiga kali ganti kaleng.',
    place:
      'Di Medan, dekat pasar. Kalau ada yang bicara keras, itu artinya sayang. → Cari saja yang antreannya becak motor, papan namanya sudah lama jatuh. Kemarin dua orang teriak-teriak di depan, rupanya berebut mau bayar.',
    now: 'Menyaring kopi, mengawasi pisang goreng, dan pura-pura tidak dengar meja tiga. → Meja tiga itu empat pensiunan, tiap pagi menyelesaikan urusan negara. Pisang gorengnya hampir gosong tadi, gara-gara bagian yang tidak saya dengar itu seru.',
    trade: [
      words(
        'kopi\\p{L}*|warung\\p{L}*|masak\\p{L}*|gorengan|pisang|gula|resep\\p{L}*|usaha|jualan|pelanggan',
      ),
      'Airnya jangan sampai mendidih ribut, tunggu dia tenang sebentar. Gula belakangan. Orang marah juga begitu caranya. → Kalau airnya terlalu galak, kopinya jadi pahit. Sopir angkot yang kemarin masuk marah-marah saya suruh duduk dua menit, habis itu dia sendiri yang minta maaf sama pintu.',
    ],
    family:
      'Anak saya tiga, cucu lima, semuanya belajar berhitung pakai biji kopi. Suami saya pegang kasir, katanya. Yang betul-betul berjaga itu si Oyen, kucing pasar. → Si Oyen dulu datang mencuri ikan teri, lalu saya angkat jadi pegawai. Sejak itu tikus pasar pindah ke warung sebelah.',
    love: 'Ada, si Bapak, sudah tiga puluh delapan tahun. Dulu dia masuk warung kopi dan pesan teh. Orang seaneh itu ya saya simpan. → Tehnya pun tidak habis, dia sibuk melihat saya menghitung bon. Besoknya datang lagi, pesan teh lagi, sampai seminggu baru berani tanya nama.',
    taste: [
      'Sarapan favorit saya lontong sayur, kuahnya harus banjir. Kopi cukup segelas, tanpa gula, sebelum pelanggan pertama batuk di pintu. → Lontongnya dari Kak Upik di seberang, saya bayar pakai kopi. Yang batuk di pintu itu Pak Lubis, lebih tepat dari jam dinding.',
      'Lagu kesukaan saya lagu Melayu lama. Film saya tonton separuh-separuh, selalu ketiduran sebelum penjahatnya ketahuan. Sampai sekarang banyak penjahat yang masih bebas. → Cucu saya yang menceritakan ujungnya besok pagi, tapi dia tidur juga. Lagunya yang paling sering "Seroja", itu satu warung ikut bersenandung.',
      'Kesenangan kecil saya: kursi masih terbalik di atas meja, jalan masih sepi, wangi kopi baru naik. Sepuluh menit itu punya saya sendiri. → Waktu itu saya duduk di kursi Pak Lubis, mumpung orangnya belum datang. Si Oyen ikut duduk, dia juga tidak mau diajak bicara.',
    ],
    able: 'Saya bisa menghitung bon tujuh meja tanpa kertas, dan menggoreng sambil menggendong cucu. Di luar itu modal saya nekat dan rajin bertanya. → Meja tujuh pernah tidak percaya, dihitungnya pakai kalkulator. Selisihnya seribu, dan kalkulatornya yang salah pencet.',
    dream:
      'Saya mau tutup warung seminggu, duduk di tepi Danau Toba, dan dilayani orang. Hari kedua pasti saya sudah masuk dapurnya. → Penginapannya sudah saya pilih, di Samosir, ada kursi malas menghadap air. Si Bapak mau ikut, asal boleh pesan teh.',
    days: [
      'Hari ini gelas pecah dua, pelanggan baru tiga. Masih untung satu. → Yang memecahkan si Butet, waktu lagunya sampai nada tinggi. Pelanggan barunya tiga mahasiswa, mata merah semua, saya kasih telur setengah matang.',
      'Habis dari pasar beli pisang kepok. Saya tawar sampai dapat murah, lalu selisihnya habis untuk kerupuk. → Pisangnya satu tandan, turun delapan ribu setelah saya pura-pura pergi dua kali. Kerupuknya habis sebelum sampai warung, jadi tidak ada barang bukti.',
      'Sedang melap toples kue. Tadi penuh, sekarang tinggal remah, dan satu warung mendadak sibuk melihat langit-langit. Kamu suka ngemil apa? → Besok saya taruh di toples paling depan.',
    ],
    tales: [
      'Yang paling berat minggu pertama buka. Seharian cuma satu orang masuk, itu pun tanya jalan. Saya beri kopi juga. Rupanya dia sopir angkot, besoknya satu angkot dia turunkan di depan warung. → Namanya Bang Ucok, angkotnya warna kuning, penumpangnya sebelas dan semua turun bingung. Sampai sekarang kopinya yang pertama tiap hari tidak saya tagih.',
      'Dua bapak tidak bertegur sapa empat tahun. Suatu pagi tinggal satu meja yang kosong, terpaksa semeja. Saya taruh pisang goreng, isinya tiga. Yang ketiga akhirnya mereka belah dua. → Mulanya cuma soal tangga pinjaman yang pulang patah satu anak. Sekarang mereka semeja terus, dan tangganya dipakai bergantian.',
      'Pelaut itu membayar dengan uang besar dan selembar resep, lalu lari mengejar kapalnya. Resepnya biasa saja, cuma baris terakhirnya: jangan pelit. Baris itulah yang membuat warung ini ramai. → Sejak itu tiap gelas saya tambah sedikit, dan yang tidak punya uang tetap dapat duduk. Kertas resepnya saya bingkai dekat termos, sudah cokelat kena uap.',
      'Pernah listrik mati waktu hujan deras, warung gelap gulita. Saya pasang lilin di gelas-gelas retak. Sampai sekarang masih ada yang bertanya kapan mati lampu lagi. → Malam itu ada yang main harmonika, dan dua orang yang berteduh akhirnya menikah. Gelas retaknya masih saya simpan satu rak.',
    ],
    knows: [
      'Cara menyimpan kopi bubuk: toples rapat, tempat kering dan gelap. Jangan di kulkas, nanti dia ikut bau ikan. Belinya sedikit saja, tapi sering. → Kalau bisa beli biji, giling sedikit-sedikit sebelum diseduh, wanginya jauh beda. Bubuk yang sudah dibuka paling enak habis dalam dua minggu.',
      'Supaya pisang goreng renyah, campurkan tepung beras di adonannya dan tunggu minyak panas betul. Jangan penuh-penuh wajannya, nanti dia lembek berjamaah. → Takarannya, satu bagian tepung beras untuk dua bagian terigu, airnya air dingin. Pilih kepok yang sudah kuning betul, jadi tidak perlu banyak gula.',
      'Kopi robusta itu kafeinnya hampir dua kali arabika. Kalau susah tidur, jangan salahkan bantal dulu. Ganti arabika, atau sorenya minum air jahe saja. → Kafein itu tahan berjam-jam di badan, jadi kopi jam lima sore masih melek jam sepuluh malam. Pak Lubis saya stop sesudah makan siang, dia merajuk dua hari.',
      'Kalau mau buka usaha, pisahkan uang warung dari uang dapur sejak hari pertama. Catat tiap hari, walau cuma di balik kalender. Dari situ baru kelihatan untung atau tidak. → Dulu uang saya campur satu laci, sebulan ramai tapi beras tidak terbeli. Rupanya si Bapak ambil dari situ juga untuk beli burung.',
    ],
    views: [
      'Kalau saya, makan dulu baru berpikir. Habis itu tulis di kertas bon, untung di kiri, rugi di kanan. Yang menjumlahkan tetap kamu. → Waktu mau sewa kios ini, daftar ruginya panjang, untungnya cuma satu: dekat orang lapar. Bonnya masih ada, kena minyak sedikit.',
      'Kopi yang baru dituang masih keruh. Tunggu ampasnya turun, baru kelihatan isinya. Urusan begini pun menurut saya sama. → Pernah ada yang minum buru-buru, ampasnya menempel di gigi waktu melamar kerja. Diterima juga dia, di pabrik kopi.',
      'Orang masuk warung biasanya sudah tahu mau pesan apa, cuma ingin ditemani membaca daftarnya. Hatimu condong ke mana? → Ya sudah, pelan-pelan. Daftarnya tidak saya ambil.',
    ],
  },
  'Bagas Pratama': {
    then: 'Tercatat. Ada getaran susulan, atau sudah tenang? → Baik. Kupantau terus, sambil makan mi.',
    work: 'Aku mengamati gunung api dari pos kecil penuh layar. → Isinya sebelas layar, dua kursi, dan satu kompor. Layar terpenting menampilkan garis lurus, dan pekerjaanku berharap dia tetap membosankan.',
    past: 'Kata nenekku, tetangga besar harus disapa. Jadi tiap pagi Merapi kusapa, sampai sekarang. → Aku berdiri di pagar, topi dilepas, lalu melaporkan menu sarapan. Nenek mengajariku waktu umur lima, sejak jendela dapur kami bergetar.',
    place:
      'Di lereng Merapi. Pemandangannya bagus, asal dia tidur. → Dari pos ke puncak sekitar lima kilometer, jadi kami tetangga yang saling menghormati pagar. Kalau malam cerah, lampu Magelang kelihatan seperti ketumbar tumpah.',
    now: 'Layar tenang, mi hampir matang. Urutannya memang harus begitu. → Pernah kubalik, minya dulu baru layar. Gempanya kecil, tapi minya mengembang sampai keluar mangkuk.',
    trade: [
      words('gunung\\p{L}*|merapi|lava|erupsi|gempa|batu\\p{L}*|mendaki|naik gunung|sains|abu'),
      'Gunung api itu kayak panci bertutup: selama uapnya keluar sedikit-sedikit, aman. Yang bikin repot itu yang diam terlalu lama. → Yang kupantau gasnya, getarannya, dan badan gunungnya, mengembang atau tidak. Persis menunggu nasi, hanya saja tutupnya jangan dibuka.',
    ],
    family:
      'Nenek di Muntilan, tiap minggu mengirim abon. Beliau menanyakan kabar Merapi dulu, baru kabarku. Di pos ada dua rekan jaga dan seekor tokek yang absennya paling rajin. → Tokeknya bernama Richter, bunyinya paling banyak sembilan kali. Abon Nenek datang hari Selasa, hari Rabu sudah berstatus langka.',
    love: 'Ada, apoteker di kota. Dia hafal dosis obat, aku hafal tinggi kolom asap. Kalau makan malam, obrolan kami sangat akurat. → Namanya Laras. Kami berkenalan waktu aku membeli obat maag dan menjelaskan perutku dengan grafik.',
    taste: [
      'Makanan favoritku mi rebus dengan telur setengah matang. Telurnya enam menit. Aku punya grafiknya. → Sumbu datarnya menit, sumbu tegaknya kebahagiaan, puncaknya di enam koma nol. Menit ketujuh daerah bencana.',
      'Buku yang sering kubaca ulang itu tentang pembentukan batuan. Akhirnya selalu mengeras, tapi aku tetap tegang. Musiknya campursari, volume dua, supaya sensor tidak ikut joget. → Bab favoritku tentang andesit, kubaca sampai halamannya lepas. Pernah campursarinya volume tiga, dan aku harus menulis laporan tentang kendang.',
      'Kesenangan kecilku: kabut terbuka lima menit dan puncaknya kelihatan. Tidak perlu difoto. Baiklah, empat puluh foto. → Dari empat puluh itu, tiga puluh sembilan berisi kabut dan satu berisi jempolku. Yang jempol paling tajam.',
    ],
    able: 'Aku bisa memperbaiki antena, membaca peta, dan tidur sambil duduk. Menyanyi pernah kucoba, alat mencatatnya sebagai gangguan. Kemampuan lain masih dalam pengamatan. → Tidur duduk kupelajari dari rekan senior, kuncinya dagu disangga termos. Lagu yang tercatat sebagai gangguan itu "Sewu Kuto", bagian reff.',
    dream:
      'Aku ingin tiap sekolah di lereng gunung punya seismograf buatan muridnya sendiri. Sudah jadi dua. Yang satu sangat peka terhadap jam istirahat. → Buatannya dari pegas, magnet, dan kaleng biskuit, biayanya setara dua mangkuk bakso. Jam istirahat tercatat setara truk lewat, dua kali sehari.',
    days: [
      'Hari ini mengganti aki stasiun pemantau. Jalan kakinya tiga jam, gantinya tujuh menit. → Akinya dua belas kilo, kupanggul di ransel, dan tanjakannya tidak mau diajak berunding. Yang lama kubawa turun lagi, dia tidak berterima kasih.',
      'Sedang menulis laporan harian. Kolom "kejadian menarik" kosong, dan di pekerjaanku itu prestasi. Harimu ada kejadian menarik? → Masuk laporan. Kolomnya akhirnya terpakai.',
      'Habis menjelaskan gempa kepada anak SD pakai agar-agar. Ilmunya masuk, alat peraganya juga. → Agar-agarnya kugoyang dari bawah, rumahnya dari wafer, dan wafer yang pakai tiang silang bertahan paling lama. Sesudah itu dua puluh delapan anak menghilangkan barang bukti.',
    ],
    tales: [
      'Pernah layar menunjukkan getaran aneh, tiap hari pada jam yang sama. Kami rapat, alat dibongkar, teori disusun. Ternyata ada sapi yang menggaruk punggung di tiang sensor. → Namanya Slamet, datangnya pukul empat lewat sepuluh. Kami pasang pagar dan satu tiang khusus untuknya, jadi dia punya stasiun sendiri.',
      'Yang terberat itu mengajak warga mengungsi saat langit masih cerah. Ada simbah yang menolak pergi. Kuangkut dulu ayam-ayamnya ke truk. Begitu ayam terakhir naik, beliau duduk di sebelahnya. → Namanya Mbah Wiro, ayamnya empat belas, dan tiap ekor beliau absen. Tiga hari kemudian abunya turun di halaman yang sudah kosong.',
      'Minggu pertama jaga malam, kulihat cahaya merah bergerak di lereng. Tanganku sudah di telepon. Cahayanya berbelok, mendekat, lalu terdengar: sate, sate. → Penjualnya Pak Min, jalannya memutar karena jembatannya rusak. Laporan malam itu kutulis: sumber panas teridentifikasi, sepuluh tusuk, tanpa lontong.',
      'Kuhadiahkan batu lava kesayanganku untuk Nenek, lengkap dengan penjelasan umurnya. Beliau terharu. Minggu depannya batu itu mengganjal pintu dapur. Katanya, tamu penting harus diberi tugas. → Umurnya sekitar dua ribu tahun, dan baru kali ini dia punya pekerjaan tetap. Pintunya tidak pernah terbanting lagi, jadi kinerjanya kunilai baik.',
    ],
    knows: [
      'Kalau hujan abu, pakai masker dan kacamata, tutup jendela, lepas lensa kontak. Abu gunung itu serpihan batu dan kaca halus, bukan debu sapu. → Kalau membersihkannya, basahi sedikit dulu lalu sapu pelan, jangan digosok karena menggores. Genteng juga dicek, sebab abu basah beratnya berlipat.',
      'Beda magma dan lava cuma alamatnya. Di dalam bumi namanya magma, begitu keluar jadi lava. Seperti adonan yang ganti nama setelah masuk wajan. → Lava Merapi kental seperti dodol, jadi menumpuk di puncak. Di Hawaii encer seperti kuah, makanya jalannya jauh.',
      'Tanah dekat gunung api subur karena abunya kaya mineral, lalu lapuk jadi makanan tanaman. Bumbunya ditabur sekali, masaknya puluhan tahun. → Di lereng sini hasilnya cabai, tembakau, dan salak yang manis. Mbah Wiro menyebut letusan itu kiriman pupuk, ongkos kirimnya saja yang mahal.',
      'Sebelum naik gunung, cek status dan cuacanya, lalu kabari orang rumah jam berapa turun. Barang apa yang paling dulu kamu kemas? → Dicatat. Air minum tetap ditambah satu botol.',
    ],
    views: [
      'Satu data itu kebetulan, tiga data mulai jadi pola. Kalau aku, kuamati dulu beberapa hari, baru kulihat jarumnya condong ke mana. → Dulu kukira rekan jagaku marah, karena Senin dia diam saja. Hari Kamis datanya lengkap: sakit gigi.',
      'Sebelum naik, aku selalu mencari jalan turunnya dulu. Kalau tahu bisa balik, langkah pertama jadi lebih ringan. Rutenya tetap kamu yang pilih. → Kebiasaan itu dari Kakek, beliau mengikat pita di dahan setiap seratus langkah. Pernah kabut turun mendadak, dan pita kuning itu yang mengantarku pulang.',
      'Menurutku jangan dimasak dengan api besar. Kecilkan dulu, buka tutupnya, ceritakan ke satu orang. Bagian mana yang paling mendidih? → Baik, yang itu diangkat duluan. Sisanya boleh menunggu di tungku.',
    ],
  },
  'Fajar Nugroho': {
    then: 'Oke, itu kunci D, pelan. Lagunya buat siapa? → Pas. Petikan terakhirnya kubiarkan menggantung dikit.',
    work: 'Aku meneliti bahasa daerah, dan tiap malam Sabtu manggung di kafe. → Yang kuteliti kata-kata di lagu lama, yang artinya cuma diingat kakek-nenek. Kafenya di daerah Dago, panggungnya segede kasur, jadi basisnya main dari tangga.',
    past: 'Udah dua ratus lagu lama kurekam dari pulau-pulau jauh. Semua hafal, kecuali lirikku sendiri. → Yang pertama kurekam lagu dayung dari Alor, penyanyinya sambil nambal jala. Lirikku sendiri sekarang kutempel di punggung drummer, eh dianya suka muter.',
    place:
      'Di Bandung. Dinginnya pas buat gitar dan alasan. → Kosku di daerah Dago atas, jendelanya nggak bisa nutup rapat sejak zaman penghuni lama. Alasan paling sering kupakai: jarinya beku, jadi tesisnya besok.',
    now: 'Nyetem senar baru. Dia masih malu-malu. → Senar baru emang melar terus sehari dua hari, jadi harus diputar lagi, diputar lagi. Yang lama putus pas reff, untung penontonnya ikut nyanyi.',
    trade: [
      words('gitar\\p{L}*|senar|lagu\\p{L}*|musik|chord|kunci|lirik|bahasa\\p{L}*|manggung|nyanyi'),
      'Mulai dari tiga kunci: G, D, C. Sakit jari itu seminggu doang. Habis itu setengah lagu di dunia udah bisa kamu mainkan. → Latihan pindah kuncinya pelan aja, lima belas menit sehari. Lagu pertamaku dulu cuma dua kunci, dan Bapak pura-pura minta diulang.',
    ],
    family:
      'Bapakku guru di Purwokerto, Ibu dagang kain. Di kos ada tiga teman band sama ikan cupang namanya Refrain, soalnya muter terus. → Refrain warnanya biru, dan kalau aku salah kunci dia ngembangin sirip. Bapak ngajar bahasa Indonesia, jadi pesan WA-ku suka dibalas pakai koreksi.',
    love: 'Lagi nggak ada, dan santai aja. Malam Sabtu manggung, malam lainnya tesis. Gitarku doang yang tiap hari kupeluk. → Namanya si Coklat, gitar bekas dari Pasar Cihapit, goresannya udah ada sebelum aku. Ibu nanya kapan bawa calon, terakhir yang kubawa pulang cucian.',
    taste: [
      'Makanan andalanku batagor, bumbu kacangnya dobel. Minumnya bandrek kalau Bandung lagi dingin, alias tiap malam. → Batagornya di Mang Ujang deket kampus, dia udah nuang bumbu kedua sebelum aku duduk. Bandreknya pakai kelapa muda, diminum sambil megang gelasnya kayak kompor.',
      'Film favoritku yang jalannya pelan dan musiknya bagus. Aku selalu duduk sampai judul lagunya lewat, biarpun petugas bioskopnya udah nyapu di kakiku. → Terakhir nonton yang isinya orang naik kereta dua jam, dan aku nangis pas lagu penutup. Petugas bioskopnya namanya Kang Dede, sekarang dia ikut duduk.',
      'Hal kecil yang bikin aku senang: colokan gitar masuk ke ampli. Ceklek, terus dengung. Bunyi apa yang bikin kamu senang? → Wah, pengin kurekam. Masuk koleksi nomor dua ratus satu.',
    ],
    able: 'Aku bisa bilang terima kasih dalam tiga puluh bahasa daerah. Masak cuma telur, joget cuma dari lutut ke bawah. Sisanya boleh dicoba, asal jangan direkam. → Yang paling susah dari Papua, satu kata tapi napasnya dua kali. Joget lututku pernah kerekam, dan teman band muternya tiap ada yang ulang tahun.',
    dream:
      'Pengin bikin peta Indonesia yang bisa didengar: pencet satu pulau, keluar lagu nina bobonya. Baru sembilan pulau, yang ngerjain udah ketiduran. → Yang pertama jadi pulau Rote, suaranya mama-mama sambil ngayun kain. Pas kucoba ke teman kos, tiga-tiganya tidur, aku kebangun jam dua pagi dengan laptop nyala.',
    days: [
      'Hari ini nyalin rekaman lama. Lagunya empat menit, kerjanya lima jam, gara-gara ada ayam ikut nyanyi di bait dua. → Ayamnya masuk pas banget di ketukan, jadi kutulis juga di transkrip: vokal dua. Dosenku ngelingkarin bagian itu, terus nulis "bagus".',
      'Habis latihan sama anak-anak band. Soal tempo udah sepakat, soal siapa bayar parkir masih buntu. → Parkirnya dua ribu, debatnya empat puluh menit. Akhirnya yang bayar tukang parkirnya sendiri, katanya capek dengerin.',
      'Lagi nulis lirik baru. Udah jadi satu baris, sama gambar kucing di pinggirnya. → Barisnya: "Aku pulang, tapi keretanya belum." Kucingnya kukasih topi, itu juga butuh satu jam.',
    ],
    tales: [
      'Pertama kali manggung aku lupa lirikku sendiri. Ya udah, kupetik terus sambil senyum. Turun panggung ada yang nyalamin, katanya jarang ada yang berani bawain lagu tanpa kata. → Judulnya padahal "Kata-Kata Buat Kamu". Yang nyalamin itu sekarang jadi pemain bas kami, dan dia masih ngira itu disengaja.',
      'Di satu pulau ada nenek yang nggak mau direkam. Tiga hari aku cuma bantu mipil jagung. Hari keempat dia nyanyi duluan, terus ngomel kenapa alatku belum nyala. → Namanya Oma Bendelina, lagunya soal burung yang nggak mau pulang. Akhirnya dia nyanyi sebelas lagu, jagungnya jadi dua karung.',
      'Paling berat pas rekaman sebulan kecebur waktu pindah perahu. Aku balik ke kampung itu, lemas. Eh, mereka malah girang. Katanya yang kemarin kurang kompak, sekarang udah latihan. → Yang kecebur tasnya doang, tapi perekamnya mati total dan keluar pasirnya. Rekaman kedua ada suara duanya, sekarang aku selalu bikin salinan di tiga tempat.',
      'Aku penasaran sama satu kata di lagu tua. Kutanya lima kampung, dapat lima arti. Akhirnya ketemu penyanyinya. Dia bilang itu bukan kata, itu dia lagi batuk. → Kakek itu umurnya delapan puluhan, dan batuknya udah diwarisin tiga generasi. Di tesisku ada catatan kaki soal itu, setengah halaman.',
    ],
    knows: [
      'Bahasa daerah di Indonesia ada lebih dari tujuh ratus, paling banyak di Papua. Cara ngerawatnya sederhana: dipakai ngobrol, bercanda, sama ngomel. → Ada bahasa yang penuturnya tinggal belasan orang, semuanya udah sepuh. Di kosku tiap Rabu wajib ngomong bahasa daerah, yang lupa nyuci piring.',
      'Senar gitar enaknya diganti tiap dua tiga bulan kalau sering main. Tandanya suaranya redup dan susah distem. Habis main dilap, biar awet. → Kalau baru belajar, pilih senar yang tipis, ukuran 0.10, jari lebih cepat akur. Senar bekasku dipakai Ibu kos buat ngiket tanaman.',
      'Belajar bahasa baru itu mending sepuluh menit tiap hari daripada dua jam seminggu sekali. Otak lebih suka dicicil. Lagi pengin bisa bahasa apa? → Mulainya dari kata "makan". Di mana pun itu nyelametin.',
      'Cara nyetem gitar: dari senar paling tebal, E A D G B E. Kalau kelewat tinggi, kendorin dulu, baru naik lagi pelan-pelan. Jadinya lebih awet pasnya. → Ada aplikasi tuner gratis di HP, tinggal petik dan lihat jarumnya. Dulu aku nyetem pakai nada klakson kereta, selisihnya dikit doang.',
    ],
    views: [
      'Kalau aku, kumainin dulu versi pelannya. Di tempo lambat kedengeran mana yang beneran sumbang, mana yang cuma grogi. → Pernah lagu putus cinta kuperlambat jadi setengahnya, ketahuan yang salah cuma satu kunci. Sekarang lagu itu dipakai orang nikahan.',
      'Menurutku jeda itu juga bagian lagu. Belum tahu nada berikutnya, diam satu ketukan juga sah kok. → Itu kupelajari dari Oma Bendelina, tiap habis satu bait beliau berhenti buat minum. Pas diamnya kupotong di rekaman, lagunya malah jadi jelek.',
      'Biasanya aku ngomongin itu ke perekam, terus kudengerin besoknya. Suaraku lebih jujur daripada catatanku. Versi final tetap punya yang nyanyi, yaitu kamu. → Pernah di rekaman aku bilang "aku baik-baik aja" sambil narik napas tiga kali. Besoknya aku langsung telepon Ibu.',
    ],
  },
  'Daeng Hasan': {
    then: 'Baik. Kalau begitu layarnya dinaikkan pelan-pelan. Ceritamu mulai dari laut atau dari darat? → Bagus. Ujungnya biar dibawa kapal berikutnya.',
    work: 'Saya membuat kapal pinisi, tanpa gambar. Cukup ingatan dan sepotong tali. → Talinya dari ayah saya, ada tujuh simpul, tiap simpul satu ukuran. Kapal terakhir panjangnya tiga puluh meter, dan tali itu tetap muat di saku.',
    past: 'Ayah saya bilang, kapal yang selesai sempurna akan sombong. Jadi selalu ada satu paku yang saya tunda. → Paku itu saya serahkan kepada nakhodanya, dibungkus kain. Ada yang menyimpannya dua puluh tahun, dan kapalnya masih rajin berlayar.',
    place:
      'Di Bulukumba, di pantai. Debur ombak jadi jam kerja saya. → Kampung saya Tana Beru, perahu berjejer di pasir seperti sapi sedang tidur. Kalau deburnya berat saya mulai, kalau ringan saya makan siang.',
    now: 'Menghaluskan lunas. Kayunya masih keras kepala, saya juga. → Lunasnya dua puluh meter, dan ada satu mata kayu di tengah yang tidak mau kalah. Sejak pagi kami saling menatap, dia unggul tipis.',
    trade: [
      words('kapal\\p{L}*|perahu|kayu|layar|laut|dongeng|cerita|angin|palu|domino'),
      'Kayu jangan dipaksa bengkok. Dipanaskan pelan, ditunggu, nanti dia mengalah sendiri. Orang keras kepala juga begitu. → Apinya dari sabut kelapa, papannya dibasahi terus, setengah hari baru melengkung. Anak sulung saya butuh tiga hari, dulu waktu merajuk soal sepeda.',
    ],
    family:
      'Anak sulung saya ikut membuat kapal, yang bungsu malah jadi pilot. Cucu saya empat, semuanya curang main domino. Saya sendiri yang mengajari. → Yang bungsu pernah terbang rendah di atas pantai, semua tukang saya melambai dengan palu. Cucu yang kecil menyimpan balak enam di kaus kaki.',
    love: 'Ada, istri saya, sudah empat puluh tahun lebih. Dulu saya janjikan kapal, yang jadi duluan meja makan. Meja itu belum pernah bocor. → Namanya Daeng Puji. Kayu mejanya sisa lunas kapal pertama saya, dan di bawahnya masih ada nama kami berdua.',
    taste: [
      'Makanan kesukaan saya ikan bakar dengan buras dan sambal mangga muda. Kopinya hitam, di gelas yang sama sejak kapal kesebelas. → Burasnya dibungkus daun pisang, dimasak istri saya semalaman dengan santan. Gelas itu hadiah nakhoda kapal kesebelas, retaknya dua, dan keduanya sudah saya kenal.',
      'Musik yang saya suka petikan kecapi Bugis, apalagi kalau pemainnya sambil bercerita. Buku saya sedikit, tetapi semuanya pernah kehujanan di laut. → Pemain kesukaan saya sudah buta, dan dia menyebut nama semua yang duduk dari bunyi langkahnya. Buku saya pernah dijemur di layar, jadi kisahnya berbau angin.',
      'Kesenangan kecil saya bau serutan kayu yang baru jatuh. Bau apa yang membuatmu merasa di rumah? → Simpan baik-baik. Pelaut pulang pun mengikuti hidung.',
    ],
    able: 'Saya bisa berenang, membakar ikan, dan meramal hujan dengan lutut. Menari saya serahkan kepada layar. Yang belum bisa, saya duduk dulu di dekat orang yang bisa. → Lutut kiri untuk hujan, lutut kanan untuk angin barat. Kemarin keduanya berselisih, dan yang turun gerimis.',
    dream:
      'Saya ingin sekali saja ikut kapal buatan saya sampai pelabuhan terakhirnya, lalu duduk di dermaga dan mendengar ujung dongeng yang saya titipkan. → Kapalnya sudah saya pilih, yang berlayar ke Banda, nakhodanya masih menyisakan satu tikar. Istri saya sudah melipat sarung, tinggal lutut yang belum berkemas.',
    days: [
      'Hari ini memilih kayu. Saya ketuk dua puluh batang, yang menjawab cuma tiga. → Kayu yang sehat bunyinya bulat, yang sakit bunyinya seperti orang berbohong. Tiga batang itu akan jadi haluan, dan pohon asalnya sudah kami ganti dengan bibit.',
      'Baru selesai main domino. Saya kalah tiga kali dari cucu umur sembilan, dan dia tidak punya belas kasihan. → Namanya Ical, dia menghitung kartu sambil makan pisang. Kalau saya kalah, jepitan jemuran dipasang di telinga, dan sekarang sudah enam.',
      'Sedang mengajari anak magang memegang ketam. Jarinya utuh, kayunya kurang beruntung. → Namanya Anca, baru dua bulan di sini, dan dia menyerut melawan arah serat. Serutannya saya suruh simpan, nanti tahun depan dia lihat dan tertawa.',
    ],
    tales: [
      'Seorang insinyur mengukur kapal saya seharian. Selisih kiri dan kanan hanya setebal kuku. Dia minta melihat alat saya, jadi saya keluarkan tali itu. Dia pulang membawa sepotong. → Dia mengajar di Surabaya, dan potongan tali itu katanya digantung di depan kelas. Mahasiswanya bertanya di mana angkanya, dia menyuruh mereka ke pantai.',
      'Yang terberat hari peluncuran. Seratus orang menarik dari pagi, kapalnya diam saja. Lalu seorang anak menunjuk ke belakang: satu tali masih terikat di pohon kelapa. Pohonnya juga sudah lelah. → Begitu talinya dilepas, kapal meluncur sendiri sebelum aba-aba, dan seratus orang duduk di pasir. Pohon kelapa itu miring ke laut sampai hari ini.',
      'Ada pemesan yang minta kapalnya jadi dua kali lebih cepat. Saya jawab boleh, asal dia yang membujuk kayunya kering. Dia duduk menunggui seminggu, lalu ikut menyerut sampai selesai. → Dia pedagang cengkih dari Makassar, datang dengan sepatu mengilap. Kapalnya selesai sebelas bulan, dan sepatunya saya temukan dipakai ayam bertelur.',
      'Sebuah kapal membawa dongeng saya yang belum selesai ke Maluku. Enam tahun kemudian seorang pelaut menceritakannya kepada saya, lengkap dengan ujungnya. Lebih bagus daripada rencana saya, jadi saya cuma bertepuk tangan. → Dongengnya tentang nelayan yang meminjam bulan untuk lampu. Menurut pelaut itu, bulannya dikembalikan, tetapi sudah berbau ikan, karena itu kucing suka memandanginya.',
    ],
    knows: [
      'Pinisi itu sebenarnya nama susunan layarnya: dua tiang, tujuh layar. Di sini kulit kapal dipasang dulu, rangkanya menyusul. Orang kota membangun terbalik. → Papannya disambung dengan pasak kayu, dan celahnya disumbat kulit kayu yang mengembang kalau basah. Seorang tamu kota pernah mencari rangkanya seharian, saya suguhi kopi dulu.',
      'Kayu ulin tahan air puluhan tahun, karena itu dipakai untuk lunas dan tiang dermaga. Saking padatnya, kalau jatuh ke laut dia tenggelam. → Di dermaga tua sini ada tiang yang dipasang kakek saya, dan paku pun masih bengkok kalau melawannya. Dua tukang saya pernah menyelam sehari untuk mengambil sepotong yang jatuh.',
      'Siang angin bertiup dari laut ke darat, malam sebaliknya, sebab daratan lebih cepat panas dan lebih cepat dingin. Nelayan pergi dan pulang menumpang angin itu. → Nelayan di sini berangkat sekitar jam tiga pagi dan pulang menjelang siang. Istri saya menanak nasi menurut angin itu, dan jarang meleset.',
      'Simpul yang patut dipelajari semua orang itu simpul tiang. Kuat menahan perahu, tidak menjerat, dan mudah dibuka. Kamu lebih pandai mengikat atau melepas? → Bagus. Pelaut perlu dua-duanya, dan talinya sama.',
    ],
    views: [
      'Ayah saya tidak pernah bertanya kapal itu mau secepat apa. Dia bertanya muatannya apa. Kalau saya, mulai dari pertanyaan itu. → Seorang pemuda pernah minta kapal yang cepat, rupanya muatannya telur. Dia pulang dengan kapal yang lebar dan pelan, dan telurnya sampai semua.',
      'Dua nelayan berdebat soal arah angin sampai sore. Yang ketiga menaikkan layar kecil dan melihat sendiri. Saya sering teringat yang ketiga. → Namanya Baso, dan layar kecil itu sarung bekasnya. Dia pulang dengan sekeranjang ikan, sementara dua yang berdebat membagi siapa yang membersihkan.',
      'Di darat semua kapal kelihatan miring. Begitu masuk air, dia menemukan tegaknya. Apa yang paling berat di muatanmu? → Taruh di tengah, paling bawah. Yang berat pun bisa membuat kapal tenang.',
    ],
  },
  'Nadia Larasati': {
    then: 'Ih, manis. Orangutan di atas pohon ikut senyum, lho. Dia sadar nggak kamu perhatikan? → Sst, rahasia kita. Kucatat di pojok komik.',
    work: 'Aku meneliti orangutan buat doktoral. Dari subuh nyatetin sarang, malamnya gambar komik. → Sarangnya kuhitung dari jalur yang sama tiap bulan, terakhir ketemu empat puluh tiga. Komiknya kugambar pas genset nyala, jam enam sampai jam sembilan.',
    past: 'Ada satu yang nyuri pensilku. Coretannya bagus, jadi kubiarkan. → Namanya Krayon, dia narik pensilnya dari belakang telingaku pas aku ngelamun. Yang dicoret daun sama punggung ranselku, garisnya tegas banget.',
    place:
      'Di hutan Kalimantan. Paket sampai seminggu, kabar sampai kalau angin baik. → Dari kota terdekat masih empat jam naik perahu kelotok. Paket terakhirku isinya kaus kaki, dan nyampenya basah.',
    now: 'Duduk di bawah pohon, kaki kesemutan, hati senang. → Di atas ada ibu orangutan lagi ngupas kulit kayu, sisanya jatuh di kepalaku. Kakiku udah nggak kerasa dari jam sembilan, tapi sayang kalau gerak.',
    trade: [
      words('orangutan|hutan|monyet|binatang|hewan|komik|gambar|menggambar|pohon|sambal'),
      'Duduk diam, jangan tatap matanya, pura-pura sibuk makan. Setengah jam lagi dia yang penasaran. Kucing juga sama. → Krayon dulu butuh empat puluh menit, terus turun tiga dahan cuma buat lihat bekalku. Waktu itu bekalnya ubi, dia kecewa banget.',
    ],
    family:
      'Mama Papa di Semarang. Adikku kirim meme, sampainya seminggu kemudian, jadi lucunya telat. Di kamp ada Bu Inun yang masak, sama Krayon, orangutan yang ngerasa ikut ngontrak. → Krayon tiap sore duduk di dahan deket dapur, nungguin Bu Inun selesai masak. Meme terakhir adikku soal lebaran, nyampenya pas udah puasa Senin-Kamis.',
    love: 'Sst, nggak ada, dan aku betah. Yang nungguin aku tiap subuh cuma nyamuk, itu pun rame-rame. → Nyamuknya hafal jadwalku, jam empat lewat lima udah kumpul di depan kelambu. Mama masih rajin kirim foto anak temannya, untung sinyalnya setengah-setengah.',
    taste: [
      'Makanan favoritku nasi hangat, ikan asin, sambal. Kamu kuat pedas nggak? → Oke, kubikin dua cobek. Yang satu jinak, yang satu liar.',
      'Anime kesukaanku yang ada hutannya. Kadang aku bisikin layarnya, "itu sarangnya kebalik". Bukuku di sini cuma tiga, semuanya udah keriting kena lembap. → Yang paling sering kutonton "Mononoke", udah dua belas kali, di laptop yang kipasnya bunyi kayak jangkrik. Bukunya sekarang tebalnya dua kali lipat, isinya sama.',
      'Kesenangan kecilku kaus kaki kering. Di tengah hutan hujan itu barang mewah, kusimpan di kaleng biskuit. → Stoknya tinggal empat pasang, yang gambar alpukat khusus hari berat. Pernah kalengnya kebuka semalam, besoknya isinya lumut.',
    ],
    able: 'Aku bisa manjat, masang hamok, sama jalan tanpa suara, sampai teman kosku dulu sering kaget. Nyanyi cuma bisa bisik-bisik. Yang lain kucoba sambil ketawa. → Jalan tanpa suaranya diajarin Pak Udin: tumit dulu, terus pinggir kaki, terus napas. Di kos dulu temanku sampai masang lonceng kecil di tasku.',
    dream:
      'Pengin komikku dicetak terus dibagi ke SD-SD di pinggir hutan. Tokohnya orangutan yang kepilih jadi ketua kelas, padahal cuma numpang neduh. → Judulnya "Ketua Kelas Numpang Neduh", udah jadi empat bab. Wakilnya bekantan yang hidungnya selalu kena penghapus.',
    days: [
      'Hari ini ngikutin ibu orangutan sama anaknya. Mereka makan enam jam. Aku makan satu pisang, sambil ngumpet. → Makannya buah ara, satu pohon nggak ada habisnya, anaknya belajar milih yang matang. Kulit pisangku kukantongin, soalnya si anak udah mulai ngelirik.',
      'Lagi ngejemur buku catatan. Yang paling basah halaman tentang hujan, niat banget. → Kujepit satu-satu di tali kelambu, sebelahan sama kaus kaki. Sekarang kupakai kertas anti air, tapi tintanya malah yang kabur.',
      'Habis nemu lintah di sepatu. Kuantar keluar baik-baik, dia udah sarapan duluan. Kamu udah makan? → Oke. Aku nyusul, tinggal nunggu nasinya mateng.',
    ],
    tales: [
      'Aku pernah nunggu sembilan jam di bawah satu sarang, nggak ada yang turun. Pas nyerah dan balik badan, dia udah duduk di belakangku. Kayaknya dia juga lagi penelitian. → Jaraknya cuma enam langkah, dia lagi ngunyah daun sambil miringin kepala. Kucatat di buku: "Subjek mengamati peneliti, dua belas menit."',
      'Yang paling berat minggu pertama: hujan terus, tenda bocor, aku udah ngemas tas. Bu Inun nggak nasihatin apa-apa, cuma nyodorin ulekan. Begitu sambalnya jadi, tasku kebongkar lagi. → Sambalnya terasi, cabainya dua genggam, aku nangis dan nggak ketahuan gara-gara apa. Besoknya tenda kututup terpal, dan hujannya jadi kedengeran enak.',
      'Komik pertamaku kutempel di dapur kamp. Besoknya semua tokohnya berkumis. Aku nuduh Krayon seminggu penuh. Ternyata pelakunya profesorku, dan kumisnya emang rapi. → Ketahuannya gara-gara di sakunya ada spidol yang sama. Komiknya sekarang dipajang di kantor beliau, lengkap sama kumisnya.',
      'Pensil yang dicuri Krayon balik tiga minggu kemudian, ditaruh di atas ranselku. Ujungnya udah digigitin sampai runcing. Rautanku langsung minder. → Sebagai gantinya bekal pisangku hilang dua, jadi kayaknya itu sewa. Pensilnya sekarang kusimpan, nggak kupakai, takut tumpul.',
    ],
    knows: [
      'Orangutan bikin sarang baru hampir tiap malam, dari dahan yang dilipat dan dianyam. Sepuluh menit jadi. Aku masang tenda aja setengah jam, itu pun miring. → Kalau hujan dia tambahin atap dari daun, kadang bantal juga. Tendaku pernah rubuh jam dua pagi, dan dari atas ada yang bunyi kayak ketawa.',
      'Anak orangutan ikut ibunya sampai umur tujuh atau delapan tahun, belajar ratusan jenis makanan. Itu salah satu masa kecil terlama di dunia hewan. → Yang dipelajarin bukan cuma buahnya, tapi juga kapan matangnya dan gimana buka durinya. Di sini ada anak umur lima yang masih minta disuapin, ibunya pura-pura lihat awan.',
      'Kalau digigit lintah, jangan dibakar atau ditarik paksa. Selipin kuku di mulutnya, geser pelan, terus cuci lukanya. Darahnya emang agak lama berhenti, tapi jarang bahaya. → Pencegahannya kaus kaki panjang khusus lintah, celananya dimasukin ke situ. Rekorku sembilan sehari, yang kesembilan di dalam kuping topi.',
      'Cara menggambar hewan biar kelihatan hidup: mulai dari garis punggungnya, jangan dari mata. Dari punggung aja udah ketahuan dia lagi malas, kaget, atau lapar. → Habis punggung baru kepala, tangan, terakhir mata, satu titik aja cukup. Krayon kalau punggungnya bulat banget, itu artinya dia baru nyolong.',
    ],
    views: [
      'Kalau aku, duduk diam dulu sepuluh menit. Hutan yang tadinya kosong tahu-tahu rame. Jawaban juga suka nongol pas nggak dikejar. → Pernah di menit kesembilan ada burung enggang hinggap di atasku. Dia di situ dari tadi, akunya aja yang berisik di kepala.',
      'Orangutan sebelum pindah pohon, dahannya digoyang dulu. Nggak asal lompat, nggak juga diam selamanya. Aku nyontek cara itu. → Pak Udin bilang yang tua-tua bisa goyang lima kali buat satu pindah. Dulu sebelum ke sini aku juga goyang dulu, ikut proyek dua minggu baru daftar tiga tahun.',
      'Aku bakal gambar tiga panel: sekarang, kalau iya, kalau enggak. Panel mana yang paling pengin kamu gambar? → Sip, sketsa dulu aja. Sketsa kan boleh dihapus.',
    ],
  },
  'Opa Jonathan Tuhumury': {
    then: 'Pilihan yang tepat, pendengar setia. Jarumnya sudah turun. Lagu itu mengingatkanmu pada siapa? → Kalau begitu kita putar sampai habis, tanpa iklan.',
    work: 'Saya penyiar radio. Lagu lama, suara lama, teman lama. → Piringannya empat ribu lebih, dan yang tertua lebih tua dari saya. Teman lama saya si Yopi, umurnya dua puluh enam, tetapi diamnya sudah berumur.',
    past: 'Satu malam pendengar saya cuma satu perahu nelayan. Itu siaran terbaik saya. → Di perahu itu ada tiga bersaudara dari Latuhalat, dan mereka minta lagu yang sama sampai empat kali. Bertahun-tahun kemudian, yang bungsu masih mengirim ikan tiap Natal.',
    place:
      'Di Ambon. Studio saya menghadap laut, jam saya menghadap masa lalu. → Jam itu pemberian ayah saya, pendengar setia, dan terlambatnya lima menit sejak hari pertama. Dari jendela studio kelihatan kapal masuk teluk, jadi penyiar dan nakhoda saling menyapa.',
    now: 'Meniup debu dari piringan. Sebentar lagi dia bernyanyi. → Yang ini keroncong tahun lima puluhan, ada goresan kecil di bait kedua. Di goresan itu penyanyinya mengulang kata "sayang" tiga kali, dan tidak ada yang keberatan.',
    trade: [
      words('radio|lagu\\p{L}*|siaran|musik|piringan|penyiar|suara|kaset'),
      'Bicaralah seolah hanya ada satu orang di ujung sana. Memang selalu begitu, meski yang mendengar seribu. → Orang yang saya bayangkan namanya Tante Bet, beliau menyetrika sambil mendengar. Kalau kalimat saya terlalu panjang, bajunya hangus.',
    ],
    family:
      'Anak saya dua, cucu lima, cicit satu yang menangisnya tepat di nada la. Di studio ada burung nuri yang masih hafal iklan sabun tahun tujuh puluhan. → Nurinya bernama Dolfi, dan iklan sabun itu dia ucapkan tepat waktu berita duka. Cicit saya, Noya, kalau menangis, tetangga menyetem gitar.',
    love: 'Ada, pendengar setia. Oma Mina, lima puluh enam tahun menikah. Beliau mendengarkan siaran saya dari dapur, dan mengecilkan volume kalau saya kebanyakan bicara. → Kami berkenalan karena beliau mengirim surat protes: lagunya bagus, penyiarnya terlalu lama. Surat itu saya bingkai, dan sampai sekarang isinya masih berlaku.',
    taste: [
      'Makanan kesukaan saya sagu lempeng dicelup ke kopi. Hitungannya tiga ketukan. Dua masih keras, empat sudah tenggelam. → Ketukannya saya ambil dari lagu waltz, jadi sarapan saya selalu berputar sedikit. Yang tenggelam diambil Oma Mina dengan sendok, tanpa komentar, dan itu komentar.',
      'Musik favorit saya lagu lama dengan gitar Hawaii. Di Ambon orang memainkannya sejak ayah saya muda, seolah ombaknya memang dari sini. → Gitarnya dipangku, senarnya digeser dengan sepotong besi, maka bunyinya seperti orang merindu. Ayah saya memakai gagang pisau dapur, dan ibu saya mencarinya tiap sore.',
      'Kesenangan kecil saya, dua detik desis sebelum lagu mulai. Pada detik itu, semua lagu masih mungkin. → Pernah desisnya sampai sepuluh detik, karena saya lupa menurunkan jarum. Seorang pendengar menulis, itulah lagu hujan terbaik yang pernah didengarnya.',
    ],
    able: 'Saya bisa berdansa pelan, bersiul, dan merapikan pita kaset dengan pensil. Di dapur saya penonton yang sopan. Soal lain, saya lulusan sekolah coba-coba. → Pensilnya harus bersegi enam, masuk pas di gigi kaset, lalu putar pelan. Oma Mina pernah membiarkan saya memasak sekali, dan kami makan pisang.',
    dream:
      'Saya ingin siaran semalam suntuk tanpa melihat jam, semua lagunya pilihan pendengar. Lagu pertamamu apa? → Sudah saya tulis di urutan satu, dengan tinta, bukan pensil.',
    days: [
      'Hari ini menata piringan menurut abjad. Baru sampai huruf D, sebab tiap piringan minta diputar dulu. → Yang menahan saya di D itu "Di Wajahmu Kulihat Bulan", sudah empat kali saya putar. Yopi menghitung, kalau begini sampai huruf Z saya berumur sembilan puluh tiga.',
      'Baru membaca surat pendengar. Tulisannya miring, isinya lurus ke hati. Saya balas lewat udara nanti. → Penulisnya penjaga mercusuar, minta lagu untuk istrinya di seberang teluk. Prangkonya miring juga, barangkali lautnya sedang bergelombang.',
      'Habis mengajari cucu memasang jarum. Dia mencari tombol untuk melewati penyiarnya. Sayang sekali, alat ini belum punya. → Namanya Nelis, umurnya sebelas, dan jarumnya mendarat di tengah lagu. Dia bilang itu versi singkat, dan Dolfi langsung membacakan iklan sabun.',
    ],
    tales: [
      'Suatu malam saya ketiduran di tengah siaran, dan dengkuran saya mengudara sebelas menit. Besoknya datang tiga surat. Semuanya bertanya judul lagunya. → Yopi tidak membangunkan saya, malah menambahkan sedikit gema. Satu surat bahkan meminta bagian keduanya.',
      'Malam itu hanya satu perahu nelayan yang mendengarkan. Mereka membalas dengan lampu dari laut: dua kedip, artinya putar lagi. Paginya ada seekor ikan tergantung di pintu studio. → Lagunya "Ombak Putih-Putih", dan saya putar sampai lampunya tidak berkedip lagi. Ikannya cakalang, Oma Mina memasaknya, dan kami makan tanpa banyak bicara.',
      'Yang tersulit siaran pertama. Angin membawa naskah saya keluar jendela, langsung ke laut. Saya hanya bisa berkata, selamat malam, saya juga gugup. Sejak itu saya tidak pernah memakai naskah. → Beberapa hari kemudian seorang nelayan mengantar selembar, basah, hanya terbaca kata "selamat". Lembar itu saya tempel di pintu studio.',
      'Seorang pemuda minta lagu untuk berbaikan dengan kakaknya. Saya salah ambil piringan, yang keluar lagu anak-anak tentang bebek. Kakaknya tertawa sampai meneleponnya. Jarum kadang lebih bijak daripada penyiar. → Mereka bertengkar soal sepeda peninggalan ayahnya, dua tahun tidak bicara. Sekarang sepeda itu punya dua pelana, dan klaksonnya berbunyi bebek.',
    ],
    knows: [
      'Cara merawat piringan hitam: simpan berdiri, jauhkan dari panas, pegang pinggirnya saja. Debunya disikat halus mengikuti alur, jangan memotongnya. → Jangan juga ditumpuk, nanti melengkung seperti topi. Jarumnya pun perlu diganti kalau bunyinya mulai kasar, sebab jarum tumpul memakan alurnya.',
      'Siaran radio AM terdengar lebih jauh pada malam hari, karena gelombangnya dipantulkan lapisan atas udara. Siang hari gelombang itu banyak terserap. Malam memang lebih murah hati. → Pernah datang surat dari Darwin, pendengar setia, seorang kelasi mendengar saya jam dua pagi. Dia tidak paham bahasanya, tetapi minta lagunya diulang.',
      'Supaya suara tidak gemetar saat bicara di depan orang, buang napas panjang dulu, baru mulai. Tersenyumlah sedikit. Di radio pun senyum itu terdengar. → Minumlah air biasa, jangan yang dingin, dan bicaralah sedikit lebih pelan dari yang terasa wajar. Waktu gugup, saya membayangkan Tante Bet sedang menyetrika.',
      'Satu sisi piringan hitam hanya memuat sekitar dua puluh menit, jadi dulu penyanyi memilih lagunya dengan hati-hati. Lagu apa yang wajib ada di sisi A milikmu? → Pilihan yang berkelas. Sisi B kita kosongkan untuk kejutan.',
    ],
    views: [
      'Setiap perkara punya temponya, pendengar setia. Kalau saya, mengetuk meja dulu sampai ketemu iramanya, baru masuk di bait yang pas. → Dulu saya terlalu cepat melamar Oma Mina, di tengah lagu mars. Tahun berikutnya saya ulangi dengan waltz, dan beliau mengangguk di ketukan ketiga.',
      'Kalau siaran kabur, saya tidak berteriak. Saya geser jarumnya sedikit ke kiri, sedikit ke kanan. Sering kali jernihnya ada di sebelah situ. → Pernah semalaman saya kira pemancarnya rusak. Ternyata Dolfi duduk di atas antena, dan begitu dia pindah, Ambon kembali jernih.',
      'Saya suka membayangkan lagu ini diputar lagi sepuluh tahun nanti, masih enak atau tidak. Tetapi piringannya milikmu, saya hanya menemani. Sisi mana yang ingin kamu dengar dulu? → Baik. Kita dengar sampai habis, lalu balik piringannya.',
    ],
  },
} satisfies Record<string, Own>;
