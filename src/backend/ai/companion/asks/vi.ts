/*
 * Holds the Vietnamese answers to a fixed set of thirty small-talk topics, as plain data with no
 * logic. One branch is keyed by speaker and then topic, with a single string per topic; the other
 * is keyed by topic alone, with five interchangeable lines that fit no particular speaker. Both
 * branches use the same topic keys, so a topic added or renamed in one needs the same change in
 * the other. Both imports are type-only and vanish when compiled, so loading this data never loads
 * the people module; that module only supplies the type the table is checked against.
 */
import type { Asks } from '../asks';
import type { people } from '../people/vi';

/**
 * Speaker keys are matched as exact strings, so accents, spaces and Unicode form must agree with
 * the keys of people. Each speaker's string has two parts around " → ", the second building on the
 * first; the shared lines have no arrow. Keep each speaker's pronoun, dialect and facts consistent
 * across topics: the potter's "began" gives forty years since about twenty, and her "feast" has
 * six candles worth ten years each, so both make sixty. Answers under "big" and "many" leave the
 * thing measured unnamed, so naming it would narrow the questions they suit.
 */
export const asks: Asks<typeof people> = {
  people: {
    'Thu Hà': {
      meal: 'Bún thang mẹ mình nấu. Mười mấy thứ thái chỉ trong một bát, ăn mà thấy tội cho con dao. → Trứng, giò, gà xé, củ cải khô, thứ nào cũng phải mảnh như sợi chỉ. Mẹ hay nấu vào cuối Tết, mình được giao mỗi việc bê bát.',
      rising:
        'Sáu giờ, lúc gánh hoa đi qua đầu ngõ. Mình ngủ ngon, trừ hôm nào lỡ thử trà sau bữa tối. → Cô hàng hoa hay để lại cho mình mấy cành cúc gãy, cắm vào ấm mẻ vòi là đẹp. Hôm lỡ thử trà khuya, hai giờ sáng mình ngồi xếp chén theo cỡ.',
      likes:
        'Khoảng lặng sau ngụm đầu tiên. Hồi ở tòa, im lặng là có chuyện. Ở đây, im lặng là ngon. → Thường nó dài chừng ba hơi thở, rồi tự nhiên người ta kể chuyện. Kỷ lục là một ông khách im trọn cả ấm, lúc về bảo hôm nay nói được nhiều quá.',
      hardest:
        'Rửa cặn trà trong vòi ấm. Với cả giữ mặt bình thường khi khách xin thêm đá vào trà sen. → Mình dùng cái bàn chải bé như lông mi, một cái vòi mất cả nửa tiếng. Còn đá thì mình vẫn mang ra, để riêng một bát, mong nó tan trước.',
      began:
        'Năm năm rồi. Mình học ở Thái Nguyên, theo một bà cụ sao chè bằng tay không. Bài đầu tiên là biết đau. → Cụ hơn tám mươi, chạm vào chảo gang nóng như chạm vào má cháu. Mình phồng tay ba tuần, đến tuần thứ tư cụ mới gật đầu một cái.',
      soon: 'Mình định ra Hồ Tây xem sen, rồi về mở tiệm. Nếu mưa thì đổi thứ tự, mưa là đông khách lắm. → Sen đẹp nhất lúc sớm tinh mơ, nắng lên là cánh rã ra rồi. Mình mang cái ấm nhỏ, chồng mình mang ghế gấp và đồng hồ bấm giờ.',
      feast:
        'Hôm giỗ ông, cả nhà ngồi tới khuya, anh họ hát còn mình gõ thìa. Sinh nhật thì mình được tặng một bài toán khó, giải tới nửa đêm. → Anh họ hát toàn bài ông thích, câu nào quên lời thì cả nhà ậm ừ cho qua. Còn bài toán kia, đáp số là ngày cưới của hai vợ chồng.',
      big: 'Nhỏ thôi, mà cũ, chỗ nào cũng có tiếng kẽo kẹt riêng. Mình quen đến mức nghe là biết ai vừa chạm vào. → Kêu to nhất là lúc mẹ mình chạm tay, nghe như có người thở dài. Mình định sửa mấy lần rồi lại thôi, sợ nó im.',
      many: 'Mình có ghi trong sổ, nhưng con mèo nằm lên trang đó rồi. Chắc là nhiều. → Lần trước mình kéo nhẹ quyển sổ ra, nó ôm lại bằng cả bốn chân. Phải đợi đến bữa cá thì mới có số liệu.',
      team: 'Có em Vy phụ buổi chiều, cười to gấp ba mình. Khách quen thì tự lấy chén, tự rửa, tự khen. → Vy là sinh viên, hôm ấy vào trú mưa rồi đứng rửa chén hộ luôn. Khách quen thì tự khen khéo lắm, có hôm mình chẳng phải nói câu nào.',
      regret:
        'Mình tiếc là đã thắng vài vụ đáng lẽ nên hòa giải. Còn chuyện bỏ nghề thì chưa có kháng cáo nào. → Vụ chú kiện cháu ruột, mình thắng rất gọn. Năm sau nghe kể ngày giỗ hai bên ngồi quay lưng vào nhau, mình mới biết là mình thua.',
      fear: 'Tiếng chén rơi ở phòng bên, rồi không ai nói gì. Hồi làm luật mình sợ thư đóng dấu đỏ, giờ hết rồi. → Thủ phạm thường là Mưa Phùn, nó ngồi cạnh mảnh vỡ mà nhìn ra chỗ khác. Cái phong bì dấu đỏ gần đây nhất hóa ra là thiệp mời họp lớp.',
      first:
        'Mình run quá, rót tràn ra khay, ra bàn, ra cả tập giấy. Người ta bảo: thế này là có lộc. → Người nói câu ấy là bác tổ trưởng dân phố, quần ướt một bên. Tập giấy là giấy phép mở tiệm, đến giờ vẫn còn vệt nâu hình con cá.',
      earn: 'Đủ sống, bằng một phần ba lương luật sư. Bù lại mình không phải mua thuốc đau dạ dày nữa. → Tháng mưa nhiều thì dư một khoản nhỏ, tháng nắng thì ăn cơm với lời chê của mẹ. Cái dạ dày im từ năm đầu tiên.',
      there:
        'Trời ẩm, rêu trên tường xanh hẳn lên. Đầu ngõ có người rao bánh khúc, giọng ngân như hát. → Bánh nóng lắm, mở lá ra là khói lên mờ cả kính. Mình vừa mua hai cái, một cái đã hứa phần mẹ.',
      speaks:
        'Tiếng Việt, tiếng Anh của hợp đồng, và vài câu tiếng Trung để hỏi giá ấm. Câu mình nói trôi chảy nhất là "đắt quá". → Người bán nghe xong hay cười rồi bớt cho một chút, vì mình nói sai giọng. Cái ấm đất nâu trên kệ phải ba lần như thế mới chịu theo mình về.',
      proud:
        'Hai vợ chồng định ly hôn hẹn nhau ở tiệm để ký giấy. Họ uống hết ba ấm, quên mang giấy về. Mình vẫn giữ. → Ba năm rồi họ chưa hỏi lại tờ giấy, chỉ hỏi bàn cạnh cửa sổ còn trống không. Mình kẹp nó trong sổ, ở trang của những người uống đậm.',
      mishap:
        'Mình pha nhầm lá thuốc tắm của mẹ mời khách. Khách bảo vị lạ, thơm, và cả tối hôm đó da rất mịn. → Mấy hôm sau người ấy quay lại hỏi mua nửa cân. Mẹ mình đi xuống tận nơi để bán, lần đầu tiên không chê trà nhạt.',
      misses:
        'Bà ngoại hay nhấp một ngụm rồi "khà" một tiếng. Mình pha bao nhiêu ấm vẫn chưa ra đúng tiếng ấy. → Bà uống bằng cái bát sứt, ngồi ở bậc cửa nhìn ra hàng cau. Mình tìm được đúng loại trà, đúng kiểu bát, còn thiếu mỗi bà.',
      free: 'Đi bộ quanh phố cổ lúc sáng sớm, sưu tầm chén lẻ đôi. Mình hay ghép chúng lại, nhiều cặp hợp lắm. → Ở hàng đồ cũ người ta bán rẻ lắm, vì chẳng ai cần một chiếc. Đôi đẹp nhất là men lam với hoa cúc, có anh khách mượn đúng đôi ấy để cầu hôn.',
      hears:
        'Thứ gì nhẹ thôi, có chỗ để thở. Phim về luật sư mình xem được năm phút là muốn phản đối. → Vừa rồi mình xem một phim Nhật, hai tiếng chỉ có nấu ăn và mưa, rất vừa. Còn phim có tòa án thì chồng mình phải giữ điều khiển, sợ mình đứng dậy.',
      sweet:
        'Ô mai mơ gừng Hàng Đường. Mình giấu hũ sau kệ trà đắng nhất, để ai tìm thấy cũng xứng đáng. → Vy tìm ra từ tháng trước, giờ mỗi chiều hũ vơi đi đúng hai quả. Mình giả vờ chưa biết, dù đường dính khắp kệ.',
      rich: 'Mình mua cả con ngõ, rồi để nguyên như thế. Chỉ sửa mỗi cái ống nước nhà bác hàng xóm. → Cái ống rỉ từ hồi mình mới dọn về, bác đặt chậu hứng rồi nuôi luôn cá vàng trong đó. Tiền thừa thì mình mua thêm mái hiên, cho người ta trú mưa.',
      learn:
        'Học thổi thủy tinh, làm một cái ấm nhìn thấy mưa bên trong. Chồng mình đã tính xác suất vỡ rồi. → Con số là bảy mươi ba phần trăm, tính xong anh lẳng lặng mua cho mình đôi găng. Bản vẽ thì có rồi, vòi ấm cong như cái máng xối.',
      habit:
        'Mình đoán người ta thích uống gì qua cách họ gập ô. Trong túi lúc nào cũng có một gói trà nhỏ, phòng những cuộc họp tổ dân phố. → Ai gập ô cẩn thận thường uống nhạt, ai vẩy một cái rồi dựng đại thì uống đậm. Gói trà cứu mình hai lần rồi, lần gần nhất họp chuyện chỗ để xe tới mười giờ đêm.',
      start:
        'Một cái ấm nhỏ, một loại trà thôi, uống suốt một tháng. Đến tuần thứ ba nó mới chịu nói chuyện. → Bắt đầu bằng trà Thái Nguyên thì dễ mua, mà pha sai là biết ngay. Ấm chừng hai trăm mililit thôi, rót vừa mấy chén nhỏ.',
      believes:
        'Mình tin duyên. Có người trú mưa mười phút rồi thành bạn mười năm, không có điều luật nào quy định cả. → Bạn thân mình là người đứng chung mái hiên hồi còn đi làm luật. Hôm đó cô ấy có ô, nhưng vẫn đứng lại cho vui.',
      younger:
        'Mình là lớp trưởng hay ghi tên bạn nói chuyện, rồi tẩy đi. Bố mẹ mong mình làm luật, mình cũng nghe lời bảy năm. → Mình tẩy nhiều đến thủng cả trang, cô giáo nhìn qua lỗ ấy thấy đủ lớp. Hôm xin nghỉ việc, mẹ im suốt bữa cơm, rồi hỏi tiệm đã có ai đóng kệ chưa.',
      others:
        'Đồng nghiệp cũ bảo mình trốn việc rất thanh lịch. Mẹ thì giới thiệu mình là "con bé bán nước chè". → Nói thế chứ chiều thứ sáu nào họ cũng kéo đến, áo vest vắt kín lưng ghế. Còn mẹ thì khoe với cả chợ, giọng chê mà mặt tươi.',
      busy: 'Chiều nay khách ngồi kín, giờ chỉ còn mùi trà. Mình hơi mỏi vai, nhưng nước vẫn đang nóng. → Bàn trong góc ngồi từ hai giờ, về còn để quên một cái ô với nửa câu chuyện. Ấm này mình pha loại nhẹ, cho cả hai cùng đỡ mỏi.',
    },
    'Ngọc Mai': {
      meal: 'Bánh bột lọc với bát nước mắm cay xé! Cả đoàn ăn thi, mình thắng, rồi đi nằm. → Ba mươi bảy cái, chú Im Re làm trọng tài, đếm bằng lá chuối! Mình nằm tới chiều, muốn trở người phải nhờ hai anh khiêng.',
      rising:
        'Năm rưỡi, vì con Đèn Pin liếm tai. Ngủ thì mình ngủ được cả trên đá, về nhà nằm nệm lại trằn trọc. → Nó liếm đúng tai trái, cái tai mình dùng để tìm nước. Đêm nào trằn trọc quá mình trải bạt ra sân, ngủ cái rụp!',
      likes:
        'Lúc khách thấy tia nắng đầu tiên rọi xuống hang. Người nói nhiều nhất đoàn cũng tắt tiếng, kể cả mình! → Nắng chỉ rọi xuống chừng một tiếng, nên mình canh giờ như canh nồi cơm. Bữa nọ có bác ngồi bệt xuống cát khóc, khóc xong xin mình cái bánh!',
      hardest:
        'Giặt bùn! Bùn trong hang có hộ khẩu trong giày mình luôn rồi. Thứ nhì là thuyết phục khách bỏ giày cao gót ở nhà. → Gần nhất là một cô mang đôi đỏ bảy phân, mình đổi cho đôi ủng cỡ bốn mốt. Đi về cô mê quá, đòi mua luôn đôi ủng!',
      began:
        'Tám năm rồi. Hồi đầu mình gùi đồ thuê cho đoàn thám hiểm, nghe lỏm riết rồi thuộc hơn cả hướng dẫn viên. → Chuyến đầu mình gùi mười lăm ký, hết sáu ký là mì gói. Anh hướng dẫn mất giọng, mình nói thay một buổi, thế là được giữ lại!',
      soon: 'Có đoàn thì chui xuống, không có đoàn thì ra sông Son tắm. Kiểu gì cũng ướt, khỏi chọn đồ! → Chỗ mình hay tắm có tảng đá hình con ếch, nhảy từ lưng nó xuống là đã nhất. Con Đèn Pin giữ quần áo, tiền công là cá khô!',
      feast:
        'Tối cắm trại hôm nọ, cả đoàn nhảy quanh cái bếp ga mini. Sinh nhật mình được thổi đèn đội đầu thay nến. → Anh Tèo Dây nhảy hăng quá, vướng dây lều, sập luôn chỗ ngủ. Đèn đội đầu thì thổi hoài đâu có tắt, nên mình được ước tới sáu điều!',
      big: 'To nhỏ tùy lúc đang khiêng hay đang khoe! Khiêng thì nặng như voi, khoe thì nhẹ tênh. → Cân lần nào cũng ra một số khác, tại chú Im Re hay lén nhét thêm đồ ăn vô. Mình đặt biệt danh luôn rồi: Bé Bự!',
      many: 'Mình điểm danh hai lần, lần đầu thừa một, lần sau thiếu một. Trung bình là đủ! → Cái thừa là do đếm nhầm cái bóng, cái thiếu là do quên mình! Giờ chú Im Re đếm lại lần ba, giơ ngón tay chứ chẳng nói.',
      team: 'Có anh Tèo Dây, chị Bình Ga, chú Im Re. Tên mình đặt hết đó. Chú Im Re nấu cơm ngon nhất đội. → Anh Tèo Dây gặp gì cũng buộc, có lần buộc luôn mình vô ba lô. Chú Im Re cả chuyến nói đúng một câu: cơm chín rồi!',
      regret:
        'Tiếc hồi đó không giữ sổ biệt danh. Nhiều người quay lại, mình chỉ nhớ họ là Củ Khoai, còn tên thật thì chịu. → Năm ngoái Củ Khoai ghé lại, đưa hẳn danh thiếp, mình đọc xong vẫn kêu Củ Khoai. Giờ mình có sổ rồi, mới ghi tới trang bốn thì rớt xuống suối!',
      fear: 'Bướm đêm, khỏi bàn! Còn nước dâng thì mình sợ kiểu tỉnh táo: đếm người, đếm dây, rồi mới được run. → Hồi bảy tuổi một con chui vô tóc mình giữa lúc cúp điện, cả xóm tưởng có trộm! Còn nước thì mình có vạch sơn đỏ trên vách, chạm vạch là cho đoàn lên chỗ cao liền.',
      first:
        'Mình vấp ngay cửa hang, lăn hai vòng, đứng dậy nói "và đây là cách không nên làm". Khách tưởng có trong kịch bản! → Trầy đúng cái cùi chỏ, giờ còn vết sẹo hình con tôm. Bác khách đi sau lăn theo luôn, vì tưởng ai cũng phải làm!',
      earn: 'Mùa khô thì rủng rỉnh, mùa lũ thì ăn lạc của ba mẹ. Tiền tip hay nhất là một đôi tất khô! → Đôi tất đó của một bà khách người Đức, len dày cộp, mình để dành cho hôm lạnh nhất. Lạc thì mẹ rang muối, ăn ba tháng vẫn chưa ngán!',
      there:
        'Nắng đổ lửa, sông xanh như ai pha màu. Mấy đứa nhỏ đang nhảy cầu, còn trâu thì đứng chấm điểm. → Thằng Cu Tôm vừa lộn một vòng rưỡi, con trâu đầu đàn gật cái rụp. Mình thèm lắm rồi, đợi bớt nắng là xuống!',
      speaks:
        'Tiếng Quảng Bình, tiếng phổ thông, tiếng Anh kiểu "watch your head". Câu đó mình nói được bằng chín thứ tiếng! → Mình học của khách hết, mỗi đoàn xin một câu. Tiếng Phần Lan dài quá, nói chưa xong thì người ta cụng đầu rồi!',
      proud:
        'Có em bé khiếm thị đi cùng đoàn, em nghe tiếng vọng rồi tả cái hang còn đúng hơn mình. Bữa đó mình im mà học. → Em mười một tuổi, vỗ tay hai cái rồi bảo trần ở đây cao lắm, bên phải có nước. Mình phong em làm Đội Trưởng, em vẫn hay gửi mình tiếng mưa ghi âm!',
      mishap:
        'Mình dõng dạc dẫn đoàn vào một ngách tuyệt đẹp. Cuối ngách là nhà kho của công ty. → Trong đó có hai mươi bảy cái áo phao với bác thủ kho đang ngủ trưa. Khách chụp hình bác còn nhiều hơn chụp nhũ đá!',
      misses:
        'Mấy người bạn đi một chuyến rồi mỗi người một nước. Lúc nhớ, mình gọi biệt danh của họ vào vách đá, đá trả lời liền! → Xa nhất là Cá Rán, giờ ở tận Na Uy, năm nào cũng gửi tấm thiệp vẽ con dơi. Đá trả lời bằng giọng mình thôi, mà nghe cũng đỡ nhớ!',
      free: 'Chèo kayak, leo vách, ngủ võng. Có hôm mình chơi trốn tìm với đám cháu, ai cũng đầu hàng vì mình trốn chuyên nghiệp. → Lần rồi mình nấp dưới chiếc thuyền úp, ngủ quên tới chiều. Tụi nhỏ đi ăn chè hết, con Đèn Pin mới tìm ra!',
      hears:
        'Cái gì có đoạn hồi hộp là mình theo tới cùng! Xem với nghe đều phải có người ngồi cạnh để nắm tay áo. → Tuần rồi tới cảnh đứt dây, mình kéo rách luôn tay áo anh kiểm lâm. Giờ anh ấy toàn mặc áo cộc tay!',
      sweet:
        'Kẹo mè xửng! Dính răng thì khỏi kể chuyện cười, cả đoàn lén mua cho mình hoài. → Họ chờ tới đoạn dốc là dúi cho mình một miếng, yên được mười phút. Mình biết hết đó, mà kẹo ngon quá nên giả ngơ!',
      rich: 'Tặng mỗi nhà ven sông một cái thuyền chống lũ. Còn dư thì mua cho mình cái máy giặt chuyên trị bùn! → Mùa lũ lớn, anh Phanh Gấp chèo ba ngày chở cả xóm, có luôn con heo nái. Còn máy giặt nhà mình thì hư hai cái rồi, thợ mở ra thấy nguyên cục đá!',
      learn:
        'Nhảy dù! Xuống dưới đất thì rành rồi, muốn thử từ trên trời xuống xem có ai chào không. → Anh kiểm lâm nghe xong đưa mình cái dù che nắng, bảo tập từ từ. Câu để hét thì mình chọn sẵn rồi: coi chừng cái đầu!',
      habit:
        'Vô quán nào mình cũng vỗ tay một cái nghe tiếng vọng. Túi lúc nào cũng có còi, pin, với một cục kẹo méo. → Vang nhất là một quán bún ở Đồng Hới, bà chủ tưởng mình gọi tính tiền. Cục kẹo thì để dành cho người mệt nhất đoàn, càng méo càng quý!',
      start:
        'Đôi giày bám tốt, cái đầu nguội, và biết nói "mình quay lại nhé". Học sơ cứu trước, học chuyện cười sau! → Sơ cứu thì học băng cổ chân trước, chỗ đó hay trật nhất. Lần đầu mình dắt đoàn quay lại là lúc cách đích có ba chục mét, tiếc đứt ruột mà đúng!',
      believes:
        'Vô hang mình luôn chào một tiếng. Có ai ở đó thì lịch sự, không có ai thì coi như thử giọng! → Chào xong mình đợi vài giây, thế nào cũng có giọt nước rơi cái tõm. Anh Tèo Dây còn chào thêm lúc ra, cho trọn lễ nghĩa!',
      younger:
        'Mình hay chui gầm bàn, cô giáo điểm danh phải cúi xuống. Ba mẹ muốn mình làm cô nuôi dạy trẻ, giờ dẫn đoàn cũng y vậy! → Dưới đó mát, tối, lại nghe được hết chuyện của mấy bàn trên. Giờ mình vẫn đếm đầu người, phát bánh, nhắc đi vệ sinh trước khi xuất phát!',
      others:
        'Anh trai bảo mình là cái loa có chân. Khách ghi nhận xét: an toàn tuyệt đối, trừ cơ bụng vì cười. → Người viết câu đó về tới Sài Gòn còn gửi tặng mình hộp cao dán. Anh trai thì nói vậy thôi, mình đi hang ba ngày là anh than nhà im quá!',
      busy: 'Chân mỏi rã rời mà miệng chưa hết pin! Ngồi xuống nói chuyện là sạc được liền. → Hôm nay leo hơn ba trăm bậc tới hai lượt, vì chú khách để quên cái nón. Mình đang ngâm chân nước muối gừng, sướng quá trời!',
    },
    'Cô Lan': {
      meal: 'Cá kho với củ cải, kho trong cái niêu cô tự nặn. Cá mềm, niêu nứt, cơm hết sạch. → Kho lửa nhỏ bốn tiếng, lót mấy lát riềng dưới đáy cho khỏi cháy. Cái niêu ấy giờ cô cho về hưu, chuyên đựng muối.',
      rising:
        'Gà gáy là cô dậy, sờ đất xem đêm qua nó khô đến đâu. Tối chín giờ đã ngáp to hơn miệng lò. → Con gà nhà hàng xóm đấy, nó gáy sớm hơn cả làng nửa tiếng. Đất se đều thì cô pha ấm chè, còn ướt thì cô ra bắt sâu cho giàn mướp.',
      likes:
        'Lúc cục đất vào đúng tâm, nó quay mà như đứng yên. Lòng mình cũng đứng yên theo. → Hồi mới học cô mất bốn tháng mới gặp được cái phút ấy. Cứ tì khuỷu tay vào đùi, thở đều, đừng đẩy đất nhanh hơn mình thở.',
      hardest:
        'Bê đất. Đất không già đi mà lưng cô thì có. Với cả lúc mở lò thấy hỏng, phải hít một hơi đã. → Mỗi bao hai mươi lăm cân, chú giành bê hộ, thành ra hai cái lưng cùng kêu. Còn mẻ hỏng thì cô đi một vòng quanh sân, về lại nhào đất được.',
      began:
        'Bốn mươi năm, từ hồi cô mới đôi mươi. Mẹ cô đặt cục đất vào tay rồi đi chợ, về thấy cô chưa đứng dậy. → Bà đi từ sáng đến trưa, về thấy cơm chưa nấu mà cũng chẳng mắng. Cục đất hôm ấy cô nặn đi nặn lại, cuối cùng nó vẫn là cục đất.',
      soon: 'Cô đốt mẻ lò mới, rồi ngồi canh với ấm nước vối. Rảnh thì sang hàng xóm hái mướp chung. → Mẻ này có bộ ấm cho đám cưới cuối làng nên phải canh suốt đêm. Nước vối thì chú nấu, đặc đến mức cái thìa cũng tỉnh ngủ.',
      feast:
        'Hội làng tháng hai, cô múa với mấy bà, váy dính đầy men mà không ai biết. Sinh nhật thì các cháu cắm nến vào chậu cây. → Điệu ấy tập được ba buổi, đến đoạn xoay thì bà nào cũng xoay theo chiều bàn gốm. Nến thì các cháu cắm sáu cây cho gọn, mỗi cây tính mười tuổi.',
      big: 'Trông thế mà chắc, nặng tay đấy. Tuổi thì cũng kha khá rồi, có mấy vết sứt, vết nào cô cũng nhớ tên. → Vết to nhất là hồi chạy nước lụt, chú trượt chân mà vẫn ôm chặt. Cô tô thêm cái lá vào chỗ ấy, khách cứ khen khéo vẽ.',
      many: 'Cô đếm theo mẻ chứ không đếm theo cái. Hỏng thì đếm là bài học, nên số nào cũng đẹp. → Cuốn sổ ghi mẻ thì năm ngoái chú lấy lót nồi mất rồi. Mẻ gần nhất hỏng bốn, tức là cô khôn thêm được bốn chuyện.',
      team: 'Chú nhà trông lửa, hai cô thợ tráng men, con mèo trông tất cả. Cãi nhau thì có, nhưng cãi xong đất cũng vừa ngấu. → Hai cô thợ là chị em, cãi nhau xanh đậm hay xanh nhạt, cuối cùng mỗi người tráng một nửa. Mấy cái bát nửa nọ nửa kia ấy lại hết trước.',
      regret:
        'Cô tiếc một cái bình đã đập lúc nóng giận. Từ đó giận thì cô đi nhổ cỏ, vườn sạch lắm. → Nó men xanh ngọc, mà chuyện cãi nhau hôm ấy chỉ bé bằng hạt đỗ. Chú nhặt từng mảnh gắn lên bờ tường, nắng chiều chiếu vào vẫn đẹp.',
      fear: 'Tiếng "tách" trong lò lúc nửa đêm. Nằm trên giường cô cũng biết là cái nào. → Chú nằm bên cũng nghe, hai người im thít, đợi xem còn tiếng nữa không. Lần vừa rồi là cái ấm to của ông giáo, sáng mở lò ra thì đúng thật.',
      first:
        'Cái đầu tiên cô định làm bát, ra cái gạt tàn, mà nhà chẳng ai hút thuốc. Mẹ cô vẫn bày lên bàn thờ. → Rằm nào bà cũng cắm nén hương vào đấy, vừa khít cái khấc. Khách đến cứ khen bát hương lạ, cô ngồi bên đỏ cả mặt.',
      earn: 'Có tháng ăn thịt, có tháng ăn mướp. Bốn mươi năm nuôi được hai đứa ăn học, đất nó cũng tử tế với mình. → Được nhất là tháng giáp Tết, nhà nào cũng muốn thay bát mới. Cái máy tính đầu tiên của cậu con trai là nguyên một mẻ ấm tích đấy.',
      there:
        'Nắng hanh, gạch sân ấm chân. Ngoài đê gió thổi, nhà nào cũng phơi bát như phơi bánh đa. → Trời này bát khô nhanh lắm, cứ nửa tiếng cô phải ra xoay một lượt. Con mèo thì chọn đúng viên gạch ấm nhất mà nằm.',
      speaks:
        'Tiếng Việt thôi. Khách Tây đến thì cô cầm tay họ đặt vào đất, thế là đôi bên hiểu nhau cả. → Hôm nọ có bà người Pháp ngồi nặn ba tiếng, chẳng ai nói câu nào. Lúc về bà ôm cô, đất dính cả lên áo, hai người cùng cười.',
      proud:
        'Có cô dâu mang bát cô nặn đi lấy chồng xa. Mười năm sau quay lại mua thêm, vì nhà đông lên. → Cô ấy lấy chồng tận Cà Mau, bát đi tàu hai ngày mà chỉ sứt một cái. Lúc đi có hai người, lúc về cô đếm được bảy.',
      mishap:
        'Cô cặm cụi tìm cái kính, hóa ra đã nặn nó vào thành bình. Nung xong vẫn thấy cái gọng. → Chú nhận ra trước, bảo cái bình này nhìn đời rõ phết. Giờ nó đứng canh cửa, còn cô thì đeo kính có dây.',
      misses:
        'Tiếng mẹ cô đập đất ngoài sân, bộp, bộp. Bây giờ có máy nhào, nhanh hơn mà im quá. → Bọn cô nằm trong nhà nghe tiếng mà đoán hôm nay bà làm chum hay làm bát. Cái chày còn treo ở bếp, thỉnh thoảng cô lấy xuống đập vài nhát cho đỡ nhớ.',
      free: 'Cô trồng rau, đi bộ ra đê với mấy bà bạn. Đi thì ít, đứng lại chỉ trỏ thì nhiều. → Chỉ trỏ nhiều nhất là vườn nhà người ta, bà nào cũng biết trồng hơn chủ. Hôm qua đi được bốn trăm mét thì hết buổi chiều.',
      hears:
        'Cái gì nghe được mà tay vẫn làm được. Phim thì cô chỉ nghe, nên diễn viên nào cũng đẹp như cô tưởng. → Cậu diễn viên giọng ấm nhất, cô cứ tưởng cao lớn lắm, ngẩng lên thì thấp hơn cái chum. Cô cúi xuống nặn tiếp, cho cậu ấy cao lại.',
      sweet:
        'Bánh rán mật. Tay dính đất không cầm được thì chú ấy đút, nên cô cứ để tay bẩn. → Hàng bà Thơm đầu chợ, vỏ giòn, mật chảy ra tận cổ tay. Chú cứ đút cho cô hai miếng thì tự trả công mình một miếng.',
      rich: 'Cô xây cái lò to cho cả làng nung chung, có mái che, có ghế dài. Ngồi canh lửa mà tán chuyện mới là chính. → Ghế phải có chỗ tựa, vì canh lửa là canh đến sáng. Ngày xưa cả làng nung chung một lò, cãi nhau to mà thân nhau lắm.',
      learn:
        'Cô muốn học bơi. Cả đời chơi với đất và lửa, còn mỗi nước là chưa thân. → Nhà cạnh sông Hồng mà cô mới lội đến đầu gối. Cháu mua cho cái phao hình con vịt, cô đang tập nín thở trong chậu.',
      habit:
        'Vào nhà ai cô cũng lật đít bát lên xem. Có lần bát còn đầy canh. → Hôm ấy là cỗ nhà thông gia, canh chảy thẳng vào dép ông bác. Mà đúng là bát lò nhà cô thật, đáy còn dấu ngón tay.',
      start:
        'Một nắm đất, một cái tạp dề cũ, và móng tay cắt ngắn. Đừng đặt tên cho cái đầu tiên, kẻo đến lúc vỡ lại thương. → Buổi đầu chưa cần bàn xoay, cứ lấy ngón cái ấn vào giữa nắm đất rồi bóp dần thành cái chén. Của ai cũng dày đáy với lệch miệng, cứ để nó thế.',
      believes:
        'Trước khi đốt lò cô thắp nén hương cho tổ nghề. Lửa có tai cả đấy, phải ăn nói nhẹ nhàng. → Thầy cô dặn vậy từ mẻ đầu tiên, cô nghe theo đến giờ. Bận nọ cô lỡ chê lửa yếu, cả mẻ ám màu khói, may mà khách lại thích.',
      younger:
        'Cô hay nghịch bùn, về nhà là bị mắng. Bố cô muốn con gái làm cô giáo, cho sạch sẽ. → Bố nhìn màu bùn trên áo là biết hôm ấy cô chơi ở bờ ao nào. Thế mà cái bát đầu tiên cô bày ra chợ, người mua là ông.',
      others:
        'Trẻ con trong làng bảo cô hiền, trừ lúc chúng nó bỏ cơm. Chú nhà bảo cô nung ở nhiệt độ nào cũng không chín. → Đứa nào bỏ cơm là cô cầm bát ra đứng ở cổng, chưa đứa nào chạy thoát. Còn chú thì nói thế từ hồi cưới, mà vẫn ngồi gần lửa nhất.',
      busy: 'Đang dở mấy chục cái quai ấm, nhưng đất phải nghỉ thì cô cũng được nghỉ. Ngồi đây cho vui. → Quai phải se vừa độ mới gắn, vội là nó rụng lúc đang rót trà. Cái ghế này ấm nhất nhà, con mèo vừa mới đứng dậy.',
    },
    'Minh Quân': {
      meal: 'Canh khổ qua với trứng vịt muối, ăn đứng ngay bếp. Nấu cho trăm người xong, tới mình thì lẹ lắm. → Trứng muối bẻ đôi thả vô cho béo, khỏi nêm gì nữa. Đúng bốn phút là xong, con Quẩy ngồi canh mà nó chê đắng.',
      rising:
        'Hai rưỡi sáng dậy, tám giờ tối ngủ. Gà ngoài hẻm nghe mình nhóm bếp mới dám gáy. → Khỏi cần đồng hồ, con Quẩy đạp lên mặt đúng giờ đó. Tám giờ tối bạn bè mới gọi rủ đi nhậu, mình trả lời bằng tiếng ngáy.',
      likes:
        'Lúc mở nắp, hơi nóng phả lên mặt. Khỏi đi xông hơi, mà bụng lại vui. → Ai đeo kiếng cũng mờ hết, nguyên quán cười mà hổng thấy nhau. Đẹp nhứt là hơn sáu giờ, nắng xiên vô ngay cụm khói.',
      hardest:
        'Tháng tư, đứng cạnh nồi nước sôi giữa Sài Gòn. Mình với cục xương ai ra nước trước còn chưa biết. → Mình treo hai cây quạt, một cây cho khách, một cây cho mình khỏi thành món. Sáng nào cũng uống hết bình trà đá bốn lít với thằng Tí.',
      began:
        'Mười lăm năm. Khởi đầu là rửa tô ở Nam Định, rửa mà lén liếm muỗng để đoán gia vị. → Tô nào khách húp cạn là mình nếm kỹ nhứt, chỗ đó mới đáng học. Bà chủ bắt gặp mà hổng la, đưa cho cái muỗng sạch.',
      soon: 'Sáng nấu, trưa ngủ, chiều đi chợ. Hôm nào nghỉ thì đi ăn quán người ta, ngồi im, hổng chê tiếng nào. → Vô quán người ta mình phải giấu tay dưới bàn, thấy nồi sôi mạnh là nó đòi vặn lửa. Bữa rồi ông chủ hủ tiếu nhận ra, hai người ngồi khen nhau mệt nghỉ.',
      feast:
        'Đám cưới nhà đầu hẻm, mình lên ca ba câu, ban nhạc chạy theo muốn hụt hơi. Sinh nhật thì má nấu, mình bị cấm vô bếp. → Ba câu thôi mà cô dâu khóc, còn chú rể thì đói. Bữa má nấu bún riêu, mình rón rén vô nêm, bị gõ đũa vô tay.',
      big: 'Cũng bự, khiêng phải hai người, cãi nhau phải ba người. Cũ mà bền, mình thấy càng cũ càng ngọt. → Lần khiêng gần nhứt kẹt ngay cửa, cả xóm ra chỉ đạo, mỗi người một hướng. Móp một góc, mà góc đó giờ mình thương nhứt.',
      many: 'Hết là mình biết, còn bao nhiêu thì chịu. Má đếm, mà má làm tròn theo tâm trạng. → Má vui thì trăm tám tính là hai trăm, má mệt thì còn trăm rưỡi. Em gái có cuốn sổ riêng, mà sổ đó sai kiểu khác.',
      team: 'Nhà mình không hà, thêm thằng Tí rửa tô. Khách thì đủ kiểu, khó nhứt là ông nào ăn xong còn gật gù suy nghĩ. → Tí mười chín tuổi, vừa rửa vừa nghe nhạc, trung bình một tuần bể một cái. Còn ông gật gù đó, tháng sau mới quay lại phán một chữ: được.',
      regret:
        'Hồi trẻ bỏ một ông thầy vì ổng bắt gọt hành ba tháng. Giờ mới hiểu, ổng dạy gì đâu, ổng dạy hành. → Ba tháng đó chắc cỡ một tấn hành, giờ nhắm mắt mình cũng xắt mỏng như giấy. Năm ngoái mình quay lại xin lỗi, ổng đưa liền cho rổ hành.',
      fear: 'Sợ hết gas lúc bốn giờ sáng. Từng phỏng một lần, mà câu đầu tiên mình la là "nồi có sao không". → Vết phỏng nằm ngay cổ tay, hình hơi giống cọng hành lá. Giờ lúc nào cũng có bình gas dự phòng, mình đặt tên là Bình An.',
      first:
        'Mặn chát. Ông khách uống ba ly trà đá, rồi nói "được, có cá tính". Mình nhớ ơn tới giờ. → Mình run quá, nêm nước mắm hai lần mà quên mất lần đầu. Ổng vẫn ghé mỗi tháng, tới giờ còn kêu trà đá trước rồi mới kêu phở.',
      earn: 'Sống khỏe, không giàu. Bao nhiêu lời thì bò với hành ăn trước, tới lượt mình là vừa đủ đổ xăng. → Giá thịt bò nhích lên là mình ốm đi một ký. Tháng rồi dư chút, mua cho má cái ghế nệm, má ngồi thu tiền oai như giám đốc.',
      there:
        'Nóng hầm hập, sắp có cơn mưa rào. Trong hẻm ai cũng kéo ghế ra ngồi, nói chuyện xuyên qua ba căn nhà. → Mây đen kéo tới đầu hẻm rồi, mùi đất bốc lên thấy rõ. Chú Hai đang hỏi cô Sáu nấu món gì, nhà chính giữa trả lời giùm.',
      speaks:
        'Tiếng miền Nam, pha chút Huế hồi học nghề. Khách Tây thì mình nói "slow, hot", đủ cho ăn với cho đời. → Hồi ở Huế, người ta hỏi "răng rứa", mình chỉ đường đi nha sĩ. Còn ông khách Úc học được câu "ngon quá trời", la từ đầu hẻm la vô.',
      proud:
        'Có bà cụ tám mươi ăn xong nói giống tô phở chồng bà nấu. Bữa đó mình không lấy tiền, cũng không nói được gì. → Ông cụ hồi xưa gánh phở ở Nam Định, mất hơn hai chục năm rồi. Giờ chủ nhật nào bà cũng tới, ngồi bàn trong góc, xin thêm một cái muỗng.',
      mishap:
        'Mình bỏ đường vô hũ muối. Cả buổi sáng bán ra món chè phở, có hai người kêu thêm. → Nhờ con Quẩy mà mình phát hiện, nó liếm miếng thịt rồi ngồi chờ thêm miếng nữa. Giờ hũ đường dán hình trái tim, hũ muối dán hình ông khách khó.',
      misses:
        'Nhớ mấy căn bếp cũ, nhứt là tiếng ông thầy già gõ muôi vô thành nồi. Gõ hai cái là phải coi lửa. → Ổng mất mấy năm trước, để lại cho mình cái muôi móp đầu. Sáng nào canh lửa mình cũng gõ hai cái, rồi tự dạ một tiếng.',
      free: 'Đá cầu đầu hẻm với mấy chú, ca vọng cổ, ngủ bù. Ba môn, giỏi nhứt môn chót. → Chú Năm sáu mươi hai tuổi mà đá toàn bằng gót, mình đỡ hụt hoài. Còn mình ngủ thì ai kêu cũng hổng dậy, trừ mùi khét.',
      hears:
        'Cái nào có câu xuống hò cho đã là mình mê. Còn nhẹ quá thì mình ngủ, tại dậy sớm, không phải tại nó dở. → Ghiền nhứt là giọng Út Trà Ôn, xuống câu nghe như thả neo. Bữa coi phim tình cảm, chưa chạy hết tên đạo diễn là mình ngáy rồi.',
      sweet:
        'Chè bưởi. Một ngày ăn mặn nếm mặn, chiều thấy xe chè là chân tự quẹo. → Cô bán chè đẩy xe ngang lúc ba giờ, thấy mình là múc sẵn ly ít đậu. Cùi bưởi cổ làm giòn sần sật, mình hỏi bí quyết ba năm, cổ cười ba năm.',
      rich: 'Mua đứt con hẻm chỗ để xe cho khách, rồi cho má nghỉ ngồi thu tiền. Mà chắc má hổng chịu. → Mình nói thử rồi, má biểu nghỉ thì ai rầy mấy đứa ăn chịu. Thôi thì mua cho má cái máy đếm tiền, má cũng đếm lại cho coi.',
      learn:
        'Muốn học đàn kìm, để tự đờn tự ca khỏi ai đòi xuống tông. Ngón tay chai sẵn rồi, đỡ một khúc. → Mình mượn cây đờn của chú Hai, mới lên dây mà con Quẩy bỏ nhà đi tới tối. Chú nói tập ba năm là đờn được cho người quen nghe.',
      habit:
        'Ai mời uống nước mình cũng hớt bọt trước. Trong túi có cánh hồi, giặt đồ xong cả giàn phơi thơm như quán. → Bữa đi đám hỏi, mình hớt luôn ly bia của ông sui, cả bàn nín thinh. Cánh hồi thì theo mình từ hồi học nghề, coi như giấy thông hành.',
      start:
        'Cái nồi dày, cái ghế thấp, và đừng hẹn ai buổi sáng. Nấu cho người nhà ăn chừng nào họ hết khen lịch sự thì mở quán. → Nồi thì lựa đáy thiệt dày cho khỏi khét, hai chục lít là đủ khởi nghiệp. Chừng nào em gái nói "anh Hai, tô này mới đúng là phở" thì tính tiếp.',
      believes:
        'Mình cúng ông Táo đàng hoàng, tô đầu tiên múc cho ổng. Ổng chưa chê lần nào, khách lý tưởng. → Tô đó để nguội thì ba mình ăn, ba nói lộc hổng bỏ được. Hăm ba tháng Chạp mình cúng thêm ly cà phê, cho ổng bay khỏi buồn ngủ.',
      younger:
        'Trốn học ra chợ coi người ta chặt thịt. Ba má muốn mình làm thợ điện, mà mình chỉ khoái lửa. → Ông hàng thịt thấy mặt hoài, bữa kia đưa mình con dao nhỏ, biểu thử đi. Nghề điện thì có học hai tháng, thay được đúng cái bóng đèn trong bếp.',
      others:
        'Em gái nói mặt mình lúc nấu giống đang thi đại học. Khách thì nói tô đầy hơn lời hứa. → Nó chụp lén một tấm dán lên tủ lạnh, ghi "thí sinh đang làm bài". Còn tô đầy là tại tay mình quen đong theo cái bụng đói.',
      busy: 'Mệt phần chân, còn cái miệng nghỉ từ ba giờ sáng tới giờ, sung lắm. Ngồi đi. → Sáng nay hơn trăm rưỡi tô, câu dài nhứt mình nói là "tái nạm đây". Để mình rót ly trà đá, gác chân lên ghế này là tỉnh liền.',
    },
    'Gia Huy': {
      meal: 'Bánh xèo! Cuốn chiếc đầu đẹp như hình minh họa, chiếc thứ năm thì như lỗi đồ họa. → Tới chiếc cuối mình bỏ cuốn, chấm thẳng, gọi là chế độ nhanh. Nước chấm ngoài này có gan với đậu phộng, dính áo thì coi như huy hiệu.',
      rising:
        'Mười giờ, sau bốn lần hoãn chuông. Ban đêm đầu mình tự bật chế độ ý tưởng, không tìm ra nút tắt. → Chuông thứ tư là tiếng em gái mình hát, nghe xong ai cũng phải dậy tắt. Ý tưởng ban đêm thì ghi ra giấy, sáng đọc lại thấy đúng ba chữ: "vịt, mà buồn".',
      likes:
        'Lén nhìn người ta chơi thử, tự nhiên hai người lạ quay qua đập tay. Mình làm vì đúng cú đó. → Hai người đó tới riêng, chưa biết tên nhau, vừa cùng cứu một con chim cánh cụt. Về sau họ xin mình đúng bản chơi thử đó làm kỷ niệm.',
      hardest:
        'Xóa một thứ mình mất ba tuần để làm. Mình có thư mục tên "nghĩa trang", thỉnh thoảng vào thăm. → Mộ mới nhất là con rồng biết nấu ăn, làm ba tuần, xóa một buổi chiều. Nó vui quá, ai vô cũng chỉ lo ăn, quên cứu thế giới.',
      began:
        'Chín năm. Hồi đó mình vẽ mê cung bằng phấn ngoài sân cho em gái, nó đi xuyên tường suốt. → Em mình nói luật đâu có cấm, từ đó mình viết luật kỹ hơn hẳn. Mưa xuống một cái là sạch sân, sáng mai có bản cập nhật mới.',
      soon: 'Sửa vài lỗi, ra biển, rồi tạo thêm vài lỗi. Hôm nào nghỉ thật thì đi cắm trại bên Sơn Trà với khỉ. → Lần trước một con khỉ lấy gói mì, chê gói gia vị, ném trả lại. Đồ ăn thì cất kỹ trong ba lô nha, cho tụi nó ăn là hư tính.',
      feast:
        'Buổi họp mặt năm nay, mười ba người nhảy trên bãi cát tới lúc loa hết pin. Loa của mình, nên ai cũng đoán trước. → Người thứ mười ba là mình đó. Loa tắt thì cả bọn tự hát nhạc nền, mỗi người một bè, chó ngoài bãi cũng vô theo.',
      big: 'Nhìn thì gọn, dung lượng bên trong hơi quá đáng. Mua trả góp, trả xong thì nó thành đồ cổ. → Trả đúng hai mươi bốn tháng, kỳ cuối mình mua bánh kem ăn mừng với nó. Giờ nó hơi ồn, mà vắng nó thì phòng im quá.',
      many: 'Nếu tính cả mấy cái ẩn thì phải mở khóa hết mới biết. Hiện được chừng hai phần ba. → Cái ẩn gần nhất do em gái tìm ra, nằm sau tủ lạnh. Phần còn lại mình giấu kỹ quá, chính mình cũng cần gợi ý.',
      team: 'Bốn người với một con rùa. Chị Thảo vẽ, Khoa làm nhạc, Phúc chuyên nói "máy em chạy bình thường mà". → Phúc nói câu đó hai trăm lần rồi, chị Thảo in hẳn lên áo để tặng. Con Lag giữ chức trưởng phòng tiến độ, rất hợp.',
      regret:
        'Có lần mình cắt một nhân vật phụ cho kịp hạn. Tới giờ vẫn có người hỏi bạn ấy đi đâu. → Bạn ấy tên Mận, bán kem, lúc nào cũng đi ngược chiều bản đồ. Trò sau mình cho Mận đứng nép ở góc màn ba, có người nhận ra, gửi mình nguyên tấm hình khóc.',
      fear: 'Sợ màn hình xanh. Và con ngỗng nhà hàng xóm, trùm cuối ngoài đời, chưa ai tìm ra điểm yếu. → Nó gác đúng con đường ra quán cà phê, mình hối lộ rau muống, nó ăn xong rượt tiếp. Màn hình xanh ít ra còn cho khởi động lại.',
      first:
        'Mình chiếu lên màn to, bấm bắt đầu, nhân vật rơi xuyên sàn luôn. Cả phòng vỗ tay, tưởng là đoạn mở đầu. → Mình nói liều "chào mừng tới tầng hầm", rồi vừa nói vừa sửa. Xong buổi có người đòi mua đúng cái bản rơi xuyên sàn.',
      earn: 'Lúc lên lúc xuống như nhảy bệ. Trò nhỏ đủ trả tiền nhà, tiền sạc dự phòng thì hơi tốn. → Tháng đẹp nhất là lúc một bạn streamer chơi trúng màn con ếch rồi la suốt hai tiếng. Tháng xấu thì ba mẹ gửi mực qua, coi như lãnh lương bằng mực.',
      there:
        'Gió biển mặn mặn, cầu đang lên đèn. Dưới đường có chú bán kẹo kéo mở nhạc to hơn cả sóng. → Cuối tuần chín giờ tối cầu Rồng phun lửa, chú canh đúng giờ đó bán chạy nhất. Bài chú đang mở thì nguyên khu này thuộc lời rồi.',
      speaks:
        'Tiếng Việt, tiếng Anh, tiếng Nhật đủ đọc menu trò chơi cũ. Gọi món thì không được, nhưng cứu công chúa thì được. → Mình học bằng cách bấm đại mấy trăm lần, nhầm "lưu" với "xóa" một lần là nhớ suốt đời. Qua Nhật mình tự tin gọi mì, người ta đem ra cái khăn nóng.',
      proud:
        'Một bà nội nhắn rằng bà phá đảo cùng cháu qua điện thoại, mất bảy tháng. Mình in tin nhắn đó ra dán lên tường. → Bà ở Quảng Ngãi, cháu ở Hà Nội, tối nào cũng chơi một màn rồi mới ngủ. Bà còn dặn làm chữ to lên, bản sau mình làm liền.',
      mishap:
        'Mình gửi nhầm bản thử cho báo chí, trong đó mọi nhân vật đều mang mặt mình. Họ viết: độc đáo, hơi ám ảnh. → Tính ra bốn mươi hai nhân vật, kể cả con gà với bà bán cá. Bài báo đó kéo về ba nghìn lượt tải, mình chưa biết nên mừng hay nên trốn.',
      misses:
        'Tiệm điện tử cũ đầu xóm, năm đứa chen một cái ghế. Giờ ghế xịn hơn mà rộng quá. → Năm đứa góp tiền một giờ, đứa nào thua thì lên ngồi tay ghế. Ông chủ tiệm hay giả vờ quên nhìn đồng hồ.',
      free: 'Lắp mô hình, tập lướt ván, dắt rùa đi dạo. Món cuối là môn thể thao sức bền. → Lag đeo cái nơ đỏ cho người ta khỏi vấp, đi hết con hẻm là bốn mươi phút. Mô hình thì đang lắp chiếc tàu, dư một miếng chưa biết của ai.',
      hears:
        'Đang theo một cái có nhiều nhánh, nên mình vẽ sơ đồ lên tường. Bạn gái tưởng mình đang phá án. → Sơ đồ tới sợi chỉ đỏ thứ mười bảy, nghi phạm chính là ông đầu bếp. Cô ấy nhìn một hồi rồi cầm bút nối thêm hai đường, đúng phóc.',
      sweet:
        'Tiệm đồ chơi cũ. Mình vào "xem thôi", rồi đi ra với một con robot thiếu tay và rất nhiều lý do. → Lý do mạnh nhất là con robot nhìn mình trước. Cánh tay thiếu thì bạn gái làm cho bằng bìa mô hình nhà, giờ tay nó sang hơn người.',
      rich: 'Mở một thư viện trò chơi miễn phí ngay bãi biển. Điều ước thứ ba mình để dành, như bình máu, để tới hết game vẫn chưa xài. → Thư viện có dù, có ghế xếp, muốn mượn trò nào phải rủ theo một người lạ. Còn bình máu thì mình từng để dành chín mươi chín bình, phá đảo xong còn nguyên.',
      learn:
        'Làm bánh mì. Nghe nói bột nở có cơ chế riêng, mà không ai viết hướng dẫn cho rõ. → Mẻ đầu cứng tới mức chị Thảo lấy chặn giấy. Hóa ra nước nóng quá là men chết, mình lỡ hạ gục nó ngay màn một.',
      habit:
        'Vô phòng lạ là mình đi sát tường tìm lối bí mật. Trong ba lô có ba sợi cáp, không sợi nào đúng cổng. → Bữa nọ đẩy trúng cái tủ, đằng sau là phòng họp đang có người họp. Ba sợi cáp thì một sợi của cái máy ảnh mất từ đời nào.',
      start:
        'Giấy, bút, và một đứa em thích cãi. Xong một trò dở còn hơn mơ mười trò hay. → Trò giấy đầu tiên của mình chơi bằng nắp chai, mười phút là em gái tìm ra kẽ hở. Cứ sửa luật rồi chơi lại, tới lúc nó hết cãi là xong.',
      believes:
        'Mình tin may mắn là một con số ẩn, giúp người khác thì nó tăng. Chưa chứng minh được, mà chơi vậy vui hơn. → Bữa mình đẩy xe giúp một bà cụ, về nhà thì lỗi kẹt hai tuần tự hết. Khoa nói tại khởi động lại máy, mà Khoa đâu có đẩy xe.',
      younger:
        'Ngồi bàn cuối, vẽ bản đồ kho báu trong vở toán. Ba mẹ muốn mình làm ngân hàng, mình có làm, trong cờ tỷ phú. → Thầy toán tịch thu cuốn vở, tuần sau trả lại, trên bản đồ có thêm một con đường tắt. Còn ngân hàng cờ tỷ phú của mình thì sập ba lần, do cho vay tình cảm.',
      others:
        'Em gái nói mình thông minh trong phạm vi có wifi. Hội bạn thì bảo muốn tìm mình cứ tìm ổ điện. → Hôm cúp điện nguyên ngày, mình phải hỏi em gái mấy giờ rồi, nó cười tới tối. Quán nào trong xóm có ổ điện mình cũng thuộc, có chỗ còn chừa sẵn cho mình.',
      busy: 'Còn mười bảy lỗi, mà lỗi nào cũng dễ thương. Thanh năng lượng mình vàng vàng, nói chuyện là hồi lại. → Dễ thương nhất là con mèo cứ đứng trước gương mà chào. Mười sáu lỗi kia để mai, mình vừa pha ly cacao hồi năng lượng.',
    },
    'Bác Thành': {
      meal: 'Canh cua mồng tơi với mấy quả cà. Bác gái giã cua, bác giã nhịp, thế mà cũng được tính công. → Cua bác bắt ở ruộng sau nhà, được mười hai con, bị kẹp hai lần. Bác bảo giã đúng điệu chèo thì gạch nổi đều, bác gái chưa công nhận.',
      rising:
        'Bác dậy lúc mặt nước còn ngái ngủ. Tối nghe ếch kêu được nửa bài là bác ngáy phần còn lại. → Quãng bốn rưỡi thôi, mặt nước còn phủ một lớp khói trắng. Bác gái bảo lũ ếch im là vì thua bác.',
      likes:
        'Lúc khách thôi chụp ảnh, thò tay xuống nước. Từ đoạn ấy mới gọi là đi đò. → Nước trong hang mát lạnh, ai cũng rụt tay lại rồi cười. Tuần trước một cô thò tay xuống, ngồi im đến tận bến, quên cả cái máy ảnh trên đò.',
      hardest:
        'Ngược gió mà khách lại béo. Nhưng khách vui thì bác tính là nhẹ đi mười cân. → Nặng nhất là ông khách hơn tạ hai, đò nghiêng đến mức vịt phải nhường đường. Ông ấy hát suốt dọc sông, thành ra bác đến bến lúc nào không biết.',
      began:
        'Chèo từ năm mười hai, bố bác dạy. Sáo thì học của ông chăn trâu, học phí là hai củ khoai. → Bố buộc hòn đá vào đuôi đò cho nặng, bảo chèo được thế này thì chở ai cũng xong. Còn khoai thì ông thầy nướng luôn, bẻ cho bác một nửa.',
      soon: 'Có khách thì chèo, vắng khách thì câu. Trời mưa bác ngồi nhà gọt sáo, cho bác gái có cái mà quét. → Câu được mấy con rô thì thả bớt, cho chúng nó về báo tin. Phoi trúc bác gái gom lại nhóm bếp, nhà bác chẳng thừa thứ gì.',
      feast:
        'Hội làng vừa rồi bác thổi ba bài, uống ba chén, về bằng ba chân, tính cả mái chèo. Sinh nhật thì bác chẳng nhớ, đã có bác gái nhớ. → Con Bến đi trước dẫn đường, nó cũng lảo đảo cho có bạn. Còn sinh nhật thì hễ thấy bác gái luộc gà là bác biết mình thêm tuổi.',
      big: 'Cũng vừa thôi, con ạ, mà nó theo bác lâu rồi. Có đo thì đo bằng chuyện, chứ đo bằng thước thì ngắn. → Hồi trận lũ to bác suýt mất nó, may mà vướng vào bụi tre. Từ đấy đêm nào bác cũng ra ngó một cái rồi mới ngủ.',
      many: 'Bác đếm đến lúc nước chảy qua, quay lại thì quên. Cứ cho là đủ dùng cả đời. → Lần đếm được lâu nhất là đến bảy mươi, rồi một con vịt bơi ngang. Bác gái bảo đếm làm gì, có mất cái nào đâu.',
      team: 'Một mình một mái chèo. Nhưng bến có hơn chục ông bà lái, ai cũng tự nhận mình chèo êm nhất. → Êm nhất thật thì là con gái bác, mà bác chưa dám nói ở bến. Chiều nào cả hội cũng ngồi uống chè xanh, cãi nhau đúng chuyện ấy.',
      regret:
        'Bác tiếc không ghi lại mấy bài sáo của ông chăn trâu. Giờ bác thổi theo trí nhớ, chỗ nào quên thì chim nó điền vào. → Tiếc nhất bài gọi trâu về, ông thổi ba câu là cả đàn quay đầu. Bác thổi lại thì trâu chỉ vẫy tai, chắc còn sai một nốt.',
      fear: 'Bác sợ sét trên sông, với sợ khách không chịu mặc áo phao. Còn ma thì nó cũng cần người chở đò. → Nghe sấm xa là bác đưa khách vào bờ ngay, chẳng đợi hạt mưa đầu tiên. Còn áo phao thì bác bảo mặc vào trông thon hơn, thế là ai cũng mặc.',
      first:
        'Bác quay đúng bảy vòng giữa sông. Khách là ông giáo, ông bảo: cảnh này tôi xem kỹ lắm rồi. → Hồi ấy bác mười hai, tay phải khỏe hơn tay trái nên nó cứ quay. Ông giáo vẫn trả đủ tiền, lại cho thêm cái kẹo để bồi dưỡng tay trái.',
      earn: 'Đủ cơm, đủ trà, thừa tí thì mua trúc. Khách cho thêm, bác thổi thêm, không ai nợ ai. → Tháng Giêng đông khách thì để dành cho tháng mưa. Cây sáo được giá nhất của bác là đổi lấy con dê đầu đàn.',
      there:
        'Nước lặng, mây nằm dưới đáy đò. Xa xa có người gọi nhau về ăn cơm, núi nhắc lại hộ một lần nữa. → Đấy là nhà ông Khiêm gọi thằng cháu, ngày nào cũng đúng giờ này. Nước lặng thế này đêm chắc có sương, mai bác ra bến muộn một chút.',
      speaks:
        'Tiếng Việt, mà giọng Ninh Bình. Khách Tây thì bác thổi sáo một câu, họ gật đầu, thế là xong phần giới thiệu. → Ông khách Nhật nghe xong rút ra cái kèn bé tí, thổi đáp lại, hai người trò chuyện suốt một vòng. Đến bến ông ấy cúi chào, bác cũng cúi, suýt cụng đầu.',
      proud:
        'Có đêm bác thổi ở vùng cao, cụ già mười năm không nói bỗng hát theo. Cả đoàn chẳng ai dám vỗ tay. → Cụ hát bài ru bằng tiếng Mông, cô con gái đứng cạnh chỉ biết khóc. Sáng hôm sau cụ nắm tay bác, nói đúng hai chữ: thổi nữa.',
      mishap:
        'Bác cắm cúi chèo cả buổi mà bờ không lùi. Quên tháo dây, con ạ. → Trên đò bốn khách, chẳng ai nhắc, họ bảo thấy bác chăm quá không nỡ. Con Bến nằm ngay trên sợi dây, nó biết từ đầu.',
      misses:
        'Bác nhớ ông bạn kéo nhị trong đoàn, hay vào sai nhịp. Giờ thổi đúng cả bài, lại thấy thiếu chỗ sai ấy. → Ông ấy tên Tuất, giờ theo con vào Đắk Lắk, Tết nào cũng gọi điện kéo cho bác nghe một đoạn. Vẫn sai đúng chỗ cũ, bác mừng quá.',
      free: 'Câu cá, đánh cờ với ông hàng xóm. Cá thì thả, cờ thì xin đi lại. → Mỗi ván ông ấy cho xin ba lần, bác dùng hết từ nước thứ mười. Cá thì có con nhận ra mặt bác rồi, lên chào xong lại xuống.',
      hears:
        'Cái gì thong thả thì bác theo kịp. Cháu bác mở nhạc mới, bác gõ mái chèo theo, nó bảo bác đang "phối lại". → Cháu nó quay phim đưa lên mạng, hơn hai nghìn người xem, một người hỏi mua cái mái chèo. Bác chưa bán, bán rồi lấy gì mà đệm.',
      sweet:
        'Kẹo dồi với chè xanh. Bác sĩ dặn bớt ngọt, nên bác bớt phần bác sĩ. → Kẹo giòn lắm, cắn một cái là lạc vừng rơi đầy ngực áo. Bác gái đếm từng cái trong hộp, nên bác cắn nửa cái cho số vẫn nguyên.',
      rich: 'Bác đóng cho mỗi đứa trẻ trong làng một cái áo phao thật đẹp. Còn lại mua cho con Bến cái đò riêng, cho nó nằm. → Hồi bé thằng bạn bác suýt đuối, may mà túm được đuôi trâu. Còn đò của con Bến thì phải có mái che, nó sợ ướt lông.',
      learn:
        'Bác muốn thử đánh trống. Cả đời làm cái gì cũng khẽ, cũng nên ồn ào một lần. → Bác mượn cái trống của đội chèo, gõ ba tiếng thì đàn dê chạy tuốt lên núi. Bác gái ra điều kiện rồi, chỉ được tập lúc bà ấy đi chợ.',
      habit:
        'Lên xe khách bác vẫn ngồi lệch một bên cho cân. Ngực áo lúc nào cũng cài cây sáo, có lần bác đem nó khuấy trà. → Ấm trà hôm ấy thoang thoảng mùi trúc, bác gái khen ngon, bác im luôn. Còn trên xe thì anh phụ xe tưởng bác say, đưa cho cái túi.',
      start:
        'Cái lưng dẻo, đôi mắt biết nhìn trời, và đừng tranh đường với vịt. Sáo thì kiếm cây rẻ, chỗ nào vắng người mà thổi. → Con mua cây sáo tông Đô ấy, lỗ vừa ngón, thổi nhẹ đã lên tiếng. Tập mươi phút một ngày thôi, để hàng xóm còn là hàng xóm.',
      believes:
        'Bác tin sông có nết của sông. Rằm nào bác cũng thả cái hoa, gọi là chào hỏi người quen. → Hoa cúc vườn nhà, bác đặt lên mảnh bẹ chuối cho nó nổi. Hôm nào nước đưa hoa vào hang thì hôm sau đông khách, bác để ý thế.',
      younger:
        'Bác hay bỏ học đi nghe hát. Cụ nhà muốn bác làm thợ mộc, bác cũng đục gỗ đấy, đục lỗ sáo. → Cụ bảo đóng cái ghế, bác đục được sáu lỗ thẳng hàng, thổi lên nghe cũng hay. Cụ nhìn một lúc rồi cất cưa đi.',
      others:
        'Người ta bảo bác nói chậm, đến lúc hết câu thì đò cũng đến bến. Bác gái bảo thế là khéo tính. → Bác gái thì nói nhanh, hai người cộng lại vừa một bữa cơm. Vừa rồi một ông khách nghe chưa hết chuyện, mua vé đi thêm vòng nữa.',
      busy: 'Hôm nay được bảy chuyến, vai bác hơi ê. Nhưng ngồi nói chuyện thì có phải chèo đâu. → Chuyến cuối là hai cụ mừng năm mươi năm cưới, bác chèo thêm một đoạn, tính làm quà. Bác gái đang rang muối với ngải cứu cho bác chườm vai.',
    },
    'Khánh Linh': {
      meal: 'Cơm rang dưa bò! Ăn hết trong bốn phút mười giây, có bấm giờ, sai số hai hạt cơm. → Quán ngay cổng trường, bác chủ xóc chảo cao nửa mét, cơm rơi đúng quỹ đạo! Hai hạt kia dính trên má, cả nhóm xác nhận.',
      rising:
        'Sáng bảy giờ, lăn khỏi giường theo đúng nghĩa vật lý. Đêm tập về nằm xuống là tắt như đứt cầu dao. → Giường cao bốn mươi phân, rơi mất gần ba phần mười giây, đủ tỉnh! Dưới sàn trải sẵn thảm tập, mình rút kinh nghiệm rồi.',
      likes:
        'Khi số đo khớp với lý thuyết, hoặc cả nhóm đáp đất cùng một tiếng "bịch". Sướng như nhau! → Lần khớp đẹp nhất chỉ lệch nửa phần trăm, mình gọi mẹ lúc mười một giờ đêm, mẹ tưởng cháy nhà! Còn tiếng "bịch" kia thì tập mất ba tuần.',
      hardest:
        'Sáng hôm sau! Cơ nào cũng gửi đơn khiếu nại, mà thầy hướng dẫn thì gửi bản nhận xét. → Bản gần nhất có ba mươi hai chỗ bút đỏ, đỏ hơn cả đầu gối mình! Dán cao một bên, sửa bài một bên, trưa là chạy lại được.',
      began:
        'Nhảy từ năm mười bốn, học lỏm trên mạng trước gương tủ lạnh. Vật lý thì từ lúc mình hỏi vì sao xoay nhanh lại ngã. → Cửa tủ lạnh cong ở giữa, nên hồi đó mình tưởng chân mình dài lắm! Còn vụ xoay thì cô giáo lý trả lời bằng một cái ghế, từ đấy mình mê.',
      soon: 'Đo nốt mẻ số liệu rồi ra hồ tập bài mới! Hở ra ngày nào trống là mình ngủ bù theo cấp số nhân. → Còn bốn mươi điểm đo, mỗi điểm sáu phút, vừa khít giờ tập! Kỷ lục ngủ bù là mười bốn tiếng, nhóm phải cử người đến gõ cửa.',
      feast:
        'Tối thứ bảy vừa rồi, nhóm mình đấu nhảy với các cô dưỡng sinh. Các cô thắng. Sinh nhật mình thì thổi nến từ xa hai mét, có tính góc! → Các cô múa quạt, xòe một phát là bọn mình quên sạch bài! Nến thì tắt bốn trên năm, cây thứ năm mẹ thổi hộ.',
      big: 'Đo bằng laser thì ra con số rất đẹp, đo bằng mắt mẹ mình thì "bé tí mà tốn tiền". Cả hai đều đúng. → Mình đo ba lần, lệch nhau chưa tới một milimét, còn mẹ liếc một lần là xong! Ở nhà thì số của mẹ được lấy làm chuẩn.',
      many: 'Cộng trừ hai! Trong khoa học thế là trả lời rất đàng hoàng rồi. → Đo thêm lượt nữa thì còn cộng trừ một, nhưng mình lười mất rồi! Thầy mình bảo con số thiếu sai số thì chỉ là tin đồn.',
      team: 'Ban ngày có thầy với ba anh khóa trên, ai cũng nói khẽ. Ban đêm có năm đứa bạn nhảy, không đứa nào nói khẽ! → Mấy anh đi dép bông cho khỏi ồn, mình hắt hơi một cái là phải đo lại! Hôm nhóm nhảy ghé thăm, thầy trốn vào phòng tối.',
      regret:
        'Tiếc cái lần không dám lên sàn vì sợ ngã. Về sau ngã suốt mà có làm sao đâu! → Năm mười sáu, mình đứng sau cánh gà xem người ta nhảy đúng bài mình tập! Đến lần ngã đầu tiên trên sàn thì khán giả lại vỗ tay to nhất.',
      fear: 'Sợ đầu gối kêu "rắc". Từng ngã lệch cổ chân một lần, từ đó mình khởi động nghiêm túc như làm luận án. → Cổ chân sưng như củ khoai, nghỉ sáu tuần, Newton phải nghe tâm sự suốt! Giờ mình khởi động đủ mười lăm phút, từ cổ chân lên tới cổ.',
      first:
        'Mình vào sai nhạc, sai hướng, nhưng rất dứt khoát! Có người còn tưởng mọi người sai. → Tám nhịp sau thì cả đội quay theo mình, thành ra mình đúng! Đoạn phim đó đến giờ vẫn nhiều người xem nhất.',
      earn: 'Học bổng trả tiền trọ, dạy nhảy trả tiền bún. Giày thì cuối tháng tự thủng, đúng chu kỳ. → Lớp mình toàn các bé tám tuổi, đóng học phí xong còn chia kẹo cho cô! Đôi giày đang đi sống được mười một tuần, vượt dự báo.',
      there:
        'Gió hồ mát rượi, đèn đường vừa bật! Các cụ đi bộ ngược chiều kim đồng hồ, riêng một cụ đi xuôi. → Cụ đi xuôi bảo thế mới gặp được mặt mọi người, hợp lý kinh khủng! Mình vừa đập tay với cụ, vòng thứ ba rồi.',
      speaks:
        'Tiếng Việt, tiếng Anh, với tiếng Nhật học từ anime, nên mình chỉ biết hét tên chiêu. → Hôm nọ khách Nhật hỏi đường, mình hét "Kamehameha" rồi chỉ về phía Nhà hát Lớn! Hai bác cười, cúi chào, đi đúng hướng luôn.',
      proud:
        'Có em nữ sinh bảo xem mình nhảy xong mới đăng ký thi vật lý. Em ấy đỗ! Mình nhảy quanh phòng thí nghiệm, nhẹ nhàng thôi. → Em ấy nhắn lúc sáu giờ sáng, toàn chữ in hoa! Mình nhảy nhẹ thế mà máy đo vẫn ghi được ba đỉnh, đỉnh cao nhất mang tên em ấy.',
      mishap:
        'Mình đá văng chiếc giày lên cây giữa bài diễn. Cả nhóm nhảy cò cò theo, khán giả xin tên vũ đạo! → Nó mắc trên cành lộc vừng bên hồ, chú bảo vệ lấy sào khều mất mười phút! Giờ bài ấy bọn mình vẫn diễn, đoạn cò cò giữ nguyên.',
      misses:
        'Mùi hoa lúc mẹ dọn hàng bốn giờ sáng. Ở trọ sát chợ thì có đủ mùi, trừ đúng mùi đó. → Thơm nhất là hoa bưởi tháng Hai, mẹ hay cài một nhánh vào cặp mình! Nhớ quá thì mình đạp xe lên Quảng Bá lúc rạng sáng, bê hoa phụ rồi ngủ gật trên đống lá.',
      free: 'Đạp xe, trượt patin, chơi cờ vua chớp. Ngồi yên mình cũng tập, mà kỷ lục mới chín phút. → Chín phút ấy thật ra có đoạn ngủ gật, mà nhóm vẫn tính! Cờ chớp thì ba phút một ván, mình thua nhiều, nhưng thua nhanh.',
      hears:
        'Cứ nhịp dồn dập là mình bật chế độ lặp! Tới đoạn cao trào mình đứng dậy, kể cả đang trên xe buýt. → Xe phanh đúng tiếng trống, mình xoay trọn một vòng quanh cái cột, bác tài bấm còi hai tiếng! Bài đang lặp đã đến lượt thứ bốn mươi mốt.',
      sweet:
        'Kem Tràng Tiền, cốm! Tan chảy ở nhiệt độ thấp, ý chí của mình còn thấp hơn. → Từ chỗ tập đi bộ sang mất sáu phút, mua hai que thì một que chảy dọc đường! Giải pháp là ăn luôn cả hai tại quầy.',
      rich: 'Mua hẳn một nhà kho: nửa là phòng thí nghiệm, nửa là sàn nhảy, ở giữa là bún đậu! → Bản vẽ có rồi, sàn nhảy phải cách bàn laser mười mét cho khỏi rung! Cô bán bún cũng nhận lời rồi, còn thiếu mỗi tiền.',
      learn:
        'Đi trên dây! Trọng tâm thì mình giảng được cả tiếng, giờ muốn biết nó có chịu nghe không. → Mình căng thử dây giữa hai gốc cây, cao ba mươi phân, đi được bốn bước! Dang tay ra là đỡ hẳn, người đổ chậm lại, kịp sửa.',
      habit:
        'Đứng chờ gì mình cũng nhún theo nhịp, thang máy từng rung. Balo có tất dự phòng, băng dính và một cái lăng kính. → Thang rung làm bác tầng bảy niệm Phật, mình phải xin lỗi bằng túi cam! Lăng kính thì để hôm nào nắng, chiếu cầu vồng lên trần xe buýt.',
      start:
        'Giày cũ, sàn phẳng, một bài hát bạn thuộc lòng. Khoa học cũng thế: tò mò trước, công thức sau! → Buổi đầu chỉ cần nhún đúng phách hết một bài, chưa cần động tác nào! Đôi giày đầu tiên của mình há cả mõm, xoay vẫn ngon.',
      believes:
        'Chưa có bằng chứng thì mình để ngỏ! Nhưng đôi tất may mắn thì khỏi tranh luận, dữ liệu ủng hộ nó. → Tất vàng, thủng một lỗ, mười một buổi diễn chưa ngã lần nào! Đúng hôm đem nó đi giặt thì loa hỏng, mình chỉ báo cáo số liệu thôi nhé.',
      younger:
        'Bị phạt đứng góc lớp vì múa tay, mình đứng múa chân. Bố mẹ mong mình làm dược sĩ, yên tĩnh và ít lộn vòng. → Cô giáo quay lại thấy cả dãy bàn cuối nhún theo, phạt luôn bốn đứa! Bố mẹ giờ đi xem diễn mang theo bông băng với dầu gió, coi như nhà vẫn có hiệu thuốc.',
      others:
        'Nhóm nhảy gọi mình là Giáo Sư, phòng thí nghiệm gọi mình là Động Đất. Cộng lại chắc ra trung bình! → Động Đất là từ hôm mình nhảy mừng kết quả, máy đo tầng dưới cũng ghi nhận! Còn Giáo Sư thì tại mình hay vẽ véc tơ xuống sàn bằng phấn.',
      busy: 'Nhịp tim vừa về chín mươi, ổn! Còn một đống biểu đồ, nhưng chúng nó không biết chạy. → Lúc nãy lên tận một trăm bảy mươi lăm, do đoạn nhảy cuối! Biểu đồ còn hai mươi cái, mình cho xếp hàng chờ theo thứ tự.',
    },
    'Ông Bảy Sang': {
      meal: 'Cá rô kho tộ với dĩa bông súng. Bà Bảy nấu, qua có công dòm chừng cái nồi, dòm hụt mất một con. → Con Ăng Ten đi ngang, cái mỏ còn dính nước kho, mà nó hông chịu khai. Bông súng thì chấm nước cá, giòn rụm, hao cơm lắm con.',
      rising:
        'Bốn giờ qua dậy pha trà, nghe ghe rau chạy ngang. Tối tám giờ ngủ, radio thức giùm. → Chiếc đầu tiên là của cô Út Hành, máy nổ tành tạch, qua nghe là biết liền. Trà thì tới nước thứ ba mới đã, lúc đó trời vừa hửng.',
      likes:
        'Cái lúc nó "khẹt" một tiếng rồi có người cất giọng. Lần nào qua cũng dạ một cái. → Bữa kia trúng ông đọc tin mực nước, qua cũng dạ, ổng đọc tiếp tỉnh bơ. Bà Bảy ngoài sau tưởng qua kêu, chạy lên, tay còn cầm cái vá.',
      hardest:
        'Ốc nhỏ mà mắt già. Rớt một con xuống sàn ghe là nguyên buổi hai ông cháu bò như cua. → Giờ qua lót cái mâm có cục nam châm, ốc rớt là nó hít. Thằng cháu mắt sáng, kiếm được một con thì lãnh cục kẹo dừa.',
      began:
        'Hơn sáu chục năm. Hồi nhỏ qua tháo cái radio của tía, ráp lại dư ba món, mà nó kêu lớn hơn. → Ba món dư đó qua cất trong hộp thiếc tới giờ, chưa biết của khúc nào. Tía đánh một roi, rồi biểu vặn lớn cho cả xóm nghe.',
      soon: 'Nước lớn thì chạy qua chợ nổi, nước ròng thì câu cá. Lịch qua treo ngoài sông, khỏi coi giấy. → Rằm nước lên mạnh, qua đi từ lúc còn sao, mua được bó rau dính sương. Câu thì dính gì lấy nấy, bữa rồi được chiếc dép.',
      feast:
        'Đám giỗ hôm rồi, qua ca một câu vọng cổ dài quá, xuống tới nơi thì người ta dọn mâm rồi. Mừng tám mươi cũng ngay chỗ đó. → Câu đó mười mấy chữ mà qua ngân hết một bình trà. Bà Bảy chừa cho cái đùi gà, giấu dưới nón lá.',
      big: 'Nhỏ mà chở nặng lắm con, giống bà Bảy. Tuổi nó chắc cũng bằng thằng Ba nhà qua, mà nó ít cãi hơn. → Thằng Ba năm nay năm mươi hai, tóc bạc gần bằng qua. Còn cái này hễ kêu cót két là qua biết trời sắp trở gió.',
      many: 'Qua đếm tới đâu thì bà Bảy cho bớt tới đó. Bữa nay chắc còn cỡ một ghe. → Bữa rồi qua đi câu về thấy vơi một góc, mà trên bếp có cái nồi mới. Qua làm thinh, cơm nồi đó dẻo hơn.',
      team: 'Qua với con Ăng Ten, lâu lâu có thằng cháu ngoại phụ. Khách tới thì ngồi chơi, quên luôn đem máy về. → Ông Tư đem máy lại từ hồi Tết, ngày nào cũng tới uống trà, máy vẫn nằm đó. Ăng Ten thì coi cửa, gặp người lạ nó khè khè.',
      regret:
        'Qua tiếc cái máy của tía, hồi ngặt phải bán. Sáu chục năm nay sửa máy nào cũng dòm coi có phải nó hông. → Máy vỏ gỗ, góc trái có vết cháy, tại qua để cây đèn dầu kế bên. Bán được hai giạ gạo, cả nhà ăn hết tháng, mà tía cứ ngồi ngó cái chỗ trống.',
      fear: 'Sợ giông trên sông cái, ghe nó đưa võng mà hông ai muốn ngủ. Còn điện giựt thì riết rồi quen mặt. → Thấy mây đen kéo là qua tấp vô rạch, cột hai đầu dây, tắt hết máy. Bà Bảy ôm con vịt, qua ôm cái radio đài năm cũ.',
      first:
        'Sửa cái radio, nó hông kêu mà bóng đèn nhà hàng xóm sáng. Qua cũng lấy tiền nửa giá. → Nhà đó đang tối thui ba bữa, mừng quá đem cho dĩa bánh xèo. Qua mở ra coi lại, tới giờ chưa hiểu sợi nào đi đâu.',
      earn: 'Người ta trả bằng tiền, bằng gạo, có bữa bằng trái mít. Đủ ăn, mà bữa mít thì hơi dư. → Trái mít mười bốn ký, thơm tới nỗi con vịt dọn ra mũi ghe nằm. Bà Bảy luộc hột, kho xơ, tới bữa thứ tư qua xin ăn cháo trắng.',
      there:
        'Gió chướng hiu hiu, lục bình trôi ngang cửa. Xóm bển đang kêu nhau qua ăn chè, nghe rõ hơn đài. → Chè chuối nhà Tư Lành đó con, mùi nước cốt dừa bay qua tới đây. Gió này thổi là gần Tết rồi, đêm ngủ phải đắp mền.',
      speaks:
        'Tiếng miền Tây, với tiếng Khmer chút đỉnh để mua thốt nốt. Còn tiếng rè thì qua nghe hiểu hết. → Thốt nốt thì qua học được bốn câu, câu thứ tư là "bớt chút đi chị". Còn máy rè lúc có lúc không là dây lỏng, gõ nhẹ hông máy là nó khai.',
      proud:
        'Mùa lũ năm nẳm, cái máy qua sửa báo được tin bão cho nguyên xóm kịp chạy. Người ta trả ơn bằng cá, ăn tới Tết. → Máy của ông Hai Lưới, vỏ đỏ, để trên nóc tủ, đêm đó mở hết cỡ. Bà con dắt nhau lên chùa kịp, sáng ra nước tới mái mà đếm đủ mặt người.',
      mishap:
        'Qua câu dính cái nón của chính qua. Kéo nặng quá, còn kêu bà Bảy đem vợt ra. → Nón rớt hồi tuần trước, nước đưa đi một vòng rồi nó quay về. Trỏng có con cá lóc nhỏ nằm, thành ra cũng được chén canh.',
      misses:
        'Mấy ông bạn già hay qua nghe cải lương, giờ ghế trống bớt. Tới giờ đó qua vẫn vặn lớn hơn chút. → Đông nhứt là sáu ông, giờ còn ông Tư với qua. Ghế nào qua cũng lau, lâu lâu con vịt nó lên ngồi đỡ.',
      free: 'Câu cá, đánh cờ tướng, ngủ gà ngủ gật. Có bữa cả ba môn cùng một lượt, cá nó ăn cờ. → Nó rỉa mất con tốt, qua lấy hột mít thế vô. Ông bạn già tính ván đó hòa, tại hai người ngủ cùng lúc.',
      hears:
        'Đài cho gì qua nghe nấy, khúc nào mất sóng thì qua tự đặt thêm. Nhiều bữa khúc qua đặt hay hơn. → Tuồng "Tô Ánh Nguyệt" mất sóng ngay khúc buồn, qua cho người ta gặp lại nhau, ăn tô cháo vịt. Bà Bảy chịu quá, bữa sau đài phát đúng tuồng thì bả cự.',
      sweet:
        'Chuối nướng nước cốt dừa. Bà Bảy giấu nồi đâu mặc bả, mũi qua dò còn nhạy hơn đài. → Bữa rồi bả giấu trong thùng đồ nghề, qua mở ra lấy mỏ hàn mà gặp chuối. Nước cốt bỏ chút muối, rắc đậu phộng, vậy mới đúng điệu.',
      rich: 'Qua mua pin cho cả xứ này xài khỏi hết. Còn dư thì mua cho bà Bảy cái bếp hông lắc. → Cái bếp giờ kê bằng ba cuốn danh bạ, ghe nghiêng là canh nó chạy. Còn pin thì phát mỗi nhà một hộp, bà già neo đơn thì hai hộp.',
      learn:
        'Qua muốn học làm youtube, mà chưa biết nói vô chỗ nào. Thằng cháu biểu nói vô cái lỗ nhỏ, qua nói vô lỗ sạc. → Quay được một khúc bốn mươi phút, toàn thấy cái trần ghe. Vậy mà tám người coi, một người hỏi mua con vịt.',
      habit:
        'Gặp ai qua cũng nghe giọng trước rồi mới ngó mặt. Túi áo có cây vít, cục kẹo dừa, lâu lâu lẫn lộn. → Nghe giọng là qua biết ai mới cãi lộn, ai mới trúng mùa. Bữa rồi qua đưa đứa nhỏ cây vít, còn cục kẹo thì đem vặn ốc, dính luôn.',
      start:
        'Cây vít, cục pin, với một cái máy hông ai thèm nữa. Nhớ rút điện trước, tò mò sau, nghe con. → Tập với máy chạy pin thôi, máy cắm điện rút dây ra rồi trong bụng nó còn giữ điện đó. Tháo tới đâu chụp hình tới đó, hồi nhỏ qua hông có máy chụp nên mới dư đồ.',
      believes:
        'Đi ghe thì phải cúng bà Cậu, một dĩa trái cây thôi. Bả phù hộ tới đâu hông biết, mà trái cây thì con vịt nó chứng. → Qua để dĩa ngay mũi ghe, nải chuối với trái xoài, khấn đúng hai câu cho bả khỏi mệt. Ăng Ten đứng chầu một chân, chờ tàn nhang là mổ.',
      younger:
        'Qua trốn học đi nghe loa ngoài đình, thầy đi kiếm rồi đứng nghe luôn. Tía muốn qua làm ruộng, mà ruộng nó hông có đài. → Thầy nghe hết tuồng mới nhớ ra, phạt qua kể lại cho cả lớp. Còn đi ruộng thì qua treo radio lên cổ trâu, cày cong queo mà vui.',
      others:
        'Xóm này kêu qua là Bảy Đài. Bà Bảy nói qua nghe được sóng tận đâu đâu, mà kêu ăn cơm thì hông nghe. → Bả gõ nắp nồi ba cái mà qua tưởng máy ai bị rè. Giờ bả khôn rồi, đứng sau lưng nói nhỏ "có chè", qua dạ liền.',
      busy: 'Có mấy cái máy nằm chờ, mà tụi nó câm, đâu có hối. Qua khỏe, ngồi chơi với qua. → Nằm lâu nhứt là máy của cô giáo Lệ, cổ nói chừng nào xong cũng được, miễn nó còn hát. Trà qua mới châm, nước thứ nhì, ngon lắm.',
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
