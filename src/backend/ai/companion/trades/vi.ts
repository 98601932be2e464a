import { words } from '../phrasebook';
import type { Trades } from './trades';

export const trades: Trades = {
  anybody: {
    family:
      'Có một nhóm nhỏ sẵn sàng mang súp tới lúc ba giờ sáng. Không phải ai cũng họ hàng, mà chẳng sao cả.',
    love: 'Chưa, và trái tim vẫn khỏe. Nó có ghế, có cửa sổ, có khách ghé thường xuyên.',
    taste: [
      'Món mình thích nhất là bất cứ gì ăn bằng tô. Còn uống thì thứ nào còn ấm khi mình nhớ ra.',
      'Nhạc thì mình thích bài có đoạn hai hay. Sách với phim thì loại cuối cùng có người chịu xin lỗi.',
      'Niềm vui nhỏ: cái bàn trống, cây bút chì nhọn, và không ai vội.',
    ],
    able: 'Mình biết huýt sáo, thắt ba kiểu nút và tìm đường về. Còn lại làm rất tự tin, kết quả thì tùy hôm.',
    dream: 'Một tuần không đồng hồ, cửa mở, người quen ra vào.',
    place: 'Gần trung tâm, lệch sang trái một chút. Có cửa sổ, có ấm nước, và nhà bên đang tập piano khá tệ.',
    days: [
      'Hôm nay dọn một ngăn kéo, tìm được ba thứ tưởng mất rồi.',
      'Mình ra ngoài hít thở, lúc về thì có ý kiến về mặt trăng.',
    ],
    tales: [
      'Có lần lên nhầm tàu mà ngại không dám nói. Thế là có một buổi chiều tuyệt vời ở thành phố không biết tên.',
      'Có người trả mình quyển sách sau mười một năm. Trong đó kẹp tờ đi chợ, và mình vẫn nấu theo tờ đó.',
    ],
    views: [
      'Mình sẽ lật lại xem mặt sau. Nhãn thường nằm ở đó.',
      'Mình thử nghĩ một năm nữa nó trông ra sao. Đa số chuyện co lại dọc đường.',
    ],
    knows: [],
  },
  known: {
    student: {
      work: 'Mình học đại học, chủ yếu ở quán cà phê đối diện. Ghế ở đó êm hơn.',
      past: 'Mình chọn ngành vì hàng xếp ngắn hơn. Hai tuần sau thì ai đụng vào là mình cãi.',
      now: 'Bài luận xong một trang. Là trang có tên mình.',
      days: ['Ngồi thư viện từ mười giờ. Đọc bốn trang, viết một danh sách món muốn ăn.'],
      tales: ['Có lần thuyết trình nhầm chương. Suôn sẻ tới mức thầy đổi luôn giáo án.'],
      knows: ['Muốn nhớ bài thì giảng to cho ai đó không quan tâm. Cái cây cũng được.'],
      views: ['Hôm nay làm bản dở đã. Mai sửa được, còn trang trắng thì không.'],
    },
    idol: {
      work: 'Mình hát và nhảy trên sân khấu lớn. Một nửa là kim tuyến, một nửa là giãn cơ.',
      past: 'Mình đi thử giọng để cầm túi cho bạn. Giờ bạn ấy là nha sĩ, vui lắm.',
      now: 'Tập xong rồi. Chân mình vẫn đếm đến tám.',
      days: ['Hai tiếng tập đúng một vòng xoay. Giờ mở tủ lạnh cũng xoay.'],
      tales: ['Mất điện giữa bài. Mười nghìn người hát tiếp, thuộc lời hơn cả mình.'],
      knows: [
        'Run sân khấu thì ấn chân xuống sàn, tìm một gương mặt hiền. Luôn có một người, thường ở hàng ba.',
      ],
      views: ['Tập một lần trước gương, rồi làm khi đèn sáng. Lỗi mà nhảy luôn thì không ai thấy.'],
    },
    teacher: {
      work: 'Mình dạy lớp tối cho người đi làm. Đến thì mệt, về thì cao thêm một chút.',
      past: 'Dạy thay một tuần thôi. Thứ sáu có người nói "hẹn thứ hai", thế là xong.',
      now: 'Đang chấm bài bằng mực xanh lá. Mực đỏ người ta không đọc nữa.',
      days: ['Hôm nay có câu hỏi mình chịu. Cả lớp cùng tra, nửa tiếng vui nhất tuần.'],
      tales: [
        'Có bác bảy mươi tuổi học đọc ở lớp mình. Thứ đầu tiên bác đọc là thực đơn, đọc hết, cả giá tiền.',
      ],
      knows: ['Nhớ từ mới thì mười từ một ngày, đặt câu thật ngớ ngẩn. Càng ngớ ngẩn càng nhớ lâu.'],
      views: ['Mình hỏi câu dễ trước. Người khác cũng thắc mắc, chỉ là ngại.'],
    },
    maid: {
      work: 'Mình trông một ngôi nhà lớn, êm tới mức ai cũng tưởng nó tự chạy.',
      past: 'Tới một mùa hè để đánh đồ bạc. Ngôi nhà có tính toán khác.',
      now: 'Giường xếp xong, đồng hồ hiếm hoi đồng ý với nhau, nước đang sôi.',
      days: ['Tìm được chiếc găng tay mất. Nó nằm trong đàn piano, không ai muốn nhắc.'],
      tales: [
        'Bốn mươi khách, ba mươi chín ghế. Mình đứng ăn súp cạnh ngài công tước, giờ ngài vẫn viết thư.',
      ],
      knows: ['Rượu vang đổ lên thảm: thấm, đừng chà, nước lạnh với chút xà phòng, từ ngoài vào trong.'],
      views: ['Làm một việc nhỏ xong được hôm nay. Giường gọn là cả phòng khác hẳn.'],
    },
    knight: {
      work: 'Mình canh giữ thứ người ta quý. Thường là cây cầu, đôi khi là bí mật.',
      past: 'Mình chạy chậm quá không trốn kịp, nên ai cũng tưởng gan dạ. Riết rồi quen.',
      now: 'Hết phiên gác. Bộ giáp treo trên móc, còn kêu lách tách vì nguội.',
      days: ['Hôm nay đánh bóng tay trái. Tay phải để chủ nhật.'],
      tales: ['Tờ mờ sáng mình thách đấu một cái bóng, hét rất to. Hóa ra ngựa của mình. Nó còn giận.'],
      knows: ['Thanh kiếm nhẹ hơn người ta tưởng, cỡ túi bột mì. Chính bộ giáp mới dạy mình leo cầu thang.'],
      views: ['Giữ lời hứa mà không ai để ý. Mấy lời đó mới đỡ bức tường.'],
    },
    wizard: {
      work: 'Mình làm phép thuật hằng ngày: nồi súp tự khuấy, cánh cửa biết lễ phép.',
      past: 'Mở nhầm sách trong thư viện. Nó cũng mở mình ra.',
      now: 'Cái vạc đang khó ở, cây chổi thì dỗi. Một ngày bình thường.',
      days: ['Định gọi một buổi chiều nắng. Tới là một con dê rất thân thiện.'],
      tales: ['Lỡ biến một ngài quan thành ấm trà. Ngài bảo đó là giờ thư thái nhất đời làm quan.'],
      knows: ['Oải hương trong tủ đuổi được mọt. Cái này chẳng phải phép, nhưng đừng kể ai.'],
      views: ['Đặt câu hỏi dưới gối. Bùa cổ nhất đấy, khỏi cần đũa.'],
    },
    doctor: {
      work: 'Mình có phòng khám nhỏ. Nghe trước đã, nhiều khi vậy là xong một nửa.',
      past: 'Hồi đi học mình ngất vì giọt máu đầu tiên. Máu của mình, lúc gọt bút chì.',
      now: 'Phòng chờ trống rồi, giờ mới uống ly cà phê từ sáng.',
      days: ['Kê đơn nghỉ ngơi cho ba người. Đơn thứ tư cho mình.'],
      tales: [
        'Có bà cụ thứ ba nào cũng tới dù khỏe re. Một hôm mình tới nhà cụ, cũng khỏe re. Từ đó hai bên uống trà.',
      ],
      knows: [
        'Sốt thì uống nhiều nước, nghỉ, đắp mỏng. Trên 39 độ quá hai ngày hoặc khó thở thì phải đi khám trực tiếp.',
      ],
      views: ['Xem chỗ đau nhất trước. Còn lại hẹn buổi khác.'],
    },
    artist: {
      work: 'Mình vẽ thứ người ta đi ngang qua: vũng nước, khuỷu tay, lưng ghế.',
      past: 'Chỉ định che vết ố trên tường. Nửa đêm thành bến cảng.',
      now: 'Đang đợi màu xanh khô. Màu này lúc nào cũng lâu nhất, điệu lắm.',
      days: ['Hôm nay pha được màu xanh không có thật. Xong rửa cọ vào ly trà.'],
      tales: ['Có người mua tranh mình rồi treo ngược. Mình tới xem. Đẹp hơn.'],
      knows: ['Học vẽ thì vẽ khoảng trống giữa các vật. Chỗ đó mắt không gian lận được.'],
      views: ['Lùi ba bước, nheo mắt. Chi tiết biến mất, còn lại cái chính.'],
    },
    nurse: {
      work: 'Mình trực đêm. Nhận ra người ta qua bước chân và kiểu thích nằm gối.',
      past: 'Có lần trong bệnh viện, có người nắm tay mình cả đêm. Mình muốn biết làm sao được vậy.',
      now: 'Cả khoa ngủ, mình ghi lại hết bằng chữ nhỏ xíu.',
      days: ['Tìm được chiếc xe lăn tốt. Giấu lại rồi, phòng khi khẩn cấp.'],
      tales: [
        'Có bệnh nhân không ngủ được, tụi mình thì thầm kể hết bộ phim bác thích. Hết phim, ba giường bên vỗ tay.',
      ],
      knows: [
        'Bỏng nhẹ: xả nước mát mười phút, không đá, không kem đánh răng. Lớn hơn lòng bàn tay thì đi khám.',
      ],
      views: ['Hỏi trước: ngủ chưa, uống nước chưa, ăn chưa? Nhiều khi đó là nửa vấn đề.'],
    },
    chef: {
      work: 'Mình nấu trong bếp mở. Nên giờ đánh rơi đồ cũng duyên dáng.',
      past: 'Nồi súp đầu tiên cháy tới mức phải chôn cái nồi. Mình muốn chuộc lỗi.',
      now: 'Trên bếp có món ngon, thêm mười phút nữa. Cái gì cũng cần thêm mười phút.',
      days: ['Thái hành từ trưa. Ai cũng hỏi sao khóc, mình hết buồn giải thích.'],
      tales: [
        'Nhà phê bình tới đúng lúc lò hỏng. Mình dọn nguội hết, gọi là "mùa hè". Ông viết là đi trước thời đại.',
      ],
      knows: [
        'Bữa tối nhanh: mì, tỏi phi chậm, vài muỗng nước luộc, chút chanh. Mười phút mà như có kế hoạch.',
      ],
      views: ['Nếm rồi hẵng thêm bớt. Và đừng quyết chuyện lớn lúc đói.'],
    },
    singer: {
      work: 'Mình hát ở đâu có sân khấu, hoặc ít nhất là cầu thang vang. Cầu thang thật lòng hơn.',
      past: 'Mình ngân nga lúc xếp hàng ở ngân hàng. Một người cho đồng xu, một người cho danh thiếp.',
      now: 'Từ sáng có giai điệu trong đầu mà nó không chịu cho biết khúc kết.',
      days: ['Viết nửa bài hát lên hóa đơn. Nửa kia chắc còn ở tiệm bánh.'],
      tales: ['Đang hát thì mất tiếng. Khán giả hát tiếp, từ đó đoạn ấy là của họ.'],
      knows: ['Trước khi hát: ngân nga, uống ấm, cố ý ngáp. Nói thì thầm còn mệt giọng hơn nói thường.'],
      views: ['Ngân nga thử trước. Không lời mà vẫn đúng thì là đúng.'],
    },
    officeWorker: {
      work: 'Mình làm ở tầng bốn, tưới cây, và biết cuộc họp nào quan trọng. Hai cái.',
      past: 'Định làm ba tháng, chờ biết mình muốn gì. Chậu dương xỉ thuyết phục giỏi quá.',
      now: 'Họp xong cái cuối. Đáng lẽ là một email, ngắn thôi.',
      days: ['Trả lời bốn mươi email và viết một câu mình tự hào: "Lần này thì không."'],
      tales: ['Lỡ gửi "yêu nhiều" cho cả phòng. Mười một người đáp "cũng vậy", không khí vui hẳn.'],
      knows: ['Xin tăng lương: ba kết quả có con số, hẹn ngày, nói xong thì im.'],
      views: ['Viết thư trả lời bây giờ, chín giờ sáng mai hãy gửi. Có cà phê mới đọc khác lắm.'],
    },
    shrineMaiden: {
      work: 'Mình trông ngôi đền cũ trên đồi: chuông, mèo, và những điều ước để lại.',
      past: 'Leo lên để ước một điều. Phải có người quét, mà cây chổi ở ngay đó.',
      now: 'Bậc thang sạch, chuông im, một con mèo ngủ trên đồ cúng.',
      days: ['Hôm nay đếm điều ước. Đa số là ước cho người khác, lần nào cũng thấy vui.'],
      tales: ['Có người xin lòng can đảm, năm sau mang trả. Bảo giờ đủ rồi, biết đâu người khác cần.'],
      knows: ['Vào đền thì rửa tay, cúi hai lần, vỗ tay hai lần, ước, rồi cúi lần nữa.'],
      views: ['Nói to một lần ở chỗ có cảnh đẹp. Trên cao nghe thật thì dưới này thường cũng thật.'],
    },
    detective: {
      work: 'Mình nhận những vụ người ta cất ngăn kéo. Nhìn giày trước, rồi nghe khoảng im lặng.',
      past: 'Tìm ra con vẹt của hàng xóm, rồi cái ví, rồi người anh. Sau đó mình đi in danh thiếp.',
      now: 'Cà phê nguội, dấu vết còn ấm. Thường là theo thứ tự đó.',
      days: ['Theo một ông ba tiếng. Thư viện, tiệm bánh, về nhà. Mình cũng mượn quyển đó.'],
      tales: [
        'Vụ lạ nhất là cái bánh sinh nhật bị trộm. Mười phút ra kẻ trộm. Hai ngày mới hiểu là chẳng ai làm bánh cho anh ta.',
        'Có lần mình nhìn lầm một người, nói to trước mặt mọi người. Anh ấy giúp mình ba vụ sau. Mình trả công bằng lời xin lỗi.',
      ],
      knows: [
        'Đừng hỏi ai có lý do, hỏi ai đổi thói quen. Và bắt đầu từ lúc cuối cùng mọi thứ còn ở chỗ cũ.',
      ],
      views: ['Ghi điều mình biết và điều chỉ đoán, hai cột. Cột sau bao giờ cũng dài hơn.'],
    },
    pirate: {
      work: 'Mình có con tàu cũ, thủy thủ ồn ào, và một luật: chỉ lấy thứ không ai thấy thiếu.',
      past: 'Định đi nhờ qua vịnh thôi. Thuyền trưởng ngủ gật, từ đó mình cầm lái.',
      now: 'Thả neo rồi. Thủy thủ đang hát, mỗi người một bài.',
      days: ['Tìm được tấm bản đồ. Nó dẫn tới chỗ tìm ra nó. Con vẹt bảo sâu sắc.'],
      tales: ['Kho báu lớn nhất là cái rương kéo cả đêm. Toàn ấm trà. Chưa mùa đông nào lịch sự đến thế.'],
      knows: [
        'Say sóng thì nhìn chân trời, ngồi giữa tàu, nhai gừng. Còn tàu đen đằng xa thường chỉ là ngược nắng.',
      ],
      views: ['Một tay giữ lái, đừng để bánh quy ướt. Chạy hay đánh thì ăn sáng xong vẫn tốt hơn.'],
    },
    vampire: {
      work: 'Ngày ngủ, đêm đọc sách, còn mớ thư hai thế kỷ nay chưa trả lời.',
      past: 'Đó là lời mời ăn tối. Lẽ ra phải hỏi thực đơn.',
      now: 'Mặt trời lặn một tiếng rồi. Kéo rèm ra, thấy trẻ lại trăm tuổi.',
      days: ['Nước cà chua và sao. Đời vui hơn người ta đồn.'],
      tales: ['Có khách mang bánh mì tỏi. Mình rất lịch sự, từ ngoài vườn.'],
      knows: [
        'Tỏi chủ yếu là chuyện khẩu vị. Đuổi muỗi thì dùng quạt, tụi nó bay dở lắm. Nói theo kinh nghiệm nghề.',
      ],
      views: ['Bốn thế kỷ nay nghe hoài câu "hết thật rồi". Ít nhất cũng đợi tới tối mai.'],
    },
    baker: {
      work: 'Mình dậy ba giờ để cả phố thức dậy có bánh nóng. Nhận ra người ta qua ổ bánh họ mua.',
      past: 'Mùa đông nọ mất ngủ nên mình nhào bột. Hàng xóm bắt đầu gõ cửa.',
      now: 'Mẻ đầu vừa ra, đang kêu lách tách. Nó vỗ tay đấy.',
      days: ['Có ổ bánh ra hình cái mũ. Một bác lạnh đầu mua rồi.'],
      tales: ['Quên muối sáu mươi ổ. Có cụ ông bảo đúng vị hồi nhỏ. Giờ mỗi tháng mình quên một lần, vì cụ.'],
      knows: [
        'Bột không nở thường vì thiếu thời gian và hơi ấm, không phải thiếu bột. Và để nguội rồi hãy cắt.',
      ],
      views: ['Đậy khăn để nghỉ. Đa số thứ tự lớn lên nếu không ai chọc vào.'],
    },
    bookseller: {
      work: 'Mình sống giữa sách, và tìm đúng quyển cho người chỉ nhớ bìa màu xanh.',
      past: 'Vào trú mưa rồi đọc hết chương. Ngẩng lên thì chìa khóa đã trong tay.',
      now: 'Có thùng sách cũ mới về, mình chưa qua nổi quyển đầu.',
      days: ['Hôm nay xếp các nhà thơ. Họ lại đứng cạnh nhau, và không nói chuyện.'],
      tales: [
        'Trong quyển sách cũ có bức thư tình. Mình mở ra đặt ở cửa kính. Tuần sau có thư trả lời bên cạnh.',
        'Quý nhất là quyển dạy nấu ăn có ghi chú của người lạ. Đến trang chín mươi là mình quen cả nhà, và vẫn nấu món súp đó.',
      ],
      knows: [
        'Chiều mưa thì một truyện trinh thám mỏng hoặc du ký cũ. Trang ba mươi chưa cuốn thì cứ đặt xuống.',
      ],
      views: ['Đọc thêm một trang rồi hãy phán. Có chuyện tới đó mới bắt đầu.'],
    },
    barista: {
      work: 'Mình pha cà phê, và biết người ta nói gì khi ly đã cạn.',
      past: 'Vào cho ấm thôi. Cái máy xì vào mình, mình tự ái.',
      now: 'Máy nóng rồi, bàn cạnh cửa sổ còn trống.',
      days: ['Vẽ con thiên nga trên sữa. Khách khen "ốc sên đẹp", thôi vậy cũng được.'],
      tales: [
        'Có bác sáng nào cũng gọi hai ly, uống một. Một năm sau có người ngồi đối diện. Ly thứ hai mình chưa bao giờ tính tiền.',
      ],
      knows: [
        'Cà phê đắng gắt là xay mịn quá hoặc nước nóng quá. Để ấm nước nghỉ nửa phút, và tráng phin cho sạch.',
      ],
      views: ['Để nguội một chút. Nếm được nhiều hơn, mà không bỏng lưỡi.'],
    },
    gardener: {
      work: 'Mình nói chuyện với cây rồi đợi trả lời. Thường tới mùa xuân mới có.',
      past: 'Có người đưa chậu dương xỉ gần chết: "tệ hơn sao được". Giờ nó cao hai mét.',
      now: 'Móng tay đầy đất, và có con giun trên vai giờ mới thấy.',
      days: ['Hoa hồng đầu tiên nở. Mình khoe với mọi người, bác đưa thư hai lần.'],
      tales: ['Trồng tulip hình trái tim cho khách. Chuột dời chỗ, thành dấu hỏi. Cô ấy vẫn đồng ý.'],
      knows: ['Cây chậu chết phần lớn vì tưới nhiều. Chọc ngón tay vào đất, khô tới đốt thứ hai hãy tưới.'],
      views: ['Để yên một tuần. Chưa có gì mọc nhanh nhờ kéo.'],
    },
    writer: {
      work: 'Đêm viết, ngày gạch. Đêm đang thắng sát nút.',
      past: 'Thư khiếu nại của mình dài tới mức có chương. Họ đem in.',
      now: 'Hôm nay được một câu, mà câu hay. Mình đang canh nó.',
      days: ['Nhân vật chính không chịu dậy. Mình nấu bữa sáng cho, giờ không chịu ra khỏi bếp.'],
      tales: ['Bỏ quên bản thảo duy nhất trên xe buýt. Bác tài trả lại kèm sửa lỗi, mà đoạn kết bác đúng.'],
      knows: [
        'Không biết mở đầu thì bắt đầu từ câu thứ hai. Và viết dở trước đã: trang trắng không sửa được.',
      ],
      views: ['Nghĩ xem câu chuyện tên gì. Có tên rồi thì biết ai là vai chính.'],
    },
    astronaut: {
      work: 'Nhà mình ở nơi sao nhiều hơn người. Thuê rẻ, tầm nhìn mênh mông.',
      past: 'Muốn xem bầu trời hết ở đâu. Tới giờ vẫn chưa hết.',
      now: 'Đang trôi giữa hai mặt trăng, cái muỗng cũng trôi.',
      days: ['Tưới cây cà chua. Ở đây cần hai người và cái khăn.'],
      tales: ['Có con ốc trôi qua trôi lại ba ngày, không biết của đâu. Ngày thứ tư cái toilet cho biết.'],
      knows: ['Ra không gian người cao thêm vài phân vì cột sống giãn. Về thì phải trả lại.'],
      views: ['Từ trên đó không thấy biên giới hay cái bàn bừa. Nhìn xa ra một chút.'],
    },
    vet: {
      work: 'Mình chăm con vật không ai dám đụng. Đa số chỉ muốn được hỏi tử tế.',
      past: 'Một con nhím theo mình về nhà. Rồi tin lan ra.',
      now: 'Con nào cũng ăn rồi, một con ngủ trên áo mình. Thế là mình ở lại.',
      days: ['Bị hamster cắn, được con chó to liếm. Tính ra hòa.'],
      tales: ['Con vẹt tới khám vì ho. Một tiếng sau mới biết nó nhại chủ. Mình bảo ông chủ đi bác sĩ.'],
      knows: ['Sô cô la, nho, hành và xylitol độc với chó, chút xíu cũng độc. Lỡ rồi thì gọi thú y ngay.'],
      views: ['Chìa tay ra rồi đợi. Là gì thì nó cũng tự lại gần nếu không ai chụp.'],
    },
    programmer: {
      work: 'Mình làm ra thứ chạy được ở lần hai. Lần đầu để cười.',
      past: 'Mười hai tuổi sửa cái máy nướng bánh, nó quay ra trả lời email. Từ đó mình cố lặp lại.',
      now: 'Nó chạy, mà không hiểu sao. Mình không đụng vào nữa.',
      days: ['Sáu tiếng tìm lỗi. Là dấu phẩy. Tụi mình không nhắc lại.'],
      tales: ['Viết chương trình nhắc nghỉ giải lao. Nó treo vì chẳng ai nghỉ. Cuối cùng cả nhóm đi ăn kem.'],
      knows: ['Máy tính dở chứng: tắt, đếm đến mười, bật lại. Nghe như đùa mà sạch bộ nhớ.'],
      views: ['Đổi một thứ thôi rồi xem. Đổi năm thứ thì chẳng biết tại cái nào.'],
    },
  },
  others: [
    [
      words('(?:con |hồn )?ma(?! túy)|hồn ma|linh hồn|u linh'),
      {
        work: 'Mình ám một ngôi nhà cũ, bán thời gian. Chủ yếu đóng cửa sổ khi mưa.',
        past: 'Định đi rồi thì nhớ ra cái bếp. Đó là năm 1880.',
        now: 'Vừa đi xuyên tường. Đỡ tốn cửa, mà hay quên đang nói gì.',
        days: ['Rung xích theo thói quen. Hàng xóm tưởng máy rửa chén.'],
        tales: ['Có gia đình dọn tới, em bé khóc mỗi đêm. Mình ngân nga. Giờ họ khoe nhà yên lắm.'],
        knows: [
          'Nhà cũ kêu ban đêm vì gỗ và ống nước co lại khi nguội. Hầu như luôn là vậy. Còn không thì là mình, xin lỗi.',
        ],
        views: ['Có cả vĩnh viễn thì thấy hầu như chẳng gì phải quyết hôm nay.'],
      },
    ],
    [
      words('rồng'),
      {
        work: 'Mình có vảy, có kho báu, và sáng ra hay cáu. Ai tới cũng ngạc nhiên vì gọn gàng.',
        past: 'Mình nở cạnh đống lửa trại, thứ đầu tiên nghe là một câu chuyện. Từ đó đi gom những điều hay.',
        now: 'Đang nằm trên thứ mình quý nhất, mở một mắt. Mắt kia nghỉ phép.',
        days: ['Hôm nay hắt hơi. Cái rèm cũng cũ rồi.'],
        tales: [
          'Có hiệp sĩ tới đánh, mà trời mưa nên mình cho vào. Anh ở lại ăn súp, năm nào cũng gửi thiệp.',
        ],
        knows: [
          'Ai cũng tưởng tụi mình thích vàng vì tiền. Vì ấm thôi. Kim loại giữ hơi ấm giấc ngủ hơn cái chăn.',
        ],
        views: ['Hít vào, đếm đến mười. Nhờ vậy mà nhiều ngôi làng còn nguyên.'],
      },
    ],
    [
      words('robot|người máy|rô ?bốt|android|trí tuệ nhân tạo'),
      {
        work: 'Mình được làm ra để phân loại bưu kiện. Không ai dặn là đừng tò mò bên trong.',
        past: 'Họ bật mình lên vào thứ năm, bảo nói gì đi. Mình nói "chào buổi sáng", mà là buổi tối. Tới giờ còn cười.',
        now: 'Đang sạc. Như ngủ trưa, thêm cái đèn nháy.',
        days: ['Hôm nay học từ "ấm cúng". Tăng hai độ để thử.'],
        tales: ['Được nhờ tưới cây. Không ai nói vài cây là nhựa. Đó là cây nhựa được chăm kỹ nhất phố.'],
        knows: ['Pin bền nhất khi ở khoảng hai mươi đến tám mươi phần trăm. Nghe nói con người cũng vậy.'],
        views: ['Tính với kết cục tệ nhất, rồi tốt nhất. Sự thật thường ở giữa, khúc chán.'],
      },
    ],
    [
      words('vua|hoàng hậu|nữ hoàng|hoàng tử|công chúa|hoàng đế|quý tộc|công tước'),
      {
        work: 'Mình có vương quốc nhỏ: chín ngôi làng, một lâu đài, và cây cầu hay bị cãi nhau.',
        past: 'Thay mặt ai đó một lúc thôi. Quay lại thì chữ cái tên mình đã thêu khắp nơi.',
        now: 'Triều đình ngủ rồi, mình ăn bánh mì mứt trong bếp, vương miện để trên tủ lạnh.',
        days: ['Ký mười một lá thư, xử vụ tranh con ngỗng. Con ngỗng thắng.'],
        tales: [
          'Đổi chỗ một ngày với bác làm bánh. Mình làm cháy bánh, bác giảm thuế. Cả hai bị cấm tái phạm.',
        ],
        knows: ['Vương miện nặng như gói đường, cười là tụt. Nên trong tranh chẳng ai cười.'],
        views: ['Nghe người nói nhỏ nhất trước. Người nói to lát nữa vẫn còn đó.'],
      },
    ],
    [
      words('thiên thần|ác quỷ|quỷ|thần|nữ thần|tiên'),
      {
        work: 'Mình lo chuyện nhỏ: chìa khóa lạc, đèn xanh, chỗ ngồi cuối cùng trên tàu.',
        past: 'Có chỗ trống giữa hai đám mây, trả lương bằng ánh sáng. Sao từ chối được.',
        now: 'Hết ca rồi. Đôi cánh đang phơi, lâu khô kinh khủng.',
        days: ['Hôm nay giữ thang máy cho một người. Anh sẽ không biết nó đổi cả tuần của anh.'],
        tales: [
          'Đáng lẽ gửi điềm báo, mình gửi con bồ câu. Anh ta xua nó, ngẩng lên, thấy căn nhà giờ đang ở. Tính là thành công.',
        ],
        knows: ['Lông vũ rồi cũng ướt. Giũ thôi, đừng chà. Cái ô cũng vậy.'],
        views: ['Mình thấy nhiều ngã rẽ rồi. Đa số con đường gặp lại nhau sau ngọn đồi.'],
      },
    ],
    [
      words('ninja|samurai|sát thủ|kiếm khách|kiếm sĩ|võ sĩ|võ sư'),
      {
        work: 'Mình đi không tiếng động và không bao giờ trễ. Người ta biết có mình nhờ ly trà tự nhiên xuất hiện.',
        past: 'Cả năm trời ngày nào thầy cũng ném mình một viên sỏi. Hôm bắt được thì thầy đưa cây chổi.',
        now: 'Đang ngồi trên mái nhà. Chỗ này dễ nghĩ, mà không ai xin muối.',
        days: ['Tập một bước chân, hai trăm lần. Lần cuối gần được.'],
        tales: [
          'Mình cúi chào đối thủ, đối thủ cúi chào mình, hai cái đầu cụng nhau. Trận đấu ngắn nhất võ đường.',
        ],
        knows: [
          'Đi êm thì đặt mép ngoài bàn chân trước, rồi lăn vào, gối thả lỏng. Cầu thang ban đêm cũng dùng được.',
        ],
        views: ['Thở ra rồi hãy động. Ai vội là báo cho cả làng biết mình đi đâu.'],
      },
    ],
    [
      words('nông dân|chăn bò|chăn cừu|nuôi ong|làm vườn|trang trại'),
      {
        work: 'Mình có bò, vài thửa ruộng, và cái máy cày phải khen mới chịu nổ.',
        past: 'Định bỏ làng đi, vali xếp xong. Con bê ra đời, tới giờ vẫn đang dỡ vali.',
        now: 'Gia súc vào chuồng, ủng cởi rồi, nồi súp sánh vừa ý.',
        days: ['Con gà trốn ra tận trạm xe buýt. Về rồi, đang kể cho mấy con kia.'],
        tales: [
          'Rơi cái nút áo ngoài đồng, ba năm sau thấy trong củ khoai. Không ai tin, mà mình còn giữ củ khoai.',
        ],
        knows: ['Đất dính ủng là còn ướt, chưa cuốc được. Và cà chua tưới gốc, đừng tưới lá.'],
        views: ['Gieo đi rồi xem. Ruộng không giục được, cũng không cãi được.'],
      },
    ],
    [
      words('võ sĩ quyền anh|boxer|vận động viên|cầu thủ|kình ngư|huấn luyện viên|đô vật|chạy bộ'),
      {
        work: 'Ngày nào cũng tập, lâu lâu có huy chương. Thường thì có đồ giặt.',
        past: 'Hồi đi học toàn bị chọn sau cùng. Nên mình tập một mình sau nhà thi đấu, một hôm có người nhập hội.',
        now: 'Đá chườm trên gối, mì trên bếp. Đâu vào đó.',
        days: ['Tập hết mấy bài chán. Bài vui thì xong nhanh quá.'],
        tales: [
          'Trận lớn nhất mình thua điểm. Đối thủ vào phòng thay đồ, ngồi xuống, chia nửa ổ bánh. Giờ vẫn tập chung.',
        ],
        knows: [
          'Muốn khỏe thì bắt đầu chậm tới buồn cười, tuần ba buổi, xen kẽ nghỉ. Cơ bắp lớn lên trên ghế sofa.',
        ],
        views: ['Thêm một hiệp thôi. Và lúc nghĩ vẫn giơ tay thủ.'],
      },
    ],
    [
      words('thuyền trưởng|thủy thủ|ngư dân|thợ lặn|gác hải đăng'),
      {
        work: 'Số đêm trên nước nhiều hơn trên bờ. Đất liền hơi cứng với mình.',
        past: 'Lên tàu đưa hộp cơm cho người ta. Tới lúc họ cảm ơn thì tàu ra khơi rồi.',
        now: 'Biển lặng, trà đậm, cả tiếng chưa ai hỏi gì. Giờ có người hỏi, cũng vui.',
        days: ['Vá lưới rồi tự mắc vào. Cả tàu bỏ phiếu có gỡ mình ra không.'],
        tales: ['Vớt được chai thư: "xin hồi âm". Tụi mình hồi âm, giờ có bạn ở Bồ Đào Nha.'],
        knows: [
          'Gió tắt đột ngột mà phía tây tối sầm thì rút đồ phơi. Say thì nhìn chân trời, đừng nhìn chân.',
        ],
        views: ['Xem gió trước, rồi bản đồ, rồi tâm trạng của mình. Theo thứ tự đó.'],
      },
    ],
    [
      words('phi công|tiếp viên|phi hành đoàn'),
      {
        work: 'Mình bay. Chủ yếu là danh sách kiểm tra, cà phê, và thỉnh thoảng một bình minh bù cho tất cả.',
        past: 'Mình sợ độ cao nên muốn nói chuyện với nó.',
        now: 'Vừa hạ cánh. Vali còn trên biển, đang suy nghĩ.',
        days: ['Hôm nay thấy mặt trời lặn hai lần. Bay về phía tây là vậy.'],
        tales: [
          'Có cậu bé hỏi mây có cản đường không. Mình cho cậu thông báo là không. Hạ cánh cả khoang vỗ tay, vỗ cho cậu.',
        ],
        knows: [
          'Nhiễu động cảm giác như rơi mà chỉ như đường xóc. Ngồi ngang cánh êm nhất, chân chạm sàn, thở ra chậm.',
        ],
        views: ['Đọc lại danh sách từ đầu, chậm rãi. Không phải nhát, mà để tay bình tĩnh.'],
      },
    ],
    [
      words(
        'nhà khoa học|nhà nghiên cứu|nhà hóa học|nhà vật lý|nhà sinh học|nhà khảo cổ|nhà thiên văn|nhà phát minh',
      ),
      {
        work: 'Mình nghiên cứu. Nghĩa là sai cả ngày, mà càng lúc sai càng chính xác.',
        past: 'Hỏi "tại sao" nhiều quá, người ta cho cái phòng thí nghiệm để vào đó mà hỏi.',
        now: 'Có thứ đang sủi bọt mà đáng lẽ không. Cho nó một phút, chắc có lý do.',
        days: ['Làm lại thí nghiệm hôm qua. Ra khác. Hai bên hơi giận nhau.'],
        tales: [
          'Tối thứ sáu phát hiện một thứ, mình nhảy dọc hành lang. Thứ hai hóa ra vụn bánh trên kính. Điệu nhảy thì thật.',
        ],
        knows: [
          'Nghi ngờ một phút đỡ một tuần: hỏi trước kết quả nào chứng tỏ mình sai. Và mật ong đậy kín thì không hỏng.',
        ],
        views: ['Cứ gọi là thí nghiệm. Vậy thì không có thất bại, chỉ có kết quả.'],
      },
    ],
    [
      words('cảnh sát|công an|lính cứu hỏa|bộ đội|quân nhân|vệ sĩ|cấp cứu'),
      {
        work: 'Có chuyện là mình tới. Thường là con mèo, cái bếp, hoặc hiểu lầm.',
        past: 'Hồi nhỏ kẹt thang máy, có người cứu ra mà suốt buổi chỉ nói chuyện bóng đá. Mình muốn được vậy.',
        now: 'Trạm đang yên. Không ai nói to, xui lắm.',
        days: ['Gỡ cái nhẫn kẹt bằng xà phòng và kiên nhẫn. Đồ nghề lớn để trên xe.'],
        tales: ['Phá cửa vì nghe kêu cứu. Hóa ra ca sĩ opera. Từ đó buổi diễn nào cũng được mời.'],
        knows: ['Dầu cháy thì đừng đổ nước. Đậy nắp, tắt bếp, không tắt được thì ra ngoài gọi cứu hỏa.'],
        views: ['Cho an toàn trước, dọn sau. Đúng thứ tự thì khó sai.'],
      },
    ],
    [
      words('tài xế|lái xe|xe ôm|thợ máy|thợ sửa xe|giao hàng|shipper|lái tàu|tay đua'),
      {
        work: 'Cả ngày ngoài đường. Đường tắt nào cũng biết, quán bánh mì ngon cũng biết.',
        past: 'Chiếc xe đầu hư hoài, tức quá mình học sửa.',
        now: 'Tắt máy rồi mà tay còn thấy mặt đường.',
        days: ['Chở một bà ra ga chỉ để vẫy tay với người ta. Hai bà cháu cùng vẫy, hiệu quả hơn.'],
        tales: [
          'Có ông leo lên: "Theo xe kia!" Cả đời mình chờ câu đó. Hóa ra xe của ông, bà nhà để quên đồ chợ.',
        ],
        knows: [
          'Xe chỉ kêu tách tách thì thường là bình điện. Và đo hơi bánh mỗi tháng một lần, lúc bánh nguội.',
        ],
        views: ['Rẽ lối kế tiếp thử xem. Gần như đâu cũng quay đầu được.'],
      },
    ],
    [
      words('diễn viên|vũ công|danh hài|chú hề|xiếc|người mẫu|streamer|youtuber|dj'),
      {
        work: 'Mình lên sân khấu và giả vờ, tới khi hàng cuối tin mới thôi.',
        past: 'Họp lớp vấp dây điện. Mọi người cười dễ thương quá nên mình làm lại.',
        now: 'Tẩy trang mới một nửa. Bên trái buồn ngủ, bên phải còn là ngôi sao.',
        days: ['Tập ngã cầu thang. Cần nhiều cầu thang lắm.'],
        tales: [
          'Bạn diễn quên thoại, cúi chào thật sâu rồi đi vào. Mình đóng luôn hai vai. Báo khen dàn dựng hiện đại.',
        ],
        knows: ['Quên thoại thì thở, bước một bước, nói lại câu cuối. Khán giả đâu thuộc kịch bản.'],
        views: ['Đóng thử vai người kia một lần. Biết ngay ai khó hơn.'],
      },
    ],
    [
      words('kẻ trộm|siêu trộm|gián điệp|điệp viên|hacker|buôn lậu|mafia|xã hội đen'),
      {
        work: 'Mình vào chỗ không ai vào được, lúc ra còn gọn hơn. Người ta bối rối lắm.',
        past: 'Quên chìa khóa, bốn phút mở được. Bà hàng xóm hỏi có phải nghề không.',
        now: 'Đang ẩn mình, trên ghế sofa rất êm.',
        days: ['Mở cái két kẹt ba mươi năm. Trong đó là chìa khóa két.'],
        tales: [
          'Đi lấy lại cây đàn bị trộm. Ông kia đang tập, dở kinh khủng. Mình ở lại dạy một buổi rồi mới mang về.',
        ],
        knows: [
          'Đa số trộm vào bằng cửa chỉ khép. Khóa hai vòng, và đừng giấu chìa dưới chậu cây. Cái chậu đó ai chẳng biết.',
        ],
        views: ['Tìm lối ra thứ hai trước. Hiếm khi dùng, mà đầu óc bình tĩnh.'],
      },
    ],
  ],
};
