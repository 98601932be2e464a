import { words } from '../companion/phrasebook';
import type { GameMasterTexts } from './texts';

export const texts: GameMasterTexts = {
  deeds: {
    fight: words(
      'tấn công|đánh(?! (?:thức|dấu|đàn|rơi|lửa|tiếng))|đấm|(?<!(?:hòn|tảng|viên|cục|vách|bậc|phiến|ném|bằng|sỏi|núi) )đá|chém|đâm|bắn|giết|chiến đấu|xông vào|đỡ đòn|tự vệ|rút (?:kiếm|gươm|dao)',
    ),
    rest: words('nghỉ|nghỉ ngơi|ngủ|chờ|đợi|ngồi|cắm trại|nằm|thở|ở lại'),
    use: words(
      'dùng|sử dụng|mở|(?<!ôm )lấy|cầm|đưa|tặng|mời|ném|ăn|uống|sửa|xây|thắp|đốt|đẩy|kéo|xoay|trả tiền|mua|bán|đổi|giúp|nấu',
    ),
    talk: words(
      'nói|nói chuyện|hỏi|gọi|hét|trả lời|chào|hát|thì thầm|thương lượng|thuyết phục|giải thích|kể|mặc cả',
    ),
    look: words('nhìn|xem|tìm|kiểm tra|khám xét|lục|đọc|quan sát|nghe|lắng nghe|điều tra|trốn|nấp|rình'),
    go: words('đi|chạy|theo|vào|leo|trèo|tiến|tiếp tục|nhảy|bơi|băng qua|quay lại|khám phá|lên đường|bước'),
  },
  tries: {
    fight: [
      'Bạn giơ nắm đấm lên. Ở đây chẳng ai muốn đánh nhau, và {me} nhẹ nhàng hạ tay bạn xuống.',
      'Một cú vung đầy dũng khí. Chỉ có không khí là nể.',
      'Bạn nhìn quanh xem ai đáng ăn đòn. Chẳng có ai.',
    ],
    rest: [
      'Bạn ngồi xuống một lát và đếm vết bầm.',
      'Bạn nhắm mắt mười hơi thở. Đến hơi thứ tám, {me} hắng giọng.',
      'Nghỉ một chút. Đến gió cũng ngồi xuống.',
    ],
    use: [
      'Bạn lục túi, thử cái này cái kia, rồi cất hết lại.',
      'Bạn lật đi lật lại nó trong tay. Xem ra không phải ở đây, và chưa phải lúc này.',
      'Chẳng vừa vào đâu cả, nhưng cũng đáng thử.',
    ],
    talk: [
      'Bạn cất tiếng gọi. Chỉ có tiếng vọng là muốn tán gẫu.',
      'Bạn nói thành lời. Ít ra thì có một người thấy nhẹ lòng: bạn.',
      'Không ai trả lời, nhưng đâu đó có cánh cửa khép lại rất khẽ.',
    ],
    look: [
      'Bạn nhìn mọi thứ hai lượt. Đến lượt thứ hai thì có một thứ đập vào mắt.',
      'Bạn cúi xuống, đưa ngón tay miết thử. Đã có người đến đây trước.',
      'Bạn xem thật kỹ. Phần lớn là bụi, phần còn lại thì thú vị.',
    ],
    go: [
      'Bạn cất bước, và con đường cũng đi theo.',
      'Hai người đi được một quãng dài mà không ngoảnh lại.',
      'Một chân, rồi chân kia. Đến giờ cách này vẫn ổn.',
    ],
  },
  shrugs: [
    '{me} nghĩ một lát, rồi cứ thế đi lên trước.',
    'Thế giới làm như không thấy gì. Hai người đi tiếp.',
    'Đâu đó có con chim bật cười. Cứ coi như nó đồng ý.',
    '{me} gật đầu như thể đó là một kế hoạch, rồi chỉ về phía trước.',
  ],
  sets: [
    'Hai người gật đầu với nhau rồi lên đường. Những bước đầu bao giờ cũng nhẹ nhất.',
    'Nói là làm.',
    'Siết lại dây đeo, thế là lên đường.',
  ],
  starts: {
    'Hỏi kẻ gõ cửa trước':
      '“Ai đấy?” Im lặng. Rồi một giọng run run đáp: “Người quen.” Thanh kiếm khẽ hừ một tiếng trong vỏ. Chuyện này phải xem tận mắt.',
    'Vòng ra sau núi':
      'Nhìn từ phía sau núi, cánh cổng mỏng như tờ giấy. Dưới chân nó có dấu dép cỏ, chỉ một hàng, và còn ướt hơi mây.',
    'Lên xác tàu':
      'Hai người đu dây sang. Trên tàu không có ai, chỉ có bàn ăn bày sẵn cho hai người, và súp vẫn còn ấm. Phía sau là một cửa sập đang mở.',
    'Nấp sau mặt trăng':
      'Con tàu trôi vào bóng tối, cả hai nín thở. Xác tàu gọi thêm hai lần, rồi bật chút nhạc, như thể nó chẳng có gì phải vội. Cuối cùng hai người vẫn sang.',
    'Tiến thẳng vào đảo':
      'Đáy thuyền chạm cát. Trên bãi là chiếc xuồng đã mất, buộc ngay ngắn, và có dấu chân đi khỏi đó, chỉ một chiều.',
    'Tìm người cầm lái đêm qua':
      'Ai cũng ngủ, ai cũng thề như vậy, và ai cũng nhìn sang người đầu bếp. Trên bánh lái có dính mứt. “Trên đảo có dâu dại,” người ấy nói rất khẽ.',
    'Lên chỗ tiếng đàn':
      'Tiếng đàn dừng lại khi cửa mở. Chiếc ghế vẫn còn ấm, và trên bản nhạc ghi: “Trang hai ở dưới hầm.”',
    'Xuống nơi gió lùa':
      'Dưới hầm có một cánh cửa mở, không có trong bản vẽ nào. Phía sau là một lối đi chạy ngầm dưới khu vườn, và ai đó đã thắp đèn.',
    'Vào cửa trước':
      'Chẳng ai cản. Trong phòng gác có người ngủ dưới chiếc mũ sắt, và chỉ đường mà không hề tỉnh giấc.',
    'Trèo tường':
      'Leo được nửa chừng thì gặp hai kẻ trộm khác đang trèo xuống. “Muộn rồi, hết sạch rồi,” họ nói, và để lại chiếc thang.',
    'Theo dấu chân':
      'Sau một giờ, dấu chân thành hai hàng, rồi ba, rồi có cả dấu của chính hai người. Có ai đó cũng đang đi lòng vòng ở đây.',
    'Đi về phía có khói':
      'Xa hơn là tưởng. Giữa đường có tấm biển không một chữ nào, nhưng ai đó đã treo lên đó một cốc nước mát.',
    'Gõ ô cửa sáng đèn':
      'Đèn tắt, rồi lại sáng. Một bàn tay đẩy mẩu giấy qua khe: “Không phải ở đây. Không phải bây giờ. Nhưng đồng ý.”',
    'Vòng ra phía sau trước':
      'Trong sân có hai chiếc xe đạp, một yên ướt, một yên khô. Vậy là có người ở lại, và có người vừa đến. Cửa sau khép hờ.',
    'Nhìn quanh trước đã':
      'Bạn thong thả nhìn mọi thứ một lượt. Hầu hết nhìn lại bạn như không có chuyện gì. Chỉ một thứ là lảng đi.',
    'Lên đường ngay': 'Hai người đã lên đường trước khi cái ý định ấy kịp đổi ý.',
  },
  talks: [
    'Con đường đợi một chút cũng được.',
    'Hai người dừng lại, và {me} quay sang bạn.',
    'Không gì nhúc nhích trong lúc hai người trò chuyện.',
    'Hai người đứng cạnh nhau, nhìn về quãng đường phía trước.',
    '{me} im lặng một nhịp rồi mới trả lời.',
    'Đâu đó có tiếng nước nhỏ giọt. Ngoài ra thì lặng im.',
  ],
  wonders: [
    'Mình đã mong là bạn đừng hỏi.',
    'Qua được chỗ này rồi hỏi lại mình nhé.',
    'Mình có một giả thuyết. Nói ra thành tiếng thì vẫn còn ngượng.',
    'Mình biết gì thì nói hết. Chỉ là không được nhiều như mình muốn.',
  ],
  waits: [
    ['Ở đây chỉ có thiện chí thì chưa đủ. Phải để xúc xắc lên tiếng.', 'Tung đi. Mình nín thở giùm cả hai.'],
    [
      'Không gì nhúc nhích cho đến khi bạn dám thử. Xúc xắc nằm kia.',
      'Thổi vào nó trước đã. Chẳng ích gì đâu, nhưng lệ là thế.',
    ],
    [
      'Bạn nhẩm lại mọi thứ một lần nữa. Giờ chỉ còn thiếu may mắn.',
      'Ra mặt nào thì mình cũng đứng ngay đây.',
    ],
  ],
  stake: 'Nếu thất bại, bạn mất {hp} HP.',
  lastStake: 'Nếu thất bại, câu chuyện dừng ở đây.',
  reached: [
    'Và bỗng nhiên mọi thứ khớp lại. Hoàn thành: {goal}.',
    'Đó chính là mảnh còn thiếu. Bạn có thể gạch đi được rồi: {goal}.',
    'Mất một lúc bạn mới nhận ra là đã xong. Hoàn thành: {goal}.',
  ],
  done: 'Hoàn thành: {goal}.',
  arrives: [
    'Con đường dẫn hai người đi tiếp: {place}. {about}',
    'Đến khi lại có ánh sáng, hai người mới thấy nãy giờ mình đi về đâu: {place}. {about}',
    'Rồi nó ở ngay trước mặt: {place}. {about}',
  ],
  shares: [
    'Dọc đường, hai người chia nhau thứ đang có: {item}. Chỗ vừa nãy còn đau giờ đỡ hẳn.',
    'Hai người chỉ dừng đúng một lần, vì thứ này: {item}. Sau đó, đôi chân lại nhớ ra mình sinh ra để làm gì.',
  ],
  opens: [
    'Vẫn còn một thứ chắn đường, và giờ bạn hiểu mình mang theo cái này để làm gì: {item}. Hai người qua được rồi.',
    'Cuối cùng cũng đến lượt nó: {item}. May mà bạn vẫn giữ nó.',
  ],
  take: 'Dùng cái này: {item}',
  taken: [
    [
      '{item}: công hiệu hơn hẳn mong đợi. Cơn đau buông bạn ra.',
      'Đỡ chưa? Lúc nãy mặt bạn trông cần nó lắm.',
    ],
    [
      'Bạn không vội. {item}, đến tận chút cuối cùng. Tay bạn lại vững.',
      'Mình không thấy gì hết. Nhưng giá mà mình cũng được một chút.',
    ],
    [
      '{item}: thật đúng lúc. Bạn thấy sức lực đang trở lại.',
      'A, bạn đây rồi. Mình vừa bắt đầu tập lời từ biệt.',
    ],
  ],
  won: [
    [
      'Mảnh cuối cùng vào đúng chỗ: {goal}. Một lúc lâu không ai nói gì, vì chẳng còn gì phải làm. Rồi có người bắt đầu vỗ tay, và tiếng vỗ tay lan ra.',
      'Hóa ra cuối một câu chuyện là cảm giác này. Cảm ơn bạn đã cho mình đi cùng.',
    ],
    [
      'Xong rồi: {goal}. Trên đường về, mọi thứ trông đều nhỏ hơn lúc đi, trừ hai người.',
      'Ai hỏi thì mình sẽ bảo là dễ ợt. Bạn hùa theo nhé?',
    ],
    [
      'Hai người đã làm được: {goal}. Những người từng nghi ngờ ra bắt tay. Có người còn mang theo bánh.',
      'Nhớ lấy khoảnh khắc này. Mình sẽ kể sai nó suốt nhiều năm.',
    ],
    [
      'Cái kết đến khẽ đến nỗi suýt nữa thì lỡ mất: {goal}. Rồi có người bật cười vì nhẹ nhõm, và hóa ra đó là bạn.',
      'Mình có chuẩn bị một bài phát biểu. Giờ chẳng nhớ chữ nào, mà chắc thế lại hay.',
    ],
    [
      'Và rồi không còn gì phải làm nữa: {goal}. Theo thói quen, bạn vẫn tìm việc tiếp theo, và chỉ tìm được một chỗ ngồi êm.',
      'Mình có sợ không thì mai hãy hỏi. Hôm nay mình còn bận tự hào.',
    ],
  ],
  lost: [
    [
      'Thêm ba bước nữa, rồi bạn kiệt sức. Điều cuối cùng bạn nhận ra là {me} đỡ bạn lên và cõng bạn suốt quãng đường về.',
      'Câu chuyện đợi được. Bạn thì không. Nghỉ đi, rồi bọn mình cho nó biết tay.',
    ],
    [
      'Bạn còn đi thêm được một đoạn, chỉ nhờ bướng bỉnh. Khi bạn mở mắt ra lần nữa, chỗ nằm êm ái và có mùi canh.',
      'Bạn ngủ hai ngày rồi. Chuyện bạn ngáy, mình mới kể cho bốn người thôi.',
    ],
  ],
  recalls: {
    words: [
      'Chuyện bắt đầu như thế này: “{words}” Giờ nghe đã giống một chuyện có thể có hồi kết.',
      '{me} nhắc lại câu đã mở đầu tất cả: “{words}” Lần này không ai hỏi nó nghĩa là gì.',
    ],
    ally: [
      '{ally} đã đến trước, và nhất định không nói là bằng cách nào.',
      '{ally} nhìn quanh một lượt rồi quyết định là thích chỗ này.',
      '{ally} đếm lại người. Đủ cả.',
    ],
    item: [
      'Đến giờ bạn mới để ý nãy giờ mình cứ nắm chặt nó: {item}.',
      'Vậy mà suýt nữa thì bỏ lại: {item}.',
      'Tay bạn tự lần vào túi xem nó còn đó không: {item}.',
      'Nó vẫn theo bạn từ đầu đến giờ: {item}.',
    ],
    home: [
      'Có người hỏi hai người từ đâu tới. “{home},” {me} đáp, như thể vậy là đã rõ mọi chuyện.',
      'Giữa những cái tên người ta khắc ở đây, có một cái tên bạn biết: {home}.',
    ],
  },
  keeps: {
    words: [
      'Vài năm nữa sẽ có người viết lại chuyện này, và câu đầu tiên đã có sẵn: “{words}”',
      'Mỗi lần kể, bạn sẽ luôn mở đầu thế này: “{words}” Và không ai bỏ về trước khi hết chuyện.',
    ],
    ally: [
      '{ally} ở lại uống thêm một tách, rồi thêm một tách nữa.',
      '{ally} muốn nghe lại tất cả từ đầu, dù chẳng ai chứng kiến gần hơn.',
    ],
    item: [
      'Có một thứ bạn giữ lại, ai trả bao nhiêu cũng không đổi: {item}.',
      'Trên kệ nhà bạn sẽ có một món mà khách nào cũng hỏi: {item}.',
    ],
    home: [
      'Nơi mọi chuyện bắt đầu vẫn có ngọn đèn thắp chờ hai người: {home}.',
      'Có một nơi đã nghe tin, và đã bắc ấm nước lên bếp: {home}.',
    ],
  },
  lingers: [
    [
      'Không ai vội nữa. Buổi tối cũng cởi giày ra nghỉ.',
      'Bọn mình xứng đáng được thế này mà. Ai nói khác thì đừng tin.',
    ],
    [
      'Mấy khi được thế này: chẳng phải tìm gì, mở gì, cũng chẳng phải thoát khỏi thứ gì.',
      'Thế này thì mình quen được đấy. Cho mình một ngày thôi.',
    ],
    ['Đâu đó vẫn có người vỗ tay, một mình mà rất quả quyết.', 'Cứ để người ta vỗ. Tốt cho tay mà.'],
    [
      'Hai người để khoảnh khắc này muốn kéo dài bao lâu thì kéo.',
      'Ngồi thêm chút nữa đi. Cuộc phiêu lưu sau biết nhà mình ở đâu mà.',
    ],
    [
      'Ai đó bưng ra một ấm trà. Chẳng ai hỏi là của ai.',
      'Chẳng còn ai đuổi theo bọn mình nữa. Vậy mà mình cứ ngoái lại.',
    ],
    [
      'Hai đôi giày nằm cạnh nhau, bám cùng một thứ bụi.',
      'Mai chân mình sẽ than vãn. Hôm nay thì nó cũng tự hào như mình.',
    ],
  ],
  returns: [
    'Vài tuần sau. Mọi thứ đâu vào đấy, và bạn gần như đã tin rằng sẽ cứ thế mãi. Rồi có tiếng gõ cửa, và một mảnh giấy luồn qua khe dưới: “{goal}.”',
    'Hai người đã về lại nơi mọi chuyện bắt đầu. Nước chưa kịp sôi thì có người trải một tấm bản đồ lên bàn và nói: “Xin lỗi đã làm phiền.” Trên tấm bản đồ, việc cần làm được viết bằng chữ lớn: {goal}.',
  ],
  again: 'Thử lại lần nữa',
  next: 'Cuộc phiêu lưu tiếp theo: {goal}',
  quests: {
    combat: {
      story:
        'Nửa đêm, chuông đồn Quạ Núi ngân một tiếng rồi im bặt. Có kẻ đã chiếm con đèo trong đêm, và trên bậc cửa có một chiếc bao tay sắt kèm mẩu giấy: “Giỏi thì đến mà lấy lại.”',
      items: ['Khiên tròn', 'Thuốc trị thương', 'Chìa khóa cửa ngách'],
      places: [
        ['Đồn Quạ Núi', 'Một đồn nhỏ dưới chân con đèo vừa đổi chủ đêm qua.', 'castle'],
        ['Bãi Khói', 'Lều trại, cờ xí, và nồi niêu nhiều hơn gươm kiếm.', 'battlefield'],
        ['Ải Sắt', 'Một khe núi chỉ có một cửa, và phía sau có người không định mở.', 'mountain'],
      ],
      goals: [
        ['Giành lại Ải Sắt', 'Tìm ra ai cầm đầu phe kia, rồi giải quyết với nhau cho xong.'],
        ['Dò xem phe kia mạnh cỡ nào', 'Đếm số đống lửa, rồi đếm người ngồi quanh.'],
        ['Thuyết phục người giữ cửa ải', 'Người canh cửa chưa bao giờ muốn cuộc chiến này.'],
      ],
    },
    romance: {
      story:
        'Mỗi năm một lần, dân Bến Trăng thả hoa đăng trên sông, mỗi chiếc mang một điều ước. Sáng nay có hai chiếc trôi ngược về, chiếc của bạn và một chiếc khác, buộc vào nhau bằng chỉ đỏ.',
      items: ['Hoa đăng giấy', 'Kẹo lạc', 'Chìa khóa nhà thuyền'],
      places: [
        ['Bến Trăng', 'Thị trấn bên sông năm nào cũng treo đèn sớm một tuần.', 'town'],
        ['Nhà thuyền cũ', 'Thoảng mùi sơn và mùa hạ, và ai đó vừa quét sàn.', 'river'],
        ['Đồi Hoa Đăng', 'Từ trên này nhìn xuống, dòng sông như vừa mượn sao trời.', 'night'],
      ],
      goals: [
        ['Tìm ra người buộc hoa đăng', 'Lần theo sợi chỉ đỏ đến bàn tay đã thắt nút.'],
        ['Học điệu valse chậm', 'Lễ hội khép lại bằng điệu này, và không ai nhảy một mình.'],
        ['Hạ thủy lại con thuyền nhỏ', 'Mười năm rồi nó chưa chạm nước, và nó nhớ lắm.'],
      ],
    },
    exploration: {
      story:
        'Chuyến đò đưa bạn đến sẽ không trở lại trước mùa xuân. Trên bến có một tấm bản đồ ghi tên bạn, và chỉ một con đường được vẽ bằng mực còn ướt.',
      items: ['Đèn lữ hành', 'Thảo dược chữa lành', 'Chìa khóa tháp hoen gỉ'],
      places: [
        [
          'Bến Sương',
          'Thị trấn ven sông với những ngôi nhà nghiêng, nơi đêm đêm chuông ngân dưới nước.',
          'town',
        ],
        ['Ngọn tháp cổ', 'Nó nghiêng mình trên mặt nước, còn cửa thì ở tầng hai.', 'ruins'],
        ['Cuối con đường', 'Mực hết ở đây, giữa một đồng cỏ đầy gió.', 'meadow'],
      ],
      goals: [
        ['Tìm ra người vẽ bản đồ', 'Đi theo nét mực mới đến cuối đường và gặp người đã gọi bạn.'],
        [
          'Có một đồng minh trong thị trấn',
          'Có người biết bí mật của tiếng chuông. Hãy giành lấy niềm tin của họ.',
        ],
        ['Mở ngọn tháp cổ', 'Tìm cánh cửa hợp với chiếc chìa khóa gỉ.'],
      ],
    },
    survival: {
      story:
        'Máy bay tiếp tế thả hai người xuống nhầm bên sườn núi, còn anh phi công vẫy tay vui đến mức hai người cũng vẫy lại. Sớm nhất cũng phải sáu ngày nữa mới có người nhận ra là thiếu ai.',
      items: ['Cuộn dây thừng', 'Hộp lương khô', 'Chìa khóa hộp điện đài'],
      places: [
        ['Căn chòi cuối cùng', 'Bốn vách, nửa mái, và một cái bếp lò được ai đó đặt tên.', 'mountain'],
        ['Hang Gió', 'Ban ngày nó hít vào, ban đêm thở ra, và bên trong khô ráo.', 'cave'],
        ['Đỉnh Khói', 'Đốt lửa trên này, ba thung lũng đều thấy.', 'mountain'],
      ],
      goals: [
        ['Đưa mọi người về trước đợt rét', 'Đốt một đống lửa mà bên kia núi nhìn thấy.'],
        ['Tìm đủ ăn cho sáu ngày', 'Rừng núi có đủ cả. Chỉ là nó không phát cho ai.'],
        ['Làm cho điện đài cũ lên tiếng', 'Thiếu một linh kiện, con gì đó đã tha đi mất.'],
      ],
    },
    business: {
      story:
        'Một người bạn chưa từng gặp để lại cho bạn một quán trà. Trong ngăn kéo có chín đồng xu, còn trên cửa treo tấm biển: đóng cửa hẳn vào cuối tháng.',
      items: ['Sổ khách có chỗ trống', 'Gói trà đậm', 'Chìa khóa hầm'],
      places: [
        [
          'Quán Ấm Nghiêng',
          'Mười một chiếc bàn, không chiếc nào giống chiếc nào, và cái chuông kêu trước khi khách vào.',
          'cafe',
        ],
        ['Chợ đêm', 'Dưới ánh đèn lồng, ở đây bán mọi thứ mà ban ngày không có giá.', 'market'],
        ['Hội quán', 'Đá hoa, tiếng vang, và những người nhiều năm chưa trả tiền trà.', 'town'],
      ],
      goals: [
        ['Cứu quán Ấm Nghiêng', 'Cho kín mười một bàn trước khi tấm biển trên cửa thành sự thật.'],
        ['Có mười khách quen', 'Người ta đến lần đầu vì trà, lần sau vì có người nhớ mình.'],
        ['Tìm công thức thất lạc', 'Nó được giấu ở nơi chỉ người đói mới nhìn tới.'],
      ],
    },
    mystery: {
      story:
        'Sáng nay giường phòng mười hai đã xếp gọn, cửa khóa từ bên trong, còn khách thì biến mất. Khách sạn Meridian không muốn ồn ào. Vì thế họ mời bạn.',
      items: ['Kính lúp', 'Bình cà phê đen', 'Chìa khóa không số'],
      places: [
        ['Khách sạn Meridian', 'Bốn tầng thảm nuốt hết tiếng chân, và cả nhân chứng.', 'town'],
        ['Phòng đọc sách', 'Ở đây ai cũng thì thầm, nên càng dễ nghe ra ai nói dối.', 'library'],
        ['Vườn kính', 'Kính, cây cọ, và một tấm kính mới lắp hôm qua.', 'garden'],
      ],
      goals: [
        ['Tìm vị khách phòng mười hai', 'Hiểu cách người ta rời một căn phòng khóa kín, và vì sao.'],
        ['Tìm chiếc chìa thứ hai', 'Mỗi phòng có hai chiếc. Trên giấy tờ là thế.'],
        ['Khiến người gác đêm mở lời', 'Ông nghe hết mọi chuyện, mà chưa ai từng hỏi ông.'],
      ],
    },
  },
  realms: {
    stars: {
      places: [
        [
          'Trạm vũ trụ lặng im',
          'Đèn nào cũng sáng, cửa nào cũng mở, và vừa có người tưới cây.',
          'laboratory',
        ],
        [
          'Mái vòm sau mặt trăng',
          'Không tín hiệu nào tới được đây, vậy mà vẫn có một ngọn đèn sáng.',
          'night',
        ],
      ],
    },
    ship: {
      places: [
        ['Hòn đảo không tên', 'Trên hải đồ, chỗ này chỉ có một vết cà phê.', 'beach'],
        ['Bến cảng chìm', 'Khi nước rút nó lại nổi lên, còn nguyên cả chuông.', 'harbor'],
      ],
    },
    night: {
      places: [
        ['Hành lang chân dung', 'Mọi bức chân dung đều nhìn qua vai hai người, về cùng một phía.', 'castle'],
        ['Nhà nguyện trong sương', 'Nó già hơn ngôi nhà, và được chăm sóc kỹ đến đáng ngờ.', 'graveyard'],
      ],
    },
    castle: {
      places: [
        [
          'Khu rừng thì thầm',
          'Cây cối trò chuyện cho tới khi có người đến. Rồi chúng làm như đó là tiếng gió.',
          'forest',
        ],
        ['Ngọn tháp trên mây', 'Ai xây cầu thang này hẳn không mong có khách.', 'sky'],
      ],
    },
    wild: {
      places: [
        ['Con đường phủ rêu', 'Dưới lớp rêu có một vạch trắng, và nó vẫn nhớ mình định đi đâu.', 'forest'],
        [
          'Thung lũng sau làn khói',
          'Mái nhà, vườn tược, và những người ngạc nhiên khi thấy hai người.',
          'meadow',
        ],
      ],
    },
    city: {
      places: [
        ['Thành phố trên mái nhà', 'Trên này có những con phố khác, và chẳng ai dừng đèn đỏ.', 'night'],
        ['Ngôi nhà không số', 'Bản đồ nào cũng để trống chỗ này, và trên gác có đèn sáng.', 'town'],
      ],
    },
    desert: {
      says: words('sa mạc|cồn cát|ốc đảo|sahara|đoàn lữ hành'),
      places: [
        ['Giếng của những đoàn lữ hành', 'Nước ngọt, và ai uống cũng để lại một câu chuyện.', 'desert'],
        ['Thành phố dưới cát', 'Mỗi năm gió để nó lộ ra một ngày. Hôm nay là ngày đó.', 'ruins'],
      ],
    },
    academy: {
      says: words('đại học|học viện|trường học|ngôi trường|trường dạy|giảng đường|lớp học'),
      places: [
        ['Thư viện về đêm', 'Sách đang ngủ, và có một cuốn nói mớ.', 'library'],
        ['Giảng đường khóa kín', 'Bên trong có người đang giảng bài, đã nhiều năm nay.', 'academy'],
      ],
    },
    anywhere: {
      places: [
        ['Căn phòng sau cánh cửa khóa', 'Cửa này lúc nào cũng đóng. Hôm nay thì không.'],
        ['Nơi chẳng ai lui tới', 'Ở đây yên ắng, và có người để lại một ngọn đèn.'],
      ],
    },
  },
  elsewhere: [
    ['Phía bên kia', 'Ở đây mọi thứ y như bên ấy, chỉ là ngược lại.'],
    ['Ngọn đèn cuối cùng', 'Người ta bảo qua khỏi đó chẳng còn gì. Chưa ai đi xem thử.'],
  ],
  goals: {
    combat: [
      ['Đối mặt kẻ cầm đầu', 'Tìm ra ai là người ra lệnh, rồi giải quyết với nhau.'],
      ['Tìm điểm yếu của họ', 'Không ai mạnh ở mọi mặt. Quan sát trước, ra tay sau.'],
      ['Kéo một người về phe mình', 'Bên kia không phải ai cũng muốn trận này.'],
    ],
    romance: [
      ['Tìm hiểu người kia mơ ước điều gì', 'Hãy hỏi điều chưa ai từng hỏi.'],
      ['Cùng nhau qua một buổi tối yên bình', 'Không đồng hồ, không nhiệm vụ, không ai cần giải cứu.'],
      ['Giữ một lời hứa nhỏ', 'Lời hứa lớn thì dễ. Lời hứa nhỏ mới đáng kể.'],
    ],
    exploration: [
      ['Đến nơi không có trên bản đồ', 'Đi tiếp từ chỗ mọi người khác đã quay về.'],
      ['Tìm người biết đường', 'Từng có người đến đó. Hãy giành được lòng tin của họ.'],
      ['Mở thứ đã khóa từ lâu', 'Thế nào cũng có chìa khóa. Lúc nào cũng có.'],
    ],
    survival: [
      ['Đưa mọi người về nhà bình an', 'Cầm cự đến khi có cứu viện, hoặc tự mình là cứu viện.'],
      ['Tìm cái ăn', 'Hãy tìm ở nơi chưa ai tìm.'],
      ['Gọi cứu viện', 'Ngoài kia có người đang lắng nghe. Hãy để họ nghe thấy.'],
    ],
    business: [
      ['Làm cho việc làm ăn khởi sắc', 'Đến khi cả đối thủ cũng phải sang hỏi bí quyết.'],
      ['Có những khách quen đầu tiên', 'Người ta quay lại nơi mình được nhớ đến.'],
      ['Tìm một đối tác trung thực', 'Một người đếm đúng cả khi không ai nhìn.'],
    ],
    mystery: [
      ['Tìm ra điều thật sự đã xảy ra', 'Ghép các mảnh lại đến khi chỉ còn một câu chuyện.'],
      ['Tìm manh mối còn thiếu', 'Nó ở nơi ai cũng nhìn mà chẳng ai thấy.'],
      ['Khiến nhân chứng kín tiếng mở lời', 'Có người biết nhiều hơn họ nói.'],
    ],
  },
  ends: {
    'Giành lại Ải Sắt':
      'Kẻ cầm đầu phe kia tháo mũ trụ: đó là bà chỉ huy cũ của đồn Quạ Núi. Những kẻ còn nợ bà ba năm lương đã báo là bà tử trận. Bạn đặt cuốn sổ nợ lên bàn, cạnh những thanh kiếm. Rạng sáng, cửa ải mở về cả hai phía, và chuông ngân hai tiếng, như mỗi khi đón bạn bè.',
    'Dò xem phe kia mạnh cỡ nào':
      'Hai người đếm được bốn mươi đống lửa và mười một người. Còn lại là bù nhìn rơm mặc áo đẹp.',
    'Thuyết phục người giữ cửa ải':
      'Người gác nhìn bạn thật lâu, rồi nhìn cánh cửa. “Nó kêu cót két,” ông nói, to quá mức cần thiết. “Đêm nay phải có ai tra dầu chứ nhỉ.” Rồi ông đặt bình dầu xuống ngay chân bạn.',
    'Tìm ra người buộc hoa đăng':
      'Đó là ông lái đò già. “Tôi chỉ buộc lại thứ vốn đã trôi cạnh nhau.” Hai người thả hoa đăng lần nữa, lần này chỉ một điều ước, viết bằng hai nét chữ. {me} đọc to lên, vấp ở chữ cuối cùng, rồi thôi không đọc nữa mà nắm lấy tay bạn.',
    'Học điệu valse chậm':
      'Đâu đó giữa lần thử thứ ba và thứ tư, hai người quên đếm nhịp, và thế là thành điệu valse.',
    'Hạ thủy lại con thuyền nhỏ':
      'Tấm ván cuối cùng, câu cằn nhằn cuối cùng, rồi con thuyền trượt xuống nước như thể nó chỉ đợi có khán giả.',
    'Tìm ra người vẽ bản đồ':
      'Cuối con đường có một chiếc bàn, và bà lái đò ngồi đó, ngón tay lấm mực. “Ai xuống đò tôi cũng vẽ cho một tấm. Phần lớn để quên trên bến.” Bà đẩy về phía bạn một tờ giấy trắng, cùng cây bút. Con đường kế tiếp bắt đầu ngay dưới chân bạn.',
    'Có một đồng minh trong thị trấn':
      'Người phụ nữ có tay áo ướt đêm nào cũng sửa chuông, dưới đáy nước, mà chưa ai hỏi bà vì sao. Bạn hỏi. Từ nay, trên cửa sổ nhà bà luôn có một ngọn đèn cho hai người.',
    'Mở ngọn tháp cổ':
      'Chiếc chìa gỉ tra vừa khít, ở tầng hai, lúc bạn đứng trên chiếc thang đi mượn. Bên trong là một trăm tấm bản đồ, mỗi tấm ghi một cái tên khác nhau.',
    'Đưa mọi người về trước đợt rét':
      'Củi bắt lửa. Phía bên kia, một đống lửa đáp lại, rồi đống thứ ba: người ta đã đi tìm hai người từ đêm đầu tiên. Anh phi công khóc, ôm lấy cái bếp lò, rồi hỏi có ai thích ngồi cạnh cửa sổ không.',
    'Tìm đủ ăn cho sáu ngày':
      'Dưới ván sàn có một thùng đồ hộp, bên trên viết: “Cho ai cần hơn.” Hộp cuối cùng hai người để lại, kèm một lời cảm ơn.',
    'Làm cho điện đài cũ lên tiếng':
      'Linh kiện bị thiếu nằm trong tổ quạ, giữa một cái thìa và một chiếc cúc. Điện đài lạo xạo, hắng giọng, rồi nói: “… a lô?”',
    'Cứu quán Ấm Nghiêng':
      'Mười một bàn kín chỗ, khách ngồi cả ra cầu thang. Bà chủ hội quán gọi một ấm, uống, rồi im lặng rất lâu. Sau đó bà gỡ tấm biển trên cửa, gấp làm tư, và kê vào chân bàn số bảy, cái bàn xưa nay vẫn cập kênh.',
    'Có mười khách quen':
      'Bàn bốn cả tuần gọi đúng một món, bàn chín mang theo đệm riêng, và hôm qua có người mắng khách lạ vì ngồi vào ghế “của mình”. Vậy là đủ mười.',
    'Tìm công thức thất lạc':
      'Ở sạp cuối cùng của chợ, có người múc một thứ canh mang đúng mùi vị căn hầm nhà bạn. Công thức được vẽ dưới đáy bát, dành cho ai ăn hết.',
    'Tìm vị khách phòng mười hai':
      'Sau tấm kính mới, trên chiếc ghế mây, vị khách phòng mười hai đang đọc sách. “Tôi muốn biết có ai đi tìm mình không.” Mười một năm cả khách sạn gật đầu chào bà, mà không ai hỏi tên. Bạn hỏi. Người gác đêm mang ra hai tách, rồi quay vào lấy tách thứ ba.',
    'Tìm chiếc chìa thứ hai':
      'Chiếc chìa thứ hai của phòng mười hai treo trong bếp, giữa hai cái muôi. Trên thẻ có dòng chữ nắn nót: “Mở được cả vườn kính.”',
    'Khiến người gác đêm mở lời':
      'Ông đặt tờ báo xuống. “Bà ấy nhờ tôi cài then từ bên trong rồi trèo ra cửa sổ. Ba mươi năm rồi mới có người nhờ tôi một việc.” Riêng chuyện cửa sổ, ông tự hào ra mặt.',
    'Đóng lại cổng trời':
      'Sau cổng trời là một cụ già râu ướt mây, tay còn giơ lên định gõ. “Ta chỉ muốn xin lại chiếc ô để quên.” Thanh kiếm của {me} tự rời vỏ, vì lần này ai cũng nói thật, và nhẹ nhàng khều chiếc ô trên xà nhà xuống. Cánh cổng khép lại, êm như một lời chào.',
    'Khiến thanh kiếm tin bạn':
      'Bạn nói ra điều mình vẫn giấu: đôi lúc bạn cũng sợ. Thanh kiếm khẽ rung trong vỏ, như mèo được vuốt.',
    'Giúp người gác chuông':
      'Tiếng chuông không mất. Nó ngủ quên trong một tổ én trên xà. Hai người đợi chim ra ràng, rồi mới đánh thức nó.',
    'Đối mặt kẻ cầm đầu':
      'Hai người cứ ngỡ sẽ gặp một gã khổng lồ. Trước mặt lại là một người có đôi mắt mệt mỏi, từ lâu đã tìm cớ để dừng lại. {me} kê thêm chiếc ghế thứ ba. Tối đến, cả hai phe ăn chung một nồi và cãi nhau chuyện muối.',
    'Tìm điểm yếu của họ': 'Họ mạnh ở mọi nơi, trừ buổi trưa. Lúc đó ai cũng ngủ, và lính gác ngủ say nhất.',
    'Kéo một người về phe mình':
      'Bên kia có người ban đêm sửa lại những gì phe mình đập phá ban ngày. Chỉ cần hai người nói một câu, và bên đó bớt đi một người.',
    'Tìm hiểu người kia mơ ước điều gì':
      '{me} nói rất khẽ, và lần này không phải đùa: một ngôi nhà thừa cửa sổ, và một người sáng ra vẫn còn ở đó. Rồi đến lượt bạn. Hai giấc mơ ấy ở vừa dưới một mái nhà.',
    'Cùng nhau qua một buổi tối yên bình': 'Cả buổi tối chẳng có gì xảy ra. Hai người sẽ còn nhớ nó rất lâu.',
    'Giữ một lời hứa nhỏ': 'Chỉ là chuyện nhỏ, và {me} đã quên từ lâu. Bạn thì không.',
    'Đến nơi không có trên bản đồ':
      'Nơi này không có tên, chỉ có một chiếc ghế dài và một tầm nhìn thật xa. Nhiều người đã khắc lên gỗ nơi mình ra đi. {me} đưa bạn một vật nhọn. Giờ thì nó đã có trên bản đồ: bản đồ của bạn.',
    'Tìm người biết đường': 'Có người sáng nào cũng đi lối này, suốt ba mươi năm. Chỉ là chưa ai từng hỏi.',
    'Mở thứ đã khóa từ lâu': 'Hóa ra không khóa, chỉ bị kẹt. Bên trong là thứ mà người khác chỉ nghe kể.',
    'Đưa mọi người về nhà bình an':
      'Hai người đếm, rồi đếm lại: không thiếu ai. Có người khoác chăn lên vai bạn, có người đặt cốc vào tay bạn, và {me} đếm lần thứ ba, chỉ vì thấy vui.',
    'Tìm cái ăn': 'Ai cũng tìm sau những thùng đầy. Đồ ngon lại nằm trong cái thùng ghi “rỗng”.',
    'Gọi cứu viện':
      'Hai người gọi, rồi gọi nữa. Đến lần thứ chín có người đáp, miệng còn đầy đồ ăn: “Xin lỗi. Chính xác thì hai bạn ở đâu?”',
    'Làm cho việc làm ăn khởi sắc':
      'Cuối tháng, lần đầu tiên còn dư ra một ít. Đối thủ ghé qua, mua hai cái rồi hỏi bí quyết. “Bọn mình tử tế với mọi người,” {me} đáp. Họ ghi lại.',
    'Có những khách quen đầu tiên': 'Ba người bước vào và nói: “Như mọi khi.” Và hai người hiểu ngay.',
    'Tìm một đối tác trung thực':
      'Có người quay lại gửi tiền, vì lúc nãy được trả thừa. Người như vậy thì đừng để đi mất.',
    'Tìm ra điều thật sự đã xảy ra':
      'Hai người xếp các mảnh cạnh nhau, cho tới khi chỉ còn một câu chuyện. Trong đó không ai ác cả. Ai cũng sợ, và có một người lịch sự quá mức. “Mình cứ ngỡ là người làm vườn,” {me} nói. Làm gì có người làm vườn nào.',
    'Tìm manh mối còn thiếu': 'Nó nằm trên bàn suốt từ đầu. Ai cũng đặt cốc lên trên.',
    'Khiến nhân chứng kín tiếng mở lời':
      'Hai người chẳng hỏi gì, chỉ mang thêm một chiếc ghế. Một giờ sau, nhân chứng bắt đầu nói, và nói mãi tới khi trời tối.',
  },
  scenes: {
    light: [
      'Xa phía trước có một ánh đèn di chuyển theo nhịp chân bạn. Bạn dừng, nó cũng dừng.',
      'Hoặc có người đang dẫn đường, hoặc bọn mình đang tự đi theo mình. Mình thích khả năng đầu hơn.',
      [
        'Đi về phía ánh đèn',
        'Ánh đèn đợi đến khi chỉ còn mười bước. Đến nơi chỉ thấy một chiếc đèn lồng treo trên cây gậy, còn ấm, xung quanh không một bóng người. Hai người mang nó theo.',
        'Đèn lồng còn ấm',
      ],
      [
        'Nấp lại và quan sát',
        'Hai người thu mình lại chờ. Ai đó mặc áo khoác dày bước ra, đếm to đến mười rồi đi tiếp. Giờ thì biết ở đây người ta ra vào lối nào.',
      ],
    ],
    stranger: [
      'Giữa đường có người ngồi trên chiếc va li, tay cầm một chiếc ủng, như thể tàu hỏa vẫn dừng ở đây.',
      'Hoặc là lạc đường ghê lắm, hoặc là kiên nhẫn ghê lắm. Bọn mình qua hỏi thử nhé?',
      [
        'Ngồi xuống và hỏi người ấy đi đâu',
        '“Cùng chỗ với hai người, chỉ là chậm hơn.” Chiếc ủng được xỏ lại, trong va li toàn là dây thừng, và từ đây có thêm bạn đồng hành.',
        'Út Va Li',
      ],
      [
        'Giúp tháo chiếc ủng',
        'Phải hai người cùng kéo. Rơi ra một chiếc chìa đồng nhỏ, và một tiếng thở phào. “Cầm lấy đi. Nó làm tôi đau hai ngón chân mà chẳng mở được cái gì.”',
        'Chìa khóa trong ủng',
      ],
    ],
    fork: [
      'Đường chia làm hai. Một bên ngắn và tối, bên kia dài và đầy tiếng người.',
      'Ngắn mà tối, hay dài mà ồn. Sao chẳng bao giờ có lối nào có ghế ngồi?',
      [
        'Rẽ vào lối ngắn và tối',
        'Có thứ gì thấp lè tè chào trán bạn hai lần. Nhưng lúc chui ra, hai người đã đi xa hơn dự tính rất nhiều, lãi một cục u và một quãng đường.',
      ],
      [
        'Rẽ vào lối dài có tiếng người',
        'Đó là tiếng những người sẵn lòng chia đồ ăn cho ai chịu cười một câu đùa cũ. Bạn cười. Họ dúi vào tay bạn thứ gì đó để dành.',
        'Bánh mật ong',
      ],
    ],
    letter: [
      'Ngang tầm mắt treo một lá thư. Trên đó có tên bạn, mực còn ướt, bên dưới ghi: “Đừng mở trước khi trời tối.”',
      'Mình không xúi bạn mở đâu. Mình chỉ tình cờ đứng đây cầm con dao rọc giấy.',
      [
        'Đọc thư ngay',
        '“Biết ngay mà,” dòng đầu viết. Dòng thứ hai kể rõ người khác đã quay về ở đâu, và vì sao bạn thì không phải quay về.',
      ],
      [
        'Cất đi đợi trời tối',
        'Bạn cất nó vào áo. Nó ấm hơn giấy thường, và cứ mỗi bước đúng hướng lại nặng thêm một chút.',
        'Lá thư chưa mở',
      ],
    ],
    gap: [
      'Con đường đứt ngang, cách bốn bước lại nối tiếp như không có chuyện gì. Ở giữa chỉ bắc một thanh gỗ.',
      'Đừng nhìn xuống. Mình nhìn giùm cả hai rồi, không đáng đâu.',
      [
        'Giữ thăng bằng đi qua thanh gỗ',
        'Một bước, một hơi thở, một bước. Đến bước cuối, thanh gỗ lăn đi dưới chân, nhưng bạn đã đứng ở bờ bên kia.',
        'Thanh gỗ xoay, bạn đập sườn vào mép vực rồi đu người lên. Nhưng lúc ở dưới bạn đã thấy một gờ đá, và nó cũng dẫn đi đâu đó.',
      ],
    ],
    lock: [
      'Một chiếc hộp to bằng ổ bánh mì chắn lối. Nó không có lỗ khóa, và kêu tích tắc.',
      'Còn kêu thì còn ổn. Lúc nó ngừng kêu, mình muốn ở chỗ khác.',
      [
        'Mở hộp thật vững tay',
        'Ba mặt trượt ra, mặt thứ tư thở dài. Bên trong là bức vẽ quãng đường sắp tới, chỗ nào nguy hiểm đều tô đỏ cẩn thận.',
        'Có gì đó kẹp tay bạn, chiếc hộp lật nhào rồi nhảy đi như con ếch đang dỗi. Hai người vừa đuổi vừa cằn nhằn, và hóa ra nó rất rành vùng này.',
      ],
    ],
    guard: [
      'Một bộ đồng phục không phù hiệu chặn đường, bên trong là một người đã luyện nói “không” rất kỹ. “Không có lý do chính đáng thì không ai được qua.”',
      'Lý do của mình tuyệt lắm. Chỉ là mình quên mất đã chọn cái nào.',
      [
        'Đưa ra một lý do chính đáng',
        'Bạn nói thật giản dị, và tình cờ đó là sự thật. Bộ đồng phục tránh sang bên. “Mãi mới có người không tự xưng là hoàng tử.”',
        '“Câu đó sáng nay tôi nghe hai lần rồi.” Hai người bị tiễn ra không mấy nhẹ tay và ngã chống khuỷu, ngay cạnh một lối đi chẳng ai canh.',
      ],
    ],
    rival: [
      'Có người chặn trước mặt, thở hổn hển, trong mắt là cùng một đích đến. “Từ đây trở đi chỉ một người được đi tiếp.”',
      'Bọn mình đâu chỉ có một. Hình như đếm không phải sở trường của bên kia.',
      [
        'Đứng vững, không lùi',
        'Bạn không lùi lấy một bước. Rốt cuộc chính người kia ngồi xuống, bật cười và chìa tay ra. “Thôi, mời đi tiếp. Bạn cần nó hơn tôi.”',
        'Một cú xô, một cú vấp, và bạn ngồi bệt dưới đất trong khi tiếng chân xa dần. Nhưng ai chạy nhanh thế đều để lại dấu, và dấu này biết đường tắt.',
      ],
    ],
    storm: [
      'Thời tiết đổi ngay giữa câu nói. Ánh sáng đi, gió đến, và thứ gì không buộc chặt đều rủ nhau đi du lịch.',
      'Vừa nãy mình còn có một chiếc khăn quàng.',
      [
        'Tìm chỗ trú và chờ',
        'Hai người ngồi sát nhau dưới một mẩu mái hiên, kể cho nhau nghe bữa ăn tệ nhất đời mình. Khi trời tạnh, đôi chân đã quên là mình mỏi.',
      ],
      [
        'Chạy thẳng qua cơn bão',
        'Có thứ đập vào vai bạn, có thứ khác đập vào lòng tự trọng. Nhưng ngoài đường chẳng còn ai, nên chẳng ai cản, và hai người đi được rất xa.',
      ],
    ],
    fox: [
      'Một con cáo ngồi giữa đường, nhìn hai người như thể hai người đến muộn. Có gì đó ánh bạc giữa hàm răng nó.',
      'Cẩn thận. Cái mặt này từng bán đồ dở hơn cho người khôn hơn bọn mình đấy.',
      [
        'Mời nó ăn chút gì',
        'Nó ngửi, ngẫm nghĩ, rồi đồng ý đổi. Thứ ánh bạc là một chiếc còi mà hình như chỉ {me} và con cáo nghe được.',
        'Chiếc còi bạc',
      ],
      [
        'Đi theo con cáo',
        'Nó không chạy, chỉ luôn ở phía trước một chút: qua khe hở, dưới vòm cổng, vượt hai chỗ mà thế nào hai người cũng đi lạc. Rồi nó ngồi xuống. Nó xong việc rồi.',
      ],
    ],
    song: [
      'Gần đây có ai đang ngân nga. {me} khựng lại: bài này gần như chẳng ai biết.',
      'Mình chỉ thuộc lời một. Mình cứ tưởng không có lời hai.',
      [
        'Hát theo',
        'Đến lời hai, một cái đầu thò ra, mừng rỡ. “Cuối cùng cũng có người vào đúng nhịp!” Người ngân nga như thế không thích đi một mình.',
        'Chú Năm hay ngân nga',
      ],
      [
        'Tìm xem tiếng hát từ đâu ra',
        'Nó phát ra từ một hộp nhạc vừa mới lên dây cót. Dưới đáy có ai khắc một mũi tên và hai chữ “nhanh lên”.',
        'Hộp nhạc có mũi tên',
      ],
    ],
    echo: [
      'Một lúc sau, giọng của hai người vọng lại. Trong đó thừa ra một câu.',
      'Mình chắc chắn không nói câu “coi chừng cái thứ ba”. Bạn nói à?',
      [
        'Trả lời tiếng vọng',
        '“Cái thứ ba nào?” bạn gọi. “Rồi sẽ thấy,” chính giọng bạn đáp, nghe rất khoái chí. Lát sau bạn thấy thật, và bước qua nó.',
      ],
      [
        'Ghi câu đó lại',
        'Đọc ngược thì ra một cái tên. Quanh đây chắc có cánh cửa chịu mở cho ai xưng tên ấy đủ tự tin.',
        'Mẩu giấy ghi một cái tên',
      ],
    ],
    map: [
      'Ai đó vẽ một tấm bản đồ trên mặt đất. Trên đó có cả hai người, và cả ba bước chân sắp tới.',
      'Người ta vẽ mũi mình to quá. Còn lại thì giống đến phát sợ.',
      [
        'Đổi hướng ở bước thứ tư',
        'Chỗ bức vẽ đi thẳng, hai người rẽ. Sau lưng có ai buột miệng một câu rất tục, còn trước mặt mở ra con đường không có trên bản đồ nào.',
      ],
      [
        'Chép lại bức vẽ',
        'Bạn chép thật nhanh. Nét cuối cùng chỉ hiện trên bản của bạn, và nó dẫn đúng đến nơi hai người muốn tới.',
        'Bản đồ chép tay',
      ],
    ],
    toll: [
      'Một bà cụ ngồi sau chiếc cân. Trên một đĩa cân có sợi lông vũ. “Ở đây không ai trả bằng tiền,” bà bảo.',
      'Lần trước mình nghe câu đó, hóa ra rất đắt.',
      [
        'Trả bằng một điều thật lòng',
        'Bạn kể cho bà điều chưa từng kể với ai, và đĩa cân hạ xuống. “Nặng đấy,” bà nói. “Để nó lại rồi đi tiếp.” Và đúng là bước chân nhẹ hơn.',
      ],
      [
        'Trả bằng một món trong túi',
        'Bà cân, cắn thử, gật đầu. Đổi lại, bà đẩy sang một chiếc thẻ. “Để dành cho cánh cửa cứ bảo mình không phải là cửa.”',
        'Chiếc thẻ của bà cụ',
      ],
    ],
    trap: [
      'Mặt đất sụt xuống một gang tay, vừa đủ trẹo cổ chân và xây xát vài chỗ. Có người đào cái hố này, và mới đây thôi.',
      'Bạn có sao không? Vịn vào mình. Để mình giận giùm cả hai.',
      [
        'Tìm xem ai đã đào',
        'Đất còn ẩm, bên cạnh là nửa ổ bánh mì ăn dở. Người đào vội thế chắc ở ngay gần đây, và hỏi tử tế thì sẽ nói.',
      ],
      [
        'Lo vết thương trước',
        '{me} xé một dải từ cái tay áo từng rất đẹp. Băng chắc lắm. Và lúc ngồi, bạn mới thấy thứ mà đi qua sẽ bỏ lỡ: một dấu khắc, ngang đầu gối.',
      ],
    ],
    camp: [
      'Một đống lửa nhỏ đang cháy, chẳng có ai ngồi bên. Quanh đó có ba cái cốc. Một cái ghi tên bạn.',
      'Cốc của mình chỉ ghi “và người đi cùng”. Mình đang cố không để bụng.',
      [
        'Ngồi xuống bên đống lửa',
        'Trà vừa ngon. Người pha trà không đến, nhưng khi cạn cốc thì chẳng còn gì đau lắm, và làn khói chỉ đường.',
      ],
      [
        'Xem trong cốc trước đã',
        'Cốc đầu có trà, cốc thứ hai có con bọ đang ngủ, cốc thứ ba có một lọ nhỏ niêm sáp. Hai người để con bọ ngủ tiếp.',
        'Lọ nhỏ niêm sáp',
      ],
    ],
    ambush: [
      'Ba bóng người bước ra từ chỗ tối. Người thứ tư ho không đúng lúc.',
      'Vậy là bốn. Để mình lo người bị cảm.',
      [
        'Ra tay trước',
        'Hai người hành động khi họ còn chưa dọa xong. Tấm áo choàng trùm lên đầu kẻ thứ nhất, kẻ thứ hai bị xô ra, còn hai kẻ kia chợt nhớ mình có hẹn.',
        'Họ tập trước rồi. Bạn bị một vết cắt ở tay, nhưng vẫn thoát được, qua một khe hẹp mà không ai trong bọn họ dám chui vào.',
      ],
    ],
    duel: [
      'Một cao thủ cầm thanh kiếm gãy ném chiếc găng xuống chân bạn. “Họ bảo ngươi giỏi. Ai họ cũng bảo thế.”',
      'Lỡ có gì, cho mình giữ chiếc găng nhé? Găng đẹp quá.',
      [
        'Nhặt chiếc găng lên',
        'Trận đấu ngắn, ồn ào và đàng hoàng. Bạn được một vết bầm, cao thủ được một cách nhìn mới, và bạn còn có chiếc ghim khiến dân võ nhường lối.',
        'Ghim của cao thủ',
      ],
      [
        'Hỏi về thanh kiếm gãy',
        'Nhiều năm rồi chẳng ai hỏi. Nó gãy vì một lời nói dối, và từ đó chủ nhân đi tìm người đáng để đồng hành. “Hai người được đấy.”',
        'Tư Kiếm Gãy',
      ],
    ],
    banner: [
      'Một lá cờ lạ treo trên cánh cổng khép hờ. Lát nữa đổi gác, và trong ba hơi thở sẽ không ai nhìn.',
      'Ba hơi thở. Mình từng hắt hơi lâu hơn thế.',
      [
        'Lẻn vào lúc đổi gác',
        'Một hơi tới cổng, một hơi qua cổng, một hơi nấp sau mấy thùng rượu. Vào được rồi, mà chẳng ai hay.',
      ],
      [
        'Đập cổng đòi vào',
        'Họ ngạc nhiên đến mức mở cổng thật. Chuyện sau đó kém lịch sự hơn, nhưng bạn vẫn đứng vững, và một tấm khiên của họ ở lại với bạn.',
        'Khiên có huy hiệu lạ',
      ],
    ],
    umbrella: [
      'Trời đổ mưa, mà chỉ có một chiếc ô. {me} cầm nghiêng sao cho bạn không ướt, rồi làm như vô tình.',
      'Vai trái của mình xưa nay vẫn tò mò không biết mưa thế nào.',
      ['Nép lại gần hơn', 'Giờ mỗi người ướt một nửa, và chẳng ai bận lòng. Đoạn đường ngắn hơn bạn mong.'],
      [
        'Hỏi {me} đang nghĩ gì',
        '“Nghĩ là giá mà mình hay được hỏi câu đó.” Một lúc chỉ có mưa lên tiếng. Rồi {me} kể cho bạn một chuyện không phải chuyện đùa.',
      ],
    ],
    dance: [
      'Đèn lồng, một ban nhạc nhỏ, và điệu valse hơi quá chậm. Ai cũng có người nhảy cùng, trừ hai người.',
      'Nói trước nhé. Hễ hồi hộp là mình giành phần dẫn.',
      [
        'Mời nhảy điệu này',
        'Đến vòng thứ hai thì chẳng ai đếm bước nữa. Ban nhạc nhận ra, và chơi lại điệu valse mà không đợi ai yêu cầu.',
        'Bạn giẫm đúng một bàn chân ba lần, rồi đập trán vào đèn lồng. Hai người vừa cười vừa chạy ra ngoài, nơi tiếng nhạc nhỏ hơn và hay hơn.',
      ],
    ],
    table: [
      'Bên cửa sổ có chiếc bàn dọn cho hai người. Trên thiệp có tên cả hai, còn ngày đặt bàn là từ một năm trước.',
      'Một năm trước mình còn chưa biết bạn. Có người tin bọn mình ghê.',
      [
        'Ngồi xuống và gọi món cho nhau',
        'Cả hai đều chọn trật, thế là đổi đĩa. Thành bữa ăn ngon nhất từ lâu lắm rồi. Món tráng miệng được gói lại mang theo.',
        'Món tráng miệng gói sẵn',
      ],
      [
        'Hỏi xem ai đã đặt bàn',
        'Người phục vụ đỏ mặt, đặt một chiếc chìa nhỏ lên khăn trải bàn. “Dành cho ai hỏi trước khi ăn, tôi được dặn thế.”',
        'Chìa khóa trên khăn bàn',
      ],
    ],
    stairs: [
      'Những bậc thang đục vào đá, bậc sau cao hơn bậc trước một chút. Người làm ra chúng chắc chân dài hơn.',
      'Mình đi sau bạn. Không phải để đỡ đâu. Cho có bạn thôi.',
      [
        'Leo lên tận đỉnh',
        'Ba bậc cuối phải dùng khuỷu tay, bậc cuối cùng phải dùng cả răng. Nhưng từ trên này, bạn thấy mọi thứ nối với nhau ra sao, và phải đi hướng nào.',
        'Đến bậc thứ mười một bạn trượt chân, và xuống tới nơi nhanh hơn mức thể diện cho phép. Dưới cùng, sau bậc đầu tiên, có một khe hở, gió lùa ra từ đó.',
      ],
    ],
    lens: [
      'Một dụng cụ bằng đồng đứng trên ba chân, chĩa vào chỗ trên trời không có ngôi sao nào.',
      'Hoặc là nó hỏng, hoặc là bầu trời hỏng.',
      [
        'Nhìn qua dụng cụ',
        'Có một ngôi sao thật. Nó nháy ba ngắn một dài, và không hề ở trên trời, mà ngay phía trên nơi hai người đang tìm.',
      ],
      [
        'Xoay ngược nó lại',
        'Xoay ngược lại, nó cho thấy thứ ở gần: một dấu vân tay, một sợi tóc, và một thấu kính rơi ra với tiếng tách khẽ. Bạn có linh cảm là sẽ cần đến nó.',
        'Thấu kính đồng',
      ],
    ],
    flowers: [
      'Ở đây có loài hoa không hướng về mặt trời. Chúng hướng về phía hai người.',
      'Khen chúng một câu đi. Mình có cảm giác lát nữa chúng sẽ so ghi chép với nhau.',
      [
        'Nhặt vài hạt giống',
        'Chúng có mùi tiêu và mùi mưa. Một hạt trên đầu lưỡi là tỉnh cả người. Bạn bỏ túi một nắm.',
        'Hạt hoa vị tiêu',
      ],
      [
        'Đi về phía chúng không nhìn',
        'Có một góc mà hoa nào cũng tránh. Đúng ở đó bắt đầu một lối mòn, lối đầu tiên trong ngày đi xuống dốc.',
      ],
    ],
    spark: [
      'Đống lửa sắp tắt. Củi thì ướt, gió thì lắm ý kiến, và chỉ còn đúng một đốm than.',
      'Không áp lực đâu. Mình từng bị lạnh rồi. Mình không thích.',
      [
        'Nhóm lại đống lửa',
        'Bạn thổi như thể đốm than biết sợ. Nó ở lại, lớn dần, rồi cũng chịu bén vào củi. Trong ánh lửa hiện ra thứ mà bóng tối vẫn giữ cho riêng mình.',
        'Xèo một tiếng, rồi thôi. Hai người đi suốt đêm để khỏi cóng, ngón tay không còn cảm giác. Đến sáng thì đã tới được nơi mà nếu cứ ngồi bên lửa sẽ chẳng bao giờ tới.',
      ],
    ],
    water: [
      'Cuối cùng cũng có nước. Trong và lạnh, nhưng bên cạnh không có lấy một dấu chân thú.',
      'Đến chim còn chê thì mình thường nghe theo.',
      [
        'Tìm chỗ thú rừng uống nước',
        'Leo dốc nửa tiếng, nơi mọi con vật có chân đều từng qua, nước phun ra từ vách đá. Và từ trên này hai người thấy khói.',
      ],
      [
        'Đun sôi lên đã',
        'Nó sủi bọt, nó bốc mùi, rồi nó trong. Uống vào có vị sắt, và vị của sự sống. Hai người rót đầy một chai để dành.',
        'Chai nước đun sôi',
      ],
    ],
    night: [
      'Có gì đó đi vòng quanh trại, luôn cách ánh lửa đúng một bước.',
      'Vòng thứ bảy rồi. Nó đói, hoặc là nó nhát.',
      [
        'Thay phiên nhau canh',
        'Đến phiên thứ ba, nó nằm xuống bên kia đống lửa, thở dài một cái. Sáng ra nó đã đi, và dấu chân nó vòng tránh mọi chỗ mà hễ giẫm vào là sụt.',
      ],
      [
        'Xua nó bằng cành cây đang cháy',
        'Bạn lãnh một vết cào trên tay, nó lãnh một phen hú vía. Nó chạy thẳng về hang, mà cái hang ấy có cửa thứ hai.',
      ],
    ],
    haggle: [
      'Một tay buôn đeo ba chiếc nhẫn trên mỗi ngón ngắm nghía món đồ của hai người, trả một nửa, rồi cười như đang tặng quà.',
      'Dù thế nào cũng đừng nhìn mình. Chỉ vì nụ cười đó thôi là mình bán liền.',
      [
        'Giữ đúng giá',
        'Bạn không nói gì, rồi tiếp tục không nói gì. Đến một lúc, nụ cười cũng mỏi, và bàn tay đeo nhẫn với lấy túi tiền nặng hơn.',
        'Bạn nói nhiều quá, rốt cuộc trả luôn bữa trưa cho cả bàn và cụng đầu lúc ra cửa. Nhưng đến món tráng miệng, bạn biết được ở đây ai mới thật sự là người mua.',
      ],
    ],
    ledger: [
      'Sổ sách không khớp. Thiếu một trang, mà chỉ khi thiếu nó thì tổng mới đúng.',
      'Con số không biết nói dối. Đôi khi chúng chỉ im miệng thôi.',
      [
        'Tìm trang bị thiếu',
        'Nó nằm dưới cái chân bàn cập kênh. Trên đó có một cái tên hôm nay bạn đã đọc ở đâu rồi, và một con số giải thích được nhiều chuyện.',
        'Trang sổ bị thiếu',
      ],
      [
        'Hỏi xem ai được lợi',
        'Ai cũng chỉ sang người khác, trừ một người bỗng dưng phải về cho mèo ăn. Hai người đi cùng. Chẳng có con mèo nào.',
      ],
    ],
    queue: [
      'Trước mặt là một hàng người. Họ muốn thứ mà hai người không có.',
      'Vậy phải mau nghĩ xem mình có gì.',
      [
        'Đãi họ thứ khác',
        'Bạn lấy món ngon cuối cùng trong túi, cắt thành bốn mươi miếng và bảo là mời ăn thử. Đến tối, cả nơi này biết tên bạn.',
      ],
      [
        'Hỏi họ nghe đồn chuyện gì',
        '“Nghe nói ở đây có người chịu lắng nghe.” Thế là hai người nghe. Người cuối hàng ở lại, xắn cả hai tay áo, và hỏi bắt đầu từ đâu.',
        'Chị Ba xắn tay áo',
      ],
    ],
    footprints: [
      'Dấu chân dẫn tới bức tường. Không dấu nào quay lại.',
      'Hoặc có người đi xuyên tường, hoặc có người đi lùi rất giỏi.',
      [
        'Tìm lối đi bí mật',
        'Có một dấu sâu hơn hẳn, như thể ở đó ai đã rướn người lên. Bạn cũng rướn theo. Bức tường chỉ đợi có thế.',
        'Bạn gõ từng viên đá, cho đến khi một viên trả lời bằng cách rơi xuống chân bạn. Tiếng động gọi ai đó tới, và người ấy biết một lối vào khác.',
      ],
    ],
    clock: [
      'Đồng hồ dừng ở chín giờ kém mười. Nhân chứng thề là nó đã điểm chín giờ.',
      'Một trong hai nói dối, mà đồng hồ thì mình chưa bắt quả tang bao giờ.',
      [
        'Mở đồng hồ ra',
        'Giữa các bánh răng kẹt nửa tấm vé. Có người dùng nó để chặn thời gian lại, rồi giữ nửa kia.',
        'Nửa tấm vé',
      ],
      [
        'Yêu cầu kể ngược từ cuối',
        'Kể xuôi thì trơn tru. Kể ngược thì có một lỗ hổng, và trong lỗ hổng ấy có người thứ hai. “Tôi chưa nhắc tới à?” Chưa.',
      ],
    ],
    portrait: [
      'Trong ảnh có năm người mỉm cười. Hỏi ai, họ cũng chỉ kể về bốn người.',
      'Người thứ năm cười đẹp nhất. Bao giờ cũng là người đó.',
      [
        'Đưa ảnh cho mọi người xem',
        'Chín người lắc đầu. Người thứ mười lắc đầu mà không buồn nhìn. Hai người ở lại với người thứ mười.',
      ],
      [
        'Lật mặt sau tấm ảnh',
        'Phía sau có năm cái tên, một tên bị cạo đi. Nhưng giấy có trí nhớ. Bạn chà bút chì lên, và đọc được.',
        'Tấm ảnh có năm cái tên',
      ],
    ],
    cups: [
      'Có người xoay ba cái cốc trên một chiếc thùng úp ngược. Dưới một trong ba là thứ hai người cần, và đôi tay ấy nhanh lắm.',
      'Mình nhìn kỹ lắm rồi. Giờ mình biết chắc nó không nằm ở đâu. À không, khoan.',
      [
        'Chỉ vào đúng cái cốc',
        'Bạn không nhìn cốc, bạn nhìn mắt. Đến cái bên trái thì mi mắt giật một cái. Bên dưới là hình vẽ đường đi, cuộn nhỏ xíu, và chủ nhân chiếc thùng vội vàng dọn hàng.',
        'Chẳng có dưới cái nào cả. Bạn nói to điều đó, và chiếc thùng rơi xuống chân bạn. Nhưng chỗ nó vừa đứng có một cửa sập, và không ai cản hai người.',
      ],
    ],
    tray: [
      'Người ta dúi vào tay bạn một khay đầy ly. “Ai giữ được đến khi nến tắt thì được qua.” Cây nến không nhỏ chút nào.',
      'Mình muốn giúp lắm, nhưng không được chạm vào bạn, vào khay hay vào nến. Riêng cây nến thì mình đã hỏi rồi.',
      [
        'Giữ chắc cái khay',
        'Tay run, ly hát, và một chiếc suýt nữa thì từ biệt. Rồi nến tắt phụt. “Chà chà,” một giọng nói cất lên, và chốt cửa được kéo ra.',
        'Chiếc ly thứ tám mở màn, và mấy chiếc kia không chịu ở lại. Bạn trượt chân, ngồi phịch xuống cái khay. Nhưng trong lúc ai nấy quét dọn, không ai trông cửa sau.',
      ],
    ],
    rumor: [
      'Hai người lạ chụm đầu vào nhau, một người đang kể chuyện. Chuyện mở đầu thế này: “{words}” Sau đó thì sai bét.',
      'Trong chuyện của họ, mình đi khập khiễng và nuôi một con vẹt. Con vẹt thì mình muốn thật.',
      [
        'Kể lại cho đúng',
        'Bạn kể, và từ hai người nghe thành mười. Cuối cùng có người hắng giọng: “Nếu vậy thì hai người hẳn muốn biết sáng nay cái gì được chở qua đây.” Muốn chứ.',
      ],
      [
        'Nghe cho đến hết',
        'Trong chuyện của họ, lát nữa hai người rẽ trái, và từ đó bặt tin. Hai người rẽ phải.',
      ],
    ],
    page: [
      'Trên bục có một cuốn sách mở sẵn. Dòng đầu tiên viết: “{words}” Phần còn lại của trang để trống, và cây bút vẫn còn ấm.',
      'Có người viết được một câu thì tắc. Mình hiểu cảm giác đó.',
      [
        'Viết câu tiếp theo',
        'Bạn viết ra việc hai người định làm. Mực khô, và đâu đó phía trước một cái chốt trượt ra, đúng như trong trang giấy.',
      ],
      [
        'Mang trang giấy theo',
        'Bạn gấp nó lại thật nhỏ. Hóa ra nó có ích: cứ sắp rẽ nhầm là nó sột soạt.',
        'Trang giấy biết sột soạt',
      ],
    ],
    doubter: [
      'Có người chặn đường và đọc từ một tờ giấy: “{words}” Rồi nhìn hai người thật lâu qua mép giấy. “Và tôi phải tin chuyện này à?”',
      'Nói thật, mình cũng chẳng tin. Nhưng mình đã ở đó.',
      [
        'Cam đoan từng chữ một',
        'Bạn không bỏ sót gì, kể cả chỗ xấu hổ. Đến chỗ đó thì tờ giấy hạ xuống. “Chuyện thế này không ai bịa nổi.” Đường đã thông.',
        'Bạn bỏ qua một chi tiết nhỏ, rồi phải bỏ thêm một chi tiết nữa. Rốt cuộc bạn được chỉ ra cầu thang sau, khá là nhanh, và cảm nhận đủ từng bậc. Nhưng ở dưới cùng có một cánh cửa khác đang mở.',
      ],
    ],
    parcel: [
      'Một gói hàng đang chờ hai người, dây buộc nhiều đến phát sợ. Nơi gửi: {home}. Bên trong kêu lách cách.',
      'Ở đó đâu có ai biết bọn mình đi đâu. Đến mình còn không biết bọn mình đi đâu.',
      [
        'Mở gói hàng',
        'Trong lớp báo cũ có món ngon và một mẩu giấy: “Quên cái này rồi. Lúc nào cũng thế.” Trên tờ báo có một dòng được gạch chân: “Đường tắt đã thông trở lại.”',
        'Hũ đồ ăn nhà làm',
      ],
      [
        'Hỏi xem ai mang tới',
        '“Tôi chỉ đưa hàng thôi,” người ấy đáp, “mà món này tôi mang chạy theo hai người mấy hôm rồi.” Ai đã đi theo lâu thế thì rành đường hơn hai người, và cho mượn một thứ để dùng ở chỗ tối.',
        'Đèn của người đưa hàng',
      ],
    ],
    door: [
      'Một cánh cửa bật mở, trúng ngay trán bạn. Sau cửa chẳng có ai, chỉ có luồng gió mang mùi sơn mới.',
      'Cánh cửa đó nhắm bạn từ đầu rồi. Mình thấy vẻ mặt nó mà.',
      [
        'Tìm xem ai đã mở',
        'Trên tay nắm có sơn ướt, trên lớp sơn có dấu ngón cái. Hai người lần theo vết sơn từ cửa này sang cửa khác, và chúng thuộc đường hơn cả hai người.',
      ],
      [
        'Chườm cục u trước đã',
        '{me} kiếm được thứ gì mát lạnh đắp lên trán bạn, và hai người ngồi yên một lúc. Từ dưới này mới thấy một vạch khắc dọc theo tường, kèm mấy mũi tên nhỏ.',
      ],
    ],
    drift: [
      'Trọng lực bỏ cuộc. Đầu tiên cái cốc của bạn bay đi, rồi đến ghế, rồi đến hai người.',
      'Đừng hoảng. “Phía dưới” xưa nay chỉ là thói quen thôi.',
      [
        'Đạp người về phía cửa khoang',
        'Một cú đạp, và hai người lướt ngang căn phòng, qua cửa khoang, vào một lối đi không có trong bản vẽ nào.',
        'Bạn bay hụt cửa khoang, và vai bạn tìm thấy một ống thép. Khi sức nặng trở lại, hai người rơi qua tấm lưới, và dưới đó đường cũng đi tiếp.',
      ],
    ],
    knock: [
      'Có tiếng gõ vào cửa khoang ngoài, ba tiếng, rất lịch sự. Bên ngoài chỉ toàn sao.',
      'Ai lại đi bộ ngang qua đây nhỉ?',
      [
        'Hỏi xem ai đó',
        '“Bảo trì đây,” bộ đàm đáp. “Ở ngoài này từ thứ Ba.” Hai người cho bộ đồ phi hành vào. Từ trong bước ra một người đói meo, thuộc từng đường ống và chẳng vội gì quay ra ngoài.',
        'Ilva bên bảo trì',
      ],
      [
        'Hé cửa khoang ra',
        'Một chiếc găng tay trôi vào, chỉ một mình nó. Trong găng có thẻ khóa và mảnh giấy: “Hai người cần cái này hơn tôi.”',
        'Thẻ khóa từ bên ngoài',
      ],
    ],
    bottle: [
      'Một cái chai trôi về phía hai người, bên trong có thư. Thư trả lời đã viết sẵn bên dưới, bằng nét chữ của bạn.',
      'Mình không nhớ là bạn đã trả lời. Nhưng chữ đẹp đấy.',
      [
        'Đọc thư',
        '“Đừng tin bảng thủy triều,” thư viết, và bên dưới là chữ của bạn: “Cảm ơn, bọn mình nhận ra vừa kịp lúc.” Và đúng là như thế thật.',
      ],
      [
        'Giữ lại cái chai',
        'Còn một ngụm rượu ấm cho ngày xui xẻo, và mặt sau nhãn chai có người vẽ một hải trình.',
        'Chai có vẽ hải trình',
      ],
    ],
    mirror: [
      'Trong gương căn phòng gọn gàng hơn, và có một người thứ ba đang vẫy tay.',
      'Đừng quay lại. Hay là cứ quay. Mình không quyết được.',
      [
        'Vẫy tay lại',
        'Cái bóng tươi cười, hà hơi lên mặt kính rồi viết: “Bên trái.” Phía hai người, chỗ đó chỉ có giấy dán tường. Hóa ra nó rất mỏng.',
      ],
      [
        'Nhìn ra sau gương',
        'Có chiếc chìa khóa treo trên đinh, kèm mảnh giấy nét chữ xưa: “Cuối cùng cũng có người. Trong này chán quá.”',
        'Chìa khóa sau gương',
      ],
    ],
    armor: [
      'Một bộ áo giáp đứng chắn lối. Nó hắng giọng.',
      'Mình sẽ hết sức lễ phép với nó, và khuyên bạn cũng vậy.',
      [
        'Chào bộ áo giáp',
        '“Cuối cùng cũng có người chào! Ai cũng cứ đi thẳng qua.” Bên trong chẳng có ai, nhưng nó cư xử hoàn hảo, và đã ba trăm năm nay muốn đi xem thế giới.',
        'Bộ giáp rỗng',
      ],
      [
        'Tra dầu vào đầu gối nó',
        'Nó thử vài bước, khoái chí, rồi đưa bạn tấm khiên. “Ta toàn dùng nó làm khay thôi.”',
        'Tấm khiên từng là cái khay',
      ],
    ],
    phone: [
      'Trong một bốt điện thoại cũ bỗng có tiếng chuông reo. Dây đã bị cắt từ nhiều năm trước.',
      'Gọi bạn đấy. Reo kiểu này thì lúc nào cũng là gọi bạn.',
      [
        'Nhấc máy',
        '“Phố thứ hai bên trái,” một giọng nói vang lên, “và đừng giẫm viên gạch thứ ba.” Hai phút sau, hai người nghe thấy ai đó phía sau giẫm lên viên gạch thứ ba.',
      ],
      [
        'Xem ai đang theo dõi',
        'Bên kia đường có người cầm điện thoại nhìn hai người chằm chằm, như bị bắt quả tang. Hết giật mình rồi mới biết cả ba đang tìm cùng một thứ.',
        'Marlow bên kia đường',
      ],
    ],
    mirage: [
      'Phía chân trời có một cái hồ, vài cây cọ và một quán nhỏ. Một phút trước còn chưa có gì.',
      'Nếu là ảo ảnh thì cũng kỹ quá. Mình đọc được cả thực đơn.',
      [
        'Đi về phía đó',
        'Khi hai người tới nơi thì hồ đã biến mất, mấy cây cọ cũng vậy. Quán thì còn. Trà ngọt, và chủ quán biết mọi người từ đó tới rồi sẽ đi đâu.',
      ],
      [
        'Đi theo những cái bóng',
        'Giờ này bóng không nói dối. Tất cả đều chỉ vào một hòn đá, và dưới đá có người chôn một túi nước, mát và đầy.',
        'Túi nước đầy',
      ],
    ],
    exam: [
      'Trên bàn có một tờ giấy. “Bài thi. Câu một: Vì sao giờ này mới tới?”',
      'Câu gì mình cũng trả lời được, trừ câu đó.',
      [
        'Viết sự thật',
        'Bạn viết đến đâu, mực xanh lên đến đó. “Đạt,” tờ giấy nói, và mặt sau hiện ra sơ đồ tòa nhà, có một cầu thang chẳng ai nhắc tới bao giờ.',
      ],
      [
        'Tìm người ra đề',
        'Sau giá sách cuối cùng, người gác đêm đang gõ máy chữ. “Cũng phải có người làm chứ.” Ông chỉ thiếu người bầu bạn, và hai người được mượn chiếc chìa mở được gần hết mọi cửa.',
        'Chìa mở được gần hết',
      ],
    ],
  },
};
