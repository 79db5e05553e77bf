import { findFocusedRoute, NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { formatBigNumbersWithDecimal } from '@/utils/numberFormat';
import { useAGWClient } from '@/wallet';
import { useButtonLayout } from '../../hooks/useButtonLayout';
import { Tooltip } from '../../overlays/tooltip';
import { tavioColors, tavioTypography } from '../../tokens';
import { HorizontalSpacer } from '../spacers';
import { ArtistMark } from './ArtistMark';

/** The back key also turns from tab to tab below the same bar. */
function useOnOtherPage(onChange: () => void) {
  const navigation = use(NavigationContext);
  const onOtherPage = useEffectEvent(onChange);
  useEffect(() => {
    if (!navigation) return;
    const pageInFront = () => findFocusedRoute(navigation.getState())?.key;
    let page = pageInFront();
    return navigation.addListener('state', () => {
      if (page === (page = pageInFront())) return;
      onOtherPage();
    });
  }, [navigation]);
}

/** How many of the artist's tokens the user has; a press tells what they are for. */
export function VunoInfo({ selectedArtistName }: { selectedArtistName: string }) {
  const { t } = useTranslation();
  const { vunoAmount, isVunoAmountFirstFetchingOrError: isUnknown } = useAGWClient();
  const [chip, buttonLayout, measure] = useButtonLayout();
  const [isTooltipVisible, setIsTooltipVisible] = useState(false);
  useOnOtherPage(() => setIsTooltipVisible(false));
  const amount = isUnknown ? '-' : formatBigNumbersWithDecimal(vunoAmount);

  return (
    <>
      <Pressable
        ref={chip}
        role="button"
        aria-label={`VUNO ${amount}`}
        onPress={() => measure(() => setIsTooltipVisible((isVisible) => !isVisible))}
        style={styles.button}
      >
        {({ pressed }) => (
          <View style={[styles.chip, pressed && styles.pressed]}>
            <ArtistMark kind="vuno-mark" artistId={selectedArtistName} size={16} />
            <HorizontalSpacer size={2} />
            <Text style={[styles.amount, isUnknown && styles.unknown]}>{amount}</Text>
          </View>
        )}
      </Pressable>
      <Tooltip
        placement="bottom"
        alignment="end"
        maxWidth={252}
        buttonLayout={buttonLayout}
        isVisible={isTooltipVisible}
        onClose={() => setIsTooltipVisible(false)}
        title={t('MODAL_VUNO_TITLE')}
        description={t('MODAL_VUNO_DESC')}
      />
    </>
  );
}

const styles = StyleSheet.create({
  button: { paddingVertical: 10, paddingHorizontal: 8 },
  chip: {
    minWidth: 64,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingLeft: 4,
    paddingRight: 7,
    paddingVertical: 1,
    borderRadius: 6,
    borderWidth: 1,
    borderColor: tavioColors.Mono750,
    backgroundColor: tavioColors.Mono800,
  },
  pressed: { backgroundColor: tavioColors.Mono750 },
  amount: { ...tavioTypography.CaptionM12, marginLeft: 'auto' },
  unknown: { color: tavioColors.Mono300, marginRight: 'auto' },
});
