import './app';

import type * as Sdk from 'firebase/storage';

const side: Pick<
  typeof Sdk,
  | 'deleteObject'
  | 'getBytes'
  | 'getDownloadURL'
  | 'getMetadata'
  | 'getStorage'
  | 'ref'
  | 'uploadBytes'
  | 'uploadBytesResumable'
  | 'uploadString'
> =
  process.env.EXPO_PUBLIC_BACKEND === 'firebase'
    ? require('./sdk/storage')
    : require('@/backend/engine/storage');

export const {
  deleteObject,
  getBytes,
  getDownloadURL,
  getMetadata,
  getStorage,
  ref,
  uploadBytes,
  uploadBytesResumable,
  uploadString,
} = side;
export type {
  FirebaseStorage,
  FullMetadata,
  StorageReference,
  UploadMetadata,
  UploadTask,
} from 'firebase/storage';
