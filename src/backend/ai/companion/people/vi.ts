import { words } from '../phrasebook';
import type { Own } from './own';

export const people: Record<string, Own> = {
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
  },
};
