import { Crop, GearSix, SlidersHorizontal } from 'phosphor-react-native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppModal } from '@/components/shared/AppModal';
import { AppText } from '@/components/shared/AppText';
import { Choices } from '@/components/shared/Choices';
import { DialogBody } from '@/components/shared/DialogBody';
import { IconTextButton } from '@/components/shared/IconTextButton';
import { Notice } from '@/components/shared/Notice';
import { Row, Rows } from '@/components/shared/Row';
import { TextField } from '@/components/shared/TextField';
import { useSamplePictures } from '@/hooks/pictures/useSamplePictures';
import { useFrameSize } from '@/hooks/ui/useFrameSize';
import { useTranslation } from '@/i18n';
import { formatNumber } from '@/i18n/numbers';
import { Slider } from '@/platform/slider';
import {
  ALL_PIXAI_MODELS,
  ASPECT_RATIOS,
  getDisplayLorasForModel,
  getPixAIModelById,
  LONGEST_NEGATIVE_PROMPT,
  LORA_WEIGHT_STEP,
  MAX_LORA_COUNT,
  migrateModelId,
  toggleLora,
  weighLora,
  type PraxelImageSettings,
} from '@/rules/pictures/praxelImage';
import { SPACING, useTheme } from '@/theme';

import { SamplePicture } from './SamplePicture';

const SAMPLE_SIZE = 72;

interface PraxelImageSettingsModalProps {
  visible: boolean;
  onClose: () => void;
  onConfirm: (settings: PraxelImageSettings) => void;
  settings: PraxelImageSettings;
}

/** Which model paints, with which LoRAs, in which shape and without what. Only "Done" hands it over. */
export function PraxelImageSettingsModal({ visible, onClose, ...props }: PraxelImageSettingsModalProps) {
  return (
    <AppModal visible={visible} onRequestClose={onClose}>
      {/* Each time it begins with what holds. */}
      {visible ? <Settings {...props} onClose={onClose} /> : null}
    </AppModal>
  );
}

/** What an older draft holds may be offered no longer. */
function asOffered(settings: PraxelImageSettings): PraxelImageSettings {
  const modelId = migrateModelId(settings.modelId);
  const offered = getDisplayLorasForModel(modelId, getPixAIModelById(modelId)?.modelType);
  const loras = settings.loras.filter(({ loraId }) => offered.some(({ id }) => id === loraId));
  return { ...settings, modelId, loras };
}

/** Three tabs don't fit beside one another there. */
const NARROW = 350;

type Tab = 'model' | 'lora' | 'settings';

interface PartProps {
  settings: PraxelImageSettings;
  change: (changes: Partial<PraxelImageSettings>) => void;
}

function Settings({ settings: initial, onConfirm, onClose }: Omit<PraxelImageSettingsModalProps, 'visible'>) {
  const { t } = useTranslation();
  const { width, height } = useFrameSize();
  const [tab, setTab] = useState<Tab>('model');
  const [settings, setSettings] = useState(() => asOffered(initial));
  const { modelId, loras, aspectRatio } = settings;
  const change = (changes: Partial<PraxelImageSettings>) => setSettings({ ...settings, ...changes });
  const summary = [
    [
      getPixAIModelById(modelId)!.name,
      ...(loras.length
        ? [t('character.avatar.praxelImageSection.loraCountShort', { count: loras.length })]
        : []),
    ].join(' + '),
    t(`imageGeneration.aspectRatios.${aspectRatio}.label`),
  ].join('  ·  ');

  return (
    <DialogBody
      title={t('character.avatar.praxelImageSection.modalTitle')}
      onClose={onClose}
      scrollKey={tab}
      bodyStyle={{ height: Math.min(height * 0.92, 845) }}
      footer={
        <View style={styles.footer}>
          <AppText preset="bodySmallMedium" style={styles.centred}>
            {summary}
          </AppText>
          <IconTextButton
            fullWidth
            title={t('common.done')}
            onPress={() => {
              onConfirm(settings);
              onClose();
            }}
          />
        </View>
      }
    >
      <Choices
        look="tiles"
        // "Seitenverhältnis" is a long word.
        columns={width < NARROW ? 2 : undefined}
        label={t('character.avatar.praxelImageSection.modalTitle')}
        choices={[
          { value: 'model', label: t('character.avatar.praxelImageSection.modelTab'), icon: GearSix },
          {
            value: 'lora',
            label: t('character.avatar.praxelImageSection.loraTab'),
            icon: SlidersHorizontal,
          },
          { value: 'settings', label: t('imageGeneration.aspectRatios.title'), icon: Crop },
        ]}
        value={tab}
        onChange={setTab}
      />
      {tab === 'model' ? (
        <Models settings={settings} change={change} />
      ) : tab === 'lora' ? (
        <Loras settings={settings} change={change} />
      ) : (
        <Frame settings={settings} change={change} />
      )}
    </DialogBody>
  );
}

function Models({ settings, change }: PartProps) {
  const { t } = useTranslation();
  const pictures = useSamplePictures(ALL_PIXAI_MODELS.map(({ sampleImagePath }) => sampleImagePath));
  return (
    <Choices
      look="cards"
      label={t('character.avatar.praxelImageSection.modelTab')}
      choices={ALL_PIXAI_MODELS.map(
        ({ id, nameKey, descriptionKey, modelType, isRecommended, sampleImagePath }) => ({
          value: id as string,
          label: t(nameKey),
          caption: t(descriptionKey),
          badges: [
            modelType,
            ...(isRecommended ? [t('character.avatar.praxelImageSection.recommended')] : []),
          ],
          picture: <SamplePicture address={pictures?.[sampleImagePath]} size={SAMPLE_SIZE} />,
        }),
      )}
      value={settings.modelId}
      // LoRAs are chosen for a model.
      onChange={(modelId) => modelId !== settings.modelId && change({ modelId, loras: [] })}
    />
  );
}

function Loras({ settings: { modelId, loras }, change }: PartProps) {
  const { t } = useTranslation();
  const { palette, ui } = useTheme().colors;
  const { name, modelType } = getPixAIModelById(modelId)!;
  const offered = getDisplayLorasForModel(modelId, modelType);
  const pictures = useSamplePictures(offered.map(({ sampleImagePath }) => sampleImagePath));
  const chosen = loras.map(({ loraId }) => loraId);
  if (!offered.length) {
    return <Notice title={name} message={t('character.avatar.praxelImageSection.noLorasAvailable')} />;
  }
  return (
    <>
      <AppText preset="bodyMediumBold">{name}</AppText>
      <Choices
        look="cards"
        label={t('character.avatar.praxelImageSection.loraTab')}
        choices={offered.map((lora) => {
          const weight = loras.find(({ loraId }) => loraId === lora.id)?.weight;
          return {
            value: lora.id as string,
            label: t(lora.name),
            caption: t(lora.description),
            picture: <SamplePicture isRound address={pictures?.[lora.sampleImagePath]} size={SAMPLE_SIZE} />,
            disabled: weight === undefined && loras.length >= MAX_LORA_COUNT,
            settings:
              weight === undefined ? null : (
                <View style={styles.weight}>
                  <AppText preset="bodySmall" color="secondary">
                    {t('character.avatar.praxelImageSection.loraWeight')}
                  </AppText>
                  <Slider
                    value={weight}
                    step={LORA_WEIGHT_STEP}
                    onChange={(next) => change({ loras: weighLora(loras, lora.id, next) })}
                    label={`${t(lora.name)} ${t('character.avatar.praxelImageSection.loraWeight')}`}
                    spoken={formatNumber(weight)}
                    color={palette.primary.main}
                    trackColor={ui.border}
                  />
                  <AppText preset="bodySmallMedium" style={styles.number}>
                    {formatNumber(weight)}
                  </AppText>
                </View>
              ),
          };
        })}
        values={chosen}
        onChange={(values: string[]) => {
          const pressed = offered.find(({ id }) => values.includes(id) !== chosen.includes(id));
          if (pressed) change({ loras: toggleLora(loras, pressed) });
        }}
      />
      <AppText preset="bodySmall" color="secondary" style={styles.centred}>
        {t('character.avatar.praxelImageSection.loraCount', { current: loras.length, max: MAX_LORA_COUNT })}
      </AppText>
    </>
  );
}

function Frame({ settings: { aspectRatio, negativePrompt }, change }: PartProps) {
  const { t } = useTranslation();
  const [usesDefault, setUsesDefault] = useState(!negativePrompt);
  return (
    <>
      <Choices
        look="tiles"
        label={t('imageGeneration.aspectRatios.title')}
        choices={ASPECT_RATIOS.map((ratio) => ({
          value: ratio,
          label: t(`imageGeneration.aspectRatios.${ratio}.label`),
          caption: t(`imageGeneration.aspectRatios.${ratio}.description`),
        }))}
        value={aspectRatio}
        onChange={(ratio) => change({ aspectRatio: ratio })}
      />
      <Rows title={t('imageGeneration.negativePrompt.title')}>
        <Row
          title={t('imageGeneration.negativePrompt.useDefault')}
          caption={t('imageGeneration.negativePrompt.defaultDescription')}
          isOn={usesDefault}
          onPress={() => {
            setUsesDefault(!usesDefault);
            change({ negativePrompt: '' });
          }}
        />
      </Rows>
      {usesDefault ? null : (
        <TextField
          multiline
          label={t('imageGeneration.negativePrompt.title')}
          placeholder={t('imageGeneration.negativePrompt.placeholder')}
          hint={t('imageGeneration.negativePrompt.description')}
          maxLength={LONGEST_NEGATIVE_PROMPT}
          value={negativePrompt}
          onChangeText={(text) => change({ negativePrompt: text })}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  footer: { gap: SPACING.sm, marginTop: 'auto', padding: SPACING.md },
  centred: { textAlign: 'center' },
  weight: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.sm,
    paddingHorizontal: SPACING.md,
    paddingBottom: SPACING.sm,
  },
  number: { minWidth: 45, textAlign: 'right' },
});
