import { Gift } from 'phosphor-react-native';
import { useState } from 'react';

import { useTranslation } from '@/i18n';
import { AnimatedView, motion } from '@/platform/animated';
import { useReducedMotion } from '@/platform/motion';
import { IconSizes, useTheme } from '@/theme';

import { RoundButton } from './RoundButton';

const turned = (degrees: number) => ({ transform: [{ rotate: `${degrees}deg` }] });

/** It swings out within 800 ms, and rests until the next time. */
const wobble = motion({
  animationName: {
    '0%': turned(0),
    '4.4%': turned(3),
    '13.3%': turned(-3),
    '20%': turned(2),
    '24.4%': turned(-1),
    '26.7%': turned(0),
    '100%': turned(0),
  },
  animationDuration: 3000,
  animationIterationCount: 'infinite',
  animationTimingFunction: 'ease-in-out',
});

interface GiftButtonProps {
  /** Draws attention to itself until it has been pressed. */
  isAnimated: boolean;
  disabled: boolean;
  onPress: () => void;
}

export function GiftButton({ isAnimated, disabled, onPress }: GiftButtonProps) {
  const { t } = useTranslation();
  const { text } = useTheme().colors.ui;
  const reducedMotion = useReducedMotion();
  const [isKnown, setKnown] = useState(false);
  return (
    <AnimatedView style={isAnimated && !isKnown && !reducedMotion ? wobble : undefined}>
      <RoundButton
        accessibilityLabel={t('chat.nuvelGift')}
        disabled={disabled}
        onPress={() => {
          setKnown(true);
          onPress();
        }}
      >
        <Gift size={IconSizes.lg} color={text[disabled ? 'disabled' : 'secondary']} />
      </RoundButton>
    </AnimatedView>
  );
}
