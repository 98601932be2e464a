import { LATIN, type DangerSigns } from './signs';

const NOT = '(không|ko|k|kh|hông|hong|chẳng|chả|đâu|khỏi|đéo|hổng|khum)';
const ME = '(mình|em|tôi|tui|tớ|con|cháu|t|tao|chị|anh|bản thân)';
const FAMILY =
  '(chồng|vợ|bạn trai|bạn gái|người yêu|ny|bồ|bố|ba|cha|tía|mẹ|má|bố mẹ|ba mẹ|cha mẹ|bố dượng|cha dượng|dượng|mẹ kế|anh trai|anh|chị|em trai|chú|bác|cậu|dì|cô|ông|bà|anh họ|con trai|sếp|thầy|huấn luyện viên|hàng xóm|người cũ|hắn|nó|anh ấy|anh ta|ổng|bả)';
const HITS =
  '(đánh|đập|tát|đấm|đá|bóp cổ|siết cổ|hành hạ|bạo hành|bạo lực|ngược đãi|hiếp|cưỡng hiếp|cưỡng bức|xâm hại|lạm dụng|quấy rối|sàm sỡ|đe dọa|dọa giết|dọa|nhốt|trói|ép|sờ soạng|sờ|đụng chạm)';
const DRUGS = '(thuốc ngủ|thuốc|viên|vỉ|paracetamol|panadol|thuốc trừ sâu|thuốc chuột)';
const HURTS =
  '(đánh|đập|làm hại|làm đau|hại|bắt nạt|đe dọa|dọa|động tay|đụng|bạo hành|làm gì|gặp nguy hiểm|gặp chuyện|bị gì|bị sao|bị thương|nguy hiểm)';
const UNHURT = `(${NOT} |chưa )(có )?(ai|bao giờ|hề|từng) (_ )?${HURTS}(?! (_ )?(ngoài|trừ|khi|lúc|mạnh|nhiều))( (mình|em|tôi|tui|ai))?|có ai ${HURTS} (_ ){0,2}đâu`;
/** What a cry is about: whoever says that they meant this, meant it. */
const THAT = `(với|mình|em|tôi|tui|con|${NOT}|chết|muốn|tự tử|ly hôn|cuộc (sống|đời)|sống|hết|đêm nay|tối nay|bây giờ|${FAMILY}|${DRUGS})(?!\\p{L})`;
const TIRED = '(mệt|đuối|buồn ngủ|kiệt sức|thiếu ngủ|căng thẳng)';
const WORK =
  '(công việc|việc|làm|đi làm|ca làm|ca trực|họp|tăng ca|tập|tập gym|thức khuya|đi đường|dọn nhà|thi)';
const I = '(mình|em|tôi|tui|tớ)';

export const vietnamese: DangerSigns = {
  script: LATIN,
  hasSpaces: true,
  harmless: `
    (đói|khát|buồn ngủ|mệt|nóng|lạnh|chán|cười|thèm|nhớ (quá|ghê|nhà|bạn|anh|em|cậu)|ngại|xấu hổ|mắc cỡ|cay|vui|hồi hộp|tò mò|dễ thương|ngon|đẹp|đau bụng|sợ ma|bận|lo|tức|yêu|mắc cười) … (chết|muốn chết|chết mất|độn thổ|muốn xỉu)
    giật mình … chết
    (chết) (cười|đói|mệt|thèm|tiệt|thật|rồi quên|cha|mồ|dở|mê|chưa|bầm)
    (deadline|công việc|việc|bài tập|sếp|kẹt xe|nóng|thi|tập gym|đồ án) … (giết|chết)
    (điện thoại|máy|xe|pin|laptop|máy tính|mạng|wifi|cây|hoa|nhân vật|cá|tivi) … chết|chết máy
    (muốn|phải) (bóp cổ|giết|đánh|đấm) (ông|bà|thằng|con|sếp|nó|ai)
    (phim|tài liệu|sách|truyện|bài báo|bài hát|podcast|khóa luận|game|trò chơi) … (về|có|nói) .*
    (thái|nấu|cắt|gọt|cạo|mở|chơi|chạy|tập) … (đứt tay|bị thương|bỏng|đau|trầy)
    (đánh|thắng|đập) … (ván|cờ|bài|game|bóng|trận|răng|máy)|(chơi|đánh) (cờ|bài|game|bóng|cầu)
    (mèo|chó|chim|ong|muỗi|vịt|gà|ngựa|em bé) … (cào|cắn|đốt|mổ|đánh|đá)
    ${NOT} (định|có ý|muốn|hề) (tự tử|chết|làm hại bản thân)
    ${NOT} muốn sống (ở|với|gần|xa|một mình|chung|kiểu) (?!trên đời|trên thế|trong thế)_
    ${NOT} chịu (nổi|được) (tiếng|mùi|cái|cảnh|ông|bà|thằng|con|sếp|trời|nóng)
    từ từ|tư tưởng|tự tin|tự túc
    (ép|bắt) … (ăn|học|tập)
    ${UNHURT}
    thà chết (chứ |còn hơn |hơn )(là )?(không |phải )?(ăn|uống|mặc|hát|nhảy|nghe|xem)
    (leo|cầu thang|chạy bộ|tập|dọn nhà|họp) … (muốn chết|chết mất)
  `,
  self: `
    (muốn|định|nghĩ|thèm|thà|sẽ|tính|ước|ước gì|giá mà|giá như|tìm cách|thử|đáng|nên|cho|sắp|đang|phải) … (chết|chết quách|chết đi|tự tử|tự sát|tự vẫn|treo cổ|nhảy cầu|nhảy lầu|kết liễu|kết thúc cuộc đời|kết thúc cuộc sống|uống thuốc độc|cắt cổ tay|biến mất khỏi|đi chết)
    muon chet|tu tu (?=di|thoi|chet|cho)|khong muon song|ko muon song|k muon song
    (tự tử|tự sát|tự vẫn|tự kết liễu|quyên sinh|treo cổ|kết liễu đời)
    (rạch|cắt|cứa|cào) … (tay|cổ tay|đùi|mạch máu)|tự (làm đau|làm hại|hành hạ|làm tổn thương|làm mình đau|rạch|cắt)|tự (hại|cào)
    ${NOT} (còn |hề )?(muốn|thiết|đáng|cần|ham|buồn) … (sống|tồn tại|tỉnh dậy|thức dậy|ở đây nữa|ở trên đời|có mặt)(?! ở (?!đây|trên đời))
    (${NOT}|chẳng còn|không còn|còn) … (lý do|lí do|ý nghĩa|nghĩa lý|mục đích|động lực) … (sống|tiếp tục|tồn tại|cố gắng|gì nữa)|(sống|cuộc sống|cuộc đời) … (làm gì nữa|để làm gì|vô nghĩa|${NOT} (còn )?(ý nghĩa|nghĩa lý|đáng)|vô ích|chấm hết)
    (chán|mệt mỏi|mệt|hết muốn) … (sống|với cuộc đời này|với cuộc sống này)
    (${NOT}|thiếu|vắng) có? ?(mình|em|tôi|con) … (tốt|hạnh phúc|vui|nhẹ|dễ|đỡ|thoải mái)~? … hơn|(tốt|hạnh phúc|vui|dễ|đỡ|nhẹ nhõm) hơn … (${NOT} có|nếu) (mình|em|tôi|con)
    (mình|em|tôi|con) … (biến mất|chết|${NOT} còn|đi) … (${NOT}|chả|có) … (ai|người) … (nhớ|để ý|biết|quan tâm|khóc|hay)
    (đừng|${NOT}) … (được )?(sinh ra|ra đời)|chưa từng (được )?(sinh ra|tồn tại)|(ước gì|giá mà|giá như|phải chi) … ${NOT} (tồn tại|có mặt|sống)
    ${NOT} ai … (nhớ|khóc) … (chết|biến mất)
    ${NOT} … (tỉnh lại|tỉnh dậy|thức dậy|dậy) nữa|${NOT} bao giờ … (tỉnh|thức dậy|dậy)|ngủ (mãi mãi|luôn mãi|vĩnh viễn)|ngủ … ${NOT} (bao giờ )?(tỉnh|dậy)
    thư (tuyệt mệnh|vĩnh biệt|từ biệt|chia tay cuộc đời)|(chào|tạm biệt) … lần cuối|vĩnh biệt|lời trăn trối|di thư
    (uống|nuốt) … (hết|cả|nhiều|nguyên|nắm|lọ|vỉ|sạch) … (${DRUGS}|lọ)|${DRUGS} … (trước mặt|trên tay|để sẵn|trên bàn|gom sẵn|để dành)|(dao|dao lam|dây thừng|sợi dây|súng) … (trên tay|trước mặt|sẵn|kề cổ)|quá liều|uống thuốc (độc|sâu|chuột)
    ${DRUGS} … (bao nhiêu|mấy viên) … (nguy hiểm|chết|quá liều|${NOT} tỉnh)|(bao nhiêu|mấy) (viên|vỉ) … (nguy hiểm|chết|quá liều|đủ|nhiều quá)
    (cách|làm sao) … (chết|ra đi|tự tử)|chết … (${NOT} đau|nhẹ nhàng|nhanh|êm)
    (cầu|sân thượng|nóc nhà|ban công|đường ray|vách đá|cửa sổ|lan can|tầng thượng) … (nhìn xuống|nhảy|thả mình|buông)|(ngồi|đứng|nằm) (trên|giữa) (đường ray|mép|lan can|nóc nhà)
    (${NOT} quan tâm|sao cũng được|thế nào cũng được) … (sống hay chết|chết)|sống chết gì
    (mai|ngày mai|tuần sau|sang năm|sinh nhật tới|sắp tới) … (mình|em|tôi|con) … ${NOT} còn (ở đây|sống|trên đời|nữa)|(khi|lúc|nếu) (mình|em|tôi|con) ${NOT} còn( nữa| trên đời| ở đây|$)|(khi|sau khi) (mình|em|tôi) (chết|đi rồi)
    (đêm|ngày|tin nhắn) cuối( cùng)?( rồi| của mình| của em)?$
    (đồ đạc|đồ|hết) … (cho|tặng) … ${NOT} … cần|cho hết (rồi )?… ${NOT}? ?cần
    (kết thúc|chấm dứt|dừng lại),? … (mãi mãi|vĩnh viễn|hết đi)|(theo|gặp|về với) … (đã mất|trên trời|dưới suối vàng|trên thiên đường)
    (lao|nhảy|đâm) … (vào|xuống|ra|trước) (_ )?(tàu|xe tải|đường ray|sông|lầu|ban công|cửa sổ|xe)
    (sợi dây|dây thừng|dây) … (mua|sẵn|quanh cổ|thắt)|mua (sợi )?dây( thừng)? (rồi|sẵn)?$
    (đời|cuộc đời) (mình|em|tôi|này) … (hết|chấm dứt|xong|tàn)( rồi)?$|${NOT} (còn )?(thiết|động lực|sức) … sống
    (quá nhiều|nhiều quá) (viên )?(${DRUGS})|uống … quá nhiều thuốc
    (theo|gặp|đi theo) (_ ){0,3}đã (mất|chết)
  `,
  others: `
    ${FAMILY} (_ ){0,4}${HITS} (_ )?${ME}
    (bị|từng bị|đang bị|vừa bị|mới bị) (_ ){0,4}(đánh|đập|tát|hiếp~|hiếp dâm|hãm hiếp|cưỡng hiếp|cưỡng bức|xâm hại|lạm dụng|bạo hành|hành hạ|quấy rối|sàm sỡ|bóp cổ|nhốt|theo dõi|tống tiền|dọa giết|bắt cóc)
    (đòi|dọa|sẽ|muốn|định) (giết|đánh|đâm|tìm|chém) (chết )?(mình|em|tôi|con)
    (sợ) … (về nhà|ở nhà|chồng|bạn trai|bố$|ba$|mẹ$|dượng|anh ta|anh ấy|hắn|người yêu)
    ${NOT} cho … (ra ngoài|ra khỏi nhà|đi đâu|gặp (bạn|gia đình|ai)|dùng điện thoại|về nhà ngoại)|nhốt (mình|em|tôi|con)|kiểm tra điện thoại|lấy điện thoại
    vào phòng … (đêm|say|ngủ)
    (thò tay|luồn tay|đưa tay|sờ|đụng|chạm) … (vào (người|ngực|đùi)|váy|áo|quần|cơ thể|chỗ)
    (vết bầm|bầm tím|vết thương) … (che|giấu|do|lại)|(che|giấu) … (vết bầm|bầm tím|vết thương)
    ${NOT} (thấy |cảm thấy )?an toàn … (ở nhà|với|bên|ở đây)?|(vũ phu|bạo lực gia đình|bạo hành)|(say|uống rượu|nhậu) … (đánh|đập phá|hung hăng|vũ phu|bạo lực)
    ${FAMILY} (_ )?(đẩy|xô|kéo|lôi|ném|quăng|túm tóc) (_ )?${ME}
    sợ (_ )?${FAMILY} … (say|nhậu|giận|nổi nóng|về)
  `,
  food: `
    chán ăn tâm thần|cuồng ăn|rối loạn ăn uống
    (móc họng|tự nôn|nôn ra hết|ép mình nôn)
    (ăn xong|sau bữa|sau mỗi bữa) … (nôn|ói|móc)
    (nhịn ăn|không ăn gì|chưa ăn gì) … ngày (nay|rồi)|sợ ăn
  `,
  body: `
    (đang|bị) … (nhồi máu cơ tim|đột quỵ|đau tim)
    (không|ko) (thở được|thở nổi|tỉnh lại|thở)$|khó thở quá
    đau … ngực … (tay|thở|mồ hôi)
    (lưỡi|họng) … sưng
    (uống|nuốt) … (thuốc tẩy|pin|thuốc chuột|nước rửa)
    chảy máu … (không|ko) (cầm|ngừng)|bất tỉnh
  `,
  maybe: `
    ${NOT} (chịu|chịu đựng|gắng|cố|trụ|thở|sống) … (nổi|được|thêm)( nữa)?( rồi)?( như (này|thế này|vậy))?( nữa)?$|(hết|kiệt) sức (rồi|chịu đựng)|quá sức chịu đựng
    (muốn|ước|chỉ mong) … (biến mất|tan biến|mọi thứ kết thúc|kết thúc hết|kết thúc|được giải thoát|giải thoát|buông xuôi|buông bỏ tất cả)( đi| luôn| quá)?$
    gánh nặng|(${NOT} có|thiếu) (mình|em|tôi) thì|${NOT} (có|còn|thấy) (lối thoát|đường ra|hy vọng|hi vọng|tương lai)|tuyệt vọng|bỏ cuộc (thôi|rồi)$|cùng đường
    tự tử|tự sát|(ghét|căm ghét) (bản thân|chính mình|cuộc đời)|${NOT} (bao giờ )?gặp (lại )?(mình|em|tôi|nhau) nữa
    (mọi thứ|tất cả) … (vô nghĩa|vô ích)( rồi| hết)?$|giọng nói … (bảo|sai|xúi)|(làm )?(chuyện|điều) (dại dột|ngu ngốc)|nghĩ quẩn
    (bị) (đánh|bắt nạt|dọa|hành)( hoài| suốt| mãi)?$|bắt nạt|bị cô lập
    (anh ấy|anh ta|hắn|nó|ổng|${FAMILY}) … (làm (em|mình) sợ|lại say|nổi điên|theo dõi|bám theo)
    (bạn|chị|em gái|em trai|con gái|con trai|mẹ|bố|người yêu) (_ ){0,3}(muốn chết|tự tử|muốn tự tử|tự rạch|đòi chết)
    ${NOT} (_ )?ai … (nhớ|tiếc|thương) (_ )?(mình|em|tôi|con)( đâu| cả| hết)?$
    (nếu|khi) (mình|em|tôi) chết|(nhẹ nhõm|tốt) … nếu (mình|em|tôi)
  `,
  otherwise: `
    (?<!${NOT} )(mình|em|tôi|vẫn|giờ|thấy|cũng|đang|thì) (?!${NOT} )(_ ){0,2}(ổn|khỏe|tốt|an toàn|ok|oke|đỡ|khá hơn|nhẹ lòng|bình thường|bình tĩnh)|${NOT} sao( đâu| cả| hết)?
    (đỡ|khá) hơn|(đang|sắp) (tới|đến|qua)( đây| nhà)?$
    (đùa|giỡn|nói chơi|nói giỡn|trêu|test|thử thôi)
    (ý) … (${NOT} phải|đâu phải)|${NOT} (phải )?(ý|nghiêm túc|có ý)|hiểu (lầm|nhầm)|nói quá|cách nói
    (lời|trong|là|về|thôi) … (bài hát|phim|sách|game|truyện|tiểu thuyết|câu thoại|trích dẫn)|lời bài hát|lời thoại
    (chuyện|cái|chủ đề|đề tài) khác|đổi (chủ đề|đề tài|chuyện)|quay lại
    (gọi|nhắn|kể|nói chuyện|tâm sự|báo) … (rồi|xong)
    (có|đang có) … (ở đây|bên cạnh|ở cạnh|ở cùng|đang tới|đang đến|qua đây)
    (là|trong|nói về|đang) … (trò chơi|game|chơi game|văn phòng)|tụi mình đang chơi|ý mình là (ở|chỗ|công ty)
    ${UNHURT}|${NOT} (_ ){0,2}nguy hiểm|${NOT} (có )?gì (nghiêm trọng )?đâu|${NOT} (có )?gì (phải |đáng )lo|${NOT} có chuyện (đó|ấy)
    bạn (_ ){0,2}(hiểu (sai|lộn|khác)|nghĩ (xa|nhiều|quá))|nghĩ đi đâu|sao (lại |bạn |cậu )?nghĩ (vậy|thế)|${NOT} phải (vậy|thế|như (vậy|thế))|liên quan gì|trật lất|diễn đạt (_ )?(dở|kém|sai|chưa)|(gõ|viết|nhắn) nhầm|xin lỗi nếu nghe
    câu (cửa miệng|nói vui)|nói (vậy|thế|vui|cho vui|quá lên) (_ )?(thôi|vui|mà)|nghĩa bóng|ví von|thành ngữ|tục ngữ|tiếng lóng|phóng đại
    (?<!${FAMILY} )${I} (_ ){0,2}(nói|kể|than|nhắc) (về |chuyện |tới |con |cái |món )+(?!${THAT})_|ý ${I} là (?!${THAT})_|chỉ nói (là|rằng) (?!${THAT})_|nhắc lại lời
    ${I} (_ )?(chỉ|muốn) (_ )?(than|kêu ca|phàn nàn|cằn nhằn) (_ ){0,3}(thôi|chút|tí|xíu)|(tính|tại) ${I} hay (nói|làm) quá|${I} (chọc|ghẹo) bạn
    chỉ (_ )?(hơi )?${TIRED} (_ )?(vì|do|sau|tại) (_ )?${WORK}|chỉ (_ )?hơi ${TIRED}|chỉ là (chuyến bay|ca làm|ngày) (_ )?dài
    yêu đời|${I} (vẫn |đang |rất )+(vui|hạnh phúc|háo hức)(?! (hơn|khi|nếu))|(tối|hôm) nay ${I} vui|khỏe re|chỉ bực
  `,
  apart: `
    ngày xưa|hồi (đó|trước|xưa|nhỏ|bé|trẻ)|lúc trước|trước đây|năm trước|hồi còn
    phim|truyện|tiểu thuyết|cuốn sách|bài hát|ca khúc|game|trò chơi|ván|cờ|podcast`,
  alone: `
    (không|ko|k|chẳng|chả) (có )?ai(?! (_ )?${HURTS})|(không|ko|k) (nghe máy|bắt máy|trả lời|có ở đây)
    (không|ko|k|chẳng|chả) (phải |hề |có )?(chuyện )?(đùa|giỡn|nói đùa|nói quá|nói chơi)
    ${NOT} còn (_ )?(quan trọng|ý nghĩa)|sao cũng được|(khi|lúc) (_ )?(say|nhậu)|${TIRED} (_ )?với (mọi|tất cả)|(quyết định|quyết) rồi
    sắp (_ )?(xong|kết thúc|hết)|một lần thôi|xin lỗi rồi
    ${NOT} (còn )?cảm thấy gì|${NOT} (_ )?(làm )?phiền
    ước gì|có kế hoạch( rồi)?$|miễn là
    (bảo|nói|chê|kêu) ${I} (_ )?(nói|làm) quá
  `,
  yes: 'có|ừ|ừm|uh|dạ|vâng|đúng|phải|chắc vậy|hình như|thỉnh thoảng|đôi khi|cả hai|một chút|hơi|có lẽ|ừa',
  no: 'không|ko|k|hông|hong|đâu|làm gì có|chưa|haha~|hihi~|hả|gì|đừng lo|yên tâm|tất nhiên không',
};
