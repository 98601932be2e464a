/** The signed-in user as the app keeps it: plain values only. */
export interface SerializedUser {
  uid: string;
  displayName: string | null;
  email: string | null;
  emailVerified: boolean;
  isAnonymous: boolean;
  phoneNumber: string | null;
  photoURL: string | null;
  providerId: string;
  /** Milliseconds; absent when the account does not tell. */
  creationTime?: number;
  lastSignInTime?: number;
}

/** What users tell about themselves; gender and age hold the text of the answer they picked. */
export interface UserProfile {
  name: string;
  gender: string;
  age: string;
  job: string;
  hobbies: string;
  description: string;
  /** See `countedAge`. */
  minorAnswer?: string;
}

export const BLANK_PROFILE: UserProfile = {
  name: '',
  gender: '',
  age: '',
  job: '',
  hobbies: '',
  description: '',
};

/** The signed-in user as the back end's library gives them. */
interface User extends Omit<SerializedUser, 'creationTime' | 'lastSignInTime'> {
  metadata: { creationTime?: string; lastSignInTime?: string };
}

export function serializeUser(user: User | null): SerializedUser | null {
  if (!user) return null;
  const { creationTime, lastSignInTime } = user.metadata;
  return {
    uid: user.uid,
    displayName: user.displayName,
    email: user.email,
    emailVerified: user.emailVerified,
    isAnonymous: user.isAnonymous,
    phoneNumber: user.phoneNumber,
    photoURL: user.photoURL,
    providerId: user.providerId,
    ...(creationTime && { creationTime: Date.parse(creationTime) }),
    ...(lastSignInTime && { lastSignInTime: Date.parse(lastSignInTime) }),
  };
}
