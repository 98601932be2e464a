import { Asset } from 'expo-asset';

/** The address of a picture that the app ships with. */
export const shippedPictureAddress = (picture: number): string => Asset.fromModule(picture).uri;

/** A browser fetches it like any other. */
export const isShippedAddress = (_address: string): boolean => false;
