import type { Speaker } from '@/rules/characters/speaker';
import type { AccountScope } from '@/services/account/accountScope';

interface Composite {
  speakers: Speaker[];
  /** A source that has failed is asked again the next time. */
  isComplete: boolean;
}

interface Kept {
  account: AccountScope;
  language: string;
  loading: Promise<Speaker[]>;
  loaded?: Speaker[];
}

let kept: Kept | null = null;
/** Another number for every list that may be another. */
let edition = 0;
const listeners = new Set<() => void>();

export const compositeEdition = (): number => edition;

export function followCompositeEdition(listener: () => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Has the VELTRIS voices read anew, as a cloned one has changed. */
export function clearCompositeCatalog(): void {
  kept = null;
  edition++;
  listeners.forEach((listener) => listener());
}

/** The VELTRIS voices of an account, read once for everybody who asks. */
export function keepComposite(
  account: AccountScope,
  language: string,
  load: () => Promise<Composite>,
): Promise<Speaker[]> {
  if (kept?.account === account && kept.language === language) return kept.loading;
  const mine: Kept = {
    account,
    language,
    loading: load().then(
      ({ speakers, isComplete }) => {
        mine.loaded = speakers;
        if (!isComplete && kept === mine) kept = null;
        return speakers;
      },
      (error) => {
        if (kept === mine) kept = null;
        throw error;
      },
    ),
  };
  kept = mine;
  return mine.loading;
}

/** A cloned voice that has been seen to be ready is to be chosen from then on. */
export function noteReadyVoices(ids: string[]): void {
  if (ids.some((id) => !kept?.loaded?.some((speaker) => speaker.id === id))) clearCompositeCatalog();
}
