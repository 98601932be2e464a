import { useState } from 'react';

/** Which of several cards shows its details: that of what is selected, until the user folds or unfolds one. */
export function useUnfolded(selected: string | undefined) {
  const [picked, pick] = useState<{ id: string | undefined; under: string | undefined }>();
  const unfolded = picked && picked.under === selected ? picked.id : selected;
  return {
    unfolded,
    toggle: (id: string) => pick({ id: unfolded === id ? undefined : id, under: selected }),
  };
}
