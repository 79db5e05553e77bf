/*
 * Shows the screenshots of a broadcast as a grid that loads further pages as it is scrolled.
 * Pressing one goes to the view model, which asks for access to the gallery before it leads on to
 * cropping. The loading view and the permission request are drawn after the grid and depend on the
 * view model's flags alone.
 */
import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { TavioTouchable } from '@/design-system/components';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import { withSuspenseFallback } from '@/design-system/components/failure';
import { LongList } from '@/design-system/components/longList';
import { RichText } from '@/design-system/components/richText';
import { TavioLoading } from '@/design-system/overlays/loading';
import {
  PERMISSION_REQUEST_TYPE,
  PermissionRequestOverlay,
} from '@/design-system/overlays/permission';
import { SCREEN_STYLE } from '@/design-system/theme';
import { tavioColors, tavioTypography, widthRatioForVossel } from '@/design-system/tokens';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { timestampOf } from '../moment';
import { LiveVosselEmptyPlaceholder } from './LiveVosselEmptyPlaceholder';
import { useMomentGalleryViewModel } from './useMomentGalleryViewModel';

const COLUMNS = 3;
/**
 * Between two cells and between two rows, in points.
 */
const GAP = 8;
const SIDE = 16;

/** The pictures that the fan took of a broadcast, to choose the one for their moment. */
function LiveVosselGallery(props: MainScreenProps<'LiveVosselGalleryScreen'>) {
  const screen = useMomentGalleryViewModel(props);
  // Undefined means not yet known, and then neither the placeholder nor the grid is shown. The
  // placeholder needs a list that is known to be empty, so it doesn't flash up while the first
  // page loads.
  const { screenshots } = screen;
  // Names serve as keys, so they have to differ within a broadcast. The end of the list may be
  // reported repeatedly, which does no harm: loadMore returns at once while a page is loading or
  // after the last one. A cell is labelled with the time its picture was taken, and the image
  // inside it stays unlabelled.
  return (
    <SafeAreaView style={SCREEN_STYLE.container}>
      <AppBar variant={AppBarVariant.BACK} onLeftClick={() => props.navigation.goBack()} />
      {screenshots?.length === 0 && <LiveVosselEmptyPlaceholder />}
      {screenshots && screenshots.length > 0 && (
        <LongList
          data={screenshots}
          numColumns={COLUMNS}
          keyExtractor={({ name }) => name}
          hasStatelessRows
          renderItem={({ item }) => (
            <TavioTouchable
              role="button"
              aria-label={timestampOf(item.name)}
              onPress={() => void screen.onPressScreenshot(item)}
              style={styles.cell}
            >
              <Image source={item.uri} accessibilityLabel="" style={styles.picture} />
            </TavioTouchable>
          )}
          ListHeaderComponent={
            <RichText i18nKey="MOMENT_GALLERY_DESCRIPTION" style={styles.description} />
          }
          onEndReached={() => void screen.loadMore()}
          endWithin={0.5}
          bounces={false}
          overScrollMode="never"
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.content}
        />
      )}
      {screen.isShowingMoment && <TavioLoading isDelay={false} />}
      {screen.isGalleryRefused && (
        <PermissionRequestOverlay
          type={PERMISSION_REQUEST_TYPE.GALLERY}
          onAllowClick={screen.onPermissionAllowClick}
          onCloseClick={screen.onPermissionCloseClick}
        />
      )}
    </SafeAreaView>
  );
}

export default withSuspenseFallback(LiveVosselGallery);

/**
 * With a gap of 8, the content's padding of 12 and a cell's margin of 4 make 16 at the side, and
 * two margins of 4 make the 8 between cells. At the bottom, 32 and the last row's 8 make 40.
 */
const styles = StyleSheet.create({
  // Each cell brings half of the gap on both sides.
  content: { paddingHorizontal: SIDE - GAP / 2, paddingBottom: 40 - GAP },
  description: {
    ...tavioTypography.BodyR14,
    marginBottom: 16,
    color: tavioColors.Mono400,
    textAlign: 'center',
  },
  cell: { marginHorizontal: GAP / 2, marginBottom: GAP },
  picture: {
    width: '100%',
    aspectRatio: widthRatioForVossel,
    borderRadius: 6,
    backgroundColor: tavioColors.Mono800,
  },
});
