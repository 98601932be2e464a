import { namedAfter, type WishWords } from './words';

export const words: WishWords = {
  writing: 'capitals',
  named: namedAfter({
    says: 'namanya(?: adalah)?|(?:dia|ia) bernama|(?:dia|ia) dipanggil|nama',
    called: 'bernama|dipanggil',
    other: 'dengan|dan|punya|adalah|untuk',
  }),
  woman:
    'ibu mertua|bu guru|eyang putri|kakak cewek|perempuan|wanita|cewek|cewe|gadis|nyonya|nona|ibu|bu|mama|bunda|mbak|mba|teh|teteh|tante|bibi|nenek|oma|istri|kakak perempuan|adik perempuan|pacar perempuan|ratu|putri|penyihir wanita|peri|putri duyung|biarawati|janda|bidan|dewi|aktris|pramugari|polwan|berhijab|hijaber',
  man: 'bapak-bapak|bapak mertua|pak guru|eyang kakung|kakak cowok|pria|lelaki|laki-laki|laki|cowok|cowo|tuan|bapak|pak|ayah|papa|mas|bang|abang|kang|om|paman|kakek|opa|suami|kakak laki-laki|raja|pangeran|biksu|duda|dewa|aktor',
  people:
    'teman|sahabat|pacar|mantan|kakak|kak|adik|sepupu|tetangga|rekan|bos|atasan|mentor|pelatih|partner|kapten|letnan|sersan|jenderal|inspektur|detektif|agen|dokter|dr|profesor|guru|dosen|perawat|suster|koki|pilot|ksatria|bajak laut|vampir|hantu|robot|naga|peri|elf|iblis|malaikat|kucing|anjing|rubah|mahasiswa|mahasiswi|idola|hakim|pemandu|tentara|polisi|pengacara|arsitek|penulis|seniman|pelaut|nelayan|petani|penyanyi|barista|penjahit|seseorang|orang|tokoh|karakter',
  trades: 'pe\\p{L}{4,}',
  titles:
    'opa|oma|nenek|kakek|pak|bapak|bu|ibu|mas|mbak|mba|bang|abang|kang|teh|teteh|kak|om|tante|dokter|dr|profesor|kapten|letnan|sersan|inspektur|detektif|nyonya|nona|tuan|mbah|eyang|ratu|raja|pangeran|putri|suster|chef',
  breaks:
    'yang|dengan|tanpa|untuk|buat|dari|di|ke|dan|tapi|karena|seperti|suka|cinta|benci|punya|pakai|lebih|kepada|bisa|kehilangan|merindukan',
  senior: 'mbah|simbah|eyang|nenek|kakek|oma|opa|lansia|tua|pensiunan|sepuh',
  sixty: '(?:enam|tujuh|delapan|sembilan) puluh',
  asks: '(?:aku |saya |gue )?(?:ingin|mau|pengen|pengin|butuh|cari|mencari)(?: punya| ngobrol sama| ketemu)?',
  own: 'aku|saya|gue|gua',
  names: {
    female:
      'Siti|Dinda|Sumi|Sumiati|Ayu|Sari|Dewi|Laras|Intan|Kirana|Wulan|Rani|Melati|Citra|Ratna|Tantri|Putri|Rina|Rini|Nina|Dina|Dian|Indah|Lestari|Fitri|Nur|Nurul|Aisyah|Annisa|Anisa|Sinta|Shinta|Maya|Mega|Bunga|Mawar|Yuni|Yanti|Wati|Tuti|Ningsih|Endang|Lina|Lia|Tika|Tiara|Nadia|Salsa|Salsabila|Zahra|Rara|Kartika|Kartini|Ani|Ika|Eka|Vina|Vera|Desi|Yuki|Maria|Anggun|Tari|Retno|Sekar|Nadya|Amel|Amelia|Novi|Susi|Yulia',
    male: 'Budi|Agus|Andi|Adi|Arif|Arief|Bagas|Bagus|Bambang|Bayu|Dimas|Dedi|Deni|Doni|Eko|Fajar|Galih|Hendra|Heru|Indra|Irfan|Iwan|Joko|Jaka|Raka|Rama|Rangga|Reza|Rizky|Rizki|Rudi|Satria|Satrio|Slamet|Surya|Tono|Toni|Wahyu|Wawan|Wira|Yoga|Yudi|Yusuf|Ahmad|Muhammad|Ali|Hasan|Ujang|Asep|Cahyo|Danu|Gilang|Ilham|Putra|Aditya|Arya|Bima|Dani|Farhan|Fikri|Hadi|Ivan|Krisna|Made|Wayan|Nyoman|Ketut|Sapto|Teguh|Tejo|Yanto|Anto|Hartono|Kevin|Daniel|David|Michael',
  },
  articles: 'seorang|sang|si',
  links: 'adalah|itu',
  never:
    'Jepang|Korea|Jawa|Bali|Cina|Tiongkok|Indonesia|Inggris|Belanda|Jakarta|Bandung|Surabaya|Yogyakarta|Jogja|Sunda|Batak|Minang|Betawi|Arab|Amerika',
};
