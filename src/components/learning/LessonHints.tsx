import { use } from 'react';

import { NewestExchangeContext } from '@/components/chat/messageContext';
import { OpenChatContext } from '@/hooks/chat/openChat';
import type { InteractionPair } from '@/rules/chat/pairs';
import { findLearningData, readLearningData } from '@/rules/learning/learningData';

import { JapaneseLearningHintBox } from './JapaneseLearningHintBox';

/** What can be learned from the replies of an exchange, if anything. */
export function LessonHints({ exchange: { id, assistantMessages } }: { exchange: InteractionPair }) {
  const stored = findLearningData(assistantMessages);
  return stored ? <Hints exchangeId={id} stored={stored} /> : null;
}

/** The hints themselves are drawn anew only where they open or close with a new exchange. */
function Hints({ exchangeId, stored }: { exchangeId: string; stored: unknown }) {
  const isNewest = use(NewestExchangeContext) === exchangeId;
  const setDraft = use(OpenChatContext)?.setDraft;
  return (
    <JapaneseLearningHintBox data={readLearningData(stored)} defaultExpanded={isNewest} onInsert={setDraft} />
  );
}
