import { download, findDownload } from '@/platform/downloads';
import { musicFileName } from '@/rules/chat/music';
import { logger } from '@/services/shared/logger';

const FOLDER = 'chat-bgm';

const underWay = new Map<string, Promise<void>>();

/** What a player plays at once: the kept file, or the address itself, whose file is then there the next time. */
export function resolveMusicSource(url: string | number): string | number {
  if (typeof url === 'number') return url;
  const name = musicFileName(url);
  try {
    const kept = findDownload(FOLDER, name);
    if (kept) return kept;
    if (!underWay.has(name)) {
      const fetching = download(url, FOLDER, name)
        .catch((error) => logger.warn('CHAT_BGM_NOT_KEPT', error))
        .finally(() => underWay.delete(name));
      underWay.set(name, fetching);
    }
  } catch (error) {
    logger.warn('CHAT_BGM_NOT_KEPT', error);
  }
  return url;
}
