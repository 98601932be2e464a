import { useRouter } from 'expo-router';
import { StyleSheet, View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { PressableScale } from '@/components/shared/PressableScale';
import { Screen } from '@/components/shared/Screen';
import { useOfficialCharacters } from '@/hooks/home/useOfficialCharacters';
import { Picture } from '@/platform/picture';
import type { PublicCharacter } from '@/rules/characters/publicCharacter';
import { BORDER_RADIUS, SPACING, useTheme } from '@/theme';

/** The people that the app comes with. */
export function HomeScreen() {
  return (
    <Screen title="KOVANI" from={useOfficialCharacters()} contentStyle={styles.page}>
      {(characters) =>
        characters.map((character) => <Person key={character.sessionId} character={character} />)
      }
    </Screen>
  );
}

function Person({ character }: { character: PublicCharacter }) {
  const router = useRouter();
  const { card } = useTheme().colors.ui.background;
  const { sessionId, settings } = character;
  const { speakerName, occupation, avatarImage } = settings;
  return (
    <PressableScale
      aria-label={`${speakerName}, ${occupation}`}
      onPress={() => router.push({ pathname: '/chat/[id]', params: { id: sessionId } })}
      style={[styles.card, { backgroundColor: card }]}
    >
      <Picture address={avatarImage} aspectRatio={3 / 4} />
      <View style={styles.texts}>
        <AppText preset="bodyLargeBold" numberOfLines={1}>
          {speakerName}
        </AppText>
        <AppText preset="bodySmall" color="secondary" numberOfLines={2} style={styles.occupation}>
          {occupation}
        </AppText>
      </View>
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  page: { flexDirection: 'row', flexWrap: 'wrap' },
  card: {
    // Two in a row, whatever the gap takes.
    flexBasis: '40%',
    flexGrow: 1,
    overflow: 'hidden',
    borderRadius: BORDER_RADIUS.xxl,
  },
  texts: { gap: SPACING.xxs, padding: SPACING.sm, paddingHorizontal: 12 },
  occupation: { minHeight: 40 },
});
