/*
 * Shows the picture named in the route's params as large as the room between the app bar and the
 * upload button allows, and offers to post it or to leave. The view model does the work behind
 * both buttons and says when a post is under way, which puts the loading overlay on top of
 * everything else. The picture waits for a measurement: the middle view reports its layout, and
 * only then is there a size to draw it with.
 */
import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import { SolidButton } from '@/design-system/components/buttons';
import { withSuspenseFallback } from '@/design-system/components/failure';
import { TavioLoading } from '@/design-system/overlays/loading';
import { SCREEN_STYLE } from '@/design-system/theme';
import { tavioColors } from '@/design-system/tokens';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { useCardInRoom } from '../useRoom';
import { useMomentResultViewModel } from './useMomentResultViewModel';

/** The moment that the fan has just bought, to look at and to post. */
function LiveVosselResult(props: MainScreenProps<'LiveVosselResultScreen'>) {
  const { t } = useTranslation();
  const screen = useMomentResultViewModel(props);
  // The measures start at zero, so card is undefined at first and the middle view is empty. Its
  // layout then sets them and the screen renders again. For a view 400 wide, the card may take 400
  // - 2 * 40 = 320.
  const { card, onLayout } = useCardInRoom();

  return (
    <SafeAreaView style={SCREEN_STYLE.container}>
      <LinearGradient
        colors={[`${tavioColors.Violet900}00`, tavioColors.Violet900]}
        style={StyleSheet.absoluteFill}
      />
      <AppBar variant={AppBarVariant.CLOSE_LEFT} onLeftClick={screen.onPressClose} />
      <View onLayout={onLayout} style={styles.middle}>
        {card && (
          <Image
            source={props.route.params.imageData.uri}
            alt={t('MOMENT_CREATE')}
            style={[styles.moment, card]}
          />
        )}
      </View>
      <View style={styles.buttons}>
        <SolidButton text={t('UPLOAD_MIMORA')} onPress={screen.onPressUpload} />
      </View>
      {screen.isPosting && <TavioLoading isDelay={false} />}
    </SafeAreaView>
  );
}

export default withSuspenseFallback(LiveVosselResult);

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  moment: { borderWidth: 1, borderColor: tavioColors.Mono600, borderRadius: 18 },
  buttons: { paddingHorizontal: 18, paddingBottom: 12 },
});
