import { GAME_SFX, type GameSound } from '@/assets/rpg';
import { createSoundPlayer, preparePlayback } from '@/platform/audio';

/** Plays a short sound beside whatever else is heard. A game without its sounds goes on. */
export function playGameSound(name: GameSound): void {
  try {
    const player = createSoundPlayer();
    const free = () => {
      stop();
      player.setSource(null);
    };
    const stop = player.subscribe(({ finished }) => {
      if (finished) free();
    });
    player.setSource(GAME_SFX[name]);
    preparePlayback().then(player.play).catch(free);
  } catch {
    // Nobody has asked for it.
  }
}
