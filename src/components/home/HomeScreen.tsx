import { useRouter } from 'expo-router';
import { FlatList, Image, StyleSheet, Text, View } from 'react-native';

import { PressableScale } from '@/components/shared/PressableScale';
import { ScreenLoadingView } from '@/components/shared/ScreenLoadingView';
import { InitializationErrorView } from '@/components/shell/InitializationErrorView';
import { useOfficialCharacters } from '@/hooks/home/useOfficialCharacters';
import { useTabBarBottomInset } from '@/hooks/ui/useTabBarBottomInset';
import type { PublicSessionCharacterProjection } from '@/services/characters/sessionCharacter';
import { BORDER_RADIUS, SPACING, useThemedStyles, type Theme } from '@/theme';

/** The people that the app comes with. */
export function HomeScreen() {
  const styles = useThemedStyles(createStyles);
  const paddingBottom = useTabBarBottomInset();
  const { data: characters, isError, refetch } = useOfficialCharacters();
  if (isError) return <InitializationErrorView onRetry={refetch} />;
  if (!characters) return <ScreenLoadingView />;
  return (
    <FlatList
      data={characters}
      keyExtractor={({ sessionId }) => sessionId}
      renderItem={({ item }) => <Card character={item} />}
      numColumns={2}
      columnWrapperStyle={styles.row}
      contentContainerStyle={[styles.page, { paddingBottom }]}
    />
  );
}

function Card({ character }: { character: PublicSessionCharacterProjection }) {
  const styles = useThemedStyles(createStyles);
  const router = useRouter();
  const { sessionId, settings } = character;
  const { speakerName, occupation, avatarImage } = settings;
  return (
    <PressableScale
      aria-label={`${speakerName}, ${occupation}`}
      onPress={() => router.push({ pathname: '/chat/[id]', params: { id: sessionId } })}
      style={styles.card}
    >
      <Image source={{ uri: avatarImage ?? undefined }} style={styles.picture} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>
          {speakerName}
        </Text>
        <Text numberOfLines={2} style={styles.occupation}>
          {occupation}
        </Text>
      </View>
    </PressableScale>
  );
}

const createStyles = ({ colors, typography }: Theme) =>
  StyleSheet.create({
    page: { padding: SPACING.md, gap: SPACING.md },
    row: { gap: SPACING.md },
    card: {
      flex: 1,
      overflow: 'hidden',
      borderRadius: BORDER_RADIUS.xxl,
      backgroundColor: colors.ui.background.card,
    },
    picture: { width: '100%', aspectRatio: 3 / 4 },
    texts: { gap: SPACING.xxs, padding: SPACING.sm, paddingHorizontal: 12 },
    name: { ...typography.preset.bodyLargeBold, color: colors.ui.text.primary },
    occupation: { ...typography.preset.bodySmall, minHeight: 40, color: colors.ui.text.secondary },
  });
