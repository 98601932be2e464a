import type { AudioStatus } from 'expo-audio';

/** A player of the phone, whose sounds load and end when a test says so. */
export class PhonePlayer {
  static all: PhonePlayer[] = [];

  volume = 1;
  loop = false;
  playing = false;
  isLoaded = false;
  currentTime = 0;
  released = false;
  private listener = (_status: Partial<AudioStatus>) => {};

  constructor(public source: unknown) {
    PhonePlayer.all.push(this);
  }

  get currentStatus() {
    const { isLoaded, playing, currentTime } = this;
    return { isLoaded, playing, currentTime, duration: 3, didJustFinish: false };
  }
  addListener(_event: string, listener: (status: Partial<AudioStatus>) => void) {
    this.listener = listener;
    return { remove: () => {} };
  }
  private report(change = {}) {
    this.listener({ ...this.currentStatus, ...change });
  }
  play() {
    this.playing = true;
    this.report();
  }
  pause() {
    this.playing = false;
    this.report();
  }
  replace(source: unknown) {
    // A phone's player goes on with the next clip when it was playing.
    Object.assign(this, { source, isLoaded: false, currentTime: 0 });
    this.report();
  }
  async seekTo(seconds: number) {
    this.currentTime = seconds;
  }
  remove() {}
  release() {
    this.released = true;
    this.playing = false;
  }

  load() {
    this.isLoaded = true;
    this.report();
  }
  end() {
    this.playing = false;
    this.currentTime = 3;
    this.report({ didJustFinish: true });
  }
}
