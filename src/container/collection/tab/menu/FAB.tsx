/*
 * Draws a main button with three actions above it, and a dim layer behind them while the menu is
 * open. One shared progress value, 0 for open and 1 for closed, drives the turn of the plus, the
 * dimming and the place of the actions, so that they move together. An action closes the menu and
 * then navigates, whereas a press on the dim layer or on a label only closes it.
 */
import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import Animated, { interpolate, useAnimatedStyle } from 'react-native-reanimated';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { assets } from '@/design-system/assets';
import { OverlayPortal } from '@/design-system/overlays/OverlayPortal';
import { tavioColors } from '@/design-system/tokens';
import type { MainStackParamList } from '@/navigation/main/params';
import { MenuAction } from './MenuAction';
import { useActionMenu } from './useActionMenu';

/** A floating button that unfolds what a fan can make of their cards. */
export function FAB({ onUse }: { onUse: () => void }) {
  const { t } = useTranslation();
  const navigation = useNavigation<NavigationProp<MainStackParamList>>();
  const { isOpen, progress, toggleMenu } = useActionMenu();

  // Open, the plus is turned by 45 degrees and reads as a cross; halfway it stands at 22.5.
  const turn = useAnimatedStyle(() => ({
    transform: [{ rotate: `${interpolate(progress.get(), [0, 1], [45, 0])}deg` }],
  }));
  // Multiplying by 100 makes the layer opaque almost at once: at a progress of 0.995 it is at 0.5,
  // and from 0.99 down at 1. On closing it therefore stays until the very end.
  const dim = useAnimatedStyle(() => ({ opacity: Math.min(100 * (1 - progress.get()), 1) }));

  // The column stacks these 56 high buttons on a 58 high one without a gap. Open, lifts of 36, 24
  // and 12 leave 12 between neighbours. Closed, each centre comes to within half a unit of the
  // main button's: the middle one needs 28 + 56 + 29 = 113. The main button is drawn last and so
  // covers them.
  const actions = [
    {
      icon: assets.ICON_FAB_SHOT,
      label: t('COLLECT_FAB_PROOF_SHOT'),
      offsets: [-36, 169.5],
      open: () => {
        navigation.navigate('EtiquetteCameraScreen', { vosselToOverlay: null });
        logEvent(ANALYTICS_EVENT_KEY.CLICK_PROOFSHOTS);
      },
    },
    {
      icon: assets.ICON_FAB_LENTICULAR,
      label: t('COLLECT_FAB_LENTICULAR'),
      offsets: [-24, 113],
      open: () => {
        navigation.navigate('MultipleLenticularCollectionSelectScreen');
        logEvent(ANALYTICS_EVENT_KEY.CLICK_LENTICULAR, { from: 'action_list', status: 'on' });
      },
    },
    {
      icon: assets.ICON_FAB_TOPLOADER,
      label: t('COLLECT_FAB_DECO'),
      offsets: [-12, 56.5],
      open: () => {
        navigation.navigate('TopLoaderCollectionSelectScreen');
        logEvent(ANALYTICS_EVENT_KEY.CLICK_TOPLOADERDECO);
      },
    },
  ] as const;

  return (
    <OverlayPortal layer="Collect">
      {isOpen && (
        <Animated.View style={[StyleSheet.absoluteFill, styles.dim, dim]}>
          <Pressable accessible={false} onPress={toggleMenu} style={StyleSheet.absoluteFill} />
        </Animated.View>
      )}
      <View style={styles.column}>
        {actions.map(({ open, ...action }) => (
          <MenuAction
            key={action.label}
            {...action}
            isOpen={isOpen}
            progress={progress}
            onLabelPress={toggleMenu}
            onPress={() => {
              // An action is disabled while the menu is closed, so toggling can only close it
              // here.
              toggleMenu();
              open();
            }}
          />
        ))}
        <Pressable
          role="button"
          aria-label={t('COLLECT_FAB_TOOLTIP_TITLE')}
          aria-expanded={isOpen}
          onPress={() => {
            toggleMenu();
            // Runs on closing too, not just on opening, so the caller has to put up with repeated
            // calls.
            onUse();
          }}
          style={({ pressed }) => [styles.main, pressed && styles.pressed]}
        >
          <Animated.View style={turn}>
            <Image source={assets.ICON_FAB_PLUS} alt="" style={styles.plus} />
          </Animated.View>
        </Pressable>
      </View>
    </OverlayPortal>
  );
}

/**
 * The offsets above and the tooltip's distance from the bottom are worked out from this size, and
 * have to change with it.
 */
const MAIN = 58;

const styles = StyleSheet.create({
  dim: { backgroundColor: tavioColors.Dim70Black },
  column: {
    position: 'absolute',
    right: 20,
    bottom: 20,
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  main: {
    width: MAIN,
    height: MAIN,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: MAIN / 2,
    backgroundColor: tavioColors.Violet500,
    boxShadow: '0 4px 12px rgba(0, 0, 0, 0.4)',
  },
  pressed: { backgroundColor: tavioColors.Violet600 },
  plus: { width: 28, height: 28 },
});
