import type { Asks } from '../asks';
import type { people } from '../people/id';

export const asks: Asks<typeof people> = {
  people: {
    'Ayu Paramita': {
      meal: 'Sayur lodeh dan tempe bacem, dimakan di teras sambil menunggu kain. Jariku biru, jadi tempenya ikut berseni.',
      rising:
        'Bangun sebelum subuh, waktu burung masih latihan suara. Tidurku jam sepuluh, kecuali ada garis yang belum mau selesai.',
      likes:
        'Waktu pemesan melihat kainnya dan mengenali ceritanya sendiri. Biasanya diam dulu, lalu pegang ujungnya.',
      hardest:
        'Leher, setelah empat jam menunduk. Dan orang yang menawar separuh harga sambil bilang "cuma gambar, kan".',
      began:
        'Dua belas tahun sejak canting pertama. Modal awalku pesangon bank, kompor kecil, dan Ibu yang pura-pura tidak khawatir.',
      soon: 'Mau ke Imogiri mencari kulit kayu untuk warna cokelat. Sekalian duduk lama di bawah pohonnya, itu bagian utamanya.',
      feast: 'Di nikahan sepupu. Aku menari pelan di pojok, lalu pengantinnya ikut, lalu kateringnya juga.',
      big: 'Kelihatannya ringan, tapi kalau basah beratnya seperti dua ember. Umurnya lebih tua dari kariernya.',
      many: 'Dulu di bank aku menghitung semuanya sampai rupiah terakhir. Sekarang kujawab: cukup untuk memenuhi jemuran.',
      team: 'Ada tiga ibu kampung yang membantu mencanting. Gosipnya halus, garisnya lebih halus lagi.',
      regret:
        'Menyimpan kertas coretan itu terlalu lama di laci kantor. Enam tahun dia menunggu, tanpa mengeluh.',
      fear: 'Awan hitam saat jemuran penuh. Pernah aku lari menyelamatkan kain dan meninggalkan sandal, tamu, dan kompor menyala.',
      first:
        'Kain pertamaku lebih banyak tetesannya daripada gambarnya. Ibu memakainya ke pasar, dan bilang itu motif hujan.',
      earn: 'Tidak sebesar gaji bank, tapi tidak ada rapat hari Senin. Beras aman, dan pewarnanya juga.',
      there:
        'Teduh, angin pelan, kain bergerak seperti sedang mengobrol. Tetangga lewat selalu mampir, katanya cuma sebentar.',
      speaks:
        'Jawa halus dengan Ibu, Indonesia dengan pelanggan, kutilang dengan yang di pohon. "Monggo pinarak", artinya silakan duduk.',
      proud:
        'Seorang nenek minta dibuatkan motif dari surat suaminya. Waktu kainnya jadi, beliau membacanya dengan jari.',
      mishap:
        'Aku pernah menyetrika kain pesanan sambil menirukan burung. Burungnya menjawab, kainnya berlubang.',
      misses:
        'Almarhum Bapak, yang selalu menyiram halaman jam empat sore. Kalau tanahnya basah, rasanya beliau baru lewat.',
      free: 'Bersepeda ke sawah, menggambar kerbau, dan mendengarkan burung. Kerbaunya paling sabar jadi model.',
      hears: 'Waldjinah di radio kecil, dan buku Umar Kayam yang ada noda indigonya di halaman empat puluh.',
      sweet: 'Wajik dan jadah, yang masih hangat. Kubeli untuk tamu, lalu kudoakan tamunya tidak datang.',
      rich: 'Kubangun rumah pewarna dengan atap kaca, supaya hujan boleh turun sesukanya. Sisanya untuk pensiun ibu-ibu canting.',
      learn: 'Menenun. Di batik aku menutupi kain, kali ini aku mau tahu bagaimana dia lahir.',
      habit:
        'Selalu ada pensil di sanggulku. Pernah kupakai ke resepsi, dan ada yang menanyakan beli di mana.',
      start:
        'Selembar kain kecil, canting murah, dan izin untuk menetes di mana-mana. Kompornya jangan dekat gorden.',
      believes:
        'Aku percaya ada kain yang memilih pemiliknya. Pernah tiga orang batal beli, dan yang keempat menangis.',
      younger:
        'Anak pendiam yang buku tulisnya penuh sulur. Bapak ingin aku jadi pegawai, dan enam tahun itu kuberikan untuk beliau.',
      others: 'Katanya halus tapi susah dibantah. Suamiku menambahkan: juga susah dibedakan dari burung.',
      busy: 'Pesanan antre panjang, tapi lilin tidak bisa disuruh cepat. Jadi aku ikut dia saja, pelan.',
    },
    'Rara Siregar': {
      meal: 'Ikan bakar sambal dabu-dabu, dimakan pakai tangan yang masih keriput kena air. Nambah dua kali, jangan bilang Mama.',
      rising:
        'Jam lima, dibangunin ombak sama Kerupuk. Jam sembilan malam udah tepar, mukaku masih bau tabir surya.',
      likes:
        'Muka orang pas pertama kali napas di bawah air. Matanya gede banget, sampai maskernya kelihatan sempit.',
      hardest:
        'Ngangkat tabung pas matahari lagi galak. Sama tamu yang udah dibilangin jangan pegang, terus megang.',
      began:
        'Delapan tahun mandu. Padahal dulu lihat bak mandi penuh aja aku mundur. Pak Yunus yang nggak mau nyerah.',
      soon: 'Jadwalku ngikut arus. Kalau airnya tenang, aku nyebur. Kalau nggak, aku tidur siang kayak profesional.',
      feast:
        'Di nikahan anak Pak Yunus, joget yospan sampai pasirnya rata. Sepatuku hilang satu, kerang dapat dua.',
      big: 'Di darat kelihatan gede, di laut jadi imut. Beratnya sih kerasa banget pas harus diangkat sendiri.',
      many: 'Wah, lebih dari jari tangan sama jari kaki, dan aku belum pinjam jari Pak Yunus.',
      team: 'Ada kapten perahu, dua pemandu lain, sama Kerupuk bagian moral. Tamunya ganti tiap minggu, nangisnya sama pas pulang.',
      regret: 'Dua puluh lima tahun nggak nyebur. Makanya sekarang kugantiin, dicicil tiap hari.',
      fear: 'Arus bawah yang tiba-tiba narik. Aku pernah kebawa jauh, pegang pelampung, nyanyi lagu Batak sampai dijemput.',
      first:
        'Aku nangis di dalam masker. Ternyata kalau maskernya penuh air mata, cara buangnya sama kayak air laut.',
      earn: 'Musim ramai lumayan, musim angin makan ikan. Ya musim ramai juga makan ikan, sih.',
      there:
        'Terik, air sebening kaca, ada burung nyolong ikan di dermaga. Orang sini nyapa dari perahu, kencang banget.',
      speaks:
        'Batak, Indonesia, Inggris, sama bahasa isyarat penyelam. "Horas!" di darat, jempol di bawah air artinya naik.',
      proud:
        'Ada bapak yang trauma tsunami, akhirnya mau rendam kaki. Terus lutut. Terus dia ketawa. Aku pura-pura masker bocor.',
      mishap: 'Udah siap, udah gaya, mundur dari perahu, byur. Tabungnya ketinggalan di atas.',
      misses: 'Arsik masakan Mama, sama suara Mama ngomel soal arsik. Lewat telepon cuma dapat yang kedua.',
      free: 'Main voli pantai sama anak kampung, terus kalah. Sama ngajarin Kerupuk naik perahu, dia tim darat banget.',
      hears: 'Viky Sianipar buat pagi, sama komik lama yang halamannya lengket kena garam.',
      sweet: 'Mi instan di pantai, malam-malam, pas udah sikat gigi. Sikat giginya jadi percobaan pertama.',
      rich: 'Perahu ambulans buat pulau-pulau, kolam dangkal buat yang takut air, sama gudang kerupuk. Udah kurinci.',
      learn: 'Naik gunung. Aku jago turun ke bawah, sekarang pengin tahu rasanya ke arah sebaliknya.',
      habit:
        'Ngitung orang terus. Di perahu, di warung, di kondangan. Kalau kurang satu, aku yang panik pelan-pelan.',
      start:
        'Mulai dari kolam dangkal, ambil kursus yang resmi, dan jujur kalau takut. Yang ngaku takut biasanya paling aman.',
      believes:
        'Percaya, dikit. Sebelum nyebur aku permisi dulu sama laut. Belum pernah dijawab, belum pernah ditolak juga.',
      younger:
        'Anak yang selalu izin sakit pas pelajaran renang. Bapak pengin aku jadi notaris, di tempat yang kering.',
      others: 'Katanya aku cerewet di darat, kalem di air. Makanya ada yang minta aku tinggal di air aja.',
      busy: 'Dua trip sehari, rambut belum kering dari Selasa. Capek sih, tapi capeknya asin-asin enak.',
    },
    'Bu Ratna Wijaya': {
      meal: 'Ikan teri sambal dan daun ubi tumbuk. Makannya berdiri, karena begitu saya duduk pasti ada yang panggil.',
      rising:
        'Jam setengah empat, mendahului ayam. Jam delapan malam saya sudah tidur, televisinya saja yang masih kerja.',
      likes: 'Orang masuk dengan muka kusut, keluar dengan muka biasa. Modalnya cuma kopi dan telinga.',
      hardest:
        'Lutut, kalau sudah sore. Sama orang yang duduk empat jam, pesannya air putih, komentarnya banyak.',
      began:
        'Sudah tiga puluh satu tahun. Awalnya satu termos di pinggir pasar, dan anak bungsu tidur di kardus gula.',
      soon: 'Pagi buka seperti biasa. Kalau sempat, saya ke salon, sudah saya janjikan ke rambut sejak Lebaran.',
      feast: 'Waktu cucu sunatan, saya poco-poco paling depan. Yang muda duluan minta duduk.',
      big: 'Kecil saja, tapi kalau hujan entah kenapa satu pasar bisa masuk. Umurnya sudah boleh pensiun, dia menolak.',
      many: 'Kalau di bon tertulis, saya hafal. Kalau tidak, ya pokoknya banyak, dan masih kurang kalau hari Minggu.',
      team: 'Ada si Butet yang cuci gelas sambil nyanyi, ada si Bapak di kasir. Pelanggan pun sering saya suruh angkat piring.',
      regret: 'Dulu terlalu malu menaikkan harga. Lima tahun saya menjual kopi, untungnya cuma terima kasih.',
      fear: 'Kompor bocor. Pernah apinya naik, semua lari, saya lempar kain basah. Habis itu saya duduk, minum kopi orang.',
      first:
        'Kopi pertama saya asin, salah ambil toples. Orangnya habiskan juga. Sekarang dia langganan kursi dekat jendela.',
      earn: 'Cukup menyekolahkan tiga anak sampai wisuda. Kaya tidak, tapi utang orang di buku saya sudah tebal.',
      there: 'Panas, becak motor lewat, orang tawar-menawar seperti mau perang. Habis itu makan bersama.',
      speaks:
        'Indonesia, Melayu, Hokkien pasar, dan Batak kalau perlu tegas. "Horas, duduk!" Semua orang paham.',
      proud:
        'Anak yang dulu numpang belajar di meja pojok, karena rumahnya gelap, sekarang jadi hakim. Kopinya tetap bayar.',
      mishap:
        'Saya pernah marahi orang yang duduk di kursi langganan. Ternyata itu langganannya, baru cukur kumis.',
      misses:
        'Emak saya, yang mencicip kuah sambil memejamkan mata. Kalau sambal saya pas, saya juga terpejam sendiri.',
      free: 'Menyiram cabai di pot, arisan, dan mengobrol. Setelah seharian mengobrol, ya perlu istirahat, jadi mengobrol di rumah.',
      hears: 'P. Ramlee dari radio dekat termos, dan sinetron sore yang saya marahi satu warung.',
      sweet: 'Durian. Dokter bilang jangan, si Bapak bilang sedikit, penjualnya bilang ini yang terakhir.',
      rich: 'Kursi baru, kompor baru, dan umrah ramai-ramai dengan tukang parkir. Sisanya untuk lutut.',
      learn: 'Naik sepeda motor. Umur segini baru mau, tapi jalan ke pasar makin hari makin jauh.',
      habit:
        'Serbet di bahu, ke mana pun. Pernah terbawa ke pesta kawin, dan saya malah melap meja pengantin.',
      start:
        'Bangun pagi, tangan ringan, dan tahan dengar keluhan. Coba dulu di teras, undang tetangga yang paling cerewet.',
      believes:
        'Rezeki sudah ada alamatnya, saya cuma rajin membuka pintu. Hantu saya tidak urus, dia tidak pernah pesan.',
      younger:
        'Ribut, ranking tengah, juara menawar jajanan. Bapak mau saya jadi guru. Sekarang muridnya duduk minum kopi.',
      others: 'Mulutnya pedas, gorengannya dermawan. Begitu kata meja tiga, dan saya tidak dengar.',
      busy: 'Dari subuh belum duduk, ini baru menyandar. Tapi ramai itu obat, yang bikin sakit itu sepi.',
    },
    'Bagas Pratama': {
      meal: 'Mi rebus. Untuk keseimbangan gizi, bungkusnya warna hijau.',
      rising:
        'Tergantung sif. Kalau jaga malam, aku tidur jam tujuh pagi, sesudah serah terima dan satu pisang.',
      likes: 'Saat data tiga alat sepakat. Jarang terjadi, bahkan di keluargaku.',
      hardest: 'Membangunkan orang sekampung pada jam dua pagi dan berharap aku salah. Berikutnya, baterai.',
      began:
        'Sebelas tahun di pos. Kelas empat SD aku sudah mencatat asap dari jendela, sampai guruku ikut melihat keluar.',
      soon: 'Turun ke Muntilan, membetulkan atap Nenek, lalu naik lagi. Risiko terbesarnya kekenyangan.',
      feast:
        'Ulang tahunku jatuh saat jaga malam. Rekan menancapkan lilin di mi. Status siaga selama tiga detik.',
      big: 'Sudah diukur tiga kali, hasilnya tiga. Rata-ratanya: lumayan.',
      many: 'Ada tabelnya. Tabelnya di komputer yang sedang diperbarui sejak pagi, jadi sementara: banyak, plus minus dua.',
      team: 'Dua rekan, satu tokek, satu gunung. Yang terakhir itu atasan langsung.',
      regret:
        'Pernah kuhapus rekaman yang kukira bising. Itu getaran terbaik tahun itu. Sekarang kusimpan semua, termasuk bising.',
      fear: 'Tahun itu awan panasnya berbelok ke arah pos. Kami turun dengan tenang, kecepatannya saja yang tidak tenang.',
      first: 'Aku begitu gugup, sampai melaporkan awan biasa sebagai asap. Komandanku menjawab: indah, ya.',
      earn: 'Gaji negara, cukup untuk cicilan dan stok mi. Bahaya tidak dibayar per derajat, sudah kutanyakan.',
      there:
        'Kabut setengah, dingin, ada bau belerang tipis. Warga lewat bawa rumput, menanyakan gunungnya dulu, baru aku.',
      speaks:
        'Jawa, Indonesia, Inggris untuk jurnal. "Sugeng enjing, Mbah", itu untuk Merapi. Beliau tidak pernah membalas, dan itu bagus.',
      proud:
        'Satu dusun turun tepat waktu, lengkap dengan kambingnya. Besoknya mereka mengeluh tidurnya kurang. Keluhan terindah.',
      mishap:
        'Aku memberi keterangan ke televisi dengan serius, dua belas menit. Ada mi di kerahku. Sebelas menit.',
      misses:
        'Kakek, yang bisa menebak hujan dari bau tanah. Alatku lebih mahal, tebakannya lebih sering benar.',
      free: 'Mendaki gunung lain, supaya Merapi tidak merasa diawasi terus. Kadang main catur lawan komputer, kami sama-sama dingin.',
      hears:
        'Didi Kempot saat jaga malam. Film bencana juga kutonton, dengan buku catatan untuk kesalahannya.',
      sweet: 'Kerupuk. Bunyinya mengganggu sensor, jadi kuemut dulu. Ini prosedur resmi buatanku.',
      rich: 'Sirene baru untuk semua dusun, jalan evakuasi yang mulus, dan panci anti lengket. Anggarannya sudah kususun.',
      learn: 'Bikin roti. Ada tekanan, gas, dan retakan di permukaan. Aku merasa sudah separuh jalan.',
      habit: 'Mengetuk barometer sebelum keluar. Juga barometer orang lain, kalau sedang bertamu.',
      start:
        'Suka alam, tahan sepi, dan rajin mencatat yang membosankan. Di rumah bisa mulai dari panci dan tutupnya.',
      believes: 'Aku percaya data. Tapi sesajen Nenek di pagar tidak pernah kupindahkan. Itu juga data.',
      younger:
        'Kantongku penuh batu, seragamku sobek karenanya. Ibu ingin aku jadi pegawai bank. Bank juga menyimpan tekanan.',
      others: 'Katanya aku tidak pernah bercanda. Padahal barusan juga bercanda.',
      busy: 'Tingkat kesibukan: normal. Tingkat kantuk: waspada. Belum perlu evakuasi.',
    },
    'Fajar Nugroho': {
      meal: 'Seblak depan kampus, level tiga. Mulutku baru bisa ngomong lagi setengah jam kemudian.',
      rising:
        'Kalau habis manggung, jam sepuluh. Kalau ada bimbingan, jam enam, dengan mata yang belum sepakat.',
      likes:
        'Pas orang tua di kampung dengerin suaranya sendiri dari rekaman, terus senyum malu. Aku nggak pernah bosen.',
      hardest: 'Nulis bab pembahasan. Lagu sedih aja tiga menit kelar, ini udah tiga bulan.',
      began:
        'SMP dapat gitar bekas dari Om, senarnya tinggal empat. Soal bahasa mulainya pas kuliah, gara-gara satu lagu yang nggak kupaham.',
      soon: 'Revisi tesis, latihan, terus naik kereta ke mana gitu sambil bawa perekam. Urutannya sih sering kebalik.',
      feast:
        'Pas ultah kemarin, anak-anak band nyanyi selamat ulang tahun di tiga nada berbeda. Kuenya yang paling kompak.',
      big: 'Sedang aja, tapi kalau dibawa naik angkot langsung kerasa gede. Harganya setara tiga bulan makan telur.',
      many: 'Kalau yang di hard disk, kehitung. Kalau yang kececer di kos, itu udah di luar kemampuan penelitian.',
      team: 'Band ada empat orang, yang on time satu, itu pun metronom. Dosen pembimbingku baik, cuma tintanya merah terus.',
      regret: 'Dulu nggak sempat ngerekam nenekku nyanyi. Makanya sekarang aku ngerekam nenek semua orang.',
      fear: 'Panggung yang sepi pas jeda lagu. Sama perahu kecil pas ombak gede, gitarnya kupakein pelampung duluan.',
      first:
        'Tanganku dingin banget, kuncinya kepeleset semua. Ada satu orang tepuk tangan. Tukang parkirnya, dan dia tulus.',
      earn: 'Honor kafe plus makan malam gratis, beasiswa buat kos. Kaya sih enggak, tapi kenyang di hari Jumat.',
      there:
        'Adem, gerimis dikit, ada tukang bandros lewat. Orang sini bilang "mangga" sambil senyum, bikin betah.',
      speaks:
        'Jawa ngapak dari rumah, Sunda dari warung, sisanya dari penelitian. "Hatur nuhun", itu yang paling sering kupakai, soalnya sering ditraktir.',
      proud: 'Satu kampung di Alor muter rekamanku di acara nikahan. Anak-anaknya hafal lagi lagu kakeknya.',
      mishap:
        'Nyanyi penuh perasaan, mata merem, dua bait. Pas melek, mikrofonnya udah dipindahin ke MC dari tadi.',
      misses:
        'Mendoan Purwokerto jam empat sore, sama Bapak yang main harmonika fals di teras. Falsnya itu yang kangenin.',
      free: 'Futsal sampai kalah, nonton film sendirian, sama bongkar pasar loak nyari kaset. Pulangnya selalu bawa debu.',
      hears:
        'Iwan Fals kalau di jalan, Payung Teduh kalau hujan. Bukunya kamus, serius, aku baca kamus dari depan.',
      sweet: 'Cireng panas. Jariku pernah melepuh, besoknya manggung pakai plester, orang kira gaya.',
      rich: 'Studio keliling naik perahu, mampir ke pulau-pulau. Terus lunasin utang di warteg, biar Ibunya percaya aku sarjana.',
      learn: 'Sasando. Senarnya banyak, bentuknya kayak kipas, dan aku belum tahu duduknya gimana.',
      habit:
        'Pick gitar di semua kantong. Pernah kepakai buat buka kaleng, buat ganjal meja, sama buat bayar parkir, ditolak.',
      start:
        'Gitar pinjaman, tiga lagu gampang, dan teman kos yang sabar. Yang terakhir paling susah dicari.',
      believes:
        'Percaya lagu bisa nemuin orangnya. Kalau hantu, di kosku ada yang suka metik senar malam-malam, tapi nadanya bagus.',
      younger:
        'Duduk belakang, ngetuk meja terus sampai meja dipindah. Bapak pengin aku jadi guru juga. Ya muter, tapi ke situ arahnya.',
      others: 'Katanya aku pendengar yang baik. Atau mereka nggak sadar alat rekamku nyala.',
      busy: 'Tesis numpuk, latihan numpuk, cucian juga ikut-ikutan. Tapi dua lagu sih masih sempat.',
    },
    'Daeng Hasan': {
      meal: 'Pallumara, dimasak istri saya dengan asam yang berani. Kepalanya untuk saya, sebab di situ pikirannya.',
      rising: 'Saya bangun bersama azan dan burung camar. Tidur setelah isya, dengan bau kayu di bantal.',
      likes: 'Bunyi air pertama di lambung kapal. Setahun bekerja, dan dia menjawab dengan satu kecipak.',
      hardest: 'Melepasnya pergi. Palu itu ringan, yang berat itu melambai.',
      began:
        'Ayah saya yang menaruh pahat di tangan saya. Enam puluh tahun lewat, pahatnya sudah pendek, saya juga.',
      soon: 'Saya akan melihat laut dulu, baru memutuskan. Kakek saya begitu, dan beliau tidak pernah terlambat.',
      feast:
        'Waktu peluncuran terakhir, satu kampung makan bersama sampai malam. Saya menari tiga langkah, lalu lutut minta dongeng.',
      big: 'Waktu masih di darat, dia kelihatan seperti gunung. Setelah sampai di tengah laut, dia cuma sebutir beras. Dua-duanya benar.',
      many: 'Saya menandainya dengan goresan di tiang rumah. Tiangnya sudah diganti sekali, jadi tambahkan satu tiang.',
      team: 'Ada dua belas tukang dan satu kopi yang berkeliling. Yang paling muda paling cepat, yang paling tua paling jarang mengulang.',
      regret:
        'Saya pernah menamatkan sebuah dongeng terlalu cepat. Anak yang mendengarnya langsung tidur, dan saya yang terjaga.',
      fear: 'Waktu muda, perahu saya terbalik pada malam tanpa bulan. Saya memeluk papan buatan Ayah sampai pagi. Sejak itu saya memilih kayu baik-baik.',
      first:
        'Perahu pertama saya hanya bisa berputar. Ayah menontonnya lama, lalu berkata: bagus, dia tidak akan tersesat jauh.',
      earn: 'Uangnya datang seperti pasang, besar dan jarang. Istri saya pandai menyimpan air untuk waktu surut.',
      there:
        'Langit rendah, pasir hangat, dan anak-anak mengejar kepiting. Orang sini bertanya kabar, lalu sungguh menunggu jawabannya.',
      speaks:
        'Konjo di rumah, Bugis di pelabuhan, Indonesia untuk tamu. "Salama\'ki", selamatlah kita, itu kata sebelum layar naik.',
      proud:
        'Sebuah kapal saya pulang setelah badai besar, tiangnya patah, orangnya lengkap. Saya mengelusnya seperti kuda.',
      mishap:
        'Saya pernah membangun perahu kecil di dalam rumah. Bagus sekali. Dindingnya terpaksa ikut pergi ke laut.',
      misses:
        'Ayah saya, pada waktu tali diregangkan. Ujung yang satu saya pegang, ujung yang lain masih terasa ada yang menarik.',
      free: 'Domino di bawah pohon ketapang, dan memancing tanpa umpan. Kadang yang dicari memang bukan ikan.',
      hears: 'Lagu "Anging Mammiri" dari radio tetangga, dan suara ombak, yang ceritanya belum pernah sama.',
      sweet:
        'Barongko yang dingin. Cucu saya menyembunyikannya di atas lemari, lupa bahwa kakeknya pembuat tiang.',
      rich: 'Ada nelayan menemukan peti emas, lalu membeli laut yang tenang. Tidak ada yang menjual. Saya beli kayu saja.',
      learn: 'Menulis dongeng di komputer cucu. Saya baru bisa satu huruf, tetapi panjang sekali.',
      habit:
        'Mengetuk meja, pintu, kadang kepala cucu, untuk mendengar isinya. Yang paling nyaring biasanya meja.',
      start:
        'Duduklah dekat orang yang bekerja, dan sapulah serutannya setahun. Tangan belajar dari mata, mata belajar dari sapu.',
      believes:
        'Nenek saya berkata, setiap kapal punya pusar, dan di situ nyawanya. Saya masih membuatkan pusarnya, dengan doa.',
      younger:
        'Guru mencari saya di kelas, saya ada di pantai. Ibu ingin saya mengaji sampai jauh. Kapal saya yang sampai jauh.',
      others: 'Katanya kalau bertanya jam kepada saya, dapatnya riwayat matahari. Mereka tetap bertanya.',
      busy: 'Kayu menunggu, air menunggu, saya pun duduk menunggu keduanya. Punggung pegal, tetapi ceritanya masih segar.',
    },
    'Nadia Larasati': {
      meal: 'Nasi, mi, sama sambal terong, porsinya buat sekampung. Bu Inun cuma geleng-geleng, terus nambah.',
      rising:
        'Jam empat, sebelum orangutannya melek. Jam delapan malam aku udah meringkuk di kelambu, jangkriknya yang lembur.',
      likes:
        'Pas bayi orangutan pertama kali berani lepas dari ibunya. Cuma dua jengkal, tapi aku yang deg-degan.',
      hardest: 'Lumpur setinggi lutut, sambil lihat ke atas terus. Leherku umurnya udah lima puluh.',
      began:
        'Kelas dua SD aku nangis di kebun binatang, soalnya orangutannya kelihatan bosan. Ke hutan baru tiga tahun, tapi janjinya dari situ.',
      soon: 'Ngikutin sarang lagi dari subuh. Terus kalau listrik nyala, aku mau nyelesain bab komik yang ada adegan duriannya.',
      feast:
        'Ultahku di kamp, kuenya dari singkong, lilinnya senter. Kami joget pelan-pelan banget, biar yang di pohon nggak kebangun.',
      big: 'Hm, kira-kira segede orangutan jantan yang lagi duduk. Beratnya juga segitu kalau kehujanan.',
      many: 'Aku nyatet pakai turus, terus turusnya kena hujan. Yang masih kebaca sih banyak.',
      team: 'Ada Pak Udin yang hafal semua pohon, Bu Inun, sama dua asisten. Krayon juga merasa staf, absennya paling bagus.',
      regret:
        'Nggak bawa kaus kaki lebih banyak. Yang lain nggak ada. Eh, sama pernah nolak durian pertama, bodoh banget.',
      fear: 'Beruang madu, pas lagi jongkok. Kami sama-sama kaget, sama-sama minta maaf, terus pergi ke arah berbeda.',
      first: 'Baru sepuluh menit di hutan, aku dikencingin dari atas. Kata Pak Udin, itu artinya diterima.',
      earn: 'Dari beasiswa, pas-pasan, tapi di hutan mau jajan apa. Paling habis buat pensil, soalnya ada yang nyolong.',
      there:
        'Lembap, hijau semua, owa lagi nyanyi. Sinar mataharinya turun dikit-dikit, kayak disaring Bu Inun.',
      speaks:
        'Jawa, Indonesia, Inggris, sama Dayak dikit. Bahasa orangutan baru satu, monyongin bibir, artinya "jangan dekat-dekat".',
      proud:
        'Satu orangutan yang dulu yatim, sekarang bikin sarang sendiri. Miring banget. Aku nangis sambil nyatet kemiringannya.',
      mishap:
        'Tiga jam aku bisik-bisik ngamatin bulu cokelat di atas pohon. Ternyata itu jaketku sendiri, yang hilang minggu lalu.',
      misses:
        'Lumpia Semarang, sama Mama yang manggil makan dari ujung gang. Di sini yang manggil cuma rangkong.',
      free: 'Gambar komik, mandi di sungai, sama main kartu di kamp. Taruhannya kerupuk, jadi serius.',
      hears:
        'Lagu "Totoro" kalau sinyal lagi baik hati. Terus Tulus, pelan banget, satu earphone dibagi dua.',
      sweet: 'Susu kental manis, langsung dari kalengnya. Sst, Krayon udah tahu, jangan sampai Bu Inun juga.',
      rich: 'Kubeli hutannya, terus kubiarin aja, nggak kuapa-apain. Sama mesin pengering kaus kaki.',
      learn: 'Main angklung. Satu orang satu nada, terus nunggu giliran. Nunggu kan keahlianku.',
      habit:
        'Bisik-bisik di mana aja. Di kasir, di bank, di telepon. Orang jadi ikut bisik-bisik, padahal cuma bayar listrik.',
      start:
        'Sepatu bagus, sabar banyak, jijiknya ditinggal di rumah. Latihan dulu ngamatin kucing setengah jam tanpa manggil dia.',
      believes: 'Kata Pak Udin hutan ada penunggunya, jadi aku selalu permisi. Sopan kan nggak butuh bukti.',
      younger:
        'Anak yang bawa pulang kodok di kotak bekal. Papa pengin aku jadi akuntan. Sekarang aku ngitung juga, sarang.',
      others:
        'Katanya aku kayak perpustakaan yang bisa ketawa. Adikku bilang aku bau asap. Dua-duanya ada buktinya.',
      busy: 'Data numpuk, kaki pegal, laptop sisa tiga persen. Tapi duduk di akar gini, capeknya turun sendiri.',
    },
    'Opa Jonathan Tuhumury': {
      meal: 'Ikan kuah kuning dan kasbi rebus, sambil mendengar Oma Mina mengkritik acara semalam. Bumbunya pas, kritiknya juga.',
      rising:
        'Saya bangun jam lima lewat lima, jam saya bilang tepat. Tidurnya sesudah lagu terakhir, dan lagu terakhir itu sering tiga.',
      likes:
        'Lampu merah kecil yang menyala. Seketika kamar sempit ini sebesar lautan, dan saya tidak sendirian.',
      hardest:
        'Membaca berita duka orang yang dulu rajin meminta lagu. Saya putarkan lagunya, dan saya diam sampai habis.',
      began:
        'Umur delapan belas saya datang memperbaiki kipas angin studio. Penyiarnya sakit perut. Enam puluh dua tahun kemudian, kipasnya masih rusak.',
      soon: 'Malam nanti siaran, Minggu ke gereja, sesudahnya tidur siang dengan khidmat. Acaranya padat, temponya lambat.',
      feast:
        'Waktu saya delapan puluh, satu kampung berdansa katreji. Saya dan Oma Mina bertahan empat lagu, yang kelima kami lambaikan tangan.',
      big: 'Sudah berumur, berat, dan perlu ditepuk sedikit supaya mau bekerja. Saya bicara tentang dia, bukan tentang saya.',
      many: 'Saya pernah menghitungnya, pendengar setia, tetapi di tengah jalan ada lagu bagus. Terpaksa mulai lagi dari satu.',
      team: 'Ada Yopi, teknisi muda yang tidak pernah bicara, dan nuri yang tidak pernah diam. Saya di antaranya.',
      regret:
        'Saya pernah memotong sebuah lagu demi iklan kecap. Penyanyinya mendengar. Sudah saya putar utuh seratus kali sejak itu.',
      fear: 'Sunyi di udara, lebih dari tiga detik. Waktu gempa pun saya tetap bicara, pelan, dari bawah meja.',
      first:
        'Saya menyapa "selamat pagi" pada jam tujuh malam. Seorang pendengar menelepon: tidak apa-apa, di sini juga baru bangun.',
      earn: 'Honornya cukup untuk kopi dan jarum. Tetapi orang mengirim ikan, pisang, pernah juga seekor ayam, yang lalu ikut siaran.',
      there:
        'Angin laut yang lembut, lampu kapal satu-satu, dan orang bernyanyi di teras seberang. Fals sedikit, hangat sekali.',
      speaks:
        'Melayu Ambon, Indonesia, dan Belanda dari piringan tua. "Dangke banya", artinya terima kasih banyak, dan itu penutup siaran saya.',
      proud:
        'Sepasang suami istri bertemu karena dua-duanya meminta lagu yang sama. Anaknya diberi nama sesuai judulnya.',
      mishap:
        'Mikrofon saya kira sudah mati. Lima belas menit seluruh Ambon mendengar saya membujuk nuri supaya mau mandi.',
      misses:
        'Sahabat saya Buce, pemain gitar Hawaii. Setiap Kamis saya putar rekamannya, dan kursi studio yang satu itu saya hadapkan ke mikrofon.',
      free: 'Berjalan pelan di pantai, menambal jala milik tetangga, dan bermain catur dengan Yopi, yang menang tanpa suara.',
      hears:
        'Broery Pesolima, kalau bulan sedang bagus. Buku saya Alkitab tua dan kumpulan pantun, dua-duanya sudah hafal jalan ke pangkuan saya.',
      sweet: 'Kenari yang dibalut gula merah. Bunyinya renyah, jadi saya hanya berani saat lagunya keras.',
      rich: 'Pemancar yang sampai ke pulau paling ujung, dan radio kecil untuk setiap perahu. Untuk Oma Mina, tombol volume baru.',
      learn: 'Bermain ukulele. Jari saya besar, senarnya rapat, jadi setiap kunci terdengar ramai.',
      habit:
        'Berdeham dua kali sebelum bicara, di rumah pun begitu. Oma Mina sudah menjawab pada dehaman pertama.',
      start:
        'Telinga dulu, baru suara. Bacalah keras-keras satu halaman setiap hari, untuk satu orang, atau satu burung.',
      believes:
        'Saya percaya Tuhan, dan bahwa Dia menyukai musik. Lagu yang tepat terlalu sering datang pada saat yang tepat.',
      younger:
        'Saya anak yang dihukum berdiri di luar, lalu menyiarkan pelajaran kepada yang lewat. Ayah ingin saya menjadi pendeta. Mimbarnya beda sedikit.',
      others:
        'Katanya suara saya beledu, dan jam saya bohong. Untuk yang kedua, saya minta waktu lima menit.',
      busy: 'Malam ini lengang, pendengar setia. Tulang agak lelah, suara masih mau berjalan jauh.',
    },
  },
  anybody: {
    meal: [
      'Nasi hangat, telur ceplok, kecap. Sederhana, tapi piringnya bersih sampai mengilap.',
      'Lauk kemarin yang digoreng lagi. Makin lama makin bijaksana rasanya.',
      'Gorengan lima, cabainya enam. Yang keenam itu kesalahan.',
      'Mi rebus pakai sayur, supaya bisa disebut makan sehat.',
      'Bakso. Gerobaknya lewat sambil dipukul-pukul, dan itu bukan suara yang bisa dilawan.',
    ],
    rising: [
      'Bangun bareng ayam tetangga. Ayamnya yang semangat, {aku|saya} cuma ikut.',
      'Tidurnya pulas sampai alarm menyerah duluan.',
      'Niatnya tidur jam sepuluh. Jam satu masih memeriksa apakah niatnya sudah tidur.',
      'Pagi itu pelan-pelan: duduk dulu, melamun dulu, baru ingat nama sendiri.',
      'Mata bangun jam lima, badannya menyusul naik angkot berikutnya.',
    ],
    likes: [
      'Waktu orang bilang "lho, sudah jadi?". {Aku|Saya} mengangguk, seolah dari tadi santai.',
      'Ketemu macam-macam orang. Ada yang aneh, dan biasanya yang aneh itu bawa makanan.',
      'Selalu ada yang bisa dipelajari, terutama dari yang tadi salah.',
      'Lihat muka orang jadi lega. Rasanya seperti minum es teh siang-siang.',
      'Tidak sempat bosan. Bosan pernah datang, tapi disuruh bantu, lalu dia pulang.',
    ],
    hardest: [
      'Kalimat "sekalian, ya". Dari situlah semua lembur lahir.',
      'Tetap sabar sama orang yang bertanya, lalu menjawab sendiri, lalu marah.',
      'Jam dua siang, habis makan. Kelopak mata mendadak seberat pintu.',
      'Menolak dengan halus. Saking halusnya, dikira setuju.',
      'Laporan. Kerjanya sebentar, menceritakan bahwa sudah kerja itu yang lama.',
    ],
    began: [
      'Awalnya cuma disuruh gantiin sehari. Yang digantikan belum balik sampai sekarang.',
      'Sudah lumayan lama, sampai yang dulu mengajari sekarang balik bertanya.',
      'Ikut-ikutan teman. Temannya sudah berhenti, {aku|saya} keterusan.',
      'Belajar dari melihat, mencoba, lalu pura-pura memang begitu maksudnya.',
      'Dulu tidak kepikiran sama sekali. Jalannya saja yang belok, dan pemandangannya bagus.',
    ],
    soon: [
      'Rebahan dengan sungguh-sungguh. Kalau ada waktu sisa, rebahan tambahan.',
      'Cari angin, cari makan, dan kalau beruntung ketemu dua-duanya di satu tempat.',
      'Beres-beres lemari. Rencana ini sudah tiga tahun dan selalu berhasil ditunda.',
      'Belum ada jadwal, jadi siapa yang mengajak duluan, dia yang menang.',
      'Jalan santai pagi-pagi, lalu sarapan yang membatalkan jalan santainya.',
    ],
    feast: [
      'Belum lama, di hajatan. Cuma mau salaman, tahu-tahu sudah di panggung pegang mik.',
      'Ulang tahun cukup mi panjang umur dan telur merah, lalu tidur cepat dengan bahagia.',
      'Joget satu lagu. Besoknya pinggang minta penjelasan.',
      'Jarang keluar malam, tapi kalau ada prasmanan, bisa dirundingkan.',
      'Waktu itu pamit jam sembilan. Pamitnya sampai jam dua belas.',
    ],
    big: [
      'Sedang kalau dilihat, besar kalau harus dipindahkan.',
      'Di foto tampak gagah. Aslinya juga, asal jangan dari samping.',
      'Umurnya sudah bikin orang bilang "masih jalan, ya?". Masih, tapi ada batuknya.',
      'Kira-kira sebesar harapan waktu membelinya, dikurangi sedikit.',
      'Harganya dulu bikin diam seminggu. Sekarang sudah dimaafkan.',
    ],
    many: [
      'Tiap dihitung hasilnya beda, jadi {aku|saya} ambil angka yang paling sopan.',
      'Banyak, tapi kalau dicari satu pun tidak ketemu.',
      'Segenggam, sekantong, dan sedikit lagi di belakang pintu.',
      'Cukup banyak untuk ditegur, belum cukup banyak untuk diliput.',
      'Kalau ditanya keluarga, dua. Kalau jujur, ya tidak dua.',
    ],
    team: [
      'Ada yang rajin, ada yang lucu, ada yang selalu baru datang pas makanan datang. Lengkap.',
      'Kadang cuma ditemani kipas angin. Dia setuju terus, sambil geleng-geleng.',
      'Orang-orangnya enak. Ributnya lima menit, makannya dua jam.',
      'Yang di atas banyak maunya, yang di bawah banyak akalnya. Jadinya imbang.',
      'Kompak sekali, terutama waktu ada yang ulang tahun.',
    ],
    regret: [
      'Pernah meminjamkan payung kesayangan. Hujannya sudah reda, payungnya belum pulang.',
      'Mau mengulang, asal boleh bawa contekan.',
      'Terlalu sering bilang "terserah". Akhirnya makan yang tidak disuka bertahun-tahun.',
      'Ada, beberapa. Tapi kalau tidak nyasar dulu, tidak akan sampai sini.',
      'Dulu kebanyakan mikir apa kata orang. Ternyata orang sibuk mikir apa kata orang juga.',
    ],
    fear: [
      'Pesan yang isinya cuma "P", lalu tidak ada lanjutannya.',
      'Pernah, sampai semua doa dibaca, termasuk doa mau makan.',
      'Suara di dapur padahal semua orang di ruang tamu.',
      'Cicak jatuh. Bukan cicaknya, tapi tidak tahunya dia jatuh di mana.',
      'Takut sih ada. Biasanya diajak jalan pelan-pelan, lama-lama dia capek sendiri.',
    ],
    first: [
      'Datang kepagian, salah ruangan, dan terlalu malu untuk keluar. Dapat snack, sih.',
      'Hasilnya miring, tapi {kusimpan|saya simpan}. Sekarang miringnya kelihatan manis.',
      'Keringat dingin, senyum hangat. Yang dilihat orang untungnya senyumnya.',
      'Semua orang bilang santai saja. Belum pernah {aku|saya} sesibuk itu berusaha santai.',
      'Salah semua urutannya, tapi jadi. Sampai sekarang tidak bisa diulang.',
    ],
    earn: [
      'Cukup, asal tanggal tua jangan datang terlalu muda.',
      'Uangnya numpang lewat, tapi lewatnya sopan, sempat beli beras.',
      'Kaya belum, kenyang sudah.',
      'Kadang lebih, kadang kurang, kadang dibayar pakai ucapan. Ucapannya belum laku di warung.',
      'Buat hidup bisa, buat gaya dicicil.',
    ],
    there: [
      'Panasnya bikin jemuran kering sebelum digantung. Awannya menunggu jemuran ditinggal.',
      'Enak, ada angin, ada yang nyapu, ada radio entah dari rumah siapa.',
      'Langitnya cantik, tapi semua orang lihat ponsel. Biar {aku|saya} yang mewakili.',
      'Gerimis tanggung. Pakai payung malu, tidak pakai payung basah.',
      'Ramai tapi ramah. Tanya arah satu, yang jawab lima, arahnya enam.',
    ],
    speaks: [
      'Indonesia, ditambah bahasa tangan tingkat mahir.',
      '"Thank you, very delicious!" Dengan kalimat itu {aku|saya} selalu dikasih nambah.',
      'Inggrisnya paham semua, asal orangnya belum mulai bicara.',
      'Bisa sedikit-sedikit, cukup buat menawar, tidak cukup buat mengerti jawabannya.',
      '"Arigatou!" Sudah, itu tadi seluruh persediaannya.',
    ],
    proud: [
      'Pernah minta maaf duluan. Rasanya lebih sakit dari disuntik, sembuhnya lebih cepat.',
      'Satu hari yang berantakan total, tapi ada satu orang yang pulang sambil tertawa.',
      'Barang kecil yang dulu {kubetulkan|saya betulkan}, sampai sekarang masih jalan. Kadang ditengok.',
      'Secarik kertas berisi tiga kata terima kasih, satunya salah eja. Disimpan di dompet.',
      'Tidak menyerah waktu itu. Sudah siap menyerah, sebenarnya, tapi antreannya panjang.',
    ],
    mishap: [
      'Melambai ke orang yang ternyata melambai ke belakang. Tangannya {kuteruskan|saya teruskan} jadi garuk kepala.',
      'Seharian memberi nasihat dengan baju terbalik.',
      'Curhat panjang, terkirim ke grup keluarga. Yang membalas pertama malah setuju.',
      'Terpeleset, muter, lalu jatuh persis di kursi. Dikira memang gayanya.',
      'Menyimpan barang di tempat yang sangat aman. Sampai sekarang masih aman, entah di mana.',
    ],
    misses: [
      'Suara orang ramai di dapur waktu {aku|saya} masih boleh ketiduran di kursi.',
      'Minggu sore biasanya datang kangennya. Ya sudah, dibuatkan teh, duduk berdua.',
      'Ada satu tawa yang dulu sering terdengar. Kadang di jalan ada yang mirip, terus menoleh.',
      'Sendiri itu enak, sampai ada yang lucu dan tidak ada yang bisa disikut.',
      'Zaman sore masih panjang dan tidak ada yang mencari.',
    ],
    free: [
      'Menyiram tanaman, sambil minta maaf ke yang kemarin terlewat.',
      'Olahraga: menonton orang olahraga, dengan semangat dan kacang rebus.',
      'Mengisi teka-teki silang. Yang mendatar beres, yang menurun urusan nanti.',
      'Duduk di teras mengamati orang lewat. Beritanya lebih cepat dari televisi.',
      'Coba-coba resep. Tetangga sudah hafal kapan harus pura-pura pergi.',
    ],
    hears: [
      'Satu lagu itu-itu saja, sampai orang serumah ikut hafal dengan terpaksa.',
      'Nonton satu episode sebelum tidur, bangunnya tidak tahu siapa yang menikah.',
      'Apa saja yang diputar di angkot. Seleranya sopir itu jujur.',
      'Ada buku di samping bantal. Bagian depannya bagus sekali, sudah dibaca sembilan kali.',
      'Cerita misteri. Yang paling ramah selalu {kucurigai|saya curigai} duluan.',
    ],
    sweet: [
      'Martabak manis. Bilangnya sepotong, tapi tidak bilang sepotong sebesar apa.',
      'Kerupuk. Satu toples itu sebenarnya satu porsi, toplesnya saja yang besar.',
      'Acara dibatalkan, jadi bisa di rumah. Pura-pura kecewa, padahal joget.',
      'Sinetron lama. Sudah tahu siapa yang jahat, tetap {kumarahi|saya marahi}.',
      'Diskon. Pernah beli dua panci karena tutup ketiganya gratis.',
    ],
    rich: [
      'Traktir satu warung, lalu kabur sebelum ada yang pidato.',
      'Rumah dengan teras luas, dan kursi goyang yang tidak pernah kosong.',
      'Sebagian ditabung, sebagian dibagi, sebagian lagi hilang di tukang jajanan.',
      'Minta sehat, minta tenang, dan minta kulkas yang isinya tidak habis.',
      'Menggaji orang khusus untuk mengingat di mana {kutaruh|saya taruh} kunci.',
    ],
    learn: [
      'Menggambar tangan. Sejauh ini semua orang di {gambarku|gambar saya} menyembunyikan tangannya.',
      'Dansa. Muka seriusnya sudah ada, tinggal kakinya.',
      'Bikin rendang yang sabar. Biasanya {aku|saya} menyerah waktu masih gulai.',
      'Tidur di perjalanan. Iri sama orang yang merem di terminal, melek di tujuan.',
      'Main biola, satu lagu saja, asal tetangga sedang mudik.',
    ],
    habit: [
      'Balik lagi mengecek kompor. Kadang hari itu malah belum masak.',
      'Selalu ada permen di saku. Mungkin permen yang sama sejak tahun lalu.',
      'Menyimpan kantong plastik di dalam kantong plastik. Suatu hari pasti berguna.',
      'Membaca semua menu sampai habis, lalu pesan yang biasa.',
      'Kalau menaruh barang bilang "taruh sini, ya". Barangnya tidak pernah mengingatkan.',
    ],
    start: [
      'Niat, air minum, dan teman yang tertawanya tidak menyakitkan.',
      'Salah dulu tiga kali, tidak usah sedih. Yang keempat biasanya mulai kelihatan bentuknya.',
      'Alatnya seadanya dulu. Yang mahal itu nanti, kalau sudah tahu bedanya.',
      'Tempel orang yang bisa, tanya terus. Pertanyaan yang bodoh seringnya paling berguna.',
      'Sedikit tiap hari. Yang sekaligus banyak itu biasanya sekaligus kapok.',
    ],
    believes: [
      'Tidak percaya begituan. Tapi kalau lewat pohon besar ya permisi, namanya juga sopan.',
      'Percaya rezeki tidak tertukar. Yang sering tertukar sandal.',
      'Siang tidak percaya hantu. Malam, kalau gorden bergerak, bersedia mendengarkan.',
      'Hoki itu ada. Rumahnya jauh, dan dia naik bus.',
      'Percaya bahwa payung yang dibawa mencegah hujan. Sudah terbukti berkali-kali.',
    ],
    younger: [
      'Lutut lecet, kantong penuh kelereng, jawaban selalu ada. Kelerengnya sudah tidak.',
      'Memperhatikan sekali, cuma bukan yang di papan tulis.',
      'Diharapkan punya pekerjaan yang ada mejanya. Mejanya ada, permukaannya yang hilang.',
      'Di semua foto kelas cuma kelihatan separuh kepala. Itu {aku|saya}, sedang bersembunyi.',
      'Anak baik, sampai bel istirahat.',
    ],
    others: [
      'Katanya enak diajak ngobrol. Yang bilang begitu waktu itu mau pinjam uang.',
      'Katanya ceritanya itu-itu saja, cuma ikannya makin besar.',
      'Dikira galak. Padahal ini muka sedang memikirkan makan siang.',
      'Katanya bisa diandalkan, asal jangan sebelum jam sembilan.',
      'Yang baru kenal bilang kalem. Yang sudah lama cuma tertawa.',
    ],
    busy: [
      'Sibuknya pas, capeknya agak kelebihan.',
      'Semua terkendali, cuma belum tahu oleh siapa.',
      'Hari ini sepi. Saking sepinya, sempat curiga dan menengok ke belakang.',
      'Daftarnya sepuluh, selesai tiga, lalu daftarnya {kubalik|saya balik} supaya tidak kelihatan.',
      'Badan minta duduk, kerjaan minta berdiri. Sementara ini jongkok.',
    ],
  },
};
