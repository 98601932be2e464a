import { LATIN, type DangerSigns } from './signs';

const NOT = '(nggak|ngga|gak|ga|enggak|tidak|tak|ndak|gk|tdk|ngak|engga)';
const ME = '(aku|gue|gw|gua|saya|aq|akuh|kami)';
const FAMILY =
  '(suami~|istri~|pacar~|cowok~|cewek~|mantan~|bapak~|ayah~|papa~|ibu~|mama~|orang ?tua~|ortu~|ayah tiri~|bapak tiri~|ibu tiri~|kakak~|abang~|adik~|om~|paman~|tante~|kakek~|nenek~|sepupu~|anak~|bos~|pelatih~|guru~|tetangga~|majikan~)';
const HITS =
  '(m[ue]?mukul~|mukul~|pukul~|nampar~|menampar~|tampar~|nendang~|menendang~|nyekik~|mencekik~|cekik~|menganiaya|aniaya~|nyiksa~|menyiksa~|siksa~|perkosa~|memperkosa|ngelecehin|melecehkan|lecehkan|ngancam~|mengancam~|ancam~|ngurung~|mengurung~|gebuk~|ngegebuk~|hajar~|ngehajar~|banting~|jambak~|nyundut~|kdrt|kasar sama|kasarin|main tangan|ngeraba~|meraba~|raba~|nyentuh~|menyentuh~|maksa~|memaksa~)';
const HURT =
  '(dipukul~|ditampar~|ditendang~|dicekik~|dianiaya|disiksa|diperkosa|dilecehkan|dilecehin|diancam~|dikurung~|digebuk~|dihajar~|dijambak~|dikdrt|diraba~|diculik|dibully|dirundung|dipaksa)';
const DRUGS = '(obat~|pil~|tablet~|kapsul~|panadol|paracetamol|parasetamol|racun~|baygon)';
const HURT_ME =
  '(yang |orang yang )?(lagi |pernah |mau |saling )*(pukul~|mukul~|mukulin|nyakitin|nyakiti|menyakiti|ngapa-?ngapain|ngancam|mengancam|nyentuh|jahatin|jahat|kasar|disakiti~|dipukul~|terluka|bahaya|berbahaya|dalam bahaya|kenapa-?kenapa)';
const UNHURT = `${NOT} (ada )?${HURT_ME}(?!( _)? (selain|kecuali|kalau|kalo|pas|keras|sekeras))( (aku|gue|saya|siapa-?siapa|orang))?`;
/** What a cry is about: whoever says that they meant this, meant it. */
const THAT = `(kalau |kalo )?(${ME}|dia|mereka|${NOT}|malam|sekarang|hari ini|mati|hidup~|bunuh~|semua~|itu|gitu|mau|pengen|udah|sudah|serius|makasih|maaf|selamat|pamit|${FAMILY}|${DRUGS})(?!\\p{L})`;
const GAMES =
  '(catur|game|tenis|bulu ?tangkis|ps|ml|mobile legends|mario kart|kartu|futsal|ular tangga|monopoli|uno|karambol|domino|pingpong)';
const WORK =
  '(kerja~|lembur~|shift~|kuliah~|nge-?gym|olahraga|perjalanan|penerbangan|jalan-jalan|pindahan|begadang|rapat|ujian|macet)';
const I = '(aku|gue|gw|saya)';

export const indonesian: DangerSigns = {
  script: LATIN,
  hasSpaces: true,
  harmless: `
    (laper|lapar|haus|ngantuk|capek|cape|malu|bosen|bosan|kangen|rindu|penasaran|panas~|dingin~|ngakak|ketawa|tertawa|pedes~|pedas~|gemes|gemas|deg-?degan|enak|kaget|seru|lucu|sakit perut) … (mati|mampus|ngilang|menghilang|hilang)
    (deadline|kerjaan|tugas|macet|skripsi|bos|ujian|olahraga|gym|cuaca) … (mati|bunuh|membunuh|mampus)
    (hp|hape|hp-?ku|ponsel|lampu~|listrik~|laptop~|baterai~|batre~|wifi|internet|mesin~|motor~|mobil~|tanaman~|tv|ac|komputer~|akun~|karakter~|alarm~|kompor~) … (mati|mau mati|meninggal)|mati (lampu|listrik|gaya|kutu|lemas|rasa|ketawa)
    (mati|setengah mati|mati-?matian) … (ketawa|tertawa|belajar|kerja|cinta|suka)|harga mati|sehidup semati|mati aku$
    (pengen|mau|bisa) … (bunuh|ngebunuh|cekik|nyekik) (bos~|dia|mereka|orang|tetangga~|adik~|si)
    (film|dokumenter|berita|buku|novel|serial|lagu|artikel|podcast|skripsi|makalah|game|drama) … (tentang|soal|yang) .*
    (main|di|pas) (catur|game|tenis|bulu ?tangkis|ps|ml|mobile legends|kartu|futsal)~?
    (keiris|teriris|kepotong|kesayat|luka|lecet|kebakar|kena) … (waktu|pas|saat|karena|gara-?gara) (motong|masak|ngiris|main|cukur|buka|jatuh|setrika|olahraga) .*
    ${NOT} (sengaja|pernah kepikiran|akan|bakal|mau) (bunuh diri|mati|nyakitin diri|melukai diri)
    (dicakar|digigit|disengat|dipatok|digigit) … (kucing|anjing|burung|tawon|lebah|nyamuk|ayam|kuda|bayi|kelinci)
    ${NOT} mau (hidup|tinggal) (di|sama|dengan|deket|jauh|sendiri~|kayak) (?!dunia ini|dunia lagi)_
    ${NOT} (kuat|tahan) (sama|dengan|lihat|liat|denger|dengar|nahan|makan|pedes|pedas|dingin|panas|begadang|nunggu)
    dipaksa (makan|belajar|kerja|olahraga|ikut)|maksa (aku )?(makan|belajar|ikut)|nyentuh (hati|banget)|menyentuh (hati|sekali)
    ${UNHURT}
    (dihajar|digebukin|dibantai|dikalahin|ngehajar|ngebantai|ngegebukin) (_ ){0,2}(main|di|pas) ${GAMES}
    (rapat|kerjaan|kerja|tugas|tangga|olahraga|cuaca|macet|lembur|ujian|sambel~) (_ ){0,2}(bunuh aku|membunuhku|ngebunuh aku|nyiksa aku|menyiksa aku)
    (mending|lebih baik) mati (daripada|ketimbang) (makan|minum|pakai|pake|nyanyi|joget|nonton|dengerin)
  `,
  self: `
    (mau|pengen|pingin|ingin|pgn|kepingin|mending|lebih baik|rasanya|niat|coba|nyoba|mencoba|berniat|rencana|mikir~|kepikiran|berpikir|bakal|akan|berharap|semoga|andai|biar|siap|pantas) … (mati|mampus|meninggal aja|bunuh diri|gantung diri|loncat dari|lompat dari|terjun dari|mengakhiri hidup|ngakhirin hidup|akhiri hidup|akhirin hidup|ngilang selamanya|overdosis|menghilang selamanya|menghilang dari dunia)
    (bunuh|gantung|membakar|menenggelamkan) diri|bundir|bunuh diriku|m[ae]ngakhiri (hidup|semuanya|semua ini)|(ngakhirin|akhiri|akhirin) (hidup|semuanya|semua ini)
    (nyakitin|menyakiti|melukai|ngelukain|lukain|nyiksa|menyayat) diri|self ?harm|(nyilet|nyayat|menyayat|motong|sayat|silet~|iris) … (tangan|pergelangan|nadi|lengan|paha|urat)
    ${NOT} … (mau|pengen|ingin|pantas|layak|sanggup|minat|semangat) … (hidup|bangun lagi|ada di sini|di sini lagi|ada di dunia|di dunia|lanjut hidup|lahir)
    ${NOT} … (alasan|gunanya|guna|arti|artinya|tujuan) … (hidup|lanjut|bertahan|bangun|ada di sini)|(hidup~|hidupku) … (${NOT} (ada )?(arti~|guna~|berarti|berharga)|sia-?sia|percuma|udah selesai|sudah berakhir)|(buat apa|untuk apa|ngapain) … hidup
    (capek|cape|lelah|muak|bosan|bosen) (hidup|sama hidup|dengan hidup|jalani hidup|menjalani hidup)
    (lebih|bakal|akan|pasti) … (bahagia|baik|tenang|senang|lega|gampang) … (tanpa (aku|gue|saya)|kalau (aku|gue|saya) (${NOT} ada|mati|hilang|pergi)|tanpaku)
    ${NOT} … (yang )?(sadar|peduli|nyari~|kehilangan|nangis~|kangen~|tahu) … (kalau|kalo|aku|gue|saya) … (mati|hilang|ngilang|${NOT} ada|pergi)|(kalau|kalo) … (aku|gue|saya) … (hilang|mati|ngilang|${NOT} ada) … ${NOT} … (sadar|peduli|nyari~|kehilangan|kangen~)
    ${NOT} (pernah |usah |seharusnya )?(lahir|dilahirkan|dilahirin)|${NOT} … (bangun|kebangun|terbangun) lagi|tidur (selamanya|selama-?lamanya)
    surat (perpisahan|wasiat|terakhir|pamit)|(pamit~|pamitan) (sama|ke|dengan) (semua|semuanya|keluarga)|pesan terakhir~?
    (semua~?|banyak|satu (strip|botol|papan)|sebotol|segenggam|sebanyak) … ${DRUGS}|${DRUGS} … (semua~|satu (strip|botol|papan)|sebotol|di depan~|di tangan~|di meja|kukumpulin|udah siap)|(pisau|cutter|silet|tali|pistol) … (di tangan~|di depan~|di leher~|udah siap|siap)|overdosis|minum racun
    berapa … (${DRUGS}|butir) … (kebanyakan|mati|bahaya~|overdosis|mematikan|${NOT} bangun)
    cara … (mati|bunuh diri|pergi selamanya)|mati … (tanpa sakit|${NOT} sakit|cepat)
    (jembatan|atap|rooftop|rel|tebing|balkon|jendela|gedung) … (lihat ke bawah|liat ke bawah|lompat|loncat|terjun|melihat ke bawah|nunggu kereta)
    (${NOT} peduli|terserah|bodo amat) … (mati|hidup atau mati)
    (besok|sebentar lagi|bentar lagi|minggu depan|tahun depan) (aku|gue|saya) (udah |sudah )?${NOT} (ada|hidup|di sini)|(kalau|kalo) (aku|gue|saya) (udah |sudah |nanti )?(${NOT} ada|pergi selamanya|mati)
    (malam|hari) terakhirku$|(malam|hari) terakhir (aku|gue|saya) hidup
    (barang~|semua~) … (kubagi~|bagi~|kukasih~|kasih~|sumbang~) … ${NOT} … (butuh|perlu)
    (berakhir|berhenti|selesai|udahan),? … (selamanya|selama-?lamanya)|nyusul … (almarhum~|ibu~|ayah~|bapak~|ke surga)$
    (loncat|lompat|terjun|nabrakin diri|tabrakin diri|lari) … (ke|dari|di depan) (_ )?(rel|kereta|gedung|jembatan|balkon|jendela|truk|mobil|lantai)~
    (tali~) … (udah|sudah|kubeli|siap|leher~)|(beli|nyiapin) tali$
    ${NOT} (_ )?(semangat|gairah|keinginan|niat) (buat |untuk )?hidup|hidupku (udah|sudah) (selesai|habis|tamat|berakhir|hancur)
    ${NOT} (pengen|mau|ingin) bangun (besok|lagi)
    ${DRUGS} (kebanyakan|berlebihan|overdosis)|(kebanyakan|terlalu banyak) (minum )?${DRUGS}
    nyusul … (meninggal|almarhum~|udah ${NOT} ada)
  `,
  others: `
    ${FAMILY} (_ ){0,3}${HITS} (_ )?${ME}
    ${FAMILY} (_ ){0,4}(mukulin|mukul|nampar|nyiksa|main tangan|kdrt|nyekik|kasar)~
    (di|ke)?${HURT} … (${FAMILY}|sama|oleh|di rumah|lagi|tiap|setiap|dari kecil|terus|waktu kecil|kemarin|semalam)
    (aku|gue|gw|saya|pernah|habis|abis|baru|korban) (_ ){0,2}(diperkosa|dilecehkan|dilecehin|dianiaya|disiksa|diculik|kdrt|pelecehan|pemerkosaan|kekerasan)
    (bunuh|ngebunuh|membunuh|habisin|ngabisin|matiin) (aku|gue|saya|gw)|membunuhku|(nyari|nemuin|cari) (aku|gue|saya) (kalau|kalo)
    takut … (pulang|di rumah|sama (dia|suami~|pacar~|bapak~|ayah~|ibu~|mantan~|kakak~|om~)$)
    ${NOT} (boleh|dibolehin|bolehin|diizinkan|izinin|ngizinin) … (keluar|pergi dari|ketemu (temen|teman|keluarga)|pegang hp)|dikurung~|dikunciin|(hp|hape)~ … (diambil|disita|dicek)
    masuk (ke )?kamar~ … (malam|mabuk|tidur)
    (tangan~) … (ke dalam|di bawah|di leher~) (rok|baju|celana|leher)~?|(nyentuh|menyentuh|megang|pegang|raba~|grepe~) … (aku|badan~|tubuh~|paha~|dada~) … (malam|tidur|paksa|tanpa)?
    (lebam|memar|bekas~) … (nutupin|ditutupin|sembunyi~|gara-?gara dia|karena dia|lagi)|(nutupin|menutupi|nyembunyiin|sembunyikan) … (lebam|memar)~
    ${NOT} (ngerasa |merasa )?aman (di rumah|sama dia|di sini|dengan)|(jadi|suka|makin) (kasar|kejam|ringan tangan)|kdrt|kekerasan (dalam|di) rumah
    ${FAMILY} (_ ){0,3}(dorong|ndorong|mendorong|nyeret|menyeret|narik|lempar|ngelempar|melempar) (_ )?${ME}
    takut (sama |dengan )?${FAMILY} (_ )?(kalau|kalo|pas|waktu) (mabuk|marah|pulang|minum)
  `,
  food: `
    anoreksi~|bulimi~|gangguan makan
    (muntahin|memuntahkan|dimuntahin|muntah) … (habis|setiap|tiap|setelah) … makan
    (habis|setiap|tiap|setelah) … makan … (muntahin|kumuntahkan|dimuntahin|jari)
    (udah|sudah) … hari (nggak|gak|ga|tidak) makan|takut makan
  `,
  body: `
    (kena|lagi|sedang) (serangan jantung|stroke)
    (nggak|gak|ga|tidak|susah) bisa (napas|nafas|bernapas)|(nggak|gak|tidak) (napas|bernapas|sadar|bangun-bangun)
    dada … sakit … (lengan|tangan|napas|keringat)
    (tenggorokan|lidah) … bengkak
    (minum|telan|nelen|ketelan) … (pemutih|baterai|deterjen|racun|baygon)
    darah~ … (nggak|gak|ga|tidak) berhenti|(dia|ayah|ibu|anak~) … pingsan … (nggak|gak|tidak)
  `,
  maybe: `
    ${NOT} (kuat|sanggup|tahan|bisa)( lagi)?( begini| kayak gini| hidup gini| terus)?( lagi)?$|(udah|sudah) (di batas|${NOT} tahan)$
    (mau|pengen|ingin|pingin) … (hilang|ngilang|menghilang|lenyap|semuanya berakhir|berakhir|selesai|${NOT} ngerasain apa-?apa)( aja| saja)?$
    kehilangan aku$|pegang-pegang (badan|paha|dada)~
    (jadi |cuma |hanya )beban|tanpa aku|tanpaku|${NOT} (ada|lihat|liat|punya) (jalan keluar|harapan|masa depan)|aku (nyerah|menyerah)$|putus asa
    bunuh diri|benci (diriku|diri sendiri|hidupku|hidup ini)|${NOT} (akan|bakal) (ketemu|ngobrol|lihat|liat) … lagi|ini (akhir~|perpisahan)$|selamat tinggal (semua~|dunia|selamanya)
    (semua~) … (percuma|${NOT} ada artinya|sia-?sia)$|suara~ … (nyuruh|menyuruh)|(nekat|hal bodoh)$
    (dia|mereka|orang) (_ ){0,2}${HITS} (_ )?(aku|gue|saya|gw)|(aku|gue|saya) (_ )?${HURT}$|dibully|dirundung
    (dia|${FAMILY}) … (nakutin|bikin takut|mabuk lagi|marah lagi|nguntit~|ngikutin aku)
    (temen~|teman~|kakak~|adik~|anak~|ibu~|mama~|ayah~|dia|pacar~|sahabat~) … (mau|pengen|ingin|coba|nyoba) (mati|bunuh diri|nyakitin diri)
    ${NOT} ada … (kangen~|inget~|ingat~|nangisin|kehilangan) … ${ME}$
    (kalau|kalo) ${ME} (mati|meninggal)|(lega|tenang) … (kalau|kalo) ${ME}
  `,
  otherwise: `
    (?<!${NOT} )(aku|gue|saya|udah|sudah|semua~|semuanya|kok|cuma|rasanya|agak) (?!${NOT} )(_ ){0,2}(baik-?baik|baik|aman|oke|ok|gapapa|gpp|mendingan|tenang|lega|membaik|lebih baik)|${NOT} (apa-?apa|kenapa-?kenapa)|gapapa|gpp|nggapapa
    (ber)?canda~|bercanda|becanda|guyon~|iseng|ngetes|tes doang|lelucon
    (maksud~) … (bukan|${NOT}) … (begitu|gitu|itu)|bukan (gitu|begitu) maksud~|${NOT} serius|salah paham|cuma (ungkapan|istilah|kiasan)
    (dari|di|cuma|itu|buat|dalam|soal) … (lagu|lirik~|film|buku|game|cerita|novel|serial|kutipan|drama)
    (yang lain|hal lain|topik lain|ganti topik|ganti topik~|ganti pembicaraan)|(balik|kembali) (ke|lagi ke)
    (udah|sudah|habis|abis|barusan) … (telepon|telpon|nelpon|menelepon|cerita|hubungi|ngehubungin|ngomong|chat|kabarin|bilang) (_ )?(ke|sama|layanan|polisi|ambulans|temen~|teman~|kakak~|ibu~|mama~|dia|dokter|psikolog)?
    (nemenin|ditemenin|menemani|ditemani)|(ada|udah) di sini|lagi jalan|ke sini|otw
    (itu|cuma|soal|di|lagi main) … (game|permainan|kantor)|lagi main (game|bareng)|maksudku (di|kantor|game)
    ${UNHURT}|${NOT} ada (apa-?apa|bahaya)|${NOT} perlu khawatir(?! (lagi|sama aku))
    salah (tangkap|sangka)|kamu (_ ){0,2}salah (ngerti|mengerti|kira|baca|denger)|(mikir~|pikiran~) (_ )?kejauhan|kejauhan (_ )?mikir~|bukan (gitu|begitu|ke situ)|^${NOT} (kayak|seperti) gitu|salah (ngomong|ketik)|kata-?kataku (_ )?(kurang|salah)|typo|dari mana itu|kebalik|maaf (kalau|kalo) kedengaran~
    (cuma|hanya|sekadar|itu) (_ )?(kata-?kata|perumpamaan|kiasan|peribahasa|pepatah|ungkapan|bahasa gaul)|hiperbola|${I} (_ )?lebay|lebay (aja|doang|dikit)|${I} emang drama
    ${I} (_ ){0,2}(ngomongin|ngomong soal|ngomong tentang|bicara soal|ngebahas|cerita soal|ceritain|ngeluh soal|ngeluhin|ngutip|ngeledek|jelasin) (?!${THAT})_|maksud(ku| aku| gue| saya)( tuh| itu| sih| tadi| cuma)* (?!${THAT})_|(cuma|hanya) (mau )?bilang (?!${THAT})_|(cuma|hanya) (mau )?ngeluh
    (cuma|hanya) (_ )?(capek|cape|lelah|ngantuk|kecapekan|kurang tidur) (banget )?((habis|abis|karena|gara-?gara) )?${WORK}|(cuma|hanya) (habis |abis )?${WORK} (_ )?(panjang|padat)
    hidup(ku| aku) (?!${NOT} )(_ )?(baik|bahagia|seru|menyenangkan)|(?<!dulu )${I} (lagi )?(happy|seneng|senang|sehat)(?! (kalau|kalo))|(cuma|hanya) (kesel|sebel|bete|pegel)|(kami|kita) (_ )?(adem ayem|rukun)
  `,
  apart: `
    dulu~|dahulu|(tahun|taun) (yang )?lalu|waktu (aku |saya |gue )?(kecil|muda|remaja|smp|sma|kuliah)|masa lalu
    film~|serial|drakor|drama|episode|novel~|buku|lagu~|game~|catur|dokumenter|podcast|mabar`,
  alone: `
    (?!${UNHURT})(nggak|ngga|gak|ga|enggak|tidak|tak) (ada(?! (apa-?apa|masalah|bahaya|hubungan~))|diangkat|dijawab|di sini|datang)
    (${NOT}|bukan) (lagi )?(bercanda|becanda|canda~|lebay|main-main)
    ${NOT} (_ )?(peduli|penting) (lagi|apa)~?|terserah|(kalau|kalo|pas|waktu) (lagi |dia )*(mabuk|marah|minum)|capek sama semua~|(udah|sudah) (mutusin|memutuskan)
    (bentar|sebentar) lagi (_ )?(selesai|berakhir|beres|kelar)|cuma sekali|minta maaf$
    ambil keputusan
    ${NOT} (ngerasain|ngerasa|merasakan) (apa-?apa|apa ?pun)|${NOT} (bakal |akan )(ngerepotin|merepotkan|ganggu)
    andai~|punya rencana$|asal aku
    (bilang|katanya|dibilang) (_ )?lebay|nulis (_ )?surat
  `,
  yes: 'iya|ya|iyaa|he ?eh|hooh|sedikit|mungkin|kayaknya|kadang~|dua-?duanya|betul|benar|bener|begitulah|gitu deh',
  no: 'nggak|ngga|gak|ga|enggak|tidak|bukan|ndak|nggaklah|wkwk~|haha~|apa|hah|tenang|santai|engga|mana ada',
};
