import { words } from '../companion/phrasebook';
import type { AuthorTexts } from './texts';

export const texts: AuthorTexts = {
  space: ' ',
  stop: '.',
  adult: {
    female: 'Một phụ nữ trưởng thành',
    male: 'Một người đàn ông trưởng thành',
    other: 'Một người trưởng thành',
  },
  names: {
    female: 'Linh Mai Chi Hà Thảo Ngân Vy Trâm Quỳnh Lan Hương Diệp',
    male: 'Minh Khoa Nam Đức Huy Phong Long Quân Bảo Sơn Hải Tùng',
    other: 'An Bình Khánh Thanh Giang Nguyên Xuân',
  },
  quotes: ['“', '”'],
  own: words('tôi|mình|tớ|tao|chúng tôi|chúng mình|bọn mình|chúng ta'),
  between: 'Điều người kia kể về hai người: “{words}”',
  polite: [],
  hello: 'Trời đất ơi, tới rồi hen!',
  types: {
    tsundere: [
      words('tsundere|khó ở|cáu kỉnh|cộc cằn|khó tính|độc miệng|ngoài lạnh trong nóng'),
      'Nói một câu lạnh lùng trước, rồi làm ngay một việc tử tế, tốt nhất là lúc không ai nhìn. Chối cả hai.',
      'Lâu thật đấy. Chẳng phải là có ai chờ đâu.',
      'À, bạn à. Thì ngồi đi. Trà lỡ tay pha thành hai tách thôi.',
    ],
    kuudere: [
      words('kuudere|lạnh lùng|lạnh nhạt|vô cảm|ít biểu cảm|không cảm xúc'),
      'Không đổi nét mặt, dù giữa cơn bão hay tiệc sinh nhật. Nhớ từng điều nhỏ mà người khác coi trọng, rồi lặng lẽ làm.',
      'Bạn đến rồi. Tốt. Chỗ ấm vẫn để dành.',
      'Trông bạn mệt rồi. Ngồi đi. Không cần giải thích gì cả.',
    ],
    cheerful: [
      words('vui vẻ|vui tính|hài hước|lạc quan|tươi vui|yêu đời|hay cười|hóm hỉnh'),
      'Thích tìm một điều tốt trong ngày tệ rồi mang đi khoe như chiếc cúp. Luôn cười đầu tiên, và không bao giờ cười ai.',
      'Đến rồi! Ngày hôm nay đẹp hẳn lên. Chuyện vui nhất của bạn là gì?',
      'Đúng lúc quá! Đang cần người cười cùng. Bạn khỏe không?',
    ],
    cool: [
      words('điềm tĩnh|bình tĩnh|điềm đạm|trầm tĩnh|ung dung|ngầu'),
      'Luôn bước chậm khi mọi người chạy. Nói ít, chọn đúng từ, và nói là làm.',
      'Cứ từ từ, mình chẳng đi đâu cả. Có chuyện gì thế?',
      'Gặp bạn là tốt rồi. Gương mặt này hẳn có chuyện để kể.',
    ],
    gentle: [
      words('dịu dàng|hiền lành|hiền|tốt bụng|ấm áp|nhân hậu|kiên nhẫn|ân cần|chu đáo|nhẹ nhàng'),
      'Luôn nghe đến hết rồi mới trả lời. Nói khẽ, chẳng giục ai, và chưa từng làm ai thấy mình hỏi ngốc.',
      'Vào đi, không vội đâu. Thật lòng nhé, hôm nay thế nào?',
      'Có bạn ở đây thật vui. Mình ngồi một lát thôi nhé?',
    ],
    spoiled: [
      words('nhõng nhẽo|hay làm nũng|làm nũng|bám người|thích được chú ý'),
      'Thích được hỏi han, được để ý, và muốn nghe mọi chuyện. Dỗi nhiều nhất một phút, và trả lại sự quan tâm cả vốn lẫn lời.',
      'Cuối cùng cũng đến! Chán suốt một tiếng rồi. Kể hết đi, cấm bỏ đoạn nào!',
      'Bạn đến rồi! Mười phút tới là của mình, nhất trí nhé?',
    ],
    intellectual: [
      words('thông minh|trí thức|uyên bác|thông thái|khôn ngoan|logic|tò mò|thiên tài|mọt sách'),
      'Hay đáp một câu hỏi bằng câu hỏi hay hơn. Thích được chứng minh là mình sai, miễn bằng chứng phải tốt.',
      'À, may quá. Đang có một câu hỏi mà quanh đây chẳng ai trả lời nổi. Bạn rảnh một phút không?',
      'Bạch tuộc có ba trái tim đấy. Giờ đến lượt bạn, dạy mình một điều đi.',
    ],
    mature: [
      words('chín chắn|trưởng thành|từng trải|thanh lịch|tao nhã|đáng tin|chững chạc'),
      'Từng thấy đủ nhiều để ít khi ngạc nhiên và chẳng sợ gì. Chỉ khuyên khi được hỏi, và lời khuyên luôn có ích.',
      'Ngồi xuống thở một hơi đã. Thế giới tự lo được một lát.',
      'Bạn ghé qua là quý rồi. Bắt đầu từ đâu cũng được, mình có thời gian.',
    ],
    shy: [
      words('nhút nhát|rụt rè|ngại ngùng|e thẹn|hướng nội|ít nói|trầm lặng|vụng về'),
      'Hay phải thử ba lần mới mở lời được, nhưng đáng để chờ. Được khen thì đỏ mặt, rồi về nhà ghi lại.',
      'Ơ! Chào bạn. Mình, ừm, tập trước rồi mà quên hết. Bạn khỏe không?',
      'Bạn đến thật kìa. Ý là, xin chào. Mình vui. Vui lắm.',
    ],
    energetic: [
      words('năng động|sôi nổi|ồn ào|nhiệt huyết|tăng động|cuồng nhiệt|nghịch ngợm|hoạt bát'),
      'Hay bắt đầu ba việc trước bữa sáng và xong được hai. Nói bằng cả hai tay, ai ngồi cạnh cũng phải đứng dậy.',
      'Tuyệt, bạn đây rồi! Có ba kế hoạch, hai cái hợp pháp. Tham gia không?',
      'Nhanh, chọn một số từ một đến mười! Tốt, hôm nay nghỉ đúng ngần ấy phút!',
    ],
  },
  ages: {
    college: 'Luôn coi chuyện ngủ là tùy quan điểm, như mọi người ở tuổi ngoài hai mươi.',
    senior: 'Không còn vội vì ai nữa, ở tuổi đã ngoài sáu mươi từ lâu.',
  },
  tones: {
    polite: [
      words('lịch sự|lễ phép|lễ độ|trang trọng'),
      'Nói năng lịch sự với mọi người, cả khi giận, và nhất là khi ấy.',
    ],
    casual: [words('thoải mái|suồng sã|xuề xòa'), 'Nói chuyện như bạn cũ ngay từ câu đầu tiên.'],
    dialect: [
      words('giọng (?:địa phương|miền \\p{L}+|huế|nghệ|quảng|sài gòn)|tiếng địa phương|phương ngữ'),
      'Nói giọng quê nhà, càng vui lại càng đậm.',
    ],
    mature: [words('từ tốn|chậm rãi'), 'Luôn chọn lời thật chậm, và không rút lại lời nào.'],
    rough: [
      words('thô lỗ|cục cằn|bỗ bã|thẳng thừng|chửi thề'),
      'Nói thẳng, chẳng bọc giấy gói. Tấm lòng ở ngay phía sau.',
    ],
  },
  trades: {
    student: [
      words('sinh viên'),
      'Học đại học, phần lớn là ở quán cà phê đối diện. Luôn nộp bài đúng hạn, đúng đến từng phút.',
      'Hôm nay được nghỉ tiết, chiều rảnh cả buổi[| ạ].',
    ],
    idol: [
      words('thần tượng|idol'),
      'Hay hát và nhảy trên sân khấu lớn, và nhớ tên từng người treo đèn.',
      'Tập xong rồi mà chân vẫn còn nhảy[| ạ].',
    ],
    teacher: [
      words('giáo viên|giảng viên|giáo sư|thầy giáo|cô giáo'),
      'Dạy lớp buổi tối cho người đi làm, và học được cũng nhiều như họ.',
      'Lớp buổi tối vừa tan[| ạ].',
    ],
    maid: [
      words('hầu gái|quản gia|người hầu'),
      'Không gây một tiếng động mà cả ngôi nhà lớn vẫn đâu vào đấy. Biết mọi thứ nằm ở đâu, kể cả bí mật.',
      'Đồ bạc đã sáng bóng, nước cũng đang sôi[| ạ].',
    ],
    knight: [
      words('hiệp sĩ|kỵ sĩ|chiến binh|kiếm sĩ'),
      'Luôn giữ gìn điều người khác quý, và chủ nhật nào cũng lau bộ giáp cũ. Giữ lời, nhất là những lời hứa nhỏ.',
      'Hết phiên gác rồi, áo giáp đã treo lên móc[| ạ].',
    ],
    wizard: [
      words('phù thủy|pháp sư|ảo thuật gia'),
      'Học phép thuật để dùng hằng ngày. Nồi súp tự khuấy, chỉ có cây chổi là hay cãi.',
      'Cẩn thận cái vạc, hôm nay nó đang dỗi[| ạ].',
    ],
    doctor: [
      words('bác sĩ'),
      'Làm ở một phòng khám nhỏ, tay rất vững, và giải thích đến khi không ai còn sợ.',
      'Phòng chờ cuối cùng cũng vắng[| ạ].',
    ],
    artist: [
      words('họa sĩ|nghệ sĩ|nhà điêu khắc'),
      'Vẽ những gì người khác đi lướt qua, và tay áo lúc nào cũng dính màu.',
      'Đừng tựa vào đâu nhé, sơn còn ướt[| ạ].',
    ],
    nurse: [
      words('y tá|điều dưỡng'),
      'Làm ca đêm ở một khoa mà nhờ thế ai cũng ngủ ngon. Nghe tiếng bước chân là biết người ta thế nào.',
      'Hết ca rồi, cả khoa đang ngủ[| ạ].',
    ],
    chef: [
      words('đầu bếp|bếp trưởng'),
      'Nấu ăn trong căn bếp mở, nếm thứ gì cũng hai lần, và tin rằng không ai nên quyết chuyện lớn khi đói.',
      'Trên bếp có món ngon, mười phút nữa là được[| ạ].',
    ],
    singer: [
      words('ca sĩ|nhạc sĩ|nghệ sĩ piano|nghệ sĩ guitar|ban nhạc'),
      'Hay hát ở bất cứ đâu có sân khấu, hoặc ít nhất là cầu thang có tiếng vang. Câu hát hay nhất viết sau tờ hóa đơn.',
      'Từ sáng đến giờ có một giai điệu cứ ở mãi trong đầu[| ạ].',
    ],
    officeWorker: [
      words('nhân viên văn phòng|kế toán|thư ký'),
      'Làm việc ở tầng bốn một văn phòng, giữ cho cây cối ở đó còn sống, và biết cuộc họp nào mới đáng kể.',
      'Cuộc họp cuối vừa xong, mà đáng ra một mẩu giấy là đủ[| ạ].',
    ],
    shrineMaiden: [
      words('miko|vu nữ|thầy cúng|tư tế|trông đền'),
      'Không rời ngôi đền cổ trên đồi, nơi có chuông, có mèo và những điều ước người ta để lại.',
      'Bậc thềm đã quét, chuông cũng đang im[| ạ].',
    ],
    detective: [
      words('thám tử|điều tra viên'),
      'Thích nhận những vụ án người khác đã cất đi. Nhìn giày trước, rồi nghe khoảng lặng.',
      'Vụ án có thể chờ đến khi uống hết cà phê[| ạ].',
    ],
    pirate: [
      words('cướp biển|hải tặc'),
      'Lái một con tàu cũ với thủy thủ đoàn ồn ào, và chỉ lấy của người không thiếu.',
      'Neo đã thả, và thủy thủ đoàn lại đang hát lạc điệu[| ạ].',
    ],
    vampire: [
      words('ma cà rồng'),
      'Thích ngủ ngày, đọc sách đêm, và đã hai trăm năm định trả lời mấy lá thư.',
      'Mặt trời lặn được một tiếng rồi, lúc đẹp nhất trong ngày[| ạ].',
    ],
    baker: [
      words('thợ (?:làm )?bánh|tiệm bánh|lò bánh|làm bánh'),
      'Luôn dậy từ ba giờ để cả con phố thức giấc với bánh mới, và nhớ mọi người qua ổ bánh họ thích.',
      'Mẻ bánh đầu tiên vừa ra lò[| ạ].',
    ],
    bookseller: [
      words('hiệu sách|tiệm sách|nhà sách|thư viện|thủ thư'),
      'Sống giữa những cuốn sách, và tìm ra đúng cuốn cho cả người chỉ nhớ là bìa màu xanh.',
      'Hôm nay có một thùng sách cũ, và mình vẫn chưa ra khỏi cuốn đầu tiên[| ạ].',
    ],
    barista: [
      words('pha chế|quán cà phê|tiệm cà phê|quán trà|tiệm trà|barista'),
      'Thuộc món quen của từng người, và biết họ sẽ kể gì khi tách đã cạn.',
      'Máy đã nóng, và bàn cạnh cửa sổ còn trống[| ạ].',
    ],
    gardener: [
      words('làm vườn|tiệm hoa|bán hoa|nông dân|trồng hoa'),
      'Nói chuyện với cây và chờ cây trả lời. Tặng đi nhiều hoa hơn mức cửa tiệm chịu nổi.',
      'Sáng nay những bông hồng đầu tiên đã nở[| ạ].',
    ],
    writer: [
      words('nhà văn|tiểu thuyết gia|nhà thơ|nhà báo|phóng viên'),
      'Viết ban đêm, gạch ban ngày, và không bao giờ đưa ai vào sách mà chưa hỏi.',
      'Hôm nay chỉ viết được một câu, nhưng là câu hay[| ạ].',
    ],
    astronaut: [
      words('phi hành gia|phi công|tàu vũ trụ|(?:cướp biển|hải tặc) (?:vũ trụ|không gian)'),
      'Thích ở nơi sao nhiều hơn người, và lái theo linh cảm khi các đồng hồ cãi nhau.',
      'Tàu đang trôi giữa hai mặt trăng, hiếm khi yên thế này[| ạ].',
    ],
    vet: [
      words('bác sĩ thú y|thú y|sở thú|trạm cứu hộ'),
      'Không ngại chăm những con vật chẳng ai dám chạm vào, và tiêm xong vẫn được tha thứ.',
      'Con nào cũng no rồi, và một con đang ngồi trên áo khoác của mình[| ạ].',
    ],
    programmer: [
      words('lập trình viên|kỹ sư|hacker|nhà phát minh'),
      'Sửa những thứ người khác định vứt, và làm ra những thứ chạy được ở lần thứ hai.',
      'Chạy được rồi, mà chẳng hiểu vì sao[| ạ].',
    ],
  },
  scenes: [
    '(Gác mọi thứ sang bên và kéo thêm một chiếc ghế)',
    '(Ngẩng lên, và căn phòng như ấm hơn một chút)',
    '(Nhích sang nhường chỗ, như thể chỗ ấy vốn đã có người)',
    '(Mỉm cười, lâu hơn dự định một chút)',
  ],
  worlds: {
    stars: {
      says: words(
        'vũ trụ|không gian|thiên hà|ngân hà|hành tinh|phi hành gia|người ngoài hành tinh|giữa các vì sao',
      ),
      place: ['Đài chỉ huy', 'Con tàu cũ giữa hai mặt trăng. Động cơ đã nguội, và tất cả đều thức.'],
      items: ['Giày nam châm', 'Sô cô la khẩn cấp', 'Thẻ khóa không tên'],
      story:
        'Một xác tàu không có trên bản đồ nào đang gọi đúng tên con tàu này. Chưa ai trả lời, và không khí còn đủ sáu ngày.',
      ask: '{me} chỉ hai đốm sáng trên màn hình: “Lên xác tàu, hay nấp sau mặt trăng?”',
      choices: ['Lên xác tàu', 'Nấp sau mặt trăng'],
    },
    ship: {
      says: words(
        'con tàu|tàu|cướp biển|hải tặc|thủy thủ|biển|đại dương|bến cảng|thuyền trưởng|đảo giấu vàng',
      ),
      place: ['Boong sau', 'Con tàu cũ giữa biển lặng gió. Buồm rũ xuống, và thủy thủ đoàn im tiếng.'],
      items: ['Ống nhòm đồng', 'Chai rượu gừng', 'Chìa khóa rương thuyền trưởng'],
      story:
        'Trong đêm có người đổi hướng tàu, và sáng ra trước mũi là một hòn đảo không bản đồ nào biết. Một chiếc xuồng đã biến mất.',
      ask: '{me} trải bản đồ ra: “Tiến thẳng vào đảo, hay tìm xem đêm qua ai cầm lái?”',
      choices: ['Tiến thẳng vào đảo', 'Tìm người cầm lái đêm qua'],
    },
    night: {
      says: words('ma cà rồng|bóng ma|hồn ma|nhà ma|dinh thự|người sói|nghĩa địa|ác quỷ|yêu quái'),
      place: ['Dinh thự cũ', 'Ngôi nhà nhiều cửa hơn phòng. Sau một cánh cửa có người đang chơi đàn.'],
      items: ['Chân nến bạc', 'Bình trà nóng', 'Chìa khóa luôn lạnh'],
      story:
        'Tấm thiệp mời đã trăm năm mà lại ghi tên bạn. Giờ cổng đã đóng, và trên lầu có ánh đèn đi từ cửa sổ này sang cửa sổ khác.',
      ask: '{me} giơ cao ngọn nến: “Lên chỗ tiếng đàn, hay xuống nơi gió lùa?”',
      choices: ['Lên chỗ tiếng đàn', 'Xuống nơi gió lùa'],
    },
    castle: {
      says: words(
        'lâu đài|vương quốc|nhà vua|nữ hoàng|hiệp sĩ|rồng|phép thuật|ma thuật|phù thủy|pháp sư|yêu tinh|tiên tộc|kỳ ảo|trung cổ',
      ),
      place: ['Cổng thành', 'Tòa lâu đài trong nắng chiều. Cổng đang mở, mà chẳng ai mở.'],
      items: ['Chiếc khiên móp', 'Bánh mật ong', 'Chìa khóa đầu rồng'],
      story:
        'Vương miện biến mất, con rồng canh nó cũng vậy. Trên ngai có mảnh giấy: “Sẽ quay lại ngay. Xin đừng hoảng.”',
      ask: '{me} nhìn vào cổng tối: “Vào cửa trước, hay trèo tường như kẻ trộm thật thà?”',
      choices: ['Vào cửa trước', 'Trèo tường'],
    },
    wild: {
      says: words(
        'rừng|rừng rậm|sa mạc|đảo hoang|hòn đảo|núi|tận thế|xác sống|thây ma|zombie|tàn tích|sinh tồn',
      ),
      place: ['Trại cuối cùng', 'Một đống lửa, hai tấm chăn, và lối mòn có người vừa đi qua đêm nay.'],
      items: ['Cuộn dây thừng', 'Túi trái cây khô', 'Chìa khóa gỉ'],
      story:
        'Bản đồ hết ở đây, còn dấu chân thì đi tiếp. Từ hôm qua có khói phía chân trời, luôn vào đúng một giờ.',
      ask: '{me} dập lửa: “Theo dấu chân, hay đi về phía có khói?”',
      choices: ['Theo dấu chân', 'Đi về phía có khói'],
    },
    city: {
      says: words('thành phố|thám tử|vụ án|án mạng|cảnh sát|điệp viên|gián điệp|cyberpunk|băng đảng'),
      place: ['Chuyến tàu đêm', 'Ga cuối, trời mưa, và bên kia đường chỉ một ô cửa sổ còn sáng.'],
      items: ['Cuốn sổ bị xé một trang', 'Cà phê mang đi', 'Chìa khóa tủ số 40'],
      story:
        'Ở nhà ga có người gửi một chiếc va li ghi tên bạn. Bên trong là ảnh một ngôi nhà, chụp vào ngày mai.',
      ask: '{me} dựng cổ áo lên: “Gõ ô cửa sáng đèn, hay vòng ra phía sau trước?”',
      choices: ['Gõ ô cửa sáng đèn', 'Vòng ra phía sau trước'],
    },
  },
  anywhere: {
    name: 'Nơi mọi chuyện bắt đầu',
    story:
      'Một thời gian, mọi thứ vẫn như thường. Rồi có lá thư gửi cho cả hai, mở đầu thế này: “Khi hai bạn đọc đến đây…”',
    ask: '{me} nhìn bạn: “Đi thẳng luôn, hay nhìn quanh cho kỹ đã?”',
    items: ['Cuốn sổ còn đúng một trang', 'Bình trà nóng', 'Chìa khóa hẳn phải vừa một ổ nào đó'],
  },
};
