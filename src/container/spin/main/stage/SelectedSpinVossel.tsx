/*
 * Draws the chosen card with a round reset button in its corner, and a plain placeholder until the
 * card's front reports that loading has ended. The parent owns the choice: a press on the button
 * only calls back, and the card goes when the parent stops rendering it.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, View } from 'react-native';
import { TavioVosselFront, useWithArtist } from '@/design-system/cards';
import { ResetIcon } from '@/design-system/icons';
import { tavioColors } from '@/design-system/tokens';
import type { Vossel } from '@/domain/cards';

interface SelectedSpinVosselProps {
  vossel: Vossel;
  onResetButtonClick: () => void;
}

/** The card that the fan has chosen, which they can put back. */
export function SelectedSpinVossel({ vossel, onResetButtonClick }: SelectedSpinVosselProps) {
  const { t } = useTranslation();
  const withArtist = useWithArtist();
  // Turns true once and is never set back here. Another card therefore needs a fresh mount to get
  // its placeholder again, which SpinVosselSelector brings about by its key.
  const [hasLoaded, setHasLoaded] = useState(false);
  return (
    <>
      <TavioVosselFront vossel={withArtist(vossel)} onLoadEnd={() => setHasLoaded(true)} />
      <Pressable
        role="button"
        aria-label={t('REMOVE', { subject: `${vossel.member} ${vossel.collectionNo}` })}
        hitSlop={{ top: 4, bottom: 4, left: 4, right: 5 }}
        onPress={onResetButtonClick}
        style={styles.reset}
      >
        <ResetIcon width={28} height={28} color={tavioColors.Mono100} />
      </Pressable>
      {!hasLoaded && <View style={styles.placeholder} />}
    </>
  );
}

/**
 * A radius of 10.5 is half of 21, which makes the reset button a circle. Its hitSlop stretches the
 * touch area to 30 wide and 29 high.
 */
const styles = StyleSheet.create({
  reset: {
    position: 'absolute',
    top: 4,
    right: 4,
    width: 21,
    height: 21,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10.5,
    backgroundColor: tavioColors.Mono650,
  },
  placeholder: {
    ...StyleSheet.absoluteFill,
    borderRadius: 8,
    backgroundColor: tavioColors.Mono800,
  },
});
