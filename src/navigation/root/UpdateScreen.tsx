import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { SafeAreaView, useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppLogger } from '@/core/logger';
import { LottieAnim } from '@/design-system/animations';
import { assets } from '@/design-system/assets';
import { Dialog } from '@/design-system/overlays/dialog';
import { SCREEN_STYLE, size } from '@/design-system/theme';
import { tavioColors } from '@/design-system/tokens';
import { updater } from '@/platform/updater';

/** The rest of the bar is for the installation, so that it is full only when the bundle can run. */
const DOWNLOAD_SHARE = 0.9;
const SIDE_SPACE = 80;

/** Downloads a newer script bundle and starts the app anew on it, or gives control back. */
export function UpdateScreen({ onExit }: { onExit: () => void }) {
  const { t } = useTranslation();
  const { width } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const progress = updater.useProgress();
  const [isInstalled, setInstalled] = useState(false);
  const [isDialogVisible, setDialogVisible] = useState(false);

  const exit = useEffectEvent(onExit);
  useEffect(() => {
    async function install() {
      const update = await updater.check();
      if (!(await update?.downloadAndInstall())) return exit();
      setInstalled(true);
      setDialogVisible(true);
    }
    install().catch((error: unknown) => {
      AppLogger.warn('The update was not installed', error);
      exit();
    });
  }, []);

  const barWidth = Math.min(width, size.TAVIO_MAX_WIDTH) - SIDE_SPACE;
  const filled = isInstalled ? 1 : progress * DOWNLOAD_SHARE;
  const fill = useAnimatedStyle(() => ({ width: filled * barWidth }));

  return (
    <SafeAreaView style={SCREEN_STYLE.container} edges={['top', 'bottom']}>
      <View style={styles.middle}>
        <LottieAnim source={assets.ANIM_LOADING_TAVIO} containerStyle={styles.animation} />
      </View>
      <View
        role="progressbar"
        aria-valuenow={Math.round(filled * 100)}
        style={[styles.track, { width: barWidth, bottom: bottom + 72 }]}
      >
        <Animated.View style={[styles.fill, fill]} />
      </View>
      {isDialogVisible && (
        <Dialog
          buttonVariant="single"
          title={t('OTA_UPDATE_DIALOG_TITLE')}
          description={t('OTA_UPDATE_DIALOG_DESC_IOS')}
          onPress={() => {
            setDialogVisible(false);
            void updater.reload();
          }}
        />
      )}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  animation: { width: 150, height: 150 },
  track: {
    position: 'absolute',
    alignSelf: 'center',
    height: 2,
    backgroundColor: tavioColors.Mono650,
  },
  fill: { height: 2, backgroundColor: tavioColors.Mono0 },
});
