import type { SetUpDefaults } from '@/rules/rpg/setUp';

/** How an AI is asked for the beginning of an adventure and for its goals. */
export interface SetUpTexts {
  elements: {
    ask: (genre: string, description: string) => string;
    direction: string;
    character: { heading: string; name: string; personality: string; occupation: string; closing: string };
    requirements: string;
    genre: string;
    format: string;
  };
  goals: {
    ask: string;
    story: string;
    genre: string;
    name: string;
    personality: string;
    occupation: string;
    requirements: string;
  };
  defaults: SetUpDefaults;
}

const texts: Record<'ja' | 'en' | 'fr' | 'pt', SetUpTexts> = {
  ja: {
    elements: {
      ask: (genre, description) =>
        `RPGゲームの初期設定を生成してください。ジャンル: ${genre}（${description}）`,
      direction: 'カスタム方向性: ',
      character: {
        heading: '【キャラクター設定】',
        name: '- 名前: ',
        personality: '- 性格: ',
        occupation: '- 職業: ',
        closing: '重要: このキャラクターに合い、職業と性格が反映された物語・場所・アイテムを考えてください。',
      },
      requirements: `【生成要件】
1. 初期アイテムを3〜5個。ジャンルとキャラクターに合うもの。それぞれ id（重複しないもの。例: "item_1"）、name（日本語）、quantity（通常は1）、type（"consumable"、"equipment"、"key" のいずれか）を持つこと
2. キャラクターの職業と性格に合う開始場所。name（日本語）と、冒険の雰囲気を伝える50〜100文字の description を持つこと
3. キャラクターの背景を踏まえ、プレイヤーを引き込む100〜200文字の短い導入ストーリー（initialStory）`,
      genre: '【ジャンル固有の指示】',
      format: `【出力形式】
値だけを入れたJSONで出力してください。ラベルや説明は不要です。キーは items、location、initialStory です。`,
    },
    goals: {
      ask: '以下のストーリー設定に基づいて、プレイヤーの目標を生成してください。',
      story: '## ストーリー設定',
      genre: '## ジャンル: ',
      name: '## キャラクター名: ',
      personality: '## キャラクター性格: ',
      occupation: '## キャラクター職業: ',
      requirements: `## 生成要件
1. メイン目標（mainGoal）を1つ。物語の最終目的であること
2. サブ目標（subGoals）を2〜3個。メイン目標に近づくための段階であること
3. 各目標は id（"goal_main"、"goal_sub_1" などの形式）、title（簡潔に）、description（具体的に）、type（"main" または "sub"）、status（初期値 "pending"）、progress（初期値 0）を持つこと`,
    },
    defaults: {
      location: { name: '冒険の始まり', description: 'あなたの冒険が始まる場所です。' },
      story: 'あなたの冒険が始まります。',
      mainGoal: 'ストーリーを完結させる',
      subGoal: 'サブ目標',
    },
  },
  en: {
    elements: {
      ask: (genre, description) => `Generate initial RPG game settings. Genre: ${genre} (${description})`,
      direction: 'Custom Direction: ',
      character: {
        heading: '【Character Settings】',
        name: '- Name: ',
        personality: '- Personality: ',
        occupation: '- Occupation: ',
        closing:
          'IMPORTANT: Create a story, a place and items that suit this character and reflect their occupation and personality.',
      },
      requirements: `【Generation Requirements】
1. 3-5 initial items that fit the genre and the character, each with id (a unique one, such as "item_1"), name (in English), quantity (usually 1) and type ("consumable", "equipment" or "key")
2. A starting place that fits the character's occupation and personality, with name (in English) and a description of 50-100 characters that sets an adventurous mood
3. initialStory: a short opening story of 100-200 characters that draws the player in and considers the character's background`,
      genre: '【Genre-Specific Instructions】',
      format: `【Output Format】
Answer in JSON with plain values only, without labels or explanations. The keys are items, location and initialStory.`,
    },
    goals: {
      ask: 'Generate goals for the player, based on the story setting below.',
      story: '## Story Setting',
      genre: '## Genre: ',
      name: '## Character Name: ',
      personality: '## Character Personality: ',
      occupation: '## Character Occupation: ',
      requirements: `## Requirements
1. mainGoal: one main goal, the final objective of the story
2. subGoals: 2-3 sub goals, steps toward the main goal
3. Each goal has id (in the form "goal_main", "goal_sub_1" and so on), title (concise), description (detailed), type ("main" or "sub"), status (at first "pending") and progress (at first 0)`,
    },
    defaults: {
      location: { name: 'Adventure Start', description: 'The place where your adventure begins.' },
      story: 'Your adventure begins.',
      mainGoal: 'Complete the story',
      subGoal: 'Sub Goal',
    },
  },
  fr: {
    elements: {
      ask: (genre, description) =>
        `Générez les paramètres initiaux du jeu RPG. Genre: ${genre} (${description})`,
      direction: 'Direction personnalisée: ',
      character: {
        heading: '【Paramètres du personnage】',
        name: '- Nom: ',
        personality: '- Personnalité: ',
        occupation: '- Profession: ',
        closing:
          'IMPORTANT: Imaginez une histoire, un lieu et des objets qui conviennent à ce personnage et reflètent sa profession et sa personnalité.',
      },
      requirements: `【Exigences de génération】
1. 3 à 5 objets initiaux adaptés au genre et au personnage, chacun avec id (unique, par exemple "item_1"), name (en français), quantity (en général 1) et type ("consumable", "equipment" ou "key")
2. Un lieu de départ adapté à la profession et à la personnalité du personnage, avec name (en français) et une description de 50 à 100 caractères qui donne envie d'aventure
3. initialStory: une courte histoire d'ouverture de 100 à 200 caractères qui captive le joueur et tient compte du passé du personnage`,
      genre: '【Instructions spécifiques au genre】',
      format: `【Format de sortie】
Répondez en JSON avec de simples valeurs, sans étiquettes ni explications. Les clés sont items, location et initialStory.`,
    },
    goals: {
      ask: "Générez des objectifs pour le joueur à partir de l'histoire ci-dessous.",
      story: "## Paramètre de l'histoire",
      genre: '## Genre: ',
      name: '## Nom du personnage: ',
      personality: '## Personnalité du personnage: ',
      occupation: '## Profession du personnage: ',
      requirements: `## Exigences
1. mainGoal: un objectif principal, le but final de l'histoire
2. subGoals: 2 ou 3 sous-objectifs, des étapes vers l'objectif principal
3. Chaque objectif a id (sous la forme "goal_main", "goal_sub_1", etc.), title (concis), description (détaillée), type ("main" ou "sub"), status (au départ "pending") et progress (au départ 0)`,
    },
    defaults: {
      location: { name: "Début de l'aventure", description: "L'endroit où votre aventure commence." },
      story: 'Votre aventure commence.',
      mainGoal: "Terminer l'histoire",
      subGoal: 'Sous-objectif',
    },
  },
  pt: {
    elements: {
      ask: (genre, description) =>
        `Gere as configurações iniciais do jogo RPG. Gênero: ${genre} (${description})`,
      direction: 'Direção personalizada: ',
      character: {
        heading: '【Configurações do personagem】',
        name: '- Nome: ',
        personality: '- Personalidade: ',
        occupation: '- Profissão: ',
        closing:
          'IMPORTANTE: Crie uma história, um lugar e itens que combinem com este personagem e reflitam sua profissão e personalidade.',
      },
      requirements: `【Requisitos de geração】
1. De 3 a 5 itens iniciais que combinem com o gênero e o personagem, cada um com id (único, por exemplo "item_1"), name (em português), quantity (normalmente 1) e type ("consumable", "equipment" ou "key")
2. Um lugar inicial que combine com a profissão e a personalidade do personagem, com name (em português) e uma description de 50 a 100 caracteres com clima de aventura
3. initialStory: uma história de abertura curta, de 100 a 200 caracteres, que envolva o jogador e considere o passado do personagem`,
      genre: '【Instruções específicas do gênero】',
      format: `【Formato de saída】
Responda em JSON apenas com valores simples, sem rótulos nem explicações. As chaves são items, location e initialStory.`,
    },
    goals: {
      ask: 'Gere objetivos para o jogador com base na história abaixo.',
      story: '## Configuração da história',
      genre: '## Gênero: ',
      name: '## Nome do personagem: ',
      personality: '## Personalidade do personagem: ',
      occupation: '## Profissão do personagem: ',
      requirements: `## Requisitos
1. mainGoal: um objetivo principal, a meta final da história
2. subGoals: 2 ou 3 objetivos secundários, passos rumo ao objetivo principal
3. Cada objetivo tem id (no formato "goal_main", "goal_sub_1" etc.), title (conciso), description (detalhada), type ("main" ou "sub"), status (no início "pending") e progress (no início 0)`,
    },
    defaults: {
      location: { name: 'Início da aventura', description: 'O lugar onde sua aventura começa.' },
      story: 'Sua aventura começa.',
      mainGoal: 'Completar a história',
      subGoal: 'Subobjetivo',
    },
  },
};

/** English for the languages without texts of their own. */
export const getSetUpTexts = (language: string): SetUpTexts =>
  Object.hasOwn(texts, language) ? texts[language as keyof typeof texts] : texts.en;

/** Ends both instructions. */
export const SET_UP_FORMAT = `

【Output Format (critical)】
Respond with ONLY the JSON object — no code fences, no explanations, no text before or after.
Generate all string values in the language of the instructions above.`;
