/* What the PRAXEL IMAGE settings offer. Ids are texts: as numbers they would lose their last digits. */

export type PixAIModelType = 'DIT2' | 'DIT' | 'SDXL';

export interface PixAIModel {
  id: string;
  name: string;
  nameKey: `imageGeneration.models.${string}.name`;
  descriptionKey: `imageGeneration.models.${string}.description`;
  /** Decides which LoRAs fit it. */
  modelType: PixAIModelType;
  isRecommended: boolean;
  sampleImagePath: string;
  /** How it draws, for whoever stands in for it. */
  words: string;
}

const model = <Stem extends string>(
  id: string,
  name: string,
  stem: Stem,
  modelType: PixAIModelType,
  words: string,
  isRecommended = false,
) => ({
  id,
  name,
  nameKey: `imageGeneration.models.${stem}.name` as const,
  descriptionKey: `imageGeneration.models.${stem}.description` as const,
  modelType,
  isRecommended,
  sampleImagePath: `content/pixai-samples/models/${id}.jpg`,
  words,
});

export const DEFAULT_PIXAI_MODEL_ID = '1983308862240288769';

export const ALL_PIXAI_MODELS = [
  model(
    DEFAULT_PIXAI_MODEL_ID,
    'Davurav.2',
    'dudezor_2',
    'DIT2',
    'polished modern anime, almost semi-realistic',
    true,
  ),
  model(
    '1861558740588989558',
    'Divizo v2',
    'divizo_v2',
    'SDXL',
    'classic anime with refined hands and eyes',
    true,
  ),
  model(
    '1954632828118619567',
    'Vizedov v2',
    'vizedov_v2',
    'SDXL',
    'retro anime of the 1990s, muted film colours',
    true,
  ),
  model('1935090615918113018', 'Davurav v1.1', 'dudezor_v1_1', 'DIT', 'clean modern anime'),
  model('1934789864939078594', 'Davurav Flash', 'dudezor_flash', 'DIT', 'light anime sketch in few colours'),
  model('1811528826405408057', 'Vizedov v1', 'vizedov_v1', 'SDXL', 'mature, natural anime with soft shading'),
  model(
    '1856956435031440023',
    'Dazez v2',
    'dazez_v2',
    'SDXL',
    'anime with strong features and an atmospheric background',
  ),
  model(
    '1869108561160475178',
    'Vuveve v2',
    'vuveve_v2',
    'SDXL',
    'anime in vivid colours with strong contrasts',
  ),
  model(
    '1914519679917387494',
    'Rerod',
    'rerod',
    'DIT',
    'refined Korean webtoon style with smooth skin and soft light',
  ),
] satisfies readonly PixAIModel[];

export const getPixAIModelById = (id: string) => ALL_PIXAI_MODELS.find((one) => one.id === id);

/** Models that are no longer offered, and ids that nobody knows, give way to the default. */
export const migrateModelId = (id: string | null | undefined): string =>
  (id && getPixAIModelById(id)?.id) || DEFAULT_PIXAI_MODEL_ID;

export interface PixAILora {
  id: string;
  name: `imageGeneration.loras.${string}.name`;
  description: `imageGeneration.loras.${string}.description`;
  defaultWeight: number;
  sampleImagePath: string;
  compatibleArchitectures: readonly PixAIModelType[];
  /** What it adds, for whoever stands in for it. */
  words: string;
}

/** The catalogue's own number is another than the id. */
const lora = <Number extends string>(
  id: string,
  number: Number,
  defaultWeight: number,
  architecture: PixAIModelType,
  words: string,
) => ({
  id,
  name: `imageGeneration.loras.${number}.name` as const,
  description: `imageGeneration.loras.${number}.description` as const,
  defaultWeight,
  sampleImagePath: `content/pixai-samples/loras/${number}.jpg`,
  compatibleArchitectures: [architecture],
  words,
});

export const COMMON_LORAS = [
  lora('1888365280481988178', '1888358847130581498', 0.6, 'SDXL', 'clean, high-quality finish'),
  lora('1873646401911325367', '1873646398119674444', 0.6, 'SDXL', 'finely drawn details'),
  lora('1866807144944346635', '1866804233289872356', 0.5, 'SDXL', 'vivid, glossy colours'),
  lora('1937641121073475294', '1906631732595618786', 0.5, 'SDXL', 'rendered like a 3D model'),
] satisfies readonly PixAILora[];

/** A model's own ones. */
export const MODEL_LORA_MAPPINGS = {
  [DEFAULT_PIXAI_MODEL_ID]: [
    lora('1991206743372999176', '1991205934961235887', 0.6, 'DIT2', 'classic anime linework'),
    lora('2031152007074090355', '2031143192703756690', 0.5, 'DIT2', 'warm sunlight'),
    lora('2030491059602203186', '2030411866698038202', 0.5, 'DIT2', 'cool, frosty light'),
    lora('2033065045453442324', '2033042369004865964', 0.6, 'DIT2', 'soft, creamy colours'),
  ],
} satisfies Record<string, readonly PixAILora[]>;

export type OfferedLora =
  (typeof COMMON_LORAS)[number] | (typeof MODEL_LORA_MAPPINGS)[typeof DEFAULT_PIXAI_MODEL_ID][number];

/** Those that fit the model: the common ones of its architecture, then its own. */
export function getDisplayLorasForModel(modelId: string, modelType?: string): OfferedLora[] {
  const own: readonly OfferedLora[] = Object.hasOwn(MODEL_LORA_MAPPINGS, modelId)
    ? MODEL_LORA_MAPPINGS[modelId as keyof typeof MODEL_LORA_MAPPINGS]
    : [];
  const common = COMMON_LORAS.filter(
    ({ id, compatibleArchitectures }) =>
      !own.some((one) => one.id === id) && compatibleArchitectures.some((one) => one === modelType),
  );
  return [...common, ...own];
}

export const MAX_LORA_COUNT = 3;
const LORA_WEIGHT_MIN = 0;
const LORA_WEIGHT_MAX = 1;
export const LORA_WEIGHT_STEP = 0.05;

export const ASPECT_RATIOS = ['9:16', '1:1'] as const;
export type AspectRatio = (typeof ASPECT_RATIOS)[number];

export const DEFAULT_PIXAI_NEGATIVE_PROMPT =
  'lowres, bad anatomy, bad hands, missing fingers, extra digits, blur, watermark, signature, jpeg artifacts';
export const LONGEST_NEGATIVE_PROMPT = 4096;

export interface SelectedLora {
  loraId: string;
  weight: number;
}

export interface PraxelImageSettings {
  modelId: string;
  /** In the order in which they were chosen. */
  loras: readonly SelectedLora[];
  aspectRatio: AspectRatio;
  /** Empty for the default one. */
  negativePrompt: string;
}

export const DEFAULT_PRAXEL_SETTINGS: PraxelImageSettings = {
  modelId: DEFAULT_PIXAI_MODEL_ID,
  loras: [],
  aspectRatio: '9:16',
  negativePrompt: '',
};

/** Chosen, it begins at its own weight; a fourth one isn't taken. */
export function toggleLora(
  chosen: readonly SelectedLora[],
  { id, defaultWeight }: PixAILora,
): SelectedLora[] {
  const others = chosen.filter(({ loraId }) => loraId !== id);
  if (others.length < chosen.length || chosen.length >= MAX_LORA_COUNT) return others;
  return [...others, { loraId: id, weight: defaultWeight }];
}

export const weighLora = (chosen: readonly SelectedLora[], id: string, weight: number): SelectedLora[] =>
  chosen.map((one) =>
    one.loraId === id
      ? { ...one, weight: Math.min(LORA_WEIGHT_MAX, Math.max(LORA_WEIGHT_MIN, weight)) }
      : one,
  );
