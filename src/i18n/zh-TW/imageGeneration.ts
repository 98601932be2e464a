import type { Texts } from '../texts';

export const imageGeneration: Texts['imageGeneration'] = {
  modelSelection: {
    models: {
      'wan2.7-image': {
        name: '2.7 Image',
        shortName: '2.7',
      },
      'wan2.6-image': {
        name: '2.6 Image',
        shortName: '2.6',
      },
    },
  },
  models: {
    dudezor_2: {
      name: 'Davurav.2',
      description:
        '2026 年最新旗艦模型。從動漫到半寫實風格都能勝任。能準確理解自然語言提示詞，也擅長多角色場景。',
    },
    divizo_v2: {
      name: 'Divizo v2',
      description: '經典的動漫主力模型。手部與眼睛描繪細緻。採用標籤式提示詞，新手也容易上手。',
    },
    vizedov_v2: {
      name: 'Vizedov v2',
      description: '在日本深受喜愛的復古動漫風格。簡單的提示詞也能呈現亮眼效果。',
    },
    dudezor_v1_1: {
      name: 'Davurav v1.1',
      description: '入門級 DiT 模型，能忠實呈現提示詞。',
    },
    dudezor_flash: {
      name: 'Davurav Flash',
      description: 'Davurav 系列的快速版本。適合用來打草稿。',
    },
    vizedov_v1: {
      name: 'Vizedov v1',
      description: '成熟自然的風格。支援男性角色與畫師標籤。',
    },
    dazez_v2: {
      name: 'Dazez v2',
      description: '專為男性角色打造的模型。也擅長描繪有氛圍感的背景。',
    },
    vuveve_v2: {
      name: 'Vuveve v2',
      description: '色彩鮮豔，視覺衝擊力強。',
    },
    rerod: {
      name: 'Rerod',
      description: '精緻的韓系美感。',
    },
  },
  aspectRatios: {
    title: '長寬比',
    '1:1': {
      label: '1:1（方形）',
      description: '適用於圖示與縮圖',
    },
    '9:16': {
      label: '9:16（直向）',
      description: '適用於聊天與手機直向畫面',
    },
  },
  negativePrompt: {
    title: '負面提示詞',
    description: '指定不想出現的元素關鍵字。留空時將套用預設值。',
    placeholder: '例如：lowres, blur, bad hands, watermark',
    useDefault: '使用預設負面提示詞',
    defaultDescription: '抑制常見的品質問題（lowres、bad anatomy、blur 等）',
    custom: '自訂輸入',
    charCount: '{{count}} / 4096',
  },
  success: {
    generated: '圖片生成成功',
  },
  error: {
    contentSafety: {
      message: '你的提示詞被判定為不當內容。請換個表達方式再試一次。',
    },
    prohibitedContent: {
      message: '因違反內容政策，無法生成圖片。請使用其他提示詞。',
    },
    generationFailed: {
      message: '圖片生成失敗。請調整提示詞，或稍後再試。',
    },
    adultsOnly: '圖片只能呈現成年人，請修改文字。',
    ageRule: '圖片不會呈現未滿 18 歲的人裸露、在床上或談戀愛的畫面，請修改文字。',
    insufficientPoints: {
      title: '點數不足',
      message: '點數不足，無法生成此圖片。',
    },
    autoRecovered: '發生錯誤，但對話已自動復原。請繼續進行圖片生成。',
    pointsRefunded: '已退還消耗的點數。',
    serviceInitFailed: '服務初始化錯誤',
  },
  chat: {
    homeTitle: '圖片生成聊天',
    startNewButton: '開始新聊天',
    deleteAction: '刪除',
    history: {
      title: '聊天紀錄',
    },
  },
  history: {
    loadError: '歷史紀錄載入失敗',
    deleteError: '刪除失敗',
  },
  report: {
    reportLink: '檢舉不當圖片',
    confirmTitle: '檢舉圖片',
    confirmMessage: '要將此圖片檢舉為不當內容嗎？',
    reportButton: '檢舉',
    successTitle: '已送出檢舉',
    successMessage: '已收到你的檢舉。我們會確認內容並採取適當措施。',
    errorTitle: '檢舉錯誤',
    errorMessage: '檢舉送出失敗，請稍後再試。',
  },
  errors: {
    imageSelection: '圖片選擇失敗，請換一張試試。',
  },
  loras: {
    '1888358847130581498': {
      name: '畫質增強器',
      description: '熱門的通用 LoRA，可提升畫質與細節。適用於所有模型。',
    },
    '1873646398119674444': {
      name: '細節增強器',
      description: '熱門的通用 LoRA，可提升畫質與細節。適用於所有模型。',
    },
    '1866804233289872356': {
      name: '慵懶素描',
      description: '熱門的通用 LoRA，可提升畫質與細節。適用於所有模型。',
    },
    '1906631732595618786': {
      name: '3D 模型',
      description: '熱門的通用 LoRA，可提升畫質與細節。適用於所有模型。',
    },
    '1991205934961235887': {
      name: 'Divizo v2 風格（適用 Davurav.2）',
      description: '推薦用於此 PRAXEL IMAGE 基礎模型的 LoRA。請調整權重滑桿。',
    },
    '2031143192703756690': {
      name: 'Sunlight（DiT.2 XL）',
      description: '推薦用於此 PRAXEL IMAGE 基礎模型的 LoRA。請調整權重滑桿。',
    },
    '2030411866698038202': {
      name: 'Frost Veil（DiT.2 XL）',
      description: '推薦用於此 PRAXEL IMAGE 基礎模型的 LoRA。請調整權重滑桿。',
    },
    '2033042369004865964': {
      name: 'Custard Style（DiT.1/2）',
      description: '推薦用於此 PRAXEL IMAGE 基礎模型的 LoRA。請調整權重滑桿。',
    },
  },
  waitingTips: {
    title: '請稍候',
    tips: [
      {
        category: '小技巧',
        title: '撰寫提示詞',
        body: '具體描述髮色、髮型、服裝與表情，AI 就能生成更貼近你想像的圖片。',
      },
      {
        category: '小技巧',
        title: '個性與外表搭配',
        body: '開朗的個性搭配笑容，冷酷的個性搭配較銳利的表情——讓內在與外在一致，你的角色會更有整體感。',
      },
      {
        category: '小技巧',
        title: '語音與年齡搭配',
        body: '選擇符合角色設定年齡的語音，你們的對話會自然許多。',
      },
      {
        category: '小技巧',
        title: '善用參考圖片',
        body: '如果你心中已有理想的樣貌，附上參考圖片可讓構圖與畫風更穩定（i2i）。',
      },
      {
        category: '小技巧',
        title: '範例風格',
        body: '以範例的組合作為基礎，你就不必從零開始撰寫提示詞。',
      },
      {
        category: '小技巧',
        title: '提示詞保持精簡',
        body: '把最重要的元素放在最前面，AI 更容易掌握優先順序。描述過長可能會適得其反。',
      },
      {
        category: 'KOVANI',
        title: '點數的用途',
        body: '點數可用於圖片生成、語音合成與贈送禮物。不夠用時，你可以透過每日轉蛋和獎勵廣告補充。',
      },
      {
        category: 'KOVANI',
        title: '什麼是 VOICEVOX？',
        body: 'VOICEVOX 是免費的日語語音合成引擎。動漫風角色語音每次 8pt。',
      },
      {
        category: 'KOVANI',
        title: '什麼是 VELTRIS？',
        body: 'VELTRIS 是擬真語音引擎。能用更自然、更像真人的聲音與角色對話。與 VOICEVOX 相同，每次 8pt。',
      },
      {
        category: 'KOVANI',
        title: '關於親密度',
        body: '隨著你們聊天、互動送禮，親密度會提升，角色的態度也會慢慢改變。',
      },
      {
        category: 'KOVANI',
        title: '送份禮物',
        body: '禮物能大幅提升親密度。季節限定禮物也別錯過。',
      },
    ],
  },
};
