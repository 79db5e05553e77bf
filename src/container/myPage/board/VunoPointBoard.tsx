/*
 * Shows two balances side by side, VUNO and points, both for the artist that is currently
 * selected. Each comes from its own hook and has its own fallback, so a slow or failed read turns
 * only its own value into a dash. The point half can be pressed and leads to the detail page; the
 * VUNO half gets no handler.
 */
import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import { Image, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { artistQuery, useCurrentArtistId } from '@/data';
import { pointQuery } from '@/data/points';
import { ArtistMark } from '@/design-system/components/appBar';
import { assets } from '@/design-system/assets';
import { tavioColors } from '@/design-system/tokens';
import type { MainStackParamList } from '@/navigation/main/params';
import { useGetVuno } from '@/wallet';
import { BoardItem } from './BoardItem';

/** What the fan has of the selected artist to spend. A part that isn't known leaves the other alone. */
export function VunoPointBoard({ containerStyle }: { containerStyle?: StyleProp<ViewStyle> }) {
  const navigation = useNavigation<NavigationProp<MainStackParamList>>();
  const artistId = useCurrentArtistId();
  // The default of 0 is not what a fan sees during the first fetch or after an error: the flag is
  // checked first and puts '-' there. A 0 on the board therefore means that neither state holds.
  const { vunoAmount = 0, isVunoAmountFirstFetchingOrError } = useGetVuno();
  // The dash stands in only while data is undefined, so a real balance of 0 is still shown as 0.
  const { data: points = '-' } = useQuery(artistQuery(pointQuery, artistId));

  return (
    <View style={[styles.board, containerStyle]}>
      <BoardItem
        icon={<ArtistMark kind="vuno-mark" artistId={artistId} size={16} />}
        title="VUNO"
        value={isVunoAmountFirstFetchingOrError ? '-' : vunoAmount}
      />
      <View style={styles.divider} />
      <BoardItem
        icon={<Image source={assets.IMAGE_POINT_COIN} accessibilityLabel="" style={styles.coin} />}
        title="Point"
        value={points}
        onPress={() => {
          logEvent(ANALYTICS_EVENT_KEY.CLICK_ASSET, { path: 'mypage', kind: 'point' });
          navigation.navigate('PointDetailScreen');
        }}
      />
    </View>
  );
}

/**
 * The caller's containerStyle comes after this style in the array, so its height or any other key
 * it sets wins over these.
 */
const styles = StyleSheet.create({
  board: {
    flexDirection: 'row',
    paddingVertical: 16,
    borderRadius: 16,
    backgroundColor: tavioColors.Mono800,
  },
  divider: { width: 1, marginVertical: 4, backgroundColor: tavioColors.Mono700 },
  coin: { width: 16, height: 16, transform: [{ rotate: '-15deg' }] },
});
