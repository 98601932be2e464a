import { FlatList, StyleSheet, View } from 'react-native';

import { licences, type Licence } from '@/assets/licences';
import { AppText } from '@/components/shared/AppText';
import { Screen } from '@/components/shared/Screen';
import { useBottomInset } from '@/hooks/ui/useBottomInset';
import { SPACING } from '@/theme';

/** What others have made of the app, and on which terms. */
export function LicencesScreen() {
  const paddingBottom = useBottomInset();
  return (
    <Screen scrolls={false}>
      <FlatList
        data={licences}
        keyExtractor={({ names }) => names}
        renderItem={renderLicence}
        initialNumToRender={4}
        contentContainerStyle={[styles.list, { paddingBottom }]}
      />
    </Screen>
  );
}

const renderLicence = ({ item: { names, text } }: { item: Licence }) => (
  <View style={styles.licence}>
    <AppText preset="bodyMediumBold" style={styles.latin}>
      {names}
    </AppText>
    <AppText preset="caption" color="secondary" style={styles.latin}>
      {text}
    </AppText>
  </View>
);

const styles = StyleSheet.create({
  list: { gap: SPACING.lg, padding: SPACING.md },
  licence: { gap: SPACING.xs },
  // They are in English, whatever the app's language.
  latin: { writingDirection: 'ltr', textAlign: 'left' },
});
