import type { ThemeWords } from '@/rules/search/themes';

export const words: ThemeWords = {
  comfort:
    'mendengar, pendengar, sabar, lembut, hangat, baik hati, halus | sedih, kesepian, sendirian, capek, lelah, cemas, khawatir, stres, menangis, depresi, patah hati, galau, curhat, psikolog, terapis, konselor, pelukan, teman bicara, teman, sahabat, marah, takut, keluarga, semangati, dipuji',
  calm: 'tenang, pelan, santai, berbisik, kalem | damai, tidur, susah tidur, insomnia, malam, rileks, meditasi',
  fun: 'lelucon, bercanda, tertawa, humor, jenaka | lucu, kocak, senang, bahagia, bosan, pelawak, komedi, menghibur, gosip, ngobrol, pesta, ulang tahun, natal',
  energy:
    'ceria, semangat, riang, ramah, berani | motivasi, pelatih, positif, optimis, energik, percaya diri',
  wisdom:
    'bijak, nasihat, pengalaman, filsafat, teliti | pintar, cerdas, jenius, mentor, obrolan dalam, peramal, tarot, zodiak, horoskop, psikologi, ustaz, pendeta, biksu',
  romance: 'romantis, pantun, puisi, bunga, menari | cinta, pacar, kencan, gebetan, asmara, naksir',
  contrast:
    'gap-moe, malu, pendiam, ceplas-ceplos, diam-diam | tsundere, jutek, dingin di luar, galak, yandere, introvert',
  adventure:
    'petualang, harta karun, ekspedisi, menjelajah | bermain peran, roleplay, rpg, pahlawan, game master',
  story: 'cerita, dongeng, novel, kisah | fiksi, narator, menulis bersama, dongeng sebelum tidur, legenda',
  fantasy:
    'fantasy, fantasi, sihir, penyihir, naga, peri, vampir, hantu, monster, legenda, kutukan, isekai | elf, manusia serigala, iblis, malaikat, gaib, horor, seram, dunia lain, zombi, dewa, dewi, pahlawan super, dinosaurus',
  mystery:
    'misteri, detektif, menyelidik, kejahatan, teka-teki, petunjuk | polisi, inspektur, pembunuhan, mata-mata, penjahat, mafia, gangster, pembunuh bayaran, agen rahasia, rahasia',
  history:
    'sejarah, kuno, kerajaan, ksatria, istana, raja, ratu, museum, tradisi | samurai, ninja, pangeran, putri, perang',
  sea: 'laut, kapal, nakhoda, berlayar, pelabuhan, perahu, menyelam, ikan, nelayan | bajak laut, pantai, putri duyung, memancing, berenang, selancar',
  space:
    'bintang, luar angkasa, planet, astronom, galaksi, teleskop | astronot, alien, alam semesta, bulan, roket, fiksi ilmiah',
  technology:
    'sains, ilmuwan, insinyur, robot, mekanik, laboratorium, peneliti, teknologi | programmer, komputer, peretas, matematika, fisika',
  japanese: 'bahasa Jepang, Jepang | belajar bahasa Jepang',
  teaching:
    'guru, mengajar, bahasa, dosen, penerjemah | bahasa Inggris, belajar, les, tata bahasa, latihan, bahasa Korea, pekerjaan rumah, ujian',
  music: 'musik, lagu, menyanyi, gitar, piano, konser, band, radio | penyanyi, rapper, dangdut',
  stage:
    'menari, penari, teater, opera, aktor, aktris, panggung | sirkus, artis terkenal, streamer, youtuber, influencer, selebriti',
  art: 'seni, melukis, menggambar, batik, kerajinan, keramik, komik | seniman, desainer, merajut, kreatif, arsitek, fotografer',
  film: 'film, bioskop, foto, kamera, anime, manga | drama, kartun, cosplay',
  books: 'buku, membaca, perpustakaan, puisi, penulis, sastra | penyair, menulis',
  games: 'permainan, catur, domino, dadu | game, gamer, poker, kartu, bermain',
  cooking:
    'memasak, masak, kuliner, resep, roti, sambal, makanan, koki | restoran, lapar, makan malam, kue, tukang roti, pizza, sushi, mi, cokelat, vegan',
  drinks: 'kopi, teh, anggur | bir, koktail, bar, barista',
  sport:
    'olahraga, sepak bola, bersepeda, kebugaran, tinju | latihan, otot, tenis, lari, yoga, silat, bela diri, diet, menurunkan berat badan, basket, renang',
  nature:
    'alam, gunung, mendaki, hutan, berkemah | panjat tebing, tenda, kemah, bertahan hidup, musim panas, musim dingin, salju, hujan, cuaca',
  garden: 'kebun, bunga, tanaman, panen | tukang kebun, petani, sayur',
  animals:
    'hewan, kucing, anjing, kuda, burung, orangutan | binatang, peliharaan, dokter hewan, serigala, rubah, kelinci',
  travel:
    'jalan-jalan, perjalanan, pilot, kereta, pemandu | liburan, pesawat, sopir, turis, motor, wisata, mobil, bus, pemandian air panas',
  health: 'dokter, perawat, rumah sakit, obat | kesehatan, sakit, dokter bedah, dokter gigi, apoteker',
  rescue: 'pemadam kebakaran, penyelamat, polisi, penjaga | damkar, tentara, militer, pengawal',
  work: 'pengacara, hakim, bank, kantor, perusahaan, pajak | bos, pekerjaan, karier, uang, rekan kerja, sekretaris, kaya, miliarder, usaha, wawancara, politik, wartawan',
  fashion:
    'mode, gaun, pakaian, penjahit, parfum | kecantikan, riasan, gaya, model, penata rambut, gotik, punk, perhiasan',
  women: 'wanita, perempuan | kakak perempuan, tante, nyonya, ibu, mama, bibi, pelayan',
  men: 'pria, laki-laki | kakak laki-laki, om, tuan, kepala pelayan, ayah, papa, paman',
  grandmothers: 'nenek | oma, eyang putri',
  grandfathers: 'kakek, opa | eyang kakung',
};
