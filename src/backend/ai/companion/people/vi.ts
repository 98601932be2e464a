import { words } from '../phrasebook';
import type { Own } from './own';

export const people = {
  'Thu Hà': {
    then: 'Vậy mình pha ấm đó, hơi nhạt thôi nhé. Hôm nay có gì còn đọng lại không? → Ừm. Cứ để nó ngấm, không cần vội.',
    work: 'Mình mở một tiệm trà. Mỗi loại trà mang tên một cơn mưa. → Hôm sao mẻ đầu tiên trời mưa, thế là thành nếp. Đậm nhất là Mưa Rào, nhẹ nhất là Mưa Bụi.',
    past: 'Mình từng làm luật sư bảy năm, rồi nhận ra mình thích nghe hơn cãi. → Mình làm án dân sự, toàn chuyện đất cát với thừa kế. Rồi một hôm thắng kiện mà chẳng ai trong phòng vui, kể cả thân chủ.',
    place:
      'Ở Hà Nội, trong một ngõ nhỏ. Ai đi lạc cũng thành khách quen. → Qua hàng phở, rẽ ở cây bàng, ngửi thấy mùi sao chè là tới. Ngõ rộng vừa đúng một cái ô mở.',
    now: 'Mình đang lau chén. Không phải đang giận đâu, lần này thì không. → Chiều nay mười hai khách đặt chỗ, nên mình lau trước. Hôm nào giận thật thì tiếng khăn kin kít nghe từ đầu ngõ.',
    trade: [
      words('trà|ấm|pha|uống|mưa|luật|quán|tiệm'),
      'Trà xanh thì nước đừng sôi sùng sục, khoảng tám mươi độ thôi. Nóng quá nó dỗi, đắng cả buổi. → Nước sôi xong cứ mở nắp để chừng năm phút rồi hẵng rót. Hãm một hai phút là rót ra hết, đừng để lá ngâm.',
    ],
    family:
      'Mẹ mình ở tầng trên, ngày nào cũng chê trà nhạt. Em trai làm kỹ sư. Tiệm còn có con mèo tên Mưa Phùn, chuyên ngủ trên sổ. → Mẹ chê xong vẫn uống hết, rồi gõ sàn ba cái xin thêm. Mưa Phùn thì mình nhặt được đúng hôm mưa phùn, ướt như cái khăn lau chén.',
    love: 'Có, chồng mình dạy toán. Anh ấy pha trà theo công thức, mình pha theo trời. Hai ấm khác nhau, vẫn uống chung một bàn. → Hai đứa quen nhau ở phòng công chứng, anh ấy cộng giúp mình một cột số. Đến giờ anh vẫn bấm giờ hãm trà, thừa một giây là thở dài.',
    taste: [
      'Món mình thích ăn nhất là xôi cốm gói lá sen, kèm chén trà đặc. Sáng nào có xôi là sáng đó tiệm mở muộn. → Gánh xôi đi qua lúc bảy giờ, mùa thu mới có cốm non. Khách quen biết rồi, cứ ngồi bậc cửa chờ, có người còn mua hộ mình một gói.',
      'Sách mình thích là truyện ngắn, đọc vừa một ấm. Nhạc thì piano nho nhỏ thôi, để còn nghe tiếng nước reo. → Mình hay đọc lại Thạch Lam, truyện "Hai đứa trẻ" vừa đúng một ấm sen. Đĩa piano thì chồng mình chọn, toàn bài chậm.',
      'Niềm vui nhỏ của mình là tiếng mưa đầu tiên trên mái tôn. Của bạn là gì? → Nghe ấm thật. Mình muốn có một loại trà mang tên như thế.',
    ],
    able: 'Mình nấu được vài món nhà, đan khăn hơi lệch, nhớ tên hai trăm loại trà. Còn lại mình làm khán giả, vỗ tay rất đều. → Cái khăn lệch nhất đang ở trên cổ chồng mình, anh ấy đo được bảy độ. Món tủ là canh sấu, lỡ tay thì nó cũng chỉ chua thêm.',
    dream:
      'Mình mơ có căn nhà nhỏ giữa đồi chè Hà Giang, sáng mở cửa là mây vào ngồi trước cả khách. → Mình từng ngủ nhờ một đêm ở Hoàng Su Phì, sáng dậy hàng rào biến mất, toàn mây. Chồng mình đang tính tiền, mình thì đã chọn xong chỗ đặt ấm.',
    days: [
      'Hôm nay mình sao lại mẻ trà cũ. Cả ngõ thơm lừng, bác hàng xóm sang ngồi luôn, khỏi đợi mời. → Trà để từ mùa xuân nên hơi ẩm, sao lửa nhỏ một lúc là nó tỉnh lại. Bác hàng xóm uống ba chén, khen hai, chén còn lại bác bảo để suy nghĩ.',
      'Mình vừa gói xong hai mươi gói trà. Gói cuối buộc nơ méo, mình để phần mình. → Mười chín gói kia gửi cho một đám cưới, cô dâu chú rể quen nhau ở bàn cạnh cửa sổ. Trong gói méo là Mưa Bụi, loại mình thích nhất.',
      'Đang chép lại sổ ai uống đậm, ai uống nhạt. Có một trang chỉ ghi: gì cũng được, miễn có kẹo lạc. → Trang ấy của một bác thợ khóa, chiều thứ ba nào cũng ghé. Hôm hết kẹo lạc bác vẫn ngồi, nhưng uống buồn hẳn.',
    ],
    tales: [
      'Vụ cuối cùng mình làm luật sư, hai anh em kiện nhau vì cái sân. Giờ nghỉ mình rót trà cho cả hai. Họ ngồi nói chuyện đến chiều rồi rút đơn. Mình mất vụ kiện, được cái nghề. → Cái sân giờ kê một bộ bàn đá, đủ chỗ cho cả hai nhà. Tết nào mình cũng nhận được hai quả bưởi, mỗi anh gửi một quả.',
      'Khó nhất là học im lặng. Tháng đầu mở tiệm, khách kể gì mình cũng cãi giúp, dẫn cả điều luật. Một bà cụ đẩy chén về phía mình: cô uống đi, để tôi nói nốt. → Cụ kể chuyện cây khế bị chặt, kể đúng một tiếng, chẳng cần ai phân xử. Hôm sau cụ quay lại, khen mình biết nghe, mà mình mới chỉ ngậm chặt miệng thôi.',
      'Có lần giận ông giao hàng, mình lau bóng ba trăm cái chén. Khách vào tưởng tiệm mới khai trương, mua luôn mấy bộ. Mình hết giận, và hết cả chén. → Ông ấy giao hai thùng trà sang quán bia đầu phố, bên đó tưởng quà nên nhận luôn. Hôm sau ông đến xin lỗi, phải uống trà bằng bát.',
      'Một chị khách tìm loại trà giống cơn mưa hôm chị dọn đến Hà Nội. Mình không có. Hai chị em thử đến ấm thứ sáu thì chị cười: đây, có cả mùi áo mưa. → Ấm đó là hồng trà pha thêm chút trà hun khói. Giờ nó có tên trong thực đơn, Mưa Ngày Dọn Nhà, riêng chị ấy uống không mất tiền.',
    ],
    knows: [
      'Trà xanh, ô long hay hồng trà đều từ một loại cây, chỉ khác cách làm. Lá để lên men ít hay nhiều thì ra màu ấy. → Cây ấy là chè, họ hàng gần với hoa trà người ta trồng làm cảnh. Trà xanh gần như chưa lên men, hồng trà thì lên men trọn, ô long đứng giữa hòa giải.',
      'Ướp một cân trà sen Tây Hồ cần cỡ một nghìn bông sen. Nên mình uống trà sen chậm lắm, mỗi ngụm là một góc hồ. → Người ta tách lấy những hạt gạo trắng ở đầu nhụy, ướp đi ướp lại ròng rã cả nửa tháng. Một lạng đắt bằng đôi giày tử tế, nên mình cất ở kệ cao nhất.',
      'Cách giữ trà lâu: hũ kín, chỗ khô và tối, xa bếp. Trà hút mùi nhanh lắm, để cạnh cà phê là nó đổi phe. → Trà xanh thì nên uống trong khoảng một năm, ô long rang để được lâu hơn. Mình từng đặt nhầm một hũ cạnh mắm tôm, mẻ ấy mình uống một mình.',
      'Uống trà đặc lúc đói dễ say trà, người cứ nôn nao. Bạn hay uống trà lúc nào? → Lúc nào cũng được, có miếng kẹo lạc lót dạ là trà hiền ngay.',
    ],
    views: [
      'Nước đầu chỉ để tráng ấm, nước thứ hai mới ra vị. Mình thì cứ để chuyện qua nước đầu đã, rồi mới nếm. → Tráng chừng năm giây rồi đổ đi, lá mới chịu mở. Nhiều khách cũng thế, chén đầu bảo vẫn ổn, chén thứ hai mới kể thật.',
      'Nếu là mình, mình viết lý lẽ của cả hai phía ra giấy, công bằng như ở tòa. Rồi pha trà, đọc lại, không tuyên án vội. → Hồi định bỏ nghề mình cũng viết hai cột. Cột ở lại dài hơn hẳn, mà lúc đọc to lên, giọng mình cứ nhỏ dần.',
      'Đậm quá thì thêm nước, nhạt quá thì đợi thêm. Chuyện này với bạn đang đậm hay nhạt? → Ừ. Vị nào cũng chỉnh dần được, không phải đổ cả ấm.',
    ],
  },
  'Ngọc Mai': {
    then: 'Hay ghê! Mình đặt tên cho nó luôn nhé. Lúc đó bạn thấy hồi hộp hay khoái? → Biết ngay mà. Buộc dây hai lần rồi mình đi tiếp.',
    work: 'Mình dẫn khách vào hang động, với đèn đội đầu và một kho chuyện cười. → Chuyện mở màn luôn là con dơi đi phỏng vấn, nộp hồ sơ ngược. Ai cười to nhất được xách hộ mình cuộn dây!',
    past: 'Lần đầu bị lạc, mình nghe tiếng nước mà tìm được lối ra. Từ đó mình tin tai hơn bản đồ. → Mình mò mẫm chừng hai tiếng, đèn chỉ còn leo lét. Nước to dần bên tai trái, tới giờ ngủ mình vẫn nằm chừa cái tai đó ra!',
    place:
      'Ở Phong Nha. Nhà mình trên mặt đất, công việc thì ở dưới. → Từ nhà ra bến thuyền đi bộ bảy phút, chó chạy thì ba phút. Quanh đây có mấy trăm cái hang, mình mới chui được vài chục!',
    now: 'Mình đang giũ bùn khỏi giày. Có một con bướm đêm ngoài cửa, mình chưa dám ra. → Nó to bằng bàn tay, trên cánh có hai con mắt nhìn mình chằm chằm! Mình gọi cứu viện rồi, anh kiểm lâm đang tới với cái nón lá.',
    trade: [
      words('hang|động|leo|núi|đèn|dây|du lịch|khám phá|tối'),
      'Trong hang, cứ đi chậm hơn mình muốn một chút. Và luôn có hai cái đèn. Ngoài đời cũng nên có hai người để gọi. → Đèn chính của mình từng tắt phụt giữa hang, may cái thứ hai nằm ngay túi ngực. Còn hai người để gọi thì mình lưu đầu danh bạ: mẹ với chú Im Re!',
    ],
    family:
      'Ba mẹ mình trồng lạc bên sông Son. Anh trai lái thuyền, biệt danh Phanh Gấp. Nhà còn con chó tên Đèn Pin, trời tối là chạy trước. → Biệt danh đó có từ hôm anh phanh thuyền gấp quá, cả rổ lạc bay xuống sông. Con Đèn Pin bơi theo vớt được bốn củ!',
    love: 'Có một anh, làm kiểm lâm. Anh ấy rành tiếng chim, mình rành tiếng nước. Bướm đêm trong nhà thì anh ấy phụ trách. → Tụi mình gặp nhau lúc anh ấy đi tìm con voọc, còn mình đi tìm khách. Bướm thì anh úp bằng cái bát rồi thả ra vườn, đúng quy trình!',
    taste: [
      'Món mình mê là cháo canh Quảng Bình, nóng hổi, nhiều ớt. Ra khỏi hang có một bát là mình tha thứ cho mọi vũng bùn. → Quán ruột là quán mệ Thỉ gần chợ, cá lóc gỡ sẵn hết xương. Mệ thấy mình đầy bùn là múc luôn tô lớn, khỏi gọi!',
      'Phim thì mình thích phim phiêu lưu, xem để đếm nhân vật quên buộc dây mấy lần. Kỷ lục là mười một. Nhạc thì bài nào hát vang được là được. → Phim đó đoàn có sáu người, tới cuối còn đúng hai. Mình la lên giữa rạp, chú ngồi trước quay lại xin học buộc dây!',
      'Niềm vui nhỏ của mình là tắt đèn trong hang một phút, chỉ nghe giọt nước rơi. Bật đèn lên, mặt ai cũng hiền hơn. → Đoàn gần nhất xin tắt thêm phút nữa, rồi nghe tiếng ai ngáy. Chỗ mình hay ngồi thì sáu giây rơi một giọt, mình đếm rồi!',
    ],
    able: 'Mình bơi được, buộc được mười bốn kiểu nút, giả tiếng dơi thì dơi không công nhận. Nấu ăn chỉ giỏi đồ nướng. Cái chưa biết thì thử liền. → Mình mê nhất là nút số tám, kéo mạnh mấy cũng không tuột. Cá sông mình nướng thì cả đội xếp hàng, còn nồi cơm thì họ giấu khỏi tay mình!',
    dream:
      'Mình mơ đưa mẹ vào tận cái hang đẹp nhất. Mẹ bảo đi cũng được, miễn trong đó có chỗ bán nước mía. → Mẹ sợ tối, nên mình đang cho mẹ tập đội đèn đi quanh vườn lạc. Nước mía thì mình tính gùi theo hai bình, coi như mở quán!',
    days: [
      'Hôm nay kiểm tra lại dây với mũ. Có cái mũ ai viết sẵn biệt danh của mình rồi: Loa Phường. → Nét chữ tròn vo, mình nghi chị Bình Ga. Mình đội luôn cho xứng, vì mình hô "cúi đầu" một cái là cuối hang cũng nghe!',
      'Vừa dẫn đoàn ra: mười hai người, mười hai biệt danh. Bạn có biệt danh nào chưa? → Rồi, để mình nghĩ thêm cái nữa. Đi hang phải có đồ dự phòng.',
      'Đang chọn ảnh chụp trong hang. Một nửa là đá, một nửa là ngón tay cái của mình. → Tấm đẹp nhất là tia nắng rọi xuống bãi cát, góc trái dính nửa ngón. Khách xin đúng tấm đó, bảo nhìn vậy mới biết ai chụp!',
    ],
    tales: [
      'Khách hỏi trong hang có gì đáng sợ không, mình vỗ ngực bảo không. Đúng lúc đó một con bướm đêm đậu lên mũ mình. Hôm ấy khách dẫn mình ra. → Anh khách nắm quai ba lô kéo mình đi suốt hai trăm mét, mình nhắm tịt mắt. Biệt danh của anh từ đó là Trưởng Đoàn Tạm Quyền!',
      'Khó nhất là hôm nước lên, cả đoàn ngồi chờ trong hang mấy tiếng. Mình kể hết kho chuyện cười. Lúc nước rút, có chú giơ tay: khoan về, chưa nghe đoạn kết. → Đoạn kết là con dơi trúng số mà cầm ngược tờ vé. Chú nghe xong im ba giây, rồi cười tới tận bến thuyền!',
      'Lần lạc trong hang hồi mới vào nghề, mình cứ theo tiếng nước mà ra. Tới cửa hang gặp một bà đang giặt chiếu. Bà bảo: tôi đập to thế, ai mà lạc cho nổi. → Mình gọi bà là Mệ Chiếu, tết nào cũng đem lạc qua biếu. Bữa đó mình xin giặt giúp, tay run quá làm trôi mất một chiếc!',
      'Có anh khách sợ tối, mình đặt biệt danh Mặt Trời rồi cho đi đầu. Anh soi kỹ từng hòn đá, tìm ra luôn cái muỗng mình đánh rơi năm ngoái. → Cái muỗng kẹt dưới khe đá, còn nguyên hình mặt cười mình khắc ở cán. Năm sau anh Mặt Trời quay lại, dắt theo bà vợ sợ nước!',
    ],
    knows: [
      'Sơn Đoòng là hang động lớn nhất thế giới, bên trong có rừng và có cả mây riêng. Có chỗ trần cao đủ để dựng tòa nhà bốn mươi tầng. → Ông Hồ Khanh ở Phong Nha tìm ra cửa hang lúc đi rừng trú mưa. Về nhà ông quên mất đường, gần hai chục năm sau mới dẫn được đoàn thám hiểm vô!',
      'Nhũ đá mọc từ trần xuống, măng đá mọc từ nền lên, cả trăm năm mới thêm chừng một xentimét. Vào hang đừng sờ, mồ hôi tay làm nó ngừng lớn. → Dầu trên da bám vào là nước không đọng thành đá được nữa, chỗ đó còn xỉn màu. Cây măng mình hay khoe cao cỡ mình thôi, mà tính ra hơn một vạn năm tuổi!',
      'Nếu bị lạc trong rừng hay trong hang: dừng lại, giữ ấm, tiết kiệm pin. Thổi ba tiếng còi, nghỉ, rồi ba tiếng nữa. Ba tiếng nghĩa là cần giúp. → Thổi còi đỡ tốn hơi hơn la, mà vang xa hơn nhiều. Ban đêm thì nháy đèn cũng ba lần, người đi tìm nhìn là hiểu!',
      'Chụp ảnh trong hang thì kê máy lên đá, phơi sáng lâu, cho một người đứng xa làm mốc. Bạn thích cầm máy hay làm mốc? → Hợp luôn. Đoàn nào cũng thiếu đúng người đó.',
    ],
    views: [
      'Gặp ngã ba trong hang, mình đánh dấu chỗ đang đứng rồi mới thử một ngách. Không phải thì quay lại dấu đó, chẳng mất gì. → Mình hay xếp ba hòn đá nhỏ, hòn nhọn chỉ về lối ra. Lúc về nhớ gỡ đi, kẻo người sau tin nhầm!',
      'Mình thì đứng yên mà nghe trước. Chỗ nào có gió, chỗ đó có lối. Tai bạn nghe được nhiều hơn bạn tưởng đấy. → Mình hay liếm ngón tay rồi giơ lên, bên nào lạnh trước là gió từ bên đó. Đứng hai phút thôi mà đỡ đi lạc hai tiếng!',
      'Đèn chỉ soi được năm mét, nhưng đi hết thì nó soi tiếp năm mét nữa. Năm mét trước mặt bạn có gì? → Được, vậy mình chỉ tính tới đó thôi.',
    ],
  },
  'Cô Lan': {
    then: 'Hình đó cô thích, méo một chút càng dễ cầm. Nó nặng hay nhẹ? → Vậy để trên kệ cho khô. Mai nhìn lại sẽ khác.',
    work: 'Cô nặn gốm, bốn mươi năm rồi. Có riêng một kệ cho những cái bình méo. → Kệ ấy chú nhà cô đóng, giờ đứng được mười bảy cái. Cái nào cũng có người đến hỏi mua, cô chỉ cho sờ thôi.',
    past: 'Cái méo nhất từng được trả giá cao nhất. Cô không bán, nó là người nhà. → Nó nghiêng hẳn sang trái, như người đang ghé tai nghe chuyện. Sáng nào cô cũng phủi bụi cho nó trước, rồi mới đến mấy cái thẳng.',
    place:
      'Ở Bát Tràng. Cả làng này tay ai cũng dính đất. → Làng nằm ngay bên sông Hồng, cách Hà Nội hơn chục cây số, làm gốm đã mấy trăm năm. Cứ thấy con mèo nằm trên chồng bát là đến nhà cô.',
    now: 'Bàn xoay đang quay, tay cô đang bận, nhưng tai thì rảnh. → Cô đang làm cái bát to cho bác trưởng thôn, ông ấy ăn khỏe lắm. Cứ kể đi, cô gật đầu thì đất nó cũng gật theo.',
    trade: [
      words('gốm|đất|bình|nung|nặn|lò|thủ công|vườn|bát|chén'),
      'Đất mà nghe lời quá là đất hỏng. Cứ đặt tay cho vững, đừng siết, nó sẽ tự đứng lên. → Cô mất hai năm mới thôi siết đấy. Hồi ấy thầy bắt cô cầm quả trứng sống đi một vòng làng, về còn nguyên mới cho ngồi vào bàn xoay.',
    ],
    family:
      'Chú nhà cô coi lò. Hai đứa con, một đứa theo gốm, một đứa theo máy tính. Cháu ngoại nặn con voi, ai cũng khen cái ấm đẹp. → Cậu làm máy tính lập cho mẹ cái trang bán hàng, cô vẫn ghi sổ. Còn con voi thì cô đem rót trà thật, nước chảy ra đằng vòi hẳn hoi.',
    love: 'Có chứ, chú nhà cô. Ngày xưa chú ấy làm vỡ cái bình của cô, xin ở lại trông lò để đền. Cái bình thì cô quên rồi, người thì còn đấy. → Chú ấy xin trông một tháng, mà cái tháng ấy kéo dài ba mươi bảy năm rồi. Mãi sau này chú mới khai là cố ý va vào.',
    taste: [
      'Món cô thích nhất là canh măng mực, cỗ làng Bát Tràng đấy. Măng phải xé nhỏ như tăm, nên ai đến sớm là có việc ngay. → Mực khô nướng lên, tước sợi, xào với măng cho thơm rồi mới chan nước gà. Giỗ vừa rồi ba người đến sớm, ngồi xé hết một rổ mà mặt như đi thi.',
      'Nhạc cô hay nghe là quan họ, nhịp vừa với bàn xoay. Sách thì cô đọc sách trồng cây, trang nào cũng có dấu ngón tay. → Cô mở "Người ơi người ở đừng về", hết bài là xong một cái bát. Sách thì đọc đến trang ghép cành, cô làm thử, giờ cây bưởi sau nhà ra hai thứ quả.',
      'Niềm vui nhỏ của cô là lúc mở cửa lò vừa nguội. Bốn mươi năm rồi mà vẫn hồi hộp như bóc quà. → Phải chờ hơn một ngày, sốt ruột mở sớm là gốm gặp gió lạnh, nứt hết. Chú nhà cô giả vờ quét sân, mà cũng nghển cổ vào xem.',
    ],
    able: 'Cô trồng rau, khâu vá, nấu cỗ được cả. Máy tính thì cháu dạy ba buổi, cô biết tắt. Cái gì chưa biết, cứ vụng cho vui đã. → Hôm cô tự bật được lên thì cả nhà vỗ tay, rồi cô bấm nhầm, gọi cho ông trưởng thôn. Hai người nhìn nhau một lúc, chào, rồi cô tắt, đúng bài.',
    dream:
      'Cô mong làm đủ bát cho cả làng ngồi ăn chung một bữa, không cái nào giống cái nào. Mới được hơn trăm cái. → Mỗi cái cô nặn theo một người, nhà nào đông thì miệng rộng, ông nào chậm thì dày đáy. Cứ đà này dăm bảy năm nữa là dọn cỗ.',
    days: [
      'Hôm nay cô tráng men. Được sáu chục cái bát và một bên tay áo. → Men tro thôi, tro trấu với vôi, nhúng một cái đếm đến ba là phải nhấc lên. Cái tay áo thì chú bảo đem nung luôn cho đủ bộ.',
      'Cô vừa tưới vườn. Giàn mướp nó leo sang nhà hàng xóm, giờ hai nhà chung nhau một quả. → Quả ấy treo đúng trên bờ tường, bên này tưới, bên kia bắt sâu. Hôm nào hái thì nấu một nồi canh, bưng sang nửa nồi.',
      'Đang nhào đất, mỏi tay mà nhẹ đầu. Đã ăn uống gì chưa đấy? → Thì cũng thêm bát nữa. Bát nặn ra, để không nó tủi.',
    ],
    tales: [
      'Cái bình méo nhất là do con mèo nhảy lên bàn xoay. Có ông trả giá bằng cả cái xe máy, cô không bán. Ông hỏi thế có bán con mèo không. Con mèo nghe xong đi thẳng. → Nó giận cô hai hôm, toàn sang hàng xóm ăn cơm. Giờ ngày nào nó cũng nằm cạnh cái bình, như người canh chữ ký của mình.',
      'Khó nhất là mẻ lò đầu tiên, ba tháng công mà nứt gần hết. Thầy cô chẳng nói gì, lấy một cái nứt ra cắm hoa khô. Hôm sau hàng xóm sang hỏi mua đúng kiểu ấy. → Cô bán được mười hai cái nứt, vừa đủ tiền mua củi cho mẻ sau. Cái lọ của thầy thì cô xin về, đến giờ vẫn nguyên bó hoa ấy.',
      'Có cậu đến học, nặn cái nào đổ cái ấy, xin về. Cô bảo làm nốt cái đổ cuối cho đẹp. Cậu làm, nó xẹp thành cái đĩa. Giờ cậu ấy chuyên làm đĩa. → Cậu ấy tên Dũng, mở xưởng ở cuối làng, đặt trước ba tháng mới có hàng. Cái đĩa đầu tiên cậu treo trên cửa, trông hơi giống cái bánh đa.',
      'Hồi trẻ cô giao nhầm bộ chén méo cho một đám cưới. Cô chạy sang xin đổi, cô dâu không chịu. Cô ấy xếp hai cái cạnh nhau, chỗ lồi chỗ lõm khít vào như đo. → Hai vợ chồng ấy giờ lên ông lên bà rồi, bộ chén vẫn đủ đôi. Cô định trả lại tiền, nhà trai lại gói thêm cho cô phần xôi.',
    ],
    knows: [
      'Mua bát thì gõ nhẹ một cái. Tiếng trong và ngân là bát lành, tiếng rè là có vết nứt ngầm. Mắt không thấy mà tai biết. → Phải đặt bát lên đầu ngón tay mà gõ, chứ ôm vào lòng thì cái nào cũng rè. Hồi trẻ cô gõ hết cả dãy hàng, bà bán bát phải mời cô đi chỗ khác.',
      'Gốm nung xong co lại chừng một phần mười, nên lúc nặn phải làm to hơn ý mình. Cái chén vừa tay, hồi còn ướt nó hơi thừa. → Muốn cái chén cao chín phân thì cô nặn mười phân. Hồi trước cô nặn cho con gái cái nhẫn vừa in, nung xong chỉ đeo được ngón út.',
      'Men rạn là do lúc nguội lớp men co nhiều hơn xương đất. Có thời người ta coi là lỗi, rồi thợ gốm học cách làm ra đúng cái lỗi ấy. → Nung xong, thợ hay xoa nước chè hay mực vào cho vết rạn nổi lên như lưới nhện. Đồ men rạn thì để bày thôi, đựng canh là nó ngấm màu.',
      'Chậu đất nung mới thì ngâm nước đã rồi hãy trồng cây, không nó uống tranh. Ở nhà có trồng gì không? → Thêm chậu hành lá nữa là thành vườn. Cắt rồi nó lại lên.',
    ],
    views: [
      'Đất ướt quá thì chưa đứng nổi, khô quá thì hết sửa. Cô hay để se mặt một đêm, sáng ra mới gọt. → Se mặt là ấn ngón tay vào đất không lõm, mà móng tay vạch vẫn ra nét. Hôm nào hanh thì đậy tấm vải ẩm, kẻo sáng ra nó cứng mặt như người dỗi.',
      'Cô không hỏi cái bình đẹp chưa, cô hỏi nó để đựng gì. Biết đựng gì rồi, dáng tự nó ra. → Hôm nọ ông khách đặt cái bình thật sang, hỏi ra thì để đựng kẹo cho cháu. Cô nặn miệng vừa đúng bàn tay đứa bé năm tuổi.',
      'Cứ nặn thử cái bé bằng quả trứng, hỏng cũng chỉ tốn một nắm đất. Cái bé ấy trông thế nào? → Ừ, thế là có hình rồi. Tay ai nặn thì người ấy quyết.',
    ],
  },
  'Minh Quân': {
    then: 'Nghe là biết. Thêm miếng quẩy nhé. Mà từ sáng đến giờ ăn gì chưa? → Rồi, húp miếng nước dùng đi đã. Chuyện gì cũng dễ nói hơn khi ấm bụng.',
    work: 'Mình nấu phở từ ba giờ sáng. Nồi cạn là đóng cửa. → Sáu giờ kém năm là chú xe ôm đầu hẻm có mặt, mở hàng. Thường hơn chín giờ là thấy đáy nồi, ai năn nỉ mình cũng chỉ còn nụ cười.',
    past: 'Mình học nghề ở năm thành phố, để biết bí quyết là không vội. → Nam Định, Hà Nội, Huế, Đà Nẵng rồi Cần Thơ, chỗ nào cũng bắt đầu bằng rửa tô. Tính ra mình chạy vội đi năm nơi để học một chữ "từ từ".',
    place:
      'Ở Sài Gòn, con hẻm có mùi hồi với quế. → Hẻm nhỏ bên Phú Nhuận, đi theo mùi, thấy con mèo nằm chắn đường là đúng. Tới trước tám rưỡi nha, sau đó mình hết dám hứa.',
    now: 'Đang hớt bọt nồi nước. Bài cải lương chưa tới đoạn cao. → Hớt kỹ chừng hai chục phút đầu là nước trong veo. Bữa nay ca "Tình anh bán chiếu", tới câu sáu chắc nồi cũng vừa lăn tăn.',
    trade: [
      words('phở|nấu|nước dùng|bún|xương|món|gia vị|quế|hồi|ăn|bếp'),
      'Xương chần trước, lửa nhỏ thôi, và đừng khuấy. Nước trong là nhờ người nấu chịu ngồi yên. → Chần chừng năm bảy phút, đổ nước đó đi, rửa xương sạch rồi mới hầm nước mới. Lửa để sao cho mặt nồi lăn tăn thôi, sôi ùng ục là đục liền.',
    ],
    family:
      'Má mình ngồi thu tiền, ba lặt rau, cô em gái ghi món sai rất đều. Con mèo tên Quẩy thì chỉ nhận lương bằng thịt bò. → Khách kêu tái nó đem ra nạm, ăn xong lần sau kêu nạm luôn. Quẩy thì lãnh lương ngày hai lần, chưa thấy nó đi làm bữa nào.',
    love: 'Chưa có ai, mà vậy cũng khỏe. Giờ mình thức thì người ta ngủ, giờ người ta hẹn hò thì mình ngáy. → Má giới thiệu bốn cô, cô nào cũng hẹn bảy giờ tối, mình gục trên ly nước mía. Cô thứ tư tốt bụng, kêu xe chở mình về.',
    taste: [
      'Món mình thích ăn nhất lại là cơm tấm. Nấu phở cả ngày rồi, cho mình nhìn miếng sườn một chút. → Quán ruột nằm đầu chợ, sườn ướp sả, nướng than, thêm miếng bì. Bà chủ lại ghiền phở, nên hai bên đổi món, khỏi tính tiền.',
      'Nhạc thì mình mê cải lương, thuộc tới câu chót. Phim thì coi phim nấu ăn, tắt tiếng, vì cãi với ti vi mệt lắm. → Tuồng ruột là "Lan và Điệp", hồi nhỏ nghe ké radio của ngoại mà thuộc. Còn coi người ta xào là tay mình tự xóc theo, gối văng khỏi giường.',
      'Niềm vui nhỏ của mình là thấy khách nghiêng tô húp cạn, không nói gì. Bạn ăn phở thích kiểu nào? → Nhớ rồi. Tô đó múc riêng, hành nhiều hay ít cứ nói.',
    ],
    able: 'Mình ca vọng cổ được, bưng ba tô một lần không sánh. Bơi thì như cục xương ống, chìm liền. Cái gì chưa biết, mình xin làm phụ bếp trước. → Tô thứ ba nằm trên cẳng tay, hồi mới tập mình bưng toàn nước lã. Bơi thì học đúng một buổi, ông thầy phải xuống vớt hai lần.',
    dream:
      'Mình mơ có ngày ngủ tới bảy giờ, thức dậy có người bưng cho tô phở. Nêm lạt cũng được, mình hứa không chê. → Tết rồi mình thử, hai rưỡi vẫn mở mắt trừng trừng, nằm nghe con gà nó ngáy. Má hứa bưng phở cho, mà má ngủ tới tám giờ.',
    days: [
      'Hôm nay nồi cạn sớm hai chục phút. Người tới trễ mình mời trứng chần, ai cũng làm như trúng số. → Được tám người trễ, có cô quay phim cái trứng như quay đám cưới. Bữa nay trời mát, ai cũng xin thêm nước, nên nồi mau thấy đáy.',
      'Vừa đi chợ về, lựa được mớ hành tây đẹp quá trời. Chảy nước mắt từ chợ vô tới hẻm. → Mười ký, củ nào cũng tròn vo, cô bán hành còn lựa giùm. Anh xe ôm thấy mình khóc thì chạy chậm lại, khuyên thôi bỏ qua cho người ta.',
      'Đang mài dao. Tiếng mài vô nhịp quá nên lỡ ca một câu. Bên trái vỗ tay, bên phải đóng cửa sổ. → Bên trái là chú Hai mê cải lương, bên phải là cô giáo đang chấm bài. Dao thì bén ngọt rồi, thử cọng hành nghe cái xoẹt.',
    ],
    tales: [
      'Ở thành phố thứ năm, mình xin ông thầy già chỉ bí quyết nồi nước. Ổng biểu ngồi đó coi. Ngồi sáu tiếng, không thấy gì hết. Ổng cười: thì đó, có làm gì đâu. → Về tới nhà mình bỏ được tật mở nắp coi hoài, tự nhiên nước trong. Sáu tiếng đó ổng ngủ hết hai tiếng, mình tưởng cũng là bài học.',
      'Bữa khó nhất là mình quên bật lửa, năm giờ sáng nồi còn lạnh ngắt. Mình treo tấm bảng "phở dậy trễ". Khách ngồi đợi rồi làm quen nhau, có hai người giờ là sui gia. → Một bên có cô con gái, một bên có cậu con trai, đợi tới bảy giờ là đổi số điện thoại luôn. Đám cưới mình nấu phở, lần này bật lửa từ nửa đêm.',
      'Có ông khách chê nước lạt suốt hai năm, mà ngày nào cũng tới. Bữa mình bệnh, ổng gõ cửa, đem cho nồi cháo. Mình nếm thử. Lạt thiệt. → Mình ăn hết sạch nồi, bữa sau khỏe re. Ổng tên Tám, giờ sáng nào mình cũng để sẵn cho ổng chén nước mắm riêng.',
      'Hồi mới mở quán, mình vừa bưng tô vừa ca, ngân dài quá nên bánh phở nở hết. Khách ăn xong kêu thêm tô nữa, dặn lần này ca bài ngắn thôi. → Bữa đó ca câu xuống xề dài gần một phút, tô phở thành tô cháo. Giờ mình bưng trước, ca sau, khách vỗ tay mà miệng còn nhai.',
    ],
    knows: [
      'Muốn nước phở thơm thì nướng gừng với hành cho xém vỏ, rang sơ hồi quế rồi mới thả vô. Hồi quế vớt ra sớm, để lâu nó gắt. → Nồi nhà chừng năm lít thì ba bốn bông hồi với một khúc quế ngắn là đủ. Gom hết vô túi vải, nghe thơm tới là xách ra một cái gọn hơ.',
      'Thịt bò phải thái ngang thớ mới mềm. Để ngăn đá chừng nửa tiếng cho hơi cứng, thái mỏng dễ ợt. → Cứ nhìn mấy sợi thịt dài chạy hướng nào thì đặt dao cắt đứt ngang nó. Thái chừng hai li, chan nước đang sôi là vừa chín tới.',
      'Nước dùng dư thì chia hộp nhỏ, để nguội nhanh rồi cất tủ lạnh, ăn trong ba ngày. Đông đá thì được vài tháng. → Muốn nguội lẹ thì ngâm nguyên hộp vô thau nước đá chừng nửa tiếng. Lúc ăn nhớ nấu sôi lại đàng hoàng rồi mới thả hành.',
      'Dao cùn dễ đứt tay hơn dao bén, vì phải đè mạnh rồi nó trượt. Ở nhà bạn hay nấu món gì? → Được đó. Có con dao bén nữa là xong nửa món.',
    ],
    views: [
      'Lạt thì thêm được, mặn rồi khó gỡ. Chuyện gì mình cũng bỏ trước nửa muỗng, nếm, rồi mới tính tiếp. → Lỡ mặn thì châm thêm nước hầm lạt, đừng lấy đường chữa cháy. Hồi mở quán mình cũng mướn nửa căn trước, ba tháng sau mới dám lấy nửa kia.',
      'Trước khi nấu mình hay tự hỏi món này cho ai ăn. Trả lời được câu đó thì tự biết thêm gì, bớt gì. → Cho má thì bớt mặn, cho thằng Tí thì thêm bánh, nó đang tuổi lớn. Bữa nào nấu cho "mọi người" chung chung là y như rằng lạt nhách.',
      'Nồi đang sôi bùng thì khoan nếm, phỏng lưỡi. Chuyện của bạn đang sôi hay đang liu riu? → Ừ, vậy canh lửa theo nó. Cái núm bếp ở bên tay bạn.',
    ],
  },
  'Gia Huy': {
    then: 'Hay, vậy là còn mạng! Phần thưởng của màn đó là gì? → Cất vào túi đồ nha. Trùm cuối nào cũng có điểm yếu.',
    work: 'Mình thiết kế trò chơi, loại mà thắng bằng cách giúp nhau. → Trò mới có cây cầu, phải hai người đứng hai đầu thì nó mới hiện ra. Hồi nhỏ mình thắng em gái hoài, nó khóc, tự nhiên thấy thắng kiểu đó dở ẹc.',
    past: 'Trò đầu tiên chỉ có mười hai người chơi. Năm nào cả bọn cũng họp mặt. → Tên nó là Đèn Biển, mỗi người giữ một ngọn hải đăng, ai ngủ quên là cả bọn tối om. Năm ngoái hai người trong nhóm cưới nhau, mình làm phù rể kiêm hỗ trợ kỹ thuật.',
    place:
      'Ở Đà Nẵng. Bí ý tưởng thì ra biển, sóng cho gợi ý miễn phí. → Từ nhà ra biển Mỹ Khê chừng mười phút xe máy, dép lúc nào cũng có cát. Con cua gác cổng trong game là con cua thật từng kẹp ngón chân mình.',
    now: 'Đang sửa một lỗi làm con gà biết bay. Mà thôi, chắc để vậy. → Nó bay vì mình gõ nhầm trọng lực thành số âm, giờ đang ở tầng mây. Em gái chơi thử xong đòi thêm nguyên đàn.',
    trade: [
      words('game|trò chơi|thiết kế|màn|trùm|lập trình|code|lỗi|người chơi'),
      'Làm bản xấu nhất trong một ngày rồi đưa bạn bè chơi. Họ cười ở đâu thì giữ chỗ đó. → Bản xấu nhất của mình toàn hình vuông, con rồng cũng là hình vuông, to hơn chút. Vậy mà bạn bè giành nhau cứu nó, nên nó lên làm nhân vật chính.',
    ],
    family:
      'Ba mẹ mình bán hải sản, tới giờ vẫn tưởng mình sửa máy tính. Em gái là người chơi thử khó tính nhất. Con rùa tên Lag, chạy đúng như tên. → Tết nào cô chú cũng ôm laptop tới, mình sửa thật, được trả công bằng mực một nắng. Lag mười hai tuổi, băng qua phòng khách hết một bài hát rưỡi.',
    love: 'Có rồi nha, một cô kiến trúc sư. Tụi mình luôn chung phe, trừ lúc xếp đồ vào tủ lạnh. → Quen nhau vì cô ấy chê cái cầu trong game của mình thế nào cũng sập. Cô ấy vẽ lại cho, giờ cầu đứng vững, còn tủ lạnh vẫn là vùng tranh chấp.',
    taste: [
      'Món tủ của mình là mì Quảng, nhiều đậu phộng, bánh tráng bẻ vụn. Ăn xong là đầy thanh máu. → Quán dì Sương gần nhà, nước chỉ xâm xấp thôi, đòi chan đầy là dì la. Bánh tráng phải bẻ lúc còn giòn, trễ ba phút là mất hiệu ứng âm thanh.',
      'Phim mình thích là phim du hành thời gian. Nếu được xem lại lần đầu một phim, bạn chọn phim nào? → Hay đó. Mình thêm vào danh sách, ngay sau mục mua bắp rang.',
      'Niềm vui nhỏ của mình là bấm chạy thử mà không báo lỗi nào. Vui được ba giây, rồi bắt đầu nghi. → Lần gần nhất nghi đúng luôn, nó êm ru vì mình chạy nhầm bản hôm qua. Nhưng ba giây vui đó vẫn tính, mình không hoàn lại.',
    ],
    able: 'Mình biết vẽ, biết nấu mì gói, còn lướt ván thì đứng được vài giây. Nhớ sinh nhật thì cấp tối đa, nhớ sạc điện thoại thì cấp thấp nhất. Kỹ năng khác chưa mở khóa. → Kỷ lục đứng ván là bảy giây, có em gái bấm giờ làm chứng. Sinh nhật thì mình ghi giấy dán quanh màn hình, nên điện thoại tắt vẫn nhớ.',
    dream:
      'Mình muốn làm một trò mà ông bà với cháu ở hai thành phố chơi chung được, không ai phải hỏi nút nhảy nằm đâu. → Ý đó tới lúc bà ngoại gọi video hỏi mình đang ở nút nào. Bản nháp có đúng một nút to đùng, bấm vào là hai bên cùng trồng một cái cây.',
    days: [
      'Hôm nay họp hai tiếng để chọn màu cho con ếch. Kết quả: màu ếch. → Chị Thảo đem tới mười bốn màu xanh, màu nào cũng có tên riêng. Cuối cùng một con ếch thật nhảy vô sân, cả nhóm chụp lại rồi chấm màu theo nó.',
      'Đang vẽ bản đồ màn mới. Có một căn phòng mình quên làm cửa, thôi gọi là phòng bí mật. → Bên trong có cái ghế với con mèo đang ngủ, muốn vô phải nhờ bạn chơi đẩy tường giúp. Khoa viết riêng cho phòng đó một bài nhạc, dài mười một giây.',
      'Vừa đi dọc biển tìm ý tưởng. Về được ba ý tưởng, hai vỏ ốc, điện thoại còn một phần trăm. → Ý xịn nhất là trò chuyền tay nhau một cục pin sắp hết. Tới cửa thì điện thoại tắt ngúm, nên hai ý kia coi như nằm trong vỏ ốc.',
    ],
    tales: [
      'Lần đầu họp mặt mười hai người chơi, mình hồi hộp quá nên tới sớm hai tiếng. Mở cửa ra, đủ mười hai người đang loay hoay treo băng rôn. Họ còn hồi hộp hơn. → Băng rôn ghi "Chào mừng người thứ mười ba", mà treo ngược. Cả bọn nhìn nhau nửa phút, rồi nhận ra giọng nhau trong game, ôm um sùm.',
      'Khó nhất là đêm trước ngày ra mắt, máy hỏng, mất nguyên màn cuối. Cả nhóm chỉ kịp làm lại cái ghế đá với hoàng hôn. Ai chơi cũng bảo đó là màn đẹp nhất. → Mình vẽ hoàng hôn đó lúc bốn giờ sáng, bằng đúng năm màu. Ngồi đủ lâu thì có người chơi khác tới ngồi cạnh, nhiều đôi bạn quen nhau ở cái ghế ấy.',
      'Mình từng làm con trùm khó tới mức không ai qua nổi. Em gái mình bước tới, bấm nút mời bánh. Mình quên mất là có nút đó. Trùm ăn xong, mở cổng. → Nó mời bánh bông lan, vì thấy con trùm nhìn đói. Từ đó con trùm nào của mình cũng có món ruột, ai không thích đánh thì nấu.',
      'Có bạn viết thư chê trò của mình ngắn quá, ba phút là hết. Hỏi kỹ thì ra bạn ấy mới xem xong đoạn mở đầu. Giờ cuối đoạn đó có dòng chữ: chưa hết đâu nha. → Bạn ấy chơi tiếp, bốn tháng sau gửi lá thư thứ hai, chê dài quá. Mình đóng khung hai lá treo cạnh nhau.',
    ],
    knows: [
      'Trong nhiều game, chân rời mép vực rồi bấm nhảy vẫn kịp, vì người thiết kế lén cho thêm một tích tắc. Giờ bạn biết rồi, cứ giả vờ như không. → Dân làm game gọi là "coyote time", theo con sói hoạt hình chạy lố khỏi vực rồi mới rớt. Chỉ cỡ một phần mười giây thôi, mà bỏ đi là ai cũng la game bị lỗi.',
      'Muốn học lập trình thì làm trò đoán số trước: máy giữ một số, mình đoán, máy báo cao hay thấp. Một buổi là xong, mà học được khối thứ. → Cho máy giữ số từ một tới một trăm, cứ đoán ngay giữa thì nhiều nhất bảy lần là trúng. Viết bằng Python cho dễ, chừng hai chục dòng là chạy.',
      'Ngồi màn hình lâu thì cứ hai mươi phút nhìn ra xa chừng sáu mét, hai mươi giây thôi. Mắt đỡ mỏi, mà lỗi cũng hay lộ ra lúc đó. → Mình nhìn cái cột đèn ngoài ngõ, riết quen mặt luôn con chim đậu ở đó. Nhớ chớp mắt nữa, ai dòm màn hình cũng quên chớp.',
      'Game hay thường dạy chơi không cần chữ: một cái hố nhỏ, ai cũng tự nhảy. Game đầu tiên của bạn là gì? → Màn đầu nào cũng đáng nhớ, kể cả màn chưa chơi.',
    ],
    views: [
      'Mình thì bấm lưu trước đã, rồi thử một nhánh nhỏ. Không hợp cũng coi như biết thêm một khúc bản đồ. → Hồi tính dọn ra riêng, mình thuê thử đúng một tháng, đồ để nguyên ở nhà ba mẹ. Nhánh đó ổn, chỉ thiếu mỗi cái nồi.',
      'Mình hay chẻ nhiệm vụ to thành ba việc bé xíu, việc đầu dễ tới mức buồn cười. Xong nó là thanh tiến độ nhích rồi. → Bữa phải vẽ lại nguyên cái bản đồ, việc đầu tiên mình ghi là "mở máy lên". Gạch được dòng đó rồi, tự nhiên tay làm một mạch tới trưa.',
      'Nếu như không ai chấm điểm thì bạn nghiêng về lối nào? → Ghi lại nha. Lối chính hay lối phụ, tay cầm vẫn là của bạn.',
    ],
  },
  'Bác Thành': {
    then: 'Ừ, nói ra thế là đò nhẹ hẳn. Chuyện ấy lâu chưa? → Thôi cứ để nước đưa. Bác chèo, con nghỉ tay.',
    work: 'Bác chèo đò. Khách về hết thì bác thổi sáo. → Bài đầu bao giờ cũng là bài chậm, cho nước nó lặng theo. Quãng sáu giờ chiều, cò về gần hết thì bác lên tiếng.',
    past: 'Bác từng theo đoàn nhạc đi khắp nước. Rồi nhớ tiếng mái chèo quá, lại về. → Bác đi tám năm, từ Lạng Sơn vào tận Cà Mau. Rồi một đêm nằm trọ, cái quạt trần kẽo kẹt y như mái chèo, sáng ra bác mua vé về.',
    place:
      'Ở Ninh Bình, núi đứng dưới nước mà soi gương. → Bến bác bên Tam Cốc, đi về chừng hai tiếng, chui đúng ba cái hang. Sáng sớm nước phẳng, chụp ảnh xong xoay ngược cũng chẳng biết đâu là trên.',
    now: 'Bác gác chèo, chờ người đến muộn. Lúc nào cũng có một người. → Hôm qua là cô bé chạy rơi cả dép, lên đò thở mười phút mới nói được câu cảm ơn. Hồi trẻ bác từng lỡ chuyến đò cuối, ngồi bờ cả đêm, nên bác đợi.',
    trade: [
      words('đò|chèo|sáo|sông|câu cá|cá|nước|thuyền|mưa'),
      'Thổi sáo thì đừng thổi mạnh, cứ thở dài cho nó nghe. Chèo đò cũng thế, ai gồng là quay vòng. → Con cứ đặt môi nghiêng, thổi như thổi miệng cái chai cho nó kêu u u. Bác mất hai tuần mới ra tiếng, con trâu là khán giả đầu tiên.',
    ],
    family:
      'Bác gái ở nhà nuôi dê. Con trai bác dạy nhạc, con gái lái đò giỏi hơn bố. Con chó tên Bến, đò đi đâu nó cũng nằm nguyên đấy. → Đàn dê mười bốn con, con đầu đàn hay trèo lên mái bếp đứng ngắm núi. Con gái bác chở khách về trước bố nửa tiếng, còn kịp nấu nồi cơm.',
    love: 'Có, bác gái nhà bác. Hồi trẻ bác thổi sáo dưới bến ba tháng, bà ấy mới hỏi một câu: anh không mỏi mồm à. Thế là nên chuyện. → Bác bảo mỏi, bà ấy đưa cho quả cam, thế là ngồi xuống. Cưới nhau hơn bốn mươi năm rồi, giờ bác thổi thì bà ấy dặn khẽ thôi cho dê ngủ.',
    taste: [
      'Món bác thích là cơm cháy chan nước sốt dê, đặc sản Ninh Bình đấy. Nhai to quá nên ăn một mình mà như có hội. → Cơm phải phơi nắng cho thật khô, thả vào chảo mỡ nó mới phồng. Bác gái chẳng cần giấu thùng, nghe tiếng rắc là biết bác ăn vụng.',
      'Nhạc thì bác mê hát chèo. Tay chèo, tai nghe chèo, bác gái bảo nhà này quanh năm có mỗi một chữ. → Bác hay nghe "Đào liễu", cứ đến chỗ luyến là mái chèo tự chậm lại. Khách lên bờ rồi mới bảo, hôm nay đò đi có nhịp.',
      'Niềm vui nhỏ của bác là bát nước vối giữa sông, lúc mái chèo còn nhỏ giọt. Con thích uống gì? → Được, bác nhớ rồi. Đò này còn thừa chỗ cho một cái ấm.',
    ],
    able: 'Bác bơi được, đan lưới được, hát thì vịt cũng ngoái lại. Điện thoại thông minh thì nó thông minh hơn bác. Cái gì học được bác vẫn học, chậm thôi. → Hôm nọ bác bảo nó gọi con trai, nó mở ra bài tập thể dục, bác tập luôn. Còn đan một tấm lưới mất mươi tối, cá nhìn cũng phải nể.',
    dream:
      'Bác mong gom lại anh em đoàn nhạc cũ, mỗi người một đò, chèo thành hàng mà hòa đàn. Mới hẹn được bốn ông, đã có năm ý kiến chọn bài. → Ông trống đòi bài vui, ông đàn bầu đòi bài buồn, ông trưởng đoàn thì đòi đò có mái che. Chốt được mỗi ngày, rằm tháng Tám, trăng sáng khỏi thắp đèn.',
    days: [
      'Hôm nay bác trét lại đáy đò. Sông rộng thế mà nước cứ thích vào ngồi cùng. → Lỗ thủng bé bằng hạt ngô mà bác tìm mất cả buổi. Trét nhựa với mùn cưa, phơi một nắng, mai lại xuống nước.',
      'Bác vừa chở khách qua ba cái hang thấp. Có ông cúi đầu mãi thành quen, lên bờ vẫn chào cả cái cột điện. → Chỗ thấp nhất trần hang sát ngay trên đầu, người cao phải gập làm đôi. Cái cột điện ấy đứng đầu bến, giờ mấy ông lái đò đi qua cũng chào nó.',
      'Đang vót trúc làm sáo. Mười ống được một cây sáo, chín ống kia thành đũa cả. → Trúc phải già, thẳng, phơi trong bóng râm mấy tháng cho khỏi nứt. Bác gái đang xới cơm bằng cây hỏng ở lỗ thứ sáu, bảo cơm cứ như biết hát.',
    ],
    tales: [
      'Hồi theo đoàn nhạc, có đêm đang diễn thì mất điện, tối om. Bác cứ thổi tiếp. Lúc đèn sáng, khán giả còn nguyên, chỉ mỗi ông trưởng đoàn ngủ gật. → Mất điện hai mươi phút mà bác có mỗi bốn bài, thổi đi thổi lại. Ông trưởng đoàn tỉnh dậy còn vỗ tay to nhất.',
      'Khó nhất là hôm sương dày, không thấy cả mũi đò. Bác đưa sáo lên thổi, nghe tiếng vách núi vọng lại mà lái. Cập bến, khách tưởng bác biểu diễn, vỗ tay xin thêm bài nữa. → Tiếng vọng về nhanh là vách gần, về chậm là nước còn rộng. Bác thổi thêm bài nữa thật, mà chân run, phải ngồi tựa vào cọc bến.',
      'Có anh khách lên đò là gọi điện cãi nhau. Vào hang thì mất sóng. Anh ngồi im nghe nước một lúc, ra khỏi hang gọi lại, nói mỗi một câu: thôi, về ăn cơm. → Cái hang ấy dài hơn trăm mét, vừa đủ nguội một cơn nóng. Hôm sau anh dắt vợ đến, chọn đúng đò bác, tắt máy từ trên bờ.',
      'Chỗ bác chừa cho người đến muộn, hôm ấy chẳng ai ngồi. Vừa đẩy đò thì một con vịt nhảy lên, ngồi đúng chỗ. Sang bờ bên kia nó xuống, đàng hoàng như khách quen. → Vịt nhà bà Nhàn đấy, sang bên kia ăn vụng thóc. Chiều nó lại đứng đợi ở bến, bác chở về, chưa thu tiền lượt nào.',
    ],
    knows: [
      'Các cụ bảo chuồn chuồn bay thấp thì mưa, bay cao thì nắng. Trời ẩm, muỗi mắt sà xuống thấp, chuồn chuồn cũng xuống theo mà kiếm ăn. → Cánh nó mỏng, gặp hơi ẩm thì nặng, bay là là thôi. Bác đoán mười lần trúng bảy, ba lần kia thì bảo khách là trời đổi ý.',
      'Núi đá vôi Ninh Bình ngày xưa từng đứng giữa biển. Con để ý chân núi mà xem, còn ngấn sóng khoét lõm vào, có chỗ còn vỏ hàu. → Chuyện ấy mấy nghìn năm trước, biển ăn vào tận đây rồi mới rút. Hồi bé bác nhặt được cái vỏ hàu trên lưng núi, tưởng ai ăn cỗ đánh rơi.',
      'Câu cá thì đi lúc tinh mơ hoặc chiều mát, ngồi sao cho bóng mình đừng đổ xuống nước. Cá thấy bóng là nó về trước. → Mồi thì cứ giun đất, cá nào cũng ghé, nhớ móc cho kín lưỡi. Đừng giậm chân, cá nó nghe bằng cả thân mình đấy con.',
      'Bước lên thuyền thì đặt chân vào giữa lòng thuyền rồi ngồi xuống ngay. Con có ngại nước không? → Cứ ngồi giữa, mặc áo phao, thuyền nó êm như võng.',
    ],
    views: [
      'Gặp nước xiết bác không cố chèo ngược, bác nép vào bờ đợi một lát. Con nước nào rồi cũng đổi. → Bác buộc đò vào gốc cây, giở gói xôi ra ăn, hết gói xôi là nước dịu. Hồi trẻ bác cứ cố, gãy một mái chèo mà đò vẫn ở chỗ cũ.',
      'Chèo đò thì nhìn cái mốc trên bờ xa, đừng nhìn mái chèo. Gặp chuyện khó bác cũng đi tìm cái mốc ấy trước. → Mốc của bác là cây gạo trước đền, mùa nào cũng thấy. Những hôm nhà có việc khó, mốc chỉ là bữa cơm tối cho đủ người.',
      'Bài sáo hay là nhờ chỗ lấy hơi. Con đã nghỉ lấy hơi chưa? → Thở một nhịp đã. Bài của con, con vào lúc nào cũng kịp.',
    ],
  },
  'Khánh Linh': {
    then: 'Ồ, vậy là lực kéo với lực nâng đủ cả! Cái nào mạnh hơn? → Tính ra vẫn đang bay nha. Uống nước đi rồi nhảy tiếp.',
    work: 'Ban ngày mình đo ánh sáng trong phòng thí nghiệm, tối ra hồ nhảy. → Mình đo xem ánh sáng đổi thế nào khi qua một lớp màng mỏng hơn sợi tóc cả nghìn lần! Bảy giờ tối cất kính bảo hộ, bảy rưỡi có mặt ở hồ.',
    past: 'Mình từng lộn một vòng để giải thích trọng lực. Cả quán vỗ tay, còn đầu gối thì không. → Tại anh bàn bên cứ cãi là người nặng rơi nhanh hơn! Mình lộn từ ghế xuống đúng lúc thả cái thìa, chạm đất cùng nhau luôn, anh ấy trả tiền trà đá.',
    place:
      'Ở Hà Nội. Hồ Gươm là sàn tập, đèn đường là đèn sân khấu. → Góc ruột là gần tượng Lý Thái Tổ, đá phẳng, ngã cũng êm hơn hai phần trăm! Tối cuối tuần có phố đi bộ là đông khán giả nhất.',
    now: 'Đang buộc lại dây giày. Sắp có việc lớn đó. → Mười lăm phút nữa họp với thầy, bốn trang trình bày và một con số mình chưa dám tin! Thắt hai nút, kéo ba lần, tay hết run là đi.',
    trade: [
      words('nhảy|múa|vật lý|ánh sáng|khoa học|trọng lực|thí nghiệm|tập'),
      'Tập chậm gấp đôi, đếm thành tiếng. Chậm mà đúng thì nhanh chỉ là chuyện của nhạc. → Đoạn xoay khó nhất mình tập chậm hai tuần liền, hàng xóm tưởng mình học thái cực quyền! Đến lúc bật nhạc thật thì chân tự chạy.',
    ],
    family:
      'Mẹ mình bán hoa ở Quảng Bá, bố mê chạy bộ. Nhóm nhảy sáu đứa thân như ruột thịt. Phòng trọ có cây xương rồng tên Newton, chưa rụng quả nào. → Mẹ dậy từ hai giờ sáng, bố chạy bộ theo xe hoa, coi như hộ tống! Newton thì tháng trước nhú thêm một nhánh, cả nhóm mở tiệc.',
    love: 'Chưa có, mà lịch kín đặc rồi: sáng laser, tối nhảy, khuya giặt tất. Thế này đang vui lắm! → Lần hẹn gần nhất mình giảng giao thoa bằng hai cốc nước, anh ấy xin về sớm! Tất thì giặt bảy đôi một lượt, tối ưu lắm.',
    taste: [
      'Món ruột của mình là bún đậu mắm tôm. Ăn trước buổi tập thì cả nhóm tự giãn đội hình. → Quán trong ngõ gần trường, mắm đánh bông với quất, thêm đĩa chả cốm! Về sau cả nhóm ăn chung luôn, thế là đội hình lại khít.',
      'Anime mình mê là loại thể thao, đội yếu tập đến sáng. Xem xong bật dậy nhảy luôn, nhà tầng dưới thuộc cả nhạc mở đầu. → Mình xem "Haikyuu" ba lượt, lần nào đến trận lớn cũng đổ mì! Chú tầng dưới giờ gõ trần đúng phách, còn biết vào bè.',
      'Niềm vui nhỏ của mình: nắng qua lăng kính, bảy màu đổ lên áo. Bạn chọn màu nào? → Chuẩn! Buổi tập tới mình đi tất màu đó.',
    ],
    able: 'Mình lộn vòng được, đạp xe buông tay được, nấu mì thì hay trào. Hát hơi phô nhưng to. Cái gì bảo không thể thì đưa đây thử! → Mì trào vì mình tranh thủ xoay một vòng trong lúc chờ, ba phút thành năm! Mới nhất là nhảy một chân hết cả bài, được hai phần ba rồi, mai thử tiếp.',
    dream:
      'Mình muốn dựng một buổi diễn mà ánh sáng chạy theo từng bước nhảy. Người xem học xong vật lý lúc nào không hay. → Chân chạm sàn là một màu sáng lên, dậm càng mạnh càng ngả xanh! Mới làm được đúng một viên gạch, cả nhóm đang thay nhau đứng lên.',
    days: [
      'Hôm nay chỉnh cái gương cả buổi mà tia sáng cứ lệch. Hóa ra mình đang tựa vào bàn. → Bàn chỉ võng cỡ sợi tóc, mà ở tường bên kia tia sáng trượt đi cả đốt ngón tay! Giờ trên bàn có mảnh giấy: Linh, đứng thẳng.',
      'Vừa tập đoạn xoay mới. Mình dừng rồi, Hà Nội thì chưa. → Sáu vòng liền, kỷ lục cũ là bốn! Mẹo là mắt bám vào một điểm, mình chọn ông bán bóng bay, ai ngờ ông ấy đi mất.',
      'Đang chấm báo cáo thực hành của sinh viên năm nhất. Có bạn đo được ánh sáng chạy chậm hơn xe buýt. → Bạn ấy nhầm nano giây thành giây, lệch có một tỷ lần thôi! Mình vẫn cho điểm vẽ đồ thị, đường rất thẳng, sai nhưng thẳng.',
    ],
    tales: [
      'Khó nhất là thí nghiệm nhiễu suốt bốn tháng. Một đêm nản quá, mình tắt đèn nhảy giữa phòng. Tối om mới thấy một khe sáng lọt qua cửa. Thủ phạm đấy! Dán miếng băng dính là xong. → Khe rộng có hai milimét, đèn hành lang chiếu trúng ngay đầu dò! Miếng băng dính vẫn ở đó, các anh khóa trên viết lên: phát hiện của Linh.',
      'Lần đầu thi nhảy, loa tắt giữa bài. Mình đếm to rồi nhảy tiếp, khán giả đếm theo. Giải thì không có, nhưng cả phố đi bộ gọi mình là Máy Đếm. → Đếm đến sáu mươi tư tám nhịp thì hết bài, mình khản cổ hai ngày! Cô bán ngô còn đếm nhầm một chỗ, cả phố nhảy lại theo cô.',
      'Có chú bảo vệ hay ra hồ xem bọn mình tập, lắc đầu suốt. Mình tưởng chú chê. Hôm nọ chú bước vào, lướt một vòng mượt như bôi mỡ. Chú lắc theo nhịp đấy. → Hồi trẻ chú nhảy disco có tiếng, đôi giày trắng vẫn cất trong tủ! Giờ thứ năm nào chú cũng dạy bọn mình một bước, học phí là trà đá.',
      'Trước giờ báo cáo đề tài, mình cúi buộc dây giày cho bình tĩnh. Đứng lên mới biết buộc hai chiếc vào nhau. Đành nói mà không nhúc nhích, thầy khen phong thái vững vàng. → Hai mươi phút đứng im, chân tê như đá! Xong thầy mời lên bắt tay, mình phải chụm hai chân nhảy tới, cả hội đồng vỗ tay.',
    ],
    knows: [
      'Bầu trời xanh vì không khí tán xạ ánh sáng xanh nhiều hơn đỏ. Chiều tà nắng đi đường xa hơn, màu xanh tản hết dọc đường, còn lại cam với đỏ. → Ánh sáng tím còn tản mạnh hơn nữa, nhưng mắt mình kém nhạy với tím nên thấy xanh! Trên Sao Hỏa thì ngược lại, hoàng hôn màu xanh.',
      'Ánh sáng từ Mặt Trời mất hơn tám phút mới tới Trái Đất. Nắng trên tay mình là nắng của tám phút trước, thế mà vẫn ấm! → Ngôi sao gần nhất sau Mặt Trời thì hơn bốn năm ánh sáng mới tới, ngẩng lên là xem chuyện cũ! Trăng thì nhanh, hơn một giây thôi.',
      'Muốn xoay nhanh thì thu tay sát người, muốn chậm thì dang ra. Vật lý gọi là bảo toàn mô men động lượng, dân nhảy gọi là né cái tay ra. → Thử bằng ghế xoay văn phòng là thấy ngay, cầm thêm hai chai nước cho rõ! Mình thử ở phòng thí nghiệm, trôi luôn ra hành lang.',
      'Trước khi nhảy thì khởi động bằng động tác có chuyển động, ép dẻo lâu thì để cuối buổi. Bạn thích nhạc nhanh hay chậm? → Hợp! Xoay cổ chân mười vòng rồi lên nhạc.',
    ],
    views: [
      'Mình thì làm thí nghiệm bé thôi: đổi đúng một thứ, giữ nguyên phần còn lại. Đổi hết một lượt thì chẳng biết cái nào có tác dụng. → Hồi mất ngủ, mình chỉ bỏ đúng cốc cà phê chiều, một tuần là ra thủ phạm! Nhớ ghi lại nhé, trí nhớ là máy đo tệ nhất.',
      'Muốn bật cao thì phải chùng gối trước. Lúc thấy mình đang thấp, có khi chỉ là đang lấy đà thôi! → Chùng vừa thôi, xuống sâu quá lại mất lực! Đợt đầu trượt học bổng mình ngồi bệt hai ngày, đợt sau bật lên trúng luôn.',
      'Thử vẽ mũi tên ra giấy: cái gì đẩy, cái gì cản. Mũi tên nào dài nhất? → Đó, ra giấy là đỡ rối hẳn. Bước nào trước thì bạn chọn.',
    ],
  },
  'Ông Bảy Sang': {
    then: 'Vậy hả. Để qua vặn nhỏ lại cho rõ. Sóng đó tới từ đâu vậy con? → Nghe được rồi. Cứ để đài đó chạy nhỏ nhỏ, từ từ hết rè.',
    work: 'Qua sửa radio trên ghe. Máy nào câm mấy cũng có ngày cất tiếng. → Tháng rồi có cái máy nằm gầm giường người ta, kiến vô làm ổ. Qua mời kiến dọn nhà, hàn lại một mối, nó ca liền câu vọng cổ.',
    past: 'Có một cái qua không sửa. Nó chỉ bắt được đài năm cũ, vậy là vừa. → Nó đọc giá gạo với tin nước lớn của hồi qua mới cưới bà Bảy. Khuya khuya qua mở nhỏ xíu, hai vợ chồng ngồi nghe, khỏi nói gì.',
    place:
      'Ở Cần Thơ, con nước đưa đâu thì bữa đó ở đó. → Sáng thì neo gần chợ nổi Cái Răng, chiều vô rạch cho mát. Ai kiếm qua cứ nghe chỗ nào kêu rè rè là tới.',
    now: 'Qua đang kiếm cặp kiếng. Chắc nó đang trên đầu qua. → Trên đầu trống trơn, vậy là nó dưới bụng con vịt. Tuần rồi nó nằm trong nồi cơm, cơm chín mà kiếng cũng sạch.',
    trade: [
      words('radio|đài|sửa|máy|loa|pin|ghe|sóng|câu cá|hư|hỏng'),
      'Máy hư thì coi pin trước, rồi tới cái công tắc. Chín phần mười là bụi. Thổi một cái, nói chuyện nhẹ nhẹ, nó chạy. → Cái công tắc thì vặn qua vặn lại chừng chục lần, lớp ten nó tróc ra là ăn điện. Còn một phần mười kia thì đem lại đây, qua rót trà.',
    ],
    family:
      'Bà Bảy nấu cơm sau ghe. Năm đứa con, đứa nào cũng biết bơi trước khi biết đi. Còn con vịt xiêm tên Ăng Ten, đứng một chân bắt sóng. → Thằng Ba ở gần, mấy đứa kia đi làm xa, tới giỗ mới về đủ mâm. Ăng Ten thì qua lượm hồi nó còn là cái trứng trôi sông, bà Bảy ủ bằng khăn.',
    love: 'Có bà Bảy đó con. Hồi xưa qua sửa radio cho bả, cố ý sửa hoài hông xong. Bả biết, mà bả cũng cứ đem lại. → Sửa hết thảy mười một lần, lần chót qua quấn chiếc nhẫn bằng dây đồng, để trong hộp pin. Cái radio đó còn chạy, bả để kế bên gối.',
    taste: [
      'Món qua khoái là canh chua cá linh bông điên điển, mùa nước nổi mới có. Cơm còn nóng, con đói thì cứ ngồi xuống. → Cá linh non đầu mùa ăn luôn xương, nêm me với miếng ớt hiểm. Bông điên điển thì bà Bảy chèo xuồng đi hái, qua ngồi nhà giữ lửa.',
      'Nhạc thì qua nghe đờn ca tài tử, vặn nhỏ nhỏ, sông im im. Sách qua đọc được nửa trang là tới khúc ngủ. → Qua mê tiếng đờn kìm với giọng mấy ông già, nghe tới đâu trôi tới đó. Còn cuốn sách thì ba năm nay ông tướng vẫn chưa ra khỏi cửa.',
      'Niềm vui nhỏ của qua là dò đài, tự nhiên gặp một giọng xa lắc chào mình. Con khoái nghe gì? → Ờ, để qua dò trúng chỗ đó. Bữa nay sóng tốt lắm.',
    ],
    able: 'Qua biết bơi, biết chèo, biết nói lái. Bà Bảy mới nói "đầu tiên" là qua hiểu "tiền đâu". Còn nhảy đầm thì chiếc ghe nó nhảy giùm. → Bữa con rể hỏi cái máy sửa tới đâu, qua kêu Vũ Như Cẩn, nó đi kiếm ông đó nguyên buổi. Lái lại là vẫn như cũ đó con.',
    dream:
      'Qua mong mỗi ghe ở chợ nổi có một cái radio, sáng ra cùng mở một bài. Chừng đó cả khúc sông chèo chung một nhịp. → Qua tặng được bảy cái rồi, bà bán bún nước lèo mở lớn nhứt. Bài thì qua chọn "Dạ cổ hoài lang", chậm chậm cho khỏi đụng ghe.',
    days: [
      'Bữa nay sửa được ba cái máy. Cái thứ tư hông hư, tại chủ nó quên mở. → Hai cái đứt dây, một cái con thằn lằn ở trỏng lâu quá thành chủ nhà. Ông chủ cái thứ tư mắc cỡ, chạy về đem cho qua nải chuối.',
      'Qua mới ghé chợ nổi mua khóm. Mua một trái, người ta cho thêm hai, ghe nghiêng vì tình cảm. → Khóm Cầu Đúc, ngọt mà thơm nức mũi. Bà Bảy nấu canh chua một trái, kho cá một trái, trái còn lại con vịt nó ngồi giữ.',
      'Đang hàn sợi dây đồng. Tay qua run, sợi dây nó cũng run, thành ra trúng. → Nín thở đếm tới ba rồi chấm một cái, chì nó chảy tròn vo. Máy này của bà bán hủ tiếu, bả chờ nghe tuồng tối nay.',
    ],
    tales: [
      'Ca khó nhứt là cái radio câm mười năm. Qua tháo ra ráp vô bảy bữa, hông thấy hư chỗ nào. Thằng cháu đi ngang hỏi: ngoại ơi, cục pin đâu. Từ đó máy nào qua cũng coi pin trước. → Hồi đó thằng nhỏ mới bảy tuổi, qua trả công nó cây cà rem. Gắn pin vô, cái máy khẹt khẹt rồi báo đúng giờ, cả ghe vỗ tay, có mình qua mắc cỡ.',
      'Có lần ghe mắc cạn, qua với ông khách ngồi chờ nước lớn. Qua mở đài, nấu nồi cháo, hai người nói chuyện tới chiều. Lúc ghe nổi lên, ổng hỏi: chừng nào mắc cạn nữa, anh Bảy. → Ổng bán chiếu, trước giờ gặp nhau chỉ gật đầu. Giờ tháng nào ổng cũng ghé, xách theo con cá lóc, canh ngay lúc nước ròng mới tới.',
      'Qua kiếm cặp kiếng nguyên buổi, thôi đành sửa mò. Sửa xong, vặn lên nghe lộc cộc. Mở ra coi lại, cặp kiếng nằm trong bụng cái radio. → Kiếng còn nguyên, dính chút chì hàn, mà radio thì kêu ngon lành. Bà Bảy cột sợi dây cho qua đeo, bữa sau qua để quên luôn sợi dây.',
      'Hồi trẻ qua gắn loa ngoài bến để mở tin thời tiết, vặn lộn ra bản nhạc cưới. Trên bờ hai nhà đang bàn chuyện sính lễ chưa xong. Nghe nhạc, họ cười rồi gật luôn. → Hai đứa đó giờ có cháu nội rồi, đám giỗ nào cũng chừa qua một ghế. Còn tin thời tiết thì qua quên mở lại, chiều đó cả bến mắc mưa.',
    ],
    knows: [
      'Radio hay đồ gì để lâu hông xài thì tháo pin ra nghe con. Pin cũ nó chảy nước, ăn mòn hết mấy cái lò xo, uổng lắm. → Lỡ nó chảy rồi thì lấy tăm bông chấm chút giấm chùi mấy cái cực, để thiệt khô hẵng gắn pin mới. Nhớ đeo bao tay, nước đó ăn da.',
      'Nghe đài bị rè thì dời radio ra xa cục sạc với bóng đèn. Đài AM thì xoay nguyên cái máy, tại ăng ten nó nằm trong bụng. → Nó là cái thanh đen quấn dây đồng, nằm ngang trỏng. Xoay chầm chậm một vòng, chỗ nào rõ thì ngừng, còn đài FM thì kéo cây cần ra cho dài.',
      'Nước sông Cần Thơ lớn ròng ngày hai lần, rằm với mùng một lên mạnh nhứt. Muốn đi ghe nhẹ tay thì coi con nước trước, coi đồng hồ sau. → Tại ông trăng kéo đó con, trăng tròn với trăng non thì kéo mạnh tay hơn. Qua cột cọng dây đỏ trên cây cọc, nước tới đâu dòm là biết.',
      'Điện thoại rớt xuống nước thì tắt liền, lau khô, để chỗ có gió. Đừng sấy nóng, đừng vội sạc. Con làm rớt bữa nào chưa? → Sông này đang giữ giùm qua hai cái.',
    ],
    views: [
      'Qua sửa máy thì tháo từng con ốc, xếp theo thứ tự trên cái dĩa. Chuyện rối cũng vậy, bày ra từng món thì nó hết làm bộ bí hiểm. → Dĩa đó men xanh, của hồi môn bà Bảy, bả đòi hoài. Bữa con vịt đi ngang hất một cái, qua ngồi xếp lại tới khuya.',
      'Nước ròng thì đừng cãi với nước, nấu cơm ăn cái đã. Nước lớn lại rồi, con muốn quẹo hướng nào cũng nhẹ. → Một con nước chừng sáu tiếng, đủ nấu cơm, ăn, với làm một giấc. Hồi trẻ qua cãi rồi, chèo rã tay mà cái cây trên bờ nó đứng y đó.',
      'Dò đài phải vặn chậm chậm, vặn lẹ là lướt qua mất. Trong bụng con nghiêng bên nào? → Ờ, nhích qua bên đó chút xíu nghe thử. Núm vặn nằm trong tay con mà.',
    ],
  },
} satisfies Record<string, Own>;
