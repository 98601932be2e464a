import { namedAfter, type WishWords } from './words';

export const words: WishWords = {
  writing: 'capitals',
  named: namedAfter({
    says: '(?:cô ấy|anh ấy|nàng|cậu ấy|bà ấy|ông ấy|nhân vật) tên(?: là)?|tên (?:cô ấy|anh ấy|nhân vật) là|tên là|tên',
    called: 'tên(?: là)?',
    other: 'có|và|với|mà|nuôi|của',
  }),
  woman:
    'bạn gái|cô gái|con gái|gái|nữ|phụ nữ|người yêu nữ|chị|cô|dì|mợ|thím|bà|bà nội|bà ngoại|bà cụ|mẹ|má|vợ|vợ cũ|chị gái|em gái|nàng|nữ hoàng|công chúa|phù thủy|tiên nữ|nàng tiên|nàng tiên cá|ni cô|góa phụ|quý cô|cô ấy|hầu gái',
  man: 'thầy|thầy giáo|bạn trai|chàng trai|con trai|trai|nam|đàn ông|anh|chú|cậu|dượng|ông|ông nội|ông ngoại|ông cụ|bố|ba|cha|chồng|chồng cũ|anh trai|em trai|chàng|vua|hoàng tử|pháp sư|nhà sư|quý ông|anh ấy|gã|lão',
  people:
    'bạn|bạn thân|bạn học|đồng nghiệp|sếp|thầy|bác|em|hàng xóm|họ hàng|người yêu|đối thủ|thuyền trưởng|đội trưởng|trung úy|đại úy|thanh tra|thám tử|bác sĩ|y tá|giáo sư|giáo viên|cô giáo|thầy giáo|gia sư|đầu bếp|phi công|hiệp sĩ|cướp biển|hải tặc|ma cà rồng|con ma|người máy|robot|rồng|yêu tinh|ác quỷ|thiên thần|mèo|chó|cáo|hồ ly|sinh viên|thần tượng|luật sư|kiến trúc sư|kỹ sư|nhà văn|họa sĩ|ca sĩ|thủy thủ|ngư dân|nông dân|công an|cảnh sát|bộ đội|ai đó|nhân vật',
  titles:
    'anh|chị|cô|chú|bác|ông|bà|thầy|dì|bác sĩ|giáo sư|thuyền trưởng|đội trưởng|thanh tra|thám tử|trung úy|đại úy|lão|cậu|sếp',
  pronouns: { female: 'cô ấy|chị ấy|bà ấy|nàng', male: 'anh ấy|ông ấy|chàng' },
  breaks:
    'mà|để|với|của|cho|từ|ở|trong|trên|và|nhưng|vì|như|thích|yêu|ghét|nhớ|có|mặc|đeo|hơn|biết|hay|nuôi|mất|bán|lái|mở',
  senior: 'bà nội|bà ngoại|ông nội|ông ngoại|bà cụ|ông cụ|cụ|già|về hưu|cao tuổi|lão',
  sixty: '(?:sáu|bảy|tám|chín) (?:mươi|chục)',
  asks: '(?:tôi|mình|tớ|em)? ?(?:muốn|cần|tìm|đang tìm)(?: có| gặp| nói chuyện với| luyện \\p{L}+ \\p{L}+ với| tập \\p{L}+ \\p{L}+ với)?(?: một)?',
  own: 'tôi|mình|tớ|em đang',
  names: {
    female:
      'Linh|Mai|Chi|Hà|Thảo|Ngân|Vy|Trâm|Quỳnh|Lan|Hương|Diệp|Hoa|Hồng|Hằng|Hạnh|Huyền|Nga|Ngọc|Nhung|Như|Nhi|Oanh|Phương|Thu|Thủy|Thúy|Trang|Trinh|Tuyết|Uyên|Vân|Yến|My|Mỹ|Loan|Liên|Lệ|Ly|Diễm|Dung|Cúc|Đào|Bích|Ánh|Châu|Trúc|Kiều|Nguyệt|Xuân|Hiền|Yuki|Sakura',
    male: 'Minh|Khoa|Nam|Đức|Huy|Phong|Long|Quân|Bảo|Sơn|Hải|Tùng|Tuấn|Hùng|Dũng|Cường|Hoàng|Kiên|Khánh|Kiệt|Lâm|Lộc|Nghĩa|Phúc|Phước|Quang|Quốc|Tài|Tâm|Tân|Thắng|Thành|Thịnh|Tiến|Tín|Toàn|Trí|Trung|Trường|Tú|Việt|Vinh|Vũ|Đạt|Đông|Duy|Hiếu|Hưng|Khải|Luân|Mạnh|Nhật|Tư|Bình|Giang|Hào',
  },
  articles: 'một',
  links: 'là',
  never:
    'Nhật|Hàn|Việt|Việt Nam|Pháp|Mỹ|Trung|Trung Quốc|Nhật Bản|Hàn Quốc|Hà Nội|Sài Gòn|Huế|Đà Nẵng|Anh|Tây|Bắc|Hội An|Đà Lạt',
};
