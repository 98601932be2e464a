/** Texts by key, kept on the device. */
export { default as deviceStorage } from '@react-native-async-storage/async-storage';
