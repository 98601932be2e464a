import { NotLoaded } from '../notLoaded';
import { nodeAt, type Node } from './node';

/** A chat's messages stay on the device until somebody asks for them. `null` stands for any name. */
const MESSAGES = ['users', null, 'chatSessions', null, 'interactions'];

const fits = (path: readonly string[]) =>
  path.every((key, depth) => depth >= MESSAGES.length || (MESSAGES[depth] ?? key) === key);

/** Where a record of the tree is kept. */
export const areaOf = (place: readonly string[]): 'tree' | 'messages' =>
  place.length > MESSAGES.length && fits(place) ? 'messages' : 'tree';

/** The places whose messages have been read from the device. */
export class LoadedPlaces {
  private readonly places = new Set<string>();

  constructor(private readonly load: (path: readonly string[]) => Promise<void>) {}

  /** The place that has to be loaded before `path` can be read or written; undefined when all of it is there. */
  missingFor(path: readonly string[]): string | undefined {
    if (!fits(path)) return undefined;
    const place = path.slice(0, MESSAGES.length);
    for (let end = 0; end <= place.length; end++) {
      if (this.places.has(place.slice(0, end).join('/'))) return undefined;
    }
    return place.join('/');
  }

  add(place: string): void {
    this.places.add(place);
  }

  /** What stands at a path. Messages that are still on the device are never taken for none. */
  read(root: Node, path: readonly string[]): Node {
    if (this.missingFor(path) !== undefined) throw new NotLoaded(path.join('/'), () => this.load(path));
    return nodeAt(root, path);
  }
}
