import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { AdventureTurn } from '@/components/rpg/turn/AdventureTurn';
import type { InteractionPair } from '@/rules/chat/pairs';
import { SPACING } from '@/theme';

import { AssistantMessageView } from './AssistantMessageView';
import { SceneMedia } from './SceneMedia';
import { UserMessageView } from './UserMessageView';

/** One exchange: what the user said, the replies to it, and the picture of the scene. */
export const ImmersiveMessageCard = memo(function ImmersiveMessageCard({
  interaction,
}: {
  interaction: InteractionPair;
}) {
  const { userMessage, assistantMessages } = interaction;
  const scene = assistantMessages.find(({ metadata }) => metadata?.sceneImageUrl)?.metadata;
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
        {scene ? <SceneMedia imageUrl={scene.sceneImageUrl!} videoUrl={scene.sceneVideoUrl} /> : null}
      </AdventureTurn>
    </View>
  );
});

const styles = StyleSheet.create({
  card: { gap: SPACING.sm, paddingHorizontal: SPACING.md, paddingBottom: SPACING.md },
  replies: { gap: SPACING.sm },
});
