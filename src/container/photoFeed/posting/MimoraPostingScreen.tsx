/*
 * Shows the photo picked for a new post, with a way back and, once there is a photo, a button to
 * go on. State and steps come from useMimoraPostingViewModel, and this part only draws them.
 * Without a photoUri there is just the app bar, and while isDrawing is true a loading sign is
 * drawn last, over the rest.
 */
import { Image } from 'expo-image';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import { ChevronRightIcon } from '@/design-system/icons';
import { TavioLoading } from '@/design-system/overlays/loading';
import { SCREEN_STYLE } from '@/design-system/theme';
import { tavioColors } from '@/design-system/tokens';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { useMimoraPostingViewModel } from './useMimoraPostingViewModel';

/** A new post begins with a photo of the phone's library. */
export default function MimoraPostingScreen(props: MainScreenProps<'MimoraPostingScreen'>) {
  const { t } = useTranslation();
  const { photoUri, isDrawing, goBack, goOn } = useMimoraPostingViewModel(props);
  return (
    <SafeAreaView style={SCREEN_STYLE.container}>
      {photoUri && (
        <Image
          source={photoUri}
          contentFit="contain"
          accessibilityLabel={t('MIMORA_CREATE_POST_TITLE')}
          style={StyleSheet.absoluteFill}
        />
      )}
      <AppBar variant={AppBarVariant.BACK} onLeftClick={goBack} />
      {photoUri && (
        <Pressable
          role="button"
          aria-label={t('NEXT')}
          onPress={goOn}
          style={({ pressed }) => [styles.next, pressed && styles.pressed]}
        >
          <ChevronRightIcon width={28} color={tavioColors.Mono0} />
        </Pressable>
      )}
      {isDrawing && <TavioLoading />}
    </SafeAreaView>
  );
}

/**
 * The button is placed from the edges of the container, as absolute children ignore the padding
 * that SafeAreaView adds. Its radius is half of its 48 points, which makes it a circle.
 */
const styles = StyleSheet.create({
  next: {
    position: 'absolute',
    right: 20,
    bottom: 36,
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    backgroundColor: tavioColors.Violet500,
  },
  pressed: { backgroundColor: tavioColors.Violet700 },
});
