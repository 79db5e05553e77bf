/*
 * Wraps LongList with the look that pages of cards share: a title that scrolls along, gaps between
 * the rows and a text for an empty list. The caller supplies the data, the rows and the handlers
 * for refreshing and loading more.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { LongList, type LongListProps } from '@/design-system/components/longList';
import { tavioColors, tavioTypography } from '@/design-system/tokens';

interface TitledListProps<Item> extends Pick<
  LongListProps<Item>,
  'data' | 'renderItem' | 'refreshing' | 'onRefresh' | 'onEndReached' | 'isLoadingMore'
> {
  title: string;
}

/** A page's list of cards under its title. Without any, fans read that there will be some. */
export function TitledList<Item extends { id: number }>({ title, ...list }: TitledListProps<Item>) {
  const { t } = useTranslation();
  // The caller's props are spread first, so the settings after them can't be overridden. Rows are
  // keyed by id, which therefore has to be unique within the list.
  return (
    <LongList
      {...list}
      hasStatelessRows
      keyExtractor={({ id }) => String(id)}
      showsVerticalScrollIndicator={false}
      ListHeaderComponent={
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
      }
      ListEmptyComponent={
        <View style={styles.empty}>
          <Text style={styles.emptyText}>{t('LIVE_EMPTY_PLACE_HOLDER_TEXT')}</Text>
        </View>
      }
      ItemSeparatorComponent={Gap}
      contentContainerStyle={styles.content}
    />
  );
}

/**
 * Defined outside the component to stay the same type at every drawing; one made inside would be
 * mounted anew each time.
 */
const Gap = () => <View style={styles.gap} />;

/**
 * The content fills at least the whole height and the empty view takes what the title leaves,
 * which centres its text there.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingHorizontal: 16, paddingBottom: 40 },
  title: { ...tavioTypography.TitleSB18, paddingVertical: 16 },
  gap: { height: 16 },
  empty: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  emptyText: { ...tavioTypography.BodyR14, color: tavioColors.Mono500 },
});
