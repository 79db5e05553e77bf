/*
 * Draws the page on which a fan sets an amount and sends it, and the overlays that follow the
 * transaction. The view model supplies the balance, the amount and the handlers; its vote part
 * goes to the overlays and the rest to the page. Pressing send starts the transaction, whose
 * confirmation then runs through the overlays. The balance feeds the sentence on top, the button
 * that fills in everything and the label of the send button.
 */
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { TransactionOverlays } from '@/container/transactionResult';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import { SolidButton } from '@/design-system/components/buttons';
import { KeyboardAvoidingContainer } from '@/design-system/components/keyboard';
import { LoadingPage } from '@/design-system/components/loading';
import { SCREEN_STYLE } from '@/design-system/theme';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { formatNumbersOnlyWithComma } from '@/utils/numberFormat';
import { AmountField } from './AmountField';
import { HeldAmount } from './HeldAmount';
import { useSolvanePollDecideVunoAmountViewModel } from './useSolvanePollDecideVunoAmountViewModel';

type Props = MainScreenProps<'SolvanePollDecideVunoAmount'>;

/** How many tokens a fan spends on their choice. */
export default function SolvanePollDecideVunoAmount(props: Props) {
  const { t } = useTranslation();
  const screen = useSolvanePollDecideVunoAmountViewModel(props);
  return (
    <>
      {screen.isHoldingUnknown ? (
        <LoadingPage />
      ) : (
        <AmountPage {...screen} onPressBack={props.navigation.goBack} />
      )}
      <TransactionOverlays
        {...screen.vote}
        title={t('SOLVANE_VOTE_MODAL_TITLE')}
        description={t('SOLVANE_VOTE_MODAL_DESC')}
      />
    </>
  );
}

/**
 * Taken from the view model's return type, so a value added or renamed there reaches the page
 * without a second list to keep up.
 */
type AmountPageProps = ReturnType<typeof useSolvanePollDecideVunoAmountViewModel> & {
  onPressBack: () => void;
};

function AmountPage({
  holdingVunoAmount,
  amountOfVunoToSpend,
  isTooMuch,
  isSendable,
  onTextChange,
  onPressUseAllButton,
  onSendButton,
  onPressBack,
}: AmountPageProps) {
  const { t } = useTranslation();
  // For the button labels; comparisons use the plain number.
  const vuno = formatNumbersOnlyWithComma(holdingVunoAmount);
  // With 1200 held, an amount of 1200 hides the button that fills in everything, and 1201 or 1199
  // brings it back.
  const isAllUsed = amountOfVunoToSpend === holdingVunoAmount;

  // The footer stands outside the scroll view but inside the keyboard container, so the send
  // button doesn't scroll away with the content. Taps count as handled by the buttons, which lets
  // one work at the first press while the keyboard is open.
  return (
    <SafeAreaView style={SCREEN_STYLE.container}>
      <AppBar variant={AppBarVariant.BACK} onLeftClick={onPressBack} />
      <KeyboardAvoidingContainer style={styles.page}>
        <ScrollView
          bounces={false}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.content}
        >
          <HeldAmount amount={holdingVunoAmount} />
          <AmountField
            amount={amountOfVunoToSpend}
            isTooMuch={isTooMuch}
            onTextChange={onTextChange}
          />
          {/* It keeps its room, so that nothing moves under the fan's finger. */}
          <View aria-hidden={isAllUsed} style={[styles.useAll, isAllUsed && styles.hidden]}>
            <SolidButton
              size="H44"
              color="Secondary"
              text={t('SOLVANE_VUNO_AUTO_FILL', { vuno })}
              disabled={isAllUsed}
              onPress={onPressUseAllButton}
              containerStyle={styles.useAllButton}
            />
          </View>
        </ScrollView>
        <View style={styles.footer}>
          <SolidButton
            text={t(isSendable ? 'SOLVANE_VUNO_SEND' : 'SOLVANE_VUNO_SEND_AVAILABLE', { vuno })}
            disabled={!isSendable}
            onPress={onSendButton}
          />
        </View>
      </KeyboardAvoidingContainer>
    </SafeAreaView>
  );
}

/**
 * flexGrow lets short content fill the height and be centred, while tall content can still scroll.
 * The hidden style changes the opacity alone, which is why the button is also disabled and hidden
 * from screen readers.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 24,
    width: '100%',
    maxWidth: 430,
    alignSelf: 'center',
    padding: 20,
  },
  useAll: { flexDirection: 'row' },
  useAllButton: { flexGrow: 0, flexBasis: 'auto' },
  hidden: { opacity: 0 },
  footer: { flexDirection: 'row', paddingHorizontal: 20, paddingVertical: 12 },
});
