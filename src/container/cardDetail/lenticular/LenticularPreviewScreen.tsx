/*
 * Shows two chosen cards as one pair before the fan commits to it. The base card comes from the
 * view model and the card over it from the route params, and both go into LenticularVosselView.
 * The free space is measured first, and the card's width is worked out from it. The two buttons
 * lead back to the choice or apply the pair, with a loading layer on top while the request runs.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { TavioCTA, TavioLoading } from '@/design-system/components';
import { calculateVosselMaxSize } from '@/design-system/cards';
import { tavioColors } from '@/design-system/tokens';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { DetailBackdrop, DetailContent } from '../DetailBackdrop';
import { LenticularVosselView } from './LenticularVosselView';
import { useLenticularPreviewViewModel } from './useLenticularPreviewViewModel';

/**
 * Used both for the card's margin and for the padding of the button row, which keeps their edges
 * in line.
 */
const SIDE = 16;
const MAX_WIDTH = 430;

/** Two cards as the pair that they would make. */
export default function LenticularPreviewScreen(props: MainScreenProps<'LenticularPreview'>) {
  const { t } = useTranslation();
  const preview = useLenticularPreviewViewModel(props);
  const window = useWindowDimensions();
  // Stays 0 until the first layout. The measured view takes its height from the stage, not from
  // the card inside it, so drawing the card does not set off another measurement.
  const [height, setHeight] = useState(0);
  // A window 390 wide gives 358. One 500 wide would give 468 and is held at 430.
  const width = Math.min(window.width - 2 * SIDE, MAX_WIDTH);
  const { vosselWidth } = calculateVosselMaxSize(width, height);

  // The pair is left out while the base card is missing or the computed width is 0. The buttons
  // are drawn even then, and applying without a base card is dealt with in the view model.
  return (
    <DetailBackdrop>
      <DetailContent>
        <View style={styles.stage}>
          <View
            onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
            style={styles.card}
          >
            {preview.originalVossel && vosselWidth > 0 && (
              <LenticularVosselView
                size={vosselWidth}
                originalVossel={preview.originalVossel}
                overlaidVossel={props.route.params.vosselToOverlay}
              />
            )}
          </View>
        </View>
        <View style={styles.buttons}>
          <TavioCTA
            buttonText={t('LENTICULAR_PREVIEW_AGAIN')}
            onPress={preview.onPressSelectAgain}
            containerStyle={styles.button}
            buttonStyle={[styles.fill, styles.outlined]}
          />
          <TavioCTA
            buttonText={t('LENTICULAR_PREVIEW_BUTTON')}
            onPress={preview.onPressApply}
            containerStyle={styles.button}
            buttonStyle={styles.fill}
          />
        </View>
        {preview.isPendingPostLenticular && <TavioLoading isDelay={false} />}
      </DetailContent>
    </DetailBackdrop>
  );
}

/**
 * Both buttons have flex 1 and share the row evenly: in a window 390 wide, padding and gap take 40
 * and leave 175 for each.
 */
const styles = StyleSheet.create({
  stage: { flex: 1, marginTop: 50, paddingVertical: 70 },
  card: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  buttons: {
    height: 88,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: SIDE,
  },
  button: { flex: 1 },
  fill: { width: '100%' },
  outlined: { borderWidth: 1, borderColor: tavioColors.Mono0, backgroundColor: 'transparent' },
});
