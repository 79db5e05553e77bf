/*
 * Puts the fan's balance board above two buttons that copy the wallet address and open the QR
 * page. The buttons stand outside Section, so they stay in place and usable while the board is
 * still waiting or is not shown. What a press does is left to the caller; nothing here copies or
 * navigates.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { usePointUIVisibility } from '@/data/points';
import { SolidButton } from '@/design-system/components/buttons';
import { Section } from '@/design-system/components/failure';
import { SkeletonItem, SkeletonWrapper } from '@/design-system/components/skeleton';
import { VunoPointBoard } from './VunoPointBoard';

interface MyProfileProps {
  onPressCopyWallet: () => void;
  onPressQRCode: () => void;
}

/** What belongs to the fan: tokens, points, the wallet's address and the code that others scan. */
export function MyProfile({ onPressCopyWallet, onPressQRCode }: MyProfileProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.block}>
      <Section waiting={<WaitingBoard />}>
        <Board />
      </Section>
      <View style={styles.buttons}>
        <SolidButton
          text={t('MYPAGE_BUTTON_WALLET')}
          color="Secondary"
          size="H32"
          onPress={onPressCopyWallet}
        />
        <SolidButton
          text={t('MY_PAGE_QR_TITLE')}
          color="Secondary"
          size="H32"
          onPress={onPressQRCode}
        />
      </View>
    </View>
  );
}

/**
 * A component of its own, so that its hook runs below Section and not in MyProfile. When points
 * are hidden it yields false, which React renders as nothing.
 */
function Board() {
  const { isPointUIVisible } = usePointUIVisibility();
  return isPointUIVisible && <VunoPointBoard containerStyle={styles.board} />;
}

const WaitingBoard = () => (
  <SkeletonWrapper containerStyle={styles.board}>
    <SkeletonItem style={styles.waiting} />
  </SkeletonWrapper>
);

/**
 * Shared by the board and its placeholder, so the buttons don't jump when one replaces the other.
 * The board's own vertical padding of 16 leaves 88 - 32 = 56 for its items.
 */
const BOARD_HEIGHT = 88;

const styles = StyleSheet.create({
  block: { gap: 12, paddingHorizontal: 16, paddingTop: 8, paddingBottom: 16 },
  board: { height: BOARD_HEIGHT },
  waiting: { height: BOARD_HEIGHT, borderRadius: 16 },
  buttons: { flexDirection: 'row', gap: 12 },
});
