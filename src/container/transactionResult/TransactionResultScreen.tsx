/*
 * Shows the outcome found in the route as one of three pages: failure, success, or a result that
 * isn't known. The button of each page runs the same leave handler, which decides where the fan
 * goes next.
 */
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { ErrorOccurredContent } from '@/design-system/components/failure';
import { PageReport } from '@/design-system/components/pageReport';
import { useFocusBackHandler } from '@/design-system/hooks/useFocusBackHandler';
import { FailureMark, SuccessMark, WarningMark } from '@/design-system/icons';
import { SCREEN_STYLE } from '@/design-system/theme';
import { tavioColors } from '@/design-system/tokens';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { TransactionResult } from './transactionType';
import { useLeaveTransactionResult } from './useLeaveTransactionResult';

/** How a vote or the sending of a card has ended. Only its button leads on. */
export default function TransactionResultScreen(props: MainScreenProps<'TransactionResultScreen'>) {
  // `title` and `description` are shown for success and for an unknown result; a failure gets the
  // shared error content instead.
  const { txResult, title, description } = props.route.params;
  const { t } = useTranslation();
  const onLeave = useLeaveTransactionResult(props);
  // Returning true marks the back press as handled, so the default step back doesn't happen.
  useFocusBackHandler(() => true);

  // Whatever is neither a failure nor a success gets the warning mark, so an unknown result never
  // looks like a failure. On a failure `onRefresh` is the leave handler too: pressing it leaves
  // the page and sends nothing again.
  return (
    <SafeAreaView style={SCREEN_STYLE.container}>
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        {txResult === TransactionResult.FAIL ? (
          <ErrorOccurredContent
            mark={<FailureMark color={tavioColors.Yellow500} />}
            onRefresh={onLeave}
          />
        ) : (
          <PageReport
            mark={
              txResult === TransactionResult.SUCCESS ? (
                <SuccessMark color={tavioColors.Violet500} />
              ) : (
                <WarningMark color={tavioColors.Yellow500} />
              )
            }
            title={title}
            description={description}
            buttonText={t('CONFIRM')}
            onPress={onLeave}
          />
        )}
      </ScrollView>
    </SafeAreaView>
  );
}

/**
 * `flexGrow` lets short content fill the screen while long content can still scroll.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingHorizontal: 20, paddingVertical: 24 },
});
