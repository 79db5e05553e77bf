import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { getLanguageHeader } from '@/core/api';
import { VerticalSpacer } from '@/design-system/components/spacers';
import { SCREEN_STYLE } from '@/design-system/theme';
import type { SignUpScreenProps } from '@/navigation/signIn/params';
import { WebPage } from '@/platform/webPage';
import { SignUpFooter } from '../SignUpFooter';
import { SignUpHeader } from '../SignUpHeader';
import { Modal } from './Modal';
import { TermsCheckbox } from './TermsCheckbox';

/** Nobody goes on before they have agreed to the terms. */
export default function Terms({ navigation }: SignUpScreenProps<'Terms'>) {
  const { t } = useTranslation();
  const [isComplete, setComplete] = useState(false);
  const [isModalVisible, setModalVisible] = useState(false);
  const [webviewUrl, setWebviewUrl] = useState('');

  useEffect(() => logEvent(ANALYTICS_EVENT_KEY.VIEW_POLICY), []);

  const confirm = () => {
    logEvent(ANALYTICS_EVENT_KEY.CLICK_POLICY_CTA);
    navigation.navigate('Birth');
  };

  return (
    <SafeAreaView edges={['bottom']} style={SCREEN_STYLE.container}>
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        <SignUpHeader title={t('SIGNIN_POLICY_TITLE')} description={t('SIGNIN_POLICY_DESC')} />
        <VerticalSpacer size={36} />
        <TermsCheckbox
          setComplete={setComplete}
          setModalVisible={setModalVisible}
          setWebviewUrl={setWebviewUrl}
        />
      </ScrollView>
      <SignUpFooter text={t('SIGNIN_POLICY_CTA')} isDisabled={!isComplete} onPress={confirm} />
      {isModalVisible && (
        <Modal
          footerButtonText={t('MODAL_POLICY_CTA')}
          onFooterButtonPress={() => setModalVisible(false)}
          containerStyle={styles.page}
        >
          <WebPage url={webviewUrl} headers={getLanguageHeader()} />
        </Modal>
      )}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 24, paddingBottom: 24 },
  page: { height: '100%', maxHeight: 545, paddingTop: 0 },
});
