import { useEffect, useState, type ComponentType } from 'react';
import { ActivityIndicator, FlatList, RefreshControl, StyleSheet, type FlatListProps } from 'react-native';

import { failureText } from '@/hooks/shared/tellFailure';
import { useBottomInset } from '@/hooks/ui/useBottomInset';
import { useTranslation } from '@/i18n';
import { mergeUniqueBy } from '@/rules/shared/lists';
import { SPACING, useTheme } from '@/theme';

import { Loaded, type Readable } from './Loaded';
import { Notice } from './Notice';

interface Pages<Item> extends Readable<Item[]> {
  hasNextPage?: boolean;
  isFetchingNextPage?: boolean;
  isFetchNextPageError?: boolean;
  fetchNextPage?: () => unknown;
}

interface PageListProps<Item, Props> extends Pick<
  FlatListProps<Item>,
  'ListHeaderComponent' | 'columnWrapperStyle' | 'contentContainerStyle' | 'numColumns' | 'testID'
> {
  /** What `useAccountPages` gives, or a query of the whole list. */
  from: Pages<Item>;
  /** A `memo` component, so that a further page draws only its own rows. */
  row: ComponentType<{ item: Item; index: number } & Props>;
  /** What every row is given besides. */
  rowProps?: Props;
  keyOf: (item: Item) => string;
  /** Said in place of an empty list. */
  empty: string;
}

/** A list that reads on as one scrolls, and anew when it is pulled down. It draws only the rows near the screen. */
export function PageList<Item, Props extends object = object>({
  from,
  row: Row,
  rowProps,
  keyOf,
  empty,
  numColumns = 1,
  columnWrapperStyle,
  ...props
}: PageListProps<Item, Props>) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const paddingBottom = useBottomInset();
  const [isPulled, setPulled] = useState(false);

  async function refresh() {
    setPulled(true);
    await from.refetch?.();
    setPulled(false);
  }

  const readOn = () => {
    if (from.hasNextPage && !from.isFetchingNextPage && !from.isFetchNextPageError)
      void from.fetchNextPage?.();
  };

  // The first pages may hold nothing that is to be shown; a list without rows never comes to its end.
  const isEmptySoFar = from.data?.length === 0 && !!from.hasNextPage;
  useEffect(() => {
    if (isEmptySoFar) readOn();
  });

  return (
    <Loaded from={isEmptySoFar ? { ...from, data: undefined } : from} empty={empty}>
      {(items) => (
        <FlatList
          {...props}
          key={numColumns}
          numColumns={numColumns}
          columnWrapperStyle={numColumns > 1 && [styles.row, columnWrapperStyle]}
          // What moved on to a later page meanwhile would come twice.
          data={mergeUniqueBy(keyOf, items)}
          keyExtractor={keyOf}
          renderItem={({ item, index }) => <Row {...(rowProps as Props)} item={item} index={index} />}
          onEndReached={readOn}
          onEndReachedThreshold={1}
          keyboardShouldPersistTaps="handled"
          keyboardDismissMode="on-drag"
          refreshControl={
            <RefreshControl
              refreshing={isPulled}
              onRefresh={refresh}
              tintColor={colors.palette.primary.main}
              colors={[colors.palette.primary.main]}
            />
          }
          ListFooterComponent={
            from.isFetchNextPageError ? (
              <Notice
                guide={null}
                message={failureText(from.error, 'common.errors.fetchFailed')}
                action={t('common.retry')}
                onAction={from.fetchNextPage}
              />
            ) : from.isFetchingNextPage ? (
              <ActivityIndicator color={colors.palette.primary.main} />
            ) : null
          }
          contentContainerStyle={[styles.content, props.contentContainerStyle, { paddingBottom }]}
        />
      )}
    </Loaded>
  );
}

const styles = StyleSheet.create({
  content: { gap: SPACING.sm, padding: SPACING.md },
  row: { gap: SPACING.sm },
});
