/*
 * Lays out a square stage with a running animation behind and a card-shaped slot in the middle.
 * The slot holds either the chosen card with its reset button or a button that asks for one,
 * depending only on whether a card is given. No state is kept here; both presses go straight to
 * the callbacks of the parent.
 */
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, View } from 'react-native';
import { LottieAnim } from '@/design-system/animations';
import { assets } from '@/design-system/assets';
import { AddIcon } from '@/design-system/icons';
import { tavioColors, widthRatioForVossel } from '@/design-system/tokens';
import type { Vossel } from '@/domain/cards';
import { SelectedSpinVossel } from './SelectedSpinVossel';

interface SpinVosselSelectorProps {
  /**
   * Undefined means that no card is chosen, and the slot then shows the button with the plus sign.
   */
  vossel?: Vossel;
  /** No card can be chosen; one that has been can still be put back. */
  isDisabled: boolean;
  /**
   * Reachable only while the slot is empty and isDisabled is false.
   */
  onSelectorButtonClick: () => void;
  onResetButtonClick: () => void;
}

/** The stage, with the card that the fan gives or the empty place for it. */
export function SpinVosselSelector({
  vossel,
  isDisabled,
  onSelectorButtonClick,
  onResetButtonClick,
}: SpinVosselSelectorProps) {
  // The key on tokenId makes React mount a new SelectedSpinVossel for another card, so its loading
  // state starts over. Without it, the placeholder would stay away while the next picture loads.
  return (
    <View style={styles.stage}>
      <SpinVosselSelectorBackgroundAnimation />
      <View style={styles.slot}>
        {vossel ? (
          <SelectedSpinVossel
            key={vossel.tokenId}
            vossel={vossel}
            onResetButtonClick={onResetButtonClick}
          />
        ) : (
          <SpinVosselSelectorButton isDisabled={isDisabled} onClick={onSelectorButtonClick} />
        )}
      </View>
    </View>
  );
}

/** Cards that pass by without an end. */
const SpinVosselSelectorBackgroundAnimation = () => (
  <View aria-hidden style={styles.background}>
    <LottieAnim source={assets.ANIM_SPIN_STAGE} containerStyle={styles.animation} />
  </View>
);

interface SelectorButtonProps {
  isDisabled: boolean;
  onClick: () => void;
}

/**
 * When disabled, the button stays in its place and ignores presses; only the plus sign turns
 * darker.
 */
function SpinVosselSelectorButton({ isDisabled, onClick }: SelectorButtonProps) {
  const { t } = useTranslation();
  return (
    <Pressable
      role="button"
      aria-label={t('SPIN_SELECT_VOSSEL_TITLE')}
      disabled={isDisabled}
      onPress={onClick}
      style={styles.button}
    >
      <View style={styles.disc}>
        <AddIcon
          width={32}
          height={32}
          color={isDisabled ? tavioColors.Mono600 : tavioColors.Mono200}
        />
      </View>
    </Pressable>
  );
}

/**
 * The background takes no touches and is clipped to the stage. The slot is half as wide as the
 * stage, and its height follows from the card's ratio, so the empty place and a card are equally
 * large.
 */
const styles = StyleSheet.create({
  stage: { width: '100%', aspectRatio: 1, alignItems: 'center', justifyContent: 'center' },
  background: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  animation: { width: '100%', height: '100%' },
  slot: { width: '50%', aspectRatio: widthRatioForVossel },
  button: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: tavioColors.Mono750,
    backgroundColor: tavioColors.Mono800,
  },
  disc: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    backgroundColor: tavioColors.Mono650,
  },
});
