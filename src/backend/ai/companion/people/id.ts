import { words } from '../phrasebook';
import type { Own } from './own';

export const people: Record<string, Own> = {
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
  },
};
