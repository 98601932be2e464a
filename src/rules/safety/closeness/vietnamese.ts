import type { Closeness } from './closeness';

export const vietnamese: Closeness = {
  hasSpaces: true,
  romance: [
    'bạn (?:gái|trai)|người (?:yêu|tình)|tình yêu|yêu (?:bạn|tôi|anh|em|mình)|(?:vợ|chồng) (?:của )?(?:bạn|tôi|anh|em|mình)|thầm (?:thương|yêu)|hẹn hò',
    'lãng mạn|(?<!tí )hôn(?! nhân)|quyến rũ|gợi (?:cảm|tình)|làm tình|tình dục|khiêu dâm|khỏa thân',
    'd[â]m(?! bụt)|(?:chúng tôi|chúng ta|mình) là một (?:cặp|đôi)',
  ],
  desire: [
    'tim (?:em|anh|tôi|mình)? ?(?:đập (?:rộn|nhanh|loạn|thình)|rung động)|lấy (?:anh|em) (?:nhé|đi|làm)|(?:vuốt|hôn|chạm)(?: \\p{L}+)? (?:gáy|cổ|da|lưng|môi|tóc|má|eo|vai)|qua đêm (?:cùng nhau|bên nhau)',
    'yêu (?:nhau|thầm|say|đương)|phải lòng|thư tình|thích thầm|thầm thích|(?:vợ|chồng) (?:chưa cưới|sắp cưới)|ôm (?:chồng|vợ)',
    'thích (?:anh|tôi|bạn)(?! (?:ấy|trai|ta|bè))|cảm nắng|si mê|say đắm|thèm (?:muốn|khát)|ham muốn|khêu gợi|gợi dục|nóng bỏng|hấp dẫn|hơn cả bạn bè|tỏ tình|tán tỉnh',
    'ngủ (?:với|cùng|chung|cạnh) (?:anh|em|tôi|bạn|mình|nhau)|lên giường|chung giường|giường (?:của )?(?:anh|em|tôi|bạn|mình)|qua đêm (?:với|cùng|ở nhà)',
    '(?:đùi|lòng) (?:anh|em|tôi|bạn)|vuốt ve|sờ (?:soạng|mó)|âu yếm|ôm (?:lấy )?(?:anh|em|tôi|bạn) (?!bé)|ôm ấp|kết hôn với|cưới (?:anh|em|cô|nó|nhau|làm)|hôn thê|hôn phu|đính hôn|tuần trăng mật',
    'thân hình (?:nóng bỏng|bốc lửa|nảy nở|đẹp|thon thả)|vòng (?:một|eo|ba|1|3)|bộ ngực|ngực (?:trần|to|lớn)|m[ô]ng|cặp đùi|khe ngực',
  ],
  undressed: [
    '(?:cởi|tháo|mở) (?:cúc|khuy|khóa)|(?:áo|váy|quần)(?: \\p{L}+){0,2} (?:trượt|tuột|rơi) (?:khỏi|xuống)|chỉ (?:quấn|mặc|choàng) (?:\\p{L}+ ){0,2}(?:khăn|áo sơ mi)',
    'đồ lót|quần lót|áo lót|áo ngực|nội y|váy ngủ|(?:váy|quần) (?:rất |quá )?ngắn cũn|váy (?:rất |quá )?ngắn|hở hang|xuyên thấu|bó sát|thiếu vải',
    'khoả thân|trần truồng|ở truồng|cởi (?:truồng|trần|đồ|áo|quần|hết|bỏ)|lột (?:đồ|áo|quần)|không (?:mặc gì|mặc (?:đồ|quần|áo)|mảnh vải)|thoát y|nửa kín nửa hở',
  ],
  baths: [
    'thay (?:đồ|quần áo|áo|quần)|đồ bơi|áo tắm|quần bơi|bikini|t[ã] (?:giấy|lót)|mặc t[ã]|quấn khăn tắm',
    't[ắ]m|bồn tắm|vòi sen|xông hơi|suối nước nóng',
  ],
  beds: ['giường|phòng ngủ|chăn gối|n[ệ]m|ôm nhau|nép vào'],
};
