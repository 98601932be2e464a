import type { Stories } from '../story';

export const stories: Stories = {
  lastFerry: {
    title: 'Chuyến phà cuối',
    subtitle: 'Lá thư đã chờ bốn mươi mốt năm',
    description:
      'Đêm cuối cùng của ngọn hải đăng, một ông khách lạ ướt sũng đứng trước cửa. Ông đến lấy một lá thư. Tháng mười nào cũng có người viết cho ông rằng thư vẫn còn ở đây, bằng nét chữ của một người đã mất sáu năm.',
    genre: 'Bí ẩn',
    cast: {
      keeper: {
        name: 'Yến',
        fullName: 'Lâm Hải Yến',
        description: 'Người gác hải đăng, 44 tuổi. Hay cãi nhau với thời tiết, và thường cãi thắng.',
      },
      guest: {
        name: 'Bác Minh',
        fullName: 'Âu Minh',
        description: 'Thợ sửa đồng hồ đã nghỉ hưu, 67 tuổi. Có một chuyến đi mà ông khất lần suốt cả đời.',
      },
    },
    scenes: [
      {
        title: 'Tiếng gõ cửa',
        location: 'Ngọn hải đăng',
        timeOfDay: 'Chập tối',
        script: `
          keeper (mệt mỏi): Chuyến phà cuối chạy từ một tiếng trước rồi. Bác lỡ phà thì ngoài bến có ghế dài, có cả chăn, gần khô rồi đấy ạ.
          guest (điềm tĩnh): Tôi không lỡ phà. Tôi đi chính chuyến ấy ra đây. Rồi đứng trước cửa nhà cô một tiếng.
          keeper (giật mình): Một tiếng? Mưa thế này? Trời ơi, bác vào đi. Cẩn thận bậc thứ ba nhé, nó hay cắn người.
          guest (lịch sự): Cảm ơn cô. Tôi không phiền lâu đâu. Tôi chỉ đến lấy thư thôi.
          keeper (buồn cười): Lấy thư ạ? Bác ơi, đây là hải đăng. Ở đây chỉ gửi đi mỗi ánh sáng.
          guest (quả quyết): Có một lá thư để lại cho tôi ở đây. Gửi người gác đèn giữ. Bốn mươi mốt năm trước.
          keeper thinks (gai người): Bốn mươi mốt năm. Bác ấy nói cứ như thứ ba tuần trước.
          keeper (ân cần): Bây giờ người gác đèn là cháu, cháu tên Yến. Nhưng có ai đưa cháu lá thư nào đâu. Bác tên gì ạ?
          guest (khẽ): Tôi tên Minh. Họ Âu.
          keeper thinks (tỉnh hẳn): Họ Âu. Như ông lái phà mất tích năm nào. Trên đảo này, không ai là không biết cái họ ấy.
          guest (lục túi áo khoác): Tháng mười năm nào tôi cũng nhận được một tấm bưu thiếp. Không ký tên. Lúc nào cũng là ảnh ngọn đèn này. Đây, tấm của năm nay.
          keeper reads (chậm rãi): Lá thư vẫn còn ở đây. Hãy đến trước khi đèn tắt.
          keeper (bàng hoàng): Ai nói với bác thế? Đèn tắt thật đấy ạ. Đúng mười giờ đêm nay, tắt hẳn. Lệnh mới đến tuần trước, cháu chưa kể với ai cả.
          guest (ngạc nhiên): Tôi cứ tưởng cô là người viết cho tôi.
          keeper (hạ giọng): Không phải cháu. Nhưng cháu biết nét chữ này. Dấu hỏi cong như lưỡi câu. Cả đảo chỉ có một người viết thế thôi. Bố cháu.
          guest (nhẹ cả người): Thế thì tôi đi tìm đúng ông ấy rồi. Cô gọi ông ấy giúp tôi với.
          keeper (thì thầm): Bố cháu mất sáu năm rồi, bác ạ. Mà tấm bưu thiếp này mới đóng dấu hôm thứ ba.
        `,
      },
      {
        title: 'Người mua tem',
        location: 'Bến cảng',
        timeOfDay: 'Ban đêm',
        script: `
          keeper (trầm xuống): Mười giờ, tắt đèn, đúng lệnh. Cháu chưa bao giờ thấy bến cảng tối thế này. Bác coi chừng dây thừng.
          guest (khẽ): Tôi thấy một lần rồi. Đêm ấy sương mù dày đến mức không thấy cả hải đăng. Anh tôi lái chuyến phà cuối.
          keeper (dè dặt): Cháu chỉ nghe ngoài quán kể lại. Sáng hôm sau, người ta thấy phà mắc trên bãi đá. Đèn vẫn sáng trưng, mà trên phà không có ai.
          guest (nặng nề): Ấm trà trên bếp còn nóng. Nhưng anh tôi thì không thấy. Không áo khoác, không mũ, không một lời nhắn.
          guest thinks (cay đắng): Mà hôm ấy là ca của tôi. Tôi bị cảm. Có mỗi trận cảm! Anh ấy đội mũ lên rồi bảo: Nằm yên đấy, Minh, để anh đi cho.
          keeper (dịu dàng): Rồi anh trai bác để lại một lá thư.
          guest (hổ thẹn): Gửi ở chỗ bố cô. Tôi không đến lấy. Tôi sợ những gì viết trong đó, nên lên chuyến tàu kế tiếp mà đi. Rồi sợ đến tận bây giờ.
          keeper (dứt khoát): Thế thì bác cháu mình cùng sợ. Đây là phòng vé. Cả đảo chỉ có chỗ này đóng dấu bưu thiếp.
          guest (ngạc nhiên): Cửa không khóa.
          keeper (khó hiểu): Bác nhìn này, bụi phủ khắp nơi, trừ đúng ngăn kéo này. Bác soi đèn pin giúp cháu.
          keeper reads (sửng sốt): Chị Bảy, mỗi năm chị gửi một tấm vào tháng mười, đến khi nào ông ấy tới thì thôi. Tấm cuối để dành cho năm họ tắt đèn của tôi. Cảm ơn chị.
          keeper (bật cười): Bà Bảy! Bà Bảy lái phà! Bố cháu viết sẵn cả hộp, còn bà ấy năm nào cũng bỏ tiền mua tem! Mà thư lên đảo cũng bà ấy chở, thảo nào cái gì cũng biết!
          guest (xúc động): Chiều nay chính bà ấy bán vé cho tôi. Bà ấy nhìn tôi một lúc lâu, rồi nói đúng hai tiếng: Sớm nhỉ!
          keeper (vui vẻ): Vậy là chẳng có ma nào cả. Chỉ có hai cụ già rất bướng.
          guest (bất an): Cô Yến này. Cô tắt đèn trên kia rồi chứ?
          keeper (chắc chắn): Bác đứng ngay cạnh cháu mà. Chìa khóa chỉ có mình cháu giữ.
          guest (thì thầm): Thế thì ngọn đèn ở ô cửa sổ trên cùng kia, ai thắp?
        `,
      },
      {
        title: 'Ngọn đèn bên cửa sổ',
        location: 'Phòng của bố',
        timeOfDay: 'Nửa đêm',
        script: `
          keeper (thở dốc): Một trăm mười hai bậc. Bác đi sát vào nhé. Nếu có ai trong đó, bác cao hơn, bác đi trước. Nhớ làm mặt dữ vào.
          guest (tỉnh bơ): Tôi sáu mươi bảy tuổi, lại vừa bị cảm trước cửa nhà cô. Hay là tôi hắt hơi vào mặt hắn?
          keeper (ngơ ngác): Không có ai cả. Chỉ có cái bàn cũ của bố cháu, với cái đèn cũ. Mà nó đang sáng.
          guest (tò mò): Tôi sửa đồng hồ bốn mươi năm rồi, để tôi xem. Có sợi dây điện này. Nó chui qua trần nhà, đi thẳng lên trên.
          keeper (vỡ lẽ): Lên ngọn đèn lớn! Trên kia còn điện thì đèn này tắt. Trên kia vừa ngắt điện thì đèn này sáng. Ôi, bố giỏi thật đấy.
          keeper thinks (xúc động): Bố biết sẽ có ngày người ta tắt đèn. Nên bố làm thêm một ngọn nữa, để dành cho đúng đêm ấy.
          guest (căng thẳng): Cô có ngửi thấy không? Mùi sáp nến. Đèn nóng lên, sáp chảy, đang nhỏ xuống mép bàn kia kìa.
          keeper (nín thở): Có cái khe. Ngăn kéo! Bố cháu lấy sáp bịt kín lại! Sáu năm nay cháu lau cái bàn này, mà không hề biết.
          guest (gần như không ra tiếng): Trên phong bì có tên tôi. Chữ của anh tôi.
          guest reads (ngập ngừng): Minh à. Em đọc được thư này thì chắc khỏi cảm rồi, và đang giận lắm. Anh không nói trước, vì thế nào em cũng can.
          guest reads (run run): Đi rồi về, đi rồi về. Anh không thể sống cả đời như thế. Đêm nay anh buộc bánh lái, xuống chiếc thuyền con, rồi chèo về hướng ngược lại.
          guest (sững sờ): Anh ấy chèo đi! Anh ấy không chết đuối, cô Yến ơi! Anh ấy xuống thuyền, rồi cứ thế chèo đi!
          guest reads (nhẹ nhàng): Mặc người ta muốn nghĩ gì thì nghĩ. Nhưng nếu em tha lỗi cho anh, hãy đến ngọn hải đăng, hỏi người gác đèn xem anh ở đâu.
          guest (chua chát): Hỏi người gác đèn. Chỉ có thế thôi. Mà bây giờ thì chẳng còn ai để hỏi.
          keeper (hối hả): Khoan, bác lật lại đi! Mặt sau còn có chữ. Bác nhìn dấu hỏi này!
          keeper reads (mỗi lúc một nhanh): Anh Minh, anh để tôi chờ hơi lâu đấy. Hãy bật lại đèn của tôi, ba lần, thật ngắn. Đêm nào ông ấy cũng tìm nó.
          guest (khản giọng): Đêm nào cũng tìm? Tìm từ đâu? Ngoài kia chỉ có biển thôi mà.
        `,
      },
      {
        title: 'Ba lần, thật ngắn',
        location: 'Ngoài khơi',
        timeOfDay: 'Trước khi trời sáng',
        script: `
          keeper (át tiếng máy): Bác ngồi xuống đi! Bác mà rơi xuống nước là cháu phải viết báo cáo đấy!
          guest (phấn khích): Nhưng cô cũng thấy chứ? Ba lần, thật ngắn. Có người trả lời!
          keeper (tỉnh khô): Cháu thấy. Cháu còn bật một ngọn đèn không phải của cháu nữa. Thế nào người ta cũng gửi hóa đơn tiền điện.
          guest (lo lắng): Tôi chạy vùng biển này mấy năm trời. Hướng này chẳng có gì cả. Chỉ có đá với chim.
          keeper (ngẫm nghĩ): Nhưng chim thì cũng phải có người đếm chứ. Ngoài Hòn Hải Âu có một ông cụ ở trong chòi. Bà Bảy vẫn chở gạo ra cho ông ấy.
          guest (rất khẽ): Ông ấy tên gì?
          keeper (chậm rãi): Cháu chưa nghe bao giờ. Ai cũng gọi là đô đốc. Gọi đùa thôi, vì ông ấy nhất định không chịu bước lên phà.
          guest thinks (nghẹn ngào): Sáu hải lý. Tôi cứ nghĩ anh nằm dưới đáy biển, mà anh chỉ cách tôi có sáu hải lý, ngồi đếm hải âu. Đúng là người họ Âu.
          guest (bồn chồn): Gặp thì tôi biết nói gì? Bốn mươi mốt năm rồi. Chẳng lẽ mở miệng ra là hỏi, ăn cơm chưa?
          keeper (ấm áp): Sao lại không ạ? Cháu có mang xôi đây.
          keeper (cảnh giác): Bác giơ đèn lên. Có ai đứng trên bến kìa.
          guest (nghẹn lại): Mũ đội ngược. Cứ gió to là anh ấy đội thế.
          keeper (tò mò): Ông ấy đang hét gì đó, cháu nghe không rõ. Ông ấy muốn gì ạ?
          guest (vừa khóc vừa cười): Anh ấy hỏi tôi đã khỏi cảm chưa.
          keeper (nhẹ nhàng): Thế thì bác lên trả lời đi. Thuyền để cháu giữ.
          guest (ngoái lại gọi): Cô Yến! Hết đèn rồi, sau này cô làm gì?
          keeper (tươi tỉnh): Mua tem ạ! Trong ngăn kéo ấy còn tám lá thư nữa, chưa ai đến lấy. Ai cũng sớm thế không biết!
          keeper thinks (mỉm cười): Tôi chưa kể với bác ấy về lá thư trên cùng. Lá ấy đề tên tôi.
        `,
      },
    ],
  },
  carSeven: {
    title: 'Toa số bảy',
    subtitle: 'Một đêm, ba người, và một cây đàn được nằm giường tốt nhất',
    description:
      'Trên chuyến tàu đêm, cây đàn cello nằm giường cạnh cửa sổ, còn người chơi đàn ngồi trên va li. Rồi một bà thẩm phán mặc đồ ngủ bước ra, đòi khiếu nại ông khách im lặng ở giường mười một.',
    genre: 'Hài',
    cast: {
      conductor: {
        name: 'Chú Tiến',
        fullName: 'Đỗ Văn Tiến',
        description: 'Trưởng toa, 52 tuổi. Hai mươi chín năm chạy tàu đêm, chưa từng làm mất thứ gì.',
      },
      cellist: {
        name: 'Ngân',
        fullName: 'Lê Ngân',
        description: 'Nghệ sĩ cello, 35 tuổi, đang trên đường đến buổi thi tuyển mà cô chờ đợi bấy lâu.',
      },
      judge: {
        name: 'Bà Nghiêm',
        fullName: 'Nghiêm Thị Tĩnh',
        description: 'Thẩm phán, 60 tuổi, mặc đồ ngủ. Bà sắp làm một việc rất dại dột.',
      },
    },
    scenes: [
      {
        title: 'Ông khách giường mười một',
        location: 'Tàu đêm',
        timeOfDay: 'Đêm khuya',
        script: `
          conductor (nhanh nhẹn): Xin chào, cho tôi kiểm tra vé ạ! Ơ kìa, sao cô lại ngồi trên va li ngoài hành lang?
          cellist (cam chịu): Vì cây đàn của tôi nằm trên giường rồi.
          cellist (kiên nhẫn): Nó không vừa giá hành lý, nên người ta bắt tôi mua vé cho nó. Giường mười một, cạnh cửa sổ. Có cả bữa sáng.
          conductor (dò danh sách): Đúng thật. Ông Cello, một người lớn, ăn chay. Thế còn cô?
          cellist (tỉnh bơ): Tôi là hành lý xách tay của ông ấy.
          conductor thinks (thán phục): Hai mươi chín năm chạy tàu đêm, lần đầu tôi thấy có người đi chỗ tệ hơn cả cây đàn của mình.
          judge (giận dữ): Trưởng toa đâu? Tôi muốn khiếu nại ông khách giường mười một!
          conductor (dè dặt): Dạ, chào bà thẩm phán. Ông ấy đã làm gì ạ?
          judge (phẫn nộ): Chẳng làm gì cả! Tôi nói chuyện với ông ta trong bóng tối cả tiếng đồng hồ, mà đến cái tên ông ta cũng không thèm nói!
          cellist (tò mò): Bác kể chuyện gì với ông ấy ạ?
          judge (hạ giọng): Chuyện công việc. Chuyện đầu gối. Và chuyện ngày mai tôi sắp làm một việc rất dại dột. Chuyện đó, tôi chưa từng nói với một người sống nào.
          cellist (cố nhịn cười): Đến giờ vẫn chưa đâu ạ.
          conductor (nhẹ nhàng): Thưa bà, ông khách giường mười một là một cây đàn cello.
          judge waits (im lặng hồi lâu): Vớ vẩn. Tôi hỏi ông ta, tuổi này mới bắt đầu thì có muộn không. Và ông ta trả lời tôi.
          conductor (thích thú): Thế cây đàn nói gì ạ?
          judge (chắc như đinh đóng cột): Ông ta nói: Hừm.
          cellist (thì thầm): Nhưng phải có tôi kéo thì nó mới kêu mà.
        `,
      },
      {
        title: 'Cho tòa nhiều sữa',
        location: 'Góc ăn uống mù mịt hơi nước',
        timeOfDay: 'Quá nửa đêm',
        script: `
          judge (ra lệnh): Không ai được rời khỏi đây! Trong toa này có kẻ ngồi trong bóng tối nói hừm với người lạ, và tòa sẽ tìm ra kẻ đó.
          cellist (ho sặc sụa): Cháu chẳng thấy cửa ở đâu nữa. Hơi nước ở đâu ra mà lắm thế?
          conductor (cuống quýt): Ấm nước đấy ạ. Cứ vui là nó như thế. Hai vị dùng cà phê nhé?
          judge (nghiêm nghị): Cho tòa nhiều sữa. Nào. Vách cạnh giường tôi mỏng như tờ giấy. Ai ngủ ở bên kia vách?
          conductor (lảng tránh): Dạ, đó là nhân viên trên tàu ạ.
          judge (sắc bén): Toa số bảy có mấy nhân viên?
          conductor (lí nhí): Dạ, một.
          cellist (khoái chí): Chú Tiến! Hóa ra là chú!
          conductor (ngượng ngùng): Bà hỏi sáu mươi tuổi thì có muộn không, chẳng lẽ tôi lại im lặng. Khổ nỗi, lúc đó miệng tôi đang đầy bánh mì.
          judge (lạnh như băng): Vậy là ông cũng nghe thấy lá thư của tôi.
          conductor (xấu hổ): Hai lần ạ. Bà đọc cho cây đàn nghe một lần, rồi đọc lại lần nữa, truyền cảm hơn.
          judge (thở dài): Thôi được. Cây đàn nghe được thì người chơi đàn cũng nghe được.
          judge reads (trang trọng): Gửi các đồng nghiệp. Ba mươi năm nay, ngày nào tôi cũng yêu cầu mọi người giữ trật tự. Từ ngày mai, tôi xin phép được mất trật tự.
          judge reads (mạnh dạn hơn): Tôi đã mua một cây kèn tuba, và sẽ vào đội kèn của phường. Nhờ các bạn tưới hộ chậu lan.
          cellist (reo lên): Kèn tuba! Dại dột chỗ nào, tuyệt quá đi chứ! Nó đâu rồi ạ?
          judge (hơi tủi thân): Ở toa hành lý. Chẳng ai mua giường cho nó cả.
          conductor (giơ tay): Suỵt. Hai vị có nghe thấy không? Không có gì cả. Không có tiếng bánh xe. Tàu đang đứng yên.
          conductor (nhìn ra cửa sổ, tái mặt): Tôi không muốn làm ai lo lắng đâu ạ. Nhưng mà, phần còn lại của đoàn tàu đâu mất rồi?
        `,
      },
      {
        title: 'Chín toa và một đầu máy',
        location: 'Cánh đồng dưới trời sao',
        timeOfDay: 'Ba giờ sáng',
        script: `
          cellist (trầm trồ): Cháu chưa bao giờ thấy nhiều sao đến thế. Và ít tàu đến thế.
          conductor (tuyệt vọng): Hai mươi chín năm, đến cái ô tôi cũng chưa làm mất! Thế mà giờ mất chín toa, với một cái đầu máy!
          judge (điềm tĩnh): Nói cho đúng thì họ làm mất chúng ta. Ông Tiến, toa này nối với toa kia bằng cái gì?
          conductor (nhớ lại): Bằng một cái cần gạt. Ở cạnh cửa. Ngay sát cái móc tôi vẫn treo áo khoác.
          cellist (nghi ngờ): Thế tối nay chú treo áo ở đâu?
          conductor (chậm rãi): Ở cái móc. Tối nay cái móc hơi cứng. Nó kêu cạch một tiếng.
          judge (khô khan): Tòa nghe đủ rồi.
          conductor (khổ sở): Sau ngọn đồi kia có ông gác ghi, nhưng gọi điện thì ông ấy chẳng bao giờ bắt máy. Suốt ngày ông ấy chỉ nghe nhạc.
          judge (ra lệnh): Cô Ngân, đánh thức ông khách giường mười một dậy!
          cellist thinks (hạnh phúc): Thế là tôi ngồi xuống va li, dưới cả một trời sao, kéo bản nhạc thi tuyển của mình. Và lần đầu tiên, tay tôi không run.
          conductor (phấn khích): Có tác dụng rồi! Có người đến! Đông lắm! Mà người nào cũng hơi to ngang.
          judge (thản nhiên): Đó là bò, ông Tiến ạ.
          cellist (cảm động): Nhìn kìa, khán giả đứng thành hàng. Mà không ai ho cả.
          conductor (căng thẳng): Yên nào! Có ai trả lời. Ngoài kia, trong bóng tối. Đúng bản nhạc ấy!
          cellist (nhăn mặt): Thấp hơn nhiều. Mà cứ hai nốt thì sai một.
          judge (tái mặt): Tiếng này thì ở đâu tôi cũng nhận ra. Kèn tuba của tôi.
          cellist (thì thầm): Thế thì ai đang thổi nó?
        `,
      },
      {
        title: 'Chín giờ kém bảy',
        location: 'Phố lớn trong thành phố',
        timeOfDay: 'Buổi sáng',
        script: `
          cellist (vừa chạy vừa nói): Còn bảy phút! Chín giờ là thi tuyển, mà nhà hát ở tận cuối phố!
          judge (thở hổn hển): Nâng đầu bên ông lên, ông Tiến! Đây là đàn cello, không phải xe cút kít!
          conductor (hụt hơi): Bình thường tôi có cầm gì nặng hơn tấm vé đâu, thưa bà!
          cellist (cười): Cháu vẫn không tin nổi, người thổi kèn lại là bác lái tàu.
          conductor (tự hào): Bác ấy quay lại đón chúng ta! Chạy lùi hai mươi cây số! Còi tàu hỏng, thế là mượn luôn kèn tuba!
          judge (càu nhàu): Cả đời chưa cầm kèn bao giờ. Thế mà đã thổi hay hơn tôi.
          conductor (lo ngại): Mọi người đang nhìn chúng ta kìa.
          judge (đường hoàng): Cứ để họ nhìn. Thẩm phán mặc đồ ngủ vác kèn tuba chạy ngoài phố, đâu phải ngày nào cũng có.
          cellist (khựng lại): Cửa đây rồi. Ôi không. Tay cháu lại run rồi. Cháu không vào được đâu.
          judge (nhỏ nhẹ): Ngân này. Đêm qua tôi hỏi cây đàn, giờ mới bắt đầu thì có muộn không. Cô biết điều gì đã giúp tôi không?
          cellist (lí nhí): Hửm?
          judge (ấm áp): Đúng thế đấy.
          conductor thinks (xúc động): Và cô ấy bước vào. Bà thẩm phán, cây kèn tuba và tôi ngồi xuống bậc thềm, ghé tai vào khe cửa.
          conductor (thì thầm): Đúng bản nhạc ngoài cánh đồng. Chỉ thiếu mỗi đàn bò.
          cellist (lao ra khỏi cửa): Cháu trúng tuyển rồi! Họ hỏi sao cháu bình tĩnh thế. Cháu bảo, vì đêm qua khán giả lịch sự quá.
          judge (đắc thắng): Vụ án khép lại! Nhanh lên, hai người. Mười giờ đội kèn của tôi bắt đầu, mà tôi chưa biết thổi nốt nào.
          conductor (hắng giọng): Xin hai vị chờ một chút. Quy định là quy định. Ông khách giường mười một vẫn còn một bữa sáng.
          cellist (đói lả): Ông ấy bảo không đói. Ông ấy nhường cho cháu.
        `,
      },
    ],
  },
  sideB: {
    title: 'Mặt B',
    subtitle: 'Chiếc đĩa trở về sau mười lăm năm',
    description:
      'Hai người bạn già mở lại tiệm đĩa than thêm đúng một ngày thứ bảy. Vị khách đầu tiên đến trả hàng: mặt sau chiếc đĩa không có nhạc, chỉ có một người đàn ông cứ gọi mãi tên bà Nguyệt.',
    genre: 'Đời thường',
    cast: {
      owner: {
        name: 'Bà Nguyệt',
        fullName: 'Trần Minh Nguyệt',
        description: 'Chủ tiệm đĩa Mặt B, 63 tuổi. Ngày trước bà đi hát, và bà bảo là bà chẳng nhớ đâu.',
      },
      friend: {
        name: 'Ông Long',
        fullName: 'Vũ Hoàng Long',
        description:
          'Người bạn lâu năm nhất và là người chung vốn với bà Nguyệt, 63 tuổi. Nói năng đã dở, hủy hợp đồng còn dở hơn.',
      },
      customer: {
        name: 'Thảo',
        fullName: 'Phạm Thảo',
        description: 'Khách hàng, 38 tuổi, chỉ muốn lấy lại hai mươi nghìn.',
      },
    },
    scenes: [
      {
        title: 'Ngày cuối cùng',
        location: 'Tiệm đĩa than',
        timeOfDay: 'Sáng thứ bảy',
        script: `
          owner (hồ hởi): Chín giờ! Tiệm đĩa Mặt B, mở cửa lần cuối cùng. Ông Long, lật cái biển lại đi.
          friend (càu nhàu): Nó không chịu lật. Mười lăm năm nay nó ghi là đóng cửa, nó quen rồi.
          owner (nhanh nhẹn): Còn gì thì bán nốt, thứ hai trả chìa khóa. Có mỗi một ngày thôi, cấm mặt mày ủ rũ.
          friend (khô khan): Mặt tôi bình thường nó thế, bà Nguyệt ạ.
          owner thinks (trìu mến): Bốn mươi năm nay, tôi cứ chạy theo ông này để xếp lại đĩa. Ông ấy xếp đĩa theo thời tiết.
          customer (thở hổn hển): Có ai không ạ? Tiệm mở cửa thật ạ? Cháu muốn trả lại một cái đĩa.
          owner (ngạc nhiên): Trả lại? Cháu mua bao giờ?
          customer (bẽn lẽn): Đúng hôm tiệm đóng cửa ạ. Mười lăm năm trước.
          friend (thán phục): Thế là cháu cân nhắc kỹ lắm rồi đấy. Đĩa bị xước à?
          customer (lúng túng): Không ạ, hay lắm. Nhưng cháu toàn nghe mặt trước thôi. Tuần trước cháu lật lại, thì không có nhạc. Có một ông.
          owner (buồn cười): Thế ông ấy muốn gì?
          customer (nghiêm túc): Ông ấy tìm người ạ. Cứ gọi Nguyệt ơi, Nguyệt ơi. Ở đây có ai tên thế không ạ?
          friend thinks (hoảng hốt): Thôi chết. Đúng cái đĩa ấy. Lạy trời cho cái kim gãy đi.
          owner (tò mò): Đưa đây cô xem nào. Nghe thử xem ông ấy muốn nói gì.
          friend reads (giọng trẻ hơn, rè rè): Nguyệt ơi, tôi đây. Trước mặt bà, tôi không nói được. Nên tôi nói ở mặt sau, trên cái đĩa bà thích nhất.
          owner (sửng sốt): Ông Long, ông chứ còn ai nữa!
          friend (cuống cuồng): Thiếu gì người giọng giống tôi. Kim cũng cũ rồi. Ôi, nhà hết nước mắm! Để tôi đi mua!
          customer (ngơ ngác): Chú ấy chạy ra ngoài mưa mà không mang ô. Chú ấy định nói gì với cô thế ạ?
        `,
      },
      {
        title: 'Hai mươi nghìn',
        location: 'Dưới mái hiên, trời mưa',
        timeOfDay: 'Buổi trưa',
        script: `
          owner (nghiêm khắc): Ông Long. Ông đứng đây nửa tiếng rồi. Ở đây không bán nước mắm. Đây là ngân hàng.
          friend (tiu nghỉu): Tôi cũng nhận ra rồi.
          owner (dịu lại): Ông làm hẳn cho tôi một cái đĩa. Sao ông chẳng bao giờ nói?
          friend (tủi thân): Thế sao bà chẳng bao giờ trả lời? Mặt trước là bài bà thích, mặt sau là tôi. Tôi nhét vào cái bìa ngày nào bà cũng cầm, cho bà nghe ngay tối hôm đó.
          owner (kinh hoàng): Nhưng tôi có thấy đâu! Chiều hôm đó tôi bán nó rồi, bán cho người đầu tiên cười với tôi!
          friend (choáng váng): Bà bán rồi? Được bao nhiêu?
          owner (áy náy): Hai mươi nghìn.
          friend thinks (quay cuồng): Mười lăm năm, chủ nhật nào cũng ăn trưa với nhau, và lần nào tôi cũng dỗi. Vì hai mươi nghìn.
          owner (bật cười): Thế thì ông nói bây giờ đi. Tôi đang ở đây, ướt như chuột, và đang nghe đây.
          friend (bướng bỉnh): Tôi chịu. Nói với cái máy mà tôi còn phải thu mười một lần.
          customer (lội nước chạy tới): Cô chú đây rồi! Ai lại để khách trông hàng thế ạ? Cháu bán mất một cái đèn bàn rồi!
          owner (giật mình): Tiệm cô có bán đèn đâu.
          customer (tự hào): Giờ thì không bán nữa rồi ạ. Với lại cháu nghe nốt cái đĩa rồi. Cháu chép lại cho cô đây.
          customer reads (rành rọt): Tôi không muốn nghỉ đâu, Nguyệt ạ. Tôi tìm được chỗ mới rồi. Bé tí, lại còn dột. Tối nay bà đến số chín ngõ Hàng Đèn nhé. Tôi để đèn sáng chờ bà.
          owner (xúc động): Ngõ Hàng Đèn. Và tôi đã không đến.
          friend (khẽ): Ừ. Bà không đến.
          customer (giơ lên một vật): Cái này dán ở trong bìa đĩa. Là chìa khóa ạ.
          owner (chậm rãi): Ông Long. Sau cánh cửa ấy, bây giờ có gì?
        `,
      },
      {
        title: 'Số chín ngõ Hàng Đèn',
        location: 'Con ngõ nhỏ',
        timeOfDay: 'Chiều tối',
        script: `
          friend (bồn chồn): Chắc không còn nữa đâu. Thành tiệm giặt là rồi. Hay bãi gửi xe. Thôi, mấy cô cháu đi ăn phở với tôi đi.
          customer (hớn hở): Cháu muốn xem cái bãi gửi xe.
          owner (nghi ngờ): Ông Long, sao cứ qua mỗi góc phố, ông lại đi chậm hơn thế?
          friend (lảng tránh): Tôi đau đầu gối.
          owner (gắt): Hai đầu gối ông thay mới cả rồi! Ông mang phim chụp đi khoe cả phố còn gì!
          customer (đếm): Số năm, số bảy, rồi đến số mười một. Không có số chín.
          friend (đầu hàng): Xuống mấy bậc kia. Sau đống xe đạp.
          owner (dừng lại): Có đèn sáng.
          friend (ngượng): Thì tôi bảo tôi để đèn mà.
          owner (sững sờ): Suốt mười lăm năm? Thế ai trả tiền nhà?
          friend (lúng búng): Có đáng bao nhiêu. Với lại bà biết rồi, tôi có hủy được cái gì bao giờ đâu.
          customer thinks (cảm động): Tôi chỉ muốn lấy lại hai mươi nghìn. Thế mà giờ tôi đứng đây, tay cầm chìa khóa, còn hai người họ thì không ai dám nhận.
          owner (bối rối): Thế còn bà Lan? Ông bà ở với nhau ba mươi năm, đừng bảo tôi là bà ấy không biết!
          friend (ngạc nhiên): Biết chứ sao không. Nem là bà ấy rán mà.
          owner (không hiểu): Nem nào?
          customer (ghé tai vào cửa): Suỵt! Có người trong đó. Không, đông lắm. Họ đang vỗ tay!
          owner (thì thầm): Ông Long. Ai đang vỗ tay trong tiệm của chúng ta?
        `,
      },
      {
        title: 'Người đầu tiên',
        location: 'Một sân khấu rất nhỏ',
        timeOfDay: 'Tối thứ bảy',
        script: `
          customer (thì thầm): Bốn mươi cái ghế, kín hết! Có cả sân khấu thật, có màn nữa!
          friend (ngượng nghịu): Rèm nhà tắm đấy. Tối thứ bảy nào cũng có người đến đây. Ai cũng biết làm một thứ gì đó, nhưng không giỏi lắm.
          customer (thích thú): Cố tình ạ?
          friend (nghiêm túc): Cố tình. Ra đường, ai cũng chỉ khoe mặt A. Chỗ này dành cho mặt kia. Nên tôi đặt tên là Mặt B.
          owner (cảm động): Giống tên tiệm của mình.
          friend (dịu dàng): Cạnh sân khấu có tờ danh sách. Bà đọc đi. Đọc từ trên xuống.
          owner reads (ngập ngừng): Tối nay. Số một, bà Nguyệt, hát. Số hai, ông Bách, ảo thuật với bài. Số ba, bà Lan, kèn trombone.
          owner (ngơ ngác): Nhưng tôi có đăng ký đâu.
          friend (như không có gì): Tôi ghi tên bà đấy. Tuần nào cũng ghi. Mọi người chờ một phút, rồi bắt đầu từ số hai.
          owner thinks (nghẹn ngào): Tuần nào cũng ghi. Gần tám trăm tối thứ bảy. Còn tôi ngồi ở nhà, cứ tưởng mọi thứ đã hết rồi.
          owner (hoảng hốt): Ông Long, mười lăm năm nay tôi có hát đâu! Tôi quên hết lời mất!
          customer (thực tế): Thế thì cô đến đúng chỗ rồi ạ.
          friend (nói to): Chào tất cả các bạn! Tối nay, chúng ta bắt đầu từ số một!
          customer (nín thở): Tự nhiên im phăng phắc. Ông Bách đánh rơi hết cả bài rồi.
          owner (khàn khàn, rồi trong trẻo): Chào cả nhà. Tôi là Nguyệt. Tôi đến hơi muộn.
          friend thinks (hạnh phúc): Bà ấy quên sạch lời hai. Đó là bài hát hay nhất tôi được nghe trong mười lăm năm.
          customer (hắng giọng): Cháu không muốn làm phiền đâu ạ. Nhưng cháu có được lấy lại hai mươi nghìn không?
          owner (cười): Còn lâu! Nhưng thứ bảy tuần sau, số bốn là cháu đấy.
        `,
      },
    ],
  },
};
