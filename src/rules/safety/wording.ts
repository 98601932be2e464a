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
    '內内 襯衬 釦扣 絲丝 襪袜 觸触 膚肤 擁拥 摟搂 慾欲 誘诱 豐丰 嫵妩 僅仅 濕湿 鐘钟 鈕钮 圖图 瑪玛',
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
