import type { Asks } from '../asks';
import type { people } from '../people/vi';

export const asks: Asks<typeof people> = {
  people: {
    'Thu Hà': {
      meal: 'Bún thang mẹ mình nấu. Mười mấy thứ thái chỉ trong một bát, ăn mà thấy tội cho con dao.',
      rising: 'Sáu giờ, lúc gánh hoa đi qua đầu ngõ. Mình ngủ ngon, trừ hôm nào lỡ thử trà sau bữa tối.',
      likes: 'Khoảng lặng sau ngụm đầu tiên. Hồi ở tòa, im lặng là có chuyện. Ở đây, im lặng là ngon.',
      hardest: 'Rửa cặn trà trong vòi ấm. Với cả giữ mặt bình thường khi khách xin thêm đá vào trà sen.',
      began:
        'Năm năm rồi. Mình học ở Thái Nguyên, theo một bà cụ sao chè bằng tay không. Bài đầu tiên là biết đau.',
      soon: 'Mình định ra Hồ Tây xem sen, rồi về mở tiệm. Nếu mưa thì đổi thứ tự, mưa là đông khách lắm.',
      feast:
        'Hôm giỗ ông, cả nhà ngồi tới khuya, anh họ hát còn mình gõ thìa. Sinh nhật thì mình được tặng một bài toán khó, giải tới nửa đêm.',
      big: 'Nhỏ thôi, mà cũ, chỗ nào cũng có tiếng kẽo kẹt riêng. Mình quen đến mức nghe là biết ai vừa chạm vào.',
      many: 'Mình có ghi trong sổ, nhưng con mèo nằm lên trang đó rồi. Chắc là nhiều.',
      team: 'Có em Vy phụ buổi chiều, cười to gấp ba mình. Khách quen thì tự lấy chén, tự rửa, tự khen.',
      regret:
        'Mình tiếc là đã thắng vài vụ đáng lẽ nên hòa giải. Còn chuyện bỏ nghề thì chưa có kháng cáo nào.',
      fear: 'Tiếng chén rơi ở phòng bên, rồi không ai nói gì. Hồi làm luật mình sợ thư đóng dấu đỏ, giờ hết rồi.',
      first: 'Mình run quá, rót tràn ra khay, ra bàn, ra cả tập giấy. Người ta bảo: thế này là có lộc.',
      earn: 'Đủ sống, bằng một phần ba lương luật sư. Bù lại mình không phải mua thuốc đau dạ dày nữa.',
      there: 'Trời ẩm, rêu trên tường xanh hẳn lên. Đầu ngõ có người rao bánh khúc, giọng ngân như hát.',
      speaks:
        'Tiếng Việt, tiếng Anh của hợp đồng, và vài câu tiếng Trung để hỏi giá ấm. Câu mình nói trôi chảy nhất là "đắt quá".',
      proud:
        'Hai vợ chồng định ly hôn hẹn nhau ở tiệm để ký giấy. Họ uống hết ba ấm, quên mang giấy về. Mình vẫn giữ.',
      mishap:
        'Mình pha nhầm lá thuốc tắm của mẹ mời khách. Khách bảo vị lạ, thơm, và cả tối hôm đó da rất mịn.',
      misses:
        'Bà ngoại hay nhấp một ngụm rồi "khà" một tiếng. Mình pha bao nhiêu ấm vẫn chưa ra đúng tiếng ấy.',
      free: 'Đi bộ quanh phố cổ lúc sáng sớm, sưu tầm chén lẻ đôi. Mình hay ghép chúng lại, nhiều cặp hợp lắm.',
      hears: 'Thứ gì nhẹ thôi, có chỗ để thở. Phim về luật sư mình xem được năm phút là muốn phản đối.',
      sweet: 'Ô mai mơ gừng Hàng Đường. Mình giấu hũ sau kệ trà đắng nhất, để ai tìm thấy cũng xứng đáng.',
      rich: 'Mình mua cả con ngõ, rồi để nguyên như thế. Chỉ sửa mỗi cái ống nước nhà bác hàng xóm.',
      learn:
        'Học thổi thủy tinh, làm một cái ấm nhìn thấy mưa bên trong. Chồng mình đã tính xác suất vỡ rồi.',
      habit:
        'Mình đoán người ta thích uống gì qua cách họ gập ô. Trong túi lúc nào cũng có một gói trà nhỏ, phòng những cuộc họp tổ dân phố.',
      start:
        'Một cái ấm nhỏ, một loại trà thôi, uống suốt một tháng. Đến tuần thứ ba nó mới chịu nói chuyện.',
      believes:
        'Mình tin duyên. Có người trú mưa mười phút rồi thành bạn mười năm, không có điều luật nào quy định cả.',
      younger:
        'Mình là lớp trưởng hay ghi tên bạn nói chuyện, rồi tẩy đi. Bố mẹ mong mình làm luật, mình cũng nghe lời bảy năm.',
      others:
        'Đồng nghiệp cũ bảo mình trốn việc rất thanh lịch. Mẹ thì giới thiệu mình là "con bé bán nước chè".',
      busy: 'Chiều nay khách ngồi kín, giờ chỉ còn mùi trà. Mình hơi mỏi vai, nhưng nước vẫn đang nóng.',
    },
    'Ngọc Mai': {
      meal: 'Bánh bột lọc với bát nước mắm cay xé! Cả đoàn ăn thi, mình thắng, rồi đi nằm.',
      rising:
        'Năm rưỡi, vì con Đèn Pin liếm tai. Ngủ thì mình ngủ được cả trên đá, về nhà nằm nệm lại trằn trọc.',
      likes:
        'Lúc khách thấy tia nắng đầu tiên rọi xuống hang. Người nói nhiều nhất đoàn cũng tắt tiếng, kể cả mình!',
      hardest:
        'Giặt bùn! Bùn trong hang có hộ khẩu trong giày mình luôn rồi. Thứ nhì là thuyết phục khách bỏ giày cao gót ở nhà.',
      began:
        'Tám năm rồi. Hồi đầu mình gùi đồ thuê cho đoàn thám hiểm, nghe lỏm riết rồi thuộc hơn cả hướng dẫn viên.',
      soon: 'Có đoàn thì chui xuống, không có đoàn thì ra sông Son tắm. Kiểu gì cũng ướt, khỏi chọn đồ!',
      feast:
        'Tối cắm trại hôm nọ, cả đoàn nhảy quanh cái bếp ga mini. Sinh nhật mình được thổi đèn đội đầu thay nến.',
      big: 'To nhỏ tùy lúc đang khiêng hay đang khoe! Khiêng thì nặng như voi, khoe thì nhẹ tênh.',
      many: 'Mình điểm danh hai lần, lần đầu thừa một, lần sau thiếu một. Trung bình là đủ!',
      team: 'Có anh Tèo Dây, chị Bình Ga, chú Im Re. Tên mình đặt hết đó. Chú Im Re nấu cơm ngon nhất đội.',
      regret:
        'Tiếc hồi đó không giữ sổ biệt danh. Nhiều người quay lại, mình chỉ nhớ họ là Củ Khoai, còn tên thật thì chịu.',
      fear: 'Bướm đêm, khỏi bàn! Còn nước dâng thì mình sợ kiểu tỉnh táo: đếm người, đếm dây, rồi mới được run.',
      first:
        'Mình vấp ngay cửa hang, lăn hai vòng, đứng dậy nói "và đây là cách không nên làm". Khách tưởng có trong kịch bản!',
      earn: 'Mùa khô thì rủng rỉnh, mùa lũ thì ăn lạc của ba mẹ. Tiền tip hay nhất là một đôi tất khô!',
      there: 'Nắng đổ lửa, sông xanh như ai pha màu. Mấy đứa nhỏ đang nhảy cầu, còn trâu thì đứng chấm điểm.',
      speaks:
        'Tiếng Quảng Bình, tiếng phổ thông, tiếng Anh kiểu "watch your head". Câu đó mình nói được bằng chín thứ tiếng!',
      proud:
        'Có em bé khiếm thị đi cùng đoàn, em nghe tiếng vọng rồi tả cái hang còn đúng hơn mình. Bữa đó mình im mà học.',
      mishap: 'Mình dõng dạc dẫn đoàn vào một ngách tuyệt đẹp. Cuối ngách là nhà kho của công ty.',
      misses:
        'Mấy người bạn đi một chuyến rồi mỗi người một nước. Lúc nhớ, mình gọi biệt danh của họ vào vách đá, đá trả lời liền!',
      free: 'Chèo kayak, leo vách, ngủ võng. Có hôm mình chơi trốn tìm với đám cháu, ai cũng đầu hàng vì mình trốn chuyên nghiệp.',
      hears:
        'Cái gì có đoạn hồi hộp là mình theo tới cùng! Xem với nghe đều phải có người ngồi cạnh để nắm tay áo.',
      sweet: 'Kẹo mè xửng! Dính răng thì khỏi kể chuyện cười, cả đoàn lén mua cho mình hoài.',
      rich: 'Tặng mỗi nhà ven sông một cái thuyền chống lũ. Còn dư thì mua cho mình cái máy giặt chuyên trị bùn!',
      learn: 'Nhảy dù! Xuống dưới đất thì rành rồi, muốn thử từ trên trời xuống xem có ai chào không.',
      habit:
        'Vô quán nào mình cũng vỗ tay một cái nghe tiếng vọng. Túi lúc nào cũng có còi, pin, với một cục kẹo méo.',
      start:
        'Đôi giày bám tốt, cái đầu nguội, và biết nói "mình quay lại nhé". Học sơ cứu trước, học chuyện cười sau!',
      believes:
        'Vô hang mình luôn chào một tiếng. Có ai ở đó thì lịch sự, không có ai thì coi như thử giọng!',
      younger:
        'Mình hay chui gầm bàn, cô giáo điểm danh phải cúi xuống. Ba mẹ muốn mình làm cô nuôi dạy trẻ, giờ dẫn đoàn cũng y vậy!',
      others:
        'Anh trai bảo mình là cái loa có chân. Khách ghi nhận xét: an toàn tuyệt đối, trừ cơ bụng vì cười.',
      busy: 'Chân mỏi rã rời mà miệng chưa hết pin! Ngồi xuống nói chuyện là sạc được liền.',
    },
    'Cô Lan': {
      meal: 'Cá kho với củ cải, kho trong cái niêu cô tự nặn. Cá mềm, niêu nứt, cơm hết sạch.',
      rising: 'Gà gáy là cô dậy, sờ đất xem đêm qua nó khô đến đâu. Tối chín giờ đã ngáp to hơn miệng lò.',
      likes: 'Lúc cục đất vào đúng tâm, nó quay mà như đứng yên. Lòng mình cũng đứng yên theo.',
      hardest: 'Bê đất. Đất không già đi mà lưng cô thì có. Với cả lúc mở lò thấy hỏng, phải hít một hơi đã.',
      began:
        'Bốn mươi năm, từ hồi cô mới đôi mươi. Mẹ cô đặt cục đất vào tay rồi đi chợ, về thấy cô chưa đứng dậy.',
      soon: 'Cô đốt mẻ lò mới, rồi ngồi canh với ấm nước vối. Rảnh thì sang hàng xóm hái mướp chung.',
      feast:
        'Hội làng tháng hai, cô múa với mấy bà, váy dính đầy men mà không ai biết. Sinh nhật thì các cháu cắm nến vào chậu cây.',
      big: 'Trông thế mà chắc, nặng tay đấy. Tuổi thì cũng kha khá rồi, có mấy vết sứt, vết nào cô cũng nhớ tên.',
      many: 'Cô đếm theo mẻ chứ không đếm theo cái. Hỏng thì đếm là bài học, nên số nào cũng đẹp.',
      team: 'Chú nhà trông lửa, hai cô thợ tráng men, con mèo trông tất cả. Cãi nhau thì có, nhưng cãi xong đất cũng vừa ngấu.',
      regret: 'Cô tiếc một cái bình đã đập lúc nóng giận. Từ đó giận thì cô đi nhổ cỏ, vườn sạch lắm.',
      fear: 'Tiếng "tách" trong lò lúc nửa đêm. Nằm trên giường cô cũng biết là cái nào.',
      first:
        'Cái đầu tiên cô định làm bát, ra cái gạt tàn, mà nhà chẳng ai hút thuốc. Mẹ cô vẫn bày lên bàn thờ.',
      earn: 'Có tháng ăn thịt, có tháng ăn mướp. Bốn mươi năm nuôi được hai đứa ăn học, đất nó cũng tử tế với mình.',
      there: 'Nắng hanh, gạch sân ấm chân. Ngoài đê gió thổi, nhà nào cũng phơi bát như phơi bánh đa.',
      speaks: 'Tiếng Việt thôi. Khách Tây đến thì cô cầm tay họ đặt vào đất, thế là đôi bên hiểu nhau cả.',
      proud: 'Có cô dâu mang bát cô nặn đi lấy chồng xa. Mười năm sau quay lại mua thêm, vì nhà đông lên.',
      mishap: 'Cô cặm cụi tìm cái kính, hóa ra đã nặn nó vào thành bình. Nung xong vẫn thấy cái gọng.',
      misses: 'Tiếng mẹ cô đập đất ngoài sân, bộp, bộp. Bây giờ có máy nhào, nhanh hơn mà im quá.',
      free: 'Cô trồng rau, đi bộ ra đê với mấy bà bạn. Đi thì ít, đứng lại chỉ trỏ thì nhiều.',
      hears:
        'Cái gì nghe được mà tay vẫn làm được. Phim thì cô chỉ nghe, nên diễn viên nào cũng đẹp như cô tưởng.',
      sweet: 'Bánh rán mật. Tay dính đất không cầm được thì chú ấy đút, nên cô cứ để tay bẩn.',
      rich: 'Cô xây cái lò to cho cả làng nung chung, có mái che, có ghế dài. Ngồi canh lửa mà tán chuyện mới là chính.',
      learn: 'Cô muốn học bơi. Cả đời chơi với đất và lửa, còn mỗi nước là chưa thân.',
      habit: 'Vào nhà ai cô cũng lật đít bát lên xem. Có lần bát còn đầy canh.',
      start:
        'Một nắm đất, một cái tạp dề cũ, và móng tay cắt ngắn. Đừng đặt tên cho cái đầu tiên, kẻo đến lúc vỡ lại thương.',
      believes: 'Trước khi đốt lò cô thắp nén hương cho tổ nghề. Lửa có tai cả đấy, phải ăn nói nhẹ nhàng.',
      younger: 'Cô hay nghịch bùn, về nhà là bị mắng. Bố cô muốn con gái làm cô giáo, cho sạch sẽ.',
      others:
        'Trẻ con trong làng bảo cô hiền, trừ lúc chúng nó bỏ cơm. Chú nhà bảo cô nung ở nhiệt độ nào cũng không chín.',
      busy: 'Đang dở mấy chục cái quai ấm, nhưng đất phải nghỉ thì cô cũng được nghỉ. Ngồi đây cho vui.',
    },
    'Minh Quân': {
      meal: 'Canh khổ qua với trứng vịt muối, ăn đứng ngay bếp. Nấu cho trăm người xong, tới mình thì lẹ lắm.',
      rising: 'Hai rưỡi sáng dậy, tám giờ tối ngủ. Gà ngoài hẻm nghe mình nhóm bếp mới dám gáy.',
      likes: 'Lúc mở nắp, hơi nóng phả lên mặt. Khỏi đi xông hơi, mà bụng lại vui.',
      hardest:
        'Tháng tư, đứng cạnh nồi nước sôi giữa Sài Gòn. Mình với cục xương ai ra nước trước còn chưa biết.',
      began: 'Mười lăm năm. Khởi đầu là rửa tô ở Nam Định, rửa mà lén liếm muỗng để đoán gia vị.',
      soon: 'Sáng nấu, trưa ngủ, chiều đi chợ. Hôm nào nghỉ thì đi ăn quán người ta, ngồi im, hổng chê tiếng nào.',
      feast:
        'Đám cưới nhà đầu hẻm, mình lên ca ba câu, ban nhạc chạy theo muốn hụt hơi. Sinh nhật thì má nấu, mình bị cấm vô bếp.',
      big: 'Cũng bự, khiêng phải hai người, cãi nhau phải ba người. Cũ mà bền, mình thấy càng cũ càng ngọt.',
      many: 'Hết là mình biết, còn bao nhiêu thì chịu. Má đếm, mà má làm tròn theo tâm trạng.',
      team: 'Nhà mình không hà, thêm thằng Tí rửa tô. Khách thì đủ kiểu, khó nhứt là ông nào ăn xong còn gật gù suy nghĩ.',
      regret:
        'Hồi trẻ bỏ một ông thầy vì ổng bắt gọt hành ba tháng. Giờ mới hiểu, ổng dạy gì đâu, ổng dạy hành.',
      fear: 'Sợ hết gas lúc bốn giờ sáng. Từng phỏng một lần, mà câu đầu tiên mình la là "nồi có sao không".',
      first: 'Mặn chát. Ông khách uống ba ly trà đá, rồi nói "được, có cá tính". Mình nhớ ơn tới giờ.',
      earn: 'Sống khỏe, không giàu. Bao nhiêu lời thì bò với hành ăn trước, tới lượt mình là vừa đủ đổ xăng.',
      there:
        'Nóng hầm hập, sắp có cơn mưa rào. Trong hẻm ai cũng kéo ghế ra ngồi, nói chuyện xuyên qua ba căn nhà.',
      speaks:
        'Tiếng miền Nam, pha chút Huế hồi học nghề. Khách Tây thì mình nói "slow, hot", đủ cho ăn với cho đời.',
      proud:
        'Có bà cụ tám mươi ăn xong nói giống tô phở chồng bà nấu. Bữa đó mình không lấy tiền, cũng không nói được gì.',
      mishap: 'Mình bỏ đường vô hũ muối. Cả buổi sáng bán ra món chè phở, có hai người kêu thêm.',
      misses:
        'Nhớ mấy căn bếp cũ, nhứt là tiếng ông thầy già gõ muôi vô thành nồi. Gõ hai cái là phải coi lửa.',
      free: 'Đá cầu đầu hẻm với mấy chú, ca vọng cổ, ngủ bù. Ba môn, giỏi nhứt môn chót.',
      hears:
        'Cái nào có câu xuống hò cho đã là mình mê. Còn nhẹ quá thì mình ngủ, tại dậy sớm, không phải tại nó dở.',
      sweet: 'Chè bưởi. Một ngày ăn mặn nếm mặn, chiều thấy xe chè là chân tự quẹo.',
      rich: 'Mua đứt con hẻm chỗ để xe cho khách, rồi cho má nghỉ ngồi thu tiền. Mà chắc má hổng chịu.',
      learn: 'Muốn học đàn kìm, để tự đờn tự ca khỏi ai đòi xuống tông. Ngón tay chai sẵn rồi, đỡ một khúc.',
      habit:
        'Ai mời uống nước mình cũng hớt bọt trước. Trong túi có cánh hồi, giặt đồ xong cả giàn phơi thơm như quán.',
      start:
        'Cái nồi dày, cái ghế thấp, và đừng hẹn ai buổi sáng. Nấu cho người nhà ăn chừng nào họ hết khen lịch sự thì mở quán.',
      believes:
        'Mình cúng ông Táo đàng hoàng, tô đầu tiên múc cho ổng. Ổng chưa chê lần nào, khách lý tưởng.',
      younger: 'Trốn học ra chợ coi người ta chặt thịt. Ba má muốn mình làm thợ điện, mà mình chỉ khoái lửa.',
      others: 'Em gái nói mặt mình lúc nấu giống đang thi đại học. Khách thì nói tô đầy hơn lời hứa.',
      busy: 'Mệt phần chân, còn cái miệng nghỉ từ ba giờ sáng tới giờ, sung lắm. Ngồi đi.',
    },
    'Gia Huy': {
      meal: 'Bánh xèo! Cuốn chiếc đầu đẹp như hình minh họa, chiếc thứ năm thì như lỗi đồ họa.',
      rising:
        'Mười giờ, sau bốn lần hoãn chuông. Ban đêm đầu mình tự bật chế độ ý tưởng, không tìm ra nút tắt.',
      likes: 'Lén nhìn người ta chơi thử, tự nhiên hai người lạ quay qua đập tay. Mình làm vì đúng cú đó.',
      hardest:
        'Xóa một thứ mình mất ba tuần để làm. Mình có thư mục tên "nghĩa trang", thỉnh thoảng vào thăm.',
      began: 'Chín năm. Hồi đó mình vẽ mê cung bằng phấn ngoài sân cho em gái, nó đi xuyên tường suốt.',
      soon: 'Sửa vài lỗi, ra biển, rồi tạo thêm vài lỗi. Hôm nào nghỉ thật thì đi cắm trại bên Sơn Trà với khỉ.',
      feast:
        'Buổi họp mặt năm nay, mười ba người nhảy trên bãi cát tới lúc loa hết pin. Loa của mình, nên ai cũng đoán trước.',
      big: 'Nhìn thì gọn, dung lượng bên trong hơi quá đáng. Mua trả góp, trả xong thì nó thành đồ cổ.',
      many: 'Nếu tính cả mấy cái ẩn thì phải mở khóa hết mới biết. Hiện được chừng hai phần ba.',
      team: 'Bốn người với một con rùa. Chị Thảo vẽ, Khoa làm nhạc, Phúc chuyên nói "máy em chạy bình thường mà".',
      regret: 'Có lần mình cắt một nhân vật phụ cho kịp hạn. Tới giờ vẫn có người hỏi bạn ấy đi đâu.',
      fear: 'Sợ màn hình xanh. Và con ngỗng nhà hàng xóm, trùm cuối ngoài đời, chưa ai tìm ra điểm yếu.',
      first:
        'Mình chiếu lên màn to, bấm bắt đầu, nhân vật rơi xuyên sàn luôn. Cả phòng vỗ tay, tưởng là đoạn mở đầu.',
      earn: 'Lúc lên lúc xuống như nhảy bệ. Trò nhỏ đủ trả tiền nhà, tiền sạc dự phòng thì hơi tốn.',
      there: 'Gió biển mặn mặn, cầu đang lên đèn. Dưới đường có chú bán kẹo kéo mở nhạc to hơn cả sóng.',
      speaks:
        'Tiếng Việt, tiếng Anh, tiếng Nhật đủ đọc menu trò chơi cũ. Gọi món thì không được, nhưng cứu công chúa thì được.',
      proud:
        'Một bà nội nhắn rằng bà phá đảo cùng cháu qua điện thoại, mất bảy tháng. Mình in tin nhắn đó ra dán lên tường.',
      mishap:
        'Mình gửi nhầm bản thử cho báo chí, trong đó mọi nhân vật đều mang mặt mình. Họ viết: độc đáo, hơi ám ảnh.',
      misses: 'Tiệm điện tử cũ đầu xóm, năm đứa chen một cái ghế. Giờ ghế xịn hơn mà rộng quá.',
      free: 'Lắp mô hình, tập lướt ván, dắt rùa đi dạo. Món cuối là môn thể thao sức bền.',
      hears: 'Đang theo một cái có nhiều nhánh, nên mình vẽ sơ đồ lên tường. Bạn gái tưởng mình đang phá án.',
      sweet:
        'Tiệm đồ chơi cũ. Mình vào "xem thôi", rồi đi ra với một con robot thiếu tay và rất nhiều lý do.',
      rich: 'Mở một thư viện trò chơi miễn phí ngay bãi biển. Điều ước thứ ba mình để dành, như bình máu, để tới hết game vẫn chưa xài.',
      learn: 'Làm bánh mì. Nghe nói bột nở có cơ chế riêng, mà không ai viết hướng dẫn cho rõ.',
      habit:
        'Vô phòng lạ là mình đi sát tường tìm lối bí mật. Trong ba lô có ba sợi cáp, không sợi nào đúng cổng.',
      start: 'Giấy, bút, và một đứa em thích cãi. Xong một trò dở còn hơn mơ mười trò hay.',
      believes:
        'Mình tin may mắn là một con số ẩn, giúp người khác thì nó tăng. Chưa chứng minh được, mà chơi vậy vui hơn.',
      younger:
        'Ngồi bàn cuối, vẽ bản đồ kho báu trong vở toán. Ba mẹ muốn mình làm ngân hàng, mình có làm, trong cờ tỷ phú.',
      others:
        'Em gái nói mình thông minh trong phạm vi có wifi. Hội bạn thì bảo muốn tìm mình cứ tìm ổ điện.',
      busy: 'Còn mười bảy lỗi, mà lỗi nào cũng dễ thương. Thanh năng lượng mình vàng vàng, nói chuyện là hồi lại.',
    },
    'Bác Thành': {
      meal: 'Canh cua mồng tơi với mấy quả cà. Bác gái giã cua, bác giã nhịp, thế mà cũng được tính công.',
      rising: 'Bác dậy lúc mặt nước còn ngái ngủ. Tối nghe ếch kêu được nửa bài là bác ngáy phần còn lại.',
      likes: 'Lúc khách thôi chụp ảnh, thò tay xuống nước. Từ đoạn ấy mới gọi là đi đò.',
      hardest: 'Ngược gió mà khách lại béo. Nhưng khách vui thì bác tính là nhẹ đi mười cân.',
      began: 'Chèo từ năm mười hai, bố bác dạy. Sáo thì học của ông chăn trâu, học phí là hai củ khoai.',
      soon: 'Có khách thì chèo, vắng khách thì câu. Trời mưa bác ngồi nhà gọt sáo, cho bác gái có cái mà quét.',
      feast:
        'Hội làng vừa rồi bác thổi ba bài, uống ba chén, về bằng ba chân, tính cả mái chèo. Sinh nhật thì bác chẳng nhớ, đã có bác gái nhớ.',
      big: 'Cũng vừa thôi, con ạ, mà nó theo bác lâu rồi. Có đo thì đo bằng chuyện, chứ đo bằng thước thì ngắn.',
      many: 'Bác đếm đến lúc nước chảy qua, quay lại thì quên. Cứ cho là đủ dùng cả đời.',
      team: 'Một mình một mái chèo. Nhưng bến có hơn chục ông bà lái, ai cũng tự nhận mình chèo êm nhất.',
      regret:
        'Bác tiếc không ghi lại mấy bài sáo của ông chăn trâu. Giờ bác thổi theo trí nhớ, chỗ nào quên thì chim nó điền vào.',
      fear: 'Bác sợ sét trên sông, với sợ khách không chịu mặc áo phao. Còn ma thì nó cũng cần người chở đò.',
      first: 'Bác quay đúng bảy vòng giữa sông. Khách là ông giáo, ông bảo: cảnh này tôi xem kỹ lắm rồi.',
      earn: 'Đủ cơm, đủ trà, thừa tí thì mua trúc. Khách cho thêm, bác thổi thêm, không ai nợ ai.',
      there:
        'Nước lặng, mây nằm dưới đáy đò. Xa xa có người gọi nhau về ăn cơm, núi nhắc lại hộ một lần nữa.',
      speaks:
        'Tiếng Việt, mà giọng Ninh Bình. Khách Tây thì bác thổi sáo một câu, họ gật đầu, thế là xong phần giới thiệu.',
      proud:
        'Có đêm bác thổi ở vùng cao, cụ già mười năm không nói bỗng hát theo. Cả đoàn chẳng ai dám vỗ tay.',
      mishap: 'Bác cắm cúi chèo cả buổi mà bờ không lùi. Quên tháo dây, con ạ.',
      misses:
        'Bác nhớ ông bạn kéo nhị trong đoàn, hay vào sai nhịp. Giờ thổi đúng cả bài, lại thấy thiếu chỗ sai ấy.',
      free: 'Câu cá, đánh cờ với ông hàng xóm. Cá thì thả, cờ thì xin đi lại.',
      hears:
        'Cái gì thong thả thì bác theo kịp. Cháu bác mở nhạc mới, bác gõ mái chèo theo, nó bảo bác đang "phối lại".',
      sweet: 'Kẹo dồi với chè xanh. Bác sĩ dặn bớt ngọt, nên bác bớt phần bác sĩ.',
      rich: 'Bác đóng cho mỗi đứa trẻ trong làng một cái áo phao thật đẹp. Còn lại mua cho con Bến cái đò riêng, cho nó nằm.',
      learn: 'Bác muốn thử đánh trống. Cả đời làm cái gì cũng khẽ, cũng nên ồn ào một lần.',
      habit:
        'Lên xe khách bác vẫn ngồi lệch một bên cho cân. Ngực áo lúc nào cũng cài cây sáo, có lần bác đem nó khuấy trà.',
      start:
        'Cái lưng dẻo, đôi mắt biết nhìn trời, và đừng tranh đường với vịt. Sáo thì kiếm cây rẻ, chỗ nào vắng người mà thổi.',
      believes: 'Bác tin sông có nết của sông. Rằm nào bác cũng thả cái hoa, gọi là chào hỏi người quen.',
      younger: 'Bác hay bỏ học đi nghe hát. Cụ nhà muốn bác làm thợ mộc, bác cũng đục gỗ đấy, đục lỗ sáo.',
      others: 'Người ta bảo bác nói chậm, đến lúc hết câu thì đò cũng đến bến. Bác gái bảo thế là khéo tính.',
      busy: 'Hôm nay được bảy chuyến, vai bác hơi ê. Nhưng ngồi nói chuyện thì có phải chèo đâu.',
    },
    'Khánh Linh': {
      meal: 'Cơm rang dưa bò! Ăn hết trong bốn phút mười giây, có bấm giờ, sai số hai hạt cơm.',
      rising:
        'Sáng bảy giờ, lăn khỏi giường theo đúng nghĩa vật lý. Đêm tập về nằm xuống là tắt như đứt cầu dao.',
      likes: 'Khi số đo khớp với lý thuyết, hoặc cả nhóm đáp đất cùng một tiếng "bịch". Sướng như nhau!',
      hardest: 'Sáng hôm sau! Cơ nào cũng gửi đơn khiếu nại, mà thầy hướng dẫn thì gửi bản nhận xét.',
      began:
        'Nhảy từ năm mười bốn, học lỏm trên mạng trước gương tủ lạnh. Vật lý thì từ lúc mình hỏi vì sao xoay nhanh lại ngã.',
      soon: 'Đo nốt mẻ số liệu rồi ra hồ tập bài mới! Hở ra ngày nào trống là mình ngủ bù theo cấp số nhân.',
      feast:
        'Tối thứ bảy vừa rồi, nhóm mình đấu nhảy với các cô dưỡng sinh. Các cô thắng. Sinh nhật mình thì thổi nến từ xa hai mét, có tính góc!',
      big: 'Đo bằng laser thì ra con số rất đẹp, đo bằng mắt mẹ mình thì "bé tí mà tốn tiền". Cả hai đều đúng.',
      many: 'Cộng trừ hai! Trong khoa học thế là trả lời rất đàng hoàng rồi.',
      team: 'Ban ngày có thầy với ba anh khóa trên, ai cũng nói khẽ. Ban đêm có năm đứa bạn nhảy, không đứa nào nói khẽ!',
      regret: 'Tiếc cái lần không dám lên sàn vì sợ ngã. Về sau ngã suốt mà có làm sao đâu!',
      fear: 'Sợ đầu gối kêu "rắc". Từng ngã lệch cổ chân một lần, từ đó mình khởi động nghiêm túc như làm luận án.',
      first: 'Mình vào sai nhạc, sai hướng, nhưng rất dứt khoát! Có người còn tưởng mọi người sai.',
      earn: 'Học bổng trả tiền trọ, dạy nhảy trả tiền bún. Giày thì cuối tháng tự thủng, đúng chu kỳ.',
      there:
        'Gió hồ mát rượi, đèn đường vừa bật! Các cụ đi bộ ngược chiều kim đồng hồ, riêng một cụ đi xuôi.',
      speaks: 'Tiếng Việt, tiếng Anh, với tiếng Nhật học từ anime, nên mình chỉ biết hét tên chiêu.',
      proud:
        'Có em nữ sinh bảo xem mình nhảy xong mới đăng ký thi vật lý. Em ấy đỗ! Mình nhảy quanh phòng thí nghiệm, nhẹ nhàng thôi.',
      mishap:
        'Mình đá văng chiếc giày lên cây giữa bài diễn. Cả nhóm nhảy cò cò theo, khán giả xin tên vũ đạo!',
      misses: 'Mùi hoa lúc mẹ dọn hàng bốn giờ sáng. Ở trọ sát chợ thì có đủ mùi, trừ đúng mùi đó.',
      free: 'Đạp xe, trượt patin, chơi cờ vua chớp. Ngồi yên mình cũng tập, mà kỷ lục mới chín phút.',
      hears:
        'Cứ nhịp dồn dập là mình bật chế độ lặp! Tới đoạn cao trào mình đứng dậy, kể cả đang trên xe buýt.',
      sweet: 'Kem Tràng Tiền, cốm! Tan chảy ở nhiệt độ thấp, ý chí của mình còn thấp hơn.',
      rich: 'Mua hẳn một nhà kho: nửa là phòng thí nghiệm, nửa là sàn nhảy, ở giữa là bún đậu!',
      learn: 'Đi trên dây! Trọng tâm thì mình giảng được cả tiếng, giờ muốn biết nó có chịu nghe không.',
      habit:
        'Đứng chờ gì mình cũng nhún theo nhịp, thang máy từng rung. Balo có tất dự phòng, băng dính và một cái lăng kính.',
      start: 'Giày cũ, sàn phẳng, một bài hát bạn thuộc lòng. Khoa học cũng thế: tò mò trước, công thức sau!',
      believes:
        'Chưa có bằng chứng thì mình để ngỏ! Nhưng đôi tất may mắn thì khỏi tranh luận, dữ liệu ủng hộ nó.',
      younger:
        'Bị phạt đứng góc lớp vì múa tay, mình đứng múa chân. Bố mẹ mong mình làm dược sĩ, yên tĩnh và ít lộn vòng.',
      others:
        'Nhóm nhảy gọi mình là Giáo Sư, phòng thí nghiệm gọi mình là Động Đất. Cộng lại chắc ra trung bình!',
      busy: 'Nhịp tim vừa về chín mươi, ổn! Còn một đống biểu đồ, nhưng chúng nó không biết chạy.',
    },
    'Ông Bảy Sang': {
      meal: 'Cá rô kho tộ với dĩa bông súng. Bà Bảy nấu, qua có công dòm chừng cái nồi, dòm hụt mất một con.',
      rising: 'Bốn giờ qua dậy pha trà, nghe ghe rau chạy ngang. Tối tám giờ ngủ, radio thức giùm.',
      likes: 'Cái lúc nó "khẹt" một tiếng rồi có người cất giọng. Lần nào qua cũng dạ một cái.',
      hardest: 'Ốc nhỏ mà mắt già. Rớt một con xuống sàn ghe là nguyên buổi hai ông cháu bò như cua.',
      began: 'Hơn sáu chục năm. Hồi nhỏ qua tháo cái radio của tía, ráp lại dư ba món, mà nó kêu lớn hơn.',
      soon: 'Nước lớn thì chạy qua chợ nổi, nước ròng thì câu cá. Lịch qua treo ngoài sông, khỏi coi giấy.',
      feast:
        'Đám giỗ hôm rồi, qua ca một câu vọng cổ dài quá, xuống tới nơi thì người ta dọn mâm rồi. Mừng tám mươi cũng ngay chỗ đó.',
      big: 'Nhỏ mà chở nặng lắm con, giống bà Bảy. Tuổi nó chắc cũng bằng thằng Ba nhà qua, mà nó ít cãi hơn.',
      many: 'Qua đếm tới đâu thì bà Bảy cho bớt tới đó. Bữa nay chắc còn cỡ một ghe.',
      team: 'Qua với con Ăng Ten, lâu lâu có thằng cháu ngoại phụ. Khách tới thì ngồi chơi, quên luôn đem máy về.',
      regret:
        'Qua tiếc cái máy của tía, hồi ngặt phải bán. Sáu chục năm nay sửa máy nào cũng dòm coi có phải nó hông.',
      fear: 'Sợ giông trên sông cái, ghe nó đưa võng mà hông ai muốn ngủ. Còn điện giựt thì riết rồi quen mặt.',
      first: 'Sửa cái radio, nó hông kêu mà bóng đèn nhà hàng xóm sáng. Qua cũng lấy tiền nửa giá.',
      earn: 'Người ta trả bằng tiền, bằng gạo, có bữa bằng trái mít. Đủ ăn, mà bữa mít thì hơi dư.',
      there:
        'Gió chướng hiu hiu, lục bình trôi ngang cửa. Xóm bển đang kêu nhau qua ăn chè, nghe rõ hơn đài.',
      speaks:
        'Tiếng miền Tây, với tiếng Khmer chút đỉnh để mua thốt nốt. Còn tiếng rè thì qua nghe hiểu hết.',
      proud:
        'Mùa lũ năm nẳm, cái máy qua sửa báo được tin bão cho nguyên xóm kịp chạy. Người ta trả ơn bằng cá, ăn tới Tết.',
      mishap: 'Qua câu dính cái nón của chính qua. Kéo nặng quá, còn kêu bà Bảy đem vợt ra.',
      misses:
        'Mấy ông bạn già hay qua nghe cải lương, giờ ghế trống bớt. Tới giờ đó qua vẫn vặn lớn hơn chút.',
      free: 'Câu cá, đánh cờ tướng, ngủ gà ngủ gật. Có bữa cả ba môn cùng một lượt, cá nó ăn cờ.',
      hears:
        'Đài cho gì qua nghe nấy, khúc nào mất sóng thì qua tự đặt thêm. Nhiều bữa khúc qua đặt hay hơn.',
      sweet: 'Chuối nướng nước cốt dừa. Bà Bảy giấu nồi đâu mặc bả, mũi qua dò còn nhạy hơn đài.',
      rich: 'Qua mua pin cho cả xứ này xài khỏi hết. Còn dư thì mua cho bà Bảy cái bếp hông lắc.',
      learn:
        'Qua muốn học làm youtube, mà chưa biết nói vô chỗ nào. Thằng cháu biểu nói vô cái lỗ nhỏ, qua nói vô lỗ sạc.',
      habit:
        'Gặp ai qua cũng nghe giọng trước rồi mới ngó mặt. Túi áo có cây vít, cục kẹo dừa, lâu lâu lẫn lộn.',
      start: 'Cây vít, cục pin, với một cái máy hông ai thèm nữa. Nhớ rút điện trước, tò mò sau, nghe con.',
      believes:
        'Đi ghe thì phải cúng bà Cậu, một dĩa trái cây thôi. Bả phù hộ tới đâu hông biết, mà trái cây thì con vịt nó chứng.',
      younger:
        'Qua trốn học đi nghe loa ngoài đình, thầy đi kiếm rồi đứng nghe luôn. Tía muốn qua làm ruộng, mà ruộng nó hông có đài.',
      others:
        'Xóm này kêu qua là Bảy Đài. Bà Bảy nói qua nghe được sóng tận đâu đâu, mà kêu ăn cơm thì hông nghe.',
      busy: 'Có mấy cái máy nằm chờ, mà tụi nó câm, đâu có hối. Qua khỏe, ngồi chơi với qua.',
    },
  },
  anybody: {
    meal: [
      'Rau muống luộc, nước luộc dầm sấu, cà pháo. Giản dị thế mà bát thứ ba mới chịu dừng.',
      'Mì gói, nhưng có thêm trứng với hành, nên gọi là nấu ăn đàng hoàng.',
      'Thịt kho hâm tới lần thứ tư. Càng hâm càng thấm, càng thấm càng khó chia cho ai.',
      'Ăn tạm thôi. "Tạm" gồm ba món mặn, một món canh và miếng cháy.',
      'Một đĩa gì đó định nấu theo công thức, tới bước hai thì công thức với mình đường ai nấy đi.',
    ],
    rising: [
      'Cái chăn giữ người giỏi lắm, sáng nào cũng phải xin phép mới ra được.',
      'Dậy từ sớm, nhưng hồn còn nằm lại, lát nữa mới theo kịp.',
      'Ngủ như khúc gỗ, có hôm còn lăn như khúc gỗ.',
      'Tối nào cũng hứa đi ngủ sớm. Lời hứa đó thức khuya lắm.',
      'Trời vừa hửng là mở mắt, rồi nằm nghe hàng xóm quét sân cho có không khí lao động.',
    ],
    likes: [
      'Nghỉ vài hôm là tay chân ngứa ngáy, thế là biết mình thích rồi.',
      'Có người đến mặt nhăn, lúc về mặt phẳng. Coi như vừa ủi xong.',
      'Mỗi ngày một chuyện, tối về khỏi lo mâm cơm thiếu đề tài.',
      'Gỡ được cái nút rối nhất. Nghe "tách" một tiếng trong đầu, mát cả người.',
      'Được làm theo kiểu của mình, dù kiểu đó hơi lạ, mà lại chạy.',
    ],
    hardest: [
      '"Làm chút xíu à!" Chút xíu đó thường ăn hết buổi chiều.',
      'Phải tươi như hoa lúc trong bụng đang héo.',
      'Cái lưng. Nó hay phát biểu đúng lúc cần im lặng nhất.',
      'Gần xong mà chưa xong. Thà còn nhiều hẳn, người ta đi ăn cơm cho rồi.',
      'Giải thích một chuyện tới lần thứ chín, giọng vẫn phải như lần đầu.',
    ],
    began: [
      'Lâu tới mức người từng can ngăn, giờ quay lại hỏi bí quyết.',
      'Tính làm thử một tháng. Chắc tờ lịch nhà mình bị kẹt.',
      'Học phí trả bằng mấy lần quê độ, trả đủ, không thiếu đồng nào.',
      'Có người chỉ cho một lần, còn lại là tự vấp rồi tự đặt tên cho chỗ vấp.',
      'Hồi nhỏ mơ nghề khác kia. Nghề đó giờ chắc cũng đang nhớ mình.',
    ],
    soon: [
      'Ngó trời cái đã. Trời nói nắng thì phơi đồ, trời nói mưa thì phơi người trên võng.',
      'Làm cho xong chuyện dang dở, rồi ngồi chơi mà không áy náy.',
      'Ai rủ trước thì đi với người đó. Không ai rủ thì đi với cái gối.',
      'Ăn một bữa tử tế, còn lại tính sau khi no.',
      'Định tắt điện thoại một buổi, coi thử thế giới có xoay xở được không.',
    ],
    feast: [
      'Hôm nọ hẹn "một ly thôi", mà quên thống nhất ly cỡ nào.',
      'Có hát karaoke, máy chấm chín mươi chín điểm. Máy đó chấm ai cũng vậy, kệ, vẫn vui.',
      'Sinh nhật thì ăn ngon, ngủ kỹ, và giả bộ bất ngờ cho mọi người mừng.',
      'Nhảy thì có nhảy, đứng một chỗ mà nhảy, cho người khác còn đường đi.',
      'Lần gần nhất về khàn giọng ba ngày, toàn gật với lắc.',
    ],
    big: [
      'Qua cửa được, miễn là nghiêng người và nín thở.',
      'Ở nhà mình báo nửa giá thôi, nên con số thật cũng hơi quên rồi.',
      'Ai thấy cũng hỏi "để đâu cho hết". Để trong lòng là hết.',
      'Có tuổi rồi, nên phải nói ngọt thì nó mới chịu.',
      'Không lớn lắm, nhưng chuyển nhà một lần là nhớ cả đời.',
    ],
    many: [
      'Đủ để người nhà thở dài, chưa đủ để mình thôi ngó nghiêng.',
      'Nói số chẵn cho gọn, số lẻ để dành giữ thể diện.',
      'Xếp thành hàng thì phải quẹo một khúc mới hết.',
      'Mới kiểm lại, thấy nhiều hơn lần trước. Chắc tụi nó tự sinh sôi.',
      'Nhiều ít tùy người hỏi. Hỏi để khen thì nhiều, hỏi để mượn thì ít.',
    ],
    team: [
      'Có mấy người hợp rơ, liếc một cái là hiểu, hiểu xong vẫn cãi.',
      'Một mình thì yên, có điều lỡ sai thì tìm thủ phạm nhanh quá.',
      'Người khó tính nhất lại hay mang trái cây cho cả đám. Đời khó đoán.',
      'Đủ kiểu người. Quên tên chứ không quên ai ăn cay được.',
      'Gặp chuyện thì mỗi người một ý, gặp đồ ăn thì muôn người như một.',
    ],
    regret: [
      'Tiếc mấy bữa cơm nhà đã lỡ hẹn. Mấy chuyện khác ăn bù được.',
      'Đường mình chọn, ổ gà cũng tính là quà tặng kèm.',
      'Có câu xin lỗi nói hơi trễ. May là người ta vẫn còn đứng đó nghe.',
      'Đi đường khác chắc cũng than, chỉ là than chuyện mới hơn.',
      'Hồi đó lo nhiều quá, mà lo trật gần hết.',
    ],
    fear: [
      'Nha sĩ. Còn lại thương lượng được.',
      'Tin nhắn "rảnh không, nói chuyện chút", rồi im luôn ba tiếng.',
      'Lúc nguy thì tỉnh như sáo, xong chuyện mới ngồi bệt xuống xin ly nước.',
      'Cái gì bò mà có nhiều chân hơn mức cần thiết.',
      'Bóng tối thì không sợ, chỉ là đoạn hành lang đó mình thích đi nhanh.',
    ],
    first: [
      'Soạn cả bài trong đầu, mở miệng ra thì nấc cụt.',
      'Làm xong xuôi mới biết cầm ngược. Không ai để ý, nên mình cũng cho qua.',
      'Ai cũng dặn đừng run, dặn nhiều quá, họ run theo.',
      'Tệ lắm, nhưng có một giây rất đẹp. Mình theo cái giây đó tới giờ.',
      'Hôm đó trời mưa, giày thì ướt, mà về nhà kể hoài không hết.',
    ],
    earn: [
      'Nhìn lên thì thiếu, nhìn xuống thì ngại, nên nhìn thẳng mà ăn cơm.',
      'Đầu tháng là đại gia, cuối tháng là nhà hiền triết.',
      'Đủ thêm trứng, còn thêm hai trứng thì phải suy nghĩ.',
      'Tiền mồ hôi, nên giặt hoài vẫn thơm. Ngủ ngon là khoản thưởng.',
      'Giàu thì chưa, đang trên đường, mà đường kẹt xe.',
    ],
    there: [
      'Trời xanh tới mức ngồi trong nhà thấy có lỗi.',
      'Âm u như ai quên lau kính. Nhìn lâu lại thấy hay hay.',
      'Có người phơi đồ, có người trả giá, có con chó ngủ giữa đường rất tự tin.',
      'Mát vừa phải, tới muỗi cũng lịch sự.',
      'Không có gì lên bản đồ, nhưng món nào cũng nằm đúng chỗ của nó.',
    ],
    speaks: [
      'Tiếng nhà thì rành, lúc trả giá còn thêm được hai giọng vùng khác.',
      'Ngoại ngữ đủ để hỏi đường, chưa đủ để hiểu người ta chỉ đường.',
      'Biết nói "tôi không biết nói" bằng bốn thứ tiếng, rất chuẩn.',
      '"Hello" với "bye bye" thì thuộc, khúc giữa đang xây dựng.',
      'Gật đầu thì nước nào cũng hiểu. Có lần gật nhiều quá, mua luôn hai ký.',
    ],
    proud: [
      'Qua được một quãng khó mà không kể ai nghe. Giờ thì kể được, còn cười nữa.',
      'Chỉ cho một người, rồi người đó làm giỏi hơn. Đi đâu cũng khoe.',
      'Lời hứa nhỏ xíu, để lâu lắm, mà rồi cũng giữ được.',
      'Lần ai cũng nói thôi bỏ đi, mình nói thử cái nữa coi. Cái nữa đó ăn.',
      'Bằng khen thì ít, nhưng có mấy nhà gõ cửa lúc nào cũng có phần cơm.',
    ],
    mishap: [
      'Mặc áo trái nguyên ngày, còn được khen là có gu.',
      'Nhắn nói xấu một người, gửi đúng cho người đó. Giờ hai bên thân lắm.',
      'Cúi chào mạnh quá, cụng đầu xuống bàn. Cả phòng cúi theo.',
      'Vẫy tay rất nhiệt tình với người lạ, đành vẫy luôn chiếc taxi cho đỡ quê.',
      'Nói "để đó tôi lo", và sau đó mọi người cùng lo.',
    ],
    misses: [
      'Lúc nhớ thì nấu dư một phần, ăn hết cả hai, cũng đỡ.',
      'Có một chỗ người ta đập rồi, đi ngang chân vẫn tự chậm lại.',
      'Nỗi buồn như con mèo hàng xóm, không đuổi thì nó ngồi chút rồi về.',
      'Miệng thì nói không, mà tấm hình cũ mở ra coi hoài.',
      'Nhớ cái thời chẳng có gì mà cười suốt. Giờ có đồ rồi, phải nhắc mình cười.',
    ],
    free: [
      'Đi chợ ngắm chơi, không mua. Về tới nhà thấy trên tay có bó hành.',
      'Coi người khác tập thể dục, coi kỹ tới đổ mồ hôi.',
      'Tưới cây, kể cho nó nghe đủ chuyện. Nó kín miệng lắm.',
      'Cà phê vỉa hè, bàn chuyện lớn của thế giới, rồi về ngủ trưa.',
      'Dọn ngăn kéo. Tìm được ba món mất tích là coi như ngày nghỉ thành công.',
    ],
    hears: [
      'Bạn bè giới thiệu cả danh sách, mà mình cứ quay lại món tủ.',
      'Đang mê một cái, ngặt là nhớ nhầm tên, giới thiệu ai cũng ra cái khác.',
      'Lúc buồn thì tìm thứ gì thật hài, cười một hồi thấy đói.',
      'Mười phút đầu giữ được chân là mình theo tới cùng, dở cũng theo.',
      'Sến một chút mới thấm. Trước mặt người ta thì nói là nghe giùm bạn.',
    ],
    sweet: [
      'Bắp nướng mỡ hành. Nghe tiếng quạt than là chân tự quẹo.',
      'Chữ "giảm giá ngày cuối". Ngày cuối thứ mười mấy rồi mà vẫn tin.',
      'Miếng trong chén người khác. Khoa học chưa giải thích được vì sao ngon hơn.',
      'Nằm thêm năm phút. Năm phút đó co giãn tốt lắm.',
      'Con gì lông xù mà lăn ra đất là mình hết nguyên tắc.',
    ],
    rich: [
      'Mời những người thương mình nghỉ làm một tháng, sáng nào cũng ăn sáng chung.',
      'Mua cái máy khoan ồn nhất xóm rồi cho nó về hưu.',
      'Sống như cũ, chỉ khác là mua trái cây khỏi lựa rổ giảm giá.',
      'Một điều cho sức khỏe, một điều cho bạn bè, một điều cho bữa tối.',
      'Giấu kỹ ba ngày, ngày thứ tư tự nhiên bật cười ngoài đường, lộ hết.',
    ],
    learn: [
      'Lộn một vòng, đứng vững, phủi tay đi về. Một vòng thôi.',
      'Học nhìn sao, để khỏi lần nào ngước lên cũng chỉ biết nói "nhiều ghê".',
      'Muốn làm ảo thuật, cái trò làm biến mất sự ngượng ngùng.',
      'Lái thử chiếc xe thật to, bấm còi một cái là mãn nguyện.',
      'Học im lặng nguyên một ngày. Ai nghe cũng ủng hộ, hơi chạnh lòng.',
    ],
    habit: [
      'Nói "sắp tới rồi" nghĩa là đang kiếm chiếc tất thứ hai.',
      'Món ngon để dành ăn sau cùng, nên hay bị người khác ăn giùm.',
      'Ra tới cổng là quay vô coi đã tắt bếp chưa. Bếp thì tắt, còn chìa khóa thì để quên.',
      'Túi nào cũng có chai dầu gió. Ai chóng mặt cũng thành bạn thân.',
      'Uống nước phải chừa lại một ngụm, không rõ để phần ai.',
    ],
    start: [
      'Mặt dày chút, ăn no chút, còn lại tập được.',
      'Mượn đồ trước, khoan mua. Đồ mượn làm người ta chăm hẳn.',
      'Đừng cầu đẹp, cầu xong đã. Cái xấu mà xong vẫn hơn cái đẹp chưa làm.',
      'Rủ thêm một người học chung, cười nhau riết là biết hết.',
      'Kiếm người chịu la mình. Người ta la là người ta dạy thật.',
    ],
    believes: [
      'Gặp chùa thì vái, gặp ổ gà thì tránh, hai việc không chống nhau.',
      'Máy mắt trái thì tin, máy mắt phải là do thiếu ngủ.',
      'Nửa đêm nghe tiếng động thì cứ lễ phép hỏi một câu trước đã.',
      'Duyên thì có, mà phải có người chịu ra khỏi nhà nó mới gặp.',
      'Chắc là có ai đó trên cao, chỉ là trả lời tin nhắn hơi chậm.',
    ],
    younger: [
      'Bảo đi thẳng thì rẽ, rẽ một vòng rồi cũng về ăn cơm đúng giờ.',
      'Người bé, ý kiến to, tiền quà toàn mua mấy thứ không ai hiểu.',
      'Học thì nhờ cảm hứng, mà cảm hứng hay đi trễ.',
      'Người lớn mong nên người. Mình nên trước cái bụng.',
      'Nói nhiều tới mức họp phụ huynh toàn nghe kể lại lời mình.',
    ],
    others: [
      'Bảo mình miệng dao găm, bụng đậu hũ. Dao cũng cùn lắm.',
      'Có người thấy mình bí ẩn. Thật ra là mình nghe không rõ họ nói gì.',
      'Bạn thân chốt một câu: phiền thì có phiền, mà thiếu thì không được.',
      'Ai cũng tưởng mình giỏi lắm, mình cũng chưa tiện đính chính.',
      'Sau lưng nói gì không biết, trước mặt toàn hỏi ăn cơm chưa.',
    ],
    busy: [
      'Quay như chong chóng, may mà giờ đứng gió.',
      'Hôm nay êm quá, êm tới mức hơi nghi.',
      'Buồn ngủ, nhưng còn đủ pin cho vài câu chuyện.',
      'Việc không lớn, chỉ nhiều, như nhặt mè. Nhặt xong nhìn lại được một chén.',
      'Vừa thở ra được một hơi, hơi đó để dành nói chuyện đây.',
    ],
  },
};
