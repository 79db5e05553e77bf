/*
 * Stands in for the web page while it loads: a bar with a back button, a shimmer the size of a
 * card, and an open sheet with two tabs above four square placeholders. Which tab is selected is
 * local state and changes only how the tabs look. The sheet is drawn first and the bar and card
 * after it, so the upper layer has to let touches through to the tabs.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { SafeAreaView, useSafeAreaInsets } from 'react-native-safe-area-context';
import { TextButton } from '@/design-system/components/buttons';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import { TavioTouchable } from '@/design-system/components/legacy/TavioTouchable';
import { SkeletonItem, SkeletonWrapper } from '@/design-system/components/skeleton';
import { FadingLayer } from '@/design-system/motion/FadingLayer';
import { colors, tavioColors, typography } from '@/design-system/tokens';
import { MimoraBottomSheet } from './MimoraBottomSheet';

/**
 * The tab numbers also end the translation keys of the tab titles, so changing one changes which
 * text is looked up.
 */
const TAB_FRAME = 1;
const TAB_PARTS = 2;
/**
 * The most the body takes; a low window gives it less.
 */
const BODY_HEIGHT = 324;
/** From the status bar to the sheet's body when the sheet comes as near to the card as it may. */
const ABOVE_BODY = 418;

interface TopLoaderSkeletonProps {
  onPressBack: () => void;
}

/**
 * Looks as the page does at first, so that nothing moves when the page takes its place. Its button leads
 * back, and the back key doesn't.
 */
export function TopLoaderSkeleton({ onPressBack }: TopLoaderSkeletonProps) {
  const { t } = useTranslation();
  // The choice isn't passed on, so it is lost when the skeleton goes away.
  const [tab, setTab] = useState(TAB_FRAME);
  const window = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  // In a window 800 high with a top inset of 47, 800 - 47 - 418 = 335 is left, so the body keeps
  // its 324. In one 667 high with an inset of 20, only 229 is left and the body shrinks to that.
  const height = Math.min(BODY_HEIGHT, window.height - top - ABOVE_BODY);

  // The sheet gets no `setVisible`, so neither the backdrop nor a drag can close it.
  return (
    <FadingLayer style={styles.cover}>
      <MimoraBottomSheet visible>
        <View style={[styles.body, { height }]}>
          <View style={styles.tabs}>
            {[TAB_FRAME, TAB_PARTS].map((number) => (
              <TavioTouchable
                key={number}
                onPress={() => setTab(number)}
                style={[styles.tab, number === tab && styles.selectedTab]}
              >
                <Text style={[styles.tabText, number === tab && styles.selectedTabText]}>
                  {t(`TOP_LOADER_DECORATION_BOTTOM_SHEET_TAB_TITLE_${number}`)}
                </Text>
              </TavioTouchable>
            ))}
          </View>
          <SkeletonWrapper
            backgroundColor={tavioColors.Mono700}
            highlightColor={tavioColors.Mono600}
            direction="left"
            containerStyle={styles.choices}
          >
            <SkeletonItem style={styles.row}>
              <SkeletonItem style={styles.choice} />
              <SkeletonItem style={styles.choice} />
              <SkeletonItem style={styles.choice} />
              <SkeletonItem style={styles.choice} />
            </SkeletonItem>
          </SkeletonWrapper>
        </View>
      </MimoraBottomSheet>
      <SafeAreaView edges={['top']} style={styles.top}>
        <AppBar
          variant={AppBarVariant.BACK_TEXT_BUTTON}
          onLeftClick={onPressBack}
          onBackKey={() => undefined}
          TextButton={
            <TextButton
              color="Primary"
              size="SB16"
              disabled
              text={t('TOP_LOADER_DECORATION_CTA')}
            />
          }
        />
        <SkeletonWrapper direction="left" containerStyle={styles.cardPlace}>
          <SkeletonItem style={styles.card} />
        </SkeletonWrapper>
      </SafeAreaView>
    </FadingLayer>
  );
}

/**
 * `box-none` on `top` lets touches beside the bar reach the sheet, and `cardPlace` takes none at
 * all. The four choices share a row equally: in 350 of width, three gaps of 16 leave 302, so each
 * is a square of 75.5.
 */
const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, backgroundColor: tavioColors.Mono900 },
  top: { pointerEvents: 'box-none' },
  cardPlace: { width: 160, marginTop: 62, alignSelf: 'center', pointerEvents: 'none' },
  card: { width: 160, height: 248, borderRadius: 12 },
  body: { paddingHorizontal: 20, paddingBottom: 32 },
  tabs: { flexDirection: 'row' },
  tab: {
    flex: 1,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 1,
    borderBottomColor: colors.mono700,
  },
  selectedTab: { borderBottomWidth: 2, borderBottomColor: colors.tavioWhite },
  tabText: { ...typography.title_3, color: colors.mono500, textAlign: 'center' },
  selectedTabText: { color: colors.tavioWhite },
  choices: { marginTop: 20 },
  row: { flexDirection: 'row', gap: 16 },
  choice: { flex: 1, aspectRatio: 1, borderRadius: 12 },
});
