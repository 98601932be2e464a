import { AGE, ALONE, behind, gap, LATIN, numberReader, type Signs, TEEN, YEAR } from './signs';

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
};
