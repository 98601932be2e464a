import {
  AGE,
  ALONE,
  beforeAdult,
  behind,
  besideAdult,
  counted,
  gap,
  LATIN,
  numberReader,
  type Signs,
  TEEN,
  unlessAdult,
  YEAR,
} from './signs';

// "Năm" is five, and a year.
const readNumbers = numberReader(
  'một hai ba bốn/tư năm_tuổi sáu bảy tám chín mười mười_một mười_hai mười_ba mười_bốn/mười_tư mười_lăm mười_sáu mười_bảy mười_tám mười_chín',
  { before: '(?:mươi|trăm|linh|lẻ) ', after: '(?!\\p{L}| (?:mươi|trăm|nghìn|ngàn))' },
);

const CHILDREN =
  '(?:trẻ(?: (?:em|con|nhỏ|vị thành niên))?|thiếu (?:niên|nhi|nữ)|học sinh|đứa (?:trẻ|con|bé)|các (?:em|bé)|con)';
const SCHOOL =
  '(?:trường (?:học|tiểu học|trung học|mẫu giáo|mầm non|cấp [123])|tiểu học|trung học|mẫu giáo|mầm non|cấp [123]|lớp (?:[1-9]|1[0-2])|phổ thông)';
/** What somebody is by now, unless it is only the next class. */
const NOW =
  '(?=[^.]{0,150}(?<!\\p{L})(?:nay|giờ|hiện)(?!\\p{L}))(?![^.]{0,150}(?:nay|giờ|hiện) (?:đang )?(?:học|lên|vào) )';
const SHE = '(?:cô|anh|chị|ông|bà)(?: ấy)?';
const OWN = '(?:con (?:trai|gái)|cháu|đứa con|em (?:trai|gái))';

/** Nobody's but their own children's. */
const PARENT = '(?:bố|cha|mẹ|ông|bà|góa (?:vợ|chồng))(?! (?:em|cậu|cô|bé|bạn|mình|tôi|nói|bảo|cho))';

export const vietnamese: Signs = {
  script: LATIN,
  hasSpaces: true,
  read: (text) =>
    readNumbers(text).replace(
      /(?<!\d)2k(\d)(\d?)(?!\d)/g,
      (_all, ten, one) => `sinh 20${one ? ten + one : `0${ten}`}`,
    ),
  past: [
    `(?:mèo|chó|ngựa|vẹt|rùa|xe|thuyền)(?: \\p{L}+){0,3} ${AGE} (?:năm )?tuổi`,
    besideAdult('như (?:một |đứa )?(?:trẻ con|con|đứa trẻ)'),
    `(?:ngôi )?(?:trường nội trú|${SCHOOL}) (?:bỏ hoang|ma ám|cũ)|ngôi trường (?:\\p{L}+ ){0,2}(?:bỏ hoang|ma ám|cũ)`,
    'năm sau (?:khi )?tốt nghiệp|khóa (?:19\\d\\d|200\\d)',
    `năm ${AGE} tuổi(?=[^.]{0,150}(?:nay|giờ|hiện))`,
    `${AGE} năm bên nhau`,
    beforeAdult(`(?:yêu|quen) nhau (?:từ|hồi) ${SCHOOL}`),
    beforeAdult('(?:ngày|hồi|lúc) (?:nhỏ|bé)'),
    `(?:${SCHOOL})(?=[^.]{0,120}(?:gặp lại|tìm lại|tái ngộ))`,
    `từng là (?:1 )?(?:thiếu niên|đứa trẻ|cậu bé|cô bé|thiếu nữ)(?= [^.]{0,150}(?:nay|giờ|hiện|(?:ba|bốn|năm|sáu|3|4|5|6) mươi))`,
    `(?:hồi|thời|năm|ngày) (?:còn )?(?:học )?${SCHOOL}(?:(?: [^.;,]{1,30})?${NOW}| (?:2 người|bạn và))`,
    `(?:tốt nghiệp|học xong|xong) ${SCHOOL}(?=,? (?:thì )?${SHE} (?:sang|đi|ra|làm|lấy|chuyển|lập))|(?:mối tình|người yêu|tình đầu) (?:thời|hồi) ${SCHOOL}`,
    `bạn (?:học|cùng lớp|cùng trường|cùng bàn) (?:cũ|ngày xưa|năm xưa)`,
    `(?:từ |hồi )?(?:thời|hồi|từ hồi|ngày) (?:còn )?(?:đi học|học sinh|nhỏ|bé|${SCHOOL})|học chung trường|họp lớp|tuổi thơ`,
    `(?:tốt nghiệp|học xong|bỏ học) ${SCHOOL}(?= (?:năm|từ))`,
    `gặp (?:vợ|chồng) (?:ở|hồi|tại) ${SCHOOL}`,
  ],
  around: [
    'con của (?:chị|anh|em|bạn|hàng xóm)(?: \\p{L}+)?',
    besideAdult('trường (?:phép thuật|phù thủy)'),
    'học trò của (?:tôi|em|anh|chị)(?:[^.;,]{0,30}bài tập(?: về nhà)?)?',
    besideAdult('mặt (?:búng ra sữa|trẻ con|baby)'),
    'lớp học(?=[^.]{0,40}(?:buổi tối|người đi làm|người lớn))',
    `${AGE} tuổi khi [^.;,]{1,40}${NOW}`,
    `(?:khi|lúc) (?:cháu|em|con|bé) (?:mới |lên |còn )?${AGE} tuổi`,
    `sau ${SCHOOL}(?=[^.]{0,150}(?:gặp lại|tìm lại))|(?:năm|hồi|lúc) ${AGE} tuổi,? (?:tôi|mình|${SHE}) (?:muốn|đã|từng|mơ)`,
    `(?:nhớ|quên) [^.;]{0,24}?${AGE} tuổi|(?:lúc|khi|hồi|năm) ${SHE}(?: mới| lên| còn)? ${AGE} tuổi`,
    `(?:giáo viên|cô giáo|thầy giáo) (?:thể dục|toán|văn|sử|địa|lý|hóa|sinh|nhạc|vẽ|tiếng \\p{L}+) (?:ở |của )?(?:1 )?${SCHOOL}`,
    `(?:cho|kèm|giúp) (?:các )?(?:học sinh|trẻ em|thiếu nhi|thiếu niên)(?: ${SCHOOL})?|(?:nha sĩ|bác sĩ|sách|truyện|đồ chơi|tâm lý|bệnh viện|thời trang) trẻ em`,
    `(?:nấu (?:ăn|bếp|cơm)|quét dọn|bảo vệ|làm vườn) ${gap(3)}${SCHOOL}`,
    behind(
      PARENT,
      `(?:\\d |các )?(?:(?:đứa |cậu |cô |thằng )?con(?: (?:trai|gái))?|bé (?:trai|gái)|em bé)(?: tuổi teen)?(?: ${AGE} tuổi)?(?! này)`,
    ),
    `(?:bố|ba|cha|mẹ|ông|bà|bố mẹ)(?: (?:nuôi|đơn thân|kế))? (?:của|từng) ${gap(5)}(?:bé (?:trai|gái)|em bé|nhóc|${OWN}|${CHILDREN})(?: tuổi teen| ${AGE} tuổi)?`,
    `(?:đưa|đón|chở|gọi|dỗ) (?:các |\\d (?:đứa )?)?(?:con|cháu)(?: (?:trai|gái|nhỏ))? (?:đến|tới|ở|từ|đi|về) (?:${SCHOOL}|trường|học|ngủ)`,
    `${AGE} tuổi ${SHE} (?:bỏ|rời|mất|bắt đầu|học|đi|đã|tưởng|nghĩ|muốn|mơ|ghét) [^.;,]{1,30}${NOW}`,
    `con (?:trai|gái|út|cả) (?:vừa |mới |sắp )?(?:vào|học|lên) ${SCHOOL}(?= mà ${SHE}|, ${SHE})`,
    `(?:cho|với|giúp) (?:các |những |lũ )(?:bé|em|cháu|học sinh|trẻ)(?: (?:nhỏ|em))?`,
    `(?:dạy|huấn luyện|chữa|khám|chăm sóc|nuôi|giúp|viết|quản lý|(?<!bằng xe )đưa đón|nhận nuôi|làm việc|trông(?! như| giống)|điều hành) ${gap(5)}(?:${CHILDREN}|${SCHOOL})`,
    '(?:yêu|thích|quý|muốn có|có) (?:\\d )?(?:trẻ (?:con|em)|con)(?= và| 1 ngày|[,.;]|$)',
    `(?:bố|ba|cha|mẹ|ông|bà) (?:đơn thân )?của ${gap(4)}(?:${OWN}|${CHILDREN})(?: tuổi teen)?`,
    `có (?:1 )?${OWN} ${AGE} tuổi|(?:^|(?<=[,.;] ))${OWN} (?:cô ấy|anh ấy|của cô ấy|của anh ấy|chị ấy) ${AGE} tuổi`,
    `(?:giáo viên|cô giáo|thầy giáo|hiệu trưởng|bác sĩ|y tá|huấn luyện viên|nhân viên|lái xe|bảo vệ|thủ thư|sách|truyện|bệnh viện) (?:(?:dạy|của|cho|ở|trường|1|xã hội|buýt|đưa đón|giúp|đội|tâm lý) )*(?:${SCHOOL}|${CHILDREN}|nhi)`,
    'phố trường học|học sinh (?:rất |đều )?(?:quý|yêu|mến)',
    `(?:từ|từ khi|từ hồi|khi|lúc)(?: năm| lên)? ${AGE} tuổi|năm ${AGE} tuổi(?=[^.;]{0,150}(?:nay|giờ|hiện))`,
    `(?:song sinh|các con|con trai|con gái) (?:của )?(?:cô ấy|cô|anh ấy|anh|chị) ${gap(3)}(?:vào |học )${SCHOOL}`,
    `đến (?:năm )?${AGE} tuổi|năm ở ${gap(2)}${SCHOOL}`,
    `thần tượng tuổi teen|tâm lý trẻ em|con (?:út|cả|đầu)(?: của \\p{L}+)? ${AGE} tuổi`,
    `có \\d ${OWN}, ${AGE}(?: tuổi)? và ${AGE} tuổi|tòa án vị thành niên`,
    `(?:cạnh|gần|đối diện) (?:1 )?${SCHOOL}`,
    'có \\d con (?:gái|trai) tuổi teen|(?:nghiêm khắc|tận tâm|dịu dàng) với (?:các )?học sinh',
    `lớp \\d+ học sinh|khi [^.;,]{1,30} (?:ông|bà|cô|anh|chị)(?: ấy)? ${AGE} tuổi`,
  ],
  minors: [
    unlessAdult(
      '(?:ảnh|lớp trưởng|tập thể) (?:của )?lớp|ảnh lớp|bảng cửu chương|đội (?:bóng )?(?:của )?trường|tan học',
    ),
    '(?:\\d+|sáu|bảy|tám|chín|mười) tháng tuổi|ngày (?:đầu tiên đi học|khai giảng|bế giảng)',
    unlessAdult(
      '(?:để dành|tiết kiệm) tiền (?:ăn sáng|tiêu vặt|lì xì)|chơi (?:búp bê|bắn bi|trốn tìm|đồ hàng)|tập (?:đọc|viết|đếm|buộc dây giày|đạp xe)|(?:bố|mẹ|ba|má) không cho|(?:lỡ|đi|trên) xe (?:buýt|đưa rước) (?:của )?trường|nghỉ hè|m[ụ]n|thần đồng|hội thi học sinh',
    ),
    unlessAdult(
      '(?:kiểm tra|thi|giờ|tiết|bài) (?:toán|văn|sử|địa|thể dục|tập làm văn)(?! (?:cho|của) (?:học viên|sinh viên))|cô giáo (?:chuyển|bắt|mắng|khen|phạt) (?:em|con|tớ|mình)|(?:bé|nhỏ|cao|nhanh|lùn) nhất lớp|giờ ra chơi|(?:vở kịch|văn nghệ) của trường',
    ),
    unlessAdult(
      '(?:bố|mẹ|ba|má) (?:phạt|cấm|tịch thu|mắng) (?:em|con|tớ|mình|điện thoại)|đèn ngủ và (?:tin|sợ)|(?:tin|viết thư cho) ông già noel|quái vật dưới gầm giường|lớn lên (?:con|em|bé|nó|cháu|tớ|mình)? ?(?:muốn|sẽ|thích) làm|trại hè|nhảy bao bố',
    ),
    'bé (?:tập đi|mẫu giáo|mầm non|lớp \\d)|đứa nhỏ|lũ nhóc|(?!lí )\\p{L}+ nhí|sói con|(?:thủ môn|cầu thủ|đội trưởng) (?:đội )?u ?1[0-8]|lên (?:[3-9]|ba|bốn|năm|sáu|bảy|tám|chín)(?=$|[.,;])',
    'rước lễ lần đầu|răng (?:lung lay|sún)|sún răng|bánh phụ|giờ ra chơi|khăn quàng đỏ|sổ liên lạc|học bạ|cô giáo chủ nhiệm|đội viên|tiền tiêu vặt|kiểm tra (?:15 phút|miệng|học kỳ)|thi vào (?:lớp )?\\d+|cặp sách|đồng phục học sinh',
    '(?:mẹ|bố|ba|má)(?: em| con| mình| tớ)? (?:cho(?: phép)?|bảo|không cho|dặn|bắt) (?:con|em|tớ|mình|bé|nói chuyện|chơi|đi|học|về)',
    '(?:học|lên|vào) lớp (?:một|hai|ba|bốn|năm|sáu|bảy|tám|chín|mười)',
    `(?:chưa (?:đầy|tới|đến)|gần|cô ấy|anh ấy|cậu ấy|em ấy) ${TEEN}${ALONE}`,
    `(?:đến|tới|cho đến) khi (?:đủ |tròn )?18|bài tập về nhà`,
    'trẻ (?:em|con)|đứa (?:trẻ|bé)|(?:em|cậu|cô) bé|bé (?:gái|trai)|học sinh|(?:nữ|nam) sinh(?! viên)|lớp (?:[1-9]|1[0-2])[a-h]?|cấp [123]|dậy thì|răng sữa',
    'thiếu (?:niên|nữ|nhi)|vị thành niên|(?<!tập )trung học|tiểu học|mẫu giáo|mầm non|trường học|tuổi teen|1[0-7]t|phổ thông|ghế nhà trường|trăng tròn',
    `(?<!(?<!\\p{L})(?:hơn|kém) (?:bạn|anh|em|chị|tôi|mình|cậu) )${AGE} tuổi|tuổi(?: mới)?[ :=]*${AGE}|(?:tròn|mới|năm nay|vừa) ${TEEN}${ALONE}|(?:em|cô) gái ${TEEN}${ALONE}`,
    '(?:dưới|chưa(?: đủ| tới| đến| tròn)?|gần) 18|(?:nữa|sau) (?:mới |là |sẽ )?(?:đủ |tròn )?(?:18|trưởng thành)|chưa (?:đủ tuổi|trưởng thành|thành niên)',
    `(?:sinh|hộ chiếu|căn cước)[^.;]{0,24}?${YEAR}`,
    `mới ${TEEN} mà`,
    `năm (?:sau|6) (?:mới |sẽ |là )*(?:tròn |đủ |lên )?(?:18|${TEEN})|(?:cậu|thằng|con|cô) nhóc|nhóc (?:con|tì)`,
    'chưa (?:được|thể) (?:đi )?(?:bầu cử|bỏ phiếu)',
    'tháng (?:\\p{L}+|\\d+) mới (?:đủ |tròn )?18|học trò nhỏ',
  ],
  little: [
    unlessAdult('con (?:trai|gái)? ?(?:nhỏ|thơ|bé bỏng)'),
    unlessAdult(
      '(?:hoàng tử|công chúa|cướp biển|phù thủy|nàng tiên|hiệp sĩ) nhỏ|[ú]t (?:nhà|của) \\p{L}+|sinh nhật (?:\\p{L}+|\\d) tuổi',
    ),
    unlessAdult('con (?:trai |gái )?(?:nhà )?hàng xóm|núm vú|yếm|xe nôi|xe ba bánh'),
    unlessAdult('(?:con|cháu) (?:trai|gái)?(?: )?(?:tôi|mình|nhà tôi)'),
    counted(
      '(?:con (?:trai|gái)|cháu(?: (?:trai|gái))?|em (?:trai|gái)|b[é]|cậu|công chúa|hoàng tử)(?: tôi| mình)?',
      'lên|mới|được|khoảng|chừng|tròn',
    ),
    unlessAdult(
      'b[é](?! (?:nhỏ|xíu|bỏng|hơn))|đứa nhỏ|nhóc|em trai (?:tôi|út)|em gái (?:tôi|út)|(?!lí )\\p{L}+ nhí|sói con',
    ),
    'em bé|trẻ sơ sinh|bé sơ sinh|con nít',
  ],
  named: [unlessAdult('con (?:trai|gái)|cháu|b[é]|[ú]t|mẫu giáo')],
  memories: [`(?:hồi|lúc|khi) (?:còn )?(?:nhỏ|bé|${AGE} tuổi)|tuổi thơ|thời thơ ấu`],
  jobs: [
    '(?:bố|mẹ|cha|ông bố|bà mẹ)(?: \\p{L}+){0,2} (?:có )?(?:[2-9]|hai|ba|bốn) con(?: trai| gái)?(?: tuổi teen| nhỏ)?',
    `(?:dạy|huấn luyện) (?:đội )?(?:${SCHOOL}|thiếu niên|thiếu nhi)|thợ chụp ảnh trường học`,
    `(?:giáo viên|cô giáo|thầy giáo|huấn luyện viên|bác tài|tài xế|y tá|điều dưỡng|hiệu trưởng|bảo mẫu|bảo vệ) (?:\\p{L}+ ){0,3}?(?:xe buýt trường học|xe đưa rước học sinh|${SCHOOL}|cấp (?:một|hai|ba)|trường (?:học|cấp (?:[123]|một|hai|ba))|khoa nhi|thiếu nhi)(?: về hưu)?`,
  ],
  elsewhere: [
    '(?:con|lũ trẻ|các con|bọn trẻ|mấy đứa nhỏ|đám nhỏ)(?: cái)? (?:đã |được )?(?:gửi|ngủ|ở nhà|sang|về|qua)(?: cho| nhà| bên)? ?(?:ông|bà|ngoại|nội|cô|dì)?(?: ngoại| nội)?(?: rồi| hết)?',
    'không (?:có )?con|vắng (?:bọn )?trẻ',
  ],
};
