/*
 * Holds the Indonesian small-talk answers as one constant object with no logic: lines written for
 * particular people, and a shared pool whose lines name no speaker. Both halves use the same topic
 * keys, such as meal, fear or busy, so a topic can be looked up under a person or under the pool.
 * A person has a single string per topic, while the pool has an array of five interchangeable
 * lines. Both imports are type-only and vanish at build time, so loading this module pulls in
 * neither the people table nor the asks module; they serve only to check the object's shape.
 */
import type { Asks } from '../asks';
import type { people } from '../people/id';

/**
 * Each personal string holds two parts around " → ": a complete reply, then further detail that
 * leans on it, so keep exactly one arrow and that order. Personal lines fix their own pronoun and
 * register, and facts recur across topics, so changing a pet or helper in one answer can
 * contradict another. Pool lines have no arrow; where the speaker shows, they carry both forms as
 * {casual|formal}: "tapi {kusimpan|saya simpan}" reads "tapi kusimpan" or "tapi saya simpan". Keep
 * the aku form first and the saya form second. Person keys are quoted because they contain spaces.
 */
export const asks: Asks<typeof people> = {
  people: {
    'Ayu Paramita': {
      meal: 'Sayur lodeh dan tempe bacem, dimakan di teras sambil menunggu kain. Jariku biru, jadi tempenya ikut berseni. → Lodehnya masakan Ibu, labu siamnya dari pagar tetangga. Nila menunggu di bawah kursi, dan tempenya hilang satu.',
      rising:
        'Bangun sebelum subuh, waktu burung masih latihan suara. Tidurku jam sepuluh, kecuali ada garis yang belum mau selesai. → Jam segitu belum ada angin, jadi api komporku tenang dan garisku ikut tenang. Yang bunyi pertama selalu kutilang, baru aku.',
      likes:
        'Waktu pemesan melihat kainnya dan mengenali ceritanya sendiri. Biasanya diam dulu, lalu pegang ujungnya. → Bulan lalu seorang bapak menemukan sepeda ontelnya di antara sulur. Dia mengusap rodanya lama sekali, pulang, lalu balik lagi karena lupa membayar.',
      hardest:
        'Leher, setelah empat jam menunduk. Dan orang yang menawar separuh harga sambil bilang "cuma gambar, kan". → Untuk leher ada koyo dan suamiku yang menyuruh senam tiap sore. Penawar terakhir kupinjami canting, sepuluh menit kemudian dia membayar penuh.',
      began:
        'Dua belas tahun sejak canting pertama. Modal awalku pesangon bank, kompor kecil, dan Ibu yang pura-pura tidak khawatir. → Ibu bilang tenang saja, lalu diam-diam menitipkan kainku ke semua teman arisannya. Kompor itu masih menyala, kakinya kuganjal batu bata.',
      soon: 'Mau ke Imogiri mencari kulit kayu untuk warna cokelat. Sekalian duduk lama di bawah pohonnya, itu bagian utamanya. → Yang kucari kulit mahoni, direbus berjam-jam sampai airnya sepekat kopi. Pohonnya milik Pak Darmo, yang selalu menyuguhkan kelapa muda.',
      feast:
        'Di nikahan sepupu. Aku menari pelan di pojok, lalu pengantinnya ikut, lalu kateringnya juga. → Lagunya keroncong yang dipercepat, dan nasi di dapur gosong karena tidak ada yang menjaga. Sepupuku masih menyalahkan aku, sambil tertawa.',
      big: 'Kelihatannya ringan, tapi kalau basah beratnya seperti dua ember. Umurnya lebih tua dari kariernya. → Pernah kutimbang di pasar, jarumnya sempat ragu. Sejak itu suamiku yang kebagian mengangkat.',
      many: 'Dulu di bank aku menghitung semuanya sampai rupiah terakhir. Sekarang kujawab: cukup untuk memenuhi jemuran. → Jemurannya enam baris bambu, baris terakhir sudah masuk halaman tetangga. Dia tidak keberatan, asal tiap Lebaran dapat selendang.',
      team: 'Ada tiga ibu kampung yang membantu mencanting. Gosipnya halus, garisnya lebih halus lagi. → Namanya Bu Sri, Bu Yem, dan Bu Tutik, semuanya mencanting sejak gadis. Kalau mendadak hening, berarti kabarnya benar-benar besar.',
      regret:
        'Menyimpan kertas coretan itu terlalu lama di laci kantor. Enam tahun dia menunggu, tanpa mengeluh. → Waktu laci itu akhirnya kukosongkan, kertasnya sudah kuning dan ada bekas gelas kopi. Lingkaran kopinya ikut kujadikan motif.',
      fear: 'Awan hitam saat jemuran penuh. Pernah aku lari menyelamatkan kain dan meninggalkan sandal, tamu, dan kompor menyala. → Sembilan kain selamat, sandalnya hanyut ke selokan. Tamunya ternyata sudah mematikan kompor dan menyeduh tehnya sendiri.',
      first:
        'Kain pertamaku lebih banyak tetesannya daripada gambarnya. Ibu memakainya ke pasar, dan bilang itu motif hujan. → Penjual tempe sampai bertanya belinya di mana. Sekarang kain itu terlipat di lemari Ibu, di atas surat-surat penting.',
      earn: 'Tidak sebesar gaji bank, tapi tidak ada rapat hari Senin. Beras aman, dan pewarnanya juga. → Hari Senin sengaja kupakai mencelup, supaya terasa bedanya. Yang paling ramai menjelang Lebaran, hasilnya kami simpan untuk musim hujan.',
      there:
        'Teduh, angin pelan, kain bergerak seperti sedang mengobrol. Tetangga lewat selalu mampir, katanya cuma sebentar. → Yang barusan mampir Bu Yem, katanya mau pinjam gunting. Tehnya sudah gelas ketiga, guntingnya belum disebut.',
      speaks:
        'Jawa halus dengan Ibu, Indonesia dengan pelanggan, kutilang dengan yang di pohon. "Monggo pinarak", artinya silakan duduk. → Bahasa kutilangku baru dua nada untuk menyapa dan satu untuk mengusir kucing. Nila hafal yang terakhir, dan tersinggung.',
      proud:
        'Seorang nenek minta dibuatkan motif dari surat suaminya. Waktu kainnya jadi, beliau membacanya dengan jari. → Suratnya dari tahun enam puluhan, dikirim dari kapal, isinya bertanya apakah pohon jambu di rumah sudah berbuah. Jambunya kugambar di keempat sudut.',
      mishap:
        'Aku pernah menyetrika kain pesanan sambil menirukan burung. Burungnya menjawab, kainnya berlubang. → Besarnya seperti koin, tepat di sayap seekor merak. Kututup dengan sulaman bunga, dan pemesannya minta ditambah dua lagi.',
      misses:
        'Almarhum Bapak, yang selalu menyiram halaman jam empat sore. Kalau tanahnya basah, rasanya beliau baru lewat. → Gembornya dari seng, bocor di satu sisi, jadi jejak airnya selalu miring. Sekarang aku yang menyiram, dan bocornya sengaja tidak kutambal.',
      free: 'Bersepeda ke sawah, menggambar kerbau, dan mendengarkan burung. Kerbaunya paling sabar jadi model. → Kerbaunya bernama Gendut, milik Pak Parjo, dan dia tidur sepanjang kugambar. Sawahnya dua puluh menit dari rumah, kalau angin tidak ikut campur.',
      hears:
        'Waldjinah di radio kecil, dan buku Umar Kayam yang ada noda indigonya di halaman empat puluh. → Judulnya "Seribu Kunang-kunang di Manhattan", kubaca sambil menunggu celupan kedua. Nodanya mirip burung, jadi kubiarkan bertengger di situ.',
      sweet:
        'Wajik dan jadah, yang masih hangat. Kubeli untuk tamu, lalu kudoakan tamunya tidak datang. → Belinya di Mbok Jum depan pasar, masih dibungkus daun pisang. Kemarin tamunya datang juga, dan yang tersisa tinggal daunnya.',
      rich: 'Kubangun rumah pewarna dengan atap kaca, supaya hujan boleh turun sesukanya. Sisanya untuk pensiun ibu-ibu canting. → Tempatnya sudah kupilih, kebun kosong di sebelah sawah. Bu Sri dan Bu Yem sudah berebut kursi yang dekat jendela.',
      learn:
        'Menenun. Di batik aku menutupi kain, kali ini aku mau tahu bagaimana dia lahir. → Ada penenun tua di Moyudan yang mau mengajari, syaratnya aku tidak boleh membahas batik. Kami sepakat mulai sesudah musim hujan.',
      habit:
        'Selalu ada pensil di sanggulku. Pernah kupakai ke resepsi, dan ada yang menanyakan beli di mana. → Kujawab di toko buku, dua ribu rupiah. Ibu itu tertawa, dan minggu depannya datang memesan kain.',
      start:
        'Selembar kain kecil, canting murah, dan izin untuk menetes di mana-mana. Kompornya jangan dekat gorden. → Katun putih seukuran sapu tangan sudah cukup, cuci dulu supaya kanjinya hilang. Tetesan pertamamu simpan saja, nanti jadi kenang-kenangan.',
      believes:
        'Aku percaya ada kain yang memilih pemiliknya. Pernah tiga orang batal beli, dan yang keempat menangis. → Gambarnya perahu kertas, dan dulu dia melipat perahu seperti itu bersama adiknya. Kainnya langsung dipakai pulang, naik becak.',
      younger:
        'Anak pendiam yang buku tulisnya penuh sulur. Bapak ingin aku jadi pegawai, dan enam tahun itu kuberikan untuk beliau. → Di hari pertamaku di bank, Bapak datang pura-pura menabung, cuma untuk melihat meja kerjaku. Buku-buku penuh sulur itu ternyata beliau simpan semua.',
      others:
        'Katanya halus tapi susah dibantah. Suamiku menambahkan: juga susah dibedakan dari burung. → Yang bilang begitu ibu-ibu canting, setelah aku menolak warna ungu tiga kali sambil tersenyum. Ungunya tetap tidak jadi.',
      busy: 'Pesanan antre panjang, tapi lilin tidak bisa disuruh cepat. Jadi aku ikut dia saja, pelan. → Ada sembilan kain di daftar, yang terdepan untuk pengantin bulan depan. Kalau lilinnya kuburu, garisnya pecah dan aku mengulang dari awal.',
    },
    'Rara Siregar': {
      meal: 'Ikan bakar sambal dabu-dabu, dimakan pakai tangan yang masih keriput kena air. Nambah dua kali, jangan bilang Mama. → Ikannya kakap merah, masih goyang pas dibeli dari Pak Yunus. Sambalnya cabai rawit lima belas, makanya aku nggak bisa nelepon Mama dulu.',
      rising:
        'Jam lima, dibangunin ombak sama Kerupuk. Jam sembilan malam udah tepar, mukaku masih bau tabir surya. → Kerupuk banguninnya pakai cara duduk di mukaku. Jam segitu airnya paling tenang, jadi kopiku kuminum sambil ngecek arus.',
      likes:
        'Muka orang pas pertama kali napas di bawah air. Matanya gede banget, sampai maskernya kelihatan sempit. → Minggu lalu ada bapak-bapak yang teriak "wah" sampai regulatornya copot. Dipasang lagi, teriak lagi.',
      hardest:
        'Ngangkat tabung pas matahari lagi galak. Sama tamu yang udah dibilangin jangan pegang, terus megang. → Satu tabung sekitar lima belas kilo, sehari bisa dua puluh kali angkat. Yang megang-megang kukasih tugas bawa dua senter, jadi tangannya penuh.',
      began:
        'Delapan tahun mandu. Padahal dulu lihat bak mandi penuh aja aku mundur. Pak Yunus yang nggak mau nyerah. → Dulu aku datang ke sini cuma buat jaga kasir penginapan, yang paling jauh dari air. Pak Yunus tiap sore lewat depan jendela sambil bilang, "Lautnya nanyain kamu."',
      soon: 'Jadwalku ngikut arus. Kalau airnya tenang, aku nyebur. Kalau nggak, aku tidur siang kayak profesional. → Arusnya kulihat dari tabel pasang surut sama dari cara Pak Yunus garuk kepala. Kalau garuknya dua kali, aku ambil bantal.',
      feast:
        'Di nikahan anak Pak Yunus, joget yospan sampai pasirnya rata. Sepatuku hilang satu, kerang dapat dua. → Yang ngajarin gerakannya mama-mama kampung, kakiku baru nurut di lagu kelima. Sepatunya ketemu besok pagi, udah dihuni kelomang.',
      big: 'Di darat kelihatan gede, di laut jadi imut. Beratnya sih kerasa banget pas harus diangkat sendiri. → Pernah kuukur pakai lengan sendiri, dapatnya beda tiap hari. Pak Yunus cuma ketawa, katanya laut emang suka ngecilin barang orang.',
      many: 'Wah, lebih dari jari tangan sama jari kaki, dan aku belum pinjam jari Pak Yunus. → Catatannya ada di buku anti air, halaman depannya udah penuh coretan. Yang pertama masih kulingkarin merah.',
      team: 'Ada kapten perahu, dua pemandu lain, sama Kerupuk bagian moral. Tamunya ganti tiap minggu, nangisnya sama pas pulang. → Kaptennya namanya Om Melky, kalau nyetir sambil nyanyi gereja. Tugas Kerupuk duduk di dermaga sampai perahu tamunya nggak kelihatan lagi.',
      regret:
        'Dua puluh lima tahun nggak nyebur. Makanya sekarang kugantiin, dicicil tiap hari. → Cicilannya sekarang dua jam sehari, kadang bonus malam-malam. Menurut hitunganku lunasnya pas umur tujuh puluhan.',
      fear: 'Arus bawah yang tiba-tiba narik. Aku pernah kebawa jauh, pegang pelampung, nyanyi lagu Batak sampai dijemput. → Aku hanyut empat puluh menit, dan lagunya "Alusi Au", reff-nya doang kuulang terus. Om Melky nemuin aku dari suara falsku.',
      first:
        'Aku nangis di dalam masker. Ternyata kalau maskernya penuh air mata, cara buangnya sama kayak air laut. → Waktu itu ada penyu lewat, pelan banget, dan aku baru sadar aku nggak takut. Buangnya tinggal dongak, tekan bagian atas masker, terus embusin lewat hidung.',
      earn: 'Musim ramai lumayan, musim angin makan ikan. Ya musim ramai juga makan ikan, sih. → Ramainya Oktober sampai April, pas lautnya kalem. Sisanya aku nambal alat, nambal celana, sama nambal tabungan.',
      there:
        'Terik, air sebening kaca, ada burung nyolong ikan di dermaga. Orang sini nyapa dari perahu, kencang banget. → Burungnya elang laut, yang dicolong ikan jatah makan siang Om Melky. Dia teriak-teriak dari perahu, dan sedermaga ikut nyorakin elangnya.',
      speaks:
        'Batak, Indonesia, Inggris, sama bahasa isyarat penyelam. "Horas!" di darat, jempol di bawah air artinya naik. → Dulu tamuku ngacungin jempol karena senang, jadi kuajak naik terus, tiga kali. Kalau mau bilang semuanya aman, jari telunjuk sama jempolnya dibuletin.',
      proud:
        'Ada bapak yang trauma tsunami, akhirnya mau rendam kaki. Terus lutut. Terus dia ketawa. Aku pura-pura masker bocor. → Butuh enam hari, sehari naik satu anak tangga. Hari terakhir beliau ngambil kerang kecil, katanya buat istrinya di rumah.',
      mishap:
        'Udah siap, udah gaya, mundur dari perahu, byur. Tabungnya ketinggalan di atas. → Aku baru sadar pas mau napas dan yang masuk asin. Om Melky nurunin tabungnya pakai tali, sambil nyanyi selamat ulang tahun.',
      misses:
        'Arsik masakan Mama, sama suara Mama ngomel soal arsik. Lewat telepon cuma dapat yang kedua. → Ikan masnya penuh andaliman, sampai bibir kesemutan. Pernah Mama kirim bumbunya lewat pos, sekampung nanya itu bau apa.',
      free: 'Main voli pantai sama anak kampung, terus kalah. Sama ngajarin Kerupuk naik perahu, dia tim darat banget. → Skor terakhir dua puluh satu lawan enam, wasitnya juga anak kampung. Kerupuk udah bisa naik sendiri, tapi turunnya langsung, nggak nunggu kami berangkat.',
      hears:
        'Viky Sianipar buat pagi, sama komik lama yang halamannya lengket kena garam. → Komiknya "Tintin", yang ada kapal selam hiunya. Halaman tiga puluh nempel sama tiga puluh satu, jadi aku nggak pernah tahu gimana dia lolos.',
      sweet:
        'Mi instan di pantai, malam-malam, pas udah sikat gigi. Sikat giginya jadi percobaan pertama. → Rasa soto, telurnya setengah matang, masaknya pakai kompor kecil di atas pasir. Biasanya Kerupuk dapat kuahnya, biar dia nggak lapor.',
      rich: 'Perahu ambulans buat pulau-pulau, kolam dangkal buat yang takut air, sama gudang kerupuk. Udah kurinci. → Ambulansnya penting banget, soalnya ke rumah sakit terdekat masih berjam-jam naik perahu. Gudang kerupuknya di sebelah, buat yang nunggu.',
      learn:
        'Naik gunung. Aku jago turun ke bawah, sekarang pengin tahu rasanya ke arah sebaliknya. → Incaranku Rinjani, temenku di sana udah siap nyeret aku. Latihannya baru naik turun bukit belakang kampung, Kerupuk yang nungguin di atas.',
      habit:
        'Ngitung orang terus. Di perahu, di warung, di kondangan. Kalau kurang satu, aku yang panik pelan-pelan. → Asalnya dari trip pertamaku, satu tamu ketiduran di toilet perahu dan aku nyari sampai ke karang. Di kondangan kemarin kurang dua, ternyata pengantinnya.',
      start:
        'Mulai dari kolam dangkal, ambil kursus yang resmi, dan jujur kalau takut. Yang ngaku takut biasanya paling aman. → Kursus dasarnya tiga sampai empat hari, banyak yang mulai di kolam renang. Instrukturnya pilih yang mau jawab pertanyaan bodoh, soalnya nggak ada yang bodoh di situ.',
      believes:
        'Percaya, dikit. Sebelum nyebur aku permisi dulu sama laut. Belum pernah dijawab, belum pernah ditolak juga. → Itu diajarin Pak Yunus, beliau selalu nyentuh air dulu pakai tiga jari. Pernah aku lupa, terus siripku hanyut sebelah.',
      younger:
        'Anak yang selalu izin sakit pas pelajaran renang. Bapak pengin aku jadi notaris, di tempat yang kering. → Surat izinnya kutulis sendiri, alasannya flu, tujuh belas kali setahun. Sekarang Bapak nyimpen fotoku sama manta di dompet, di depan kartu nama notaris temannya.',
      others:
        'Katanya aku cerewet di darat, kalem di air. Makanya ada yang minta aku tinggal di air aja. → Yang minta Om Melky, soalnya aku cerita dari dermaga sampai titik selam nggak pakai koma. Di bawah aku cuma punya dua puluh isyarat tangan, jadi hemat.',
      busy: 'Dua trip sehari, rambut belum kering dari Selasa. Capek sih, tapi capeknya asin-asin enak. → Trip paginya ketemu penyu, trip sorenya ketemu tamu yang muntah. Sekarang kakiku di ember air hangat, kepala Kerupuk di pangkuan.',
    },
    'Bu Ratna Wijaya': {
      meal: 'Ikan teri sambal dan daun ubi tumbuk. Makannya berdiri, karena begitu saya duduk pasti ada yang panggil. → Daun ubinya ditumbuk dengan rimbang dan kecombrang, baru masuk santan. Tadi suapan ketiga, meja lima sudah teriak minta sendok.',
      rising:
        'Jam setengah empat, mendahului ayam. Jam delapan malam saya sudah tidur, televisinya saja yang masih kerja. → Pertama saya jerang air, lalu goreng pisang, baru membangunkan si Bapak. Televisinya menyala sampai subuh, dia yang paling tahu sinetron.',
      likes:
        'Orang masuk dengan muka kusut, keluar dengan muka biasa. Modalnya cuma kopi dan telinga. → Tadi pagi ada anak muda masuk habis ditolak kerja, pulangnya bawa dua pisang goreng dan nomor telepon meja tiga. Besok dia wawancara lagi.',
      hardest:
        'Lutut, kalau sudah sore. Sama orang yang duduk empat jam, pesannya air putih, komentarnya banyak. → Lututnya saya gosok minyak karo, lalu kaki naik ke peti telur. Yang air putih itu saya suruh jaga si Oyen, biar ada gunanya.',
      began:
        'Sudah tiga puluh satu tahun. Awalnya satu termos di pinggir pasar, dan anak bungsu tidur di kardus gula. → Termosnya hijau, penyok satu sisi, sekarang jadi vas bunga di kasir. Anak yang tidur di kardus itu sudah jadi bidan.',
      soon: 'Pagi buka seperti biasa. Kalau sempat, saya ke salon, sudah saya janjikan ke rambut sejak Lebaran. → Salonnya punya si Yanti, dua kios dari sini, dia sudah bosan menunggu. Rencananya potong pendek, supaya tidak ikut masuk wajan.',
      feast:
        'Waktu cucu sunatan, saya poco-poco paling depan. Yang muda duluan minta duduk. → Empat lagu saya habiskan, yang kelima pakai balsem. Cucu saya sendiri menonton dari kursi, jalannya masih pelan-pelan.',
      big: 'Kecil saja, tapi kalau hujan entah kenapa satu pasar bisa masuk. Umurnya sudah boleh pensiun, dia menolak. → Pernah waktu banjir, yang berteduh sampai berdiri di dapur dan ikut memotong bawang. Tambal sulamnya sudah di mana-mana, dan semuanya masih kerja.',
      many: 'Kalau di bon tertulis, saya hafal. Kalau tidak, ya pokoknya banyak, dan masih kurang kalau hari Minggu. → Si Bapak pernah mencoba menghitung betul-betul, sampai siang dia tertidur di atas bon. Jadi angkanya kami serahkan kepada yang di atas.',
      team: 'Ada si Butet yang cuci gelas sambil nyanyi, ada si Bapak di kasir. Pelanggan pun sering saya suruh angkat piring. → Si Butet suaranya tinggi, gelasnya pun ikut bergetar. Pelanggan yang paling rapi angkat piring itu Pak Lubis, dulu dia kerja di kapal.',
      regret:
        'Dulu terlalu malu menaikkan harga. Lima tahun saya menjual kopi, untungnya cuma terima kasih. → Yang akhirnya menaikkan justru pelanggan, mereka tulis sendiri harga baru di papan. Naiknya lima ratus, dan saya menangis di dapur.',
      fear: 'Kompor bocor. Pernah apinya naik, semua lari, saya lempar kain basah. Habis itu saya duduk, minum kopi orang. → Selangnya sudah getas digigit tikus, itu sebelum ada si Oyen. Kopi yang saya minum punya Bang Ucok, sampai sekarang dia masih menagih.',
      first:
        'Kopi pertama saya asin, salah ambil toples. Orangnya habiskan juga. Sekarang dia langganan kursi dekat jendela. → Namanya Pak Tarigan, waktu itu dia bilang rasanya seperti laut. Sejak itu toples garam saya ikat pita merah.',
      earn: 'Cukup menyekolahkan tiga anak sampai wisuda. Kaya tidak, tapi utang orang di buku saya sudah tebal. → Yang sulung guru, yang tengah buka bengkel, yang bungsu bidan. Buku utang itu tiap Lebaran saya robek satu halaman, yang paling lama.',
      there:
        'Panas, becak motor lewat, orang tawar-menawar seperti mau perang. Habis itu makan bersama. → Tadi yang berperang soal harga ikan gembung, selisihnya dua ribu. Sekarang penjual dan pembelinya satu meja, makan gembung itu juga.',
      speaks:
        'Indonesia, Melayu, Hokkien pasar, dan Batak kalau perlu tegas. "Horas, duduk!" Semua orang paham. → Bahasa Hokkien-nya saya dapat dari Ahong, toko kelontong sebelah, terutama angkanya. Kalau saya sudah pakai Batak, si Oyen pun turun dari meja.',
      proud:
        'Anak yang dulu numpang belajar di meja pojok, karena rumahnya gelap, sekarang jadi hakim. Kopinya tetap bayar. → Namanya Hotman kecil, lampu di atas mejanya sengaja saya ganti yang paling terang. Waktu dilantik, dia datang pakai toga dan minta gelas yang biasa.',
      mishap:
        'Saya pernah marahi orang yang duduk di kursi langganan. Ternyata itu langganannya, baru cukur kumis. → Pak Tarigan itu, dua puluh tahun berkumis, mukanya jadi seperti orang lain. Saya ganti rugi pakai lontong, dan kumisnya dia tumbuhkan lagi.',
      misses:
        'Emak saya, yang mencicip kuah sambil memejamkan mata. Kalau sambal saya pas, saya juga terpejam sendiri. → Sambalnya cabai merah, terasi bakar, dan perasan jeruk limau, ditumbuk, jangan diblender. Kata Emak, kalau tangan tidak pegal, lidah tidak percaya.',
      free: 'Menyiram cabai di pot, arisan, dan mengobrol. Setelah seharian mengobrol, ya perlu istirahat, jadi mengobrol di rumah. → Cabainya enam pot, yang paling pedas tumbuh dekat mulut saya. Arisan bulan ini saya yang dapat, langsung jadi panci baru.',
      hears:
        'P. Ramlee dari radio dekat termos, dan sinetron sore yang saya marahi satu warung. → Yang saya marahi menantu jahat di sinetron itu, sampai Pak Lubis ikut berdiri. Besoknya dia tobat, kami merasa berjasa.',
      sweet:
        'Durian. Dokter bilang jangan, si Bapak bilang sedikit, penjualnya bilang ini yang terakhir. → Yang terakhir itu durian Sidikalang, dagingnya kuning, pahit sedikit di ujung. Si Bapak pegang bijinya sambil menghitung, saya pura-pura tidak bisa berhitung.',
      rich: 'Kursi baru, kompor baru, dan umrah ramai-ramai dengan tukang parkir. Sisanya untuk lutut. → Tukang parkirnya si Amat, sudah dua puluh tahun menjaga motor pelanggan saya, belum pernah naik pesawat. Kopernya sudah dia beli, isinya masih kerupuk.',
      learn:
        'Naik sepeda motor. Umur segini baru mau, tapi jalan ke pasar makin hari makin jauh. → Yang mengajari cucu saya, di lapangan belakang pasar, dan dia yang pakai helm dua. Kemarin sudah bisa lurus, beloknya minggu depan.',
      habit:
        'Serbet di bahu, ke mana pun. Pernah terbawa ke pesta kawin, dan saya malah melap meja pengantin. → Mejanya jadi bersih, pengantinnya malah minta difoto bersama serbetnya. Warnanya kotak-kotak merah, cocok dengan dekorasi.',
      start:
        'Bangun pagi, tangan ringan, dan tahan dengar keluhan. Coba dulu di teras, undang tetangga yang paling cerewet. → Seminggu di teras itu sudah kelihatan, mana yang habis dan mana yang cuma dipuji. Tetangga saya dulu mengeluh tiap hari, sampai hari kedelapan dia bawa rantang.',
      believes:
        'Rezeki sudah ada alamatnya, saya cuma rajin membuka pintu. Hantu saya tidak urus, dia tidak pernah pesan. → Pernah pintu saya buka kepagian, jam tiga, rupanya ada rombongan bus mogok di depan. Empat puluh gelas habis sebelum azan.',
      younger:
        'Ribut, ranking tengah, juara menawar jajanan. Bapak mau saya jadi guru. Sekarang muridnya duduk minum kopi. → Jajanan andalan saya es lilin, dari lima ratus bisa jadi tiga ratus asal muka dibuat sedih. Murid saya yang paling bandel sekarang Pak Lubis.',
      others:
        'Mulutnya pedas, gorengannya dermawan. Begitu kata meja tiga, dan saya tidak dengar. → Pernah ada yang saya omeli karena merokok terus, pulangnya saya bungkuskan bakwan lima. Besoknya dia datang minta diomeli lagi.',
      busy: 'Dari subuh belum duduk, ini baru menyandar. Tapi ramai itu obat, yang bikin sakit itu sepi. → Tadi ada rombongan pengajian, tiga puluh gelas sekali pesan. Kaki saya sudah di atas peti telur, si Oyen tidur di atasnya.',
    },
    'Bagas Pratama': {
      meal: 'Mi rebus. Untuk keseimbangan gizi, bungkusnya warna hijau. → Telurnya dua, sebab ini hari penting: Selasa. Bungkusnya kusimpan di map, bagian arsip gizi.',
      rising:
        'Tergantung sif. Kalau jaga malam, aku tidur jam tujuh pagi, sesudah serah terima dan satu pisang. → Jaganya bergilir, tiga orang, supaya layar tidak pernah sendirian. Pisangnya penting, pernah kulewati dan aku serah terima kepada kulkas.',
      likes:
        'Saat data tiga alat sepakat. Jarang terjadi, bahkan di keluargaku. → Terakhir kali bulan Maret, pukul dua siang, dan kami bertiga bersalaman. Di keluargaku yang disepakati baru sambal Nenek.',
      hardest:
        'Membangunkan orang sekampung pada jam dua pagi dan berharap aku salah. Berikutnya, baterai. → Pernah aku salah, gunungnya cuma batuk, dan sekampung pulang sambil menguap. Mbah Wiro menepuk bahuku dan memberi sebutir telur.',
      began:
        'Sebelas tahun di pos. Kelas empat SD aku sudah mencatat asap dari jendela, sampai guruku ikut melihat keluar. → Catatannya di buku gambar, kolomnya: putih, kelabu, tidak kelihatan. Guruku memberi nilai delapan, karena kolom ketiga terlalu sering.',
      soon: 'Turun ke Muntilan, membetulkan atap Nenek, lalu naik lagi. Risiko terbesarnya kekenyangan. → Gentengnya bergeser tiga, dua karena angin, satu karena kucing. Nenek membayar dengan opor, dan aku naik gunung dengan kecepatan siput.',
      feast:
        'Ulang tahunku jatuh saat jaga malam. Rekan menancapkan lilin di mi. Status siaga selama tiga detik. → Lilinnya padam oleh uap mi, jadi harapanku belum sempat diajukan. Kadonya baterai, dan aku terharu sungguhan.',
      big: 'Sudah diukur tiga kali, hasilnya tiga. Rata-ratanya: lumayan. → Alat ukurnya sudah dikalibrasi bulan lalu, yang mengukur belum. Angka keempat sengaja tidak kuambil, supaya tidak terjadi perdebatan.',
      many: 'Ada tabelnya. Tabelnya di komputer yang sedang diperbarui sejak pagi, jadi sementara: banyak, plus minus dua. → Pembaruannya sudah sembilan puluh sembilan persen sejak pukul sepuluh. Cadangannya kutulis di bungkus mi, lalu bungkusnya dibuang rekan yang rapi.',
      team: 'Dua rekan, satu tokek, satu gunung. Yang terakhir itu atasan langsung. → Rekannya Pak Surip yang hafal semua suara gunung, dan Wening yang hafal semua kata sandi. Atasan langsung jarang bicara, tapi kalau bicara kami semua berdiri.',
      regret:
        'Pernah kuhapus rekaman yang kukira bising. Itu getaran terbaik tahun itu. Sekarang kusimpan semua, termasuk bising. → Yang terhapus empat puluh detik, dari retakan kecil jauh di bawah puncak. Sekarang arsipku sebelas lemari, termasuk suara Pak Surip bersin.',
      fear: 'Tahun itu awan panasnya berbelok ke arah pos. Kami turun dengan tenang, kecepatannya saja yang tidak tenang. → Mobilnya menuruni jalan batu tanpa lampu, karena debunya memantulkan semua cahaya. Pos lama tertutup abu selutut, dan termosku masih berdiri di meja.',
      first:
        'Aku begitu gugup, sampai melaporkan awan biasa sebagai asap. Komandanku menjawab: indah, ya. → Kututup laporannya dengan kata "siap", tiga kali, lalu menabrak pintu. Awan itu kufoto, sekarang tergantung di pos dengan judul "Bukan Asap".',
      earn: 'Gaji negara, cukup untuk cicilan dan stok mi. Bahaya tidak dibayar per derajat, sudah kutanyakan. → Cicilannya rumah kecil di Muntilan, lunas sebelas tahun lagi. Usulan per derajat itu dijawab lewat surat resmi, isinya satu kata.',
      there:
        'Kabut setengah, dingin, ada bau belerang tipis. Warga lewat bawa rumput, menanyakan gunungnya dulu, baru aku. → Pak Min yang lewat barusan, kujawab: tidur, miring ke barat daya. Dia mengangguk dan meninggalkan dua singkong.',
      speaks:
        'Jawa, Indonesia, Inggris untuk jurnal. "Sugeng enjing, Mbah", itu untuk Merapi. Beliau tidak pernah membalas, dan itu bagus. → Artinya selamat pagi, Kek, dan topinya harus dilepas. Pernah sesudah kusapa ada guguran kecil, dan aku minta maaf sampai siang.',
      proud:
        'Satu dusun turun tepat waktu, lengkap dengan kambingnya. Besoknya mereka mengeluh tidurnya kurang. Keluhan terindah. → Jumlahnya tiga ratus dua belas orang, kambingnya enam puluh. Awan panasnya lewat dua jam kemudian, dan yang dibahas di pengungsian cuma bantalnya keras.',
      mishap:
        'Aku memberi keterangan ke televisi dengan serius, dua belas menit. Ada mi di kerahku. Sebelas menit. → Minya rasa kari, lengkap dengan sawi. Nenek menonton di Muntilan dan menelepon pos, menanyakan kenapa kuahnya tidak ikut.',
      misses:
        'Kakek, yang bisa menebak hujan dari bau tanah. Alatku lebih mahal, tebakannya lebih sering benar. → Menurut Kakek, tanah yang mau hujan baunya seperti tutup kendi. Selama setahun kucatat tebakannya: sembilan dari sepuluh, alatku delapan.',
      free: 'Mendaki gunung lain, supaya Merapi tidak merasa diawasi terus. Kadang main catur lawan komputer, kami sama-sama dingin. → Terakhir Gunung Sumbing, dari puncaknya kelihatan Merapi di seberang. Aku melambai sedikit, supaya tidak ada salah paham.',
      hears:
        'Didi Kempot saat jaga malam. Film bencana juga kutonton, dengan buku catatan untuk kesalahannya. → Kesalahan terbanyak dua puluh tiga, dalam satu film, dan laharnya bisa menikung mengejar orang. Laras sekarang melarangku membawa senter ke bioskop.',
      sweet:
        'Kerupuk. Bunyinya mengganggu sensor, jadi kuemut dulu. Ini prosedur resmi buatanku. → Waktu emutnya empat menit untuk kerupuk putih, tujuh untuk kerupuk kulit. Pak Surip pernah melanggar, dan tercatat sebagai gempa dangkal.',
      rich: 'Sirene baru untuk semua dusun, jalan evakuasi yang mulus, dan panci anti lengket. Anggarannya sudah kususun. → Sirenenya dua puluh tiga buah, jalannya empat belas kilometer, pancinya satu. Yang sudah disetujui baru pancinya, oleh Laras.',
      learn:
        'Bikin roti. Ada tekanan, gas, dan retakan di permukaan. Aku merasa sudah separuh jalan. → Roti pertamaku mengeras dalam dua jam, teksturnya mendekati andesit. Nenek sudah menaruhnya di samping batu pengganjal pintu.',
      habit:
        'Mengetuk barometer sebelum keluar. Juga barometer orang lain, kalau sedang bertamu. → Ketukannya untuk melihat jarumnya mau bergerak ke mana, naik berarti cuaca membaik. Barometer calon mertuaku ternyata jam dinding.',
      start:
        'Suka alam, tahan sepi, dan rajin mencatat yang membosankan. Di rumah bisa mulai dari panci dan tutupnya. → Jurusannya geologi atau geofisika, lalu siapkan lutut. Dengan panci, catat kapan tutupnya mulai bergetar, dan itulah laporan pertamamu.',
      believes:
        'Aku percaya data. Tapi sesajen Nenek di pagar tidak pernah kupindahkan. Itu juga data. → Isinya kembang, kopi pahit, dan sepotong tempe. Tempenya selalu hilang sebelum pukul tujuh, dan Richter tidak bisa dimintai keterangan.',
      younger:
        'Kantongku penuh batu, seragamku sobek karenanya. Ibu ingin aku jadi pegawai bank. Bank juga menyimpan tekanan. → Batu terbaiknya kutemukan di parit sekolah, hitam dan berlubang seperti roti. Ibu menambal kantongnya dengan kain terpal, sejak itu muat dua kali lipat.',
      others:
        'Katanya aku tidak pernah bercanda. Padahal barusan juga bercanda. → Lelucon terakhirku ditertawakan hari Kamis, padahal kusampaikan hari Senin. Waktu rambatnya sedang kuteliti.',
      busy: 'Tingkat kesibukan: normal. Tingkat kantuk: waspada. Belum perlu evakuasi. → Penyebabnya jaga malam dan laporan bulanan yang tebalnya empat puluh halaman. Kopi kedua sudah diturunkan ke lokasi.',
    },
    'Fajar Nugroho': {
      meal: 'Seblak depan kampus, level tiga. Mulutku baru bisa ngomong lagi setengah jam kemudian. → Tehnya yang jualan kasih gratis, soalnya mukaku udah kayak lampu merah. Level lima pernah kucoba, aku lupa judul tesis.',
      rising:
        'Kalau habis manggung, jam sepuluh. Kalau ada bimbingan, jam enam, dengan mata yang belum sepakat. → Bimbingannya jam delapan, dua jam sebelumnya buat pura-pura revisi. Yang bangunin Refrain, dia nabrak kaca kalau belum dikasih makan.',
      likes:
        'Pas orang tua di kampung dengerin suaranya sendiri dari rekaman, terus senyum malu. Aku nggak pernah bosen. → Terakhir kakek di Sumba, dia bilang, "Siapa itu, suaranya ganteng." Terus minta diputar lagi buat tetangganya.',
      hardest:
        'Nulis bab pembahasan. Lagu sedih aja tiga menit kelar, ini udah tiga bulan. → Babnya udah ganti judul lima kali, isinya baru dua paragraf. Satu paragrafnya ucapan terima kasih ke tukang seblak.',
      began:
        'SMP dapat gitar bekas dari Om, senarnya tinggal empat. Soal bahasa mulainya pas kuliah, gara-gara satu lagu yang nggak kupaham. → Empat senar itu cukup buat satu lagu, jadi setahun aku mainin lagu itu doang. Yang nggak kupaham lagu nenekku, logat lama yang Bapak pun udah lupa.',
      soon: 'Revisi tesis, latihan, terus naik kereta ke mana gitu sambil bawa perekam. Urutannya sih sering kebalik. → Keretanya yang ekonomi ke Purwokerto, enaknya duduk deket jendela. Perekamku pernah dapat lagu penjual kopi di Kroya, bagus banget.',
      feast:
        'Pas ultah kemarin, anak-anak band nyanyi selamat ulang tahun di tiga nada berbeda. Kuenya yang paling kompak. → Kuenya bolu kukus, lilinnya pick gitar yang ditancapin. Refrain dapat remah satu, dia muternya jadi dua kali lipat.',
      big: 'Sedang aja, tapi kalau dibawa naik angkot langsung kerasa gede. Harganya setara tiga bulan makan telur. → Sopir angkotnya pernah nagih ongkos dua orang. Kubayar pakai satu lagu, sisanya tetap ditagih.',
      many: 'Kalau yang di hard disk, kehitung. Kalau yang kececer di kos, itu udah di luar kemampuan penelitian. → Hard disknya dua, kembar, yang satu kutitip di rumah Bapak. Yang di kos terakhir ketemu di dalam sepatu.',
      team: 'Band ada empat orang, yang on time satu, itu pun metronom. Dosen pembimbingku baik, cuma tintanya merah terus. → Drummer-nya Jeri, basisnya Kang Asep, kibornya Dodi. Dosenku Bu Lies, pernah satu halaman cuma disisain titiknya.',
      regret:
        'Dulu nggak sempat ngerekam nenekku nyanyi. Makanya sekarang aku ngerekam nenek semua orang. → Yang kuingat cuma nadanya, sama bau minyak kayu putihnya. Pernah ada oma di Rote nyanyi mirip banget, dan aku lupa mencet tombol.',
      fear: 'Panggung yang sepi pas jeda lagu. Sama perahu kecil pas ombak gede, gitarnya kupakein pelampung duluan. → Pelampungnya oranye, pas banget di pinggang gitar. Bapak perahunya ketawa, terus akhirnya aku dikasih juga, yang bocor.',
      first:
        'Tanganku dingin banget, kuncinya kepeleset semua. Ada satu orang tepuk tangan. Tukang parkirnya, dan dia tulus. → Penontonnya tujuh orang, empat di antaranya nunggu pesanan. Tukang parkirnya Mang Dadang, sampai sekarang motorku selalu dikasih tempat paling depan.',
      earn: 'Honor kafe plus makan malam gratis, beasiswa buat kos. Kaya sih enggak, tapi kenyang di hari Jumat. → Makan malamnya nasi goreng, telurnya dua kalau penontonnya rame. Beasiswa cair tanggal sepuluh, jadi tanggal sembilan aku hafal semua warung yang mau percaya.',
      there:
        'Adem, gerimis dikit, ada tukang bandros lewat. Orang sini bilang "mangga" sambil senyum, bikin betah. → Bandros itu bus wisata warna-warni, tadi penumpangnya dadah-dadah dan kudadahin balik. "Mangga" artinya silakan, jadi rasanya dipersilakan terus.',
      speaks:
        'Jawa ngapak dari rumah, Sunda dari warung, sisanya dari penelitian. "Hatur nuhun", itu yang paling sering kupakai, soalnya sering ditraktir. → Yang paling sering nraktir ibu warteg, asal aku bilangnya pakai Sunda halus. Ngapakku keluar sendiri kalau kaget atau kalau telepon Ibu.',
      proud:
        'Satu kampung di Alor muter rekamanku di acara nikahan. Anak-anaknya hafal lagi lagu kakeknya. → Lagunya lagu nyambut tamu, dulu cuma kakek itu yang masih ingat bait ketiganya. Mereka kirim videonya, suaranya pecah semua, kutonton tiap tesis macet.',
      mishap:
        'Nyanyi penuh perasaan, mata merem, dua bait. Pas melek, mikrofonnya udah dipindahin ke MC dari tadi. → MC-nya lagi ngumumin mobil yang lampunya nyala. Mobil itu punya yang ngundang kami.',
      misses:
        'Mendoan Purwokerto jam empat sore, sama Bapak yang main harmonika fals di teras. Falsnya itu yang kangenin. → Lagunya selalu "Juwita Malam", dan di nada tingginya Bapak ketawa sendiri. Mendoannya Ibu yang goreng, setengah matang, cabai rawitnya satu gigit satu.',
      free: 'Futsal sampai kalah, nonton film sendirian, sama bongkar pasar loak nyari kaset. Pulangnya selalu bawa debu. → Kemarin dapat kaset keroncong lima ribuan, di tengahnya ada rekaman anak kecil ngaji. Skor futsal terakhir sembilan satu, yang satu itu gol bunuh diri mereka.',
      hears:
        'Iwan Fals kalau di jalan, Payung Teduh kalau hujan. Bukunya kamus, serius, aku baca kamus dari depan. → Baru sampai huruf L, di kamus Sunda. Kata favoritku "kabita", kepengin gara-gara lihat orang lain punya.',
      sweet:
        'Cireng panas. Jariku pernah melepuh, besoknya manggung pakai plester, orang kira gaya. → Plesternya gambar dinosaurus, soalnya yang ada di warung cuma itu. Minggu depannya ada penonton datang pakai plester yang sama.',
      rich: 'Studio keliling naik perahu, mampir ke pulau-pulau. Terus lunasin utang di warteg, biar Ibunya percaya aku sarjana. → Perahunya mau kunamain Refrain Dua, studionya di tengah biar nggak goyang. Utang wartegnya tiga ratus dua belas ribu, Ibunya nyatet pakai spidol.',
      learn:
        'Sasando. Senarnya banyak, bentuknya kayak kipas, dan aku belum tahu duduknya gimana. → Asalnya dari Rote, badannya bambu, pantulannya dari daun lontar. Aku pernah nyoba sekali, yang bunyi cuma ibu yang punya, ngetawain aku.',
      habit:
        'Pick gitar di semua kantong. Pernah kepakai buat buka kaleng, buat ganjal meja, sama buat bayar parkir, ditolak. → Sebulan hilang sekitar sepuluh, paling banyak ketemu di mesin cuci. Tukang parkirnya bilang, warnanya bagus, tapi nggak ada kembaliannya.',
      start:
        'Gitar pinjaman, tiga lagu gampang, dan teman kos yang sabar. Yang terakhir paling susah dicari. → Tiga lagu pertamaku "Balonku", "Bengawan Solo", sama satu lagu Iwan Fals yang kuncinya kukurangin. Temen kosku beli penyumbat telinga di minggu kedua.',
      believes:
        'Percaya lagu bisa nemuin orangnya. Kalau hantu, di kosku ada yang suka metik senar malam-malam, tapi nadanya bagus. → Biasanya jam dua pagi, nadanya E, padahal senarku yang itu sering turun. Paginya malah jadi pas, jadi dia kuanggap teknisi.',
      younger:
        'Duduk belakang, ngetuk meja terus sampai meja dipindah. Bapak pengin aku jadi guru juga. Ya muter, tapi ke situ arahnya. → Guru musiknya yang akhirnya ngasih aku gendang, biar ngetuknya ada gajinya. Sekarang aku jadi asisten dosen tiap Selasa, Bapak minta fotoku di depan papan tulis.',
      others:
        'Katanya aku pendengar yang baik. Atau mereka nggak sadar alat rekamku nyala. → Lampunya kecil banget, merah, suka ketutup jempolku. Pernah kerekam Jeri curhat dua jam, filenya kukasih ke dia, judulnya "Album Perdana".',
      busy: 'Tesis numpuk, latihan numpuk, cucian juga ikut-ikutan. Tapi dua lagu sih masih sempat. → Cuciannya udah numpuk setinggi amplifier, jadi suaranya malah lebih empuk. Tesisnya sisa dua bab, itu juga kata yang optimis.',
    },
    'Daeng Hasan': {
      meal: 'Pallumara, dimasak istri saya dengan asam yang berani. Kepalanya untuk saya, sebab di situ pikirannya. → Asamnya dari pohon di belakang rumah, kunyitnya ditumbuk, ikannya cakalang pagi. Ekornya untuk istri saya, sebab katanya dialah yang mengemudi.',
      rising:
        'Saya bangun bersama azan dan burung camar. Tidur setelah isya, dengan bau kayu di bantal. → Kopi pertama saya minum di atas perahu yang belum jadi, menghadap timur. Bau kayunya tidak hilang dicuci, istri saya sudah berhenti mencoba pada tahun kesepuluh.',
      likes:
        'Bunyi air pertama di lambung kapal. Setahun bekerja, dan dia menjawab dengan satu kecipak. → Waktu kapal terakhir turun, saya menempelkan telinga ke papannya, dan air masuk ke telinga itu tiga hari. Menurut istri saya, laut menitipkan pesan.',
      hardest:
        'Melepasnya pergi. Palu itu ringan, yang berat itu melambai. → Saya melambai sampai layarnya sebesar kuku, lalu menyapu serutan yang tertinggal. Segenggam selalu saya simpan, di rak ada tiga puluh toples.',
      began:
        'Ayah saya yang menaruh pahat di tangan saya. Enam puluh tahun lewat, pahatnya sudah pendek, saya juga. → Waktu itu umur saya sembilan, dan tugas pertama saya cuma membuat pasak, seribu batang. Pahatnya dulu sepanjang lengan bawah, sekarang pas untuk mengupas mangga.',
      soon: 'Saya akan melihat laut dulu, baru memutuskan. Kakek saya begitu, dan beliau tidak pernah terlambat. → Kakek saya duduk di batu yang sama tiap pagi, sampai batunya cekung. Batu itu sekarang tempat saya, dan cekungnya pas.',
      feast:
        'Waktu peluncuran terakhir, satu kampung makan bersama sampai malam. Saya menari tiga langkah, lalu lutut minta dongeng. → Dua ekor kambing, tujuh bakul buras, dan satu gendang yang pecah sebelum tengah malam. Dongengnya tentang ikan yang takut basah, dan anak-anak tertidur di atas layar.',
      big: 'Waktu masih di darat, dia kelihatan seperti gunung. Setelah sampai di tengah laut, dia cuma sebutir beras. Dua-duanya benar. → Pernah saya tanyakan kepada nakhodanya yang mana yang benar. Dia menjawab, tergantung apakah saya sedang membayar atau sedang berdoa.',
      many: 'Saya menandainya dengan goresan di tiang rumah. Tiangnya sudah diganti sekali, jadi tambahkan satu tiang. → Tiang yang lama sekarang jadi bangku di depan rumah. Cucu saya suka menghitung goresannya dengan pantat, dan hasilnya selalu berbeda.',
      team: 'Ada dua belas tukang dan satu kopi yang berkeliling. Yang paling muda paling cepat, yang paling tua paling jarang mengulang. → Yang paling tua Daeng Tompo, umurnya tujuh puluh lima, memukul sekali dan pakunya langsung mengerti. Kopinya berangkat dari haluan, sampai di buritan tinggal cerita.',
      regret:
        'Saya pernah menamatkan sebuah dongeng terlalu cepat. Anak yang mendengarnya langsung tidur, dan saya yang terjaga. → Sejak itu ujungnya saya simpan di saku, dan anak itu datang lagi tiap malam menagihnya. Sekarang dia nakhoda, masih menagih.',
      fear: 'Waktu muda, perahu saya terbalik pada malam tanpa bulan. Saya memeluk papan buatan Ayah sampai pagi. Sejak itu saya memilih kayu baik-baik. → Papan itu kayu bitti, panjangnya sedepa, dan paginya seorang pencari teripang melihat saya. Sekarang papan itu jadi ambang pintu rumah.',
      first:
        'Perahu pertama saya hanya bisa berputar. Ayah menontonnya lama, lalu berkata: bagus, dia tidak akan tersesat jauh. → Panjangnya tiga meter, papan kirinya lebih tebal karena saya malas menyerut. Ayam ibu saya bertelur di dalamnya sampai bertahun-tahun.',
      earn: 'Uangnya datang seperti pasang, besar dan jarang. Istri saya pandai menyimpan air untuk waktu surut. → Satu kapal besar dibayar tiga kali: waktu lunas, waktu dinding, waktu turun ke laut. Istri saya menyimpannya di kaleng beras, saya pun tidak tahu kaleng yang mana.',
      there:
        'Langit rendah, pasir hangat, dan anak-anak mengejar kepiting. Orang sini bertanya kabar, lalu sungguh menunggu jawabannya. → Kepitingnya selalu menang, sebab dia punya pintu di mana-mana. Kemarin saya ditanya kabar oleh penjual garam, dan kami baru selesai waktu magrib.',
      speaks:
        'Konjo di rumah, Bugis di pelabuhan, Indonesia untuk tamu. "Salama\'ki", selamatlah kita, itu kata sebelum layar naik. → Kata itu diteriakkan bersama, dan yang di darat menjawab dengan kata yang sama. Cucu saya memakainya juga sebelum ujian berhitung.',
      proud:
        'Sebuah kapal saya pulang setelah badai besar, tiangnya patah, orangnya lengkap. Saya mengelusnya seperti kuda. → Nakhodanya turun, tidak berkata apa-apa, lalu memeluk haluannya. Tiang barunya kami pasang dalam sembilan hari, dan upahnya saya terima dalam bentuk ikan asin.',
      mishap:
        'Saya pernah membangun perahu kecil di dalam rumah. Bagus sekali. Dindingnya terpaksa ikut pergi ke laut. → Dindingnya kami buka selebar tiga depa, dan istri saya menyapu sambil diam, itu yang menakutkan. Lubangnya sekarang jadi jendela terbaik di kampung.',
      misses:
        'Ayah saya, pada waktu tali diregangkan. Ujung yang satu saya pegang, ujung yang lain masih terasa ada yang menarik. → Beliau menarik dua kali kalau ukurannya pas. Kemarin tali itu bergerak dua kali, mungkin angin, dan saya jawab juga.',
      free: 'Domino di bawah pohon ketapang, dan memancing tanpa umpan. Kadang yang dicari memang bukan ikan. → Pohon ketapangnya menjatuhkan daun ke atas kartu, dan itu dianggap giliran. Tanpa umpan, ikannya pernah melompat sendiri ke perahu, barangkali kasihan.',
      hears:
        'Lagu "Anging Mammiri" dari radio tetangga, dan suara ombak, yang ceritanya belum pernah sama. → Lagu itu titipan rindu kepada angin, dan tetangga saya memutarnya sejak anaknya merantau. Setiap selesai, kami berdua pura-pura kelilipan.',
      sweet:
        'Barongko yang dingin. Cucu saya menyembunyikannya di atas lemari, lupa bahwa kakeknya pembuat tiang. → Barongko itu pisang halus, telur, dan santan, dikukus dalam daun. Yang di atas lemari ada enam, saya tinggalkan satu supaya dia tidak merasa dirampok.',
      rich: 'Ada nelayan menemukan peti emas, lalu membeli laut yang tenang. Tidak ada yang menjual. Saya beli kayu saja. → Petinya sekarang dipakai menyimpan jala, sebab emasnya habis untuk mencari penjual laut. Kalau musim barat, dia duduk di depan rumah saya dan kami menonton ombak gratis.',
      learn:
        'Menulis dongeng di komputer cucu. Saya baru bisa satu huruf, tetapi panjang sekali. → Hurufnya A, panjangnya empat halaman, sebab jari saya terbiasa menekan kayu. Kata cucu saya, itu dongeng tentang orang yang jatuh dari tiang.',
      habit:
        'Mengetuk meja, pintu, kadang kepala cucu, untuk mendengar isinya. Yang paling nyaring biasanya meja. → Kayu yang bunyinya kosong biasanya dimakan rayap dari dalam. Kepala cucu yang nomor dua bunyinya seperti kelapa muda, artinya masih banyak airnya.',
      start:
        'Duduklah dekat orang yang bekerja, dan sapulah serutannya setahun. Tangan belajar dari mata, mata belajar dari sapu. → Anca baru menyapu dua bulan, dan kemarin dia sudah tahu kayu mana yang basah dari wangi serutannya. Sapunya saya buat sendiri, gagangnya sengaja pendek supaya matanya dekat.',
      believes:
        'Nenek saya berkata, setiap kapal punya pusar, dan di situ nyawanya. Saya masih membuatkan pusarnya, dengan doa. → Pusarnya lubang kecil di tengah lunas, dibor sebelum kapal menyentuh air. Serbuk kayunya dibungkus kain, dan istri nakhoda yang menyimpannya.',
      younger:
        'Guru mencari saya di kelas, saya ada di pantai. Ibu ingin saya mengaji sampai jauh. Kapal saya yang sampai jauh. → Guru itu akhirnya pindah mengajar ke pantai, berhitungnya pakai pasak. Waktu kapal saya sampai di Jeddah, Ibu meminta saya mengulang nama kotanya tiga kali.',
      others:
        'Katanya kalau bertanya jam kepada saya, dapatnya riwayat matahari. Mereka tetap bertanya. → Kemarin seorang turis bertanya jam berapa, dan dia pulang setelah matahari terbenam. Bus terakhirnya sudah lewat, jadi dia makan malam di rumah kami.',
      busy: 'Kayu menunggu, air menunggu, saya pun duduk menunggu keduanya. Punggung pegal, tetapi ceritanya masih segar. → Kayunya sudah empat bulan dijemur, masih dua bulan lagi. Sambil menunggu, saya dan Daeng Tompo sudah main domino seratus dua puluh kali.',
    },
    'Nadia Larasati': {
      meal: 'Nasi, mi, sama sambal terong, porsinya buat sekampung. Bu Inun cuma geleng-geleng, terus nambah. → Terongnya dibakar dulu, baru diulek sama cabai dan terasi. Rantang sisanya kuantar ke perahu yang lewat, sekarang mereka suka lewat.',
      rising:
        'Jam empat, sebelum orangutannya melek. Jam delapan malam aku udah meringkuk di kelambu, jangkriknya yang lembur. → Harus nyampe di bawah sarang sebelum terang, soalnya sekali dia jalan, aku ketinggalan seharian. Tadi pagi dia bangun kesiangan, aku bengong sejam bareng nyamuk.',
      likes:
        'Pas bayi orangutan pertama kali berani lepas dari ibunya. Cuma dua jengkal, tapi aku yang deg-degan. → Namanya Pipit, tangannya satu masih megang bulu ibunya, pakai ujung jari. Terus ada daun jatuh, dan dia langsung balik nempel.',
      hardest:
        'Lumpur setinggi lutut, sambil lihat ke atas terus. Leherku umurnya udah lima puluh. → Kemarin sepatuku ketinggalan di lumpur, kakinya jalan terus. Bu Inun mijitin leherku pakai minyak kayu putih, sambil nanya di atas ada apa sih.',
      began:
        'Kelas dua SD aku nangis di kebun binatang, soalnya orangutannya kelihatan bosan. Ke hutan baru tiga tahun, tapi janjinya dari situ. → Orangutannya namanya Joni, dia nempelin tangannya ke kaca dan aku juga. Mama kira aku nangis minta es krim, jadi aku dapat es krim juga.',
      soon: 'Ngikutin sarang lagi dari subuh. Terus kalau listrik nyala, aku mau nyelesain bab komik yang ada adegan duriannya. → Adegannya satu durian diperebutin tiga pihak, yang menang semut. Sarang yang kuikutin punya Pipit sama ibunya, deket sungai.',
      feast:
        'Ultahku di kamp, kuenya dari singkong, lilinnya senter. Kami joget pelan-pelan banget, biar yang di pohon nggak kebangun. → Singkongnya dikukus Bu Inun pakai gula merah, hiasannya daun pakis. Pak Udin jogetnya paling heboh, padahal yang gerak cuma alisnya.',
      big: 'Hm, kira-kira segede orangutan jantan yang lagi duduk. Beratnya juga segitu kalau kehujanan. → Pernah kutimbang pakai timbangan beras Bu Inun, jarumnya muter sekali terus nyerah. Yang ngangkat Pak Udin, sambil nyalahin cuaca.',
      many: 'Aku nyatet pakai turus, terus turusnya kena hujan. Yang masih kebaca sih banyak. → Halaman yang luntur sekarang mirip lukisan abstrak, profesorku minta satu buat dipajang. Salinannya kufoto tiap malam, kalau laptopnya kuat.',
      team: 'Ada Pak Udin yang hafal semua pohon, Bu Inun, sama dua asisten. Krayon juga merasa staf, absennya paling bagus. → Pak Udin bisa nyebut nama pohon dari bunyi buahnya jatuh, sambil merem. Krayon datang jam tujuh, pulang jam lima, nggak pernah izin.',
      regret:
        'Nggak bawa kaus kaki lebih banyak. Yang lain nggak ada. Eh, sama pernah nolak durian pertama, bodoh banget. → Kukira duriannya bau, jadi kukasih ke Pak Udin, dan dia makan sambil merem sepuluh menit. Musim berikutnya masih sebelas bulan lagi.',
      fear: 'Beruang madu, pas lagi jongkok. Kami sama-sama kaget, sama-sama minta maaf, terus pergi ke arah berbeda. → Dia lagi ngorek sarang lebah, madunya sampai ke alis. Aku baru lari setelah dua ratus meter, soalnya kakiku rapat dulu.',
      first:
        'Baru sepuluh menit di hutan, aku dikencingin dari atas. Kata Pak Udin, itu artinya diterima. → Pelakunya orangutan betina tua, bidikannya dari dua puluh meter. Topi itu kucuci tujuh kali, terus kupensiunkan dengan hormat.',
      earn: 'Dari beasiswa, pas-pasan, tapi di hutan mau jajan apa. Paling habis buat pensil, soalnya ada yang nyolong. → Kalau uangnya cair aku ke kota, beli pensil selusin, kaus kaki, sama es teh. Krayon sukanya yang 2B.',
      there:
        'Lembap, hijau semua, owa lagi nyanyi. Sinar mataharinya turun dikit-dikit, kayak disaring Bu Inun. → Owanya nyanyi berdua, suami istri, dari pohon ke pohon sampai jam delapan. Bu Inun ikut nyahut dari dapur, nadanya sama.',
      speaks:
        'Jawa, Indonesia, Inggris, sama Dayak dikit. Bahasa orangutan baru satu, monyongin bibir, artinya "jangan dekat-dekat". → Kalau bibirnya monyong terus bunyi kayak ciuman, artinya dia lagi kesal. Pernah kupraktikin ke adikku di telepon, dia tersinggung beneran.',
      proud:
        'Satu orangutan yang dulu yatim, sekarang bikin sarang sendiri. Miring banget. Aku nangis sambil nyatet kemiringannya. → Namanya Kenanga, dulu tidurnya cuma mau di keranjang cucian Bu Inun. Kemiringannya dua puluh derajat, dan dia tidur nyenyak banget.',
      mishap:
        'Tiga jam aku bisik-bisik ngamatin bulu cokelat di atas pohon. Ternyata itu jaketku sendiri, yang hilang minggu lalu. → Catatannya udah tiga halaman, ada bagian "subjek sangat tenang". Pak Udin tahu dari menit pertama, tapi katanya sayang ganggu orang serius.',
      misses:
        'Lumpia Semarang, sama Mama yang manggil makan dari ujung gang. Di sini yang manggil cuma rangkong. → Lumpianya yang isi rebung, saus kentalnya sampai ke siku. Suara Mama kurekam pas pulang terakhir, kuputar kalau makan sendirian.',
      free: 'Gambar komik, mandi di sungai, sama main kartu di kamp. Taruhannya kerupuk, jadi serius. → Juara bertahannya Pak Udin, kerupuknya disimpan di kaleng yang dikunci. Sungainya cokelat kayak teh, dinginnya bikin aku teriak tapi bisik-bisik.',
      hears:
        'Lagu "Totoro" kalau sinyal lagi baik hati. Terus Tulus, pelan banget, satu earphone dibagi dua. → Sinyalnya cuma ada di satu batu deket sungai, berdirinya harus satu kaki. Earphone sebelahnya buat Bu Inun, dia sukanya yang sedih.',
      sweet:
        'Susu kental manis, langsung dari kalengnya. Sst, Krayon udah tahu, jangan sampai Bu Inun juga. → Kalengnya kusembunyiin di dalam sepatu bot cadangan. Krayon kemarin duduk di sebelah bot itu sejam, sambil lihat aku.',
      rich: 'Kubeli hutannya, terus kubiarin aja, nggak kuapa-apain. Sama mesin pengering kaus kaki. → Luasnya sampai ujung sungai, cukup buat Pipit sama cucu-cucunya nanti. Mesin pengeringnya tenaga surya, dijagain Pak Udin biar nggak dipakai jemur ikan.',
      learn:
        'Main angklung. Satu orang satu nada, terus nunggu giliran. Nunggu kan keahlianku. → Aku pengin kebagian nada sol, kayaknya paling sabar. Di kamp udah dicoba pakai botol bekas, Bu Inun selalu masuk duluan.',
      habit:
        'Bisik-bisik di mana aja. Di kasir, di bank, di telepon. Orang jadi ikut bisik-bisik, padahal cuma bayar listrik. → Pernah di bank, satpamnya ikut bisik-bisik terus nanya, "Ini perampokan, ya?" Mbak kasirnya ngangkat tangan dikit.',
      start:
        'Sepatu bagus, sabar banyak, jijiknya ditinggal di rumah. Latihan dulu ngamatin kucing setengah jam tanpa manggil dia. → Catat tiap menit dia ngapain, biarpun tulisannya "masih tidur" tiga puluh kali. Sepatunya yang karet selutut, satu nomor lebih gede buat kaus kaki tebal.',
      believes:
        'Kata Pak Udin hutan ada penunggunya, jadi aku selalu permisi. Sopan kan nggak butuh bukti. → Izinnya di pohon ulin gede deket jalur masuk, cukup nunduk sama bilang nama. Sekali aku lupa, terus muter di tempat yang sama dua jam.',
      younger:
        'Anak yang bawa pulang kodok di kotak bekal. Papa pengin aku jadi akuntan. Sekarang aku ngitung juga, sarang. → Kodoknya namanya Pak Lurah, dan bekalku hari itu terpaksa dimakan di tangan. Papa sekarang minta laporan sarang tiap bulan, lengkap sama totalnya.',
      others:
        'Katanya aku kayak perpustakaan yang bisa ketawa. Adikku bilang aku bau asap. Dua-duanya ada buktinya. → Bau asapnya dari tungku Bu Inun, udah dicuci tiga kali masih nempel. Waktu pulang ke Semarang, kucing rumah ngikutin aku terus, dikira ikan asap.',
      busy: 'Data numpuk, kaki pegal, laptop sisa tiga persen. Tapi duduk di akar gini, capeknya turun sendiri. → Tiga persennya kupakai buat nyimpen data, terus layarnya pamit. Di sebelahku ada kumbang yang jalannya juga pelan, jadi kami istirahat bareng.',
    },
    'Opa Jonathan Tuhumury': {
      meal: 'Ikan kuah kuning dan kasbi rebus, sambil mendengar Oma Mina mengkritik acara semalam. Bumbunya pas, kritiknya juga. → Kritik hari ini: saya menyebut hujan gerimis, padahal jemuran beliau basah semua. Ikannya kakap, asamnya dari lemon cina di pekarangan.',
      rising:
        'Saya bangun jam lima lewat lima, jam saya bilang tepat. Tidurnya sesudah lagu terakhir, dan lagu terakhir itu sering tiga. → Oma Mina diam-diam memajukan jam dapur lima menit, supaya saya tiba di gereja tepat waktu. Lagu penutup malam tadi ada empat, yang terakhir untuk penjaga pelabuhan.',
      likes:
        'Lampu merah kecil yang menyala. Seketika kamar sempit ini sebesar lautan, dan saya tidak sendirian. → Bohlamnya sudah diganti enam kali, kacanya masih yang asli dari tahun enam puluhan. Begitu menyala, Dolfi pun menegakkan badan.',
      hardest:
        'Membaca berita duka orang yang dulu rajin meminta lagu. Saya putarkan lagunya, dan saya diam sampai habis. → Minggu lalu Pak Sahetapy, tukang perahu, tiap Jumat meminta lagu yang sama selama tiga puluh tahun. Kartu permintaannya masih saya simpan di laci, dan Jumat ini tetap saya putar.',
      began:
        'Umur delapan belas saya datang memperbaiki kipas angin studio. Penyiarnya sakit perut. Enam puluh dua tahun kemudian, kipasnya masih rusak. → Penyiar itu bernama Om Nus, beliau menunjuk mikrofon sambil berlari ke belakang. Saya membaca ramalan cuaca sampai tiga kali, dan di kali ketiga hujannya turun.',
      soon: 'Malam nanti siaran, Minggu ke gereja, sesudahnya tidur siang dengan khidmat. Acaranya padat, temponya lambat. → Malam ini temanya lagu tentang hujan, sebab atap studio bocor dan ikut mengiringi. Tidur siangnya empat puluh menit, dijaga Dolfi yang dilarang membaca iklan.',
      feast:
        'Waktu saya delapan puluh, satu kampung berdansa katreji. Saya dan Oma Mina bertahan empat lagu, yang kelima kami lambaikan tangan. → Yang keenam kami tonton dari kursi, sambil sepatu Oma Mina saya pegang. Cicit saya menangis tepat di nada dasar, dan pemain biolanya berterima kasih.',
      big: 'Sudah berumur, berat, dan perlu ditepuk sedikit supaya mau bekerja. Saya bicara tentang dia, bukan tentang saya. → Tepukannya di sebelah kiri, dua kali, jangan tiga, nanti dia tersinggung. Yopi pernah mencoba di kanan, dan seharian kami hanya mendapat siaran Papua.',
      many: 'Saya pernah menghitungnya, pendengar setia, tetapi di tengah jalan ada lagu bagus. Terpaksa mulai lagi dari satu. → Terakhir saya sampai tiga ratus dua belas, lalu masuk suara Broery. Yopi mencatat sisanya, dan tentu saja dia tidak mau bilang.',
      team: 'Ada Yopi, teknisi muda yang tidak pernah bicara, dan nuri yang tidak pernah diam. Saya di antaranya. → Kalau ada yang rusak, Yopi cukup mengangkat satu alis, dua alis artinya beli baru. Dolfi yang menyampaikannya kepada pendengar.',
      regret:
        'Saya pernah memotong sebuah lagu demi iklan kecap. Penyanyinya mendengar. Sudah saya putar utuh seratus kali sejak itu. → Beliau menelepon studio dan menyanyikan sisa lagunya sampai selesai, tanpa menegur. Kecapnya pun saya ganti merek, sebagai tanda duka.',
      fear: 'Sunyi di udara, lebih dari tiga detik. Waktu gempa pun saya tetap bicara, pelan, dari bawah meja. → Yang saya bicarakan waktu itu resep kolak Oma Mina, dari pisang sampai santan. Sesudah guncangannya berhenti, ada yang menelepon menanyakan gulanya berapa.',
      first:
        'Saya menyapa "selamat pagi" pada jam tujuh malam. Seorang pendengar menelepon: tidak apa-apa, di sini juga baru bangun. → Yang menelepon perawat jaga malam di rumah sakit. Sejak itu setiap pukul tujuh malam saya sisipkan satu lagu pagi untuk mereka.',
      earn: 'Honornya cukup untuk kopi dan jarum. Tetapi orang mengirim ikan, pisang, pernah juga seekor ayam, yang lalu ikut siaran. → Ayamnya berkokok tepat di akhir lagu, jadi saya beri dia honor jagung. Namanya Sopran, dan dia pensiun di halaman belakang, tidak di dapur.',
      there:
        'Angin laut yang lembut, lampu kapal satu-satu, dan orang bernyanyi di teras seberang. Fals sedikit, hangat sekali. → Yang bernyanyi itu Usi Lin, penjual rujak, setiap malam satu lagu yang sama. Kalau dia libur, anjing-anjing pun gelisah.',
      speaks:
        'Melayu Ambon, Indonesia, dan Belanda dari piringan tua. "Dangke banya", artinya terima kasih banyak, dan itu penutup siaran saya. → Bahasa Belanda saya hanya sepanjang piringan, jadi saya bisa merindukan seseorang, tetapi tidak bisa menanyakan jalan. Kata penutup itu dari ibu saya, diucapkan sesudah makan.',
      proud:
        'Sepasang suami istri bertemu karena dua-duanya meminta lagu yang sama. Anaknya diberi nama sesuai judulnya. → Judulnya "Nona Manis", dan anaknya sekarang pelaut bertubuh besar bernama Manis. Orang tuanya masih berebut siapa yang lebih dulu menelepon.',
      mishap:
        'Mikrofon saya kira sudah mati. Lima belas menit seluruh Ambon mendengar saya membujuk nuri supaya mau mandi. → Saya janjikan pepaya, saya nyanyikan lagu mandi, akhirnya saya yang basah. Besoknya ada tujuh pepaya di depan pintu studio, semuanya untuk Dolfi.',
      misses:
        'Sahabat saya Buce, pemain gitar Hawaii. Setiap Kamis saya putar rekamannya, dan kursi studio yang satu itu saya hadapkan ke mikrofon. → Kami satu bangku sejak sekolah rakyat, dan dia selalu masuk setengah ketuk terlambat, dengan sengaja. Di rekaman terakhirnya terdengar dia tertawa, bagian itu tidak pernah saya potong.',
      free: 'Berjalan pelan di pantai, menambal jala milik tetangga, dan bermain catur dengan Yopi, yang menang tanpa suara. → Kalau Yopi akan menang, dia hanya menggeser cangkir kopinya sedikit. Jala itu milik Om Piter, dan lubang yang saya tambal biasanya pindah ke sebelah.',
      hears:
        'Broery Pesolima, kalau bulan sedang bagus. Buku saya Alkitab tua dan kumpulan pantun, dua-duanya sudah hafal jalan ke pangkuan saya. → Kalau bulan sedang malu, saya putar Bob Tutupoly. Pantun yang paling sering saya baca sudah hilang baris terakhirnya, jadi setiap malam saya karang yang baru.',
      sweet:
        'Kenari yang dibalut gula merah. Bunyinya renyah, jadi saya hanya berani saat lagunya keras. → Oma Mina menyimpannya di kaleng bekas susu, tutupnya berbunyi juga. Saya perlu satu lagu mars untuk tiga butir.',
      rich: 'Pemancar yang sampai ke pulau paling ujung, dan radio kecil untuk setiap perahu. Untuk Oma Mina, tombol volume baru. → Radio untuk perahu itu harus tahan air dan tahan nyanyian pemiliknya. Tombol Oma Mina yang lama sudah licin, terutama ke arah kiri.',
      learn:
        'Bermain ukulele. Jari saya besar, senarnya rapat, jadi setiap kunci terdengar ramai. → Ukulelenya buatan tetangga, dari kayu bekas peti teh. Lagu pertama saya baru dua kunci, dan Dolfi sudah minta iklan.',
      habit:
        'Berdeham dua kali sebelum bicara, di rumah pun begitu. Oma Mina sudah menjawab pada dehaman pertama. → Dehaman pertama artinya saya mencari kacamata, dan jawabannya selalu: di kepala. Yang kedua tetap saya lakukan, demi siaran.',
      start:
        'Telinga dulu, baru suara. Bacalah keras-keras satu halaman setiap hari, untuk satu orang, atau satu burung. → Rekamlah lalu dengarkan besoknya, telinga pagi lebih adil. Dulu saya berlatih membaca label kecap, sampai ibu saya ingin membelinya.',
      believes:
        'Saya percaya Tuhan, dan bahwa Dia menyukai musik. Lagu yang tepat terlalu sering datang pada saat yang tepat. → Pernah saya salah mengambil piringan, lalu seorang ibu menelepon, katanya itu lagu pernikahannya, dan hari itu tepat lima puluh tahun. Sejak itu tangan saya biarkan salah sesekali.',
      younger:
        'Saya anak yang dihukum berdiri di luar, lalu menyiarkan pelajaran kepada yang lewat. Ayah ingin saya menjadi pendeta. Mimbarnya beda sedikit. → Pendengar pertama saya penjual kue dan seekor kambing, pelajarannya ilmu bumi. Ayah saya akhirnya menyimak setiap Minggu malam, dan menilai khotbah saya terlalu banyak gitarnya.',
      others:
        'Katanya suara saya beledu, dan jam saya bohong. Untuk yang kedua, saya minta waktu lima menit. → Yang bilang begitu Usi Lin, sambil memberi saya rujak tanpa cabai demi tenggorokan. Jamnya pernah dibetulkan Yopi, dan seharian saya datang terlalu pagi ke mana-mana.',
      busy: 'Malam ini lengang, pendengar setia. Tulang agak lelah, suara masih mau berjalan jauh. → Baru ada dua surat dan satu kapal yang berkedip di teluk. Untuk malam seperti ini saya siapkan lagu pelan yang panjangnya tujuh menit.',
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
