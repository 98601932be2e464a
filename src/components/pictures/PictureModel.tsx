import { useState } from 'react';

import type { AvatarWish } from '@/rules/pictures/avatarWish';

import { ModelSelector } from './ModelSelector';
import { PraxelImageSettingsModal } from './PraxelImageSettingsModal';

interface PictureModelProps {
  wish: AvatarWish;
  onWish: (changes: Partial<AvatarWish>) => void;
  disabled?: boolean;
}

/** The model of the next picture, with the settings of PRAXEL IMAGE behind it. */
export function PictureModel({ wish: { model, praxel }, onWish, disabled }: PictureModelProps) {
  const [showsSettings, setShowsSettings] = useState(false);
  return (
    <>
      <ModelSelector
        selectedModel={model}
        disabled={disabled}
        onSelectModel={(chosen) => {
          onWish({ model: chosen });
          if (chosen === 'praxel-image') setShowsSettings(true);
        }}
      />
      <PraxelImageSettingsModal
        visible={showsSettings}
        settings={praxel}
        onConfirm={(settings) => onWish({ praxel: settings })}
        onClose={() => setShowsSettings(false)}
      />
    </>
  );
}
