import { ImageSquare } from 'phosphor-react-native';
import { StyleSheet, View } from 'react-native';

import { Picture } from '@/platform/picture';
import { BORDER_RADIUS, IconSizes, useTheme } from '@/theme';

interface SamplePictureProps {
  /** Null where there is none, and nothing until it is known. */
  address: string | null | undefined;
  size: number;
  isRound?: boolean;
}

/** What a choice leads to, as an example beside its name. */
export function SamplePicture({ address, size, isRound = false }: SamplePictureProps) {
  const { nuvel, ui } = useTheme().colors;
  return (
    <View
      style={[
        styles.frame,
        { width: size, height: size, backgroundColor: nuvel.lavender },
        isRound && { borderRadius: size / 2 },
      ]}
    >
      {address ? (
        <Picture address={address} aspectRatio={1} fades />
      ) : (
        <ImageSquare size={IconSizes.xl} color={ui.text.secondary} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BORDER_RADIUS.sm,
    overflow: 'hidden',
    pointerEvents: 'none',
  },
});
