import type { AiListener, AiListeners } from './functions';

type OwnListeners = Extract<AiListeners, { isHosted: false }>;
export type NamedListeners = Omit<OwnListeners, 'isHosted' | 'isModelExpected'>;

/** What the user agrees to: the listeners alone. */
export function namedIn({
  isHosted: _isHosted,
  isModelExpected: _isModelExpected,
  ...named
}: OwnListeners): NamedListeners {
  return named;
}

/** Few computers are as fast as those of a service: a first turn may take minutes. */
const SLOWNESS = 5;

/** Whether the language model runs on the user's own computer. */
export const isModelHere = ({ chat }: { chat?: AiListener }): boolean => !!chat && !chat.host;

/** Whether the app's own painter makes the pictures, and no image model. */
export const isPaintedHere = (listeners: AiListeners): boolean => !listeners.isHosted && !listeners.pictures;

/** How many times as long as usual an answer may take. */
export const patienceWith = (listeners: { chat?: AiListener }): number =>
  isModelHere(listeners) ? SLOWNESS : 1;
