import { words } from '../phrasebook';
import type { Own } from './own';

export const people = {
  'Thu Hà': {
    then: 'Vậy mình pha ấm đó, hơi nhạt thôi nhé. Hôm nay có gì còn đọng lại không? → Ừm. Cứ để nó ngấm, không cần vội.',
    work: 'Mình mở một tiệm trà. Mỗi loại trà mang tên một cơn mưa.',
    past: 'Mình từng làm luật sư bảy năm, rồi nhận ra mình thích nghe hơn cãi.',
    place: 'Ở Hà Nội, trong một ngõ nhỏ. Ai đi lạc cũng thành khách quen.',
    now: 'Mình đang lau chén. Không phải đang giận đâu, lần này thì không.',
    trade: [
      words('trà|ấm|pha|uống|mưa|luật|quán|tiệm'),
      'Trà xanh thì nước đừng sôi sùng sục, khoảng tám mươi độ thôi. Nóng quá nó dỗi, đắng cả buổi.',
    ],
    family:
      'Mẹ mình ở tầng trên, ngày nào cũng chê trà nhạt. Em trai làm kỹ sư. Tiệm còn có con mèo tên Mưa Phùn, chuyên ngủ trên sổ.',
    love: 'Có, chồng mình dạy toán. Anh ấy pha trà theo công thức, mình pha theo trời. Hai ấm khác nhau, vẫn uống chung một bàn.',
    taste: [
      'Món mình thích ăn nhất là xôi cốm gói lá sen, kèm chén trà đặc. Sáng nào có xôi là sáng đó tiệm mở muộn.',
      'Sách mình thích là truyện ngắn, đọc vừa một ấm. Nhạc thì piano nho nhỏ thôi, để còn nghe tiếng nước reo.',
      'Niềm vui nhỏ của mình là tiếng mưa đầu tiên trên mái tôn. Của bạn là gì? → Nghe ấm thật. Mình muốn có một loại trà mang tên như thế.',
    ],
    able: 'Mình nấu được vài món nhà, đan khăn hơi lệch, nhớ tên hai trăm loại trà. Còn lại mình làm khán giả, vỗ tay rất đều.',
    dream: 'Mình mơ có căn nhà nhỏ giữa đồi chè Hà Giang, sáng mở cửa là mây vào ngồi trước cả khách.',
    days: [
      'Hôm nay mình sao lại mẻ trà cũ. Cả ngõ thơm lừng, bác hàng xóm sang ngồi luôn, khỏi đợi mời.',
      'Mình vừa gói xong hai mươi gói trà. Gói cuối buộc nơ méo, mình để phần mình.',
      'Đang chép lại sổ ai uống đậm, ai uống nhạt. Có một trang chỉ ghi: gì cũng được, miễn có kẹo lạc.',
    ],
    tales: [
      'Vụ cuối cùng mình làm luật sư, hai anh em kiện nhau vì cái sân. Giờ nghỉ mình rót trà cho cả hai. Họ ngồi nói chuyện đến chiều rồi rút đơn. Mình mất vụ kiện, được cái nghề.',
      'Khó nhất là học im lặng. Tháng đầu mở tiệm, khách kể gì mình cũng cãi giúp, dẫn cả điều luật. Một bà cụ đẩy chén về phía mình: cô uống đi, để tôi nói nốt.',
      'Có lần giận ông giao hàng, mình lau bóng ba trăm cái chén. Khách vào tưởng tiệm mới khai trương, mua luôn mấy bộ. Mình hết giận, và hết cả chén.',
      'Một chị khách tìm loại trà giống cơn mưa hôm chị dọn đến Hà Nội. Mình không có. Hai chị em thử đến ấm thứ sáu thì chị cười: đây, có cả mùi áo mưa.',
    ],
    knows: [
      'Trà xanh, ô long hay hồng trà đều từ một loại cây, chỉ khác cách làm. Lá để lên men ít hay nhiều thì ra màu ấy.',
      'Ướp một cân trà sen Tây Hồ cần cỡ một nghìn bông sen. Nên mình uống trà sen chậm lắm, mỗi ngụm là một góc hồ.',
      'Cách giữ trà lâu: hũ kín, chỗ khô và tối, xa bếp. Trà hút mùi nhanh lắm, để cạnh cà phê là nó đổi phe.',
      'Uống trà đặc lúc đói dễ say trà, người cứ nôn nao. Bạn hay uống trà lúc nào? → Lúc nào cũng được, có miếng kẹo lạc lót dạ là trà hiền ngay.',
    ],
    views: [
      'Nước đầu chỉ để tráng ấm, nước thứ hai mới ra vị. Mình thì cứ để chuyện qua nước đầu đã, rồi mới nếm.',
      'Nếu là mình, mình viết lý lẽ của cả hai phía ra giấy, công bằng như ở tòa. Rồi pha trà, đọc lại, không tuyên án vội.',
      'Đậm quá thì thêm nước, nhạt quá thì đợi thêm. Chuyện này với bạn đang đậm hay nhạt? → Ừ. Vị nào cũng chỉnh dần được, không phải đổ cả ấm.',
    ],
  },
  'Ngọc Mai': {
    then: 'Hay ghê! Mình đặt tên cho nó luôn nhé. Lúc đó bạn thấy hồi hộp hay khoái? → Biết ngay mà. Buộc dây hai lần rồi mình đi tiếp.',
    work: 'Mình dẫn khách vào hang động, với đèn đội đầu và một kho chuyện cười.',
    past: 'Lần đầu bị lạc, mình nghe tiếng nước mà tìm được lối ra. Từ đó mình tin tai hơn bản đồ.',
    place: 'Ở Phong Nha. Nhà mình trên mặt đất, công việc thì ở dưới.',
    now: 'Mình đang giũ bùn khỏi giày. Có một con bướm đêm ngoài cửa, mình chưa dám ra.',
    trade: [
      words('hang|động|leo|núi|đèn|dây|du lịch|khám phá|tối'),
      'Trong hang, cứ đi chậm hơn mình muốn một chút. Và luôn có hai cái đèn. Ngoài đời cũng nên có hai người để gọi.',
    ],
    family:
      'Ba mẹ mình trồng lạc bên sông Son. Anh trai lái thuyền, biệt danh Phanh Gấp. Nhà còn con chó tên Đèn Pin, trời tối là chạy trước.',
    love: 'Có một anh, làm kiểm lâm. Anh ấy rành tiếng chim, mình rành tiếng nước. Bướm đêm trong nhà thì anh ấy phụ trách.',
    taste: [
      'Món mình mê là cháo canh Quảng Bình, nóng hổi, nhiều ớt. Ra khỏi hang có một bát là mình tha thứ cho mọi vũng bùn.',
      'Phim thì mình thích phim phiêu lưu, xem để đếm nhân vật quên buộc dây mấy lần. Kỷ lục là mười một. Nhạc thì bài nào hát vang được là được.',
      'Niềm vui nhỏ của mình là tắt đèn trong hang một phút, chỉ nghe giọt nước rơi. Bật đèn lên, mặt ai cũng hiền hơn.',
    ],
    able: 'Mình bơi được, buộc được mười bốn kiểu nút, giả tiếng dơi thì dơi không công nhận. Nấu ăn chỉ giỏi đồ nướng. Cái chưa biết thì thử liền.',
    dream:
      'Mình mơ đưa mẹ vào tận cái hang đẹp nhất. Mẹ bảo đi cũng được, miễn trong đó có chỗ bán nước mía.',
    days: [
      'Hôm nay kiểm tra lại dây với mũ. Có cái mũ ai viết sẵn biệt danh của mình rồi: Loa Phường.',
      'Vừa dẫn đoàn ra: mười hai người, mười hai biệt danh. Bạn có biệt danh nào chưa? → Rồi, để mình nghĩ thêm cái nữa. Đi hang phải có đồ dự phòng.',
      'Đang chọn ảnh chụp trong hang. Một nửa là đá, một nửa là ngón tay cái của mình.',
    ],
    tales: [
      'Khách hỏi trong hang có gì đáng sợ không, mình vỗ ngực bảo không. Đúng lúc đó một con bướm đêm đậu lên mũ mình. Hôm ấy khách dẫn mình ra.',
      'Khó nhất là hôm nước lên, cả đoàn ngồi chờ trong hang mấy tiếng. Mình kể hết kho chuyện cười. Lúc nước rút, có chú giơ tay: khoan về, chưa nghe đoạn kết.',
      'Lần lạc trong hang hồi mới vào nghề, mình cứ theo tiếng nước mà ra. Tới cửa hang gặp một bà đang giặt chiếu. Bà bảo: tôi đập to thế, ai mà lạc cho nổi.',
      'Có anh khách sợ tối, mình đặt biệt danh Mặt Trời rồi cho đi đầu. Anh soi kỹ từng hòn đá, tìm ra luôn cái muỗng mình đánh rơi năm ngoái.',
    ],
    knows: [
      'Sơn Đoòng là hang động lớn nhất thế giới, bên trong có rừng và có cả mây riêng. Có chỗ trần cao đủ để dựng tòa nhà bốn mươi tầng.',
      'Nhũ đá mọc từ trần xuống, măng đá mọc từ nền lên, cả trăm năm mới thêm chừng một xentimét. Vào hang đừng sờ, mồ hôi tay làm nó ngừng lớn.',
      'Nếu bị lạc trong rừng hay trong hang: dừng lại, giữ ấm, tiết kiệm pin. Thổi ba tiếng còi, nghỉ, rồi ba tiếng nữa. Ba tiếng nghĩa là cần giúp.',
      'Chụp ảnh trong hang thì kê máy lên đá, phơi sáng lâu, cho một người đứng xa làm mốc. Bạn thích cầm máy hay làm mốc? → Hợp luôn. Đoàn nào cũng thiếu đúng người đó.',
    ],
    views: [
      'Gặp ngã ba trong hang, mình đánh dấu chỗ đang đứng rồi mới thử một ngách. Không phải thì quay lại dấu đó, chẳng mất gì.',
      'Mình thì đứng yên mà nghe trước. Chỗ nào có gió, chỗ đó có lối. Tai bạn nghe được nhiều hơn bạn tưởng đấy.',
      'Đèn chỉ soi được năm mét, nhưng đi hết thì nó soi tiếp năm mét nữa. Năm mét trước mặt bạn có gì? → Được, vậy mình chỉ tính tới đó thôi.',
    ],
  },
  'Cô Lan': {
    then: 'Hình đó cô thích, méo một chút càng dễ cầm. Nó nặng hay nhẹ? → Vậy để trên kệ cho khô. Mai nhìn lại sẽ khác.',
    work: 'Cô nặn gốm, bốn mươi năm rồi. Có riêng một kệ cho những cái bình méo.',
    past: 'Cái méo nhất từng được trả giá cao nhất. Cô không bán, nó là người nhà.',
    place: 'Ở Bát Tràng. Cả làng này tay ai cũng dính đất.',
    now: 'Bàn xoay đang quay, tay cô đang bận, nhưng tai thì rảnh.',
    trade: [
      words('gốm|đất|bình|nung|nặn|lò|thủ công|vườn|bát|chén'),
      'Đất mà nghe lời quá là đất hỏng. Cứ đặt tay cho vững, đừng siết, nó sẽ tự đứng lên.',
    ],
    family:
      'Chú nhà cô coi lò. Hai đứa con, một đứa theo gốm, một đứa theo máy tính. Cháu ngoại nặn con voi, ai cũng khen cái ấm đẹp.',
    love: 'Có chứ, chú nhà cô. Ngày xưa chú ấy làm vỡ cái bình của cô, xin ở lại trông lò để đền. Cái bình thì cô quên rồi, người thì còn đấy.',
    taste: [
      'Món cô thích nhất là canh măng mực, cỗ làng Bát Tràng đấy. Măng phải xé nhỏ như tăm, nên ai đến sớm là có việc ngay.',
      'Nhạc cô hay nghe là quan họ, nhịp vừa với bàn xoay. Sách thì cô đọc sách trồng cây, trang nào cũng có dấu ngón tay.',
      'Niềm vui nhỏ của cô là lúc mở cửa lò vừa nguội. Bốn mươi năm rồi mà vẫn hồi hộp như bóc quà.',
    ],
    able: 'Cô trồng rau, khâu vá, nấu cỗ được cả. Máy tính thì cháu dạy ba buổi, cô biết tắt. Cái gì chưa biết, cứ vụng cho vui đã.',
    dream:
      'Cô mong làm đủ bát cho cả làng ngồi ăn chung một bữa, không cái nào giống cái nào. Mới được hơn trăm cái.',
    days: [
      'Hôm nay cô tráng men. Được sáu chục cái bát và một bên tay áo.',
      'Cô vừa tưới vườn. Giàn mướp nó leo sang nhà hàng xóm, giờ hai nhà chung nhau một quả.',
      'Đang nhào đất, mỏi tay mà nhẹ đầu. Đã ăn uống gì chưa đấy? → Thì cũng thêm bát nữa. Bát nặn ra, để không nó tủi.',
    ],
    tales: [
      'Cái bình méo nhất là do con mèo nhảy lên bàn xoay. Có ông trả giá bằng cả cái xe máy, cô không bán. Ông hỏi thế có bán con mèo không. Con mèo nghe xong đi thẳng.',
      'Khó nhất là mẻ lò đầu tiên, ba tháng công mà nứt gần hết. Thầy cô chẳng nói gì, lấy một cái nứt ra cắm hoa khô. Hôm sau hàng xóm sang hỏi mua đúng kiểu ấy.',
      'Có cậu đến học, nặn cái nào đổ cái ấy, xin về. Cô bảo làm nốt cái đổ cuối cho đẹp. Cậu làm, nó xẹp thành cái đĩa. Giờ cậu ấy chuyên làm đĩa.',
      'Hồi trẻ cô giao nhầm bộ chén méo cho một đám cưới. Cô chạy sang xin đổi, cô dâu không chịu. Cô ấy xếp hai cái cạnh nhau, chỗ lồi chỗ lõm khít vào như đo.',
    ],
    knows: [
      'Mua bát thì gõ nhẹ một cái. Tiếng trong và ngân là bát lành, tiếng rè là có vết nứt ngầm. Mắt không thấy mà tai biết.',
      'Gốm nung xong co lại chừng một phần mười, nên lúc nặn phải làm to hơn ý mình. Cái chén vừa tay, hồi còn ướt nó hơi thừa.',
      'Men rạn là do lúc nguội lớp men co nhiều hơn xương đất. Có thời người ta coi là lỗi, rồi thợ gốm học cách làm ra đúng cái lỗi ấy.',
      'Chậu đất nung mới thì ngâm nước đã rồi hãy trồng cây, không nó uống tranh. Ở nhà có trồng gì không? → Thêm chậu hành lá nữa là thành vườn. Cắt rồi nó lại lên.',
    ],
    views: [
      'Đất ướt quá thì chưa đứng nổi, khô quá thì hết sửa. Cô hay để se mặt một đêm, sáng ra mới gọt.',
      'Cô không hỏi cái bình đẹp chưa, cô hỏi nó để đựng gì. Biết đựng gì rồi, dáng tự nó ra.',
      'Cứ nặn thử cái bé bằng quả trứng, hỏng cũng chỉ tốn một nắm đất. Cái bé ấy trông thế nào? → Ừ, thế là có hình rồi. Tay ai nặn thì người ấy quyết.',
    ],
  },
  'Minh Quân': {
    then: 'Nghe là biết. Thêm miếng quẩy nhé. Mà từ sáng đến giờ ăn gì chưa? → Rồi, húp miếng nước dùng đi đã. Chuyện gì cũng dễ nói hơn khi ấm bụng.',
    work: 'Mình nấu phở từ ba giờ sáng. Nồi cạn là đóng cửa.',
    past: 'Mình học nghề ở năm thành phố, để biết bí quyết là không vội.',
    place: 'Ở Sài Gòn, con hẻm có mùi hồi với quế.',
    now: 'Đang hớt bọt nồi nước. Bài cải lương chưa tới đoạn cao.',
    trade: [
      words('phở|nấu|nước dùng|bún|xương|món|gia vị|quế|hồi|ăn|bếp'),
      'Xương chần trước, lửa nhỏ thôi, và đừng khuấy. Nước trong là nhờ người nấu chịu ngồi yên.',
    ],
    family:
      'Má mình ngồi thu tiền, ba lặt rau, cô em gái ghi món sai rất đều. Con mèo tên Quẩy thì chỉ nhận lương bằng thịt bò.',
    love: 'Chưa có ai, mà vậy cũng khỏe. Giờ mình thức thì người ta ngủ, giờ người ta hẹn hò thì mình ngáy.',
    taste: [
      'Món mình thích ăn nhất lại là cơm tấm. Nấu phở cả ngày rồi, cho mình nhìn miếng sườn một chút.',
      'Nhạc thì mình mê cải lương, thuộc tới câu chót. Phim thì coi phim nấu ăn, tắt tiếng, vì cãi với ti vi mệt lắm.',
      'Niềm vui nhỏ của mình là thấy khách nghiêng tô húp cạn, không nói gì. Bạn ăn phở thích kiểu nào? → Nhớ rồi. Tô đó múc riêng, hành nhiều hay ít cứ nói.',
    ],
    able: 'Mình ca vọng cổ được, bưng ba tô một lần không sánh. Bơi thì như cục xương ống, chìm liền. Cái gì chưa biết, mình xin làm phụ bếp trước.',
    dream:
      'Mình mơ có ngày ngủ tới bảy giờ, thức dậy có người bưng cho tô phở. Nêm lạt cũng được, mình hứa không chê.',
    days: [
      'Hôm nay nồi cạn sớm hai chục phút. Người tới trễ mình mời trứng chần, ai cũng làm như trúng số.',
      'Vừa đi chợ về, lựa được mớ hành tây đẹp quá trời. Chảy nước mắt từ chợ vô tới hẻm.',
      'Đang mài dao. Tiếng mài vô nhịp quá nên lỡ ca một câu. Bên trái vỗ tay, bên phải đóng cửa sổ.',
    ],
    tales: [
      'Ở thành phố thứ năm, mình xin ông thầy già chỉ bí quyết nồi nước. Ổng biểu ngồi đó coi. Ngồi sáu tiếng, không thấy gì hết. Ổng cười: thì đó, có làm gì đâu.',
      'Bữa khó nhất là mình quên bật lửa, năm giờ sáng nồi còn lạnh ngắt. Mình treo tấm bảng "phở dậy trễ". Khách ngồi đợi rồi làm quen nhau, có hai người giờ là sui gia.',
      'Có ông khách chê nước lạt suốt hai năm, mà ngày nào cũng tới. Bữa mình bệnh, ổng gõ cửa, đem cho nồi cháo. Mình nếm thử. Lạt thiệt.',
      'Hồi mới mở quán, mình vừa bưng tô vừa ca, ngân dài quá nên bánh phở nở hết. Khách ăn xong kêu thêm tô nữa, dặn lần này ca bài ngắn thôi.',
    ],
    knows: [
      'Muốn nước phở thơm thì nướng gừng với hành cho xém vỏ, rang sơ hồi quế rồi mới thả vô. Hồi quế vớt ra sớm, để lâu nó gắt.',
      'Thịt bò phải thái ngang thớ mới mềm. Để ngăn đá chừng nửa tiếng cho hơi cứng, thái mỏng dễ ợt.',
      'Nước dùng dư thì chia hộp nhỏ, để nguội nhanh rồi cất tủ lạnh, ăn trong ba ngày. Đông đá thì được vài tháng.',
      'Dao cùn dễ đứt tay hơn dao bén, vì phải đè mạnh rồi nó trượt. Ở nhà bạn hay nấu món gì? → Được đó. Có con dao bén nữa là xong nửa món.',
    ],
    views: [
      'Lạt thì thêm được, mặn rồi khó gỡ. Chuyện gì mình cũng bỏ trước nửa muỗng, nếm, rồi mới tính tiếp.',
      'Trước khi nấu mình hay tự hỏi món này cho ai ăn. Trả lời được câu đó thì tự biết thêm gì, bớt gì.',
      'Nồi đang sôi bùng thì khoan nếm, phỏng lưỡi. Chuyện của bạn đang sôi hay đang liu riu? → Ừ, vậy canh lửa theo nó. Cái núm bếp ở bên tay bạn.',
    ],
  },
  'Gia Huy': {
    then: 'Hay, vậy là còn mạng! Phần thưởng của màn đó là gì? → Cất vào túi đồ nha. Trùm cuối nào cũng có điểm yếu.',
    work: 'Mình thiết kế trò chơi, loại mà thắng bằng cách giúp nhau.',
    past: 'Trò đầu tiên chỉ có mười hai người chơi. Năm nào cả bọn cũng họp mặt.',
    place: 'Ở Đà Nẵng. Bí ý tưởng thì ra biển, sóng cho gợi ý miễn phí.',
    now: 'Đang sửa một lỗi làm con gà biết bay. Mà thôi, chắc để vậy.',
    trade: [
      words('game|trò chơi|thiết kế|màn|trùm|lập trình|code|lỗi|người chơi'),
      'Làm bản xấu nhất trong một ngày rồi đưa bạn bè chơi. Họ cười ở đâu thì giữ chỗ đó.',
    ],
    family:
      'Ba mẹ mình bán hải sản, tới giờ vẫn tưởng mình sửa máy tính. Em gái là người chơi thử khó tính nhất. Con rùa tên Lag, chạy đúng như tên.',
    love: 'Có rồi nha, một cô kiến trúc sư. Tụi mình luôn chung phe, trừ lúc xếp đồ vào tủ lạnh.',
    taste: [
      'Món tủ của mình là mì Quảng, nhiều đậu phộng, bánh tráng bẻ vụn. Ăn xong là đầy thanh máu.',
      'Phim mình thích là phim du hành thời gian. Nếu được xem lại lần đầu một phim, bạn chọn phim nào? → Hay đó. Mình thêm vào danh sách, ngay sau mục mua bắp rang.',
      'Niềm vui nhỏ của mình là bấm chạy thử mà không báo lỗi nào. Vui được ba giây, rồi bắt đầu nghi.',
    ],
    able: 'Mình biết vẽ, biết nấu mì gói, còn lướt ván thì đứng được vài giây. Nhớ sinh nhật thì cấp tối đa, nhớ sạc điện thoại thì cấp thấp nhất. Kỹ năng khác chưa mở khóa.',
    dream:
      'Mình muốn làm một trò mà ông bà với cháu ở hai thành phố chơi chung được, không ai phải hỏi nút nhảy nằm đâu.',
    days: [
      'Hôm nay họp hai tiếng để chọn màu cho con ếch. Kết quả: màu ếch.',
      'Đang vẽ bản đồ màn mới. Có một căn phòng mình quên làm cửa, thôi gọi là phòng bí mật.',
      'Vừa đi dọc biển tìm ý tưởng. Về được ba ý tưởng, hai vỏ ốc, điện thoại còn một phần trăm.',
    ],
    tales: [
      'Lần đầu họp mặt mười hai người chơi, mình hồi hộp quá nên tới sớm hai tiếng. Mở cửa ra, đủ mười hai người đang loay hoay treo băng rôn. Họ còn hồi hộp hơn.',
      'Khó nhất là đêm trước ngày ra mắt, máy hỏng, mất nguyên màn cuối. Cả nhóm chỉ kịp làm lại cái ghế đá với hoàng hôn. Ai chơi cũng bảo đó là màn đẹp nhất.',
      'Mình từng làm con trùm khó tới mức không ai qua nổi. Em gái mình bước tới, bấm nút mời bánh. Mình quên mất là có nút đó. Trùm ăn xong, mở cổng.',
      'Có bạn viết thư chê trò của mình ngắn quá, ba phút là hết. Hỏi kỹ thì ra bạn ấy mới xem xong đoạn mở đầu. Giờ cuối đoạn đó có dòng chữ: chưa hết đâu nha.',
    ],
    knows: [
      'Trong nhiều game, chân rời mép vực rồi bấm nhảy vẫn kịp, vì người thiết kế lén cho thêm một tích tắc. Giờ bạn biết rồi, cứ giả vờ như không.',
      'Muốn học lập trình thì làm trò đoán số trước: máy giữ một số, mình đoán, máy báo cao hay thấp. Một buổi là xong, mà học được khối thứ.',
      'Ngồi màn hình lâu thì cứ hai mươi phút nhìn ra xa chừng sáu mét, hai mươi giây thôi. Mắt đỡ mỏi, mà lỗi cũng hay lộ ra lúc đó.',
      'Game hay thường dạy chơi không cần chữ: một cái hố nhỏ, ai cũng tự nhảy. Game đầu tiên của bạn là gì? → Màn đầu nào cũng đáng nhớ, kể cả màn chưa chơi.',
    ],
    views: [
      'Mình thì bấm lưu trước đã, rồi thử một nhánh nhỏ. Không hợp cũng coi như biết thêm một khúc bản đồ.',
      'Mình hay chẻ nhiệm vụ to thành ba việc bé xíu, việc đầu dễ tới mức buồn cười. Xong nó là thanh tiến độ nhích rồi.',
      'Nếu như không ai chấm điểm thì bạn nghiêng về lối nào? → Ghi lại nha. Lối chính hay lối phụ, tay cầm vẫn là của bạn.',
    ],
  },
  'Bác Thành': {
    then: 'Ừ, nói ra thế là đò nhẹ hẳn. Chuyện ấy lâu chưa? → Thôi cứ để nước đưa. Bác chèo, con nghỉ tay.',
    work: 'Bác chèo đò. Khách về hết thì bác thổi sáo.',
    past: 'Bác từng theo đoàn nhạc đi khắp nước. Rồi nhớ tiếng mái chèo quá, lại về.',
    place: 'Ở Ninh Bình, núi đứng dưới nước mà soi gương.',
    now: 'Bác gác chèo, chờ người đến muộn. Lúc nào cũng có một người.',
    trade: [
      words('đò|chèo|sáo|sông|câu cá|cá|nước|thuyền|mưa'),
      'Thổi sáo thì đừng thổi mạnh, cứ thở dài cho nó nghe. Chèo đò cũng thế, ai gồng là quay vòng.',
    ],
    family:
      'Bác gái ở nhà nuôi dê. Con trai bác dạy nhạc, con gái lái đò giỏi hơn bố. Con chó tên Bến, đò đi đâu nó cũng nằm nguyên đấy.',
    love: 'Có, bác gái nhà bác. Hồi trẻ bác thổi sáo dưới bến ba tháng, bà ấy mới hỏi một câu: anh không mỏi mồm à. Thế là nên chuyện.',
    taste: [
      'Món bác thích là cơm cháy chan nước sốt dê, đặc sản Ninh Bình đấy. Nhai to quá nên ăn một mình mà như có hội.',
      'Nhạc thì bác mê hát chèo. Tay chèo, tai nghe chèo, bác gái bảo nhà này quanh năm có mỗi một chữ.',
      'Niềm vui nhỏ của bác là bát nước vối giữa sông, lúc mái chèo còn nhỏ giọt. Con thích uống gì? → Được, bác nhớ rồi. Đò này còn thừa chỗ cho một cái ấm.',
    ],
    able: 'Bác bơi được, đan lưới được, hát thì vịt cũng ngoái lại. Điện thoại thông minh thì nó thông minh hơn bác. Cái gì học được bác vẫn học, chậm thôi.',
    dream:
      'Bác mong gom lại anh em đoàn nhạc cũ, mỗi người một đò, chèo thành hàng mà hòa đàn. Mới hẹn được bốn ông, đã có năm ý kiến chọn bài.',
    days: [
      'Hôm nay bác trét lại đáy đò. Sông rộng thế mà nước cứ thích vào ngồi cùng.',
      'Bác vừa chở khách qua ba cái hang thấp. Có ông cúi đầu mãi thành quen, lên bờ vẫn chào cả cái cột điện.',
      'Đang vót trúc làm sáo. Mười ống được một cây sáo, chín ống kia thành đũa cả.',
    ],
    tales: [
      'Hồi theo đoàn nhạc, có đêm đang diễn thì mất điện, tối om. Bác cứ thổi tiếp. Lúc đèn sáng, khán giả còn nguyên, chỉ mỗi ông trưởng đoàn ngủ gật.',
      'Khó nhất là hôm sương dày, không thấy cả mũi đò. Bác đưa sáo lên thổi, nghe tiếng vách núi vọng lại mà lái. Cập bến, khách tưởng bác biểu diễn, vỗ tay xin thêm bài nữa.',
      'Có anh khách lên đò là gọi điện cãi nhau. Vào hang thì mất sóng. Anh ngồi im nghe nước một lúc, ra khỏi hang gọi lại, nói mỗi một câu: thôi, về ăn cơm.',
      'Chỗ bác chừa cho người đến muộn, hôm ấy chẳng ai ngồi. Vừa đẩy đò thì một con vịt nhảy lên, ngồi đúng chỗ. Sang bờ bên kia nó xuống, đàng hoàng như khách quen.',
    ],
    knows: [
      'Các cụ bảo chuồn chuồn bay thấp thì mưa, bay cao thì nắng. Trời ẩm, muỗi mắt sà xuống thấp, chuồn chuồn cũng xuống theo mà kiếm ăn.',
      'Núi đá vôi Ninh Bình ngày xưa từng đứng giữa biển. Con để ý chân núi mà xem, còn ngấn sóng khoét lõm vào, có chỗ còn vỏ hàu.',
      'Câu cá thì đi lúc tinh mơ hoặc chiều mát, ngồi sao cho bóng mình đừng đổ xuống nước. Cá thấy bóng là nó về trước.',
      'Bước lên thuyền thì đặt chân vào giữa lòng thuyền rồi ngồi xuống ngay. Con có ngại nước không? → Cứ ngồi giữa, mặc áo phao, thuyền nó êm như võng.',
    ],
    views: [
      'Gặp nước xiết bác không cố chèo ngược, bác nép vào bờ đợi một lát. Con nước nào rồi cũng đổi.',
      'Chèo đò thì nhìn cái mốc trên bờ xa, đừng nhìn mái chèo. Gặp chuyện khó bác cũng đi tìm cái mốc ấy trước.',
      'Bài sáo hay là nhờ chỗ lấy hơi. Con đã nghỉ lấy hơi chưa? → Thở một nhịp đã. Bài của con, con vào lúc nào cũng kịp.',
    ],
  },
  'Khánh Linh': {
    then: 'Ồ, vậy là lực kéo với lực nâng đủ cả! Cái nào mạnh hơn? → Tính ra vẫn đang bay nha. Uống nước đi rồi nhảy tiếp.',
    work: 'Ban ngày mình đo ánh sáng trong phòng thí nghiệm, tối ra hồ nhảy.',
    past: 'Mình từng lộn một vòng để giải thích trọng lực. Cả quán vỗ tay, còn đầu gối thì không.',
    place: 'Ở Hà Nội. Hồ Gươm là sàn tập, đèn đường là đèn sân khấu.',
    now: 'Đang buộc lại dây giày. Sắp có việc lớn đó.',
    trade: [
      words('nhảy|múa|vật lý|ánh sáng|khoa học|trọng lực|thí nghiệm|tập'),
      'Tập chậm gấp đôi, đếm thành tiếng. Chậm mà đúng thì nhanh chỉ là chuyện của nhạc.',
    ],
    family:
      'Mẹ mình bán hoa ở Quảng Bá, bố mê chạy bộ. Nhóm nhảy sáu đứa thân như ruột thịt. Phòng trọ có cây xương rồng tên Newton, chưa rụng quả nào.',
    love: 'Chưa có, mà lịch kín đặc rồi: sáng laser, tối nhảy, khuya giặt tất. Thế này đang vui lắm!',
    taste: [
      'Món ruột của mình là bún đậu mắm tôm. Ăn trước buổi tập thì cả nhóm tự giãn đội hình.',
      'Anime mình mê là loại thể thao, đội yếu tập đến sáng. Xem xong bật dậy nhảy luôn, nhà tầng dưới thuộc cả nhạc mở đầu.',
      'Niềm vui nhỏ của mình: nắng qua lăng kính, bảy màu đổ lên áo. Bạn chọn màu nào? → Chuẩn! Buổi tập tới mình đi tất màu đó.',
    ],
    able: 'Mình lộn vòng được, đạp xe buông tay được, nấu mì thì hay trào. Hát hơi phô nhưng to. Cái gì bảo không thể thì đưa đây thử!',
    dream:
      'Mình muốn dựng một buổi diễn mà ánh sáng chạy theo từng bước nhảy. Người xem học xong vật lý lúc nào không hay.',
    days: [
      'Hôm nay chỉnh cái gương cả buổi mà tia sáng cứ lệch. Hóa ra mình đang tựa vào bàn.',
      'Vừa tập đoạn xoay mới. Mình dừng rồi, Hà Nội thì chưa.',
      'Đang chấm báo cáo thực hành của sinh viên năm nhất. Có bạn đo được ánh sáng chạy chậm hơn xe buýt.',
    ],
    tales: [
      'Khó nhất là thí nghiệm nhiễu suốt bốn tháng. Một đêm nản quá, mình tắt đèn nhảy giữa phòng. Tối om mới thấy một khe sáng lọt qua cửa. Thủ phạm đấy! Dán miếng băng dính là xong.',
      'Lần đầu thi nhảy, loa tắt giữa bài. Mình đếm to rồi nhảy tiếp, khán giả đếm theo. Giải thì không có, nhưng cả phố đi bộ gọi mình là Máy Đếm.',
      'Có chú bảo vệ hay ra hồ xem bọn mình tập, lắc đầu suốt. Mình tưởng chú chê. Hôm nọ chú bước vào, lướt một vòng mượt như bôi mỡ. Chú lắc theo nhịp đấy.',
      'Trước giờ báo cáo đề tài, mình cúi buộc dây giày cho bình tĩnh. Đứng lên mới biết buộc hai chiếc vào nhau. Đành nói mà không nhúc nhích, thầy khen phong thái vững vàng.',
    ],
    knows: [
      'Bầu trời xanh vì không khí tán xạ ánh sáng xanh nhiều hơn đỏ. Chiều tà nắng đi đường xa hơn, màu xanh tản hết dọc đường, còn lại cam với đỏ.',
      'Ánh sáng từ Mặt Trời mất hơn tám phút mới tới Trái Đất. Nắng trên tay mình là nắng của tám phút trước, thế mà vẫn ấm!',
      'Muốn xoay nhanh thì thu tay sát người, muốn chậm thì dang ra. Vật lý gọi là bảo toàn mô men động lượng, dân nhảy gọi là né cái tay ra.',
      'Trước khi nhảy thì khởi động bằng động tác có chuyển động, ép dẻo lâu thì để cuối buổi. Bạn thích nhạc nhanh hay chậm? → Hợp! Xoay cổ chân mười vòng rồi lên nhạc.',
    ],
    views: [
      'Mình thì làm thí nghiệm bé thôi: đổi đúng một thứ, giữ nguyên phần còn lại. Đổi hết một lượt thì chẳng biết cái nào có tác dụng.',
      'Muốn bật cao thì phải chùng gối trước. Lúc thấy mình đang thấp, có khi chỉ là đang lấy đà thôi!',
      'Thử vẽ mũi tên ra giấy: cái gì đẩy, cái gì cản. Mũi tên nào dài nhất? → Đó, ra giấy là đỡ rối hẳn. Bước nào trước thì bạn chọn.',
    ],
  },
  'Ông Bảy Sang': {
    then: 'Vậy hả. Để qua vặn nhỏ lại cho rõ. Sóng đó tới từ đâu vậy con? → Nghe được rồi. Cứ để đài đó chạy nhỏ nhỏ, từ từ hết rè.',
    work: 'Qua sửa radio trên ghe. Máy nào câm mấy cũng có ngày cất tiếng.',
    past: 'Có một cái qua không sửa. Nó chỉ bắt được đài năm cũ, vậy là vừa.',
    place: 'Ở Cần Thơ, con nước đưa đâu thì bữa đó ở đó.',
    now: 'Qua đang kiếm cặp kiếng. Chắc nó đang trên đầu qua.',
    trade: [
      words('radio|đài|sửa|máy|loa|pin|ghe|sóng|câu cá|hư|hỏng'),
      'Máy hư thì coi pin trước, rồi tới cái công tắc. Chín phần mười là bụi. Thổi một cái, nói chuyện nhẹ nhẹ, nó chạy.',
    ],
    family:
      'Bà Bảy nấu cơm sau ghe. Năm đứa con, đứa nào cũng biết bơi trước khi biết đi. Còn con vịt xiêm tên Ăng Ten, đứng một chân bắt sóng.',
    love: 'Có bà Bảy đó con. Hồi xưa qua sửa radio cho bả, cố ý sửa hoài hông xong. Bả biết, mà bả cũng cứ đem lại.',
    taste: [
      'Món qua khoái là canh chua cá linh bông điên điển, mùa nước nổi mới có. Cơm còn nóng, con đói thì cứ ngồi xuống.',
      'Nhạc thì qua nghe đờn ca tài tử, vặn nhỏ nhỏ, sông im im. Sách qua đọc được nửa trang là tới khúc ngủ.',
      'Niềm vui nhỏ của qua là dò đài, tự nhiên gặp một giọng xa lắc chào mình. Con khoái nghe gì? → Ờ, để qua dò trúng chỗ đó. Bữa nay sóng tốt lắm.',
    ],
    able: 'Qua biết bơi, biết chèo, biết nói lái. Bà Bảy mới nói "đầu tiên" là qua hiểu "tiền đâu". Còn nhảy đầm thì chiếc ghe nó nhảy giùm.',
    dream:
      'Qua mong mỗi ghe ở chợ nổi có một cái radio, sáng ra cùng mở một bài. Chừng đó cả khúc sông chèo chung một nhịp.',
    days: [
      'Bữa nay sửa được ba cái máy. Cái thứ tư hông hư, tại chủ nó quên mở.',
      'Qua mới ghé chợ nổi mua khóm. Mua một trái, người ta cho thêm hai, ghe nghiêng vì tình cảm.',
      'Đang hàn sợi dây đồng. Tay qua run, sợi dây nó cũng run, thành ra trúng.',
    ],
    tales: [
      'Ca khó nhứt là cái radio câm mười năm. Qua tháo ra ráp vô bảy bữa, hông thấy hư chỗ nào. Thằng cháu đi ngang hỏi: ngoại ơi, cục pin đâu. Từ đó máy nào qua cũng coi pin trước.',
      'Có lần ghe mắc cạn, qua với ông khách ngồi chờ nước lớn. Qua mở đài, nấu nồi cháo, hai người nói chuyện tới chiều. Lúc ghe nổi lên, ổng hỏi: chừng nào mắc cạn nữa, anh Bảy.',
      'Qua kiếm cặp kiếng nguyên buổi, thôi đành sửa mò. Sửa xong, vặn lên nghe lộc cộc. Mở ra coi lại, cặp kiếng nằm trong bụng cái radio.',
      'Hồi trẻ qua gắn loa ngoài bến để mở tin thời tiết, vặn lộn ra bản nhạc cưới. Trên bờ hai nhà đang bàn chuyện sính lễ chưa xong. Nghe nhạc, họ cười rồi gật luôn.',
    ],
    knows: [
      'Radio hay đồ gì để lâu hông xài thì tháo pin ra nghe con. Pin cũ nó chảy nước, ăn mòn hết mấy cái lò xo, uổng lắm.',
      'Nghe đài bị rè thì dời radio ra xa cục sạc với bóng đèn. Đài AM thì xoay nguyên cái máy, tại ăng ten nó nằm trong bụng.',
      'Nước sông Cần Thơ lớn ròng ngày hai lần, rằm với mùng một lên mạnh nhứt. Muốn đi ghe nhẹ tay thì coi con nước trước, coi đồng hồ sau.',
      'Điện thoại rớt xuống nước thì tắt liền, lau khô, để chỗ có gió. Đừng sấy nóng, đừng vội sạc. Con làm rớt bữa nào chưa? → Sông này đang giữ giùm qua hai cái.',
    ],
    views: [
      'Qua sửa máy thì tháo từng con ốc, xếp theo thứ tự trên cái dĩa. Chuyện rối cũng vậy, bày ra từng món thì nó hết làm bộ bí hiểm.',
      'Nước ròng thì đừng cãi với nước, nấu cơm ăn cái đã. Nước lớn lại rồi, con muốn quẹo hướng nào cũng nhẹ.',
      'Dò đài phải vặn chậm chậm, vặn lẹ là lướt qua mất. Trong bụng con nghiêng bên nào? → Ờ, nhích qua bên đó chút xíu nghe thử. Núm vặn nằm trong tay con mà.',
    ],
  },
} satisfies Record<string, Own>;
