import { useEffect, useState } from 'react';

import { useDraft, useDraftValue } from '@/hooks/shared/useDraft';
import { randomId } from '@/platform/randomId';
import type { NewCharacter } from '@/rules/creation/newCharacter';
import { beginCharacter } from '@/services/creation/beginCharacter';
import type { Draft } from '@/services/shared/draft';

/** The character that the account is making, which the device keeps; it has an id as soon as that is read. */
export function useNewCharacter(): { draft: Draft<NewCharacter>; id: string } {
  const [beginning] = useState(beginCharacter);
  const draft = useDraft(beginning, { keptAs: 'newCharacter' });
  const id = useDraftValue(draft, () => draft.read().id);
  useEffect(() => {
    if (id) return;
    void draft.ready.then(() => {
      if (!draft.read().id) draft.write({ id: randomId() });
    });
  }, [draft, id]);
  return { draft, id };
}
