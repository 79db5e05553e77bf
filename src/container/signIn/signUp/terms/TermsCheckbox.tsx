import i18next from 'i18next';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { HostConfig } from '@/core/config';
import { AppLogger } from '@/core/logger';
import { colors, typography } from '@/design-system/tokens';
import { CheckBoxItem, CheckMark } from './CheckBoxItem';

interface TermsCheckboxProps {
  setComplete: (isComplete: boolean) => void;
  setModalVisible: (isVisible: boolean) => void;
  setWebviewUrl: (url: string) => void;
}

const NOTHING = { age: false, terms: false, privacy: false };
const EVERYTHING = { age: true, terms: true, privacy: true };

const termsPage = () => `/tavio/terms-of-usage-${i18next.language === 'ko' ? 'ko' : 'en'}`;

/** What a fan has to agree to, one by one or all at once. */
export function TermsCheckbox({ setComplete, setModalVisible, setWebviewUrl }: TermsCheckboxProps) {
  const { t } = useTranslation();
  const [agreed, setAgreed] = useState(NOTHING);
  const isComplete = agreed.age && agreed.terms && agreed.privacy;

  useEffect(() => setComplete(isComplete), [isComplete, setComplete]);

  const toggle = (name: keyof typeof NOTHING) => () =>
    setAgreed((before) => ({ ...before, [name]: !before[name] }));

  const makeModal = (path: string) => {
    const url = HostConfig.PUBLIC_SITE_URL + path;
    AppLogger.debug(url);
    setWebviewUrl(url);
    setModalVisible(true);
  };

  return (
    <View>
      <View style={styles.all}>
        <CheckMark
          label={t('SIGNIN_POLICY_AGREE_ALL')}
          isChecked={isComplete}
          onPress={() => setAgreed(isComplete ? NOTHING : EVERYTHING)}
        />
        <Text style={styles.allLabel}>{t('SIGNIN_POLICY_AGREE_ALL')}</Text>
      </View>
      <View style={styles.line} />
      <CheckBoxItem
        text={t('SIGNIN_POLICY_AGREE_AGE')}
        checkerState={agreed.age}
        onCheck={toggle('age')}
      />
      <CheckBoxItem
        text={t('SIGNIN_POLICY_AGREE_TERM')}
        checkerState={agreed.terms}
        onCheck={toggle('terms')}
        onPress={() => makeModal(termsPage())}
      />
      <CheckBoxItem
        text={t('SIGNIN_POLICY_AGREE_PRIVACY')}
        checkerState={agreed.privacy}
        onCheck={toggle('privacy')}
        onPress={() => makeModal('/tavio/privacy-policy')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  all: { flexDirection: 'row', alignItems: 'center', gap: 12, height: 54 },
  allLabel: { ...typography.subtitle_1, flex: 1, color: colors.tavioWhite },
  line: { height: 1, marginVertical: 8, backgroundColor: colors.mono700 },
});
