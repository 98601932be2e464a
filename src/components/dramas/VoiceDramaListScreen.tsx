import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Choices } from '@/components/shared/Choices';
import { PageList } from '@/components/shared/PageList';
import { Screen } from '@/components/shared/Screen';
import { SearchInputBar } from '@/components/shared/SearchInputBar';
import { useVoiceDramaList } from '@/hooks/dramas/voiceDramas';
import { useTranslation } from '@/i18n';
import type { VoiceDrama } from '@/rules/dramas/drama';
import { SPACING } from '@/theme';

import { DramaCard } from './DramaCard';

const keyOf = ({ dramaId }: VoiceDrama) => dramaId;

/** All dramas, to be searched and narrowed down to a genre. */
export function VoiceDramaListScreen() {
  const { t } = useTranslation();
  const dramas = useVoiceDramaList();
  const [text, setText] = useState('');
  const [genre, setGenre] = useState('');

  const { data } = dramas;
  const genres = useMemo(() => [...new Set(data?.map((drama) => drama.genre))].filter(Boolean), [data]);
  const visible = useMemo(() => {
    const wanted = text.trim().toLocaleLowerCase();
    return data?.filter(
      (drama) =>
        (!genre || drama.genre === genre) &&
        [drama.title, drama.subtitle, drama.description].some((said) =>
          said?.toLocaleLowerCase().includes(wanted),
        ),
    );
  }, [data, text, genre]);

  return (
    <Screen
      scrolls={false}
      above={
        <View>
          <View style={styles.search}>
            <SearchInputBar
              label={t('common.search')}
              autoFocus={false}
              value={text}
              onChangeText={setText}
              onClear={() => setText('')}
            />
          </View>
          <Choices
            scrolls
            label={t('common.search')}
            choices={[
              { value: '', label: t('home.search.filter.all') },
              ...genres.map((value) => ({ value, label: value })),
            ]}
            value={genre}
            onChange={setGenre}
          />
        </View>
      }
    >
      <PageList
        from={{ ...dramas, data: visible }}
        row={DramaCard}
        keyOf={keyOf}
        empty={t('common.noResults')}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  search: { flexDirection: 'row', paddingHorizontal: SPACING.md, paddingTop: SPACING.sm },
});
