/*
 * Shows the explaining pictures in one scroll view, with a hint to scroll on over its lower edge.
 * Once the page leaves its top, a button takes the hint's place, and the hint returns when the
 * page is back at the top. Going back and confirming are left to the view model, which also says
 * when the loading overlay covers the page.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { SafeAreaView } from 'react-native-safe-area-context';
import { staticAsset } from '@/core/config';
import { TavioCTA } from '@/design-system/components';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import { withSuspenseFallback } from '@/design-system/components/failure';
import { Picture } from '@/design-system/components/images';
import { useScreenDimensions } from '@/design-system/hooks/useScreenDimensions';
import { ScrollDownIcon } from '@/design-system/icons';
import { TavioLoading } from '@/design-system/overlays/loading';
import { SCREEN_STYLE } from '@/design-system/theme';
import { tavioColors } from '@/design-system/tokens';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { useArtistCategory } from '@/stores';
import { getAcceptLanguage } from '@/utils/acceptLanguage';
import { useSolvaneOnboardingViewModel } from './useSolvaneOnboardingViewModel';

/** Explains the votes in six pictures, one below the other. */
function PureSolvaneOnboarding(props: MainScreenProps<'SolvaneOnboarding'>) {
  const { t } = useTranslation();
  const page = useSolvaneOnboardingViewModel(props);
  const { height } = useScreenDimensions();
  // Starts as true so that the hint is there before any scroll event. Only an offset of exactly 0
  // counts as the top.
  const [isAtTop, setIsAtTop] = useState(true);

  // The button is mounted each time the page leaves its top, so its entrance plays again each
  // time. The animation names only where it begins, half a screen lower, and ends where the style
  // puts it: on a height of 800 it rises by 400.
  return (
    <SafeAreaView edges={['top']} style={SCREEN_STYLE.container}>
      <AppBar variant={AppBarVariant.BACK_SHOP_VUNO} onLeftClick={page.onBack} />
      <ScrollView
        bounces={false}
        overScrollMode="never"
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setIsAtTop(nativeEvent.contentOffset.y === 0)}
        contentContainerStyle={styles.content}
      >
        <View style={styles.pictures}>
          <Pictures />
        </View>
      </ScrollView>
      {isAtTop ? (
        <LinearGradient colors={FADE} locations={[0, 0.45]} style={styles.hint}>
          <ScrollDownIcon width={44} />
        </LinearGradient>
      ) : (
        <Animated.View
          style={[
            styles.foot,
            {
              animationName: { from: { transform: [{ translateY: height / 2 }] } },
              animationDuration: 300,
            },
          ]}
        >
          <TavioCTA
            buttonText={t('SOLVANE_OK')}
            buttonStyle={styles.button}
            onPress={page.onConfirm}
          />
        </Animated.View>
      )}
      {page.isCompleteLoading && <TavioLoading isDelay={false} />}
    </SafeAreaView>
  );
}

/** Lets the pictures fade out behind the hint that they go on. */
const FADE = [`${tavioColors.Mono900}00`, tavioColors.Mono900] as const;

const WIDTH = 375;
/**
 * One height for each picture, in the order of the file numbers, at a width of 375. Only the ratio
 * counts: on a page 320 wide the first becomes 320 × 609 / 375, about 520 high. They also serve as
 * React keys, so no two may be equal.
 */
const HEIGHTS = [609, 699, 536, 636, 592, 586];

/**
 * Each file's name is put together from its place in the list, counted from 1, the artist's
 * category and the language. A new category or language therefore needs a full set of pictures.
 */
function Pictures() {
  const { i18n } = useTranslation();
  const category = useArtistCategory();
  const language = getAcceptLanguage(i18n.resolvedLanguage ?? '');
  return HEIGHTS.map((height, index) => (
    <Picture
      key={height}
      source={staticAsset(`solvane_onboarding_${index + 1}_${category}_${language}.png`)}
      accessibilityLabel=""
      transition={200}
      style={{ width: '100%', aspectRatio: WIDTH / height }}
    />
  ));
}

export default withSuspenseFallback(PureSolvaneOnboarding);

/** How far above the screen's lower edge the way on stands. */
const FOOT = 56;

/**
 * The content's lower padding lets the last picture be scrolled clear of the button: of its 130,
 * the button's distance from the edge takes 56, which leaves 74 for the button. The hint lets
 * touches through, so a drag that begins on it still scrolls the page.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', paddingBottom: 130 },
  pictures: { width: '100%', maxWidth: WIDTH },
  foot: { position: 'absolute', bottom: FOOT, left: 20, right: 20 },
  hint: {
    position: 'absolute',
    bottom: 0,
    alignItems: 'center',
    width: '100%',
    paddingTop: 88,
    paddingBottom: FOOT,
    pointerEvents: 'none',
  },
  button: { width: '100%' },
});
