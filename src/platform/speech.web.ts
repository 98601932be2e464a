import { chooseVoice } from '@/rules/voices/deviceVoice';
import { genderOfVoice } from '@/rules/voices/voiceNames';

import type * as Phone from './speech';

export type { DeviceVoice, SpeechEvents, Utterance } from './speech';

/** Browsers fetch the list of their voices when it is first asked for. */
const LONGEST_LOOK = 1500;

// Some browsers have no speech at all.
const synthesis = () => globalThis.speechSynthesis as SpeechSynthesis | undefined;

const list = () => synthesis()?.getVoices() ?? [];

let looked: Promise<unknown> | undefined;

const untilListed = () =>
  (looked ??= new Promise((resolve) => {
    synthesis()?.addEventListener?.('voiceschanged', resolve, { once: true });
    setTimeout(resolve, synthesis() ? LONGEST_LOOK : 0);
  }));

export const findVoice: typeof Phone.findVoice = async (language, gender) => {
  if (!list().length) await untilListed();
  const found = chooseVoice(
    list().map(({ lang, voiceURI, name }) => ({ language: lang, id: voiceURI, name: `${name} ${voiceURI}` })),
    language,
    gender,
  );
  if (!found) return null;
  const spoken = found.language.replaceAll('_', '-');
  // Else the browser's own choice for a language is better than the first of the list.
  return gender && genderOfVoice(found.name) === gender
    ? { language: spoken, id: found.id, gender }
    : { language: spoken };
};

export const followVoices: typeof Phone.followVoices = (listener) => {
  synthesis()?.addEventListener?.('voiceschanged', listener);
  return () => synthesis()?.removeEventListener?.('voiceschanged', listener);
};

/** The tabs of a browser have one voice between them, which goes to the last one that speaks. */
let isTaken = false;
let otherTabs: BroadcastChannel | undefined;

function takeVoice(): void {
  isTaken = false;
  if (!otherTabs) {
    otherTabs = new BroadcastChannel('kovani-voice');
    otherTabs.onmessage = () => (isTaken = true);
  }
  // Before the first touch nothing will be heard from this one.
  if (navigator.userActivation?.hasBeenActive !== false) otherTabs.postMessage(null);
}

/** Browsers lose the events of an utterance that nobody holds. */
let held: SpeechSynthesisUtterance | undefined;

export const speak: typeof Phone.speak = ({ text, voice, pitch, pace, volume }, events) => {
  const utterance = new SpeechSynthesisUtterance(text);
  Object.assign(utterance, { lang: voice.language, pitch, rate: pace, volume });
  const own = voice.id && list().find(({ voiceURI }) => voiceURI === voice.id);
  if (own) utterance.voice = own;
  let isOver = false;
  utterance.onstart = () => isOver || events.onStart();
  utterance.onboundary = ({ charIndex }) => isOver || events.onWord(charIndex);
  utterance.onend = () => {
    if (isOver) return;
    // To cancel it now would silence the other tab.
    held = undefined;
    if (isTaken) events.onFail('interrupted');
    else events.onEnd();
  };
  // "not-allowed", as nothing may sound before the first touch, comes while `speak` is still at it.
  utterance.onerror = ({ error }) => queueMicrotask(() => isOver || events.onFail(error));
  held = utterance;
  takeVoice();
  synthesis()!.speak(utterance);
  return () => {
    isOver = true;
    if (held === utterance) synthesis()!.cancel();
  };
};
