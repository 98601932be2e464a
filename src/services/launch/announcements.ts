import { deviceStorage } from '@/platform/deviceStorage';
import { chooseAnnouncement, type Announcement } from '@/rules/launch/announcement';
import { TaskQueue } from '@/rules/shared/taskQueue';
import { RemoteConfigService } from '@/services/api/remoteConfig';
import { logger } from '@/services/shared/logger';

const STORAGE_KEY = 'shown_speaker_announcements';
const MAX_STORED = 10;

const choices = new TaskQueue();

/** What the makers of the app have to say at this launch. It counts as shown from here on; it never fails. */
export const getAnnouncementToShow = (launchCount: number): Promise<Announcement | null> =>
  choices.run(STORAGE_KEY, async () => {
    try {
      const shownIds = JSON.parse((await deviceStorage.getItem(STORAGE_KEY)) ?? '[]').slice(-MAX_STORED);
      const texts = RemoteConfigService.getInstance().getAnnouncements();
      const announcement = chooseAnnouncement(texts, shownIds, launchCount);
      if (announcement) {
        const stored = [...shownIds, announcement.id].slice(-MAX_STORED);
        await deviceStorage.setItem(STORAGE_KEY, JSON.stringify(stored));
      }
      return announcement;
    } catch (error) {
      logger.error('ANNOUNCEMENT_CHOICE_FAILED', error);
      return null;
    }
  });
