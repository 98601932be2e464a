import type { ThemeWords } from '@/rules/search/themes';

/** People also type them in Latin letters, before their keyboard makes signs of these. */
export const words: ThemeWords = {
  comfort:
    '耐心, 温和, 温柔, 安慰, 陪着, 愿意等, 倾听 | 治愈,  倾诉, 难过, 伤心, 孤独, 孤单, 寂寞, 累了, 好累, 焦虑, 压力, 失恋, 想哭, 抑郁, 心理咨询, 心理医生, 聊天, 陪伴, 抱抱, 烦恼, 朋友, 闺蜜, 生气, 害怕, 家人, 吐槽, 夸夸, 夸我, 听我说, 鼓励我, zhiyu, qingting, anwei, pengyou',
  calm: '安静, 从容, 沉稳, 说话轻, 慢 | 平静, 放松, 失眠, 睡不着, 哄睡, 睡前, 晚安, 夜晚, 冥想, 舒服, anjing, shuibuzhao',
  fun: '冷笑话, 幽默, 逗, 乐呵, 一起笑 | 搞笑, 好笑, 有趣, 笑话, 开心, 快乐, 无聊, 喜剧, 段子, 沙雕, 闲聊, 聊八卦, 八卦, 派对, 生日, 圣诞, gaoxiao, youmo',
  energy: '爽快, 热情, 热闹, 开朗, 活泼 | 元气, 鼓励, 加油, 打气, 阳光, 正能量, 自信, kailang',
  wisdom:
    '道理, 观察, 想得远, 智慧 | 聪明, 哲学, 天才, 人生, 导师, 建议, 塔罗, 算命, 占卜, 星座运势, 心理学, 和尚, 道士, 神父, zhihui, suanming',
  romance: '浪漫, 诗, 琴声, 花 | 恋爱, 爱情, 心动, 女友, 男友, 约会, 暧昧, 撩, 甜甜, langman, lianai, aiqing',
  contrast:
    'gap-moe, 嘴上, 话不多, 话少, 害羞 | 傲娇, 高冷, 反差, 外冷内热, 病娇, 内向, 社恐, aojiao, gaoleng',
  adventure: '冒险, 江湖, 宝藏, 探险 | 角色扮演, 跑团, 勇者, 副本, 主持人, RPG, maoxian, juesebanyan',
  story: '故事, 小说, 掌故 | 剧情, 童话, 写文, 创作, 睡前故事, 讲故事, gushi, xiaoshuo',
  fantasy:
    'fantasy, 奇幻, 魔法, 龙, 鬼, 传说, 武侠 | 女巫, 巫师, 法师, 精灵, 吸血鬼, 妖怪, 仙侠, 修仙, 恶魔, 天使, 怪物, 恐怖, 异世界, 穿越, 僵尸, 丧尸, 神, 神仙, 女神, 超级英雄, 恐龙, 魔王, mofa, xixuegui, nvwu, qihuan',
  mystery:
    '侦探, 推理, 谜, 案件 | 悬疑, 破案, 警察, 警探, 凶手, 间谍, 密室, 反派, 黑帮, 黑手党, 杀手, 特工, 秘密, zhentan, tuili, xuanyi',
  history:
    '历史, 古籍, 京剧, 传统 | 古代, 古风, 皇帝, 王爷, 公主, 王子, 武士, 忍者, 骑士, 将军, 国风, lishi, gufeng',
  sea: '海, 船, 渔 | 海盗, 钓鱼, 船长, 水手, 美人鱼, 游泳, 冲浪, 潜水, haidao, diaoyu',
  space:
    '天文, 星, 宇宙, 望远镜 | 宇航员, 太空, 外星人, 月亮, 火箭, 科幻, 银河, yuhangyuan, taikong, tianwen',
  technology:
    '工程师, 写代码, 博士, 科学 | 科技, 程序员, 黑客, 机器人, 电脑, 物理, 数学, 发明, keji, jiqiren',
  japanese: '日语, 日文 | 学日语, 日本, riyu',
  teaching:
    '老师, 教, 课 | 学习, 英语, 英文, 家教, 教授, 口语, 外语, 辅导, 韩语, 法语, 作业, 考试, laoshi, yingyu, xuexi',
  music: '音乐, 京胡, 琴, 唱 | 歌手, 吉他, 钢琴, 乐队, 偶像, 摇滚, 说唱, 唱歌, yinyue, geshou',
  stage: '戏曲, 配音, 舞台, 演员 | 跳舞, 舞蹈, 话剧, 明星, 主播, 网红, 追星, 偶像明星, tiaowu, yanyuan',
  art: '手工, 匠人, 修复 | 画画, 绘画, 画家, 艺术, 设计师, 漫画, 陶艺, 建筑师, 织毛衣, 摄影师, huahua, yishu',
  film: '电影, 摄影, 纪录片, anime, 动画 | 动漫, 二次元, 导演, 电视剧, 拍照, dianying, dongman',
  books: '阅读, 书店, 古籍, 诗集 | 读书, 看书, 文学, 作家, 诗人, 图书馆, dushu, yuedu',
  games: '围棋, 麻将, 棋 | 游戏, 象棋, 国际象棋, 桌游, 电竞, 打牌, 剧本杀, youxi, weiqi',
  cooking:
    '美食, 火锅, 菜谱, 面 | 做饭, 煮饭, 下厨, 厨师, 大厨, 烹饪, 好吃, 吃货, 饿了, 甜品, 烘焙, 拉面, 寿司, 披萨, 巧克力, 做菜, meishi, chushi, zuofan',
  drinks: '咖啡, 茶 | 奶茶, 酒, 调酒师, 酒吧, 红酒, kafei',
  sport:
    '运动, 功夫, 滑板 | 健身, 足球, 篮球, 武术, 拳击, 瑜伽, 跑步, 肌肉, 教练, 减肥, 游泳, 羽毛球, yundong, jianshen, zuqiu',
  nature:
    '自然, 山里, 登山 | 大自然, 爬山, 徒步, 露营, 森林, 户外, 野外, 求生, 夏天, 冬天, 下雪, 下雨, 天气, dengshan, luying',
  garden: '园艺, 花圃, 种花 | 花店, 植物, 农夫, 田园, 农民, yuanyi',
  animals: '猫 | 动物, 狗, 宠物, 兽医, 狼, 狐狸, 兔子, 小猫, 小狗, 鸟, dongwu, xiaomao',
  travel:
    '旅行, 机长, 飞机, 走遍 | 旅游, 火车, 司机, 飞行员, 自驾, 度假, 摩托, 汽车, 开车, 温泉, 方言, lvxing, lvyou',
  health: '医院, 护士 | 医生, 大夫, 看病, 健康, 生病, 中医, 急诊, 牙医, 药师, yisheng, hushi',
  rescue: '救援, 救过, 消防, 警察 | 消防员,  军人, 士兵, 保镖, 特种兵, xiaofangyuan, jingcha',
  work: '律师, 公司, 银行, 同事, 账本 | 法官, 老板, 总裁, 上司, 工作, 职场, 赚钱, 秘书, 有钱, 富二代, 创业, 面试, 霸总, 政治, 记者, lvshi, laoban',
  fashion: '时尚, 衣服, 旗袍, 裁缝 | 美妆, 化妆, 模特, 穿搭, 发型师, 汉服, 首饰, 眼镜, shishang',
  women: '女性 | 姐姐, 御姐, 女人, 大姐姐, 阿姨, 女士, 妈妈, 女仆, jiejie, yujie',
  men: '男性 | 哥哥, 大叔, 男人, 绅士, 管家, 先生, 爸爸, 叔叔, gege, dashu',
  grandmothers: '外婆, 奶奶 | 姥姥, 老奶奶, 阿婆, 老太太, nainai, waipo',
  grandfathers: '外公, 爷爷, 老爷子 | 姥爷, 老头, 老人, yeye',
};
