import { useRouter } from 'expo-router';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { PressableScale } from '@/components/shared/PressableScale';
import { ScreenLoadingView } from '@/components/shared/ScreenLoadingView';
import { InitializationErrorView } from '@/components/shell/InitializationErrorView';
import { useOfficialCharacters } from '@/hooks/home/useOfficialCharacters';
import { useTabBarBottomInset } from '@/hooks/ui/useTabBarBottomInset';
import { Picture } from '@/platform/picture';
import type { PublicSessionCharacterProjection } from '@/rules/characters/sessionCharacter';
import { BORDER_RADIUS, SPACING, useThemedStyles, type Theme } from '@/theme';

/** The people that the app comes with. */
export function HomeScreen() {
  const styles = useThemedStyles(createStyles);
  const paddingBottom = useTabBarBottomInset();
  const { data: characters, isError, refetch } = useOfficialCharacters();
  if (isError) return <InitializationErrorView onRetry={refetch} />;
  if (!characters) return <ScreenLoadingView />;
  return (
    <ScrollView contentContainerStyle={[styles.page, { paddingBottom }]}>
      {characters.map((character) => (
        <Card key={character.sessionId} character={character} />
      ))}
    </ScrollView>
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
      <Picture address={avatarImage} aspectRatio={3 / 4} />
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
    page: { flexDirection: 'row', flexWrap: 'wrap', padding: SPACING.md, gap: SPACING.md },
    card: {
      // Two in a row, whatever the gap takes.
      flexBasis: '40%',
      flexGrow: 1,
      overflow: 'hidden',
      borderRadius: BORDER_RADIUS.xxl,
      backgroundColor: colors.ui.background.card,
    },
    texts: { gap: SPACING.xxs, padding: SPACING.sm, paddingHorizontal: 12 },
    name: { ...typography.preset.bodyLargeBold, color: colors.ui.text.primary },
    occupation: { ...typography.preset.bodySmall, minHeight: 40, color: colors.ui.text.secondary },
  });
