/** News that users see once. */
export interface Announcement {
  id: string;
  title: string;
  message: string;
}

/** The same as its makers write it. */
export interface PlannedAnnouncement extends Announcement {
  enabled: boolean;
  /** Whoever has opened the app less often isn't told yet. */
  minLaunchCount?: number;
}

/** The first that is due. A text that can't be read ends the choice: something is wrong with the plan. */
export function chooseAnnouncement(
  texts: readonly string[],
  shownIds: readonly unknown[],
  launchCount: number,
): Announcement | null {
  for (const text of texts) {
    if (!text) continue;
    const { id, title, message, enabled, minLaunchCount = 0 } = JSON.parse(text) as PlannedAnnouncement;
    if (enabled === true && launchCount >= minLaunchCount && !shownIds.includes(id)) {
      return { id, title, message };
    }
  }
  return null;
}
