/** What a message is at least, for the conversation to find it again. */
interface Identified {
  id: string;
}

/** A new object at each change, in which what didn't change is the same as before. */
export interface ConversationSnapshot<Message extends Identified> {
  /** Oldest first: the stored ones, those on their way and those that failed, so that no reader has to merge them. */
  messages: readonly Message[];
  /**
   * The reply that is being shown word by word, as far as it has come. It stands apart, because a long list can't be
   * drawn again for every word.
   */
  revealed: { id: string; text: string } | null;
  /** Empty may mean that nothing has been read yet. */
  isLoading: boolean;
  /** Whether scrolling up can bring more. */
  hasOlder: boolean;
  /** Why the records can't be followed; what was read before stays. */
  error: Error | null;
}

/**
 * One open chat, and all there is to know about its messages. It follows the stored records, and everything that sends,
 * speaks or gives works on it, so that a late answer finds its message whatever has happened since. It closes when
 * nobody listens and nothing is under way: a turn is finished although its screen is gone.
 */
export interface Conversation<Message extends Identified> {
  /** For React's external-store hook, together with `snapshot`. Gives back how to stop listening. */
  subscribe: (listener: () => void) => () => void;
  snapshot: () => ConversationSnapshot<Message>;
  /** Shows messages before they are stored: what the user has just sent must not wait for the back end. */
  add: (...messages: Message[]) => void;
  /** Changes the message of the moment, never one that the caller has kept. One that is gone stays gone. */
  change: (id: string, changes: Partial<Message>) => void;
  /** Takes a message away at once, whether it was stored or not. */
  remove: (id: string) => void;
  /** Asked for again while it runs, it reads only once: scrolling asks many times. */
  loadOlder: () => Promise<void>;
}
