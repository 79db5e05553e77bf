/*
 * Lays out the page where a fan looks for somebody by nickname, picks one person and starts
 * sending the card that came with the route. State comes from the view model: the typed text
 * drives the search, the search feeds the list, and the pick made there enables the button. The
 * button merely begins the sending; the overlays at the end of the page, fed by the same sending
 * state, carry it through.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { SendTextInput } from '@/container/userSearch';
import { AppLogger } from '@/core/logger';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import { SolidButton } from '@/design-system/components/buttons';
import { ErrorBoundary } from '@/design-system/components/failure';
import { KeyboardAvoidingContainer } from '@/design-system/components/keyboard';
import { SCREEN_STYLE } from '@/design-system/theme';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { SendingOverlays } from '../sending/SendingOverlays';
import { FoundRecipients, RecipientList } from './RecipientList';
import { useSendVosselViewModel } from './useSendVosselViewModel';

/** Sends a card to whom the fan finds by nickname. */
export default function SendVossel({ navigation, route }: MainScreenProps<'SendVossel'>) {
  const { t } = useTranslation();
  const screen = useSendVosselViewModel(route.params.vossel);
  // Goes to the found recipients and to the fallback list alike, so the pick and its setter stay
  // the same when one takes the place of the other.
  const choice = { recipient: screen.recipient, onChoose: screen.setRecipient };

  // The error boundary wraps the list alone. A search that throws while rendering leaves the text
  // field in place, and the fan can type another nickname.
  return (
    <SafeAreaView style={SCREEN_STYLE.container}>
      <AppBar
        variant={AppBarVariant.BACK_TITLE}
        title={t('COLLECT_SEND_RECIPIENT_HEADER')}
        onLeftClick={navigation.goBack}
      />
      <KeyboardAvoidingContainer style={styles.page}>
        <View style={styles.field}>
          <SendTextInput inputText={screen.text} onInputChanged={screen.onChangeText} />
        </View>
        <ErrorBoundary
          retryOn={screen.search}
          onError={(error) => AppLogger.error('useSearchUser Error:', error)}
          fallback={() => <RecipientList {...choice} />}
        >
          <FoundRecipients {...choice} nickname={screen.search.nickname} />
        </ErrorBoundary>
        <View style={styles.footer}>
          <SolidButton
            text={t('COLLECT_SEND_RECIPIENT_RESULT_CTA')}
            disabled={!screen.recipient}
            onPress={screen.onPressSend}
          />
        </View>
      </KeyboardAvoidingContainer>
      <SendingOverlays {...screen.sending} />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  field: { paddingHorizontal: 16, paddingTop: 8 },
  footer: { flexDirection: 'row', paddingHorizontal: 16, paddingVertical: 12 },
});
