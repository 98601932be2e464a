import type { Stories } from '../story';

export const stories: Stories = {
  lastFerry: {
    title: 'Feri Terakhir',
    subtitle: 'Sepucuk surat yang menunggu empat puluh satu tahun',
    description:
      'Malam terakhir sebuah mercusuar, dan seorang asing basah kuyup berdiri di depan pintunya. Dia mau mengambil surat. Setiap Oktober ada yang menulis bahwa suratnya masih di sini, dengan tulisan tangan orang yang sudah meninggal enam tahun lalu.',
    genre: 'Misteri',
    cast: {
      keeper: {
        name: 'Ratri',
        fullName: 'Ratri Anjani',
        description: 'Penjaga mercusuar, 44 tahun. Sering berdebat dengan cuaca, dan biasanya menang.',
      },
      guest: {
        name: 'Pak Yunus',
        fullName: 'Yunus Lasut',
        description: 'Pensiunan tukang jam, 67 tahun. Ada satu perjalanan yang selalu ditundanya.',
      },
    },
    scenes: [
      {
        title: 'Ketukan Setelah Gelap',
        location: 'Mercusuar',
        timeOfDay: 'Petang',
        script: `
          keeper (lelah): Feri terakhir sudah berangkat sejam lalu. Kalau ketinggalan, di dermaga ada bangku. Ada selimut juga, hampir kering.
          guest (tenang): Saya tidak ketinggalan. Saya justru datang naik feri itu. Lalu berdiri di depan pintu ini selama sejam.
          keeper (kaget): Sejam? Hujan begini? Aduh, masuk, Pak, masuk. Awas anak tangga ketiga. Suka menggigit.
          guest (sopan): Terima kasih. Saya tidak lama. Saya cuma mau mengambil surat.
          keeper (geli): Surat? Pak, ini mercusuar. Yang kami kirim cuma cahaya.
          guest (mantap): Ada surat yang dititipkan untuk saya di sini. Pada penjaganya. Empat puluh satu tahun yang lalu.
          keeper thinks (merinding): Empat puluh satu tahun. Dia mengucapkannya seperti hari Selasa minggu lalu.
          keeper (ramah): Sekarang penjaganya saya, Ratri. Tapi tidak ada yang pernah menitipkan surat. Nama Bapak siapa?
          guest (pelan): Yunus. Yunus Lasut.
          keeper thinks (langsung waspada): Lasut. Seperti nakhoda yang hilang itu. Di pulau ini tidak ada orang yang tidak tahu nama itu.
          guest (merogoh mantel): Setiap bulan Oktober saya dapat kartu pos. Tanpa nama pengirim. Gambarnya selalu mercusuar ini. Nah, ini yang terbaru.
          keeper reads (perlahan): Suratnya masih di sini. Jemputlah sebelum lampunya padam.
          keeper (terguncang): Siapa yang memberi tahu Bapak? Lampunya memang padam. Malam ini, jam sepuluh, untuk selamanya. Perintahnya baru datang minggu lalu, dan saya belum cerita pada siapa pun.
          guest (bingung): Saya kira Mbak yang menulis ini.
          keeper (merendahkan suara): Bukan. Tapi saya kenal tulisan ini. Huruf J yang melengkung seperti mata kail. Cuma satu orang yang menulis begitu. Ayah saya.
          guest (lega): Berarti beliau yang saya cari. Bisa tolong dipanggilkan?
          keeper (berbisik): Ayah saya meninggal enam tahun lalu, Pak. Padahal cap pos di kartu ini hari Selasa kemarin.
        `,
      },
      {
        title: 'Pembeli Prangko',
        location: 'Pelabuhan',
        timeOfDay: 'Malam',
        script: `
          keeper (murung): Jam sepuluh, lampu mati, sesuai perintah. Belum pernah saya lihat pelabuhan segelap ini. Awas tambangnya, Pak.
          guest (pelan): Saya pernah. Sekali. Kabutnya sampai ke rumah-rumah, dan abang saya berangkat membawa feri terakhir.
          keeper (hati-hati): Saya cuma dengar ceritanya di warung. Paginya, feri itu ditemukan di atas karang. Semua lampunya menyala, tapi tidak ada orangnya.
          guest (berat): Teh di kompor masih hangat. Tapi abang saya tidak ada. Tidak ada jaket, tidak ada topi, tidak ada pesan.
          guest thinks (getir): Padahal itu giliranku. Aku masuk angin. Cuma masuk angin! Dia memakai topinya, lalu bilang: Tidur saja, Yunus, biar aku yang jalan.
          keeper (lembut): Dan dia meninggalkan surat untuk Bapak.
          guest (malu): Dititipkan pada ayah Mbak. Tidak pernah saya ambil. Saya takut pada isinya, lalu pergi naik kapal berikutnya. Sampai sekarang masih takut.
          keeper (sigap): Kalau begitu, kita takut berdua. Ini kantor pelabuhan. Di pulau ini, cuma di sini kartu pos dicap.
          guest (heran): Pintunya tidak dikunci.
          keeper (curiga): Lihat debunya. Ada di mana-mana, kecuali di laci yang satu ini. Tolong senternya, Pak.
          keeper reads (takjub): Bet, tolong kirim satu setiap Oktober, sampai dia datang. Yang terakhir untuk tahun ketika lampuku dimatikan. Terima kasih, kawan lama.
          keeper (tertawa): Tante Bet! Yang membawa feri! Ayah menulis satu kotak penuh, dan dia yang beli prangkonya tiap tahun! Surat perintah itu juga dia yang antar. Pantas dia tahu!
          guest (terharu): Tadi sore dia yang menjual tiket saya. Lama sekali dia memandangi saya, lalu cuma bilang: Kok baru sekarang?
          keeper (riang): Jadi tidak ada hantu. Cuma dua orang tua yang keras kepala.
          guest (gelisah): Mbak Ratri. Lampu di atas tadi, benar sudah dimatikan?
          keeper (yakin): Bapak kan berdiri di sebelah saya. Kuncinya cuma saya yang pegang.
          guest (berbisik): Lalu lampu di jendela paling atas itu, siapa yang menyalakan?
        `,
      },
      {
        title: 'Lampu di Jendela',
        location: 'Kamar Ayah',
        timeOfDay: 'Tengah malam',
        script: `
          keeper (terengah-engah): Seratus dua belas anak tangga. Jangan jauh-jauh, Pak. Kalau ada orang di dalam, Bapak yang lebih tinggi. Pasang muka seram.
          guest (datar): Umur saya enam puluh tujuh, dan saya masuk angin di depan pintu Mbak. Paling-paling saya bisa bersin.
          keeper (bingung): Tidak ada siapa-siapa. Cuma meja tua Ayah, dan lampu tuanya. Menyala.
          guest (penasaran): Empat puluh tahun saya memperbaiki jam. Boleh saya lihat? Ada kabel. Menembus langit-langit, terus ke atas.
          keeper (mulai paham): Ke lampu besar! Selama yang di atas ada listriknya, yang ini mati. Begitu diputus, yang ini menyala. Ayah, Ayah. Pintar sekali.
          keeper thinks (terharu): Ayah tahu, suatu hari lampunya akan dimatikan. Jadi dia membuat satu lampu lagi, khusus untuk malam itu.
          guest (tegang): Bau apa ini? Lilin. Lampunya panas, lilinnya meleleh, menetes dari pinggir meja.
          keeper (menahan napas): Ada celah. Ini laci! Disegel pakai lilin! Sudah enam tahun meja ini saya lap, dan tidak pernah tahu.
          guest (hampir tak terdengar): Di amplopnya ada nama saya. Ini tulisan abang saya.
          guest reads (terbata-bata): Yunus. Kalau kamu membaca ini, masuk anginmu sudah sembuh, dan kamu marah besar. Aku sengaja tidak bilang, karena kamu pasti melarang.
          guest reads (bergetar): Pergi, pulang, pergi, pulang. Aku tidak sanggup begitu seumur hidup. Malam ini kuikat kemudinya, aku pindah ke perahu kecil, dan mendayung ke arah sebaliknya.
          guest (terpana): Dia mendayung. Dia tidak tenggelam, Mbak! Dia naik perahu, lalu mendayung pergi!
          guest reads (lirih): Biar saja orang mau bilang apa. Tapi kalau kamu bisa memaafkan aku, datanglah ke mercusuar, dan tanyakan pada penjaganya di mana aku.
          guest (getir): Tanya penjaganya. Cuma itu. Dan sekarang sudah tidak ada yang bisa ditanya.
          keeper (mendesak): Tunggu, coba dibalik, Pak! Di belakangnya ada tulisan. Lihat huruf J ini!
          keeper reads (makin cepat): Jadi juga Anda datang, Pak Yunus. Nyalakan lagi lampu saya, tiga kali, pendek-pendek. Dia mencarinya setiap malam.
          guest (serak): Setiap malam? Dari mana? Di luar sana kan cuma ada laut.
        `,
      },
      {
        title: 'Tiga Kali, Pendek-Pendek',
        location: 'Di laut',
        timeOfDay: 'Menjelang subuh',
        script: `
          keeper (mengalahkan suara mesin): Duduk, Pak Yunus! Kalau Bapak jatuh, saya yang harus isi formulir!
          guest (bersemangat): Tapi Mbak juga lihat, kan? Tiga kali, pendek-pendek. Ada yang menjawab!
          keeper (datar): Saya lihat. Saya juga menyalakan lampu yang sudah bukan urusan saya. Sebentar lagi tagihan listriknya datang.
          guest (cemas): Bertahun-tahun saya berlayar di sini. Ke arah ini tidak ada apa-apa. Cuma karang dan burung.
          keeper (berpikir): Tapi burungnya kan harus ada yang menghitung. Di Karang Camar ada gubuk, yang tinggal seorang kakek. Berasnya diantar Tante Bet.
          guest (lirih sekali): Siapa namanya?
          keeper (perlahan): Saya tidak pernah dengar. Semua orang memanggilnya Laksamana. Cuma bercanda, soalnya dia tidak pernah mau naik feri.
          guest thinks (sesak): Sepuluh kilometer. Aku membayangkannya di dasar laut, padahal dia cuma sepuluh kilometer dari sini, menghitung burung.
          guest (gugup): Nanti saya bilang apa? Sudah empat puluh satu tahun. Masa langsung tanya, sudah makan belum?
          keeper (hangat): Kenapa tidak? Saya bawa nasi kuning.
          keeper (waspada): Angkat lenteranya, Pak. Ada orang di dermaga itu.
          guest (tercekat): Topinya dipakai terbalik. Kalau angin kencang, dia selalu begitu.
          keeper (penasaran): Dia teriak apa? Saya tidak bisa dengar. Dia mau apa?
          guest (tertawa sambil menangis): Dia tanya, masuk anginku sudah sembuh atau belum.
          keeper (lembut): Sana, Pak, dijawab. Perahunya biar saya yang jaga.
          guest (menoleh, berseru): Mbak Ratri! Lampunya sudah tidak ada. Habis ini Mbak mau apa?
          keeper (ceria): Beli prangko! Di laci itu masih ada delapan surat yang belum dijemput. Nanti kalau mereka datang, saya juga mau bilang: Kok baru sekarang?
          keeper thinks (tersenyum): Surat yang paling atas tidak kuceritakan. Di amplopnya ada namaku.
        `,
      },
    ],
  },
  carSeven: {
    title: 'Gerbong Tujuh',
    subtitle: 'Satu malam, tiga orang, dan cello yang dapat tempat tidur',
    description:
      'Di kereta malam, sebuah cello tidur di dekat jendela, dan pemainnya duduk di atas koper. Lalu muncul seorang hakim berpiyama. Dia keberatan dengan bapak pendiam di tempat tidur nomor sebelas.',
    genre: 'Komedi',
    cast: {
      conductor: {
        name: 'Pak Slamet',
        fullName: 'Slamet Raharjo',
        description:
          'Kondektur, 52 tahun. Dua puluh sembilan tahun di kereta malam, tak pernah kehilangan apa pun.',
      },
      cellist: {
        name: 'Nada',
        fullName: 'Nada Prameswari',
        description: 'Pemain cello, 35 tahun, dalam perjalanan ke audisi yang sudah lama ditunggunya.',
      },
      judge: {
        name: 'Bu Hening',
        fullName: 'Hening Wibowo',
        description: 'Hakim, 60 tahun, berpiyama. Sebentar lagi dia melakukan sesuatu yang sangat konyol.',
      },
    },
    scenes: [
      {
        title: 'Bapak di Nomor Sebelas',
        location: 'Kereta malam',
        timeOfDay: 'Larut malam',
        script: `
          conductor (sigap): Selamat malam, mohon tiketnya! Lho, kenapa Mbak duduk di atas koper di lorong?
          cellist (pasrah): Karena tempat tidurnya dipakai cello saya.
          cellist (sabar): Dia tidak muat di rak bagasi, jadi saya disuruh membelikan tiket. Nomor sebelas, dekat jendela. Dapat sarapan.
          conductor (memeriksa daftar): Betul. Bapak Cello, satu dewasa, tidak makan daging. Kalau Mbak sendiri?
          cellist (datar): Saya barang bawaannya.
          conductor thinks (kagum): Dua puluh sembilan tahun di kereta malam, baru kali ini ada orang yang tempatnya lebih jelek daripada alat musiknya.
          judge (berang): Kondektur! Saya keberatan dengan bapak di nomor sebelas!
          conductor (hati-hati): Selamat malam, Yang Mulia. Beliau berbuat apa?
          judge (tersinggung): Tidak berbuat apa-apa! Sejam saya ajak bicara dalam gelap, dan dia tidak mau menyebut namanya!
          cellist (penasaran): Ibu cerita apa saja?
          judge (merendahkan suara): Pekerjaan. Lutut. Dan bahwa besok saya mau melakukan sesuatu yang sangat konyol. Itu belum pernah saya ceritakan pada satu manusia pun.
          cellist (menahan tawa): Sampai sekarang juga belum, Bu.
          conductor (lembut): Yang Mulia, bapak di nomor sebelas itu cello.
          judge waits (setelah lama diam): Omong kosong. Saya tanya, apa umur segini sudah terlambat untuk mulai. Dan dia menjawab.
          conductor (geli): Cello itu bilang apa, Bu?
          judge (sangat yakin): Dia bilang: Hem.
          cellist (berbisik): Tapi dia cuma bunyi kalau saya gesek.
        `,
      },
      {
        title: 'Pengadilan Minta Gula Dua',
        location: 'Pojok makan penuh uap',
        timeOfDay: 'Lewat tengah malam',
        script: `
          judge (berwibawa): Tidak ada yang boleh keluar! Di gerbong ini ada yang bilang hem pada orang asing dalam gelap, dan saya akan menemukannya.
          cellist (terbatuk): Pintunya saja saya tidak bisa lihat. Dari mana uap sebanyak ini?
          conductor (tergopoh-gopoh): Itu cuma ceret, Bu. Kalau sedang senang, dia memang begitu. Mau teh, Ibu-Ibu?
          judge (tegas): Pengadilan minta gula dua. Nah. Dinding di sebelah tempat tidur saya setipis kertas. Siapa yang tidur di baliknya?
          conductor (mengelak): Itu petugas kereta, Yang Mulia.
          judge (tajam): Dan di gerbong tujuh, ada berapa petugas?
          conductor (suara kecil): Satu.
          cellist (girang): Pak Slamet! Ternyata Bapak!
          conductor (malu): Ibu tanya apa enam puluh sudah terlambat. Masa saya diam saja? Tapi waktu itu mulut saya penuh lemper.
          judge (dingin): Berarti surat saya juga Bapak dengar.
          conductor (tertunduk): Dua kali. Ibu bacakan untuk cello, lalu Ibu bacakan sekali lagi, dengan penghayatan.
          judge (menghela napas): Ya sudah. Kalau cello boleh dengar, pemain cello juga boleh.
          judge reads (khidmat): Rekan-rekan. Tiga puluh tahun saya meminta semua orang di ruang sidang tenang. Mulai besok, Hening tidak mau hening lagi.
          judge reads (lebih berani): Saya sudah membeli tuba, dan akan ikut orkes tiup. Tolong siram tanaman saya.
          cellist (terpesona): Tuba! Itu bukan konyol, Bu, itu hebat! Sekarang di mana?
          judge (agak kecewa): Di gerbong barang. Tidak ada yang membelikan dia tempat tidur.
          conductor (mengangkat tangan): Sst. Ibu-Ibu dengar itu? Tidak ada apa-apa. Tidak ada bunyi roda. Kita berhenti.
          conductor (di jendela, pucat): Saya tidak mau bikin panik. Tapi sisa keretanya ke mana, ya?
        `,
      },
      {
        title: 'Sembilan Gerbong Hilang',
        location: 'Sawah di bawah bintang',
        timeOfDay: 'Jam tiga pagi',
        script: `
          cellist (kagum): Belum pernah saya lihat bintang sebanyak ini. Atau kereta sependek ini.
          conductor (putus asa): Dua puluh sembilan tahun, payung saja tidak pernah hilang! Sekarang sembilan gerbong! Sama lokomotifnya!
          judge (tenang): Sebenarnya, merekalah yang kehilangan kita. Pak Slamet, gerbong yang satu dan yang lain disambung pakai apa?
          conductor (mengingat-ingat): Pakai tuas. Dekat pintu. Persis di sebelah gantungan jaket saya.
          cellist (curiga): Dan malam ini, jaketnya digantung di mana?
          conductor (perlahan): Di gantungan. Gantungannya agak seret. Bunyinya, klek.
          judge (kering): Cukup. Pengadilan sudah mengerti.
          conductor (merana): Di balik bukit itu ada penjaga sinyal, tapi dia tidak pernah angkat telepon. Kerjanya cuma mendengarkan musik.
          judge (memerintah): Mbak Nada, bangunkan bapak di nomor sebelas!
          cellist thinks (bahagia): Maka aku duduk di atas koper, di bawah semua bintang itu, dan memainkan lagu audisiku. Dan sekali ini, tanganku tidak gemetar.
          conductor (bersemangat): Berhasil! Ada yang datang! Banyak! Tapi, kok, lebar-lebar?
          judge (tak tergoyahkan): Itu kerbau, Pak Slamet.
          cellist (terharu): Lihat, mereka berdiri berbaris. Dan tidak ada yang batuk.
          conductor (tegang): Diam dulu! Ada yang menjawab. Di sana, dalam gelap. Lagunya sama!
          cellist (meringis): Jauh lebih rendah. Dan dari setiap dua nada, satu salah.
          judge (memucat): Suara itu saya kenal di mana pun. Itu tuba saya.
          cellist (berbisik): Lalu siapa yang meniupnya?
        `,
      },
      {
        title: 'Jam Sembilan Kurang Tujuh',
        location: 'Jalan besar di kota',
        timeOfDay: 'Pagi',
        script: `
          cellist (berlari): Tujuh menit lagi! Audisinya jam sembilan, dan gedung konsernya di ujung jalan!
          judge (terengah-engah): Angkat ujungnya, Pak Slamet! Ini cello, bukan gerobak!
          conductor (kehabisan napas): Biasanya saya tidak angkat apa-apa selain tiket, Yang Mulia!
          cellist (tertawa): Saya masih tidak percaya. Ternyata masinisnya.
          conductor (bangga): Dia balik menjemput kita! Dua puluh kilometer, jalan mundur! Dan karena klaksonnya rusak, dia pinjam tuba!
          judge (menggerutu): Seumur hidup baru sekali pegang tuba. Dan sudah lebih bagus daripada saya.
          conductor (risih): Semua orang melihat kita.
          judge (anggun): Biar saja. Hakim berpiyama memanggul tuba, tidak setiap hari ada.
          cellist (mendadak berhenti): Ini pintunya. Aduh. Tangan saya gemetar lagi. Saya tidak berani masuk.
          judge (pelan): Nada. Tadi malam saya tanya pada cello, apa saya terlambat untuk mulai. Kamu tahu apa yang menolong saya?
          cellist (suara kecil): Hem?
          judge (hangat): Persis itu.
          conductor thinks (terharu): Lalu dia masuk. Bu Hakim, tuba, dan aku duduk di tangga, menempelkan telinga ke celah pintu.
          conductor (berbisik): Ini lagu yang di sawah. Tinggal kurang kerbaunya.
          cellist (menerobos keluar): Saya diterima! Mereka tanya kenapa saya begitu tenang. Saya bilang, penonton saya semalam sangat sopan.
          judge (penuh kemenangan): Sidang ditutup! Ayo cepat, kalian berdua. Orkes saya mulai jam sepuluh, dan nada yang saya kenal baru satu. Kamu.
          conductor (berdeham): Sebentar, Ibu-Ibu. Aturan tetap aturan. Bapak di nomor sebelas belum sarapan.
          cellist (kelaparan): Katanya dia tidak lapar. Katanya buat saya saja.
        `,
      },
    ],
  },
  sideB: {
    title: 'Sisi B',
    subtitle: 'Piringan hitam yang kembali setelah lima belas tahun',
    description:
      'Dua sahabat lama membuka lagi toko piringan hitam mereka, sehari saja. Pembeli pertama malah mau mengembalikan barang. Di sisi belakang piringannya tidak ada musik. Yang ada bapak-bapak, memanggil-manggil Juni.',
    genre: 'Kehidupan sehari-hari',
    cast: {
      owner: {
        name: 'Juni',
        fullName: 'Juni Astuti',
        description: 'Pemilik toko Sisi B, 63 tahun. Dulu penyanyi, dan katanya dia tidak rindu.',
      },
      friend: {
        name: 'Togar',
        fullName: 'Togar Siregar',
        description:
          'Sahabat terlama Juni dan rekannya di toko, 63 tahun. Tidak pandai bicara, apalagi membatalkan sewa.',
      },
      customer: {
        name: 'Wulan',
        fullName: 'Wulan Sari',
        description: 'Pembeli, 38 tahun, yang cuma mau uangnya kembali, sepuluh ribu.',
      },
    },
    scenes: [
      {
        title: 'Hari Terakhir',
        location: 'Toko piringan hitam',
        timeOfDay: 'Sabtu pagi',
        script: `
          owner (ceria): Jam sembilan! Toko Sisi B, buka untuk terakhir kalinya. Togar, balik papannya.
          friend (menggerutu): Tidak mau dibalik. Sudah lima belas tahun tulisannya tutup. Betah dia.
          owner (cekatan): Sisanya kita jual, hari Senin kuncinya kita kembalikan. Sehari saja, dan dilarang pasang muka sedih.
          friend (datar): Mukaku memang begini, Juni.
          owner thinks (hangat): Empat puluh tahun aku membuntuti orang ini, menata ulang piringan hitam. Soalnya dia menyusunnya menurut cuaca.
          customer (terengah-engah): Permisi? Benar ini buka? Saya mau mengembalikan piringan hitam.
          owner (heran): Dikembalikan? Belinya kapan?
          customer (malu-malu): Hari terakhir toko ini buka. Lima belas tahun yang lalu.
          friend (kagum): Berarti sudah dipikir matang-matang. Tergores?
          customer (serba salah): Tidak, bagus sekali. Tapi selama ini saya cuma memutar sisi depannya. Minggu lalu saya balik, dan tidak ada musiknya. Adanya bapak-bapak.
          owner (geli): Terus, bapak itu mau apa?
          customer (serius): Mencari orang. Dia panggil-panggil Juni, Juni. Di sini ada yang namanya Juni?
          friend thinks (panik): Mati aku. Piringan yang itu. Tolonglah, jarum, patah sekarang juga.
          owner (penasaran): Sini, Mbak. Kita dengar bapak itu mau bilang apa.
          friend reads (lebih muda, berkeresek): Juni, ini aku. Di depanmu aku tidak bisa bilang. Jadi kubilang di belakang, di piringan yang paling kamu suka.
          owner (tercengang): Togar, ini kan kamu!
          friend (buru-buru): Suara mirip itu banyak! Jarumnya juga sudah tua. Aduh, gas di rumah habis! Aku beli dulu!
          customer (melongo): Dia lari ke tengah hujan tanpa payung. Sebenarnya dia mau bilang apa pada Ibu?
        `,
      },
      {
        title: 'Sepuluh Ribu',
        location: 'Emperan toko, hujan',
        timeOfDay: 'Siang',
        script: `
          owner (tegas): Togar. Sudah setengah jam kamu berdiri di sini. Di sini tidak jual gas. Ini bank.
          friend (lesu): Iya. Aku sudah sadar.
          owner (melunak): Kamu sampai bikin piringan hitam untukku. Kenapa tidak pernah bilang?
          friend (terluka): Kenapa kamu tidak pernah jawab? Depannya lagu kesukaanmu, belakangnya aku. Kuselipkan di sampul yang kamu buka tiap hari, biar malam itu juga kamu dengar.
          owner (terkejut): Tapi aku tidak dengar! Sorenya sudah kujual, ke orang pertama yang senyum padaku!
          friend (terpukul): Kamu jual? Laku berapa?
          owner (merasa bersalah): Sepuluh ribu.
          friend thinks (pusing): Selama lima belas tahun, tiap hari Minggu kami makan siang bersama, dan tiap kali aku merajuk. Gara-gara sepuluh ribu.
          owner (tertawa): Ya sudah, bilang sekarang. Aku di sini, basah kuyup, dan aku mendengarkan.
          friend (keras kepala): Tidak bisa. Di depan mesin saja aku harus mengulang sebelas kali.
          customer (menerjang genangan): Di sini rupanya! Masa pembeli disuruh jaga toko? Saya sudah menjual satu lampu meja!
          owner (kaget): Kami tidak jual lampu meja.
          customer (bangga): Sekarang memang tidak lagi. Dan saya sudah dengar sisa rekamannya. Sudah saya catat untuk Ibu.
          customer reads (hati-hati): Aku belum mau berhenti, Juni. Aku sudah dapat tempat baru. Kecil, dan atapnya bocor. Datanglah malam ini ke Gang Melati nomor sembilan. Lampunya kubiarkan menyala.
          owner (terharu): Gang Melati. Dan aku tidak datang.
          friend (pelan): Iya. Kamu tidak datang.
          customer (mengacungkan sesuatu): Ini menempel di dalam sampulnya. Kunci.
          owner (perlahan): Togar. Di balik pintu itu, sekarang ada apa?
        `,
      },
      {
        title: 'Gang Melati Nomor 9',
        location: 'Gang kecil',
        timeOfDay: 'Menjelang malam',
        script: `
          friend (gelisah): Pasti sudah tidak ada. Sudah jadi tempat cuci baju. Atau parkiran. Kita makan bakso saja, yuk.
          customer (riang): Saya mau lihat parkirannya.
          owner (curiga): Togar, kok tiap belokan jalanmu makin pelan?
          friend (mengelak): Lututku sakit.
          owner (tajam): Dua-duanya lutut baru! Foto rontgennya kamu pamerkan ke seluruh kampung!
          customer (menghitung): Nomor lima, nomor tujuh, lalu nomor sebelas. Nomor sembilan tidak ada.
          friend (menyerah): Turun tangga itu. Di belakang sepeda.
          owner (berhenti): Lampunya menyala.
          friend (malu): Kan sudah kubilang, kubiarkan menyala.
          owner (terpana): Selama lima belas tahun? Siapa yang bayar sewanya?
          friend (bergumam): Tidak seberapa. Lagi pula kamu tahu, aku tidak pandai membatalkan apa-apa.
          customer thinks (terharu): Aku cuma mau uangku kembali, sepuluh ribu. Sekarang aku berdiri memegang kunci, dan mereka berdua tidak ada yang berani menerimanya.
          owner (bingung): Terus Rosma? Tiga puluh tahun kalian menikah, jangan bilang dia tidak tahu!
          friend (heran): Ya tahulah. Pisang gorengnya kan dia yang bikin.
          owner (makin bingung): Pisang goreng apa?
          customer (menempelkan telinga ke pintu): Sst! Ada orang di dalam. Bukan, ada banyak. Mereka bertepuk tangan!
          owner (berbisik): Togar. Siapa yang bertepuk tangan di toko kita?
        `,
      },
      {
        title: 'Nomor Satu',
        location: 'Panggung yang sangat kecil',
        timeOfDay: 'Malam Minggu',
        script: `
          customer (berbisik): Empat puluh kursi, penuh semua! Dan panggungnya sungguhan, ada tirainya!
          friend (tersipu): Itu tirai kamar mandi. Tiap malam Minggu, yang datang ke sini orang-orang yang bisa sesuatu, tapi tidak bagus-bagus amat.
          customer (senang): Sengaja?
          friend (serius): Sengaja. Di luar sana, semua orang cuma memperlihatkan sisi A. Tempat ini untuk sisi yang satu lagi. Makanya kunamai Sisi B.
          owner (terharu): Seperti toko kita.
          friend (lembut): Di samping panggung ada daftar. Bacalah. Dari atas.
          owner reads (tersendat): Malam ini. Nomor satu, Juni, menyanyi. Nomor dua, Pak Bakri, sulap kartu. Nomor tiga, Rosma, trombon.
          owner (bingung): Tapi aku tidak pernah mendaftar.
          friend (seolah biasa saja): Memang. Aku yang menulis namamu. Tiap minggu. Kami tunggu satu menit, lalu mulai dari nomor dua.
          owner thinks (tergetar): Tiap minggu. Hampir delapan ratus malam Minggu. Dan aku duduk di rumah, mengira semuanya sudah selesai.
          owner (panik): Togar, sudah lima belas tahun aku tidak menyanyi! Aku pasti lupa liriknya!
          customer (praktis): Kalau begitu, Ibu datang ke tempat yang tepat.
          friend (lantang): Selamat malam, semuanya! Malam ini, kita mulai dari nomor satu!
          customer (menahan napas): Langsung sunyi. Kartu Pak Bakri jatuh semua.
          owner (serak, lalu jernih): Selamat malam. Saya Juni. Maaf, agak terlambat.
          friend thinks (bahagia): Bait kedua dia lupa semua. Tapi itu lagu terindah yang kudengar selama lima belas tahun.
          customer (berdeham): Maaf, saya tidak mau merepotkan. Tapi sepuluh ribu saya, bisa kembali?
          owner (tertawa): Enak saja! Tapi malam Minggu depan, nomor empat itu kamu.
        `,
      },
    ],
  },
};
