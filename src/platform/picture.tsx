import { Image } from 'react-native';

export interface PictureProps {
  address: string | null | undefined;
  /** Width by height; it is as wide as what it stands in. Without it, it fills that, and is fetched at once. */
  aspectRatio?: number;
  /** Whether it fades in once it has loaded. */
  fades?: boolean;
  /** Nothing of it is cut off, even where that leaves room beside it. */
  isWhole?: boolean;
  onError?: () => void;
}

const FADE_MS = 200;

/** A picture that only adorns what the text beside it says. */
export function Picture({ address, aspectRatio, fades = false, isWhole = false, onError }: PictureProps) {
  return (
    <Image
      source={{ uri: address ?? undefined }}
      fadeDuration={fades ? FADE_MS : 0}
      onError={onError}
      resizeMode={isWhole ? 'contain' : 'cover'}
      style={[{ width: '100%', aspectRatio }, !aspectRatio && { height: '100%' }]}
    />
  );
}
