type Release = (userId: string) => void;

const releases = new Set<Release>();

/** Has the reset run whenever a user's session ends. Gives back how to take it out again. */
export function registerSessionResource(release: Release): () => void {
  releases.add(release);
  return () => {
    releases.delete(release);
  };
}

export function releaseSessionResources(userId: string): void {
  for (const release of [...releases]) {
    try {
      release(userId);
    } catch {
      // The others must be released all the same.
    }
  }
}
