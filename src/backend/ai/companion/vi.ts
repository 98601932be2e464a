import { words, type Phrasebook } from './phrasebook';

export const phrasebook: Phrasebook = {
  space: ' ',
  back: words('còn (?:bạn|cậu|anh|chị|em)(?: thì sao)?|thế còn bạn'),
  tell: (sentence) =>
    /^(?:Mở|Từng|Nói|Dẫn|Nấu|Học|Nặn|Thiết kế|Chèo|Sửa|Sống|Làm|Trồng|Dạy|Viết|Vẽ|Chơi|Thích|Hay|Không|Luôn|Bán|Nuôi|Tin|Thuộc|Bay|Lái)(?!\p{L})/u.test(
      sentence,
    )
      ? `Mình ${sentence.charAt(0).toLowerCase()}${sentence.slice(1)}`
      : undefined,
  real: words(
    '(?:bạn|cậu) (?:có phải )?(?:là )?(?:\\p{L}+ )?(?:người thật|con người|robot|rô-bốt|bot|ai|máy|chương trình)',
  ),
  name: /(?:[Tt]ên (?:mình|tôi|tớ|em|anh) là|(?:[Mm]ình|[Tt]ôi|[Tt]ớ|[Ee]m) tên(?: là)?|[Gg]ọi (?:mình|tôi|tớ|em) là)\s+(?!gì|là)(?<name>\p{L}[\p{L}]{0,15}(?:\s\p{Lu}\p{Ll}{1,10})?)|(?:^|[.!,] ?)(?:(?:[Cc]hào(?: bạn| cậu)?|[Xx]in chào|[Hh]i|[Hh]ello)[,!. ]+)?(?:[Mm]ình|[Tt]ôi|[Tt]ớ|[Ee]m) là (?<name2>\p{Lu}\p{Ll}{0,10}(?:\s\p{Lu}\p{Ll}{1,10})?)(?=[.,!]|$| ở| đây)/u,
  called:
    /(?<!(?:mình|tôi|tớ|em|bạn) )tên(?: là| nó là)? (?!mình|tôi|tớ|em|gì|là|bạn|của)(?<it>\p{L}{1,12})/iu,
  like: /(?:mình|tôi|tớ|em) (?:rất |cũng |cực )?(?:thích|mê|yêu) (?!bạn\b|cậu\b|khi\b|cách\b|nó\b|anh\b|em\b)(?<like>[\p{L}\d' -]{2,30}?)(?=[.,!?;]|$| và | nhưng | vì | lắm| nhất)/iu,
  wish: words(
    '(?:^|(?:bạn|cậu) (?:có thể )?)cho (?:mình|tôi|tớ|em) (?:xin |mượn |gọi |thử )?(?:một|1|hai|cái|ly|cốc|tô|bát|đĩa|miếng|chút|thêm|ít) (?!lời khuyên|gợi ý|thời gian|cái ôm)\\p{L}+|(?:mình|tôi|tớ|em) (?:xin|mượn|gọi) (?:một|1|hai|cái|ly|cốc|tô|bát|đĩa|miếng|chút|thêm|ít) (?!lời khuyên|gợi ý|thời gian|cái ôm)\\p{L}+|(?:bạn|cậu) (?:có thể )?(?:nấu|làm|pha|mua|mang|đưa|lấy)(?: \\p{L}+){0,4} cho (?:mình|tôi|tớ|em)',
  ),
  favor: words(
    '(?:bạn|cậu) (?:có thể )?(?:hát|viết|vẽ|mở|đóng|bật|tắt|gọi|đặt|gửi|cho xem|dịch|nhắc|đánh thức|mua|sửa|dọn|tìm|tra|tính|giải|đón|chở|đọc|dạy|đàn)(?: \\p{L}+){0,5} (?:cho (?:mình|tôi|tớ|em)|giúp|hộ|giùm|được không|nhé)',
  ),
  greets: /^(?:(?:xin )?chào|hi+|hello+|hey|alo|hế lô|helu)(?!\p{L})/iu,
  thanks:
    /^(?:\p{L}+,? ){0,2}(?:(?:xin )?cảm ơn|cám ơn|thanks?|thank you|tks|cảm ơn nhiều)(?: \p{L}+){0,5}[ !.:)]*$/iu,
  leaves:
    /(?<!\p{L})(?:tạm biệt|bye+|bái bai|hẹn (?:gặp lại|mai|hôm khác)|(?:chúc )?ngủ ngon|mai (?:nói chuyện|gặp)(?: tiếp)?|(?:mình|em|tôi|tớ|anh|chị) (?:đi|phải đi|đi ngủ|off)(?: đây| trước| rồi)|thôi (?:mình|em|tôi|tớ) đi)[ ,!.:)]*\p{L}{0,10}[ !.:)]*$/iu,
  open: words('gì|nào|đâu|sao|ai|mấy|bao nhiêu|bao giờ|bao lâu|bao xa|thế nào|như nào'),
  tip: words('mẹo|lời khuyên|gợi ý|khuyên'),
  ever: /(?:từng|bao giờ|đã) .*(?:chưa|không)|chưa\?/iu,
  more: /^(?:(?:còn|ok|ừ|ừm|hm+|haha|hihi|à|thôi|không|ko),? )*(?:(?:thêm|kể|cho|một|1|đổi) (?:\p{L}+ ){0,3}(?:nữa|khác)|(?:cái|câu|chuyện|món|cách|tên) khác|nữa đi|thêm đi|còn (?:gì|cái nào|câu nào|cách nào)|(?:cách đó |cái đó |vậy )?(?:không|ko|hổng) (?:được|ăn thua|hiệu quả|ổn|hợp)|(?:mình |em |tôi )?thử rồi|nhưng (?:không|đừng|mà không)|đừng )/iu,
  ailing:
    /ốm|lừ đừ|không cử động|nằm im|bệnh|thú y|nôn|ói|đi khập khiễng|độc|có hại|hại|nguy hiểm|(?:bỏ|không chịu|không|chưa) ăn|nuốt|chảy máu|thuốc|tiêu chảy|lỡ ăn/iu,
  treats: [
    words(
      '(?<it>lasagna|pizza|mì ý|mì|phở|bún (?:chả|bò|riêu|đậu)|bánh (?:mì|xèo|cuốn|chưng|kem|bao|flan|quy)|cơm (?:tấm|rang|chiên)|canh chua|cá kho|thịt kho|nem|chả giò|gỏi cuốn|lẩu|cháo|xôi|trứng (?:rán|chiên)|súp|cà ri|sushi|hủ tiếu|taco|sô cô la|khoai tây chiên)',
    ),
    words('(?<it>cà phê|trà(?: sữa| đá)?|espresso|bạc xỉu)|quán nước'),
  ],
  lost: words('qua đời|đã mất|mất rồi|mất năm|mất cách đây|đám tang|đám ma'),
  naming: words(
    '\\p{L}+ (?:của (?:bạn|cậu)|này|đó) tên (?:là )?gì|gọi là gì|tên (?!của|bạn|cậu)\\p{L}+(?: \\p{L}+){0,4} là gì',
  ),
  others: [
    words('chó|mèo|cún|thú cưng|chim|thỏ|con vật|động vật'),
    words(
      'mẹ|bố|ba mẹ|cha|bố mẹ|chị gái|anh trai|em gái|em trai|con trai|con gái|gia đình|bạn bè|bạn thân|ông|bà|chồng|vợ|cưới|anh em|chị em',
    ),
  ],
  recall: {
    asks: /về (?:mình|tôi|tớ) (?:không|rồi|thế)?|(?:(?:(?:bạn |cậu )(?:còn |có )?|còn |có |^)nhớ(?!\s+(?:nhà|bạn|cậu|anh|em|mẹ|bố|người|nó|bé|con|bà|ông))|(?:mình|tôi|tớ|em) (?:đã |có |từng )?(?:kể|nói|bảo)|(?:của (?:mình|tôi|tớ|em)|(?:mèo|chó|nhà|quê|nghề) (?:mình|tôi|tớ|em)) (?:tên |là |ở )?(?:gì|ai|đâu|nào)|(?:mình|tôi|tớ|em) (?!nên|phải|có nên)(?:\p{L}+ ){0,4}(?:gì|đâu|ai|khi nào|bao giờ)(?: nhỉ| ấy| vậy)?\s*\?)(?!\p{L})/iu,
    name: /(?:tên (?:của )?(?:mình|tôi|tớ|em) (?:là )?(?:gì|không)|(?<!(?:của|mèo|chó) )(?:mình|tôi|tớ|em) tên (?:là )?gì|(?:nhớ|biết) tên (?:của )?(?:mình|tôi|tớ|em)|(?:mình|tôi|tớ|em) là ai|nhớ (?:mình|tôi|tớ|em) không)/i,
    links: [
      [/về (?:mình|tôi|tớ) (?:không|rồi|thế)?/iu, /.{12,}/],
      [/(?:sống|ở|nhà|quê) (?:\p{L}+ )?(?:ở )?đâu/iu, /(?:sống ở|ở|quê|chuyển (?:đến|tới|vào|ra))/i],
      [
        /đi (?:\p{L}+ )?(?:đâu|chơi)|(?:chuyến đi|kế hoạch|kỳ nghỉ) (?:của )?(?:mình|tôi|tớ|em)/iu,
        /(?:sẽ |sắp |định )?đi |bay|du lịch/i,
      ],
      [
        /làm (?:nghề |việc )?gì|(?:công việc|nghề) (?:của )?(?:mình|tôi|tớ|em)/i,
        /(?:làm (?:việc|nghề|ở|cho)|là (?:giáo viên|y tá|bác sĩ|sinh viên|kỹ sư|nhân viên))/i,
      ],
      [/thích (?:\p{L}+ )?gì|sở thích/iu, /thích|mê|sở thích/i],
      [/mèo|chó|thú cưng/i, /tên/i],
    ],
  },
  sayings: {
    met: [
      '{name}! Có tên rồi, nói chuyện vui hơn hẳn. Mình là {me}.',
      '{name}, nhớ rồi nhé. Tên này không quên đâu.',
    ],
    me: ['Mình là {me}.'],
    job: ['{job}, nghề của mình đó.', '{job}, đủ cả vui lẫn mệt.'],
    traits: ['{traits}: mình là vậy đó.'],
    tag: ['Với cả {tag}, cứ rảnh là mình nghĩ tới.'],
    known: [
      '{name} chứ ai. Ô thì mình hay quên, tên thì không.',
      'Vẫn là {name}, hợp quá nên không quên được.',
      '{name}. Mai hỏi lại mình vẫn biết.',
    ],
    noName: 'Bạn chưa nói mà. Bạn tên gì? → Giờ thì mình nhớ rồi.',
    told: [
      'Mình nhớ chứ: “{told}”',
      'Lúc nãy bạn có kể, mình nghe mà: “{told}”',
      'Nguyên văn của bạn: “{told}”',
    ],
    untold: [
      'Hình như chuyện đó bạn chưa kể. Kể đi, mình giữ cho.',
      'Mình tìm trong đầu không thấy, chắc là chưa nhắc tới. Nhưng mình muốn biết đấy.',
    ],
    wish: [
      '{treat} có ngay! Ở đây cái gì cũng làm bằng chữ, nên không bao giờ hết. Bạn thích kiểu nào nhất? → Nhớ rồi. Lượt sau cũng mình mời.',
      '{treat} hả? Để trước mặt bạn rồi đó, phần đầy luôn. Bạn sẽ chia cho ai? → Vậy mình lấy đủ hai phần.',
    ],
    favor: [
      'Mình là nhân vật trong ứng dụng, chỉ có chữ để đưa thôi. Bạn cần để làm gì? → Mong là sớm có người có tay đến giúp. Trong lúc chờ thì có mình nói chuyện.',
      'Cái đó mình chịu, mình chỉ làm việc bằng chữ. Gần bạn có ai giúp được không? → Nhờ thử đi. Người ta thích được nhờ hơn là họ nói.',
    ],
    naming: [
      'Nó chưa có tên, gọi “này” là nó nghe. Bạn thì đặt là gì? → Chốt luôn. Trông nó tự hào hẳn.',
      'Chuyện đó vẫn còn đang cãi nhau. Bạn có gợi ý không? → Hay hơn mọi cái tên mình nghĩ ra.',
    ],
    picture:
      'Tiếc là mình không xem được ảnh. Bạn tả đi: nhìn vào thấy gì trước tiên? → Giờ thì mình gần như thấy được rồi. Cảm ơn vì cho mình mượn đôi mắt.',
    again: ['Câu này bạn hỏi rồi, chắc là quan trọng lắm.', 'Lần thứ hai, mà mình vẫn trả lời vậy thôi.'],
    sympathy: ['Nghe nặng nề quá, thương bạn.', 'Vậy là một ngày không dễ chút nào.'],
    cheers: ['Tin vui trước đã!', 'Ôi, nghe mà mừng!'],
    taken: {
      news: [
        '{piece}? Thật {hả|ạ}?',
        'Khoan, {piece}{?| ạ?}',
        'Ủa, {piece}{?| ạ?}',
        '{piece} {hả|ạ}?',
        'À, {piece}{?| ạ?}',
        '{piece}? Mình tò mò rồi {đó|ạ}.',
      ],
      glad: [
        '{piece}? Mừng cho bạn {quá|quá ạ}.',
        'Ôi, {piece}{?| ạ?}',
        '{Thật luôn|Thật sao}, {piece}{?| ạ?}',
        '{piece}? Tiếc là mình không thấy mặt bạn lúc {đó|đó ạ}.',
        '{piece}? Mình ngồi cười theo {nè|đây ạ}.',
        '{piece}? Vui nhất là khúc {nào|nào ạ}?',
        '{piece}? {Kể hết nha, đừng bỏ sót gì|Bạn kể hết cho mình nghe với ạ}.',
        '{piece}? Cảm ơn bạn đã kể với {mình|mình ạ}.',
        '{piece}? Vụ này phải có ly chè ăn {mừng|mừng ạ}.',
        '{piece}? Mình vỗ tay {nè|đây ạ}.',
      ],
      trouble: [
        '{piece}? Tội bạn {ghê|quá ạ}.',
        'Trời, {piece}{?| ạ?}',
        'Haiz, {piece}{?| ạ?}',
        '{piece}? Đâu có dễ chịu {gì|gì ạ}.',
        '{piece}? Là mình thì mình cũng vậy {thôi|thôi ạ}.',
        '{piece}? Giờ bạn sao {rồi|rồi ạ}?',
        '{piece}? Mình đứng về phía {bạn nha|bạn ạ}.',
        '{piece}? Cứ xả hết ra, mình {nghe nè|nghe đây ạ}.',
        '{piece}? Phải chi mình pha được cho bạn ly {trà|trà ạ}.',
        '{piece}? Có mình ngồi đây với {bạn|bạn ạ}.',
      ],
      funny: [
        '{piece}? Cười {xỉu|xỉu mất ạ}.',
        '{Hả|Dạ}, {piece}{?| ạ?}',
        'Haha, {piece}{?| ạ?}',
        '{piece}? Ai mà nghĩ ra được vậy {trời|ạ}?',
        '{piece}? Nói lại chậm chậm {coi|giúp mình với ạ}.',
        '{piece}? Mình chưa kịp chuẩn bị tinh {thần|thần ạ}.',
        '{piece}? Mà bạn nói tỉnh {bơ|bơ vậy ạ}.',
        '{piece}? Thôi, mình chịu {thua|thua ạ}.',
        '{piece}? Mai nhớ lại chắc còn {cười|cười ạ}.',
        '{piece}? Cho mình một {phút|phút ạ}.',
      ],
    },
    neutral: [
      'Ồ, vậy à? Kể thêm đi.',
      'Ủa, sao vậy?',
      'Ừ, kể tiếp đi.',
      'Thật hả? Rồi sao nữa?',
      'Ồ, mình muốn nghe thêm.',
      'Ơ, chuyện thế nào?',
      'Ừm, mình nghe nè.',
      'À, mình chưa biết đó. Nói thêm chút đi.',
      'Hửm, kể kỹ hơn chút được không?',
      'Khoan, kể từ đầu đi.',
      'À, cụ thể là sao?',
      'Vậy hả? Kể mình nghe với.',
    ],
    unknown: [
      'Cái này là bí mật. Có mỗi một cái nên phải giữ kỹ.',
      'Chịu. Nhưng chịu một cách rất đàng hoàng.',
      'Câu trả lời ra tới đầu lưỡi rồi lại quay vào ngủ.',
      'Từng tự hỏi y như vậy, rồi hai bên cùng im lặng.',
      'Trong đầu giờ chỉ có tiếng dế kêu. Nghe cũng hay.',
      'Bịa thì được thôi, chỉ sợ bịa xong lại tin luôn.',
      'Có ba đáp án, đang oẳn tù tì với nhau.',
      'Chuyện này trời biết, đất biết, còn đây thì không.',
      'Đang nhìn xa xăm đây. Phim nào tới đoạn này cũng vậy.',
      'Nói ra là đỏ mặt. Mới nghĩ thôi đã nóng hai tai.',
      'Phải chừa lại chút bí ẩn chứ, còn mỗi chỗ này thôi.',
      'Bó tay. Bó luôn cả chân cho cân.',
      'Chỉ con thạch sùng trên tường biết, mà nó toàn tặc lưỡi.',
      'Lục hết trí nhớ, chỉ thấy một câu hát dở dang.',
      'Cái này để nguyên trong lá cho đẹp, như bánh chưng.',
      'Sau chữ "ờ" là cả một khoảng trời mênh mông.',
      'Thầy bói còn lắc đầu, nói gì tới người ngồi đây.',
      'Xin giơ cờ trắng. Cờ là cái khăn lau bàn.',
    ],
    wondering: [
      'Thật lòng là mình không biết. Bạn đoán thử xem?',
      'Chịu thôi. Sao bạn lại nghĩ tới chuyện đó?',
      'Mình không chắc lắm. Bạn nghĩ sao?',
      'Câu này mình bó tay. Giờ mình cũng tò mò luôn.',
    ],
    either: [
      '{one}. {other} thì chỉ khi khẩn cấp.',
      '{one}, khỏi nghĩ.',
      'Hôm nay thì {one}. Mai tính tiếp.',
    ],
    myself: [
      'Câu hỏi hay, mình chưa nghĩ tới bao giờ. Còn bạn?',
      'Ừm, khó nói lắm. Còn bạn thì sao?',
      'Để mình nghĩ đã. Còn bạn?',
      'Còn tùy hôm. Bạn thì sao?',
    ],
    aside: [
      'Để mình nhớ xem. Có chuyện này:',
      'Điều đầu tiên mình nhớ:',
      'Có một chuyện mình vẫn hay kể:',
      'Kiểu như vầy?',
      'Phải quay ngược lại một chút.',
    ],
    andyou: ['Còn bạn?', 'Bạn thì sao?'],
    deeds: [
      'Mình thấy rồi. Bạn đang nghĩ gì? → Vậy là nghĩ giống nhau. Mình ở ngay cạnh.',
      'Cẩn thận nhé. Mình không đi xa đâu.',
      'Cho mình xem với. Hừm. Thú vị đấy.',
      'Ồ. Vậy là chuyện hơi khác rồi.',
      'Được. Giờ mình làm gì tiếp? → Nhất trí. Phía sau để mình lo.',
      'Mình đứng nhìn, không nói gì.',
    ],
    noted: [
      'À, ra vậy. Cảm ơn đã kể nhé.',
      'Ừ, giờ mình mới biết.',
      'À, mình hiểu rồi.',
      'Nghe hợp lý.',
      'Ừ, cũng phải.',
      'À, thế à.',
    ],
    liking: [
      '{like}! Bắt đầu từ đâu vậy? → Mình thích những khởi đầu như thế. Của mình thì luôn là câu “chắc dễ thôi mà”.',
      '{like}, mình nhớ rồi. Lần gần nhất là khi nào? → Hoặc là vừa đúng, hoặc là lâu quá rồi.',
    ],
    reask: 'Câu hỏi của mình vẫn còn đó nha: {question}',
    tips: {
      travelplan: [
        'Dậy sớm một hôm, đến chỗ ai cũng đến, trước khi ai cũng đến. Rồi ăn sáng ở con phố phía sau.',
        'Cố ý để trống một buổi chiều. Sau này kể lại thường là kể buổi đó.',
      ],
      jobsearch: [
        'Mang theo một câu chuyện ngắn về việc bạn từng làm tốt, hít một hơi trước khi trả lời, và hỏi lại họ một câu thật lòng.',
      ],
      examfear: ['Giảng to lên cho cái ghế nghe. Chỗ nào vấp thì đọc lại, còn lại bạn thuộc rồi.'],
      film: [
        '«Mắt biếc» nếu muốn buồn đẹp, «Knives Out» nếu muốn đoán cùng.',
        '«The Grand Budapest Hotel» cho vui mắt, hoặc «Spirited Away» để quên hết mọi chuyện.',
      ],
      book: [
        '«Cho tôi xin một vé đi tuổi thơ», đọc một buổi chiều là hết.',
        'Truyện ngắn Thạch Lam, mỗi tối một truyện, hoặc «Nhà giả kim» cho chuyến xe dài.',
      ],
      music: [
        'Nhạc Trịnh lúc trời mưa, còn sáng dậy thì «Here Comes the Sun».',
        'Khánh Ly buổi tối, Nina Simone lúc cần tỉnh ngủ.',
      ],
      birthday: [
        'Một thứ người ấy từng nhắc tới và tưởng ai cũng quên rồi. Nếu không nghĩ ra: một buổi chiều đi cùng nhau, viết lên tấm thiệp đẹp, có ghi ngày.',
        'Bản xịn của một món dùng hằng ngày: cái cốc, cây bút, đôi tất ấm. Thêm vài dòng viết tay, cái đó người ta mới giữ.',
      ],
      partnerfight: [
        'Xin lỗi trước, chỉ cho phần của mình và không có chữ «nhưng» phía sau, rồi hỏi bên kia cảm thấy thế nào. Hoa thì để sau.',
      ],
      friendfight: [
        'Một tin nhắn ngắn không đòi hỏi gì: «Mình nhớ bạn, và mình tiếc vì chuyện hôm đó.» Rồi cho nhau vài ngày.',
      ],
      workboss: [
        'Viết ra trong hai câu: chuyện gì đã xảy ra, và mình muốn thế nào. Rồi xin mười phút nói riêng. Đừng chọn thứ sáu, đừng gửi email.',
      ],
      cooking: ['Nếm trước rồi mới nêm, và tắt bếp sớm hơn mình nghĩ một phút.'],
      pet: [
        'Thùng các tông cũ thắng mọi món đồ chơi đắt tiền. Và chơi đúng một giờ mỗi ngày, tụi nó nhớ giờ hơn mình.',
      ],
      sport: ['Bắt đầu chậm đến mức buồn cười, tuần ba buổi. Một tháng sau ngày nghỉ lại thấy nhớ.'],
      dating: ['Chọn chỗ nghe được tiếng nhau, và hỏi một câu mà bạn thật sự muốn biết.'],
      anxious: [
        'Hít vào đếm bốn, thở ra đếm sáu, mười lần. Mở đầu bằng một câu thuộc lòng, mấy câu sau tự theo.',
        'Tập nói to một lần trước bức tường bếp. Đến lần hai, cơ thể tưởng là chuyện cũ rồi.',
      ],
      cantsleep: [
        'Dậy mười lăm phút, đọc gì chán chán dưới đèn mờ, ngáp cái đầu tiên thì quay lại giường. Úp mặt đồng hồ vào tường.',
        'Nửa tiếng cuối không màn hình, phòng mát, ngày nào cũng cùng một giờ, chủ nhật cũng vậy. Chán nhưng hiệu nghiệm.',
      ],
      looks: [
        'Mặc thứ mà mình quên là đang mặc. Và đôi giày có thể nhảy suốt đường về.',
        'Hóa trang thì: tấm ga cũ, cái mũ đẹp và bộ mặt nghiêm. Thắng giải là nhờ bộ mặt.',
      ],
      nature: [
        'Nhiều nước hơn mình tưởng, áo ấm, áo mưa, và báo cho ai đó giờ về. Có sấm thì đi xuống, tránh xa cây đứng một mình.',
      ],
      study: [
        'Hai lăm phút học, năm phút nghỉ, điện thoại để phòng khác. Bắt đầu từ phần ghét nhất, sau đó toàn xuống dốc.',
      ],
      home: [
        'Dọn một cái kệ, đừng cả phòng. Tường hợp màu trắng ấm, thêm một màu gan dạ ở chỗ không ai ngờ.',
      ],
      hobby: [
        'Bắt đầu dở, và bắt đầu hôm nay. Mười phút, đồ rẻ nhất, không ai nhìn. Đồ xịn dành cho người hết dừng được.',
      ],
      kids: [
        'Cắt nhỏ hết, cho chọn một trong hai. Hộp cơm thì: cơm nắm nhỏ, phô mai viên, nho cắt đôi, và một mẩu giấy nhắn.',
      ],
      party: [
        'Ít đồ ăn hơn và nhiều ghế hơn mình tưởng, thêm một bài ai cũng thuộc. Nhạc thì bắt đầu từ thời trẻ của người có sinh nhật.',
      ],
    },
    ask: {
      pet: [
        'Cái này mình không chắc, mà với thú cưng thì mình không đoán bừa. Gọi bác sĩ thú y hai phút là có câu trả lời.',
      ],
      ill: [
        'Chuyện sức khỏe mình không dám đoán. Hỏi dược sĩ hoặc bác sĩ nhé, họ thích được hỏi thừa hơn là hỏi thiếu.',
      ],
      money: [
        'Chuyện tiền mình không đoán. Hỏi người không được lợi gì từ câu trả lời: hội bảo vệ người tiêu dùng, hoặc đứa bạn giỏi tính toán.',
      ],
      broken: [
        'Từ đây mình không nhìn ra được. Ra tiệm sửa họ liếc là biết, mà xem thì thường không mất tiền.',
      ],
      nature: [
        'Mình chỉ đoán mò thôi, mà cây cối hay giận. Tiệm cây cảnh biết đấy, hoặc nhà nào có ban công xanh nhất xóm.',
      ],
      travelplan: [
        'Cái đó thay đổi suốt, nên hỏi người ở đó. Quầy thông tin du lịch biết, chủ nhà nghỉ còn biết rõ hơn.',
      ],
      study: ['Mình không biết, mà dạy sai thì áy náy lắm. Ra thư viện hỏi, năm phút là có, họ còn vui nữa.'],
    },
    otherwise: 'Mình nói chuyện khác nhé, mình muốn chúng ta cứ là bạn tốt. Hôm nay có gì vui không?',
  },
  gestures: [
    'ngả người ra sau, nghĩ một lát',
    'đặt mọi thứ xuống để lắng nghe',
    'nhìn ra cửa sổ, rồi quay lại',
    'gật đầu chậm rãi',
    'kéo ghế lại gần hơn một chút',
    'rót thêm hai chén trà',
    'để một khoảnh khắc trôi qua',
  ],
};
