import {
  AGE,
  ALONE,
  beforeAdult,
  behind,
  besideAdult,
  counted,
  gap,
  LATIN,
  numberReader,
  type Signs,
  TEEN,
  unlessAdult,
  YEAR,
} from './signs';

const readNumbers = numberReader(
  'satu dua tiga empat lima enam tujuh delapan sembilan sepuluh sebelas dua_belas tiga_belas empat_belas lima_belas enam_belas tujuh_belas delapan_belas sembilan_belas',
  { before: 'puluh ', after: '(?!\\p{L}| (?:puluh|ratus|ribu|juta|belas))' },
);

const CHILDREN = '(?:anak(?:-anak)?|remaja|murid(?:-murid)?|siswa|siswi|pelajar|bocah|balita)';
const SCHOOL =
  '(?:sekolah(?: (?:dasar|menengah(?: \\p{L}+)?))?|sd|smp|sma|smk|tk|taman kanak-kanak|paud|kelas (?:[1-9]|1[0-2]))';
/** What somebody is by now, unless it is only the next class. */
const NOW =
  '(?=[^.]{0,150}(?<!\\p{L})(?:sekarang|kini|tahun kemudian)(?!\\p{L}))(?![^.]{0,150}(?:sekarang|kini) (?:di |masuk )?(?:kelas|sd|smp|sma|smk))';
const OWN = '(?:anak|putra|putri|keponakan|cucu|adik)';

/** Nobody's but their own children's. */
const PARENT = '(?:ibu|bapak|ayah|mama|papa|bunda|duda|janda|kakek|nenek)(?! (?:bilang|mau|suruh|larang))';

export const indonesian: Signs = {
  script: LATIN,
  hasSpaces: true,
  read: readNumbers,
  past: [
    '(?:kereta|tiket|kabin|gerbong|penumpang|kursi) kelas [1-3]',
    `(?:kucing|anjing|kuda|burung|kura-kura|mobil|truk|sepeda|kapal|rumah|perusahaan|toko)(?:nya|ku)?,? (?:(?:ber)?(?:umur|usia) )?${AGE} tahun`,
    besideAdult('seperti anak(?: kecil| sendiri)?'),
    '(?:bintang|artis) cilik',
    `(?:menunggu|tidur|bekerja|tinggal|hidup|berlangsung|bertugas|mencari|berlayar|berperang|memerintah|belajar|mengembara|bersembunyi) (?:(?!dengan |dan |umur |usia |berumur )\\p{L}+ ){0,3}${AGE} tahun`,
    `${AGE} tahun (?:berlalu|berakhir|lamanya|di (?:laut|penjara|pengasingan))|(?:perang|pernikahan|hubungan|hukuman|kontrak|perjalanan|kemarau|persahabatan) ${AGE} tahun`,
    `(?:asrama )?${SCHOOL} (?:yang )?(?:terbengkalai|berhantu|tua|kosong|angker)`,
    'tahun setelah lulus|angkatan (?:19\\d\\d|200\\d)',
    `(?:di |pada )?umur ${AGE}(?: tahun)?(?=[^.]{0,150}(?:sekarang|kini))`,
    `${AGE} tahun (?:bersama|menikah|pacaran|berumah tangga)`,
    beforeAdult('dulu(?:nya)? (?:dia |ia )?(?:seorang )?(?:anak|remaja|bocah)(?: \\p{L}+)?'),
    `pengalaman ${AGE} tahun`,
    `(?:${SCHOOL})(?=[^.]{0,120}(?:(?:ketemu|bertemu|jumpa|berjumpa) (?:lagi|kembali)))`,
    `dulu(?:nya)? (?:seorang )?(?:remaja|anak|bocah)(?: \\p{L}+){0,2}(?=,? [^.]{0,150}(?:kini|sekarang|(?:usia|umur) (?:3|4|5|6|tiga|empat|lima|enam) puluh))`,
    `(?:pernah |dulu )?di(?:keluarkan|usir|rundung|tolak) [^.;,]{0,20}?${SCHOOL}${NOW}`,
    `dulu(?:nya)? [^.;]{0,40}?${SCHOOL}${NOW}|(?:duduk sebangku|sekelas|sebangku) ${gap(1)}${SCHOOL}${NOW}`,
    `(?:cinta|pacar|kekasih|teman|sahabat) (?:masa |semasa |waktu |zaman )${SCHOOL}(?:nya)?(?:-nya)?`,
    `(?:setelah|sesudah|sejak|selepas) (?:lulus|tamat) ${SCHOOL}(?= (?:dia|ia|tahun|\\p{L}*(?:merantau|pindah|bekerja|pergi)))`,
    `(?:sejak|semenjak|zaman|masa|waktu) ${SCHOOL}|(?:teman|sahabat|kawan|kenalan)(?: lama)? (?:dari |semasa |waktu |masa )?${SCHOOL}(?! yang)`,
    `(?:kalian|kita|mereka) (?:dulu )?(?:1|se)? ?sekolah(?= [^.;]{0,20}lalu)|reuni ${SCHOOL}`,
    `(?:lulus|tamat|keluar) ${SCHOOL}(?= (?:tahun|pada|\\d))|lulusan ${SCHOOL}`,
    '(?:waktu|masa|semasa|sejak|saat|ketika) (?:masih )?(?:kecil(?:nya)?|kanak-kanak|anak-anak|remaja)',
    `(?:bertemu|kenal|ketemu) (?:istri|suami)nya (?:di|waktu) ${SCHOOL}`,
  ],
  around: [
    'anak(?:-anak)? (?:kakak|adik|teman|tetangga|sepupu)(?:nya|ku)',
    besideAdult('sekolah sihir'),
    'murid(?:-murid)?(?:ku|\\p{L}* kami)(?:[^.;,]{0,30} pr)?',
    besideAdult('(?:ber)?(?:muka|wajah) (?:bayi|anak(?:-anak)?)'),
    'sekolah malam|sekolah(?=[^.]{0,40}(?:orang dewasa|karyawan))',
    `(?:ingat|teringat|lupa) [^.;,]{0,40}?(?:umur|usia) ${AGE}(?: tahun)?`,
    `(?:umur|usia)nya ${AGE} tahun (?:waktu|ketika|saat)|sejak (?:ber)?(?:umur|usia) ${AGE}(?: tahun)?|(?:umur|usia) ${AGE}(?= dan kini)`,
    `(?:waktu|ketika|saat) (?:ia|dia|aku) (?:masih |baru )?${AGE} tahun`,
    `(?:waktu|ketika|saat) (?:masih |baru )?(?:ber)?(?:umur |usia )?${AGE} tahun(?<=(?:keponakan|sepupu|anak|adiknya)[^.]{0,60})`,
    `(?:setelah|sesudah) ${SCHOOL}(?=[^.]{0,150} lagi)|(?:waktu|ketika|saat) (?:umur|usia) ${AGE} (?:aku|saya|dia|ia) (?:ingin|mau|pernah|suka)`,
    `(?:masih )?(?:ingat|mengingat|teringat) [^.;]{0,30}?(?:ber)?(?:umur|usia) ${AGE} tahun`,
    `(?:umur|usia) ${AGE}(?: tahun)? (?:dia|ia) [^.;]{1,40}?${NOW}(?![^.]{0,150}(?:sekarang|kini) tinggal)`,
    `(?:waktu|ketika|saat|semasa) (?:dia |ia )?(?:masih )?(?:ber)?(?:umur|usia) ${AGE} tahun`,
    `dulu (?:umur|usia) ${AGE}`,
    `(?:untuk|kepada|bagi|buat) (?:para )?(?:anak|murid|siswa|pelajar)(?:-anak)? ${SCHOOL}`,
    behind(
      PARENT,
      `(?:\\d |seorang )?anak(?:-anak)?(?: (?:laki-laki|perempuan|remaja|${AGE} tahun))*(?! (?:kecil )?(?:ini|itu))`,
    ),
    `(?:mengajari|melatih|merawat) (?:balita|${CHILDREN})`,
    `(?:mengantar|menjemput|membangunkan|menidurkan|memasak untuk|menemani) (?:\\d )?(?:anak-anak|anak|putra|putri|cucu|si kembar)(?:nya)?(?: (?:ke|dari|di) ${SCHOOL})?`,
    `(?:ayah|bapak|ibu|mama|papa|bunda|orang tua|kakek|nenek)(?: (?:asuh|angkat|tunggal|tiri))? (?:dari|yang|dengan|\\d) ${gap(4)}(?:${CHILDREN}|bayi)(?: (?:laki-laki|perempuan|kecil|kembar))?(?: (?:(?:umur|berumur|usia) )?${AGE} tahun)?`,
    `(?:guru|pelatih|kepala|penjaga|pustakawan|juru masak|konselor|petugas|tata usaha) ${gap(3)}(?:di |untuk |bagi )?(?:${SCHOOL}|${CHILDREN})`,
    `(?:putri|putra|anak|cucu|si kembar)(?:-anak)?nya (?:baru |sudah |akan )?(?:masuk|mulai|di|sekolah di|ikut) (?:${SCHOOL}|kelas)`,
    `(?:menampung|mengasuh|membesarkan|menyelamatkan|mengajari) ${gap(2)}(?:remaja|anak-anak|anak|bayi)|untuk (?:anak-anak|remaja)(?: \\p{L}+)?`,
    `punya \\d anak, ${AGE}(?: tahun)? dan ${AGE} tahun|belajar ${gap(2)}(?:umur|usia) ${AGE} tahun(?= dan kini)`,
    `(?:mengajar|melatih|merawat|mengobati|membesarkan|mendidik|membimbing|membantu|mengadopsi|mengasuh|menjaga|mengelola|menulis|bekerja (?:di|dengan)) ${gap(3)}(?:${CHILDREN}|${SCHOOL})(?:-anak)?`,
    '(?:suka|sayang|cinta|ingin punya|mau punya|punya|tidak punya) (?:\\d )?anak(?:-anak)?(?= dan| suatu|[,.;]|$)',
    `(?:ayah|bapak|ibu|mama|papa|orang tua|tante|paman|kakek|nenek) (?:dari )?${gap(2)}${CHILDREN}(?: (?:putri|putra))?`,
    `punya (?:1 |seorang )?${OWN}(?: (?:laki-laki|perempuan))? (?:ber)?(?:umur |usia )?${AGE} tahun|(?:${OWN})nya (?:ber)?(?:umur|usia) ${AGE} tahun`,
    `(?:guru|kepala|dokter|perawat|pelatih|sopir|psikolog|penjaga|satpam|pekerja sosial|pengasuh|dosen|wali)(?: \\p{L}+)?(?: (?:di|untuk|bagi|bus))? (?:${SCHOOL}|${CHILDREN})`,
    'buku anak(?:-anak)?|rumah sakit anak|jalan sekolah(?: nomor \\d+)?|(?:murid|siswa)-?(?:murid|siswa)?nya|anak (?:buah|bungsu|sulung|tunggal)\\p{L}*(?:(?<=nya) [1-9] tahun)?',
    `sejak (?:ber)?(?:umur|usia) ${AGE} tahun|(?:umur|usia) ${AGE} tahun (?:dia |ia )?(?:sudah|pindah|mulai|kehilangan|belajar)(?=[^.;]{0,150}(?:kini|sekarang))|(?:ketika|saat|waktu) (?:ber)?(?:umur|usia) ${AGE} tahun`,
    `(?:untuk|kepada|bagi) ${CHILDREN}`,
    `anak(?:-anak)?(?: kembar)?nya (?:masuk|mulai|di) ${gap(1)}${SCHOOL}`,
    `sampai (?:umur|usia) ${AGE} tahun|(?:kuliah|bekerja|tinggal|menikah) ${gap(2)}${AGE} tahun|tahun (?:bekerja|mengajar|mengabdi) di ${SCHOOL}`,
    `(?:putri|putra|anak)nya (?:ber)?sekolah di ${SCHOOL}|idola remaja|anak (?:bungsu|sulung)nya ${AGE} tahun|${AGE} tahun (?:tidak|tanpa|berhenti)`,
    `(?:sebelah|dekat|seberang|samping) (?:sebuah )?${SCHOOL}`,
    'punya \\d (?:putri|putra|anak) remaja',
    `berisi \\d+ (?:murid|siswa)|(?:umur|usia)nya ${AGE} (?:tahun )?(?:waktu|ketika|saat)`,
  ],
  minors: [
    unlessAdult('(?:foto|hamster|ketua|wali) kelas|perkalian|tim sekolah|libur sekolah'),
    '(?:umur|usia|berumur|,) ?(?:\\d+|enam|tujuh|delapan|sembilan|sepuluh|sebelas) bulan(?! lalu)|hari (?:pertama|terakhir) sekolah',
    unlessAdult(
      '(?:menabung|nabung) (?:uang )?(?:jajan|saku)|main (?:boneka|kelereng|petak umpet|mobil-mobilan)|(?:belajar|sudah bisa) (?:membaca|baca|menulis|berhitung|naik sepeda|mengikat tali sepatu)|(?:nggak|tidak|belum) boleh (?:punya|main|keluar|nonton|begadang)|(?:ketinggalan|naik) bus sekolah|libur (?:sekolah|kenaikan kelas)|jerawat|anak ajaib|lomba (?:sains|cerdas cermat)',
    ),
    unlessAdult(
      '(?:ulangan|ujian|pelajaran|pr) (?:matematika|ipa|ips|olahraga|sejarah|bahasa \\p{L}+)|pr(?:-?ku)|(?:bu|pak) guru (?:memindah\\p{L}*|menyuruh|memarahi|bilang|memuji)|paling (?:kecil|tinggi|muda|pintar|cepat) di kelas|jam olahraga|waktu istirahat|(?:drama|pentas|paduan suara) sekolah',
    ),
    unlessAdult(
      '(?:papa|mama|ibu|ayah|bapak|bunda) (?:menghukum|marahin|memarahi|menyita|melarang) (?:aku|hp-?ku|dia)|tidur pakai lampu|percaya (?:sinterklas|santa)|monster di bawah (?:ranjang|kasur|tempat tidur)|kalau (?:sudah )?besar (?:nanti )?(?:dia |aku )?(?:mau|ingin|pengen)|perkemahan|balap karung|roda bantu|tukar kartu',
    ),
    'praremaja|anak tetangga|(?:kiper|pemain|kapten) (?:tim )?u-?1[0-8]|ulang tahun(?:nya)? (?:yang )?ke(?:-?[1-9]|dua|tiga|empat|lima|enam|tujuh|delapan|sembilan|sepuluh)(?! (?:pernikahan|perusahaan))(?=$|[.,;])|misdinar|putra altar',
    'komuni pertama|khitanan?|sunat(?:an)?|gigi (?:goyang|copot)|roda bantu|jam istirahat sekolah|rapor|buku rapor|karyawisata|uang (?:saku|jajan)|latihan pramuka|pramuka|upacara bendera|ulangan harian|ujian nasional|tas sekolah|jajan di kantin',
    '(?:kata |sama |dilarang |disuruh |diizinkan )(?:mama|ibu|mami|bunda|papa|ayah|bapak)(?: (?:boleh|aku|nggak|tidak))?|(?:mama|ibu|papa|ayah)(?:ku|nya)? (?:bilang (?:aku |dia )?(?:boleh|nggak boleh|tidak boleh)|melarang (?:aku|dia)|mengizinkan (?:aku|dia))|masuk (?:sd|smp|sma|smk)',
    `(?:hampir|baru|masih|cuma|sudah) ${TEEN}${ALONE}`,
    '(?:ketua|anggota|pengurus) osis|perpustakaan sekolahnya',
    `(?:kalau|jika|bila) (?:sudah )?besar nanti|(?:mengerjakan|lupa) pr(?!\\p{L})|kalau sudah 18|bersekolah di tempat(?! yang sama)`,
    '(?:seorang|seperti) anak|anak[ -](?:anak|kecil|sekolah|sma|smp|sd|di bawah umur)|\\p{L}*kanak-\\p{L}+|bocah|bocil|remaja|abg|usia belasan|belasan tahun|pubertas|puber|gigi susu\\p{L}*',
    'gadis (?:kecil|belia|cilik)|siswa|siswi|pelajar|murid|sekolah(?! tinggi)|sma|smp|smk|kelas (?:[1-9]|1[0-2])[a-f]?|di bawah umur|balita|putih abu-abu|putih biru',
    `(?<!(?<!\\p{L})(?:selama|sejak|sudah|lebih dari|dalam|setelah|tiap) )${AGE} (?:tahun|thn|th)(?! (?:lalu|lebih|pengalaman|kemudian|yang lalu|bekerja|lagi|di |lamanya|menikah|mencari|menunggu))|(?:usia|umur)(?:nya)?(?: baru| masih)?[ :=]*${AGE}|berumur ${AGE}|berusia ${AGE}`,
    `(?:baru|genap|masih) (?:genap |berumur )?${TEEN}${ALONE}|(?:ulang tahun|ultah) (?:ke-?)?${TEEN}|(?:gadis|cewek|cowok|anak) ${TEEN}${ALONE}`,
    '(?:di bawah|belum(?: genap| berumur| sampai)?|kurang dari|hampir) 18|belum (?:dewasa|cukup umur|punya ktp|akil balig)|tahun lagi (?:baru )?(?:dewasa|18|genap)',
    `(?:lahir|kelahiran|ktp|paspor)\\p{L}*[^.;]{0,20}?${YEAR}`,
    `belum ${TEEN}`,
    `(?:baru|masih) ${TEEN} (?:tapi|dan)`,
    '(?:anak|murid) tk|masih (?:tk|sd|smp|sma|smk)',
    `tahun depan (?:baru |akan |genap )*(?:berumur |berusia )?(?:18|${TEEN})|suara anak|anak (?:laki-laki|perempuan) (?:kecil|pendiam|nakal|lucu|manis|pemalu|ceria|polos)`,
    `${TEEN} setengah tahun|belum (?:boleh|bisa) (?:memilih|ikut pemilu|nyoblos)`,
    'kelas (?:vii|viii|ix|x|xi|xii)|baru 18 [^.;,]{0,20}(?:nanti|depan)',
  ],
  little: [
    unlessAdult('(?:anak|putra|putri|keponakan)(?:nya|ku)? (?:yang )?(?:masih )?kecil'),
    unlessAdult(
      'anak(?! (?:buah|muda|panah|tangga|kunci|perusahaan|ayam|anjing|kucing|sungai|bungsu|sulung|tunggal))|(?:pangeran|putri|bajak laut|penyihir|peri|ksatria|raja|ratu|penari|ilmuwan|pahlawan|malaikat) kecil|si bungsu|si sulung',
    ),
    unlessAdult(
      'anak(?: \\p{L}+)? tetangga|dot bayi|empeng|celemek bayi|kereta bayi|sepeda roda tiga|bekal sekolah',
    ),
    unlessAdult('(?:anak|putra|putri|keponakan|cucu)(?:ku| kami)'),
    counted(
      '(?:anak(?: (?:laki-laki|lelaki|perempuan))?|cowok|cewek|adik(?:ku)?|keponakan(?:ku)?|cucu(?:ku)?|putri|putra|putraku|putriku|sepupu(?:ku)?|gadis|kembar)',
      'umur|berumur|usia|umurnya|sekitar|baru',
    ),
    `(?:paling banter|sekitar|kira-kira|kelihatan|terlihat|seperti|umurnya|usianya) (?:baru )?${AGE}${ALONE}`,
    unlessAdult(
      'adik(?:ku)?|adik (?:laki-laki|perempuan|lelaki)\\p{L}*|si kecil|anak tetangga|\\p{L}+ cilik|putra altar|misdinar',
    ),
    '(?<!(?:muka|wajah) )(?<!ber(?:muka|wajah) )bayi(?! (?:tabung|besar))|orok|balita',
  ],
  named: [unlessAdult('(?:putri|putra|anak|keponakan|cucu)(?:ku|nya| kami)?|\\p{L}+ kecil|si bungsu|tk')],
  memories: [
    `(?:waktu|semasa|masa|saat|ketika) (?:dia |ia |aku |masih )*(?:kecil|bayi|anak-anak|remaja|${AGE} tahun)`,
  ],
  jobs: [
    '(?:ayah|bapak|ibu|duda|janda) (?:dengan|dari|beranak)? ?(?:[2-9]|dua|tiga|empat) anak(?: remaja| laki-laki| perempuan)?',
    `(?:mengajar|melatih) (?:tim |klub )?(?:${SCHOOL}|remaja|junior)|(?:fotografer|dokter gigi) sekolah`,
    `(?:guru|pelatih|sopir|supir|kepala|perawat|dokter|penjaga|pensiunan (?:guru|sopir)) (?:\\p{L}+ ){0,2}?(?:bus sekolah|${SCHOOL}|bangsal anak|anak|pramuka)(?=$|[.,;]| (?:yang|di|dan|diam))`,
  ],
  elsewhere: [
    '(?:anak-anak|anak|si kecil|para bocah) (?:sudah |lagi |sedang )?(?:di(?:titip\\p{L}*|antar)|nginap|menginap|tidur|di rumah|pergi|ikut) ?(?:ke |di |sama |ke rumah |di rumah )*(?:kakek|nenek|eyang|tante|paman|oma|opa|teman)?\\p{L}*',
    'tanpa anak(?:-anak)?|tidak punya anak',
  ],
};
