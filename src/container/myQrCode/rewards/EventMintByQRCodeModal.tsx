import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { SolidButton } from '@/design-system/components/buttons';
import { BalancedText } from '@/design-system/components/texts';
import { BackDropWrapper } from '@/design-system/overlays/dialog';
import { size } from '@/design-system/theme';
import { colors, tavioTypography } from '@/design-system/tokens';
import type { EventReward } from '@/domain/eventRewards';
import { EventBadge } from './EventBadge';
import { EventMintByQRCodeVossel } from './EventMintByQRCodeVossel';

const TURN_AFTER_MS = 1400;

interface EventMintByQRCodeModalProps {
  buttonText: string;
  /** A card or a badge. */
  nowShowEventReward: EventReward;
  /** Names the reward among all that came. */
  index: number;
  onClose: () => void;
  maxWidth: number;
}

/** The stage of a card or badge. Only its button leaves it. */
export function EventMintByQRCodeModal({
  buttonText,
  nowShowEventReward: { kind, title, frontImage = '', backImage = '' },
  index,
  onClose,
  maxWidth,
}: EventMintByQRCodeModalProps) {
  return (
    <BackDropWrapper dimStyle={styles.dim}>
      <SafeAreaView style={styles.area}>
        {/* A card that kept its place would lie there already turned. The dark ground stays. */}
        <View key={index} role="dialog" aria-modal aria-label={title} style={styles.column}>
          {kind === 'vossel' ? (
            <EventMintByQRCodeVossel
              frontImage={frontImage}
              backImage={backImage}
              maxWidth={maxWidth}
              delay={TURN_AFTER_MS}
            />
          ) : (
            <EventBadge image={frontImage} width={maxWidth} />
          )}
          {title ? <BalancedText style={styles.title}>{title}</BalancedText> : null}
          <View style={styles.button}>
            <SolidButton text={buttonText} onPress={onClose} />
          </View>
        </View>
      </SafeAreaView>
    </BackDropWrapper>
  );
}

const styles = StyleSheet.create({
  // The code below is white, and would shine through an ordinary one.
  dim: { backgroundColor: `${colors.mono900}F8` },
  area: { flex: 1, alignItems: 'center', justifyContent: 'center', pointerEvents: 'box-none' },
  column: {
    width: '100%',
    maxWidth: size.TAVIO_MAX_WIDTH,
    alignItems: 'center',
    paddingHorizontal: 24,
  },
  title: { ...tavioTypography.TitleB20, marginTop: 24, textAlign: 'center' },
  button: { width: '100%', flexDirection: 'row', marginTop: 60 },
});
