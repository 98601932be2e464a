import i18n from '@/i18n';
import {
  ALL_PIXAI_MODELS,
  DEFAULT_PIXAI_MODEL_ID,
  getDisplayLorasForModel,
  getPixAIModelById,
  migrateModelId,
  toggleLora,
  weighLora,
  type SelectedLora,
} from '@/rules/pictures/praxelImage';
import { CHARACTER_STYLE_SAMPLES } from '@/rules/pictures/styleSamples';
import { speaksOfMinor } from '@/rules/safety/minorSigns';

test('an unknown model gives way to the default one', () => {
  expect(['1861558740588989558', '1648918127446573124', '', undefined].map(migrateModelId)).toEqual([
    '1861558740588989558',
    DEFAULT_PIXAI_MODEL_ID,
    DEFAULT_PIXAI_MODEL_ID,
    DEFAULT_PIXAI_MODEL_ID,
  ]);
});

test('each model is offered the LoRAs that fit it', () => {
  const offered = ALL_PIXAI_MODELS.map(({ id, modelType }) => [
    modelType,
    getDisplayLorasForModel(id, modelType).map((lora) => i18n.t(lora.name)),
  ]);
  expect(new Map(offered as [string, string[]][])).toEqual(
    new Map([
      [
        'DIT2',
        [
          'Divizo v2 style (for Davurav.2)',
          'Sunlight (DiT.2 XL)',
          'Frost Veil (DiT.2 XL)',
          'Custard Style (DiT.1/2)',
        ],
      ],
      ['SDXL', ['Quality Enhancer', 'Detail Enhancer', 'Vidive Rezezo', '3D Model']],
      ['DIT', []],
    ]),
  );
});

test('three LoRAs at most, each within its bounds, and again at its own weight', () => {
  const { id, modelType } = getPixAIModelById('1861558740588989558')!;
  const [first, second, third, fourth] = getDisplayLorasForModel(id, modelType);
  const toggle = (chosen: SelectedLora[], ...pressed: (typeof first)[]) =>
    pressed.reduce((now, lora) => toggleLora(now, lora!), chosen);
  const chosen = toggle([], first, second, third, fourth);
  expect(chosen.map(({ loraId }) => loraId)).toEqual([first!.id, second!.id, third!.id]);
  expect(toggle(chosen, second, fourth).map(({ loraId }) => loraId)).toEqual([
    first!.id,
    third!.id,
    fourth!.id,
  ]);
  expect(weighLora(chosen, first!.id, 1.7)[0]!.weight).toBe(1);
  expect(weighLora(chosen, first!.id, -0.2)[0]!.weight).toBe(0);
  expect(toggle(weighLora(chosen, first!.id, 0.3), first, first).at(-1)!.weight).toBe(0.6);
});

test('no style shows or names a minor', () => {
  const texts = CHARACTER_STYLE_SAMPLES.flatMap(({ prompt }) => Object.values(prompt));
  expect(texts).toHaveLength(51);
  expect(texts.filter((text) => !/adult/.test(text) || speaksOfMinor(text))).toEqual([]);
});
