/*
 * Lays out the decoration step: app bar, card, text controls and the button that buys. The view
 * model owns which texts are shown, their colour and the load results, while each text keeps its
 * own position, size and turn. The canvas hands its measures to the texts through a function, and
 * its ref goes back to the view model, which captures it.
 */
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import { withSuspenseFallback } from '@/design-system/components/failure';
import { SCREEN_STYLE } from '@/design-system/theme';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { bandOf } from '../moment';
import { usePreventScreenCapture } from '../usePreventScreenCapture';
import { useCardInRoom } from '../useRoom';
import { CreateMomentButton } from './CreateMomentButton';
import { DecoType } from './decoration';
import { DecoText } from './DecoText';
import { LiveVosselDecoButtons } from './LiveVosselDecoButtons';
import { MomentCanvas } from './MomentCanvas';
import { useMomentDecoViewModel } from './useMomentDecoViewModel';

/** Lets the fan write on a cropped screenshot, and buy it as their moment of the broadcast. */
function LiveVosselDeco(props: MainScreenProps<'LiveVosselDecoScreen'>) {
  const { artistInfo, imageUri } = props.route.params;
  const screen = useMomentDecoViewModel(props);
  // Everything about buying comes from here: points, price, button state and the overlays that are
  // drawn last, above the rest.
  const { creation } = screen;
  // There is no card until the middle has been laid out. Until then the canvas isn't mounted, so
  // its pictures don't load and the moment can't be ready.
  const { card, onLayout } = useCardInRoom();
  usePreventScreenCapture('moment-decoration');

  // Switching a text off unmounts it, and its place, size and turn are lost: switched on again, it
  // begins in the middle. A change of colour keeps them, since the key stays the same.
  return (
    <SafeAreaView style={SCREEN_STYLE.container}>
      <AppBar
        variant={AppBarVariant.BACK_POINT_BUTTON}
        onLeftClick={() => props.navigation.goBack()}
        pointAmount={creation.pointAmount}
        isPointUIVisible={creation.isPointUIVisible}
      />
      <View onLayout={onLayout} style={styles.middle}>
        {card && (
          <MomentCanvas
            canvasRef={screen.canvasRef}
            {...card}
            imageUri={imageUri}
            band={bandOf(artistInfo)}
            onImage={screen.onImage}
            onBand={screen.onBand}
          >
            {(canvas) =>
              Object.values(DecoType).map(
                (deco) =>
                  screen.activeDecos.has(deco) && (
                    <DecoText
                      key={deco}
                      text={screen.texts[deco]}
                      color={screen.color}
                      {...canvas}
                    />
                  ),
              )
            }
          </MomentCanvas>
        )}
      </View>
      <LiveVosselDecoButtons
        activeDecos={screen.activeDecos}
        onPressDecoButton={screen.onPressDecoButton}
        selectedColor={screen.color}
        onColorChange={screen.onColorChange}
      />
      <View style={styles.create}>
        <CreateMomentButton
          price={creation.price}
          isAlreadyCreated={creation.isAlreadyCreated}
          disabled={creation.isDisabled}
          onPress={creation.onPressCreate}
        />
      </View>
      {creation.overlays}
    </SafeAreaView>
  );
}

export default withSuspenseFallback(LiveVosselDeco);

/**
 * The middle takes the height that the other rows leave, and the card is fitted into what it
 * measures.
 */
const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  create: { paddingTop: 8, paddingHorizontal: 16, paddingBottom: 12 },
});
