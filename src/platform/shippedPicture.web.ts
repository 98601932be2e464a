import { Asset } from 'expo-asset';

/** The address of a picture that the app ships with. */
export const shippedPictureAddress = (picture: number): string => Asset.fromModule(picture).uri;

/** Whether the address is such a one: it lies where the app does. */
export const isShippedAddress = (address: string): boolean => /^\/(?!\/)/.test(address);
