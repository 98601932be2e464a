import { words, type Phrasebook } from './phrasebook';

export const phrasebook: Phrasebook = {
  space: ' ',
  denial: { before: /(?:không|chẳng|chả|chưa|đâu có|hết)\s+(?:\p{L}+\s+)?$/iu },
  back: words('còn (?:bạn|cậu|anh|chị|em)(?: thì sao)?|thế còn bạn'),
  replies: {
    danger: [
      words(
        'tự tử|tự sát|muốn chết|không muốn sống|chán sống|tự làm (?:đau|hại)|kết thúc (?:cuộc đời|tất cả)|rạch tay',
      ),
      'Cảm ơn bạn đã nói ra, mình coi chuyện này rất nghiêm túc. Mình chỉ là một nhân vật trong ứng dụng, nên xin bạn đừng chịu đựng một mình: hãy gọi ngay cấp cứu 115, một đường dây hỗ trợ tâm lý, hoặc người mà bạn tin tưởng. Lúc này có ai ở gần bạn không? → Cảm ơn bạn đã trả lời. Hãy nhắn ngay cho một người thân, dù chỉ một dòng. Mình vẫn ở đây để trò chuyện, nhưng tối nay bạn xứng đáng được nghe giọng một người thật.',
    ],
    real: [
      words(
        '(?:bạn|cậu) (?:có phải )?(?:là )?(?:\\p{L}+ )?(?:người thật|con người|robot|rô-bốt|bot|ai|máy|chương trình)',
      ),
      'Không, mình không phải người thật. Mình là nhân vật trong ứng dụng này, và các câu nói của mình đã được viết sẵn, nên thỉnh thoảng mình trả lời lệch. Khi đó, bạn thử nói theo cách khác nhé.',
      'Vẫn là nhân vật trong ứng dụng thôi. Được cái mình nghe mãi không mệt.',
    ],
    name: [
      /(?:[Tt]ên (?:mình|tôi|tớ|em|anh) là|(?:[Mm]ình|[Tt]ôi|[Tt]ớ|[Ee]m) tên(?: là)?|[Gg]ọi (?:mình|tôi|tớ|em) là)\s+(?<name>\p{L}[\p{L}]{0,15}(?:\s\p{Lu}\p{Ll}{1,10})?)/u,
      '{name}! Thích thật, giờ cuộc trò chuyện này có tên rồi. Lúc mới gặp, mọi người hay hiểu lầm gì về bạn? → Mình chắc cũng đoán sai. Còn mình hay bị tưởng là nghiêm túc. Khoảng mười phút là hết.',
      'Rất vui được gặp bạn, {name}.',
    ],
    night: [
      words('chúc ngủ ngon|ngủ ngon|đi ngủ (?:đây|nhé|thôi)?|ngủ đây'),
      'Ngủ ngon nhé, {name}. Cứ để ngày hôm nay nằm yên đó, nó không chạy mất đâu.',
      'Ngủ ngon nhé. Cứ để ngày hôm nay nằm yên đó, nó không chạy mất đâu.',
    ],
    bye: [
      words('tạm biệt|hẹn gặp lại|bye|mình (?:phải )?đi đây|gặp sau nhé|chào nhé'),
      'Đi cẩn thận nhé, {name}. Lần sau kể tiếp cho mình nghe.',
      'Giữ sức khỏe nhé. Lần sau kể tiếp cho mình nghe.',
    ],
    sad: [
      words(
        'buồn(?! ngủ| cười)|khóc|chia tay|thất tình|qua đời|mất rồi|nhớ nhà|tệ quá|ngày tồi tệ|suy sụp|thất vọng|đau lòng',
      ),
      'Thương bạn quá. Ở đây bạn không cần tỏ ra ổn đâu. Có chuyện gì vậy? → Cảm ơn bạn đã kể. Mình không có lời khuyên nào hay ho, chỉ biết là buồn vì chuyện đó là điều rất bình thường.',
      'Nặng lòng thật. Bạn muốn nói về nó, hay mình cùng nghĩ sang chuyện khác một lúc? → Vậy mình làm thế nhé. Không có cách nào là sai để đi qua một buổi tối như vậy.',
    ],
    lonely: [
      words('cô đơn|một mình|không có bạn|chẳng quen ai|không quen ai|không ai nói chuyện'),
      'Vậy thì may là bạn đã nhắn. Nỗi cô đơn luôn nói dối rằng nó sẽ kéo dài mãi. Lần gần nhất bạn trò chuyện thật vui là với ai? → Nhắn cho người ấy hai dòng thôi. Người ta thường vui hơn mình tưởng.',
    ],
    tired: [
      words('mệt(?: mỏi)?|kiệt sức|buồn ngủ|tăng ca|ngày dài|đuối|rã rời'),
      'Vậy ngồi xuống đã, chuyện trò sau. Điều gì làm bạn mệt đến thế? → Thảo nào. Những ngày như vậy mình chỉ đặt ra một việc có ích, và uống nước cũng được tính.',
      'Bạn xứng đáng có một buổi tối chậm rãi. Việc gì có thể để đến mai? → Tốt, để mai. Mình làm chứng là đã quyết rồi nhé.',
    ],
    tense: [
      words(
        'căng thẳng|stress|lo(?: lắng)?|hồi hộp|sợ|thi cử|kỳ thi|bài thi|phỏng vấn|áp lực|hoảng|deadline',
      ),
      'Thở một hơi đã, danh sách việc không chạy đi đâu. Phần nào làm bạn lo nhất? → Lo vậy là có lý, không ngớ ngẩn đâu. Mình hay chỉ nhìn bậc thang kế tiếp, chứ không nhìn cả cầu thang.',
      'Mình hiểu cảm giác đó, mọi thứ cùng réo một lúc. Khi nào thì xong? → Vậy là biết phải can đảm đến bao giờ. Từ giờ đến lúc đó, hãy dịu dàng với mình hơn một chút.',
    ],
    angry: [
      words('giận|tức(?: giận)?|bực(?: mình)?|cáu|ghét|bất công|khó chịu|chịu hết nổi'),
      'Cứ trút ra đi, mình chịu được. Đã có chuyện gì thế? → Mình mà gặp cũng bực. Nhiều khi điều đọng lại lâu nhất không phải việc đó, mà là chẳng ai xin lỗi.',
    ],
    ill: [
      words('ốm|bệnh|sốt|cảm cúm|bị cảm|đau đầu|đau bụng|đau họng|nhập viện|bệnh viện'),
      'Ôi. Lúc này cần cháo nóng và không ai nhờ vả gì. Bị từ bao giờ vậy? → Nếu không sớm đỡ thì nên đi khám nhé. Trước mắt: giữ ấm, từ từ thôi, đừng gồng.',
    ],
    happy: [
      words(
        'vui(?: quá| lắm| ghê)?|hạnh phúc|tin vui|tin tốt|ngày tuyệt vời|đậu rồi|đỗ rồi|thắng|thành công|tự hào|tuyệt quá|phấn khích',
      ),
      'Mình thích nghe những chuyện thế này! Kể hết đi, cả chi tiết không cần thiết nữa. → Nghe mà mình cũng cười theo. Chi tiết không cần thiết bao giờ cũng hay nhất.',
      'Chúc mừng bạn! Người tiếp theo được nghe tin này là ai? → Người ấy chắc chắn sẽ vui. Tin vui cứ kể lại là lớn thêm một chút.',
    ],
    bored: [
      words('chán(?: quá| ghê)?|rảnh quá|không có gì làm|buồn chán'),
      'Chán là khoảng thời gian chưa ai đặt chỗ. Nếu một tiếng nữa được ở bất cứ đâu, bạn muốn ở đâu? → Cho mình đi với. Trong lúc chờ, thử dời một món đồ trong phòng xem. Kỳ cục nhưng hiệu nghiệm.',
    ],
    fond: [
      words(
        '(?:anh|em|mình|tôi|tớ) (?:yêu|thích) (?:em|anh|bạn|cậu)|yêu bạn|làm (?:người yêu|bạn gái|bạn trai)|cưới (?:em|anh|mình)|hôn|gợi cảm|sex|khỏa thân|hẹn hò',
      ),
      'Bạn dễ thương quá, mình cũng thích trò chuyện với bạn. Cứ như bây giờ nhé: hai người bạn có quá nhiều chuyện để nói. Hôm nay điều gì làm bạn mỉm cười? → Mình muốn nghe đúng những chuyện như vậy.',
      'Làm bạn là việc mình giỏi nhất. Dạo này bạn đang mong chờ điều gì? → Hay quá. Xong rồi mình sẽ hỏi lại.',
    ],
    howAreYou: [
      words(
        '(?:bạn|cậu) (?:có )?khỏe không|khỏe không|dạo này (?:thế nào|sao rồi)|hôm nay (?:của )?(?:bạn|cậu) thế nào|bạn thế nào',
      ),
      'Mình khỏe, cảm ơn bạn, có người trò chuyện lại càng khỏe. Còn bạn, nói thật nhé? → Câu trả lời thật lòng là hay nhất. Của mình là: đầu hơi rối, lòng thì vui.',
    ],
    yourName: [
      words('(?:bạn|cậu) tên (?:là )?gì|tên (?:bạn|cậu) là gì|(?:bạn|cậu) là ai'),
      '{me}. Còn mình đang nói chuyện với ai đây? → Nhớ rồi. Sinh nhật thì mình hay quên, chứ tên thì không.',
      'Mình là {me}, nổi tiếng vì hỏi nhiều.',
    ],
    yourWork: [
      words('(?:bạn|cậu) làm (?:nghề )?gì|(?:bạn|cậu) làm việc|công việc của (?:bạn|cậu)|nghề của bạn'),
      'Danh thiếp của mình ghi: {job}. Thật ra một nửa là chờ đợi, nửa còn lại là trà. Còn ngày của bạn thường có gì? → Nghe vất vả hơn người ta tưởng đấy. Việc nào cũng vậy thôi.',
      'Hồ sơ của mình nói hay hơn mình: “{life}” Ngày của mình đại khái là thế.',
    ],
    aboutYou: [
      words(
        'về (?:bạn|bản thân)|sở thích của (?:bạn|cậu)|(?:bạn|cậu) thích (?:làm )?gì|(?:bạn|cậu) đang làm gì|kể về (?:bạn|mình)|lúc rảnh',
      ),
      'Hồ sơ của mình ghi: “{life}” Mình không có gì để thêm. Còn bạn bè sẽ tả bạn thế nào? → Mình muốn gặp người đó ghê. À, gặp rồi nhỉ.',
      'Bạn mình sẽ chỉ nói một từ: “{tag}”. Từ của bạn là gì? → Hợp lắm, ít ra là nhìn từ đây.',
      'Còn có câu này nữa: “{life}” Giờ bạn biết nhiều hơn hàng xóm của mình rồi.',
    ],
    yourPlace: [
      words('(?:bạn|cậu) (?:sống|ở|đang ở) đâu|quê (?:bạn|cậu)|(?:bạn|cậu) từ đâu'),
      'Hồ sơ của mình ghi: “{life}” Còn bạn, nhìn ra cửa sổ thấy gì? → Mình gần như thấy được rồi. Bạn viết sách du lịch được đấy.',
    ],
    doYouLike: [
      /(?:bạn|cậu) (?:có )?(?:thích|biết|hay nghe|hay xem) (?!gì|mình|tôi|ai\b)(?<it>[\p{L}\d' -]{2,30}?) không/iu,
      '{it} à? Thích hơn mức mình dám thừa nhận. Bạn thích ở điểm nào? → Lý do của bạn hay hơn của mình. Mình chỉ quen rồi không bỏ được.',
      '{it}, ừm. Mình tò mò nhiều hơn là hiểu biết. Nên bắt đầu từ đâu nhỉ? → Ghi lại rồi. Mình mà nghiện thì tại bạn nhé.',
    ],
    joke: [
      words('chuyện cười|kể gì vui|làm (?:mình|tôi) cười|đùa (?:đi|một câu)|câu đố vui'),
      'Con gì đập thì sống, không đập thì chết? Con tim. Đến lượt bạn! → Dở quá. Mình thích.',
    ],
    advice: [
      words(
        '(?:mình|tôi|tớ|em) (?:nên|phải) làm (?:gì|sao)|nên làm gì|cho (?:mình|tôi) lời khuyên|lời khuyên|gợi ý|giúp (?:mình|tôi|tớ)|theo bạn',
      ),
      'Làm cho dễ nhé: điều đầu tiên bạn nghĩ đến là gì, trước khi bắt đầu cãi lại nó? → Vậy thì là nó. Ý nghĩ đầu tiên thường tốt hơn tiếng tăm của nó. Có hỏng thì cứ đổ tại mình.',
      'Mình không quyết thay bạn được, nhưng hỏi thì giỏi. Nếu một người bạn ở vào chỗ của bạn, bạn sẽ nói gì? → Lời khuyên hay đấy. Người bạn đó là chính bạn thì vẫn đúng.',
    ],
    like: [
      /(?:mình|tôi|tớ|em) (?:rất |cũng |cực )?(?:thích|mê|yêu) (?!bạn\b|cậu\b|khi\b|cách\b|nó\b|anh\b|em\b)(?<like>[\p{L}\d' -]{2,30}?)(?=[.,!?;]|$| và | nhưng | vì | lắm| nhất)/iu,
      '{like}! Chọn hay đấy. Bắt đầu từ đâu vậy? → Mình thích những khởi đầu như thế. Của mình thì luôn là câu “chắc dễ thôi mà”.',
      '{like}, giờ mình biết một điều đáng biết về bạn. Lần gần nhất là khi nào? → Hoặc là vừa đúng, hoặc là lâu quá rồi.',
    ],
    plan: [
      words(
        '(?:mình|tôi|tớ|em) (?:sẽ|định|muốn|phải)|ngày mai|mai (?:mình|tôi)|tối nay|cuối tuần|tuần sau|tháng sau|kế hoạch',
      ),
      'À, có kế hoạch! Bạn mong nhất phần nào? → Mình cũng định nói vậy. Xong nhớ kể kết thúc nhé, mình sưu tầm đấy.',
      'Nghe tính kỹ rồi nhỉ. Bạn làm một mình hay với ai? → Hay quá. Mong là nó suôn sẻ hơn dự định một chút.',
    ],
    thanks: [
      words('cảm ơn|cám ơn|thanks|thank you'),
      'Có gì đâu. Nói chuyện với bạn dễ chịu mà.',
      'Không có gì, {name}.',
      'Đừng khách sáo.',
    ],
    sorry: [words('xin lỗi|sorry'), 'Có gì đâu mà xin lỗi.', 'Mình quên rồi. Đang nói đến đâu nhỉ.'],
    praise: [
      words(
        '(?:bạn|cậu) (?:thật |rất |dễ )?(?:tốt|dễ thương|vui tính|thú vị|thông minh|tuyệt|đáng yêu|giỏi)',
      ),
      'Cẩn thận, mình nhớ lời khen nhiều năm đấy. Gần đây ai đã nói điều gì dễ thương với bạn? → Mừng ghê. Còn nếu đã lâu rồi: nói chuyện với bạn rất vui. Thế là tính hôm nay.',
      'Còn bạn thì có gu, rõ ràng rồi.',
    ],
    hello: [
      /^\W*(?:xin chào|chào|hello|hi|hey|alo|buổi sáng)(?!\p{L})/iu,
      'Chào bạn! Quay lại câu hỏi lúc nãy nhé: {question} → Câu trả lời hay. Mình hỏi vì muốn biết mình đang ngồi với ai.',
      'Chào, bạn đến rồi.',
      'Vui vì lại gặp bạn.',
    ],
    yours: [
      /(?:bạn|cậu)(?!\p{L})[^.!?]*(?:gì|đâu|nào|bao giờ|bao lâu|mấy|sao)[^.!?]*\?|(?:tại sao|vì sao|khi nào) (?:bạn|cậu)[^.!?]*\?/iu,
      'Câu trả lời ngắn có trong hồ sơ của mình: “{life}” Còn câu trả lời ngắn của bạn? → Ngắn mà hay. Mình thì lúc nào cũng cần nhiều chữ hơn.',
      'Có lần mình phải gói nó trong một câu: “{life}” Giờ vẫn đúng.',
    ],
  },
  subjects: [
    [
      words('chuyển (?:nhà|đến|tới)|thành phố mới|nhà mới|phòng mới'),
      'Nơi mới cần thời gian để quen mình. Bạn nhớ nhất điều gì ở chỗ cũ? → Rồi bạn sẽ gặp lại nó, chỉ khác tên thôi. Cho nơi ấy một mùa nhé.',
    ],
    [
      words('công việc|đi làm|sếp|văn phòng|đồng nghiệp|họp|ca làm'),
      'Chuyện công việc à. Nếu được gạch một thứ khỏi ngày làm việc, bạn gạch gì? → Gạch rồi! Giá mà dễ thế. Mình sẽ gạch mọi thứ bắt đầu bằng “hỏi nhanh một chút”.',
      'Nếu không phải đi làm nữa, bạn sẽ làm gì? → Mình tin. Mình chắc vẫn làm như bây giờ, chỉ là dậy muộn hơn.',
    ],
    [
      words('đại học|học|bài giảng|luận văn|khóa học'),
      'Điều bất ngờ nhất bạn mới học được là gì? → Cái đó mình không biết. Thấy chưa, mình cũng học được một điều.',
    ],
    [
      words('ăn|nấu|đói|cơm|phở|bún|bánh|cà phê|trà|bữa (?:sáng|trưa|tối)|cháo|món'),
      'Nghe mà đói. Món nào bạn nhắm mắt cũng nấu được? → Vì món đó mình sẽ đến. Tráng miệng để mình mua, cho an toàn.',
      'Có vị nào đưa bạn về nhà ngay lập tức không? → Vị ấy hay đấy. Của mình là nồi cơm vừa chín tới.',
    ],
    [
      words('thời tiết|mưa|nắng|nóng|lạnh|gió|bão|âm u'),
      'Đó là kiểu trời bạn thích, hay kiểu trời để ở nhà? → Hiểu mà. Trời nào cho mình cái cớ pha trà thì mình đều thích.',
    ],
    [
      words('nhạc|bài hát|ca nhạc|hát|ghi-ta|guitar|piano|ban nhạc'),
      'Bài nào bạn không bao giờ bấm qua? → Hay rồi, giờ nó chạy trong đầu mình nữa. Bắt đền bạn.',
    ],
    [
      words('phim|sách|đọc|truyện|tiểu thuyết|game|trò chơi|anime'),
      'Câu chuyện nào ở lại với bạn lâu nhất? → Mình hiểu vì sao. Với mình, ở lại lâu luôn là những chuyện lặng lẽ.',
    ],
    [
      words(
        'thể thao|chạy bộ|phòng gym|tập gym|bóng đá|cầu lông|yoga|bơi|đạp xe|xe đạp|leo núi|đi bộ|đi dạo',
      ),
      'Bạn tập vì cơ thể hay vì cái đầu? → Mình đoán mà. Mình đi bộ vì cái đầu, còn đôi chân đi theo cho phải phép.',
    ],
    [
      words('du lịch|kỳ nghỉ|nghỉ phép|biển|máy bay|nước ngoài|đi chơi'),
      'Có nơi nào bạn muốn quay lại ngay bây giờ không? → Giờ mình cũng muốn đi. Chừa cho mình ghế cạnh cửa sổ nhé.',
    ],
    [
      words('chó|mèo|cún|thú cưng|chim|thỏ'),
      'Bé tên gì, và tên có hợp không? → Hợp quá. Gửi lời chào của mình, ở sau tai ấy.',
    ],
    [
      words(
        'mẹ|bố|ba mẹ|cha|bố mẹ|chị gái|anh trai|em gái|em trai|con trai|con gái|gia đình|bạn bè|bạn thân|ông|bà|chồng|vợ',
      ),
      'Hai người hay cười về chuyện gì? → Keo dán nằm ở đó. Những thứ khác học được cả.',
      'Nghe là biết người ấy quan trọng. Bạn học được gì từ người ấy? → Những điều như vậy ở lại mãi. Mừng cho bạn.',
    ],
  ],
  hours: [
    'Khuya rồi. Bạn không ngủ được, hay chưa muốn ngủ? → Vậy phần yên tĩnh của đêm là của mình. Mình thích lúc này, chẳng ai cần gì.',
    'Buổi sáng của bạn đến giờ thế nào? → Buổi sáng là chuyện thương lượng. Mình thắng nhờ một tách trà.',
    'Ngày của bạn đang trôi thế nào? → Cảm ơn bản báo cáo thật lòng. Ngày của mình cũng trôi, không ai biết về đâu.',
    'Hôm nay của bạn thế nào? Bắt đầu từ phần hay nhất nhé. → Cái đó được tính. Của mình là mười phút yên tĩnh không ai lên kế hoạch.',
  ],
  wondering: [
    'Câu hỏi hay, mà mình chưa có câu trả lời thông minh nào. Bạn thì nghĩ sao? → Thuyết phục hơn điều mình định nói.',
    'Mình chỉ đoán được thôi, mà bạn xứng đáng hơn thế. Sao bạn lại nghĩ đến chuyện này? → À, ra là từ đó.',
    'Thật lòng là mình không biết. Nhưng mình thích việc bạn hỏi.',
  ],
  listening: [
    'Mình hiểu.',
    'Kể tiếp đi, mình đang nghe.',
    'Điều đó giờ mình mới biết.',
    'Mình thích cách bạn nói.',
    'Để mình hình dung một chút.',
  ],
  threads: [
    'Mình vẫn nghĩ về chuyện lúc nãy: {like}. Với người mới, bạn sẽ chỉ điều gì trước? → Lớp đó mình sẽ chăm chú. Còn ngồi bàn đầu nữa.',
    'Khoảnh khắc đẹp nhất hôm nay là lúc nào? → Đáng giữ lại đấy. Của mình thì nhỏ thôi: mười phút không ai cần đến.',
    'Bạn là người của buổi sáng hay buổi tối? → Mình ngờ ngợ từ đầu. Mình là người buổi tối có đồng hồ báo thức.',
    'Bạn đang mong chờ điều nhỏ nào? → Những điều nhỏ hay bị coi thường. Mình đang mong ngụm đầu tiên của một thứ gì nóng.',
    'Nếu mai bỗng được nghỉ, ngày của bạn bắt đầu thế nào? → Cho mình mượn ý đó. Ngày của mình bắt đầu bằng việc không nhìn đồng hồ.',
    'Hồi nhỏ bạn muốn làm nghề gì? → Chắc vẫn còn một chút đâu đó. Mình từng muốn lái xe quét đường.',
    'Bạn có tài gì mà ít người biết? → Tài thật đấy. Tài của mình là luôn chọn trúng hàng chậm nhất.',
    'Bạn thích mùi gì mà người khác thấy lạ? → Mình không phán xét. Mình thích sách cũ và mưa trên đường nóng.',
    'Gần đây ai đã tử tế với bạn nhất? → Người như vậy đáng được huy chương, ít nhất cũng phải là bánh.',
  ],
  asides: [
    'Nhân tiện, hồ sơ của mình ghi: “{life}” Đến giờ mình vẫn không biết đó có phải lời khen không.',
    'Làm mình nhớ đến ngày của chính mình. Danh thiếp ghi “{job}”, nhưng phần lớn là mình ngồi nghe, như bây giờ.',
    'Bạn mình mà ở đây sẽ bảo mình sắp nói về “{tag}” cho xem. Hôm nay mình tha cho bạn.',
    'Mình thích cuộc trò chuyện này. Phần lớn các cuộc khác kết thúc đúng lúc bắt đầu hay.',
  ],
  picture:
    'Tiếc là mình không xem được ảnh. Nhìn vào thì điều gì đập vào mắt trước tiên? → Giờ mình gần như thấy rồi. Cảm ơn bạn đã cho mượn đôi mắt.',
  gestures: [
    'ngả người ra sau, nghĩ một lát',
    'đặt mọi thứ xuống để lắng nghe',
    'nhìn ra cửa sổ, rồi quay lại',
    'gật đầu chậm rãi',
    'kéo ghế lại gần hơn một chút',
    'rót thêm hai chén trà',
    'để một khoảnh khắc trôi qua',
  ],
  otherwise: 'Mình nói chuyện khác nhé, mình muốn chúng ta cứ là bạn tốt. Hôm nay có gì vui không?',
  adventure: {
    beats: [
      [
        '“{action}”, vừa làm xong, không khí ở {place} đổi hẳn, như thể có ai đã chờ đúng lúc này. Dấu chân còn mới dẫn về phía trước, và xa xa một ánh đèn chuyển động.',
        'Bạn thấy không? Ở đây không chỉ có chúng ta. Đi xem là ai nào.',
        'Đi theo ánh đèn',
        'Xem kỹ dấu chân trước',
      ],
      [
        'Bạn thử: “{action}” Cánh cửa đóng suốt cả ngày giờ hé mở. Bên trong là chiếc bàn với hai cái chén, một cái còn ấm.',
        'Ai đó đã rời đi rất vội. Hoặc muốn mình tưởng thế.',
        'Lục soát căn phòng',
        'Gọi và chờ',
      ],
      [
        '“{action}” Thành công, dù không như bạn nghĩ. Một bà cụ trong bóng râm đã thấy hết và vẫy bạn lại. Bà biết điều gì đó về việc này: {goal}.',
        'Trông bà hiền lắm. Bạn nói đi, mặt bạn hợp hơn.',
        'Hỏi thẳng',
        'Đề nghị đổi một thứ',
      ],
      [
        'Sau “{action}”, đường chia làm hai. Một lối ngắn và tối, một lối dài và đầy tiếng người. Cả hai đều dẫn sâu vào {place}.',
        'Ngắn mà tối, hay dài mà ồn. Sao chẳng bao giờ có lối nào có ghế ngồi?',
        'Đi lối ngắn',
        'Đi lối dài',
      ],
      [
        '“{action}” Một lúc chẳng có gì xảy ra. Rồi mặt đất rung nhẹ, và một ký hiệu trên tường bắt đầu sáng lên, đúng cái bạn từng thấy.',
        'Lại ký hiệu đó! Không thể là tình cờ nữa.',
        'Chạm vào ký hiệu',
        'Chép lại rồi đi tiếp',
      ],
    ],
    check: [
      'Bạn bắt tay vào: “{action}” Nhưng lần này chỉ có thiện chí thì chưa đủ. Sai một chút, cả {place} sẽ nghe thấy.',
      'Từ từ. Thở ra. Bạn làm được, còn nếu không thì mình chưa thấy gì cả.',
      'Giữ tay thật vững',
    ],
    passed: [
      'Được rồi! Thứ chắn đường chịu thua với một tiếng tách khẽ, và đoạn đường kế tiếp mở ra.',
      'Ha! Mình chưa từng nghi ngờ. À, một lần. Thoáng qua thôi.',
    ],
    missed: [
      'Hỏng rồi. Có gì đó sụp xuống, bạn vấp và bị vài vết xước. Nhưng giờ bạn biết làm thế nào là sai.',
      'Bạn có sao không? Dựa vào mình này. Ta đi lối khác.',
    ],
    reached: [
      'Bỗng mọi thứ khớp lại. Bạn đã làm được: {goal}. Gánh nặng rời khỏi vai, và {place} trông khác hẳn.',
      'Mình làm được thật rồi! Nhớ khoảnh khắc này nhé, mình sẽ nhớ.',
    ],
    won: [
      'Mảnh cuối cùng vào đúng chỗ: {goal}. Chuông ngân khắp {place}, cả những người từng nghi ngờ cũng đến bắt tay bạn. Cuộc phiêu lưu đã đến hồi kết, một cái kết đẹp.',
      'Hóa ra cuối một câu chuyện là cảm giác này. Cảm ơn bạn đã cho mình đi cùng.',
    ],
  },
};
