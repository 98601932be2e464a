import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { LessonHints } from '@/components/learning/LessonHints';
import { AdventureTurn } from '@/components/rpg/turn/AdventureTurn';
import { SceneArea } from '@/components/scenes/SceneArea';
import type { InteractionPair } from '@/rules/chat/pairs';
import { SPACING } from '@/theme';

import { AssistantMessageView } from './AssistantMessageView';
import { UserMessageView } from './UserMessageView';

/** One exchange: what the user said, the replies to it, and the picture of the scene. */
export const ImmersiveMessageCard = memo(function ImmersiveMessageCard({
  interaction,
}: {
  interaction: InteractionPair;
}) {
  const { userMessage, assistantMessages } = interaction;
  return (
    <View style={styles.card}>
      {userMessage ? <UserMessageView message={userMessage} /> : null}
      <AdventureTurn exchange={interaction}>
        <View accessibilityLiveRegion="polite" style={styles.replies}>
          {assistantMessages.map((message, index) => (
            <AssistantMessageView
              key={message.id}
              message={message}
              isLast={index === assistantMessages.length - 1}
            />
          ))}
        </View>
        <LessonHints exchange={interaction} />
        <SceneArea exchange={interaction} />
      </AdventureTurn>
    </View>
  );
});

const styles = StyleSheet.create({
  card: { gap: SPACING.sm, paddingHorizontal: SPACING.md, paddingBottom: SPACING.md },
  replies: { gap: SPACING.sm },
});
