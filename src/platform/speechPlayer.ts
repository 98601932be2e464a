import { charactersASecond, pitchOn, takeSentence } from '@/rules/voices/deviceVoice';
import { readSpokenAddress, type SpokenWords } from '@/rules/voices/spokenAddress';

import type { SoundPlayer, SoundStatus } from './audio';
import { findVoice, speak, type DeviceVoice } from './speech';

/** A voice that has said nothing by then never will. */
const LONGEST_SILENCE = 5000;
/** A voice can be slower than expected. One that takes so many times as long has ended without telling. */
const SLOWEST = 2;
/** As often as players of files tell where they are. */
const STEP = 250;

/** Silences the one player that the device speaks for. */
let interrupt: (() => void) | undefined;

type Speech = Omit<SoundPlayer, 'setSource' | 'subscribe'> & { close: () => void };

/**
 * Says these words as a player plays a clip. After a pause it goes on with the word that it had reached, or with the
 * sentence where the voice doesn't tell its words.
 */
function openSpeech({ text, language, pitch, pace, gender }: SpokenWords, emit: () => void): Speech {
  const speed = charactersASecond(language) * pace;
  const duration = text.length / speed;
  /** Undefined while it is looked for, null when there is none. */
  let voice: DeviceVoice | null | undefined;
  /** How much of the text has been said, when that was known, and how far it goes until more is known. */
  let said = 0;
  let saidAt = 0;
  let sayingTo = 0;
  let volume = 1;
  let loop = false;
  let finished = false;
  let isClosed = false;
  let hush: (() => void) | undefined;
  let ticking: ReturnType<typeof setInterval> | undefined;

  function rest() {
    hush?.();
    hush = undefined;
    if (interrupt === pause) interrupt = undefined;
    saidAt = 0;
    clearInterval(ticking);
  }
  function pause() {
    if (!hush) return;
    rest();
    emit();
  }

  /** Resolves when it is to be heard, or when nobody wants to hear it any more. */
  const sayOn = () =>
    new Promise<void>((resolve, reject) => {
      const from = said;
      const sentence = takeSentence(text.slice(from));
      sayingTo = from + sentence.length;
      const fail = (reason: string) => {
        clearTimeout(waiting);
        // The name that browsers give it for clips, too.
        reject(Object.assign(new Error(reason), reason === 'not-allowed' && { name: 'NotAllowedError' }));
        rest();
        emit();
      };
      let waiting = setTimeout(fail, LONGEST_SILENCE, 'SPEECH_SILENT');
      const begun = () => {
        clearTimeout(waiting);
        resolve();
      };
      const reach = (place: number) => {
        begun();
        said = place;
        saidAt = Date.now();
        const expected = ((sayingTo - place) / speed) * 1000;
        waiting = setTimeout(giveUp, SLOWEST * expected + LONGEST_SILENCE);
        emit();
      };
      const end = () => {
        begun();
        said = sayingTo;
        saidAt = Date.now();
        if (said === text.length && loop) said = 0;
        if (said < text.length) return void sayOn().catch(() => {});
        hush = undefined;
        finished = true;
        rest();
        emit();
      };
      const giveUp = () => {
        silenceDevice();
        end();
      };
      const silenceDevice = speak(
        { text: sentence, voice: voice!, pitch: pitchOn(voice!, pitch), pace, volume },
        {
          onStart: () => reach(from),
          onWord: (index) => reach(from + index),
          onEnd: end,
          onFail: fail,
        },
      );
      hush = () => {
        begun();
        silenceDevice();
      };
    });

  async function play() {
    if (hush) return;
    if (!voice) throw new Error('NO_VOICE');
    interrupt?.();
    interrupt = pause;
    if (said === text.length) said = 0;
    finished = false;
    ticking = setInterval(emit, STEP);
    await sayOn();
  }

  void findVoice(language, gender).then((found) => {
    voice = found;
    if (!isClosed) emit();
  });

  return {
    get status(): SoundStatus {
      const heard = saidAt && ((Date.now() - saidAt) / 1000) * speed;
      const position = finished ? duration : Math.min(said + heard, Math.max(said, sayingTo)) / speed;
      return { loaded: voice !== undefined, playing: saidAt > 0, finished, position, duration };
    },
    play,
    pause,
    async seekTo(seconds) {
      const wasSaying = !!hush;
      rest();
      finished = false;
      const place = Math.min(Math.max(0, Math.round(seconds * speed)), text.length);
      // From the beginning of the word.
      said = text.slice(0, place).search(/\S*$/);
      emit();
      if (wasSaying) play().catch(() => {});
    },
    setVolume(value) {
      volume = value;
    },
    setLoop(value) {
      loop = value;
    },
    close() {
      isClosed = true;
      rest();
    },
  };
}

/** A player of files that plays the addresses of spoken words too, with the device's own voices. */
export function withSpeech(files: SoundPlayer): SoundPlayer {
  const listeners = new Set<(status: SoundStatus) => void>();
  let speech: Speech | null = null;
  let volume = 1;
  let loop = false;
  const tell = (status: SoundStatus) => listeners.forEach((listener) => listener(status));
  files.subscribe((status) => speech ?? tell(status));
  const player = () => speech ?? files;

  return {
    get status() {
      return player().status;
    },
    setSource(source) {
      speech?.close();
      const words = readSpokenAddress(source);
      if (!words) {
        speech = null;
        return files.setSource(source);
      }
      files.setSource(null);
      const opened = openSpeech(words, () => speech === opened && tell(opened.status));
      speech = opened;
      speech.setVolume(volume);
      speech.setLoop(loop);
      tell(speech.status);
    },
    play: () => player().play(),
    pause: () => player().pause(),
    seekTo: (seconds) => player().seekTo(seconds),
    setVolume(value) {
      volume = value;
      files.setVolume(value);
      speech?.setVolume(value);
    },
    setLoop(value) {
      loop = value;
      files.setLoop(value);
      speech?.setLoop(value);
    },
    subscribe(listener) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}
