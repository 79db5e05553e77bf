/*
 * Frames the Room tab. The app bar stands outside Section, so the fan can still change the artist
 * while the body is loading or has failed. Section swaps between the skeleton, an error view whose
 * refresh runs its retry, and the body, which can therefore use its data without handling those
 * states itself.
 */
import { SafeAreaView } from 'react-native-safe-area-context';
import { useArtistChangeBottomSheet } from '@/container/artists';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import { Section, TabErrorOccurredView } from '@/design-system/components/failure';
import { SCREEN_STYLE } from '@/design-system/theme';
import { RoomScreenBody } from './RoomScreenBody';
import { RoomSkeleton } from './RoomSkeleton';

/** What the selected artist's members share: broadcasts, posts and replays. */
export default function RoomScreen() {
  const { openArtistChangeBottomSheet } = useArtistChangeBottomSheet();
  return (
    <SafeAreaView edges={['top']} style={SCREEN_STYLE.container}>
      <AppBar variant={AppBarVariant.ARTIST_SHOP_VUNO} onLeftClick={openArtistChangeBottomSheet} />
      <Section
        waiting={<RoomSkeleton />}
        failed={(retry) => <TabErrorOccurredView onRefresh={retry} />}
      >
        <RoomScreenBody />
      </Section>
    </SafeAreaView>
  );
}
