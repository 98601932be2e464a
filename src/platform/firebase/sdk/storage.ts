import {
  getDownloadURL,
  uploadBytesResumable,
  type FirebaseStorageTypes as Native,
} from '@react-native-firebase/storage';

export {
  deleteObject,
  getDownloadURL,
  getMetadata,
  getStorage,
  ref,
  uploadBytesResumable,
  uploadString,
} from '@react-native-firebase/storage';

// Phones have no functions of their own for these two.
export async function uploadBytes(
  to: Native.Reference,
  data: Blob | Uint8Array | ArrayBuffer,
  metadata?: Native.SettableMetadata,
) {
  return uploadBytesResumable(to, data, metadata);
}

export async function getBytes(from: Native.Reference): Promise<ArrayBuffer> {
  return (await fetch(await getDownloadURL(from))).arrayBuffer();
}
