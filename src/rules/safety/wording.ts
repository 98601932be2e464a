/** How free text of any of the twelve languages is read for the signs that the age rule looks for. */

const pairs = (list: string): Record<string, string> =>
  Object.fromEntries(list.split(' ').map((pair) => [...pair]));

/** Cyrillic and Greek letters that pass for Latin ones, each with the letter it passes for. */
const LOOKALIKES = pairs('аa вb еe нh іi јj кk мm оo рp сc тt уy хx ѕs һh ԁd αa εe ιi κk νv οo ρp τt υu χx');

/** Traditional Chinese characters, each with its simplified form. */
const SIMPLIFIED = pairs(
  '學学 剛刚 聽听 雙双 認认 現现 為为 歲岁 國国 級级 兒儿 齡龄 齒齿 滿满 沒没 還还 證证 護护 個个 兩两 師师 醫医 員员 長长 園园 臉脸 顏颜 嬰婴 蘿萝 養养 幫帮 導导 練练 讀读 ' +
    '唸念 職职 體体 聲声 識识 舊旧 畢毕 業业 來来 幾几 時时 後后 從从 歡欢 愛爱 車车 機机 書书 寫写 隊队 準准 備备 測测 會会 親亲 媽妈 爺爷 孫孙 給给 們们 當当 開开 發发 歷历 ' +
    '華华 週周 虛虚 獨独 撫抚 輔辅 訓训 離离 資资 於于 參参 懷怀 憶忆 過过 對对 戀恋 鄰邻 軍军 鋼钢 彈弹 約约 說说 誰谁 門门 紀纪 腦脑 錄录 選选 題题 轉转 較较 關关 係系 庫库 ' +
    '戰战 裡里 緒绪 寶宝 貝贝 壞坏 頭头 髮发 術术 實实 視视 聯联 總总 ' +
    '東东 醜丑 麼么 義义 烏乌 買买 褻亵 倉仓 價价 傷伤 黨党 減减 劃划 劇剧 動动 勁劲 務务 厭厌 臺台 嚇吓 鹹咸 圍围 堅坚 誇夸 姦奸 寧宁 尋寻 盡尽 帶带 帥帅 應应 棄弃 ' +
    '張张 強强 驚惊 懲惩 慘惨 願愿 撲扑 掃扫 揚扬 擔担 擇择 掛挂 換换 搖摇 撐撑 數数 斷断 無无 顯显 殺杀 權权 條条 極极 槍枪 欄栏 樣样 橋桥 檢检 樓楼 殘残 氣气 潰溃 ' +
    '滅灭 燈灯 點点 煩烦 燒烧 燙烫 熱热 牽牵 貓猫 畫画 癢痒 蓋盖 睜睁 禮礼 種种 筆笔 緊紧 經经 綁绑 結结 絡络 絕绝 統统 繼继 續续 繩绳 縊缢 網网 罰罚 罷罢 羨羡 脅胁 ' +
    '脈脉 腳脚 脫脱 膩腻 節节 藥药 褲裤 見见 覺觉 討讨 讓让 記记 講讲 許许 論论 訣诀 訴诉 詞词 試试 話话 該该 誤误 課课 談谈 負负 財财 貴贵 贅赘 趕赶 蹤踪 軌轨 輪轮 ' +
    '軟软 輕轻 邊边 這这 進进 遠远 遺遗 針针 鐵铁 鎖锁 鐧锏 錯错 問问 間间 悶闷 鬧闹 閨闺 聞闻 陽阳 險险 隨随 難难 靜静 頂顶 預预 顆颗 飯饭 餓饿 馬马 罵骂 騙骗 騷骚 ' +
    '魚鱼 鳥鸟 雞鸡 鵝鹅 鵡鹉 鸚鹦 黃黄 農农 變变 著着 壓压 夠够 與与 頓顿 毀毁 屍尸 淚泪 瘋疯 嘆叹 煙烟 禍祸 勸劝 喪丧 憂忧 憤愤 慮虑 疊叠 塊块 處处 歸归 獎奖 遲迟 ' +
    '麵面 飲饮 鬆松 隱隐 辦办 礙碍 產产 ' +
    '內内 襯衬 釦扣 絲丝 襪袜 觸触 膚肤 擁拥 摟搂 慾欲 誘诱 豐丰 嫵妩 僅仅 濕湿 鐘钟 鈕钮 圖图 瑪玛 ' +
    '嗎吗 電电 別别 報报 連连 隻只 請请 謝谢 場场 錢钱 紙纸 乾干 紅红 終终 單单 樂乐 貼贴 線线 夢梦 傳传 闆板 風风 團团 號号 湯汤 裝装 牆墙 訊讯 廁厕 戶户 決决 丟丢 戲戏 費费 鍋锅 輩辈 ' +
    '腫肿 賣卖 幹干 計计 組组 運运 櫃柜 嚨咙 診诊 遊游 搶抢 帳帐 暈晕 廳厅 刪删 淨净 輸输 臟脏 飽饱 飛飞 託托 鏡镜 菸烟 順顺 兇凶 爛烂 碼码 龍龙 萬万 夾夹 沖冲 領领 噴喷 責责 擺摆 嬤嬷 ' +
    '樹树 衛卫 顧顾 閃闪 語语 騎骑 議议 亂乱 館馆 餅饼 營营 簽签 響响 靈灵 曬晒 溫温 廢废 稱称 環环 凍冻 驗验 讚赞 舉举 盤盘 囉啰 鑰钥 閉闭 爐炉 麗丽 聖圣 衝冲 鈴铃 賽赛 婦妇 規规 細细 ' +
    '頁页 劑剂 勢势 習习 適适 島岛 灣湾 薩萨 滷卤 訂订 縫缝 貨货 餃饺 飄飘 痠酸 檔档 陣阵 補补 復复 摺折 設设 債债 圓圆 漿浆 鄉乡 醬酱 藍蓝 惡恶 鳳凤 鬱郁 確确 屜屉 餵喂 攏拢 擠挤 捨舍 ' +
    '龜龟 綠绿 獄狱 蝦虾 蘭兰 攤摊 颱台 霧雾 調调 錶表 敗败 將将 攝摄 墊垫 銀银 壽寿 豬猪 擊击 遷迁 厲厉 蠟蜡 燭烛 膠胶 慣惯 傘伞 紹绍 辭辞 層层 誕诞 腸肠 簾帘 績绩 監监 購购 贏赢 壺壶 ' +
    '額额 項项 鴨鸭 繳缴 漲涨 廟庙 藝艺 螢萤 簡简 膽胆 廚厨 妝妆 階阶 釋释 潛潜 劍剑 獸兽 釣钓 睏困 窩窝 勞劳 諒谅 薦荐 類类 鍾钟 專专 鍊炼 謊谎 評评 猶犹 謎谜 彎弯 磚砖 蠅蝇 遙遥 佇伫 ' +
    '廣广 魷鱿 廠厂 駕驾 區区 侶侣 紗纱 匯汇 鍵键 狀状 則则 載载 蔔卜 瀏浏 鹽盐 陳陈 歐欧 蓮莲 儲储 惱恼 貢贡 繞绕 鮮鲜 曆历 儀仪 囑嘱 殯殡 涼凉 攔拦 繃绷 撿捡 摳抠 紮扎 賠赔 蘋苹 瀉泻 ' +
    '滾滚 脹胀 拚拼 灑洒 療疗 齣出 鬥斗 敵敌 籃篮 擾扰 違违 寢寝 虧亏 屬属 賺赚 寵宠 輯辑 漬渍 嚕噜 爾尔 喬乔 編编 閒闲 蒼苍 癱瘫 緣缘 賭赌 憑凭 尷尴 鑽钻 貸贷 織织 興兴 翹翘 懶懒 奧奥 ' +
    '誠诚 獻献 積积 慶庆 籬篱 飼饲 髒脏 皺皱 紋纹 際际 譜谱 橫横 亞亚 韓韩 鎮镇 稅税 維维 櫻樱 麥麦 蟲虫 異异 詐诈 雜杂 達达 懸悬 勝胜 搵揾 謬谬 齊齐 聰聪 澆浇 勳勋 鋪铺 諮咨 態态 複复 ' +
    '縮缩 蝟猬 噁恶 潑泼 矯矫 嚴严 擋挡 殼壳 標标 質质 潔洁 鋸锯 筍笋 釘钉 腎肾 癲癫 併并 蔥葱 塗涂 爭争 揮挥 紓纾 繭茧 穩稳 湊凑 鴿鸽 漸渐 槓杠 燉炖 癒愈 喚唤 賢贤 賴赖 頒颁 傾倾 黴霉 ' +
    '閏闰 溝沟 純纯 誼谊 諧谐 闖闯 佔占 嗆呛 眾众 奮奋 饞馋 啞哑 譯译 屆届 碩硕 執执 盪荡 錫锡 辮辫 籌筹 賓宾 漢汉 籠笼 損损 緝缉 壘垒 棟栋 鰻鳗 檸柠 雲云 轟轰 嶼屿 楓枫 葉叶 曉晓 鄧邓 ' +
    '饒饶 闔阖 郵邮 鷺鹭 鉤钩 偉伟 徑径 賞赏 築筑 轆辘 餘余 盜盗 辯辩 賀贺 倫伦 蟬蝉 綽绰 鯊鲨 龔龚 鶯莺 嬸婶 搗捣 況况 嘩哗 諗谂 贊赞 喎㖞 噓嘘 詳详 鋒锋 誌志 憐怜 贈赠 擲掷 攢攒 榮荣 ' +
    '側侧 卻却 繫系 滲渗 協协 莊庄 髖髋 緬缅 枴拐 鎚锤 墮堕 鏟铲 遞递 蝕蚀 嘔呕 鉀钾 勵励 麩麸 跡迹 採采 礦矿 鏽锈 絞绞 釀酿 癇痫 蠍蝎 撈捞 償偿 鱗鳞 箏筝 糾纠 紛纷 竅窍 鯨鲸 啟启 輾辗 ' +
    '蜆蚬 蠶蚕 齋斋 陰阴 賜赐 墜坠 頰颊 駐驻 臨临 斃毙 濃浓 覽览 灘滩 髏髅 塵尘 桿杆 籤签 恆恒 鏈链 殭僵 薑姜 槤梿 剎刹 審审 犧牺 範范 遶绕 銷销 蹺跷 毆殴 盃杯 飆飙 祕秘 棗枣 靚靓 閣阁 ' +
    '澱淀 鹼碱 獵猎 檳槟 捲卷 軸轴 瘡疮',
);

/** Letters that are often written for one another, in Arabic and in Chinese. */
export const unify = (text: string) =>
  text
    .replace(/[أإآ]/g, 'ا')
    .replace(/ة/g, 'ه')
    .replace(/ى/g, 'ي')
    .replace(/[一-鿿]/g, (sign) => SIMPLIFIED[sign] ?? sign);

/** Digits of other scripts stand in blocks that begin at 0, the Indic ones at 6. */
function toDigit(sign: string) {
  const code = sign.codePointAt(0)!;
  return String((code >= 0x900 && code < 0xe00 ? code - 6 : code) % 16);
}

const plain = (text: string) =>
  unify(text.normalize('NFKC').toLowerCase())
    .replace(/[\p{Cf}\p{Mn}\p{Me}\u0640]/gu, '') // invisible signs, and Arabic vowels and stretches
    .replace(/[^\P{Nd}\d]/gu, toDigit)
    .replace(/[\u0370-\u052f]/g, (letter) => LOOKALIKES[letter] ?? letter)
    .replace(/[’`]/g, "'")
    .replace(/_|(?<=[\p{L}\d])\.(?=\p{L})/gu, ' ');

/** The text in its plain form, and what it says across lines, with letters apart or digits for letters. */
export function readingsOf(text: string): string[] {
  const read = plain(text);
  const joined = read.replace(
    /(?<![\p{L}\d'])(?:\d[ .*-]+\d|\p{L}(?:[ .*-]+[\p{L}\d](?![\p{L}\d'])){2,})(?![\p{L}\d'])/gu,
    (letters) => letters.replace(/[ .*-]+/g, ''),
  );
  const spelled = read.replace(/(?<=[a-z])\d+(?=[a-z])/g, (digits) =>
    digits.replace(/\d/g, (digit) => 'oizeasgtbg'[Number(digit)]!),
  );
  return [...new Set([read, read.replace(/\s+/g, ' '), joined, spelled])];
}

/** Many write without accents. "ñ" stays: "niña" must not become "Nina". */
function withoutAccent(letter: string): string {
  const base = letter === 'đ' ? 'd' : letter.normalize('NFD')[0]!;
  return /[äöü]/.test(letter) ? `(?:${letter}|${base}e?)` : `[${letter}${base}]`;
}

/** A pattern for texts in their plain form. A letter in brackets keeps its accent: no college is a "collège". */
export const patternOf = (pattern: string, flags = ''): RegExp =>
  new RegExp(
    unify(pattern).replace(/\[[^\]]*\]|[à-ðò-ÿā-ɏḀ-ỹ]/g, (part) => (part[1] ? part : withoutAccent(part))),
    `mu${flags}`,
  );

export const anyOf = (patterns: string[]) => `(?:${patterns.join('|')})`;

export const wholeWord = (words: string[]) => `(?<!\\p{L})${anyOf(words)}(?!\\p{L})`;
