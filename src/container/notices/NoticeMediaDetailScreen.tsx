/*
 * Shows the pictures handed over in the route in a zoomable carousel, with a bar above them that
 * counts the pages. Nothing is loaded here: the list, the proportions and the first page all come
 * from the screen before.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import { GeneralZoomableCarousel } from '@/design-system/components/mediaCarousel';
import { SCREEN_STYLE } from '@/design-system/theme';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';

/** A notice's pictures over the whole screen. */
export default function NoticeMediaDetailScreen({
  navigation,
  route,
}: MainScreenProps<'NoticeMediaDetailScreen'>) {
  const { mediaList, initialPage } = route.params;
  // Follows the carousel, counting from 0; the title adds one, so page 2 of 5 pictures reads
  // "3/5".
  const [page, setPage] = useState(initialPage);

  return (
    <View style={SCREEN_STYLE.container}>
      <GeneralZoomableCarousel
        mediaList={mediaList}
        initialPage={initialPage}
        onIndexChanged={setPage}
      />
      <SafeAreaView edges={['top']} style={styles.bar}>
        <AppBar
          variant={AppBarVariant.BACK_TITLE}
          onLeftClick={navigation.goBack}
          title={
            <Text style={tavioTypography.SubtitleSB16}>
              <Text style={{ color: tavioColors.Violet300 }}>{page + 1}</Text>
              {`/${mediaList.length}`}
            </Text>
          }
        />
      </SafeAreaView>
    </View>
  );
}

/**
 * The bar lies over the carousel. With box-none its own area lets touches through to the pictures,
 * while the button in it can still be pressed.
 */
const styles = StyleSheet.create({
  bar: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'box-none' },
});
