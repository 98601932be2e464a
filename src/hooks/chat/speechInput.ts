import { LOCALES, type LanguageCode } from '@/constants/languages';
import type { useHapticFeedback } from '@/hooks/ui/useHapticFeedback';
import i18n from '@/i18n';
import {
  askForMicrophone,
  isSpeechRecognitionAvailable,
  listen,
  type Listening,
} from '@/platform/speechRecognition';
import { logger } from '@/services/shared/logger';

export interface SpeechView {
  isRecognizing: boolean;
  /** What is being heard, or how it stands with that. */
  realtimeText: string;
  /** Seconds until the microphone closes. */
  remainingTime: number;
  error: string | null;
}

interface Speaker extends Pick<
  ReturnType<typeof useHapticFeedback>,
  'errorFeedback' | 'lightTap' | 'selectionFeedback' | 'successFeedback'
> {
  /** Takes what was said, as often as it is said. */
  onText: (text: string) => void;
  /** What the user speaks here. */
  language: () => LanguageCode;
  /** Whoever else can be heard would be written down as well. */
  silenceOthers: () => void;
}

interface Attempt {
  /** The system asks its user for the microphone. */
  isAsking?: boolean;
  listening?: Listening;
  isStopping?: boolean;
}

const LONGEST_S = 30;
const COUNTDOWN_S = 5;
/** What was said last is still being worked on after the microphone has closed. */
const LAST_WORDS_MS = 5000;
const ERROR_MS = 3000;
const DONE_MS = 1000;

const QUIET: SpeechView = { isRecognizing: false, realtimeText: '', remainingTime: 0, error: null };

/** What the system itself says of them is English, whatever the user speaks. */
const REASONS: Record<string, 'noSpeechDetected' | 'microphoneRequired'> = {
  'no-speech': 'noSpeechDetected',
  // In a browser the user is asked only now.
  'not-allowed': 'microphoneRequired',
};

/**
 * Turns what the user says into text. However it ends, and whatever the recogniser reports or fails to report, the
 * microphone is closed then.
 */
export function createSpeechInput(speaker: Speaker) {
  let view = QUIET;
  const listeners = new Set<() => void>();
  /** From the tap to the end. */
  let attempt = null as Attempt | null;
  let timer: ReturnType<typeof setTimeout> | undefined;

  function show(changes: Partial<SpeechView>) {
    view = { ...view, ...changes };
    listeners.forEach((listener) => listener());
  }

  /** One thing at a time is waited for. */
  function after(delay: number, action: () => void) {
    clearTimeout(timer);
    timer = setTimeout(action, delay);
  }

  function end(changes: Partial<SpeechView> = {}) {
    clearTimeout(timer);
    const ended = attempt;
    attempt = null;
    try {
      ended?.listening?.cancel();
    } catch (error) {
      logger.warn('SPEECH_NOT_CANCELLED', error);
    }
    show({ ...QUIET, ...changes });
  }

  function fail(error: string, realtimeText = '') {
    end({ error, realtimeText });
    speaker.errorFeedback();
    after(ERROR_MS, () => show(QUIET));
  }

  function stop() {
    if (!attempt || attempt.isStopping) return;
    if (!attempt.listening || !view.isRecognizing) return end();
    attempt.isStopping = true;
    show({ remainingTime: 0, realtimeText: i18n.t('speech.recognition.processing') });
    after(LAST_WORDS_MS, end);
    try {
      attempt.listening.stop();
    } catch (error) {
      logger.warn('SPEECH_NOT_STOPPED', error);
      fail(i18n.t('speech.recognition.stopFailed'));
    }
  }

  function countDown() {
    after(1000, () => {
      const seconds = view.remainingTime - 1;
      if (seconds <= 0) return stop();
      const countdown = `🎤 ${i18n.t('speech.recognition.recordingCountdown', { seconds })}`;
      show({ remainingTime: seconds, ...(seconds <= COUNTDOWN_S && { realtimeText: countdown }) });
      countDown();
    });
  }

  async function start(): Promise<void> {
    if (attempt) return;
    clearTimeout(timer);
    const mine: Attempt = {};
    attempt = mine;
    show(QUIET);
    try {
      if (!isSpeechRecognitionAvailable()) {
        return end({
          error: i18n.t('speech.recognition.notAvailableHint'),
          realtimeText: `🚫 ${i18n.t('speech.recognition.notAvailable')}`,
        });
      }
      mine.isAsking = true;
      const isAllowed = await askForMicrophone();
      mine.isAsking = false;
      if (attempt !== mine) return;
      if (!isAllowed) {
        const error = i18n.t('speech.recognition.microphoneRequired');
        return end({ error, realtimeText: `🚫 ${error}` });
      }
      const isOver = () => attempt !== mine;
      speaker.silenceOthers();
      const listening = listen(LOCALES[speaker.language()], {
        onStart() {
          if (isOver()) return;
          const realtimeText = `🎤 ${i18n.t('speech.recognition.recordingInProgress')}`;
          show({ isRecognizing: true, remainingTime: LONGEST_S, realtimeText });
          speaker.selectionFeedback();
          countDown();
        },
        onText(text, isFinal) {
          if (isOver()) return;
          if (!isFinal) return show({ realtimeText: text });
          end({ realtimeText: `✅ ${i18n.t('speech.recognition.complete')}` });
          speaker.successFeedback();
          after(DONE_MS, () => show(QUIET));
          speaker.onText(text);
        },
        onEnd() {
          if (isOver()) return;
          end();
          speaker.lightTap();
        },
        onError(code, message) {
          if (isOver()) return;
          logger.warn('SPEECH_NOT_RECOGNISED', `${code} ${message}`);
          fail(i18n.t(`speech.recognition.${REASONS[code] ?? 'recognitionFailed'}`));
        },
      });
      // It may have ended before it had begun.
      if (isOver()) listening.cancel();
      else mine.listening = listening;
    } catch (error) {
      if (attempt !== mine) return;
      logger.warn('SPEECH_NOT_STARTED', error);
      const text = i18n.t('common.error.audio.recognitionFailed');
      fail(text, `❌ ${text}`);
    }
  }

  const cancel = () => {
    if (attempt || view.error) end();
  };

  return {
    view: () => view,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    start,
    /** Ends the recording; what was said so far still becomes text. */
    stop,
    /** Ends it, and forgets what was said, or why nothing could be heard. */
    cancel,
    /** The same for an app that is put in the background, where Android also puts it while it asks. */
    hide() {
      if (!attempt?.isAsking) cancel();
    },
  };
}

export type SpeechInput = ReturnType<typeof createSpeechInput>;
