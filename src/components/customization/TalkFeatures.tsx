import {
  ChatCentered,
  ChatCenteredText,
  Feather,
  GlobeHemisphereWest,
  Smiley,
  Stack,
  User,
  Users,
} from 'phosphor-react-native';
import { useState } from 'react';

import { AppBottomSheet } from '@/components/shared/AppBottomSheet';
import { Choices } from '@/components/shared/Choices';
import { Row, Rows } from '@/components/shared/Row';
import { useTranslation } from '@/i18n';
import type { SpeechCharacteristics } from '@/rules/chat/chatSettings';
import { translateKnown } from '@/services/voices/names';

const CATEGORIES = {
  dialect: GlobeHemisphereWest,
  firstPerson: User,
  secondPerson: Users,
  sentenceEnding: ChatCentered,
  verbalTics: ChatCenteredText,
  emotionalExpression: Smiley,
  speechLevel: Stack,
  characterTone: Feather,
};

type Category = keyof SpeechCharacteristics;

interface TalkFeaturesProps {
  characteristics: SpeechCharacteristics;
  onCharacteristicsChange: (changes: Partial<SpeechCharacteristics>) => void;
  disabled?: boolean;
}

/** How a character speaks, from the dialect to the tone. */
export function TalkFeatures({
  characteristics,
  onCharacteristicsChange,
  disabled = false,
}: TalkFeaturesProps) {
  const { t } = useTranslation();
  const [opened, open] = useState<Category>('dialect');
  const [isOpen, setOpen] = useState(false);
  const title = t(`speakers.speechCharacteristics.${opened}.title`);
  const options: Record<string, string> = t(`speakers.speechCharacteristics.${opened}.options`, {
    returnObjects: true,
  });
  return (
    <>
      <Rows>
        {(Object.keys(CATEGORIES) as Category[]).map((category) => (
          <Row
            key={category}
            icon={CATEGORIES[category]}
            title={t(`speakers.speechCharacteristics.${category}.title`)}
            value={translateKnown(
              `speakers.speechCharacteristics.${category}.options.${characteristics[category]}`,
              t,
            )}
            disabled={disabled}
            onPress={() => {
              open(category);
              setOpen(true);
            }}
          />
        ))}
      </Rows>
      <AppBottomSheet isVisible={isOpen} onClose={() => setOpen(false)} title={title}>
        <Choices
          look="rows"
          label={title}
          choices={Object.entries(options).map(([value, label]) => ({ value, label }))}
          value={characteristics[opened]}
          onChange={(option) => onCharacteristicsChange({ [opened]: option })}
          disabled={disabled}
        />
      </AppBottomSheet>
    </>
  );
}
