/*
 * Shows one of two pages: the card to be cropped, with a bar whose text button saves it, or an
 * error page with a retry. State and actions come from useEditProfileViewModel, whose ref is
 * handed on to CropView so that a save captures what is drawn there. While a save runs, a loading
 * layer lies over the page.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView, useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import { TextButton } from '@/design-system/components/buttons';
import { InlineErrorOccurredView, withErrorBoundary } from '@/design-system/components/failure';
import { useScreenDimensions } from '@/design-system/hooks/useScreenDimensions';
import { TavioLoading } from '@/design-system/overlays/loading';
import { SCREEN_STYLE, size } from '@/design-system/theme';
import { tavioColors } from '@/design-system/tokens';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { CropView } from './CropView';
import { usePlacement } from './useCropGestures';
import { useEditProfileViewModel } from './useEditProfileViewModel';

/**
 * Kept free on each side of the window: a screen 375 wide gives a diameter of 375 - 2 * 20 = 335,
 * as long as TAVIO_MAX_WIDTH is not smaller than the screen.
 */
const SIDE_SPACE = 20;

/** Cuts the fan's profile picture from the front of one of their cards. */
function EditProfileScreen(props: MainScreenProps<'EditProfileScreen'>) {
  const { t } = useTranslation();
  // The crop page fills the whole screen without a SafeAreaView, so its bar is moved below the top
  // inset by hand.
  const { top } = useSafeAreaInsets();
  const { width } = useScreenDimensions();
  // It outlives the card, which a lost network takes away for a while.
  const placement = usePlacement();
  const screen = useEditProfileViewModel(props);

  // Has to stay below the hooks, which must run in the same order on each render. Returning here
  // unmounts CropView, so after a retry both images mount and load anew and fill the view model's
  // list of loaded pictures again.
  if (screen.onErrorOccurred) {
    return (
      <SafeAreaView style={SCREEN_STYLE.container}>
        <AppBar variant={AppBarVariant.BACK} onLeftClick={screen.onPressCancel} />
        <InlineErrorOccurredView
          loadedFailedTitle={t('MIMORA_LOAD_FAILED_TITLE')}
          loadedFailedDescription={t('MIMORA_LOAD_FAILED_SUBTITLE')}
          retryButtonText={t('MIMORA_LOAD_FAILED_CTA')}
          onRefresh={screen.onRefresh}
        />
      </SafeAreaView>
    );
  }
  // The bar comes after CropView to lie over the mask. Its button waits for both copies, since a
  // capture before that could lack the card, and it is disabled again while a save runs.
  return (
    <View style={styles.page}>
      <CropView
        frontImage={props.route.params.vossel.frontImage}
        diameter={Math.min(width, size.TAVIO_MAX_WIDTH) - 2 * SIDE_SPACE}
        placement={placement}
        isLoaded={screen.isLoaded}
        onLoad={screen.onLoad}
        onError={screen.onImageError}
        cropViewRef={screen.cropViewRef}
      />
      <View style={[styles.bar, { top }]}>
        <AppBar
          variant={AppBarVariant.BACK_TEXT_BUTTON}
          onLeftClick={screen.onPressCancel}
          TextButton={
            <TextButton
              text={t('MY_PAGE_PROFILE_IMAGE_SETTING_CTA')}
              size="SB16"
              disabled={!screen.isLoaded || screen.isLoading}
              onPress={screen.postProfileImage}
            />
          }
        />
      </View>
      {screen.isLoading && <TavioLoading />}
    </View>
  );
}

/**
 * The boundary is for errors thrown while rendering. A failed image or a lost network throws
 * nothing and shows the error page through onErrorOccurred instead.
 */
export default withErrorBoundary(EditProfileScreen);

/**
 * The bar spans the page's width above the card, and box-none lets touches that hit none of its
 * children go on to the card's layer.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: tavioColors.Mono900 },
  bar: {
    position: 'absolute',
    alignSelf: 'center',
    width: '100%',
    maxWidth: size.TAVIO_MAX_WIDTH,
    pointerEvents: 'box-none',
  },
});
