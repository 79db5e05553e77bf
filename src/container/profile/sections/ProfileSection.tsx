import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { TextButton } from '@/design-system/components/buttons';
import { Section } from '@/design-system/components/failure';
import { SkeletonItem, SkeletonWrapper } from '@/design-system/components/skeleton';
import { SectionTitle } from '@/design-system/components/texts';
import { RefreshIcon } from '@/design-system/icons';
import { tavioColors, tavioTypography } from '@/design-system/tokens';

interface ProfileSectionProps {
  /** The key of its heading, which stands there from the beginning. */
  title: string;
  /**
   * They have to read their data in components rendered inside this boundary. What the caller
   * reads while it creates them waits or fails outside of it.
   */
  children: ReactNode;
  /** Whenever it changes, a section that failed is tried again. */
  retryOn: unknown;
}

/** One part of a profile. It waits and fails by itself. */
export const ProfileSection = ({ title, children, retryOn }: ProfileSectionProps) => (
  <Section
    waiting={<Waiting title={title} />}
    failed={(retry) => <Failed title={title} onRetry={retry} />}
    retryOn={retryOn}
  >
    {children}
  </Section>
);

function Waiting({ title }: { title: string }) {
  const { t } = useTranslation();
  return (
    <View style={styles.column}>
      <SectionTitle title={t(title)} />
      <SkeletonWrapper direction="left" containerStyle={styles.waiting}>
        <SkeletonItem style={styles.box} />
      </SkeletonWrapper>
    </View>
  );
}

/**
 * The retry comes from Section. Pressing the button and a change of retryOn are the two ways back
 * to the children.
 */
function Failed({ title, onRetry }: { title: string; onRetry: () => void }) {
  const { t } = useTranslation();
  return (
    <View style={styles.column}>
      <SectionTitle title={t(title)} />
      <View role="alert" style={styles.failed}>
        <Text style={styles.text}>{t('SNACKBAR_FAIL')}</Text>
        <TextButton
          text={t('CONTENTS_LOAD_RETRY')}
          color="Secondary"
          size="M14"
          LeftIcon={RefreshIcon}
          onPress={onRetry}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 12 },
  waiting: { overflow: 'hidden', paddingHorizontal: 16 },
  box: { height: 148, borderRadius: 16 },
  failed: {
    alignItems: 'center',
    gap: 8,
    marginHorizontal: 16,
    padding: 24,
    borderRadius: 16,
    backgroundColor: tavioColors.Mono800,
  },
  text: { ...tavioTypography.BodyR14, textAlign: 'center', color: tavioColors.Mono400 },
});
