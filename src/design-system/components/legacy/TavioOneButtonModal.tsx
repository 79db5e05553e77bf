import { memo, useEffect, useEffectEvent, type ReactElement } from 'react';
import { StyleSheet, View, type ColorValue, type StyleProp, type ViewStyle } from 'react-native';
import { LottiePlayer } from '../../animations';
import { assets } from '../../assets';
import { FadingLayer } from '../../motion/FadingLayer';
import { colors } from '../../tokens';
import { ModalButtonFooter } from './ModalButtonFooter';

interface TavioOneButtonModalProps {
  /** The modal's body. */
  content?: () => ReactElement;
  footerButtonText?: string;
  footerButtonColor?: ColorValue;
  buttonTextColor?: ColorValue;
  onFooterbButtonPress: () => void;
  /** Called once, when the modal first shows. */
  onView?: () => void;
  /** Lets particles fly over the modal once. */
  playLottie?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  wrapperStyle?: StyleProp<ViewStyle>;
}

/** A card over its parent's dimmed area. Only its button leads on; the back key stays the screen's. */
export const TavioOneButtonModal = memo(function TavioOneButtonModal({
  content,
  footerButtonText,
  footerButtonColor = colors.mono750,
  buttonTextColor,
  onFooterbButtonPress,
  onView,
  playLottie,
  containerStyle,
  wrapperStyle,
}: TavioOneButtonModalProps) {
  const onFirstShown = useEffectEvent(() => onView?.());
  useEffect(() => onFirstShown(), []);

  return (
    <FadingLayer style={[styles.dim, wrapperStyle]}>
      <View role="dialog" style={[styles.card, containerStyle]}>
        {content?.()}
        <View style={styles.footer}>
          <ModalButtonFooter
            buttonText={footerButtonText}
            buttonColor={footerButtonColor}
            buttonTextColor={buttonTextColor}
            onPress={onFooterbButtonPress}
          />
        </View>
      </View>
      {playLottie && (
        <View style={styles.particles}>
          <LottiePlayer
            source={assets.ANIM_SPECIAL_VOSSEL_PARTICLE}
            loop={false}
            resizeMode="cover"
            style={styles.particlePlayer}
          />
        </View>
      )}
    </FadingLayer>
  );
});

const styles = StyleSheet.create({
  dim: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'center',
    paddingHorizontal: 20,
    backgroundColor: colors.tavioDim,
  },
  card: {
    overflow: 'hidden',
    paddingTop: 36,
    borderRadius: 16,
    backgroundColor: colors.mono750,
  },
  footer: { flexDirection: 'row' },
  particles: { position: 'absolute', left: 0, right: 0, height: 812, pointerEvents: 'none' },
  particlePlayer: { width: '100%', height: '100%' },
});
