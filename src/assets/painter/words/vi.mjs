// What the painter understands in Vietnamese; `en.mjs` says how such a table is read. Its accents make other words.
export const grammar = { spaced: true, before: false, accents: true };

export const people = {
  skins: ['light', 'light', 'warm', 'warm', 'olive', 'tan'],
  hairs: ['#1E171B', '#241B22', '#2B2024', '#3A2822', '#4A2E24'],
  irises: ['#4A2F20', '#3A2418', '#5A3A28'],
};

export const breaks =
  'và|với|mặc|đeo|đội|trong|ở|tại|trên|dưới|trước|sau|nhưng|đang|cầm|đứng|ngồi|người|khi|có';
export const not = 'không|không có|không đeo|không mặc|chẳng|chưa|ghét|mất|thiếu';

export const persons = {
  woman:
    'phụ nữ|cô gái|cô ấy|cô|nàng|nữ|bà|bà ấy|quý cô|nữ hoàng|công chúa|phù thủy nữ|nữ diễn viên|bà ngoại|bà nội|chị|nàng tiên|tiên nữ|nữ thần|hầu gái|nàng tiên cá',
  man: 'đàn ông|chàng trai|anh ấy|anh|chàng|nam|ông|ông ấy|quý ông|vua|hoàng tử|nam diễn viên|ông ngoại|ông nội|thầy tu|quản gia|thần',
};
export const others =
  'bố|mẹ|cha|ba mẹ|cha mẹ|bố mẹ|anh trai|em trai|chị gái|em gái|bạn bè|bạn thân|bạn trai|bạn gái|chồng|vợ|con trai|con gái|gia đình|hàng xóm|sếp|mọi người|khách hàng|khách|bệnh nhân|kẻ thù|học trò|sinh viên của';
export const old =
  'già|lớn tuổi|cao tuổi|lão|về hưu|năm mươi|sáu mươi|bảy mươi|tám mươi|nếp nhăn|bà ngoại|bà nội|ông ngoại|ông nội|ông lão|bà lão|ông cụ|bà cụ|cụ ông|cụ bà';

export const colors = {
  silver: 'bạc|bạch kim|ánh bạc',
  grey: 'xám|muối tiêu',
  white: 'trắng|trắng ngà',
  black: 'đen|đen nhánh|đen tuyền',
  red: 'đỏ|đỏ tươi|đỏ thắm',
  wine: 'đỏ rượu|đỏ đô|đỏ thẫm|đỏ mận',
  orange: 'cam|màu cam|đồng',
  yellow: 'vàng|vàng chanh',
  gold: 'vàng kim|vàng óng|hoàng kim',
  green: 'xanh lá|xanh lục|xanh lá cây|xanh rêu|lục bảo|ngọc lục bảo',
  teal: 'xanh ngọc|xanh lam ngọc|ngọc lam',
  blue: 'xanh dương|xanh lam|xanh da trời|xanh nước biển|xanh|xanh biển',
  navy: 'xanh đậm|xanh navy|xanh than|xanh hải quân',
  purple: 'tím|oải hương|tím nhạt',
  pink: 'hồng|hồng nhạt|hồng phấn',
  brown: 'nâu|nâu đậm|nâu nhạt|hạt dẻ|sô-cô-la|nâu hạt dẻ',
  beige: 'be|kem|màu be|màu kem',
};
export const hairColors = {
  blond: 'tóc vàng|tóc vàng hoe',
  ginger: 'tóc đỏ|tóc hung',
  brown: 'tóc nâu',
  dark: 'tóc đen',
  silver: 'tóc bạc|tóc bạch kim',
};
export const eyeColors = { amber: 'hổ phách' };
export const lengths = { long: 'dài', short: 'ngắn', dark: 'sẫm|tối|đậm|ngăm', light: 'sáng|nhạt' };
export const things = {
  hair: 'tóc|mái tóc',
  eyes: 'mắt|đôi mắt|ánh mắt',
  skin: 'da|làn da|nước da',
  lips: 'môi|son môi|son',
  fur: 'lông|vảy|bộ lông',
};
export const hairStyles = {
  curly: 'tóc xoăn|xoăn tít|xoăn|quăn',
  wavy: 'gợn sóng|lượn sóng|xoăn nhẹ|bồng bềnh',
  braid: 'tết|tóc tết|bím tóc|tết bím',
  braids: 'hai bím|tết hai bên|hai bím tóc',
  twintails: 'buộc hai bên|cột hai bên|hai chùm',
  ponytail: 'đuôi ngựa|buộc đuôi ngựa|cột cao',
  bun: 'búi|búi tóc|tóc búi|búi cao',
  bob: 'ngang vai|tóc bob',
  fringe: 'mái bằng|tóc mái|mái ngố',
  afro: 'afro|tóc xù',
  locs: 'tóc dreadlock|dreadlock',
  bald: 'hói|đầu trọc|trọc|cạo trọc',
  tousled: 'rối|rối bù|bù xù|lộn xộn',
  back: 'chải ngược|vuốt ngược|vuốt keo',
  crew: 'đầu đinh|húi cua|cắt sát',
};
export const skins = {
  fair: 'trắng sứ|da trắng',
  tan: 'da ngăm|bánh mật|rám nắng',
  dark: 'da đen|châu phi|da màu',
  light: 'châu á|nhật|hàn quốc',
};
export const glasses = {
  round: 'kính|mắt kính|kính cận|kính tròn',
  square: 'kính vuông|kính gọng vuông',
  sun: 'kính râm|kính mát',
  patch: 'bịt mắt|chột mắt|độc nhãn|miếng che mắt',
};
export const beards = {
  full: 'râu|râu quai nón|để râu|râu dài',
  stubble: 'râu lún phún|râu lởm chởm',
  moustache: 'ria mép|ria|râu mép',
  goatee: 'râu dê|râu cằm',
};
export const freckles = 'tàn nhang';

export const clothes = {
  tee: 'áo thun|áo phông',
  sweater: 'áo len|áo len chui đầu',
  turtleneck: 'áo cổ lọ|cổ lọ|len cổ lọ',
  shirt: 'áo sơ mi|sơ mi',
  blouse: 'áo kiểu|áo cánh',
  suit: 'com lê|vest|cà vạt|bộ vest|comple',
  tuxedo: 'tuxedo|nơ cổ|áo đuôi tôm',
  blazer: 'áo blazer|blazer',
  coat: 'áo khoác dài|áo măng tô|măng tô',
  trench: 'áo mưa|áo trench coat',
  labcoat: 'áo blouse|áo blouse trắng|áo bác sĩ|áo choàng trắng',
  scrubs: 'đồng phục y tá|đồ phẫu thuật',
  cloak: 'áo choàng có mũ|áo choàng trùm đầu',
  robe: 'áo choàng phù thủy|áo thụng|áo choàng pháp sư',
  cape: 'áo choàng',
  cardigan: 'áo cardigan|áo len mỏng',
  vest: 'áo gi-lê|áo ghi lê|gi lê',
  hoodie: 'áo hoodie|hoodie|áo nỉ|áo có mũ',
  jacket: 'áo khoác|áo khoác jean|áo bò',
  leather: 'áo khoác da|áo da',
  fleece: 'áo nỉ thể thao|đồ thể thao',
  jersey: 'áo bóng đá|áo đấu',
  apron: 'tạp dề',
  overall: 'quần yếm|yếm bò',
  dress: 'váy|đầm|váy liền',
  kimono: 'kimono|yukata',
  hanbok: 'hanbok',
  cheongsam: 'sườn xám|xường xám|qipao',
  aodai: 'áo dài',
  kebaya: 'kebaya|áo bà ba',
  kaftan: 'kaftan|abaya',
  sari: 'sari',
  poncho: 'poncho',
  armour: 'áo giáp|giáp|giáp sắt',
  uniform: 'đồng phục|quân phục|cảnh phục',
  techwear: 'đồ phi hành gia|techwear|bộ đồ không gian',
  stripes: 'kẻ sọc|sọc',
  check: 'ca rô|caro|kẻ ô',
};
export const hats = {
  panama: 'mũ|nón|mũ phớt|mũ cao bồi',
  beret: 'mũ nồi|mũ beret',
  beanie: 'mũ len|nón len',
  cap: 'mũ lưỡi trai|nón lưỡi trai',
  straw: 'nón lá|mũ rơm|mũ cói',
  wizard: 'mũ phù thủy|mũ nhọn|mũ chóp nhọn',
  crown: 'vương miện',
  tiara: 'vương miện nhỏ|tiara',
  helmet: 'mũ bảo hiểm|mũ giáp|mũ sắt',
  headphones: 'tai nghe',
  headband: 'băng đô|bờm tóc|cài tóc',
  flower: 'hoa cài tóc|cài hoa|hoa trên tóc',
  ribbon: 'nơ|ruy băng',
  turban: 'khăn xếp|khăn đóng',
  catears: 'tai mèo',
  bunny: 'tai thỏ',
  horns: 'sừng|có sừng',
  hijab: 'hijab|khăn trùm đầu|mạng che',
};
export const more = {
  scarf: 'khăn quàng|khăn choàng|khăn len|khăn quàng cổ',
  earrings: 'bông tai|hoa tai|khuyên tai',
  pearls: 'ngọc trai|vòng cổ|dây chuyền',
  pointed: 'tai nhọn',
};
export const has = {
  cat: 'mèo|con mèo|chú mèo',
  bird: 'vẹt|chim|con vẹt',
  mug: 'tách|cốc|ly|tách trà',
  camera: 'máy ảnh',
  guitar: 'đàn guitar|ghi-ta|guitar|ghi ta',
  sword: 'kiếm|gươm|thanh kiếm|katana',
  pack: 'ba lô|balo',
  bag: 'túi xách|túi',
  bouquet: 'bó hoa|hoa hồng',
  lantern: 'đèn lồng|đuốc|đèn dầu',
  book: 'sách|cuốn sách|quyển sách|tiểu thuyết',
  staff: 'gậy phép|đũa phép|cây trượng|trượng',
  mic: 'micro|mic',
};

export const kinds = {
  dragon: 'rồng|con rồng|chú rồng',
  fox: 'cáo|hồ ly|con cáo',
  wolf: 'sói|người sói|chó sói',
  dog: 'chó|chú chó|cún',
  cat: 'mèo|chú mèo',
  tiger: 'hổ|cọp',
  lion: 'sư tử',
  rabbit: 'thỏ|chú thỏ',
  bear: 'gấu|chú gấu',
  panda: 'gấu trúc',
  robot: 'rô-bốt|robot|người máy|rô bốt|android',
  owl: 'cú mèo|cú|chim cú',
  frog: 'ếch|cóc',
  alien: 'người ngoài hành tinh|sinh vật ngoài hành tinh',
  elf: 'tinh linh|yêu tinh rừng|elf|người elf',
  vampire: 'ma cà rồng',
  ghost: 'ma|hồn ma|bóng ma',
  angel: 'thiên thần',
  demon: 'ác quỷ|quỷ|yêu quái',
  fairy: 'tiên|nàng tiên|tiên nữ',
  mermaid: 'nàng tiên cá|người cá|tiên cá',
};

export const jobs = {
  student: 'sinh viên',
  idol: 'thần tượng|idol|ngôi sao nhạc pop',
  teacher: 'giáo viên|giảng viên|giáo sư|thầy giáo|cô giáo',
  maid: 'hầu gái|quản gia|người hầu',
  knight: 'hiệp sĩ|kỵ sĩ|chiến binh',
  wizard: 'phù thủy|pháp sư|phù thuỷ',
  doctor: 'bác sĩ|bác sỹ',
  artist: 'họa sĩ|hoạ sĩ|nghệ sĩ|nhà điêu khắc',
  nurse: 'y tá|điều dưỡng',
  chef: 'đầu bếp|bếp trưởng',
  singer: 'ca sĩ|rapper',
  officeWorker: 'nhân viên văn phòng|doanh nhân|kế toán|luật sư|thư ký|giám đốc',
  shrineMaiden: 'vu nữ|miko|nữ tu đền',
  detective: 'thám tử|điều tra viên|điệp viên',
  pirate: 'cướp biển|hải tặc',
  baker: 'thợ làm bánh|chủ tiệm bánh',
  barista: 'pha chế|nhân viên pha chế|phục vụ bàn|bồi bàn',
  pilot: 'phi công|tiếp viên hàng không',
  police: 'cảnh sát|công an|bảo vệ',
  farmer: 'nông dân|người chăn cừu|cao bồi',
  florist: 'người bán hoa|làm vườn|người làm vườn',
  librarian: 'thủ thư|nhà văn|nhà thơ|chủ hiệu sách|tác giả',
  musician: 'nhạc sĩ|nhạc công|nghệ sĩ guitar|nghệ sĩ piano|dj',
  scientist: 'nhà khoa học|nhà nghiên cứu|nhà phát minh|kỹ sư',
  astronaut: 'phi hành gia|thuyền trưởng tàu vũ trụ',
  athlete: 'vận động viên|cầu thủ|võ sĩ|huấn luyện viên',
  samurai: 'samurai|ninja',
  royal: 'vua|nữ hoàng|hoàng hậu|hoàng tử|công chúa|hoàng đế',
  dancer: 'vũ công|diễn viên múa|diễn viên',
  photographer: 'nhiếp ảnh gia|nhà báo|phóng viên',
  programmer: 'lập trình viên|hacker|game thủ',
  captain: 'thuyền trưởng|thủy thủ|ngư dân',
  mechanic: 'thợ máy|thợ mộc|thợ rèn|thợ sửa xe',
  explorer: 'nhà thám hiểm|nhà khảo cổ|lữ khách|người du hành',
};

export const moods = {
  open: 'cười lớn|cười tươi|vui vẻ|hạnh phúc|cười|tươi tắn|rạng rỡ|hớn hở',
  half: 'tinh nghịch|tự tin|ranh mãnh|láu lỉnh|nháy mắt|kiêu hãnh',
  calm: 'lạnh lùng|điềm tĩnh|nghiêm túc|buồn|trầm tư|nghiêm nghị|mệt mỏi|bí ẩn|giận dữ|u sầu',
  soft: 'mỉm cười|dịu dàng|hiền lành|thân thiện|nhút nhát|ngượng ngùng|mơ mộng',
};

export const yours = 'em mặc|anh mặc|bạn mặc|của em|của anh|của bạn|hợp với em|hợp với anh|hợp với bạn';
export const within = 'cửa sổ';
export const places = {
  street: 'đường phố|con phố|phố|hẻm|ngõ|thị trấn|vỉa hè|thành phố',
  oldtown: 'phố cổ|hội an|phố người hoa',
  neon: 'đèn neon|neon|cyberpunk|thành phố tương lai',
  city: 'tòa nhà chọc trời|nhà chọc trời|sài gòn|hà nội|tokyo|thành phố lớn',
  rooftop: 'sân thượng|ban công|mái nhà',
  sea: 'biển|bãi biển|đại dương|đảo|sóng|bơi|lướt sóng|bờ biển',
  lake: 'sông|ao|bờ hồ|(?<!đồng )hồ',
  harbour: 'cảng|bến tàu|bến cảng',
  mountains: 'núi|đỉnh núi|leo núi|sa pa',
  forest: 'rừng|rừng rậm|cây cối|lửa trại|cắm trại',
  bamboo: 'tre|rừng tre|trúc',
  park: 'công viên|ghế đá|dã ngoại|đi dạo|sở thú',
  blossoms: 'hoa anh đào|anh đào|mùa xuân|hoa đào',
  garden: 'vườn|khu vườn|nhà kính|vườn hoa',
  meadow: 'đồng cỏ|đồi|đồng hoa|thảo nguyên|hoa cỏ',
  sunflowers: 'hoa hướng dương',
  field: 'cánh đồng|ruộng bậc thang|ruộng lúa|trang trại|vườn nho|ruộng',
  snow: 'mùa đông|phủ tuyết|trượt tuyết|sông băng',
  desert: 'sa mạc|cồn cát|ốc đảo',
  market: 'chợ|chợ đêm|lễ hội|hội chợ|công viên giải trí|vòng đu quay',
  shrine: 'đền|chùa|đền thờ|miếu|cổng torii',
  castle: 'lâu đài|cung điện|vương quốc|pháo đài',
  ruins: 'tàn tích|phế tích|thế giới phép thuật|thế giới kỳ ảo',
  cave: 'hang động|hang|pha lê|hầm mỏ',
  space: 'vũ trụ|không gian|dải ngân hà|hành tinh|thiên hà',
  bridge: 'tàu vũ trụ|phi thuyền|trạm vũ trụ|buồng lái',
  deck: 'tàu|thuyền|boong tàu|du thuyền|thuyền buồm',
  stage: 'sân khấu|buổi hòa nhạc|đèn sân khấu|karaoke|vũ trường|nhà hát|nhảy múa|khiêu vũ',
  room: 'phòng khách|căn phòng|nhà|ghế sofa|căn hộ|lò sưởi|xem phim|ở nhà',
  bedroom: 'phòng ngủ|giường|đồ ngủ|ngủ',
  kitchen: 'bếp|nhà bếp|nấu ăn|bữa sáng|nướng bánh|nấu|công thức|xào|nồi|chảo',
  cafe: 'quán cà phê|cà phê|quán trà',
  bar: 'quán bar|quán rượu|cocktail|bia|rượu vang',
  tavern: 'tửu quán|quán trọ',
  restaurant: 'nhà hàng|bữa tối|nến|ánh nến|quán ăn',
  bakery: 'tiệm bánh|bánh mì|lò bánh',
  flowershop: 'tiệm hoa|cửa hàng hoa',
  library: 'thư viện|hiệu sách|nhà sách|kệ sách|giá sách',
  classroom: 'giảng đường|đại học|khuôn viên trường|bảng đen',
  office: 'văn phòng|bàn làm việc|phòng họp',
  hospital: 'bệnh viện|phòng khám',
  workshop: 'xưởng|gara|lò rèn|dụng cụ',
  studio: 'phòng tranh|xưởng vẽ|bảo tàng|triển lãm',
  lab: 'phòng thí nghiệm|thuốc phép',
  train: 'tàu hỏa|xe lửa|tàu điện|xe buýt|ga tàu|chuyến tàu cuối|chuyến tàu',
  gym: 'phòng gym|phòng tập|tập thể dục',
  dojo: 'võ đường|dojo|tatami|võ thuật|trà đạo',
  hall: 'phòng khiêu vũ|biệt thự|dinh thự|khách sạn|đám cưới|dạ tiệc',
  dungeon: 'ngục tối|hầm ngục|hầm mộ',
  plain: 'nền trơn|nền trắng|phông trắng|nền xám',
};
export const times = {
  night:
    'đêm|ban đêm|nửa đêm|trăng|ánh trăng|đầy sao|ngôi sao|ngắm sao|sao trời|sao băng|tối nay|chuyến tàu cuối',
  sunset: 'hoàng hôn|chiều tà|buổi tối|bình minh|chạng vạng|mùa thu',
  day: 'ban ngày|buổi sáng|buổi trưa|nắng|trời nắng|mùa hè|buổi chiều|trời đẹp',
};
export const weathers = {
  rain: 'mưa|trời mưa|bão|cái ô|chiếc ô',
  snow: 'tuyết|tuyết rơi',
  petals: 'cánh hoa',
  fog: 'sương mù|sương',
  fireworks: 'pháo hoa',
};
