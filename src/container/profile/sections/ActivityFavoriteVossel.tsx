/*
 * Lays out pinned cards in a grid of three columns, of which only the first row shows until the
 * heading is pressed. The cards are cut into rows, the expanded flag decides how many rows are
 * drawn, and each card is given the current artist from the store before it goes to its thumbnail.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { TavioArtistCategory } from '@/constants/enumerations';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { getDefaultVosselWidthWithMaxWidth, TavioVosselThumbnail } from '@/design-system/cards';
import { SectionTitle } from '@/design-system/components/texts';
import { useScreenDimensions } from '@/design-system/hooks/useScreenDimensions';
import { ChevronDownIcon, ChevronUpIcon } from '@/design-system/icons';
import { size } from '@/design-system/theme';
import type { FavoritedVossel } from '@/domain/cards';
import { useArtistStore } from '@/stores';
import { chunkWithPad } from '@/utils/chunkWithPad';
import { EmptySection } from './EmptySection';

const COLUMNS = 3;

/** The cards that somebody has pinned: one row of them, and the others on demand. */
export function ActivityFavoriteVossel({
  userFavoriteVossel,
}: {
  userFavoriteVossel: readonly FavoritedVossel[];
}) {
  const { t } = useTranslation();
  const { width } = useScreenDimensions();
  const info = useArtistStore(({ currentArtistInfo }) => currentArtistInfo);
  const [isExpanded, setIsExpanded] = useState(false);
  // While the store has no current artist, the thumbnails get an empty name and category A. What
  // is passed as the name is the artist's id.
  const artist = { name: info?.id ?? '', category: info?.category ?? TavioArtistCategory.A };
  // A null stands for an empty place, which keeps the width of its column but draws no thumbnail.
  // Four cards make two rows, the second with two nulls, so the heading offers to show more; three
  // cards make one row, and it offers nothing.
  const rows = chunkWithPad(userFavoriteVossel, COLUMNS, null);

  const toggle = () => {
    // Only opening is logged. Here isExpanded still holds the value from before the press.
    if (!isExpanded) logEvent(ANALYTICS_EVENT_KEY.CLICK_EXPAND_FAVORITE_VOSSEL);
    setIsExpanded(!isExpanded);
  };

  return (
    <View style={styles.section}>
      <SectionTitle
        title={t('BOOKMARK_VOSSEL')}
        description={rows.length > 1 ? t(isExpanded ? 'SHOW_LESS' : 'SHOW_MORE') : undefined}
        RightIcon={isExpanded ? ChevronUpIcon : ChevronDownIcon}
        onPress={toggle}
      />
      {rows.length === 0 && <EmptySection text={t('BOOKMARK_VOSSEL_EMPTY_DESC')} />}
      {rows.slice(0, isExpanded ? undefined : 1).map((row, index) => (
        <View key={index} style={styles.row}>
          {row.map((card, column) => (
            <View key={column} style={{ width: getDefaultVosselWidthWithMaxWidth(width) }}>
              {card && <TavioVosselThumbnail vossel={{ ...card, member: '', artist }} />}
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: size.vosselList.VERTICAL_GAP_BETWEEN_VOSSELS },
  row: {
    flexDirection: 'row',
    gap: size.vosselList.HORIZONTAL_GAP_BETWEEN_VOSSELS,
    paddingHorizontal: size.vosselList.PADDING_HORIZONTAL,
  },
});
