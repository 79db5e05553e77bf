import { useTranslation } from 'react-i18next';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { LottiePlayer } from '@/design-system/animations';
import { ANIM_SPECIAL_VOSSEL_PARTICLE } from '@/design-system/assets/animations';
import { HorizontalVosselList, RevealedCard } from '@/design-system/cards';
import { ModalButtonFooter } from '@/design-system/components';
import { BalancedText } from '@/design-system/components/texts';
import { BackDropWrapper } from '@/design-system/overlays/dialog';
import { colors, typography, widthRatioForVossel } from '@/design-system/tokens';
import type { Vossel } from '@/domain/cards';

interface WelcomeVosselDropModalProps {
  /** The cards that the user has just received. */
  mintData: Vossel[];
  onPress: () => void;
  buttonTextColor?: string;
}

const CARD_WIDTH = 231;
/** Title, spaces and button: on a low screen the card makes room for them. */
const REST_HEIGHT = 260;

/** Hands over the cards that greet a new fan. Only its button leads on. */
export function WelcomeVosselDropModal({
  mintData,
  onPress,
  buttonTextColor = colors.violet300,
}: WelcomeVosselDropModalProps) {
  const { t } = useTranslation();
  const { width, height } = useWindowDimensions();
  const cardWidth = Math.min(CARD_WIDTH, (height - REST_HEIGHT) * widthRatioForVossel);

  return (
    <BackDropWrapper wrapperStyle={styles.layer}>
      <Animated.View
        role="dialog"
        aria-modal
        aria-label={t('MODAL_FOLLOW_TITLE')}
        style={[styles.panel, { width: Math.min(width - 32, 398) }]}
      >
        <View style={styles.texts}>
          <BalancedText role="heading" style={[typography.title_2, styles.text]}>
            {t('MODAL_FOLLOW_TITLE')}
          </BalancedText>
          <BalancedText style={[typography.paragraph_2, styles.text, styles.description]}>
            {t('MODAL_FOLLOW_DESC')}
          </BalancedText>
        </View>
        <HorizontalVosselList size={cardWidth} list={mintData} Item={RevealedCard} />
        <View style={styles.footer}>
          <ModalButtonFooter
            buttonText={t('MODAL_RESULTVOSSEL_CTA')}
            buttonColor={colors.mono750}
            buttonTextColor={buttonTextColor}
            onPress={onPress}
          />
        </View>
      </Animated.View>
      <View style={styles.particles}>
        <LottiePlayer
          source={ANIM_SPECIAL_VOSSEL_PARTICLE}
          loop={false}
          resizeMode="cover"
          style={styles.particlePlayer}
        />
      </View>
    </BackDropWrapper>
  );
}

const styles = StyleSheet.create({
  layer: { alignItems: 'center', justifyContent: 'center' },
  panel: {
    overflow: 'hidden',
    paddingTop: 36,
    borderRadius: 16,
    backgroundColor: colors.mono750,
    animationName: { from: { opacity: 0, transform: [{ scale: 0.92 }] } },
    animationDuration: 250,
    animationTimingFunction: 'ease-out',
  },
  texts: { alignItems: 'center', gap: 8, paddingHorizontal: 24 },
  text: { textAlign: 'center' },
  description: { color: colors.mono300 },
  footer: { flexDirection: 'row' },
  particles: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  particlePlayer: { width: '100%', height: '100%' },
});
