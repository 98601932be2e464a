import type { FeedCursor } from '@/rules/characters/publicCharacter';

/** No plain object: the query cache takes two that hold the same for one, and hands out the older. */
class Cursor implements FeedCursor {
  constructor(readonly queryKey: string) {
    Object.freeze(this);
  }
}

/** Gives out places in a list. What is behind a place stays here, for as long as somebody holds its cursor. */
export function createCursors<Position>(refusal: string) {
  const positions = new WeakMap<FeedCursor, Position>();
  return {
    give(queryKey: string, position: Position): FeedCursor {
      const cursor = new Cursor(queryKey);
      positions.set(cursor, position);
      return cursor;
    },
    /** Refuses a cursor of another list, and one that was not given out here. */
    find(cursor: FeedCursor, queryKey: string): Position {
      const position = positions.get(cursor);
      if (!position || cursor.queryKey !== queryKey) throw new Error(refusal);
      return position;
    },
  };
}
