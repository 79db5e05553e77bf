/*
 * Chooses the header's backdrop: a gradient in the member's colour when the Start tab is selected
 * and a colour is given, otherwise the picture of the current artist.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { staticAsset } from '@/core/config';
import { useCurrentArtistId } from '@/data';
import { Picture } from '@/design-system/components/images';
import { TopTabs } from './TopTabs';

interface Props {
  selectedTab: string;
  /** "#rrggbb" */
  rewardMemberColor?: string;
}

/** What lies behind the app bar and the tabs: the artist or, on Start, the light of the chosen member. */
export function ArtistHeaderImage({ selectedTab, rewardMemberColor }: Props) {
  const artistId = useCurrentArtistId();
  const box = [styles.header, { height: useSafeAreaInsets().top + 98 }];

  if (selectedTab === TopTabs.TAB_START && rewardMemberColor) {
    // The two digits added are the alpha, so "#3366ff" fades from about 30 % (4D is 77 of 255) to
    // nothing. A colour that already has an alpha wouldn't fit.
    const light = [`${rewardMemberColor}4D`, `${rewardMemberColor}00`] as const;
    return <LinearGradient colors={light} style={box} />;
  }
  const image = staticAsset(`image-main-header-${artistId}.png`);
  return <Picture source={image} contentFit="cover" alt="" style={box} />;
}

const styles = StyleSheet.create({
  header: { position: 'absolute', top: 0, left: 0, right: 0 },
});
