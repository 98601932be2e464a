/*
 * Recognises Vietnamese phrases about losses, good news and daily life, and supplies the lines to
 * answer them with. Three fragments for animals, people and possession are interpolated into
 * longer expressions, which words receives and the exported object stores beside two replies each.
 * The lists without patterns carry general lines for sad talk, happy talk, congratulation and
 * keeping a story going, and aside is a single expression for a change of subject. Since
 * Vietnamese words don't inflect, the patterns vary by optional neighbouring words instead of
 * endings, so where a space sits inside or outside an optional group decides what can match.
 */
import { words, type News } from '../phrasebook';

/**
 * An animal with an optional classifier in front, as in "con mèo" or plain "mèo". The space
 * belongs inside the optional group: placed outside, it would be demanded even when no classifier
 * is present, and a message starting with "mèo" would fail. The outer group isn't optional, so a
 * classifier alone never counts as a pet. The adoption pattern allows one more word before this
 * fragment, so "mới nuôi một bé mèo" reads as the verb, "một" as the extra word, then "bé mèo". No
 * plural form is needed, and the everyday pet entry uses the fragment by itself.
 */
const PET = '(?:(?:con|bé|chú|em) )?(?:mèo|chó|cún|thỏ|chim|vẹt|hamster|thú cưng|cá vàng)';
/**
 * Relatives, friends and neighbours for the bereavement and illness entries. "Em" and "con" count
 * only when followed by "gái" or "trai", because alone they are also a pronoun and a classifier;
 * otherwise "con mèo mất" could pass for the death of a child. Qualifiers such as " nội" carry
 * their own leading space inside an optional group, so both "ông" and "ông nội" fit. The
 * non-capturing wrapper keeps the whole list as one unit when more text follows it. With the
 * possessive fragment and a short gap, "mẹ mình đang nằm viện" splits into "mẹ", " mình", "đang"
 * and "nằm viện".
 */
const CLOSE =
  '(?:mẹ|má|bố|ba|cha|ông(?: nội| ngoại)?|bà(?: nội| ngoại)?|chị|anh|em (?:gái|trai)|cô|dì|chú|bác|cậu|mợ|anh họ|chị họ|chồng|vợ|con (?:gái|trai)|bạn(?: thân)?|hàng xóm|đồng nghiệp)';
/**
 * Optional possessive after a pet or person, such as " của mình" or " nhà tôi". It brings its own
 * leading space and may be empty, so hosts write it directly against the preceding fragment and
 * put one space after it; adding a space between the two would demand a double space. Consuming
 * the possessive here saves the limited word gap for other words. In "bà ngoại của mình hôm qua đã
 * mất", the three allowed gap words are "hôm", "qua" and "đã"; if "của mình" had to go through the
 * gap as well, five would be needed and the match would fail.
 */
const MINE = '(?: (?:của )?(?:mình|tôi|tớ|em|nhà (?:mình|tôi)))?';

/**
 * "Mất" means both dying and losing, so the bereavement pattern refuses it before " việc", " ngủ",
 * " ví" or " điện": "bố mình mất việc" is left to the job entry. Among dishes "mì ý" precedes
 * "mì", because alternation takes the first fit and {it} would otherwise name only "mì". "Quán
 * nước" lies outside the it group, so that entry's replies can't use {it}. Travel is a
 * case-sensitive literal, letting \p{Lu} tell "đi Huế" from "đi ngủ". The aside pattern also
 * matches after a full stop, exclamation mark or comma plus a space, so "Ừ, mà này" counts.
 */
export const news: News = {
  sorrows: [
    [
      words(
        `${PET}${MINE} (?:\\p{L}+ ){0,4}(?:chết|mất|ra đi|không còn|đi lạc|bị xe|bỏ đi)|(?:tiễn|chôn|nhớ|mất) (?:\\p{L}+ )?${PET}|trợ tử`,
      ),
      'Trời ơi, thương quá. Thiếu bé, nhà im ắng hẳn đi. Bé ngày xưa thế nào?',
      'Mình chia buồn nhé. Đâu phải “chỉ là con vật”, đó là người nhà mà. Bé ở với bạn bao lâu rồi?',
    ],
    [
      words(
        `${CLOSE}${MINE} (?:\\p{L}+ ){0,3}(?:mất|qua đời|ra đi|không còn)(?! việc| ngủ| ví| điện)|đám tang|đưa tang|giỗ đầu|tang lễ`,
      ),
      'Mình chia buồn cùng bạn. Không có câu nào là đủ, nên mình cứ ngồi đây với bạn một lúc. Người ấy là người thế nào?',
      'Thương bạn quá. Khoảng trống đó chẳng ai lấp được. Điều gì bạn hay nhớ tới nhất?',
    ],
    [
      words(
        `${CLOSE}${MINE} (?:\\p{L}+ ){0,4}(?:bệnh viện|nhập viện|nằm viện|cấp cứu|ung thư|ốm|bệnh|mổ|phẫu thuật|đột quỵ|tai biến|bị ngã|ngã)|chẩn đoán`,
      ),
      'Lo như vậy thì cả ngày chẳng yên. Bác sĩ nói sao?',
      'Mong mọi chuyện sớm ổn. Lúc chờ đợi là nặng nhất. Có ai đỡ đần bạn không?',
    ],
    [
      words(
        'chia tay|ly hôn|ly thân|bị (?:đá|phản bội|cắm sừng)|ngoại tình|(?:anh ấy|cô ấy|người yêu) (?:\\p{L}+ )?(?:bỏ|rời)(?: đi)?',
      ),
      'Thương bạn. Dù có đoán trước thì vẫn như hụt chân. Giờ bạn thấy thế nào?',
      'Đau thật, mà lại không có đường tắt. Bạn đã kể với ai chưa?',
    ],
    [
      words(
        '(?:bị )?(?:đuổi việc|sa thải|cho nghỉ việc)|mất việc|(?:không|chẳng|chưa) (?:được nhận|trúng tuyển|được chọn)|bị (?:từ chối|loại)',
      ),
      'Nhói thật, nhưng nó không nói hết về bạn đâu, dù hôm nay thấy vậy. Họ bảo bạn thế nào?',
      'Bạn đã mong khác mà. Giờ bạn cần gì trước, một kế hoạch hay một người nghe than?',
    ],
    [
      words('(?:thi )?(?:trượt|rớt)|thi hỏng|thất bại|(?:không|chẳng) (?:đỗ|đậu|qua)'),
      'Ôi, công sức bao nhiêu. Có được thi lại không?',
      'Đắng thật. Phần nào khó nhất?',
    ],
    [
      words(
        'cãi nhau|cãi vã|to tiếng|bị (?:mắng|quát|la|chửi)|(?:mắng|quát) (?:mình|tôi|tớ|em)|nói dối (?:mình|tôi|tớ|em)|giận nhau|không nói chuyện với nhau',
      ),
      'Chuyện như vậy ở lại trong người cả ngày. Bắt đầu từ đâu thế?',
      'Khó chịu thật. Điều bạn muốn họ hiểu nhất là gì?',
    ],
    [
      words('tai nạn|(?:bị )?ngã (?:xe|cầu thang)|gãy (?:tay|chân)|trật (?:chân|khớp)|va xe|đụng xe|bị bỏng'),
      'Trời! Bạn có sao không?',
      'Chắc bạn hoảng lắm. Có ai chăm cho bạn không?',
    ],
    [
      words(
        'bị (?:trộm|cướp|móc túi|giật)|(?:mất|làm mất|đánh rơi) (?:ví|điện thoại|chìa khóa|hộ chiếu|túi|nhẫn|xe)|(?:điện thoại|laptop|máy tính|xe|tủ lạnh|máy giặt|máy in|điều hòa) (?:\\p{L}+ )?(?:hỏng|hư|vỡ|chết máy)',
      ),
      'Ôi, sao lại đúng thứ đó. Có cứu được gì không?',
      'Đúng là chẳng ai cần chuyện này. Giờ thì sao nữa?',
    ],
    [
      words(
        '(?:ngày|hôm nay|tuần|đêm|tối|sáng|tháng) (?:\\p{L}+ )?(?:tồi tệ|tệ|xui|đen đủi|kinh khủng|khủng khiếp|chẳng ra gì)',
      ),
      'Vậy ngồi xuống đã, đoạn đó qua rồi. Cái gì hỏng đầu tiên?',
      'Có những ngày như vậy. Lúc nào là nặng nhất?',
    ],
    [
      words('(?:không|chẳng|khó) (?:\\p{L}+ )?ngủ(?: được)?|mất ngủ|trằn trọc|thức trắng'),
      'Không ngủ được thì ý nghĩ nào cũng to gấp đôi. Trong đầu bạn cứ quay mãi chuyện gì?',
      'Đêm thế thì dài lắm. Một chuyện làm bạn thức, hay tất cả cùng lúc?',
    ],
    [
      words(
        'hết tiền|(?:không|chẳng) (?:có tiền|đủ tiền|trả nổi)|nợ(?: nần)?|cháy túi|tăng tiền nhà|tiền nhà',
      ),
      'Chuyện tiền bạc hay ngồi vào cả bàn ăn. Có việc gì phải xong trong tuần này không?',
      'Nó đè lên mọi thứ khác. Khoản nào gấp nhất?',
    ],
    [
      words(
        'bị (?:hủy|bỏ rơi|cho leo cây|phớt lờ|bơ)|hủy (?:hẹn|kèo|phút chót)|quên (?:\\p{L}+ )?sinh nhật (?:mình|tôi|tớ|em)|(?:không|chẳng) (?:ai )?(?:rủ|mời) (?:mình|tôi|tớ|em)|xem mà không trả lời',
      ),
      'Chạnh lòng thật. Mong chờ mãi, rồi lại vậy. Họ có nói vì sao không?',
      'Bạn xứng đáng được đối xử tốt hơn. Lúc đầu bạn mong nhất điều gì?',
    ],
  ],
  joys: [
    [
      words(
        '(?:được|đã) nhận(?: vào làm| việc| rồi)?|(?:có|xin được|tìm được|kiếm được) việc(?: mới| rồi)?|trúng tuyển|thăng chức|tăng lương|ký được hợp đồng',
      ),
      'Được rồi! Chúc mừng bạn! Nghe tin xong, việc đầu tiên bạn làm là gì?',
      'Họ biết nhìn người đấy. Khi nào bắt đầu vậy?',
    ],
    [
      words('(?:thi )?(?:đỗ|đậu)(?: rồi)?|tốt nghiệp|(?:có|lấy được) bằng(?: lái)?|qua môn'),
      'Đỗ rồi! Bao nhiêu buổi tối giờ đã được đền. Ai biết tin rồi?',
      'Chúc mừng! Đầu nhẹ rồi, việc đầu tiên bạn muốn làm là gì?',
    ],
    [
      words('cầu hôn|đính hôn|đám cưới|(?:sắp|sẽ) (?:cưới|kết hôn|lấy (?:vợ|chồng))|ăn hỏi'),
      'Tin vui quá, chúc mừng! Chuyện diễn ra thế nào vậy?',
      'Ôi, thích thật! Bạn mong nhất điều gì?',
    ],
    [
      words(
        'có (?:thai|bầu|em bé)|mang thai|(?:em bé|cháu) (?:\\p{L}+ )?(?:chào đời|ra đời)|sinh em bé|lên chức (?:cô|dì|chú|bác|ông|bà)',
      ),
      'Thêm một con người mới! Chúc mừng! Cả nhà khỏe chứ?',
      'Ôi, tin lớn! Bạn biết tin thế nào?',
    ],
    [
      words('(?:mua|thuê|tìm) (?:được )?(?:nhà|căn hộ|phòng)(?: mới| rồi)?|nhận (?:chìa khóa|nhà)'),
      'Cửa của riêng mình, chìa khóa của riêng mình! Thứ gì được mang vào đầu tiên?',
      'Chúc mừng! Điều gì làm bạn nghĩ: đúng là chỗ này?',
    ],
    [
      words(`(?:nhận nuôi|mới nuôi|đón|mới có|sắp có) (?:\\p{L}+ )?${PET}`),
      'Ôi, thích quá! Bé tên gì vậy?',
      'Thành viên mới! Giờ trong nhà ai làm chủ?',
    ],
    [
      words(
        '(?:hôm nay|nay|mai) (?:là )?sinh nhật(?: (?:của )?(?:mình|tôi|tớ|em))?|sinh nhật (?:mình|tôi|tớ|em)',
      ),
      'Chúc mừng sinh nhật! Mong là đã có người lo bánh. Bạn mừng thế nào?',
      'Tuổi mới thật vui nhé! Với bạn, một sinh nhật vui là thế nào?',
    ],
    [
      words(
        '(?:đặt|mua|săn) (?:được )?(?:vé|phòng|khách sạn|tour)|(?:được|bắt đầu|sắp) nghỉ(?: phép| lễ| hè| tết)|đang (?:đi )?nghỉ',
      ),
      'Cái này đáng đếm ngược đấy! Bạn mong nhất điều gì?',
      'Thích quá! Trong vali của bạn có gì mà không ai đoán ra?',
    ],
    [
      words('(?:thắng|vô địch|hoàn thành|làm được|xong) (?:rồi|xong)?|giải (?:nhất|nhì|ba)|kỷ lục|về đích'),
      'Bạn làm được thật rồi! Giờ nó thành sự thật, cảm giác thế nào?',
      'Đáng nhảy một điệu nhỏ đấy. Đoạn nào vất vả nhất?',
    ],
    [
      words(
        'khỏi (?:bệnh|ốm|rồi)|(?:đỡ|khỏe) (?:\\p{L}+ )?(?:hơn|lại|rồi)|(?:được )?(?:xuất viện|ra viện)|âm tính|kết quả (?:\\p{L}+ )?(?:tốt|ổn)',
      ),
      'Nhẹ cả người! Thở ra một hơi thật dài đi. Bạn sẽ ăn mừng thế nào?',
      'Mừng quá. Ai là người đầu tiên được nghe tin?',
    ],
    [
      words('(?:được |mới )?khen (?:mình|tôi|tớ|em)|được khen|tự hào về (?:mình|tôi|tớ|em)'),
      'Khen đúng quá! Nguyên văn họ nói gì? Mình muốn nghe từng chữ.',
      'Cất câu đó cho ngày mưa nhé. Còn bạn tự hào nhất về phần nào?',
    ],
  ],
  gentle: [
    'Ừ. Muốn kể thêm thì cứ kể, mình không vội.',
    'Những điều như vậy ở lại lâu lắm. Bạn hay nhớ nhất điều gì?',
    'Mình ở đây, và bạn không cần kể cho gọn gàng đâu.',
    'Điều gì có thể làm tối nay nhẹ hơn một chút?',
    'Dạo này có ai ở bên bạn không?',
    'Cảm ơn bạn đã kể cho mình.',
    'Cứ từ từ thôi. Lúc nó ùa về, điều gì giúp được bạn?',
  ],
  bright: [
    'Bảo sao bạn cười. Ai sẽ được nghe tiếp theo?',
    'Càng kể càng hay. Còn gì nữa?',
    'Mình cũng vui lây. Lúc đó bạn nghĩ gì đầu tiên?',
    'Cứ tận hưởng đi, lúc thế này hiếm lắm. Bạn định ăn mừng thế nào?',
  ],
  cheers: ['Trước hết là chúc mừng bạn!', 'Ôi, vui quá!', 'Mà tin đó tuyệt thật đấy.'],
  moments: [
    [
      words('cháy|khê|làm đổ|làm rơi|quên|nhầm|lỡ (?:xe|tàu|chuyến|tay)|ngủ quên|dậy muộn'),
      'Ai giỏi mấy cũng có lúc vậy. Có cứu được không?',
      'Chào mừng đến câu lạc bộ. Có ai thấy không?',
    ],
    [
      words('sinh nhật|tròn \\d\\d|quà|tặng'),
      'Cái này đáng để nghĩ đấy! Điều gì hay làm người ấy cười?',
      'Món quà hay nhất là món cho thấy mình đã lắng nghe. Gần đây người ấy có nhắc tới gì không?',
    ],
    [
      words(
        '(?<it>lasagna|pizza|mì ý|mì|phở|bún (?:chả|bò|riêu|đậu)|bánh (?:mì|xèo|cuốn|chưng|kem|bao|flan|quy)|cơm (?:tấm|rang|chiên)|canh chua|cá kho|thịt kho|nem|chả giò|gỏi cuốn|lẩu|cháo|xôi|trứng (?:rán|chiên)|súp|cà ri|sushi|hủ tiếu|taco|sô cô la|khoai tây chiên)',
      ),
      '{it} à! Chọn hay đấy. Ai được ăn vậy?',
      '{it}, mùi thơm bay tới tận đây. Bạn nấu theo công thức nhà, hay theo cảm giác?',
    ],
    [
      words('nấu(?: ăn)?|ăn|bữa (?:sáng|trưa|tối)|bếp|công thức|đói|món'),
      'Bữa ăn kể nhiều về một ngày lắm. Trên bàn có gì?',
      'Mình cũng thấy đói rồi. Món nào bạn nhắm mắt cũng nấu được?',
    ],
    [
      words('(?<it>cà phê|trà(?: sữa| đá)?|espresso|bạc xỉu)|quán nước'),
      'Một ly ngon cứu được nửa ngày. Bạn thích uống thế nào?',
      'Để tỉnh, hay để có mấy phút yên tĩnh quanh nó?',
    ],
    [
      words('(?:sang|ghé|qua|đến|về) (?:\\p{L}+ )?(?:chơi|thăm)|khách|ngủ lại'),
      'Nhà đông vui rồi! Bạn định làm gì cùng họ?',
      'Có khách, căn nhà nghe cũng khác. Bạn thích lúc họ đến, hay lúc họ về hơn?',
    ],
    [
      words(
        'ngày đầu(?: tiên)?|bắt đầu (?:\\p{L}+ )?(?:từ|thứ|tuần|ngày|làm|học)|(?:thứ (?:hai|ba|tư|năm|sáu)|tuần sau) (?:\\p{L}+ )?bắt đầu|(?:việc|trường|công ty|chỗ làm) mới',
      ),
      'Ngày đầu có kiểu hồi hộp riêng. Bạn đã biết gì về nó rồi?',
      'Một khởi đầu mới! Ngày đầu thế nào thì bạn gọi là ổn?',
    ],
    [
      words('sếp|(?:chị|anh|cô|chú|ông|bà) chủ|quản lý|trưởng phòng|chủ (?:quán|tiệm|cửa hàng)|giám đốc'),
      'Sếp là một nửa của công việc. Hai người với nhau thế nào?',
      'Rồi sẽ đọc được họ như đọc thời tiết. Ngày vui thì họ thế nào?',
    ],
    [
      words('đồng nghiệp|nhóm|đội'),
      'Đi làm rốt cuộc là vì con người. Ở đó bạn quý ai?',
      'Đồng nghiệp là gia đình mình không chọn. Có ai làm bạn cười không?',
    ],
    [
      words(
        'họp|email|báo cáo|thuyết trình|văn phòng|công việc|đi làm|làm việc|ca (?:sáng|tối|đêm)|tăng ca|deadline',
      ),
      'Chuyện công việc nhỉ. Nói thật, phần nào bạn thích?',
      'Có ngày việc nó làm mình chứ không phải mình làm việc. Hôm nay bạn phải làm gì?',
    ],
    [
      words('học|đại học|luận văn|bài tập|giảng viên|lớp|khóa học|trường|ôn thi'),
      'Điều gì đưa bạn đến với môn đó?',
      'Học chiếm nhiều chỗ trong đầu lắm. Phần nào vào đầu bạn dễ nhất?',
    ],
    [
      words(
        'chuyển nhà|dọn (?:đến|vào|ra)|phòng trọ|căn hộ|(?:sống|ở) (?:với|cùng|chung|một mình)|phòng (?:mình|tôi)|nhà (?:mình|tôi)',
      ),
      'Có khách tới, bạn sẽ chỉ cho xem cái gì trước?',
      'Một chỗ ở cần thời gian để quen mình. Từ khi nào bạn thấy đó là nhà?',
    ],
    [
      words('vườn|trồng(?: cây| rau| hoa)?|cây(?: cảnh)?|hoa|ban công|cà chua'),
      'Bây giờ cây nào tươi tốt nhất?',
      'Mình phục những người giữ được cho cây cối sống. Bạn có nói chuyện với chúng không?',
    ],
    [
      words('mưa|nắng|bão|âm u|thời tiết|sương mù|trời (?:nóng|lạnh|đẹp|xấu|rét)|gió|ngập'),
      'Đó là kiểu trời bạn thích, hay bạn chỉ chịu đựng thôi?',
      'Ở chỗ bạn, trời thế này người ta hay làm gì?',
    ],
    [
      words('ca nhạc|bài hát|nhạc|album|ban nhạc|ghi-ta|guitar|piano|violin|hát|trống|concert'),
      'Âm nhạc! Dạo này bạn nghe đi nghe lại gì?',
      'Có những âm thanh ở lại nhiều năm. Bạn đến với nó thế nào?',
    ],
    [
      words('phim|tập (?:mới|cuối)|netflix|rạp|anime|xem'),
      'Bạn có muốn xem lại lần nữa không?',
      'Đừng kể đoạn kết nhé, nhưng: nó có làm bạn thức khuya hơn dự định không?',
    ],
    [
      words('sách|truyện|tiểu thuyết|đọc|thư viện|hiệu sách|nhà sách|tác giả'),
      'Sách là bạn đồng hành tốt. Bạn hay mê kiểu chuyện nào?',
      'Bạn có đọc trang cuối trước không? Mình không mách ai đâu.',
    ],
    [
      words('game|trò chơi|chơi (?:cờ|bài)|cờ|xếp hình|liên quân'),
      'Bạn chơi để thắng, hay để vui cùng mọi người?',
      '“Thêm một ván nữa thôi”, rồi ba giờ sáng. Cái gì cuốn bạn thế?',
    ],
    [
      words(
        'gym|chạy(?: bộ)?|yoga|bơi|đá bóng|bóng đá|cầu lông|quần vợt|tennis|đạp xe|leo núi|tập(?: luyện)?|thể thao',
      ),
      'Xong rồi bạn thấy mình như người hùng, hay như tấm thảm?',
      'Nể thật! Bạn tập cho người, hay cho cái đầu?',
    ],
    [
      words('đi (?:bộ|dạo)|công viên|rừng|bãi biển|biển|hồ|sông|núi|ra ngoài'),
      'Nghe như cái đầu được thay không khí. Bạn có chỗ nào ruột không?',
      'Trên đường, bạn để ý thấy gì mà người khác cứ đi ngang qua?',
    ],
    [
      /(?<!\p{L})(?:[Dd]u lịch|chuyến (?:đi|bay)|máy bay|nước ngoài|kỳ nghỉ|nghỉ mát|phượt|(?:đi|bay|tới|sang) (?:chơi )?\p{Lu}\p{L}+)(?!\p{L})/u,
      'Chuyến đi bắt đầu từ lúc mình nghĩ tới nó. Điều gì ở đó kéo bạn đi?',
      'Có thứ gì lần nào bạn cũng mang mà chẳng bao giờ dùng?',
    ],
    [
      words(PET),
      'Trong nhà ai mới thật sự là chủ, bạn hay bé?',
      'Con vật nào cũng có ý kiến riêng. Muốn gì thì bé làm thế nào?',
    ],
    [
      words('con (?:trai|gái|mình|tôi)|các con|bọn trẻ|em bé|cháu|sinh đôi'),
      'Có trẻ con thì nhà chẳng bao giờ ngủ. Dạo này chúng mê gì?',
      'Gần đây chúng làm bạn cười chuyện gì?',
    ],
    [
      words('chị(?: gái| họ)?|anh(?: trai| họ)?|em (?:gái|trai|họ)|anh chị em'),
      'Hai người giống nhau, hay ngược hẳn?',
      'Chẳng ai biết bạn lâu đến thế. Hai người có hay gặp nhau không?',
    ],
    [
      words('mẹ|má|bố|ba (?:mình|tôi|mẹ)|bố mẹ|ba mẹ|ông (?:nội|ngoại|bà)|bà (?:nội|ngoại)|gia đình'),
      'Gia đình là một câu chuyện dài. Bạn giống nhà mình ở điểm nào?',
      'Trong bữa cơm nhà bạn, mọi người hay nói chuyện gì?',
    ],
    [
      words('bạn (?:thân|bè|cùng phòng|học|mình|tôi)|hàng xóm|nhỏ bạn|thằng bạn|đứa bạn'),
      'Hồi đó hai người quen nhau thế nào?',
      'Ở cạnh nhau thì hai người hay làm gì?',
    ],
    [
      words('mua(?: sắm)?|đặt hàng|giảm giá|chốt đơn|(?:giày|điện thoại|áo|xe|laptop|váy|túi) mới'),
      'Có kế hoạch đàng hoàng, hay nó tự nhảy vào giỏ?',
      'Đồ mới thì phải khoe chứ. Bạn thích nó ở điểm nào?',
    ],
    [
      words('dọn(?: dẹp| nhà)?|giặt(?: đồ)?|rửa bát|rửa chén|ủi đồ|là quần áo|quét nhà|lau nhà|việc nhà'),
      'Phải có người làm anh hùng chứ. Danh sách còn gì nữa?',
      'Bạn vừa làm vừa nghe nhạc, hay nghiến răng mà làm?',
    ],
    [
      words('vẽ|đan(?: len)?|may|khâu|chụp ảnh|chụp hình|thủ công|viết|gốm'),
      'Tự tay làm ra một thứ, mình thích lắm. Bạn đang làm gì vậy?',
      'Bạn có cho người khác xem không, hay chỉ giữ cho mình?',
    ],
    [
      words('xe buýt|tàu(?: điện)?|kẹt xe|tắc đường|lái xe|grab|trễ|muộn|đỗ xe|bến xe'),
      'Bạn đi đường mất bao lâu?',
      'Trên đường, người ta hiện ra đúng như họ là. Hôm nay bạn thấy gì?',
    ],
    [
      words('nha sĩ|bác sĩ|khám(?: bệnh| răng| sức khỏe)?|lịch hẹn|phòng khám'),
      'Chẳng ai thích, mà xong thì ai cũng mừng. Sắp đi, hay bạn đi rồi?',
      'Bạn hồi hộp, hay chỉ chán lúc ngồi chờ?',
    ],
    [
      words('tiệc|liên hoan|nhậu|họp lớp|tụ tập|ăn cưới|party'),
      'Có những ai vậy?',
      'Bạn thuộc hội ở giữa sàn, hay hội nói chuyện lâu trong bếp?',
    ],
    [
      words('cuối tuần|ngày nghỉ|được nghỉ|thứ bảy|chủ nhật'),
      'Với bạn, một ngày nghỉ hay là thế nào?',
      'Có kế hoạch, hay oanh liệt không có gì?',
    ],
    [
      words('mơ(?: thấy)?|giấc mơ|ác mộng'),
      'Giấc mơ là một nơi kỳ lạ. Bạn còn nhớ lại gì từ đó?',
      'Tỉnh dậy, bạn nghĩ gì đầu tiên?',
    ],
  ],
  deepen: [
    'Kể thêm một chút đi, mình muốn hình dung cho đúng.',
    'Chuyện đó bắt đầu thế nào vậy?',
    'Kể tiếp đi, mình thích hướng này.',
    'Còn bạn thì thấy thế nào?',
    'Điều này giờ mình mới biết. Mình còn nên biết gì nữa?',
    'Thật à? Rồi sao nữa?',
    'Chắc chắn đằng sau có một câu chuyện.',
    'Giờ thì mình tò mò rồi đấy.',
    'Mình hình dung được một nửa rồi. Trong đó còn gì nữa?',
    'Mình nghe đây.',
    'Đó là tin vui hay tin buồn vậy?',
    'Sao tự nhiên bạn nhớ tới chuyện đó?',
  ],
  aside:
    /(?:^|[.!,] )(?:à mà|mà này|nhân tiện|tiện thể|à này|thôi,? (?:chuyện|nói) khác|nói chuyện khác|chuyện khác|đổi chủ đề|btw|dù sao thì|thôi thì)(?!\p{L})/iu,
};
