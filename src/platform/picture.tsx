import { Image } from 'react-native';

export interface PictureProps {
  address: string | null | undefined;
  /** Width by height; it is as wide as what it stands in. */
  aspectRatio: number;
}

/** A picture that only adorns what the text beside it says. */
export function Picture({ address, aspectRatio }: PictureProps) {
  return <Image source={{ uri: address ?? undefined }} style={{ width: '100%', aspectRatio }} />;
}
