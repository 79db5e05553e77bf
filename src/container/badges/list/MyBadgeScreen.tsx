/*
 * Draws the list of badges from what the view model prepares. Headings and rows of badges arrive
 * as one flat list, so the long list can treat both as its items; the count and the filters form
 * its header and scroll away with it. Presses go back to the view model, which changes the
 * selection, opens a badge or names the type to explain, and the next render shows the result. A
 * loading overlay and the sheet about a type lie outside the list.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import { withErrorBoundary } from '@/design-system/components/failure';
import { LoadingPage } from '@/design-system/components/loading';
import { LongList } from '@/design-system/components/longList';
import { DropDownTextButton } from '@/design-system/overlays/dropdown';
import { TavioLoading } from '@/design-system/overlays/loading';
import { BottomSheet } from '@/design-system/overlays/sheet';
import { SCREEN_STYLE } from '@/design-system/theme';
import { tavioColors } from '@/design-system/tokens';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { BadgeItem } from './BadgeItem';
import type { BadgeRow } from './badgeRows';
import { BadgeSectionHeader } from './BadgeSectionHeader';
import { BadgeSubCategoryFilter } from './BadgeSubCategoryFilter';
import { BadgeTypeInfoBottomSheetContent } from './BadgeTypeInfoBottomSheetContent';
import { MyBadgeSummary } from './MyBadgeSummary';
import { useMyBadgeViewModel } from './useMyBadgeViewModel';

/** The fan's badges of the selected artist, by type. */
function MyBadgeScreen({ navigation }: MainScreenProps<'MyBadgeScreen'>) {
  const { t } = useTranslation();
  const page = useMyBadgeViewModel();
  // A full loading page shows only before there is anything to draw. Later requests leave the list
  // in place, so its header, and with it the filters, stays on screen.
  if (page.isFirstLoading) return <LoadingPage />;

  // Rows come padded to a fixed length. A type with one badge gives a row of that badge and two
  // undefined places, and each of those gets an empty view with the same flex as a cell. Without
  // them the lone badge would stretch across the whole row. The place in the row serves as the
  // key, since gaps have no id of their own.
  const renderRow = ({ item: row }: { item: BadgeRow }) =>
    row.kind === 'heading' ? (
      <BadgeSectionHeader
        title={row.title}
        isEmpty={row.isEmpty}
        onInfoIconPress={() => page.onBadgeSectionInfoIconClick(row.title)}
      />
    ) : (
      <View style={styles.row}>
        {row.badges.map((badge, at) =>
          badge ? (
            <BadgeItem
              key={at}
              thumbnail={badge.image}
              title={badge.title}
              grantedAt={badge.grantedAt}
              isPrimary={Boolean(badge.pinnedAt)}
              onPress={() => page.onBadgeItemPress(badge)}
              style={styles.cell}
            />
          ) : (
            <View key={at} style={styles.cell} />
          ),
        )}
      </View>
    );

  // Pulling to refresh has the list's own indicator, so the overlay is held back meanwhile and two
  // are not shown at once. The chips are left out when the chosen category has no sub-categories.
  // The sheet stays mounted and is steered by infoType: its content needs a type, so it is drawn
  // only while one is set.
  return (
    <SafeAreaView edges={['top']} style={SCREEN_STYLE.container}>
      <AppBar variant={AppBarVariant.BACK} onLeftClick={navigation.goBack} />
      <LongList
        data={page.rows}
        hasStatelessRows
        keyExtractor={({ key }) => key}
        getItemType={({ kind }) => kind}
        renderItem={renderRow}
        ListHeaderComponent={
          <>
            <MyBadgeSummary badgeCount={page.badgeTotalCount} />
            <View style={styles.divider} />
            <DropDownTextButton
              items={page.badgeFilters.category.map(({ name }) => ({ key: name, value: name }))}
              selectedItem={page.selected.category}
              onDropDownItemClick={({ key }) => page.onCategoryClick(key)}
              containerStyle={styles.category}
            />
            {page.subCategoryItems.length > 0 && (
              <BadgeSubCategoryFilter
                items={page.subCategoryItems}
                selectedItem={page.selected.subCategory}
                onPress={page.onSubCategoryClick}
              />
            )}
          </>
        }
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
        refreshing={page.isRefreshing}
        onRefresh={page.onRefresh}
        onEndReached={page.fetchNextPage}
        endWithin={0.5}
      />
      {page.isFetching && !page.isRefreshing && <TavioLoading />}
      <BottomSheet
        isVisible={page.infoType !== undefined}
        title={page.infoType}
        ctaText={t('MY_BADGE_BOTTOM_SHEET_CTA')}
        onCTAClick={page.onBadgeSectionInfoBottomSheetCTAClick}
        close={page.closeInfo}
      >
        {page.infoType && (
          <BadgeTypeInfoBottomSheetContent
            badgeType={page.infoType}
            badgeTypeInfoKeyArray={page.infoKeys}
          />
        )}
      </BottomSheet>
    </SafeAreaView>
  );
}

export default withErrorBoundary(MyBadgeScreen);

/**
 * The divider's margin of -16 undoes the content's padding of 16 and takes it to the edges of the
 * screen. In a cell, flex 1 with minWidth 0 keeps the columns equal even when a title is long.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: 16, paddingBottom: 40 },
  divider: { height: 8, marginHorizontal: -16, backgroundColor: tavioColors.Mono800 },
  category: { alignSelf: 'flex-start', marginTop: 16 },
  row: { flexDirection: 'row', gap: 8, paddingBottom: 8 },
  cell: { flex: 1, minWidth: 0 },
});
