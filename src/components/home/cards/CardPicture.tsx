import { User } from 'phosphor-react-native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Picture } from '@/platform/picture';
import { useTheme } from '@/theme';

interface CardPictureProps {
  address: string | undefined;
  /** Width by height. */
  aspectRatio: number;
  isWhole?: boolean;
  /** Of the figure. */
  iconSize?: number;
}

/** A character's picture; a figure stands in when there is none, or when it can't be loaded. */
export function CardPicture({ address, aspectRatio, isWhole, iconSize = 64 }: CardPictureProps) {
  const { background, text } = useTheme().colors.ui;
  const [failed, setFailed] = useState<string>();
  if (!address) {
    return (
      <View style={[styles.figure, { aspectRatio }]}>
        <User size={iconSize} color={text.secondary} />
      </View>
    );
  }
  return (
    <View style={!isWhole && { backgroundColor: background.disabled }}>
      <Picture
        address={address}
        aspectRatio={aspectRatio}
        fades
        isWhole={isWhole}
        onError={() => setFailed(address)}
      />
      {failed === address ? (
        <View style={[styles.figure, StyleSheet.absoluteFill, { backgroundColor: background.disabled }]}>
          <User size={iconSize * 0.75} color={text.secondary} />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ figure: { alignItems: 'center', justifyContent: 'center' } });
