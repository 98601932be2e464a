import { server } from '@/backend/engine/server';
import { getAuth, signInAnonymously, signOut } from '@/platform/firebase/auth';
import { doc, getFirestore, setDoc } from '@/platform/firebase/firestore';
import { serializeUser } from '@/rules/account/user';
import { setUser } from '@/state/slices/authSlice';
import { store } from '@/state/store';

/** Signs in somebody new, as the app does it. */
export async function signInAnew(): Promise<string> {
  await signOut(getAuth());
  const { user } = await signInAnonymously(getAuth());
  store.dispatch(setUser(serializeUser(user)));
  await setDoc(doc(getFirestore(), 'users', user.uid), { name: 'Ann' });
  return user.uid;
}

export const stored = (path: string) => server.read(({ tree }) => tree.get(path));
