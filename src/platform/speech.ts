import { getAvailableVoicesAsync, speak as speakOnPhone, stop } from 'expo-speech';
import { AppState, Platform } from 'react-native';

import { chooseVoice } from '@/rules/voices/deviceVoice';
import { genderOfVoice, type VoiceGender } from '@/rules/voices/voiceNames';

import { holdSound } from './soundSession';

export interface DeviceVoice {
  language: string;
  /** Missing where the system itself knows the best voice of a language. */
  id?: string;
  /** Whose it is, when that was asked for and is known. */
  gender?: VoiceGender;
}

export interface Utterance {
  text: string;
  voice: DeviceVoice;
  pitch: number;
  pace: number;
  volume: number;
}

export interface SpeechEvents {
  onStart: () => void;
  /** The word that begins at this place in the text comes next. Not every voice tells. */
  onWord: (index: number) => void;
  onEnd: () => void;
  /** It was not said, or not to its end. */
  onFail: (reason: string) => void;
}

/** A phone without any speech engine never answers. */
const LONGEST_LOOK = 3000;

const needsNetwork = ({ identifier }: { identifier: string }) => Number(/network/i.test(identifier));

/** Null when the device has no voice for the language. A woman's or a man's is found where there is such a one. */
export async function findVoice(language: string, gender?: VoiceGender): Promise<DeviceVoice | null> {
  const nothing = new Promise<[]>((resolve) => setTimeout(resolve, LONGEST_LOOK, []));
  const voices = await Promise.race([getAvailableVoicesAsync(), nothing]).catch(() => []);
  const found = chooseVoice(
    [...voices]
      .sort((a, b) => needsNetwork(a) - needsNetwork(b))
      .map(({ language: spoken, identifier, name }) => ({
        language: spoken,
        id: identifier,
        name: `${name} ${identifier}`,
      })),
    language,
    gender,
  );
  if (!found) return null;
  const isWished = !!gender && genderOfVoice(found.name) === gender;
  return {
    language: found.language,
    // Android takes the name of a language with its country for an unknown one.
    id: isWished || Platform.OS === 'android' ? found.id : undefined,
    gender: isWished ? gender : undefined,
  };
}

/** Tells whenever the device has learnt of other voices; phones know theirs from the start. */
export const followVoices =
  (_listener: () => void): (() => void) =>
  () => {};

/** Gives what silences it, after which nothing more is told. A device says one thing at a time. */
export function speak(
  { text, voice, pitch, pace, volume }: Utterance,
  { onStart, onWord, onEnd, onFail }: SpeechEvents,
): () => void {
  let isOver = false;
  // Clips fall silent by themselves when the user leaves the app.
  const appState = AppState.addEventListener('change', (state) => {
    if (state === 'background') void stop();
  });
  const letGo = holdSound();
  const leave = () => {
    appState.remove();
    letGo();
  };
  const atEnd = (tell: () => void) => () => {
    leave();
    if (!isOver) tell();
  };
  speakOnPhone(text, {
    language: voice.language,
    voice: voice.id,
    pitch,
    rate: pace,
    volume,
    onStart() {
      if (!isOver) onStart();
    },
    onBoundary({ charIndex }: { charIndex: number }) {
      if (!isOver) onWord(charIndex);
    },
    onDone: atEnd(onEnd),
    onStopped: atEnd(() => onFail('SPEECH_STOPPED')),
    onError: atEnd(() => onFail('SPEECH_FAILED')),
  });
  return () => {
    isOver = true;
    leave();
    void stop();
  };
}
