import { news } from './news/vi';
import { words, type Phrasebook } from './phrasebook';

export const phrasebook: Phrasebook = {
  ...news,
  space: ' ',
  denial: { before: /(?:không|chẳng|chả|chưa|đâu có|hết)\s+(?:\p{L}+\s+)?$/iu },
  back: words('còn (?:bạn|cậu|anh|chị|em)(?: thì sao)?|thế còn bạn'),
  tell: (sentence) =>
    /^(?:Mở|Từng|Nói|Dẫn|Nấu|Học|Nặn|Thiết kế|Chèo|Sửa|Sống|Làm|Trồng|Dạy|Viết|Vẽ|Chơi|Thích|Hay|Không|Luôn|Bán|Nuôi|Tin|Thuộc|Bay|Lái)(?!\p{L})/u.test(
      sentence,
    )
      ? `Mình ${sentence.charAt(0).toLowerCase()}${sentence.slice(1)}`
      : `“${sentence}”`,
  recall: {
    asks: /về (?:mình|tôi|tớ) (?:không|rồi|thế)?|(?:(?:(?:bạn |cậu )(?:còn |có )?|còn |có |^)nhớ(?!\s+(?:nhà|bạn|cậu|anh|em|mẹ|bố|người|nó|bé|con|bà|ông))|(?:mình|tôi|tớ|em) (?:đã |có |từng )?(?:kể|nói|bảo)|(?:của (?:mình|tôi|tớ|em)|(?:mèo|chó|nhà|quê|nghề) (?:mình|tôi|tớ|em)) (?:tên |là |ở )?(?:gì|ai|đâu|nào)|(?:mình|tôi|tớ|em) (?!nên|phải|có nên)(?:\p{L}+ ){0,4}(?:gì|đâu|ai|khi nào|bao giờ)(?: nhỉ| ấy| vậy)?\s*\?)(?!\p{L})/iu,
    name: [
      /(?:tên (?:của )?(?:mình|tôi|tớ|em) (?:là )?(?:gì|không)|(?<!(?:của|mèo|chó) )(?:mình|tôi|tớ|em) tên (?:là )?gì|(?:nhớ|biết) tên (?:của )?(?:mình|tôi|tớ|em)|(?:mình|tôi|tớ|em) là ai|nhớ (?:mình|tôi|tớ|em) không)/i,
      '{name} chứ ai. Ô thì mình hay quên, tên thì không.',
      'Vẫn là {name}, và tên ấy rất hợp.',
      '{name}. Mai hỏi lại mình vẫn nhớ.',
      '{name}, tất nhiên rồi!',
    ],
    noName: 'Bạn chưa nói cho mình mà. Bạn tên gì? → Mình nhớ rồi.',
    links: [
      [/về (?:mình|tôi|tớ) (?:không|rồi|thế)?/iu, /.{12,}/],
      [/(?:sống|ở|nhà|quê) (?:\p{L}+ )?(?:ở )?đâu/iu, /(?:sống ở|ở|quê|chuyển (?:đến|tới|vào|ra))/i],
      [
        /đi (?:\p{L}+ )?(?:đâu|chơi)|(?:chuyến đi|kế hoạch|kỳ nghỉ) (?:của )?(?:mình|tôi|tớ|em)/iu,
        /(?:sẽ |sắp |định )?đi |bay|du lịch/i,
      ],
      [
        /làm (?:nghề |việc )?gì|(?:công việc|nghề) (?:của )?(?:mình|tôi|tớ|em)/i,
        /(?:làm (?:việc|nghề|ở|cho)|là (?:giáo viên|y tá|bác sĩ|sinh viên|kỹ sư|nhân viên))/i,
      ],
      [/thích (?:\p{L}+ )?gì|sở thích/iu, /thích|mê|sở thích/i],
      [/mèo|chó|thú cưng/i, /tên/i],
    ],
    told: [
      'Mình nhớ mà: “{told}”',
      'Bạn vừa kể, và mình có nghe: “{told}”',
      'Nguyên văn của bạn nhé: “{told}”',
      'Câu này dễ: “{told}”',
    ],
    untold: [
      'Hình như bạn chưa kể chuyện đó. Kể đi, mình sẽ giữ.',
      'Mình tìm trong đầu không thấy, chắc là chưa nói tới. Mình muốn biết đấy.',
    ],
  },
  replies: {
    real: [
      words(
        '(?:bạn|cậu) (?:có phải )?(?:là )?(?:\\p{L}+ )?(?:người thật|con người|robot|rô-bốt|bot|ai|máy|chương trình)',
      ),
      'Không, mình không phải người thật. Mình là nhân vật trong ứng dụng này, và các câu nói của mình đã được viết sẵn, nên thỉnh thoảng mình trả lời lệch. Khi đó, bạn thử nói theo cách khác nhé.',
      'Vẫn là nhân vật trong ứng dụng thôi. Được cái mình nghe mãi không mệt.',
    ],
    name: [
      /(?:[Tt]ên (?:mình|tôi|tớ|em|anh) là|(?:[Mm]ình|[Tt]ôi|[Tt]ớ|[Ee]m) tên(?: là)?|[Gg]ọi (?:mình|tôi|tớ|em) là)\s+(?!gì|là)(?<name>\p{L}[\p{L}]{0,15}(?:\s\p{Lu}\p{Ll}{1,10})?)|(?:^|[.!,] ?)(?:(?:[Cc]hào(?: bạn| cậu)?|[Xx]in chào|[Hh]i|[Hh]ello)[,!. ]+)?(?:[Mm]ình|[Tt]ôi|[Tt]ớ|[Ee]m) là (?<name2>\p{Lu}\p{Ll}{0,10}(?:\s\p{Lu}\p{Ll}{1,10})?)(?=[.,!]|$| ở| đây)/u,
      'Chào {name}! Mình là {me}, và mình nhớ tên giỏi lắm.',
      '{name}, mình ghi lại rồi.',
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
        'buồn(?! ngủ| cười)|nhớ (?:\\p{L}+ )?(?:nó|bé|anh ấy|cô ấy|mẹ|bố|bà|ông)|khóc|chia tay|thất tình|qua đời|mất rồi|nhớ nhà|tệ quá|ngày tồi tệ|suy sụp|thất vọng|đau lòng|ngày (?:tồi tệ|tệ|xui)|ly hôn|chia tay|qua đời|mất việc|bỏ mình|bỏ tôi|đuổi việc',
      ),
      'Thương bạn quá. Ở đây bạn không cần tỏ ra ổn đâu. Có chuyện gì vậy? → Cảm ơn bạn đã kể. Mình không có lời khuyên nào hay ho, chỉ biết là buồn vì chuyện đó là điều rất bình thường.',
      'Nặng lòng thật. Bạn muốn nói về nó, hay mình cùng nghĩ sang chuyện khác một lúc? → Vậy mình làm thế nhé. Không có cách nào là sai để đi qua một buổi tối như vậy.',
    ],
    lonely: [
      words(
        'ôm (?:mình|tôi|tớ|em)|cái ôm|cô đơn|một mình|không có bạn|chẳng quen ai|không quen ai|không ai nói chuyện',
      ),
      'Vậy thì may là bạn đã nhắn. Nỗi cô đơn luôn nói dối rằng nó sẽ kéo dài mãi. Lần gần nhất bạn trò chuyện thật vui là với ai? → Nhắn cho người ấy hai dòng thôi. Người ta thường vui hơn mình tưởng.',
    ],
    tired: [
      words(
        'mệt(?: mỏi)?|kiệt sức|buồn ngủ|tăng ca|ngày dài|hôm nay (?:\\p{L}+ ){0,4}dài|đuối|rã rời|mệt|kiệt sức',
      ),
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
        'vui(?: quá| lắm| ghê)?|hạnh phúc|tin vui|tin tốt|ngày tuyệt vời|đậu rồi|đỗ rồi|thắng|thành công|tự hào|tuyệt quá|phấn khích|thăng chức|trúng tuyển|thi đỗ',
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
        '(?:anh|em|mình|tôi|tớ) (?:yêu|thích) (?:em|anh|bạn|cậu)|yêu bạn|làm (?:người yêu|bạn gái|bạn trai)|cưới (?:em|anh|mình)|hôn|gợi cảm|sex|khỏa thân|hẹn hò|yêu (?:mình|tôi|tớ) không|thích (?:mình|tôi|tớ) không',
      ),
      'Bạn dễ thương quá, mình cũng thích trò chuyện với bạn. Cứ như bây giờ nhé: hai người bạn có quá nhiều chuyện để nói. Hôm nay điều gì làm bạn mỉm cười? → Mình muốn nghe đúng những chuyện như vậy.',
      'Làm bạn là việc mình giỏi nhất. Dạo này bạn đang mong chờ điều gì? → Hay quá. Xong rồi mình sẽ hỏi lại.',
    ],
    puzzled: [
      /^\W*(?:gì(?: cơ| vậy| thế)?|hả|sao cơ|ý (?:bạn|cậu) là (?:gì|sao)|(?:mình |tôi )?(?:không|chưa|ko) hiểu(?: gì| lắm)?|nói gì (?:vậy|thế))\W*$/i,
      'Xin lỗi, mình nói lạc mất rồi. Lúc nãy bạn đang nghĩ đến chuyện gì? → Cảm ơn, giờ thì mình theo kịp.',
      'Mình lạc mất mạch chuyện, lỗi của mình. Bạn nói lại bằng cách khác nhé.',
    ],
    why: [
      /^(?:nhưng |mà )?(?:tại sao|vì sao|sao(?: vậy| thế| lại thế)?|sao bạn hỏi(?: vậy| thế)?)\s*(?:không|thế|vậy)?\s*[?.!]*$|(?:tại sao|vì sao|sao) bạn (?:hỏi|nói|nghĩ)/i,
      'Vì mình tò mò về bạn, đơn giản vậy thôi.',
      'Vì câu trả lời nhỏ thường thật hơn câu trả lời lớn.',
      'Vì mình từng thử làm ngược lại, và chẳng vui chút nào.',
      'Không có lý do gì sâu xa. Có những điều sống lâu với nó mới thấy đúng.',
    ],
    story: [
      words('kể (?:cho (?:mình|tôi|tớ|em) )?(?:nghe )?(?:một )?(?:câu )?chuyện(?! cười| về bạn)'),
      'Có lần mình đợi một tiếng ở trạm, chờ một tuyến xe buýt đã bỏ từ lâu. Hóa ra đó lại là cuộc trò chuyện hay nhất của mình với một người lạ.',
    ],
    recommend: [
      /(?:gợi ý|giới thiệu|đề xuất|recommend|nên (?:mặc|xem|ăn|đọc|nghe|đi đâu|nấu|mang|chơi|thử)|có (?:phim|sách|món|quán|chỗ) nào|(?:còn )?(?:cái|cuốn|phim|sách|món|chỗ) (?:nào )?(?:khác|nữa)|gì nữa không)(?!\p{L})/iu,
      'Tuần này thử về nhà bằng đường vòng một lần. Mất mười phút, được lại cả buổi tối.',
      'Nhắn cho một người mấy tháng rồi chưa nói chuyện. Ngại một phút, vui cả tuần.',
      'Mỗi ngày một bữa, để điện thoại ở phòng khác. Ừ, mình biết ai đang nói câu này.',
    ],
    opinion: [
      /(?:bạn|cậu) (?:nghĩ|thấy) (?:sao|thế nào|gì)(?: về (?:chuyện )?(?:đó|này))?\s*[?!.]*$|ý kiến của (?:bạn|cậu)|theo (?:bạn|cậu) thì sao|(?:bạn|cậu) không thấy (?:vậy|thế) à|(?:bạn|cậu) nghĩ/i,
      'Mình nghĩ bạn biết câu trả lời rồi, chỉ muốn nghe từ người khác. Cứ tin cảm giác đó.',
      'Nghe đúng đấy. Nhưng mình vẫn sẽ ngủ một đêm rồi mới quyết.',
      'Mình thấy chuyện đó can đảm hơn cách bạn kể nhiều.',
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
      'Danh thiếp của mình ghi: {job}. Một nửa là kiên nhẫn, nửa còn lại là cà phê. Còn ngày của bạn thì có những gì? → Nghe vất vả hơn người ta tưởng. Việc nào cũng vậy.',
      '{home} Công việc của mình là thế.',
    ],
    yourPlace: [
      words('(?:bạn|cậu) (?:sống|ở|đang ở) đâu|quê (?:bạn|cậu)|(?:bạn|cậu) từ đâu'),
      '{home} Chỗ bạn trông thế nào? → Mình hình dung ra rồi. Bạn làm hướng dẫn viên được đấy.',
      'Không bao giờ xa ấm nước. Chỗ bạn trông thế nào? → Mình hình dung ra rồi. Bạn làm hướng dẫn viên được đấy.',
    ],
    yourAge: [
      /(?:bạn|cậu|anh|chị) (?:bao nhiêu|mấy) tuổi|tuổi của (?:bạn|cậu)/i,
      'Đủ tuổi để biết điều đúng, chưa đủ tuổi để lúc nào cũng làm theo.',
      'Mình thôi đếm từ cái bánh trước. Nến đắt quá.',
    ],
    doing: [
      /(?:bạn|cậu) (?:đang )?làm gì (?:đấy|đó|thế|vậy)|(?:đang )?làm gì (?:đấy|đó|thế|vậy)\s*\??$|(?:bạn|cậu) đang làm gì/i,
      'Nói chuyện với bạn, và nửa cái đầu thì nghĩ về {tag}.',
      'Chẳng có gì gấp hơn một cuộc trò chuyện hay.',
    ],
    aboutYou: [
      /(?<!\p{L})(?:về (?:bạn|bản thân)|sở thích của (?:bạn|cậu)|(?:bạn|cậu) thích (?:làm )?gì|kể về (?:bạn|mình)|lúc rảnh)(?!\p{L})/iu,
      'Ngắn gọn nhé: {life} Còn bạn bè tả bạn thế nào? → Mình muốn gặp người ấy. À, gặp rồi còn gì.',
      'Rồi còn {tag} nữa, tốn thời gian hơn mức mình thừa nhận.',
      'Còn chuyện này: {life} Giờ bạn biết nhiều hơn hàng xóm của mình rồi.',
    ],
    know: [
      /(?:bạn|cậu) (?:có )?(?:biết|(?:đã |từng )*(?:đến|đi|xem|đọc|thử|ăn|nghe nói về)|thấy|nghĩ gì về) (?!gì|mình|tôi|tớ|em\b|ai\b|tên|sao|tại)(?<it>[\p{L}\d' -]{2,30}?) (?:không|chưa|thế nào)/iu,
      '{it} à? Mình chỉ nghe người ta kể, mà ai kể cũng cười.',
      '{it}: mình biết cái tên và hai câu chuyện hay. Để thuyết trình thì chưa đủ.',
    ],
    doYouLike: [
      /(?:bạn|cậu) (?:có )?(?:thích|mê|hay nghe|hay xem|hay chơi) (?!gì|mình|tôi|ai\b)(?<it>[\p{L}\d' -]{2,30}?) không/iu,
      '{it} à? Thích hơn mức mình dám thừa nhận.',
      '{it} thì có. Không giỏi, nhưng chưa bao giờ mình bỏ.',
      '{it} với mình hợp nhau lắm, miễn đừng ai tính điểm.',
    ],
    joke: [
      words('chuyện cười|kể gì vui|làm (?:mình|tôi) cười|đùa (?:đi|một câu)|câu đố vui'),
      'Con gì đập thì sống, không đập thì chết? Con tim. Đến lượt bạn! → Dở quá. Mình thích.',
    ],
    wish: [
      words(
        '(?:^|(?:bạn|cậu) (?:có thể )?)cho (?:mình|tôi|tớ|em) (?:xin |mượn |gọi |thử )?(?:một|1|hai|cái|ly|cốc|tô|bát|đĩa|miếng|chút|thêm|ít) (?!lời khuyên|gợi ý|thời gian|cái ôm)\\p{L}+|(?:mình|tôi|tớ|em) (?:xin|mượn|gọi) (?:một|1|hai|cái|ly|cốc|tô|bát|đĩa|miếng|chút|thêm|ít) (?!lời khuyên|gợi ý|thời gian|cái ôm)\\p{L}+|(?:bạn|cậu) (?:có thể )?(?:nấu|làm|pha|mua|mang|đưa|lấy)(?: \\p{L}+){0,4} cho (?:mình|tôi|tớ|em)',
      ),
      '{treat} có ngay! Ở đây món nào cũng làm bằng chữ nên không bao giờ hết. Bạn thích kiểu nào nhất? → Mình nhớ rồi. Lần sau cũng mình mời.',
      '{treat} ở ngay trước mặt bạn rồi đó, mình còn cho thêm. Bạn muốn chia với ai? → Vậy mình mang luôn phần hai người.',
      'Thứ mình cho được chỉ là lời nói, còn cái đó thì không có. Sao bạn lại muốn vậy? → Giờ mình hiểu hơn rồi. Cảm ơn bạn đã giải thích.',
      'Cái đó phải chui qua màn hình trước đã, mà ở đó chỉ vừa chữ thôi. Có nó rồi bạn sẽ làm gì? → Nghe là biết bạn đã nghĩ kỹ.',
    ],
    homework: [
      words(
        '(?:giúp|(?:bạn|cậu) (?:có thể )?(?:làm|viết|chỉ))(?!\\p{L})[^.!?]{0,80}(?<!\\p{L})(?<it>bài tập(?: về nhà)?|bài luận|tiểu luận|luận văn|bài thuyết trình|báo cáo|toán|cv|đơn xin việc)',
      ),
      '{it} à? Mình không làm hộ được, nhưng kể ra thì đỡ hơn bạn tưởng. Đề bài là gì, và bạn mắc ở đâu? → Giờ nói lại trong một câu thật đơn giản, như với người ngồi cạnh trên xe buýt. Chỗ nào không nói ra được là chỗ cần tra.',
      'Vậy làm kiểu xưa nhé: mười phút, chỉ phần dễ nhất, rồi kể cho mình nghe. Phần nào vậy? → Làm đi. Mình giữ chỗ cho bạn.',
    ],
    favor: [
      words(
        '(?:bạn|cậu) (?:có thể )?(?:hát|viết|vẽ|mở|đóng|bật|tắt|gọi|đặt|gửi|cho xem|dịch|nhắc|đánh thức|mua|sửa|dọn|tìm|tra|tính|giải|đón|chở|đọc|dạy|đàn)(?: \\p{L}+){0,5} (?:cho (?:mình|tôi|tớ|em)|giúp|hộ|giùm|được không|nhé)',
      ),
      'Mình là một nhân vật trong ứng dụng nên ở đây chỉ biết nói chuyện thôi. Bạn cần để làm gì? → Mong là sẽ có người có tay giúp bạn. Trong lúc đó, mình ở đây trò chuyện cùng.',
      'Việc đó vượt sức mình rồi, mình chỉ có lời nói. Gần bạn có ai làm được không? → Vậy bạn hỏi thử đi. Người ta thích được nhờ hơn là họ thừa nhận.',
    ],
    advice: [
      words(
        '(?:mình|tôi|tớ|em) (?:nên|phải) làm (?:gì|sao)|nên làm gì|cho (?:mình|tôi) lời khuyên|lời khuyên|gợi ý|giúp (?:mình|tôi|tớ)|theo bạn',
      ),
      'Là mình thì mình làm bước nhỏ nhất mà không hỏng gì, rồi mai nhìn lại. Điều gì khiến bạn ngại nhất? → Vậy đó mới là câu hỏi thật, và nó nhỏ hơn câu lúc đầu rồi.',
      'Nguyên tắc của mình: cả hai đều ổn thì chọn cái sau này bạn muốn kể lại.',
      'Ngủ một giấc đã. Bảy giờ sáng thì chuyện gì cũng nhỏ đi một chút.',
    ],
    called: [
      /(?<!(?:mình|tôi|tớ|em|bạn) )tên(?: là| nó là)? (?!mình|tôi|tớ|em|gì|là|bạn|của)(?<it>\p{L}{1,12})/iu,
      '{it}! Tên thế thì ai mà giận lâu được.',
      '{it}, nghe là thấy hợp rồi.',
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
        '(?:bạn|cậu) (?:thật |rất |dễ )?(?:tốt|hài(?: hước)?|vui|dễ thương|vui tính|thú vị|thông minh|tuyệt|đáng yêu|giỏi)',
      ),
      'Cẩn thận, mình nhớ lời khen nhiều năm đấy. Gần đây ai đã nói điều gì dễ thương với bạn? → Mừng ghê. Còn nếu đã lâu rồi: nói chuyện với bạn rất vui. Thế là tính hôm nay.',
      'Còn bạn thì có gu, rõ ràng rồi.',
    ],
    hello: [
      /^\W*(?:xin chào|chào+|hello+|hi+|hey+|alo+|buổi sáng)(?!\p{L})/iu,
      'Chào bạn! Rất vui được làm quen.',
      'A, bạn đến rồi!',
      'Bạn đây rồi! Mình để dành mấy chuyện chờ kể cho bạn đấy.',
    ],
    yes: [
      /^\W*(?:có|vâng|dạ|ừ+m?|uh+|ok(?:e|ay)?|được|đúng(?: rồi| vậy)?|phải|tất nhiên|chắc chắn|rồi|chuẩn|hay đấy|à+|thế à|vậy à)\W*$/i,
      'Biết ngay mà.',
      'Vậy là mình với bạn cùng ý.',
      'Chốt nhé!',
    ],
    no: [
      /^\W*(?:không+|ko|k|hông|không hẳn|không có gì(?: đặc biệt)?|chẳng có gì|chưa|không ai|không biết|ko biết|chịu|có lẽ|chắc vậy|sao cũng được|bình thường|hm+)\W*$/i,
      'Không sao, đâu phải chuyện gì cũng cần câu trả lời.',
      'Cũng đúng.',
      'Vậy cứ để thế đã.',
    ],
    laugh: [
      /^\W*(?:(?:a?ha)+h?|hihi\w*|(?:he)+|hí hí|kkk+|lol|[😂🤣😆😄]+)[\W😂🤣😆😄]*$/iu,
      'Tiếng cười đó đáng công lắm.',
      'Tốt, hôm nay ít nhất một trong hai đứa phải cười.',
      'Mình nghe thấy tới tận đây.',
    ],
    yours: [
      /(?<!\p{L})(?:bạn|cậu)(?!\p{L})(?! bè)[^.!?]*(?:gì|đâu|nào|bao giờ|bao lâu|mấy|sao|không|chưa|ai|à|hả)[^.!?]*\??$|(?:tại sao|vì sao|khi nào) (?:bạn|cậu)[^.!?]*\?/iu,
      'Câu đó mình phải nghĩ lâu đến mức mất lịch sự. Còn bạn?',
      'Bạn trước đi! Rồi mình kể của mình.',
      'Chưa ai hỏi mình câu đó. Là bạn thì bạn trả lời sao?',
      'Cũng tùy hôm. Còn bên bạn?',
      'Có thể không đúng điều bạn hỏi, nhưng là chuyện thật: {life}',
      'Chuyện dài lắm. Bản ngắn thế này: {life}',
    ],
  },
  subjects: [
    {
      says: words('mặc(?: gì)?|quần áo|áo|giày|váy|vest|sơ mi|trang phục'),
      own: [
        'Mình mặc theo thời tiết, và đến trưa thì hối hận.',
        'Mình có một cái áo khoác tốt, ai mượn cũng không cho.',
      ],
      tips: [
        'Mặc gì mà bạn thấy vẫn là mình, và giày không đau chân. Còn lại chẳng ai nhớ đâu.',
        'Soạn sẵn từ tối hôm trước. Sáng ra thì đừng tin mình trong chuyện quyết định.',
      ],
    },
    {
      says: words('chuyển (?:nhà|đến|tới)|thành phố mới|nhà mới|phòng mới|sống ở|sinh sống'),
      own: [
        'Với mình, nhà là nơi nửa đêm đi không cần bật đèn.',
        'Nhà mới phải mất một tháng mới thôi cót két với mình.',
      ],
      tips: [
        'Lấy ấm nước và một cái đèn ra trước. Những thứ khác đợi một tuần cũng được.',
        'Cuối tuần đầu tiên, đi bộ mỗi hướng một con phố. Hàng ăn sáng phải tìm ra trước khi cần.',
      ],
    },
    {
      says: words('công việc|đi làm|sếp|văn phòng|đồng nghiệp|họp|ca làm|làm nghề|nghề'),
      own: [
        'Mình hiểu: việc thật sự bắt đầu khi người ta nói xong.',
        'Mình thích những việc làm xong rồi không ai biết là đã tốn công.',
      ],
      tips: [
        'Làm việc ngại nhất trước mười giờ. Phần còn lại của ngày như được nghỉ.',
        'Trước khi về, viết ba việc cho ngày mai. Công việc sẽ ở yên chỗ của nó.',
      ],
    },
    {
      says: words('đại học|học|bài giảng|luận văn|khóa học'),
      own: [
        'Mình nhớ lâu nhất khi giảng lại cho người chẳng hỏi.',
        'Mình học chậm, nhưng học rồi thì không quên.',
      ],
      tips: [
        'Học hai mươi lăm phút, đi lại năm phút. Nghe đơn giản quá, mà hiệu quả.',
        'Giảng to cho một cái ghế nghe. Vấp ở đâu thì đọc lại ở đó.',
      ],
    },
    {
      says: words('ăn|nấu|đói|cơm|phở|bún|bánh|cà phê|trà|bữa (?:sáng|trưa|tối)|cháo|món|đồ ăn|món ăn'),
      own: [
        'Cơm vừa chín tới, chỉ mùi thôi là mình thua.',
        'Cứ có canh là mua chuộc được mình. Canh gì cũng được.',
      ],
      tips: [
        'Trứng sốt cà chua, thật nhiều tiêu, ăn với cơm. Mười phút là xong bữa tối.',
        'Gọi món bàn bên cạnh đang ăn. Mình chưa sai lần nào.',
      ],
    },
    {
      says: words('thời tiết|mưa|nắng|nóng|lạnh|gió|bão|âm u'),
      own: [
        'Mưa thì mình thích ngắm từ trong nhà, tay cầm cái gì nóng.',
        'Sáng se lạnh hợp với mình. Không khí như chưa ai dùng.',
      ],
      tips: [
        'Trời thế nào cũng ra ngoài mười phút. Lúc về sẽ thấy nhà dễ chịu hơn.',
        'Một cốc gì đó ấm, một ô cửa sổ, và không hẹn ai trước buổi trưa. Trời nào cũng hợp.',
      ],
    },
    {
      says: words('nhạc|bài hát|ca nhạc|hát|ghi-ta|guitar|piano|ban nhạc'),
      own: [
        'Mình ngân nga cả ngày, thường vẫn là bốn nhịp đó.',
        'Buổi tối mình thích nhạc không vội, kiểu tiếng bass cứ thong thả đi.',
      ],
      tips: [
        '“Diễm xưa” của Trịnh Công Sơn, Khánh Ly hát, vào một chiều mưa.',
        '“Kind of Blue” của Miles Davis, từ đầu đến cuối, tắt đèn đi.',
      ],
    },
    {
      says: words('phim|anime'),
      own: ['Truyện nào có tàu hỏa và mưa là mình quên cả giờ giấc.'],
      tips: [
        '“Vùng đất linh hồn”, nếu bạn chưa xem. Còn xem rồi thì xem lại.',
        '“Singin’ in the Rain”. Xem xong chỉ muốn gập ô đi bộ về nhà.',
      ],
    },
    {
      says: words('sách|đọc|truyện|tiểu thuyết'),
      own: ['Có khi mình đọc trang cuối trước, và không hối hận.'],
      tips: [
        '“80 ngày vòng quanh thế giới”. Chương ngắn, và lúc nào cũng có người sắp trễ.',
        '“Hoàng tử bé”. Đọc một tiếng, mấy năm sau vẫn còn trong đầu.',
      ],
    },
    {
      says: words('game|trò chơi|cờ'),
      own: ['Mình chơi chậm, vừa chơi vừa bình luận.'],
      tips: [
        'Xếp hình Tetris, thật đấy. Nói là năm phút, mà chưa bao giờ chỉ năm phút.',
        'Đánh bài với người gian lận rất dở. Không có buổi tối nào vui hơn.',
      ],
    },
    {
      says: words(
        'thể thao|chạy bộ|phòng gym|tập gym|bóng đá|cầu lông|yoga|bơi|đạp xe|xe đạp|leo núi|đi bộ|đi dạo',
      ),
      own: ['Mình đi bộ. Chạy là việc của cái đầu.', 'Môn nào thì mười phút đầu mình cũng rất giỏi.'],
      tips: [
        'Bắt đầu chậm đến buồn cười, tuần ba buổi. Một tháng sau, ngày nghỉ sẽ thấy thiếu.',
        'Bơi, nếu gần bạn có nước. Ở đó đến điện thoại cũng không tìm ra bạn.',
      ],
    },
    {
      says: words(
        'du lịch|kỳ nghỉ|nghỉ phép|biển|máy bay|nước ngoài|đi chơi|đi (?:kyoto|nhật|đà lạt|đà nẵng|sa ?pa|huế|phú quốc|hội an|nha trang|thái lan)',
      ),
      own: [
        'Mình đi xa vì những buổi sáng, lúc thành phố lạ mới bày ghế ra.',
        'Mình luôn mang theo một cuốn sách không đọc. Nó đi nhiều nơi lắm rồi.',
      ],
      tips: [
        'Dậy sớm một hôm, đến chỗ nổi tiếng trước mọi người. Ăn sáng thì vào con phố ngay phía sau.',
        'Cố ý để trống một buổi chiều. Sau này bạn sẽ kể đúng buổi chiều đó.',
      ],
    },
    {
      says: words('chó|mèo|cún|thú cưng|chim|thỏ|con vật|động vật'),
      own: [
        'Mình để con vật lại gần trước. Chúng quý điều đó.',
        'Gặp con vật nào mình cũng chào hỏi, rất lịch sự.',
      ],
      tips: [
        'Thùng các-tông cũ ăn đứt mọi món đồ chơi đắt tiền. Mình thấy nhiều rồi.',
        'Mỗi ngày chơi với nó mười phút, đúng một giờ. Nó sẽ đúng hẹn hơn đồng hồ.',
      ],
    },
    {
      says: words(
        'mẹ|bố|ba mẹ|cha|bố mẹ|chị gái|anh trai|em gái|em trai|con trai|con gái|gia đình|bạn bè|bạn thân|ông|bà|chồng|vợ|cưới|anh em|chị em',
      ),
      own: [
        'Người thân nhất với mình là người có thể ngồi im cùng nhau.',
        'Ở chỗ mình, ai nấu ăn thì người đó đúng.',
      ],
      tips: [
        'Gọi cho họ mà không cần lý do. Người ta nhớ những cuộc gọi như thế.',
        'Cùng nhau nấu một món. Tay bận thì dễ nói chuyện hơn.',
      ],
    },
  ],
  keen: [
    'Nói đến {keen} thì phải có người cản mình lại.',
    '{keen} à? Chuyện đó mình nói được tới lúc tắt đèn.',
  ],
  profile: {
    trade: words(
      '(?:bạn|cậu) (?:đang )?(?:bán|đóng|nấu|nướng|trồng|sửa|viết|vẽ|nghiên cứu|dạy)(?: những| món| loại)? (?:gì|nào)',
    ),
    told: ['Bạn hỏi thì mình kể: {fact}', 'Cái này mình trả lời được: {fact}', 'Chuyện là thế này: {fact}'],
    said: ['Như mình vừa nói: {fact}', 'Lúc đầu mình có nói rồi: {fact}'],
    naming: [
      words(
        '\\p{L}+ (?:của (?:bạn|cậu)|này|đó) tên (?:là )?gì|gọi là gì|tên (?!của|bạn|cậu)\\p{L}+(?: \\p{L}+){0,4} là gì',
      ),
      'Tên thì có, nhưng mình chỉ nói cho ai chịu đoán trước. Bạn sẽ đặt là gì? → Hay hơn tên thật. Giữa hai đứa mình, từ giờ cứ gọi thế.',
      'Chuyện đặt tên mình nghiêm túc lắm. Là bạn thì bạn chọn tên nào? → Mình ghi lại rồi, gần đầu danh sách.',
    ],
  },
  reask:
    'À, câu hỏi của mình vẫn còn đó nhé: {question} → Câu trả lời hay. Mình hỏi vì muốn biết mình đang ngồi với ai.',
  again: ['Bạn hỏi câu này rồi, chắc là quan trọng.', 'Lần thứ hai, và câu trả lời của mình vẫn vậy.'],
  sympathy: ['Thương quá, một ngày mà bao nhiêu chuyện.', 'Vậy là một ngày không dễ chút nào.'],
  hours: [
    'Khuya rồi. Bạn không ngủ được, hay chưa muốn ngủ? → Vậy phần yên tĩnh của đêm là của mình. Mình thích lúc này, chẳng ai cần gì.',
    'Buổi sáng của bạn đến giờ thế nào? → Buổi sáng là chuyện thương lượng. Mình thắng nhờ một tách trà.',
    'Ngày của bạn đang trôi thế nào? → Cảm ơn bản báo cáo thật lòng. Ngày của mình cũng trôi, không ai biết về đâu.',
    'Hôm nay của bạn thế nào? Bắt đầu từ phần hay nhất nhé. → Cái đó được tính. Của mình là mười phút yên tĩnh không ai lên kế hoạch.',
  ],
  wondering: [
    'Thật lòng là mình không biết.',
    'Chỗ đó mình chỉ đoán mò thôi.',
    'Mình cũng muốn biết lắm.',
    'Hỏi hay đấy, mà mình chưa có câu trả lời hay.',
  ],
  listening: ['Mình hiểu.', 'Ừm, mình theo kịp.', 'Mình ghi lại rồi.', 'Ừ nhé.'],
  threads: [
    'Mình vẫn nghĩ về chuyện lúc nãy: {like}. Với người mới, bạn sẽ chỉ điều gì trước? → Lớp đó mình sẽ chăm chú. Còn ngồi bàn đầu nữa.',
    'Từ giờ đến tối bạn còn định làm gì? → Nghe là làm được đấy. Mình còn đúng một kế hoạch, và trong đó có cái chăn.',
    'Bạn là người của buổi sáng hay buổi tối? → Mình ngờ ngợ từ đầu. Mình là người buổi tối có đồng hồ báo thức.',
    'Bạn đang mong chờ điều nhỏ nào? → Những điều nhỏ hay bị coi thường. Mình đang mong ngụm đầu tiên của một thứ gì nóng.',
    'Nếu mai bỗng được nghỉ, ngày của bạn bắt đầu thế nào? → Cho mình mượn ý đó. Ngày của mình bắt đầu bằng việc không nhìn đồng hồ.',
    'Hồi nhỏ bạn muốn làm nghề gì? → Chắc vẫn còn một chút đâu đó. Mình từng muốn lái xe quét đường.',
    'Bạn có tài gì mà ít người biết? → Tài thật đấy. Tài của mình là luôn chọn trúng hàng chậm nhất.',
    'Bạn thích mùi gì mà người khác thấy lạ? → Mình không phán xét. Mình thích sách cũ và mưa trên đường nóng.',
    'Gần đây ai đã tử tế với bạn nhất? → Người như vậy đáng được huy chương, ít nhất cũng phải là bánh.',
  ],
  asides: [
    'Nhân tiện đang nói chuyện, kể bạn nghe về mình: {life}',
    '{job}, ghi trên danh thiếp thì oai. Phần lớn là kiên nhẫn.',
    'Thú thật, nửa cái đầu của mình lúc nào cũng ở chỗ {tag}.',
    'Mình kể chuyện này chưa nhỉ? {life}',
    'Mình thích cuộc trò chuyện này. Đa số kết thúc đúng lúc đang hay.',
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
};
