import { deviceStorage, onStoredElsewhere } from '@/platform/deviceStorage';

import { logger } from './logger';

/** One text that the device keeps while somebody works on it. */
export interface KeptText {
  /** What the last start of the app has left; empty when that is nothing. */
  restored: Promise<string>;
  /** In place of the last one. Nothing is kept of an empty text. */
  keep: (text: string) => void;
  /** Hears what another tab has put in its place. */
  follow: (hear: (text: string) => void) => void;
}

export function keepText(name: string): KeptText {
  const read = async () => (await deviceStorage.getItem(name)) ?? '';
  let wanted: string | undefined;
  let tried: string | undefined;
  /** As this tab has found or left it. */
  let own = '';
  let isBusy = true;

  const restored = read()
    .catch((error) => logger.warn('DRAFT_NOT_RESTORED', error))
    .then((text) => (own = text || ''));
  void restored.then(writeAll);

  /** While one write is under way, only the last of the next ones matters. */
  async function writeAll(): Promise<void> {
    isBusy = true;
    while (tried !== wanted) {
      tried = wanted;
      await write(wanted!).catch((error) => logger.warn('DRAFT_NOT_KEPT', error));
    }
    isBusy = false;
  }

  async function write(text: string): Promise<void> {
    const found = await read();
    // Another tab's, which that one alone replaces and forgets.
    if (found && found !== own) return;
    await (text ? deviceStorage.setItem(name, text) : deviceStorage.removeItem(name));
    own = text;
  }

  return {
    restored,
    keep(text) {
      wanted = text;
      if (!isBusy) void writeAll();
    },
    follow(hear) {
      onStoredElsewhere((key) => {
        if (key !== name) return;
        read().then(
          (text) => hear((own = text)),
          (error) => logger.warn('DRAFT_NOT_FOLLOWED', error),
        );
      });
    },
  };
}
