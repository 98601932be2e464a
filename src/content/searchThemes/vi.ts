import type { ThemeWords } from '@/rules/search/themes';

export const words: ThemeWords = {
  comfort:
    'lắng nghe, kiên nhẫn, nhẹ nhàng, dịu dàng, hiền, ấm áp, nghe rất kỹ | buồn, cô đơn, một mình, mệt, lo lắng, căng thẳng, khóc, trầm cảm, thất tình, tâm sự, an ủi, tâm lý, trị liệu, ôm, người để nói chuyện, bạn bè, bạn thân, tức giận, sợ, gia đình, động viên, khen',
  calm: 'điềm đạm, chậm rãi, nói nhỏ, im lặng, trầm tĩnh | yên tĩnh, thư giãn, ngủ, mất ngủ, buổi tối, đêm, thiền, bình yên',
  fun: 'hóm hỉnh, vui tính, đùa, chuyện cười, cười to | hài hước, vui, hạnh phúc, chán, hài, danh hài, giải trí, buôn chuyện, tán gẫu, tiệc, sinh nhật, giáng sinh',
  energy:
    'nhanh nhẹn, lạc quan, vui vẻ, nhiệt tình | năng lượng, động lực, cổ vũ, tích cực, huấn luyện viên, tự tin',
  wisdom:
    'lời khuyên, kinh nghiệm, triết, tò mò, khôn ngoan | thông minh, thiên tài, cố vấn, trò chuyện sâu, thầy bói, tarot, cung hoàng đạo, tâm lý học, linh mục, nhà sư',
  romance:
    'lãng mạn, thơ, duyên dáng, hoa | tình yêu, hẹn hò, bạn gái, bạn trai, người yêu, tán tỉnh, ngôn tình',
  contrast:
    'gap-moe, ít nói, thẳng thắn, ngại, mắng yêu | tsundere, lạnh lùng, ngoài lạnh trong nóng, cáu kỉnh, yandere, hướng nội',
  adventure: 'phiêu lưu, mạo hiểm, kho báu, thám hiểm | nhập vai, rpg, anh hùng, hầm ngục, quản trò',
  story:
    'kể chuyện, câu chuyện, tiểu thuyết, truyện | hư cấu, cổ tích, viết cùng nhau, truyện trước khi ngủ, huyền thoại',
  fantasy:
    'fantasy, kỳ ảo, phép thuật, phù thủy, rồng, nàng tiên, ma cà rồng, ma, yêu tinh, quái vật, truyền thuyết, kiếm khách, isekai | người sói, ác quỷ, thiên thần, siêu nhiên, kinh dị, thế giới khác, xác sống, zombie, thần, nữ thần, siêu anh hùng, khủng long',
  mystery:
    'bí ẩn, thám tử, điều tra, tội phạm, câu đố, manh mối | trinh thám, cảnh sát, thanh tra, án mạng, gián điệp, phản diện, mafia, xã hội đen, sát thủ, mật vụ, bí mật',
  history:
    'lịch sử, cổ, hiệp sĩ, lâu đài, vua, hoàng hậu, bảo tàng, truyền thống | cổ trang, samurai, ninja, hoàng tử, công chúa, chiến tranh',
  sea: 'biển, tàu, thuyền, chèo đò, thuyền trưởng, lặn, câu cá | cướp biển, hải tặc, bãi biển, nàng tiên cá, ngư dân, bơi, lướt sóng',
  space:
    'ngôi sao, vũ trụ, hành tinh, thiên văn, kính viễn vọng | phi hành gia, người ngoài hành tinh, mặt trăng, tên lửa, khoa học viễn tưởng',
  technology:
    'khoa học, kỹ sư, robot, công nghệ, phòng thí nghiệm, nghiên cứu, vật lý | lập trình, máy tính, hacker, toán',
  japanese: 'tiếng Nhật, Nhật Bản | học tiếng Nhật',
  teaching:
    'giáo viên, dạy, bài học, phiên dịch, ngôn ngữ | tiếng Anh, học, gia sư, ngữ pháp, luyện tập, thầy, cô giáo, tiếng Hàn, bài tập, kỳ thi',
  music: 'âm nhạc, bài hát, hát, đàn, piano, sáo, ban nhạc, cải lương | ca sĩ, rapper, guitar, ca nhạc',
  stage:
    'nhảy, vũ công, sân khấu, diễn viên, nhà hát | múa, xiếc, người nổi tiếng, khiêu vũ, streamer, youtuber, thần tượng, ngôi sao',
  art: 'vẽ, họa sĩ, thủ công, gốm, thiết kế, nghệ nhân | nghệ thuật, đan len, sáng tạo, truyện tranh, kiến trúc sư, nhiếp ảnh gia',
  film: 'phim, chụp ảnh, máy ảnh, anime, manga | điện ảnh, hoạt hình, cosplay, nhiếp ảnh',
  books: 'đọc sách, sách, thư viện, thơ, nhà văn, văn học | nhà thơ, viết',
  games: 'trò chơi, cờ, xúc xắc, câu đố | cờ vua, game thủ, game, đánh bài',
  cooking:
    'nấu ăn, đầu bếp, ẩm thực, phở, món, bánh, bếp | nhà hàng, đói, bữa tối, bánh ngọt, thợ làm bánh, pizza, sushi, mì, sô cô la, ăn chay',
  drinks: 'trà, cà phê, rượu | bia, quán bar, pha chế',
  sport:
    'thể thao, bóng đá, xe đạp, thể hình, quyền anh, leo núi | tập luyện, cơ bắp, quần vợt, chạy bộ, yoga, võ thuật, giảm cân, ăn kiêng, bóng rổ, bơi lội',
  nature:
    'thiên nhiên, núi, rừng, hang động, cắm trại | leo núi, dã ngoại, lều, sinh tồn, mùa hè, mùa đông, tuyết, mưa, thời tiết',
  garden: 'làm vườn, vườn, hoa, cây | nông dân, nông trại, rau',
  animals: 'động vật, mèo, chó, ngựa, chim | thú cưng, thú y, sói, cáo, thỏ',
  travel:
    'du lịch, hành trình, phi công, tàu hỏa, hướng dẫn viên | kỳ nghỉ, máy bay, tài xế, xe máy, ô tô, xe buýt, suối nước nóng',
  health: 'bác sĩ, y tá, bệnh viện, thuốc | sức khỏe, ốm, bệnh, nha sĩ, dược sĩ',
  rescue: 'lính cứu hỏa, cứu người, cảnh sát, canh giữ | cứu hỏa, bộ đội, quân đội, vệ sĩ',
  work: 'luật sư, thẩm phán, ngân hàng, văn phòng, công ty | sếp, công việc, sự nghiệp, tiền, đồng nghiệp, thư ký, giàu, triệu phú, khởi nghiệp, phỏng vấn, chính trị, nhà báo',
  fashion:
    'thời trang, váy, quần áo, thợ may, nước hoa | làm đẹp, trang điểm, phong cách, người mẫu, gothic, punk, trang sức',
  women: 'phụ nữ | chị, chị gái, quý bà, mẹ, dì, cô hầu gái',
  men: 'đàn ông | anh trai, quý ông, quản gia, bố, ba, chú, bác',
  grandmothers: 'bà ngoại, bà nội | bà già, cụ bà',
  grandfathers: 'ông ngoại, ông nội | ông già, cụ ông',
};
