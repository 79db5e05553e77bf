/*
 * Draws a button that opens the card's grid, with a text chosen by how much of the grid is filled.
 * The counts, season and edition come from one suspending query, so a Suspense boundary must stand
 * above it; Detail puts it in a Section.
 */
import { useNavigation, type NavigationProp } from '@react-navigation/native';
import type { StyleProp, ViewStyle } from 'react-native';
import { PointColorButton } from '@/design-system/components/buttons';
import { RichText } from '@/design-system/components/richText';
import { tavioTypography } from '@/design-system/tokens';
import type { MainStackParamList } from '@/navigation/main/params';
import { useGetGridStatusCount } from './useGetGridStatusCount';

interface CollectDetailGridProgressButtonProps {
  tokenId: number;
  memberName: string;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Leads to the grid of a card, and tells how far it is when most of it is filled. */
export function CollectDetailGridProgressButton({
  tokenId,
  memberName,
  containerStyle,
}: CollectDetailGridProgressButtonProps) {
  const navigation = useNavigation<NavigationProp<MainStackParamList>>();
  const { totalSlotCount, completedSlotCount, season, edition } = useGetGridStatusCount({
    tokenId,
  });
  // A grid without slots gets no button. This also keeps the division below from being 0 / 0.
  if (totalSlotCount === 0) return null;

  // Rounded before it is compared with 50. With 5 of 9 slots filled, 55.6 becomes 56 and the first
  // text is used; 101 of 201 is rounded down to 50 and still gets the second.
  const percent = Math.round((completedSlotCount / totalSlotCount) * 100);
  // Season and edition are the server's answer for this token, so the grid opened is the one that
  // was counted.
  const openGrid = () =>
    navigation.navigate('ChallengeGrid', {
      season,
      editionId: edition,
      initialMember: memberName,
      from: 'vossel',
    });
  return (
    <PointColorButton onPress={openGrid} containerStyle={containerStyle}>
      <RichText
        i18nKey={percent > 50 ? 'COLLECT_DETAIL_GRID_PROGRESS' : 'COLLECT_DETAIL_GRID_PROGRESS_2'}
        values={{ percent }}
        style={tavioTypography.SubtitleSB14}
      />
    </PointColorButton>
  );
}
