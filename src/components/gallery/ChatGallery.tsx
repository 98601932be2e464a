import { useRef, useState } from 'react';

import { portraits } from '@/assets/characters';
import { ImmersiveChatLayout } from '@/components/chat/ImmersiveChatLayout';
import { ImmersiveMessagePager } from '@/components/chat/ImmersiveMessagePager';
import { LongWaitNotification } from '@/components/chat/LongWaitNotification';
import { ReplyAudioContext } from '@/components/chat/messageContext';
import { useTranslation } from '@/i18n';
import { shippedPictureAddress } from '@/platform/shippedPicture';
import type { ChatMessage } from '@/rules/chat/messages';
import { toMessageSegments } from '@/rules/chat/replySegments';
import type { JapaneseLearningData } from '@/rules/learning/learningData';

import { useChatControls } from './chatControls';

declare global {
  /** What doesn't come before a test lets it in. */
  var held: Partial<Record<'page' | 'reply', () => void>> | undefined;
}

const PAGE = 20;
const MINUTE = 60_000;
const OPENED = Date.now();

const QUESTIONS = [
  'Good morning! Did the parcel for the second floor arrive?',
  'I have finally planted the tomatoes.\nThe basil moved to the windowsill, where it gets more sun.',
  'Ha!',
  'What did you think of the concert yesterday? I could not stop humming the last song on my way home.',
];
const REPLIES = [
  '*waves from the balcony* It did. I put it next to your door, and the cat has been guarding it ever since.',
  'Tomatoes and basil are old friends. Give them a month and we will have a feast. '.repeat(4).trim(),
  'Tell me more.',
  'The last one was the best! *hums* I have looked up who wrote it: she lives two streets from here, teaches the cello, and plays in the park on Sundays.',
];

const HINTS: JapaneseLearningData = {
  jlpt: 'N5',
  hintText: 'The weather is nice today. Did you go for a walk?',
  userFeedback: 'Well said!',
  grammarTip: '「〜ましたか」 asks whether something was done.',
  nextPrompt: 'はい、公園に行きました。',
  culturalNote: 'Many talks begin with the weather.',
  tokens: ['今日/きょう', 'は', '天気/てんき', 'が', 'いい', 'です', 'ね', '。'].map((word) => {
    const [surface, reading = ''] = word.split('/');
    return { surface: surface!, reading, meaning: reading && 'a word' };
  }),
  vocabularyHints: ['天気/てんき', '散歩/さんぽ', '公園/こうえん'].map((hint) => {
    const [word, reading] = hint.split('/');
    return { word: word!, reading: reading!, meaning: 'a word' };
  }),
  corrections: [
    { original: '公園を行きます', corrected: '公園に行きます', explanation: 'Ways end with 「に」.' },
  ],
};

/** The newest ones are always the same, however many stand before them. */
function makeMessage(age: number, isLesson: boolean): ChatMessage {
  const isReply = age % 2 === 0;
  const turn = Math.floor(age / 2);
  const texts = isReply ? REPLIES : QUESTIONS;
  const content = texts[turn % texts.length]!;
  return {
    id: `made-${age}`,
    role: isReply ? 'assistant' : 'user',
    content,
    timestamp: OPENED - age * MINUTE,
    status: 'completed',
    messageSegments: isReply ? toMessageSegments(content) : undefined,
    metadata: {
      ...(isReply && isLesson && { japaneseLearningData: HINTS }),
      ...(isReply && turn % 3 === 0 && { audioStorageUrl: `voice-${age}` }),
      ...(age === 3 && { attachedImageUrl: shippedPictureAddress(portraits['en-2']!) }),
      ...(age === 6 && { sceneImageUrl: shippedPictureAddress(portraits['en-3']!) }),
    },
  };
}

const makeMessages = (from: number, to: number, isLesson: boolean) =>
  Array.from({ length: to - from }, (_, index) => makeMessage(to - 1 - index, isLesson));

const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));
const untilLetIn = (what: 'page' | 'reply') =>
  new Promise<void>((letIn) => {
    globalThis.held = { ...globalThis.held, [what]: letIn };
  });

interface ChatGalleryProps {
  /** Messages that are there at once. */
  count: number;
  /** Messages that come in older pages. */
  older: number;
  /** Each of these has to be let in. */
  isHeld: boolean;
  /** Every reply has its hints. */
  isLesson: boolean;
}

/** A made-up chat. */
export function ChatGallery({ count, older, isHeld, isLesson }: ChatGalleryProps) {
  const { t } = useTranslation();
  const [messages, setMessages] = useState(() => {
    const made = makeMessages(0, count, isLesson);
    // From here on it is measured how long a chat takes to open.
    performance.mark('chat');
    return made;
  });
  const [revealed, setRevealed] = useState<{ id: string; text: string } | null>(null);
  const [left, setLeft] = useState(older);
  const [playing, setPlaying] = useState<string | null>(null);
  /** What was said last can bring a state about: "slow", "error", "voice". */
  const [text, setText] = useState('');
  const isReading = useRef(false);
  const isBusy = messages.at(-1)?.status === 'pending';

  const change = (id: string, changes: Partial<ChatMessage>) =>
    setMessages((all) => all.map((message) => (message.id === id ? { ...message, ...changes } : message)));
  const remove = (id: string) => setMessages((all) => all.filter((message) => message.id !== id));

  async function loadOlder() {
    if (isReading.current) return;
    isReading.current = true;
    if (isHeld) await untilLetIn('page');
    isReading.current = false;
    const size = Math.min(PAGE, left);
    const start = count + older - left;
    setMessages((all) => [...makeMessages(start, start + size, isLesson), ...all]);
    setLeft(left - size);
  }

  /** "fail" isn't taken; anything else is answered word by word, "later" when that is let in. */
  async function answer(id: string, content: string) {
    const reply: ChatMessage = {
      id: `${id}_reply`,
      role: 'assistant',
      content: '',
      timestamp: Date.now() + 1,
      status: 'pending',
    };
    change(id, { status: 'completed' });
    setMessages((all) => [...all, reply]);
    await (content === 'later' ? untilLetIn('reply') : wait(1500));
    if (content === 'fail') {
      remove(reply.id);
      change(id, { status: 'failed' });
      return;
    }
    const words = REPLIES[1]!.split(' ');
    for (const index of words.keys()) {
      setRevealed({ id: reply.id, text: words.slice(0, index + 1).join(' ') });
      await wait(30);
    }
    const metadata = isLesson ? { japaneseLearningData: HINTS } : undefined;
    change(reply.id, { content: words.join(' '), status: 'completed', metadata });
    setRevealed(null);
  }

  const { background, header, composer, speechLine, floatingControl, sheets } = useChatControls({
    isLoading: isBusy,
    onSend(content, picture) {
      const id = `sent-${Date.now()}`;
      setText(content);
      setMessages((all) => [
        ...all,
        {
          id,
          role: 'user',
          content,
          timestamp: Date.now(),
          status: 'completed',
          ...(picture && { metadata: { attachedImageUrl: picture } }),
        },
      ]);
      void answer(id, content);
    },
  });

  return (
    <ImmersiveChatLayout
      backgroundImageUrl={shippedPictureAddress(portraits['en-1']!)}
      selectedBackgroundUrl={background ?? undefined}
      header={header}
      composer={composer}
      speechLine={speechLine}
      floatingControl={floatingControl}
      notice={<LongWaitNotification isWaiting={text === 'slow'} after={0} />}
    >
      <ReplyAudioContext
        value={{
          address: playing,
          isPlaying: !!playing,
          isLoading: false,
          awaited: text === 'voice' ? [messages.at(-1)!.id] : [],
          toggle: (address) => setPlaying(playing ? null : address),
        }}
      >
        <ImmersiveMessagePager
          messages={messages}
          revealed={revealed}
          error={text === 'error' ? t('chat.errors.loadSession') : null}
          hasMore={left > 0}
          onLoadMore={loadOlder}
          onTranslate={async (original) => original.toUpperCase()}
          onDeleteMessage={remove}
          onReportMessage={() => {}}
          onSendAgain={(id) => void answer(id, '')}
        />
      </ReplyAudioContext>
      {sheets}
    </ImmersiveChatLayout>
  );
}
